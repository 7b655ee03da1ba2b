import type { CmdResultPb } from '@/alias/cmd-results';
import { CmdType } from '@/proto-enums';

/** The player's amounts before the results are applied. Without the old amount, the change can't be calculated. */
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

type BalanceNames = Readonly<Record<string, keyof Balances>>;

/** Maps the fields of each result type to the balances that they contain. */
const BALANCE_NAMES: { readonly [type: number]: BalanceNames } = {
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
 * Adds the differences to results, which only contain new balances: `goldDelta` next to `gold`. Keeps the differences
 * that an earlier call has added.
 */
export function annotateResourceDeltas(results: readonly CmdResultPb[], balances: Balances) {
  const running = { ...balances };
  for (const result of results as readonly (CmdResultPb & Record<string, unknown>)[]) {
    for (const [field, name] of Object.entries(BALANCE_NAMES[result.type!] ?? {})) {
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
 * Adds the changes of the player's amounts to the results, such as `goldDelta`. Call this as soon as the response
 * arrives, even if the results are applied later: the player's data might reload in between.
 */
export const annotateCmdDeltas = (results: readonly CmdResultPb[] | null | undefined) =>
  annotateResourceDeltas(results ?? [], Object.assign({}, ...readers.map((read) => read())) as Balances);
