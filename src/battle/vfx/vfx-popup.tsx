import { useRef } from 'react';
import { useTranslation } from '@/i18n-shared';
import type { AnimInstance, PopupKind } from '../model/anim-layer';
import type { AnimateCard } from '../model/card-animation';
import { getCachedRect } from '../model/card-rects';
import { createAnimate } from '../ui/animate-element';
import { popupMotion } from './popup-motions';
import { reservePopupPlace } from './popup-places';
import { useMountEffect } from './use-mount-effect';

const MARGIN_PX = 4;
/** The approximate width of a letter or digit. Measuring every popup would slow down the battle. */
const LETTER_WIDTH_PX = { number: 14, word: 11.5 };

/** Limits an offset from the center of a card, so that the popup isn't cut off at the edge of the screen. */
const keepOnScreen = (middle: number, width: number) => (x: number) => {
  const room = width / 2 + MARGIN_PX;
  return Math.max(room, Math.min(innerWidth - room, middle + x)) - middle;
};

/** Shows damage, healing or a word such as "Block" on a fighter's card. */
export function VfxPopup({ animation }: { animation: AnimInstance }) {
  const { t } = useTranslation();
  const { speed, dispose, subject, text, value } = animation;
  const kind = animation.type as PopupKind;
  const zone = text ? 'word' : 'number';
  const label = text ? text(t) : `${kind === 'heal' ? '+' : '-'}${value}`;
  const box = useRef<HTMLDivElement>(null);

  useMountEffect(() => {
    const card = subject?.element;
    if (!card) return dispose();
    const { left, width, height } = getCachedRect(card);
    const move = createAnimate(box.current!);
    const textWidth = label.length * LETTER_WIDTH_PX[zone];
    const toScreen = keepOnScreen(left + width / 2, textWidth);
    const animate: AnimateCard = ({ x, ...frames }, timing) =>
      move(x === undefined ? frames : { ...frames, x: [x].flat().map(toScreen) }, timing);
    const { start, run } = popupMotion(kind, zone);
    void animate(start({ width }));
    const reservePlace = (y: number) => reservePopupPlace(card, box.current!, zone, y);
    void run({ animate, speed, width, height, reservePlace, random: Math.random }).finally(dispose);
  });

  return (
    <div
      ref={box}
      className={`battle-popup battle-popup-${zone} battle-popup-${kind}`}
      data-testid={`battle-popup-${kind}`}
    >
      {label}
    </div>
  );
}
