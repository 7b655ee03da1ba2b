import { hyphenateName } from '@/i18n-shared/hyphenate-name';

/** A name in which a long word parts only where it is wider than the whole line. */
export const LongWords = ({ text }: { text: string }) =>
  // Splitting by a pattern with one group leaves the long words at the odd places.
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
