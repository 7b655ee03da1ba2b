/*
 * Builds links to the changelog and update pages.
 */
import { ROUTES } from '@/core/routes';
import { ReleaseType } from '@/proto-enums';

const releaseTypeParam = (type: ReleaseType) => (type === ReleaseType.APP ? 'app' : 'asset');

/**
 * Missing or unknown values count as the web bundle: 'app' gives `APP`, while null or 'other'
 * gives `ASSET`.
 */
export const releaseTypeFromParam = (value?: string | null) =>
  value === 'app' ? ReleaseType.APP : ReleaseType.ASSET;

export const changelogHref = (type: ReleaseType) => `${ROUTES.PAGE_CHANGELOG}?type=${releaseTypeParam(type)}`;
export const settingsChangelogHref = (type: ReleaseType) =>
  `${ROUTES.TABS_SETTINGS_CHANGELOG}?type=${releaseTypeParam(type)}`;
export const SETTINGS_UPDATE_HREF = `${ROUTES.TABS_SETTINGS}?tab=update`;
