import { DISPLAY_NAME_PATTERN, displayWidth } from '@/core/texts';
import { type Translator, currentTranslation, toPlainText } from '@/i18n-shared';
import type { Template } from '@/i18n-shared/template';

const MIN_WIDTH = 4;
export const NAME_MAX_WIDTH = 16;

/** Whether this is a valid name for a player or a guild. */
export function isName(value: string) {
  const width = displayWidth(value);
  return width >= MIN_WIDTH && width <= NAME_MAX_WIDTH && DISPLAY_NAME_PATTERN.test(value);
}

interface NameTexts {
  minWidth: Template;
  maxWidth: Template;
  invalid: string;
}

/** Returns true or the error message, as `react-hook-form` expects. */
const nameRule = (texts: (t: Translator) => NameTexts) => (value: string) => {
  if (isName(value)) return true;
  const { minWidth, maxWidth, invalid } = texts(currentTranslation.t);
  const width = displayWidth(value);
  if (width < MIN_WIDTH) return toPlainText(minWidth(MIN_WIDTH));
  return width > NAME_MAX_WIDTH ? toPlainText(maxWidth(NAME_MAX_WIDTH)) : invalid;
};

export const playerNameRule = nameRule((t) => t.ui.player.name);
export const guildNameRule = nameRule((t) => t.ui.guild.name);
