import { cx } from 'class-variance-authority';
import { extendTailwindMerge } from 'tailwind-merge';

type ClassValue = Parameters<typeof cx>[number];

const merge = extendTailwindMerge<'text-outline'>({
  extend: {
    theme: {
      shadow: ['panel', 'chrome', 'stroke'],
      text: ['2xs', 'field', 'fit-xs', 'fit-sm', 'title-sm', 'box-xs', 'box-sm'],
    },
    // Without this group, `text-outline` counts as a text color, so merging it with `text-white` would remove
    // `text-white`.
    classGroups: { 'text-outline': ['text-outline'] },
  },
});

/** Joins class names. If two Tailwind classes set the same property, the later one wins. */
export const mergeClassNames = (...classes: ClassValue[]) => merge(cx(classes));

export const classIf = (flag: boolean | undefined, ...classes: ClassValue[]) =>
  flag ? mergeClassNames(...classes) : '';
