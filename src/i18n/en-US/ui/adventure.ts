import { createTemplate } from '@/i18n-shared/template';

export const adventure = {
  accept: 'Accept',
  autoWalkStoppedForAcceptableQuest:
    'A new quest is available. Auto-move has stopped. You can change this in Settings.',
  claim: 'Claim',
  claimedTips: createTemplate('Quest complete: {name}'),
  dawnBox: {
    available: 'Record Location',
    desc: 'The Dawn Box can record locations on the map. Tap a recorded location to teleport back quickly.',
    label: 'Dawn Box',
    pin: 'Pin',
    recordSummary: createTemplate('Recorded {1}/{2} (Base {3} + VIP {4})'),
  },
  focus: 'Focus on My Position',
  givenBy: 'Given By',
  goals: 'Quest Objectives',
  guide: 'Quest Guide',
  helpTips: [
    'Accept quests from NPCs and complete objectives on the map.',
    'Use the Dawn Box to record locations and teleport back quickly.',
    'World Map shows how regions connect; you must visit a region to explore it.',
  ],
  nextStep: 'Next',
  npc: 'NPC',
  players: 'Other Players',
  prevStep: 'Previous',
  quest: 'Quest',
  questsEmpty: 'No active quests',
  removeConfirm: 'Are you sure you want to abandon this quest?',
  returnTo: 'Return To',
  rewards: 'Rewards',
  stopAutoWalk: 'Stop',
  unlockHint: createTemplate('Adventure Mode unlocks at Lv. {1}'),
  wiki: {
    empty: 'No matching entries',
    label: 'Help',
    transfer: 'Teleport',
    travel: 'Go',
  },
  worldMap: {
    desc: 'Shows how major regions connect. Travel within a region to move around.',
    label: 'World Map',
    regionNotVisited: 'You have not reached this region yet and cannot view its detailed map.',
  },
};
