import type { GuildLogType } from '@/proto-enums';
import type { GuildLogPb } from '../messages';

interface LogData {
  type?: GuildLogType;
  playerId?: string;
  /** What else the text of its type needs. */
  [name: string]: unknown;
}

function parse(data?: string | null): LogData {
  try {
    return (JSON.parse(data ?? '') as LogData | null) ?? {};
  } catch {
    // An entry that can't be read must not take the others with it.
    return {};
  }
}

/** One thing that has happened in a guild. */
export class GuildLog {
  readonly id: string;
  readonly createdAt: number;
  readonly data: LogData;

  constructor({ id, createdAt, data }: GuildLogPb) {
    this.id = id ?? '';
    this.createdAt = createdAt ?? 0;
    this.data = parse(data);
  }

  /** Empty: it is about the guild as a whole. */
  get playerId() {
    return this.data.playerId ?? '';
  }
}
