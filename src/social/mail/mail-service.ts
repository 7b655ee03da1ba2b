import { MailStatus, NoticeChannel } from '@/proto-enums';
import { ask, perform } from '@/core/requests';
import { evictStore } from '../evict-store';
import { mailStore } from './mail-store';
import {
  MailClaimRequest,
  MailClaimResponse,
  MailCreateRequest,
  MailCreateResponse,
  MailDeleteRequest,
  MailDeleteResponse,
  MailListRequest,
  MailListResponse,
} from './messages';

/** Each but `list` answers whether it was done. */
export const MailService = {
  /** What lies before or after a mail; the newest ones without one. */
  async list(cursor: { id: string; createdAt: number } | null, old: boolean) {
    const { id: cursorId = '', createdAt = 0 } = cursor ?? {};
    const changed = evictStore.isEvicted(NoticeChannel.mail);
    // Before the answer: a notice that comes meanwhile tells of something newer.
    evictStore.reset(NoticeChannel.mail);
    const request = MailListRequest.create({ cursorId, createdAt, old });
    const reply = await ask(request, MailListResponse);
    if (!reply && changed) evictStore.mark(NoticeChannel.mail);
    return reply;
  },

  async create(toId: string, content: string) {
    const request = MailCreateRequest.create({ toId, content });
    const reply = await ask(request, MailCreateResponse);
    mailStore.startCooldown(reply?.enableAt);
    return !!reply;
  },

  async claim(id: string) {
    const reply = await perform(MailClaimRequest.create({ id }), MailClaimResponse, 'auto');
    if (reply) mailStore.find(id)?.setStatus(MailStatus.claimed);
    return !!reply;
  },

  async delete(id: string) {
    const reply = await ask(MailDeleteRequest.create({ id }), MailDeleteResponse);
    if (reply) mailStore.remove(id);
    return !!reply;
  },
};
