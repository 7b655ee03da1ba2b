/*
 * A round icon button with a translated accessible name; the remaining props, such as size and
 * class name, go straight to `AsyncCircleButton`.
 */
import { openFactionCounterDialog } from '@/hero/ui/faction-counter';
import { useTranslation } from '@/i18n-shared';
import { AsyncCircleButton } from '@/kit/circle-button';

interface FactionCounterButtonProps {
  size?: 'default' | 'lg' | 'sm';
  /**
   * Runs instead of opening the dialog, if given.
   */
  onClick?: () => unknown;
  className?: string;
}

/** Opens a dialog that shows which factions have an advantage over others. */
export function FactionCounterButton({
  onClick = openFactionCounterDialog,
  ...props
}: FactionCounterButtonProps) {
  const { t } = useTranslation();
  return (
    <AsyncCircleButton
      packedIcon="faction-1102"
      aria-label={t.ui.hero.faction.counter}
      onClick={onClick}
      {...props}
    />
  );
}
