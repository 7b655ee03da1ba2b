import type { CSSProperties, ReactNode } from 'react';
import { markLineBreaks } from '@/i18n-shared/japanese-line-breaks';
import type { Quality } from '@/proto-enums';
import { mergeClassNames } from './class-names';
import { HyphenatedName } from './hyphenated-name';
import { QualityStyle } from './quality-style';

interface CellCaptionProps {
  label: ReactNode;
  quality?: Quality | null;
  className?: string;
}

// How a name is displayed depends on its longest word. Unit of these limits: the width of a Latin letter.
const SMALLER_TEXT_ABOVE = 7;
const WIDER_THAN_TILE_ABOVE = 7.5;
const HYPHENATED_ABOVE = 12;

/** Widths of other letters, relative to Latin ones. */
const CYRILLIC_WIDTH = 1.1;
const EAST_ASIAN_WIDTH = 1.5;

/** Names can also break after a slash, or before a capital letter inside a word, as in "SkyswornSasha". */
const BREAK_POINT = /\/|\p{Ll}(?=\p{Lu})/gu;
const markBreaks = (label: string) => markLineBreaks(label).replace(BREAK_POINT, '$&\u200B');

/** A space beside a word with 8 or more letters becomes a line break: the two words don't fit into one line. */
const LONG_WORD_SPACE = / (?=\S{8})|(?<=\S{8}) /g;

function widthOf(word: string) {
  if (/[ぁ-ヺ\p{Script=Han}\p{Script=Hangul}]/u.test(word)) return word.length * EAST_ASIAN_WIDTH;
  return /\p{Script=Cyrillic}/u.test(word) ? word.length * CYRILLIC_WIDTH : word.length;
}

const longestWordWidth = (label: ReactNode) =>
  typeof label === 'string'
    ? Math.max(
        ...markBreaks(label)
          .split(/[\s\u200B-]+/)
          .map(widthOf),
      )
    : 0;

/** The name below a tile. If a word is too wide, the name gets smaller and extends into the gaps beside the tile. */
export function CellCaption({ label, quality, className }: CellCaptionProps) {
  const letters = longestWordWidth(label);
  const long = letters > SMALLER_TEXT_ABOVE;
  const isWiderThanTile = letters > WIDER_THAN_TILE_ABOVE && letters <= HYPHENATED_ABOVE;
  const name = (
    <div
      className={mergeClassNames(
        long ? 'cell-caption-long whitespace-pre-line' : 'text-fit-xs',
        // In small tiles, let a short word extend into the gaps between the tiles, instead of breaking it as in
        // "Diamon-d".
        !long && typeof label === 'string' ? 'min-w-min wrap-break-word' : 'wrap-anywhere',
        'mt-1 line-clamp-6 w-full text-center leading-[1.275] font-medium text-balance hyphens-auto',
        // Hyphenates words with 9 or more letters (elsewhere 12), because tiles are narrow.
        '[hyphenate-limit-chars:9_3_3]',
        QualityStyle.text(quality),
        className,
      )}
      style={long ? ({ '--letters': letters } as CSSProperties) : undefined}
    >
      {typeof label === 'string' ? (
        <HyphenatedName
          text={isWiderThanTile ? markBreaks(label).replace(LONG_WORD_SPACE, '\n') : markBreaks(label)}
        />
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
        isWiderThanTile
          ? '-mx-1 w-[calc(100%+0.5rem)] max-[330px]:-mx-1.5 max-[330px]:w-[calc(100%+0.75rem)]'
          : 'max-[330px]:-mx-1 max-[330px]:w-[calc(100%+0.5rem)]',
      )}
    >
      {name}
    </div>
  );
}
