import { HOUR_MS } from '@/core/time-units';
import { ErrorCode, TextCheckType } from '@/proto-enums';
import { ReportOffensiveRequest } from '@/social/report/messages';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { defineWorldData } from '../../world/world';
import { findPlayer } from '../player/player';

const REPORTERS_TO_MUTE = 3;
const MUTE_MS = 24 * HOUR_MS;

/**
 * For each type of text and author: the ids of the players who have reported such a text since the author was last
 * muted.
 */
const reports = defineWorldData<Record<string, string[]>>('reports', () => ({}));

route(ReportOffensiveRequest, (player, { type, targetId }) => {
  const target = findPlayer(targetId);
  if (target === player) refuse(ErrorCode.BAD_REQUEST);
  const key = `${type} ${target.id}`;
  const reporters = new Set([...(reports()[key] ?? []), player.id]);
  reports()[key] = [...reporters];
  if (reporters.size < REPORTERS_TO_MUTE || type !== TextCheckType.chat) return;
  target.profile.muteUntil = Date.now() + MUTE_MS;
  delete reports()[key];
});
