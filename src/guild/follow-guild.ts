import { reaction } from 'mobx';
import { eventBus } from '@/core/event-bus';
import type { Disposer } from '@/core/feature-module';
import { NoticeChannel } from '@/proto-enums';
import { guildStore } from './guild-store';

/** Waits for pending loads, because the player may just have been removed from the guild. Empty without a guild. */
export async function currentGuildId() {
  await guildStore.syncData();
  return guildStore.guildId;
}

interface GuildFollower {
  /** Called when something in the guild has changed on the server, so the store's data may be outdated. */
  onChanged(): void;
  /** Called when the player is in another guild or in none. */
  onLeft(): void;
}

/** For stores with data of the player's guild. Returns the functions that unsubscribe. */
export const followGuild = ({ onChanged, onLeft }: GuildFollower): Disposer[] => [
  eventBus.on('evict', (channel) => {
    if (channel === NoticeChannel.guild) onChanged();
  }),
  reaction(() => guildStore.guildId, onLeft),
];
