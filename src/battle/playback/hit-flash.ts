import { prefersLessMotion } from '@/core/device-class';
import { sleep } from '@/core/timing';
import type { BattleParty } from '@/proto-enums';
import type { SpeedFn } from '../model/anim-layer';
import type { BattleRole } from '../model/battle-role';
import { isMirrored, shakeCard } from '../script/move-card';
import { VfxType } from '../vfx/vfx-type';

const HIT_FLASH_MS = 400;
const HIT_FLASH_VFX = [
  VfxType.hitRed1,
  VfxType.hitGold1,
  VfxType.hitFire1,
  VfxType.hitIce1,
  VfxType.hitGreen1,
  VfxType.hitPurple1,
];

export async function playRoleHitFlash(speed: SpeedFn, role: BattleRole, animType: VfxType) {
  if (prefersLessMotion()) return;
  const flash = role.anim.createAnim('prefab', speed, {
    animType,
    subject: role,
    flip: isMirrored(role.flip),
  });
  try {
    await Promise.all([shakeCard(role, speed), Promise.race([flash.done, sleep(HIT_FLASH_MS / speed())])]);
  } finally {
    flash.dispose();
  }
}

/** Shown instead of a skipped battle: a hit on every fighter of the losing side. */
export async function playLoserHitFlash(
  roles: readonly BattleRole[],
  winner: BattleParty,
  speed: SpeedFn,
  random = Math.random,
) {
  const animType = HIT_FLASH_VFX[Math.floor(random() * HIT_FLASH_VFX.length)]!;
  const losers = roles.filter(({ party }) => party !== winner);
  await Promise.all(losers.map((role) => playRoleHitFlash(speed, role, animType)));
}
