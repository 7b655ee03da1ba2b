/** The animation frames of a battle effect in one image, row by row from the top left. */
export interface VfxSheet {
  /**
   * Serves as the key in `VFX_SHEETS`, the name of the keyframes and the prefix of the `-view` and
   * `-bg` classes. The file name is derived from it too, so renaming a sheet means renaming its
   * image.
   */
  readonly className: string;
  readonly url: string;
  /**
   * Can be smaller than `columns * rows`. The cells after the last frame are never played.
   */
  readonly frames: number;
  /** The size of one frame in px. */
  readonly width: number;
  readonly height: number;
  /**
   * Decides where each frame is: frame `i` is in column `i % columns` and row `floor(i /
   * columns)`. A wrong value would show frames in the wrong order or blank cells.
   */
  readonly columns: number;
  /**
   * Includes unused rows, because it determines the height of the whole image. The position of a
   * frame doesn't depend on it.
   */
  readonly rows: number;
  /** The duration of one run in ms. */
  readonly duration: number;
  /**
   * A looping sheet repeats forever and ignores `--vfx-runs`.
   */
  readonly loops: boolean;
}

/**
 * Frames per second, the same for all sheets. The duration of a run follows from it, rounded down
 * to whole milliseconds: 12 frames take 500 ms, and 13 frames take 541 ms instead of 541.67.
 */
const VFX_FRAME_RATE = 24;

/**
 * All five numbers have the same type, so the compiler doesn't notice when two of them are
 * swapped. Leaving out the last item means that the sheet plays a limited number of times.
 */
type Row = readonly [
  className: string,
  frames: number,
  width: number,
  height: number,
  columns: number,
  rows: number,
  loops?: true,
];

/**
 * The sizes are those of a single frame, and multiplied by columns and rows they must give the
 * exact pixel size of the image. Class names must be unique, since a later row would replace an
 * earlier one with the same name in the map. A new row needs its PNG in `public/assets/animation`,
 * with underscores in place of the hyphens.
 */
