/*
 * Shows the player's profile and a grid of asset amounts on the player tab. The data flows one
 * way, from `playerStore` to the screen: the avatar picker passes the chosen avatar to
 * `PlayerService`, and the name button opens a drawer, but neither changes anything in this
 * component. The picture and the name here change only when the store does. The name and id are in
 * `bdi` elements, so text in a right-to-left script can't disturb the order of what stands around
 * it.
 */
import { Copy, Pencil } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { HeroRules } from '@/hero/hero-rules';
import { CombatPowerBadge } from '@/hero/ui/attr-list';
import { useTranslation } from '@/i18n-shared';
import { AsyncCircleButton, CircleButton } from '@/kit/circle-button';
import { copyWithNotice } from '@/kit/copy-with-notice';
import { PANEL_CLASS } from '@/kit/panel-styles';
import { Separator } from '@/kit/separator';
import { AvatarTile } from '@/kit/tiles';
import { VipLevelBadge } from '@/kit/vip-level-badge';
import { PageContent } from '@/page';
import { PlayerService } from '@/player/player-service';
import { playerStore } from '@/player/player-store';
import { openAvatarPickerDialog } from '@/player/ui/avatar-picker';
import { openNameChangeDrawer } from '@/player/ui/name-change-dialog';
import { PlayerExpBar } from '@/player/ui/player-exp-bar';
import { AssetType } from '@/proto-enums';
import { AssetCount } from '@/rules/ui/resource-bar';

/**
 * The order here is the order on screen: with two columns, diamond and gold share the first row.
 * Each value also serves as the React key and as part of the test id, so it must not appear twice.
 */
const SETTINGS_PLAYER_ASSETS = [
  AssetType.diamond,
  AssetType.gold,
  AssetType.heroExp,
  AssetType.bountyPoint,
  AssetType.achievementPoint,
  AssetType.summonShard,
];

/**
 * Must stay an observer: without it, the profile would keep the values of its first render until a
 * parent rendered it again.
 */
export const SettingsPlayerTab = observer(function SettingsPlayerTab() {
  const { lineup, player, word } = useTranslation().t.ui;
  // Reading the fields during render is what subscribes the component to them. Destructuring
  // outside the observer function would copy the values once and miss later changes. `avatarId`
  // isn't an image itself: `HeroRules.icon` turns it into the icon for the tile.
  const { avatarId, combatPower, id, level, name, vipLevel } = playerStore;
  return (
    <PageContent>
      <div
        data-testid="settings-player-profile-panel"
        className={`${PANEL_CLASS} panel-frame flex gap-4 p-4`}
      >
        <button
          type="button"
          aria-label={player.avatar.ariaLabel}
          className="w-24 shrink-0 self-start transition active:scale-95"
          onClick={() => openAvatarPickerDialog((chosen) => void PlayerService.changeAvatar(chosen))}
        >
          <AvatarTile icon={HeroRules.icon(avatarId)} />
        </button>
        <div className="flex min-w-0 flex-1 flex-col gap-2">
          <div className="flex items-center gap-2">
            <bdi className="truncate text-lg font-bold text-parchment">{name}</bdi>
            <CircleButton
              size="sm"
              aria-label={player.name.change}
              vectorIcon={Pencil}
              onClick={openNameChangeDrawer}
            />
          </div>
          <div className="flex items-center gap-2 text-sm">
            <span className="text-muted-foreground">{player.identifier}</span>
            <bdi className="truncate font-mono">{id}</bdi>
            <AsyncCircleButton
              size="sm"
              aria-label={`${lineup.copy} ${player.identifier}`}
              vectorIcon={Copy}
              onClick={() => copyWithNotice(id)}
            />
          </div>
          <div className="flex items-center gap-4">
            <VipLevelBadge level={vipLevel} />
            <CombatPowerBadge value={combatPower} />
          </div>
          <div className="flex items-center gap-2 text-sm">
            <span role="img" aria-label={`${word.level} ${level}`} className="font-semibold text-gold">
              Lv.{level}
            </span>
            <PlayerExpBar size="sm" className="flex-1" />
          </div>
        </div>
      </div>
      <Separator className="my-5" />
      <div className="grid gap-2.5 sm:grid-cols-2">
        {SETTINGS_PLAYER_ASSETS.map((asset) => (
          <div
            key={asset}
            data-testid={`settings-player-asset-panel-${asset}`}
            className={`${PANEL_CLASS} px-4 py-2.5 *:w-full *:[&>:last-child]:ms-auto`}
          >
            <AssetCount asset={asset} label format="separated" />
          </div>
        ))}
      </div>
    </PageContent>
  );
});
