/*
 * Ties each guild log type to an Indonesian sentence. Keys are enum member names, and the helper
 * receives the enum object itself to link them to its values.
 */
import { enumTemplates } from '@/i18n-shared/enum-texts';
import { GuildLogType } from '@/proto-enums';

/**
 * Names in braces must match the log entry's parameters. They can sit inside a tag: position 2
 * turns the last tag of promote into [enum:guildPosition.2].
 */
export const guildLog = enumTemplates(GuildLogType, {
  changeName: 'Nama guild diubah menjadi {name}',
  create: '[player:{leaderId}] membuat guild {name}',
  demote:
    '[player:{playerId}] diturunkan pangkatnya oleh [player:{actorId}] menjadi [enum:guildPosition.{position}]',
  election: '[player:{newLeaderId}] terpilih sebagai Ketua Guild baru',
  join: '[player:{playerId}] bergabung dengan guild',
  kickOut: '[player:{playerId}] dikeluarkan dari guild oleh [player:{actorId}]',
  killBoss: 'Anggota guild bekerja sama mengalahkan boss stage {cfgId}',
  promote: '[player:{playerId}] dipromosikan oleh [player:{actorId}] menjadi [enum:guildPosition.{position}]',
  quit: '[player:{playerId}] keluar dari guild',
  transfer: '[player:{leaderId}] menyerahkan kepemimpinan guild kepada [player:{newLeaderId}]',
});
