/*
 * Adds up what a reset of one class gives back, from the buff levels in the store and the prices
 * in the table.
 */
import { resolve } from '@/core/container';
import type { ClassType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { guildBuffStore } from './guild-buff-store';
import { GuildBuffConfig } from './guild-buff-table';

/**
 * The price differs by level, so each paid level is listed: level 3 gives 1, 2, 3, and level 0
 * gives an empty list.
 */
const levelsUpTo = (level: number) => Array.from({ length: level }, (_, index) => index + 1);

/** Everything that the player has paid for the buffs of a class. */
export const guildBuffRefund = (classType: ClassType) =>
  new AssetList(
    resolve(GuildBuffConfig)
      .cfgByClassType(classType)
      .flatMap(({ id, revert }) => levelsUpTo(guildBuffStore.find(id)?.level ?? 0).flatMap(revert)),
    true,
  );
