/*
 * Paints the login scene in portrait format, with a wide view angle.
 */
import { loginScene } from './login.js';

export default (exposures) =>
  loginScene({
    width: 720,
    height: 1560,
    fov: 62,
    aim: [0, 11.5, -40],
    knightAt: [-0.6, 1.8, 15],
    exposures,
  });
