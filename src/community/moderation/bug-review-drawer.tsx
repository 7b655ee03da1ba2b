/*
 * Shows a drawer in which a moderator decides about a bug report: confirm it with a severity,
 * reject it, or mark it as a duplicate of another post. The severity and the typed id are local
 * state, so they are lost when the drawer closes. All three buttons go through `submit`, which
 * waits for the server, reloads the post and then closes the drawer.
 */
import { useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { Severity } from '@/proto-enums';
import { CommunityService } from '../community-service';
import { ChoiceGrid } from '../screens/choice-grid';
import { CanonicalPostInput, ModerationDrawer } from './moderation-drawer';
import { reloadPost } from './reload-post';

/**
 * The choices appear in this order. It has to be a list of its own, because a numeric enum also
 * contains the reverse mapping from numbers to names, which the labels below use.
 */
export const BUG_SEVERITIES = [Severity.low, Severity.medium, Severity.high, Severity.critical] as const;

interface BugReviewProps {
  postId: string;
  dismiss: Dismiss;
}

/** There is no input for the reward, because the server calculates it from the severity. */
function CommunityBugConfirmDrawer({ postId, dismiss }: BugReviewProps) {
  const { community } = useTranslation().t.ui;
  // The drawer doesn't know an earlier decision, so it starts with the medium severity each time
  // it is opened.
  const [severity, setSeverity] = useState(Severity.medium);
  const [canonicalId, setCanonicalId] = useState('');
  // Receives a request that is already running. If it fails, the lines after the first `await` are
  // skipped, so the drawer stays open with the moderator's input.
  const submit = async (request: Promise<unknown>) => {
    await request;
    await reloadPost(postId);
    dismiss();
  };
  // Just the first button uses the severity, and just the last one uses the id. The id is trimmed
  // both for the check and for the request: "  " keeps the button disabled, and " 12 " is sent as
  // "12".
  return (
    <ModerationDrawer
      title={community.confirmBugReward}
      actions={
        <>
          <AsyncButton onClick={() => submit(CommunityService.confirmBug(postId, severity))}>
            {community.confirmBugReward}
          </AsyncButton>
          <AsyncButton
            variant="outline"
            className="text-red-400"
            onClick={() => submit(CommunityService.rejectBug(postId))}
          >
            {community.rejectBug}
          </AsyncButton>
          <AsyncButton
            variant="outline"
            disabled={!canonicalId.trim()}
            onClick={() => submit(CommunityService.duplicateBug(postId, canonicalId.trim()))}
          >
            {community.markDuplicate}
          </AsyncButton>
        </>
      }
    >
      <ChoiceGrid
        options={BUG_SEVERITIES}
        chosen={severity}
        name={(option) => community.bugSeverity[Severity[option]]!}
        onChoose={setSeverity}
      />
      <CanonicalPostInput value={canonicalId} onChange={setCanonicalId} />
    </ModerationDrawer>
  );
}

export const openBugReviewDrawer = (postId: string) =>
  openDialog(({ dismiss }) => <CommunityBugConfirmDrawer postId={postId} dismiss={dismiss} />);
