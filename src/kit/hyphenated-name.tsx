import { hyphenateName } from '@/i18n-shared/hyphenate-name';

/** Hyphenates a long word only if it is wider than a whole line. */
export const HyphenatedName = ({ text }: { text: string }) =>
  // `split` puts the long words at odd indexes.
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
