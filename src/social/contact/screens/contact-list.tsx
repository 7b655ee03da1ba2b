import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { AttentionDot } from '@/attention/attention-dots';
import { resolve } from '@/core/container';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { AsyncCircleButton } from '@/kit/circle-button';
import { EmptyState } from '@/kit/empty-state';
import { PanelList } from '@/kit/panel-list';
import { ContactType } from '@/proto-enums';
import { playerCache } from '../../player/player-cache';
import { ContactConfig } from '../contact-config';
import { ContactService } from '../contact-service';
import { contactStore } from '../contact-store';
import { friendshipStore } from '../friendship-store';
import { ContactRow } from './contact-row';
import { openContactRecommendDrawer } from './recommend-drawer';

interface ContactTypeProps {
  type: ContactType;
}

export const ContactList = observer(function ContactList({ type }: ContactTypeProps) {
  const { contact } = useTranslation().t.ui;
  const contacts = contactStore.getContacts(type);
  useEffect(() => void playerCache.getPlayers(contacts.map(({ toId }) => toId)), [contacts]);
  if (!contacts.length) {
    const empty = {
      [ContactType.BLOCKED]: contact.emptyBlocked,
      [ContactType.PENDING]: contact.emptyPending,
    };
    return <EmptyState message={empty[type as keyof typeof empty] ?? contact.emptyFriend} />;
  }
  return (
    <PanelList measureKey={contacts.length}>
      {contacts.map((each) => (
        <ContactRow key={each.id} contact={each} />
      ))}
    </PanelList>
  );
});

const FriendActions = observer(function FriendActions() {
  const { t } = useTranslation();
  const { contact } = t.ui;
  const { receivableIds, sendableIds } = friendshipStore;
  return (
    <>
      <AsyncCircleButton
        packedIcon="icon-friendship-receive"
        aria-label={contact.receiveGift}
        data-testid="friendship-receive-all"
        disabled={!receivableIds.length}
        onClick={() => ContactService.receiveFriendship(receivableIds)}
      />
      <AsyncCircleButton
        packedIcon="icon-friendship-send"
        aria-label={contact.sendGift}
        data-testid="friendship-send-all"
        disabled={!sendableIds.length}
        onClick={() => ContactService.sendFriendship(sendableIds)}
      />
    </>
  );
});

const FriendLinks = observer(function FriendLinks() {
  const { t } = useTranslation();
  const names = t.enum.contactType;
  return (
    <div className="flex flex-wrap justify-center gap-3">
      <Button variant="outline" size="sm" onClick={openContactRecommendDrawer}>
        {t.ui.contact.recommend}
      </Button>
      <Button variant="outline" size="sm" onClick={() => navigateTo(ROUTES.TABS_SOCIAL_BLOCKED)}>
        {names[ContactType.BLOCKED]}
      </Button>
      <Button variant="outline" size="sm" onClick={() => navigateTo(ROUTES.TABS_SOCIAL_PENDING)}>
        {names[ContactType.PENDING]}
        <AttentionDot value={contactStore.attention} />
      </Button>
    </div>
  );
});

export const ContactListFooter = observer(function ContactListFooter({ type }: ContactTypeProps) {
  const { t } = useTranslation();
  const count = contactStore.getContacts(type).length;
  const limit = resolve(ContactConfig).cfg.limit[type];
  const friends = type === ContactType.FRIEND;
  return (
    <div className="flex flex-col gap-3 px-3">
      <div className="flex items-center justify-center gap-4">
        <span className="text-sm text-outline">({limit ? t.tpl.fraction(count, limit) : count})</span>
        {friends && <FriendActions />}
      </div>
      {friends && <FriendLinks />}
    </div>
  );
});
