/*
 * Keeps the signed-in player's data in observable fields for screens and rules to read. Loading
 * replaces the fields shared with `PlayerPb` through `update`; after that, command results change
 * single fields through `updateByCmd`, and `PlayerService` sets the name and avatar directly. From
 * initialization on, the store also follows the connection and runs the keepalive timer while it's
 * up. Disposing stops the timer and restores the initial values, so the same instance can be
 * initialized again for another player.
 */
import { reaction, runInAction } from 'mobx';
import { CmdChangePlayerResultPb, type CmdResultPb } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { ServerClock } from '@/core/server-clock';
import { registerStore } from '@/core/store-tiers';
import { MINUTE_MS } from '@/core/time-units';
import { DEFAULT_AVATAR_ID } from '@/hero/tables/hero-bag-config';
import { ConnectionManager } from '@/net/connection-manager';
import { Session } from '@/net/session';
import { calcHeroCapacity, calcGearCapacity } from './bag-capacity';
import { PlayerDataRequest, PlayerDataResponse, PlayerPb } from './messages';
import { PlayerService } from './player-service';
import { PlayerLevelConfig } from './tables/player-level';
import { VipLevelConfig } from './tables/vip-level';

const KEEPALIVE_MS = 3 * MINUTE_MS;

/** Results contain the new value of these fields, not the difference. */
const NEW_VALUES = [
  'bountyPoint',
  'gold',
  'diamond',
  'crystal',
  'exp',
  'heroExp',
  'summonShard',
  'vipExp',
  'bagExpandTimes',
  'gearBagExpandTimes',
];

/**
 * Drops null and undefined but keeps 0 and empty strings. A result with `gold: 0` therefore
 * empties the balance, while a result without gold leaves it alone.
 */
const pick = (fields: readonly string[], source: object) =>
  Object.fromEntries(
    Object.entries(source).filter(([name, value]) => value != null && fields.includes(name)),
  );

/** The data of the signed-in player. */
export class PlayerStore extends FeatureModule {
  id = '';
  name = '';
  level = 0;
  avatarId = DEFAULT_AVATAR_ID;
  combatPower = 0;
  bountyPoint = 0;
  gold = 0;
  diamond = 0;
  crystal = 0;
  exp = 0;
  heroExp = 0;
  summonShard = 0;
  vipExp = 0;
  vipLevel = 0;
  bagExpandTimes = 0;
  gearBagExpandTimes = 0;
  banUntil = 0;
  muteUntil = 0;
  /** When the current connection started, in server time. */
  connectedAt = 0;
  disconnectedAt = 0;
  /** Always false for the signed-in player. Exists because screens read the same fields of every player. */
  readonly deleted: boolean = false;
  /** The fields in common with `PlayerPb`, and their initial values. */
  private readonly fields: (keyof PlayerStore & keyof PlayerPb)[];
  private readonly initialValues: object;
  private keepalive?: ReturnType<typeof setInterval>;

  constructor() {
    super({ eager: true });
    // The field initializers have run by now, so `in` finds every property declared above with a
    // value. A field of `PlayerPb` without a property of the same name here is never loaded.
    this.fields = Object.keys(PlayerPb.fields).filter((name) => name in this) as typeof this.fields;
    // Must be taken before anything changes the fields. `pick` skips null, so a shared field needs
    // an initial value other than null or undefined to be reset later.
    this.initialValues = pick(this.fields, this);
    makeFieldsObservable(this, ...this.fields);
  }

  get heroCapacity() {
    return calcHeroCapacity(this);
  }
  get gearIdentifiedCapacity() {
    return calcGearCapacity(this);
  }

  protected override onInitialize() {
    // `fireImmediately` covers a connection that already exists at initialization; otherwise the
    // keepalive would start only after the next reconnect.
    return [
      reaction(
        () => resolve(ConnectionManager).connected,
        (connected) => (connected ? this.startKeepalive() : this.stopKeepalive()),
        { fireImmediately: true },
      ),
      this.onResults((results) => this.applyResults(results)),
    ];
  }

  protected override async onFetchData() {
    const { player, serverStartedAt } = await this.sendRequest(
      PlayerDataRequest.create({}),
      PlayerDataResponse,
    );
    // Without a player record, the current values stay, rather than being reset.
    if (!player) return;
    this.update(player);
    ServerClock.initialize(player.createdAt ?? 0, serverStartedAt ?? 0);
  }

  protected override onDispose() {
    this.stopKeepalive();
    ServerClock.dispose();
    Object.assign(this, this.initialValues);
  }

  /** Resets the fields that are missing in the record, so no data of a previous player remains. */
  update(player: PlayerPb) {
    // The order matters: the record is applied over the initial values. A record with only an id
    // gives 0 gold. The single action lets observers see one change, not the reset state in
    // between.
    runInAction(() => Object.assign(this, this.initialValues, pick(this.fields, player)));
  }

  private applyResults(results: readonly CmdResultPb[]) {
    for (const result of results) {
      if (!(result instanceof CmdChangePlayerResultPb)) continue;
      // A running ban signs out and skips this result only; later results in the list are still
      // applied. A ban that is already over is handled like any other change.
      if ((result.banUntil ?? 0) > Date.now()) void resolve(Session).logout();
      else this.updateByCmd(result);
    }
  }

  /**
   * Applies one result. Fields that are missing in it keep their value, except the two levels,
   * which are then calculated from the experience.
   */
  updateByCmd(result: CmdChangePlayerResultPb) {
    runInAction(() => {
      if (result.name) this.name = result.name;
      // For this field, results contain the difference, not the new value.
      this.combatPower += result.combatPower ?? 0;
      // Must run before the levels are determined, because they read the new `exp` and `vipExp`.
      Object.assign(this, pick(NEW_VALUES, result));
      // A missing level and a level of 0 are both calculated: with 35,000 experience, the level
      // becomes 21.
      this.level = result.level || resolve(PlayerLevelConfig).getByExp(this.exp).level;
      this.vipLevel = result.vipLevel || resolve(VipLevelConfig).getByExp(this.vipExp).level;
    });
  }

  setName(name: string) {
    runInAction(() => (this.name = name));
  }

  setAvatarId(avatarId: number) {
    runInAction(() => (this.avatarId = avatarId));
  }

  /** Regularly informs the server that the player is online. */
  startKeepalive() {
    // A second interval would replace the stored handle, and the first could no longer be stopped.
    if (this.keepalive) return;
    // The interval fires only after three minutes, so the first keepalive is sent right away.
    void PlayerService.keepalive();
    this.keepalive = setInterval(() => void PlayerService.keepalive(), KEEPALIVE_MS);
  }

  /**
   * Can be called without a running timer, as happens when the reaction first fires while
   * disconnected. Clearing the handle lets `startKeepalive` start again.
   */
  stopKeepalive() {
    clearInterval(this.keepalive);
    this.keepalive = undefined;
  }
}

export const playerStore = registerStore('playerStore', new PlayerStore());
