/*
 * Shows what an item yields, lets the player set the number of uses and spends the items. The
 * count is limited by how often the cost can be paid, and an unmet condition disables the button.
 * On a click, `open` first checks the room for heroes and then calls the service, and the dialog
 * closes only after success.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { GuidedBadge } from '@/attention/attention-dots';
import { eventBus } from '@/core/event-bus';
import { heroStore } from '@/hero/hero-store';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { clamp } from '@/kit/clamp';
import { DialogFooter } from '@/kit/dialog';
import { SliderWithInput } from '@/kit/slider-with-input';
import { playerStore } from '@/player/player-store';
import { ErrorCode } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { conditionStore } from '@/rules/condition-store';
import { ConditionList } from '@/rules/ui/condition-list';
import { GainList } from '@/rules/ui/gain-list';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';
import { MAX_OPEN_GAINS } from '../../ui/asset-detail-dialog';
import { ItemHelper } from '../item-helper';
import { ItemService } from '../item-service';
import { type ItemDialogProps, ItemDialogFrame } from './item-dialog-frame';

// Renamed, because the linter considers every function called `use` a React hook.
const { use: consume } = ItemService;

/** Opens chests and turns shards into heroes or trinkets. */
export const ItemUseDialog = observer(function ItemUseDialog({ item, dismiss }: ItemDialogProps) {
  const { t } = useTranslation();
  const { cfg } = item;
  const max = new AssetList(cfg.cost).satisfiedTimes;
  const [chosenCount, setCount] = useState(max);
  // `chosenCount` may be out of date, because the initial state isn't computed again when the
  // stock shrinks. Use `count` everywhere else, so that the slider, the rewards and the request
  // agree.
  const count = clamp(chosenCount, 1, max);
  const usable = !cfg.useCond || conditionStore.satisfy(cfg.useCond);

  async function open() {
    // Each use counts as one hero. With 98 heroes and a capacity of 100, a count of 2 passes,
    // because 100 isn't greater than 100, while 3 is refused without a request. The dialog then
    // stays open, and the player can lower the count.
    if (ItemHelper.grantsHero(cfg.type) && heroStore.heroes.length + count > playerStore.heroCapacity)
      return eventBus.emit('error', ErrorCode.HERO_COUNT_MAX);
    if (await consume(cfg.id, count)) dismiss(true);
  }

  return (
    <ItemDialogFrame item={item}>
      <GainList assets={new AssetList(cfg.gain).multiply(Math.max(1, count))} collapseSize={MAX_OPEN_GAINS} />
      {!usable && <ConditionList cond={cfg.useCond} />}
      <SliderWithInput min={Math.min(1, max)} max={max} value={count} onValueChange={setCount} />
      <DialogFooter>
        <AsyncButton variant="bounce" disabled={count < 1 || !usable} onClick={open}>
          {ItemHelper.useLabel(t, cfg.type)}
          <GuidedBadge value={onboardingGuide.guidedItemUseAttention(cfg.id)} />
        </AsyncButton>
      </DialogFooter>
    </ItemDialogFrame>
  );
});
