/*
 * Names the guild buffs of five hero classes in Spanish, passing guildBuffNames one
 * comma-separated string per class.
 */
import { guildBuffNames } from '@/i18n-shared/generated-names';

/**
 * Each class has exactly 8 names, and position is their only identity, so keep count and order. Do
 * not copy one class's order to another: block is fourth for warrior but third for ranger, and the
 * priest has speed fourth and haste sixth.
 */
export const guildBuff = guildBuffNames({
  warrior:
    'PV de guerrero, Ataque de guerrero, Tasa crítica de guerrero, Bloqueo de guerrero, Daño de habilidad de guerrero, Velocidad de guerrero, Constitución de guerrero, Mente de guerrero',
  mage: 'PV de mago, Ataque de mago, Tasa crítica de mago, Precisión de mago, Daño de habilidad de mago, Velocidad de mago, Constitución de mago, Mente de mago',
  priest:
    'PV de sacerdote, Ataque de sacerdote, Tasa crítica de sacerdote, Velocidad de sacerdote, Daño de habilidad de sacerdote, Celeridad de sacerdote, Constitución de sacerdote, Mente de sacerdote',
  assassin:
    'PV de asesino, Daño crítico de asesino, Tasa crítica de asesino, Ruptura de armadura de asesino, Daño de habilidad de asesino, Velocidad de asesino, Constitución de asesino, Mente de asesino',
  ranger:
    'PV de explorador, Ataque de explorador, Bloqueo de explorador, Precisión de explorador, Daño de habilidad de explorador, Velocidad de explorador, Constitución de explorador, Mente de explorador',
});
