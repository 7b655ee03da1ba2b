/*
 * Sends a report about a text in the name of the own player and tells the caller whether it
 * succeeded.
 */
import { eventBus } from '@/core/event-bus';
import { sendRequest } from '@/core/requests';
import { currentTranslation } from '@/i18n-shared';
import { playerStore } from '@/player/player-store';
import type { TextCheckType } from '@/proto-enums';
import { ReportOffensiveRequest, ReportOffensiveResponse } from './messages';

export async function report(type: TextCheckType, targetId: string, offensiveText: string) {
  const request = ReportOffensiveRequest.create({
    type,
    targetId,
    reason: offensiveText,
    reporterId: playerStore.id,
  });
  // Without a response the result is false and no success message appears, so the caller can keep
  // its dialog open.
  if (!(await sendRequest(request, ReportOffensiveResponse))) return false;
  await eventBus.emit('notifier', 'success', currentTranslation.t.ui.word.success);
  return true;
}
