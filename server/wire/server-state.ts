/** Developer commands can show and change this state. */
export const serverState = {
  maintenance: false,
  /** If true, the server refuses new connections, and the client shows that an update is required. */
  updateForced: false,
  full: false,
  unexpectedErrors: 0,
};
