import { AssetType, CmdType } from '@/proto-enums';
import { type Cmd, PLAYER_AMOUNTS } from '../commands/cmd';
import { type ValueDelta, applyDelta, flatDelta, scaleDelta } from '../value-delta';
import { type AssetEntry, isSameAsset } from './asset-entry';
import { AssetHelper } from './asset-helper';
import { ownedMountCfgId } from './held-counts';

type AmountFields = readonly (readonly [field: keyof Cmd, type: AssetType])[];

/** Which fields of each command type contain amounts, and of which asset. Players see the assets in this order. */
const AMOUNT_FIELDS: { readonly [type in CmdType]?: AmountFields } = {
  [CmdType.changePlayer]: PLAYER_AMOUNTS.map((field) => [field, AssetType[field]]),
  [CmdType.changeExpedition]: [
    ['energy', AssetType.expeditionEnergy],
    ['heal', AssetType.expeditionHeal],
    ['revive', AssetType.expeditionRevive],
  ],
  [CmdType.changeGuild]: [['exp', AssetType.guildExp]],
  [CmdType.changeSolitary]: [
    ['solitaryCoin', AssetType.solitaryCoin],
    ['energy', AssetType.solitaryEnergy],
    ['heal', AssetType.solitaryHeal],
    ['poison', AssetType.solitaryPoison],
  ],
};

const COLLECTIBLES: { readonly [type in CmdType]?: readonly [type: AssetType, sign: 1 | -1] } = {
  [CmdType.addHero]: [AssetType.hero, 1],
  [CmdType.delHero]: [AssetType.hero, -1],
  [CmdType.addGear]: [AssetType.gear, 1],
  [CmdType.delGear]: [AssetType.gear, -1],
  [CmdType.addTrinket]: [AssetType.trinket, 1],
  [CmdType.delTrinket]: [AssetType.trinket, -1],
  [CmdType.addItem]: [AssetType.item, 1],
  [CmdType.delItem]: [AssetType.item, -1],
};

/**
 * Whether assets of this type are never merged into one entry. For example, two heroes with the same `cfgId` stay
 * separate, because their levels can differ.
 */
export const isUniqueAsset = ({ type }: AssetEntry) =>
  type === AssetType.hero || type === AssetType.mount || type === AssetType.identifiedGear;

/** The assets that commands add (`gain`) and remove (`cost`). */
export class AssetList {
  gain: AssetEntry[] = [];
  cost: AssetEntry[] = [];
  /** If true, gains such as refunds reduce the costs. If false, they are listed in `gain`. */
  private subtractsGains = false;

  constructor(cmds: readonly Cmd[] = [], merge = false) {
    this.addCmds(cmds, merge);
    // Set this last: otherwise, the gains in `cmds` would be subtracted from the costs instead of being listed in
    // `gain`.
    this.subtractsGains = merge;
  }

  get empty() {
    return !this.gain.length && !this.cost.length;
  }

  /** How many times the player can pay the costs. */
  get satisfiedTimes() {
    return Math.min(
      Number.MAX_SAFE_INTEGER,
      ...this.cost.map((entry) =>
        AssetList.calcSatisfiedTimes(AssetHelper.getHoldCount(entry), entry.count ?? 0),
      ),
    );
  }

  get enough() {
    return this.satisfiedTimes > 0;
  }

  static calcSatisfiedTimes = (held: number, count: number) =>
    count < 0 ? Math.floor(held / -count) : Number.MAX_SAFE_INTEGER;

  addCmds(cmds: readonly Cmd[] = [], merge = false, prob?: number) {
    for (const cmd of cmds) this.addCmd(cmd, merge, prob);
  }

  /** Adds the assets of a command. If commands with chances are nested, only the innermost chance counts. */
  addCmd(cmd: Cmd, merge = false, prob?: number) {
    const { type, cmds } = cmd;
    const inner = cmds ?? [];
    const cfgId = cmd.cfgId ?? undefined;
    const collectible = COLLECTIBLES[type!];
    if (collectible) {
      const [asset, sign] = collectible;
      return this.addAsset({ type: asset, cfgId, count: sign * (cmd.count ?? 1), prob }, merge);
    }
    for (const [field, asset] of AMOUNT_FIELDS[type!] ?? [])
      this.addAttr(asset, merge, cmd[field] as number | null, prob);

    switch (type) {
      case CmdType.addIdentifiedGear: {
        const quality = cmd.quality ?? undefined;
        return this.addAsset({ type: AssetType.identifiedGear, cfgId, count: 1, prob, quality }, merge);
      }
      case CmdType.addMount:
        return this.addAsset({ type: AssetType.mount, cfgId, count: 1, prob }, merge);
      case CmdType.delMountById: {
        const owned = ownedMountCfgId(cmd.id);
        return owned && this.addAsset({ type: AssetType.mount, cfgId: owned, count: -1, prob }, merge);
      }
      case CmdType.prob:
        return this.addCmds(inner, merge, cmd.prob ?? undefined);
      case CmdType.random:
        return this.addCmds(inner, merge, 1 / inner.length);
      case CmdType.weight:
        return this.addCmds(inner, merge);
      case CmdType.weightGroup: {
        const total = inner.reduce((sum, { weight }) => sum + (weight ?? 0), 0);
        for (const { weight, cmds: outcome } of inner)
          this.addCmds(outcome ?? [], merge, (weight ?? 0) / total);
      }
    }
  }

  addAttr(type: AssetType, merge: boolean, count?: number | null, prob?: number) {
    if (count) this.addAsset({ type, count, prob }, merge);
  }

  addAsset(entry: AssetEntry, merge = false) {
    const list = !this.subtractsGains && (entry.count ?? 0) > 0 ? this.gain : this.cost;
    const same = merge && !isUniqueAsset(entry) ? list.findIndex((other) => isSameAsset(other, entry)) : -1;
    if (same < 0) list.push(entry);
    else list[same] = { ...list[same]!, count: (list[same]!.count ?? 0) + (entry.count ?? 0) };
  }

  multiply = (factor: number) => this.changed(scaleDelta(factor));
  change = (delta: number) => this.changed(flatDelta(delta));

  private changed(delta: ValueDelta) {
    const list = new AssetList();
    const change = (entry: AssetEntry) => AssetList.changeAsset(entry, delta);
    list.gain = this.gain.map(change);
    list.cost = this.cost.map(change);
    return list;
  }

  static changeAsset = (entry: AssetEntry, delta: ValueDelta): AssetEntry => ({
    ...entry,
    count: Math.floor(applyDelta(entry.count ?? 0, delta)),
  });
}
