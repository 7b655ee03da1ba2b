/*
 * Asks for confirmation in a dialog of its own and exits the app only when the confirm button is
 * tapped. `openExitGameDialog` hands `openDialog` a function that renders the dialog.
 */
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { exitApp } from '@/platform/app';

/**
 * `Dialog` gets no `open` prop, so this component doesn't control whether it is open. There is no
 * cancel button in its footer either.
 */
function ExitGameDialog() {
  const { word } = useTranslation().t.ui;
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{word.exitGame}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="text-center text-base text-foreground">
          {word.exitGameConfirm}
        </DialogDescription>
        <DialogFooter>
          <AsyncButton variant="bounce" onClick={exitApp}>
            {word.confirm}
          </AsyncButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
}

export const openExitGameDialog = () => openDialog(() => <ExitGameDialog />);
