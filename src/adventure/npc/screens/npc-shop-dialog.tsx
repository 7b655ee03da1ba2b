/*
 * Shows the products of one buy menu of an NPC and sends purchases to the server. A product is
 * identified by its position in the menu, so the cards must keep the order of the configuration.
 * The currencies in use appear beside the dialog.
 */
import { NpcRules } from '@/hero/npc-rules';
import { useTranslation } from '@/i18n-shared';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { AssetList } from '@/rules/assets/asset-list';
import { ResourceBar, dedupeAssets } from '@/rules/ui/resource-bar';
import { StoreEntryCard } from '@/rules/ui/store-entry-card';
import { MenuHelper } from '../../map/menu-helper';
import { MenuService } from '../../map/menu-service';
import type { NpcCfg } from '../npc-cfg';

interface NpcShopDialogProps {
  npc: NpcCfg;
  menuId: number;
}

function NpcShopDialog({ npc, menuId }: NpcShopDialogProps) {
  const { t } = useTranslation();
  // An unknown menu id or a menu without products gives an empty grid instead of an error.
  const { products = [] } = MenuHelper.findMenu(npc.menus, menuId) ?? {};
  // Collects the costs of all products and keeps each currency once. Two horses that both cost
  // gold lead to a single gold entry, and without costs the bar is left out.
  const currencies = dedupeAssets(new AssetList(products.flatMap(({ cost }) => cost)).cost);
  return (
    <Dialog>
      <DialogContent overlayEnd={currencies.length > 0 && <ResourceBar assets={currencies} />}>
        <DialogHeader>
          <DialogTitle>{NpcRules.getNpcName(t, npc.id)}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <div className="grid grid-cols-3 gap-x-3 gap-y-7 pb-3">
          {products.map(({ gain, cost }, index) => (
            <StoreEntryCard
              key={index}
              directBuy
              assets={new AssetList([...gain, ...cost])}
              onBuy={() => MenuService.menuBuy(npc.npcId, menuId, index)}
            />
          ))}
        </div>
      </DialogContent>
    </Dialog>
  );
}

export const openNpcShopDialog = (npc: NpcCfg, menuId: number) =>
  openDialog(() => <NpcShopDialog npc={npc} menuId={menuId} />);
