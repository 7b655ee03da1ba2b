import { ServerClock } from '@/core/server-clock';
// Comes with the town, ahead of the other features: it imports only what the town holds anyway.
import { registerRichText } from '@/i18n-shared';
import { AssetType, CondType } from '@/proto-enums';
import { registerHeldCount } from '@/rules/assets/held-counts';
import { PLAYER_AMOUNTS } from '@/rules/commands/cmd';
import { registerCondValue } from '@/rules/cond-readers';
import { registerStartingValues } from '@/rules/results/delta-annotator';
import { playerStore } from './player-store';
import './vip/vip-store';

registerStartingValues(() => playerStore);
for (const amount of PLAYER_AMOUNTS) registerHeldCount(AssetType[amount], () => playerStore[amount]);
for (const type of ['gold', 'diamond', 'level', 'vipLevel', 'combatPower'] as const)
  registerCondValue(CondType[type], () => playerStore[type]);
// By the game's clock, so that a condition is met as soon as the time has been played.
registerCondValue(CondType.playTime, () => {
  const { connectedAt } = playerStore;
  return connectedAt && Math.max(0, ServerClock.now - connectedAt);
});
registerRichText({ ownName: () => playerStore.name });
