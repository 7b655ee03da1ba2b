import { sendRequest, changeWithResponse } from '@/core/requests';
import type { ChatChannel } from '@/proto-enums';
import { getReceiverId, showSentMessage } from '../chat/chat-service';
import {
  ShareCreateRequest,
  ShareCreateResponse,
  ShareResolveRequest,
  ShareResolveResponse,
} from './messages';
import type { ShareTarget } from './share-target';

export const ShareService = {
  /** Returns the new chat message, or null if the request fails. */
  async create({ type, refId, cfgId }: ShareTarget, channel: ChatChannel, playerId?: string) {
    const toId = getReceiverId(channel, playerId);
    const request = ShareCreateRequest.create({ type, refId, cfgId, channel, toId });
    const response = await changeWithResponse(request, ShareCreateResponse, undefined, { repeatable: true });
    return response && showSentMessage(channel, response);
  },

  /**
   * If the shared asset or invitation no longer exists, `available` is false. Returns null if the response was lost.
   */
  async resolve(shareId: string) {
    if (!shareId) return null;
    let refused = false;
    const response = await sendRequest(ShareResolveRequest.create({ shareId }), ShareResolveResponse, {
      onFailure: (_, hasResponse) => void (refused = hasResponse),
    });
    return response ?? (refused ? ShareResolveResponse.create({ available: false }) : null);
  },
};
