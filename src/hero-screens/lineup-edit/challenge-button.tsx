import { observer } from 'mobx-react-lite';
import type { ComponentProps, ReactNode } from 'react';
import { useTranslation } from '@/i18n-shared';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { BattleButton } from '@/rules/ui/battle-button';
import { challengeLock } from './begin-fight';

interface ChallengeButtonProps extends ComponentProps<typeof BattleButton> {
  /** Added to the label for screen readers, so that each button has its own name. */
  opponent: ReactNode;
}

/** Disabled while any challenge is starting. */
export const ChallengeButton = observer(function ChallengeButton({
  opponent,
  disabled,
  ...props
}: ChallengeButtonProps) {
  const { challenge } = useTranslation().t.ui.word;
  return (
    <BattleButton bounce={false} disabled={disabled || challengeLock.isBusy} {...props}>
      {challenge}
      <ScreenReaderText>{opponent}</ScreenReaderText>
    </BattleButton>
  );
});
