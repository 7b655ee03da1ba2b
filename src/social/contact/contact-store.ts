import { runInAction } from 'mobx';
import {
  CmdAcceptContactResultPb,
  CmdAddContactResultPb,
  CmdBlockContactResultPb,
  CmdDelContactResultPb,
  type CmdResultPb,
} from '@/alias/cmd-results';
import { eventBus } from '@/core/event-bus';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import {
  type RecordAdapter,
  applyAddRemoveStream,
  mergeRecordsById,
  removeRecords,
} from '@/core/record-list';
import { registerStore } from '@/core/store-tiers';
import { currentTranslation } from '@/i18n-shared';
import type { ContactType } from '@/proto-enums';
import { ContactRecord } from './contact-record';
import { ContactListRequest, ContactListResponse, type ContactPb } from './messages';

const ADAPTER: RecordAdapter<ContactRecord, ContactPb, string> = {
  getEntityId: ({ id }) => id,
  getPbId: ({ id }) => id ?? '',
  update: (contact, { type }) => contact.setType(type),
  fromPb: ContactRecord.fromPb,
};

const addedContact = (result: object) =>
  result instanceof CmdAddContactResultPb ||
  result instanceof CmdBlockContactResultPb ||
  result instanceof CmdAcceptContactResultPb
    ? result.contact
    : null;

/** The player's friends, friend requests in both directions, and blocked players. */
export class ContactStore extends FeatureModule {
  contacts: ContactRecord[] = [];

  constructor() {
    super({ eager: true });
    makeFieldsObservable(this, 'contacts');
  }

  protected override onInitialize() {
    return [this.onResults((results) => this.applyResults(results))];
  }

  protected override async onFetchData() {
    const { contacts } = await this.sendRequest(ContactListRequest.create({}), ContactListResponse);
    this.set((contacts ?? []).map(ContactRecord.fromPb));
  }

  protected override onDispose() {
    this.contacts = [];
  }

  private set(contacts: ContactRecord[]) {
    runInAction(() => (this.contacts = contacts));
  }

  private get byType() {
    const lists = new Map<ContactType, ContactRecord[]>();
    for (const contact of this.contacts)
      lists.set(contact.type, [...(lists.get(contact.type) ?? []), contact]);
    return lists;
  }
  private get byPlayer() {
    return new Map(this.contacts.toReversed().map((contact) => [contact.toId, contact]));
  }

  getContacts(type: ContactType): readonly ContactRecord[] {
    return this.byType.get(type) ?? [];
  }

  /** Null if the player is neither a friend nor blocked, and no friend request is pending. */
  contactType(playerId: string) {
    return this.byPlayer.get(playerId)?.type ?? null;
  }

  /** Whether a friend request from another player is pending. */
  get attention() {
    return this.contacts.some(({ canApprove }) => canApprove);
  }

  private async applyResults(results: readonly CmdResultPb[]) {
    const friendRequests: ContactPb[] = [];
    applyAddRemoveStream(
      results,
      {
        isAdd: (result) => addedContact(result) != null,
        getAdd: (result) => addedContact(result)!,
        isRemove: (result) => result instanceof CmdDelContactResultPb,
        getRemoveId: (result) => (result as CmdDelContactResultPb).playerId ?? '',
      },
      (added, removedIds) => {
        this.remove(removedIds);
        this.addOrUpdate(added);
        friendRequests.push(...added.filter((record) => ContactRecord.fromPb(record).canApprove));
      },
    );
    const { contact } = currentTranslation.t.ui;
    for (const _ of friendRequests) await eventBus.emit('notifier', 'success', contact.newApplication);
  }

  /** Adds new contacts. For known ones, only updates the type. */
  addOrUpdate(records: readonly ContactPb[]) {
    this.set(mergeRecordsById(this.contacts, records, ADAPTER).records);
  }

  remove(playerIds: readonly string[]) {
    this.set(removeRecords(this.contacts, playerIds, ({ toId }) => toId).records);
  }
}

export const contactStore = registerStore('contactStore', new ContactStore());
