import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { CenteredText } from '@/kit/centered-text';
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
import type { ClassType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { AssetGrid } from '@/rules/ui/asset-grid';
import { ConfirmButton, costBar } from '@/rules/ui/confirm-cost-dialog';
import { resolve } from '@/core/container';
import { GuildService } from '../../guild-service';
import { GuildConfig } from '../../tables/guild-config';
import { guildBuffRefund } from '../guild-buff-refund';

interface GuildBuffResetDialogProps {
  classType: ClassType;
  dismiss: Dismiss;
}

const GuildBuffResetDialog = observer(function GuildBuffResetDialog({
  classType,
  dismiss,
}: GuildBuffResetDialogProps) {
  const { guild, word } = useTranslation().t.ui;
  const { gain } = guildBuffRefund(classType);
  const fee = new AssetList(resolve(GuildConfig).cfg.buffResetCost);
  return (
    <Dialog>
      <DialogContent overlayEnd={costBar(fee)} data-testid="guild-buff-reset">
        <DialogHeader>
          <DialogTitle>{word.reset}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <CenteredText>{guild.buff.resetTips}</CenteredText>
        {gain.length > 0 && <AssetGrid compact assets={gain} />}
        <DialogFooter>
          <ConfirmButton
            disabled={!fee.enough || !gain.length}
            onClick={async () => {
              if (await GuildService.buffReset(classType)) dismiss(true);
            }}
          >
            <AssetCostList assets={fee.cost} />
            {word.confirm}
          </ConfirmButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
});

export const openGuildBuffResetDialog = (classType: ClassType) =>
  openDialog(({ dismiss }) => <GuildBuffResetDialog classType={classType} dismiss={dismiss} />);
