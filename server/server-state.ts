/** What the switchboard sets for everybody at once. */
export const serverState = {
  maintenance: false,
  /** Refuses new connections with the demand for an update, until the client has made it. */
  updateForced: false,
  full: false,
};
