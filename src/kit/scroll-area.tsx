import type { ComponentProps, UIEvent } from 'react';
import { mergeClassNames } from './class-names';
import { SCROLL_CONTAINER } from './use-scroll-container';
import { useScrollEndLoader } from './use-scroll-end-loader';

const END_THRESHOLD = 24;
const nothing = () => {};

interface ScrollAreaProps extends ComponentProps<'div'> {
  /** Called at the end of the list, but not again until the promise has settled. */
  onReachEnd?: () => Promise<unknown>;
}

/** A scrollable column in a dialog. */
export function ScrollArea({ className, onReachEnd, onScroll, ...props }: ScrollAreaProps) {
  const loadMore = useScrollEndLoader(onReachEnd ?? nothing, {
    disabled: !onReachEnd,
    threshold: END_THRESHOLD,
  });
  return (
    <div
      {...SCROLL_CONTAINER}
      className={mergeClassNames(
        'fading-edges fading-list relative -mx-4 flex max-h-[60dvh] flex-col gap-4 overflow-x-hidden overflow-y-auto overscroll-y-contain px-4 *:shrink-0',
        className,
      )}
      onScroll={(event: UIEvent<HTMLDivElement>) => {
        onScroll?.(event);
        void loadMore(event);
      }}
      {...props}
    />
  );
}
