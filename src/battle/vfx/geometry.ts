/** Calculates where effects appear on the screen. Positions are in px, angles in degrees, clockwise. */
import type { VfxSprite } from './vfx-sprites';

type Box = Pick<DOMRect, 'left' | 'top' | 'width' | 'height'>;
interface Point {
  x: number;
  y: number;
}

/** Sprites are drawn for cards of this width, in px. */
const DESIGN_CARD = 80;
const FALL_HEIGHT = 300;
/** A pillar is a vertical beam, such as lightning that strikes a fighter. */
const PILLAR_HEIGHT = 300;
/** How far pillars extend below the center of the fighter's card, in px. */
const PILLAR_FOOT = 68;
/** How far a projectile stops before the center of its target, as a share of the projectile's length. */
const TRAVEL_STOP_RATIO = 1 / 3.5;

const vfxScale = (...boxes: readonly (Pick<Box, 'width'> | undefined)[]) => {
  const widths = boxes.map((box) => box?.width ?? 0).filter((width) => width > 0 && Number.isFinite(width));
  return widths.length ? widths.reduce((sum, width) => sum + width) / widths.length / DESIGN_CARD : 1;
};

const centerOf = ({ left, top, width, height }: Box): Point => ({ x: left + width / 2, y: top + height / 2 });
const angleOf = (from: Point, to: Point) => (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;

export interface Flight {
  from: Point;
  to: Point;
  angle: number;
  scale: number;
}

export function fallGeometry({ rotate = 0 }: VfxSprite, subject: Box): Flight {
  const scale = vfxScale(subject);
  const to = centerOf(subject);
  return { from: { x: to.x, y: to.y - FALL_HEIGHT * scale }, to, angle: 90 - rotate, scale };
}

export function travelGeometry(
  { width, rotate = 0, x = 0, y = 0 }: VfxSprite,
  actor: Box,
  target: Box,
): Flight {
  const scale = vfxScale(actor, target);
  const [start, aim] = [centerOf(actor), centerOf(target)];
  const angle = angleOf(start, aim);
  const shift = { x: x * scale, y: y * scale };
  const short = width * TRAVEL_STOP_RATIO;
  const radians = (angle * Math.PI) / 180;
  return {
    from: { x: start.x + shift.x, y: start.y + shift.y },
    to: {
      x: aim.x - short * Math.cos(radians) + shift.x,
      y: aim.y - short * Math.sin(radians) + shift.y,
    },
    angle: angle - rotate,
    scale,
  };
}

/** The position of a sprite that is stretched along a line. */
export interface Beam {
  start: Point;
  length: number;
  angle: number;
  lengthScale: number;
  thicknessScale: number;
}

export function rayGeometry({ width }: VfxSprite, actor: Box, target: Box): Beam {
  const [start, end] = [centerOf(actor), centerOf(target)];
  const length = Math.hypot(end.x - start.x, end.y - start.y);
  return {
    start,
    length,
    angle: angleOf(start, end),
    lengthScale: length / width,
    thicknessScale: vfxScale(actor, target),
  };
}

export function pillarGeometry({ width, rotate = 0 }: VfxSprite, subject: Box): Beam {
  const scale = vfxScale(subject);
  const { x, y } = centerOf(subject);
  const length = PILLAR_HEIGHT * scale;
  return {
    start: { x, y: y + PILLAR_FOOT * scale - length },
    length,
    angle: 90 - rotate,
    lengthScale: length / width,
    thicknessScale: scale,
  };
}

/**
 * Returns the offset, angle and scale of a sprite on a card. `top` is true for cards in the upper half of the
 * battlefield.
 */
export function prefabPlacement(
  { rotate = 0, x = 0, y = 0 }: VfxSprite,
  card: Pick<Box, 'width'> | undefined,
  { top, flip }: { top: boolean; flip: boolean },
) {
  const scale = vfxScale(card);
  return {
    x: x * scale * (flip ? -1 : 1),
    y: y * scale,
    angle: top && rotate ? -rotate : rotate,
    scale,
    flip,
  };
}
