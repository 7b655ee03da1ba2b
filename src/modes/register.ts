/*
 * Connects the game modes to shared systems as a side effect of being imported: shops, conditions,
 * feature attention, held counts, balances and the look of mobs in battles. The registrations pass
 * functions, so the stores are read when a system asks and not at import. The team arena store is
 * imported without a name, just to run its module.
 */
import './team-arena/team-arena-store';
import { registerFeatureAttention } from '@/attention/attention-service';
import { battleStore } from '@/battle/battle-store';
import { registerMobLook } from '@/battle/mob-looks';
import type { BattleRole } from '@/battle/model/battle-role';
import { resolve } from '@/core/container';
import { AssetType, BattleType, CondType, FeatureType, ShopType } from '@/proto-enums';
import { registerHeldCount } from '@/rules/assets/held-counts';
import { registerCondValue } from '@/rules/cond-readers';
import { registerBalances } from '@/rules/results/delta-annotator';
import { registerShop } from '@/shops/store/shop-registry';
import { ArenaService } from './arena/arena-service';
import { campaignStore } from './campaign/campaign-store';
import { ExpeditionService } from './expedition/expedition-service';
import { expeditionStore } from './expedition/expedition-store';
import { mobHeroId } from './mob-members';
import { solitaryStore } from './solitary/solitary-store';
import { towerStore } from './tower/tower-store';
import { treasureStore } from './treasure/treasure-store';
import { trialStore } from './trial/trial-store';
import { WorldBossConfig } from './world-boss/tables/world-boss-config';
import { WorldBossRules } from './world-boss/world-boss';
import { worldBossStore } from './world-boss/world-boss-store';

// The wrapper calls `buy` on the service itself, so the method keeps its `this`.
registerShop(ShopType.arena, { buy: (cfgId, count) => ArenaService.buy(cfgId, count) });

// Passing `campaignStore.clearedId` directly would freeze the value it has at import.
registerCondValue(CondType.campaignLevel, () => campaignStore.clearedId);

registerCondValue(CondType.towerLevel, () => towerStore.stage);
registerFeatureAttention(FeatureType.tower, () => towerStore.attention);

registerCondValue(CondType.expeditionStage, () => expeditionStore.maxStage);
registerFeatureAttention(FeatureType.expedition, () => expeditionStore.attention);
// The expedition and solitary assets are registered twice: one by one here and below, and together
// in `registerBalances`. Keep both in step when adding or removing one.
registerHeldCount(AssetType.expeditionHeal, () => expeditionStore.heal);
registerHeldCount(AssetType.expeditionEnergy, () => expeditionStore.energy);
registerHeldCount(AssetType.expeditionRevive, () => expeditionStore.revive);
registerShop(ShopType.expedition, { buy: (cfgId, count) => ExpeditionService.buy(cfgId, count) });

registerFeatureAttention(FeatureType.solitary, () => solitaryStore.attention);
registerHeldCount(AssetType.solitaryCoin, () => solitaryStore.solitaryCoin);
registerHeldCount(AssetType.solitaryHeal, () => solitaryStore.heal);
registerHeldCount(AssetType.solitaryEnergy, () => solitaryStore.energy);
registerHeldCount(AssetType.solitaryPoison, () => solitaryStore.poison);

// Builds a new object per call, so a result obtained earlier keeps its numbers when the stores
// change.
registerBalances(() => ({
  expeditionHeal: expeditionStore.heal,
  expeditionEnergy: expeditionStore.energy,
  expeditionRevive: expeditionStore.revive,
  solitaryCoin: solitaryStore.solitaryCoin,
  solitaryHeal: solitaryStore.heal,
  solitaryEnergy: solitaryStore.energy,
  solitaryPoison: solitaryStore.poison,
}));

registerCondValue(CondType.trialTimes, () => trialStore.totalTimesUsed);
registerFeatureAttention(FeatureType.trial, () => trialStore.attention);

registerFeatureAttention(FeatureType.treasure, () => treasureStore.attention);

registerFeatureAttention(FeatureType.worldBoss, () => worldBossStore.attention);
/**
 * Finds the world boss by the hero that represents it in battles. Don't use `worldBossStore.boss`: it might already be
 * the next boss while the battle is still played back.
 */
const fightingBoss = ({ cfgId }: BattleRole) =>
  battleStore.battleType === BattleType.worldBoss
    ? resolve(WorldBossConfig).cfgs.find(({ mob }) => mobHeroId(mob) === cfgId)
    : undefined;
// Outside world boss battles, and for roles that don't match a boss, `fightingBoss` returns
// undefined. Then `icon` returns undefined as well, and the function from `loadDetails` does
// nothing.
registerMobLook({
  icon(role) {
    const boss = fightingBoss(role);
    return boss && WorldBossRules.portraitIcon(boss.id);
  },
  async loadDetails(role) {
    // Looked up before the await, because `battleStore.battleType` may have changed by the time
    // the dialog's code has loaded.
    const boss = fightingBoss(role);
    // Imported on demand, so the dialog's code isn't needed at startup. Loading and opening are
    // separate steps: the promise resolves to a function, and the dialog opens when that is
    // called.
    const { openWorldBossDetailDialog } = await import('./world-boss/screens/world-boss-detail-dialog');
    return () => boss && openWorldBossDetailDialog(boss.id);
  },
});
