/*
 * Shows the images that wait for a decision, with buttons to approve or reject them.
 * `PendingMedia` holds the list and the ids under review, and the observers render again when
 * these change. Loading starts when the page is active and the community feature is unlocked.
 * Whether the player is a moderator is checked after loading, and until then a placeholder is
 * visible.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { SectionEntry } from '@/kit/section-entry';
import { PageContainer, PageContent, PageFooter, PageHeader, usePageLocation } from '@/page';
import { ContentPlaceholder, useLoad } from '@/page/content-placeholder';
import { FeatureGate } from '@/rules/features/feature-gate';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { COMMUNITY_FEATURE_TYPE } from '../boards';
import { communityStore } from '../community-store';
import type { CommunityMediaPb } from '../messages';
import { CommunityMediaImages } from '../screens/media-gallery';
import { PendingMedia } from './pending-media';

/** These texts aren't translated, because all moderators read English. */
const TEXTS = { closed: 'Moderator access required.', approve: 'Approve', reject: 'Reject' };

interface PendingEntryProps {
  pending: PendingMedia;
  record: CommunityMediaPb;
}

/**
 * An observer of its own, because it reads `pending.reviewing` while it renders. Without
 * `observer`, the buttons wouldn't follow changes of that list by themselves.
 */
const PendingEntry = observer(function PendingEntry({ pending, record }: PendingEntryProps) {
  const id = record.id ?? '';
  // Looks for this image alone, so several images can be under review at the same time. Both
  // buttons are disabled together, so a second decision about the same image can't be sent while
  // the first is pending.
  const disabled = pending.reviewing.includes(id);
  return (
    <SectionEntry data-testid="pending-media" contentClassName="pb-3">
      <span className="text-xs text-muted-foreground">#{id}</span>
      <CommunityMediaImages media={[record]} />
      <div className="flex justify-end gap-3">
        <AsyncButton size="sm" variant="destructive" disabled={disabled} onClick={() => pending.reject(id)}>
          {TEXTS.reject}
        </AsyncButton>
        <AsyncButton size="sm" disabled={disabled} onClick={() => pending.approve(id)}>
          {TEXTS.approve}
        </AsyncButton>
      </div>
    </SectionEntry>
  );
});

/** Moderators approve or reject new images here. Until then, other players can't see the images. */
export const CommunityMediaModerationPage = observer(function CommunityMediaModerationPage() {
  const { t } = useTranslation();
  const { active } = usePageLocation(ROUTES.TABS_COMMUNITY_MEDIA_MOD);
  const unlocked = FeatureGate.isEnabled(COMMUNITY_FEATURE_TYPE);
  // The function creates `PendingMedia` once for each mounted page. With `new PendingMedia()` in
  // the component body, a render would replace the list and the ids under review.
  const [pending] = useState(() => new PendingMedia());
  const shouldLoad = active && unlocked;
  // Checks `shouldLoad` inside the function too, so nothing is requested for an inactive or locked
  // page, even if the function gets called.
  const loadState = useLoad(async () => shouldLoad && pending.open(), shouldLoad);
  // Has to stay below the hooks. React needs the same hooks in each render, and the feature can be
  // unlocked while the page is mounted.
  if (!unlocked) return renderFeatureLockedPage(t, COMMUNITY_FEATURE_TYPE);
  const { isModerator } = communityStore;
  // Exactly one of three cases is shown: the placeholder before loading has finished, the note for
  // players who aren't moderators, or the list. If no images are waiting, the list is simply
  // empty.
  return (
    <PageContainer>
      <PageHeader title={t.ui.community.mediaMod} headerClassName="community-page-header min-h-0!" />
      <PageContent columnClassName="flex flex-col gap-4">
        {!pending.loaded && <ContentPlaceholder {...loadState} />}
        {pending.loaded && !isModerator && TEXTS.closed}
        {pending.loaded &&
          isModerator &&
          pending.media.map((record) => <PendingEntry key={record.id} pending={pending} record={record} />)}
      </PageContent>
      <PageFooter defaultHref={ROUTES.TABS_COMMUNITY} />
    </PageContainer>
  );
});
