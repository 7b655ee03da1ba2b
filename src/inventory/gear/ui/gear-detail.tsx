/*
 * Shows the details of gear in dialogs and offers the actions that fit the place where the gear
 * is. `openGearDetail` takes a stack, worn gear or a bare configuration, and its dialog tells them
 * apart by their properties. A stack can be sold or identified, worn gear can be taken off or
 * changed, and a bare configuration has no buttons. `openGearCfgDialog` needs only an id and shows
 * the same summary without actions. The actions lead to GearService or to further dialogs.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import type { Hero } from '@/hero/hero';
import { AttrDeltaList } from '@/hero/ui/attr-list';
import { useTranslation } from '@/i18n-shared';
import { PrimaryButton } from '@/kit/async-button';
import { Button } from '@/kit/button';
import { Dialog, DialogContent, DialogFooter } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { QualityStyle } from '@/kit/quality-style';
import { ScrollArea } from '@/kit/scroll-area';
import { AssetType } from '@/proto-enums';
import { type DetailOptions } from '@/rules/assets/asset-detail';
import { AssetList } from '@/rules/assets/asset-list';
import { cmdDelGear, cmdGold } from '@/rules/commands';
import { DeltaCount, DialogItemHeader, IconTitleBlock } from '@/rules/ui/item-detail';
import { openQuantityDialog } from '@/rules/ui/quantity-dialog';
import { HeldCount } from '@/rules/ui/resource-bar';
import { openIdentifyDialog } from '../../identified-gear/ui/identify-dialog';
import { WornActions } from '../../ui/worn-actions';
import { GearHelper, type GearRecord } from '../gear-helper';
import { GearService } from '../gear-service';
import { type GearCfg, GearConfig } from '../tables/gear-config';
import { GearAssetIcon } from './gear-cell';
import { GearSetBonusBlock } from './gear-set-block';
import { openGearSlotSelect } from './gear-slot-select';

interface GearSummaryProps {
  cfg: GearCfg;
  count?: number;
  deltaCount?: number;
  hideName?: boolean;
}

/**
 * `deltaCount` is compared with undefined, so a change of 0 is passed on too. The dialogs below
 * set `hideName`, because their header already has the name.
 */
export function GearSummary({ cfg, count, deltaCount, hideName }: GearSummaryProps) {
  const { t } = useTranslation();
  return (
    <IconTitleBlock
      icon={<GearAssetIcon cfg={cfg} count={count} />}
      title={GearHelper.getName(t, cfg.id)}
      titleClassName={QualityStyle.text(cfg.quality)}
      hideName={hideName}
      meta={deltaCount !== undefined && <DeltaCount count={deltaCount} />}
    >
      <AttrDeltaList deltas={cfg.attrs} columns="responsive" />
    </IconTitleBlock>
  );
}

/** A stack in the bag, gear that a hero wears, or only a configuration. */
type GearData = GearRecord | { cfg: GearCfg; count?: number; hero?: Hero };

/**
 * The asset list describes the sale of one piece: the gear is removed and its price is added in
 * gold. The size of the stack is the limit for the quantity, and the chosen number goes to `sell`.
 */
export const openGearSellDialog = ({ cfg, count }: GearRecord) =>
  openQuantityDialog({
    assets: new AssetList([cmdDelGear(cfg.id), cmdGold(cfg.price)]),
    title: 'ui.word.sell',
    limit: count,
    onConfirm: (chosen) => GearService.sell(cfg.id, chosen),
  });

function StackActions({ stack, dismiss }: { stack: GearRecord; dismiss: Dismiss }) {
  const { t } = useTranslation();
  // Returns a click handler that closes this dialog before it opens the next one for the same
  // stack, so that the two don't lie on top of each other.
  const openNext = (open: (stack: GearRecord) => unknown) => () => {
    dismiss();
    open(stack);
  };
  return (
    <>
      <PrimaryButton onClick={openNext(openGearSellDialog)}>{t.ui.word.sell}</PrimaryButton>
      <Button onClick={openNext(openIdentifyDialog)}>{t.ui.gear.identify}</Button>
    </>
  );
}

interface GearDetailProps {
  data: GearData;
  readonly: boolean;
  dismiss: Dismiss;
}

/**
 * `readonly` removes the whole footer. The footer is also left out if there is neither a hero nor
 * a stack, so that no empty bar appears.
 */
const GearDetailDialog = observer(function GearDetailDialog({ data, readonly, dismiss }: GearDetailProps) {
  const { t } = useTranslation();
  const { cfg, count } = data;
  // For worn gear the count is hidden, and the set block gets all gear of the hero. Other gear is
  // passed as the only piece, so its set shows 1 of 2, 1 of 3 and 1 of 4.
  const hero = 'hero' in data ? data.hero : undefined;
  // Of the three kinds of data, only a stack has an `id`. Worn gear and bare configurations
  // therefore get no buttons for selling or identifying.
  const stack = 'id' in data ? data : undefined;
  return (
    <Dialog>
      <DialogContent>
        <DialogItemHeader name={GearHelper.getName(t, cfg.id)} quality={cfg.quality} />
        <ScrollArea>
          <GearSummary cfg={cfg} count={hero ? undefined : count} hideName />
          <GearSetBonusBlock cfgId={cfg.id} gearCfgIds={hero ? hero.getGears() : [cfg.id]} />
        </ScrollArea>
        {!readonly && (hero || stack) && (
          <DialogFooter>
            {hero && (
              <WornActions
                unequip={() => GearService.unequip(hero, cfg.id)}
                change={() => openGearSlotSelect(hero, cfg.type)}
                dismiss={dismiss}
              />
            )}
            {stack && <StackActions stack={stack} dismiss={dismiss} />}
          </DialogFooter>
        )}
      </DialogContent>
    </Dialog>
  );
});

/**
 * The data is fixed when the dialog opens. Set `readonly` where the player should only look at the
 * gear.
 */
export const openGearDetail = (data: GearData, readonly = false) =>
  openDialog(({ dismiss }) => <GearDetailDialog data={data} readonly={readonly} dismiss={dismiss} />);

/**
 * The set block gets no worn gear here, so it shows all pieces in grey and all bonuses as not
 * reached.
 */
function GearCfgDialog({ cfg, deltaCount }: { cfg: GearCfg; deltaCount?: number }) {
  const { t } = useTranslation();
  return (
    <Dialog>
      <DialogContent overlayEnd={<HeldCount asset={{ type: AssetType.gear, cfgId: cfg.id }} />}>
        <DialogItemHeader name={GearHelper.getName(t, cfg.id)} quality={cfg.quality} />
        <ScrollArea>
          <GearSummary cfg={cfg} deltaCount={deltaCount} hideName />
          <GearSetBonusBlock cfgId={cfg.id} />
        </ScrollArea>
      </DialogContent>
    </Dialog>
  );
}

/** Shows gear that the player might not own, such as a reward. */
export const openGearCfgDialog = (cfgId: number, { deltaCount }: Partial<DetailOptions> = {}) =>
  openDialog(() => <GearCfgDialog cfg={resolve(GearConfig).cfg(cfgId)} deltaCount={deltaCount} />);
