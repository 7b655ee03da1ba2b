import { observable, runInAction } from 'mobx';
import type { FeatureType } from '@/proto-enums';

interface GuideStatus {
  /** Whether the onboarding guide has a next step that the player can take. */
  readonly active: boolean;
  isNextStepInTab(tab: string): boolean;
  isNextStepInFeature(type: FeatureType): boolean;
}

/** The state of the onboarding guide, which registers itself after the home page has loaded. */
const status = observable.box<GuideStatus>(
  { active: false, isNextStepInTab: () => false, isNextStepInFeature: () => false },
  { deep: false },
);

export const registerGuideStatus = (guide: GuideStatus) => runInAction(() => status.set(guide));

/** Whether the player must open this bottom tab to reach the next step of the onboarding guide. */
export const guidedTabAttention = (tab: string) => status.get().isNextStepInTab(tab);

export const guidedFeatureAttention = (type: FeatureType) => status.get().isNextStepInFeature(type);

export const isGuideActive = () => status.get().active;
