import { observer } from 'mobx-react-lite';
import {
  type ReactNode,
  type RefObject,
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useMemo,
  useState,
} from 'react';
import { storesReady } from '@/core/store-tiers';
import { onceVisible } from './once-visible';

interface GrowthOptions {
  /** Identifies what is displayed, for example a hero. A change to another hero is not animated. */
  subject: string;
  /** Whether numbers count up from 0 when they first appear. */
  fromZero?: boolean;
}

const GrowthContext = createContext<GrowthOptions | null>(null);

/** Inside this component, `GrowingNumber` and `Flare` are animated when their `value` rises. */
export const Growth = observer(function Growth({
  subject,
  fromZero,
  children,
}: GrowthOptions & { children: ReactNode }) {
  const growth = useMemo(() => ({ subject, fromZero }), [subject, fromZero]);
  // Don't animate changes while the game is loading.
  return <GrowthContext value={storesReady() ? growth : null}>{children}</GrowthContext>;
});

export const useIsInGrowth = () => useContext(GrowthContext) !== null;

/**
 * Returns the number to display. When `value` rises, the hook calls `onRise` as soon as `element` is visible, and returns
 * the old number until `onRise` calls `markSeen`.
 */
export function useValueRise(
  value: number,
  element: RefObject<Element | null>,
  onRise: (markSeen: () => void, oldValue: number) => void | (() => void),
) {
  const growth = useContext(GrowthContext);
  const subject = growth?.subject;
  const [seen, setSeen] = useState({ subject, value: growth?.fromZero ? 0 : value });
  const hasChanged = !Object.is(seen.value, value);
  const isPending = hasChanged && growth !== null && seen.subject === subject;
  const hasRisen = isPending && value > seen.value;
  if (!isPending && (hasChanged || seen.subject !== subject)) setSeen({ subject, value });

  const start = useEffectEvent(() => {
    const markSeen = () => setSeen({ subject, value });
    return hasRisen ? onRise(markSeen, seen.value) : markSeen();
  });
  useEffect(() => {
    if (!isPending) return;
    let end: void | (() => void);
    const cancel = onceVisible(element.current!, () => (end = start()));
    return () => {
      cancel();
      end?.();
    };
  }, [element, isPending, value]);
  return hasRisen ? seen.value : value;
}
