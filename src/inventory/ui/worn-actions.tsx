/*
 * Shows two buttons for a worn item, which take it off or start the choice of a replacement, and
 * closes the surrounding dialog along the way.
 */
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Button } from '@/kit/button';
import type { Dismiss } from '@/kit/dialog-manager';

interface WornActionsProps {
  unequip(): Promise<unknown>;
  /** Lets the player choose a replacement. */
  change(): unknown;
  dismiss: Dismiss;
}

/** Buttons for gear or a trinket that is currently worn. */
export function WornActions({ unequip, change, dismiss }: WornActionsProps) {
  const { t } = useTranslation();
  return (
    <>
      <AsyncButton
        variant="outline"
        onClick={async () => {
          // If this fails, `dismiss` is skipped and the dialog stays open.
          await unequip();
          dismiss();
        }}
      >
        {t.ui.gear.unequip}
      </AsyncButton>
      <Button
        variant="outline"
        onClick={() => {
          dismiss();
          change();
        }}
      >
        {t.ui.word.change}
      </Button>
    </>
  );
}
