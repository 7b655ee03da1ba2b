/*
 * Joins the server's record of a wheel with its row in the config table and derives the prizes for
 * display.
 */
import { resolve } from '@/core/container';
import type { WheelPb } from './messages';
import { type WheelCfg, WheelConfig } from './tables/wheel-config';

export class WheelModel {
  constructor(
    readonly cfg: WheelCfg,
    private readonly record: WheelPb,
  ) {}

  /** Null if this client version doesn't know the wheel. */
  static fromPb(record: WheelPb) {
    const cfg = resolve(WheelConfig).tryCfg(record.cfgId);
    return cfg && new WheelModel(cfg, record);
  }

  get type() {
    return this.cfg.type;
  }

  get prizes() {
    const counts: Readonly<Record<string, number>> = this.record.counts ?? {};
    // With limit 1, a prize is exhausted after one win. A limit of -1, 0 or none never exhausts
    // it.
    return (this.record.cmds ?? []).map(({ id, cmd, limit }) => ({
      id: id ?? 0,
      gain: cmd ? [cmd] : [],
      isExhausted: !!limit && limit > 0 && (counts[id ?? 0] ?? 0) >= limit,
    }));
  }
}
