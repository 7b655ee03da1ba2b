/*
 * Wraps the same changelog for two places, which differ only in the default target of the back
 * button: the separate update page or the one in the settings.
 */
import { ROUTES } from '@/core/routes';
import { PageContainer } from '@/page';
import { ChangelogList } from './changelog-list';
import { SETTINGS_UPDATE_HREF } from './release-links';

export const ChangelogPage = () => (
  <PageContainer>
    <ChangelogList backHref={ROUTES.PAGE_APP_UPDATE} />
  </PageContainer>
);

export const SettingsChangelogPage = () => (
  <PageContainer>
    <ChangelogList backHref={SETTINGS_UPDATE_HREF} />
  </PageContainer>
);
