import { hyphenateName } from '@/i18n-shared/hyphenate-name';

/** Hyphenates a long word only if it is wider than a whole line. */
export const HyphenatedName = ({ text }: { text: string }) => (
  // A single element, because titles and buttons place several elements side by side.
  <span>
    {hyphenateName(text)
      // `split` puts the long words at odd indexes.
      .split(/(\S*\u00AD\S*)/)
      .map((part, index) =>
        index % 2 ? (
          <span key={index} className="inline-block max-w-full">
            {part}
          </span>
        ) : (
          part
        ),
      )}
  </span>
);
