/*
 * Mexican Spanish texts for events: sign-in rewards, leveling fund, monthly pass, spending totals,
 * invitations and timed exchanges. Each group belongs to one kind of event and can be edited
 * alone, as long as its keys match the English object. Most entries are fixed sentences, so
 * amounts and conditions written in them don't follow changes in game settings.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/event';

/**
 * expBonusTip states the bonus as 30% and its condition as being more than 10 levels below the top
 * level: with a top of 80, level 69 qualifies and level 70 doesn't. In social, referee texts
 * address the invited player and referrer texts the one who invites, so the two sides must not be
 * mixed up. [feat:campaign] uses a key from the featureType table and stays untranslated, while
 * nthDay and the invite code limits take their number as {1}.
 */
export const event: typeof english.event = {
  beginnerSummon: {
    gainTips: 'Reclama todas las recompensas para obtener la última',
  },
  checkIn: {
    day: 'Día actual',
  },
  go: 'Ir',
  levelingFund: {
    expBonusTip:
      'Al activarlo, tu jugador gana 30% más EXP mientras su nivel esté más de 10 por debajo del más alto de los rankings de Campaña y Poder de combate. Ese nivel se actualiza con frecuencia.',
    totalBasic: 'Total de recompensas básicas',
    totalExtra: 'Total de recompensas extra',
    totalRewards: 'Total de recompensas',
  },
  monthlyPass: {
    dailyGain: 'Recompensa diaria',
    gain: 'Recompensa inmediata',
    helpTip: 'Cada compra extiende las recompensas por 30 días.',
    remainingDays: 'Días restantes',
  },
  payDays: {
    days: 'Días',
  },
  paySum: {
    amount: 'Total gastado',
  },
  remaining: 'Restante',
  sevenDayQuest: {
    nthDay: createTemplate('Día {1}'),
  },
  social: {
    discord: 'Recompensa de Discord',
    discordTip: '¡Únete a nuestro servidor de Discord y reclama tu recompensa!',
    inviteCode: {
      invalid: 'Código de invitación no válido',
      max: createTemplate('El código de invitación no puede superar {1} caracteres'),
      min: createTemplate('El código de invitación debe tener al menos {1} caracteres'),
      placeholder: 'Ingresa el código de invitación',
    },
    link: 'Vincular',
    linked: 'Vinculado',
    linkTip:
      'Ingresa un código de invitación para recibir recompensas de nivel (se requiere entrar con Apple o Google; cada cuenta de Apple o Google participa una sola vez).',
    referralEmpty: 'Aún no hay amigos invitados',
    referralList: 'Amigos invitados',
    rewardsRefereeTip: 'Sube de nivel para desbloquear las recompensas de cada nivel',
    rewardsReferrerTip1:
      'Comparte el ID de abajo con tus amigos. Puedes invitar a varios (deben entrar con Apple o Google; cada cuenta de Apple o Google participa una sola vez).',
    rewardsReferrerTip2: 'Cuando un amigo sube de nivel, puedes reclamar el cofre de ese nivel.',
    type: {
      referee: 'Recompensa del invitado',
      referrer: 'Recompensa por referido',
    },
  },
  timedExchange: {
    dialog: 'Intercambio por tiempo limitado',
    dropTip: 'Las recompensas sin conexión de la [feat:campaign] pueden incluir objetos de intercambio.',
    inactive: 'Este intercambio no está activo en este momento.',
    tips: 'Puedes guardar los objetos e intercambiarlos en el próximo evento',
  },
};
