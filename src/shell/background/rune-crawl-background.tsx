/*
 * Draws a blurred light that moves along the stone runes. React renders three empty paths and
 * their filters once; after that, `animateRunes` writes the shape and opacity directly to the DOM,
 * so no frame causes a render. In each frame, `RuneCrawl` says which rune is lit and where, and
 * the matching `RuneTrack` supplies the path. If animations are off, one whole rune is shown dimly
 * and stays still.
 */
import { useEffect, useRef } from 'react';
import { prefersLessMotion } from '@/core/device-class';
import { RuneCrawl, RuneTrack } from './rune-crawl';
import { RUNE_CANVAS_SIZE, RUNE_PATHS } from './rune-paths';

/**
 * Created once when the module loads, because measuring the runes doesn't depend on the component.
 * The index in this array is the track number that `RuneCrawl` returns.
 */
const TRACKS = RUNE_PATHS.map((path) => new RuneTrack(path));
const STILL_OPACITY = '0.35';

/** The light consists of three lines on top of each other. Each line is thinner and sharper than the one below it. */
const LAYERS = [
  { id: 'halo', blur: 6.5, margin: 80, width: 9, opacity: 0.95, color: 'rgb(255 140 40 / 35%)' },
  { id: 'bloom', blur: 5.5, margin: 70, width: 6, opacity: 0.75, color: 'rgb(255 170 70 / 50%)' },
  { id: 'tip', blur: 2, margin: 60, width: 2.2, opacity: 0.8, color: 'rgb(255 225 170 / 85%)' },
];
/**
 * Ids of SVG filters are shared by the whole document, so the prefix avoids collisions.
 */
const filterId = (id: string) => `app-bg-rune-crawl-${id}`;

/**
 * `applyUiAnimation` sets this class on the body. The check happens once, when the animation
 * starts.
 */
const isAnimationOff = () => prefersLessMotion() || document.body.classList.contains('no-animations');

/** Moves the light along the runes while the browser tab is visible. */
function animateRunes(group: SVGGElement) {
  // All layers get the same path, and the group opacity fades them together, on top of the opacity
  // of each layer.
  const draw = (path: string, opacity: string) => {
    for (const layer of group.children) layer.setAttribute('d', path);
    group.style.opacity = opacity;
  };
  const crawl = new RuneCrawl(TRACKS.map(({ length }) => length));
  if (isAnimationOff()) {
    // Advancing by 0 seconds moves nothing and just returns the randomly chosen rune.
    draw(TRACKS[crawl.advance(0).track]!.outline, STILL_OPACITY);
    return () => {};
  }
  let frame = 0;
  let last: number | undefined;
  const step = (now: number) => {
    // The first frame has no predecessor, so it counts as 0 seconds. Timestamps are in
    // milliseconds, but `advance` expects seconds.
    const { track, distance, opacity } = crawl.advance(last === undefined ? 0 : (now - last) / 1000);
    last = now;
    draw(TRACKS[track]!.litPart(distance), String(opacity));
    frame = requestAnimationFrame(step);
  };
  const updateAnimation = () => {
    // Cancelling first ensures that two loops never run at the same time.
    cancelAnimationFrame(frame);
    // Without this, the time during which the tab was hidden would count as one long frame.
    last = undefined;
    if (document.visibilityState === 'visible') frame = requestAnimationFrame(step);
  };
  updateAnimation();
  document.addEventListener('visibilitychange', updateAnimation);
  return () => {
    cancelAnimationFrame(frame);
    document.removeEventListener('visibilitychange', updateAnimation);
  };
}

export function RuneCrawlBackground() {
  const group = useRef<SVGGElement>(null);
  // Effects run after the elements exist, so the ref is set. The returned function stops the loop
  // on unmount.
  useEffect(() => animateRunes(group.current!), []);
  const { width, height } = RUNE_CANVAS_SIZE;
  return (
    <div className="rune-crawl" data-testid="app-bg-rune-crawl" aria-hidden>
      <svg viewBox={`0 0 ${width} ${height}`} preserveAspectRatio="none">
        <defs>
          {LAYERS.map(({ id, blur, margin }) => (
            <filter
              key={id}
              id={filterId(id)}
              x={`-${margin}%`}
              y={`-${margin}%`}
              width={`${100 + 2 * margin}%`}
              height={`${100 + 2 * margin}%`}
              colorInterpolationFilters="sRGB"
            >
              <feGaussianBlur stdDeviation={blur} />
            </filter>
          ))}
        </defs>
        <g ref={group} data-testid="app-bg-rune-crawl-group">
          {LAYERS.map(({ id, width: strokeWidth, opacity, color }) => (
            <path
              key={id}
              data-testid={id === 'tip' ? 'app-bg-rune-crawl-glow' : undefined}
              fill="none"
              stroke={color}
              strokeWidth={strokeWidth}
              strokeLinecap="round"
              strokeLinejoin="round"
              opacity={opacity}
              filter={`url(#${filterId(id)})`}
            />
          ))}
        </g>
      </svg>
    </div>
  );
}
