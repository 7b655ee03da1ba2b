import { type CSSProperties, useState } from 'react';
import { useUiAnimation } from './use-ui-animation';

interface MeteorShowerProps {
  /** Direction in degrees. */
  angle?: number;
  number?: number;
  /** In seconds. */
  minDuration?: number;
  maxDuration?: number;
}

function Meteor({ angle = 215, minDuration = 2, maxDuration = 10 }: Omit<MeteorShowerProps, 'number'>) {
  const [place] = useState(Math.random);
  const [pace] = useState(Math.random);
  // Start at a random point of the animation, so that the sky is never empty.
  const [start] = useState(Math.random);
  const duration = Math.floor(pace * (maxDuration - minDuration) + minDuration);
  const style: CSSProperties = {
    left: `${place * 100}%`,
    rotate: `${angle}deg`,
    animationDuration: `${duration}s`,
    animationDelay: `${-start * duration}s`,
  };
  return <span aria-hidden className="meteor" style={style} />;
}

/** Falling stars. Draws nothing if animations are off. */
export function MeteorShower({ number = 20, ...props }: MeteorShowerProps) {
  const animated = useUiAnimation();
  return Array.from({ length: animated ? number : 0 }, (_, index) => <Meteor key={index} {...props} />);
}

export const MeteorBackground = (props: MeteorShowerProps) => (
  <div aria-hidden className="pointer-events-none fixed inset-0 -z-10 overflow-hidden">
    <MeteorShower {...props} />
  </div>
);
