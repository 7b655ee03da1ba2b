export const GUILD_BADGES: readonly number[] = Array.from({ length: 16 }, (_, index) => 1001 + index);
