import type { CSSProperties } from 'react';
import { type Size, homeBuildingPosition } from './buildings';

type Light = readonly [px: number, py: number, size: number, color: string, seconds: number];

/** Lights in the town's image, such as windows and crystals. Positions and sizes are in pixels of the image. */
const LIGHTS: readonly Light[] = [
  [500, 519, 90, '#ff8a3c', 3.1],
  [575, 519, 90, '#ff8a3c', 3.1],
  [538, 595, 190, '#ff6a1c', 4.3],
  [767, 258, 90, '#d8f4ff', 2.7],
  [762, 480, 230, '#6fc4ff', 4.9],
  [494, 814, 170, '#4dffa5', 3.7],
  [487, 1007, 210, '#d0a0ff', 4.1],
  [194, 1066, 170, '#ffa451', 5.3],
  [466, 1290, 240, '#6fd0ff', 4.7],
  [792, 1290, 190, '#ffbd5c', 5.9],
  [792, 1490, 240, '#ffbd5c', 6.7],
  [252, 1580, 260, '#ffb24d', 5.1],
  [334, 1745, 170, '#ffcf5c', 3.3],
];

/** Makes the lights of the town pulse slowly. */
export const HomeLights = ({ box }: { box: Size }) =>
  LIGHTS.map(([px, py, size, color, seconds]) => {
    const { left, top } = homeBuildingPosition({ px, py }, box);
    const style = {
      left: `${left}%`,
      top: `${top}%`,
      width: `${size / 10}%`,
      animationDuration: `${seconds}s`,
      '--light': color,
    };
    return <i key={`${px}-${py}`} aria-hidden className="home-light" style={style as CSSProperties} />;
  });
