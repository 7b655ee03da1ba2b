/*
 * Shows the reward for linking an account, followed by a button for each sign-in method that can
 * still be linked. The panel reads the identities from `identityStore` and the reward status from
 * `accountBindRewardStore`, and as an observer it renders again when they change. Linking a method
 * through one of the buttons updates the identities, which removes that button and can make the
 * reward claimable. The status is fetched whenever the connection is up, and claiming passes the
 * same store to `GiftService`.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { Callout } from '@/kit/callout';
import { ConnectionManager } from '@/net/connection-manager';
import { AuthProvider, ClaimStatus } from '@/proto-enums';
import { GiftService } from '@/quests/gift/gift-service';
import { accountBindRewardStore } from '@/quests/gift/gift-status-store';
import { SocialRewardConfig } from '@/quests/gift/social-reward-config';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCell } from '@/rules/ui/asset-cell';
import { ClaimButton } from '@/rules/ui/claim-button';
import { openBindEmailDrawer } from './bind-email-drawer';
import { openCreateAccountDrawer } from './create-account-drawer';
import { hasUnverifiedEmail, isGuestOnly, unboundProviders } from './identities';
import { identityStore } from './identity-store';
import { AppleSignInButton, GoogleSignInButton } from './login/sign-in-buttons';

/**
 * Destructured under short names, because they are compared with the unbound providers several
 * times below.
 */
const { email, apple, google } = AuthProvider;

/** Offers a reward for linking an e-mail address or another account. */
export const AccountBindPanel = observer(function AccountBindPanel() {
  const { settings, word } = useTranslation().t.ui;
  const { link, createAccount } = settings.account;
  // Read during render, so that the observer notices a change of the connection and the effect
  // below runs again.
  const { connected } = resolve(ConnectionManager);
  const { records } = identityStore;
  const { status } = accountBindRewardStore;
  // Runs on mount and whenever `connected` changes. While offline it does nothing, and each
  // reconnect fetches the status again, since it may have changed in the meantime.
  useEffect(() => {
    if (connected) void accountBindRewardStore.fetchData();
  }, [connected]);

  const unbound = unboundProviders(records);
  // Hidden only if there is nothing left to link and the reward is merely active. With everything
  // linked but the status claimable or claimed, the callout stays, so that the player can still
  // collect the reward or see the stamp. This return has to stay below the hooks, which must run
  // on every render.
  if (!unbound.length && status === ClaimStatus.active) return null;
  // `AssetList` turns the configured rewards into entries: `gain` is drawn as cells, and the whole
  // list goes to the claim button.
  const reward = new AssetList(resolve(SocialRewardConfig).cfg.accountBindRewards);
  // The stamp and the claim button exclude each other, because they depend on different values of
  // the same status. For any other status, only the cells are shown.
  const claimed = status === ClaimStatus.claimed;
  return (
    <>
      <Callout
        title={link.rewardTitle}
        aside={
          <div className="relative flex min-w-14 shrink-0 flex-col items-center gap-2">
            {reward.gain.map((asset) => (
              <AssetCell key={asset.type} asset={asset} name={false} />
            ))}
            {claimed && (
              <span
                data-testid="account-bind-reward-claimed"
                className="pointer-events-none absolute inset-0 m-auto h-fit w-fit -rotate-12 rounded border-2 border-green-500 bg-black/70 px-1.5 text-xs font-bold text-green-400"
              >
                {word.claimed}
              </span>
            )}
            {status === ClaimStatus.claimable && (
              <ClaimButton
                size="sm"
                className="ms-0"
                status={status}
                assets={reward}
                claim={() => GiftService.accountBindRewardClaim(accountBindRewardStore)}
              />
            )}
          </div>
        }
      >
        {hasUnverifiedEmail(records) ? link.rewardEmailVerifyTip : link.rewardDesc}
      </Callout>
      {unbound.length > 0 && (
        <div className="mx-auto flex w-full max-w-80 flex-col gap-3">
          {isGuestOnly(records) && (
            <Button className="h-11" data-testid="create-account-open" onClick={openCreateAccountDrawer}>
              {createAccount}
            </Button>
          )}
          {unbound.includes(email) && (
            <Button
              variant="outline"
              className="h-11"
              data-testid="bind-email-open"
              onClick={openBindEmailDrawer}
            >
              {link.email}
            </Button>
          )}
          {unbound.includes(apple) && <AppleSignInButton mode="bind" />}
          {unbound.includes(google) && <GoogleSignInButton mode="bind" />}
        </div>
      )}
    </>
  );
});
