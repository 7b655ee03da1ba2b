import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useValueRise } from './rising-values';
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
  /** Also shows how much the value has risen, for example "+30". */
  showGain?: boolean;
}

/** A number that counts up when its value rises. Must be inside `AnimateRisingValues`. */
export function GrowingNumber({ value, format, showGain = false }: GrowingNumberProps) {
  const animated = useUiAnimation();
  const text = useRef<HTMLSpanElement>(null);
  /** The number that is currently visible. While it counts up, it is lower than `value`. */
  const displayed = useRef<number>(null);
  const [gain, setGain] = useState<Gain | null>(null);
  if (gain && value < gain.to) setGain(null);

  const seenValue = useValueRise(value, text, (markSeen, oldValue) => {
    const from = displayed.current ?? oldValue;
    if (showGain) setGain((last) => ({ since: last?.since ?? oldValue, to: value }));
    if (!animated) return markSeen();
    const isWhole = Number.isInteger(from) && Number.isInteger(value);
    let startedAt = 0;
    let frame = requestAnimationFrame(function count(now) {
      // React might have removed the number, but not yet canceled this frame.
      if (!text.current) return;
      startedAt ||= now;
      const progress = Math.min((now - startedAt) / COUNT_MS, 1);
      const at = from + (value - from) * (1 - (1 - progress) ** 3);
      displayed.current = isWhole ? Math.round(at) : at;
      text.current.textContent = format(displayed.current);
      if (progress < 1) frame = requestAnimationFrame(count);
      else markSeen();
    });
    return () => cancelAnimationFrame(frame);
  });
  const restore = useEffectEvent(() => {
    // If `value` returns to the old number during the animation, correct the text here: React doesn't know that the
    // animation has changed it.
    if (displayed.current !== null && displayed.current !== value) text.current!.textContent = format(value);
    displayed.current = value;
  });
  useEffect(() => {
    if (seenValue === value) restore();
  }, [seenValue, value]);
  useEffect(() => {
    if (!gain) return;
    const timer = setTimeout(setGain, GAIN_MS, null);
    return () => clearTimeout(timer);
  }, [gain]);

  return (
    <span className="relative" data-counting={seenValue === value ? undefined : true}>
      <span ref={text}>{format(seenValue)}</span>
      {/* CSS draws the difference, so screen readers read only the new number. */}
      {gain && <span key={gain.to} className="gain-note" data-gain={`+${format(gain.to - gain.since)}`} />}
    </span>
  );
}
