import { sendRequest, changeWithResponse } from '@/core/requests';
import type { ChatChannel } from '@/proto-enums';
import { addressee, showSent } from '../chat/chat-service';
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
    const toId = addressee(channel, playerId);
    const request = ShareCreateRequest.create({ type, refId, cfgId, channel, toId });
    const response = await changeWithResponse(request, ShareCreateResponse, undefined, { repeatable: true });
    return response && showSent(channel, response);
  },

  /**
   * Returns the current state. If the asset no longer exists, `available` is false. Returns null if the response was
   * lost.
   */
  async resolve(shareId: string) {
    if (!shareId) return null;
    let refused = false;
    const response = await sendRequest(ShareResolveRequest.create({ shareId }), ShareResolveResponse, {
      onFailure: (_, answered) => void (refused = answered),
    });
    return response ?? (refused ? ShareResolveResponse.create({ available: false }) : null);
  },
};
