/*
 * Opens a dialog with a scrollable grid of portraits, four in a row. A tap passes the avatar's id
 * to `onSelect` and closes the dialog; closing it in another way doesn't call `onSelect`. The ids
 * also serve as React keys, so the list must not contain duplicates.
 */
import { HeroRules } from '@/hero/hero-rules';
import { Dialog, DialogContent, DialogHeader, DialogTitle } from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { AvatarTile } from '@/kit/tiles';
import { SCROLL_CONTAINER } from '@/kit/use-scroll-container';

/** Offers portraits, as large as a thumb, in the order given. */
export const openAvatarPicker = (
  title: string,
  avatarIds: readonly number[],
  onSelect: (avatarId: number) => void,
) =>
  openDialog(({ dismiss }) => (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{title}</DialogTitle>
        </DialogHeader>
        <div
          {...SCROLL_CONTAINER}
          className="grid max-h-[min(60dvh,24rem)] grid-cols-4 gap-2.5 overflow-y-auto overscroll-contain p-0.5"
        >
          {avatarIds.map((id) => (
            <button
              key={id}
              type="button"
              aria-label={String(id)}
              className="rounded-md transition active:scale-95"
              onClick={() => {
                // The dialog closes without waiting for anything that `onSelect` starts. If
                // `onSelect` throws, the dialog stays open.
                onSelect(id);
                dismiss();
              }}
            >
              <AvatarTile icon={HeroRules.icon(id)} />
            </button>
          ))}
        </div>
      </DialogContent>
    </Dialog>
  ));
