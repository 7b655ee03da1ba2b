export type PlatformName = 'web' | 'android' | 'ios';

interface NativeBridge {
  isNativePlatform(): boolean;
  getPlatform(): PlatformName;
}

/** Put there by the native shell before any script runs. */
const bridge = (globalThis as { Capacitor?: NativeBridge }).Capacitor;

/** False in a browser, where every door of this folder gives the browser's own answer. */
export const isNative = bridge?.isNativePlatform() ?? false;

export const platformName: PlatformName = isNative ? bridge!.getPlatform() : 'web';
