/*
 * Shows release notes as a bullet list with one item for each line that isn't blank. A single line
 * is rendered as it is, while longer notes go to `FoldedNotes`, which holds the open state and
 * toggles it by click or key.
 */
import { ChevronDown, ChevronUp } from 'lucide-react';
import { type KeyboardEvent, useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';

const PANEL = 'flex gap-2 rounded-lg border border-white/12 bg-black/25 px-3 py-2 text-sm';

const Lines = ({ lines, className }: { lines: readonly string[]; className?: string }) => (
  <ul dir="auto" className={mergeClassNames('min-w-0 flex-1 list-disc ps-4 marker:text-gold', className)}>
    {lines.map((line, index) => (
      <li key={index}>{line}</li>
    ))}
  </ul>
);

function FoldedNotes({ lines }: { lines: readonly string[] }) {
  const { asset } = useTranslation().t.ui.release;
  const [open, setOpen] = useState(false);
  const Chevron = open ? ChevronUp : ChevronDown;
  const toggle = () => setOpen((last) => !last);
  const onKeyDown = (event: KeyboardEvent) => {
    // Other keys must pass through, or Tab could no longer move the focus away.
    if (event.key !== 'Enter' && event.key !== ' ') return;
    // Without this, the space key would also scroll the page.
    event.preventDefault();
    toggle();
  };
  return (
    <div
      role="button"
      tabIndex={0}
      aria-expanded={open}
      aria-label={open ? asset.showLessNotes : asset.showMoreNotes}
      data-testid="release-notes-panel"
      className={PANEL}
      onClick={toggle}
      onKeyDown={onKeyDown}
    >
      <Lines
        lines={open ? lines : lines.slice(0, 1)}
        className={open ? 'max-h-[min(40dvh,20rem)] overflow-y-auto' : ''}
      />
      <Chevron aria-hidden data-testid="release-notes-toggle-icon" className="size-5 shrink-0 text-gold" />
    </div>
  );
}

/** Long notes show only their first line until the player expands them. */
export function ReleaseNotesPanel({ note }: { note: string }) {
  // Blank lines must not count, as the number of lines decides whether the panel folds:
  // 'A\r\n\r\nB' gives two lines and folds, 'A\n' gives one and doesn't.
  const lines = note.split(/\r?\n/).filter((line) => line.trim());
  // The key collapses the panel again when the note changes.
  if (lines.length > 1) return <FoldedNotes key={note} lines={lines} />;
  return (
    <div data-testid="release-notes-panel" className={PANEL}>
      <Lines lines={lines} />
    </div>
  );
}
