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

/** Classes for low screens (phones in landscape orientation). They place a header or footer next to the content. */
const LOW_SCREEN_SIDEBAR = {
  header:
    'low:grid low:grid-cols-[20rem_minmax(0,1fr)] low:grid-rows-[minmax(0,1fr)_auto] low:*:[header]:overflow-y-auto low:*:[footer]:col-span-2',
  footer: [
    'low:grid low:grid-cols-[minmax(0,1fr)_22rem] low:grid-rows-[auto_minmax(0,1fr)]',
    'low:*:[footer]:col-start-2 low:*:[footer]:row-span-2 low:*:[footer]:row-start-1 low:*:[footer]:mt-0 low:*:[footer]:grid low:*:[footer]:items-center low:*:[footer]:bg-night/60 low:[&>footer>div]:bg-none',
  ].join(' '),
  /** Header and footer are both next to the content, the header above the footer. */
  both: [
    'low:grid low:grid-cols-[minmax(0,1fr)_22rem] low:grid-rows-[auto_minmax(0,1fr)] low:[&>:not(header,footer)]:row-span-2',
    'low:*:[header]:col-start-2 low:*:[header]:row-start-1 low:*:[header]:bg-night/60',
    'low:*:[footer]:col-start-2 low:*:[footer]:row-start-2 low:*:[footer]:mt-0 low:*:[footer]:overflow-y-auto low:*:[footer]:bg-night/60',
    'low:[&>footer>div]:min-h-full low:[&>footer>div]:flex-col low:[&>footer>div]:flex-nowrap low:[&>footer>div]:items-stretch low:[&>footer>div]:justify-end low:[&>footer>div>*]:flex-none low:[&>footer>div>[data-testid=page-leave-footer-row]]:order-none',
  ].join(' '),
};

interface PageContainerProps extends ComponentProps<'div'> {
  /** What is next to the content on low screens: the header, the footer or both. */
  lowScreenSidebar?: keyof typeof LOW_SCREEN_SIDEBAR;
  /** Until these data stores have loaded, a placeholder replaces the content and most of the header and footer. */
  stores?: readonly Store[];
}

const NO_STORES: readonly Store[] = [];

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
  /** Classes of the element around the children. `className` applies to the outer element. */
  columnClassName?: string;
  children?: ReactNode;
}

/** The content of a page, or of its selected tab. For scrollable content, use `PageContent`. */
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

export const PageContent = ({ className, columnClassName, ...props }: PageContentProps) => (
  <PageMain
    {...SCROLL_CONTAINER}
    className={mergeClassNames(
      'fading-edges relative min-h-0 flex-1 overflow-x-hidden overflow-y-auto overscroll-y-contain',
      className,
    )}
    // If the page contains only a message, the message gets the full height, so that it is centered.
    columnClassName={mergeClassNames(
      'mx-auto w-full max-w-page px-3 py-4 has-[>.h-full[role=status]]:h-full',
      columnClassName,
    )}
    {...props}
  />
);
