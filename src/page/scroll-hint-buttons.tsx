/*
 * Draws two arrows over a scrollable row and moves the row when one is pressed. The hints decide
 * which arrow shows; a hidden one stays mounted but ignores the pointer. Keyboard and screen
 * reader users never meet the arrows.
 */
import { ChevronLeft, ChevronRight } from 'lucide-react';
import type { RefObject } from 'react';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import type { ScrollHints } from './use-tab-scroll';

function ScrollHint({ side, shown, onPress }: { side: 'start' | 'end'; shown: boolean; onPress(): void }) {
  const { rtl } = useTranslation();
  // "start" is the left end in a left-to-right language and the right end in a right-to-left one,
  // so the arrow mirrors with the language.
  const Chevron = (side === 'start') === rtl ? ChevronRight : ChevronLeft;
  return (
    <button
      type="button"
      aria-hidden
      tabIndex={-1}
      onClick={onPress}
      className={mergeClassNames(
        'tab-scroll-hint',
        `tab-scroll-hint-${side}`,
        !shown && 'pointer-events-none opacity-0',
      )}
    >
      <Chevron size={18} className={shown ? 'motion-safe:animate-pulse' : ''} />
    </button>
  );
}

interface ScrollHintButtonsProps {
  listRef: RefObject<HTMLElement | null>;
  hints: ScrollHints;
}

/** Arrows at the ends of a scrollable row. The parent of the row must have the class `relative`. */
export function ScrollHintButtons({ listRef, hints }: ScrollHintButtonsProps) {
  const scroll = (direction: 1 | -1) => () => {
    const list = listRef.current!;
    // In a right-to-left row, scrolling towards the end takes a negative offset. With a width of
    // 300 px, the end arrow scrolls by 180 px, or by -180 px there.
    const sign = getComputedStyle(list).direction === 'rtl' ? -1 : 1;
    list.scrollBy({ left: direction * sign * list.clientWidth * 0.6, behavior: 'smooth' });
  };
  return (
    <>
      <ScrollHint side="start" shown={hints.start} onPress={scroll(-1)} />
      <ScrollHint side="end" shown={hints.end} onPress={scroll(1)} />
    </>
  );
}
