/*
 * Contains the two confirmation dialogs of the battle pass, one for buying points and one for
 * starting a new season early. The open functions pass each dialog its `dismiss` callback. Both
 * dialogs observe `battlePassStore`, so their limits follow the current points while they are
 * open. Confirming calls `BattlePassService`, and a dialog closes only if that call reports
 * success.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { resolve } from '@/core/container';
import { ServerClock } from '@/core/server-clock';
import { useTranslation } from '@/i18n-shared';
import { formatNumber } from '@/i18n-shared/numbers';
import { TimeFormat } from '@/i18n-shared/time-format';
import { AsyncButton } from '@/kit/async-button';
import { Badge } from '@/kit/badge';
import { mergeClassNames } from '@/kit/class-names';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { SliderWithInput } from '@/kit/slider-with-input';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { costResourceBar } from '@/rules/ui/confirm-cost-dialog';
import { metClass } from '@/rules/ui/met-class';
import { BattlePassService } from '../battle-pass-service';
import { battlePassStore } from '../battle-pass-store';
import { BattlePassConfig } from '../tables/battle-pass-config';
import { BattlePassLevelConfig } from '../tables/battle-pass-levels';

const BattlePassPointDialog = observer(function BattlePassPointDialog({ dismiss }: { dismiss: Dismiss }) {
  const { t } = useTranslation();
  const { point } = battlePassStore;
  const unit = new AssetList(resolve(BattlePassConfig).cfg.buyCost);
  const payable = unit.satisfiedTimes;
  // Limited by the points missing to the last level and by what the player can pay. With 1,495 of
  // 1,500 points and enough for 20, `max` is 5. It is 0 if the player can't pay for a single
  // point.
  const max = Math.min(resolve(BattlePassLevelConfig).maxPoint - point, payable);
  // Suggests just enough points for the next level. With 803 points that is 7, or 5 if only 5 can
  // be paid. The lower limit of 1 keeps the slider's value valid when `max` is 0. This runs only
  // on the first render, so later changes to the points don't move the player's choice.
  const [count, setCount] = useState(() =>
    Math.max(1, Math.min(BattlePassLevelConfig.pointsToNextLevel(point), max)),
  );
  // Calculated on each render, so the button shows the total for the current count. The button
  // compares `count` with `max` again, because `max` can fall below a count that has already been
  // chosen.
  const price = unit.multiply(count);
  return (
    <Dialog>
      <DialogContent overlayEnd={costResourceBar(unit)}>
        <DialogHeader>
          <DialogTitle>{t.ui.word.confirm}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only">{t.ui.battlePass.point}</DialogDescription>
        <Badge variant="outline" className="mx-auto flex w-fit text-sm">
          {t.ui.battlePass.point}{' '}
          <b dir="ltr" className={metClass(true)}>
            +{formatNumber(t, count)}
          </b>
        </Badge>
        <SliderWithInput
          min={1}
          max={Math.max(1, max)}
          defaultValue={count}
          disabled={max < 1}
          onValueChange={setCount}
          aria-label={t.ui.battlePass.point}
        />
        <DialogFooter>
          <AsyncButton
            variant="bounce"
            disabled={count < 1 || count > max || !price.enough}
            onClick={async () => {
              // On failure the dialog stays open with the chosen count.
              if (await BattlePassService.buy(count)) dismiss();
            }}
          >
            <AssetCostList assets={price.cost} />
            {t.ui.word.confirm}
          </AsyncButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
});

export const openBattlePassPointDialog = () =>
  openDialog(({ dismiss }) => <BattlePassPointDialog dismiss={dismiss} />);

const BattlePassResetDialog = observer(function BattlePassResetDialog({ dismiss }: { dismiss: Dismiss }) {
  const { t } = useTranslation();
  const { resetMinDay, resetMinPoint } = resolve(BattlePassConfig).cfg;
  const { point, seasonalResetAt } = battlePassStore;
  // Counts calendar days in UTC and not spans of 24 hours, so the result changes at midnight UTC.
  // With a minimum of 30 days, a difference of 30 is not enough but 31 is. Both requirements must
  // be met.
  const allowed =
    point >= resetMinPoint && TimeFormat.utcDaysDiff(seasonalResetAt, ServerClock.now) > resetMinDay;
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{t.ui.word.confirm}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only">{t.ui.word.reset}</DialogDescription>
        <ul className="flex list-disc flex-col gap-2 ps-5 text-sm">
          {t.ui.battlePass.resetTips.map((tip, index) => (
            // The second tip contains the requirements. Green means that they are met.
            <li key={tip} className={mergeClassNames(index === 1 && metClass(allowed))}>
              {tip}
            </li>
          ))}
        </ul>
        <DialogFooter>
          <AsyncButton
            variant="bounce"
            disabled={!allowed}
            onClick={async () => {
              // The dialog only closes here. The new state of the pass reaches the screens through
              // the store.
              if (await BattlePassService.reset()) dismiss();
            }}
          >
            {t.ui.word.confirm}
          </AsyncButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
});

export const openBattlePassResetDialog = () =>
  openDialog(({ dismiss }) => <BattlePassResetDialog dismiss={dismiss} />);
