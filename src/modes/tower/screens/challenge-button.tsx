/*
 * Shows the button for fighting the next tower floor. A click opens the attack lineup editor and
 * hands it `TowerService.challenge` as a callback, so the click itself sends no challenge. The
 * attempts and attention state come from `towerStore`, so the button takes no floor.
 */
import { observer } from 'mobx-react-lite';
import { AttentionDot, GuidedBadge } from '@/attention/attention-dots';
import { openLineupEditor } from '@/hero-screens/lineup-edit/open-lineup-editor';
import { useTranslation } from '@/i18n-shared';
import { LineupType } from '@/proto-enums';
import { BattleButton } from '@/rules/ui/battle-button';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';
import { TowerService } from '../tower-service';
import { towerStore } from '../tower-store';

export const TowerChallengeButton = observer(function TowerChallengeButton() {
  const { t } = useTranslation();
  // Guidance replaces the ordinary dot, so the two markers don't appear together. Either one makes
  // the button bounce.
  const guided = onboardingGuide.guidedTowerChallengeAttention;
  const { times, attention } = towerStore;
  return (
    <BattleButton
      // Narrower than usual, because the row contains four other elements.
      className="px-2.5 max-[360px]:px-1.5"
      bounce={guided || attention}
      disabled={times <= 0}
      data-testid="tower-challenge"
      onClick={() => openLineupEditor(LineupType.attack, () => TowerService.challenge())}
    >
      {t.ui.word.challenge}
      <AttentionDot value={attention && !guided} />
      <GuidedBadge value={guided} />
    </BattleButton>
  );
});
