import { type RefObject, useEffect, useId, useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { useUiAnimation } from './use-ui-animation';

export const beamEndProps = (name: string) => ({ 'data-beam-end': name });

/** A beam of light between two elements. `from` and `to` are their names in `beamEndProps`. */
export interface BeamLink {
  from: string;
  to: string;
  /** Whether the light moves to the left instead of to the right. Right-to-left layouts mirror the direction. */
  reverse?: boolean;
}

const MEASURE_AGAIN_MS = 100;

function curve(box: HTMLElement, { from, to }: BeamLink) {
  const origin = box.getBoundingClientRect();
  // While a dialog opens, its animation scales the measured positions.
  const scale = box.offsetWidth / origin.width || 1;
  const [start, end] = [from, to].map((name) => {
    const rect = box.querySelector(`[data-beam-end="${name}"]`)?.getBoundingClientRect();
    return (
      rect && {
        x: (rect.x + rect.width / 2 - origin.x) * scale,
        y: (rect.y + rect.height / 2 - origin.y) * scale,
      }
    );
  });
  return start && end
    ? `M ${start.x},${start.y} Q ${(start.x + end.x) / 2},${start.y} ${end.x},${end.y}`
    : '';
}

interface AnimatedBeamLinksProps {
  /** This element contains the beams and needs a CSS `position`. */
  container: RefObject<HTMLElement | null>;
  links: readonly BeamLink[];
}

/** Draws beams of light between elements, behind the other content. */
export function AnimatedBeamLinks({ container, links }: AnimatedBeamLinksProps) {
  const [paths, setPaths] = useState<readonly string[]>([]);
  useEffect(() => {
    const box = container.current;
    if (!box) return;
    const measure = () => setPaths(links.map((link) => curve(box, link)));
    const observer = new ResizeObserver(measure);
    observer.observe(box);
    const timer = setTimeout(measure, MEASURE_AGAIN_MS);
    return () => {
      observer.disconnect();
      clearTimeout(timer);
    };
  }, [container, links]);

  return (
    <svg aria-hidden className="pointer-events-none absolute inset-0 size-full">
      {paths.map((path, index) => (
        <AnimatedBeam key={index} path={path} reverse={links[index]?.reverse} />
      ))}
    </svg>
  );
}

/** Without this delay, the light doesn't move during its first cycle in Chromium. */
function beginNextFrame(light: SVGElement) {
  const frame = requestAnimationFrame(() => (light as SVGAnimateElement).beginElement());
  return () => cancelAnimationFrame(frame);
}

function AnimatedBeam({ path, reverse = false }: { path: string; reverse?: boolean }) {
  const gradient = useId();
  const animated = useUiAnimation();
  const movesLeft = useTranslation().rtl !== reverse;
  // Random, so that the beams move independently.
  const [duration] = useState(() => `${4 + Math.random() * 3}s`);
  const run = (attributeName: string, values: string) => (
    <animate
      ref={beginNextFrame}
      begin="indefinite"
      attributeName={attributeName}
      values={values}
      dur={duration}
      repeatCount="indefinite"
      calcMode="spline"
      keyTimes="0;1"
      keySplines="0.16 1 0.3 1"
    />
  );
  return (
    <g fill="none" strokeWidth={2} strokeLinecap="round">
      <path d={path} stroke="gray" strokeOpacity={0.2} />
      {animated && (
        <>
          <path d={path} stroke={`url(#${gradient})`} />
          <linearGradient id={gradient} gradientUnits="userSpaceOnUse" x1="0%" x2="0%">
            {run('x1', movesLeft ? '90%;-10%' : '10%;110%')}
            {run('x2', movesLeft ? '100%;0%' : '0%;100%')}
            <stop stopColor="#ffaa40" stopOpacity={0} />
            <stop stopColor="#ffaa40" />
            <stop offset="32.5%" stopColor="#9c40ff" />
            <stop offset="100%" stopColor="#9c40ff" stopOpacity={0} />
          </linearGradient>
        </>
      )}
    </g>
  );
}
