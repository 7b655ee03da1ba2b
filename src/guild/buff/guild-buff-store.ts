import { runInAction } from 'mobx';
import { type AttrDelta, multiplyDeltas } from '@/hero/attributes/attr-delta';
import { enterAttrSources } from '@/hero/attributes/attr-sources';
import { type ClassType, FeatureType } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { resolve } from '@/shell/container';
import { FeatureModule } from '@/shell/feature-module';
import { observed } from '@/shell/observed';
import { enterTier } from '@/shell/store-tiers';
import { GuildService } from '../guild-service';
import type { GuildBuffPb } from '../messages';
import { type GuildBuffCfg, GuildBuffConfig } from './guild-buff-table';

/** How far the player has raised a buff. */
export interface GuildBuff {
  cfg: GuildBuffCfg;
  level: number;
  /** Of that level. */
  attrs: readonly AttrDelta[];
}

const unbought = () =>
  new Map(resolve(GuildBuffConfig).cfgs.map((cfg) => [cfg.id, { cfg, level: 0, attrs: [] } as GuildBuff]));
const NOTHING: readonly AttrDelta[] = [];

/** The player's own guild buffs; they stay when the player leaves the guild. */
export class GuildBuffStore extends FeatureModule {
  buffs: ReadonlyMap<number, GuildBuff> = new Map();
  /** A class keeps its list until one of its own buffs changes: heroes keep their attributes by it. */
  attrs: ReadonlyMap<ClassType, readonly AttrDelta[]> = new Map();

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.guild) });
    observed(this, 'buffs', 'attrs');
  }

  protected override onInitialize() {
    runInAction(() => (this.buffs = unbought()));
    return [];
  }

  protected override async onFetchData(force: boolean) {
    if (!(await GuildService.buffList()) && !force) throw new Error('Failed to fetch guild buffs');
  }

  protected override onDispose() {
    this.buffs = new Map();
    this.attrs = new Map();
  }

  find(cfgId: number) {
    return this.buffs.get(cfgId) ?? null;
  }

  /** Buffs that this version does not know are passed over. */
  update(records: readonly GuildBuffPb[]) {
    const buffs = new Map(this.buffs);
    const changed = new Set<ClassType>();
    for (const { cfgId, level } of records) {
      const held = buffs.get(cfgId!);
      if (!held || held.level === (level ?? 0)) continue;
      const { cfg } = held;
      buffs.set(cfg.id, { cfg, level: level ?? 0, attrs: multiplyDeltas(cfg.attrs, level ?? 0) });
      changed.add(cfg.classType);
    }
    if (!changed.size) return;
    const ofClass = (type: ClassType) =>
      [...buffs.values()].flatMap(({ cfg, level, attrs }) => (level && cfg.classType === type ? attrs : []));
    runInAction(() => {
      this.buffs = buffs;
      this.attrs = new Map([...this.attrs, ...[...changed].map((type) => [type, ofClass(type)] as const)]);
    });
  }
}

export const guildBuffStore = enterTier('guildBuffStore', new GuildBuffStore());
enterAttrSources({ ownGuildBuffs: (classType) => guildBuffStore.attrs.get(classType) ?? NOTHING });
