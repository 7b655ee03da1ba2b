type PlatformName = 'web' | 'android' | 'ios';

interface NativeBridge {
  isNativePlatform(): boolean;
  getPlatform(): PlatformName;
}

/** Created by the native app before any script runs. */
const bridge = (globalThis as { Capacitor?: NativeBridge }).Capacitor;

export const isNative = bridge?.isNativePlatform() ?? false;

export const platformName: PlatformName = isNative ? bridge!.getPlatform() : 'web';
