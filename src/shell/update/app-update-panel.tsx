/*
 * Shows the app version with its store links, the version of the web assets with the actions to
 * update or clean them, and details of the device. Mounting the panel fetches the version data
 * through `updateManager`, and the observer components render again when its fields change. The
 * choice between the full and the incremental bundle is kept in `AssetReleasePanel`, which passes
 * it to both the progress bar and the update, so that the size shown belongs to the selected
 * bundle.
 */
import { History } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useEffect, useId, useState } from 'react';
import { AttentionDot } from '@/attention/attention-dots';
import { navigateTo } from '@/core/navigation';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Checkbox } from '@/kit/checkbox';
import { CircleButton } from '@/kit/circle-button';
import { HelpTip } from '@/kit/help-tip';
import { SectionEntry } from '@/kit/section-entry';
import { ReleaseType } from '@/proto-enums';
import { AppStoreLinks } from './app-store-links';
import { DeviceInfoList } from './device-info-list';
import { DownloadBar } from './download-bar';
import { settingsChangelogHref } from './release-links';
import { ReleaseNotesPanel } from './release-notes-panel';
import { updateManager } from './update-manager';
import { VersionCompareBadge } from './version-compare-badge';

/**
 * Takes out `label` and passes all other props to the badge, whose own parameter type checks them.
 */
const VersionRow = ({ label, ...badge }: { label: string } & Parameters<typeof VersionCompareBadge>[0]) => (
  <div className="flex flex-wrap items-center justify-between gap-2 text-sm">
    {label}
    <VersionCompareBadge {...badge} />
  </div>
);

const AppReleaseCard = observer(function AppReleaseCard() {
  const { app: texts } = useTranslation().t.ui.release;
  const { version, latest, attention } = updateManager.app;
  return (
    <SectionEntry title={texts.label}>
      <VersionRow label={texts.version} version={version} latest={latest} attention={attention} />
      <AppStoreLinks className="pt-2" />
    </SectionEntry>
  );
});

/** Whether to download the full bundle. If there is also an incremental one, the user can choose. */
function useFullUpdate(url: string, fullUrl: string) {
  // `undefined` means that the user hasn't chosen yet. `false` is a real choice and must stay
  // distinct from it.
  const [chosen, setChosen] = useState<boolean>();
  const [lastUrls, setLastUrls] = useState(url + fullUrl);
  // A choice applies only to the URLs for which it was made. Setting state during rendering makes
  // React repeat this render before it shows anything, so an old choice never appears with new
  // URLs. Storing the new URLs ends the repetition, because the condition is then false.
  if (lastUrls !== url + fullUrl) {
    setLastUrls(url + fullUrl);
    setChosen(undefined);
  }
  // Without a choice, the full bundle is selected only if it is the only one: an empty `url` with
  // a `fullUrl` gives true, while two URLs give false, which means the incremental bundle.
  return [chosen ?? (!url && Boolean(fullUrl)), setChosen] as const;
}

const AssetReleasePanel = observer(function AssetReleasePanel({ changelogHref }: { changelogHref: string }) {
  const { release } = useTranslation().t.ui;
  const { asset } = updateManager;
  const { attention, forced, fullUrl, latest, note, url, version } = asset;
  const [full, setFull] = useFullUpdate(url, fullUrl);
  const id = useId();
  // The checkbox needs both URLs, because with one of them there is nothing to choose. The update
  // button is enabled only while an update is waiting, but cleaning is possible at any time.
  return (
    <SectionEntry
      title={release.asset.label}
      aside={
        <div className="flex items-center gap-2">
          <HelpTip texts={[release.cleanTip, release.updateTip]} />
          <CircleButton
            role="link"
            size="sm"
            aria-label={release.changelog}
            vectorIcon={History}
            onClick={() => navigateTo(changelogHref)}
          />
        </div>
      }
      footer={
        <>
          <AsyncButton variant="destructive" onClick={() => updateManager.cleanAll()}>
            {release.clean}
          </AsyncButton>
          <AsyncButton disabled={!attention} onClick={() => updateManager.updateVersion(asset, full)}>
            {release.update}
            <AttentionDot value={attention} />
          </AsyncButton>
        </>
      }
    >
      <VersionRow
        label={release.asset.version}
        version={version}
        latest={latest}
        attention={attention}
        forced={forced}
        typeLabel={attention ? (forced ? release.forced : release.optional) : undefined}
      />
      {attention && note && <ReleaseNotesPanel note={note} />}
      {attention && (
        <div className="flex items-center gap-3">
          <DownloadBar info={asset} full={full} />
          {url && fullUrl && (
            <label htmlFor={id} className="flex shrink-0 items-center gap-2 text-sm">
              <Checkbox id={id} checked={full} onCheckedChange={(checked) => setFull(checked === true)} />
              {release.fullUpdate}
            </label>
          )}
        </div>
      )}
    </SectionEntry>
  );
});

/**
 * By default, the changelog opens inside the settings. The page outside the game passes its own
 * link instead.
 */
export function AppUpdatePanel({
  assetChangelogHref = settingsChangelogHref(ReleaseType.ASSET),
}: {
  assetChangelogHref?: string;
}) {
  const { device } = useTranslation().t.ui.release;
  // `void` discards the promise, because React accepts only a cleanup function or `undefined` as
  // the result of an effect.
  useEffect(() => void updateManager.fetchData({ navigate: false }), []);
  return (
    <div className="flex flex-col gap-6">
      <AppReleaseCard />
      <AssetReleasePanel changelogHref={assetChangelogHref} />
      <SectionEntry title={device.label}>
        <DeviceInfoList />
      </SectionEntry>
    </div>
  );
}
