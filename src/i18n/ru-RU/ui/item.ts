/*
 * Russian texts for item rewards, hero shards and item use; the shard description takes the amount
 * as {1} and the hero as {2}.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/item';

export const item: typeof english.item = {
  gain: 'Возможные награды',
  heroShard: {
    desc: createTemplate('Соберите {1} осколков, чтобы призвать героя: {2}'),
    name: createTemplate('Осколок: {1}'),
  },
  possibleGain: 'Возможные награды',
  selectGain: 'Выберите награду',
  use: 'Применить',
};
