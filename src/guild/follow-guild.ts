import { reaction } from 'mobx';
import { eventBus } from '@/core/event-bus';
import type { Disposer } from '@/core/feature-module';
import { NoticeChannel } from '@/proto-enums';
import { guildStore } from './guild-store';

/** Empty: in none. A notice that has just come may have taken the player out of a guild, so its news is waited for. */
export async function currentGuildId() {
  await guildStore.syncData();
  return guildStore.guildId;
}

interface GuildFollower {
  /** Something of the guild has changed on the server: what is held may be outdated. */
  onChanged(): void;
  /** The player is in another guild, or in none: what is held is no longer the player's. */
  onLeft(): void;
}

/** For stores that hold what belongs to the player's guild. */
export const followGuild = ({ onChanged, onLeft }: GuildFollower): Disposer[] => [
  eventBus.on('evict', (channel) => {
    if (channel === NoticeChannel.guild) onChanged();
  }),
  reaction(() => guildStore.guildId, onLeft),
];
