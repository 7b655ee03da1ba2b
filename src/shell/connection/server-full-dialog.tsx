/*
 * Shows a dialog with logout as its only button while `serverFullState.dialogOpen` is true. The
 * component keeps no state of its own, so the dialog stays open until that flag changes.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import {
  AlertDialog,
  AlertDialogContent,
  AlertDialogDescription,
  AlertDialogFooter,
  AlertDialogHeader,
  AlertDialogTitle,
} from '@/kit/alert-dialog';
import { AsyncButton } from '@/kit/async-button';
import { serverFullState } from '@/net/server-full';
import { Session } from '@/net/session';

/**
 * The description for screen readers is a visually hidden copy of the title; the visible hint is a
 * separate paragraph. The session is resolved only on a tap, not while rendering.
 */
export const ServerFullDialog = observer(function ServerFullDialog() {
  const { sys, word } = useTranslation().t.ui;
  return (
    <AlertDialog open={serverFullState.dialogOpen}>
      <AlertDialogContent>
        <AlertDialogHeader>
          <AlertDialogTitle>{sys.serverFull}</AlertDialogTitle>
        </AlertDialogHeader>
        <AlertDialogDescription className="sr-only">{sys.serverFull}</AlertDialogDescription>
        <p className="py-2 text-center text-sm text-muted-foreground">{sys.serverFullHint}</p>
        <AlertDialogFooter>
          <AsyncButton variant="bounce" onClick={() => resolve(Session).logout()}>
            {word.logout}
          </AsyncButton>
        </AlertDialogFooter>
      </AlertDialogContent>
    </AlertDialog>
  );
});
