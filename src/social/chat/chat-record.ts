import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import { type AuctionCurrency, ChatChannel, type Quality, type ShareType } from '@/proto-enums';
import { addMissingMentions } from './mentions';
import type { ChatPb } from './messages';

/** An asset (such as a hero), an auction listing or an invitation that the sender has shared. */
export interface SharedContent {
  id: string;
  type: ShareType | null;
  cfgId: number | null;
  quality: Quality | null;
  price: number | null;
  currency: AuctionCurrency | null;
  /** 0 if the content never expires. */
  expireAt: number;
}

export class ChatRecord {
  readonly id: string;
  readonly fromId: string;
  /** Id of the receiving player or guild. Empty in the public channel. */
  readonly toId: string;
  readonly message: string;
  readonly channel: ChatChannel;
  readonly createdAt: number;
  /** Language of the sender's user interface. */
  readonly locale: string;
  readonly share: SharedContent | null;
  translatedMessage = '';
  /** Language of the original text, as detected by the translation. */
  sourceLocale = '';

  constructor(record: ChatPb) {
    this.id = record.id ?? '';
    this.fromId = record.fromId ?? '';
    this.toId = record.toId ?? '';
    this.message = record.message ?? '';
    this.channel = record.channel ?? ChatChannel.PUBLIC;
    this.createdAt = record.createdAt ?? 0;
    this.locale = record.locale ?? '';
    this.share = record.shareId
      ? {
          id: record.shareId,
          type: record.shareType ?? null,
          cfgId: record.cfgId ?? null,
          quality: record.quality ?? null,
          price: record.price ?? null,
          currency: record.currency ?? null,
          expireAt: record.expireAt ?? 0,
        }
      : null;
    makeFieldsObservable(this, 'translatedMessage', 'sourceLocale');
  }

  get displayMessage() {
    return this.translatedMessage || this.message;
  }

  get translatable() {
    return !this.share && !this.translatedMessage && this.message.trim() !== '';
  }

  setTranslation(text?: string, sourceLocale?: string) {
    runInAction(() => {
      if (text) this.translatedMessage = addMissingMentions(this.message, text);
      if (sourceLocale) this.sourceLocale = sourceLocale;
    });
  }
}
