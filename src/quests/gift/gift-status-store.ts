import { runInAction } from 'mobx';
import { attentionKeys } from '@/attention/attention-keys';
import { attentionService } from '@/attention/attention-service';
import { logger } from '@/core/logger';
import { makeFieldsObservable } from '@/core/observable-fields';
import { Replay } from '@/core/replay';
import { readStored, writeStored } from '@/core/storage';
import { authState } from '@/net/auth-state';
import { playerStore } from '@/player/player-store';
import { ClaimStatus } from '@/proto-enums';
import { GiftService } from './gift-service';

const CACHE_MS = 5000;

interface Stored {
  id?: string | null;
  status?: ClaimStatus;
}

/** Stores the last status of a gift on the device, so that red dots are correct before the server responds. */
export abstract class GiftStatusStore {
  private saved: { owner: string | null; status: ClaimStatus };
  private readonly statusCache = new Replay().setDuration(CACHE_MS);

  constructor(private readonly key: string) {
    const { id = null, status = ClaimStatus.active } = (readStored(key) ?? {}) as Stored;
    this.saved = { owner: id, status };
    makeFieldsObservable(this, 'saved');
  }

  protected abstract load(): Promise<void>;

  get status() {
    const { owner, status } = this.saved;
    return owner === playerStore.id ? status : ClaimStatus.active;
  }

  fetchData() {
    return this.logErrors(this.statusCache.resolve(() => this.load(), authState.playerId));
  }

  /** Ignores the cache. Call this after an action that can change the status. */
  refresh() {
    return this.logErrors(this.statusCache.forceResolve(() => this.load(), authState.playerId));
  }

  /** Logs errors instead of throwing them, because the store still has the last status. */
  private logErrors(request: Promise<void>) {
    return request.catch((error: unknown) => logger.warn('The status of a gift could not be loaded', error));
  }

  setStatus(status: ClaimStatus) {
    const owner = playerStore.id;
    runInAction(() => (this.saved = { owner, status }));
    writeStored(this.key, { id: owner, status } satisfies Stored);
  }
}

/** The reward for linking an e-mail address or another account. */
export class AccountBindRewardStore extends GiftStatusStore {
  constructor() {
    super('account-bind-reward');
  }

  get attention() {
    return (
      !attentionService.isIgnored(attentionKeys.accountBindReward) && this.status !== ClaimStatus.claimed
    );
  }

  protected load() {
    return GiftService.accountBindRewardStatus(this);
  }
}

export const accountBindRewardStore = new AccountBindRewardStore();

export class DiscordJoinRewardStore extends GiftStatusStore {
  constructor() {
    super('discord-join-rewards');
  }

  protected load() {
    return GiftService.discordClaimStatus(this);
  }
}
