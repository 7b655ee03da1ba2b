import type { CmdResultPb } from '@/alias/cmd-results';
import { CmdType } from '@/proto-enums';

/** What the player had before a batch; a value that isn't known gives no first change. */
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

type Quantities = Readonly<Record<string, keyof Balances>>;

/** The fields of each result that hold an amount, and the quantity that they are the new value of. */
const QUANTITIES: { readonly [type: number]: Quantities } = {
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
 * Results carry new values; this adds each change beside them, as `goldDelta` beside `gold`. A change that was
 * worked out earlier stays: by now the stores may hold the new value.
 */
export function annotateResourceDeltas(results: readonly CmdResultPb[], starting: Balances) {
  const running = { ...starting };
  for (const result of results as readonly (CmdResultPb & Record<string, unknown>)[]) {
    for (const [field, quantity] of Object.entries(QUANTITIES[result.type!] ?? {})) {
      const value = result[field];
      if (typeof value !== 'number') continue;
      const before = running[quantity];
      if (before !== undefined) result[`${field}Delta`] ??= value - before;
      running[quantity] = value;
    }
  }
}

const readers: (() => Balances)[] = [];

/** How to read the quantities that a feature's store holds. */
export const registerBalances = (read: () => Balances) => void readers.push(read);

/**
 * Must run before the stores take over the new values. Results that wait, as those of a fight, need it when they
 * come: after a lost connection the stores load anew.
 */
export const annotateCmdDeltas = (results: readonly CmdResultPb[] | null | undefined) =>
  annotateResourceDeltas(results ?? [], Object.assign({}, ...readers.map((read) => read())) as Balances);
