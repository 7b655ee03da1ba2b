/*
 * Turns the string arguments of a markup tag into a text or an element. `RichText` splits a tag
 * such as `[buff:addAtk]` into name and arguments, finds the function in `RICH_TEXT_TAGS` and
 * calls it with the current texts. The functions convert ids or enum names to numbers and read the
 * locale tables, or ask `richTextSource` for what features have registered. They signal bad input
 * by throwing, which makes `RichText` display the tag as it was written.
 */
import type { ReactNode } from 'react';
import { displayWidth, truncateToWidth } from '@/core/texts';
import { BUFF_TYPE_BY_NAME, FEATURE_TYPE_BY_NAME } from '@/proto-enums';
import { renderBuffDescLine } from './buff-desc-line';
import { formatDurationUnits, formatPercent } from './duration';
import { enumPath } from './enum-tables';
import type { LocaleIntl } from './locale-intl';
import type { Translator } from './locale-table';
import { richTextSource } from './rich-text-sources';
import { describeSkillEffects } from './skill-phrases';
import { isTemplate } from './template';

interface Texts {
  t: Translator;
  intl: LocaleIntl;
}

/** Renders a tag from its arguments. If it throws, the tag is displayed as plain text. */
type RichTextTag = (args: readonly string[], texts: Texts) => ReactNode;

/**
 * An absent or empty argument counts as 0, because `Number('')` is 0. Text that isn't a number, as
 * in `[percent:abc]`, throws.
 */
function numberArg(arg = ''): number {
  const value = Number(arg);
  if (Number.isNaN(value)) throw new Error(`Invalid number arg: ${arg}`);
  return value;
}

/**
 * Digits are taken as the id without a check against `members`, so `[buff:0]` and `[buff:addAtk]`
 * give the same name. The caller has to handle ids that have no text.
 */
function memberArg(members: Readonly<Record<string, number | undefined>>, arg = ''): number {
  const value = /^\d+$/.test(arg) ? Number(arg) : members[arg];
  if (value === undefined) throw new Error(`Unknown name: ${arg}`);
  return value;
}

const buffType = (arg?: string) => memberArg(BUFF_TYPE_BY_NAME, arg);

function requireText<T>(value: T | undefined, what: string): T {
  if (value === undefined) throw new Error(`No text for ${what}`);
  return value;
}

/** Returns the text at the path. If it is a template, inserts the values. */
export function renderLocaleRef(t: Translator, path: string, values: readonly string[]): ReactNode {
  const found = t(path);
  if (isTemplate(found)) {
    // A new template has an empty key. It must be set before the call, because the formatter puts
    // it into its error messages.
    found.key = path;
    return found(...values);
  }
  // A path can stop too early, for example at a feature, which is an object with a `name`.
  if (typeof found !== 'string') throw new Error(`${path} is a group of texts`);
  return found;
}

/**
 * The dots are added after the cut, so they come on top of `limit`. Without a numeric limit the
 * text stays whole.
 */
export function truncateByDisplayWidth(text: string, limit = '') {
  const width = Number.parseInt(limit, 10);
  if (Number.isNaN(width) || displayWidth(text) <= width) return text;
  return `${truncateToWidth(text, width)}...`;
}

export const RICH_TEXT_TAGS: Readonly<Record<string, RichTextTag>> = {
  // If no component is registered, this throws and `RichText` catches it. Errors from rendering
  // the component come later, and only `TagGuard` can catch those.
  at: ([id]) => {
    const PlayerMention = richTextSource('PlayerMention');
    return <PlayerMention id={id!} />;
  },
  player: ([id]) => {
    const PlayerNameLevel = richTextSource('PlayerNameLevel');
    return <PlayerNameLevel id={id!} />;
  },
  me: () => richTextSource('ownName')(),
  buff: ([type], { t }) => requireText(t.cfg.buff[buffType(type)], `buff ${type}`).name,
  buffDesc: ([type, ...values], { t }) => renderBuffDescLine(t, buffType(type), values.map(numberArg)),
  feat: ([type], { t }) =>
    requireText(t.enum.featureType[memberArg(FEATURE_TYPE_BY_NAME, type)], `feature ${type}`).name,
  item: ([id], { t }) => richTextSource('itemName')(t, numberArg(id)),
  // An unknown id displays nothing here, while `item` and `tile` throw.
  npc: ([id], { t }) => t.cfg.npc[numberArg(id)]?.[0] ?? '',
  tile: ([id], { t }) => requireText(t.cfg.tile[numberArg(id)], `tile ${id}`).name,
  cfg: ([path = '', ...values], { t }) => {
    // Names of paid products say how many diamonds the player gets. `productName` inserts that number.
    const product = /^payment\.(\d+)\.name$/.exec(path);
    // `[cfg:payment.12.name]` calls `productName` with 12. Any other path, such as `heroBase.1`,
    // is read from the table `cfg`.
    return product
      ? richTextSource('productName')(t, Number(product[1]))
      : renderLocaleRef(t, `cfg.${path}`, values);
  },
  enum: ([path = '', ...values], { t }) => renderLocaleRef(t, `enum.${enumPath(path)}`, values),
  tpl: ([name, ...values], { t }) => renderLocaleRef(t, `tpl.${name}`, values),
  percent: ([value], { t }) => formatPercent(t, numberArg(value)),
  readable: ([milliseconds], { t }) => formatDurationUnits(t, numberArg(milliseconds)),
  round: ([count], { t }) => t.cfg.utils.round(numberArg(count)),
  skill: ([key, id], { t, intl }) => {
    if (key !== 'attrs') throw new Error(`Invalid skill effect key: ${key}`);
    return intl.formatList(describeSkillEffects(t, intl, richTextSource('skillEffects')(numberArg(id))));
  },
  // `RichText` splits the arguments before it inserts values, so a colon in an inserted text
  // doesn't end `text`.
  trunc: ([text = '', limit]) => truncateByDisplayWidth(text, limit),
};
