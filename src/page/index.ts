/** What the pages of the game are built from. */
export { BackButton } from './back-button';
export { KeepAliveGate, usePageContentGate } from './content-gate';
export { EmptyPage, renderEmptyPage } from './empty-page';
export { FooterHelpTip } from './footer-help-tip';
export { usePageFooter } from './footer-slot';
export { PageContainer, PageContent, PageMain } from './page-container';
export { PageFooter, PageLeaveFooterRow } from './page-footer';
export { PageHeader } from './page-header';
export { usePageLocation, QueryParams } from './page-location';
export { PageTitle } from './page-title';
export { usePageEnter, usePageLeave, usePageVisible } from './page-view';
export { ScrollableTabs, type ScrollableTabsProps } from './scrollable-tabs';
export { TabPanel } from './tab-panel';
export { tabPanelProps } from './tab-panels';
export { renderTabContent, type TabDef, TabsStore } from './tabs-store';
export { useLazyTabMount, useTabs } from './use-tabs';
