/*
 * Shows the name, icon and combat attributes of one NPC in a dialog that offers no actions.
 * Callers use the open function, since the component itself stays private.
 */
import { NpcRules } from '@/hero/npc-rules';
import { useTranslation } from '@/i18n-shared';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { Icon } from '@/kit/icon';
import { openDialog } from '@/kit/open-dialog';
import { ScrollArea } from '@/kit/scroll-area';
import type { NpcCfg } from '../npc-cfg';
import { MobStats } from './mob-stats';

/**
 * Unlike the menu drawer, this shows the attributes without looking for an attack menu, so the
 * choice of a suitable NPC lies with the caller.
 */
function NpcDetailDialog({ npc }: { npc: NpcCfg }) {
  const { t } = useTranslation();
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{NpcRules.getNpcName(t, npc.id)}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <ScrollArea>
          <Icon icon={NpcRules.resolveIcon(npc)} className="mx-auto mb-2 w-28" />
          <MobStats npc={npc} />
        </ScrollArea>
      </DialogContent>
    </Dialog>
  );
}

export const openNpcDetailDialog = (npc: NpcCfg) => openDialog(() => <NpcDetailDialog npc={npc} />);
