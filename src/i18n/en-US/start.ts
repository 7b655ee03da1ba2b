import { enumSection } from './enum';
import { tpl } from './tpl';
import { ui } from './ui';

/** What the first screens need. */
export const start = { enum: enumSection, tpl, ui };
