/*
 * Renders a modal from the observable state of `updateManager` and holds no state of its own. The
 * dialog picks its body from which update is forced: store links for the app, notes and download
 * progress for the web bundle, or a plain message if neither is known. Its buttons hand control
 * back to the manager, whose changes then render the observers again.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import {
  AlertDialog,
  AlertDialogContent,
  AlertDialogDescription,
  AlertDialogFooter,
  AlertDialogHeader,
  AlertDialogTitle,
} from '@/kit/alert-dialog';
import { AsyncButton } from '@/kit/async-button';
import { isNative } from '@/platform/native';
import { AppStoreLinks } from './app-store-links';
import { DownloadBar } from './download-bar';
import { ReleaseNotesPanel } from './release-notes-panel';
import { updateManager } from './update-manager';
import { VersionCompareBadge } from './version-compare-badge';
import type { VersionInfo } from './version-info';

/**
 * The hook call inside the JSX is valid because nothing here branches, so it runs on each render.
 */
const ForcedVersion = ({ info: { latest, version } }: { info: VersionInfo }) => (
  <VersionCompareBadge
    attention
    forced
    latest={latest}
    version={version}
    typeLabel={useTranslation().t.ui.release.forced}
  />
);

/**
 * `countdown` is read here and not in the dialog, so its ticks render only this part again.
 */
const ForcedBundle = observer(function ForcedBundle() {
  const { release, sys } = useTranslation().t.ui;
  const { asset, forcedDownload } = updateManager;
  const { countdown, failed } = forcedDownload;
  // In a browser there is no bundle to download, so no bar is shown. While a retry is pending, for
  // example with `countdown` at 3, the countdown text takes the place of the bar.
  const loading = isNative && Boolean(asset.url || asset.fullUrl) && !failed && !countdown;
  return (
    <>
      <ForcedVersion info={asset} />
      {asset.note && <ReleaseNotesPanel note={asset.note} />}
      {loading && (
        <>
          <p>{release.forceDownloading}</p>
          <DownloadBar info={asset} full={!asset.url} />
        </>
      )}
      {countdown > 0 && <p>{sys.retryCountdown(countdown)}</p>}
      {failed && <p className="text-danger">{release.forceDownloadFailed}</p>}
    </>
  );
});

/** Blocks the game until the required update is installed. */
export const ForcedUpdateDialog = observer(function ForcedUpdateDialog() {
  const { release } = useTranslation().t.ui;
  const { app, asset, forcedDownload, forceDialogOpen, forceVersionCheckFailed, shouldForceGate } =
    updateManager;
  const downloadFailed = asset.forced && forcedDownload.failed;
  // Excluding `downloadFailed` keeps the two retry buttons from appearing together. This one
  // covers a refused client without a known forced version: if the version request fails,
  // `shouldForceGate` can be false while the dialog is open, and a new check is the way forward.
  const checkAgain = !downloadFailed && (forceVersionCheckFailed || !shouldForceGate);
  return (
    <AlertDialog open={forceDialogOpen}>
      <AlertDialogContent>
        <AlertDialogHeader>
          <AlertDialogTitle>{release.forceRequired}</AlertDialogTitle>
        </AlertDialogHeader>
        <AlertDialogDescription className="sr-only">{release.forceRequired}</AlertDialogDescription>
        <div className="flex flex-col gap-3 text-sm">
          {app.forced && (
            <>
              <ForcedVersion info={app} />
              <p>{release.forceAppStore}</p>
              <AppStoreLinks />
            </>
          )}
          {asset.forced && <ForcedBundle />}
          {!shouldForceGate && <p>{release.forceRequired}</p>}
        </div>
        <AlertDialogFooter>
          {downloadFailed && (
            <AsyncButton variant="bounce" onClick={() => forcedDownload.retry()}>
              {release.forceRetry}
            </AsyncButton>
          )}
          {checkAgain && (
            <AsyncButton variant="bounce" onClick={() => updateManager.handleRequiresUpdate()}>
              {release.forceRetry}
            </AsyncButton>
          )}
        </AlertDialogFooter>
      </AlertDialogContent>
    </AlertDialog>
  );
});
