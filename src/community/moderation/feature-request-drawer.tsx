/*
 * Shows a drawer in which a moderator chooses the new status of a feature request. The chosen
 * status determines whether the input for the original post is visible, whether its id is sent and
 * whether the button is enabled. After a successful update, the post is reloaded and the drawer
 * closes.
 */
import { useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { FeatureRequestStatus } from '@/proto-enums';
import { CommunityService } from '../community-service';
import { featureRequestStatusText } from '../post-status';
import { ChoiceGrid } from '../screens/choice-grid';
import { CanonicalPostInput, ModerationDrawer } from './moderation-drawer';
import { reloadPost } from './reload-post';

/**
 * `open` is left out of the choices on purpose, but it is still needed below to recognize a
 * request that has no decision yet.
 */
const { open, underReview, planned, shipped, rejected, duplicate } = FeatureRequestStatus;
export const FEATURE_REQUEST_STATUSES = [underReview, planned, shipped, rejected, duplicate] as const;

interface FeatureRequestStatusProps {
  postId: string;
  initialStatus?: FeatureRequestStatus | null;
  dismiss: Dismiss;
}

function FeatureRequestStatusDrawer({ postId, initialStatus, dismiss }: FeatureRequestStatusProps) {
  const { t } = useTranslation();
  // `??` replaces just null and undefined. A post that is still `open` keeps this status, so none
  // of the choices is marked and the button stays disabled until the moderator chooses one.
  const [status, setStatus] = useState(initialStatus ?? underReview);
  const [canonicalId, setCanonicalId] = useState('');
  // Has three cases: `undefined` if the status isn't `duplicate`, '' if the id is still missing,
  // and otherwise the trimmed id. The button is disabled just for ''. If " 12 " is typed and
  // `planned` is chosen afterwards, the text stays in the state, but `undefined` is sent.
  const duplicateOf = status === duplicate ? canonicalId.trim() : undefined;
  // The order matters: the reload has to come after the update to show the new status, and a
  // failed update leaves the drawer open.
  const update = async () => {
    await CommunityService.updateFeatureRequestStatus(postId, status, duplicateOf);
    await reloadPost(postId);
    dismiss();
  };
  return (
    <ModerationDrawer
      title={t.ui.community.featureRequestStatusTitle}
      actions={
        // `open` is the status of new feature requests. Moderators have to choose another status.
        <AsyncButton disabled={duplicateOf === '' || status === open} onClick={update}>
          {t.ui.community.updateStatus}
        </AsyncButton>
      }
    >
      <ChoiceGrid<FeatureRequestStatus>
        options={FEATURE_REQUEST_STATUSES}
        chosen={status}
        name={(option) => featureRequestStatusText(t, option)}
        onChoose={setStatus}
      />
      {status === duplicate && <CanonicalPostInput value={canonicalId} onChange={setCanonicalId} />}
    </ModerationDrawer>
  );
}

export const openFeatureRequestStatusDialog = (postId: string, initialStatus?: FeatureRequestStatus | null) =>
  openDialog(({ dismiss }) => (
    <FeatureRequestStatusDrawer postId={postId} initialStatus={initialStatus} dismiss={dismiss} />
  ));
