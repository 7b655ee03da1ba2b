import { runInAction } from 'mobx';
import type { CmdChangeGuildResultPb } from '@/alias/cmd-results';
import { assignFields } from '@/core/assign-fields';
import { resolve } from '@/core/container';
import { makeFieldsObservable } from '@/core/observable-fields';
import type { GuildFacadePb, GuildPb } from './messages';
import { GuildLevelConfig } from './tables/guild-level';

export class Guild {
  id = '';
  name = '';
  level = 0;
  exp = 0;
  leaderId = '';
  memberCount = 0;
  /** New members need this level and this combat power. 0 means no requirement. */
  minLevel = 0;
  minCp = 0;
  badge = 1001;
  /** A message to the members. Empty if the player isn't a member. */
  notice = '';
  memberLimit = 0;

  constructor() {
    makeFieldsObservable(this, ...Object.keys(this));
  }

  update(record: GuildFacadePb | GuildPb) {
    runInAction(() => {
      assignFields(this, record);
      // Calculate the limit from the experience, because `level` can be outdated.
      this.memberLimit = resolve(GuildLevelConfig).getByExp(this.exp).memberLimit;
    });
    return this;
  }

  /** The result contains no level, so calculate the level from the experience. */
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
