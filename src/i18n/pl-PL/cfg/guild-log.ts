/*
 * Supplies the Polish guild log sentence for each listed kind of event, keyed by enum member name
 * and handed to enumTemplates together with the enum itself.
 */
import { enumTemplates } from '@/i18n-shared/enum-texts';
import { GuildLogType } from '@/proto-enums';

/**
 * A value nested in a tag has to be filled in before the tag means anything: with leaderId 7,
 * [player:{leaderId}] becomes [player:7].
 */
export const guildLog = enumTemplates(GuildLogType, {
  changeName: 'Nazwa gildii zmieniona na {name}',
  create: '[player:{leaderId}] założył gildię {name}',
  demote:
    '[player:{playerId}] został zdegradowany do rangi „[enum:guildPosition.{position}]” przez [player:{actorId}]',
  election: '[player:{newLeaderId}] został wybrany nowym Liderem Gildii',
  join: '[player:{playerId}] dołączył do gildii',
  kickOut: '[player:{playerId}] został usunięty z gildii przez [player:{actorId}]',
  killBoss: 'Członkowie gildii wspólnie pokonali bossa etapu {cfgId}',
  promote:
    '[player:{playerId}] został awansowany do rangi „[enum:guildPosition.{position}]” przez [player:{actorId}]',
  quit: '[player:{playerId}] opuścił gildię',
  transfer: '[player:{leaderId}] przekazał przywództwo gildii graczowi [player:{newLeaderId}]',
});
