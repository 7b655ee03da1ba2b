/*
 * Sends the player's requests to the server and passes on the answers. Creation goes through
 * `HttpClient`, the keepalive through `RsocketClient`, and the others through shared request
 * helpers. The name and avatar changes also hand over a callback that writes the new value to
 * `playerStore`. The store imports this module too, for the keepalive; the cycle works because
 * both sides use the other's export only inside functions that run after loading.
 */
import { resolve } from '@/core/container';
import { sendRequest, perform, save } from '@/core/requests';
import { HttpClient, emitNetError } from '@/net/http-client';
import { requestByIds } from '@/net/request-by-ids';
import { RsocketClient } from '@/net/rsocket-client';
import { ErrorCode } from '@/proto-enums';
import {
  PlayerChangeAvatarRequest,
  PlayerChangeAvatarResponse,
  PlayerChangeNameRequest,
  PlayerChangeNameResponse,
  PlayerConvertCrystalRequest,
  PlayerConvertCrystalResponse,
  PlayerCreateRequest,
  PlayerCreateResponse,
  PlayerKeepaliveRequest,
  PlayerListRequest,
  PlayerListResponse,
  type PlayerViewPb,
  PlayerViewRequest,
  PlayerViewResponse,
} from './messages';
import { playerStore } from './player-store';

export const PlayerService = {
  /** Uses HTTP, because the WebSocket connection requires an existing player. Returns null on success. */
  async create(name: string, avatarId: number): Promise<ErrorCode | null> {
    // This code is returned unless the handler below finds that the name is taken. After a
    // timeout, for example, the error is emitted and the caller gets `ERROR`.
    let failure = ErrorCode.ERROR;
    const response = await resolve(HttpClient).request(
      PlayerCreateRequest.create({ name, avatarId }),
      PlayerCreateResponse,
      async (error) => {
        // A taken name is left to the caller to show, so it isn't emitted as a network error as
        // well.
        if (error.code === ErrorCode.PLAYER_NAME_EXISTS) failure = error.code;
        else await emitNetError(error);
      },
    );
    return response ? null : failure;
  },

  keepalive: () => resolve(RsocketClient).send(PlayerKeepaliveRequest.create({})),

  /**
   * Returns the players in the order of `ids`. If a request fails, its players are missing, and `onFailed` receives
   * their ids.
   */
  async list(ids: readonly string[], onFailed?: (ids: readonly string[]) => void): Promise<PlayerViewPb[]> {
    const toRequest = (batch: string[]) => PlayerListRequest.create({ ids: batch });
    const responses = await requestByIds(ids, toRequest, PlayerListResponse, onFailed);
    // A response without `players` adds nothing, instead of putting `undefined` into the list.
    return responses.flatMap(({ players }) => players ?? []);
  },

  view: (id: string) => sendRequest(PlayerViewRequest.create({ id }), PlayerViewResponse),

  changeName: (name: string) =>
    perform(PlayerChangeNameRequest.create({ name }), PlayerChangeNameResponse, 'none', {
      // The name comes from the argument, so the store gets it even if the results contain only
      // the new diamond balance.
      after: () => playerStore.setName(name),
    }),

  changeAvatar: (avatarId: number) =>
    save(PlayerChangeAvatarRequest.create({ avatarId }), PlayerChangeAvatarResponse, () =>
      playerStore.setAvatarId(avatarId),
    ),

  convertCrystal: (count: number) =>
    perform(PlayerConvertCrystalRequest.create({ count }), PlayerConvertCrystalResponse, 'dialog'),
};
