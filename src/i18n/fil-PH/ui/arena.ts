/*
 * Holds the arena screen's Filipino text, covering tickets, rewards, replays and the help for solo
 * and team modes.
 */
import type * as english from '@/i18n/en-US/ui/arena';

/**
 * hubHelpTips spells out "Malayang Arena" and "Arena ng Koponan", so it must follow changes to
 * soloName here and the teamArena label in features.ts.
 */
export const arena: typeof english.arena = {
  attack: 'Atake',
  buyTickets: 'Bumili ng Ticket',
  dailyRewards: 'Araw-araw',
  defend: 'Depensa',
  freeTimes: 'Libre',
  helpTips: [
    'Magtakda ng lineup ng depensa bago sumali sa season.',
    'Nakakakuha ng puntos at reward ang mga panalong atake; may dagdag na reward ang ranking araw-araw at sa season.',
    'Limitado ang libreng challenge bawat araw; mabibili ang dagdag gamit ang Diamante.',
  ],
  hubHelpTips: [
    'Piliin ang Malayang Arena para sa solong laban, o Arena ng Koponan para lumaban kasama ang koponan ng tatlo.',
    'Iisa ang season, challenge ticket, at Tindahan ng Arena ng dalawang mode.',
  ],
  replays: 'Replay',
  resultTitle: 'Mga Resulta',
  score: 'Score',
  seasonRewards: 'Season',
  skipBattle: 'Laktawan ang Laban',
  soloName: 'Malayang Arena',
};
