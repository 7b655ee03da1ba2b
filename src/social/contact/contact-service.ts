import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { ask, perform } from '@/core/requests';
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
  FriendshipReceiveRequest,
  FriendshipReceiveResponse,
  FriendshipSendRequest,
  FriendshipSendResponse,
} from './messages';

/** These errors mean that the list held here is out of date. */
const RESYNC_ERRORS: ReadonlySet<ErrorCode> = new Set([
  ErrorCode.CONTACT_SELF_FRIEND_IS_FULL,
  ErrorCode.CONTACT_TARGET_FRIEND_IS_FULL,
  ErrorCode.CONTACT_NOT_PENDING,
]);

const onFailure = ({ code }: NetError) => {
  if (RESYNC_ERRORS.has(code)) contactStore.reload();
};

async function succeed(reply: object | null, text = currentTranslation.t.ui.word.success) {
  if (reply) await eventBus.emit('notifier', 'success', text);
  return !!reply;
}

const isFriendListFull = () =>
  contactStore.getContacts(ContactType.FRIEND).length >= resolve(ContactConfig).cfg.limit[ContactType.FRIEND];

/** Friends, applications and gifts. Each answers whether it was done; failures have been reported by then. */
export const ContactService = {
  async add(playerId: string) {
    const reply = await perform(ContactAddRequest.create({ playerId }), ContactAddResponse, 'none');
    return succeed(reply, currentTranslation.t.ui.contact.applied);
  },

  async accept({ toId: playerId }: ContactRecord) {
    if (isFriendListFull()) {
      await eventBus.emit('error', ErrorCode.CONTACT_SELF_FRIEND_IS_FULL);
      return false;
    }
    const request = ContactAcceptRequest.create({ playerId });
    return succeed(await perform(request, ContactAcceptResponse, 'none', { onFailure }));
  },

  async reject({ toId: playerId }: ContactRecord) {
    const request = ContactRejectRequest.create({ playerId });
    return succeed(await perform(request, ContactRejectResponse, 'none', { onFailure }));
  },

  delete: async (playerId: string) =>
    succeed(await perform(ContactDeleteRequest.create({ playerId }), ContactDeleteResponse, 'none')),

  async block(playerId: string) {
    const reply = await perform(ContactBlockRequest.create({ playerId }), ContactBlockResponse, 'none');
    return succeed(reply, currentTranslation.t.ui.contact.blocked);
  },

  /** A page of players to get to know; null without an answer. */
  async recommend(cursor: number): Promise<readonly ContactRecommendPb[] | null> {
    const request = ContactRecommendRequest.create({ cursor });
    const reply = await ask(request, ContactRecommendResponse);
    return reply && (reply.contacts ?? []);
  },

  async sendFriendship(playerIds: readonly string[]) {
    const request = FriendshipSendRequest.create({ playerIds: [...playerIds] });
    const reply = await perform(request, FriendshipSendResponse, 'none');
    friendshipStore.update(reply?.friendships);
    return succeed(reply);
  },

  /** As many as the day's limit still allows. */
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
    const reply = await perform(request, FriendshipReceiveResponse, 'auto');
    friendshipStore.update(reply?.friendships);
    return !!reply;
  },
};
