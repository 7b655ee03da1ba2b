import { type Template, createTemplate } from './template';

type Wording = Record<
  'days' | 'daysAgo' | 'discount' | 'hours' | 'level' | 'minutes' | 'seconds' | 'star' | 'tier',
  string
>;

/** Templates for numbers and units on all screens. Languages only translate the words. */
export const formatTemplates = (wording: Wording) => {
  const texts = {
    ...wording,
    fraction: '{1}/{2}',
    number: '{1, number}',
    percent: '{1, number, ::percent .##}',
    usd: '{1, number, USD}',
  };
  return Object.fromEntries(
    Object.entries(texts).map(([name, text]) => [name, createTemplate(text)]),
  ) as Readonly<Record<keyof typeof texts, Template>>;
};
