import { CmdResultsPb } from '@/alias/cmd-results';
import { number, struct, push, record, records, request, response, text, texts } from '@/net/record';
import type { ContactType } from '@/proto-enums';

export class ContactPb extends struct('ContactPb', {
  id: text('a'),
  toId: text('b'),
  initiator: text('c'),
  type: number<ContactType>('d'),
  createdAt: number('e'),
}) {}

export class ContactRecommendPb extends struct('ContactRecommendPb', {
  playerId: text('a'),
  connectedAt: number('b'),
}) {}

export class FriendshipPb extends struct('FriendshipPb', {
  id: text('a'),
  fromId: text('b'),
  toId: text('c'),
  sentAt: number('d'),
  receivedAt: number('e'),
}) {}

export class ContactListRequest extends request('ContactListRequest', '/api/contact/list', {}) {}
export class ContactListResponse extends response('ContactListResponse', {
  contacts: records('a', () => ContactPb),
}) {}

export class ContactAddRequest extends request('ContactAddRequest', '/api/contact/add', {
  playerId: text('a'),
}) {}
export class ContactAddResponse extends response('ContactAddResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class ContactAcceptRequest extends request('ContactAcceptRequest', '/api/contact/accept', {
  playerId: text('a'),
}) {}
export class ContactAcceptResponse extends response('ContactAcceptResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class ContactRejectRequest extends request('ContactRejectRequest', '/api/contact/reject', {
  playerId: text('a'),
}) {}
export class ContactRejectResponse extends response('ContactRejectResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class ContactDeleteRequest extends request('ContactDeleteRequest', '/api/contact/delete', {
  playerId: text('a'),
}) {}
export class ContactDeleteResponse extends response('ContactDeleteResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class ContactBlockRequest extends request('ContactBlockRequest', '/api/contact/block', {
  playerId: text('a'),
}) {}
export class ContactBlockResponse extends response('ContactBlockResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class ContactRecommendRequest extends request('ContactRecommendRequest', '/api/contact/recommend', {
  /** `connectedAt` of the last loaded player, or 0 for the first page. */
  cursor: number('a'),
}) {}
export class ContactRecommendResponse extends response('ContactRecommendResponse', {
  contacts: records('a', () => ContactRecommendPb),
}) {}

export class FriendshipListRequest extends request('FriendshipListRequest', '/api/friendship/list', {}) {}
export class FriendshipListResponse extends response('FriendshipListResponse', {
  friendships: records('a', () => FriendshipPb),
}) {}

export class FriendshipSendRequest extends request('FriendshipSendRequest', '/api/friendship/send', {
  playerIds: texts('a'),
}) {}
export class FriendshipSendResponse extends response('FriendshipSendResponse', {
  friendships: records('a', () => FriendshipPb),
  results: record('b', () => CmdResultsPb),
}) {}

export class FriendshipReceiveRequest extends request('FriendshipReceiveRequest', '/api/friendship/receive', {
  playerIds: texts('a'),
}) {}
export class FriendshipReceiveResponse extends response('FriendshipReceiveResponse', {
  results: record('a', () => CmdResultsPb),
  friendships: records('b', () => FriendshipPb),
}) {}

export class FriendshipSendMessage extends push('FriendshipSendMessage', '/api/friendship/message', {
  friendship: record('a', () => FriendshipPb),
}) {}