const ROWS: readonly Row[] = [
  ['buff-anim-bleed', 12, 41, 122, 6, 2, true],
  ['buff-anim-burn', 12, 200, 178, 3, 4, true],
  ['buff-anim-crit-mark', 12, 88, 88, 3, 4, true],
  ['buff-anim-dispel', 12, 189, 200, 4, 3, true],
  ['buff-anim-eagle-mark', 12, 52, 54, 4, 3, true],
  ['buff-anim-frozen', 12, 200, 178, 3, 4, true],
  ['buff-anim-lantern-mark', 12, 107, 127, 4, 3, true],
  ['buff-anim-poison', 12, 65, 115, 4, 3, true],
  ['buff-anim-reflect-shield', 12, 200, 175, 3, 4, true],
  ['buff-anim-resist-shield', 12, 193, 200, 4, 3, true],
  ['buff-anim-resist-shield2', 12, 112, 156, 4, 3, true],
  ['buff-anim-round-mark', 12, 29, 34, 4, 3, true],
  ['buff-anim-seed', 12, 128, 128, 3, 4, true],
  ['buff-anim-shadow-curse', 12, 74, 86, 4, 3, true],
  ['buff-anim-shield', 12, 95, 200, 6, 2, true],
  ['buff-anim-shield2', 12, 180, 139, 3, 4, true],
  ['buff-anim-silence', 12, 57, 43, 3, 4, true],
  ['buff-anim-stun', 12, 131, 89, 3, 4, true],
  ['buff-anim-troll-mark', 12, 100, 150, 4, 3, true],
  ['buff-anim-twine', 12, 162, 200, 4, 3, true],
  ['hit-fire-1', 13, 200, 183, 7, 7],
  ['hit-fire-2', 19, 170, 159, 6, 6],
  ['hit-fire-3', 14, 185, 200, 5, 5],
  ['hit-gold-1', 12, 200, 200, 3, 4],
  ['hit-gold-2', 15, 200, 200, 4, 4],
  ['hit-gold-3', 8, 188, 200, 3, 3],
  ['hit-gold-4', 8, 153, 153, 3, 3],
  ['hit-gold-5', 15, 183, 200, 4, 4],
  ['hit-green-1', 9, 200, 163, 3, 3],
  ['hit-green-2', 18, 200, 192, 4, 5],
  ['hit-green-3', 13, 198, 200, 4, 4],
  ['hit-green-4', 19, 200, 191, 4, 5],
  ['hit-ice-1', 13, 187, 200, 4, 4],
  ['hit-ice-2', 10, 174, 194, 4, 3],
  ['hit-ice-3', 16, 163, 160, 4, 4],
  ['hit-ice-4', 17, 166, 200, 5, 4],
  ['hit-ice-fire-1', 10, 200, 180, 3, 4],
  ['hit-ice-fire-2', 10, 200, 199, 3, 4],
  ['hit-ice-fire-3', 15, 200, 172, 4, 4],
  ['hit-purple-1', 10, 200, 197, 3, 4],
  ['hit-purple-2', 10, 199, 200, 4, 3],
  ['hit-purple-3', 5, 198, 182, 2, 3],
  ['hit-purple-4', 12, 191, 185, 3, 4],
  ['hit-purple-5', 10, 200, 118, 2, 5],
  ['hit-red-1', 9, 200, 190, 3, 3],
  ['hit-red-2', 21, 175, 185, 5, 5],
  ['hit-red-3', 20, 200, 171, 4, 5],
  ['hit-red-4', 17, 200, 200, 4, 5],
  ['hit-red-5', 10, 200, 200, 3, 4],
  ['hit-thunder-2', 17, 196, 186, 4, 5],
  ['hit-foot-gold-1', 11, 200, 117, 6, 2],
  ['hit-foot-gold-2', 21, 200, 135, 7, 11],
  ['hit-foot-gold-3', 27, 200, 134, 7, 11],
  ['hit-foot-gold-4', 7, 200, 168, 3, 3],
  ['hit-foot-green-1', 6, 153, 200, 3, 2],
  ['hit-foot-green-2', 10, 200, 162, 3, 4],
  ['hit-foot-green-3', 10, 200, 140, 3, 4],
  ['hit-foot-green-4', 14, 171, 200, 4, 4],
  ['hit-foot-green-6', 16, 200, 157, 4, 4],
  ['hit-foot-green-7', 15, 200, 199, 4, 4],
  ['hit-foot-ice-2', 18, 176, 200, 5, 4],
  ['hit-foot-ice-3', 13, 200, 193, 4, 4],
  ['hit-foot-purple-1', 11, 200, 160, 3, 4],
  ['hit-foot-purple-3', 8, 200, 124, 2, 4],
  ['hit-foot-red-1', 12, 200, 161, 3, 4],
  ['melee-fire-edge', 8, 200, 153, 2, 4],
  ['melee-fire-stab', 16, 200, 97, 3, 6],
  ['melee-gold-circle-edge', 7, 191, 200, 3, 3],
  ['melee-gold-edge', 6, 200, 155, 2, 3],
  ['melee-gold-stab', 13, 200, 164, 3, 5],
  ['melee-ice-stab', 15, 200, 93, 3, 5],
  ['melee-red-stab', 5, 200, 95, 2, 3],
  ['pillar-fire-1', 11, 187, 200, 4, 3],
  ['pillar-fire-2', 28, 141, 166, 6, 5],
  ['pillar-fire-3', 7, 191, 200, 3, 3],
  ['pillar-purple-1', 20, 200, 139, 4, 5],
  ['ray-gold-1', 6, 288, 98, 2, 3],
  ['ray-ice-1', 12, 341, 55, 1, 12],
  ['ray-ice-2', 5, 298, 83, 1, 5],
  ['ray-ice-3', 5, 300, 100, 1, 5],
  ['ray-purple-3', 8, 341, 117, 2, 4],
  ['ray-red-1', 4, 299, 61, 1, 4],
  ['ray-red-2', 7, 341, 129, 2, 4],
  ['ray-thunder-1', 18, 341, 152, 3, 6],
  ['ray-thunder-2', 9, 341, 126, 2, 5],
  ['ray-thunder-3', 4, 294, 29, 1, 4],
  ['trail-fire-1', 11, 200, 200, 3, 4],
  ['trail-fire-2', 5, 200, 84, 1, 5],
  ['trail-fire-3', 5, 200, 176, 2, 3],
  ['trail-green-1', 5, 198, 109, 2, 3],
  ['trail-green-2', 5, 136, 58, 1, 5],
  ['trail-green-3', 6, 147, 64, 2, 3],
  ['trail-ice-1', 6, 154, 118, 2, 3],
  ['trail-ice-2', 6, 131, 79, 2, 3],
  ['trail-ice-3', 5, 200, 80, 1, 5],
  ['trail-ice-4', 5, 110, 63, 2, 3],
  ['trail-ice-fire-1', 5, 196, 58, 1, 5],
  ['trail-ice-fire-2', 7, 125, 64, 2, 4],
  ['trail-purple-1', 6, 200, 72, 2, 3],
  ['trail-purple-3', 5, 200, 69, 1, 5],
  ['trail-red-1', 6, 162, 103, 2, 3],
  ['trail-red-2', 6, 200, 110, 2, 3],
  ['travel-fire-arrow', 8, 200, 87, 2, 4, true],
  ['travel-gold-arrow', 6, 191, 51, 1, 6],
  ['travel-gold-axe', 8, 79, 71, 3, 3, true],
  ['travel-gold-dagger', 7, 165, 51, 1, 7],
  ['travel-gold-fist', 8, 200, 75, 2, 4, true],
  ['travel-gold-heavy-spear', 3, 200, 44, 1, 3],
  ['travel-gold-horn', 8, 165, 120, 2, 4, true],
  ['travel-gold-light', 6, 200, 93, 2, 3],
  ['travel-gold-orb-1', 8, 117, 116, 3, 3, true],
  ['travel-gold-spear', 8, 200, 47, 1, 8, true],
  ['travel-gold-spears', 8, 200, 91, 2, 4, true],
  ['travel-gold-sword', 8, 200, 67, 2, 4, true],
  ['travel-green-arrow', 8, 200, 82, 2, 4, true],
  ['travel-green-orb-1', 7, 110, 110, 3, 3],
  ['travel-green-spear', 3, 200, 56, 1, 3],
  ['travel-green-sword', 8, 200, 95, 2, 4, true],
  ['travel-hammer', 8, 102, 80, 2, 4, true],
  ['travel-ice-arrow', 8, 200, 86, 2, 4, true],
  ['travel-ice-spear', 6, 200, 107, 2, 3],
  ['travel-purple-orb-1', 12, 114, 141, 4, 3],
  ['travel-purple-orb-2', 5, 68, 68, 2, 3],
  ['travel-purple-orb-3', 8, 200, 193, 3, 3, true],
  ['travel-purple-shield', 8, 200, 109, 2, 4, true],
  ['travel-purple-spear', 8, 200, 67, 2, 4, true],
  ['travel-red-orb-1', 8, 180, 115, 2, 4, true],
  ['travel-red-spear', 8, 200, 65, 2, 4, true],
  ['travel-thunder-dagger', 8, 147, 69, 2, 4, true],
  ['travel-thunder-orb-1', 9, 99, 98, 3, 3],
  ['travel-thunder-orb-2', 7, 98, 98, 3, 3],
  ['travel-thunder-spear', 8, 129, 64, 2, 4, true],
];

