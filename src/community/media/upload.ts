import { HttpFailure } from '@/net/http-failure';
import { mediaRequests } from './media-requests';
import { type ImagePair, safeFileName } from './prepare-image';

/** The file name part of an upload key. */
export const sanitizeUploadName = (name: string) => safeFileName(name) || 'upload.bin';

interface UploadOptions {
  /** Whole percents. */
  onProgress?: (percent: number) => void;
  signal?: AbortSignal;
}

/** Sends a form with one file. Only this kind of request tells how far an upload is. */
export function uploadMedia(
  url: string,
  fields: Readonly<Record<string, string>>,
  key: string,
  file: File,
  { onProgress, signal }: UploadOptions = {},
): Promise<void> {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  form.append('key', key);
  form.append('file', file);
  return new Promise((done, fail) => {
    const request = new XMLHttpRequest();
    request.upload.onprogress = ({ lengthComputable, loaded, total }) => {
      if (lengthComputable) onProgress?.(Math.round((loaded / total) * 100));
    };
    request.onload = () => {
      const { status } = request;
      if (status >= 200 && status < 300) done();
      else fail(new HttpFailure('status', `upload failed: ${status}`, status));
    };
    request.onerror = request.onabort = () => fail(new HttpFailure('network', 'upload failed'));
    signal?.addEventListener('abort', () => request.abort());
    request.open('POST', url);
    request.send(form);
  });
}

/** The full size of a picture takes so many percents of its upload, the preview takes the others. */
const MAIN_SHARE = 70;

/** Sends pictures one after another and answers under which path they wait; null without a grant. */
export async function uploadImagePairsToTempPath(
  pairs: readonly ImagePair[],
  onProgress?: (index: number, percent: number) => void,
  signal?: AbortSignal,
) {
  const grant = pairs.length ? await mediaRequests.prepareMediaUpload() : null;
  if (!grant?.tempPath || !grant.uploadUrl) return null;
  const { tempPath, uploadUrl, uploadFields } = grant;
  for (const [index, { main, thumb }] of pairs.entries()) {
    signal?.throwIfAborted();
    // Phones name every picture alike, so its place tells it from the others.
    const send = (file: File, from: number, share: number) =>
      uploadMedia(
        uploadUrl,
        uploadFields ?? {},
        `${tempPath}${index + 1}-${sanitizeUploadName(file.name)}`,
        file,
        {
          onProgress: (percent) => onProgress?.(index, Math.round(from + (percent * share) / 100)),
          signal,
        },
      );
    await send(main, 0, MAIN_SHARE);
    await send(thumb, MAIN_SHARE, 100 - MAIN_SHARE);
  }
  return tempPath;
}
