/** The class of the document while the upper quarter of each page is left to its picture. */
export const ONE_HANDED_MODE_CLASS = 'app-one-handed-mode';

/** The scenic layout keeps everything to be touched within a thumb's reach. */
export const usesOneHandedLayout = (darkMode: boolean) => !darkMode;

export const isPageHeaderClass = (className = '') => className.includes('-page-header');

export const isOneHandedPageHeader = (darkMode: boolean, className?: string) =>
  usesOneHandedLayout(darkMode) && isPageHeaderClass(className);

/** A help tip moves to the footer whenever that has a row for it. */
export function isHeaderEndOccupied(
  footerLeaveVisible: boolean,
  hasEndSlot = false,
  hasHelpTipEnd = false,
  hasResourceBarEnd = false,
) {
  if (hasResourceBarEnd) return true;
  return hasHelpTipEnd ? !footerLeaveVisible : hasEndSlot;
}

export const showsPageTitle = (scenicHeader: boolean, endOccupied: boolean) => scenicHeader || endOccupied;
