import { runInAction } from 'mobx';
import { CmdAddHeroResultPb, CmdDelHeroByIdsResultPb, CmdDelHeroResultPb } from '@/alias/cmd-results';
import { AssetType, CondType } from '@/proto-enums';
import { enterHeldCount } from '@/rules/assets/held-counts';
import { enterCondValue } from '@/rules/cond-readers';
import { resolve } from '@/shell/container';
import { eventBus } from '@/shell/event-bus';
import { FeatureModule } from '@/shell/feature-module';
import { logger } from '@/shell/logger';
import { observed } from '@/shell/observed';
import { mergeRecordsById, removeRecords } from '@/shell/record-list';
import { enterTier } from '@/shell/store-tiers';
import { Hero } from './hero';
import { HeroService } from './hero-service';
import type { HeroPb } from './messages';
import { HeroConfigService } from './tables/hero-config';

/** A newer server may know heroes that this version has no row for. */
function isKnown(record: HeroPb) {
  const known = resolve(HeroConfigService).contains(record.cfgId!);
  if (!known) logger.warn('Nothing is known of a hero', record);
  return known;
}

/** The player's heroes. */
export class HeroStore extends FeatureModule {
  /** In the order of their arrival. */
  heroes: Hero[] = [];

  constructor() {
    super({ eager: true });
    observed(this, 'heroes');
  }

  private get byId() {
    return new Map(this.heroes.map((hero) => [hero.id, hero]));
  }

  protected override onInitialize() {
    return [
      eventBus.on('cmds', ({ results }) => {
        for (const result of results ?? []) {
          if (result instanceof CmdAddHeroResultPb) this.addOrUpdate([result.hero]);
          else if (result instanceof CmdDelHeroResultPb || result instanceof CmdDelHeroByIdsResultPb)
            this.remove(result.ids);
        }
      }),
    ];
  }

  protected override async onFetchData() {
    const records = await HeroService.list();
    if (records) this.replace(records);
  }

  protected override onDispose() {
    this.heroes = [];
  }

  findById(id?: string | null) {
    return (id && this.byId.get(id)) || null;
  }

  /** The same hero at the same star. */
  findByCfgId(cfgId: number) {
    return this.heroes.filter((hero) => hero.cfgId === cfgId);
  }

  setHeroes(heroes: Hero[]) {
    runInAction(() => (this.heroes = heroes));
  }

  addOrUpdate(records: readonly (HeroPb | null | undefined)[]) {
    const known = records.filter((record) => record && isKnown(record));
    runInAction(() => {
      this.heroes = mergeRecordsById(this.heroes, known, {
        getEntityId: (hero) => hero.id,
        getPbId: (record) => record!.id!,
        update: (hero, record) => hero.update(record!),
        fromPb: (record) => Hero.fromPb(record!),
      }).records;
    });
  }

  /** Screens that hold a hero keep it through a reload. */
  private replace(records: readonly HeroPb[]) {
    runInAction(() => {
      const known = records.filter(isKnown);
      const ids = new Map(known.map((record, index) => [record.id!, index]));
      this.addOrUpdate(known);
      this.heroes = this.heroes
        .filter(({ id }) => ids.has(id))
        .sort((a, b) => ids.get(a.id)! - ids.get(b.id)!);
    });
  }

  remove(ids?: readonly string[] | null) {
    runInAction(() => (this.heroes = removeRecords(this.heroes, ids, ({ id }) => id).records));
  }
}

export const heroStore = enterTier('heroStore', new HeroStore());

enterHeldCount(AssetType.hero, (cfgId) => heroStore.findByCfgId(cfgId).length);
enterCondValue(
  CondType.heroLevel,
  ({ level }) => heroStore.heroes.filter((hero) => hero.level >= (level ?? 0)).length,
);
enterCondValue(
  CondType.heroGem,
  ({ cfgId }) => heroStore.heroes.filter(({ gem }) => gem >= (cfgId ?? 0)).length,
);
