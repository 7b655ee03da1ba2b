/*
 * Keeps the player's mounts as observable stacks in step with the server. A fetch replaces the
 * whole list, and command results then add or remove single records by entity id. Both paths share
 * one adapter that turns server records into stacks, and readers get a sorted copy or search the
 * raw list.
 */
import { runInAction } from 'mobx';
import { CmdAddMountResultPb, CmdDelMountByIdResultPb } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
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
import { Stack } from '../stack';
import { MountListRequest, MountListResponse, type MountPb } from './messages';
import { MountHelper } from './mount-helper';
import { type MountCfg, MountConfig } from './tables/mount-config';

export type MountRecord = Stack<MountCfg>;

const adapter: RecordAdapter<MountRecord, MountPb, string> = {
  getEntityId: ({ id }) => id,
  getPbId: ({ id }) => id!,
  // A record without a count stands for one mount, here and in `fromPb`. `StackStore` differs: it
  // reads a missing count as 0.
  update: (mount, { count }) => mount.setCount(count ?? 1),
  fromPb(record) {
    // `tryCfg` gives null for an id outside the table, so an unknown mount is logged and yields
    // null instead of throwing.
    const cfg = resolve(MountConfig).tryCfg(record.cfgId);
    if (cfg) return new Stack(record.id!, cfg, record.count ?? 1);
    logger.warn('The server sent an unknown mount', record);
    return null;
  },
};

/** All mounts of the player. The character rides `characterStore.mount`. */
export class MountStore extends FeatureModule {
  private records: MountRecord[] = [];

  constructor() {
    super({ eager: true });
    makeFieldsObservable(this, 'records');
  }

  /** Best mount first. */
  get mounts() {
    // `toSorted` copies the list. An in-place sort would change observable state inside a getter.
    return this.records.toSorted(MountHelper.sorter);
  }

  protected override onInitialize() {
    return [
      this.onResults((results) =>
        applyAddRemoveStream(
          results,
          {
            isAdd: (result) => result instanceof CmdAddMountResultPb,
            getAdd: (result) => (result as CmdAddMountResultPb).mount,
            isRemove: (result) => result instanceof CmdDelMountByIdResultPb,
            getRemoveId: (result) => (result as CmdDelMountByIdResultPb).id!,
          },
          (added, removed) =>
            runInAction(() => {
              // Removal runs before the merge, so an id in both lists is dropped first and then
              // added again. The single `runInAction` lets observers see only the final list, not
              // the state in between.
              const remaining = removeRecords(this.records, removed, ({ id }) => id).records;
              this.records = mergeRecordsById(remaining, added, adapter).records;
            }),
        ),
      ),
    ];
  }

  protected override async onFetchData() {
    const { mounts } = await this.sendRequest(MountListRequest.create({}), MountListResponse);
    runInAction(() => (this.records = replaceRecords(this.records, mounts ?? [], adapter)));
  }

  protected override onDispose() {
    this.records = [];
  }

  findById(id?: string | null) {
    return this.records.find((mount) => mount.id === id) ?? null;
  }
  findByCfgId(cfgId: number) {
    // Returns a list because records are keyed by `id`, so several of them can share one `cfgId`.
    return this.records.filter((mount) => mount.cfgId === cfgId);
  }
}

export const mountStore = registerStore('mountStore', new MountStore());
