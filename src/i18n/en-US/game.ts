import { cfg } from './cfg';

/** Texts that the first screens don't need. They load after the texts in `start.ts`. */
export const game = { cfg };
