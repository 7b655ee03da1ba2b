/** The document has this class while all controls are within the thumb's reach. */
export const ONE_HANDED_MODE_CLASS = 'app-one-handed-mode';

/**
 * Dark mode also changes the layout. Without it, all controls are below the background image, within the thumb's reach.
 */
export const usesOneHandedLayout = (darkMode: boolean) => !darkMode;

export const isPageHeaderClass = (className = '') => className.includes('-page-header');

export const isOneHandedPageHeader = (darkMode: boolean, className?: string) =>
  usesOneHandedLayout(darkMode) && isPageHeaderClass(className);

/**
 * Whether the header has controls at its end, such as the help button. The help button moves to the footer if the
 * footer has a back button (`footerLeaveVisible`).
 */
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
