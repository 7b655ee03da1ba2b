/*
 * Provides the Apple, Google and guest buttons. The two social buttons share `ProviderButton`,
 * which asks its service to prepare once the browser has been idle and later starts signing in or
 * linking when pressed. The exported wrappers pair each provider with its service and render
 * nothing where that provider is not offered.
 */
import { LoaderCircle } from 'lucide-react';
import { type ComponentProps, useEffect, useState } from 'react';
import { resolve } from '@/core/container';
import { EnvConfig } from '@/core/env-config';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { mergeClassNames } from '@/kit/class-names';
import { useWasIdle } from '@/page/use-was-idle';
import { platformName } from '@/platform/native';
import { GuestAuth } from './guest-auth';
import { AppleSignIn, GoogleSignIn } from './social-auth';

/**
 * `onClick` is left out because the button supplies its own handler. `mode` chooses between
 * signing in and linking the provider to the current account.
 */
interface SocialButtonProps extends Omit<ComponentProps<'button'>, 'onClick'> {
  mode?: 'login' | 'bind';
}

/** Apple and Google require these colors. */
const LOOKS = {
  apple: ['border-black bg-white text-black', ''],
  google: ['border-[#3b78e0] bg-[#1a73e8] text-white', 'rounded-sm bg-white p-1'],
};

/**
 * `provider` selects the colors, the icon file and the label, while `service` does the work. The
 * types do not tie the two together, so callers must pass a matching pair.
 */
interface ProviderButtonProps extends SocialButtonProps {
  provider: keyof typeof LOOKS;
  service: AppleSignIn | GoogleSignIn;
}

function ProviderButton({
  provider,
  service,
  mode = 'login',
  disabled,
  className,
  ...props
}: ProviderButtonProps) {
  const { auth, settings } = useTranslation().t.ui;
  const [busy, setBusy] = useState(false);
  const [look, iconLook] = LOOKS[provider];
  const browserWasIdle = useWasIdle();
  // Preparing waits for idle time, so that it does not compete with the page's own loading, yet
  // usually finishes before the tap.
  useEffect(() => {
    if (browserWasIdle) service.prepare();
  }, [browserWasIdle, service]);

  // `busy` disables the button during the attempt, so a second press cannot start another one. The
  // `finally` block releases it even if the service throws.
  const press = async () => {
    setBusy(true);
    try {
      await (mode === 'login' ? service.auth() : service.bind());
    } finally {
      setBusy(false);
    }
  };
  // `props` is spread last, so attributes from the caller win over those set here. `disabled` and
  // `className` are taken out beforehand, because they must be combined with the busy state and
  // the provider's look, not replace them.
  return (
    <button
      type="button"
      disabled={disabled || busy}
      aria-busy={busy || undefined}
      className={mergeClassNames(
        'flex h-11 w-full items-center justify-center gap-2.5 rounded-lg border px-4 text-sm font-semibold shadow-[0_2px_6px_rgb(0_0_0/55%)] transition active:scale-98 disabled:pointer-events-none disabled:opacity-55',
        look,
        className,
      )}
      onClick={press}
      {...props}
    >
      <img alt="" src={`/assets/icon/${provider}.svg`} className={mergeClassNames('size-5.5', iconLook)} />
      {mode === 'login' ? auth.login[provider] : settings.account.link[provider]}
      {busy && <LoaderCircle aria-hidden className="size-4 animate-spin" />}
    </button>
  );
}

/**
 * Offered on platforms other than Android, and only if social sign-in is enabled.
 */
export const AppleSignInButton = (props: SocialButtonProps) =>
  EnvConfig.isSocialAuthEnabled && platformName !== 'android' ? (
    <ProviderButton provider="apple" service={resolve(AppleSignIn)} {...props} />
  ) : null;

export const GoogleSignInButton = (props: SocialButtonProps) =>
  EnvConfig.isSocialAuthEnabled ? (
    <ProviderButton provider="google" service={resolve(GoogleSignIn)} {...props} />
  ) : null;

export const GuestSignInButton = ({
  className,
  ...props
}: Omit<ComponentProps<typeof AsyncButton>, 'onClick'>) => (
  <AsyncButton
    data-testid="guest-login"
    variant="outline"
    className={mergeClassNames('h-11 w-full', className)}
    onClick={() => resolve(GuestAuth).auth()}
    {...props}
  >
    {useTranslation().t.ui.auth.login.guest}
  </AsyncButton>
);
