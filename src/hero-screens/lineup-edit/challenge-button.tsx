import { observer } from 'mobx-react-lite';
import type { ComponentProps, ReactNode } from 'react';
import { useTranslation } from '@/i18n-shared';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { BattleButton } from '@/rules/ui/battle-button';
import { challenges } from './begin-fight';

interface ChallengeButtonProps extends ComponentProps<typeof BattleButton> {
  /** Tells it from the others for those who hear the page. */
  opponent: ReactNode;
}

/** One of several challenges. While one is taken up, the others rest. */
export const ChallengeButton = observer(function ChallengeButton({
  opponent,
  disabled,
  ...props
}: ChallengeButtonProps) {
  const { challenge } = useTranslation().t.ui.word;
  return (
    <BattleButton bounce={false} disabled={disabled || challenges.underWay} {...props}>
      {challenge}
      <ScreenReaderText>{opponent}</ScreenReaderText>
    </BattleButton>
  );
});
