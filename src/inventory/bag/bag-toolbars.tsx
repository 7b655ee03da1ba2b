import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { navigateTo } from '@/core/navigation';
import { ROUTES, type RoutePath } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { QualityFilter } from '@/kit/quality-filter';
import { gearStore } from '../gear/gear-store';
import { itemStore } from '../item/item-store';
import type { StackStore } from '../stack-store';
import { trinketStore } from '../trinket/trinket-store';

type FilteredStore = Pick<StackStore<never>, 'qualities' | 'setQualities'>;

const Toolbar = observer(({ store, children }: { store: FilteredStore; children?: ReactNode }) => (
  <div className="flex items-center justify-between gap-2 px-3 *:only:mx-auto">
    <QualityFilter
      size="sm"
      selected={store.qualities}
      onSelect={(qualities) => store.setQualities(qualities)}
    />
    {children}
  </div>
));

const LinkButton = ({ route, children }: { route: RoutePath; children: ReactNode }) => (
  <Button size="sm" onClick={() => void navigateTo(route)}>
    {children}
  </Button>
);

export function GearListToolbar() {
  const { t } = useTranslation();
  return (
    <Toolbar store={gearStore}>
      <LinkButton route={ROUTES.TABS_FORGE}>{t.ui.gear.forge}</LinkButton>
    </Toolbar>
  );
}

export const ItemListToolbar = () => <Toolbar store={itemStore} />;

export function TrinketListToolbar() {
  const { t } = useTranslation();
  return (
    <Toolbar store={trinketStore}>
      <LinkButton route={ROUTES.TABS_TRINKET_CODEX}>{t.ui.trinket.codex.label}</LinkButton>
    </Toolbar>
  );
}
