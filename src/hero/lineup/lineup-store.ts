/*
 * Keeps one `Lineup` object per type for as long as the module isn't disposed. Server data and
 * saved edits both go through `update`, which copies values into these objects instead of
 * replacing them. Empty lineups are there from the start, so `findByType` works before the fetch
 * ends.
 */
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { registerStore } from '@/core/store-tiers';
import { FeatureType, LINEUP_TYPE_LIST, type LineupType } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { Lineup } from './lineup';
import { LineupListRequest, LineupListResponse } from './messages';

const emptyLineups = () => LINEUP_TYPE_LIST.map((type) => new Lineup(type));

/** The player's saved lineups, one for each `LineupType`. */
export class LineupStore extends FeatureModule {
  records: readonly Lineup[] = emptyLineups();

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.lineup) });
    makeFieldsObservable(this, 'records');
  }

  /**
   * Contains "0" if the character is in a lineup, but no training dummies, because `getHeroIds`
   * drops them.
   */
  private get heroIds(): ReadonlySet<string> {
    return new Set(this.records.flatMap((lineup) => lineup.getHeroIds()));
  }

  protected override async onFetchData() {
    const { lineups } = await this.sendRequest(LineupListRequest.create({}), LineupListResponse);
    // A type that the response lacks keeps its current lineup.
    for (const record of lineups ?? []) this.update(Lineup.fromPb(record));
  }

  protected override onDispose() {
    this.records = emptyLineups();
  }

  findByType(type: LineupType) {
    return this.records.find((lineup) => lineup.type === type);
  }

  /** Copies `lineup` into the stored object, which screens observe. */
  update(lineup: Lineup) {
    // Both lineups then share one `positions` array. This works because `Lineup` replaces the
    // array and never changes it in place.
    this.findByType(lineup.type)?.setAll(lineup.positions, lineup.artifact);
  }

  isInLineup(heroId: string) {
    return this.heroIds.has(heroId);
  }

  /** Ignores heroes that the player no longer owns. */
  isEmpty(type: LineupType) {
    return !this.findByType(type)?.getHeroIds().length;
  }
}

export const lineupStore = registerStore('lineupStore', new LineupStore());
