/*
 * Draws the lineup of a boss as a formation, with a hero icon and a health bar per member.
 * `LineupFormation` asks for the content of a position, and the matching member or a placeholder
 * is returned.
 */
import { LineupFormation } from '@/hero-screens/lineup-edit/lineup-formation';
import { mergeClassNames } from '@/kit/class-names';
import { HeroIconTile } from '@/kit/icon-tiles';
import { ProgressBar } from '@/kit/progress-bar';
import type { TreasureBoss, TreasureBossMember } from '../treasure-boss';

const SLOT = 'aspect-square w-full rounded-md border-2 border-amber-600/50 bg-black/40';

const Slot = ({ member: { cfg, level, healthRatio } }: { member: TreasureBossMember }) => (
  <div data-testid="treasure-slot" className="flex flex-col gap-1">
    <div className={mergeClassNames(SLOT, healthRatio === 0 && 'grayscale')}>
      <HeroIconTile cfg={cfg} label={level} />
    </div>
    <ProgressBar value={healthRatio} className="h-1.5" indicatorClass="bg-green-600!" />
  </div>
);

/**
 * The blank strip is as high as a health bar, so empty and filled slots have the same height.
 */
const EmptySlot = () => (
  <div data-testid="treasure-empty-slot" className="flex flex-col gap-1">
    <div className={SLOT} />
    <div className="h-1.5" />
  </div>
);

export const TreasureBossLineup = ({ boss }: { boss: TreasureBoss }) => (
  <LineupFormation
    showRowLabels={false}
    render={(pos) => {
      // `toTreasureBoss` drops members with an unknown hero, so their positions appear empty too.
      const member = boss.members.find((fighter) => fighter.pos === pos);
      return member ? <Slot member={member} /> : <EmptySlot />;
    }}
  />
);
