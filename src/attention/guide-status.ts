import { observable, runInAction } from 'mobx';
import type { FeatureType } from '@/proto-enums';

interface GuideStatus {
  /** Whether there is a next step that the player can take. */
  readonly active: boolean;
  tab(tab: string): boolean;
  feature(type: FeatureType): boolean;
}

/** Filled by the onboarding guide, which loads after the home page. */
const signs = observable.box<GuideStatus>(
  { active: false, tab: () => false, feature: () => false },
  { deep: false },
);

export const registerGuideStatus = (guide: GuideStatus) => runInAction(() => signs.set(guide));

/** Whether the next step of the onboarding guide is behind a bottom tab. */
export const guidedTabAttention = (tab: string) => signs.get().tab(tab);

/** Whether the next step of the onboarding guide is in a feature. */
export const guidedFeatureAttention = (type: FeatureType) => signs.get().feature(type);

export const isGuideActive = () => signs.get().active;
