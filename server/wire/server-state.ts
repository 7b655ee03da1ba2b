/** States of the whole server; the handleDevCommand sets and shows them. */
export const serverState = {
  maintenance: false,
  /** Refuses new connections with the demand for an update, until the client has made it. */
  updateForced: false,
  full: false,
  /** How often this server itself has failed. */
  faults: 0,
};
