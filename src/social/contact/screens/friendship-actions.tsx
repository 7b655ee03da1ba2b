/*
 * Shows the gift and removal buttons for one friend. The gift state is read from `friendshipStore`
 * during rendering, so the observer can redraw the buttons when it changes. Clicks on gifts go
 * straight to `ContactService`, whereas a removal first checks when the friend was last connected.
 */
import { Trash2 } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { ServerClock } from '@/core/server-clock';
import { useTranslation } from '@/i18n-shared';
import { TimeFormat } from '@/i18n-shared/time-format';
import { AsyncCircleButton } from '@/kit/circle-button';
import { playerCache } from '../../player/player-cache';
import { openContactRemoveDialog } from '../contact-dialogs';
import { ContactService } from '../contact-service';
import { friendshipStore } from '../friendship-store';

const INACTIVE_DAYS = 3;
/**
 * The class greys the sprite inside the button, not the button itself.
 */
const grey = (used: boolean) => (used ? '[&_.sprite]:grayscale' : '');

/** Asks for confirmation, unless the friend has been offline for days. */
function remove(playerId: string) {
  const { connectedAt } = playerCache.getPlayer(playerId);
  // A difference of 3 days deletes at once, one of 2 days opens the dialog. With a `connectedAt`
  // of 0 the dialog opens, too, whatever the difference would be.
  const isInactive = connectedAt > 0 && TimeFormat.daysDiff(connectedAt, ServerClock.now) >= INACTIVE_DAYS;
  return isInactive ? ContactService.delete(playerId) : openContactRemoveDialog(playerId);
}

export const FriendshipActions = observer(function FriendshipActions({ playerId }: { playerId: string }) {
  const { contact } = useTranslation().t.ui;
  const { sent, offered, received } = friendshipStore.stateOf(playerId);
  // The receive button exists only while a gift is offered. A received gift disables and greys it,
  // but the daily limit only disables it.
  return (
    <>
      {offered && (
        <AsyncCircleButton
          packedIcon="icon-friendship-receive"
          aria-label={contact.receiveGift}
          disabled={received || friendshipStore.isReceiveDailyLimitReached}
          className={grey(received)}
          onClick={() => ContactService.receiveFriendship([playerId])}
        />
      )}
      <AsyncCircleButton
        packedIcon="icon-friendship-send"
        aria-label={contact.sendGift}
        disabled={sent}
        className={grey(sent)}
        onClick={() => ContactService.sendFriendship([playerId])}
      />
      <AsyncCircleButton
        variant="destructive"
        vectorIcon={Trash2}
        aria-label={contact.remove}
        onClick={() => remove(playerId)}
      />
    </>
  );
});
