import { type ReactNode, useEffect, useState } from 'react';
import { useUiAnimation } from '@/kit/use-ui-animation';
import { usePageVisible } from './page-view';
import { afterTwoFrames } from './use-tabs';

const PAGE_REVEAL_DELAY_MS = 96;

interface PageContentGateOptions {
  delayMs?: number;
  /** Whether slow devices unmount the content when the player leaves the page. Default: true. */
  teardownOnLeave?: boolean;
}

/** Returns whether to render the heavy content of a page. Slow devices first show the page without this content. */
export function usePageContentGate({
  delayMs = PAGE_REVEAL_DELAY_MS,
  teardownOnLeave = true,
}: PageContentGateOptions = {}) {
  const visible = usePageVisible();
  // By default, UI animations are off on slow devices, so this setting also shows whether the device is fast.
  const isFastDevice = useUiAnimation();
  const [isOpen, setIsOpen] = useState(isFastDevice || !teardownOnLeave);
  const shouldShow = isFastDevice || visible || (isOpen && !teardownOnLeave);
  if (isOpen && !shouldShow) setIsOpen(false);
  if (isFastDevice && !isOpen) setIsOpen(true);

  useEffect(() => {
    if (isOpen || !shouldShow) return;
    let timer: ReturnType<typeof setTimeout>;
    const cancelFrames = afterTwoFrames(() => {
      timer = setTimeout(() => setIsOpen(true), delayMs);
    });
    return () => {
      cancelFrames();
      clearTimeout(timer);
    };
  }, [isOpen, shouldShow, delayMs]);
  return isOpen;
}

interface KeepAliveGateProps {
  /** Keeps the content mounted when the player leaves the page. */
  keepAlive?: boolean;
  children: ReactNode;
}

export function KeepAliveGate({ keepAlive = false, children }: KeepAliveGateProps) {
  return usePageContentGate({ teardownOnLeave: !keepAlive }) && children;
}
