import { reaction } from 'mobx';
import { eventBus } from '@/core/event-bus';
import type { Disposer } from '@/core/feature-module';
import { NoticeChannel } from '@/proto-enums';
import { guildStore } from './guild-store';

/**
 * Updates the store first, because the player might have been removed from the guild. Without a guild, the id is empty.
 */
export async function currentGuildId() {
  await guildStore.syncData();
  return guildStore.guildId;
}

interface GuildChangeHandlers {
  /** Called when something in the guild has changed on the server. */
  onOutdated(): void;
  onGuildIdChanged(): void;
}

/** Informs a store about changes of the player's guild. Returns the functions that unsubscribe. */
export const subscribeToGuildChanges = ({
  onOutdated,
  onGuildIdChanged,
}: GuildChangeHandlers): Disposer[] => [
  eventBus.on('evict', (channel) => {
    if (channel === NoticeChannel.guild) onOutdated();
  }),
  reaction(() => guildStore.guildId, onGuildIdChanged),
];
