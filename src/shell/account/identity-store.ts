/*
 * Keeps the current user's sign-in methods as observable objects and derives from them whether to
 * remind a guest to link an account. Data arrives in two ways: addOrUpdate merges a list by id, as
 * after the store's own request, while setIdentities replaces the whole list.
 */
import { runInAction } from 'mobx';
import { attentionKeys } from '@/attention/attention-keys';
import { attentionService } from '@/attention/attention-service';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { type RecordAdapter, mergeRecordsById } from '@/core/record-list';
import { registerStore } from '@/core/store-tiers';
import { UserIdentitiesRequest, UserIdentitiesResponse, type UserIdentityPb } from '@/net/messages';
import { AuthProvider } from '@/proto-enums';
import { isUnboundGuest } from './identities';

export class UserIdentity {
  id = '';
  userId = '';
  /** User name or e-mail address. */
  username = '';
  provider = AuthProvider.username;
  /** Whether a password is set: 1 or 0, null if unknown. */
  password: number | null = null;
  verified = false;
  createdAt = 0;

  constructor() {
    makeFieldsObservable(this, 'id', 'userId', 'username', 'provider', 'password', 'verified', 'createdAt');
  }

  static fromPb = (pb: UserIdentityPb) => new UserIdentity().update(pb);

  /**
   * Overwrites every field, so one that is absent from the message falls back to its default
   * rather than keeping its old value. Returns the object itself for fromPb.
   */
  update(pb: UserIdentityPb) {
    runInAction(() => {
      this.id = pb.id ?? '';
      this.userId = pb.userId ?? '';
      this.username = pb.username ?? '';
      this.provider = pb.provider ?? AuthProvider.username;
      // 0 passes through ?? unchanged, so "no password" stays distinct from "unknown".
      this.password = pb.password ?? null;
      this.verified = pb.verified ?? false;
      this.createdAt = pb.createdAt ?? 0;
    });
    return this;
  }

  setPassword(value: number) {
    runInAction(() => (this.password = value));
  }
}

const ADAPTER: RecordAdapter<UserIdentity, UserIdentityPb, string> = {
  getEntityId: ({ id }) => id,
  // The same fallback as in update, so a message without an id is matched by the key its record
  // gets.
  getPbId: ({ id }) => id ?? '',
  update: (identity, pb) => void identity.update(pb),
  fromPb: UserIdentity.fromPb,
};

/** The sign-in methods of the current user. */
export class IdentityStore extends FeatureModule {
  records: readonly UserIdentity[] = [];

  constructor() {
    super({ eager: false });
    makeFieldsObservable(this, 'records');
  }

  /** Whether to remind a guest to link an e-mail address or another account. */
  get guestBindAttention() {
    // An empty list gives false, so there's no reminder before the methods are loaded. A lone
    // guest method gives true; guest plus e-mail gives false.
    return !attentionService.isIgnored(attentionKeys.guestAccountBind) && isUnboundGuest(this.records);
  }

  protected override async onFetchData() {
    this.addOrUpdate(
      (await this.sendRequest(UserIdentitiesRequest.create({}), UserIdentitiesResponse)).identities,
    );
  }

  protected override onDispose() {
    this.records = [];
  }

  addOrUpdate(list?: readonly UserIdentityPb[] | null) {
    // Merges into a copy, since the published array is read-only. If nothing changed, that array
    // stays in place.
    const { changed, records } = mergeRecordsById([...this.records], list, ADAPTER);
    if (changed) runInAction(() => (this.records = records));
  }

  setIdentities(list: readonly UserIdentityPb[]) {
    runInAction(() => (this.records = list.map(UserIdentity.fromPb)));
  }

  /**
   * Marks the password as set without fetching the list again. Does nothing if no record has this
   * provider.
   */
  setPassword(provider: AuthProvider) {
    this.records.find((identity) => identity.provider === provider)?.setPassword(1);
  }
}

export const identityStore = registerStore('identityStore', new IdentityStore());

export const ignoreGuestBindForToday = () => attentionService.ignoreForToday(attentionKeys.guestAccountBind);
