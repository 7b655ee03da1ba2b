/*
 * Runs a loop through an effect: each tick lowers `countdown`, which triggers the effect again
 * until zero is reached and the next battle is requested. Its result either restarts the countdown
 * or switches auto off.
 */
import { useEffect, useRef, useState } from 'react';
import { logger } from '@/core/logger';
import { usePageLeave } from '@/page';
import { battleStore } from '../battle-store';

const AUTO_NEXT_DELAY_S = 1;
const STEP_S = 0.1;

interface AutoNext {
  auto: boolean;
  /** Seconds until the next battle starts. */
  countdown: number;
  setAuto(on: boolean): void;
}

/**
 * Starts battles one after another and skips to their results, until the player loses or leaves the page, or no battle
 * can be started.
 */
export function useAutoNext(): AutoNext {
  const { busy } = battleStore;
  const hasNext = battleStore.hasNext();
  const [auto, setIsAuto] = useState(false);
  const [countdown, setCountdown] = useState(AUTO_NEXT_DELAY_S);
  // A ref takes effect at once and causes no render. It prevents a second request while one is
  // pending.
  const isRunningNext = useRef(false);

  const setAuto = (on: boolean) => {
    setIsAuto(on);
    // Zero starts the first battle at once; only the later ones wait.
    setCountdown(on ? 0 : AUTO_NEXT_DELAY_S);
  };
  usePageLeave(() => setAuto(false));

  const [lastHasNext, setLastHasNext] = useState(hasNext);
  // Compared while rendering, so that auto is off before the effect can act on the new value. A
  // change in either direction stops the series.
  if (lastHasNext !== hasNext) {
    setLastHasNext(hasNext);
    if (auto) setAuto(false);
  }

  useEffect(() => {
    if (!auto || busy || !hasNext || isRunningNext.current) return;
    if (countdown > 0) {
      // Rounds to tenths, because 0.8 - 0.1 gives 0.7000000000000001.
      const timer = setTimeout(
        () => setCountdown((left) => Math.max(0, Math.round((left - STEP_S) * 10) / 10)),
        STEP_S * 1000,
      );
      return () => clearTimeout(timer);
    }
    isRunningNext.current = true;
    battleStore.options
      .runNext(true)
      .catch((error: unknown) => {
        logger.warn('The next fight did not start', error);
        return false;
      })
      .then((fought) => {
        isRunningNext.current = false;
        // The ref alone wouldn't run the effect again, but the change from 0 to 1 does.
        setCountdown(AUTO_NEXT_DELAY_S);
        if (!fought) setIsAuto(false);
      });
  }, [auto, busy, hasNext, countdown]);

  return { auto, countdown, setAuto };
}
