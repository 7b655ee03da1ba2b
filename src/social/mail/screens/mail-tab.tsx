import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { EmptyState } from '@/kit/empty-state';
import { LoadingOverlay } from '@/kit/loading-overlay';
import { useScrollEndLoader } from '@/kit/use-scroll-end-loader';
import { VirtualList } from '@/kit/virtual-list';
import { ConnectionManager } from '@/net/connection-manager';
import { resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { PageContent } from '@/page';
import { mailStore } from '../mail-store';
import { MailDetail } from './mail-detail';
import { MailEntry } from './mail-entry';

/** Lists this short don't fill a screen, and a list that can't be scrolled would never ask for more. */
const SHORT_LIST = 15;

const load = (run: () => Promise<void>) =>
  void run().catch((error: unknown) => logger.warn('Mails could not be loaded', error));

/** Keeps the list up to date while it is on the screen. */
function useMails(active: boolean) {
  const { mails, loader } = mailStore;
  const { connected } = resolve(ConnectionManager);
  const { hasNew, hasOld } = loader;
  const short = mails.length < SHORT_LIST;
  useEffect(() => {
    if (active && connected && hasNew) load(() => mailStore.loadNew());
  }, [active, connected, hasNew]);
  useEffect(() => {
    if (active && connected && hasOld && short) load(() => mailStore.loadOld());
  }, [active, connected, hasOld, short, mails.length]);
  return mails;
}

const loadOlder = () => mailStore.loadOld();

/** The mailbox with the chosen mail under it. */
export const MailTab = observer(function MailTab({ hidden }: { hidden: boolean }) {
  const { t } = useTranslation();
  const mails = useMails(!hidden);
  const { loading } = mailStore.loader;
  const scrollRef = useRef<HTMLElement>(null);
  const onScroll = useScrollEndLoader(loadOlder, { disabled: loading });

  // The chosen mail stays when others come or go; after a deletion the next one shows.
  const [chosen, setChosen] = useState({ id: '', index: 0 });
  const shown = mailStore.find(chosen.id) ?? mails[Math.min(chosen.index, mails.length - 1)];
  const index = shown ? mails.indexOf(shown) : 0;
  const id = shown?.id ?? '';
  if (id !== chosen.id || index !== chosen.index) setChosen({ id, index });

  const headId = mails[0]?.id;
  useEffect(() => void scrollRef.current?.scrollTo({ top: 0, behavior: 'smooth' }), [headId]);

  return (
    <>
      <PageContent
        ref={scrollRef}
        hidden={hidden}
        onScroll={onScroll}
        data-perf-ready="social-mail"
        data-testid="mail-list"
      >
        {!mails.length && !loading && <EmptyState message={t.ui.mail.mailsEmpty} />}
        <VirtualList>
          {mails.map((mail, place) => (
            <MailEntry
              key={mail.id}
              mail={mail}
              selected={mail === shown}
              onClick={({ currentTarget }) => {
                setChosen({ id: mail.id, index: place });
                // A long mail takes room from the list.
                requestAnimationFrame(() => void currentTarget.scrollIntoView({ block: 'nearest' }));
              }}
            />
          ))}
        </VirtualList>
        {loading && (
          <div className="relative h-10">
            <LoadingOverlay loading />
          </div>
        )}
      </PageContent>
      {shown && !hidden && <MailDetail key={shown.id} mail={shown} />}
    </>
  );
});
