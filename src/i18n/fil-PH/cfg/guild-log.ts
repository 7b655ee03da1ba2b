/*
 * Supplies the Filipino sentences for guild history entries, one template per log type, with the
 * ids and names of an entry filled into its placeholders.
 */
import { enumTemplates } from '@/i18n-shared/enum-texts';
import { GuildLogType } from '@/proto-enums';

/**
 * Keys are member names of GuildLogType, and placeholders such as {actorId} must keep their
 * spelling. Word order around them is free: transfer puts the old leader before the new one.
 */
export const guildLog = enumTemplates(GuildLogType, {
  changeName: 'Binago ang pangalan ng guild sa {name}',
  create: 'Nilikha ni [player:{leaderId}] ang guild na {name}',
  demote: 'Ibinaba ni [player:{actorId}] si [player:{playerId}] bilang [enum:guildPosition.{position}]',
  election: '[player:{newLeaderId}] ay nahalal bilang bagong Guild Leader',
  join: 'Sumali si [player:{playerId}] sa guild',
  kickOut: 'Inalis ni [player:{actorId}] si [player:{playerId}] mula sa guild',
  killBoss: 'Nagkaisa ang mga miyembro ng guild at natalo ang stage boss {cfgId}',
  promote: 'Itinaas ni [player:{actorId}] si [player:{playerId}] bilang [enum:guildPosition.{position}]',
  quit: 'Umalis si [player:{playerId}] sa guild',
  transfer: 'Inilipat ni [player:{leaderId}] ang pamumuno ng guild kay [player:{newLeaderId}]',
});
