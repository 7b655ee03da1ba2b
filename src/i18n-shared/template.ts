import type { ReactNode } from 'react';

/**
 * A text with placeholders. Call it with the values to insert: `{1}` is the first value, `{2}` the second. If a value
 * is an object, `{level}` is its field `level`. Returns a string, or an element if the text contains markup.
 */
export interface Template {
  (...values: unknown[]): ReactNode;
  /** The text with its placeholders, such as "Level {1}". */
  readonly tpl: string;
  /** Path of the text in the locale table, for error messages. Empty if unknown. */
  key: string;
  /** If set, this text is used instead of `tpl`. */
  newTpl: string;
  /** Whether markup in the values is rendered. */
  readonly trusted: boolean;
}

type TemplateFormatter = (template: Template, text: string, values: readonly unknown[]) => ReactNode;

let format: TemplateFormatter = (template) => template.key;

/** `format-message.ts` registers its formatter here, so that locale tables don't have to import that file. */
export const registerTemplateFormatter = (formatter: TemplateFormatter) => {
  format = formatter;
};

function make(tpl: string, trusted: boolean): Template {
  const template: Template = Object.assign(
    (...values: unknown[]) => format(template, template.newTpl || tpl, values),
    { tpl, key: '', newTpl: '', trusted },
  );
  return template;
}

/** Markup in inserted values isn't rendered: a player named "[me]" keeps that name. */
export const createTemplate = (tpl: string) => make(tpl, false);

/** Renders markup in inserted values, too. Only for values that administrators write. */
export const createMarkupTemplate = (tpl: string) => make(tpl, true);

export const isTemplate = (value: unknown): value is Template =>
  typeof value === 'function' && 'tpl' in value && 'newTpl' in value;
