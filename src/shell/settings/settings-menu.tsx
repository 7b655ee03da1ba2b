/*
 * Renders the settings dropdown: links to the tabs of the settings page, then reload and logout
 * actions. It is an observer, so the attention marks on the entries and on the default trigger
 * follow the stores. While mounted, it also gets part of the data behind those marks, once the
 * client is connected.
 */
import {
  CircleArrowUp,
  CircleUser,
  Crown,
  LogOut,
  RotateCw,
  Settings,
  ShieldUser,
  SlidersHorizontal,
} from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { type ReactElement, useEffect } from 'react';
import { AttentionDot } from '@/attention/attention-dots';
import { resolve } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { storesReady } from '@/core/store-tiers';
import { useTranslation } from '@/i18n-shared';
import { CircleButton } from '@/kit/circle-button';
import { ConnectionManager } from '@/net/connection-manager';
import { Session } from '@/net/session';
import { DropdownActionMenu } from '@/page/dropdown-action-menu';
import { useSyncStores } from '@/page/use-sync-stores';
import { vipStore } from '@/player/vip/vip-store';
import { accountBindRewardStore } from '@/quests/gift/gift-status-store';
import { identityStore, ignoreGuestBindForToday } from '../account/identity-store';
import { accountAttention, settingsAttention, updateAttention, vipAttention } from './settings-attention';

/**
 * The tab name must match a `tab` in the definitions of the settings page: `settingsHref('vip')`
 * gives the settings route followed by `?tab=vip`.
 */
const settingsHref = (tab: string) => `${ROUTES.TABS_SETTINGS}?tab=${tab}`;

/**
 * A custom `trigger` replaces the default button completely, including its attention dot, so such
 * a caller must show the combined mark itself if it needs one.
 */
export const SettingsMenu = observer(function SettingsMenu({
  trigger,
}: {
  trigger?: ReactElement<{ className?: string }>;
}) {
  const { settings, word } = useTranslation().t.ui;
  // Reading `connected` during render makes the observer render again when the connection changes,
  // which in turn runs the effect below.
  const { connected } = resolve(ConnectionManager);
  useSyncStores([identityStore, vipStore], !storesReady());
  // Runs again on each change of `connected`, so a reconnect fetches the data anew, while a
  // disconnect does nothing.
  useEffect(() => {
    if (connected) void accountBindRewardStore.fetchData();
  }, [connected]);

  return (
    <DropdownActionMenu
      trigger={
        trigger ?? (
          <CircleButton size="sm" aria-label={word.settings} vectorIcon={Settings}>
            <AttentionDot value={settingsAttention()} />
          </CircleButton>
        )
      }
      items={[
        { label: settings.player.label, icon: CircleUser, href: settingsHref('player') },
        { label: settings.vip.label, icon: Crown, href: settingsHref('vip'), attention: vipAttention() },
        {
          label: settings.account.label,
          icon: ShieldUser,
          href: settingsHref('account'),
          attention: accountAttention(),
          onClick: ignoreGuestBindForToday,
        },
        { label: settings.system.label, icon: SlidersHorizontal, href: settingsHref('system') },
        {
          label: settings.appUpdate.label,
          icon: CircleArrowUp,
          href: settingsHref('update'),
          attention: updateAttention(),
        },
        {
          label: settings.system.reloadApp,
          icon: RotateCw,
          iconClassName: 'text-inherit',
          className: 'text-green-400',
          separator: true,
          onClick: () => location.reload(),
        },
        {
          label: word.logout,
          icon: LogOut,
          iconClassName: 'text-inherit',
          className: 'text-danger',
          // The session is resolved on click, not on render. `void` drops the promise, so the menu
          // doesn't wait for the logout.
          onClick: () => void resolve(Session).logout(),
        },
      ]}
    />
  );
});
