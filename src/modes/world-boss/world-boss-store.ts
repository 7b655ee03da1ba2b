import { runInAction } from 'mobx';
import { runningBattles } from '@/battle/running-battles';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { ServerClock } from '@/core/server-clock';
import { registerStore } from '@/core/store-tiers';
import { currentTranslation } from '@/i18n-shared';
import { listenPush } from '@/net/listen-push';
import { FeatureType, NoticeChannel } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { DamageRanking } from './damage-ranking';
import {
  WorldBossKillMessage,
  WorldBossListRequest,
  WorldBossListResponse,
  type WorldBossPb,
} from './messages';
import { WorldBossSettings } from './tables/world-boss-config';
import { type WorldBoss, WorldBossRules, toWorldBoss } from './world-boss';

export class WorldBossStore extends FeatureModule {
  /** The boss might already have been defeated or have escaped. */
  boss: WorldBoss | null = null;
  /** How often the player has fought the current boss. */
  challengeTimes = 0;
  history: readonly WorldBoss[] = [];
  /** Says who has most recently defeated a boss. */
  killNotice: ReturnType<typeof currentTranslation.t.ui.worldBoss.killNotice> | null = null;
  private readonly rankings = new Map<string, DamageRanking>();

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.worldBoss) });
    makeFieldsObservable(this, 'boss', 'challengeTimes', 'history', 'killNotice');
  }

  protected override onInitialize() {
    return [
      listenPush(WorldBossKillMessage, ({ killerName }) => void this.announceKill(killerName ?? '')),
      eventBus.on('evict', (channel) => {
        // There can be a notice for every attack by any player.
        if (channel === NoticeChannel.worldBoss) this.reloadAfterChange();
      }),
    ];
  }

  /** Waits for the end of the player's current fight, because the notice could reveal the outcome. */
  private async announceKill(killerName: string) {
    await runningBattles.waitUntilSeen();
    if (!this.initialized) return;
    const notice = currentTranslation.t.ui.worldBoss.killNotice(killerName);
    runInAction(() => (this.killNotice = notice));
    await eventBus.emit('notifier', 'info', notice);
  }

  protected override async onFetchData() {
    const { player, bosses } = await this.sendRequest(WorldBossListRequest.create({}), WorldBossListResponse);
    const all = (bosses ?? []).map(toWorldBoss);
    runInAction(() => {
      this.challengeTimes = player?.challengeTimes ?? 0;
      this.setBoss(WorldBossRules.pickActive(all));
      this.history = all.filter((boss) => !WorldBossRules.isActive(boss));
    });
  }

  protected override onDispose() {
    this.setBoss(null);
    this.challengeTimes = 0;
    this.history = [];
    this.killNotice = null;
  }

  private setBoss(boss: WorldBoss | null) {
    if (boss?.id !== this.boss?.id) this.rankings.clear();
    this.boss = boss;
  }

  /** Call this before the fight is played back, so that the used attempt is already counted here, as on the server. */
  applyFight(record?: WorldBossPb | null) {
    if (!record) return;
    const boss = toWorldBoss(record);
    // If the fight was against a newer boss, the other data in the store is outdated, too.
    if (boss.id !== this.boss?.id) this.reload();
    runInAction(() => {
      this.setBoss(boss);
      this.challengeTimes++;
    });
  }

  update(record?: WorldBossPb | null) {
    if (!record || record.id !== this.boss?.id) return;
    runInAction(() => (this.boss = toWorldBoss(record)));
  }

  setClaimed(bossId: string) {
    runInAction(
      () =>
        (this.history = this.history.map((boss) => (boss.id === bossId ? { ...boss, claimed: true } : boss))),
    );
  }

  rankingOf(bossId: string) {
    const ranking = this.rankings.get(bossId) ?? new DamageRanking(bossId);
    this.rankings.set(bossId, ranking);
    return ranking;
  }

  /** Undefined if the player has no challenges left. */
  get challengeCost() {
    return resolve(WorldBossSettings).cfg.challengeCosts[this.challengeTimes];
  }

  get attention() {
    return this.loaded && this.history.some(WorldBossRules.canClaim);
  }

  get activeIdleBonuses() {
    return WorldBossRules.idleBonuses(this.history, ServerClock.now);
  }
}

export const worldBossStore = registerStore('worldBossStore', new WorldBossStore());
