/*
 * Offers logging out and deleting the account. Logging out runs directly from its button, while
 * deletion first opens a dialog in which the user must tick a checkbox before the confirm button
 * works.
 */
import { useId, useState } from 'react';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Button } from '@/kit/button';
import { Checkbox } from '@/kit/checkbox';
import { Dialog, DialogContent, DialogFooter, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { Session } from '@/net/session';
import { AccountApi } from './account-api';

/**
 * The dialog closes itself through `dismiss` after a successful deletion. Its checkbox state is
 * local, so each newly opened dialog starts unticked.
 */
function DeleteAccountDialog({ dismiss }: { dismiss: Dismiss }) {
  const { settings, word } = useTranslation().t.ui;
  const [sure, setSure] = useState(false);
  // Gives the checkbox and its label a shared ID that is unique on the page, so a click on the
  // text also toggles the box.
  const id = useId();
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{settings.account.deleteAccount}</DialogTitle>
        </DialogHeader>
        <p className="text-sm text-danger">{settings.account.deleteAccountTips}</p>
        <div className="flex items-center gap-3 text-sm">
          <Checkbox id={id} checked={sure} onCheckedChange={(checked) => setSure(checked === true)} />
          <label htmlFor={id}>{settings.account.deleteCheckbox}</label>
        </div>
        <DialogFooter>
          <AsyncButton
            variant="destructive"
            disabled={!sure}
            onClick={async () => {
              // A falsy result keeps the dialog open with the box still ticked, so the user can
              // try again.
              if (await AccountApi.delete()) dismiss();
            }}
          >
            {word.confirm}
          </AsyncButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
}

export function SessionActions() {
  const { settings, word } = useTranslation().t.ui;
  return (
    <div className="mx-auto flex w-full max-w-60 flex-col gap-3">
      <AsyncButton variant="outline" className="text-amber-300" onClick={() => resolve(Session).logout()}>
        {word.logout}
      </AsyncButton>
      <Button
        variant="outline"
        className="text-danger"
        onClick={() => openDialog(({ dismiss }) => <DeleteAccountDialog dismiss={dismiss} />)}
      >
        {settings.account.deleteAccount}
      </Button>
    </div>
  );
}
