import { ImageUp, PencilLine, Settings, SlidersHorizontal } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { CircleButton } from '@/kit/circle-button';
import { DropdownActionMenu } from '@/page/dropdown-action-menu';
import { GuildAuthority } from '@/proto-enums';
import { GuildHelper } from '../guild-helper';
import { GuildService } from '../guild-service';
import { openGuildBadgePicker } from './guild-badge-picker';
import { openGuildConfigDialog } from './guild-config-dialog';
import { openGuildRenameDialog } from './name-dialogs';

export const GuildSettingsMenu = observer(function GuildSettingsMenu() {
  const { guild, word } = useTranslation().t.ui;
  const { badge, name, config } = guild.settings;
  const items = [
    {
      authority: GuildAuthority.changeBadge,
      label: badge,
      icon: ImageUp,
      onClick: () => openGuildBadgePicker((chosen) => GuildService.changeBadge(chosen)),
    },
    { authority: GuildAuthority.changeName, label: name, icon: PencilLine, onClick: openGuildRenameDialog },
    {
      authority: GuildAuthority.config,
      label: config,
      icon: SlidersHorizontal,
      onClick: openGuildConfigDialog,
    },
  ].filter(({ authority }) => GuildHelper.hasAuthority(authority));
  if (!items.length) return null;
  return (
    <DropdownActionMenu
      trigger={<CircleButton vectorIcon={Settings} aria-label={word.settings} data-testid="guild-settings" />}
      items={items}
    />
  );
});
