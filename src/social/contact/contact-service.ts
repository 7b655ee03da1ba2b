import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { sendRequest, perform } from '@/core/requests';
import { currentTranslation } from '@/i18n-shared';
import type { NetError } from '@/net/net-error';
import { ContactType, ErrorCode } from '@/proto-enums';
import { ContactConfig } from './contact-config';
import type { ContactRecord } from './contact-record';
import { contactStore } from './contact-store';
import { friendshipStore } from './friendship-store';
import {
  ContactAcceptRequest,
  ContactAcceptResponse,
  ContactAddRequest,
  ContactAddResponse,
  ContactBlockRequest,
  ContactBlockResponse,
  ContactDeleteRequest,
  ContactDeleteResponse,
  type ContactRecommendPb,
  ContactRecommendRequest,
  ContactRecommendResponse,
  ContactRejectRequest,
  ContactRejectResponse,
  type FriendshipPb,
  FriendshipReceiveRequest,
  FriendshipReceiveResponse,
  FriendshipSendRequest,
  FriendshipSendResponse,
} from './messages';

/** These errors mean that the contact list is outdated. */
const RESYNC_ERRORS: ReadonlySet<ErrorCode> = new Set([
  ErrorCode.CONTACT_SELF_FRIEND_IS_FULL,
  ErrorCode.CONTACT_TARGET_FRIEND_IS_FULL,
  ErrorCode.CONTACT_NOT_PENDING,
]);

const onFailure = ({ code }: NetError) => {
  if (RESYNC_ERRORS.has(code)) contactStore.reload();
};

const showSuccess = (text = currentTranslation.t.ui.word.success) =>
  eventBus.emit('notifier', 'success', text);

function updateGifts(playerIds: readonly string[], friendships?: readonly FriendshipPb[] | null) {
  friendshipStore.update(friendships);
  // The server leaves out gifts that were already sent or received, for example on another device.
  if ((friendships?.length ?? 0) < playerIds.length) friendshipStore.reload();
}

const isFriendListFull = () =>
  contactStore.getContacts(ContactType.FRIEND).length >= resolve(ContactConfig).cfg.limit[ContactType.FRIEND];

export const ContactService = {
  add: (playerId: string) =>
    perform(ContactAddRequest.create({ playerId }), ContactAddResponse, 'none', {
      after: () => showSuccess(currentTranslation.t.ui.contact.applied),
    }),

  async accept({ toId: playerId }: ContactRecord) {
    if (isFriendListFull()) {
      await eventBus.emit('error', ErrorCode.CONTACT_SELF_FRIEND_IS_FULL);
      return false;
    }
    return perform(ContactAcceptRequest.create({ playerId }), ContactAcceptResponse, 'none', {
      onFailure,
      after: () => showSuccess(),
    });
  },

  reject: ({ toId: playerId }: ContactRecord) =>
    perform(ContactRejectRequest.create({ playerId }), ContactRejectResponse, 'none', {
      onFailure,
      after: () => showSuccess(),
    }),

  delete: (playerId: string) =>
    perform(ContactDeleteRequest.create({ playerId }), ContactDeleteResponse, 'none', {
      after: () => showSuccess(),
    }),

  block: (playerId: string) =>
    perform(ContactBlockRequest.create({ playerId }), ContactBlockResponse, 'none', {
      after: () => showSuccess(currentTranslation.t.ui.contact.blocked),
    }),

  /** Returns null if the request fails. */
  async recommend(cursor: number): Promise<readonly ContactRecommendPb[] | null> {
    const request = ContactRecommendRequest.create({ cursor });
    const response = await sendRequest(request, ContactRecommendResponse);
    return response && (response.contacts ?? []);
  },

  sendFriendship: (playerIds: readonly string[]) =>
    perform(FriendshipSendRequest.create({ playerIds: [...playerIds] }), FriendshipSendResponse, 'none', {
      after({ friendships }) {
        updateGifts(playerIds, friendships);
        return showSuccess();
      },
    }),

  /** Accepts gifts from friends until the daily limit is reached. */
  async receiveFriendship(playerIds: readonly string[]) {
    const { remainingReceiveDailyLimit } = friendshipStore;
    if (!remainingReceiveDailyLimit) {
      const { contact } = currentTranslation.t.ui;
      await eventBus.emit('notifier', 'info', contact.friendshipReceiveDailyLimit);
      return false;
    }
    const allowed = playerIds.slice(0, remainingReceiveDailyLimit);
    if (!allowed.length) return false;
    const request = FriendshipReceiveRequest.create({ playerIds: allowed });
    return perform(request, FriendshipReceiveResponse, 'auto', {
      after: ({ friendships }) => updateGifts(allowed, friendships),
    });
  },
};
