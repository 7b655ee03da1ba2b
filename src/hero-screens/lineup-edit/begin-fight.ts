import { skipBattleOption } from '@/battle/skip-battle/skip-battle-option';
import type { LineupType } from '@/proto-enums';
import { openLineupEditor } from './open-lineup-editor';

/**
 * The way into the fights of most modes: at once to the results for players who skip fights, else through a
 * look at the lineup.
 */
export const beginFight = (type: LineupType, challenge: (skip: boolean) => Promise<unknown>) =>
  skipBattleOption.isEffective(type) ? challenge(true) : openLineupEditor(type, () => challenge(false));
