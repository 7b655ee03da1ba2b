/*
 * Lets the user set a new password after confirming with the current one or with a code sent by
 * e-mail. `ChangePasswordDialog` owns the form and the code sender and passes them to whichever of
 * the two forms is selected, so both work on the same values. Each form sends its own request
 * through `AccountApi`, and on success both end in `finish`. Without an e-mail address there are
 * no tabs, and only the form for the current password is available.
 */
import { useState } from 'react';
import { type UseFormReturn, useForm } from 'react-hook-form';
import { eventBus } from '@/core/event-bus';
import { useTranslation } from '@/i18n-shared';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { Tabs, TabsList, TabsTrigger } from '@/kit/tabs';
import { ErrorCode } from '@/proto-enums';
import { AccountApi } from './account-api';
import { AccountForm, SubmitButton } from './account-form';
import { passwordRule } from './field-rules';
import { FormDialog } from './form-frames';
import { FormTextField } from './form-text-field';
import { NewPasswordFields } from './new-password-fields';
import { CodeFields, type CodeSender, useCodeSender } from './verify-code';

/**
 * A hook, since it reads the translation, so it must be called during render like any other hook.
 */
function useNewPasswordTexts() {
  const { settings, verifyCode } = useTranslation().t.ui;
  return { password: settings.account.password.new, confirm: verifyCode.confirmPassword };
}
/**
 * Both forms use the same ids for the new password, because only one of them is mounted at a time.
 */
const TEST_IDS = { password: 'change-password-new', confirm: 'change-password-confirm' };

/**
 * The dialog is closed first, so it is already dismissed when listeners receive the event.
 */
const finish = (dismiss: Dismiss) => {
  dismiss();
  // Success is announced on the same event as errors, with the code `OK`.
  return eventBus.emit('error', ErrorCode.OK);
};

/**
 * Holds the fields of both forms, since they share one form object. `FormProps` also derives the
 * type of the values from it, so a new field has to be added here.
 */
const EMPTY = { current: '', code: '', password: '', confirmPassword: '' };

interface FormProps {
  dismiss: Dismiss;
  form: UseFormReturn<typeof EMPTY>;
}

function CurrentPasswordForm({ dismiss, form }: FormProps) {
  const { verifyCode, word } = useTranslation().t.ui;
  const texts = useNewPasswordTexts();
  // Takes only the two values that the request needs. `confirmPassword` is there for validation
  // and is never sent.
  const submit = async ({ current, password }: Record<'current' | 'password', string>) => {
    // If the request fails, nothing is dismissed and the entered values remain for another
    // attempt.
    if (await AccountApi.changePassword(current, password)) await finish(dismiss);
  };
  return (
    <AccountForm form={form} onSubmit={submit}>
      <FormTextField
        name="current"
        rule={passwordRule}
        type="password"
        autoComplete="off"
        label={verifyCode.currentPassword.label}
        placeholder={verifyCode.currentPassword.placeholder}
        data-testid="change-password-current"
      />
      <NewPasswordFields showLabels texts={texts} testIds={TEST_IDS} />
      <SubmitButton data-testid="change-password-submit-current">{word.save}</SubmitButton>
    </AccountForm>
  );
}

/**
 * `email` is required here, although the dialog itself can do without it: the parent renders this
 * form only if there is an address.
 */
interface EmailCodeFormProps extends FormProps {
  email: string;
  sender: CodeSender;
}

/**
 * The address is only displayed. Neither the request for the code nor the one for the new password
 * contains it.
 */
function EmailCodeForm({ dismiss, email, form, sender }: EmailCodeFormProps) {
  const { settings, word } = useTranslation().t.ui;
  const texts = useNewPasswordTexts();
  const submit = async ({ code, password }: Record<'code' | 'password', string>) => {
    if (await AccountApi.changePasswordByEmail(code, password)) await finish(dismiss);
  };
  return (
    <AccountForm form={form} onSubmit={submit}>
      <div className="text-sm">
        <p className="text-muted-foreground">{settings.account.password.emailTip}</p>
        <p className="break-all">{email}</p>
      </div>
      <CodeFields form={form} sender={sender} testId="change-password" />
      <NewPasswordFields showLabels texts={texts} testIds={TEST_IDS} />
      <SubmitButton data-testid="change-password-submit-email">{word.save}</SubmitButton>
    </AccountForm>
  );
}

function ChangePasswordDialog({ dismiss, email }: { dismiss: Dismiss; email?: string }) {
  const { password } = useTranslation().t.ui.settings.account;
  // The dialog opens with the current password, even if the user has an e-mail address.
  const [method, setMethod] = useState('current');
  // Created outside the forms, so that the input stays and the countdown continues while the user switches between them.
  const form = useForm({ defaultValues: EMPTY });
  // The method can be passed without a wrapper, because it takes no arguments and doesn't use
  // `this`. It resolves to the time for the next code, or to null if none was sent.
  const sender = useCodeSender(AccountApi.changePasswordSendCode);
  const selectMethod = (next: string) => {
    // Removes the errors of the last attempt. Otherwise, the new fields would show errors while the user is typing.
    form.reset(undefined, { keepValues: true });
    // Follows the reset, so that the form shown next starts without old errors but with the new
    // password already typed.
    setMethod(next);
  };
  // `resendAt` lives in the sender, so the dialog still knows about a sent code after the user
  // switches back to the current password.
  return (
    <FormDialog title={password.change} isCodeSent={sender.resendAt !== null}>
      {email && (
        <Tabs value={method} onValueChange={selectMethod}>
          <TabsList className="h-auto w-full">
            <TabsTrigger
              value="current"
              className="flex-1 whitespace-normal"
              data-testid="change-password-tab-current"
            >
              {password.byCurrent}
            </TabsTrigger>
            <TabsTrigger
              value="email"
              className="flex-1 whitespace-normal"
              data-testid="change-password-tab-email"
            >
              {password.byEmail}
            </TabsTrigger>
          </TabsList>
        </Tabs>
      )}
      {email && method === 'email' ? (
        <EmailCodeForm dismiss={dismiss} email={email} form={form} sender={sender} />
      ) : (
        <CurrentPasswordForm dismiss={dismiss} form={form} />
      )}
    </FormDialog>
  );
}

/** Users confirm with their current password. If they have an `email`, they can use a code sent to it instead. */
export const openChangePasswordDrawer = (email?: string) =>
  openDialog(({ dismiss }) => <ChangePasswordDialog dismiss={dismiss} email={email} />);
