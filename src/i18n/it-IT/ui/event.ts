import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/event';

export const event: typeof english.event = {
  beginnerSummon: {
    gainTips: 'Riscatta tutte le ricompense per ottenere quella finale',
  },
  checkIn: {
    day: 'Giorno attuale',
  },
  go: 'Vai',
  levelingFund: {
    expBonusTip:
      "Dopo l'attivazione ottieni il 30% di EXP giocatore in più finché sei oltre 10 livelli sotto il più alto nelle classifiche Campagna e Potenza di combattimento. Il livello più alto viene aggiornato periodicamente.",
    totalBasic: 'Totale ricompense base',
    totalExtra: 'Totale ricompense extra',
    totalRewards: 'Totale ricompense',
  },
  monthlyPass: {
    dailyGain: 'Ricompense giornaliere',
    gain: 'Ricompensa immediata',
    helpTip: 'Ogni acquisto prolunga le ricompense di 30 giorni.',
    remainingDays: 'Giorni rimasti',
  },
  payDays: {
    days: 'Giorni',
  },
  paySum: {
    amount: 'Totale speso',
  },
  remaining: 'Rimasto',
  sevenDayQuest: {
    nthDay: createTemplate('Giorno {1}'),
  },
  social: {
    discord: 'Ricompensa Discord',
    discordTip: 'Unisciti al nostro server Discord e riscatta la tua ricompensa!',
    inviteCode: {
      invalid: 'Formato del codice invito non valido',
      max: createTemplate('Il codice invito può avere al massimo {1} caratteri'),
      min: createTemplate('Il codice invito deve avere almeno {1} caratteri'),
      placeholder: 'Inserisci il codice invito',
    },
    link: 'Collega',
    linked: 'Collegato',
    linkTip:
      "Inserisci un codice invito e collegati per riscattare ricompense di livello (serve l'accesso con Apple o Google; ogni account può partecipare una sola volta).",
    referralEmpty: 'Ancora nessun amico invitato',
    referralList: 'Amici invitati',
    rewardsRefereeTip: 'Sali di livello per sbloccare le ricompense di ogni tappa',
    rewardsReferrerTip1:
      "Condividi l'ID qui sotto con gli amici. Puoi invitarne più di uno (devono accedere con Apple o Google; ogni account può partecipare una sola volta).",
    rewardsReferrerTip2:
      'Quando un amico sale di livello, puoi riscattare il forziere della tappa corrispondente.',
    type: {
      referee: 'Ricompensa invitato',
      referrer: 'Ricompensa invito',
    },
  },
  timedExchange: {
    dialog: 'Scambio a tempo limitato',
    dropTip: 'Le ricompense offline della [feat:campaign] possono contenere oggetti di scambio.',
    inactive: 'Questo evento di scambio al momento non è attivo.',
    tips: "Puoi conservare gli oggetti e scambiarli al prossimo giro dell'evento",
  },
};
