import type { ReactNode } from 'react';
import { DAY_MS } from '@/core/time-units';
import { type Translator, formatDurationUnits } from '@/i18n-shared';
import { FormattedNumber } from '@/i18n-shared/formatted-number';
import { formatCompactGlobal } from '@/i18n-shared/numbers';
import { CondType, TimeType } from '@/proto-enums';
import { compareNumber } from './compare';
import type { Cond } from './cond';
import { flattenCond } from './flatten';

type Args = Record<string, unknown>;
type ArgsOf = (cond: Cond, target: number, t: Translator) => Args;

const FIRST_INSTANCE_ID = 100_000_000;
/** An NPC can have several instances on the map. For example, 100012007 is an instance of the NPC 100012. */
const toNpcCfgId = (id: number) => (id >= FIRST_INSTANCE_ID ? Math.floor(id / 1000) : id);

/** Null means any quality. The translations have a separate sentence for it. */
const quality: ArgsOf = (cond, target) => ({ quality: cond.quality ?? null, target });
const cfgId: ArgsOf = (cond, target) => ({ cfgId: cond.cfgId, target });
/** -1 means any number of stars. */
const star: ArgsOf = (cond, target) => ({ star: cond.star || -1, target });
const daily: ArgsOf = (cond, target) => ({ daily: !!cond.daily, target });

/** The values to insert into the text of each condition. Default: only the `target`, such as 30 in "level 30". */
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
  [CondType.killedAt]: ({ cfgId: id }, target) => ({ cfgId: id && toNpcCfgId(id), target }),
  [CondType.time]: (cond, target) => ({
    ...cond,
    // Texts count the day of joining as day 1, conditions as day 0.
    target: cond.timeType === TimeType.startOfJoinedDay ? target + DAY_MS : target,
  }),
};

/** Registers the values to insert into the text of a condition, such as the name of a gem. */
export const registerCondArgs = (type: CondType, args: (cond: Cond, target: number) => Args) =>
  void (ARGS[type] = args);

const hasTarget = (cond: Cond) => cond.target != null;

export const CondHelper = {
  compareNumber,

  flatten: flattenCond,

  /** Returns the parts of a condition that have a number as target, such as "level 30". */
  targetConds: (cond?: Cond | null) => flattenCond(cond).filter(hasTarget),
  hasTargetConds: (cond?: Cond | null) => flattenCond(cond).some(hasTarget),

  getName(t: Translator, cond: Cond): ReactNode {
    const target = cond.target ?? 0;
    const args = ARGS[cond.type!]?.(cond, target, t) ?? {
      target: new FormattedNumber(target, formatCompactGlobal(target)),
    };
    return t.enum.condType[cond.type!](args);
  },

  /** Returns the text of each condition in `targetConds(cond)`, as `{ desc1, desc2, … }`. */
  getDescArgs: (t: Translator, cond?: Cond | null): Args =>
    Object.fromEntries(
      CondHelper.targetConds(cond).map((part, index) => [`desc${index + 1}`, CondHelper.getName(t, part)]),
    ),
};
