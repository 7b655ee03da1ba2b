/*
 * Offers a challenge through one of two buttons that share the same price and the same rule for
 * being disabled. The number of free challenges left decides both, and as an observer the button
 * follows the store when that number changes.
 */
import { observer } from 'mobx-react-lite';
import { ChallengeButton } from '@/hero-screens/lineup-edit/challenge-button';
import { useTranslation } from '@/i18n-shared';
import { AssetList } from '@/rules/assets/asset-list';
import { BattleButton } from '@/rules/ui/battle-button';
import { sharedArenaSettings } from '../../../shared-arena-settings';
import type { SeasonStore } from '../season-store';

interface SeasonChallengeButtonProps {
  store: SeasonStore;
  /** Read out by screen readers on pages with several opponents. */
  opponent?: string;
  onClick: () => unknown;
  'data-testid'?: string;
}

/** After the free challenges of the day, each challenge costs a ticket. */
export const SeasonChallengeButton = observer(function SeasonChallengeButton({
  store: { freeTimesLeft },
  opponent,
  ...props
}: SeasonChallengeButtonProps) {
  const { t } = useTranslation();
  const price = new AssetList(sharedArenaSettings().challengeCost);
  // While free challenges are left, the cost is empty and a lack of tickets doesn't matter.
  // Afterwards the button needs `price.enough`.
  const buttonProps = {
    className: 'px-3',
    cost: freeTimesLeft ? [] : price.cost,
    disabled: !freeTimesLeft && !price.enough,
    ...props,
  };
  // Compares with undefined, so even an empty name selects `ChallengeButton`.
  return opponent !== undefined ? (
    <ChallengeButton opponent={opponent} {...buttonProps} />
  ) : (
    <BattleButton bounce={false} {...buttonProps}>
      {t.ui.word.challenge}
    </BattleButton>
  );
});
