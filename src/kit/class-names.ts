import { cx } from 'class-variance-authority';
import { extendTailwindMerge } from 'tailwind-merge';

type ClassValue = Parameters<typeof cx>[number];

const merge = extendTailwindMerge<'text-outline'>({
  extend: {
    theme: {
      shadow: ['panel', 'chrome', 'stroke'],
      text: ['2xs', 'field', 'fit-xs', 'fit-sm', 'title-sm', 'box-xs', 'box-sm'],
    },
    // Else `text-outline` passes for a text colour, and "text-white text-outline" loses its white.
    classGroups: { 'text-outline': ['text-outline'] },
  },
});

/** One class text; of two classes that set the same thing the later one wins. */
export const mergeClassNames = (...classes: ClassValue[]) => merge(cx(classes));

export const classIf = (flag: boolean | undefined, ...classes: ClassValue[]) =>
  flag ? mergeClassNames(...classes) : '';
