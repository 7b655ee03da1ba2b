/*
 * Turns the configured difficulties into one section each, with the unlock condition, the
 * approximate rewards and a button that starts a run. The button only hands the difficulty to
 * `ExpeditionService.start`. `ExpeditionPage` renders this list while `expeditionStore.difficulty`
 * is null, so the list gives way to the stages as soon as the store has a difficulty.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { SectionEntry } from '@/kit/section-entry';
import { AssetList } from '@/rules/assets/asset-list';
import { conditionStore } from '@/rules/condition-store';
import { AssetCellList } from '@/rules/ui/asset-cell';
import { BattleButton } from '@/rules/ui/battle-button';
import { ConditionList } from '@/rules/ui/condition-list';
import { difficultyLabel } from '../difficulty-label';
import { ExpeditionService } from '../expedition-service';
import { ExpeditionConfig } from '../tables/expedition-config';

export const ExpeditionDifficultySelect = observer(function ExpeditionDifficultySelect() {
  const { t } = useTranslation();
  // An unmet condition disables just the button. The section stays visible, so a player below
  // level 100 can still see what the hard difficulty requires and yields.
  return resolve(ExpeditionConfig).cfg.entries.map(({ difficulty, cond, gain }) => (
    <SectionEntry
      key={difficulty}
      data-testid={`expedition-select-${difficulty}`}
      title={difficultyLabel(t, difficulty)}
      subtitle={<ConditionList cond={cond} />}
      className="mb-6"
      footer={
        <BattleButton
          disabled={!conditionStore.satisfy(cond)}
          onClick={() => ExpeditionService.start(difficulty)}
        >
          {t.ui.word.challenge}
          <ScreenReaderText>{t.enum.difficulty[difficulty]}</ScreenReaderText>
        </BattleButton>
      }
    >
      <AssetCellList assets={new AssetList(gain).gain} className="grid grid-cols-5" />
    </SectionEntry>
  ));
});
