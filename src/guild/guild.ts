import { runInAction } from 'mobx';
import type { CmdChangeGuildResultPb } from '@/alias/cmd-results';
import { assignFields } from '@/core/assign-fields';
import { resolve } from '@/core/container';
import { observed } from '@/core/observed';
import type { GuildFacadePb, GuildPb } from './messages';
import { GuildLevelConfig } from './tables/guild-level';

/** A guild: the player's own, or another with what it shows to all players. */
export class Guild {
  id = '';
  name = '';
  level = 0;
  exp = 0;
  leaderId = '';
  memberCount = 0;
  /** What the guild asks of new members. */
  minLevel = 0;
  minCp = 0;
  badge = 1001;
  /** A word to the members. */
  notice = '';
  memberLimit = 0;

  constructor() {
    observed(this, ...Object.keys(this));
  }

  update(record: GuildFacadePb | GuildPb) {
    runInAction(() => {
      assignFields(this, record);
      // The experience tells the level before the record's own field does.
      this.memberLimit = resolve(GuildLevelConfig).getByExp(this.exp).memberLimit;
    });
    return this;
  }

  /** A result tells the experience, from which the level follows. */
  updateByCmd({ exp }: CmdChangeGuildResultPb) {
    runInAction(() => {
      this.exp = exp ?? this.exp;
      this.level = resolve(GuildLevelConfig).getByExp(this.exp).level;
    });
  }

  setName(name: string) {
    runInAction(() => (this.name = name));
  }
  setBadge(badge: number) {
    runInAction(() => (this.badge = badge));
  }
}
