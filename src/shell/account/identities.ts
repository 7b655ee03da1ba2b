import { AuthProvider } from '@/proto-enums';

/** A method to sign in to an account. */
interface Identity {
  readonly provider: AuthProvider;
  readonly verified: boolean;
}
type Identities = readonly Identity[];

const BINDABLE_PROVIDERS = [AuthProvider.email, AuthProvider.google, AuthProvider.apple] as const;

const isBindable = (provider: AuthProvider) =>
  (BINDABLE_PROVIDERS as readonly AuthProvider[]).includes(provider);

export const hasProvider = (list: Identities, provider: AuthProvider) =>
  list.some((identity) => identity.provider === provider);

export const isGuestOnly = (list: Identities) =>
  list.length > 0 && list.every(({ provider }) => provider === AuthProvider.guest);
/** Whether to warn the user: guests lose their account if they lose their device. */
export const isUnboundGuest = isGuestOnly;

const countBoundProviders = (list: Identities) => list.filter(({ provider }) => isBindable(provider)).length;

export const unboundProviders = (list: Identities) =>
  BINDABLE_PROVIDERS.filter((provider) => !hasProvider(list, provider));

export const hasUnverifiedEmail = (list: Identities) =>
  list.some(({ provider, verified }) => provider === AuthProvider.email && !verified);

/** The last linked sign-in method can't be removed. */
export const canUnbindProvider = (list: Identities, provider: AuthProvider) =>
  isBindable(provider) && hasProvider(list, provider) && countBoundProviders(list) > 1;
