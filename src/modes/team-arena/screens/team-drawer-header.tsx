import { useTranslation } from '@/i18n-shared';
import { DrawerAside, DrawerHeader, DrawerHeaderRow, DrawerSubtitle, DrawerTitle } from '@/kit/drawer';
import type { TeamArenaSummaryPb } from '../messages';
import { captainOf } from '../team';

interface TeamDrawerHeaderProps {
  team?: TeamArenaSummaryPb | null;
  /** Until there is a captain. */
  title: string;
}

/** A team goes by the name of its captain. */
export function TeamDrawerHeader({ team, title }: TeamDrawerHeaderProps) {
  const { score } = useTranslation().t.ui.teamArena;
  return (
    <DrawerHeaderRow>
      <DrawerHeader>
        <DrawerTitle>
          <bdi>{(team && captainOf(team)?.name) || title}</bdi>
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
