/*
 * Provides the input for a verification code and the button that requests one, along with the
 * state behind that button. `useCodeSender` keeps the time of the next allowed request and is
 * called by the owner of the form, which passes the result to `CodeFields`. That component checks
 * the address, calls `send`, and disables the button during the countdown.
 */
import { type ReactNode, useState } from 'react';
import type { FieldPath, FieldValues, UseFormReturn } from 'react-hook-form';
import { eventBus } from '@/core/event-bus';
import { ServerClock } from '@/core/server-clock';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { mergeClassNames } from '@/kit/class-names';
import { FormControl, FormField, FormItem, FormMessage } from '@/kit/form';
import { InputOTP, InputOTPGroup, InputOTPSlot } from '@/kit/input-otp';
import { useCountdown } from '@/kit/use-countdown';
import { codeRule } from './field-rules';

/**
 * Sets both the maximum input length and the number of slots, so the two always agree. `codeRule`
 * is defined elsewhere and must accept codes of this length.
 */
const LENGTH = 6;

interface VerifyCodeInputProps {
  className?: string;
  'data-testid'?: string;
  disabled?: boolean;
  onChange(value: string): void;
  value: string;
}

/**
 * The remaining props, such as value, change handler and test ID, go to the OTP input itself,
 * while `className` styles the item around it.
 */
const VerifyCodeInput = ({ className, ...props }: VerifyCodeInputProps) => (
  <FormItem className={className}>
    <FormControl>
      <InputOTP
        {...props}
        maxLength={LENGTH}
        inputMode="numeric"
        aria-label={useTranslation().t.ui.auth.resetPassword.code.label}
      >
        <InputOTPGroup>
          {Array.from({ length: LENGTH }, (_, index) => (
            <InputOTPSlot key={index} index={index} className="w-[clamp(1.75rem,8vw,2.25rem)]" />
          ))}
        </InputOTPGroup>
      </InputOTP>
    </FormControl>
    <FormMessage />
  </FormItem>
);

const VerifyCodeRow = ({
  className,
  code,
  sendCode,
}: Record<'code' | 'sendCode', ReactNode> & { className?: string }) => (
  <div className={mergeClassNames('flex items-start gap-2', className)}>
    {code}
    <div className="min-w-0 flex-1">{sendCode}</div>
  </div>
);

interface SendCodeButtonProps {
  className?: string;
  'data-testid'?: string;
  disabled?: boolean;
  onClick(): unknown;
  /** The time from which the next code can be requested, or null if no code was sent. */
  resendAt: number | null;
}

function SendCodeButton({ className, resendAt, ...props }: SendCodeButtonProps) {
  const { verifyCode } = useTranslation().t.ui;
  const [text, remaining] = useCountdown(resendAt);
  // A running countdown comes first: with `resendAt` 30 seconds ahead, the button shows the
  // remaining time. Once that has passed, `resendAt` is still set, so the label offers to resend.
  // With null, it offers to send the first code.
  const label = remaining > 0 ? text : resendAt ? verifyCode.resendCode : verifyCode.sendCode;
  return (
    <AsyncButton
      variant="outline"
      aria-label={label}
      className={mergeClassNames('w-full px-2', className)}
      {...props}
    >
      <span className="line-clamp-2 leading-tight text-wrap">{label}</span>
    </AsyncButton>
  );
}

/** Requests codes, which the server sends by e-mail. The next code can be requested at `resendAt`. */
export interface CodeSender {
  /**
   * In device time, already converted from the server's time, so it can be compared with the local
   * clock.
   */
  resendAt: number | null;
  /**
   * True while the countdown runs. `CodeFields` disables the send button during this time.
   */
  waiting: boolean;
  send(): Promise<void>;
  reset(): void;
}

/** `request` returns the server time from which the next code can be requested, or null if no code was sent. */
export function useCodeSender(request: () => Promise<number | null | undefined>): CodeSender {
  const { verifyCode } = useTranslation().t.ui;
  const [resendAt, setResendAt] = useState<number | null>(null);
  // Only the remaining time is needed here, for `waiting`. The visible text comes from the
  // button's own countdown on the same `resendAt`.
  const [, remaining] = useCountdown(resendAt);
  return {
    resendAt,
    waiting: remaining > 0,
    async send() {
      const next = await request();
      // Without a time no code was sent, so an earlier countdown stays as it was and no success
      // message appears.
      if (!next) return;
      // The server's clock and the device's clock can differ. Without the conversion, a device
      // running a minute behind would count down a minute too long.
      setResendAt(ServerClock.toDeviceTime(next));
      await eventBus.emit('notifier', 'success', verifyCode.code.sent);
    },
    // Ends the countdown and brings back the label for a first code. A code that was already sent
    // is not affected.
    reset: () => setResendAt(null),
  };
}

interface CodeFieldsProps<V extends FieldValues> {
  form: UseFormReturn<V>;
  sender: CodeSender;
  /** The form field with the e-mail address. Without this field, the code is sent to the account's address. */
  addressField?: FieldPath<V>;
  /** Prefix of the test ids: "…-code" and "…-send-code". */
  testId: string;
}

/**
 * The form must have a field named `code`, which is fixed here and not checked by the type
 * parameter.
 */
export function CodeFields<V extends FieldValues>({
  form,
  sender,
  addressField,
  testId,
}: CodeFieldsProps<V>) {
  // Watching the field renders this component again as the user types, so the button becomes
  // available once the address is no longer empty. Without `addressField` the result is undefined,
  // which counts as not missing.
  const isAddressMissing = addressField && !form.watch(addressField);
  const send = async () => {
    // Validates only the address and shows its error, leaving the other fields alone, since they
    // may still be empty at this point. Without `addressField` there is nothing to check, and the
    // request is sent directly.
    if (!addressField || (await form.trigger(addressField))) await sender.send();
  };
  return (
    <VerifyCodeRow
      code={
        <FormField<{ code: string }, 'code'>
          name="code"
          rules={{ validate: codeRule }}
          render={({ field: { value, onChange } }) => (
            <VerifyCodeInput data-testid={`${testId}-code`} value={value} onChange={onChange} />
          )}
        />
      }
      sendCode={
        <SendCodeButton
          data-testid={`${testId}-send-code`}
          disabled={Boolean(isAddressMissing) || sender.waiting}
          onClick={send}
          resendAt={sender.resendAt}
        />
      }
    />
  );
}
