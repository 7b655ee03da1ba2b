/*
 * Loads the side panes on demand: each function imports its page module when called and picks out
 * the content component and tab definitions.
 */
import type { ComponentType } from 'react';
import type { TabDef, TabsStore } from '@/page/tabs-store';

export interface PaneModule {
  Content: ComponentType<{ tabsStore: TabsStore }>;
  defs: readonly TabDef[];
}

/** The panes beside the page on wide screens. */
export const PANES: { bag?: () => Promise<PaneModule>; social?: () => Promise<PaneModule> } = {
  bag: async () => (await import('@/inventory/bag/bag-page')).bagPane,
  social: async () => (await import('@/social/page/social-page')).socialPane,
};
