/*
 * Shows the progress of a bundle download, with the downloaded and the total size as its label.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { formatBytes } from '@/i18n-shared/numbers';
import { ProgressBar } from '@/kit/progress-bar';
import type { VersionInfo } from './version-info';

export const DownloadBar = observer(function DownloadBar({
  info,
  full,
}: {
  info: VersionInfo;
  full: boolean;
}) {
  const { release } = useTranslation().t.ui;
  // If the size of the full bundle is 0 or missing, `totalBytes` is used instead: 0 and 500 give
  // 500.
  const total = full ? info.fullTotalBytes || info.totalBytes : info.totalBytes;
  return (
    <ProgressBar
      aria-label={release.update}
      value={info.progress}
      position="center"
      label={() => `${formatBytes(info.downloadedBytes)}/${formatBytes(total)}`}
      className="h-5 flex-1 text-box-xs"
    />
  );
});
