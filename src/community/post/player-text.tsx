import { collapseEmptyLines } from '@/core/texts';
import { TranslatedOriginal } from '@/kit/translated-original';
import type { Translation } from './post-visit';

interface PlayerTextProps {
  text?: string | null;
  translation?: Translation;
}

/** Shows what a player has written, without formatting. A translation is shown above the original. */
export const PlayerText = ({ text, translation }: PlayerTextProps) => (
  <div className="flex flex-col gap-1">
    <p dir="auto" className="player-words text-sm whitespace-pre-line">
      {collapseEmptyLines(translation?.content || text || '')}
    </p>
    {translation?.content && (
      <TranslatedOriginal sourceLocale={translation.sourceLocale}>
        {collapseEmptyLines(text || '')}
      </TranslatedOriginal>
    )}
  </div>
);
