/*
 * Two dialogs for the user's e-mail address: one replaces it, the other verifies the present one.
 * In both, useCodeSender requests a code, the user types it into CodeFields, and the submit
 * handler passes it to AccountApi. A truthy result closes the dialog; otherwise it stays open.
 */
import { useForm } from 'react-hook-form';
import { useTranslation } from '@/i18n-shared';
import { DialogDescription } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { AccountApi } from './account-api';
import { AccountForm, EmailField, SubmitButton } from './account-form';
import { FormDialog } from './form-frames';
import { CodeFields, useCodeSender } from './verify-code';

/**
 * The typed address already counts as input, so an outside tap doesn't close this dialog while the
 * user looks for the code, even without isCodeSent.
 */
function ChangeEmailDialog({ dismiss }: { dismiss: Dismiss }) {
  const title = useTranslation().t.ui.settings.account.link.changeEmail;
  const form = useForm({ defaultValues: { email: '', code: '' } });
  // Reads the address when a code is requested, not when the dialog renders, so the code goes to
  // what the field holds then.
  const sender = useCodeSender(() => AccountApi.changeEmailSendCode(form.getValues('email')));
  const submit = async ({ email, code }: Record<'email' | 'code', string>) => {
    if (await AccountApi.changeEmail(email, code)) dismiss();
  };
  return (
    <FormDialog title={title}>
      <AccountForm form={form} onSubmit={submit}>
        <EmailField data-testid="change-email-address" />
        <CodeFields form={form} sender={sender} addressField="email" testId="change-email" />
        <SubmitButton data-testid="change-email-submit">{title}</SubmitButton>
      </AccountForm>
    </FormDialog>
  );
}

function VerifyEmailDialog({ dismiss, email }: { dismiss: Dismiss; email: string }) {
  const { link } = useTranslation().t.ui.settings.account;
  const form = useForm({ defaultValues: { code: '' } });
  // Before a code is typed, this dialog holds no input, so a resendAt that isn't null is what
  // keeps it open on an outside tap.
  const sender = useCodeSender(AccountApi.verifyEmailSendCode);
  const submit = async ({ code }: { code: string }) => {
    if (await AccountApi.verifyEmail(code)) dismiss();
  };
  return (
    <FormDialog title={link.verify} isCodeSent={sender.resendAt !== null}>
      <DialogDescription>{link.verifyTip}</DialogDescription>
      <p className="text-sm break-all">{email}</p>
      <AccountForm form={form} onSubmit={submit} className="mt-4">
        <CodeFields form={form} sender={sender} testId="verify-email" />
        <SubmitButton data-testid="verify-email-submit">{link.verify}</SubmitButton>
      </AccountForm>
    </FormDialog>
  );
}

export const openChangeEmailDrawer = () =>
  openDialog(({ dismiss }) => <ChangeEmailDialog dismiss={dismiss} />);

export const openVerifyEmailDrawer = (email: string) =>
  openDialog(({ dismiss }) => <VerifyEmailDialog dismiss={dismiss} email={email} />);
