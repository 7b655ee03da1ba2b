/*
 * Shows a recruiting team in short form, with the captain's avatar and name, the member count and
 * the combat power. The count is a component of its own because the section of the player's own
 * team uses it too.
 */
import { observer } from 'mobx-react-lite';
import { HeroRules } from '@/hero/hero-rules';
import { CombatPowerBadge } from '@/hero/ui/attr-list';
import { useTranslation } from '@/i18n-shared';
import { AvatarTile } from '@/kit/tiles';
import { metClass } from '@/rules/ui/met-class';
import { playerCache } from '@/social/player/player-cache';
import { AvatarRow } from '@/social/player/player-entry';
import type { TeamArenaRecruitPb } from '../messages';
import { TEAM_SIZE } from '../tables/team-arena-config';

/** The numbers are green if the team is full. */
export function TeamMemberCount({ count }: { count: number }) {
  const { t } = useTranslation();
  // With a team size of 3, a count of 2 isn't marked as met, while 3 is.
  return <span className={metClass(count >= TEAM_SIZE)}>{t.tpl.fraction(count, TEAM_SIZE)}</span>;
}

interface TeamFactsProps {
  team: Pick<TeamArenaRecruitPb, 'captainId' | 'captainName' | 'memberCount' | 'combatPower'>;
}

/** Teams have no name or avatar, so the captain's are shown. */
export const TeamFacts = observer(function TeamFacts({
  team: { captainId, captainName, memberCount, combatPower },
}: TeamFactsProps) {
  // A missing or empty id skips the cache, and `HeroRules.icon` gets null instead.
  const avatarId = captainId ? playerCache.getPlayer(captainId).avatarId : null;
  return (
    <AvatarRow
      avatar={<AvatarTile icon={HeroRules.icon(avatarId)} className="w-12 shrink-0" />}
      name={<bdi className="truncate font-semibold">{captainName}</bdi>}
    >
      <TeamMemberCount count={memberCount ?? 0} />
      <CombatPowerBadge value={combatPower ?? 0} />
    </AvatarRow>
  );
});
