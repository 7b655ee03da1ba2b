/*
 * Holds the signed-in player's heroes and keeps them in step with the server. A full fetch
 * replaces the list, while the results of actions add, update or remove single heroes. Records
 * pass `isKnown` before they become heroes, and each change ends in `setHeroes`, which swaps the
 * whole array.
 */
import { runInAction } from 'mobx';
import { CmdAddHeroResultPb, CmdDelHeroByIdsResultPb, CmdDelHeroResultPb } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { isDefined } from '@/core/lists';
import { logger } from '@/core/logger';
import { makeFieldsObservable } from '@/core/observable-fields';
import { type RecordAdapter, mergeRecordsById, removeRecords, replaceRecords } from '@/core/record-list';
import { registerStore } from '@/core/store-tiers';
import { Hero } from './hero';
import { HeroListRequest, HeroListResponse, type HeroPb } from './messages';
import { HeroConfigService } from './tables/hero-config';

/** The server can be newer than the client and send unknown heroes. */
function isKnown(record: HeroPb) {
  const known = resolve(HeroConfigService).contains(record.cfgId!);
  if (!known) logger.warn('Ignored a hero without a configuration', record);
  return known;
}

const adapter: RecordAdapter<Hero, HeroPb, string> = {
  getEntityId: ({ id }) => id,
  getPbId: ({ id }) => id!,
  // Updating in place keeps the `Hero` object, so a screen that holds one sees the new values
  // after a reload.
  update: (hero, record) => hero.update(record),
  fromPb: Hero.fromPb,
};

export class HeroStore extends FeatureModule {
  /** Not sorted: each screen has its own order. */
  heroes: Hero[] = [];

  constructor() {
    super({ eager: true });
    makeFieldsObservable(this, 'heroes');
  }

  /**
   * Derived from `heroes`, so there is no second index to maintain when the list changes.
   */
  private get byId() {
    return new Map(this.heroes.map((hero) => [hero.id, hero]));
  }

  protected override onInitialize() {
    return [
      this.onResults((results) => {
        // Order matters: a hero that is added and then deleted in the same batch must be gone at
        // the end.
        for (const result of results) {
          if (result instanceof CmdAddHeroResultPb) this.addOrUpdate([result.hero]);
          else if (result instanceof CmdDelHeroResultPb || result instanceof CmdDelHeroByIdsResultPb)
            this.remove(result.ids);
        }
      }),
    ];
  }

  protected override async onFetchData() {
    const { heroes } = await this.sendRequest(HeroListRequest.create({}), HeroListResponse);
    // The list takes the order of the server's reply, and heroes missing from it disappear.
    // Without a list in the reply, the current heroes stay.
    if (heroes) this.setHeroes(replaceRecords(this.heroes, heroes.filter(isKnown), adapter));
  }

  protected override onDispose() {
    this.heroes = [];
  }

  findById(id?: string | null) {
    return (id && this.byId.get(id)) || null;
  }

  /** A hero has a different `cfgId` for each number of stars: the id of a 5-star hero doesn't find 6-star copies. */
  findByCfgId(cfgId: number) {
    return this.heroes.filter((hero) => hero.cfgId === cfgId);
  }

  setHeroes(heroes: Hero[]) {
    runInAction(() => (this.heroes = heroes));
  }

  addOrUpdate(records: readonly (HeroPb | null | undefined)[]) {
    // Missing records must go first, because `isKnown` reads `cfgId` from the record.
    const known = records.filter(isDefined).filter(isKnown);
    this.setHeroes(mergeRecordsById(this.heroes, known, adapter).records);
  }

  remove(ids?: readonly string[] | null) {
    this.setHeroes(removeRecords(this.heroes, ids, ({ id }) => id).records);
  }
}

export const heroStore = registerStore('heroStore', new HeroStore());
