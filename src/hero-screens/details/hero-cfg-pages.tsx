/*
 * Shows heroes from their configs, without needing an owned hero. Both pages read an id from the
 * page location, turn it into a config and show an empty page if there is none. They share
 * `HeroCfgPage` as their frame and differ in what they put into it: one passes a plain name, the
 * other a switcher header and a portrait between two navigation buttons.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { resolve } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { heroCodexStore } from '@/hero/codex/hero-codex-store';
import { HeroRules } from '@/hero/hero-rules';
import { type HeroCfg, HeroConfigService } from '@/hero/tables/hero-config';
import { HeroPortraitCard } from '@/hero/ui/hero-portrait-card';
import { HeroCfgProfile } from '@/hero/ui/hero-preview';
import { HeroSwitcherHeader, NextHeroButton, PrevHeroButton } from '@/hero/ui/hero-switcher';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { MeteorBackground } from '@/kit/meteor-shower';
import { QualityStyle } from '@/kit/quality-style';
import { PageContainer, PageContent, PageFooter, PageHeader, renderEmptyPage, usePageLocation } from '@/page';
import { HeroBrowseNavigator } from '../browse-navigator';

interface HeroCfgPageProps {
  cfg: HeroCfg;
  title: ReactNode;
  /**
   * The plain details page leaves this out, so `HeroCfgProfile` then receives undefined.
   */
  portrait?: ReactNode;
}

/**
 * The translation hook sits inside the JSX, but it runs at each render without a condition, so the
 * order of hooks stays stable.
 */
const HeroCfgPage = ({ cfg, title, portrait }: HeroCfgPageProps) => (
  <PageContainer>
    <MeteorBackground />
    <PageHeader
      hideTitle
      title={HeroRules.getName(useTranslation().t, cfg.baseId)}
      headerClassName="min-h-0!"
    />
    <PageContent columnClassName="flex flex-col gap-4">
      {title}
      <HeroCfgProfile cfg={cfg} portrait={portrait} />
    </PageContent>
    <PageFooter defaultHref={ROUTES.TAB_HERO} />
  </PageContainer>
);

/** Shows any hero at level 1, even if the player doesn't own it. */
export const HeroCfgDetailsPage = observer(function HeroCfgDetailsPage() {
  const { t } = useTranslation();
  const { queries } = usePageLocation(ROUTES.TABS_HERO_CFG_DETAILS);
  // An id without a config gives no result here instead of a page for a hero that doesn't exist.
  const cfg = resolve(HeroConfigService).tryCfg(queries.getNumber('id'));
  if (!cfg) return renderEmptyPage(t, ROUTES.TAB_HERO);
  // The name belongs to the `baseId`, while the color follows the quality of this particular
  // config.
  const name = (
    <h2 className={mergeClassNames('text-center font-display text-xl', QualityStyle.text(cfg.quality))}>
      {HeroRules.getName(t, cfg.baseId)}
    </h2>
  );
  return <HeroCfgPage cfg={cfg} title={name} />;
});

/** Shows a hero of the codex. The buttons for the previous and the next hero ignore the filters of the codex. */
export const HeroCodexDetailsPage = observer(function HeroCodexDetailsPage() {
  const { t } = useTranslation();
  const { queries } = usePageLocation(ROUTES.TABS_HERO_CODEX_DETAILS);
  // The navigator is built again at each render and keeps no state between renders. The id in the
  // query therefore decides which hero is current, and here it's read as a string, unlike on the
  // page above.
  const navigator = new HeroBrowseNavigator(heroCodexStore.candidates, queries.getString('id'));
  const cfg = navigator.current;
  if (!cfg) return renderEmptyPage(t, ROUTES.TAB_HERO);
  // The header hides its own navigation buttons because they stand beside the portrait instead.
  // The header and both buttons share one navigator, so they agree on the current hero.
  return (
    <HeroCfgPage
      cfg={cfg}
      title={
        <HeroSwitcherHeader
          cfg={cfg}
          navigation={navigator}
          showIcon={false}
          showName
          showNavButtons={false}
        />
      }
      portrait={
        <div className="flex items-center justify-between">
          <PrevHeroButton navigation={navigator} />
          <HeroPortraitCard cfg={cfg} layout="centered" />
          <NextHeroButton navigation={navigator} />
        </div>
      }
    />
  );
});
