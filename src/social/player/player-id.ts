const LAST_SYSTEM_ID = 10_000;

/** Whether the id belongs to a player or a guild. Ids up to 10000 stand for the system or for nobody. */
export const isRealId = (id?: string | null): id is string =>
  !!id && id.length > 4 && !(Number(id) <= LAST_SYSTEM_ID);
