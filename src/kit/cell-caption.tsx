import type { CSSProperties, ReactNode } from 'react';
import { markLineBreaks } from '@/i18n-shared/japanese-line-breaks';
import type { Quality } from '@/proto-enums';
import { mergeClassNames } from './class-names';
import { LongWords } from './long-words';
import { QualityStyle } from './quality-style';

interface CellCaptionProps {
  label: ReactNode;
  quality?: Quality | null;
  className?: string;
}

/** The longest word, in letters, that fits the narrowest tile at full size. */
const EASY_WORD = 7;
/** The longest one that fits it with its letters closer together: five kana. */
const TIGHT_WORD = 7.5;
/** The longest one that fits it at all. Others break, so the gap is of no use to them. */
const HARD_WORD = 12;

/** How much wider the letters of a script are than Latin ones. */
const CYRILLIC = 1.1;
const KANA_AND_HAN = 1.5;

/** Where names may break besides gaps: behind a slash, within "SkyswornSasha", and between Japanese phrases. */
const SEAM = /\/|\p{Ll}(?=\p{Lu})/gu;
const parted = (label: string) => markLineBreaks(label).replace(SEAM, '$&\u200B');

/** The gap is for one word; with another one beside it the line would run over both edges. */
const LONG_WORD_SPACE = / (?=\S{8})|(?<=\S{8}) /g;

function widthOf(word: string) {
  if (/[ぁ-ヺ\p{Script=Han}]/u.test(word)) return word.length * KANA_AND_HAN;
  return /\p{Script=Cyrillic}/u.test(word) ? word.length * CYRILLIC : word.length;
}

const longestWord = (label: ReactNode) =>
  typeof label === 'string'
    ? Math.max(
        ...parted(label)
          .split(/[\s\u200B-]+/)
          .map(widthOf),
      )
    : 0;

/**
 * The name under a tile, in up to six lines. Where a word is wider than the tile, the name uses the gap beside it
 * and gets smaller, as far as it can still be read.
 */
export function CellCaption({ label, quality, className }: CellCaptionProps) {
  const letters = longestWord(label);
  const long = letters > EASY_WORD;
  const usesGap = letters > TIGHT_WORD && letters <= HARD_WORD;
  const name = (
    <div
      className={mergeClassNames(
        long ? 'cell-caption-long whitespace-pre-line' : 'text-fit-xs',
        'mt-1 line-clamp-6 w-full text-center leading-[1.275] font-medium text-balance hyphens-auto wrap-anywhere',
        // Shorter words than elsewhere: they are cut in any case.
        '[hyphenate-limit-chars:9_3_3]',
        QualityStyle.text(quality),
        className,
      )}
      style={long ? ({ '--letters': letters } as CSSProperties) : undefined}
    >
      {typeof label === 'string' ? (
        <LongWords text={usesGap ? parted(label).replace(LONG_WORD_SPACE, '\n') : parted(label)} />
      ) : (
        label
      )}
    </div>
  );
  if (!long) return name;
  return (
    <div
      className={mergeClassNames(
        '@container w-full tracking-tight',
        usesGap && '-mx-1 w-[calc(100%+0.5rem)]',
      )}
    >
      {name}
    </div>
  );
}
