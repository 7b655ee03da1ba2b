import { useForm } from 'react-hook-form';
import { useTranslation } from '@/i18n-shared';
import { DialogDescription } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { AccountApi } from './account-api';
import { AccountForm, EmailField, SubmitButton } from './account-form';
import { FormDialog } from './form-frames';
import { CodeFields, useCodeSender } from './verify-code';

interface ChangeEmailProps {
  dismiss: Dismiss;
  onChanged(): unknown;
}

function ChangeEmailDialog({ dismiss, onChanged }: ChangeEmailProps) {
  const title = useTranslation().t.ui.settings.account.link.changeEmail;
  const form = useForm({ defaultValues: { email: '', code: '' } });
  const sender = useCodeSender(() => AccountApi.changeEmailSendCode(form.getValues('email')));
  const submit = async ({ email, code }: Record<'email' | 'code', string>) => {
    if (!(await AccountApi.changeEmail(email, code))) return;
    dismiss();
    await onChanged();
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

interface VerifyEmailProps {
  dismiss: Dismiss;
  email: string;
  onVerified(): unknown;
}

function VerifyEmailDialog({ dismiss, email, onVerified }: VerifyEmailProps) {
  const { link } = useTranslation().t.ui.settings.account;
  const form = useForm({ defaultValues: { code: '' } });
  const sender = useCodeSender(AccountApi.verifyEmailSendCode);
  const submit = async ({ code }: { code: string }) => {
    if (!(await AccountApi.verifyEmail(code))) return;
    dismiss();
    await onVerified();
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

export const openChangeEmailDrawer = (onChanged: () => unknown) =>
  openDialog(({ dismiss }) => <ChangeEmailDialog dismiss={dismiss} onChanged={onChanged} />);

export const openVerifyEmailDrawer = (email: string, onVerified: () => unknown) =>
  openDialog(({ dismiss }) => <VerifyEmailDialog dismiss={dismiss} email={email} onVerified={onVerified} />);
