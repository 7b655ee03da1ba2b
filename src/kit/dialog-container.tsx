/*
 * Renders the entries of `dialogManager`, with the topmost dialog last. Each entry gets its own
 * context, error boundary and `Suspense`, so a dialog that fails or is still loading doesn't
 * affect the others or the page.
 */
import { observer } from 'mobx-react-lite';
import { Component, type ReactNode, Suspense, useMemo } from 'react';
import { logger } from '@/core/logger';
import { DialogEntryContext, type DialogPendingEntry, type Dismiss, dialogManager } from './dialog-manager';

export const DialogContainer = observer(function DialogContainer() {
  return (
    <div id="dialog-container">
      {dialogManager.dialogs.map((entry) => (
        <EntryView key={entry.uid} entry={entry} />
      ))}
    </div>
  );
});

const EntryView = observer(function EntryView({ entry }: { entry: DialogPendingEntry }) {
  const { uid: dialogId, dismiss, dismissed } = entry;
  // Without the memo, each render would create a new context value and render the consumers again.
  // `dismissed` is a dependency because `useIsClosing` reads it from here.
  const context = useMemo(() => ({ dialogId, dismiss, dismissed }), [dialogId, dismiss, dismissed]);
  return (
    <DialogEntryContext value={context}>
      <DialogErrorBoundary dismiss={dismiss}>
        <Suspense>
          <EntryBody entry={entry} />
        </Suspense>
      </DialogErrorBoundary>
    </DialogEntryContext>
  );
});

/** Renders the content of a dialog. A separate component, so that `DialogErrorBoundary` catches its errors. */
const EntryBody = observer(function EntryBody({ entry }: { entry: DialogPendingEntry }) {
  return entry.render({ dialogId: entry.uid, dismiss: entry.dismiss });
});

/** Closes a dialog that fails to render. */
class DialogErrorBoundary extends Component<{ dismiss: Dismiss; children: ReactNode }, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  /**
   * `dismiss(null)` resolves the promise of the dialog, so its caller doesn't wait forever. The
   * entry stays in the list for `DIALOG_EXIT_MS`, and meanwhile `render` returns null.
   */
  override componentDidCatch(error: unknown) {
    logger.error('A dialog failed to render', error);
    this.props.dismiss(null);
  }

  override render() {
    return this.state.failed ? null : this.props.children;
  }
}
