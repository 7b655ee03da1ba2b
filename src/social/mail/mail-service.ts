import { sendRequest, change, perform } from '@/core/requests';
import type { NetError } from '@/net/net-error';
import { ErrorCode, MailStatus, NoticeChannel } from '@/proto-enums';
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

/** An error can mean that the mail was already claimed or deleted, for example on another device. */
const updateAfterError =
  (id: string) =>
  ({ code }: NetError) => {
    if (code === ErrorCode.MAIL_IS_CLAIMED) mailStore.find(id)?.setStatus(MailStatus.claimed);
    if (code === ErrorCode.MAIL_NOT_FOUND) mailStore.remove(id);
  };

export const MailService = {
  /** Without a cursor, loads the newest mails. */
  async list(cursor: { id: string; createdAt: number } | null, old: boolean) {
    const { id: cursorId = '', createdAt = 0 } = cursor ?? {};
    const changed = evictStore.isEvicted(NoticeChannel.mail);
    // A notice about newer mails can arrive during the request. A reset after the request would delete this notice.
    evictStore.reset(NoticeChannel.mail);
    const request = MailListRequest.create({ cursorId, createdAt, old });
    const response = await sendRequest(request, MailListResponse);
    if (!response && changed) evictStore.markOutdated(NoticeChannel.mail);
    return response;
  },

  create(toId: string, content: string) {
    const request = MailCreateRequest.create({ toId, content });
    return change(request, MailCreateResponse, ({ enableAt }) => mailStore.startCooldown(enableAt), {
      repeatable: true,
    });
  },

  claim(id: string) {
    const onFailure = updateAfterError(id);
    return perform(MailClaimRequest.create({ id }), MailClaimResponse, 'auto', {
      onFailure,
      after: () => mailStore.find(id)?.setStatus(MailStatus.claimed),
    });
  },

  delete(id: string) {
    const onFailure = updateAfterError(id);
    const request = MailDeleteRequest.create({ id });
    return change(request, MailDeleteResponse, () => mailStore.remove(id), { onFailure });
  },
};
