/*
 * Draws a question mark and opens the explanation in a popover when it is pressed. `asButton`
 * chooses between the shared `Button` and a bare icon, but both are triggers of the same popover.
 * The bare icon is 24 px wide at the default font size, and its `before` element adds 10 px on
 * each side, so that an area of 44 px reacts to a press.
 */
import { CircleHelp } from 'lucide-react';
import type { ReactNode } from 'react';
import { renderLocaleValue, useTranslation } from '@/i18n-shared';
import { Button } from './button';
import { mergeClassNames } from './class-names';
import { PanelPopoverContent, Popover, PopoverTrigger } from './popover';
import { QuestionIcon } from './question-icon';

interface HelpTipProps {
  /** Shows a round button instead of only the icon. */
  asButton?: boolean;
  /**
   * Shown above `texts` if both are given.
   */
  children?: ReactNode;
  /**
   * Goes to the trigger, not to the popover.
   */
  className?: string;
  /** Paragraphs with markup. */
  texts?: readonly string[];
}

/** A question mark that opens an explanation. */
export function HelpTip({ asButton = false, children, className, texts }: HelpTipProps) {
  // Neither trigger has visible text, so this label is the name that screen readers announce for
  // both.
  const { label } = useTranslation().t.ui.adventure.wiki;
  return (
    <Popover>
      <PopoverTrigger asChild>
        {asButton ? (
          <Button
            size="icon"
            variant="outline"
            aria-label={label}
            className={mergeClassNames('size-10 rounded-full', className)}
          >
            <QuestionIcon className="size-5" />
          </Button>
        ) : (
          <button
            type="button"
            aria-label={label}
            className={mergeClassNames(
              'relative size-6 rounded-full text-zinc-300 before:absolute before:-inset-2.5',
              className,
            )}
          >
            <CircleHelp aria-hidden className="size-full" />
          </button>
        )}
      </PopoverTrigger>
      <PanelPopoverContent className="w-max max-w-[min(21rem,calc(100vw-1rem))] text-sm font-medium">
        {children}
        {texts && texts.length > 0 && (
          <div className="flex flex-col gap-2">
            {texts.map((text, index) => (
              <p key={index}>{renderLocaleValue(text)}</p>
            ))}
          </div>
        )}
      </PanelPopoverContent>
    </Popover>
  );
}
