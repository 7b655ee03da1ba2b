import { EventType } from '@/proto-enums';
import { cmdDiamond } from '@/rules/commands';
import { condAnd, condLevel, condPaidId } from '@/rules/conditions';
import { GAME_LIMITS } from '@/rules/game-limits';
import type { EventFields, StageCfg } from './event-cfg';

const PRODUCT = 200_401;
const BASIC_DIAMONDS = 100;
const EXTRA_DIAMONDS = 400;
/** The id of an extra reward is this number plus the level. */
export const EXTRA_STAGE = 1000;

/** Every fifth level up to level 100 has a reward, then every fourth up to 170, then every second. */
const STEPS = [
  [100, 5],
  [170, 4],
  [300, 2],
] as const;

export function isLevelingFundLevel(level: number) {
  const step = STEPS.find(([end]) => level <= end)?.[1] ?? 1;
  return level > 10 && level % step === 0;
}

export function levelingFund(): EventFields[EventType.levelingFund] {
  const bought = condPaidId('>=', PRODUCT, 1);
  const levels = Array.from({ length: GAME_LIMITS.player.maxLevel }, (_, index) => index + 1).filter(
    isLevelingFundLevel,
  );
  return {
    paymentId: PRODUCT,
    basicTotal: levels.length * BASIC_DIAMONDS,
    extraTotal: levels.length * EXTRA_DIAMONDS,
    extraCond: bought,
    cfgs: levels.flatMap((level): StageCfg[] => [
      { id: level, cond: condLevel(level), gain: [cmdDiamond(BASIC_DIAMONDS)] },
      {
        id: EXTRA_STAGE + level,
        cond: condAnd(condLevel(level), bought),
        gain: [cmdDiamond(EXTRA_DIAMONDS)],
      },
    ]),
  };
}
