/*
 * Holds the player's identified gear and the quality filter of its list. `onFetchData` loads the
 * full list, and afterwards command results add, update or remove single pieces. Both paths use
 * `adapter` to turn server records into `IdentifiedGear`. Views read `filtered`, while `records`
 * stays complete whatever the filter is.
 */
import { runInAction } from 'mobx';
import { CmdAddIdentifiedGearResultPb, CmdDelIdentifiedGearResultPb } from '@/alias/cmd-results';
import { FeatureModule } from '@/core/feature-module';
import { logger } from '@/core/logger';
import { makeFieldsObservable } from '@/core/observable-fields';
import {
  type RecordAdapter,
  applyAddRemoveStream,
  mergeRecordsById,
  removeRecords,
  replaceRecords,
} from '@/core/record-list';
import { registerStore } from '@/core/store-tiers';
import { type Quality } from '@/proto-enums';
import { IdentifiedGear } from './identified-gear';
import { identifiedSorter } from './identified-gear-rules';
import { GearIdentifiedListRequest, GearIdentifiedListResponse, type GearIdentifiedPb } from './messages';

const adapter: RecordAdapter<IdentifiedGear, GearIdentifiedPb, string> = {
  getEntityId: ({ id }) => id,
  getPbId: ({ id }) => id!,
  update: (gear, record) => gear.update(record),
  // Gives null for gear that is missing from the configuration, with a warning in the log.
  fromPb(record) {
    const gear = IdentifiedGear.fromPb(record);
    if (!gear) logger.warn('The server sent unknown gear', record);
    return gear;
  },
};

export class IdentifiedGearStore extends FeatureModule {
  records: IdentifiedGear[] = [];
  /** Null shows all qualities. */
  qualities: readonly Quality[] | null = null;

  constructor() {
    super({ eager: true });
    makeFieldsObservable(this, 'records', 'qualities');
  }

  get filtered() {
    const { qualities } = this;
    // `filter` returns a new array even when all qualities are shown, so sorting it in place
    // doesn't reorder `records`.
    return this.records
      .filter((gear) => !qualities || qualities.includes(gear.quality))
      .sort(identifiedSorter);
  }

  protected override onInitialize() {
    return [
      this.onResults((results) =>
        applyAddRemoveStream(
          results,
          {
            isAdd: (result) => result instanceof CmdAddIdentifiedGearResultPb,
            getAdd: (result) => (result as CmdAddIdentifiedGearResultPb).gear,
            isRemove: (result) => result instanceof CmdDelIdentifiedGearResultPb,
            getRemoveId: (result) => (result as CmdDelIdentifiedGearResultPb).id!,
          },
          (added, removed) => {
            // Additions come first, so a piece whose id is in both lists is gone at the end.
            this.addOrUpdate(added);
            this.remove(removed);
          },
        ),
      ),
    ];
  }

  protected override async onFetchData() {
    const { gears } = await this.sendRequest(
      GearIdentifiedListRequest.create({}),
      GearIdentifiedListResponse,
    );
    // Code after an `await` no longer belongs to a surrounding MobX action, so the assignment
    // needs its own.
    runInAction(() => (this.records = replaceRecords(this.records, gears ?? [], adapter)));
  }

  protected override onDispose() {
    this.records = [];
    this.qualities = null;
  }

  addOrUpdate(records: readonly (GearIdentifiedPb | null | undefined)[]) {
    runInAction(() => (this.records = mergeRecordsById(this.records, records, adapter).records));
  }
  remove(ids: readonly string[]) {
    runInAction(() => (this.records = removeRecords(this.records, ids, ({ id }) => id).records));
  }

  findById(id?: string | null) {
    return this.records.find((gear) => gear.id === id);
  }
  /**
   * Counts all owned pieces of this configuration, including those that the quality filter hides.
   */
  countByCfgId(cfgId: number) {
    return this.records.filter((gear) => gear.cfgId === cfgId).length;
  }

  setQualities(qualities?: readonly Quality[] | null) {
    // An empty selection becomes null and shows everything. Stored as an empty array, it would
    // match no quality and leave the list blank.
    runInAction(() => (this.qualities = qualities?.length ? qualities : null));
  }
}

export const identifiedGearStore = registerStore('identifiedGearStore', new IdentifiedGearStore());
