import { game } from './game';
import { start } from './start';

export const I18N_EN_US = { ...game, ...start };
