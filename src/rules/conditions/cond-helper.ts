import type { ReactNode } from 'react';
import { DAY_MS } from '@/core/time-units';
import { type Translator, formatDurationUnits } from '@/i18n-shared';
import { formatCompactGlobal } from '@/i18n-shared/numbers';
import { WrittenNumber } from '@/i18n-shared/written-number';
import { CondType, TimeType } from '@/proto-enums';
import { compareNumber } from './compare';
import type { Cond } from './cond';
import { flattenCond } from './flatten';

type Args = Record<string, unknown>;
type ArgsOf = (cond: Cond, target: number, t: Translator) => Args;

/** Above this an id names one instance of a character: its id, then three digits. */
const FIRST_INSTANCE = 100_000_000;

/** Null: of any quality, which some languages tell in another way. */
const quality: ArgsOf = (cond, target) => ({ quality: cond.quality ?? null, target });
const cfgId: ArgsOf = (cond, target) => ({ cfgId: cond.cfgId, target });
/** -1: of any star. */
const star: ArgsOf = (cond, target) => ({ star: cond.star || -1, target });
const daily: ArgsOf = (cond, target) => ({ daily: !!cond.daily, target });

/** What the text of a condition names besides a number. */
const ARGS: { [type in CondType]?: ArgsOf } = {
  [CondType.bountyClaimed]: quality,
  [CondType.gearTotal]: quality,
  [CondType.guildBuff]: cfgId,
  [CondType.paidId]: cfgId,
  [CondType.interact]: cfgId,
  [CondType.killNpc]: cfgId,
  [CondType.item]: cfgId,
  [CondType.regionOpen]: cfgId,
  [CondType.heroAscend]: star,
  [CondType.heroFuse]: star,
  [CondType.heroTotal]: star,
  [CondType.wheelHero]: star,
  [CondType.solitaryStage]: daily,
  [CondType.heroLevel]: ({ level }, target) => ({ level, target }),
  [CondType.heroSummon]: ({ source }, target) => ({ source, target }),
  [CondType.shopBuy]: ({ shopType }, target) => ({ shopType, target }),
  [CondType.expeditionStage]: ({ difficulty }, target) => ({ difficulty: difficulty ?? null, target }),
  [CondType.vipExp]: (_, target) => ({ target }),
  [CondType.playTime]: (_, target, t) => ({ target: formatDurationUnits(t, target) }),
  [CondType.killedAt]: ({ cfgId: id }, target) => ({
    cfgId: id && id >= FIRST_INSTANCE ? Math.floor(id / 1000) : id,
    target,
  }),
  [CondType.time]: (cond, target) => ({
    ...cond,
    // The day of joining is called day 1.
    target: cond.timeType === TimeType.startOfJoinedDay ? target + DAY_MS : target,
  }),
};

/** For a text that names something of a feature's own table. */
export const registerCondArgs = (type: CondType, args: (cond: Cond, target: number) => Args) =>
  void (ARGS[type] = args);

const hasTarget = (cond: Cond) => cond.target != null;

export const CondHelper = {
  compareNumber,

  flatten: flattenCond,

  /** The parts that have a progress. */
  targetConds: (cond?: Cond | null) => flattenCond(cond).filter(hasTarget),
  hasTargetConds: (cond?: Cond | null) => flattenCond(cond).some(hasTarget),

  getName(t: Translator, cond: Cond): ReactNode {
    const target = cond.target ?? 0;
    const args = ARGS[cond.type!]?.(cond, target, t) ?? {
      target: new WrittenNumber(target, formatCompactGlobal(target)),
    };
    return t.enum.condType[cond.type!](args);
  },

  /** `desc1`, `desc2` ...: the names of the counted parts, for texts that quote them. */
  getDescArgs: (t: Translator, cond?: Cond | null): Args =>
    Object.fromEntries(
      CondHelper.targetConds(cond).map((part, index) => [`desc${index + 1}`, CondHelper.getName(t, part)]),
    ),
};
