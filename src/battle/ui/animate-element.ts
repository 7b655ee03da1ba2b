import { DEFAULT_POSE, type AnimateCard, type CardFrames, type CardPose } from '../model/card-animation';

/** Unlike the functions of `transform`, these CSS properties can be animated independently of each other. */
type Property = 'opacity' | 'rotate' | 'scale' | 'translate';
type Values = readonly (string | number)[];

const list = (value: number | readonly number[]) => (typeof value === 'number' ? [value] : value);

function properties(frames: CardFrames, last: Partial<CardPose>): [Property, Values][] {
  const made: [Property, Values][] = [];
  if (frames.opacity !== undefined) made.push(['opacity', list(frames.opacity)]);
  if (frames.rotate !== undefined) made.push(['rotate', list(frames.rotate).map((angle) => `${angle}deg`)]);
  if (frames.scale !== undefined) made.push(['scale', list(frames.scale)]);
  if (frames.x !== undefined || frames.y !== undefined) {
    const xs = list(frames.x ?? last.x ?? 0);
    const ys = list(frames.y ?? last.y ?? 0);
    const pairs = Array.from({ length: Math.max(xs.length, ys.length) }, (_, index) => {
      const [x, y] = [xs[index] ?? xs.at(-1)!, ys[index] ?? ys.at(-1)!];
      return `${x}px ${y}px`;
    });
    made.push(['translate', pairs]);
  }
  return made;
}

const end = (frames: CardFrames): Partial<CardPose> =>
  Object.fromEntries(Object.entries(frames).map(([name, value]) => [name, list(value).at(-1)]));

/** A new animation replaces a running one of the same property and starts at its current value. */
export function createAnimate(element: HTMLElement): AnimateCard {
  const running = new Map<Property, Animation>();
  let pose: Partial<CardPose> = { ...DEFAULT_POSE };

  const settle = (property: Property, value: string | number) => {
    element.style.setProperty(property, String(value));
  };

  const stop = (property: Property) => {
    const animation = running.get(property);
    if (!animation) return;
    running.delete(property);
    // Keep the current position. Browsers can't do this for an element that isn't rendered.
    if (element.isConnected && element.getClientRects().length) animation.commitStyles();
    animation.cancel();
  };

  /** A card that has left its slot must not catch taps on the buttons below it. */
  const updatePointerEvents = () => {
    const away = running.has('translate') || pose.x || pose.y;
    element.style.pointerEvents = away ? 'none' : '';
  };

  return async (frames, { duration = 0, times, easing = 'linear' } = {}) => {
    const changes = properties(frames, pose);
    pose = { ...pose, ...end(frames) };
    if (frames.zIndex !== undefined) element.style.zIndex = String(pose.zIndex || '');
    const moves = Promise.all(
      changes.map(async ([property, values]) => {
        stop(property);
        if (duration > 0 && element.animate) {
          const keyframes = values.map((value, index) => ({
            [property]: value,
            easing,
            ...(times && { offset: times[index] }),
          }));
          // With a single keyframe, the animation starts at the current value.
          const animation = element.animate(keyframes, { duration, fill: 'forwards' });
          running.set(property, animation);
          const finished = await animation.finished.then(
            () => true,
            () => false,
          );
          if (!finished) return;
          running.delete(property);
          settle(property, values.at(-1)!);
          animation.cancel();
        } else settle(property, values.at(-1)!);
      }),
    );
    updatePointerEvents();
    await moves;
    updatePointerEvents();
  };
}
