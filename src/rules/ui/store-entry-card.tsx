/*
 * Renders one shop offer as a card with its assets, the remaining count and a button. On each
 * render the props are turned into flags such as `soldOut`, `free` and `discounted`, which pick
 * the badges, the greying, the button label and whether the button can be clicked. A click runs
 * `buy`, which either calls `onBuy` for one unit or hands `onBuy` to the quantity dialog. The card
 * holds no state of its own: it is a MobX observer, so it renders again when observable data that
 * it has read changes.
 */
import { observer } from 'mobx-react-lite';
import { AttentionDot } from '@/attention/attention-dots';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { mergeClassNames } from '@/kit/class-names';
import { CountdownChip } from '@/kit/countdown-chip';
import { HelpTip } from '@/kit/help-tip';
import { Section, SectionBody, SectionContent, SectionFooter, type SectionProps } from '@/kit/section';
import { CondType } from '@/proto-enums';
import type { AssetList } from '../assets/asset-list';
import { conditionStore } from '../condition-store';
import type { Cond } from '../conditions/cond';
import { formatDiscount } from '../discount-text';
import { AssetCellList } from './asset-cell';
import { DiscountedCost } from './asset-cost';
import { ConditionList } from './condition-list';
import { metClass } from './met-class';
import { openBuyQuantityDialog } from './quantity-dialog';

interface StoreEntryCardProps extends Omit<SectionProps, 'children'> {
  assets: AssetList;
  /** The condition for buying the offer. */
  cond?: Cond | null;
  /** How many the player has bought. */
  count?: number;
  /** How many the player can buy. Negative if there is no limit. */
  limit?: number;
  /** Buys one unit without asking for the quantity. */
  directBuy?: boolean;
  /** Remaining part of the original price: 0.8 means 20 % off. The costs in `assets` already include the discount. */
  discount?: number;
  onBuy: (count: number) => unknown;
  /** When the player can buy a sold-out offer again, in epoch ms. */
  resetAt?: number;
}

/**
 * The defaults switch features off: `limit` -1 means unlimited, `discount` 0 shows no badge and
 * `resetAt` 0 shows no countdown. `className` is taken out of `props` so that it is merged with
 * the height classes instead of replacing them.
 */
export const StoreEntryCard = observer(function StoreEntryCard({
  assets,
  cond,
  count = 0,
  limit = -1,
  directBuy = false,
  discount = 0,
  onBuy,
  resetAt = 0,
  className,
  ...props
}: StoreEntryCardProps) {
  const { t } = useTranslation();
  const satisfied = conditionStore.satisfy(cond);
  // With a limit of 3, a count of 2 is still on sale and 3 is sold out. A limit of 0 is sold out
  // from the start, and a negative one never is.
  const soldOut = limit >= 0 && count >= limit;
  // A missing asset only disables the button, while the other two reasons also grey out the
  // pictures.
  const disabled = soldOut || !satisfied || !assets.enough;
  // An empty cost list makes the offer a free claim, which skips the quantity dialog and can show
  // the attention dot.
  const free = !assets.cost.length;
  // Both bounds are exclusive, so 0 (no value given) and 1 (full price) show no badge, while 0.8
  // does.
  const discounted = discount > 0 && discount < 1;
  const conditioned = cond != null && cond.type !== CondType.always;

  function buy() {
    // Returning the result lets a promise from `onBuy` reach the button that called this.
    if (free || directBuy) return onBuy(1);
    // The last argument is the highest quantity: a limit of 5 with 2 bought leaves 3, and
    // undefined stands for no limit. It can't be 0 here, because a sold-out offer has its button
    // disabled.
    openBuyQuantityDialog(assets, onBuy, limit < 0 ? undefined : limit - count);
  }

  let action = <DiscountedCost assets={assets.cost} discount={discount} />;
  // Sold out is checked before free, so that a free offer that has been used up shows its
  // countdown or the sold-out text instead of inviting another claim.
  if (soldOut)
    action = resetAt ? (
      <CountdownChip plain endAt={resetAt} expiredContent={t.ui.store.soldOut} />
    ) : (
      <>{t.ui.store.soldOut}</>
    );
  else if (free) action = <>{t.ui.word.claim}</>;

  return (
    <Section className={mergeClassNames('h-full *:h-full', className)} {...props}>
      <SectionBody className="h-full">
        {(discounted || conditioned) && (
          // The badges grow upwards, so that a second line doesn't cover the image below.
          <div className="absolute inset-x-0.5 top-2.5 z-10 flex -translate-y-full items-end justify-between">
            {discounted ? (
              <span className="rounded-md border border-red-300/60 bg-red-600 px-1 text-xs font-bold text-white text-outline">
                {formatDiscount(t, discount)}
              </span>
            ) : (
              <span />
            )}
            {conditioned && (
              <HelpTip>
                <ConditionList cond={cond} />
              </HelpTip>
            )}
          </div>
        )}
        <SectionContent className="flex flex-col items-center justify-center gap-1 px-2 pt-5">
          <div className="relative">
            <AssetCellList
              assets={assets.gain}
              name={false}
              iconClass="w-14 transition-[scale] hover:scale-105 md:w-16"
              className={mergeClassNames(
                'flex flex-wrap justify-center gap-1',
                soldOut ? 'opacity-40 grayscale' : !satisfied && 'opacity-70 grayscale',
              )}
            />
            {soldOut && (
              <span className="pointer-events-none absolute top-1/2 left-1/2 -translate-1/2 -rotate-12 rounded-sm border-2 border-red-400 bg-black/60 px-1 text-sm font-bold whitespace-nowrap text-red-300">
                {t.ui.store.soldOut}
              </span>
            )}
          </div>
          {limit >= 0 && (
            <span className="text-xs">
              {t.ui.store.limit}{' '}
              <span className={metClass(!soldOut)}>{t.tpl.fraction(limit - count, limit)}</span>
            </span>
          )}
        </SectionContent>
        <SectionFooter measure={false} className="inset-x-0 -bottom-4 justify-center">
          <AsyncButton
            variant="outline"
            size="xs"
            className="min-w-24 px-1.5"
            disabled={disabled}
            onClick={buy}
          >
            {action}
            <AttentionDot value={free && !disabled} />
          </AsyncButton>
        </SectionFooter>
      </SectionBody>
    </Section>
  );
});
