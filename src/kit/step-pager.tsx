import { type ReactNode, useEffect, useRef, useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { Button } from './button';
import { CenteredText } from './centered-text';
import { mergeClassNames } from './class-names';
import { DialogFooter } from './dialog-parts';
import { OverlayFooter } from './overlay-panel';

interface StepPagerProps {
  texts: readonly ReactNode[];
  /** Index of the visible text. If omitted, the component stores the index itself. */
  index?: number;
  onIndexChange?: (index: number) => void;
  layout?: 'dialog' | 'card';
  /** Called when the last text appears. */
  onEnd?: () => void;
  /** Shown with the last text, or alone if there are no texts. */
  children?: ReactNode;
}

/** Shows one text at a time, with buttons for the previous and next one. */
export function StepPager({
  texts,
  index,
  onIndexChange,
  layout = 'dialog',
  onEnd,
  children,
}: StepPagerProps) {
  const { t } = useTranslation();
  const [ownIndex, setOwnIndex] = useState(0);
  const [lastTexts, setLastTexts] = useState(texts);
  if (texts !== lastTexts) {
    setLastTexts(texts);
    // Keep the index if a new list contains the same texts.
    if (texts.length !== lastTexts.length || texts.some((text, at) => text !== lastTexts[at])) setOwnIndex(0);
  }
  const shown = Math.min(index ?? ownIndex, texts.length - 1);
  const atEnd = texts.length > 0 && shown === texts.length - 1;

  const end = useRef(onEnd);
  useEffect(() => {
    end.current = onEnd;
  });
  useEffect(() => {
    if (atEnd) end.current?.();
  }, [atEnd]);

  if (!texts.length) return children;
  const goTo = (next: number) => {
    setOwnIndex(next);
    onIndexChange?.(next);
  };
  const Footer = layout === 'dialog' ? DialogFooter : OverlayFooter;
  return (
    <>
      {/* The hidden texts keep the height constant, so the buttons stay under the finger. */}
      <div className="grid grid-cols-1">
        {texts.map((text, at) => (
          <CenteredText
            key={at}
            className={mergeClassNames('col-start-1 row-start-1', at !== shown && 'invisible')}
          >
            {text}
          </CenteredText>
        ))}
      </div>
      {atEnd ? (
        children
      ) : (
        <Footer>
          <Button variant="outline" disabled={shown === 0} onClick={() => goTo(shown - 1)}>
            {t.ui.adventure.prevStep}
          </Button>
          <Button variant="bounce" onClick={() => goTo(shown + 1)}>
            {t.ui.adventure.nextStep}
          </Button>
        </Footer>
      )}
    </>
  );
}
