/*
 * Turns guild buffs into the attribute bonuses that they give to heroes of one class.
 */
import { resolve } from '@/core/container';
import { type AttrDelta, multiplyDeltas } from '@/hero/attributes/attr-delta';
import { type GuildBuffLevel } from '@/hero/attributes/attr-sources';
import type { ClassType } from '@/proto-enums';
import { GuildBuffConfig } from './guild-buff-table';

export const guildBuffAttrs = (classType: ClassType, buffs: Iterable<GuildBuffLevel>): AttrDelta[] =>
  [...buffs].flatMap(({ cfgId, level }) => {
    // An unknown id finds no config, fails the class comparison below and adds nothing. Level 0
    // adds nothing either, instead of bonuses with the value 0.
    const cfg = resolve(GuildBuffConfig).tryCfg(cfgId);
    return level && cfg?.classType === classType ? multiplyDeltas(cfg.attrs, level) : [];
  });
