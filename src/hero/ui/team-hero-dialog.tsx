/*
 * Shows a dialog about a hero that is locked by the arena team, with a button that leads to the
 * editor for that team. The opener passes `dismiss` from the dialog manager to the component, so
 * that the button can close the dialog itself.
 */
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { CenteredText } from '@/kit/centered-text';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';

export function TeamArenaHeroLockedDialog({ dismiss }: { dismiss: Dismiss }) {
  const { heroLockedTitle, heroLockedDesc, editLoadout } = useTranslation().t.ui.teamArena;
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{heroLockedTitle}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <CenteredText className="w-full">{heroLockedDesc}</CenteredText>
        <DialogFooter>
          <Button
            variant="bounce"
            onClick={async () => {
              // Close first: otherwise this dialog would stay open while the import loads.
              dismiss();
              // The editor's module is only loaded on demand, when the player taps the button.
              (await import('@/modes/team-arena/loadout/loadout-dialog')).openTeamArenaEditDrawer();
            }}
          >
            {editLoadout}
          </Button>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
}

/** Explains that a hero is locked because it fights in the player's arena team. */
export const openTeamArenaHeroLockedDialog = () =>
  openDialog(({ dismiss }) => <TeamArenaHeroLockedDialog dismiss={dismiss} />);
