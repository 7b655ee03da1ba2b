/*
 * Renders the top row of a drawer about one team: the captain's name as the title and, once the
 * summary is there, the score beside it. Without a summary, or if the captain isn't found or has
 * no name, the title is the fallback text.
 */
import { useTranslation } from '@/i18n-shared';
import { DrawerAside, DrawerHeader, DrawerHeaderRow, DrawerSubtitle, DrawerTitle } from '@/kit/drawer';
import type { TeamArenaSummaryPb } from '../messages';
import { captainOf } from '../team';

interface TeamDrawerHeaderProps {
  team?: TeamArenaSummaryPb | null;
  fallbackTitle: string;
}

/** Teams have no name, so the title is the captain's name. */
export function TeamDrawerHeader({ team, fallbackTitle }: TeamDrawerHeaderProps) {
  const { score } = useTranslation().t.ui.teamArena;
  return (
    <DrawerHeaderRow>
      <DrawerHeader>
        <DrawerTitle>
          <bdi>{(team && captainOf(team)?.name) || fallbackTitle}</bdi>
        </DrawerTitle>
      </DrawerHeader>
      {team && (
        <DrawerAside>
          <DrawerSubtitle>
            {score} <b className="tabular-nums">{team.score}</b>
          </DrawerSubtitle>
        </DrawerAside>
      )}
    </DrawerHeaderRow>
  );
}
