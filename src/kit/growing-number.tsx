import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useRise } from './growth';
import { useUiAnimation } from './use-ui-animation';

const COUNT_MS = 700;
const GAIN_MS = 2800;

interface Gain {
  since: number;
  to: number;
}

interface GrowingNumberProps {
  value: number;
  format: (value: number) => string;
  /** Says beside the number how much has come to it. */
  gain?: boolean;
}

/** A number of a figure that grows: counts from the old value to the new one. */
export function GrowingNumber({ value, format, gain: tellsGain = false }: GrowingNumberProps) {
  const animated = useUiAnimation();
  const text = useRef<HTMLSpanElement>(null);
  /** What stands there now, in the middle of counting too. */
  const reached = useRef<number>(null);
  const [gain, setGain] = useState<Gain | null>(null);
  if (gain && value < gain.to) setGain(null);

  const known = useRise(value, text, (accept, old) => {
    const from = reached.current ?? old;
    if (tellsGain) setGain((told) => ({ since: told?.since ?? old, to: value }));
    if (!animated) return accept();
    const exact = Number.isInteger(from) && Number.isInteger(value);
    let startedAt = 0;
    let frame = requestAnimationFrame(function count(now) {
      // A frame may come after the number has left the page and before its effects are undone.
      if (!text.current) return;
      startedAt ||= now;
      const share = Math.min((now - startedAt) / COUNT_MS, 1);
      const at = from + (value - from) * (1 - (1 - share) ** 3);
      reached.current = exact ? Math.round(at) : at;
      text.current.textContent = format(reached.current);
      if (share < 1) frame = requestAnimationFrame(count);
      else accept();
    });
    return () => cancelAnimationFrame(frame);
  });
  const restore = useEffectEvent(() => {
    // Where the growth was taken back in the middle of counting, React takes the old number to stand there still.
    if (reached.current !== null && reached.current !== value) text.current!.textContent = format(value);
    reached.current = value;
  });
  useEffect(() => {
    if (known === value) restore();
  }, [known, value]);
  useEffect(() => {
    if (!gain) return;
    const timer = setTimeout(setGain, GAIN_MS, null);
    return () => clearTimeout(timer);
  }, [gain]);

  return (
    <span className="relative" data-growing={known === value ? undefined : true}>
      <span ref={text}>{format(known)}</span>
      {/* No text of the page: a screen reader says the new number only. */}
      {gain && <span key={gain.to} className="gain-note" data-gain={`+${format(gain.to - gain.since)}`} />}
    </span>
  );
}
