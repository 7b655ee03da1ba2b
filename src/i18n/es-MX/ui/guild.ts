/*
 * Mexican Spanish texts for guilds, from founding and joining to bosses, skills, elections and
 * member management. Keys are grouped by screen or action, usually with a label for the button or
 * title and tips for the explanation or confirmation. The type taken from the English object keeps
 * both languages on the same keys. Rules told to players here, such as day limits and contribution
 * amounts, are plain wording and must be kept in step with the game by hand.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/guild';

/**
 * The confirmations nest a value inside a marker: demote.tips with 42 becomes "[player:42]"
 * followed by [enum:guildPosition.member], so the brackets must survive any rewording. Promotion
 * names officer and demotion names member, matching keys of guildPosition. boss.claimTips makes
 * earlier rewards free once contribution exceeds 20,000, which by its wording leaves out exactly
 * 20,000. An election can start with no leader, or with one offline for more than 3 days, and then
 * lasts 3 days; these are two separate periods that happen to share a number. The minCp and
 * minLevel limits arrive as {1}.
 */
export const guild: typeof english.guild = {
  badge: {
    description: 'Toca el emblema para cambiarlo.',
    dialog: 'Elige el emblema del gremio',
  },
  boss: {
    battleGain: 'Recompensas de batalla',
    challenge: 'Desafiar',
    challengeTimes: 'Intentos de desafío',
    claimTips: [
      'Las recompensas de jefes vencidos antes de tu llegada cuestan diamantes.',
      'Son gratis cuando tu contribución supera 20,000.',
    ],
    damages: 'Ranking de daño',
    helpTips: [
      'Inflige daño a los jefes de gremio para ganar recompensas según tu posición.',
      'Los intentos de desafío son limitados cada día.',
      'Las recompensas anteriores a tu llegada pueden costar diamantes si tu contribución no es suficiente.',
    ],
    label: 'Jefe de gremio',
    notParticipated: 'No participó',
    skipBattle: 'Saltar batalla',
  },
  buff: {
    helpTips: [
      'Tus habilidades de gremio solo benefician a tus héroes.',
      'Las conservas aunque cambies de gremio.',
    ],
    label: 'Habilidades de gremio',
    resetTips: 'Al reiniciar recuperas todo el oro y los materiales gastados.',
    upgrade1: 'Subir 1',
    upgrade5: 'Subir 5',
  },
  changeName: 'Cambiar nombre del gremio',
  configTitle: 'Ajustes del gremio',
  create: 'Crear',
  demote: {
    label: 'Degradar',
    tips: createTemplate('¿Seguro que deseas degradar a [player:{1}] a [enum:guildPosition.member]?'),
  },
  donate: 'Donar',
  election: {
    helpTips: [
      'Si no hay líder, o si lleva más de 3 días desconectado, los miembros pueden postularse.',
      'La elección dura 3 días; gana el candidato con la mayor contribución.',
    ],
    label: 'Postularse',
    tips: '¿Seguro que quieres postularte para líder del gremio?',
  },
  helpTips: [
    'Dona para ganar contribución y monedas de gremio.',
    'Participa en el jefe de gremio y en las habilidades de gremio para que todos sean más fuertes.',
  ],
  kickOut: {
    label: 'Expulsar',
    tips: createTemplate('¿Seguro que deseas expulsar a [player:{1}] del gremio?'),
  },
  list: {
    empty: 'No se encontraron gremios',
    label: 'Lista de gremios',
  },
  log: {
    empty: 'No hay registros',
    label: 'Registro del gremio',
  },
  member: {
    badge: 'Gremio',
    count: 'Miembros',
    empty: 'No hay miembros',
    label: 'Miembros del gremio',
  },
  minCp: {
    description: 'Poder de combate mínimo para unirse',
    label: 'Poder de combate mín.',
    max: createTemplate('El límite máximo de poder de combate es {1}'),
    min: createTemplate('El límite mínimo de poder de combate es {1}'),
  },
  minLevel: {
    description: 'Nivel mínimo para unirse',
    label: 'Nivel requerido',
    max: createTemplate('El límite máximo de nivel es {1}'),
    min: createTemplate('El límite mínimo de nivel es {1}'),
  },
  name: {
    invalid: 'El nombre del gremio no puede tener caracteres especiales; se permite un espacio en medio.',
    label: 'Nombre del gremio',
    maxWidth: createTemplate('El nombre del gremio no puede superar {1} caracteres.'),
    minWidth: createTemplate('El nombre del gremio debe tener al menos {1} caracteres.'),
  },
  notice: {
    description: 'Anuncio visible para todos los miembros',
    empty: 'Sin anuncio',
    label: 'Anuncio',
    max: createTemplate('El anuncio puede tener como máximo {1} caracteres.'),
  },
  notJoined: 'Sin gremio',
  promote: {
    label: 'Ascender',
    tips: createTemplate('¿Seguro que deseas promover a [player:{1}] a [enum:guildPosition.officer]?'),
  },
  quit: {
    label: 'Salir',
    tips: 'Después de salir, solo podrás unirte a otro gremio al día siguiente.',
  },
  settings: {
    badge: 'Cambiar emblema',
    config: 'Editar ajustes',
    name: 'Cambiar nombre',
  },
  transfer: {
    label: 'Ceder el liderazgo',
    tips: createTemplate('¿Seguro que deseas transferir el gremio a [player:{1}]?'),
  },
};
