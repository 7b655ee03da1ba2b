import { resolve } from '@/core/container';
import { AssetList } from '@/rules/assets/asset-list';
import { guildStore } from '../guild-store';
import { GuildConfig } from '../tables/guild-config';
import type { GuildBossClaim } from './guild-boss';
import { type GuildBossCfg, GuildBossConfig } from './guild-boss-table';

/** The reward costs diamonds for players who joined after the boss was defeated and have contributed little since. */
export function guildBossClaimAssets({ id, claimCost }: GuildBossCfg, { rank }: GuildBossClaim) {
  const { joinedBossId, contribution } = guildStore.player;
  const late = joinedBossId > id && contribution < resolve(GuildConfig).cfg.freeClaimLimit;
  const { gain } = resolve(GuildBossConfig).getRankGainCfg(id, rank);
  return new AssetList([...gain, ...(late ? claimCost : [])]);
}
