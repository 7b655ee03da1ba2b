import { EffectDamageResultPb, EffectSkillResultPb } from '@/alias/effect-results';
import { resolve } from '@/core/container';
import { sleep } from '@/core/timing';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { EffectType } from '@/proto-enums';
import { SkillService } from '@/skills/skill-service';
import type { BattleRole } from '../model/battle-role';
import { clearRectCache } from '../model/card-rects';
import { decorativeBattle } from './decorative-battle';

const READY_WITHIN_MS = 600;
const FRAME_MS = 16;

export const areRoleElementsReady = (roles: readonly BattleRole[]) =>
  roles.every(({ element }) => {
    if (!element?.isConnected) return false;
    const { width, height } = element.getBoundingClientRect();
    return width > 0 && height > 0;
  });

/** Whether the cards of all roles have come to the screen in time. */
export async function waitRoleElementsReady(roles: readonly BattleRole[], wanted: () => boolean) {
  for (let waited = 0; waited < READY_WITHIN_MS && wanted(); waited += FRAME_MS) {
    if (areRoleElementsReady(roles)) return true;
    await sleep(FRAME_MS);
  }
  return false;
}

/** One blow with the attacker's basic attack, as a server would tell it. */
export function idleHitSkillStep(attacker: BattleRole, target: BattleRole, value: number, crit: boolean) {
  const cfgId = resolve(HeroConfigService).cfg(attacker.cfgId).attackId;
  const damage = resolve(SkillService)
    .effectCfg(cfgId)
    .flatten.find(({ type }) => type === EffectType.damage);
  const hit = EffectDamageResultPb.create({
    type: EffectType.damage,
    effectId: damage?.id ?? 0,
    roleId: target.id,
    value,
    direct: true,
    blocked: false,
    crit,
  });
  return EffectSkillResultPb.create({
    type: EffectType.skill,
    actorId: attacker.id,
    cfgId,
    results: [hit],
  });
}

/** Plays one blow, or nothing when either side has gone meanwhile. */
export async function playIdleAttack(
  attacker: BattleRole,
  target: BattleRole,
  damage: number,
  crit: boolean,
  wanted: () => boolean,
) {
  const { roles } = decorativeBattle;
  const fit = !attacker.fallen && !target.fallen && attacker.party !== target.party;
  if (!fit || !roles.includes(attacker) || !roles.includes(target)) return;
  if (!(await waitRoleElementsReady([attacker, target], wanted)) || !wanted()) return;
  clearRectCache();
  await decorativeBattle.playEffects([idleHitSkillStep(attacker, target, damage, crit)]);
}
