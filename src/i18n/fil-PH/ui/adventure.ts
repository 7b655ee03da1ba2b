/*
 * Contains the Filipino text for adventure mode: quests, walking guidance, the Dawn Box for saved
 * locations, the help wiki and the world map. Fixed sentences are plain strings, and only messages
 * that show a name, a level or counts are templates.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/adventure';

/**
 * recordSummary does no arithmetic. The values 4, 10, 8 and 2 give "Naka-record 4/10 (Base 8 + VIP
 * 2)", so the caller must pass a total that equals base plus VIP. claimedTips takes its value by
 * the key name, unlike the numbered gaps elsewhere here.
 */
export const adventure: typeof english.adventure = {
  accept: 'Tanggapin',
  autoWalkStoppedForAcceptableQuest: 'May bagong quest. Huminto ang auto-move. Mababago mo ito sa Settings.',
  claim: 'Kunin',
  claimedTips: createTemplate('Tapos na ang quest: {name}'),
  dawnBox: {
    available: 'I-record ang Lokasyon',
    desc: 'Nagre-record ang Dawn Box ng mga lokasyon sa mapa. I-tap ang naka-record na lokasyon para mabilis na makabalik.',
    label: 'Dawn Box',
    pin: 'I-pin',
    recordSummary: createTemplate('Naka-record {1}/{2} (Base {3} + VIP {4})'),
  },
  focus: 'Ipakita Kung Nasaan Ako',
  givenBy: 'Nagbigay',
  goals: 'Mga Layunin ng Quest',
  guide: 'Gabay sa Quest',
  helpTips: [
    'Tumanggap ng quest mula sa mga NPC at tapusin ang mga layunin sa mapa.',
    'Gamitin ang Dawn Box para mag-record ng lokasyon at mabilis na makabalik.',
    'Ipinapakita ng World Map kung paano magkakaugnay ang mga rehiyon; kailangan mong puntahan ang rehiyon para magalugad ito.',
  ],
  nextStep: 'Susunod',
  npc: 'NPC',
  players: 'Ibang Manlalaro',
  prevStep: 'Nakaraan',
  quest: 'Quest',
  questsEmpty: 'Walang aktibong quest',
  removeConfirm: 'Sigurado ka bang iiwan mo ang quest na ito?',
  returnTo: 'Ibalik Kay',
  rewards: 'Mga Reward',
  stopAutoWalk: 'Huminto',
  unlockHint: createTemplate('Nagbubukas ang Adventure Mode sa Lv. {1}'),
  wiki: {
    empty: 'Walang tumutugma',
    label: 'Tulong',
    transfer: 'Mag-teleport',
    travel: 'Pumunta',
  },
  worldMap: {
    desc: 'Ipinapakita kung paano magkakaugnay ang malalaking rehiyon. Maglakbay sa loob ng rehiyon para gumalaw.',
    label: 'Mapa ng Mundo',
    regionNotVisited:
      'Hindi mo pa nararating ang rehiyong ito kaya hindi mo pa makikita ang detalyadong mapa.',
  },
};
