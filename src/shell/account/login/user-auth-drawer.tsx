/*
 * Shows a drawer in which the user signs in with an account and password or resets a forgotten
 * password. `UserAuthForms` owns both form states and the code sender, and shows one of the two
 * forms at a time, so values can be carried from one to the other. A successful sign-in closes the
 * drawer and then starts the session, while a successful reset leads back to the login form with
 * the e-mail address filled in. Typed input makes the drawer non-dismissible until it is closed by
 * code.
 */
import { useState } from 'react';
import { type UseFormReturn, useForm } from 'react-hook-form';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { isEmail } from '@/core/texts';
import { useTranslation } from '@/i18n-shared';
import { BackButtonPriority, useBackButtonClose } from '@/kit/back-button';
import { Button } from '@/kit/button';
import { Drawer, DrawerContent, DrawerHeader, DrawerScroll, DrawerTitle } from '@/kit/drawer';
import { emitNetError } from '@/net/http-client';
import type { NetError } from '@/net/net-error';
import { Session } from '@/net/session';
import { TokenStore } from '@/net/token-store';
import { ErrorCode } from '@/proto-enums';
import { AccountForm, EmailField, SubmitButton } from '../account-form';
import { passwordRule, usernameRule } from '../field-rules';
import { useHasInput } from '../form-frames';
import { FormTextField } from '../form-text-field';
import { NewPasswordFields } from '../new-password-fields';
import { PasswordResetApi } from '../password-reset-api';
import { CodeFields, type CodeSender, useCodeSender } from '../verify-code';

interface LoginValues {
  account: string;
  password: string;
}
interface ResetValues {
  email: string;
  code: string;
  password: string;
  confirmPassword: string;
}

const EMPTY_LOGIN: LoginValues = { account: '', password: '' };
/**
 * Also the base for the values after a successful reset, when only the e-mail address is kept.
 */
const EMPTY_RESET: ResetValues = { email: '', code: '', password: '', confirmPassword: '' };

/**
 * The form state comes from the parent, because each form component is unmounted when the user
 * switches to the other.
 */
interface FormProps<V extends object> {
  form: UseFormReturn<V>;
  /** Switches between the forms for sign-in and password reset. */
  onSwitch(): void;
}

/**
 * Gets the token first and starts the session only if that succeeded. Errors from the token
 * request go to `showError`, which places them at a field where it can.
 */
function LoginForm({ form, onSwitch, onDone }: FormProps<LoginValues> & { onDone(): void }) {
  const { t } = useTranslation();
  const { auth } = t.ui;
  const submit = async ({ account, password }: LoginValues) => {
    const showError = async (error: NetError) => {
      const isUnknownAccount = error.code === ErrorCode.BAD_CREDENTIAL;
      // `BAD_CREDENTIAL` is shown in two ways. If the entered account has the form of an e-mail
      // address, the password field gets the wrong-password message. For a plain name such as
      // "ann", the account field gets the server error's text. Codes other than these two go to
      // the general error handler.
      if (error.code === ErrorCode.USER_PASSWORD_NOT_MATCH || (isUnknownAccount && isEmail(account)))
        form.setError('password', { message: auth.password.wrong });
      else if (isUnknownAccount)
        form.setError('account', { message: t.enum.error[ErrorCode.BAD_CREDENTIAL] });
      else await emitNetError(error);
    };
    // A falsy result leaves the drawer open with the typed values, so the user can correct them.
    if (!(await resolve(TokenStore).auth(account, password, showError))) return;
    // Closes the drawer before the session login, so it does not stay open while that request
    // runs.
    onDone();
    await resolve(Session).login();
  };
  return (
    <AccountForm form={form} onSubmit={submit}>
      <p className="text-sm text-muted-foreground">{auth.login.userHint}</p>
      <FormTextField
        name="account"
        rule={usernameRule}
        placeholder={auth.account.label}
        autoComplete="username"
        data-testid="user-login-account"
      />
      <FormTextField
        name="password"
        rule={passwordRule}
        type="password"
        placeholder={auth.password.label}
        autoComplete="current-password"
        data-testid="user-login-password"
      />
      <SubmitButton data-testid="user-login-submit">{auth.login.label}</SubmitButton>
      <Button variant="link" data-testid="user-login-forgot-password" onClick={onSwitch}>
        {auth.forgotPassword}
      </Button>
    </AccountForm>
  );
}

interface ResetFormProps extends FormProps<ResetValues> {
  sender: CodeSender;
  onDone(email: string): void;
}

