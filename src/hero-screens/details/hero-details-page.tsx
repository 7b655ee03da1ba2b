/*
 * Shows an owned hero with equipment, growth actions, skills and attributes. The id in the page
 * location and the sorted roster go into a navigator, which yields the current hero and serves the
 * header and the equipment panel. When the roster no longer contains that hero, the content
 * disappears and an effect leaves the page. That effect waits until the page is active and no
 * dialog is open.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ROOT_NAV_OPTIONS } from '@/core/event-bus';
import { navigateBack, navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { HeroRules } from '@/hero/hero-rules';
import { lineupSorter } from '@/hero/hero-sorters';
import { heroStore } from '@/hero/hero-store';
import { AttrGrid } from '@/hero/ui/attr-grid';
import { HeroEquipmentPanel } from '@/hero/ui/hero-equipment-panel';
import { HeroSwitcherHeader } from '@/hero/ui/hero-switcher';
import { useTranslation } from '@/i18n-shared';
import { dialogManager } from '@/kit/dialog-manager';
import { MeteorBackground } from '@/kit/meteor-shower';
import { AnimateRisingValues } from '@/kit/rising-values';
import { PageContainer, PageContent, PageFooter, PageHeader, usePageLocation } from '@/page';
import { useCanGoBack } from '@/page/page-history-context';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';
import { HeroSkillStrip } from '@/skills/ui/skill-strip';
import { HeroBrowseNavigator } from '../browse-navigator';
import { HeroGrowthActions } from '../growth/growth-actions';
import { HeroResourceBar } from '../growth/hero-resource-bar';

export const HeroDetailsPage = observer(function HeroDetailsPage() {
  const { t } = useTranslation();
  const { queries, active } = usePageLocation(ROUTES.TABS_HERO_DETAILS);
  // The order depends on the heroes' levels, so sort them again at each change.
  const navigator = new HeroBrowseNavigator(heroStore.heroes.toSorted(lineupSorter), queries.getString('id'));
  // Empty if the roster has no hero with this id, for example after the hero was consumed. The
  // rest of the page must cope with that until the effect below has navigated away.
  const hero = navigator.current;
  // If the hero no longer exists, leave the page, but only after all dialogs are closed. One of them might still show
  // what the player got for the hero.
  const dialogsClosed = dialogManager.dialogs.every(({ dismissed }) => dismissed);
  // With an empty dialog list, `every` gives true and the page can leave at once. If a dialog
  // still shows a reward, this stays false. Its dismissal then renders the observer again, the
  // value turns true and the effect runs.
  const shouldLeave = !hero && active && dialogsClosed;
  const canGoBack = useCanGoBack();
  // Navigation is a side effect, so it must not happen during rendering. The dependencies are
  // booleans, so further renders with the same values don't navigate again. Without a page to go
  // back to, the hero tab opens as the fallback.
  useEffect(() => {
    if (shouldLeave) void (canGoBack ? navigateBack() : navigateTo(ROUTES.TAB_HERO, ROOT_NAV_OPTIONS));
  }, [shouldLeave, canGoBack]);

  // The frame is rendered even without a hero, so the header and the footer stay in place until
  // the page changes.
  return (
    <PageContainer>
      <MeteorBackground />
      <PageHeader
        hideTitle
        title={hero && HeroRules.getName(t, hero.cfg.baseId)}
        hasResourceBarEnd
        end={<HeroResourceBar hero={hero} />}
        headerClassName="min-h-0!"
      />
      {hero && (
        <PageContent columnClassName="flex flex-col gap-4">
          <HeroSwitcherHeader
            cfg={hero.cfg}
            navigation={navigator}
            showIcon={false}
            showName
            showNavButtons={false}
          />
          <AnimateRisingValues subject={hero.id}>
            <HeroEquipmentPanel
              hero={hero}
              navigation={navigator}
              guided={onboardingGuide.guidedHeroEquipAllAttention}
            />
            <HeroGrowthActions hero={hero} />
            <HeroSkillStrip heroCfg={hero.cfg} level={hero.level} />
            <AttrGrid hasDarkBackground attrs={hero.attrs} />
          </AnimateRisingValues>
        </PageContent>
      )}
      <PageFooter defaultHref={ROUTES.TAB_HERO} />
    </PageContainer>
  );
});
