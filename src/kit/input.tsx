import type { ComponentProps, FocusEvent, InputEvent } from 'react';
import { mergeClassNames } from './class-names';
import { focusVisibleResetClass } from './focus-styles';

const LEFT_TO_RIGHT_TYPES = new Set(['email', 'number', 'password', 'tel', 'url']);

export const FIELD_CLASS =
  'w-full rounded-md border border-input bg-background px-3 text-field text-foreground shadow-[inset_0_2px_5px_rgb(0_0_0/40%)] transition-colors placeholder:text-muted-foreground disabled:cursor-not-allowed disabled:opacity-50 pointer-fine:md:text-sm';

/**
 * Selects the number, so that typing replaces it. Safari sets the caret after the focus event, so wait for the next
 * frame. If the field has lost the focus, `select` would move the focus back.
 */
const selectNumber = ({ target }: FocusEvent<HTMLInputElement>) =>
  requestAnimationFrame(() => target.matches(':focus') && target.select());

/** Everything except digits, the minus sign and the Enter key. */
const INVALID_CHARACTER = /[^\p{Nd}\r\n-]/u;

/**
 * Blocks typed separators, because all numbers are whole: browsers read "10.000" as 10, and Safari can't read "10,000".
 * Also blocks letters, because Firefox and Safari show them, but then can't read the number. `convertTypedDigitsToLatin`
 * removes both from pasted texts.
 */
const blockInvalidCharacter = (event: InputEvent<HTMLInputElement>) => {
  const { data } = event;
  if (data?.length === 1 ? INVALID_CHARACTER.test(data) : data?.includes('.')) event.preventDefault();
};

export const InputBase = ({ type, dir, className, ...props }: ComponentProps<'input'>) => (
  <input
    type={type}
    dir={dir ?? (type && LEFT_TO_RIGHT_TYPES.has(type) ? 'ltr' : undefined)}
    className={mergeClassNames(FIELD_CLASS, 'h-10 focus-visible:ring-2 focus-visible:ring-ring', className)}
    onFocus={type === 'number' ? selectNumber : undefined}
    onBeforeInput={type === 'number' ? blockInvalidCharacter : undefined}
    {...props}
  />
);
InputBase.displayName = 'Input';

export const Input = ({ className, ...props }: ComponentProps<'input'>) => (
  <InputBase className={mergeClassNames(focusVisibleResetClass, className)} {...props} />
);
Input.displayName = 'Input';
