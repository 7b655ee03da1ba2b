/*
 * Opens the confirmation for resetting the buffs of one class, showing the fee and the refund
 * before the request is sent.
 */
import { resolve } from '@/core/container';
import { currentTranslation } from '@/i18n-shared';
import { openDialog } from '@/kit/open-dialog';
import type { ClassType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetGrid } from '@/rules/ui/asset-grid';
import { ConfirmCostDialog } from '@/rules/ui/confirm-cost-dialog';
import { GuildService } from '../../guild-service';
import { GuildConfig } from '../../tables/guild-config';
import { guildBuffRefund } from '../guild-buff-refund';

/** Lets the player reset all buffs of a class. The reset costs diamonds, but refunds the price of the buffs. */
export function openGuildBuffResetDialog(classType: ClassType) {
  // This is a plain function called from a click handler, where hooks are not allowed, so it reads
  // the current translation directly.
  const { guild, word } = currentTranslation.t.ui;
  // Calculated once on opening, so the list doesn't follow later level changes. An empty refund
  // means that there is nothing to reset and disables the confirmation.
  const { gain } = guildBuffRefund(classType);
  openDialog(({ dismiss }) => (
    <ConfirmCostDialog
      title={word.reset}
      costAssets={new AssetList(resolve(GuildConfig).cfg.buffResetCost)}
      disabled={!gain.length}
      onConfirm={() => GuildService.buffReset(classType)}
      dismiss={dismiss}
    >
      <p className="mb-4">{guild.buff.resetTips}</p>
      <AssetGrid compact assets={gain} />
    </ConfirmCostDialog>
  ));
}
