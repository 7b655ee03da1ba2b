import { resolve } from '@/core/container';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { MobGroupConfig } from './mob-groups';

/** The enemies of a group as formations show them. */
export const getMobs = (groupId: number) =>
  resolve(MobGroupConfig)
    .cfg(groupId)
    .cfgs.map(({ heroId, level, pos }) => ({ cfg: resolve(HeroConfigService).cfg(heroId), level, pos }));

/** The enemy that is shown for its group where there is room for only one. */
export const getFirstMob = (groupId: number) => getMobs(groupId)[0]!.cfg;
export const mobHeroId = (groupId: number) => getFirstMob(groupId).id;
