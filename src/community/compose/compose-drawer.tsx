/*
 * Shows the drawer in which the player writes a post, with its text, images, shared assets and, on
 * the feedback board, the kind of feedback. All input lives in a `PostDraft`, which is created
 * when the drawer opens. The fields and the attachment sections read it and call its methods, and
 * `observer` redraws them when it changes. Publishing goes through the draft too, and on success
 * the drawer makes way for the new post. Closing the drawer disposes the draft, which stops a
 * running upload.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import type { Dismiss } from '@/kit/dialog-manager';
import {
  DrawerActions,
  DrawerContent,
  DrawerFooter,
  DrawerHeader,
  DrawerModal,
  DrawerScroll,
  DrawerTitle,
} from '@/kit/drawer';
import { openDialog } from '@/kit/open-dialog';
import { TextareaAutoSize } from '@/kit/textarea-auto-size';
import { type CommunityBoard, CommunityPostType } from '@/proto-enums';
import { communityStore } from '../community-store';
import { ChoiceGrid } from '../screens/choice-grid';
import { openPost } from '../screens/post-entries';
import { MAX_POST_LENGTH } from '../writing-limits';
import { CommunityMediaUpload } from './image-picker';
import { PostDraft } from './post-draft';
import { CommunityShareAttachments } from './share-attachments';

/**
 * The choices in the order in which they are offered. `CommunityPostType[kind]` turns the number
 * back into the name under which the translated label is found.
 */
const KINDS = [CommunityPostType.bug, CommunityPostType.featureRequest, CommunityPostType.suggestion];

interface CommunityComposeDrawerProps {
  board: CommunityBoard;
  dismiss: Dismiss;
}

const CommunityComposeDrawer = observer(function CommunityComposeDrawer({
  board,
  dismiss,
}: CommunityComposeDrawerProps) {
  const { compose, feedbackKind, bugRewardHint, contentPlaceholder, publish } =
    useTranslation().t.ui.community;
  // The function runs only for the first render, so the draft survives redraws. A later change of
  // `board` wouldn't reach it.
  const [draft] = useState(() => new PostDraft(board));
  // The effect does nothing but return its cleanup, which runs when the drawer is removed.
  useEffect(() => () => draft.dispose(), [draft]);
  // While a cooldown is running, the button shows the seconds left, such as 12, instead of its
  // label. At 0, `disable || publish` falls back to the label.
  const { disable } = communityStore;

  async function send() {
    const post = await draft.publish();
    // Without a post, the drawer stays open with the draft, so the player can try again. If the
    // player closed the drawer in the meantime, the new post must not open by itself.
    if (!post || !dismiss.isOpen()) return;
    dismiss(true);
    await openPost(post.id);
  }

  return (
    // A tap outside the drawer must not discard a draft.
    <DrawerModal dismissible={draft.empty}>
      <DrawerContent data-testid="community-composer">
        <DrawerHeader>
          <DrawerTitle>{compose}</DrawerTitle>
        </DrawerHeader>
        <DrawerScroll className="flex flex-col gap-4 pb-4">
          {/* Changes during the request would be lost. */}
          <div className="flex flex-col gap-4" inert={draft.busy}>
            {draft.isFeedback && (
              <ChoiceGrid
                options={KINDS}
                chosen={draft.feedbackKind}
                name={(kind) => feedbackKind[CommunityPostType[kind]] ?? ''}
                onChoose={(kind) => draft.setFeedbackKind(kind)}
              />
            )}
            {draft.isBug && <p className="text-sm text-muted-foreground">{bugRewardHint}</p>}
            <TextareaAutoSize
              aria-label={contentPlaceholder}
              placeholder={contentPlaceholder}
              data-testid="compose-content"
              maxLength={MAX_POST_LENGTH}
              minRows={6}
              maxRows={12}
              value={draft.content}
              // On phones, `onChange` waits until the keyboard has completed a word. Without `onInput`, the button to
              // publish the post would stay disabled until then.
              onInput={({ currentTarget }) => draft.setContent(currentTarget.value)}
              onChange={({ target }) => draft.setContent(target.value)}
            />
          </div>
          <CommunityMediaUpload draft={draft} />
          <CommunityShareAttachments draft={draft} />
        </DrawerScroll>
        <DrawerFooter className="pt-3">
          <DrawerActions>
            <AsyncButton
              variant="bounce"
              data-testid="community-publish"
              disabled={!draft.publishable}
              onClick={send}
            >
              {disable || publish}
            </AsyncButton>
          </DrawerActions>
        </DrawerFooter>
      </DrawerContent>
    </DrawerModal>
  );
});

export const openComposeDrawer = (board: CommunityBoard) =>
  openDialog(({ dismiss }) => <CommunityComposeDrawer board={board} dismiss={dismiss} />);
