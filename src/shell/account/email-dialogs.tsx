import { type ReactNode } from 'react';
import { useForm } from 'react-hook-form';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { Form } from '@/kit/form';
import { openDialog } from '@/kit/open-dialog';
import { AccountApi } from './account-api';
import { emailRule } from './field-rules';
import { FormTextField } from './form-text-field';
import { CodeFields, useCodeSender } from './verify-code';

const Frame = ({ title, children }: { title: string; children: ReactNode }) => (
  <Dialog>
    <DialogContent>
      <DialogHeader>
        <DialogTitle>{title}</DialogTitle>
      </DialogHeader>
      {children}
    </DialogContent>
  </Dialog>
);

function ChangeEmailDialog({ dismiss }: { dismiss: Dismiss }) {
  const { auth, settings } = useTranslation().t.ui;
  const title = settings.account.link.changeEmail;
  const form = useForm({ defaultValues: { email: '', code: '' } });
  const sender = useCodeSender(() => AccountApi.changeEmailSendCode(form.getValues('email')));
  const submit = async ({ email, code }: Record<'email' | 'code', string>) => {
    if (await AccountApi.changeEmail(email, code)) dismiss();
  };
  return (
    <Frame title={title}>
      <Form {...form}>
        <form noValidate className="flex flex-col gap-4" onSubmit={form.handleSubmit(submit)}>
          <FormTextField
            name="email"
            rule={emailRule}
            type="email"
            placeholder={auth.email.label}
            autoComplete="email"
            data-testid="change-email-address"
          />
          <CodeFields form={form} sender={sender} addressField="email" testId="change-email" />
          <AsyncButton type="submit" data-testid="change-email-submit" loading={form.formState.isSubmitting}>
            {title}
          </AsyncButton>
        </form>
      </Form>
    </Frame>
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
    <Frame title={link.verify}>
      <DialogDescription>{link.verifyTip}</DialogDescription>
      <p className="text-sm break-all">{email}</p>
      <Form {...form}>
        <form noValidate className="mt-4 flex flex-col gap-4" onSubmit={form.handleSubmit(submit)}>
          <CodeFields form={form} sender={sender} testId="verify-email" />
          <AsyncButton type="submit" data-testid="verify-email-submit" loading={form.formState.isSubmitting}>
            {link.verify}
          </AsyncButton>
        </form>
      </Form>
    </Frame>
  );
}

export const openChangeEmailDrawer = () =>
  openDialog(({ dismiss }) => <ChangeEmailDialog dismiss={dismiss} />);

export const openVerifyEmailDrawer = (email: string, onVerified: () => unknown) =>
  openDialog(({ dismiss }) => <VerifyEmailDialog dismiss={dismiss} email={email} onVerified={onVerified} />);
