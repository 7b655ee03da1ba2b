/*
 * Sorts the children of a dialog by display name, so that its layout can place tabs and footer
 * buttons outside the panel.
 */
import { Children, type ReactNode } from 'react';
import { isElementOfDisplayName } from './element-name';

export const DIALOG_TABS_NAME = 'DialogTabs';
export const DIALOG_FOOTER_NAME = 'DialogFooter';

const elementChildren = (element: { props: unknown }) =>
  Children.toArray((element.props as { children?: ReactNode }).children);

/** Separates a dialog's tabs and footer from its other children. Without tabs, `panelChildren` includes the footer. */
export function splitDialogChildren(children: ReactNode) {
  // `toArray` drops null and booleans but doesn't open fragments, so tabs inside a fragment stay
  // in the panel.
  const list = Children.toArray(children);
  const hasTabs = list.some((child) => isElementOfDisplayName(child, DIALOG_TABS_NAME));
  const panelChildren: ReactNode[] = [];
  const tabsChildren: ReactNode[] = [];
  const footerChildren: ReactNode[] = [];
  for (const child of list) {
    if (isElementOfDisplayName(child, DIALOG_TABS_NAME)) tabsChildren.push(child);
    else if (hasTabs && isElementOfDisplayName(child, DIALOG_FOOTER_NAME)) {
      footerChildren.push(...elementChildren(child));
    } else panelChildren.push(child);
  }
  return { panelChildren, tabsChildren, footerChildren, hasTabs, hasFooter: footerChildren.length > 0 };
}
