import { useEffect, useRef } from 'react';

const PICTURE = '/assets/image/bg-travel.webp';
const PX_PER_SECOND = 160;
/** Every second one is mirrored, so that each joins the next. */
const SLICES = [false, true, false, true];

/** The road, which passes by while the character walks. */
export function TravelSceneBackground({ moving }: { moving: boolean }) {
  const track = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const { current } = track;
    if (!current) return;
    // Half of the track passes before it begins again.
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
