/*
 * Renders the field for a new comment and the button that sends it. The text lives in the visit
 * and not in this component, so another visit brings its own text. Both input events write to the
 * visit, and the button asks the visit to send.
 */
import { Send } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { displayWidth } from '@/core/texts';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { InputCountBadge } from '@/kit/input-count-badge';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { TextareaAutoSize } from '@/kit/textarea-auto-size';
import { communityStore } from '../community-store';
import { MAX_COMMENT_LENGTH } from '../writing-limits';
import type { PostVisit } from './post-visit';

/**
 * Has to be an observer: the field is controlled, so typing shows up only if a change of
 * `visit.comment` renders it again.
 */
export const CommentForm = observer(function CommentForm({ visit }: { visit: PostVisit }) {
  const { comment: label, commentPlaceholder } = useTranslation().t.ui.community;
  const { comment } = visit;
  // While this is above 0, the button is disabled and shows the number instead of the icon. At 0
  // it still needs text: three spaces trim to nothing and keep it disabled.
  const { commentDisable } = communityStore;
  // A submitted form would make the browser load a page, so `onSubmit` prevents that. Sending
  // happens in the button's `onClick`.
  return (
    <form className="flex items-end gap-2 px-3" onSubmit={(event) => event.preventDefault()}>
      <div className="relative min-w-0 flex-1">
        <TextareaAutoSize
          aria-label={label}
          placeholder={commentPlaceholder}
          data-testid="comment-text"
          maxLength={MAX_COMMENT_LENGTH}
          maxRows={5}
          showCount={false}
          className="min-h-10 pb-5"
          value={comment}
          // On phones, `onChange` waits until the keyboard has completed a word. Without `onInput`, the button to send
          // the comment would stay disabled until then.
          onInput={({ currentTarget }) => visit.setComment(currentTarget.value)}
          onChange={({ target }) => visit.setComment(target.value)}
        />
        {comment && (
          <InputCountBadge
            current={displayWidth(comment)}
            max={MAX_COMMENT_LENGTH}
            className="absolute end-1.5 bottom-0.5"
          />
        )}
      </div>
      <AsyncButton
        size="icon"
        variant="outline"
        data-testid="comment-send"
        disabled={!comment.trim() || commentDisable > 0}
        onClick={() => visit.sendComment()}
      >
        <ScreenReaderText>{label}</ScreenReaderText>
        {commentDisable > 0 ? commentDisable : <Send aria-hidden className="size-5 rtl:-scale-x-100" />}
      </AsyncButton>
    </form>
  );
});
