/** State of the whole server. Developer commands can show and change it. */
export const serverState = {
  maintenance: false,
  /** If true, the server refuses new connections, and the client shows that an update is required. */
  updateForced: false,
  full: false,
  unexpectedErrors: 0,
};
