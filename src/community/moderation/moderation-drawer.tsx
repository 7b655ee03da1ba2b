/*
 * Provides the shared frame of the moderation drawers and the input for the id of an original
 * post. Neither part keeps state: the drawer that uses them owns the values and decides what its
 * buttons do. The content is in the scrolling area and the actions are in the footer below it.
 */
import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n-shared';
import {
  DrawerActions,
  DrawerContent,
  DrawerDescription,
  DrawerFooter,
  DrawerHeader,
  DrawerModal,
  DrawerScroll,
  DrawerTitle,
} from '@/kit/drawer';
import { Input } from '@/kit/input';

interface ModerationDrawerProps {
  title: string;
  children: ReactNode;
  /**
   * Without actions, the whole footer is left out. Several buttons are passed as one fragment.
   */
  actions?: ReactNode;
}

export const ModerationDrawer = ({ title, children, actions }: ModerationDrawerProps) => (
  <DrawerModal>
    <DrawerContent data-testid="moderation-drawer">
      <DrawerHeader>
        <DrawerTitle>{title}</DrawerTitle>
      </DrawerHeader>
      <DrawerDescription className="sr-only" />
      <DrawerScroll className="flex flex-col gap-4 pb-4">{children}</DrawerScroll>
      {actions && (
        <DrawerFooter>
          <DrawerActions>{actions}</DrawerActions>
        </DrawerFooter>
      )}
    </DrawerContent>
  </DrawerModal>
);

interface CanonicalPostInputProps {
  /**
   * A text and not a number, because some ids could be too large for a JavaScript number. It
   * contains exactly what was typed, so callers have to trim it.
   */
  value: string;
  onChange: (value: string) => void;
}

/** An input for the id of the original post if this post is a duplicate. */
export function CanonicalPostInput({ value, onChange }: CanonicalPostInputProps) {
  const { canonicalPostIdPlaceholder } = useTranslation().t.ui.community;
  // `inputMode` just suggests a numeric keyboard on touch devices. It doesn't reject letters or
  // spaces.
  return (
    <Input
      inputMode="numeric"
      aria-label={canonicalPostIdPlaceholder}
      placeholder={canonicalPostIdPlaceholder}
      value={value}
      onChange={({ target }) => onChange(target.value)}
    />
  );
}
