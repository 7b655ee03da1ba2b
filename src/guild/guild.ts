import { runInAction } from 'mobx';
import { resolve } from '@/shell/container';
import { observed } from '@/shell/observed';
import type { GuildFacadePb } from './messages';
import { GuildLevelConfig } from './tables/guild-level';

/** A guild as everybody sees it. */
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
  memberLimit = 0;

  constructor() {
    observed(
      this,
      ...(['id', 'name', 'level', 'exp', 'leaderId', 'memberCount'] as const),
      ...(['minLevel', 'minCp', 'badge', 'memberLimit'] as const),
    );
  }

  update(record: GuildFacadePb) {
    const known = Object.entries(record).filter(([name, value]) => value != null && name in this);
    runInAction(() => {
      Object.assign(this, Object.fromEntries(known));
      // The experience tells the level before the record's own field does.
      this.memberLimit = resolve(GuildLevelConfig).getByExp(this.exp).memberLimit;
    });
    return this;
  }
}
