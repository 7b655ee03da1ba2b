/*
 * Serves two views on one route: the list of leaderboards, or a single one if the `tab` parameter
 * is valid. Clicking an entry sets no state here but navigates to the same route with `tab` filled
 * in, which the page then parses. The choice is therefore kept in the location, not in a
 * component.
 */
import { ChevronRight } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { pressProps } from '@/kit/press-props';
import { Section, SectionBody, SectionContent } from '@/kit/section';
import { FooterHelpTip, PageContainer, PageContent, PageFooter, PageHeader, usePageLocation } from '@/page';
import { FeatureType, LeaderboardType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { LEADERBOARD_TYPES, parseLeaderboardTab } from '../leaderboard-types';
import { LeaderboardList } from './leaderboard-list';

function LeaderboardTypeEntry({ type, onClick }: { type: LeaderboardType; onClick: () => void }) {
  const { t } = useTranslation();
  return (
    <Section
      data-testid={`leaderboard-type-entry-${type}`}
      className="cursor-pointer"
      {...pressProps(onClick)}
    >
      <SectionBody>
        <SectionContent className="flex items-center justify-between py-3 font-medium">
          {t.enum.leaderboardType[type].name}
          <ChevronRight aria-hidden className="size-4 text-muted-foreground rtl:-scale-x-100" />
        </SectionContent>
      </SectionBody>
    </Section>
  );
}

function ActivityTip() {
  const { leaderboardTips } = useTranslation().t.ui.player;
  // The memo keeps the same array until the text changes, e.g. with the language.
  return <FooterHelpTip texts={useMemo(() => [leaderboardTips], [leaderboardTips])} />;
}

/** Lists the leaderboards, or shows the one in the `tab` parameter. */
export const LeaderboardPage = observer(function LeaderboardPage() {
  const { t } = useTranslation();
  const { queries } = usePageLocation(ROUTES.TABS_LEADERBOARD);
  // Null also results from an unknown tab such as 99, which falls back to the list. The checks
  // below compare with null rather than for a falsy type, because the campaign leaderboard is 0.
  const type = parseLeaderboardTab(queries.getString('tab'));
  // The key on the content remounts it when the type changes, so `LeaderboardList` starts with a
  // new load instead of the loading state of the previous type. The tip in the header is left out
  // for the list and for guilds.
  return (
    <PageContainer>
      <PageHeader
        title={
          type === null ? FeatureGate.getName(t, FeatureType.leaderBoard) : t.enum.leaderboardType[type].name
        }
        end={type !== null && type !== LeaderboardType.guild && <ActivityTip />}
        hasHelpTipEnd
        headerClassName="leaderboard-page-header"
      />
      <PageContent key={type}>
        {type === null ? (
          <div className="flex flex-col gap-2">
            {LEADERBOARD_TYPES.map((listedType) => (
              <LeaderboardTypeEntry
                key={listedType}
                type={listedType}
                onClick={() => void navigateTo(ROUTES.TABS_LEADERBOARD, { tab: listedType })}
              />
            ))}
          </div>
        ) : (
          <LeaderboardList type={type} />
        )}
      </PageContent>
      <PageFooter defaultHref={ROUTES.TAB_HOME} />
    </PageContainer>
  );
});
