import { isNative, platformName } from './native';
import { onPlugin } from './plugin-listener';

const SIDES = ['top', 'right', 'bottom', 'left'] as const;
type Insets = Record<(typeof SIDES)[number], number>;

/** Color of the system bars in the dark theme, and of Android's status bar in all themes. */
export const DARK_THEME_COLOR = '#1e1e1e';

function publishInsets(insets: Insets) {
  const { style } = document.documentElement;
  for (const side of SIDES) {
    style.setProperty(`--safe-area-inset-${side}`, `${insets[side]}px`);
  }
}

/** In the native app, keeps the CSS variables for notches and system bars up to date. */
export async function followSafeArea(): Promise<() => void> {
  if (!isNative) return () => {};
  const { SafeArea } = await import('capacitor-plugin-safe-area');
  publishInsets((await SafeArea.getSafeAreaInsets()).insets);
  return onPlugin(() => SafeArea.addListener('safeAreaChanged', ({ insets }) => publishInsets(insets)));
}

/** Shows the status bar in the game's colors. The system resets them while the app is in the background. */
export async function applyStatusBar() {
  if (!isNative) return;
  const { StatusBar, Style } = await import('@capacitor/status-bar');
  if (platformName === 'android') {
    const { SafeArea, StatusbarStyle } = await import('capacitor-plugin-safe-area');
    await SafeArea.unsetImmersiveNavigationBar({
      statusBarBg: DARK_THEME_COLOR,
      statusBarStyle: StatusbarStyle.Light,
    });
  }
  await StatusBar.setStyle({ style: Style.Dark });
  await StatusBar.show();
}

export async function hideNativeSplash() {
  if (isNative) await (await import('@capacitor/splash-screen')).SplashScreen.hide();
}

export async function keepAwake(on: boolean) {
  if (!isNative) return;
  const { KeepAwake } = await import('@capacitor-community/keep-awake');
  await (on ? KeepAwake.keepAwake() : KeepAwake.allowSleep());
}
