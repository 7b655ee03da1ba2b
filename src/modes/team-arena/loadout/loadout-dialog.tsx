/*
 * Lets a player choose the hero and artifact to bring when creating a team, joining one or
 * changing the loadout as a member. The selection store holds the chosen heroes and the lineup
 * holds the slots and the artifact, while `syncLoadout` connects the two as long as the drawer is
 * mounted. On confirmation, both are read and passed to the request for the current mode, and the
 * drawer closes if it succeeds.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useState } from 'react';
import { ArtifactButton } from '@/hero-screens/lineup-edit/artifact-button';
import { DraggableSlots } from '@/hero-screens/lineup-edit/draggable-slots';
import { LineupSlot } from '@/hero-screens/lineup-edit/lineup-slots-editor';
import { CandidateTotal } from '@/hero-screens/selection/candidate-total';
import { HeroSelectionFilterBar } from '@/hero-screens/selection/hero-filter-bar';
import { CharacterSelectEntry, HeroSelectGrid } from '@/hero-screens/selection/hero-select-grid';
import type { Lineup } from '@/hero/lineup/lineup';
import { FRONT_POSITIONS } from '@/hero/lineup/occupant';
import type { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import { useTranslation } from '@/i18n-shared';
import { PrimaryButton } from '@/kit/async-button';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog, openDialogForResult } from '@/kit/open-dialog';
import { useAsyncAction } from '@/kit/use-async-action';
import { useDismissWhen } from '@/kit/use-dismiss-when';
import { ownMember } from '../team';
import { TeamArenaService } from '../team-arena-service';
import {
  type LoadoutMode,
  createTeamArenaHeroSelection,
  createTeamArenaLineup,
  syncLoadout,
} from './loadout';

/**
 * Both objects must be the pair that `syncLoadout` connects, because the slots use the lineup and
 * the store together.
 */
interface TeamArenaLoadoutSlotsProps {
  lineup: Lineup;
  store: HeroSelectionStore;
}

/** The slots for the player's character and one hero. */
export const TeamArenaLoadoutSlots = ({ lineup, store }: TeamArenaLoadoutSlotsProps) => (
  <DraggableSlots onMove={(from, to) => lineup.swap(from, to)}>
    <div data-testid="team-arena-loadout-slots" className="flex justify-center gap-3">
      {FRONT_POSITIONS.map((pos) => (
        <div key={pos} className="w-16 low:w-12">
          <LineupSlot lockCharacter lineup={lineup} pos={pos} store={store} />
        </div>
      ))}
    </div>
  </DraggableSlots>
);

interface TeamArenaLoadoutDrawerProps {
  mode: LoadoutMode;
  /** The team to join if `mode` is "join". */
  teamId?: string;
  dismiss: Dismiss;
}

/** Members can bring a hero, an artifact, both or nothing. */
export const TeamArenaLoadoutDrawer = observer(function TeamArenaLoadoutDrawer({
  mode,
  teamId,
  dismiss,
}: TeamArenaLoadoutDrawerProps) {
  const { guild, teamArena, word } = useTranslation().t.ui;
  // React calls the function once, on the first render, so the store and the lineup live as long
  // as the drawer. Creating them in each render would lose the player's choices.
  const [store] = useState(createTeamArenaHeroSelection);
  const [lineup] = useState(() => createTeamArenaLineup(mode));
  // The arrow function returns the result of `syncLoadout` to React, which uses it as the cleanup
  // when the drawer unmounts.
  useEffect(() => syncLoadout(lineup, store, mode), [lineup, store, mode]);
  // Only editing needs an existing membership. When creating or joining, the player has no member
  // entry yet, and the drawer would close at once.
  useDismissWhen(mode === 'edit' && !ownMember(), dismiss);

  // Keeps the same element between renders, so the grid doesn't get a new `character` prop
  // whenever the drawer renders, such as when saving starts.
  const character = useMemo(
    () => <CharacterSelectEntry fixed lineup={lineup} store={store} />,
    [lineup, store],
  );
  // Picks the texts and the request for the mode. The three `run` functions share the parameters
  // hero id and artifact id, so `save` needs no cases. They are called without their class, so
  // they can't rely on `this`.
  const { title, action, run } = {
    create: { title: teamArena.createTeam, action: guild.create, run: TeamArenaService.create },
    join: {
      title: teamArena.joinTeam,
      action: word.join,
      // `teamId` is needed here alone, so it is optional in the props, and
      // `openTeamArenaJoinDrawer` always passes it.
      run: (heroId?: string, artifactId?: string) => TeamArenaService.join(teamId!, heroId, artifactId),
    },
    edit: { title: teamArena.editLoadout, action: word.save, run: TeamArenaService.updateMember },
  }[mode];
  const [saving, save] = useAsyncAction(async () => {
    // Without a hero or an artifact, the argument is undefined, which is a valid choice. If the
    // request fails, the drawer stays open with the selection unchanged.
    if (await run(store.selected[0]?.id, lineup.artifact ?? undefined)) dismiss(true);
  });
  return (
    <Dialog>
      <DialogContent data-testid="team-loadout">
        <DialogHeader>
          <DialogTitle>{title}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        {/* On low screens, the hero grid is next to the other controls. Changes while saving would be lost. */}
        <div
          className="flex flex-col gap-3 low:grid low:grid-cols-2 low:gap-x-4 low:gap-y-1.5"
          inert={saving}
        >
          <div className="h-[25dvh] min-h-36 low:row-span-3 low:h-0 low:min-h-full">
            <HeroSelectGrid store={store} character={character} />
          </div>
          <p className="text-center text-xs text-muted-foreground low:-order-1 low:col-span-2">
            {teamArena.loadoutTips}
          </p>
          <HeroSelectionFilterBar store={store} />
          <div className="flex items-center justify-between gap-2 low:[&>button]:text-xs">
            <ArtifactButton lineup={lineup} />
            <CandidateTotal store={store} />
          </div>
          <TeamArenaLoadoutSlots lineup={lineup} store={store} />
        </div>
        <DialogFooter>
          <PrimaryButton data-testid="team-loadout-confirm" onClick={save}>
            {action}
          </PrimaryButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
});

/** Resolves when the drawer has closed. */
export const openTeamArenaCreateDrawer = () =>
  openDialogForResult(({ dismiss }) => <TeamArenaLoadoutDrawer mode="create" dismiss={dismiss} />);

export const openTeamArenaJoinDrawer = (teamId: string) =>
  openDialog(({ dismiss }) => <TeamArenaLoadoutDrawer mode="join" teamId={teamId} dismiss={dismiss} />);

export const openTeamArenaEditDrawer = () =>
  openDialogForResult(({ dismiss }) => <TeamArenaLoadoutDrawer mode="edit" dismiss={dismiss} />);
