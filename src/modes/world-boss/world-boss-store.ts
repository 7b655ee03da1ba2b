import { runInAction } from 'mobx';
import { fightsUnderWay } from '@/battle/fights-under-way';
import { eventBus } from '@/core/event-bus';
import { FeatureModule } from '@/core/feature-module';
import { observed } from '@/core/observed';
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
import { type WorldBoss, WorldBossRules, toWorldBoss } from './world-boss';

/** The boss that all players fight now, and those before it. */
export class WorldBossStore extends FeatureModule {
  /** May have ended a moment ago. */
  boss: WorldBoss | null = null;
  /** The player's fights with this boss. */
  challengeTimes = 0;
  history: readonly WorldBoss[] = [];
  /** Who has defeated the last one. */
  killNotice: ReturnType<typeof currentTranslation.t.ui.worldBoss.killNotice> | null = null;
  private readonly rankings = new Map<string, DamageRanking>();

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.worldBoss) });
    observed(this, 'boss', 'challengeTimes', 'history', 'killNotice');
  }

  protected override onInitialize() {
    return [
      listenPush(WorldBossKillMessage, ({ killerName }) => void this.tellOfKill(killerName ?? '')),
      eventBus.on('evict', (channel) => {
        if (channel === NoticeChannel.worldBoss) this.reload();
      }),
    ];
  }

  /** Waits until the fight on the screen is over: the player may be about to see the boss fall. */
  private async tellOfKill(killerName: string) {
    await fightsUnderWay.seen();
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

  /** The boss after the player's fight, which counts before it is watched. */
  takeFight(record?: WorldBossPb | null) {
    if (!record) return;
    const boss = toWorldBoss(record);
    // The fight was with another boss than the one that is shown.
    if (boss.id !== this.boss?.id) this.reload();
    runInAction(() => {
      this.setBoss(boss);
      this.challengeTimes++;
    });
  }

  /** The same boss as it is now. */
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

  get attention() {
    return this.loaded && this.history.some(WorldBossRules.canClaim);
  }

  get activeIdleBonuses() {
    return WorldBossRules.idleBonuses(this.history, ServerClock.now);
  }
}

export const worldBossStore = registerStore('worldBossStore', new WorldBossStore());
