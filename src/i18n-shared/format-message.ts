import { type ReactNode, Fragment, createElement, isValidElement } from 'react';
import { logger } from '@/core/logger';
import { RichText } from './rich-text';
import { guardValue, insertValues } from './inserted-values';
import { type Template, registerTemplateFormatter } from './template';
import { currentTranslation } from './translation';
import { WrittenNumber } from './written-number';

/** Records lend their fields to the template; lists, elements and dates are values of their own. */
const lendsFields = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' &&
  value !== null &&
  !isValidElement(value) &&
  !Array.isArray(value) &&
  !(value instanceof Date);

export function formatMessage(template: Template, text: string, values: readonly unknown[]): ReactNode {
  const { intl } = currentTranslation;
  if (!intl || !text) return text;
  // Without a placeholder nothing is ICU syntax: apostrophes and the like stay as they are.
  if (!text.includes('{')) return withMarkup(text);

  const inserted: string[] = [];
  const named: Record<string, unknown> = {};
  const insert = (value: unknown) =>
    typeof value === 'string' && !template.trusted ? guardValue(value, inserted) : value;
  values.forEach((value, index) => {
    named[index + 1] = insert(value);
    if (lendsFields(value)) {
      for (const [name, field] of Object.entries(value)) named[name] = insert(field);
    }
  });

  try {
    const parts = joined(
      intl.message(text).formatToParts<ReactNode>(named as Record<string, ReactNode & object>),
    ).map((part) => (typeof part === 'string' ? withMarkup(part, inserted) : part));
    return parts.length === 1 ? parts[0] : createElement(Fragment, {}, ...parts);
  } catch (error) {
    logger.error(`[Intl] Format Error: [${template.key}] ${text}`, error);
    return text;
  }
}

/** Texts that stand side by side are one, since a tag may begin in the first and end in the last. */
function joined(parts: readonly { value: ReactNode | WrittenNumber }[]): ReactNode[] {
  const nodes: ReactNode[] = [];
  for (const { value } of parts) {
    const node = value instanceof WrittenNumber ? value.text : value;
    if (typeof node === 'string' && typeof nodes.at(-1) === 'string') nodes.push(`${nodes.pop()}${node}`);
    else nodes.push(node);
  }
  return nodes;
}

/** A text with markup becomes an element, so that its markup is not read a second time. */
function withMarkup(text: string, inserted?: readonly string[]): ReactNode {
  const whole = insertValues(text, inserted);
  return whole.includes('[') ? createElement(RichText, { tpl: text, inserted }) : whole;
}

registerTemplateFormatter(formatMessage);
