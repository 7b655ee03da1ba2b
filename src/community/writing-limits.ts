/** How wide texts may be, and how much a post may show beside its own. */
export const POST_WIDTH = 4000;
export const COMMENT_WIDTH = 2000;
export const MAX_IMAGES = 9;
export const MAX_SHARES = 5;
