/*
 * Holds one mail, created by `fromPb` from the server's message and the read marks of this device.
 * The parsed data stays as it is, while status and translation are observable and change through
 * setters. The getters derive rewards, sender kind and attention from these fields.
 */
import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import { MailStatus, MailType } from '@/proto-enums';
import { type MailData, mailRewardCmds, parseMailData } from './mail-data';
import type { MailPb } from './messages';

export class MailRecord {
  status = MailStatus.unread;
  translatedContent = '';
  /** Language of the original text, as detected by the translation. */
  sourceLocale = '';

  constructor(
    readonly id: string,
    readonly fromId: string,
    readonly data: MailData,
    readonly createdAt: number,
  ) {
    makeFieldsObservable(this, 'status', 'translatedContent', 'sourceLocale');
  }

  static fromPb({ id, fromId, data, status, createdAt }: MailPb, isRead: (id: string) => boolean) {
    const mail = new MailRecord(id ?? '', fromId ?? '', parseMailData(data), createdAt ?? 0);
    const storedStatus = status ?? MailStatus.unread;
    // A read mark only replaces the status unread. A claimable mail stays claimable, so its
    // rewards aren't hidden by a mark.
    mail.setStatus(storedStatus === MailStatus.unread && isRead(mail.id) ? MailStatus.read : storedStatus);
    return mail;
  }

  get cmds() {
    return mailRewardCmds(this.data);
  }
  get system() {
    return this.fromId === '0';
  }
  get attention() {
    // A claimable mail keeps asking for attention until its status changes; reading it is not
    // enough.
    return this.status === MailStatus.claimable || this.status === MailStatus.unread;
  }
  /** The text of a mail from a player. Null for all other mails. */
  get userSentContent() {
    return this.data.type === MailType.userSent ? (this.data.content ?? '') : null;
  }

  setStatus(status: MailStatus) {
    runInAction(() => (this.status = status));
  }

  /**
   * Empty or missing values keep the current ones, so copying from a mail without a translation
   * erases nothing.
   */
  setTranslation(content?: string, sourceLocale?: string) {
    runInAction(() => {
      this.translatedContent = content || this.translatedContent;
      this.sourceLocale = sourceLocale || this.sourceLocale;
    });
  }

  canTranslate(ownId: string) {
    // Text that consists only of spaces has nothing to translate, and mails of other types have
    // null here.
    return !this.system && this.fromId !== ownId && !!this.userSentContent?.trim();
  }
}
