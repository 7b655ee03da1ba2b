import { isNative } from './native';

const load = () => import('@capacitor/device');

/** The language that the device is set to, "de-AT" for instance. */
export const deviceLanguage = async () =>
  isNative ? (await (await load()).Device.getLanguageTag()).value : navigator.language;

/** What the player copies for the support. */
export const deviceInfo = async () =>
  isNative
    ? { ...(await (await load()).Device.getInfo()) }
    : { platform: 'web', userAgent: navigator.userAgent };
