import { runInAction } from 'mobx';
import { CmdChangeGuildResultPb } from '@/alias/cmd-results';
import { eventBus } from '@/core/event-bus';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { registerStore } from '@/core/store-tiers';
import { FeatureType, NoticeChannel } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { GuildBoss, type GuildBossClaim } from './boss/guild-boss';
import type { GuildBossClaimedPb } from './boss/messages';
import { Guild } from './guild';
import { GuildPlayer } from './guild-player';
import { GuildDataRequest, GuildDataResponse } from './messages';

const claimOf = ({ cfgId, rank, claimed }: GuildBossClaimedPb): GuildBossClaim => ({
  cfgId: cfgId ?? 0,
  rank: rank ?? null,
  claimed: !!claimed,
});

export class GuildStore extends FeatureModule {
  guild: Guild | null = null;
  player = new GuildPlayer();
  boss = new GuildBoss();
  /** Rewards for defeated bosses, by boss level. */
  claims: ReadonlyMap<number, GuildBossClaim> = new Map();

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.guild) });
    makeFieldsObservable(this, 'guild', 'player', 'boss', 'claims');
  }

  protected override onInitialize() {
    return [
      eventBus.on('evict', (channel) => {
        if (channel === NoticeChannel.guild) this.reload();
      }),
      this.onResults((results) => {
        for (const result of results)
          if (result instanceof CmdChangeGuildResultPb) this.guild?.updateByCmd(result);
      }),
    ];
  }

  protected override async onFetchData() {
    const response = await this.sendRequest(GuildDataRequest.create({}), GuildDataResponse);
    // Without a guild, the response can still contain today's donation and boss fights, which the battle pass counts.
    if (!response.guild) this.quit();
    this.update(response);
  }

  protected override onDispose() {
    this.quit();
  }

  get guildId() {
    return this.guild?.id ?? '';
  }

  /** After the final boss, no other follows, so it stays in the store after its defeat. */
  get allBossesDefeated() {
    return this.boss.healthSum === 0 && this.claims.has(this.boss.cfgId);
  }
  get canFightBossForFree() {
    return this.player.attentionBoss && !this.allBossesDefeated;
  }
  get attention() {
    return (
      this.isEnabled &&
      this.loaded &&
      this.guild !== null &&
      (this.canFightBossForFree || this.player.attentionDonate)
    );
  }

  /** Keeps the fields that the response doesn't contain. */
  update({ guild, player, boss, claims }: Partial<GuildDataResponse>) {
    runInAction(() => {
      // Remove the data of the player's previous guild.
      if (guild?.id && this.guild && guild.id !== this.guild.id) this.quit();
      if (guild) this.guild = (this.guild ?? new Guild()).update(guild);
      if (player) this.player.update(player);
      if (boss) this.boss.update(boss);
      if (claims) this.claims = new Map(claims.map((claim) => [claim.cfgId ?? 0, claimOf(claim)]));
    });
  }

  addClaimed(claim: GuildBossClaimedPb) {
    runInAction(() => (this.claims = new Map(this.claims).set(claim.cfgId ?? 0, claimOf(claim))));
  }

  /** Only clears the data in the store. To leave the guild, call `GuildService.quit`. */
  quit() {
    runInAction(() => {
      this.guild = null;
      this.player = new GuildPlayer();
      this.boss = new GuildBoss();
      this.claims = new Map();
    });
  }
}

export const guildStore = registerStore('guildStore', new GuildStore());
