import { useRef, useState } from 'react';
import { SoundId, playSoundUnlessPlaying } from '@/audio';
import { useRise } from './growth';
import { useUiAnimation } from './use-ui-animation';

/** Over a portrait, which it lights up when the value rises, with the sound of something that grows. */
export function Flare({ value }: { value: number }) {
  const animated = useUiAnimation();
  const place = useRef<HTMLSpanElement>(null);
  const [times, setTimes] = useState(0);
  useRise(value, place, (accept) => {
    accept();
    playSoundUnlessPlaying(SoundId.effUpgrade);
    setTimes((before) => before + 1);
  });
  return (
    <span ref={place} aria-hidden className="flare-place">
      {/* Left in place, it would light up again whenever its page is returned to. */}
      {animated && times > 0 && <span key={times} className="flare" onAnimationEnd={() => setTimes(0)} />}
    </span>
  );
}
