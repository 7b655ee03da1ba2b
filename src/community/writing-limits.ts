/** How wide texts may be, and how much a post may show beside its own. */
export const POST_WIDTH = 4000;
export const COMMENT_WIDTH = 2000;
export const MAX_IMAGES = 9;
export const MAX_SHARES = 5;
/** Of a picture in full, and of the small one for lists. */
export const IMAGE_BYTES = 2 * 1024 * 1024;
export const THUMB_BYTES = 100 * 1024;