function ResetForm({ form, sender, onSwitch, onDone }: ResetFormProps) {
  const { auth, verifyCode } = useTranslation().t.ui;
  const submit = async ({ email, code, password }: ResetValues) => {
    // On failure the form stays as it is, and `PasswordResetApi` has already handed the error to
    // `emitNetError`.
    if (!(await PasswordResetApi.resetPassword(email, code, password))) return;
    await eventBus.emit('notifier', 'success', auth.resetPassword.success);
    // The address goes back to the parent, which uses it to fill in the login form.
    onDone(email);
  };
  return (
    <AccountForm form={form} onSubmit={submit}>
      <EmailField data-testid="reset-password-email" />
      <CodeFields form={form} sender={sender} addressField="email" testId="reset-password" />
      <NewPasswordFields
        autoComplete="new-password"
        texts={{ password: auth.password.label, confirm: verifyCode.confirmPassword }}
        testIds={{ password: 'reset-password-new', confirm: 'reset-password-confirm' }}
      />
      <SubmitButton data-testid="reset-password-submit">{auth.resetPassword.label}</SubmitButton>
      <Button variant="link" data-testid="reset-password-back-to-login" onClick={onSwitch}>
        {auth.backToLogin}
      </Button>
    </AccountForm>
  );
}

/** The forms for sign-in and password reset. They are mounted when the drawer opens, so their fields are empty. */
function UserAuthForms({ close }: { close(): void }) {
  const { auth } = useTranslation().t.ui;
  const [resetting, setResetting] = useState(false);
  // Both states live here and not in the form components, so what was typed in one form is still
  // there after a visit to the other.
  const login = useForm({ defaultValues: EMPTY_LOGIN });
  const reset = useForm({ defaultValues: EMPTY_RESET });
  // Created outside the forms, so that the countdown continues while the user switches between them.
  const sender = useCodeSender(() => PasswordResetApi.resetPasswordSendCode(reset.getValues('email')));

  const showResetForm = () => {
    // Takes the focus away before the login form is unmounted, which also closes an on-screen
    // keyboard.
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
    const account = login.getValues('account');
    // Only an e-mail address is carried over. A plain username would be invalid in that field, so
    // the reset form then keeps its own value.
    if (isEmail(account)) reset.setValue('email', account);
    setResetting(true);
  };
  const showLoginForm = () => {
    const email = reset.getValues('email');
    // An empty address must not erase the account name typed earlier.
    if (email) login.setValue('account', email);
    setResetting(false);
  };
  // Clears the old password, the used code and the new passwords, and keeps only the address in
  // both forms. Resetting the sender ends its countdown, so a code can be requested at once if the
  // user comes back to the reset form.
  const afterReset = (email: string) => {
    login.reset({ account: email, password: '' });
    reset.reset({ ...EMPTY_RESET, email });
    sender.reset();
    setResetting(false);
  };
  return (
    <>
      <DrawerHeader>
        <DrawerTitle>{resetting ? auth.resetPassword.label : auth.login.user}</DrawerTitle>
      </DrawerHeader>
      <DrawerScroll className="pb-2">
        {resetting ? (
          <ResetForm form={reset} sender={sender} onSwitch={showLoginForm} onDone={afterReset} />
        ) : (
          <LoginForm form={login} onSwitch={showResetForm} onDone={close} />
        )}
      </DrawerScroll>
    </>
  );
}

interface UserAuthDrawerProps {
  open: boolean;
  onOpenChange(open: boolean): void;
}

export function UserAuthDrawer({ open, onOpenChange }: UserAuthDrawerProps) {
  const { hasInput, onInput, resetHasInput } = useHasInput();
  // Ignores the argument that `Drawer` passes to `onOpenChange`, so every such change closes it.
  // Opening is up to the parent, through `open`.
  const close = () => {
    // Clears the input flag, so the drawer can be dismissed again the next time it opens.
    resetHasInput();
    onOpenChange(false);
  };
  // `enabled` depends only on `open`, so typed input does not switch the back button off as it
  // does dismissal.
  useBackButtonClose({ enabled: open, onClose: close, priority: BackButtonPriority.modal });
  return (
    <Drawer open={open} onOpenChange={close} dismissible={!hasInput} shouldScaleBackground={false}>
      <DrawerContent onInput={onInput}>
        <UserAuthForms close={close} />
      </DrawerContent>
    </Drawer>
  );
}
