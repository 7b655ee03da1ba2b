/*
 * Styles the parts of a code field from the `input-otp` library. `InputOTP` holds the real input
 * and keeps only digits of a pasted text, so "123-456" becomes "123456". The library shares the
 * state of each position through `OTPInputContext`, from which every `InputOTPSlot` reads its own,
 * so slots work only inside `InputOTP`.
 */
import { OTPInput, OTPInputContext } from 'input-otp';
import { Dot } from 'lucide-react';
import { type ComponentProps, useContext } from 'react';
import { mergeClassNames } from './class-names';

/** A field for codes sent by e-mail, with a box for each digit. */
export const InputOTP = ({ className, containerClassName, ...props }: ComponentProps<typeof OTPInput>) => (
  <OTPInput
    containerClassName={mergeClassNames(
      'flex items-center gap-2 has-disabled:opacity-50',
      containerClassName,
    )}
    className={mergeClassNames('disabled:cursor-not-allowed', className)}
    // Select the old code, so that a pasted or suggested code replaces it.
    onPasteCapture={({ currentTarget }) => currentTarget.select()}
    onBeforeInput={({ data, currentTarget }) => data.length > 1 && currentTarget.select()}
    pasteTransformer={(text) => text.replace(/\D/g, '')}
    {...props}
  />
);
InputOTP.displayName = 'InputOTP';

/** Codes are written from left to right in every language. */
export const InputOTPGroup = ({ className, ...props }: ComponentProps<'div'>) => (
  <div dir="ltr" className={mergeClassNames('flex items-center', className)} {...props} />
);
InputOTPGroup.displayName = 'InputOTPGroup';

/**
 * Slots of a group must be siblings, because the first and last one get the round corners. Left
 * and right are fixed here, which fits the fixed direction of `InputOTPGroup`.
 */
export function InputOTPSlot({ index, className, ...props }: ComponentProps<'div'> & { index: number }) {
  // `index` counts from 0 and must be below the `maxLength` of the field, or there is no slot to
  // read.
  const { char, hasFakeCaret, isActive } = useContext(OTPInputContext).slots[index]!;
  return (
    <div
      className={mergeClassNames(
        'relative flex size-10 items-center justify-center border-y border-r border-input bg-background text-base font-semibold transition-colors first:rounded-l-md first:border-l last:rounded-r-md',
        isActive && 'z-10 ring-2 ring-ring',
        className,
      )}
      {...props}
    >
      {char}
      {hasFakeCaret && (
        <div className="pointer-events-none absolute inset-0 flex items-center justify-center">
          <div className="otp-caret h-4 w-px bg-foreground" />
        </div>
      )}
    </div>
  );
}
InputOTPSlot.displayName = 'InputOTPSlot';

/**
 * The dot is hidden from screen readers, which get the separator role instead.
 */
export const InputOTPSeparator = (props: ComponentProps<'div'>) => (
  <div role="separator" {...props}>
    <Dot aria-hidden />
  </div>
);
InputOTPSeparator.displayName = 'InputOTPSeparator';
