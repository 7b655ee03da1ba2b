import type { BattlePb } from '@/alias/battle';
import type { CmdResultsPb } from '@/alias/cmd-results';
import type { FeatureModule } from '@/core/feature-module';
import { change } from '@/core/requests';
import { currentSequence, getOrAssignSequence } from '@/core/response-order';
import type { RecordClass } from '@/net/record';
import type { RequestOptions } from '@/net/rsocket-client';
import { annotateCmdDeltas } from '@/rules/results/delta-annotator';
import { type BattleRunOptions, DEFAULT_BATTLE_OPTIONS, type SettleContext } from './battle-options';
import { showBattleSettle } from './battle-settle';
import { battleStore } from './battle-store';
import { runningBattles } from './running-battles';

export interface FightResponse {
  battle?: BattlePb | null;
  results?: CmdResultsPb | null;
}

interface FightOptions<T> extends Partial<Omit<BattleRunOptions, 'isReplay' | 'onSettle'>> {
  /** Whether rewards of the same kind are added up. Default: true. */
  merge?: boolean;
  onFailure?: RequestOptions['onFailure'];
  /** Called before the battle plays, for example to count the attempt. */
  onStart?(response: T): void;
  /** Replaces `showBattleSettle`, for game modes that show their rewards in another way. */
  settle?(response: T, context: SettleContext): Promise<void>;
  /** Updates the store of the game mode after the rewards are shown. An earlier update would reveal the outcome. */
  onEnd?(response: T): void;
  /** If this store has reloaded during the battle, the response is outdated and `onEnd` isn't called. */
  store?: Pick<FeatureModule, 'hasReloadedSince' | 'reload'>;
}

/** Requests a battle, plays it and shows the rewards. Returns whether the battle took place. */
export function fight<T extends FightResponse>(
  request: object,
  type: RecordClass<T>,
  { onStart, settle, onEnd, store, merge, onFailure, ...options }: FightOptions<T>,
): Promise<boolean> {
  const fought = change(
    request,
    type,
    async (response) => {
      annotateCmdDeltas(response.results?.results);
      onStart?.(response);
      await battleStore.run(response.battle, {
        ...DEFAULT_BATTLE_OPTIONS,
        ...options,
        async onSettle(context) {
          if (settle) await settle(response, context);
          else await showBattleSettle(response.results, !!options.skip, context, merge);
          if (store?.hasReloadedSince(response)) return;
          onEnd?.(response);
          // The response arrived before the battle was shown. If anything has changed since then, for example through a
          // purchase, reload the store.
          if (currentSequence() > getOrAssignSequence(response)) store?.reload();
        },
      });
    },
    { onFailure },
  );
  return runningBattles.follow(fought);
}
