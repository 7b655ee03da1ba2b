/*
 * Renders the bottom area of a page: the caller's rows, then the tabs, then a row with the back
 * button and the controls at its end. It shares state through `usePageFooter`: it reports there
 * whether the back button is shown, and places the entries it finds there before its own `end`.
 * While stores of the page are loading, the children and `end` are left out, but the tabs and the
 * back button stay.
 */
import { type ReactNode, useLayoutEffect } from 'react';
import { mergeClassNames } from '@/kit/class-names';
import { BackButton } from './back-button';
import { usePageFooter } from './footer-slot';
import { usePendingStores } from './page-stores';

interface PageLeaveFooterRowProps {
  backButton: ReactNode;
  end?: ReactNode;
}

/**
 * The empty `span` fills the first of three columns. Together with the equal outer columns it
 * keeps the back button centered, with or without `end`.
 */
export const PageLeaveFooterRow = ({ backButton, end }: PageLeaveFooterRowProps) => (
  <div data-testid="page-leave-footer-row" className="grid grid-cols-[1fr_auto_1fr] items-center gap-2 px-3">
    <span />
    {backButton}
    {end && (
      <div
        data-testid="page-leave-footer-end"
        className="flex flex-row-reverse items-center justify-self-end gap-2"
      >
        {end}
      </div>
    )}
  </div>
);

interface PageFooterProps {
  children?: ReactNode;
  tabs?: ReactNode;
  end?: ReactNode;
  /** The back button opens this page if there is no previous one. */
  defaultHref: string;
  backDisabled?: boolean;
  hideBack?: boolean;
  hideTopBorder?: boolean;
  /** The back button always opens `defaultHref`, even if there is a previous page. */
  replaceDefaultHref?: boolean;
  className?: string;
}

/** On low screens, the footer's rows share one line, starting with the back button. */
const LOW_CLASS =
  'low:flex-row low:flex-wrap low:items-center low:justify-center low:gap-x-3 low:gap-y-1 low:pb-[calc(0.25rem+var(--safe-bottom))] low:*:min-w-0 low:*:flex-auto low:*:[button]:flex-none low:*:data-[orientation=horizontal]:basis-80 low:*:data-[testid=page-leave-footer-row]:order-first low:*:data-[testid=page-leave-footer-row]:flex-none';

export function PageFooter({
  children,
  tabs,
  end,
  defaultHref,
  backDisabled,
  hideBack = false,
  hideTopBorder = false,
  replaceDefaultHref,
  className,
}: PageFooterProps) {
  const { footerEndEntries, setFooterLeaveVisible } = usePageFooter();
  // A layout effect reports the value before the browser paints, so a header that depends on it
  // doesn't show the wrong state first. The cleanup resets it, so that no back button is assumed
  // once this footer has gone.
  useLayoutEffect(() => {
    setFooterLeaveVisible(!hideBack);
    return () => setFooterLeaveVisible(false);
  }, [hideBack, setFooterLeaveVisible]);

  const missing = usePendingStores();
  // `false` counts as no children, so callers can pass `condition && <Row />`.
  const hasChildren = !missing && children != null && children !== false;
  const onlyTabs = Boolean(tabs) && !hasChildren && hideBack;
  const ownEnd = !missing && end;
  // Falsy if there are neither entries nor an own `end`, so that `PageLeaveFooterRow` omits the
  // element around them.
  const ends = (footerEndEntries.length > 0 || ownEnd) && (
    <>
      {footerEndEntries.map(({ id, content }) => (
        <span key={id} className="inline-flex">
          {content}
        </span>
      ))}
      {ownEnd}
    </>
  );
  return (
    // `mt-auto` keeps the footer at the bottom while the content loads.
    <footer className={mergeClassNames('page-footer relative z-10 mt-auto shrink-0', className)}>
      <div
        className={mergeClassNames(
          'mx-auto flex w-full max-w-page flex-col gap-3 text-outline pb-[calc(1rem+var(--safe-bottom))]',
          LOW_CLASS,
          !onlyTabs && 'pt-2 low:pt-1',
          !onlyTabs && !hideTopBorder && 'fading-border-top',
        )}
      >
        {hasChildren && children}
        {tabs}
        {!hideBack && (
          <PageLeaveFooterRow
            end={ends}
            backButton={
              <BackButton
                defaultHref={defaultHref}
                disabled={backDisabled}
                placement="footer"
                replaceDefaultHref={replaceDefaultHref}
              />
            }
          />
        )}
      </div>
    </footer>
  );
}
