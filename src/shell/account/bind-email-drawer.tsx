import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import type { Dismiss } from '@/kit/dialog-manager';
import { DrawerContent, DrawerHeader, DrawerModal, DrawerScroll, DrawerTitle } from '@/kit/drawer';
import { Form } from '@/kit/form';
import { openDialog } from '@/kit/open-dialog';
import { AccountApi } from './account-api';
import { fetchDevEmailCode } from './dev-email-code';
import { emailRule } from './field-rules';
import { FormTextField } from './form-text-field';
import { CodeFields, useCodeSender } from './verify-code';

type Bound = () => unknown;

function BindEmailDrawer({ dismiss, onBound }: { dismiss: Dismiss; onBound: Bound }) {
  const { auth, settings } = useTranslation().t.ui;
  const title = settings.account.link.email;
  const form = useForm({ defaultValues: { email: '', code: '' } });
  const [codeEmail, setCodeEmail] = useState<string | null>(null);
  const sender = useCodeSender(async () => {
    const email = form.getValues('email');
    const sent = await AccountApi.bindEmailSendCode(email);
    if (!sent) return null;
    setCodeEmail(email);
    const code = sent.devCode ?? (await fetchDevEmailCode('bind', email));
    if (code) form.setValue('code', code, { shouldDirty: true, shouldValidate: true });
    return sent.resendAt;
  });

  // A code belongs to the address that it was sent to.
  const forgetCode = () => {
    if (codeEmail === null || form.getValues('email') === codeEmail) return;
    setCodeEmail(null);
    sender.reset();
    form.setValue('code', '');
  };
  const submit = async ({ email, code }: { email: string; code: string }) => {
    if (!(await AccountApi.bindEmail(email, code))) return;
    dismiss();
    await onBound();
  };
  return (
    <DrawerModal dismiss={dismiss}>
      <DrawerContent data-testid="bind-email-drawer">
        <DrawerHeader>
          <DrawerTitle>{title}</DrawerTitle>
        </DrawerHeader>
        <DrawerScroll className="pb-2">
          <Form {...form}>
            <form
              noValidate
              className="flex flex-col gap-4"
              onInput={forgetCode}
              onSubmit={form.handleSubmit(submit)}
            >
              <FormTextField
                name="email"
                rule={emailRule}
                type="email"
                placeholder={auth.email.label}
                autoComplete="email"
                data-testid="bind-email-address"
              />
              <CodeFields form={form} sender={sender} addressField="email" testId="bind-email" />
              <AsyncButton
                type="submit"
                data-testid="bind-email-submit"
                disabled={codeEmail === null}
                loading={form.formState.isSubmitting}
              >
                {title}
              </AsyncButton>
            </form>
          </Form>
        </DrawerScroll>
      </DrawerContent>
    </DrawerModal>
  );
}

export const openBindEmailDrawer = (onBound: Bound) =>
  openDialog(({ dismiss }) => <BindEmailDrawer dismiss={dismiss} onBound={onBound} />);
