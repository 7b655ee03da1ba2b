import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/guild';

export const guild: typeof english.guild = {
  badge: {
    description: 'Tocca lo stemma per cambiarlo.',
    dialog: 'Scegli lo stemma della gilda',
  },
  boss: {
    battleGain: 'Ricompense battaglia',
    challenge: 'Sfida',
    challengeTimes: 'Tentativi',
    claimTips: [
      'Spendi diamanti per riscattare le ricompense dei boss ottenute prima del tuo ingresso.',
      'Con oltre 20.000 di contributo puoi riscattarle gratis.',
    ],
    damages: 'Classifica danni',
    helpTips: [
      'Infliggi danni ai boss della gilda per ricompense in base alla tua posizione.',
      'I tentativi giornalieri sono limitati.',
      'Le ricompense precedenti al tuo ingresso possono costare diamanti, se il tuo contributo non è abbastanza alto.',
    ],
    label: 'Boss della Gilda',
    notParticipated: 'Non ha partecipato',
    skipBattle: 'Salta battaglia',
  },
  buff: {
    helpTips: [
      'Gli effetti delle tue abilità di gilda valgono solo per i tuoi eroi.',
      "Le abilità di gilda restano anche se passi a un'altra gilda.",
    ],
    label: 'Abilità di gilda',
    resetTips: "L'azzeramento restituisce tutto l'oro e i materiali spesi.",
    upgrade1: 'Migliora +1',
    upgrade5: 'Migliora +5',
  },
  changeName: 'Cambia nome gilda',
  configTitle: 'Impostazioni gilda',
  create: 'Crea',
  demote: {
    label: 'Degrada',
    tips: createTemplate('Vuoi davvero degradare [player:{1}] a [enum:guildPosition.member]?'),
  },
  donate: 'Dona',
  election: {
    helpTips: [
      'Se manca il Capo gilda, o è offline da più di 3 giorni, i membri possono candidarsi.',
      "L'elezione dura 3 giorni; il candidato con più contributo diventa il nuovo Capo gilda.",
    ],
    label: 'Candidati',
    tips: 'Vuoi davvero candidarti a Capo gilda?',
  },
  helpTips: [
    'Dona per ottenere contributo e monete di gilda.',
    'Partecipa alle attività di gilda, come Boss e Abilità, per crescere insieme.',
  ],
  kickOut: {
    label: 'Espelli',
    tips: createTemplate('Vuoi davvero espellere [player:{1}] dalla gilda?'),
  },
  list: {
    empty: 'Nessuna gilda trovata',
    label: 'Elenco gilde',
  },
  log: {
    empty: 'Nessun evento nel registro',
    label: 'Registro gilda',
  },
  member: {
    badge: 'Gilda',
    count: 'Membri',
    empty: 'Nessun membro',
    label: 'Membri della gilda',
  },
  minCp: {
    description: 'Potenza di combattimento minima per entrare',
    label: 'Potenza min.',
    max: createTemplate('Il limite massimo di potenza è {1}'),
    min: createTemplate('Il limite minimo di potenza è {1}'),
  },
  minLevel: {
    description: 'Livello minimo per entrare',
    label: 'Livello min.',
    max: createTemplate('Il limite massimo di livello è {1}'),
    min: createTemplate('Il limite minimo di livello è {1}'),
  },
  name: {
    invalid: 'Il nome della gilda non può contenere caratteri speciali; è ammesso uno spazio al centro.',
    label: 'Nome gilda',
    maxWidth: createTemplate('Il nome della gilda può avere al massimo {1} caratteri.'),
    minWidth: createTemplate('Il nome della gilda deve avere almeno {1} caratteri.'),
  },
  notice: {
    description: 'Annuncio della gilda, visibile a tutti i membri',
    empty: 'Nessun annuncio',
    label: 'Annuncio',
    max: createTemplate("L'annuncio può avere al massimo {1} caratteri."),
  },
  notJoined: 'Senza gilda',
  promote: {
    label: 'Promuovi',
    tips: createTemplate('Vuoi davvero promuovere [player:{1}] a [enum:guildPosition.officer]?'),
  },
  quit: {
    label: 'Esci',
    tips: "Potrai entrare in un'altra gilda solo il giorno dopo.",
  },
  settings: {
    badge: 'Cambia stemma',
    config: 'Modifica',
    name: 'Cambia nome',
  },
  transfer: {
    label: 'Cedi guida',
    tips: createTemplate('Vuoi davvero trasferire la gilda a [player:{1}]?'),
  },
};
