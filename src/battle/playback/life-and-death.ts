import { prefersLessMotion } from '@/core/device-class';
import type { SpeedFn } from '../model/anim-layer';
import type { CardHandles } from '../model/card-animation';
import { moveCard } from '../script/move-card';

export async function playDeath(card: CardHandles, speed: SpeedFn, animated: boolean) {
  if (!animated) return card.animate?.({ opacity: 0.2 });
  if (prefersLessMotion()) return moveCard(card, speed, { opacity: 0.4 }, { duration: 300 });
  return moveCard(
    card,
    speed,
    { opacity: [1, 0.7, 1, 0.4] },
    { duration: 2000, times: [0, 0.5, 0.75, 1], easing: 'linear' },
  );
}

export const playRevival = async (card: CardHandles, speed: SpeedFn, animated: boolean) =>
  animated
    ? moveCard(card, speed, { opacity: [0.4, 1] }, { duration: 1000, easing: 'linear' })
    : card.animate?.({ opacity: 1 });
