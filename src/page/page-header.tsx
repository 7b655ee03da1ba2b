/*
 * Renders the top area of a page: a title row with optional controls at its end, a middle row, a
 * bottom row and the children. Whether the title is visible depends on the layout mode, on the
 * controls at the end and, through `usePageFooter`, on the footer's back button. While stores of
 * the page are loading, the middle and bottom rows are left out, but the title row stays.
 */
import type { ComponentProps, ReactNode } from 'react';
import { useConfig } from '@/core/local-config';
import { mergeClassNames } from '@/kit/class-names';
import { usePageFooter } from './footer-slot';
import { isHeaderEndOccupied, isOneHandedPageHeader, showsPageTitle } from './layout-mode';
import { usePendingStores } from './page-stores';
import { PageTitle } from './page-title';

/**
 * Call this only at module level. During rendering it would create a new component type each time,
 * and React would mount the content again.
 */
const styled = (className: string) =>
  function Part({ className: extraClass, ...props }: ComponentProps<'div'>) {
    return <div className={mergeClassNames(className, extraClass)} {...props} />;
  };

export const ScenicPageHeaderBody = styled(
  'scenic-page-header-body mx-auto flex w-full max-w-page flex-col gap-2',
);
export const HeaderMiddle = styled('flex justify-center px-3');
export const HeaderBottom = styled('mt-auto px-3');
export const HeaderEndSlot = styled('col-start-3 -me-1 flex items-center justify-self-end');
export const HeaderEndSlotFlush = styled('col-start-3 -me-3 flex items-center justify-self-end');

/** A row with a centered title. The title moves toward the start if the controls at the end need more space. */
export const ScenicPageHeaderTop = (props: ComponentProps<'div'>) => (
  <div
    data-testid="scenic-page-header-top"
    {...props}
    className={mergeClassNames(
      'grid min-h-11 grid-cols-[minmax(0,1fr)_minmax(0,auto)_minmax(min-content,1fr)] items-center gap-2 px-3',
      props.className,
    )}
  />
);

export const ScenicPageHeaderTitle = ({ className, ...props }: ComponentProps<'h1'>) => (
  <PageTitle
    className={mergeClassNames(
      'text-center font-display text-xl font-semibold text-balance text-parchment text-outline',
      className,
    )}
    {...props}
  />
);

interface HeaderEnd {
  hasEndSlot?: boolean;
  hasHelpTip?: boolean;
  hasResourceBar?: boolean;
}

/** Whether there is anything beside the title. `showsPageTitle` then decides whether the title is visible. */
export function useShowHeaderTitle({ hasEndSlot, hasHelpTip, hasResourceBar }: HeaderEnd) {
  const { footerLeaveVisible } = usePageFooter();
  // A resource bar alone is enough. With a help tip, `hasEndSlot` no longer matters: if the footer
  // shows its back button, the result is false even though `hasEndSlot` is true.
  return isHeaderEndOccupied(footerLeaveVisible, hasEndSlot, hasHelpTip, hasResourceBar);
}

interface PageHeaderProps {
  title: ReactNode;
  /** Hides the title, except for screen readers. */
  hideTitle?: boolean;
  end?: ReactNode;
  hasHelpTipEnd?: boolean;
  hasResourceBarEnd?: boolean;
  /** A centered row below the title. */
  middle?: ReactNode;
  bottom?: ReactNode;
  /** Shown behind the content of the header. */
  bandOverlay?: ReactNode;
  headerClassName?: string;
  children?: ReactNode;
}

export function PageHeader({
  title,
  hideTitle = false,
  end,
  hasHelpTipEnd,
  hasResourceBarEnd,
  middle,
  bottom,
  bandOverlay,
  headerClassName = '',
  children,
}: PageHeaderProps) {
  const { darkMode } = useConfig().config.ui;
  const endOccupied = useShowHeaderTitle({
    hasEndSlot: Boolean(end),
    hasHelpTip: hasHelpTipEnd,
    hasResourceBar: hasResourceBarEnd,
  });
  // Only the caller's class is checked, not the `scenic-page-header` class added below. With the
  // default empty class this is therefore false in either mode.
  const scenic = isOneHandedPageHeader(darkMode, headerClassName);
  // For example, in dark mode with a help tip and a back button in the footer, `scenic` and
  // `endOccupied` are both false, so the title is rendered for screen readers only.
  const titled = !hideTitle && showsPageTitle(scenic, endOccupied);
  const missing = usePendingStores();
  // The negative margin of the flush slot equals the row's `px-3`, so a resource bar reaches the
  // end edge of the row.
  const EndSlot = hasResourceBarEnd ? HeaderEndSlotFlush : HeaderEndSlot;
  return (
    <header className={mergeClassNames('scenic-page-header', headerClassName)}>
      {bandOverlay}
      {!titled && title && <PageTitle className="sr-only">{title}</PageTitle>}
      <ScenicPageHeaderBody className={bandOverlay ? 'relative z-10' : undefined}>
        {(titled || end) && (
          <ScenicPageHeaderTop>
            {titled && title && (
              <ScenicPageHeaderTitle className="col-start-2">{title}</ScenicPageHeaderTitle>
            )}
            {end && <EndSlot>{end}</EndSlot>}
          </ScenicPageHeaderTop>
        )}
        {middle && !missing && <HeaderMiddle>{middle}</HeaderMiddle>}
        {bottom && !missing && <HeaderBottom>{bottom}</HeaderBottom>}
      </ScenicPageHeaderBody>
      {children}
    </header>
  );
}
