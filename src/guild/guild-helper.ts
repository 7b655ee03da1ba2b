import type { Translator } from '@/i18n-shared';
import type { GuildAuthority, GuildPosition } from '@/proto-enums';
import { guildStore } from './guild-store';
import type { GuildLog } from './log/guild-log';
import { GUILD_AUTHORITIES } from './tables/guild-positions';

export const GuildHelper = {
  /** Whether the player's position in the guild allows at least one of these actions. */
  hasAuthority(...authorities: GuildAuthority[]) {
    const held = GUILD_AUTHORITIES[guildStore.player.position] ?? [];
    return authorities.some((authority) => held.includes(authority));
  },

  posName: (t: Translator, position: GuildPosition) => t.enum.guildPosition[position],
  buffName: (t: Translator, cfgId: number) => t.cfg.guildBuff[cfgId],
  /** Returns nothing for log types that this client version doesn't know. */
  logText(t: Translator, { data }: GuildLog) {
    if (data.type == null) return null;
    // Isolates a guild name from the text around it. Otherwise, its punctuation would move in Arabic texts.
    const name = `\u2068${String(data.name)}\u2069`;
    return t.cfg.guildLog[data.type]?.({ ...data, name });
  },
};
