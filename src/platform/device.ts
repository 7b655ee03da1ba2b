import { isNative } from './native';

const load = () => import('@capacitor/device');

/** The language that the device is set to, "de-AT" for instance. */
export const deviceLanguage = async () =>
  isNative ? (await (await load()).Device.getLanguageTag()).value : navigator.language;

/** Stays the same while the application is installed; browsers tell none. */
export const deviceId = async () => (isNative ? (await (await load()).Device.getId()).identifier : null);

/** What a report of a fault should name besides the browser. */
export const deviceInfo = async (): Promise<Record<string, unknown>> =>
  isNative ? { ...(await (await load()).Device.getInfo()) } : { platform: 'web' };
