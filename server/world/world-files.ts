import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** Stores images outside the world's JSON file. Without a folder, the images are kept in memory. */
export class WorldFiles {
  private readonly inMemory = new Map<string, Buffer>();

  constructor(private readonly folder?: string) {}

  /** `name` becomes part of a path, so it must never come from a client. */
  write(name: string, data: Buffer) {
    if (!this.folder) return void this.inMemory.set(name, data);
    mkdirSync(this.folder, { recursive: true });
    writeFileSync(join(this.folder, name), data, { mode: 0o600 });
  }

  read(name: string): Buffer | undefined {
    if (!this.folder) return this.inMemory.get(name);
    const path = join(this.folder, name);
    return existsSync(path) ? readFileSync(path) : undefined;
  }

  remove(name: string) {
    if (this.folder) rmSync(join(this.folder, name), { force: true });
    else this.inMemory.delete(name);
  }

  clear() {
    this.inMemory.clear();
    if (this.folder) rmSync(this.folder, { recursive: true, force: true });
  }
}
