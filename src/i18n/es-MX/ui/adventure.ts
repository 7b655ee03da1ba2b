/*
 * Mexican Spanish texts for adventure mode: quests, the Caja del alba, the help search and the
 * world map. Typing the object as the English one makes the compiler reject a required key that is
 * missing here or a key that English lacks. The English import is type-only, so it leaves nothing
 * behind at run time.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/adventure';

/**
 * claimedTips is filled by name, the other templates by position. recordSummary takes the used
 * count, the total, the base part and the VIP part: 3, 8, 5 and 3 read "Registrado 3/8 (Base 5 +
 * VIP 3)". The text does no adding, so the caller must supply a total that agrees with its parts.
 */
export const adventure: typeof english.adventure = {
  accept: 'Aceptar',
  autoWalkStoppedForAcceptableQuest:
    'Hay una nueva misión disponible y el movimiento automático se detuvo. Puedes cambiarlo en Ajustes.',
  claim: 'Reclamar',
  claimedTips: createTemplate('Misión completa: {name}'),
  dawnBox: {
    available: 'Registrar lugar',
    desc: 'La Caja del alba registra lugares del mapa. Toca un lugar registrado para volver al instante.',
    label: 'Caja del alba',
    pin: 'Fijar',
    recordSummary: createTemplate('Registrado {1}/{2} (Base {3} + VIP {4})'),
  },
  focus: 'Mostrar mi posición',
  givenBy: 'Otorgada por',
  goals: 'Objetivos de la misión',
  guide: 'Guía de misiones',
  helpTips: [
    'Acepta misiones de los NPC y cumple sus objetivos en el mapa.',
    'Usa la Caja del alba para registrar lugares y volver al instante.',
    'El mapa del mundo muestra cómo se conectan las regiones; debes visitar una región para explorarla.',
  ],
  nextStep: 'Siguiente',
  npc: 'NPC',
  players: 'Otros jugadores',
  prevStep: 'Anterior',
  quest: 'Misión',
  questsEmpty: 'No hay misiones activas',
  removeConfirm: '¿Seguro que quieres abandonar esta misión?',
  returnTo: 'Entregar a',
  rewards: 'Recompensas',
  stopAutoWalk: 'Detener',
  unlockHint: createTemplate('El modo Aventura se desbloquea en Nv. {1}'),
  wiki: {
    empty: 'No se encontraron resultados',
    label: 'Ayuda',
    transfer: 'Teletransportar',
    travel: 'Ir',
  },
  worldMap: {
    desc: 'Muestra cómo se conectan las regiones principales. Viaja dentro de una región para avanzar.',
    label: 'Mapa del mundo',
    regionNotVisited: 'Aún no llegas a esta región y no puedes ver su mapa.',
  },
};
