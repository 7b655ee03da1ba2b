import { useForm } from 'react-hook-form';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import type { Dismiss } from '@/kit/dialog-manager';
import { DrawerContent, DrawerHeader, DrawerModal, DrawerScroll, DrawerTitle } from '@/kit/drawer';
import { Form } from '@/kit/form';
import { openDialog } from '@/kit/open-dialog';
import { AccountApi } from './account-api';
import { usernameRule } from './field-rules';
import { FormTextField } from './form-text-field';
import { NewPasswordFields } from './new-password-fields';

type Created = () => unknown;

function CreateAccountDrawer({ dismiss, onCreated }: { dismiss: Dismiss; onCreated: Created }) {
  const { auth, settings, verifyCode } = useTranslation().t.ui;
  const title = settings.account.createAccount;
  const form = useForm({ defaultValues: { username: '', password: '', confirmPassword: '' } });
  const submit = async ({ username, password }: Record<'username' | 'password', string>) => {
    if (!(await AccountApi.createUsername(username, password))) return;
    dismiss();
    await onCreated();
  };
  return (
    <DrawerModal dismiss={dismiss}>
      <DrawerContent data-testid="create-account-drawer">
        <DrawerHeader>
          <DrawerTitle>{title}</DrawerTitle>
        </DrawerHeader>
        <DrawerScroll className="pb-2">
          <Form {...form}>
            <form noValidate className="flex flex-col gap-4" onSubmit={form.handleSubmit(submit)}>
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
              <AsyncButton
                type="submit"
                data-testid="create-account-submit"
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

export const openCreateAccountDrawer = (onCreated: Created) =>
  openDialog(({ dismiss }) => <CreateAccountDrawer dismiss={dismiss} onCreated={onCreated} />);
