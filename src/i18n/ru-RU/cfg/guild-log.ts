/*
 * Builds the Russian guild log messages, one template for each named kind of event. Identifiers
 * are filled into tags, so a `playerId` of 42 yields "[player:42]".
 */
import { enumTemplates } from '@/i18n-shared/enum-texts';
import { GuildLogType } from '@/proto-enums';

/**
 * Words such as "игроком" carry the case ending, so the name after them can stay unchanged; "(а)"
 * covers both genders.
 */
export const guildLog = enumTemplates(GuildLogType, {
  changeName: 'Название гильдии изменено на {name}',
  create: '[player:{leaderId}] создал(а) гильдию {name}',
  demote:
    '[player:{playerId}] понижен(а) до звания «[enum:guildPosition.{position}]» игроком [player:{actorId}]',
  election: '[player:{newLeaderId}] избран(а) новым лидером гильдии',
  join: '[player:{playerId}] вступил(а) в гильдию',
  kickOut: '[player:{playerId}] исключён(а) из гильдии игроком [player:{actorId}]',
  killBoss: 'Члены гильдии объединились и победили босса этапа {cfgId}',
  promote:
    '[player:{playerId}] повышен(а) до звания «[enum:guildPosition.{position}]» игроком [player:{actorId}]',
  quit: '[player:{playerId}] покинул(а) гильдию',
  transfer: '[player:{leaderId}] передал(а) лидерство гильдии игроку [player:{newLeaderId}]',
});
