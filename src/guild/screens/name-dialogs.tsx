import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { guildNameRule } from '@/player/name-rule';
import { NameDialog } from '@/player/ui/name-dialog';
import { GuildService } from '../guild-service';
import { GUILD_BADGES } from '../tables/guild-badges';
import { GuildConfig } from '../tables/guild-config';
import { useDismissOnGuildChange } from '../use-dismiss-on-guild-change';
import { openGuildBadgePicker } from './guild-badge-picker';
import { GuildBadgeIcon } from './guild-facts';

const GuildCreateForm = observer(function GuildCreateForm({ dismiss }: { dismiss: Dismiss }) {
  const { guild } = useTranslation().t.ui;
  useDismissOnGuildChange(dismiss);
  const [badge, setBadge] = useState(GUILD_BADGES[0]!);
  return (
    <NameDialog
      title={guild.create}
      label={guild.name.label}
      rule={guildNameRule}
      cost={resolve(GuildConfig).cfg.createCost}
      buttonLabel={guild.create}
      save={(name) => GuildService.create(badge, name)}
      dismiss={dismiss}
    >
      <div className="flex flex-col items-center gap-2">
        <button
          type="button"
          aria-label={guild.badge.dialog}
          className="size-24 transition active:scale-95"
          onClick={() => openGuildBadgePicker(setBadge)}
        >
          <GuildBadgeIcon badge={badge} className="size-full" />
        </button>
        <p className="text-sm text-muted-foreground">{guild.badge.description}</p>
      </div>
    </NameDialog>
  );
});

const GuildRenameDialog = observer(function GuildRenameDialog({ dismiss }: { dismiss: Dismiss }) {
  const { guild, word } = useTranslation().t.ui;
  useDismissOnGuildChange(dismiss);
  return (
    <NameDialog
      title={guild.changeName}
      label={guild.name.label}
      rule={guildNameRule}
      cost={resolve(GuildConfig).cfg.changeNameCost}
      buttonLabel={word.save}
      save={(name) => GuildService.changeName(name)}
      dismiss={dismiss}
    />
  );
});

export const openGuildCreateForm = () => openDialog(({ dismiss }) => <GuildCreateForm dismiss={dismiss} />);
export const openGuildRenameDialog = () =>
  openDialog(({ dismiss }) => <GuildRenameDialog dismiss={dismiss} />);
