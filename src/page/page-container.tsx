import type { ComponentProps, ReactNode } from 'react';
import { mergeClassNames } from '@/kit/class-names';
import { SCROLL_CONTAINER } from '@/kit/use-scroll-container';
import { FooterSlotProvider } from './footer-slot';

/** A page: header, content and footer below one another. */
export function PageContainer({ className, children, ...props }: ComponentProps<'div'>) {
  return (
    <div className={mergeClassNames('absolute inset-0 flex flex-col', className)} {...props}>
      <FooterSlotProvider>{children}</FooterSlotProvider>
    </div>
  );
}

interface PageContentProps extends ComponentProps<'main'> {
  /** Classes of the column that holds the children; the other ones go to the element that scrolls. */
  columnClassName?: string;
  children?: ReactNode;
}

/** The part of a page that scrolls. */
export function PageContent({ className, columnClassName, children, ...props }: PageContentProps) {
  return (
    <main
      {...SCROLL_CONTAINER}
      className={mergeClassNames('relative min-h-0 flex-1 overflow-y-auto overscroll-contain', className)}
      {...props}
    >
      <div className={mergeClassNames('mx-auto w-full max-w-page px-3 py-4', columnClassName)}>
        {children}
      </div>
    </main>
  );
}
