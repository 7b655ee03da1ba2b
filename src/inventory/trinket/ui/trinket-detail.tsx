/*
 * Shows the details of a trinket with the actions that fit where it is. A worn trinket can be
 * taken off, changed or upgraded, and a stack from the bag can be disassembled, reverted or sold.
 * Each of these follow-ups opens its own dialog or page, or calls `TrinketService`, and a
 * read-only dialog has no footer at all.
 */
import { observer } from 'mobx-react-lite';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import type { Hero } from '@/hero/hero';
import { useTranslation } from '@/i18n-shared';
import { PrimaryButton } from '@/kit/async-button';
import { Button } from '@/kit/button';
import { Dialog, DialogContent, DialogFooter } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { ScrollArea } from '@/kit/scroll-area';
import { AssetType, ShareType } from '@/proto-enums';
import { DialogItemHeader } from '@/rules/ui/item-detail';
import { ShareButton } from '@/social/share/share-button';
import { AssetDetailBody } from '../../ui/asset-detail-dialog';
import { WornActions } from '../../ui/worn-actions';
import type { TrinketCfg } from '../tables/trinket-config';
import { TrinketHelper, type TrinketRecord } from '../trinket-helper';
import { TrinketService } from '../trinket-service';
import type { TrinketData } from './trinket-cell';
import {
  openTrinketDisassembleDialog,
  openTrinketRevertDialog,
  openTrinketSellDialog,
} from './trinket-exchange';
import { openCharacterTrinketSelect, openHeroTrinketSelect } from './trinket-select';

interface WornProps {
  cfg: TrinketCfg;
  /** The hero who wears the trinket. Default: the player's character. */
  hero?: Hero;
  dismiss: Dismiss;
}

/**
 * The upgrade button disappears at the highest level, where `nextId` is 0. Its label depends on
 * `starUpExp`, which is 0 from six stars on: 600105 gets the star label, 600106 the general one
 * for its tiers.
 */
function WornTrinketActions({ cfg, hero, dismiss }: WornProps) {
  const { t } = useTranslation();
  return (
    <>
      <WornActions
        unequip={() => (hero ? TrinketService.unequip(hero) : TrinketService.unequipCharacter())}
        change={() => (hero ? openHeroTrinketSelect(hero) : openCharacterTrinketSelect())}
        dismiss={dismiss}
      />
      {cfg.nextId > 0 && (
        <Button
          variant="outline"
          onClick={() => {
            // Closes this dialog first, so it doesn't stay open over the upgrade page.
            dismiss();
            void navigateTo(ROUTES.TABS_TRINKET_UPGRADE, hero ? { id: hero.id } : { character: '1' });
          }}
        >
          {cfg.starUpExp ? t.ui.trinket.upgrade.star : t.ui.word.upgrade}
        </Button>
      )}
    </>
  );
}

/**
 * An artifact trinket with one star has a disassemble gain, but its count is 0, so the counts are
 * tested rather than the length. With two stars the refund is 1040 - 520 = 520 and the button
 * appears. `revertGain` is empty at tier 0, so its length is enough.
 */
function StackActions({ stack, dismiss }: { stack: TrinketRecord; dismiss: Dismiss }) {
  const { t } = useTranslation();
  const { disassembleGain, revertGain } = stack.cfg;
  // Makes a click handler that replaces this dialog with the given one for the same stack.
  const openNext = (open: (stack: TrinketRecord) => unknown) => () => {
    dismiss();
    open(stack);
  };
  return (
    <>
      {disassembleGain.some(({ count }) => count) && (
        <Button variant="outline" onClick={openNext(openTrinketDisassembleDialog)}>
          {t.ui.trinket.disassemble.label}
        </Button>
      )}
      {revertGain.length > 0 && (
        <Button variant="outline" onClick={openNext(openTrinketRevertDialog)}>
          {t.ui.trinket.revert.label}
        </Button>
      )}
      <PrimaryButton onClick={openNext(openTrinketSellDialog)}>{t.ui.word.sell}</PrimaryButton>
    </>
  );
}

interface TrinketDetailProps {
  data: TrinketData;
  readonly: boolean;
  dismiss: Dismiss;
}

/**
 * With neither a wearer nor an `id`, a dialog that isn't read-only offers just the share button.
 */
const TrinketDetailDialog = observer(function TrinketDetailDialog({
  data,
  readonly,
  dismiss,
}: TrinketDetailProps) {
  const { t } = useTranslation();
  const { cfg, count } = data;
  const hero = 'hero' in data ? data.hero : undefined;
  // A hero or the character counts as wearer. The count is then hidden, as it would describe a
  // stack.
  const worn = !!hero || ('character' in data && !!data.character);
  return (
    <Dialog>
      <DialogContent>
        <DialogItemHeader name={TrinketHelper.getName(t, cfg.id)} quality={cfg.quality} />
        <ScrollArea>
          <AssetDetailBody
            type={AssetType.trinket}
            cfgId={cfg.id}
            count={worn ? undefined : count}
            hideName
          />
        </ScrollArea>
        {!readonly && (
          <DialogFooter>
            <ShareButton variant="icon" target={{ cfgId: cfg.id, type: ShareType.trinket }} />
            {worn && <WornTrinketActions cfg={cfg} hero={hero} dismiss={dismiss} />}
            {'id' in data && <StackActions stack={data} dismiss={dismiss} />}
          </DialogFooter>
        )}
      </DialogContent>
    </Dialog>
  );
});

export const openTrinketActionsDialog = (data: TrinketData, readonly = false) =>
  openDialog(({ dismiss }) => <TrinketDetailDialog data={data} readonly={readonly} dismiss={dismiss} />);

/**
 * Passes on only the config, so wearer and count are lost on purpose and no action can apply.
 */
export const openTrinketCfgDialog = (cfg: TrinketCfg) => openTrinketActionsDialog({ cfg }, true);
