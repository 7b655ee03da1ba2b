import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { battleStore } from '../battle-store';
import { preloadBattleArt } from '../vfx/preload';
import { BattleRoleCard } from './battle-role-card';

/** The cards of a battle between two fighters, for example on the travel page. */
export const DuelCards = observer(function DuelCards() {
  const roles = battleStore.roles.slice(0, 2);
  useEffect(() => preloadBattleArt(roles), [roles]);
  return roles.map((role) => <BattleRoleCard key={role.id} role={role} />);
});
