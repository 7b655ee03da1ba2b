/*
 * Displays one guild member as a player entry with a chip for the position and the contribution
 * below it. The row serves the member list as well as the footer of the election page.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { formatNumber } from '@/i18n-shared/numbers';
import { Badge } from '@/kit/badge';
import { Icon } from '@/kit/icon';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { GuildPosition } from '@/proto-enums';
import { PlayerEntry } from '@/social/player/player-entry';
import { GuildHelper } from '../../guild-helper';
import { GUILD_COIN } from '../../tables/guild-config';
import type { GuildMember } from '../guild-member-store';

/**
 * The `Record` type makes the compiler demand a look for each `GuildPosition`, so a new position
 * needs an entry here.
 */
const LOOKS: Readonly<Record<GuildPosition, string>> = {
  [GuildPosition.member]: 'bg-stone-700 text-stone-100',
  [GuildPosition.officer]: 'bg-sky-800 text-sky-50',
  [GuildPosition.leader]: 'bg-amber-700 text-amber-50',
};

export function GuildPositionChip({ position }: { position: GuildPosition }) {
  const name = GuildHelper.posName(useTranslation().t, position);
  // A position without a name gets no chip instead of an empty one.
  return name ? <Badge className={LOOKS[position]}>{name}</Badge> : null;
}

export const GuildMemberRow = observer(function GuildMemberRow({ member }: { member: GuildMember }) {
  const { t } = useTranslation();
  // The contribution is shown with the icon of the guild coin. Since an icon says nothing to
  // screen readers, the item's name is added as hidden text.
  const { playerId, position, contribution } = member;
  return (
    <div data-testid="guild-member" className="flex py-2">
      <PlayerEntry
        playerId={playerId}
        context={{ guild: true }}
        mark={<GuildPositionChip position={position} />}
      >
        <span className="inline-flex items-center gap-1">
          <Icon icon={`item-${GUILD_COIN}`} className="size-4" />
          <ScreenReaderText>{t.cfg.item[GUILD_COIN]?.name}</ScreenReaderText>
          {formatNumber(t, contribution)}
        </span>
      </PlayerEntry>
    </div>
  );
});
