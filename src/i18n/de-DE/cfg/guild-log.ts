/*
 * Pairs each guild event key with a German sentence template and hands the table, together with
 * the GuildLogType enum, to enumTemplates, whose result is exported.
 */
import { enumTemplates } from '@/i18n-shared/enum-texts';
import { GuildLogType } from '@/proto-enums';

/**
 * Keys and the names in braces stay untranslated because they tie a sentence to its event and its
 * parameters. In demote and promote the {position} value sits inside the enum tag, so position 2
 * makes the tag read [enum:guildPosition.2]. The fixed word "zum" before that tag suits masculine
 * and neuter titles, so a feminine title would need other wording.
 */
export const guildLog = enumTemplates(GuildLogType, {
  changeName: 'Der Gildenname wurde in {name} geändert',
  create: '[player:{leaderId}] hat die Gilde {name} gegründet',
  demote: '[player:{playerId}] wurde von [player:{actorId}] zum [enum:guildPosition.{position}] degradiert',
  election: '[player:{newLeaderId}] wurde zum neuen Gildenleiter gewählt',
  join: '[player:{playerId}] ist der Gilde beigetreten',
  kickOut: '[player:{playerId}] wurde von [player:{actorId}] aus der Gilde entfernt',
  killBoss: 'Die Gildenmitglieder haben gemeinsam den Boss in Stufe {cfgId} besiegt',
  promote: '[player:{playerId}] wurde von [player:{actorId}] zum [enum:guildPosition.{position}] befördert',
  quit: '[player:{playerId}] hat die Gilde verlassen',
  transfer: '[player:{leaderId}] hat die Gildenleitung an [player:{newLeaderId}] übergeben',
});
