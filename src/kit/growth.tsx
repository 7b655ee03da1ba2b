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
import { whenSeen } from './when-seen';

interface Figure {
  of: string;
  /** What stands there at first has just been won, and counts up from nothing. */
  won?: boolean;
}

const FigureContext = createContext<Figure | null>(null);

/**
 * Numbers and portraits in it belong to one figure of the player and show how it grows. Another figure in its
 * place is no growth.
 */
export const Growth = observer(function Growth({ of, won, children }: Figure & { children: ReactNode }) {
  const figure = useMemo(() => ({ of, won }), [of, won]);
  // Values that come while the game still loads are no growth.
  return <FigureContext value={storesReady() ? figure : null}>{children}</FigureContext>;
});

export const useShowsGrowth = () => useContext(FigureContext) !== null;

/**
 * Tells of a value that has risen when the player looks; rises and falls before that add up. `show` gets the value
 * that the player knows, which this gives too, and calls `accept` when the new one stands there.
 */
export function useRise(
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
    const forget = whenSeen(element.current!, () => (end = start()));
    return () => {
      forget();
      end?.();
    };
  }, [element, unseen, value]);
  return risen ? known.value : value;
}
