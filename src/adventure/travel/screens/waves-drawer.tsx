/*
 * Lists waves in a drawer and lets the player answer them. Opening the drawer replaces the list in
 * `travelStore` with a new one, and scrolling loads further pages. An answer goes through
 * `TravelService.waveBack`, which updates the wave in the store or reloads the list if the wave
 * isn't there, and the drawer then redraws.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { DrawerContent, DrawerHeader, DrawerModal, DrawerScroll, DrawerTitle } from '@/kit/drawer';
import { EmptyState } from '@/kit/empty-state';
import { openDialog } from '@/kit/open-dialog';
import { ContentPlaceholder } from '@/page/content-placeholder';
import { useInfiniteScroll } from '@/page/use-infinite-scroll';
import { WaveStatus } from '@/proto-enums';
import { PlayerAvatarButton, PlayerNameLevel } from '@/social/player/player-entry';
import type { TravelWavePb } from '../messages';
import { TravelService } from '../travel-service';
import { travelStore } from '../travel-store';

const WaveRow = observer(function WaveRow({ wave }: { wave: TravelWavePb }) {
  const { travel } = useTranslation().t.ui;
  // The store requests players from the cache by the same string form of the ID.
  const playerId = String(wave.playerId);
  // Only a pending wave gets the button; any other status shows the text for an answered wave.
  return (
    <div data-testid="travel-wave" className="flex items-center gap-3 py-2">
      <PlayerAvatarButton playerId={playerId} />
      <div className="min-w-0 flex-1">
        <PlayerNameLevel id={playerId} />
      </div>
      {wave.status === WaveStatus.pending ? (
        <AsyncButton
          size="sm"
          className="h-auto min-h-9 max-w-28 min-w-min leading-tight whitespace-normal"
          onClick={() => TravelService.waveBack(wave.id ?? '')}
        >
          {travel.waveBack}
        </AsyncButton>
      ) : (
        <span className="max-w-28 min-w-min text-end text-sm leading-tight opacity-70">
          {travel.wavedBack}
        </span>
      )}
    </div>
  );
});

const TravelWavesDrawer = observer(function TravelWavesDrawer() {
  const { travel } = useTranslation().t.ui;
  // Starts as true, so that the first render, before the effect has run, shows neither the empty
  // state nor a failure.
  const [opening, setOpening] = useState(true);
  // `finally` also runs after a failed request, so the drawer can't stay in its opening state.
  useEffect(() => void travelStore.refreshWaves().finally(() => setOpening(false)), []);
  const { waves, wavesLoading, wavesHasMore, loadMoreWaves } = travelStore;
  const loading = opening || wavesLoading;
  // Automatic loading waits for the first page, so that it doesn't compete with `refreshWaves`.
  const onScroll = useInfiniteScroll({
    count: waves.length,
    more: wavesHasMore,
    loading,
    loadMore: loadMoreWaves,
    autoLoad: !opening,
  });
  // If more waves remain but nothing is loading, the placeholder counts as failed and offers a
  // retry. The empty state needs a finished list without any waves.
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
          {(loading || wavesHasMore) && <ContentPlaceholder failed={!loading} retry={loadMoreWaves} />}
          {!loading && !wavesHasMore && !waves.length && <EmptyState message={travel.emptyWaves} />}
        </DrawerScroll>
      </DrawerContent>
    </DrawerModal>
  );
});

/** Waves are greetings from other players. */
export const openTravelWavesDrawer = () => void openDialog(() => <TravelWavesDrawer />);
