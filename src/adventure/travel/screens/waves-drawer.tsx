import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { DrawerContent, DrawerHeader, DrawerModal, DrawerScroll, DrawerTitle } from '@/kit/drawer';
import { EmptyState } from '@/kit/empty-state';
import { LoadingOverlay } from '@/kit/loading-overlay';
import { openDialog } from '@/kit/open-dialog';
import { useScrollEndLoader } from '@/kit/use-scroll-end-loader';
import { WaveStatus } from '@/proto-enums';
import { PlayerAvatarButton, PlayerNameLevel } from '@/social/player/player-entry';
import type { TravelWavePb } from '../messages';
import { TravelService } from '../travel-service';
import { travelStore } from '../travel-store';

const MORE_WITHIN_PX = 24;

const WaveRow = observer(function WaveRow({ wave }: { wave: TravelWavePb }) {
  const { travel } = useTranslation().t.ui;
  const playerId = String(wave.playerId);
  return (
    <div data-testid="travel-wave" className="flex items-center gap-3 py-2">
      <PlayerAvatarButton playerId={playerId} />
      <div className="min-w-0 flex-1">
        <PlayerNameLevel id={playerId} />
      </div>
      {wave.status === WaveStatus.pending ? (
        <AsyncButton size="sm" onClick={() => TravelService.waveBack(wave.id ?? '')}>
          {travel.waveBack}
        </AsyncButton>
      ) : (
        <span className="text-sm opacity-70">{travel.wavedBack}</span>
      )}
    </div>
  );
});

const Loading = () => (
  <div className="relative h-12">
    <LoadingOverlay loading />
  </div>
);

const TravelWavesDrawer = observer(function TravelWavesDrawer() {
  const { travel } = useTranslation().t.ui;
  const [opening, setOpening] = useState(true);
  useEffect(() => void travelStore.refreshWaves().finally(() => setOpening(false)), []);
  const { waves, wavesLoading, wavesHasMore, loadMoreWaves } = travelStore;
  const onScroll = useScrollEndLoader(loadMoreWaves, {
    disabled: wavesLoading || !wavesHasMore,
    threshold: MORE_WITHIN_PX,
  });
  const loading = opening || wavesLoading;
  return (
    <DrawerModal>
      <DrawerContent fillHeight>
        <DrawerHeader>
          <DrawerTitle>{travel.waves}</DrawerTitle>
        </DrawerHeader>
        <DrawerScroll onScroll={onScroll}>
          {waves.map((wave, index) => (
            <div key={wave.id} className={index ? 'fading-border-top' : undefined}>
              <WaveRow wave={wave} />
            </div>
          ))}
          {loading && <Loading />}
          {!loading && !wavesHasMore && !waves.length && <EmptyState message={travel.emptyWaves} />}
        </DrawerScroll>
      </DrawerContent>
    </DrawerModal>
  );
});

/** Who has waved at the player on the road. */
export const openTravelWavesDrawer = () => void openDialog(() => <TravelWavesDrawer />);
