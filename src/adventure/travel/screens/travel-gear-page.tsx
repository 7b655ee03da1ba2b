/*
 * Renders the list of identified gear as a travel sub-page with the selling controls in the
 * footer. `useGearSale` supplies one selection and one mode flag for both parts, so they agree on
 * what is selected.
 */
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { GearSellFooter } from '@/inventory/identified-gear/ui/gear-sell-footer';
import { IdentifiedGearList } from '@/inventory/identified-gear/ui/identified-gear-list';
import { useGearSale } from '@/inventory/identified-gear/use-gear-sale';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/page';

export function TravelIdentifiedGearPage() {
  const { travel } = useTranslation().t.ui;
  const { selection, selling, setSelling } = useGearSale();
  // The footer gets the selection at all times, the list only in sell mode.
  return (
    <PageContainer>
      <PageHeader title={travel.viewIdentifiedGear} headerClassName="bag-page-header" />
      <PageContent>
        <IdentifiedGearList selection={selling ? selection : undefined} />
      </PageContent>
      <PageFooter defaultHref={ROUTES.TABS_TRAVEL}>
        <GearSellFooter selection={selection} sellMode={selling} onSellModeChange={setSelling} />
      </PageFooter>
    </PageContainer>
  );
}
