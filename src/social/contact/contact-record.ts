import { runInAction } from 'mobx';
import { observed } from '@/core/observed';
import { playerStore } from '@/player/player-store';
import { ContactType } from '@/proto-enums';
import type { ContactPb } from './messages';

/** What is between the player and another one. */
export class ContactRecord {
  type = ContactType.PENDING;

  constructor(
    readonly id: string,
    /** The other player. */
    readonly toId: string,
    /** The player who asked for the contact, or who blocked the other one. */
    readonly initiator: string,
    readonly createdAt: number,
  ) {
    observed(this, 'type');
  }

  static fromPb({ id, toId, initiator, createdAt, type }: ContactPb) {
    const contact = new ContactRecord(id ?? '', toId ?? '', initiator ?? '', createdAt ?? 0);
    contact.setType(type);
    return contact;
  }

  setType(type?: ContactType | null) {
    runInAction(() => (this.type = type ?? ContactType.PENDING));
  }

  /** The player has asked and waits for an answer. */
  get isWaiting() {
    return this.type === ContactType.PENDING && this.initiator === playerStore.id;
  }

  /** The other one has asked. */
  get canApprove() {
    return this.type === ContactType.PENDING && this.initiator !== playerStore.id;
  }
}
