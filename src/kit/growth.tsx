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

interface Figure {
  of: string;
  /** The hero or asset is new, so its numbers count up from 0. */
  won?: boolean;
}

const FigureContext = createContext<Figure | null>(null);

/**
 * Animates the numbers and portraits inside when their values rise. `of` identifies what they belong to, such as a
 * hero. If `of` changes, nothing is animated.
 */
export const Growth = observer(function Growth({ of, won, children }: Figure & { children: ReactNode }) {
  const figure = useMemo(() => ({ of, won }), [of, won]);
  // Don't animate changes while the game is loading.
  return <FigureContext value={storesReady() ? figure : null}>{children}</FigureContext>;
});

export const useIsInGrowth = () => useContext(FigureContext) !== null;

/**
 * When the value has risen and the player can see the element, calls `show` with the old value. Returns the old value
 * until `show` has called `accept`.
 */
export function useValueRise(
  value: number,
  element: RefObject<Element | null>,
  show: (accept: () => void, from: number) => void | (() => void),
) {
  const figure = useContext(FigureContext);
  const of = figure?.of;
  const [known, setKnown] = useState({ of, value: figure?.won ? 0 : value });
  const changed = !Object.is(known.value, value);
  const unseen = changed && figure !== null && known.of === of;
  const risen = unseen && value > known.value;
  if (!unseen && (changed || known.of !== of)) setKnown({ of, value });

  const start = useEffectEvent(() => {
    const accept = () => setKnown({ of, value });
    return risen ? show(accept, known.value) : accept();
  });
  useEffect(() => {
    if (!unseen) return;
    let end: void | (() => void);
    const forget = onceVisible(element.current!, () => (end = start()));
    return () => {
      forget();
      end?.();
    };
  }, [element, unseen, value]);
  return risen ? known.value : value;
}
