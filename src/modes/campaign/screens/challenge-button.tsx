/*
 * Provides the button that starts a campaign battle and the action behind it. By default a tap
 * opens the editor for the attack lineup, which receives the challenge call as its callback. The
 * onboarding guide can make the button bounce and give it a badge.
 */
import { observer } from 'mobx-react-lite';
import { GuidedBadge } from '@/attention/attention-dots';
import { openLineupEditor } from '@/hero-screens/lineup-edit/open-lineup-editor';
import { useTranslation } from '@/i18n-shared';
import { LineupType } from '@/proto-enums';
import { BattleButton } from '@/rules/ui/battle-button';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';
import { CampaignService } from '../campaign-service';

export const challengeCampaign = () => openLineupEditor(LineupType.attack, () => CampaignService.challenge());

interface CampaignChallengeButtonProps {
  disabled?: boolean;
  size?: 'default' | 'sm';
  /**
   * Replaces the default action completely. A caller that only wants to do something first must
   * call challengeCampaign itself.
   */
  onClick?: () => unknown;
}

export const CampaignChallengeButton = observer(function CampaignChallengeButton({
  disabled,
  size,
  onClick = challengeCampaign,
}: CampaignChallengeButtonProps) {
  const { t } = useTranslation();
  const guided = onboardingGuide.guidedCampaignChallengeAttention;
  return (
    <BattleButton
      size={size}
      bounce={guided}
      disabled={disabled}
      data-testid="campaign-challenge"
      onClick={onClick}
    >
      {t.ui.campaign.challenge}
      <GuidedBadge value={guided} />
    </BattleButton>
  );
});
