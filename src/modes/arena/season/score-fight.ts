import { type FightReply, fight } from '@/battle/fight';
import { eventBus } from '@/core/event-bus';
import { waitTwoFrames } from '@/core/timing';
import type { RecordClass } from '@/net/record';
import { ResultSummary } from '@/rules/results/result-summary';
import { showArenaResult } from './screens/arena-result-dialog';
import type { SeasonArena } from './season-arena';

interface ScoreFightOptions<T> {
  skip: boolean;
  /** After the fight; absent when the reply doesn't tell it. */
  scoreOf(response: T): number | null | undefined;
  /** Takes over the new state of the season. */
  onEnd(response: T): void;
}

/** Asks for a fight in an arena, plays it and shows what it has done to the score. True when there was one. */
export function fightForScore<T extends FightReply>(
  { store, texts }: Pick<SeasonArena, 'store' | 'texts'>,
  request: object,
  type: RecordClass<T>,
  { skip, scoreOf, onEnd }: ScoreFightOptions<T>,
) {
  // While the fight plays, the stores may load the state after it.
  const before = store.score;
  let gains = new ResultSummary();
  return fight(request, type, {
    skip,
    onStart: ({ results }) => void (gains = new ResultSummary(results)),
    async settle(response, context) {
      if (!response.results) return;
      const inPassing = context.isOvertaken();
      const score = scoreOf(response) ?? before;
      if (!inPassing) showArenaResult({ texts, gains, score, change: score - before });
      await eventBus.emit('cmds', response.results, inPassing ? 'toast' : 'none');
      await waitTwoFrames();
      context.markSettleReady();
    },
    store,
    onEnd,
  });
}
