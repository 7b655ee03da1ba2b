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
  /** Answers with the message that shows the thing to its readers; null when it was refused. */
  async create({ type, refId, cfgId }: ShareTarget, channel: ChatChannel, playerId?: string) {
    const toId = addressee(channel, playerId);
    const request = ShareCreateRequest.create({ type, refId, cfgId, channel, toId });
    const response = await changeWithResponse(request, ShareCreateResponse, undefined, { repeatable: true });
    return response && showSent(channel, response);
  },

  /** The thing as it is now, or why it can't be shown any more; null when no answer came. */
  async resolve(shareId: string) {
    if (!shareId) return null;
    let refused = false;
    const response = await sendRequest(ShareResolveRequest.create({ shareId }), ShareResolveResponse, {
      onFailure: (_, answered) => void (refused = answered),
    });
    return response ?? (refused ? ShareResolveResponse.create({ available: false }) : null);
  },
};
