import { logger } from '@/core/logger';

const PREFIX = 'mail-read';
const keyOf = (playerId: string) => `${PREFIX}:${playerId}`;

function read(key: string): string[] {
  try {
    const ids: unknown = JSON.parse(localStorage.getItem(key) ?? '[]');
    return Array.isArray(ids) ? ids.map(String) : [];
  } catch {
    // Then mails that were read show as new ones; nothing is lost.
    return [];
  }
}

/** Which mails the player has opened on this device; the server only knows of those with rewards. */
export class MailReadMarks {
  private ids = new Set<string>();
  private owner = '';

  /** Marks that were made before anybody was known belong to whoever comes first. */
  load(playerId: string) {
    if (!playerId || playerId === this.owner) return;
    const carried = this.owner ? [] : [...this.ids];
    this.owner = playerId;
    this.ids = new Set([...this.stored(), ...carried]);
    if (carried.length) this.store();
  }

  /** An older version kept the marks without saying whose they are. */
  private stored() {
    const own = read(keyOf(this.owner));
    const ownerless = read(PREFIX);
    if (!ownerless.length) return own;
    const all = [...new Set([...own, ...ownerless])];
    if (this.store(all)) localStorage.removeItem(PREFIX);
    return all;
  }

  private store(ids: Iterable<string> = this.ids) {
    if (!this.owner) return false;
    try {
      localStorage.setItem(keyOf(this.owner), JSON.stringify([...ids]));
      return true;
    } catch (error) {
      logger.warn('Which mails were read could not be stored', error);
      return false;
    }
  }

  has = (id: string) => this.ids.has(id);

  add(id: string) {
    if (this.ids.has(id)) return;
    this.ids.add(id);
    this.store();
  }

  delete(ids: readonly string[]) {
    if (ids.filter((id) => this.ids.delete(id)).length) this.store();
  }

  /** Forgets the marks of mails that are gone. */
  keepOnly(ids: Iterable<string>) {
    const left = new Set(ids);
    this.delete([...this.ids].filter((id) => !left.has(id)));
  }

  /** What is stored stays. */
  dispose() {
    this.ids = new Set();
    this.owner = '';
  }
}
