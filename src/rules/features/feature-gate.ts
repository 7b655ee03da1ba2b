import { resolve } from '@/core/container';
import type { Translator } from '@/i18n-shared';
import type { FeatureType } from '@/proto-enums';
import { conditionStore } from '../condition-store';
import { FeatureTable } from './feature-table';

const featureCond = (type: FeatureType) => resolve(FeatureTable).cfg(type).cond;

export const FeatureGate = {
  featureCond,
  /** Whether the feature is unlocked. MobX observers update when this changes. */
  isEnabled: (type: FeatureType) => conditionStore.satisfy(featureCond(type)),
  findFeatureTypeByRoute: (route: string) => resolve(FeatureTable).findTypeByRoute(route),
  getName: (t: Translator, type: FeatureType) => t.enum.featureType[type].name,
  desc: (t: Translator, type: FeatureType) => t.enum.featureType[type].desc ?? '',
};

/** Lets a data store load only when its feature is unlocked: `enabled: featureUnlockChecker(FeatureType.tower)`. */
export const featureUnlockChecker = (type: FeatureType) => () => FeatureGate.isEnabled(type);
