import type { ComponentProps, CSSProperties } from 'react';
import { displayWidth } from '@/core/texts';
import { mergeClassNames } from './class-names';
import { focusVisibleResetClass } from './focus-styles';
import { FIELD_CLASS } from './input';
import { InputCountBadge } from './input-count-badge';
import { type LimitedTextProps, useLimitedText } from './use-limited-text';

type TextareaProps = Omit<ComponentProps<'textarea'>, keyof LimitedTextProps<HTMLTextAreaElement> | 'rows'> &
  LimitedTextProps<HTMLTextAreaElement> & {
    minRows?: number;
    maxRows?: number;
    showCount?: boolean;
    /** Maximum number of characters. For a limit that counts wide characters as two, use `maxLength`. */
    maxCharacters?: number;
  };

export function TextareaAutoSize({
  maxLength,
  minRows = 1,
  maxRows,
  showCount = true,
  maxCharacters,
  value,
  onChange,
  onCompositionStart,
  onCompositionEnd,
  className,
  ...props
}: TextareaProps) {
  const { field, text } = useLimitedText({
    value,
    maxLength,
    onChange,
    onCompositionStart,
    onCompositionEnd,
  });
  const max = maxCharacters ?? maxLength;
  const counted = showCount && max !== undefined;
  return (
    <div
      className="textarea-mirror relative w-full"
      style={maxRows ? ({ '--max-rows': maxRows } as CSSProperties) : undefined}
      data-text={text}
    >
      <textarea
        rows={minRows}
        className={mergeClassNames(
          FIELD_CLASS,
          focusVisibleResetClass,
          'min-h-20 resize-none py-2',
          counted && 'pb-5',
          className,
        )}
        maxLength={maxCharacters}
        {...props}
        {...field}
      />
      {counted && (
        <InputCountBadge
          current={maxCharacters ? (value?.length ?? 0) : displayWidth(value)}
          max={max}
          className="absolute end-2 bottom-1"
        />
      )}
    </div>
  );
}
TextareaAutoSize.displayName = 'TextareaAutoSize';
