/*
 * Stores a mailbox per player and answers the requests to list, claim, delete and write mails. New
 * mails enter through `sendMail`, which other features can call too, and the handlers read through
 * `mailsOf`, so an expired mail counts as missing even while it is still stored. A mail with
 * rewards goes from claimable to claimed; one without rewards stays unread here.
 */
import { DAY_MS, SECOND_MS } from '@/core/time-units';
import { CmdSource, ErrorCode, MailStatus, MailType, NoticeChannel, ContactType } from '@/proto-enums';
import { EvictUpdateMessage } from '@/social/chat/messages';
import { type MailData, mailRewardCmds, parseMailData } from '@/social/mail/mail-data';
import { MAIL_MAX_LENGTH, MAIL_MIN_LENGTH } from '@/social/mail/mail-length';
import {
  MailClaimRequest,
  MailClaimResponse,
  MailCreateRequest,
  MailCreateResponse,
  MailDeleteRequest,
  MailListRequest,
  MailListResponse,
  MailPb,
} from '@/social/mail/messages';
import { apply } from '../../rules/engine';
import { push } from '../../wire/main-channel';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Complete, type Player, definePlayerData, world } from '../../world/world';
import { findPlayer } from '../player/player';
import { contactTypeOf } from './contact';

const PAGE_SIZE = 20;
const EXPIRES_AFTER_MS = 30 * DAY_MS;
const COOLDOWN_MS = 10 * SECOND_MS;
const SYSTEM_ID = '0';

type Mail = Complete<MailPb>;

/**
 * The status follows from the data: a mail that yields at least one reward command starts as
 * claimable. The rewards themselves aren't stored, as the claim derives them again from `data`.
 */
function newMail(fromId: string, data: MailData, createdAt = Date.now()): Mail {
  const status = mailRewardCmds(data).length ? MailStatus.claimable : MailStatus.unread;
  return { id: world().nextId(), fromId, data: JSON.stringify(data), status, createdAt };
}

/**
 * The starter mail is dated by the profile's creation, so its 30 days run from then.
 */
const mailboxData = definePlayerData('mail', ({ profile }) => ({
  enableAt: 0,
  /** The newest mail is first. */
  mails: [newMail(SYSTEM_ID, { type: MailType.starterReward }, profile.createdAt)],
}));

/** The player's mails without expired ones. */
export const mailsOf = (player: Player) =>
  mailboxData(player).mails.filter(({ createdAt }) => createdAt > Date.now() - EXPIRES_AFTER_MS);

/**
 * Checks neither cooldown nor blocking; that is up to the caller. The new mail must go in front,
 * because paging relies on the order of the array.
 */
export function sendMail(to: Player, data: MailData, fromId = SYSTEM_ID) {
  // This also deletes expired mails.
  mailboxData(to).mails = [newMail(fromId, data), ...mailsOf(to)];
  push(to, EvictUpdateMessage.create({ type: NoticeChannel.mail }));
}

const findMail = (player: Player, id?: string | null) =>
  mailsOf(player).find((mail) => mail.id === id) ?? refuse(ErrorCode.MAIL_NOT_FOUND);

/**
 * The id breaks ties between mails of the same millisecond. The comparison is strict, so a mail
 * isn't newer than itself and the cursor mail isn't sent twice.
 */
const isNewer = (a: Pick<Mail, 'id' | 'createdAt'>, b: Pick<Mail, 'id' | 'createdAt'>) =>
  a.createdAt === b.createdAt ? a.id > b.id : a.createdAt > b.createdAt;

route(MailListRequest, (player, { cursorId, createdAt, old }) => {
  const cursor = { id: cursorId ?? '', createdAt: createdAt ?? 0 };
  // The cursor is compared by time and id instead of being looked up, so paging still works after
  // that mail was deleted.
  const found = mailsOf(player).filter(
    (mail) => !cursor.id || (old ? isNewer(cursor, mail) : isNewer(mail, cursor)),
  );
  return MailListResponse.create({
    enableAt: mailboxData(player).enableAt,
    mails: found.slice(0, PAGE_SIZE).map((mail) => MailPb.create(mail)),
    more: found.length > PAGE_SIZE,
  });
});

route(MailClaimRequest, (player, { id }) => {
  const mail = findMail(player, id);
  // This check must precede the next one, which would also catch claimed mails but report the less
  // precise error.
  if (mail.status === MailStatus.claimed) refuse(ErrorCode.MAIL_IS_CLAIMED);
  if (mail.status !== MailStatus.claimable) refuse(ErrorCode.MAIL_IS_NOT_CLAIMABLE);
  // `mail` is the stored object, not a copy, so this changes the mailbox. It happens before the
  // rewards are applied.
  mail.status = MailStatus.claimed;
  const gain = mailRewardCmds(parseMailData(mail.data));
  return MailClaimResponse.create({ results: apply(player, CmdSource.MAIL_REWARDS, gain) });
});

route(MailDeleteRequest, (player, { id }) => {
  const mail = findMail(player, id);
  // Otherwise a player could lose unclaimed rewards.
  if (mail.status === MailStatus.claimable) refuse(ErrorCode.BAD_REQUEST);
  const box = mailboxData(player);
  box.mails = box.mails.filter((each) => each !== mail);
});

route(MailCreateRequest, (player, { toId, content = '' }) => {
  const to = findPlayer(toId);
  const length = content?.length ?? 0;
  if (to === player || length < MAIL_MIN_LENGTH || length > MAIL_MAX_LENGTH) refuse(ErrorCode.BAD_REQUEST);
  if (player.profile.muteUntil > Date.now()) refuse(ErrorCode.PLAYER_IS_MUTED);
  if (mailboxData(player).enableAt > Date.now()) refuse(ErrorCode.OPERATION_TOO_FREQUENT);
  // If the recipient has blocked the sender, the mail is discarded without an error.
  if (contactTypeOf(to, player) !== ContactType.BLOCKED)
    sendMail(to, { type: MailType.userSent, content: content! }, player.id);
  // The wait also starts when the mail was discarded, so the answer doesn't reveal the block to
  // the sender. A mail sent at 5,000 ms allows the next one from 15,000 ms on.
  mailboxData(player).enableAt = Date.now() + COOLDOWN_MS;
  return MailCreateResponse.create({ enableAt: mailboxData(player).enableAt });
});
