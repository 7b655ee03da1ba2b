import { observer } from 'mobx-react-lite';
import { AttentionDot } from '@/attention/attention-dots';
import { battleStore } from '@/battle/battle-store';
import { resolve } from '@/core/container';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { PrimaryButton } from '@/kit/async-button';
import { Button } from '@/kit/button';
import { CircleButton } from '@/kit/circle-button';
import { VipShortcutButton } from '@/player/ui/vip-shortcut-button';
import { FeatureType, LeaderboardType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { FeatureLinkButton } from '@/rules/ui/feature-links';
import { TravelConfig } from '../tables/travel-config';
import { TravelService } from '../travel-service';
import { travelStore } from '../travel-store';
import { TravelAutoSellPanel } from './auto-sell';
import { openTravelWavesDrawer } from './waves-drawer';

const RollButton = observer(function RollButton() {
  const { travel } = useTranslation().t.ui;
  const { healthRatio, rolling, revealing } = travelStore;
  const busy = rolling || revealing;
  return (
    <PrimaryButton
      className="relative w-full"
      disabled={healthRatio <= 0 || battleStore.busy || busy}
      onClick={() => void TravelService.roll()}
    >
      {travel.roll}
      {busy && <span aria-hidden className="travel-progress" />}
    </PrimaryButton>
  );
});

const RestoreButton = observer(function RestoreButton() {
  const { travel } = useTranslation().t.ui;
  const { restoreCharges } = travelStore;
  const price = restoreCharges > 0 ? null : new AssetList(resolve(TravelConfig).cfg.restoreDiamondCost);
  const text = price ? travel.restoreDiamondMessage : travel.restoreConfirmMessage;
  return (
    <Button
      size="sm"
      onClick={() =>
        void openConfirmDialog(() => TravelService.restore(), {
          title: travel.restoreConfirm,
          text,
          price,
          // The player might have used the last charge on another device.
          shouldClose: () => !price && !travelStore.restoreCharges,
        })
      }
    >
      {price && <AssetCostList assets={price.cost} />}
      {travel.restore}
      {!price && ` ×${restoreCharges}`}
    </Button>
  );
});

const WavesButton = observer(function WavesButton() {
  const { travel } = useTranslation().t.ui;
  return (
    <Button size="sm" onClick={openTravelWavesDrawer}>
      {travel.waves}
      <AttentionDot value={travelStore.wavesNeedBack} />
    </Button>
  );
});

/** Hidden during a battle, because the hint would reveal the result. */
const NoHealthHint = observer(function NoHealthHint() {
  const { travel } = useTranslation().t.ui;
  if (travelStore.healthRatio > 0 || battleStore.busy) return null;
  return (
    <p role="status" className="grow basis-32 text-xs text-red-300 text-outline">
      {travel.hpBlocked}
    </p>
  );
});

export function TravelActionBar() {
  const { travel } = useTranslation().t.ui;
  return (
    <div className="flex w-full flex-col gap-3 px-3">
      <RollButton />
      <div className="flex flex-wrap items-center justify-end gap-3">
        <NoHealthHint />
        <div className="flex gap-2">
          <RestoreButton />
          <WavesButton />
        </div>
      </div>
      <div className="flex items-center justify-between gap-2">
        <TravelAutoSellPanel />
        <div className="flex gap-2">
          <VipShortcutButton />
          <FeatureLinkButton type={FeatureType.leaderBoard} tab={LeaderboardType.travel} />
          <CircleButton
            packedIcon="tab-character"
            aria-label={travel.viewCharacter}
            onClick={() => void navigateTo(ROUTES.TABS_TRAVEL_CHARACTER)}
          />
          <CircleButton
            packedIcon="tab-bag"
            aria-label={travel.viewIdentifiedGear}
            onClick={() => void navigateTo(ROUTES.TABS_TRAVEL_IDENTIFIED_GEAR)}
          />
        </div>
      </div>
    </div>
  );
}
