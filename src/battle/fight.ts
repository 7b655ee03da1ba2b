import type { BattlePb } from '@/alias/battle';
import type { CmdResultsPb } from '@/alias/cmd-results';
import type { FeatureModule } from '@/core/feature-module';
import { change } from '@/core/requests';
import type { RecordClass } from '@/net/record';
import type { RequestOptions } from '@/net/rsocket-client';
import { annotateCmdDeltas } from '@/rules/results/delta-annotator';
import { type BattleRunOptions, DEFAULT_BATTLE_OPTIONS, type SettleContext } from './battle-options';
import { showBattleSettle } from './battle-settle';
import { battleStore } from './battle-store';
import { fightsUnderWay } from './fights-under-way';

export interface FightReply {
  battle?: BattlePb | null;
  results?: CmdResultsPb | null;
}

interface FightOptions<T> extends Partial<Omit<BattleRunOptions, 'isReplay' | 'onSettle'>> {
  /** False shows each gain by itself, also when another is of the same kind. */
  merge?: boolean;
  onFailure?: RequestOptions['onFailure'];
  /** Runs before the fight plays: for attempts that are used up however it ends. */
  onStart?(response: T): void;
  /** Gives the results to the stores and shows them in a way of the mode's own. */
  settle?(response: T, context: SettleContext): Promise<void>;
  /** Runs when the rewards are shown: the mode's new state would tell the end of the fight. */
  onEnd?(response: T): void;
  /** The store of the mode's state. What it has loaded while the fight played is newer than the reply. */
  store?: Pick<FeatureModule, 'isNewerThan'>;
}

/** Asks the server for a fight, plays it and shows what it has brought. True when there was one. */
export function fight<T extends FightReply>(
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
          if (!store?.isNewerThan(response)) onEnd?.(response);
        },
      });
    },
    { onFailure },
  );
  return fightsUnderWay.follow(fought);
}
