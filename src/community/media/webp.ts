import { Replay } from '@/core/replay';
import { HttpFailure } from '@/net/http-failure';

const WEBP = 'image/webp';

type Encode = typeof import('@jsquash/webp/encode').default;
const encoder = new Replay<Encode>();

/** Loads the encoder for browsers that can't encode WebP. If the download fails, the next image tries again. */
async function fetchEncoder() {
  try {
    const { default: encode, init } = await import('@jsquash/webp/encode');
    await init();
    return encode;
  } catch (error) {
    throw new HttpFailure('network', `Could not load the WebP encoder: ${String(error)}`);
  }
}

async function encode(canvas: HTMLCanvasElement, quality: number) {
  const encodeWebp = await encoder.resolve(fetchEncoder);
  const pixels = canvas.getContext('2d')!.getImageData(0, 0, canvas.width, canvas.height);
  return new Blob([await encodeWebp(pixels, { quality: quality * 100 })], { type: WEBP });
}

export async function canvasToWebp(canvas: HTMLCanvasElement, quality: number): Promise<Blob> {
  const image = await new Promise<Blob | null>((done) => canvas.toBlob(done, WEBP, quality));
  if (!image) throw new Error('compress failed');
  // Safari can't encode WebP: its `toBlob` returns a PNG without an error.
  return image.type === WEBP ? image : encode(canvas, quality);
}
