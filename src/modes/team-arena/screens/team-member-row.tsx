/*
 * Renders the members of a team as rows, each with the player entry and the season's number of
 * challenges.
 */
import { useTranslation } from '@/i18n-shared';
import { formatNumber } from '@/i18n-shared/numbers';
import { PlayerEntry } from '@/social/player/player-entry';
import type { TeamArenaMemberPb } from '../messages';

/** A member's number of challenges this season. */
export function TeamArenaChallengesValue({ value }: { value: number }) {
  const { t } = useTranslation();
  return (
    <span className="flex shrink-0 flex-col items-end text-xs">
      <span className="text-muted-foreground">{t.ui.teamArena.challenges}</span>
      <span className="text-sm font-semibold tabular-nums">{formatNumber(t, value)}</span>
    </span>
  );
}

interface TeamMemberRowsProps {
  members: readonly TeamArenaMemberPb[];
  status?: 'simple' | 'detail';
}

/**
 * Returns a bare array, so the caller supplies the container. The player id is the React key and
 * has to be present and unique within the team. Index 0 gets no top border, so lines appear only
 * between rows.
 */
export const TeamMemberRows = ({ members, status = 'simple' }: TeamMemberRowsProps) =>
  members.map(({ playerId, seasonTimes }, index) => (
    <div
      key={playerId}
      data-testid="team-member"
      className={`flex items-center gap-2 py-2 ${index ? 'fading-border-top' : ''}`}
    >
      <PlayerEntry playerId={playerId!} status={status} />
      <TeamArenaChallengesValue value={seasonTimes ?? 0} />
    </div>
  ));
