import { useEffect, useRef, useState, useSyncExternalStore } from 'react';

/** The back button closes the overlay with the highest priority first. */
export const BackButtonPriority = {
  modal: 10,
  /** For panels over a dialog. */
  nested: 11,
  /** Lower than `modal`: the back button closes the dialog first, and its popovers disappear with it. */
  popover: 5,
} as const;

interface Entry {
  id: number;
  close: () => void;
  priority: number;
}

/** The open overlays, which the back button closes before it leaves the page. */
export class BackButtonRegistry {
  private entries: readonly Entry[] = [];
  private readonly listeners = new Set<() => void>();
  private lastId = 0;

  register(priority: number, close: () => void) {
    const id = ++this.lastId;
    this.change([...this.entries, { id, close, priority }]);
    return () => {
      if (this.entries.some((entry) => entry.id === id)) {
        this.change(this.entries.filter((entry) => entry.id !== id));
      }
    };
  }

  /** Closes the newest overlay with the highest priority. Returns false if none is open. */
  tryCloseTop() {
    const top = this.entries.reduce<Entry | undefined>(
      (best, entry) => (best && best.priority > entry.priority ? best : entry),
      undefined,
    );
    top?.close();
    return !!top;
  }

  get hasOpenOverlay() {
    return this.entries.length > 0;
  }

  subscribe(listener: () => void) {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  }

  private change(entries: readonly Entry[]) {
    this.entries = entries;
    for (const listener of this.listeners) listener();
  }
}

export const backButtonRegistry = new BackButtonRegistry();

const subscribe = (listener: () => void) => backButtonRegistry.subscribe(listener);

export const useHasOpenOverlay = () =>
  useSyncExternalStore(subscribe, () => backButtonRegistry.hasOpenOverlay);

interface BackButtonCloseOptions {
  enabled: boolean;
  onClose: () => void;
  priority: number;
}

export function useBackButtonClose({ enabled, onClose, priority }: BackButtonCloseOptions) {
  const latest = useRef(onClose);
  useEffect(() => {
    latest.current = onClose;
  });
  useEffect(
    () => (enabled ? backButtonRegistry.register(priority, () => latest.current()) : undefined),
    [enabled, priority],
  );
}

interface OpenState {
  open?: boolean;
  defaultOpen?: boolean;
  onOpenChange?(open: boolean): void;
}

/** Lets the back button close a menu or popover. Takes and returns the props of its Radix component. */
export function useClosableByBackButton<P extends OpenState>({
  open,
  defaultOpen = false,
  onOpenChange,
  ...props
}: P) {
  const [uncontrolledOpen, setUncontrolledOpen] = useState(defaultOpen);
  const isOpen = open ?? uncontrolledOpen;
  const change = (next: boolean) => {
    setUncontrolledOpen(next);
    onOpenChange?.(next);
  };
  useBackButtonClose({ enabled: isOpen, onClose: () => change(false), priority: BackButtonPriority.popover });
  return { ...props, open: isOpen, onOpenChange: change };
}
