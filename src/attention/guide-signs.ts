import { observable, runInAction } from 'mobx';
import type { FeatureType } from '@/proto-enums';

interface GuideSigns {
  /** There is a next step, and the player can take it. */
  readonly active: boolean;
  tab(tab: string): boolean;
  feature(type: FeatureType): boolean;
}

/** The guide follows what all features hold, so it arrives when the town has already been drawn. */
const signs = observable.box<GuideSigns>(
  { active: false, tab: () => false, feature: () => false },
  { deep: false },
);

export const registerGuideSigns = (own: GuideSigns) => runInAction(() => signs.set(own));

/** Whether the onboarding guide leads through a bottom tab. */
export const guidedTabAttention = (tab: string) => signs.get().tab(tab);

/** Whether the onboarding guide leads through a feature. */
export const guidedFeatureAttention = (type: FeatureType) => signs.get().feature(type);

export const isGuideLeading = () => signs.get().active;
