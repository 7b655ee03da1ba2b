import { ChevronsDown, ChevronsUp, Crown, UserX } from 'lucide-react';
import { eventBus } from '@/core/event-bus';
import type { Translator } from '@/i18n-shared';
import { GuildAuthority, GuildPosition } from '@/proto-enums';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import type { PlayerAction } from '@/social/player/player-actions';
import { GuildHelper } from '../guild-helper';
import { GuildService } from '../guild-service';
import { guildMemberStore } from './guild-member-store';

/**
 * `key` is the name of the permission, of the texts and of the function in `GuildService`. Actions with a `position`
 * only apply to members with this position.
 */
const ACTIONS = [
  { key: 'promote', icon: ChevronsUp, position: GuildPosition.member },
  { key: 'demote', icon: ChevronsDown, position: GuildPosition.officer },
  { key: 'transfer', icon: Crown, position: null },
  { key: 'kickOut', icon: UserX, position: null },
] as const;

async function run(key: (typeof ACTIONS)[number]['key'], playerId: string, t: Translator) {
  const done = await GuildService[key](playerId);
  // The other actions need no message: the list shows the new position, such as "Officer".
  if (done && key === 'kickOut') await eventBus.emit('notifier', 'success', t.ui.word.success);
  return done;
}

export function memberActions(t: Translator, playerId: string): PlayerAction[] {
  const member = guildMemberStore.find(playerId);
  if (!member) return [];
  return ACTIONS.filter(
    ({ key, position }) =>
      GuildHelper.hasAuthority(GuildAuthority[key]) && (position === null || position === member.position),
  ).map(({ key, icon }) => {
    const { label, tips } = t.ui.guild[key];
    const shouldClose = () => !guildMemberStore.find(playerId);
    const confirm = () =>
      openConfirmDialog(() => run(key, playerId, t), { title: label, text: tips(playerId), shouldClose });
    return { key, icon, label, onClick: confirm };
  });
}
