import { DISPLAY_NAME_PATTERN, displayWidth } from '@/core/texts';
import { type Translator, currentTranslation, toPlainText } from '@/i18n-shared';
import type { Template } from '@/i18n-shared/template';

const MIN_WIDTH = 4;
export const NAME_MAX_WIDTH = 16;

interface NameTexts {
  minWidth: Template;
  maxWidth: Template;
  invalid: string;
}

/** Says in words what is wrong with a name; true when nothing is. */
const nameRule = (texts: (t: Translator) => NameTexts) => (value: string) => {
  const { minWidth, maxWidth, invalid } = texts(currentTranslation.t);
  const width = displayWidth(value);
  if (width < MIN_WIDTH) return toPlainText(minWidth(MIN_WIDTH));
  if (width > NAME_MAX_WIDTH) return toPlainText(maxWidth(NAME_MAX_WIDTH));
  return DISPLAY_NAME_PATTERN.test(value) || invalid;
};

export const playerNameRule = nameRule((t) => t.ui.player.name);
export const guildNameRule = nameRule((t) => t.ui.guild.name);
