import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/guild';

export const guild: typeof english.guild = {
  badge: {
    description: 'Atinge emblema pentru a o schimba.',
    dialog: 'Alege emblema breslei',
  },
  boss: {
    battleGain: 'Recompense de luptă',
    challenge: 'Provoacă',
    challengeTimes: 'Încercări',
    claimTips: [
      'Cheltuie diamante pentru a revendica recompense de boss câștigate înainte să te alături.',
      'Cu o contribuție de peste 20.000 le poți revendica gratuit.',
    ],
    damages: 'Clasament daune',
    helpTips: [
      'Provoacă daune boss-ilor breslei și primești recompense după locul ocupat.',
      'Numărul de încercări pe zi este limitat.',
      'Recompensele de dinainte de a te alătura pot costa diamante, dacă nu ai o contribuție destul de mare.',
    ],
    label: 'Boss-ul breslei',
    notParticipated: 'Nu a participat',
    skipBattle: 'Sari peste luptă',
  },
  buff: {
    helpTips: [
      'Efectele abilităților tale de breaslă se aplică doar eroilor tăi.',
      'Abilitățile de breaslă se păstrează când treci la altă breaslă.',
    ],
    label: 'Abilități de breaslă',
    resetTips: 'Resetarea abilităților returnează tot aurul și toate materialele consumate.',
    upgrade1: 'Crește 1',
    upgrade5: 'Crește 5',
  },
  changeName: 'Schimbă numele breslei',
  configTitle: 'Setările breslei',
  create: 'Creează',
  demote: {
    label: 'Retrogradează',
    tips: createTemplate('Sigur vrei să retrogradezi pe [player:{1}] la [enum:guildPosition.member]?'),
  },
  donate: 'Donează',
  election: {
    helpTips: [
      'Dacă breasla nu are lider sau liderul lipsește de peste 3 zile, membrii pot candida la conducere.',
      'Alegerile durează 3 zile, iar candidatul cu cea mai mare contribuție devine noul lider.',
    ],
    label: 'Candidează',
    tips: 'Sigur vrei să candidezi la conducerea breslei?',
  },
  helpTips: [
    'Donează pentru contribuție și monede de breaslă.',
    'Ia parte la activitățile breslei, precum boss-ul și abilitățile, și creșteți împreună.',
  ],
  kickOut: {
    label: 'Exclude',
    tips: createTemplate('Sigur vrei să excluzi pe [player:{1}] din breaslă?'),
  },
  list: {
    empty: 'Nicio breaslă găsită',
    label: 'Lista breslelor',
  },
  log: {
    empty: 'Niciun eveniment în jurnal',
    label: 'Jurnalul breslei',
  },
  member: {
    badge: 'Breaslă',
    count: 'Membri',
    empty: 'Niciun membru',
    label: 'Membrii breslei',
  },
  minCp: {
    description: 'Puterea de luptă minimă pentru a intra',
    label: 'Putere min.',
    max: createTemplate('Limita maximă de putere este {1}'),
    min: createTemplate('Limita minimă de putere este {1}'),
  },
  minLevel: {
    description: 'Nivelul minim pentru a intra',
    label: 'Nivel min.',
    max: createTemplate('Limita maximă de nivel este {1}'),
    min: createTemplate('Limita minimă de nivel este {1}'),
  },
  name: {
    invalid: 'Numele breslei nu poate conține caractere speciale; este permis un spațiu la mijloc.',
    label: 'Numele breslei',
    maxWidth: createTemplate(
      'Numele breslei poate avea cel mult {1, plural, one {# caracter} few {# caractere} other {# de caractere}}.',
    ),
    minWidth: createTemplate(
      'Numele breslei trebuie să aibă cel puțin {1, plural, one {# caracter} few {# caractere} other {# de caractere}}.',
    ),
  },
  notice: {
    description: 'Anunțul breslei, vizibil pentru toți membrii',
    empty: 'Niciun anunț',
    label: 'Anunț',
    max: createTemplate(
      'Anunțul poate avea cel mult {1, plural, one {# caracter} few {# caractere} other {# de caractere}}.',
    ),
  },
  notJoined: 'Fără breaslă',
  promote: {
    label: 'Promovează',
    tips: createTemplate('Sigur vrei să promovezi pe [player:{1}] la [enum:guildPosition.officer]?'),
  },
  quit: {
    label: 'Părăsește',
    tips: 'Te poți alătura altei bresle abia a doua zi după plecare.',
  },
  settings: {
    badge: 'Schimbă emblema',
    config: 'Editează',
    name: 'Schimbă numele',
  },
  transfer: {
    label: 'Transferă',
    tips: createTemplate('Sigur vrei să transferi breasla către [player:{1}]?'),
  },
};
