/*
 * Lists the lineups from the store, one entry for each. The optional hero id from the URL does two
 * things: every entry receives it for its marker, and the first lineup that contains the hero gets
 * the ref that the effect scrolls to.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { ROUTES } from '@/core/routes';
import { lineupStore } from '@/hero/lineup/lineup-store';
import { openFactionCounterDialog } from '@/hero/ui/faction-counter';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { PageContainer, PageContent, PageFooter, PageHeader, usePageLocation } from '@/page';
import { FeatureType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { LineupEntry } from './lineup-entry';

/** Scrolls to the first lineup with the hero from the URL. */
export const LineupPage = observer(function LineupPage() {
  const { t } = useTranslation();
  const { active, queries } = usePageLocation(ROUTES.TABS_LINEUP);
  const heroId = queries.getString('id');
  const { records } = lineupStore;
  // Holds a type, not a lineup. If a hero is in the second and the third record, the second one
  // wins.
  const focused = heroId ? records.find(({ positions }) => positions.includes(heroId))?.type : undefined;
  const entryRef = useRef<HTMLDivElement>(null);
  useEffect(() => {
    // Compares with `undefined` because an enum value can be 0. The effect depends on the type
    // alone, so editing a lineup doesn't scroll again as long as the same entry stays focused.
    if (active && focused !== undefined)
      entryRef.current?.scrollIntoView({ behavior: 'smooth', block: 'center' });
  }, [active, focused]);
  return (
    <PageContainer>
      <PageHeader hideTitle title={FeatureGate.getName(t, FeatureType.lineup)} headerClassName="min-h-0!" />
      <PageContent columnClassName="flex flex-col gap-6">
        {records.map((lineup) => (
          <LineupEntry
            key={lineup.type}
            lineup={lineup}
            focusHeroId={heroId}
            ref={lineup.type === focused ? entryRef : undefined}
          />
        ))}
      </PageContent>
      <PageFooter
        defaultHref={ROUTES.TAB_HOME}
        end={
          <Button variant="outline" size="sm" onClick={openFactionCounterDialog}>
            {t.ui.hero.faction.counter}
          </Button>
        }
      />
    </PageContainer>
  );
});
