/*
 * Provides a dialog that lists replays and a button that plays one back. The dialog knows nothing
 * about the kind of fight: its caller supplies the list, the loader and a function that renders a
 * row. The button works with any `watch` function and closes its dialog once the fight has loaded.
 */
import { Play } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { Fragment, type ReactNode } from 'react';
import { useTranslation } from '@/i18n-shared';
import { AsyncCircleButton } from '@/kit/circle-button';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { EmptyState } from '@/kit/empty-state';
import { ScrollArea } from '@/kit/scroll-area';
import { Separator } from '@/kit/separator';
import { ContentPlaceholder, useLoad } from '@/page/content-placeholder';

interface WatchButtonProps {
  /** Loads the fight and plays it back if `shouldPlay` is still true. Returns whether it has loaded. */
  watch(shouldPlay: () => boolean): Promise<boolean>;
  dismiss: Dismiss;
}

export function WatchButton({ watch, dismiss }: WatchButtonProps) {
  return (
    <AsyncCircleButton
      variant="outline"
      vectorIcon={Play}
      aria-label={useTranslation().t.ui.tower.watch}
      onClick={async () => {
        // `isOpen` is passed uncalled, so `watch` can ask after loading whether the dialog is
        // still open. If `watch` returns false, the dialog stays open and the player can try
        // again.
        if (await watch(dismiss.isOpen)) dismiss(true);
      }}
    />
  );
}

interface ReplaysDialogProps<T> {
  title: string;
  /** Shown if there are no replays. */
  empty: string;
  /**
   * `synced` tells an empty list from one that hasn't loaded yet. Replays already in the list are
   * shown below the placeholder while loading.
   */
  list: { readonly synced: boolean; readonly replays: readonly T[] };
  /**
   * The rows come from `list` and not from the resolved value, so the loader has to update that
   * list.
   */
  load(): Promise<unknown>;
  row(replay: T): ReactNode;
  'data-testid': string;
}

export const ReplaysDialog = observer(function ReplaysDialog<T extends { id?: string | null }>({
  title,
  empty,
  list,
  load,
  row,
  ...props
}: ReplaysDialogProps<T>) {
  const loading = useLoad(load);
  return (
    <Dialog>
      <DialogContent {...props}>
        <DialogHeader>
          <DialogTitle>{title}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <ScrollArea>
          {!list.synced && <ContentPlaceholder {...loading} />}
          {list.replays.map((replay, index) => (
            <Fragment key={replay.id}>
              {index > 0 && <Separator />}
              {row(replay)}
            </Fragment>
          ))}
          {list.synced && !list.replays.length && <EmptyState message={empty} />}
        </ScrollArea>
      </DialogContent>
    </Dialog>
  );
});
