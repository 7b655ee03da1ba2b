/*
 * Lets the player choose how many trinkets of a stack to sell, disassemble or revert, and shows
 * what goes and what comes in return. The listed amounts are those for one trinket.
 */
import { AssetList } from '@/rules/assets/asset-list';
import { type Cmd, cmdDelTrinket, cmdGold } from '@/rules/commands';
import { openQuantityDialog } from '@/rules/ui/quantity-dialog';
import type { TrinketRecord } from '../trinket-helper';
import { TrinketService } from '../trinket-service';

/** Offers `gains` in exchange for trinkets. Gains with the count 0 are left out. */
const openExchangeDialog = (
  { cfg, count }: TrinketRecord,
  title: string,
  gains: readonly Cmd[],
  onConfirm: (cfgId: number, count: number) => Promise<boolean>,
  offerUnaffordable = false,
) =>
  openQuantityDialog({
    assets: new AssetList([cmdDelTrinket(cfg.id), ...gains.filter((cmd) => cmd.count !== 0)]),
    title,
    limit: count,
    offerUnaffordable,
    disableWhenInsufficient: true,
    onConfirm: (chosen) => onConfirm(cfg.id, chosen),
  });

export const openTrinketSellDialog = (stack: TrinketRecord) =>
  openExchangeDialog(stack, 'ui.word.sell', [cmdGold(stack.cfg.price)], TrinketService.sell);

export const openTrinketDisassembleDialog = (stack: TrinketRecord) =>
  openExchangeDialog(
    stack,
    'ui.trinket.disassemble.title',
    stack.cfg.disassembleGain,
    TrinketService.disassemble,
  );

/**
 * Reverting can cost things that the player lacks, hence `offerUnaffordable`. For 600108 at tier
 * 2, the list has 400 diamonds and 520 of `TRINKET_BASE_ID` to pay, and four copies of 600106 to
 * receive.
 */
export const openTrinketRevertDialog = (stack: TrinketRecord) =>
  openExchangeDialog(
    stack,
    'ui.trinket.revert.title',
    [...stack.cfg.revertCost, ...stack.cfg.revertGain],
    TrinketService.revert,
    true,
  );
