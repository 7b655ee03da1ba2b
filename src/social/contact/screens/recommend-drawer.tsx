/*
 * Drawer that recommends players to add as contacts. Each mounted drawer has its own
 * `ContactRecommendPool`, which `useLoad` fills through `refresh`. The list shows the pool's
 * filtered ids, and a successful request is reported back to the pool. The footer button and the
 * placeholder shown without ids share the same `retry`.
 */
import { UserPlus } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { AsyncCircleButton } from '@/kit/circle-button';
import {
  DrawerContent,
  DrawerFooter,
  DrawerHeader,
  DrawerModal,
  DrawerScroll,
  DrawerTitle,
} from '@/kit/drawer';
import { EmptyState } from '@/kit/empty-state';
import { openDialog } from '@/kit/open-dialog';
import { ContentPlaceholder, useLoad } from '@/page/content-placeholder';
import { PlayerEntry } from '../../player/player-entry';
import { ContactService } from '../contact-service';
import { ContactRecommendPool } from '../recommend-pool';

const ContactRecommendDrawer = observer(function ContactRecommendDrawer() {
  const { contact, word } = useTranslation().t.ui;
  // The initializer function runs on mounting only, so later renders keep the same pool and its
  // ids.
  const [pool] = useState(() => new ContactRecommendPool());
  const { loaded, failed, retry } = useLoad(() => pool.refresh());
  const { filtered, loading } = pool;
  const apply = async (playerId: string) => {
    // A falsy result leaves the pool untouched, so the player can be tried again.
    if (await ContactService.add(playerId)) pool.apply(playerId);
  };
  // Without ids, the empty state needs a finished load and no running refresh; otherwise the
  // placeholder appears. It gets `failed` only while nothing is loading, so a retry hides the
  // previous failure. If there are ids, neither of the two is shown, even during a refresh.
  return (
    <DrawerModal>
      <DrawerContent fillHeight>
        <DrawerHeader>
          <DrawerTitle>{contact.recommend}</DrawerTitle>
        </DrawerHeader>
        <DrawerScroll>
          {!filtered.length &&
            (loaded && !loading ? (
              <EmptyState message={contact.emptyRecommend} />
            ) : (
              <ContentPlaceholder failed={failed && !loading} retry={retry} />
            ))}
          {filtered.map((playerId, index) => (
            <div
              key={playerId}
              className={`flex items-center gap-3 py-2 ${index ? 'fading-border-top' : ''}`}
            >
              <PlayerEntry playerId={playerId} />
              <AsyncCircleButton
                variant="default"
                vectorIcon={UserPlus}
                aria-label={contact.add}
                onClick={() => apply(playerId)}
              />
            </div>
          ))}
        </DrawerScroll>
        <DrawerFooter className="pt-3">
          <AsyncButton disabled={loading} onClick={retry}>
            {word.anotherBatch}
          </AsyncButton>
        </DrawerFooter>
      </DrawerContent>
    </DrawerModal>
  );
});

export const openContactRecommendDrawer = () => openDialog(() => <ContactRecommendDrawer />);
