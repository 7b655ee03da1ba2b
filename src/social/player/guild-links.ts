import type { FeatureModule } from '@/core/feature-module';
import type { Guild } from '@/guild/guild';
import type { Translator } from '@/i18n-shared';
import type { PlayerAction } from './player-actions';

interface GuildLinks {
  /** Null: the player is in none. */
  ownGuild(): Guild | null;
  /** The stores that know the members of the own guild. */
  stores: readonly Pick<FeatureModule, 'synced' | 'syncData'>[];
  /** Whether a player is in the player's own guild. */
  isMember(playerId: string): boolean;
  /** What the player may do with a member of the own guild; the menu of the member list shows it. */
  memberActions(t: Translator, playerId: string): readonly PlayerAction[];
}

const links: GuildLinks = {
  ownGuild: () => null,
  stores: [],
  isMember: () => false,
  memberActions: () => [],
};

/** The guild enters itself here. */
export const registerGuildLinks = (own: Partial<GuildLinks>) => void Object.assign(links, own);

export const guildLinks: Readonly<GuildLinks> = links;
