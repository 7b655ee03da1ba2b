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

/** Shows how to unlock a feature. */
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

/** The page of a feature shows this while `FeatureGate.isEnabled` returns false. */
export const renderFeatureLockedPage = (_t: Translator, type: FeatureType, defaultHref?: string) => (
  <FeatureLockedPage type={type} defaultHref={defaultHref} />
);