/** Sprite sheets by class name. */
export const VFX_SHEETS: ReadonlyMap<string, VfxSheet> = new Map(
  ROWS.map(([className, frames, width, height, columns, rows, loops = false]) => [
    className,
    {
      className,
      url: `/assets/animation/${className.replaceAll('-', '_')}.png`,
      frames,
      width,
      height,
      columns,
      rows,
      duration: Math.floor((frames * 1000) / VFX_FRAME_RATE),
      loops,
    },
  ]),
);

/** Returns the CSS that plays a sheet. `--vfx-runs` sets the number of runs, `--vfx-speed` the playback speed. */
export function vfxSheetRules({
  className,
  url,
  frames,
  width,
  height,
  columns,
  rows,
  duration,
  loops,
}: VfxSheet): string {
  // Creates one keyframe for each frame, at the moment when that frame begins. With 12 frames they
  // are at 0%, 8.333%, 16.667% and so on, so the last frame begins at 91.667% and is visible for
  // as long as the others.
  const steps = Array.from({ length: frames }, (_, i) => {
    // The sheet moves left and up behind a fixed window, so the offsets become negative below. For
    // hit-fire-1, with 7 columns of 200 x 183 px, frame 8 is in column 1 of row 1 and gives
    // translate(-200px,-183px).
    const [x, y] = [(i % columns) * width, Math.floor(i / columns) * height];
    return `${((i * 100) / frames).toFixed(3)}%{transform:translate(${-x}px,${-y}px)}`;
  });
  // Repeats the position of the last frame for the keyframe at 100%. Without that keyframe, the
  // animation would end at the element's own transform, and a finished effect would jump back to
  // the first frame.
  const last = `${-((frames - 1) % columns) * width}px,${-Math.floor((frames - 1) / columns) * height}px`;
  // The `-view` element is a window of one frame that clips its content, and the `-bg` element
  // inside it is the whole sheet, which moves. `step-end` holds each position until the next
  // keyframe, where a smooth timing would slide across the sheet. `both` keeps the last frame
  // after the final run. The speed divides the duration, so a speed of 2 plays a 500 ms sheet in
  // 250 ms. Both variables default to 1.
  return [
    `.${className},.${className}-view{width:${width}px;height:${height}px}`,
    `.${className}-view{overflow:hidden}`,
    `.${className}-bg{width:${width * columns}px;height:${height * rows}px;background:url(${url}) 0 0/100% 100%;animation:${className} calc(${duration}ms / var(--vfx-speed,1)) step-end ${loops ? 'infinite' : 'var(--vfx-runs,1)'} both}`,
    `@keyframes ${className}{${steps.join('')}100%{transform:translate(${last})}}`,
  ].join('');
}
