/*
 * Shows portraits in a scrollable grid and reports the one that the player clicks.
 * `openAvatarDialog` passes the caller's list and callback to the component, and `openDialog` adds
 * the function that closes it. The dialog saves nothing itself; that is up to `onSelect`.
 */
import { HeroRules } from '@/hero/hero-rules';
import { useTranslation } from '@/i18n-shared';
import { Dialog, DialogContent, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { EmptyState } from '@/kit/empty-state';
import { openDialog } from '@/kit/open-dialog';
import { AvatarTile } from '@/kit/tiles';
import { SCROLL_CONTAINER } from '@/kit/use-scroll-container';
import { LoadingFlame } from '@/page/loading-flame';

interface AvatarChoice {
  /** The `cfgId`s of heroes, in display order. Null while loading. */
  avatarIds: readonly number[] | null;
  onSelect(avatarId: number): void;
}

export function AvatarDialog({ avatarIds, onSelect, dismiss }: AvatarChoice & { dismiss: Dismiss }) {
  const { t } = useTranslation();
  const { avatar } = t.ui.settings;
  // Reports the choice first and then closes, without waiting for any work that `onSelect` starts.
  const choose = (id: number) => {
    onSelect(id);
    dismiss();
  };
  // A null list shows the flame and an empty one the message. For null, `avatarIds?.length` is
  // undefined, so the message doesn't appear while loading. The label drops the last two digits of
  // the id to get the hero: 110,101 becomes 1101.
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{avatar.dialog}</DialogTitle>
        </DialogHeader>
        {!avatarIds && (
          <div className="relative h-40">
            <LoadingFlame />
          </div>
        )}
        {avatarIds?.length === 0 && <EmptyState message={avatar.empty} />}
        <div
          {...SCROLL_CONTAINER}
          className="grid max-h-[min(60dvh,24rem)] grid-cols-4 gap-2.5 overflow-y-auto overscroll-y-contain p-0.5"
        >
          {avatarIds?.map((id) => (
            <button
              key={id}
              type="button"
              aria-label={HeroRules.getName(t, Math.floor(id / 100))}
              className="rounded-md transition active:scale-95"
              onClick={() => choose(id)}
            >
              <AvatarTile icon={HeroRules.icon(id)} />
            </button>
          ))}
        </div>
      </DialogContent>
    </Dialog>
  );
}

export const openAvatarDialog = (choice: AvatarChoice) =>
  openDialog(({ dismiss }) => <AvatarDialog {...choice} dismiss={dismiss} />);
