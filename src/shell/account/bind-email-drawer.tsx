/*
 * Lets the user link an e-mail address in two steps: request a code for the address, then submit
 * both. `codeEmail` remembers which address the current code belongs to and connects the steps:
 * the sender sets it, editing the address clears it, and the submit button is disabled without it.
 * The drawer closes only once the server has accepted the code.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { useTranslation } from '@/i18n-shared';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { AccountApi } from './account-api';
import { AccountForm, EmailField, SubmitButton } from './account-form';
import { fetchDevEmailCode } from './dev-email-code';
import { FormDrawer } from './form-frames';
import { CodeFields, useCodeSender } from './verify-code';

function BindEmailDrawer({ dismiss }: { dismiss: Dismiss }) {
  const title = useTranslation().t.ui.settings.account.link.email;
  const form = useForm({ defaultValues: { email: '', code: '' } });
  // Null until a code has been sent, and again as soon as the address differs from the one it was
  // sent to.
  const [codeEmail, setCodeEmail] = useState<string | null>(null);
  const sender = useCodeSender(async () => {
    const email = form.getValues('email');
    const sent = await AccountApi.bindEmailSendCode(email);
    // If the user has changed the address during the request, the code is useless.
    if (!sent || form.getValues('email') !== email) return null;
    setCodeEmail(email);
    // The second lookup only runs if the response had no `devCode`. If neither yields a code, the
    // field stays as it is for the user to fill in.
    const code = sent.devCode ?? (await fetchDevEmailCode('bind', email));
    if (code) form.setValue('code', code, { shouldDirty: true, shouldValidate: true });
    return sent.resendAt;
  });

  // A code is only valid for the address that it was sent to.
  const clearOutdatedCode = () => {
    // The change handler sits on the form, so typing the code triggers it too. Comparing the
    // addresses keeps that from erasing the code.
    if (codeEmail === null || form.getValues('email') === codeEmail) return;
    setCodeEmail(null);
    // Also ends the wait for the next code, so that one can be requested for the new address.
    // Typing the old address again doesn't bring the code back.
    sender.reset();
    form.setValue('code', '');
  };
  const submit = async ({ email, code }: { email: string; code: string }) => {
    // After a failure the drawer stays open with its values, so the user can correct the code and
    // try again.
    if (await AccountApi.bindEmail(email, code)) dismiss();
  };
  return (
    <FormDrawer data-testid="bind-email-drawer" dismiss={dismiss} title={title}>
      <AccountForm form={form} onSubmit={submit} onChange={clearOutdatedCode}>
        <EmailField data-testid="bind-email-address" />
        <CodeFields form={form} sender={sender} addressField="email" testId="bind-email" />
        <SubmitButton data-testid="bind-email-submit" disabled={codeEmail === null}>
          {title}
        </SubmitButton>
      </AccountForm>
    </FormDrawer>
  );
}

export const openBindEmailDrawer = () => openDialog(({ dismiss }) => <BindEmailDrawer dismiss={dismiss} />);
