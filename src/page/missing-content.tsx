import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import type { FeatureModule } from '@/core/feature-module';
import { logger } from '@/core/logger';
import { LoadingFlame } from './loading-flame';

/** Loads what a screen shows, once when it opens. */
export function useLoad(load: () => Promise<unknown>) {
  const [failed, setFailed] = useState(false);
  const run = () =>
    load().then(
      () => setFailed(false),
      (error: unknown) => {
        logger.warn('The content of a screen did not load', error);
        setFailed(true);
      },
    );
  const runFirst = useEffectEvent(run);
  useEffect(() => void runFirst(), []);
  return { failed, retry: run };
}

interface MissingContentProps {
  failed: boolean;
  retry(): Promise<unknown>;
}

/** In place of what hasn't come yet. After a failure the player can ask again. */
export const MissingContent = ({ failed, retry }: MissingContentProps) => {
  const { t } = useTranslation();
  if (!failed) return <LoadingFlame />;
  return (
    <div className="flex justify-center py-4">
      <AsyncButton variant="outline" data-testid="content-retry" onClick={retry}>
        {t.ui.word.refresh}
      </AsyncButton>
    </div>
  );
};

interface MissingRecordsProps {
  store: Pick<FeatureModule, 'replay' | 'syncData'>;
}

/** The same for what a store has not loaded yet. */
export const MissingRecords = observer(({ store }: MissingRecordsProps) => (
  <MissingContent failed={store.replay.rejected} retry={() => store.syncData()} />
));
