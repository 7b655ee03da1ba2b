/*
 * Shows the forge screen: a tab for each gear slot, a grid with the slot's tiers and a header
 * panel for the selected gear. The open tab decides the slot. A click in the grid stores the gear
 * in `chosen`, from which `selected` is derived on each render and passed to both the grid and the
 * panel.
 */
import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import { resolve } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { VIRTUAL_GRID_DEFAULTS, VirtualGrid } from '@/kit/virtual-grid';
import {
  PageContainer,
  PageContent,
  PageFooter,
  PageHeader,
  ScrollableTabs,
  type TabDef,
  renderTabContent,
  useTabs,
} from '@/page';
import { AssetType, GEAR_TYPE_LIST, type GearType } from '@/proto-enums';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { type GearCfg, GearConfig } from '../tables/gear-config';
import { GearForgeEntry, GearForgePanel } from './forge-panel';

const GEAR_TYPE_TABS: readonly TabDef[] = GEAR_TYPE_LIST.map((slot) => ({
  tab: slot,
  render: (t) => t.enum.gearType[slot],
}));
const FORGE_CURRENCIES = [AssetType.gold];
const BAG_TAB = `${ROUTES.TAB_BAG}?tab=unidentified`;

/**
 * The assertion holds because tiers 2 to 17 of a slot have a `nextId`, so tier 2 is found.
 */
const firstForgeable = (slot: GearType) =>
  resolve(GearConfig)
    .cfgByType(slot)
    .find(({ nextId }) => nextId)!;
const keyOf = ({ id }: GearCfg) => id;

export const GearForgePage = observer(function GearForgePage() {
  const { t } = useTranslation();
  const tabsStore = useTabs({ defs: GEAR_TYPE_TABS });
  const slot: GearType = Number(tabsStore.tab);
  const [chosen, setChosen] = useState(() => firstForgeable(slot));
  // After a change of tab, `chosen` still belongs to the old slot, so the first forgeable gear of
  // the new slot takes its place. If nothing else is clicked, going back restores the earlier
  // choice.
  const selected = chosen.type === slot ? chosen : firstForgeable(slot);
  // Comparing with `===` works because `cfgByType` caches its list and returns the same objects
  // each time.
  const renderEntry = useCallback(
    (cfg: GearCfg) => <GearForgeEntry cfg={cfg} selected={cfg === selected} onSelect={setChosen} />,
    [selected],
  );
  return (
    <PageContainer lowScreenSidebar="header">
      <PageHeader
        title={renderTabContent(GEAR_TYPE_TABS, slot, t) ?? t.ui.gear.forgeTitle}
        end={<ResourceBar assets={FORGE_CURRENCIES} />}
        hasResourceBarEnd
        headerClassName="forge-page-header"
        bottom={<GearForgePanel key={selected.id} cfg={selected} />}
      />
      <PageContent>
        <VirtualGrid
          {...VIRTUAL_GRID_DEFAULTS}
          items={resolve(GearConfig).cfgByType(slot)}
          renderItem={renderEntry}
          getItemKey={keyOf}
        />
      </PageContent>
      <PageFooter defaultHref={BAG_TAB} tabs={<ScrollableTabs tabsStore={tabsStore} />} />
    </PageContainer>
  );
});
