/*
 * Renders a button that shows and switches the skip option for one team. It keeps no state of its
 * own: `observer` renders it again when the observable data behind `shouldSkip` changes, and a
 * click passes the opposite of the shown state to `toggle`.
 */
import { Square, SquareCheckBig } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { mergeClassNames } from '@/kit/class-names';
import { type SkipBattleTeam, skipBattleOption } from './skip-battle-option';

interface SkipBattleToggleProps {
  id: string;
  label: string;
  team: SkipBattleTeam;
  className?: string;
}

export const SkipBattleToggle = observer(function SkipBattleToggle({
  id,
  label,
  team,
  className,
}: SkipBattleToggleProps) {
  // Not the same as `enabled`: with an empty team, the button is unchecked even if the option is
  // on, so a click asks for fighters.
  const checked = skipBattleOption.shouldSkip(team);
  const Mark = checked ? SquareCheckBig : Square;
  return (
    <button
      type="button"
      id={id}
      aria-pressed={checked}
      aria-label={label}
      className={mergeClassNames(
        'flex min-h-11 items-center gap-1.5 rounded-md border bg-black/40 px-3 text-sm',
        checked ? 'border-primary text-white text-outline' : 'border-white/25',
        className,
      )}
      onClick={() => void skipBattleOption.toggle(team, !checked)}
    >
      <Mark aria-hidden className="size-4 shrink-0" />
      {label}
    </button>
  );
});
