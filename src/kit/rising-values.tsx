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

interface RisingValuesOptions {
  /** Identifies what is displayed, for example a hero. A change to another hero is not animated. */
  subject: string;
  /** Whether numbers count up from 0 when they first appear. */
  fromZero?: boolean;
}

const RisingValuesContext = createContext<RisingValuesOptions | null>(null);

/** Inside this component, `GrowingNumber` and `Flare` are animated when their `value` rises. */
export const AnimateRisingValues = observer(function AnimateRisingValues({
  subject,
  fromZero,
  children,
}: RisingValuesOptions & { children: ReactNode }) {
  const options = useMemo(() => ({ subject, fromZero }), [subject, fromZero]);
  // Don't animate changes while the game is loading.
  return <RisingValuesContext value={storesReady() ? options : null}>{children}</RisingValuesContext>;
});

export const useAnimatesRisingValues = () => useContext(RisingValuesContext) !== null;

/**
 * Returns the number to display. When `value` rises, the hook calls `onRise` as soon as `element` is visible, and returns
 * the old number until `onRise` calls `markSeen`.
 */
export function useValueRise(
  value: number,
  element: RefObject<Element | null>,
  onRise: (markSeen: () => void, oldValue: number) => void | (() => void),
) {
  const options = useContext(RisingValuesContext);
  const subject = options?.subject;
  const [seen, setSeen] = useState({ subject, value: options?.fromZero ? 0 : value });
  const hasChanged = !Object.is(seen.value, value);
  const isPending = hasChanged && options !== null && seen.subject === subject;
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
