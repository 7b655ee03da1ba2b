import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import { playerStore } from '@/player/player-store';
import { ContactType } from '@/proto-enums';
import type { ContactPb } from './messages';

/** The relation between the player and another player. */
export class ContactRecord {
  type = ContactType.PENDING;

  constructor(
    readonly id: string,
    /** The other player's id. */
    readonly toId: string,
    /** Id of the player who sent the friend request or blocked the other one. */
    readonly initiator: string,
    readonly createdAt: number,
  ) {
    makeFieldsObservable(this, 'type');
  }

  static fromPb({ id, toId, initiator, createdAt, type }: ContactPb) {
    const contact = new ContactRecord(id ?? '', toId ?? '', initiator ?? '', createdAt ?? 0);
    contact.setType(type);
    return contact;
  }

  setType(type?: ContactType | null) {
    runInAction(() => (this.type = type ?? ContactType.PENDING));
  }

  /** Whether the player has sent a friend request that is still pending. */
  get isWaiting() {
    return this.type === ContactType.PENDING && this.initiator === playerStore.id;
  }

  /** Whether the other player has sent a friend request that is still pending. */
  get canApprove() {
    return this.type === ContactType.PENDING && this.initiator !== playerStore.id;
  }
}
