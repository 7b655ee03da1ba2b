/*
 * Returns null until `loading` is true, then centres a spinning icon above the parent's content.
 * The icon shrinks with a small parent and is hidden from screen readers.
 */
import { LoaderCircle } from 'lucide-react';
import { mergeClassNames } from './class-names';

/** Covers its positioned parent with a spinner. */
export function LoadingOverlay({ loading, className }: { loading: boolean; className?: string }) {
  if (!loading) return null;
  return (
    <span
      className={mergeClassNames(
        'absolute inset-0 z-10 flex items-center justify-center text-muted-foreground dark:text-zinc-200',
        className,
      )}
    >
      <LoaderCircle aria-hidden strokeWidth={3} className="size-full max-h-8 max-w-8 animate-spin" />
    </span>
  );
}
