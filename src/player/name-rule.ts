import { currentTranslation, toPlainText } from '@/i18n-shared';
import { DISPLAY_NAME_PATTERN, displayWidth } from '@/core/texts';

const MIN_WIDTH = 4;
export const PLAYER_NAME_MAX_WIDTH = 16;

/** What is wrong with a name, in words; true when nothing is. */
export function playerNameRule(value: string): string | true {
  const { name } = currentTranslation.t.ui.player;
  const width = displayWidth(value);
  if (width < MIN_WIDTH) return toPlainText(name.minWidth(MIN_WIDTH));
  if (width > PLAYER_NAME_MAX_WIDTH) return toPlainText(name.maxWidth(PLAYER_NAME_MAX_WIDTH));
  return DISPLAY_NAME_PATTERN.test(value) || name.invalid;
}
