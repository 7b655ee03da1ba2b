import { useRef } from 'react';
import { useTranslation } from '@/i18n-shared';
import type { AnimInstance, PopupKind } from '../model/anim-layer';
import { getCachedRect } from '../model/card-rects';
import { createAnimate } from '../ui/animate-element';
import { POPUP_MOTIONS } from './popup-motions';
import { useOnce } from './use-once';

/** Numbers and short words over a card. */
export function VfxPopup({ animation }: { animation: AnimInstance }) {
  const { t } = useTranslation();
  const { speed, dispose, subject, text, value } = animation;
  const kind = animation.type as PopupKind;
  const box = useRef<HTMLDivElement>(null);

  useOnce(() => {
    const card = subject?.element;
    if (!card) return dispose();
    const { width, height } = getCachedRect(card);
    const animate = createAnimate(box.current!);
    const { start, run } = POPUP_MOTIONS[kind];
    void animate(start({ width }));
    void run({ animate, speed, width, height, random: Math.random }).finally(dispose);
  });

  return (
    <div ref={box} className={`battle-popup battle-popup-${kind}`} data-testid={`battle-popup-${kind}`}>
      {text ? text(t) : `${kind === 'heal' ? '+' : '-'}${value}`}
    </div>
  );
}
