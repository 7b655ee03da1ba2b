/*
 * Shows the account tab of the settings: a warning for guests, the panel for linking accounts, a
 * card for each identity that is not a guest, password actions and the session buttons. Everything
 * conditional is derived from the records in `identityStore`, and `observer` renders the tab again
 * when they change.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { attentionKeys } from '@/attention/attention-keys';
import { attentionService } from '@/attention/attention-service';
import { useTranslation } from '@/i18n-shared';
import { Callout } from '@/kit/callout';
import { Separator } from '@/kit/separator';
import { PageContent } from '@/page';
import { WaitForStores } from '@/page/content-placeholder';
import { AuthProvider } from '@/proto-enums';
import { AccountBindPanel } from './account-bind-panel';
import { AccountIdentityCard, PasswordActionsRow } from './account-identity-card';
import { hasProvider, isGuestOnly } from './identities';
import { identityStore } from './identity-store';
import { SessionActions } from './session-actions';

/**
 * Defined outside the component, so `WaitForStores` gets the same array in each render.
 */
const STORES = [identityStore];

export const SettingsAccountTab = observer(function SettingsAccountTab() {
  const { account } = useTranslation().t.ui.settings;
  const { records } = identityStore;
  // The empty dependency list ties this to opening the tab, not to later renders.
  useEffect(() => attentionService.ignore(attentionKeys.accountBindReward), []);

  // Guest records get no card. For a user with only a guest record the list is empty, and its
  // separator is left out, too.
  const shown = records.filter(({ provider }) => provider !== AuthProvider.guest);
  // One record with the value 1 is enough. The separate password row appears only if there is no
  // e-mail identity as well.
  const hasPassword = records.some(({ password }) => password === 1);
  return (
    <PageContent data-perf-ready="settings-account" columnClassName="flex flex-col gap-5">
      {isGuestOnly(records) && <Callout data-testid="guest-account-warning">{account.guestWarning}</Callout>}
      <WaitForStores stores={STORES}>
        <AccountBindPanel />
      </WaitForStores>
      {shown.length > 0 && <Separator />}
      {shown.map((identity) => (
        <AccountIdentityCard key={identity.id} identity={identity} />
      ))}
      {hasPassword && !hasProvider(records, AuthProvider.email) && <PasswordActionsRow />}
      <Separator />
      <SessionActions />
    </PageContent>
  );
});
