/*
 * Declares the mail record and the pairs of requests and responses for listing, claiming, sending
 * and deleting mail. Each field is bound to a short key that is unique only within its record, and
 * each request to its path.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import { boolean, number, struct, record, records, request, response, text } from '@/net/record';
import type { MailStatus } from '@/proto-enums';

/**
 * The data stays a string at this level, so a mail with broken or unsupported content can still be
 * decoded along with the others.
 */
export class MailPb extends struct('MailPb', {
  id: text('a'),
  /** Id of the sender. "0" is the system. */
  fromId: text('b'),
  /** A `MailData` object as JSON. */
  data: text('c'),
  status: number<MailStatus>('d'),
  createdAt: number('e'),
}) {}

export class MailListRequest extends request('MailListRequest', '/api/mail/list', {
  cursorId: text('a'),
  createdAt: number('b'),
  old: boolean('c'),
}) {}
export class MailListResponse extends response('MailListResponse', {
  /** When the player can send the next mail. */
  enableAt: number('a'),
  mails: records('b', () => MailPb),
  more: boolean('c'),
}) {}

export class MailClaimRequest extends request('MailClaimRequest', '/api/mail/claim', { id: text('a') }) {}
export class MailClaimResponse extends response('MailClaimResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class MailCreateRequest extends request('MailCreateRequest', '/api/mail/create', {
  toId: text('a'),
  content: text('b'),
}) {}
/**
 * Has an end time just like the list response, so the wait is known right after sending.
 */
export class MailCreateResponse extends response('MailCreateResponse', { enableAt: number('a') }) {}

export class MailDeleteRequest extends request('MailDeleteRequest', '/api/mail/delete', { id: text('a') }) {}
export class MailDeleteResponse extends response('MailDeleteResponse', {}) {}
