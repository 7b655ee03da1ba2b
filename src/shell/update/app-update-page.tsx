import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { PageContainer, PageContent, PageFooter } from '@/page';
import { ReleaseType } from '@/proto-enums';
import { AppUpdatePanel } from './app-update-panel';
import { ReadingHeader } from './reading-header';
import { changelogHref } from './release-links';

/** The update page outside the game, for example before the sign-in. In the game, the same panel is in the settings. */
export const AppUpdatePage = () => (
  <PageContainer>
    <ReadingHeader title={useTranslation().t.ui.release.title} />
    <PageContent>
      <AppUpdatePanel assetChangelogHref={changelogHref(ReleaseType.ASSET)} />
    </PageContent>
    <PageFooter defaultHref={ROUTES.TAB_HOME} />
  </PageContainer>
);
