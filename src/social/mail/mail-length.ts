/** Length of a mail between players, in characters. */
export const MAIL_MIN_LENGTH = 5;
export const MAIL_MAX_LENGTH = 200;
