import { enumSection } from './enum';
import { tpl } from './tpl';
import { ui } from './ui';

/** Texts that load before the first screen. */
export const start = { enum: enumSection, tpl, ui };
