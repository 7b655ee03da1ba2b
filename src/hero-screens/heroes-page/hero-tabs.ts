/*
 * Defines the tabs of the hero page. Labels and attention marks are functions, so they are
 * evaluated when the tabs are displayed, with the current language and store state, not when the
 * module loads.
 */
import { itemStore } from '@/inventory/item/item-store';
import type { TabDef } from '@/page';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';

export const HERO_PAGE_TABS: readonly TabDef[] = [
  {
    tab: 'hero',
    render: (t) => t.ui.hero.hero.label,
    guidedAttention: () => onboardingGuide.guidedHeroInnerTabAttention,
  },
  {
    tab: 'shard',
    render: (t) => t.ui.hero.shard,
    attention: () => itemStore.heroAttention,
    guidedAttention: () => onboardingGuide.guidedHeroShardTabAttention,
  },
  { tab: 'fuse', render: (t) => t.ui.hero.fuse.label },
  { tab: 'replace', render: (t) => t.ui.hero.replace.label },
  { tab: 'codex', render: (t) => t.ui.hero.codex.label },
];
