/*
 * Shows the sign-in screen with social, username-and-password and guest sign-in above a checkbox
 * for the terms. One `disabled` flag, derived from the checkbox and the update manager, gates the
 * four sign-in buttons together. The drawer with the username and password form is loaded on
 * demand: the pointer entering its button starts the import, and the click awaits it, stores the
 * component in state and opens it.
 */
import { observer } from 'mobx-react-lite';
import { Suspense, lazy, useState } from 'react';
import { EnvConfig } from '@/core/env-config';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Checkbox } from '@/kit/checkbox';
import { GAME_NAME, PageTitle } from '@/page/page-title';
import { useWasIdle } from '@/page/use-was-idle';
import { AppQuickSettingsBar } from '../../settings/app-quick-settings-bar';
import { updateManager } from '../../update/update-manager';
import { AuthBackgroundFrame, AuthPanel } from './auth-frame';
import { AppleSignInButton, GoogleSignInButton, GuestSignInButton } from './sign-in-buttons';
import type { UserAuthDrawer } from './user-auth-drawer';

/**
 * The pointer-enter handler and the click both call this. A finished import is cached by the
 * module loader, so the click reuses what the earlier call fetched.
 */
const loadDrawer = () => import('./user-auth-drawer');
/**
 * `lazy` expects a default export, so the named export is wrapped in one. The import starts at the
 * first render, which happens only if `EnvConfig.isLocal()` is true.
 */
const DevServerSelect = lazy(async () => ({
  default: (await import('./dev-server-select')).DevServerSelect,
}));

interface TermsAgreeCheckboxProps {
  agree: boolean;
  setAgree(agree: boolean): void;
}

function TermsAgreeCheckbox({ agree, setAgree }: TermsAgreeCheckboxProps) {
  const { login } = useTranslation().t.ui.auth;
  return (
    <div className="flex items-center justify-center gap-2 text-xs text-parchment low:col-span-2 text-outline">
      <Checkbox id="terms-agree" checked={agree} onCheckedChange={(checked) => setAgree(checked === true)} />
      <label htmlFor="terms-agree">{login.agree}</label>
      <a
        href={EnvConfig.termsUrl}
        target="_blank"
        rel="noreferrer"
        data-testid="auth-terms-link"
        className="relative underline underline-offset-2 before:absolute before:-inset-3"
      >
        {login.terms}
      </a>
    </div>
  );
}

export const LoginPage = observer(function LoginPage() {
  const { login } = useTranslation().t.ui.auth;
  const [agree, setAgree] = useState(true);
  const browserWasIdle = useWasIdle();
  const [Drawer, setDrawer] = useState<typeof UserAuthDrawer>();
  const [open, setOpen] = useState(false);
  const disabled = !agree || updateManager.blocksAuth;
  // If the import fails, neither state changes and the drawer stays closed. Once loaded, the
  // component stays in state, and closing the drawer only sets `open` to false.
  const openDrawer = async () => {
    const { UserAuthDrawer: loaded } = await loadDrawer();
    // React calls a function passed to a state setter as an updater. The extra arrow function
    // makes it store the component instead of calling it.
    setDrawer(() => loaded);
    setOpen(true);
  };
  return (
    <>
      <AuthBackgroundFrame>
        <PageTitle className="wordmark mt-[6vh] text-center">{GAME_NAME}</PageTitle>
        <div className="min-h-6 flex-1" />
        <AuthPanel className="low:grid low:max-w-150 low:grid-cols-2">
          {EnvConfig.isLocal() && (
            <Suspense>
              <DevServerSelect />
            </Suspense>
          )}
          <AppleSignInButton disabled={disabled} />
          <GoogleSignInButton disabled={disabled} />
          <AsyncButton
            data-testid="user-login-open"
            disabled={disabled}
            className="h-11 w-full disabled:pointer-events-none disabled:opacity-70"
            onPointerEnter={() => void loadDrawer().catch(() => {})}
            onClick={openDrawer}
          >
            {login.user}
          </AsyncButton>
          <GuestSignInButton disabled={disabled} />
          <TermsAgreeCheckbox agree={agree} setAgree={setAgree} />
        </AuthPanel>
      </AuthBackgroundFrame>
      {browserWasIdle && <AppQuickSettingsBar />}
      {Drawer && <Drawer open={open} onOpenChange={setOpen} />}
    </>
  );
});
