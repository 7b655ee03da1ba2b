import { enumTemplates } from '@/i18n-shared/enum-texts';
import { GuildLogType } from '@/proto-enums';

export const guildLog = enumTemplates(GuildLogType, {
  changeName: 'Nama persatuan ditukar kepada {name}',
  create: '[player:{leaderId}] telah menubuhkan persatuan {name}',
  demote:
    '[player:{playerId}] telah diturunkan pangkat kepada [enum:guildPosition.{position}] oleh [player:{actorId}]',
  election: '[player:{newLeaderId}] telah dipilih sebagai Ketua Persatuan yang baharu',
  join: '[player:{playerId}] telah menyertai persatuan',
  kickOut: '[player:{playerId}] telah disingkirkan dari persatuan oleh [player:{actorId}]',
  killBoss: 'Ahli persatuan telah bekerjasama untuk menewaskan bos peringkat {cfgId}',
  promote:
    '[player:{playerId}] telah dinaikkan pangkat kepada [enum:guildPosition.{position}] oleh [player:{actorId}]',
  quit: '[player:{playerId}] telah keluar dari persatuan',
  transfer: '[player:{leaderId}] telah menyerahkan persatuan kepada [player:{newLeaderId}]',
});
