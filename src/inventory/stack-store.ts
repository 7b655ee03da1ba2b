import { runInAction } from 'mobx';
import type { CmdResultPb } from '@/alias/cmd-results';
import { FeatureModule } from '@/core/feature-module';
import { logger } from '@/core/logger';
import { makeFieldsObservable } from '@/core/observable-fields';
import {
  type RecordAdapter,
  applyAddRemoveStream,
  mergeRecordsById,
  replaceRecords,
} from '@/core/record-list';
import type { RecordClass } from '@/net/record';
import type { Quality } from '@/proto-enums';
import { Stack, type StackCfg } from './stack';

interface StackPb {
  id?: string | null;
  cfgId?: number | null;
  count?: number | null;
}

type SendRequest = <T extends object>(request: object, type: RecordClass<T>) => Promise<T>;

interface StackStoreOptions<C extends StackCfg> {
  tryCfg(cfgId?: number | null): C | null;
  /** Whether the main list of the bag contains the asset. Default: true. */
  isListed?(cfg: C): boolean;
  sortCfg(a: C, b: C): number;
  /** Loads all stacks. The server can omit an empty list. */
  loadStacks(sendRequest: SendRequest): Promise<readonly StackPb[] | null | undefined>;
  /** Returns the stack that the command has increased, if any. `count` is its new total. */
  getIncreasedStack(result: CmdResultPb): StackPb | null | undefined;
  /** Returns the pieces that the command has removed, if any. `count` is their number, not the new total. */
  getRemovedPieces(result: CmdResultPb): StackPb | null;
}

/** Stores assets of which only the number matters, e.g. items. Each `cfgId` has one stack. */
export class StackStore<C extends StackCfg> extends FeatureModule {
  records: Stack<C>[] = [];
  /** Null shows all qualities. */
  qualities: readonly Quality[] | null = null;
  private readonly adapter: RecordAdapter<Stack<C>, StackPb, number>;

  constructor(protected readonly stackOptions: StackStoreOptions<C>) {
    super({ eager: true });
    makeFieldsObservable(this, 'records', 'qualities');
    this.adapter = {
      getEntityId: ({ cfgId }) => cfgId,
      getPbId: ({ cfgId }) => cfgId!,
      update: (stack, { count }) => stack.setCount(count ?? 0),
      fromPb(record) {
        const cfg = stackOptions.tryCfg(record.cfgId);
        if (cfg) return new Stack(record.id!, cfg, record.count ?? 0);
        logger.warn('The server sent an unknown asset', record);
        return null;
      },
    };
  }

  /** The records that the bag shows, filtered and sorted. */
  get filtered() {
    const { qualities, stackOptions } = this;
    return this.records
      .filter(
        ({ cfg }) =>
          (!qualities || qualities.includes(cfg.quality)) && (stackOptions.isListed?.(cfg) ?? true),
      )
      .sort((a, b) => stackOptions.sortCfg(a.cfg, b.cfg));
  }

  protected override onInitialize() {
    return [
      // Apply results in groups: opening hundreds of chests returns hundreds of results.
      this.onResults((results) =>
        applyAddRemoveStream(
          results,
          {
            isAdd: (result) => !!this.stackOptions.getIncreasedStack(result),
            getAdd: (result) => this.stackOptions.getIncreasedStack(result),
            isRemove: (result) => !!this.stackOptions.getRemovedPieces(result),
            getRemoveId: (result) => this.stackOptions.getRemovedPieces(result)!,
          },
          (added, removed) => {
            this.addOrUpdate(added);
            for (const { cfgId, count } of removed) this.remove(cfgId!, count ?? 0);
          },
        ),
      ),
    ];
  }

  protected override async onFetchData() {
    const records = await this.stackOptions.loadStacks((request, type) => this.sendRequest(request, type));
    runInAction(() => (this.records = replaceRecords(this.records, records ?? [], this.adapter)));
  }

  protected override onDispose() {
    this.records = [];
    this.qualities = null;
  }

  addOrUpdate(records: readonly (StackPb | null | undefined)[]) {
    runInAction(() => (this.records = mergeRecordsById(this.records, records, this.adapter).records));
  }

  remove(cfgId: number, count: number) {
    const stack = this.findByCfgId(cfgId);
    if (!stack) return;
    runInAction(() => {
      stack.setCount(stack.count - count);
      if (stack.count <= 0) this.records = this.records.filter((record) => record !== stack);
    });
  }

  findByCfgId(cfgId?: number | null) {
    return this.records.find((record) => record.cfgId === cfgId);
  }

  countOf(cfgId?: number | null) {
    return this.findByCfgId(cfgId)?.count ?? 0;
  }

  setQualities(qualities?: readonly Quality[] | null) {
    runInAction(() => (this.qualities = qualities?.length ? qualities : null));
  }
}
