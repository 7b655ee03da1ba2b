/*
 * Builds the heading of a quest dialog: the speaker is the visible title if there is one,
 * otherwise `name` becomes a title for screen readers only. The aside shows `name` in both cases.
 */
import type { ReactNode } from 'react';
import { DialogAside, DialogDescription, DialogHeader, DialogSubtitle, DialogTitle } from '@/kit/dialog';

interface QuestDialogTitleProps {
  name: ReactNode;
  /** The name of the NPC that speaks. Narration has none. */
  speaker?: ReactNode;
}

export const QuestDialogTitle = ({ name, speaker }: QuestDialogTitleProps) => (
  <>
    {speaker ? (
      <DialogHeader>
        <DialogTitle>{speaker}</DialogTitle>
      </DialogHeader>
    ) : (
      <DialogTitle chrome={false} className="block h-8">
        <span className="sr-only">{name}</span>
      </DialogTitle>
    )}
    <DialogAside>
      <DialogSubtitle>{name}</DialogSubtitle>
    </DialogAside>
    <DialogDescription className="sr-only" />
  </>
);
