/*
 * Lists which faction has an advantage over which. Four factions form a circle, from undead over
 * arcane, demon and nature back to undead, while light and shadow counter each other.
 */
import { ConfigList } from '@/core/config-table';
import { FactionType } from '@/proto-enums';
import { type ValueDelta, bonusDelta } from '@/rules/value-delta';

const { undead, arcane, demon, nature, shadow, light } = FactionType;

interface FactionCounter {
  faction: FactionType;
  target: FactionType;
  damage: ValueDelta;
  expertise: ValueDelta;
}

/** Each faction has more damage and expertise against one other faction. */
export class FactionCounterConfig extends ConfigList<FactionCounter> {
  protected createConfigs() {
    const pairs = [
      [undead, arcane],
      [arcane, demon],
      [demon, nature],
      [nature, undead],
      [light, shadow],
      [shadow, light],
    ] as const;
    // The spread copies only references, so all rows share these two delta objects.
    const advantage = { damage: bonusDelta(0.2), expertise: bonusDelta(0.1) };
    return pairs.map(([faction, target]) => ({ faction, target, ...advantage }));
  }
}
