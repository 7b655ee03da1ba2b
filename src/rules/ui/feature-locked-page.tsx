/*
 * Renders an otherwise empty page for a locked feature, with the feature's name as the title and
 * its unlock conditions as the message.
 */
import { ROUTES } from '@/core/routes';
import { type Translator, useTranslation } from '@/i18n-shared';
import { EmptyPage } from '@/page';
import type { FeatureType } from '@/proto-enums';
import { FeatureGate } from '../features/feature-gate';
import { ConditionList } from './condition-list';

interface FeatureLockedPageProps {
  type: FeatureType;
  defaultHref?: string;
}

function FeatureLockedPage({ type, defaultHref = ROUTES.TAB_HOME }: FeatureLockedPageProps) {
  const { t } = useTranslation();
  return (
    <EmptyPage
      defaultHref={defaultHref}
      title={FeatureGate.getName(t, type)}
      message={
        <ConditionList cond={FeatureGate.featureCond(type)} className="text-center text-base font-medium" />
      }
    />
  );
}

/**
 * The translator argument is ignored, because the page gets its own from the hook. An undefined
 * `defaultHref` still becomes the home tab, since default parameters replace undefined.
 */
export const renderFeatureLockedPage = (_t: Translator, type: FeatureType, defaultHref?: string) => (
  <FeatureLockedPage type={type} defaultHref={defaultHref} />
);
