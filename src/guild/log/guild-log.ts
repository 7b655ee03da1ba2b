import type { GuildLogType } from '@/proto-enums';
import type { GuildLogPb } from '../messages';

interface LogData {
  type?: GuildLogType;
  playerId?: string;
  /** The values that the text of the log entry contains. */
  [name: string]: unknown;
}

function parse(data?: string | null): LogData {
  try {
    return (JSON.parse(data ?? '') as LogData | null) ?? {};
  } catch {
    // An unreadable entry must not prevent the others from loading.
    return {};
  }
}

export class GuildLog {
  readonly id: string;
  readonly createdAt: number;
  readonly data: LogData;

  constructor({ id, createdAt, data }: GuildLogPb) {
    this.id = id ?? '';
    this.createdAt = createdAt ?? 0;
    this.data = parse(data);
  }

  /** Empty if the event isn't about a player. */
  get playerId() {
    return this.data.playerId ?? '';
  }
}
