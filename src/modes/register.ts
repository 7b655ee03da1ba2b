import './register-tables';
import { registerFeatureAttention } from '@/attention/attention-service';
import { AssetType, CondType, FeatureType, ShopType } from '@/proto-enums';
import { registerHeldCount } from '@/rules/assets/held-counts';
import { registerCondValue } from '@/rules/cond-readers';
import { registerStartingValues } from '@/rules/results/delta-annotator';
import { registerShop } from '@/shops/store/shop-registry';
import { campaignStore } from './campaign/campaign-store';
import { ExpeditionService } from './expedition/expedition-service';
import { expeditionStore } from './expedition/expedition-store';
import { registerMemberStates } from './expedition/member-state';
import { solitaryStore } from './solitary/solitary-store';
import { towerStore } from './tower/tower-store';
import { treasureStore } from './treasure/treasure-store';
import { trialStore } from './trial/trial-store';

registerCondValue(CondType.campaignLevel, () => campaignStore.clearedId);

registerCondValue(CondType.towerLevel, () => towerStore.stage);
registerFeatureAttention(FeatureType.tower, () => towerStore.attention);

registerCondValue(CondType.expeditionStage, () => expeditionStore.maxStage);
registerFeatureAttention(FeatureType.expedition, () => expeditionStore.attention);
registerMemberStates((id) => expeditionStore.findHero(id));
registerHeldCount(AssetType.expeditionHeal, () => expeditionStore.heal);
registerHeldCount(AssetType.expeditionEnergy, () => expeditionStore.energy);
registerHeldCount(AssetType.expeditionRevive, () => expeditionStore.revive);
registerShop(ShopType.expedition, { buy: (cfgId, count) => ExpeditionService.buy(cfgId, count) });

registerFeatureAttention(FeatureType.solitary, () => solitaryStore.attention);
registerHeldCount(AssetType.solitaryCoin, () => solitaryStore.solitaryCoin);
registerHeldCount(AssetType.solitaryHeal, () => solitaryStore.heal);
registerHeldCount(AssetType.solitaryEnergy, () => solitaryStore.energy);
registerHeldCount(AssetType.solitaryPoison, () => solitaryStore.poison);

registerStartingValues(() => ({
  expeditionHeal: expeditionStore.heal,
  expeditionEnergy: expeditionStore.energy,
  expeditionRevive: expeditionStore.revive,
  solitaryCoin: solitaryStore.solitaryCoin,
  solitaryHeal: solitaryStore.heal,
  solitaryEnergy: solitaryStore.energy,
  solitaryPoison: solitaryStore.poison,
}));

registerCondValue(CondType.trialTimes, () => trialStore.totalTimes);
registerFeatureAttention(FeatureType.trial, () => trialStore.attention);

registerFeatureAttention(FeatureType.treasure, () => treasureStore.attention);
