import { HeroConfigService } from '@/hero/tables/hero-config';
import { resolve } from '@/shell/container';
import { MobGroupConfig } from './mob-groups';

/** The enemies of a group as formations show them. */
export const mobMembers = (groupId: number) =>
  resolve(MobGroupConfig)
    .cfg(groupId)
    .cfgs.map(({ heroId, level, pos }) => ({ cfg: resolve(HeroConfigService).cfg(heroId), level, pos }));
