import {
  type ReactNode,
  type RefObject,
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { whenSeen } from './when-seen';

const Subject = createContext<string | undefined>(undefined);

/**
 * Numbers and portraits in it belong to one figure of the player and show how it grows. Another figure in its
 * place is no growth.
 */
export const Growth = ({ of, children }: { of: string; children: ReactNode }) => (
  <Subject value={of}>{children}</Subject>
);

/**
 * Tells of a value that has risen when the player looks; rises that nobody has seen add up. `show` gets the value
 * that the player knows, which this gives too, and calls `accept` when the new one stands there.
 */
export function useRise(
  value: number,
  element: RefObject<Element | null>,
  show: (accept: () => void, from: number) => void | (() => void),
) {
  const subject = useContext(Subject);
  const [known, setKnown] = useState({ subject, value });
  const risen = subject !== undefined && known.subject === subject && value > known.value;
  if (!risen && (known.subject !== subject || !Object.is(known.value, value))) setKnown({ subject, value });

  const start = useEffectEvent(() => show(() => setKnown({ subject, value }), known.value));
  useEffect(() => {
    if (!risen) return;
    let end: void | (() => void);
    const forget = whenSeen(element.current!, () => (end = start()));
    return () => {
      forget();
      end?.();
    };
  }, [element, risen, value]);
  return risen ? known.value : value;
}
