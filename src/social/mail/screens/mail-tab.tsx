import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { useTranslation } from '@/i18n-shared';
import { EmptyState } from '@/kit/empty-state';
import { LoadingOverlay } from '@/kit/loading-overlay';
import { VirtualList } from '@/kit/virtual-list';
import { ConnectionManager } from '@/net/connection-manager';
import { PageContent } from '@/page';
import { useInfiniteScroll } from '@/page/use-infinite-scroll';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';
import { useNewRecords } from '../../use-new-records';
import { mailStore } from '../mail-store';
import { MailDetail } from './mail-detail';
import { MailEntry } from './mail-entry';

const loadNewer = () =>
  mailStore.loadNew().catch((error: unknown) => logger.warn('New mail could not be loaded', error));
const loadOlder = () => mailStore.loadOld();

/** Selects the first mail in the list. Without an id, only `index` is used. */
const NEWEST = { id: '', index: 0 };

/** Shows the selected mail below the list or, on screens with little height, next to it. */
export const MailTab = observer(function MailTab({ hidden }: { hidden: boolean }) {
  const { t } = useTranslation();
  const { mails } = mailStore;
  const { loading, hasOld } = mailStore.loader;
  const scrollRef = useRef<HTMLElement>(null);
  const onScroll = useInfiniteScroll({
    count: mails.length,
    more: hasOld,
    loading,
    loadMore: loadOlder,
    autoLoad: !hidden,
  });

  // Keep the selected mail when the list changes. If it was deleted, select the next one.
  const [selection, setSelection] = useState(NEWEST);
  const selectedMail = mailStore.find(selection.id) ?? mails[Math.min(selection.index, mails.length - 1)];
  const index = selectedMail ? mails.indexOf(selectedMail) : 0;
  const id = selectedMail?.id ?? '';
  if (id !== selection.id || index !== selection.index) setSelection({ id, index });

  // The guide leads to the next mail that the player has to open. In an open mail, it marks the button "Claim" instead.
  const leadsToMail = onboardingGuide.guidedFabMailAttention && !selectedMail?.attention;
  const guidedMail = leadsToMail ? mails.find(({ attention }) => attention) : undefined;

  // If new mail has arrived since the mailbox was last open, select the newest mail.
  const open = !hidden && resolve(ConnectionManager).connected;
  const wasOpen = useRef(false);
  useNewRecords(mailStore.loader, open, async () => {
    const opening = !wasOpen.current;
    await loadNewer();
    if (opening && mailStore.mails !== mails) setSelection((now) => (now.id === id ? NEWEST : now));
  });
  useEffect(() => {
    // `open` is also false while the connection is lost. Keep `wasOpen` then: otherwise, the reconnection would count
    // as opening the mailbox and select new mail.
    if (open || hidden) wasOpen.current = open;
  }, [open, hidden]);

  const headId = mails[0]?.id;
  useEffect(() => void scrollRef.current?.scrollTo({ top: 0, behavior: 'smooth' }), [headId]);

  return (
    <div className={hidden ? 'contents' : 'contents low:flex low:min-h-0 low:flex-1'}>
      <PageContent
        ref={scrollRef}
        hidden={hidden}
        onScroll={onScroll}
        // Keeps a part of the list visible above a long mail.
        className={mails.length > 1 ? 'min-h-24' : undefined}
        data-perf-ready="social-mail"
        data-testid="mail-list"
      >
        {!mails.length && !loading && <EmptyState message={t.ui.mail.mailsEmpty} />}
        <VirtualList>
          {mails.map((mail, place) => (
            <MailEntry
              key={mail.id}
              mail={mail}
              selected={mail === selectedMail}
              guided={mail === guidedMail}
              onClick={({ currentTarget }) => {
                setSelection({ id: mail.id, index: place });
                // Opening a mail reduces the height of the list, which could hide the selected entry.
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
      {selectedMail && !hidden && <MailDetail key={selectedMail.id} mail={selectedMail} />}
    </div>
  );
});
