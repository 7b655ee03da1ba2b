import { registerLineupPreparation } from '@/battle/skip-battle/skip-battle-option';

// Whoever wants to skip fights needs somebody to fight them first.
registerLineupPreparation(async (type) => (await import('./open-lineup-editor')).openLineupEditor(type));
