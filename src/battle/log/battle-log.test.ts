/*
 * Checks that the log turns energy totals into changes, even if a revival resets the total in
 * between.
 */
import { expect, it } from 'vitest';
import { EffectEnergyResultPb, EffectReviveResultPb } from '@/alias/effect-results';
import { I18N_EN_US } from '@/i18n/en-US';
import { BattleRole } from '../model/battle-role';
import { buildBattleLog } from './battle-log';

it('calculates energy gains after a revival from the new energy', () => {
  const energy = (value: number) => EffectEnergyResultPb.create({ roleId: 1, value });
  const results = [
    energy(80),
    EffectReviveResultPb.create({ roleId: 1, health: 500, energy: 0 }),
    energy(25),
  ];
  const roles = [new BattleRole({ id: 1, cfgId: 110_705, initEnergy: 50 })];
  const entries = buildBattleLog(results, roles, I18N_EN_US as never);
  // 80 - 50 = 30. The revival itself has no value, but it sets the stored energy to 0, so the last
  // result gives 25 - 0 = 25, not 25 - 80 = -55.
  expect(entries.map((entry) => 'value' in entry && entry.value)).toEqual([30, 25]);
});
