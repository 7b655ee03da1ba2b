import { runInAction } from 'mobx';
import type { CmdResultPb } from '@/alias/cmd-results';
import { FeatureModule } from '@/core/feature-module';
import { logger } from '@/core/logger';
import { observed } from '@/core/observed';
import {
  type RecordAdapter,
  applyAddRemoveStream,
  mergeRecordsById,
  replaceRecords,
} from '@/core/record-list';
import type { RecordClass } from '@/net/record';
import type { Quality } from '@/proto-enums';
import { Stack, type StackCfg } from './stack';

/** As the server tells it, with the count after a change. */
interface StackPb {
  id?: string | null;
  cfgId?: number | null;
  count?: number | null;
}

type Ask = <T extends object>(request: object, type: RecordClass<T>) => Promise<T>;

/** How one kind of thing is known and told of. */
interface StackKind<C extends StackCfg> {
  tryCfg(cfgId?: number | null): C | null;
  /** Things with lists of their own are left out of the plain one. */
  isListed?(cfg: C): boolean;
  /** Which one the bag shows first. */
  sortCfg(a: C, b: C): number;
  /** Asks for all that the player holds. A reply without a list changes nothing. */
  list(sendRequest: Ask): Promise<readonly StackPb[] | null | undefined>;
  /** The stack that a result has made larger. */
  added(result: CmdResultPb): StackPb | null | undefined;
  /** What a result has taken away. */
  removed(result: CmdResultPb): StackPb | null;
}

/** What the player holds of things that are only counted, one stack a kind. */
export class StackStore<C extends StackCfg> extends FeatureModule {
  /** In the order of their arrival. */
  records: Stack<C>[] = [];
  /** Null: any. */
  qualities: readonly Quality[] | null = null;
  private readonly adapter: RecordAdapter<Stack<C>, StackPb, number>;

  constructor(protected readonly kind: StackKind<C>) {
    super({ eager: true });
    observed(this, 'records', 'qualities');
    this.adapter = {
      getEntityId: ({ cfgId }) => cfgId,
      getPbId: ({ cfgId }) => cfgId!,
      update: (stack, { count }) => stack.setCount(count ?? 0),
      fromPb(record) {
        const cfg = kind.tryCfg(record.cfgId);
        if (cfg) return new Stack(record.id!, cfg, record.count ?? 0);
        logger.warn('Nothing is known of something in the bag', record);
        return null;
      },
    };
  }

  /** What the bag shows. */
  get filtered() {
    const { qualities, kind } = this;
    return this.records
      .filter(({ cfg }) => (!qualities || qualities.includes(cfg.quality)) && (kind.isListed?.(cfg) ?? true))
      .sort((a, b) => kind.sortCfg(a.cfg, b.cfg));
  }

  protected override onInitialize() {
    return [
      // In runs: hundreds of chests may be opened at once.
      this.onResults((results) =>
        applyAddRemoveStream(
          results,
          {
            isAdd: (result) => !!this.kind.added(result),
            getAdd: (result) => this.kind.added(result),
            isRemove: (result) => !!this.kind.removed(result),
            getRemoveId: (result) => this.kind.removed(result)!,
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
    const records = await this.kind.list((request, type) => this.sendRequest(request, type));
    if (records) runInAction(() => (this.records = replaceRecords(this.records, records, this.adapter)));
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
