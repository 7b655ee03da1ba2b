/*
 * Shows a drawer where the user picks a user name and a password, and closes it once AccountApi
 * reports success. AccountForm gets the form object, and FormTextField finds it through
 * react-hook-form's context, so the fields must stay inside AccountForm.
 */
import { useForm } from 'react-hook-form';
import { useTranslation } from '@/i18n-shared';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { AccountApi } from './account-api';
import { AccountForm, SubmitButton } from './account-form';
import { usernameRule } from './field-rules';
import { FormDrawer } from './form-frames';
import { FormTextField } from './form-text-field';
import { NewPasswordFields } from './new-password-fields';

function CreateAccountDrawer({ dismiss }: { dismiss: Dismiss }) {
  const { auth, settings, verifyCode } = useTranslation().t.ui;
  const title = settings.account.createAccount;
  const form = useForm({ defaultValues: { username: '', password: '', confirmPassword: '' } });
  // The form also holds confirmPassword, which isn't sent: it's there to be compared with the
  // password.
  const submit = async ({ username, password }: Record<'username' | 'password', string>) => {
    // A falsy result leaves the drawer open with the input in place, so the user can correct it
    // and submit again.
    if (await AccountApi.createUsername(username, password)) dismiss();
  };
  return (
    <FormDrawer data-testid="create-account-drawer" dismiss={dismiss} title={title}>
      <AccountForm form={form} onSubmit={submit}>
        <FormTextField
          name="username"
          rule={usernameRule}
          placeholder={auth.account.label}
          autoComplete="username"
          data-testid="create-account-username"
        />
        <NewPasswordFields
          autoComplete="new-password"
          texts={{ password: auth.password.label, confirm: verifyCode.confirmPassword }}
          testIds={{ password: 'create-account-password', confirm: 'create-account-confirm-password' }}
        />
        <SubmitButton data-testid="create-account-submit">{title}</SubmitButton>
      </AccountForm>
    </FormDrawer>
  );
}

export const openCreateAccountDrawer = () =>
  openDialog(({ dismiss }) => <CreateAccountDrawer dismiss={dismiss} />);
