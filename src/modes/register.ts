import { registerFeatureAttention } from '@/attention/attention-service';
import { CondType, FeatureType } from '@/proto-enums';
import { registerCondValue } from '@/rules/cond-readers';
import { campaignStore } from './campaign/campaign-store';
import { towerStore } from './tower/tower-store';
import { trialStore } from './trial/trial-store';

registerCondValue(CondType.campaignLevel, () => campaignStore.clearedId);

registerCondValue(CondType.towerLevel, () => towerStore.stage);
registerFeatureAttention(FeatureType.tower, () => towerStore.attention);

registerCondValue(CondType.trialTimes, () => trialStore.totalTimes);
registerFeatureAttention(FeatureType.trial, () => trialStore.attention);
