/*
 * Shows the controls below the season's rewards: a summon for diamonds, the season's points with a
 * tip that explains them, the countdown and the way to the vote page. The components take prices
 * and factors from the config, and the player's progress from the shared store. As observers, they
 * follow the store when a summon changes the score.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Button } from '@/kit/button';
import { HelpTip } from '@/kit/help-tip';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { checkHeroSpace } from '../../summon/screens/summon-button';
import { SummonService } from '../../summon/summon-service';
import { ThemedSummonConfig } from '../themed-summon-config';
import { themedSummonStore } from '../themed-summon-store';
import { SeasonCountdown } from './season-countdown';

/**
 * `checkHeroSpace` comes first, so the dialog doesn't open if there is no room for one more hero.
 * The summon itself runs only when the player confirms.
 */
const DiamondSummonButton = observer(function DiamondSummonButton() {
  const { t } = useTranslation();
  const price = new AssetList(resolve(ThemedSummonConfig).cfg.summonCost);
  const { stages, score } = themedSummonStore;
  // Further points are useless once the last stage is reached. With the six stages of an "SSR"
  // hero, that is at 6 × 60 = 360 points, or 12 diamond summons of 30 points. Without stages, the
  // limit is 0 and the button stays disabled.
  const full = score >= (stages.at(-1)?.score ?? 0);
  return (
    <AsyncButton
      disabled={full || !price.enough}
      onClick={() =>
        checkHeroSpace(1) &&
        openConfirmDialog(SummonService.themedHero, { text: t.ui.summon.diamondSummonTip })
      }
    >
      <AssetCostList assets={price.cost} />
      {t.ui.summon.diamondSummon}
    </AsyncButton>
  );
});

const PointsTip = observer(function PointsTip() {
  const { point } = useTranslation().t.ui.summon;
  const { scoreDiamond, scorePremium, scoreSeer } = resolve(ThemedSummonConfig).cfg;
  const { summonDiamond, summonPremium, summonSeer } = themedSummonStore;
  // Each row is a label, the number of summons and the points for one of them: 4 diamond summons
  // appear as 4 × 30. The labels also serve as React keys, so they have to differ.
  const rows = [
    [point.diamond, summonDiamond, scoreDiamond],
    [point.premium, summonPremium, scorePremium],
    [point.seer, summonSeer, scoreSeer],
  ] as const;
  return (
    <HelpTip>
      <table>
        <tbody>
          {rows.map(([label, count, score]) => (
            <tr key={label}>
              <th scope="row" className="pe-4 text-start font-medium">
                {label}
              </th>
              <td className="text-end tabular-nums">
                <bdi dir="ltr">
                  {count} × {score}
                </bdi>
              </td>
            </tr>
          ))}
        </tbody>
      </table>
    </HelpTip>
  );
});

export const ThemedSummonFooter = observer(function ThemedSummonFooter() {
  const { t } = useTranslation();
  const { heroCfg, score } = themedSummonStore;
  if (!heroCfg) return null;
  return (
    <div className="flex flex-col gap-3 px-3 low:flex-row-reverse low:items-center">
      <div className="flex justify-center">
        <DiamondSummonButton />
      </div>
      <div className="flex flex-wrap items-center gap-2 text-sm low:flex-1">
        <span>
          {t.ui.summon.point.total} <b className="tabular-nums">{score}</b>
        </span>
        <PointsTip />
        <SeasonCountdown />
        <Button
          variant="outline"
          size="sm"
          className="ms-auto"
          onClick={() => void navigateTo(ROUTES.TABS_SUMMON_THEMED_VOTE)}
        >
          {t.ui.summon.vote}
        </Button>
      </div>
    </div>
  );
});
