import { type ReactNode, useEffect, useState } from 'react';
import { useUiAnimation } from '@/kit/use-ui-animation';
import { usePageVisible } from './page-view';
import { afterTwoFrames } from './use-tabs';

const PAGE_REVEAL_DELAY_MS = 96;

interface PageContentGateOptions {
  delayMs?: number;
  /** Off for content that stays once it has been mounted. */
  teardownOnLeave?: boolean;
}

/**
 * Whether the heavy content of a page may be mounted now. Where controls don't move, on weak devices above all,
 * a page first shows itself and then its content, and holds none while another page covers it.
 */
export function usePageContentGate({
  delayMs = PAGE_REVEAL_DELAY_MS,
  teardownOnLeave = true,
}: PageContentGateOptions = {}) {
  const visible = usePageVisible();
  const inactive = useUiAnimation();
  const [open, setOpen] = useState(inactive || !teardownOnLeave);
  const wanted = inactive || visible || (open && !teardownOnLeave);
  if (open && !wanted) setOpen(false);
  if (inactive && !open) setOpen(true);

  useEffect(() => {
    if (open || !wanted) return;
    let timer: ReturnType<typeof setTimeout>;
    const cancelFrames = afterTwoFrames(() => {
      timer = setTimeout(() => setOpen(true), delayMs);
    });
    return () => {
      cancelFrames();
      clearTimeout(timer);
    };
  }, [open, wanted, delayMs]);
  return open;
}

interface KeepAliveGateProps {
  /** Once mounted, the content stays mounted behind other pages in any case. */
  keepAlive?: boolean;
  children: ReactNode;
}

/** Around the heavy content of a page. */
export function KeepAliveGate({ keepAlive = false, children }: KeepAliveGateProps) {
  return usePageContentGate({ teardownOnLeave: !keepAlive }) && children;
}
