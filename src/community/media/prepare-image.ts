import { IMAGE_BYTES, THUMB_BYTES } from '../writing-limits';
import { canvasToWebp } from './webp';

export const IMAGE_MAIN_MAX_SIDE = 1536;
const IMAGE_THUMB_MAX_SIDE = 480;
const SOURCE_MAX_BYTES = 20 * 1024 * 1024;
/** The first quality that makes the file small enough is used. */
export const IMAGE_QUALITY_STEPS = [0.85, 0.75, 0.65, 0.55, 0.45, 0.35];

/** The full image, and a small one for lists. */
export interface ImagePair {
  main: File;
  thumb: File;
}

export function fitWithin(width: number, height: number, maxSide: number) {
  const scale = Math.min(1, maxSide / Math.max(width, height));
  const fit = (side: number) => Math.max(1, Math.round(side * scale));
  return { width: fit(width), height: fit(height) };
}

/** Returns the file name of a path, without characters that a storage service might refuse. */
export const safeFileName = (name: string) =>
  name
    .replaceAll('\\', '/')
    .split('/')
    .at(-1)!
    .replace(/[^\w.-]/g, '_');

export const imageBaseName = ({ name }: Pick<File, 'name'>) =>
  safeFileName(name).replace(/\.[^.]*$/, '') || 'image';

/** Some devices don't set the type, so the file extension counts, too. */
export const isImageFile = ({ type, name }: Pick<File, 'type' | 'name'>) =>
  type.startsWith('image/') || /\.(?:jpe?g|png|webp)$/i.test(name);

export async function loadImageFile(file: File): Promise<HTMLImageElement> {
  const url = URL.createObjectURL(file);
  try {
    const image = new Image();
    image.src = url;
    await image.decode();
    return image;
  } catch {
    throw new Error('invalid image');
  } finally {
    URL.revokeObjectURL(url);
  }
}

/** Encodes the image again. This removes hidden data, such as the place where a photo was taken. */
export async function compressImageToWebp(
  image: HTMLImageElement,
  maxSide: number,
  maxBytes: number,
  fileName: string,
) {
  const { width, height } = fitWithin(image.naturalWidth, image.naturalHeight, maxSide);
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d');
  if (!context) throw new Error('compress failed');
  context.imageSmoothingQuality = 'high';
  context.drawImage(image, 0, 0, width, height);
  for (const quality of IMAGE_QUALITY_STEPS) {
    const data = await canvasToWebp(canvas, quality);
    if (data.size <= maxBytes) return new File([data], fileName, { type: data.type });
  }
  throw new Error('image too large');
}

export async function prepareImagePair(file: File): Promise<ImagePair> {
  if (file.size > SOURCE_MAX_BYTES) throw new Error('image too large');
  const image = await loadImageFile(file);
  const name = imageBaseName(file);
  return {
    main: await compressImageToWebp(image, IMAGE_MAIN_MAX_SIDE, IMAGE_BYTES, `${name}.webp`),
    thumb: await compressImageToWebp(image, IMAGE_THUMB_MAX_SIDE, THUMB_BYTES, `${name}.thumb.webp`),
  };
}
