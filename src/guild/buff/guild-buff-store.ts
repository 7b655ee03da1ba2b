import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { registerStore } from '@/core/store-tiers';
import { type AttrDelta, multiplyDeltas } from '@/hero/attributes/attr-delta';
import { type ClassType, FeatureType } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { GuildBuffListRequest, GuildBuffListResponse, type GuildBuffPb } from '../messages';
import { guildBuffAttrs } from './guild-buff-attrs';
import { type GuildBuffCfg, GuildBuffConfig } from './guild-buff-table';

interface GuildBuff {
  cfg: GuildBuffCfg;
  level: number;
  /** The sum of the bonuses of all levels up to `level`. */
  attrs: readonly AttrDelta[];
}

const NOTHING: readonly AttrDelta[] = [];

/** Players keep their buffs when they leave the guild. */
export class GuildBuffStore extends FeatureModule {
  /** By buff id. Buffs at level 0 can be missing. */
  levels: ReadonlyMap<number, number> = new Map();
  /** The bonuses for each class. Unchanged arrays are kept: a new array makes heroes recalculate their attributes. */
  attrs: ReadonlyMap<ClassType, readonly AttrDelta[]> = new Map();

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.guild) });
    makeFieldsObservable(this, 'levels', 'attrs');
  }

  protected override async onFetchData() {
    const { buffs } = await this.sendRequest(GuildBuffListRequest.create({}), GuildBuffListResponse);
    this.update(buffs ?? []);
  }

  protected override onDispose() {
    this.levels = new Map();
    this.attrs = new Map();
  }

  attrsOf(classType: ClassType) {
    return this.attrs.get(classType) ?? NOTHING;
  }

  find(cfgId: number): GuildBuff | null {
    const cfg = resolve(GuildBuffConfig).tryCfg(cfgId);
    const level = this.levels.get(cfgId) ?? 0;
    return cfg && { cfg, level, attrs: level ? multiplyDeltas(cfg.attrs, level) : NOTHING };
  }

  /** Ignores buffs that this client version doesn't know. */
  update(records: readonly GuildBuffPb[]) {
    const levels = new Map(this.levels);
    const changed = new Set<ClassType>();
    for (const { cfgId, level } of records) {
      const current = this.find(cfgId!);
      if (!current || current.level === (level ?? 0)) continue;
      levels.set(current.cfg.id, level ?? 0);
      changed.add(current.cfg.classType);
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
