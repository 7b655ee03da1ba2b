import { cfg } from './cfg';

/** Texts that load after `start`, because the first screens don't need them. */
export const game = { cfg };
