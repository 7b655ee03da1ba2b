/** Limits for posts and comments. Lengths count wide characters, such as Chinese ones, as two. */
export const MAX_POST_LENGTH = 4000;
export const MAX_COMMENT_LENGTH = 2000;
export const MAX_IMAGES = 9;
export const MAX_SHARES = 5;
/** Maximum file sizes of an image and of its thumbnail. */
export const IMAGE_BYTES = 2 * 1024 * 1024;
export const THUMB_BYTES = 100 * 1024;
