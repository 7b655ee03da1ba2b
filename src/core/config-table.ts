/** A static table. Rows are created on first use and never change. */
export abstract class ConfigTable<K extends number | string, Row> {
  private readonly rows = new Map<K, Row>();
  private sorted?: readonly K[];
  private known?: ReadonlySet<K>;

  protected abstract createConfig(key: K): Row;
  protected abstract createKeys(): K[];

  cfg(key: K): Row {
    let row = this.rows.get(key);
    if (row === undefined) {
      row = this.createConfig(key);
      if (row != null) this.rows.set(key, row);
    }
    return row;
  }

  /** Like `cfg`, but returns null for unknown keys. Use it for keys from the server or a URL. */
  tryCfg(key: K | null | undefined): Row | null {
    return key != null && this.contains(key) ? this.cfg(key) : null;
  }

  get keys(): readonly K[] {
    return (this.sorted ??= this.createKeys().sort((a, b) => (a < b ? -1 : a > b ? 1 : 0)));
  }

  get keySet(): ReadonlySet<K> {
    return (this.known ??= new Set(this.keys));
  }

  get minKey() {
    return this.keys[0]!;
  }
  get maxKey() {
    return this.keys.at(-1)!;
  }
  get first() {
    return this.cfg(this.minKey);
  }
  get cfgs() {
    return this.keys.map((key) => this.cfg(key));
  }

  contains(key: K) {
    return this.keySet.has(key);
  }
}

export abstract class SingleConfig<T> {
  private cached?: T;
  protected abstract createConfig(): T;

  get cfg(): T {
    return (this.cached ??= this.createConfig());
  }
}

/** A static list of rows without keys. */
export abstract class ConfigList<Row> {
  private cached?: readonly Row[];
  protected abstract createConfigs(): Row[];

  get cfgs(): readonly Row[] {
    return (this.cached ??= this.createConfigs());
  }
}

const PAIR_STEP = 10_000;

/** A table with a row for each pair of numbers, such as an artifact and its level. */
export abstract class PairTable<Row> extends ConfigTable<number, Row> {
  protected abstract readonly firsts: readonly number[];
  protected abstract readonly seconds: readonly number[];
  protected abstract createRow(first: number, second: number): Row;

  protected createKeys() {
    return this.firsts.flatMap((first) => this.seconds.map((second) => first * PAIR_STEP + second));
  }

  protected createConfig(key: number) {
    return this.createRow(Math.floor(key / PAIR_STEP), key % PAIR_STEP);
  }

  of(first: number, second: number) {
    return this.cfg(first * PAIR_STEP + second);
  }
}
