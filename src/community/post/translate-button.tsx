/*
 * Renders a round button that asks the visit to translate one text, identified by its type and id.
 * The visit holds all the state: it disables the button while this text is being translated, and
 * it stores the result, which the button doesn't read.
 */
import { Languages } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { AsyncCircleButton } from '@/kit/circle-button';
import type { CommunityTargetType } from '@/proto-enums';
import type { PostVisit } from './post-visit';

interface TranslateButtonProps {
  visit: PostVisit;
  type: CommunityTargetType;
  id: string;
  size?: 'default' | 'sm';
}

/**
 * While the visit is busy with another text, this button stays enabled, but `translate` returns at
 * once, so a click then has no effect.
 */
export const TranslateButton = observer(function TranslateButton({
  visit,
  type,
  id,
  size = 'sm',
}: TranslateButtonProps) {
  const { t } = useTranslation();
  return (
    <AsyncCircleButton
      size={size}
      vectorIcon={Languages}
      aria-label={t.ui.community.translate}
      disabled={visit.isTranslating(type, id)}
      onClick={() => visit.translate(type, id)}
    />
  );
});
