import { hyphenateName } from '@/i18n-shared/hyphenate-name';

/** Hyphenates a long word of a name only if the word is wider than a whole line. */
export const HyphenatedName = ({ text }: { text: string }) =>
  // `split` puts the matches, which are the long words, at odd indexes.
  hyphenateName(text)
    .split(/(\S*\u00AD\S*)/)
    .map((part, index) =>
      index % 2 ? (
        <span key={index} className="inline-block max-w-full">
          {part}
        </span>
      ) : (
        part
      ),
    );
