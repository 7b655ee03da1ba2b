/** State of the whole server. Developer commands can show and change it. */
export const serverState = {
  maintenance: false,
  /** Refuses new connections and asks the client to update. */
  updateForced: false,
  full: false,
  /** Number of unexpected errors. */
  faults: 0,
};
