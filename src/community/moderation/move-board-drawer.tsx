/*
 * Lets a moderator move a post to another board, with one button for each board it can go to. A
 * press sends the move to the server, then refreshes the post if it is still the one in the store,
 * and closes the drawer last.
 */
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { CommunityBoard } from '@/proto-enums';
import { communityBoardName } from '../boards';
import { CommunityService } from '../community-service';
import { ModerationDrawer } from './moderation-drawer';
import { reloadPost } from './reload-post';

/**
 * With the rule below, a post on `feedback` gets both buttons, with its own one disabled. A post
 * on another board, such as an announcement, gets only `general`.
 */
export const MOVABLE_BOARDS = [CommunityBoard.general, CommunityBoard.feedback] as const;

/** Posts on the feedback board need a kind, such as `bug`. Other posts usually have none and can't be moved there. */
const canMoveTo = (board: CommunityBoard, current?: CommunityBoard | null) =>
  board !== CommunityBoard.feedback || current === CommunityBoard.feedback;

interface MoveBoardProps {
  postId: string;
  currentBoard?: CommunityBoard | null;
  dismiss: Dismiss;
}

function CommunityMoveBoardDrawer({ postId, currentBoard, dismiss }: MoveBoardProps) {
  const { t } = useTranslation();
  const move = async (board: CommunityBoard) => {
    // A falsy result leaves the drawer open, so the moderator can press again.
    if (!(await CommunityService.movePost(postId, board))) return;
    // The drawer closes only after this has settled. If it throws, `dismiss` isn't reached.
    await reloadPost(postId);
    dismiss();
  };
  return (
    <ModerationDrawer title={t.ui.community.moveBoard}>
      {MOVABLE_BOARDS.filter((board) => canMoveTo(board, currentBoard)).map((board) => (
        <AsyncButton
          key={board}
          variant={board === currentBoard ? 'default' : 'outline'}
          disabled={board === currentBoard}
          aria-current={board === currentBoard}
          onClick={() => move(board)}
        >
          {communityBoardName(t, board)}
        </AsyncButton>
      ))}
    </ModerationDrawer>
  );
}

export const openMoveBoardDrawer = (postId: string, currentBoard?: CommunityBoard | null) =>
  openDialog(({ dismiss }) => (
    <CommunityMoveBoardDrawer postId={postId} currentBoard={currentBoard} dismiss={dismiss} />
  ));
