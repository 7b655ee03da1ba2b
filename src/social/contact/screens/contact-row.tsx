/*
 * Renders one contact as a player entry followed by the buttons that fit its type. Friends get the
 * gift and removal buttons, blocked players a removal button, and pending contacts either a
 * removal button or the choice to reject or accept. The row itself only reads the record; clicks
 * go to `ContactService` or to the removal dialog.
 */
import { Check, Trash2, X } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { AsyncCircleButton } from '@/kit/circle-button';
import { ContactType } from '@/proto-enums';
import { PlayerEntry } from '../../player/player-entry';
import { openContactRemoveDialog } from '../contact-dialogs';
import type { ContactRecord } from '../contact-record';
import { ContactService } from '../contact-service';
import { FriendshipActions } from './friendship-actions';

interface ContactProps {
  contact: ContactRecord;
}

const PendingActions = observer(function PendingActions({ contact }: ContactProps) {
  const texts = useTranslation().t.ui.contact;
  // Tested before `canApprove`, so a waiting contact gets the delete button alone, even if both
  // flags are set.
  if (contact.isWaiting)
    return (
      <AsyncCircleButton
        variant="destructive"
        vectorIcon={Trash2}
        aria-label={texts.remove}
        onClick={() => ContactService.delete(contact.toId)}
      />
    );
  // React renders nothing for `false`, so without `canApprove` the row shows just the player.
  return (
    contact.canApprove && (
      <>
        <AsyncCircleButton
          variant="warning"
          vectorIcon={X}
          aria-label={texts.reject}
          onClick={() => ContactService.reject(contact)}
        />
        <AsyncCircleButton
          variant="default"
          vectorIcon={Check}
          aria-label={texts.accept}
          onClick={() => ContactService.accept(contact)}
        />
      </>
    )
  );
});

/**
 * Opens the removal dialog, while the delete button of a pending contact sends its request
 * directly.
 */
const BlockedActions = ({ contact }: ContactProps) => (
  <AsyncCircleButton
    variant="destructive"
    vectorIcon={Trash2}
    aria-label={useTranslation().t.ui.contact.remove}
    onClick={() => openContactRemoveDialog(contact.toId)}
  />
);

export const ContactRow = observer(function ContactRow({ contact }: ContactProps) {
  const { type, toId } = contact;
  return (
    <div data-testid="contact-row" className="flex items-center gap-2 py-2">
      <PlayerEntry playerId={toId} />
      {type === ContactType.FRIEND && <FriendshipActions playerId={toId} />}
      {type === ContactType.BLOCKED && <BlockedActions contact={contact} />}
      {type === ContactType.PENDING && <PendingActions contact={contact} />}
    </div>
  );
});
