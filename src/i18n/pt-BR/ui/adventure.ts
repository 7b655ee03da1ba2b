/*
 * Provides the Portuguese interface texts for adventure mode: quests, automatic walking, the Caixa
 * do Alvorecer, the help wiki and the world map. Fixed labels are plain strings, and texts with
 * arguments are templates, held to the nested shape of the English object.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/adventure';

/**
 * The recordSummary template does no arithmetic, so the caller passes both the limit and its
 * parts: 3, 12, 10 and 2 give "Registrado 3/12 (Base 10 + VIP 2)". Most templates here take
 * numbered arguments, but claimedTips expects one called name. Tips are separate array items, each
 * a complete sentence.
 */
export const adventure: typeof english.adventure = {
  accept: 'Aceitar',
  autoWalkStoppedForAcceptableQuest:
    'Há uma nova missão. O movimento automático parou. Você pode mudar isso nas configurações.',
  claim: 'Resgatar',
  claimedTips: createTemplate('Missão concluída: {name}'),
  dawnBox: {
    available: 'Registrar local',
    desc: 'A Caixa do Alvorecer registra locais do mapa. Toque em um local registrado para se teleportar de volta.',
    label: 'Alvorecer',
    pin: 'Fixar',
    recordSummary: createTemplate('Registrado {1}/{2} (Base {3} + VIP {4})'),
  },
  focus: 'Mostrar minha posição',
  givenBy: 'Dado por',
  goals: 'Objetivos da missão',
  guide: 'Guia da missão',
  helpTips: [
    'Aceite missões de personagens e cumpra os objetivos no mapa.',
    'Use a Caixa do Alvorecer para registrar locais e se teleportar de volta.',
    'O mapa-múndi mostra como as regiões se ligam; visite uma região para explorá-la.',
  ],
  nextStep: 'Próximo',
  npc: 'NPC',
  players: 'Outros jogadores',
  prevStep: 'Anterior',
  quest: 'Missão',
  questsEmpty: 'Nenhuma missão ativa',
  removeConfirm: 'Tem certeza de que deseja abandonar esta missão?',
  returnTo: 'Entregar a',
  rewards: 'Recompensas',
  stopAutoWalk: 'Parar',
  unlockHint: createTemplate('O Modo Aventura desbloqueia no Nv. {1}'),
  wiki: {
    empty: 'Nenhum resultado correspondente',
    label: 'Ajuda',
    transfer: 'Teleportar',
    travel: 'Ir',
  },
  worldMap: {
    desc: 'Mostra como as grandes regiões se ligam. Viaje dentro de uma região para se mover.',
    label: 'Mapa-múndi',
    regionNotVisited: 'Você ainda não chegou a esta região e não pode ver o mapa detalhado.',
  },
};
