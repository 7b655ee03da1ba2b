import { type ReactNode, Fragment, createElement, isValidElement } from 'react';
import { logger } from '@/core/logger';
import { FormattedNumber } from './formatted-number';
import { escapeValue, insertValues } from './inserted-values';
import { joinAdjacentStrings } from './plain-text';
import { RichText } from './rich-text';
import { type Template, registerTemplateFormatter } from './template';
import { currentTranslation } from './translation';

/** Templates can use the fields of a record by name. Lists, React elements and dates are single values. */
const hasNamedFields = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' &&
  value !== null &&
  !isValidElement(value) &&
  !Array.isArray(value) &&
  !(value instanceof Date);

export function formatMessage(template: Template, text: string, values: readonly unknown[]): ReactNode {
  const { intl } = currentTranslation;
  if (!intl || !text) return text;
  // Don't parse texts without placeholders as messages: that would change their apostrophes.
  if (!text.includes('{')) return withMarkup(text);

  const inserted: string[] = [];
  const named: Record<string, unknown> = {};
  const insert = (value: unknown) =>
    typeof value === 'string' && !template.trusted ? escapeValue(value, inserted) : value;
  values.forEach((value, index) => {
    named[index + 1] = insert(value);
    if (hasNamedFields(value)) {
      for (const [name, field] of Object.entries(value)) named[name] = insert(field);
    }
  });

  try {
    const nodes = intl
      .message(text)
      .formatToParts<ReactNode>(named as Record<string, ReactNode & object>)
      .map(({ value }) => (value instanceof FormattedNumber ? value.text : value));
    // A markup tag can begin in one text and end in the next, so join them first.
    const parts = joinAdjacentStrings(nodes).map((node) =>
      typeof node === 'string' ? withMarkup(node, inserted) : node,
    );
    return parts.length === 1 ? parts[0] : createElement(Fragment, {}, ...parts);
  } catch (error) {
    logger.error(`[Intl] Format Error: [${template.key}] ${text}`, error);
    return text;
  }
}

/** Returns an element if the text contains markup, such as `[item:10017]`. Otherwise, returns a string. */
function withMarkup(text: string, inserted?: readonly string[]): ReactNode {
  const whole = insertValues(text, inserted);
  if (whole.includes('[')) return createElement(RichText, { tpl: text, inserted });
  return currentTranslation.intl.applyCorrections(whole);
}

registerTemplateFormatter(formatMessage);
