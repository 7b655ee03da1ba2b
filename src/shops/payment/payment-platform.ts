/*
 * Decides from the platform and the environment whether and through which provider players can
 * pay.
 */
import { EnvConfig } from '@/core/env-config';
import { platformName } from '@/platform/native';
import { PaymentProvider } from '@/proto-enums';

export const supportsPayment = () => platformName === 'android' || platformName === 'ios';

export const isDevPaymentEnvironment = () => EnvConfig.isDev() || EnvConfig.isLocal();

/**
 * Check `supportsPayment` first: in a browser this throws instead of returning null.
 */
export function getProvider() {
  if (!supportsPayment()) throw new Error('Payment is not supported on this platform');
  return platformName === 'ios' ? PaymentProvider.apple : PaymentProvider.google;
}
