/*
 * Renders the bar below the gear list, with the quality filter, the capacity button and the sell
 * button. In sell mode a second row appears above it, where the player selects all, sees the gold
 * for the selection and confirms. The parent owns both the selection and the sell mode, and this
 * code reports a wanted change of mode through a callback.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { PrimaryButton } from '@/kit/async-button';
import { Button } from '@/kit/button';
import { QualityFilter } from '@/kit/quality-filter';
import { SelectAllCheckbox } from '@/kit/select-all-checkbox';
import type { SelectionStore } from '@/kit/selection-store';
import type { IdentifiedGear } from '../identified-gear';
import { identifiedGearStore } from '../identified-gear-store';
import { GearCapacityButton } from './gear-capacity';
import { GoldLine, openIdentifiedGearBatchSellDialog } from './sell-dialog';

interface SaleProps {
  /**
   * The same selection has to be given to the gear list, or taps there wouldn't show up in this
   * row.
   */
  selection: SelectionStore<IdentifiedGear>;
  /**
   * Leaves sell mode. Cancel calls it directly, and the sell dialog receives it for its own use.
   */
  onClose: () => void;
}

const SaleRow = observer(function SaleRow({ selection, onClose }: SaleProps) {
  const { t } = useTranslation();
  // Read during render, so the gold line and the confirm button follow each tap. With nothing
  // selected, the gold line is hidden and confirm is disabled.
  const { selected } = selection;
  return (
    <div className="flex flex-wrap items-center gap-3 rounded-lg bg-night/75 p-2" data-testid="gear-sale">
      <SelectAllCheckbox store={selection} />
      {selected.length > 0 && <GoldLine gears={selected} />}
      <div className="ms-auto flex gap-2">
        <Button variant="outline" size="sm" onClick={onClose}>
          {t.ui.word.cancel}
        </Button>
        <Button
          size="sm"
          disabled={!selected.length}
          onClick={() => openIdentifiedGearBatchSellDialog(selection, onClose)}
        >
          {t.ui.word.confirm}
        </Button>
      </div>
    </div>
  );
});

interface GearSellFooterProps {
  selection: SelectionStore<IdentifiedGear>;
  /**
   * Held by the parent, so the button shows a new state once the parent passes it back.
   */
  sellMode: boolean;
  onSellModeChange: (selling: boolean) => void;
}

export const GearSellFooter = observer(function GearSellFooter({
  selection,
  sellMode,
  onSellModeChange,
}: GearSellFooterProps) {
  // The quality filter writes to the shared gear store and not to local state. It therefore also
  // changes the list and, while the selection is kept in sync, the gear that can be selected.
  const { t } = useTranslation();
  return (
    <div className="flex flex-col gap-3 px-3">
      {sellMode && <SaleRow selection={selection} onClose={() => onSellModeChange(false)} />}
      <div className="flex items-center gap-2">
        <QualityFilter
          size="sm"
          selected={identifiedGearStore.qualities}
          onSelect={(qualities) => identifiedGearStore.setQualities(qualities)}
        />
        <GearCapacityButton />
        <PrimaryButton
          size="sm"
          className="ms-auto"
          aria-expanded={sellMode}
          onClick={() => onSellModeChange(!sellMode)}
        >
          {t.ui.word.sell}
        </PrimaryButton>
      </div>
    </div>
  );
});
