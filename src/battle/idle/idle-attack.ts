import { EffectDamageResultPb, EffectSkillResultPb } from '@/alias/effect-results';
import { resolve } from '@/core/container';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { EffectType } from '@/proto-enums';
import { SkillService } from '@/skills/skill-service';
import type { BattleRole } from '../model/battle-role';
import { clearRectCache } from '../model/card-rects';
import { waitForCards } from '../model/wait-for-cards';
import { decorativeBattle } from './decorative-battle';

/** If the fighters' cards aren't on the screen after this time, the attack is skipped. */
export const CARDS_TIMEOUT_MS = 600;

/** Creates a basic attack in the format that the server sends for real battles. */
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

/** Does nothing if one of the fighters is defeated or has left the scene. */
export async function playIdleAttack(
  attacker: BattleRole,
  target: BattleRole,
  damage: number,
  crit: boolean,
  shouldContinue: () => boolean,
) {
  const { roles } = decorativeBattle;
  const canFight = !attacker.isDefeated && !target.isDefeated && attacker.party !== target.party;
  if (!canFight || !roles.includes(attacker) || !roles.includes(target)) return;
  if (!(await waitForCards([attacker, target], CARDS_TIMEOUT_MS, shouldContinue)) || !shouldContinue())
    return;
  clearRectCache();
  await decorativeBattle.playEffects([idleHitSkillStep(attacker, target, damage, crit)]);
}
