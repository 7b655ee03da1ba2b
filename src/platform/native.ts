type PlatformName = 'web' | 'android' | 'ios';

interface NativeBridge {
  isNativePlatform(): boolean;
  getPlatform(): PlatformName;
}

/** Created by the native app before any script runs. */
const bridge = (globalThis as { Capacitor?: NativeBridge }).Capacitor;

/** Whether the client runs in the native app instead of a browser. */
export const isNative = bridge?.isNativePlatform() ?? false;

export const platformName: PlatformName = isNative ? bridge!.getPlatform() : 'web';
