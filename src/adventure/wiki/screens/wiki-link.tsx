/*
 * Shows a text as a button that searches the wiki for it. This module and the drawer import each
 * other, which works because `openWikiDrawer` is only called on a click.
 */
import { openWikiDrawer } from './wiki-drawer';

interface WikiLinkProps {
  text: string;
  /** Called before the wiki opens. */
  onNavigate?: () => void;
}

export const WikiLink = ({ text, onNavigate }: WikiLinkProps) => (
  <button
    type="button"
    className="relative underline decoration-dotted underline-offset-4 after:absolute after:-inset-x-1 after:-inset-y-2.5"
    onClick={() => {
      onNavigate?.();
      openWikiDrawer(text);
    }}
  >
    {text}
  </button>
);
