/*
 * Draws the list of players that can be mentioned and the chips of those already chosen. Both are
 * controlled from outside: the parent passes ids and the selected index, and picks, closing and
 * removals go back through callbacks. The text field keeps the focus and handles the arrow keys,
 * so an option is highlighted by `selected` and not by focus.
 */
import { X } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { BackButtonPriority, useBackButtonClose } from '@/kit/back-button';
import { mergeClassNames } from '@/kit/class-names';
import { PANEL_POPUP_CLASS } from '@/kit/panel-styles';
import { PlayerLevel } from '../../player/player-badges';
import { playerCache } from '../../player/player-cache';
import { PlayerMention, PlayerName } from '../../player/player-entry';

interface MentionPickerProps {
  id: string;
  playerIds: readonly string[];
  /**
   * Index into `playerIds`. It has no meaning while that list is empty, when the picker shows a
   * status text.
   */
  selected: number;
  onPick(playerId: string): void;
  onClose(): void;
}

/**
 * The options and the `aria-activedescendant` of the text field must build the same id, so both
 * call this. Picker `p` and index 1 give `p-1`.
 */
export const mentionOptionId = (pickerId: string, index: number) => `${pickerId}-${index}`;

/** Appears above the text input while the player types a mention. */
export const MentionPicker = observer(function MentionPicker({
  id: pickerId,
  playerIds,
  selected,
  onPick,
  onClose,
}: MentionPickerProps) {
  const { mentionEmpty, mentionOpen } = useTranslation().t.ui.chat;
  // Always enabled, so the picker catches the back button for as long as it is mounted. The parent
  // has to unmount it when the chat is hidden.
  useBackButtonClose({ enabled: true, onClose, priority: BackButtonPriority.popover });
  return (
    <div
      role={playerIds.length ? 'listbox' : 'status'}
      aria-label={mentionOpen}
      data-testid="mention-picker"
      className={mergeClassNames(
        PANEL_POPUP_CLASS,
        'absolute inset-x-0 bottom-full z-20 mb-1 max-h-48 overflow-y-auto p-1',
      )}
    >
      {!playerIds.length && <p className="p-2 text-center text-sm text-muted-foreground">{mentionEmpty}</p>}
      {playerIds.map((id, index) => (
        <button
          key={id}
          id={mentionOptionId(pickerId, index)}
          type="button"
          role="option"
          aria-selected={index === selected}
          className="flex min-h-10 w-full items-baseline gap-2 rounded-sm px-3 py-2 text-start aria-selected:bg-accent"
          onMouseDown={(event) => {
            // Keep the focus in the text input.
            event.preventDefault();
            // Picks on press. The click that follows a mouse press has a `detail` of at least 1,
            // so `onClick` skips it and the player isn't added twice.
            onPick(id);
          }}
          // Keyboards and screen readers click without pressing a mouse button.
          onClick={({ detail }) => !detail && onPick(id)}
        >
          <span className="truncate font-medium">
            <PlayerName id={id} />
          </span>
          <PlayerLevel level={playerCache.getPlayer(id).level} />
        </button>
      ))}
    </div>
  );
});

interface MentionChipProps {
  playerId: string;
  onRemove(): void;
}

/**
 * A mentioned player above the text field. The chip changes nothing itself: `onRemove` has to take
 * the id out of the draft, which then removes the chip.
 */
export const MentionChip = ({ playerId, onRemove }: MentionChipProps) => (
  <span className="inline-flex max-w-40 items-center rounded-full border border-panel-border bg-black/40 ps-2 text-sm">
    <span className="truncate">
      <PlayerMention id={playerId} />
    </span>
    <button
      type="button"
      aria-label={useTranslation().t.ui.chat.mentionRemove}
      className="p-1.5"
      onClick={onRemove}
    >
      <X aria-hidden className="size-3.5" />
    </button>
  </span>
);
