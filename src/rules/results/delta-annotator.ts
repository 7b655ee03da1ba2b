import type { CmdResultPb } from '@/alias/cmd-results';
import { CmdType } from '@/proto-enums';

/** The player's amounts before a request. They are compared with the new amounts in the response. */
interface Balances {
  gold?: number;
  diamond?: number;
  crystal?: number;
  exp?: number;
  heroExp?: number;
  bountyPoint?: number;
  summonShard?: number;
  vipExp?: number;
  guildExp?: number;
  expeditionEnergy?: number;
  expeditionHeal?: number;
  expeditionRevive?: number;
  solitaryCoin?: number;
  solitaryEnergy?: number;
  solitaryHeal?: number;
  solitaryPoison?: number;
}

type BalanceByField = Readonly<Record<string, keyof Balances>>;

/** Maps fields of results to names in `Balances`. For example, `exp` in a `changeGuild` result is `guildExp`. */
const BALANCE_BY_FIELD: { readonly [type: number]: BalanceByField } = {
  [CmdType.changePlayer]: {
    bountyPoint: 'bountyPoint',
    crystal: 'crystal',
    diamond: 'diamond',
    exp: 'exp',
    gold: 'gold',
    heroExp: 'heroExp',
    summonShard: 'summonShard',
    vipExp: 'vipExp',
  },
  [CmdType.changeGuild]: { exp: 'guildExp' },
  [CmdType.changeExpedition]: {
    energy: 'expeditionEnergy',
    heal: 'expeditionHeal',
    revive: 'expeditionRevive',
  },
  [CmdType.changeSolitary]: {
    energy: 'solitaryEnergy',
    heal: 'solitaryHeal',
    poison: 'solitaryPoison',
    solitaryCoin: 'solitaryCoin',
  },
};

/**
 * Adds the changes of balances to results. For example, the server sends the new balance `gold`, and this function adds
 * `goldDelta`. Changes that an earlier call has added stay as they are.
 */
export function annotateResourceDeltas(results: readonly CmdResultPb[], balances: Balances) {
  const running = { ...balances };
  for (const result of results as readonly (CmdResultPb & Record<string, unknown>)[]) {
    for (const [field, name] of Object.entries(BALANCE_BY_FIELD[result.type!] ?? {})) {
      const value = result[field];
      if (typeof value !== 'number') continue;
      const before = running[name];
      if (before !== undefined) result[`${field}Delta`] ??= value - before;
      running[name] = value;
    }
  }
}

const readers: (() => Balances)[] = [];

export const registerBalances = (read: () => Balances) => void readers.push(read);

/**
 * Adds the changes of the player's balances, such as `goldDelta`, to results. Call this as soon as the response
 * arrives, while the stores still contain the old balances: the changes are calculated from them.
 */
export const annotateCmdDeltas = (results: readonly CmdResultPb[] | null | undefined) =>
  annotateResourceDeltas(results ?? [], Object.assign({}, ...readers.map((read) => read())) as Balances);
