/*
 * Plays a sprite sheet with the Web Animations API by shifting it in steps, so that one frame at a
 * time is visible. The keyframes are built once for each sheet and cached; the view starts them on
 * mount and cancels them on unmount.
 */
import { useLayoutEffect, useRef } from 'react';
import type { SpeedFn } from '../model/anim-layer';
import type { VfxSheet } from '../vfx-sheets';
import type { VfxSprite } from './vfx-sprites';

const framesOf = new WeakMap<VfxSheet, Keyframe[]>();

function sheetFrames(sheet: VfxSheet): Keyframe[] {
  let frames = framesOf.get(sheet);
  if (!frames) {
    const { frames: count, columns, width, height } = sheet;
    // With 4 columns and frames of 100 x 80 px, index 5 is in column 1 of row 1, which gives
    // `translate(-100px, -80px)`.
    const at = (index: number) =>
      `translate(${-(index % columns) * width}px, ${-Math.floor(index / columns) * height}px)`;
    // With 4 frames, the keyframes start at 0, 0.25, 0.5 and 0.75, and `step-end` holds each until
    // the next. The extra one at 1 repeats the last frame; without it, the sheet would end in its
    // unshifted position, showing the first frame.
    frames = Array.from({ length: count + 1 }, (_, index) => ({
      transform: at(Math.min(index, count - 1)),
      offset: index / count,
      easing: 'step-end',
    }));
    framesOf.set(sheet, frames);
  }
  return frames;
}

interface VfxSheetViewProps {
  sprite: VfxSprite;
  speed: SpeedFn;
  /** Repeats the animation until the sprite is removed, for sprites that fly. */
  repeats?: boolean;
}

/** The sprite sheet moves behind a window that is as large as one frame. */
export function VfxSheetView({ sprite, speed, repeats = false }: VfxSheetViewProps) {
  const sheet = useRef<HTMLDivElement>(null);
  const { duration, filter, spriteSheet } = sprite;
  const { className, width, height, columns, rows, url } = spriteSheet;

  useLayoutEffect(() => {
    // An endless sprite takes the duration of one pass from the sheet, because its own may be -1,
    // which isn't a valid animation time.
    const endless = repeats || duration < 0;
    const running = sheet.current!.animate(sheetFrames(spriteSheet), {
      duration: (endless ? spriteSheet.duration : duration) / speed(),
      iterations: endless ? Infinity : 1,
      fill: 'forwards',
    });
    return () => running.cancel();
    // A sprite keeps the speed that it started with.
    // eslint-disable-next-line react/exhaustive-deps
  }, []);

  return (
    <div className={`${className}-view overflow-hidden`} style={{ width, height, filter }}>
      <div
        ref={sheet}
        className={`${className}-bg`}
        style={{
          width: width * columns,
          height: height * rows,
          background: `url(${url}) 0 0 / 100% 100% no-repeat`,
        }}
      />
    </div>
  );
}
