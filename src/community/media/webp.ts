const WEBP = 'image/webp';

const failed = () => new Error('compress failed');

/** Writes WebP in web views that can't do so themselves. */
async function encode(canvas: HTMLCanvasElement, quality: number) {
  const { default: encodeWebp } = await import('@jsquash/webp/encode');
  const pixels = canvas.getContext('2d')!.getImageData(0, 0, canvas.width, canvas.height);
  return new Blob([await encodeWebp(pixels, { quality: quality * 100 })], { type: WEBP });
}

/** Some web views answer with a PNG and no error when they are asked for WebP. */
export async function canvasToWebp(canvas: HTMLCanvasElement, quality: number): Promise<Blob> {
  const image = await new Promise<Blob | null>((done) => canvas.toBlob(done, WEBP, quality));
  if (!image) throw failed();
  if (image.type === WEBP) return image;
  return encode(canvas, quality).catch(() => {
    throw failed();
  });
}
