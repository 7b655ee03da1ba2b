import { BattleMetaArenaPb, BattlePb, BattleRoleHeroPb } from '@/alias/battle';
import {
  EffectAddBuffResultPb,
  EffectDamageResultPb,
  EffectEnergyResultPb,
  EffectHealResultPb,
  EffectRoundResultPb,
  EffectSkillResultPb,
  EffectTurnResultPb,
} from '@/alias/effect-results';
import { HeroListResponse } from '@/hero/messages';
import { BattleParty, BattleRoleType, BattleType, EffectType } from '@/proto-enums';

const range = <T>(count: number, make: (index: number) => T) =>
  Array.from({ length: count }, (_, index) => make(index));

const heroId = (index: number) => String(7_301_442_190_000_000 + index * 977);

export const heroList = (count: number) =>
  HeroListResponse.create({
    heroes: range(count, (i) => ({
      id: heroId(i),
      cfgId: 250_105 + (i % 60) * 100,
      level: 1 + ((i * 7) % 240),
      locked: i % 3 === 0,
      gem: i % 20,
      gemAttr: i % 4,
      gemRefine: i % 10,
      // Not every hero has all types of gear.
      ...(i % 4 && { weapon: 1001 + i, ring: 2001 + i, helmet: 3001 + i, armor: 4001 + i, belt: 11_001 + i }),
      ...(i % 2 && { boots: 12_001 + i, cloak: 13_001 + i, bracers: 14_001 + i, gloves: 15_001 + i }),
      ...(i % 3 && { shield: 16_001 + i, trinket: 600_101 + i }),
    })),
  });

const ROLES = 12;

export const battleOf = (rounds: number) =>
  BattlePb.create({
    meta: BattleMetaArenaPb.create({
      type: BattleType.arena,
      battleId: '88410023199',
      startAt: 1_790_000_000_000,
      maxRound: rounds,
      playerId: '5500123',
    }),
    roles: range(ROLES, (i) =>
      BattleRoleHeroPb.create({
        id: i + 1,
        type: BattleRoleType.hero,
        cfgId: 250_105 + i * 100,
        faction: i % 6,
        classType: i % 5,
        level: 200 + i,
        party: i < 6 ? BattleParty.ATK : BattleParty.DEF,
        pos: i % 6,
        maxHealth: 48_000_000 + i,
        maxEnergy: 100,
        initHealth: 48_000_000 + i,
        initEnergy: 50,
        skillIds: [100_100 + i, 100_200 + i, 100_300 + i, 100_400 + i],
        turn: rounds,
        health: i * 900_000,
        energy: 40,
        statDmg: 90_000_000 + i,
        statHeal: 1_000_000 * i,
        playerId: '5500123',
        heroId: heroId(i),
      }),
    ),
    results: range(rounds, (round) =>
      EffectRoundResultPb.create({
        type: EffectType.round,
        round: round + 1,
        results: range(ROLES, (role) =>
          EffectTurnResultPb.create({
            type: EffectType.turn,
            roleId: role + 1,
            turn: round + 1,
            results: [skill(round, role)],
          }),
        ),
      }),
    ),
    winner: BattleParty.DEF,
  });

const skill = (round: number, role: number) =>
  EffectSkillResultPb.create({
    type: EffectType.skill,
    actorId: role + 1,
    cfgId: 100_100 + role,
    results: [
      ...range(3, (n) =>
        EffectDamageResultPb.create({
          type: EffectType.damage,
          effectId: 10_010_002 + n,
          roleId: ((role + n) % ROLES) + 1,
          value: 310_000 + 977 * n * role,
          direct: true,
          blocked: n === 1,
          crit: n === 2,
        }),
      ),
      EffectAddBuffResultPb.create({
        type: EffectType.addBuff,
        effectId: 10_010_007,
        id: `${round * 100 + role}`,
        roleId: role + 1,
        cfgId: 10_010_008,
        endTurn: round + 3,
      }),
      EffectHealResultPb.create({
        type: EffectType.heal,
        effectId: 10_010_009,
        roleId: role + 1,
        value: 150_000,
        direct: false,
      }),
      EffectEnergyResultPb.create({
        type: EffectType.energy,
        effectId: 10_010_010,
        roleId: role + 1,
        value: 60,
      }),
    ],
  });
