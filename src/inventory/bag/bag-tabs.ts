import type { TabDef } from '@/page';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';
import { itemStore } from '../item/item-store';

export const BAG_TABS: readonly TabDef[] = [
  { tab: 'identified', render: (t) => t.ui.bag.gear.identified },
  { tab: 'unidentified', render: (t) => t.ui.bag.gear.unidentified },
  { tab: 'item', render: (t) => t.ui.bag.item },
  { tab: 'trinket', render: (t) => t.ui.bag.trinket, attention: () => itemStore.trinketAttention },
];

/** Like `BAG_TABS`, but the onboarding guide can mark the item tab. */
export const GUIDED_BAG_TABS: readonly TabDef[] = BAG_TABS.map((def) =>
  def.tab === 'item' ? { ...def, guidedAttention: onboardingGuide.guidedBagItemTabAttention } : def,
);
