import { useEffect, useRef, useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { TimeFormat } from '@/i18n-shared/time-format';

const remainingUntil = (endAt?: number | null) => (endAt ? Math.max(endAt - Date.now(), 0) : 0);

/** Returns the time until `endAt` (epoch time in ms) as a text and in ms, updated every second. */
export function useCountdown(
  endAt?: number | null,
  { onFinished }: { onFinished?: () => void } = {},
): [text: string, remaining: number] {
  const { t } = useTranslation();
  const [lastEndAt, setLastEndAt] = useState(endAt);
  const [remaining, setRemaining] = useState(() => remainingUntil(endAt));
  if (endAt !== lastEndAt) {
    setLastEndAt(endAt);
    setRemaining(remainingUntil(endAt));
  }

  const finished = useRef(onFinished);
  useEffect(() => {
    finished.current = onFinished;
  });
  useEffect(() => {
    if (!endAt) return;
    const timer = setInterval(() => {
      const left = remainingUntil(endAt);
      setRemaining(left);
      if (left > 0) return;
      clearInterval(timer);
      finished.current?.();
    }, 1000);
    return () => clearInterval(timer);
  }, [endAt]);

  return [TimeFormat.formatDuration(t, remaining), remaining];
}
