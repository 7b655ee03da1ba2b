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
  of: string;
  /** New numbers count up from 0, for example the amounts of rewards. */
  fromZero?: boolean;
}

const GrowthContext = createContext<GrowthOptions | null>(null);

/**
 * Animates the numbers and portraits inside when their values rise. `of` identifies what they belong to, such as a
 * hero. If `of` changes, nothing is animated.
 */
export const Growth = observer(function Growth({
  of,
  fromZero,
  children,
}: GrowthOptions & { children: ReactNode }) {
  const growth = useMemo(() => ({ of, fromZero }), [of, fromZero]);
  // Don't animate changes while the game is loading.
  return <GrowthContext value={storesReady() ? growth : null}>{children}</GrowthContext>;
});

export const useIsInGrowth = () => useContext(GrowthContext) !== null;

/**
 * When the value has risen and the player can see the element, calls `show` with the old value. Returns the old value
 * until `show` has called `accept`.
 */
export function useValueRise(
  value: number,
  element: RefObject<Element | null>,
  show: (accept: () => void, from: number) => void | (() => void),
) {
  const growth = useContext(GrowthContext);
  const of = growth?.of;
  const [known, setKnown] = useState({ of, value: growth?.fromZero ? 0 : value });
  const hasChanged = !Object.is(known.value, value);
  const isPending = hasChanged && growth !== null && known.of === of;
  const hasRisen = isPending && value > known.value;
  if (!isPending && (hasChanged || known.of !== of)) setKnown({ of, value });

  const start = useEffectEvent(() => {
    const accept = () => setKnown({ of, value });
    return hasRisen ? show(accept, known.value) : accept();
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
  return hasRisen ? known.value : value;
}
