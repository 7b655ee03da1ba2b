import { compareVersions, validate } from 'compare-versions';
import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import type { VersionPb } from './messages';

/** Returns false if the server sends an invalid version. */
const isNewerVersion = (latest: string, version: string) =>
  validate(latest) && validate(version) && compareVersions(latest, version) > 0;

/** The installed and the latest version of the app or of its web bundle. */
export class VersionInfo {
  latest: string;
  /** URLs of the incremental bundle and of the full one. */
  url = '';
  fullUrl = '';
  note = '';
  forced = false;
  /** `totalBytes` is the size of the incremental bundle, `fullTotalBytes` that of the full one. */
  totalBytes = 0;
  fullTotalBytes = 0;
  downloadedBytes = 0;
  /** From 0 to 1. */
  progress = 0;

  constructor(
    readonly version: string,
    /** True for the web bundle, false for the app. */
    readonly asset = false,
  ) {
    this.latest = version;
    makeFieldsObservable(
      this,
      'latest',
      'url',
      'fullUrl',
      'note',
      'forced',
      'totalBytes',
      'fullTotalBytes',
      'downloadedBytes',
      'progress',
    );
  }

  /** Whether an update is available. An update of the web bundle (`asset`) must also have a download URL. */
  get attention() {
    return isNewerVersion(this.latest, this.version) && (!this.asset || Boolean(this.url || this.fullUrl));
  }

  update({ latest, url, fullUrl, note, forced, size, fullSize }: VersionPb) {
    runInAction(() => {
      this.latest = latest ?? '';
      this.url = url ?? '';
      this.fullUrl = fullUrl ?? '';
      this.note = note ?? '';
      this.forced = forced ?? false;
      this.totalBytes = size ?? 0;
      this.fullTotalBytes = fullSize ?? 0;
    });
  }

  setProgress(progress: Pick<VersionInfo, 'totalBytes' | 'downloadedBytes' | 'progress'>) {
    const { totalBytes, downloadedBytes, progress: done } = progress;
    runInAction(() => Object.assign(this, { totalBytes, downloadedBytes, progress: done }));
  }
}
