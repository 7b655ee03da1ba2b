/*
 * Shows one linked sign-in method with the actions that its state allows. `AccountIdentityCard`
 * puts the e-mail and unlink buttons into one `actions` element and passes it to one of three
 * layouts: a plain row, a row with the button for changing the password, or the form for creating
 * one. The choice depends on this identity and on whether any identity in `identityStore` has a
 * password. The buttons open drawers or dialogs, and the card updates through the store once a
 * request has changed the identities.
 */
import { KeyRound } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n-shared';
import { Badge } from '@/kit/badge';
import { Button } from '@/kit/button';
import { PANEL_CLASS } from '@/kit/panel-styles';
import { AuthProvider } from '@/proto-enums';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { AccountApi } from './account-api';
import { openChangePasswordDrawer } from './change-password-dialog';
import { CreatePasswordForm } from './create-password-form';
import { openChangeEmailDrawer, openVerifyEmailDrawer } from './email-dialogs';
import { canUnbindProvider } from './identities';
import { type UserIdentity, identityStore } from './identity-store';

/**
 * The children can all render nothing, for example if the provider can't be unlinked.
 * `empty:hidden` then removes the row, so that it leaves no gap in the card.
 */
const ActionRow = ({ children }: { children: ReactNode }) => (
  <div className="flex flex-wrap items-center justify-end gap-2.5 empty:hidden">{children}</div>
);

/**
 * `email` is passed on to the drawer, which offers confirmation by code only if it is given.
 */
export const PasswordActionsRow = ({ actions, email }: { actions?: ReactNode; email?: string }) => (
  <ActionRow>
    {actions}
    <Button
      variant="outline"
      size="sm"
      data-testid="change-password-open"
      onClick={() => openChangePasswordDrawer(email)}
    >
      <KeyRound aria-hidden className="size-4" />
      {useTranslation().t.ui.settings.account.password.change}
    </Button>
  </ActionRow>
);

/**
 * An observer of its own, because it reads the complete list of identities to decide whether it
 * may appear.
 */
const UnbindProviderButton = observer(function UnbindProviderButton({
  identity: { provider },
}: {
  identity: UserIdentity;
}) {
  const { link } = useTranslation().t.ui.settings.account;
  // Linking a second account makes this button appear, and removing one can make it disappear
  // again.
  if (!canUnbindProvider(identityStore.records, provider)) return null;
  return (
    <Button
      variant="outline"
      size="sm"
      data-testid={`unbind-provider-${provider}`}
      onClick={() => openConfirmDialog(() => AccountApi.unbindProvider(provider), { text: link.unlinkTip })}
    >
      {link.unlink}
    </Button>
  );
});

/**
 * For an e-mail identity, `username` holds the address, so it is what the verify drawer receives.
 */
function EmailActions({ identity }: { identity: UserIdentity }) {
  const { link } = useTranslation().t.ui.settings.account;
  const { username, verified } = identity;
  return (
    <>
      {!verified && (
        <Button size="sm" data-testid="verify-email-open" onClick={() => openVerifyEmailDrawer(username)}>
          {link.verify}
        </Button>
      )}
      <Button variant="outline" size="sm" data-testid="change-email-open" onClick={openChangeEmailDrawer}>
        {link.changeEmail}
      </Button>
    </>
  );
}

/** Shows a sign-in method, with buttons to change it. */
export const AccountIdentityCard = observer(function AccountIdentityCard({
  identity,
}: {
  identity: UserIdentity;
}) {
  const { t } = useTranslation();
  const { password, provider, username, verified } = identity;
  const isEmail = provider === AuthProvider.email;
  // Checks all identities, not just this one: an e-mail card offers to change the password even if
  // the password is recorded on the username identity.
  const hasAnyPassword = identityStore.records.some((record) => record.password === 1);
  const actions = (
    <>
      {isEmail && <EmailActions identity={identity} />}
      <UnbindProviderButton identity={identity} />
    </>
  );

  // The fallback for other providers whose `password` isn't 0. With 1 or no value at all, they get
  // just the action buttons.
  let controls = <ActionRow>{actions}</ActionRow>;
  // The order matters for an e-mail identity: it gets the form for creating a password only if no
  // identity has one. If its own `password` is 0 but another record has 1, this branch wins and
  // the second is skipped.
  if (isEmail && hasAnyPassword) controls = <PasswordActionsRow actions={actions} email={username} />;
  else if (isEmail || password === 0) controls = <CreatePasswordForm identity={identity} actions={actions} />;

  return (
    <div data-testid="account-identity-card" className={`${PANEL_CLASS} flex flex-col gap-3 p-4`}>
      <div>
        <div className="flex items-center gap-2 text-xs text-muted-foreground">
          {t.enum.authProvider[provider]}
          {isEmail && !verified && (
            <Badge data-testid="email-unverified-badge" className="bg-amber-700 text-white">
              {t.ui.settings.account.link.unverified}
            </Badge>
          )}
        </div>
        <bdi className="text-lg font-bold break-all text-parchment">{username}</bdi>
      </div>
      {controls}
    </div>
  );
});
