import { readStored, writeStored } from '@/core/storage';

const PREFIX = 'mail-read';
const keyOf = (playerId: string) => `${PREFIX}:${playerId}`;

function read(key: string): string[] {
  const ids = readStored(key);
  return Array.isArray(ids) ? ids.map(String) : [];
}

/** Ids of the mails that the player has read on this device. The server only tracks mails with rewards. */
export class MailReadMarks {
  private ids = new Set<string>();
  private owner = '';

  /** Loads the player's stored marks. Marks that were added before the player's id was known are then stored, too. */
  load(playerId: string) {
    if (!playerId || playerId === this.owner) return;
    const carried = this.owner ? [] : [...this.ids];
    this.owner = playerId;
    this.ids = new Set([...this.loadStored(), ...carried]);
    if (carried.length) this.store();
  }

  /** Returns the stored ids of read mails. An older version of the client stored them without the player's id. */
  private loadStored() {
    const own = read(keyOf(this.owner));
    const ownerless = read(PREFIX);
    if (!ownerless.length) return own;
    const all = [...new Set([...own, ...ownerless])];
    if (this.store(all)) writeStored(PREFIX, null);
    return all;
  }

  private store(ids: Iterable<string> = this.ids) {
    return !!this.owner && writeStored(keyOf(this.owner), [...ids]);
  }

  has = (id: string) => this.ids.has(id);

  add(id: string) {
    if (this.ids.has(id)) return;
    this.addStored();
    this.ids.add(id);
    this.store();
  }

  delete(ids: readonly string[]) {
    if (!ids.some(this.has)) return;
    this.addStored();
    for (const id of ids) this.ids.delete(id);
    this.store();
  }

  /** Adds the marks that another tab has stored. Otherwise, `store` would overwrite them. */
  private addStored() {
    for (const id of read(keyOf(this.owner))) this.ids.add(id);
  }

  keepOnly(ids: Iterable<string>) {
    const left = new Set(ids);
    this.delete([...this.ids].filter((id) => !left.has(id)));
  }

  /** Clears the read marks in memory, but not those stored on the device. */
  dispose() {
    this.ids = new Set();
    this.owner = '';
  }
}
