/*
 * Chooses the title and body that the mail screens show for a record. A translation comes before
 * the original, text written by a player goes through `PlayerText`, and other text comes from the
 * templates in `t.cfg.mail`.
 */
import type { ReactNode } from 'react';
import type { Translator } from '@/i18n-shared';
import { PlayerText } from '../player/player-text';
import type { MailRecord } from './mail-record';

/** Mails that this version of the client doesn't support have a general title. */
export const mailTitle = (t: Translator, { data }: MailRecord): ReactNode =>
  data.type === undefined ? t.ui.mail.label : t.cfg.mail[data.type].title(data);

/**
 * Without player text, a mail of an unsupported type gives `false`, which React renders as
 * nothing.
 */
export const originalContent = (t: Translator, { data, userSentContent }: MailRecord): ReactNode =>
  userSentContent === null ? (
    data.type !== undefined && t.cfg.mail[data.type].content(data)
  ) : (
    <PlayerText text={userSentContent} />
  );

export const displayContent = (t: Translator, mail: MailRecord) =>
  mail.translatedContent ? <PlayerText text={mail.translatedContent} /> : originalContent(t, mail);
