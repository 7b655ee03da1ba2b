import { isNative } from './native';

const load = () => import('@capacitor/device');

/** The language that the device is set to, "de-AT" for instance. */
export const deviceLanguage = async () =>
  isNative ? (await (await load()).Device.getLanguageTag()).value : navigator.language;

/** Stays the same while the application is installed; browsers tell none. */
export const deviceId = async () => (isNative ? (await (await load()).Device.getId()).identifier : null);

/** What the player copies for the support. */
export const deviceInfo = async () =>
  isNative
    ? { ...(await (await load()).Device.getInfo()) }
    : { platform: 'web', userAgent: navigator.userAgent };
