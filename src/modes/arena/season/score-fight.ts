import { type FightResponse, fight } from '@/battle/fight';
import { eventBus } from '@/core/event-bus';
import { waitTwoFrames } from '@/core/timing';
import type { RecordClass } from '@/net/record';
import { ResultSummary } from '@/rules/results/result-summary';
import { showArenaResult } from './screens/arena-result-dialog';
import type { SeasonArena } from './season-arena';

interface ScoreFightOptions<T> {
  skip: boolean;
  /** The player's score after the fight, if the response contains it. */
  scoreOf(response: T): number | null | undefined;
  /** Updates the store after the fight. */
  onEnd(response: T): void;
}

/**
 * Requests an arena fight and shows the rewards with the new score. Returns false if the request fails. Don't reload the
 * store before the fight: the server might choose new opponents, and the player would fight one they haven't seen.
 */
export function fightForScore<T extends FightResponse>(
  { store, texts }: Pick<SeasonArena, 'store' | 'texts'>,
  request: object,
  type: RecordClass<T>,
  { skip, scoreOf, onEnd }: ScoreFightOptions<T>,
) {
  // Read the old score now, because the store might load the new one during the playback.
  const before = store.score;
  let gains = new ResultSummary();
  return fight(request, type, {
    skip,
    onStart: ({ results }) => void (gains = new ResultSummary(results)),
    async settle(response, context) {
      if (!response.results) return;
      const hasLeftScreen = context.hasLeftScreen();
      const score = scoreOf(response) ?? before;
      if (!hasLeftScreen) showArenaResult({ texts, gains, score, change: score - before });
      await eventBus.emit('cmds', response.results, hasLeftScreen ? 'toast' : 'none');
      await waitTwoFrames();
      context.markSettleReady();
    },
    store,
    onEnd,
  });
}
