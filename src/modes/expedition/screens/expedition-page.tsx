/*
 * Shows the expedition in one of three states: locked, choosing a difficulty, or running. The
 * state follows from the feature gate and from `expeditionStore.difficulty`, where null means that
 * no run is active. `Run` fills the content with either the difficulties or the stages, and the
 * footer controls appear only during a run.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { FooterHelpTip, PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import { FeatureType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { expeditionStore } from '../expedition-store';
import { ExpeditionStageConfig } from '../tables/expedition-stages';
import { ExpeditionDifficultySelect } from './difficulty-select';
import { ExpeditionFooter } from './expedition-footer';
import { ExpeditionStageEntry } from './stage-entry';

/**
 * Created once outside the component so that every render passes the same array.
 */
const STORES = [expeditionStore];

const Run = observer(function Run() {
  const { difficulty } = expeditionStore;
  // This check has to come first, since `ofDifficulty` doesn't accept null.
  if (difficulty === null) return <ExpeditionDifficultySelect />;
  return resolve(ExpeditionStageConfig)
    .ofDifficulty(difficulty)
    .map((stage) => <ExpeditionStageEntry key={stage.id} stage={stage} />);
});

/** A run of fifteen stages. Heroes don't recover between the fights. */
export const ExpeditionPage = observer(function ExpeditionPage() {
  const { t } = useTranslation();
  // The translation hook is called before this early return because React requires the same hooks
  // in every render.
  if (!FeatureGate.isEnabled(FeatureType.expedition))
    return renderFeatureLockedPage(t, FeatureType.expedition);
  const { difficulty } = expeditionStore;
  // TypeScript narrows `difficulty` through this constant, so `!choosing` is enough to pass it to
  // the footer without an assertion.
  const choosing = difficulty === null;
  return (
    <PageContainer lowScreenSidebar={choosing ? undefined : 'both'} stores={STORES}>
      <PageHeader
        title={FeatureGate.getName(t, FeatureType.expedition)}
        end={<FooterHelpTip texts={t.ui.expedition.helpTips} />}
        hasHelpTipEnd
        headerClassName="expedition-page-header"
      />
      <PageContent
        columnClassName={mergeClassNames('flex flex-col gap-2', choosing && 'low:grid low:grid-cols-2')}
      >
        <Run />
      </PageContent>
      <PageFooter defaultHref={ROUTES.TAB_HOME}>
        {!choosing && <ExpeditionFooter difficulty={difficulty} />}
      </PageFooter>
    </PageContainer>
  );
});
