import { useEffect, useRef } from 'react';

const PICTURE = '/assets/image/bg-travel.webp';
const PX_PER_SECOND = 160;
/** Every second copy of the picture is mirrored, so that the edges match. */
const SLICES = [false, true, false, true];

export function TravelSceneBackground({ moving }: { moving: boolean }) {
  const track = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const { current } = track;
    if (!current) return;
    // One loop of the animation moves the road by half its width.
    const setPace = () => {
      const loop = current.offsetWidth / 2;
      if (loop > 0) current.style.animationDuration = `${loop / PX_PER_SECOND}s`;
    };
    const observer = new ResizeObserver(setPace);
    observer.observe(current);
    return () => observer.disconnect();
  }, []);
  return (
    <div aria-hidden className="travel-scene force-ltr">
      <div ref={track} className="travel-road" data-moving={moving}>
        {SLICES.map((mirrored, index) => (
          <img key={index} src={PICTURE} alt="" className={mirrored ? '-scale-x-100' : undefined} />
        ))}
      </div>
    </div>
  );
}
