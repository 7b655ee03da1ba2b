import { MoveRight } from 'lucide-react';
import { Fragment } from 'react';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { ScrollArea } from '@/kit/scroll-area';
import { Separator } from '@/kit/separator';
import { Attribute } from '@/proto-enums';
import { FactionCounterConfig } from '../tables/faction-counters';
import { AttrDeltaRow, AttrListLayout } from './attr-list';
import { FactionLabel } from './hero-labels';

/** Shows which factions have an advantage over others. */
export const FactionCounterView = () =>
  resolve(FactionCounterConfig).cfgs.map(({ faction, target, damage, expertise }) => (
    <Fragment key={faction}>
      <Separator>
        <span className="flex items-center gap-3 text-foreground">
          <FactionLabel faction={faction} />
          <MoveRight aria-hidden className="size-4 rtl:-scale-x-100" />
          <FactionLabel faction={target} />
        </span>
      </Separator>
      <AttrListLayout>
        <AttrDeltaRow attr={Attribute.damage} delta={damage} />
        <AttrDeltaRow attr={Attribute.expertise} delta={expertise} />
      </AttrListLayout>
    </Fragment>
  ));

export function FactionCounterDialog() {
  const { t } = useTranslation();
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{t.ui.hero.faction.counter}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <ScrollArea>
          <FactionCounterView />
        </ScrollArea>
      </DialogContent>
    </Dialog>
  );
}

export function openFactionCounterDialog() {
  openDialog(() => <FactionCounterDialog />);
}
