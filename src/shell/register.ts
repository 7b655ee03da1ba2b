/*
 * Importing this module loads two stores for their side effects, starts the onboarding guide and
 * registers its status, with `active` as a getter so that readers get the current value.
 */
import './account/identity-store';
import './server-push-store';
import { registerGuideStatus } from '@/attention/guide-status';
import { onboardingGuide } from './guide/onboarding-guide';

onboardingGuide.start();
registerGuideStatus({
  get active() {
    return onboardingGuide.active;
  },
  isNextStepInTab: (tab) => onboardingGuide.guidedBottomTabAttention(tab),
  isNextStepInFeature: onboardingGuide.guidedFeatureAttention,
});
