/*
 * Shows a text as one wide button that passes it to copyWithNotice, keeping it left to right and
 * breaking long values so they fit.
 */
import { Copy } from 'lucide-react';
import { copyWithNotice } from '@/kit/copy-with-notice';

export const CopyRow = ({ text }: { text: string }) => (
  <button
    type="button"
    onClick={() => copyWithNotice(text)}
    className="flex min-h-11 w-full items-center justify-between gap-2 rounded-md border border-panel-border/60 bg-background/50 px-3 text-start font-mono text-sm"
  >
    <span dir="ltr" className="min-w-0 break-all">
      {text}
    </span>
    <Copy aria-hidden className="size-4 shrink-0" />
  </button>
);
