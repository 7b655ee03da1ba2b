import { prefersLessMotion } from '@/core/device-class';
import { sleep } from '@/core/timing';
import type { BattleParty } from '@/proto-enums';
import type { BattleRole } from '../model/battle-role';

const PAUSE_MS = 280;
const ZOOM_MS = 900;

export const isWholeSideDefeated = (roles: readonly BattleRole[], side: BattleParty) =>
  roles.every(({ party, isDefeated }) => party !== side || isDefeated);

/** Emphasizes the decisive hit: briefly pauses all battle animations and zooms in on the fighter. */
export async function emphasizeLastHit({ element }: BattleRole) {
  const field = element?.closest<HTMLElement>('.battle-field');
  if (!element || !field?.animate || prefersLessMotion()) return;
  if (document.body.classList.contains('no-animations')) return;
  const overlay = document.querySelector('.anim-vfx-root');
  const running = [field, overlay]
    .flatMap((place) => place?.getAnimations({ subtree: true }) ?? [])
    .filter(({ playState }) => playState === 'running');
  for (const animation of running) animation.pause();

  const [card, frame] = [element.getBoundingClientRect(), field.getBoundingClientRect()];
  field.style.transformOrigin = `${card.x + card.width / 2 - frame.x}px ${card.y + card.height / 2 - frame.y}px`;
  field.animate([{ scale: 1 }, { scale: 1.12, offset: 0.1 }, { scale: 1.12, offset: 0.45 }, { scale: 1 }], {
    duration: ZOOM_MS,
    easing: 'ease-out',
  });
  await sleep(PAUSE_MS);
  // `play` would restart animations that were canceled during the pause.
  for (const animation of running) if (animation.playState === 'paused') animation.play();
}
