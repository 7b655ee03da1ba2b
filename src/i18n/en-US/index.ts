import { cfg } from './cfg';
import { enumSection } from './enum';
import { tpl } from './tpl';
import { ui } from './ui';

export const I18N_EN_US = { cfg, enum: enumSection, tpl, ui };
