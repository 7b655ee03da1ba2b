import { reaction } from 'mobx';
import { eventBus } from '@/core/event-bus';
import type { Disposer } from '@/core/feature-module';
import { NoticeChannel } from '@/proto-enums';
import { guildStore } from './guild-store';

/**
 * Loads the guild first if its data is outdated: the player might just have been removed. Returns an empty string if
 * the player has no guild.
 */
export async function currentGuildId() {
  await guildStore.syncData();
  return guildStore.guildId;
}

interface GuildFollower {
  /** Called when something in the guild has changed on the server. The store's data can then be outdated. */
  onOutdated(): void;
  /** Called when the player has joined or left a guild. */
  onGuildIdChanged(): void;
}

/** Informs a store about changes of the player's guild. Returns the functions that unsubscribe. */
export const followGuild = ({ onOutdated, onGuildIdChanged }: GuildFollower): Disposer[] => [
  eventBus.on('evict', (channel) => {
    if (channel === NoticeChannel.guild) onOutdated();
  }),
  reaction(() => guildStore.guildId, onGuildIdChanged),
];
