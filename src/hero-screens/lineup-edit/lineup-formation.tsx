import { type ReactNode } from 'react';
import { BACK_POSITIONS, FRONT_POSITIONS } from '@/hero/lineup/occupant';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import type { LineupPos } from '@/proto-enums';

interface FormationPartProps {
  label?: string;
  positions: readonly LineupPos[];
  /** Number of slots in this part. If `positions` has fewer, they are centered and `align` is ignored. */
  size: number;
  align: string;
  render: (pos: LineupPos) => ReactNode;
}

const FormationPart = ({ label, positions, size, align, render }: FormationPartProps) => (
  <div className="min-w-0">
    {label && <div className="mb-1 truncate text-center text-xs text-muted-foreground">{label}</div>}
    <div className={mergeClassNames('flex gap-1.5', positions.length < size ? 'justify-center' : align)}>
      {positions.map((pos) => (
        <div key={pos} className="max-w-16 min-w-0 flex-1">
          {render(pos)}
        </div>
      ))}
    </div>
  </div>
);

interface LineupFormationProps {
  render: (pos: LineupPos) => ReactNode;
  frontPos?: readonly LineupPos[];
  backPos?: readonly LineupPos[];
  showRowLabels?: boolean;
}

/** Shows the front slots and the back slots next to each other. */
export function LineupFormation({
  render,
  frontPos = FRONT_POSITIONS,
  backPos = BACK_POSITIONS,
  showRowLabels = true,
}: LineupFormationProps) {
  const { t } = useTranslation();
  const { front, back } = t.ui.battle;
  return (
    // The first column has 2 of 6 slots. Subtracting the gap between slots (0.375rem) makes all slots equally wide.
    <div className="grid grid-cols-[calc(100%/3-0.375rem)_1fr] gap-x-3">
      <FormationPart
        label={showRowLabels ? front : undefined}
        positions={frontPos}
        size={FRONT_POSITIONS.length}
        align="justify-start"
        render={render}
      />
      <FormationPart
        label={showRowLabels ? back : undefined}
        positions={backPos}
        size={BACK_POSITIONS.length}
        align="justify-end"
        render={render}
      />
    </div>
  );
}
