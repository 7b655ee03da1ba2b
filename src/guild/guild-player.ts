import { runInAction } from 'mobx';
import { assignFields } from '@/core/assign-fields';
import { resolve } from '@/core/container';
import { makeFieldsObservable } from '@/core/observable-fields';
import { ServerClock } from '@/core/server-clock';
import { TimeFormat } from '@/i18n-shared/time-format';
import { GuildPosition } from '@/proto-enums';
import type { GuildPlayerPb } from './messages';
import { GuildConfig } from './tables/guild-config';

/** The player's membership in the guild. */
export class GuildPlayer {
  position = GuildPosition.member;
  joinedAt = 0;
  donateAt = 0;
  /** Today's fights against the guild boss. */
  challengeTimes = 0;
  contribution = 0;
  /** The boss that the guild was fighting when the player joined. */
  joinedBossId = 0;

  constructor() {
    makeFieldsObservable(this, ...Object.keys(this));
  }

  update(record: GuildPlayerPb) {
    assignFields(this, record);
  }

  incrementChallengeTimes() {
    runInAction(() => this.challengeTimes++);
  }

  get hasDonatedToday() {
    return TimeFormat.isSameDay(this.donateAt, ServerClock.now);
  }
  get attentionDonate() {
    return !this.hasDonatedToday;
  }
  /** True while the next attempt is free, even if all bosses are defeated. */
  get attentionBoss() {
    return resolve(GuildConfig).cfg.challengeCosts[this.challengeTimes]?.length === 0;
  }
}
