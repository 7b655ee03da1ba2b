import { Replay } from '@/core/replay';
import { isNative, platformName } from './native';

export type SocialProvider = 'apple' | 'google';

const clientIds = {
  apple: import.meta.env.VITE_APPLE_CLIENT_ID as string | undefined,
  google: import.meta.env.VITE_GOOGLE_CLIENT_ID as string | undefined,
  googleIos: import.meta.env.VITE_GOOGLE_IOS_CLIENT_ID as string | undefined,
};

/** iPhones don't need a client id for sign-in with Apple. */
export const canSignInWith = (provider: SocialProvider) =>
  Boolean(clientIds[provider]) || (provider === 'apple' && platformName === 'ios');

const plugin = new Replay<typeof import('@capgo/capacitor-social-login')>();

async function fetchPlugin() {
  const module = await import('@capgo/capacitor-social-login');
  // In browsers, the first call of a method loads the code that stores the client ids. If both providers made this call
  // at the same time, the plugin would forget one of their ids.
  if (!isNative) await module.SocialLogin.getPluginVersion();
  return module;
}

const load = () => plugin.resolve(fetchPlugin);
const redirectUrl = (provider: SocialProvider) => `${location.origin}/auth/callback?provider=${provider}`;

export async function prepareSocialSignIn(provider: SocialProvider) {
  if (!canSignInWith(provider)) throw new Error(`This build has no client id for ${provider}`);
  const { clearOAuthPopupMarker } = await import('@capgo/capacitor-social-login/dist/esm/oauth-popup-bridge');
  // After a canceled sign-in and a reload, the plugin mistakes a page with this marker or an opener for the sign-in window
  // and closes it.
  clearOAuthPopupMarker();
  window.opener = null;
  const { SocialLogin } = await load();
  if (provider === 'google') {
    await SocialLogin.initialize({
      google: {
        iOSClientId: clientIds.googleIos,
        webClientId: clientIds.google,
        mode: 'online',
        redirectUrl: redirectUrl(provider),
      },
    });
  } else {
    const apple =
      platformName === 'ios' ? {} : { clientId: clientIds.apple, redirectUrl: redirectUrl(provider) };
    await SocialLogin.initialize({ apple });
  }
}

/** Opens the provider's sign-in. Returns null if the provider doesn't return a token. */
export async function requestIdToken(provider: SocialProvider): Promise<string | null> {
  const { SocialLogin } = await load();
  const scopes = ['email'];
  const { result } =
    provider === 'google'
      ? await SocialLogin.login({ provider, options: { scopes, prompt: 'select_account' } })
      : await SocialLogin.login({ provider, options: { scopes } });
  return ('idToken' in result && result.idToken) || null;
}

/** Runs on the page to which the provider redirects. Sends the result to the window that opened the sign-in. */
export async function completeSocialSignIn(provider: SocialProvider) {
  const { SocialLogin } = await load();
  // The plugin sends the result when any of its methods is called. The return value isn't needed.
  await SocialLogin.isLoggedIn({ provider });
}
