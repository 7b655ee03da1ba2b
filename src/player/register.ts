import { ServerClock } from '@/core/server-clock';
// This file loads with the home page. Import only what the home page needs anyway.
import { registerRichText } from '@/i18n-shared';
import { AssetType, CondType } from '@/proto-enums';
import { registerHeldCount } from '@/rules/assets/held-counts';
import { PLAYER_AMOUNTS } from '@/rules/commands/cmd';
import { registerCondValue } from '@/rules/cond-readers';
import { registerBalances } from '@/rules/results/delta-annotator';
import { playerStore } from './player-store';
import './vip/vip-store';

registerBalances(() => playerStore);
for (const amount of PLAYER_AMOUNTS) registerHeldCount(AssetType[amount], () => playerStore[amount]);
for (const type of ['gold', 'diamond', 'level', 'vipLevel', 'combatPower'] as const)
  registerCondValue(CondType[type], () => playerStore[type]);
// `ServerClock.now` is observable, so conditions update while the player is online.
registerCondValue(CondType.playTime, () => {
  const { connectedAt } = playerStore;
  return connectedAt && Math.max(0, ServerClock.now - connectedAt);
});
registerRichText({ ownName: () => playerStore.name });
