/** Simulates battles for `battle.bench.mjs` and returns them in the format in which the server sends them. */
import { BattleMetaCampaignPb } from '@/alias/battle';
import { resolve } from '@/core/container';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { toAlias } from '@/net/record';
import { BattleType } from '@/proto-enums';
import { mobFighter } from '../server/fight/mob-fighter';
import { simulateBattle } from '../server/fight/simulate-battle';
import { openWorld, world } from '../server/world/world';

openWorld({ seed: 5 });
const cfgs = resolve(HeroConfigService).cfgs.filter(({ codex, star }) => codex && star === 10);

const side = () => ({
  fighters: Array.from({ length: 6 }, (_, pos) =>
    mobFighter({ heroId: world().random.pick(cfgs).id, level: 120, pos }),
  ),
  artifact: { cfgId: 1, level: 1, tier: 1 },
});

const simulate = () =>
  simulateBattle(BattleMetaCampaignPb.create({ type: BattleType.campaign }), side(), side());

export const createBattle = () => toAlias(simulate());

export function createLongBattle() {
  const record = simulate();
  const rounds = record.results!;
  while (rounds.length < 30) rounds.push(rounds[0]!);
  return toAlias(record);
}
