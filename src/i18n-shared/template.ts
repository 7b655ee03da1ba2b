import type { ReactNode } from 'react';

/**
 * A text with placeholders, called with its values: the first fills `{1}`, the second `{2}`, and a record
 * also lends its fields by name. Gives a text, or an element when the text holds markup.
 */
export interface Template {
  (...values: unknown[]): ReactNode;
  /** The text as the table gives it. */
  readonly tpl: string;
  /** Its path in the table, when a caller knows it; error messages name it. */
  key: string;
  /** Formatted in place of `tpl` when set. */
  newTpl: string;
  /** Whether "[...]" inside the values counts as markup. */
  readonly trusted: boolean;
}

type TemplateFormatter = (template: Template, text: string, values: readonly unknown[]) => ReactNode;

let format: TemplateFormatter = (template) => template.key;

/** Installed by the translation runtime when the application's modules load. */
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

/** Values are shown as they are: a player named "[me]" stays a name. */
export const createTemplate = (tpl: string) => make(tpl, false);

/** For values that the game's own people write, such as an administrator's mail: their markup is rendered. */
export const createMarkupTemplate = (tpl: string) => make(tpl, true);

export const isTemplate = (value: unknown): value is Template =>
  typeof value === 'function' && 'tpl' in value && 'newTpl' in value;
