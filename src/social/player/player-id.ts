const LAST_SYSTEM_ID = 10_000;

/**
 * Lower and shorter ids belong to the system, which writes mail but can't be answered or looked at; "0"
 * stands for no player.
 */
export const isRealId = (id?: string | null): id is string =>
  !!id && id.length > 4 && !(Number(id) <= LAST_SYSTEM_ID);
