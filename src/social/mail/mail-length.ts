/** How many characters a player's mail has. */
export const MAIL_MIN_LENGTH = 5;
export const MAIL_MAX_LENGTH = 200;
