import { observer } from 'mobx-react-lite';
import type { ComponentProps, ReactNode } from 'react';
import { mergeClassNames } from '@/kit/class-names';
import { SCROLL_CONTAINER } from '@/kit/use-scroll-container';
import { StoresPlaceholder } from './content-placeholder';
import { FooterSlotProvider } from './footer-slot';
import { PageStores, usePendingStores } from './page-stores';
import { useInPage } from './page-view';
import { WithoutPageTabs, PageTabsProvider, tabPanelProps, usePageTabs } from './tab-panels';
import type { Store } from './use-sync-stores';

/** Low screens have no room for everything below one another. */
const LOW_SCREEN_SIDEBAR = {
  header:
    'low:grid low:grid-cols-[20rem_minmax(0,1fr)] low:grid-rows-[minmax(0,1fr)_auto] low:*:[header]:overflow-y-auto low:*:[footer]:col-span-2',
  footer: [
    'low:grid low:grid-cols-[minmax(0,1fr)_22rem] low:grid-rows-[auto_minmax(0,1fr)]',
    'low:*:[footer]:col-start-2 low:*:[footer]:row-span-2 low:*:[footer]:row-start-1 low:*:[footer]:mt-0 low:*:[footer]:grid low:*:[footer]:items-center low:*:[footer]:bg-night/60 low:[&>footer>div]:bg-none',
  ].join(' '),
  /** One above the other, with the footer as on a phone that is held upright. */
  both: [
    'low:grid low:grid-cols-[minmax(0,1fr)_22rem] low:grid-rows-[auto_minmax(0,1fr)] low:[&>:not(header,footer)]:row-span-2',
    'low:*:[header]:col-start-2 low:*:[header]:row-start-1 low:*:[header]:bg-night/60',
    'low:*:[footer]:col-start-2 low:*:[footer]:row-start-2 low:*:[footer]:mt-0 low:*:[footer]:overflow-y-auto low:*:[footer]:bg-night/60',
    'low:[&>footer>div]:min-h-full low:[&>footer>div]:flex-col low:[&>footer>div]:flex-nowrap low:[&>footer>div]:items-stretch low:[&>footer>div]:justify-end low:[&>footer>div>*]:flex-none low:[&>footer>div>[data-testid=page-leave-footer-row]]:order-none',
  ].join(' '),
};

interface PageContainerProps extends ComponentProps<'div'> {
  /** What stands beside the content on low screens, because it is tall. */
  lowScreenSidebar?: keyof typeof LOW_SCREEN_SIDEBAR;
  /**
   * What the page tells comes from these. Until they have loaded, a flame or another try stands in place of its
   * content, and header and footer keep only what leads away.
   */
  stores?: readonly Store[];
}

const NO_STORES: readonly Store[] = [];

/** A page: header, content and footer below one another. */
export function PageContainer({
  lowScreenSidebar,
  stores = NO_STORES,
  className,
  children,
  ...props
}: PageContainerProps) {
  return (
    <div
      className={mergeClassNames(
        'absolute inset-0 flex flex-col',
        lowScreenSidebar && LOW_SCREEN_SIDEBAR[lowScreenSidebar],
        className,
      )}
      {...props}
    >
      <PageTabsProvider>
        <PageStores stores={stores}>
          <FooterSlotProvider>{children}</FooterSlotProvider>
        </PageStores>
      </PageTabsProvider>
    </div>
  );
}

interface PageContentProps extends ComponentProps<'main'> {
  /** Classes of the column that holds the children; the other ones go to the element around it. */
  columnClassName?: string;
  children?: ReactNode;
}

/** What a page shows, of the chosen tab where it has tabs. It lays out its own children; `PageContent` scrolls. */
export const PageMain = observer(function PageMain({
  columnClassName,
  children,
  ...props
}: PageContentProps) {
  const tabsStore = usePageTabs();
  const missing = usePendingStores();
  const Element = (useInPage() ? 'main' : 'div') as 'main';
  return (
    <Element {...props}>
      <div
        {...(tabsStore && !props.hidden && tabPanelProps(tabsStore))}
        className={missing ? 'flex h-full' : columnClassName}
      >
        <WithoutPageTabs>{missing ? <StoresPlaceholder stores={missing} /> : children}</WithoutPageTabs>
      </div>
    </Element>
  );
});

/** The part of a page that scrolls. */
export const PageContent = ({ className, columnClassName, ...props }: PageContentProps) => (
  <PageMain
    {...SCROLL_CONTAINER}
    className={mergeClassNames(
      'fading-edges relative min-h-0 flex-1 overflow-x-hidden overflow-y-auto overscroll-y-contain',
      className,
    )}
    // What says that a list is empty stands in the middle of the page.
    columnClassName={mergeClassNames(
      'mx-auto w-full max-w-page px-3 py-4 has-[>.h-full[role=status]]:h-full',
      columnClassName,
    )}
    {...props}
  />
);
