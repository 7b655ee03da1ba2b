import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { observed } from '@/core/observed';
import { registerStore } from '@/core/store-tiers';
import { type AttrDelta, multiplyDeltas } from '@/hero/attributes/attr-delta';
import { type ClassType, FeatureType } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { GuildBuffListRequest, GuildBuffListResponse, type GuildBuffPb } from '../messages';
import { guildBuffAttrs } from './guild-buff-attrs';
import { type GuildBuffCfg, GuildBuffConfig } from './guild-buff-table';

/** How far the player has raised a buff. */
export interface GuildBuff {
  cfg: GuildBuffCfg;
  level: number;
  /** Of that level. */
  attrs: readonly AttrDelta[];
}

const NOTHING: readonly AttrDelta[] = [];

/** The player's own guild buffs; they stay when the player leaves the guild. */
export class GuildBuffStore extends FeatureModule {
  /** By buff; one that is missing was never raised. */
  levels: ReadonlyMap<number, number> = new Map();
  /** A class keeps its list until one of its own buffs changes: heroes keep their attributes by it. */
  attrs: ReadonlyMap<ClassType, readonly AttrDelta[]> = new Map();

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.guild) });
    observed(this, 'levels', 'attrs');
  }

  protected override async onFetchData() {
    const { buffs } = await this.sendRequest(GuildBuffListRequest.create({}), GuildBuffListResponse);
    this.update(buffs ?? []);
  }

  protected override onDispose() {
    this.levels = new Map();
    this.attrs = new Map();
  }

  /** What the heroes of a class gain. */
  attrsOf(classType: ClassType) {
    return this.attrs.get(classType) ?? NOTHING;
  }

  find(cfgId: number): GuildBuff | null {
    const cfg = resolve(GuildBuffConfig).tryCfg(cfgId);
    const level = this.levels.get(cfgId) ?? 0;
    return cfg && { cfg, level, attrs: level ? multiplyDeltas(cfg.attrs, level) : NOTHING };
  }

  /** Buffs that this version does not know are passed over. */
  update(records: readonly GuildBuffPb[]) {
    const levels = new Map(this.levels);
    const changed = new Set<ClassType>();
    for (const { cfgId, level } of records) {
      const held = this.find(cfgId!);
      if (!held || held.level === (level ?? 0)) continue;
      levels.set(held.cfg.id, level ?? 0);
      changed.add(held.cfg.classType);
    }
    if (!changed.size) return;
    const buffs = [...levels].map(([cfgId, level]) => ({ cfgId, level }));
    const lists = [...changed].map((type) => [type, guildBuffAttrs(type, buffs)] as const);
    runInAction(() => {
      this.levels = levels;
      this.attrs = new Map([...this.attrs, ...lists]);
    });
  }
}

export const guildBuffStore = registerStore('guildBuffStore', new GuildBuffStore());
