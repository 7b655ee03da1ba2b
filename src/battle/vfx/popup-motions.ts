import { prefersLessMotion } from '@/core/device-class';
import { sleep } from '@/core/timing';
import type { PopupKind, SpeedFn } from '../model/anim-layer';
import type { AnimateCard, CardFrames, CardPose, CardTiming } from '../model/card-animation';
import { moveCard } from '../script/move-card';
import type { PopupZone } from './popup-places';

// In this file, `x` and `y` are distances from the center of the card, in px.

const APPEAR_MS = 120;
const FADE_MS = 550;
const RISE_PX = 28;

interface PopupContext {
  animate: AnimateCard;
  speed: SpeedFn;
  /** The size of the card. */
  width: number;
  height: number;
  random(): number;
  /** Moves older popups away from the place where this one will stop. */
  reservePlace(y: number): void;
}

interface PopupMotion {
  start(context: Pick<PopupContext, 'width'>): Partial<CardPose>;
  run(context: PopupContext): Promise<void>;
}

/** Moves the popup to a point. From there, it rises and fades out. */
async function floatUpPopup({ animate, speed, reservePlace }: PopupContext, x: number, y: number, drift = 0) {
  reservePlace(y);
  const factor = speed();
  const part = async (frames: CardFrames, duration: number) => {
    void animate(frames, { duration: duration / factor, easing: 'ease-out' });
    await sleep(duration / factor);
  };
  await part({ opacity: 1, scale: 1, x, y }, APPEAR_MS);
  await part({ opacity: 0, x: x + drift, y: y - RISE_PX }, FADE_MS);
}

const step = (
  { animate, speed }: PopupContext,
  frames: CardFrames,
  timing: CardTiming & { duration: number },
) => moveCard({ animate }, speed, frames, timing);

/** The progress after 0, 25, 50, 75 and 100 % of the time: slow at both ends, fast in the middle. */
const CIRCULAR = [0, 0.07, 0.5, 0.93, 1];
const CIRCULAR_EASING = 'cubic-bezier(0.85, 0, 0.15, 1)';

const SPRING_MS = 450;
/** Scale factors of a popup that grows to 120 % and bounces, like a spring with damping 20 and stiffness 400. */
const SPRING_SCALES = Array.from({ length: 13 }, (_, index) => {
  const time = (index / 12) * (SPRING_MS / 1000);
  const swing = 10 * Math.sqrt(3) * time;
  return 1.2 - 0.2 * Math.exp(-10 * time) * (Math.cos(swing) + Math.sin(swing) / Math.sqrt(3));
});

export const POPUP_MOTIONS: Readonly<Record<PopupKind, PopupMotion>> = {
  /** The number rises at the left side of the card, then hops across it. */
  dmg: {
    start: ({ width }) => ({ x: -width / 2, y: 0 }),
    async run(context) {
      const { width, height, random, reservePlace } = context;
      const left = -width / 2;
      const y = -height / 2 + 20 - 40 * random();
      reservePlace(y);
      await step(context, { x: left, y }, { duration: 300 });
      const way = (width * random()) / 2 - left;
      await step(
        context,
        { x: CIRCULAR.map((share) => left + share * way), y: [y, y - 20, y, y - 5, y] },
        { duration: 500, easing: CIRCULAR_EASING },
      );
      await step(context, { opacity: 0 }, { duration: 700 });
    },
  },
  critDmg: {
    start: ({ width }) => ({ scale: 1.15, x: -width / 2, y: -24 }),
    run(context) {
      const { width, height, random } = context;
      return floatUpPopup(context, -width / 4 + 0.25 * width * random(), -height / 2 + 10, 0.1 * width);
    },
  },
  heal: {
    start: () => ({ x: 0, y: 0 }),
    run(context) {
      const { width, height, random } = context;
      return floatUpPopup(context, -width / 2 + 0.35 * width * random(), -height / 2 + 10);
    },
  },
  text: {
    start: ({ width }) => ({ x: -width / 2, y: 30 }),
    async run(context) {
      const { width, height, random, animate, reservePlace } = context;
      const x = -width / 4 + (width * random()) / 2;
      // On small cards, the text stays closer to the lower edge, so that it doesn't cover the numbers at the top.
      const maxOffset = Math.min(Math.max(height - 33, 0), 60);
      const y = height / 2 + 10 - maxOffset * random();
      reservePlace(y);
      await step(context, { x, y }, { duration: 300 });
      // The bounce has the same duration at every battle speed.
      await moveCard({ animate }, () => 1, { scale: SPRING_SCALES }, { duration: SPRING_MS });
      await step(context, { scale: 1 }, { duration: 200, easing: 'ease-in-out' });
      await step(context, { opacity: 0 }, { duration: 800 });
    },
  },
};

/** For players who want less motion. `place` is the distance from the center, as a share of the card height. */
const withoutMotion = (place: number): PopupMotion => ({
  start: () => ({ opacity: 0 }),
  async run(context) {
    const y = place * context.height;
    context.reservePlace(y);
    await step(context, { opacity: [0, 1], x: 0, y: [y, y] }, { duration: 150 });
    await sleep(600 / context.speed());
    await step(context, { opacity: 0 }, { duration: 250 });
  },
});
const WITHOUT_MOTION = { number: withoutMotion(-0.3), word: withoutMotion(0.3) };

export const popupMotion = (kind: PopupKind, zone: PopupZone) =>
  prefersLessMotion() ? WITHOUT_MOTION[zone] : POPUP_MOTIONS[kind];
