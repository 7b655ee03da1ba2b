import type { FeatureType } from '@/proto-enums';

let guide: (type: FeatureType) => boolean = () => false;

/** Whether the onboarding guide leads through a feature. */
export const guidedFeatureAttention = (type: FeatureType) => guide(type);

export const setFeatureGuide = (reader: typeof guide) => {
  guide = reader;
};
