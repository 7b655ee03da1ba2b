import { useRef, useState } from 'react';
import { SoundId, playSoundUnlessPlaying } from '@/audio';
import { useValueRise } from './rising-values';
import { useUiAnimation } from './use-ui-animation';

/** Shows a flash of light over a portrait and plays a sound when `value` rises. */
export function Flare({ value }: { value: number }) {
  const animated = useUiAnimation();
  const place = useRef<HTMLSpanElement>(null);
  const [times, setTimes] = useState(0);
  useValueRise(value, place, (markSeen) => {
    markSeen();
    playSoundUnlessPlaying(SoundId.effUpgrade);
    setTimes((before) => before + 1);
  });
  return (
    <span ref={place} aria-hidden className="flare-place">
      {/* Remove the element after its animation, which would restart when the player returns to the page. */}
      {animated && times > 0 && <span key={times} className="flare" onAnimationEnd={() => setTimes(0)} />}
    </span>
  );
}
