import { cfg } from './cfg';

/** What only the game itself needs. */
export const game = { cfg };
