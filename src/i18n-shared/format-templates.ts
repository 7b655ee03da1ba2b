import { type Template, createTemplate } from './template';

type Wording = Record<
  'days' | 'daysAgo' | 'discount' | 'hours' | 'level' | 'minutes' | 'seconds' | 'star' | 'tier',
  string
>;

/** Creates the templates for numbers and units, such as "3 days". */
export const formatTemplates = (wording: Wording) => {
  const texts = {
    ...wording,
    // These templates are the same in all languages.
    fraction: '{1}/{2}',
    number: '{1, number}',
    percent: '{1, number, ::percent .##}',
    usd: '{1, number, USD}',
  };
  return Object.fromEntries(
    Object.entries(texts).map(([name, text]) => [name, createTemplate(text)]),
  ) as Readonly<Record<keyof typeof texts, Template>>;
};
