import { isNative } from './native';

const load = () => import('@capacitor/device');

/** Older devices still write "in" for Indonesian and "tl" for Filipino. */
function currentTag(tag: string) {
  try {
    return Intl.getCanonicalLocales(tag)[0] ?? '';
  } catch {
    return tag;
  }
}

export const browserLanguage = () => (typeof navigator === 'undefined' ? '' : currentTag(navigator.language));

/** The language that the device is set to, "de-AT" for instance. */
export const deviceLanguage = async () =>
  isNative ? currentTag((await (await load()).Device.getLanguageTag()).value) : browserLanguage();

/** Stays the same while the application is installed; browsers tell none. */
export const deviceId = async () => (isNative ? (await (await load()).Device.getId()).identifier : null);

/** What a report of a fault should name besides the browser. */
export const deviceInfo = async (): Promise<Record<string, unknown>> =>
  isNative ? { ...(await (await load()).Device.getInfo()) } : { platform: 'web' };
