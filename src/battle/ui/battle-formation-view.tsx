import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { mergeClassNames } from '@/kit/class-names';
import { battleStore } from '../battle-store';
import { BattleFormation, battleFormationOf, formationRows } from '../formation';
import type { BattleRole } from '../model/battle-role';
import { BattleArtifactRing, EmptyArtifactSlot } from './battle-artifact-ring';
import { BattleRoleCard, EmptyRoleSlot } from './battle-role-card';

type Slot = BattleRole | undefined;

interface FormationRowProps {
  slots: readonly Slot[];
  /** Spreads the slots over the whole width. */
  spread?: boolean;
  children?: ReactNode;
}

const FormationRow = ({ slots, spread, children }: FormationRowProps) => (
  <div
    data-testid="formation-row"
    className={mergeClassNames('battle-row', spread ? 'justify-evenly' : 'justify-center')}
  >
    {slots.map((role, index) => (
      // Each battle needs new cards, even if the ids of the fighters are the same.
      <div key={`${index}-${battleStore.startAt}-${role?.id}`} className="battle-slot">
        {role ? <BattleRoleCard role={role} /> : <EmptyRoleSlot />}
      </div>
    ))}
    {children}
  </div>
);

/** One side of the battlefield. The front row is next to the controls in the middle. */
export const BattleFormationView = observer(function BattleFormationView({ top }: { top: boolean }) {
  const roles = battleStore.roles.filter((role) => role.top === top);
  const artifact = battleStore.artifacts.find((one) => one.top === top);
  const formation = battleFormationOf(roles, battleStore.battleType);
  const { front, back } = formationRows(formation, roles);
  const standard = formation === BattleFormation.standard;

  const rowOf = (positions: readonly number[], isFront: boolean) => {
    const slots = positions.map((pos) => roles.find((role) => role.pos === pos));
    if (!standard && !slots.length) return null;
    return (
      <FormationRow
        key={isFront ? 'front' : 'back'}
        slots={slots}
        spread={formation === BattleFormation.triangle && !isFront}
      >
        {isFront && (
          <div
            data-testid={`battle-artifact-overlay-${top ? 'start' : 'end'}`}
            className={mergeClassNames('battle-artifact', top ? 'start-0 bottom-0' : 'end-0 top-0')}
          >
            {artifact ? <BattleArtifactRing artifact={artifact} /> : <EmptyArtifactSlot />}
          </div>
        )}
      </FormationRow>
    );
  };

  const rows = [rowOf(front, true), rowOf(back, false)];
  // Always use the height of two rows, so that the controls in the middle never move. A very large mob is as high as
  // two rows.
  const hasGiant = roles.some((role) => role.isMob && role.battleScale! >= 1.5);
  if (rows.filter(Boolean).length === 1 && !hasGiant) {
    rows.push(<FormationRow key="spacer" slots={[undefined]} />);
  }
  return (
    <div className="battle-formation" data-side={top ? 'top' : 'bottom'}>
      {top ? rows.toReversed() : rows}
    </div>
  );
});
