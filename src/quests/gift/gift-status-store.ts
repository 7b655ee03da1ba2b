import { runInAction } from 'mobx';
import { attentionKeys } from '@/attention/attention-keys';
import { attentionService } from '@/attention/attention-service';
import { logger } from '@/core/logger';
import { observed } from '@/core/observed';
import { Replay } from '@/core/replay';
import { readStored, writeStored } from '@/core/storage';
import { playerStore } from '@/player/player-store';
import { ClaimStatus } from '@/proto-enums';
import { GiftService } from './gift-service';

const ANSWER_LIFE_MS = 5000;

interface Stored {
  id?: string | null;
  status?: ClaimStatus;
}

/** What the server last said of a gift, kept on the device so that dots are right before it answers again. */
export abstract class GiftStatusStore {
  private known: { owner: string | null; status: ClaimStatus };
  private readonly replay = new Replay().setDuration(ANSWER_LIFE_MS);

  constructor(private readonly key: string) {
    const { id = null, status = ClaimStatus.active } = (readStored(key) ?? {}) as Stored;
    this.known = { owner: id, status };
    observed(this, 'known');
  }

  protected abstract load(): Promise<void>;

  get status() {
    const { owner, status } = this.known;
    return owner === playerStore.id ? status : ClaimStatus.active;
  }

  fetchData() {
    return this.attempt(this.replay.resolve(() => this.load()));
  }

  /** Asks again after something that may have earned the gift. */
  refresh() {
    return this.attempt(this.replay.forceResolve(() => this.load()));
  }

  /**
   * Asks without keeping the caller waiting. While the game starts a failure is thrown; it is dropped here,
   * and the known status stays.
   */
  private attempt(question: Promise<void>) {
    return question.catch((error: unknown) => logger.warn('The status of a gift is not known', error));
  }

  setStatus(status: ClaimStatus) {
    const owner = playerStore.id;
    runInAction(() => (this.known = { owner, status }));
    writeStored(this.key, { id: owner, status } satisfies Stored);
  }
}

/** The gift for tying the account to an address or an account elsewhere. */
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

/** The gift for joining the community's chat. */
export class DiscordJoinRewardStore extends GiftStatusStore {
  constructor() {
    super('discord-join-rewards');
  }

  protected load() {
    return GiftService.discordClaimStatus(this);
  }
}
