import { HttpFailure } from '@/net/http-failure';
import { mediaRequests } from './media-requests';
import { type ImagePair, safeFileName } from './prepare-image';

export const sanitizeUploadName = (name: string) => safeFileName(name) || 'upload.bin';

interface UploadOptions {
  /** Called with a whole number from 0 to 100. */
  onProgress?: (percent: number) => void;
  signal?: AbortSignal;
}

/** Uses `XMLHttpRequest`, because `fetch` doesn't report the progress of an upload. */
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

/** The upload of the full image counts for 70 % of the progress, its thumbnail for the rest. */
const MAIN_SHARE = 70;

/** Returns the path of the uploaded images. Null if there are no images or the server hasn't allowed the upload. */
export async function uploadImagePairsToTempPath(
  pairs: readonly ImagePair[],
  onProgress?: (index: number, percent: number) => void,
  signal?: AbortSignal,
) {
  const permission = pairs.length ? await mediaRequests.prepareMediaUpload() : null;
  if (!permission?.tempPath || !permission.uploadUrl) return null;
  const { tempPath, uploadUrl, uploadFields } = permission;
  for (const [index, { main, thumb }] of pairs.entries()) {
    signal?.throwIfAborted();
    // Some phones give all photos the same name, so the name on the server also contains the position of the image.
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
