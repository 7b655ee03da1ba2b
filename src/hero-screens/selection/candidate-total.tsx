/*
 * Shows how many candidates the selection store currently offers. As a MobX observer, the
 * component renders again when that list changes.
 */
import { observer } from 'mobx-react-lite';
import type { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import { useTranslation } from '@/i18n-shared';

export const CandidateTotal = observer(function CandidateTotal({ store }: { store: HeroSelectionStore }) {
  const { t } = useTranslation();
  return (
    <span className="text-sm whitespace-nowrap">
      {t.ui.word.total} <b className="tabular-nums">{store.candidates.length}</b>
    </span>
  );
});
