import { onConnected } from '@/core/event-bus';
import { logger } from '@/core/logger';
import { MINUTE_MS } from '@/core/time-units';
import { isRealId } from '../player/player-id';
import { createTtlCache, renewEntries } from '../ttl-cache';

interface PublicData<Pb> {
  id: string;
  update(record: Pb): unknown;
}

interface PublicDataSource<T, Pb> {
  create(): T;
  load(ids: readonly string[]): Promise<readonly Pb[]>;
}

/**
 * Returns blank objects immediately and fills them when the server responds. Ids that are requested in the same task
 * share one request.
 */
export class PublicDataCache<Pb extends { id?: string | null }, T extends PublicData<Pb>> {
  private readonly objects = createTtlCache<T>(MINUTE_MS);
  private batch?: Set<string>;

  constructor(private readonly source: PublicDataSource<T, Pb>) {
    // If the connection dropped during the request, the objects are still blank: request them again.
    onConnected(() => {
      const isBlank = (object: T, id: string) => !object.id && isRealId(id);
      for (const id of renewEntries(this.objects, isBlank)) this.queue(id);
    });
  }

  get(id: string): T {
    const cached = this.objects.get(id);
    if (cached) return cached;
    const blank = this.source.create();
    this.objects.set(id, blank);
    if (isRealId(id)) this.queue(id);
    return blank;
  }

  private queue(id: string) {
    if (!this.batch) {
      const batch = (this.batch = new Set());
      setTimeout(() => {
        this.batch = undefined;
        this.fill([...batch]).catch((error: unknown) =>
          logger.warn('Guilds or teams could not be loaded', error),
        );
      });
    }
    this.batch.add(id);
  }

  private async fill(ids: readonly string[]) {
    for (const record of await this.source.load(ids)) {
      const id = record.id ?? '';
      const object = this.objects.peek(id) ?? this.source.create();
      object.update(record);
      this.objects.set(id, object);
    }
  }
}
