import './account/identity-store';
import './server-push-store';
import { registerGuideSigns } from '@/attention/guide-signs';
import { onboardingGuide } from './guide/onboarding-guide';

onboardingGuide.start();
registerGuideSigns({
  get active() {
    return onboardingGuide.active;
  },
  tab: (tab) => onboardingGuide.guidedBottomTabAttention(tab),
  feature: onboardingGuide.guidedFeatureAttention,
});
