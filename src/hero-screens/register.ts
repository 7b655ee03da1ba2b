import { registerLineupPreparation } from '@/battle/skip-battle/skip-battle-option';

// A player can only skip fights with a lineup that fights them.
registerLineupPreparation(async (type) =>
  (await import('./lineup-edit/open-lineup-editor')).openLineupEditor(type),
);
