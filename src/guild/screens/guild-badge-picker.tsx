/*
 * Lets the user choose one of the guild badges in a dialog. A click passes the badge to `onSelect`
 * and then closes the dialog with the same badge as its result. The picker itself changes nothing
 * in the guild, so the caller decides what a choice does.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { GUILD_BADGES } from '../tables/guild-badges';
import { useDismissOnGuildChange } from '../use-dismiss-on-guild-change';
import { GuildBadgeIcon } from './guild-facts';

interface GuildBadgePickerProps {
  onSelect: (badge: number) => unknown;
  dismiss: Dismiss;
}

const GuildBadgePicker = observer(function GuildBadgePicker({ onSelect, dismiss }: GuildBadgePickerProps) {
  const { dialog } = useTranslation().t.ui.guild.badge;
  // A change of guild closes the picker, so that a choice meant for the old guild can't be applied
  // to the new one.
  useDismissOnGuildChange(dismiss);
  // The buttons contain only an icon, so their labels count from 1: the badge at index 0 is number
  // 1.
  return (
    <Dialog>
      <DialogContent data-testid="guild-badges">
        <DialogHeader>
          <DialogTitle>{dialog}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <div className="grid grid-cols-4 gap-3">
          {GUILD_BADGES.map((badge, index) => (
            <button
              key={badge}
              type="button"
              aria-label={`${dialog} ${index + 1}`}
              className="aspect-square transition active:scale-95"
              onClick={() => {
                // The result isn't awaited, so the dialog closes even while a request started by
                // `onSelect` is still running.
                onSelect(badge);
                dismiss(badge);
              }}
            >
              <GuildBadgeIcon badge={badge} className="size-full" />
            </button>
          ))}
        </div>
      </DialogContent>
    </Dialog>
  );
});

export const openGuildBadgePicker = (onSelect: GuildBadgePickerProps['onSelect']) =>
  openDialog(({ dismiss }) => <GuildBadgePicker onSelect={onSelect} dismiss={dismiss} />);
