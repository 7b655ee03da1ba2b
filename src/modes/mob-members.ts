import { resolve } from '@/core/container';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { MobGroupConfig } from './mob-groups';

export const getMobs = (groupId: number) =>
  resolve(MobGroupConfig)
    .cfg(groupId)
    .cfgs.map(({ heroId, level, pos }) => ({ cfg: resolve(HeroConfigService).cfg(heroId), level, pos }));

/** The enemy to show if there is space for only one. */
export const getFirstMob = (groupId: number) => getMobs(groupId)[0]!.cfg;
export const mobHeroId = (groupId: number) => getFirstMob(groupId).id;
