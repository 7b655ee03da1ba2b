import { reaction, runInAction } from 'mobx';
import { CmdChangePlayerResultPb, type CmdResultPb } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { observed } from '@/core/observed';
import { ServerClock } from '@/core/server-clock';
import { registerStore } from '@/core/store-tiers';
import { MINUTE_MS } from '@/core/time-units';
import { DEFAULT_AVATAR_ID } from '@/hero/tables/hero-bag-config';
import { ConnectionManager } from '@/net/connection-manager';
import { Session } from '@/net/session';
import { heroPlaces, gearPlaces } from './bag-places';
import { PlayerDataRequest, PlayerDataResponse, PlayerPb } from './messages';
import { PlayerService } from './player-service';
import { PlayerLevelConfig } from './tables/player-level';
import { VipLevelConfig } from './tables/vip-level';

const KEEPALIVE_MS = 3 * MINUTE_MS;

/** What a result gives as a new value; level and VIP level follow from the experience when it doesn't. */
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

const pick = (fields: readonly string[], source: object) =>
  Object.fromEntries(
    Object.entries(source).filter(([name, value]) => value != null && fields.includes(name)),
  );

/** The signed-in player's account. */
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
  /** Start of the current connection, as the server recorded it. */
  connectedAt = 0;
  disconnectedAt = 0;
  /** Never true of the own account; screens show it and those of other players alike. */
  readonly deleted: boolean = false;
  /** What the record of a player fills, and what stands there without a player. */
  private readonly fields: (keyof PlayerStore & keyof PlayerPb)[];
  private readonly nobody: object;
  private keepalive?: ReturnType<typeof setInterval>;

  constructor() {
    super({ eager: true });
    this.fields = Object.keys(PlayerPb.fields).filter((name) => name in this) as typeof this.fields;
    this.nobody = pick(this.fields, this);
    observed(this, ...this.fields);
  }

  get heroCapacity() {
    return heroPlaces(this);
  }
  get gearIdentifiedCapacity() {
    return gearPlaces(this);
  }

  protected override onInitialize() {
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
    const { player, serverStartedAt } = await this.ask(PlayerDataRequest.create({}), PlayerDataResponse);
    if (!player) return;
    this.update(player);
    ServerClock.calibrate(this.connectedAt);
    ServerClock.initialize(player.createdAt ?? 0, serverStartedAt ?? 0);
  }

  protected override onDispose() {
    this.stopKeepalive();
    ServerClock.dispose();
    Object.assign(this, this.nobody);
  }

  /** A field that the record lacks goes back to its start, so nothing stays of another player. */
  update(player: PlayerPb) {
    runInAction(() => Object.assign(this, this.nobody, pick(this.fields, player)));
  }

  private applyResults(results: readonly CmdResultPb[]) {
    for (const result of results) {
      if (!(result instanceof CmdChangePlayerResultPb)) continue;
      if ((result.banUntil ?? 0) > Date.now()) void resolve(Session).logout();
      else this.updateByCmd(result);
    }
  }

  updateByCmd(result: CmdChangePlayerResultPb) {
    runInAction(() => {
      if (result.name) this.name = result.name;
      // The only change among new values.
      this.combatPower += result.combatPower ?? 0;
      Object.assign(this, pick(NEW_VALUES, result));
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

  /** Tells the server at intervals that the player is still there. */
  startKeepalive() {
    if (this.keepalive) return;
    void PlayerService.keepalive();
    this.keepalive = setInterval(() => void PlayerService.keepalive(), KEEPALIVE_MS);
  }

  stopKeepalive() {
    clearInterval(this.keepalive);
    this.keepalive = undefined;
  }
}

export const playerStore = registerStore('playerStore', new PlayerStore());
