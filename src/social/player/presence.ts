import { DAY_MS } from '@/core/time-units';
import type { Translator } from '@/i18n-shared';
import { toPlainText } from '@/i18n-shared';
import { TimeFormat } from '@/i18n-shared/time-format';
import type { PlayerView } from './player-cache';

/** Longer absences are shown as 3 days. */
const LONGEST_ABSENCE_MS = 3 * DAY_MS;

export function presenceOf(
  { connectedAt, disconnectedAt }: Pick<PlayerView, 'connectedAt' | 'disconnectedAt'>,
  now: number,
) {
  return {
    // If the server missed the disconnection, the player counts as online for one day.
    online: disconnectedAt < connectedAt && connectedAt > now - DAY_MS,
    lastSeen: Math.max(disconnectedAt, connectedAt, now - LONGEST_ABSENCE_MS),
  };
}

export function formatLastSeen(t: Translator, time: number, now: number) {
  if (!time) return '';
  return now - time < DAY_MS ? t.ui.word.today : toPlainText(t.tpl.daysAgo(TimeFormat.daysDiff(time, now)));
}
