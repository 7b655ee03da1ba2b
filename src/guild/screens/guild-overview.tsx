import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { collapseEmptyLines } from '@/core/texts';
import { useTranslation } from '@/i18n-shared';
import { formatNumber } from '@/i18n-shared/numbers';
import { FractionBar } from '@/kit/fraction-bar';
import { Icon } from '@/kit/icon';
import { PANEL_BADGE_CLASS } from '@/kit/panel-styles';
import { SectionEntry } from '@/kit/section-entry';
import { Separator } from '@/kit/separator';
import { ShareType } from '@/proto-enums';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { IslandButton } from '@/shell/home/island-button';
import { ShareButton } from '@/social/share/share-button';
import type { Guild } from '../guild';
import { GuildService } from '../guild-service';
import { guildStore } from '../guild-store';
import { GUILD_COIN } from '../tables/guild-config';
import { GuildLevelConfig } from '../tables/guild-level';
import { openGuildDonateDialog } from './guild-donate-dialog';
import { GuildBadgeIcon, GuildLevel, MemberCount } from './guild-facts';
import { GuildSettingsMenu } from './guild-settings-menu';

interface GuildProps {
  guild: Guild;
}

const GuildExpBar = observer(function GuildExpBar({ guild }: GuildProps) {
  const { t } = useTranslation();
  const levels = resolve(GuildLevelConfig);
  const { level, exp, totalExp } = levels.getByExp(guild.exp);
  return (
    <FractionBar
      aria-label={t.ui.word.level}
      value={guild.exp - totalExp}
      max={exp}
      text={level === levels.maxKey ? t.ui.word.maxLevel : undefined}
    />
  );
});

function Chip({ label, value }: { label: string; value: number }) {
  const { t } = useTranslation();
  return (
    <span className={PANEL_BADGE_CLASS}>
      {label} <span className="text-primary">{formatNumber(t, value)}</span>
    </span>
  );
}

const GuildCard = observer(function GuildCard({ guild }: GuildProps) {
  const { t } = useTranslation();
  const { notice, minLevel, minCp } = t.ui.guild;
  const { memberLimit } = resolve(GuildLevelConfig).getByExp(guild.exp);
  return (
    <SectionEntry
      data-testid="guild-card"
      title={<bdi>{guild.name}</bdi>}
      subtitle={<MemberCount count={guild.memberCount} limit={memberLimit} />}
      footer={
        <>
          <ShareButton variant="circle" target={{ type: ShareType.guildInvite, refId: guild.id }} />
          <GuildSettingsMenu />
        </>
      }
    >
      <div className="flex items-center gap-4">
        <GuildBadgeIcon badge={guild.badge} className="size-20" />
        <div className="flex min-w-0 flex-1 flex-col gap-2">
          <span className="font-semibold">
            <GuildLevel guild={guild} />
          </span>
          <GuildExpBar guild={guild} />
          <div className="flex flex-wrap gap-1.5">
            <Chip label={minLevel.label} value={guild.minLevel} />
            <Chip label={minCp.label} value={guild.minCp} />
          </div>
        </div>
      </div>
      <Separator>{notice.label}</Separator>
      <p dir="auto" className="player-words text-sm whitespace-pre-line">
        {collapseEmptyLines(guild.notice) || <span className="text-muted-foreground">{notice.empty}</span>}
      </p>
    </SectionEntry>
  );
});

const GuildMenu = observer(function GuildMenu() {
  const { guild } = useTranslation().t.ui;
  const { canFightBossForFree, player } = guildStore;
  const goto = (route: string) => () => void navigateTo(route);
  const { tips, label } = guild.quit;
  const quit = () =>
    openConfirmDialog(GuildService.quit, { title: label, text: tips, shouldClose: () => !guildStore.guild });
  const entries = [
    {
      icon: `item-${GUILD_COIN}`,
      label: guild.donate,
      attention: player.attentionDonate,
      onClick: openGuildDonateDialog,
    },
    {
      icon: 'feature-world-boss',
      label: guild.boss.label,
      attention: canFightBossForFree,
      onClick: goto(ROUTES.TABS_GUILD_BOSS),
    },
    { icon: 'guild-buff-1001', label: guild.buff.label, onClick: goto(ROUTES.TABS_GUILD_BUFF) },
    { icon: 'icon-history', label: guild.log.label, onClick: goto(ROUTES.TABS_GUILD_LOG) },
    { icon: 'tab-social', label: guild.member.label, onClick: goto(ROUTES.TABS_GUILD_MEMBERS) },
    { icon: 'feature-guild', label: guild.list.label, onClick: goto(ROUTES.TABS_GUILD_LIST) },
    { icon: 'feature-leader-board', label: guild.election.label, onClick: goto(ROUTES.TABS_GUILD_ELECTION) },
    { icon: 'icon-quit', label, onClick: quit },
  ];
  return (
    <div className="grid grid-cols-2 gap-2.5">
      {entries.map(({ icon, ...entry }) => (
        <IslandButton key={entry.label} icon={<Icon icon={icon} />} {...entry} />
      ))}
    </div>
  );
});

export const GuildOverview = observer(function GuildOverview() {
  const { guild } = guildStore;
  if (!guild) return null;
  return (
    <div className="flex flex-col gap-5">
      <GuildCard guild={guild} />
      <GuildMenu />
    </div>
  );
});
