import type { ComponentProps } from 'react';
import { displayWidth } from '@/core/texts';
import { mergeClassNames } from './class-names';
import { Input } from './input';
import { InputCountBadge } from './input-count-badge';
import { type LimitedTextProps, useLimitedText } from './use-limited-text';

type TextInputProps = Omit<ComponentProps<'input'>, keyof LimitedTextProps<HTMLInputElement> | 'type'> &
  LimitedTextProps<HTMLInputElement> & { showCount?: boolean };

/** `maxLength` is in display columns: a wide character uses two. */
export function TextInput({
  maxLength,
  showCount = true,
  value,
  onChange,
  onCompositionStart,
  onCompositionEnd,
  className,
  ...props
}: TextInputProps) {
  const { field } = useLimitedText({ value, maxLength, onChange, onCompositionStart, onCompositionEnd });
  const counted = showCount && maxLength !== undefined;
  return (
    <div className="relative w-full">
      <Input type="text" className={mergeClassNames(counted && 'pe-14', className)} {...props} {...field} />
      {counted && (
        <InputCountBadge
          current={displayWidth(value)}
          max={maxLength}
          className="absolute end-2 top-1/2 -translate-y-1/2"
        />
      )}
    </div>
  );
}
