import { isNative } from './native';

const load = () => import('@capacitor/device');

/** Older devices still report "in" for Indonesian and "tl" for Filipino. */
function toModernTag(tag: string) {
  try {
    return Intl.getCanonicalLocales(tag)[0] ?? '';
  } catch {
    return tag;
  }
}

export const browserLanguage = () =>
  typeof navigator === 'undefined' ? '' : toModernTag(navigator.language);

/** The language of the device, for example "de-AT". */
export const deviceLanguage = async () =>
  isNative ? toModernTag((await (await load()).Device.getLanguageTag()).value) : browserLanguage();

/**
 * Stays the same as long as the app is installed. Null in browsers, except for guests of earlier versions: these stored
 * the id that `@capacitor/device` had created, and the server knows the guests by it.
 */
export const deviceId = async () =>
  isNative ? (await (await load()).Device.getId()).identifier : localStorage.getItem('_capuid');

/** Device details for bug reports. */
export const deviceInfo = async (): Promise<Record<string, unknown>> =>
  isNative ? { ...(await (await load()).Device.getInfo()) } : { platform: 'web' };
