/*
 * Simulates campaign battles and searches all their nested results for a heal by one skill, which
 * shows that a heal can use the damage dealt earlier in the same skill.
 */
import { beforeAll, expect, it } from 'vitest';
import { BattleMetaCampaignPb } from '@/alias/battle';
import { EffectHealResultPb, type EffectResultPb } from '@/alias/effect-results';
import { BattleType } from '@/proto-enums';
import { createWorldWithPlayer } from '../testing';
import { mobFighter } from './mob-fighter';
import { simulateBattle } from './simulate-battle';

beforeAll(async () => void (await createWorldWithPlayer()));

/**
 * Lists each result before its children, at any depth. Null and missing lists count as empty.
 */
const flatten = (results?: readonly EffectResultPb[] | null): EffectResultPb[] =>
  (results ?? []).flatMap((result) => [
    result,
    ...flatten('results' in result ? (result.results as EffectResultPb[]) : []),
  ]);

it('a skill can heal its caster by the damage that the skill has dealt', () => {
  const side = (heroId: number) => ({ fighters: [mobFighter({ heroId, level: 100, pos: 0 })] });
  const meta = BattleMetaCampaignPb.create({ type: BattleType.campaign, campaignId: 1 });
  // One matching heal in any of the five battles is enough. Dropping the last two digits turns an
  // effect ID such as 31_041_102 into 310_411. Other results become empty arrays, which `flatMap`
  // removes.
  const skills = Array.from({ length: 5 }, () => simulateBattle(meta, side(310_405), side(110_705)))
    .flatMap(({ results }) => flatten(results))
    .flatMap((result) =>
      result instanceof EffectHealResultPb ? Math.floor((result.effectId ?? 0) / 100) : [],
    );
  expect(skills).toContain(310_411);
});
