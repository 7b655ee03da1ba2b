import { currentTranslation } from '@/i18n-shared';
import { RsocketClient } from '@/net/rsocket-client';
import { playerStore } from '@/player/player-store';
import type { TextCheckType } from '@/proto-enums';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { ReportOffensiveRequest, ReportOffensiveResponse } from './messages';

/** Tells the server of an offensive text; several reports have consequences for who wrote it. */
export async function report(type: TextCheckType, targetId: string, reason: string) {
  const request = ReportOffensiveRequest.create({ type, targetId, reason, reporterId: playerStore.id });
  if (!(await resolve(RsocketClient).request(request, ReportOffensiveResponse))) return false;
  await eventBus.emit('notifier', 'success', currentTranslation.t.ui.word.success);
  return true;
}
