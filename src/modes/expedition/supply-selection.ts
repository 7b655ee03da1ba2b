/*
 * Builds the hero selection for a supply: at most one hero, sorted to suit the supply type. Heroes
 * below the minimum level are filtered out, while those that the supply wouldn't help are
 * disabled.
 */
import { resolve } from '@/core/container';
import { ExpeditionLineupRules } from '@/hero-screens/lineup-edit/expedition-lineup';
import type { Hero } from '@/hero/hero';
import { heroStore } from '@/hero/hero-store';
import { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import { AssetType } from '@/proto-enums';
import { type MemberState, memberState } from './member-state';
import { ExpeditionConfig, type ExpeditionSupplyType } from './tables/expedition-config';

/**
 * Healing and energy need a living hero, revival a defeated one. With health 0.4 and energy 1,
 * only healing is possible; with health 0, only revival.
 */
const IS_USELESS: Readonly<Record<ExpeditionSupplyType, (state: MemberState) => boolean>> = {
  [AssetType.expeditionHeal]: ({ healthRatio }) => healthRatio === 0 || healthRatio === 1,
  [AssetType.expeditionEnergy]: ({ healthRatio, energyRatio }) => healthRatio === 0 || energyRatio === 1,
  [AssetType.expeditionRevive]: ({ healthRatio }) => healthRatio > 0,
};

/**
 * Each check calls `memberState` again, so it isn't bound to the state from when the store was
 * created.
 */
export const expeditionSupplyHeroSelect = (type: ExpeditionSupplyType) =>
  new HeroSelectionStore()
    .setOptional(true)
    .setMaxCount(1)
    .setPredicate(({ level }) => level >= resolve(ExpeditionConfig).cfg.minHeroLevel)
    .setSorter(ExpeditionLineupRules.getSupplySorter(type))
    .setCheckDisabled(({ id }: Hero) => IS_USELESS[type](memberState(id)))
    .setCandidates(heroStore.heroes);
