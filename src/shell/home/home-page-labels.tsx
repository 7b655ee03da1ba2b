import { Lock } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { consumeTabSwitch } from '@/page/tab-switch';
import { AttentionDot, GuidedBadge } from '@/attention/attention-dots';
import { useSettled } from '@/page/use-settled';
import { useConfig } from '@/core/local-config';
import { usesIosTransition } from '@/page/page-transition';
import { HOME_BUILDINGS, type HomeBuildingSpot, type Size, homeBuildingPosition } from './buildings';
import { featureDoor } from './feature-door';
import { HomeLights } from './home-lights';
import type { PictureBox } from './use-picture-box';

const HomeBuilding = observer(function HomeBuilding({ spot, box }: { spot: HomeBuildingSpot; box: Size }) {
  const { t } = useTranslation();
  const { name, locked, attention, guideAttention, open } = featureDoor(t, spot.feature, spot.route);
  const { left, top } = homeBuildingPosition(spot, box);
  return (
    <button
      type="button"
      data-testid={`home-building-${spot.id}`}
      aria-disabled={locked}
      className="home-building"
      style={{ left: `${left}%`, top: `${top}%` }}
      onClick={open}
    >
      <span className={mergeClassNames('home-building-label', locked && 'grayscale')}>
        {name}
        {locked && <Lock aria-hidden className="home-building-lock" />}
        <AttentionDot value={attention} />
        <GuidedBadge value={guideAttention} />
      </span>
    </button>
  );
});

/** The names of the buildings, each over its own in the picture behind the page. */
export function HomePageLabels({ box }: { box: PictureBox }) {
  // The picture stands still while pages slide, so the names come when the page has.
  const { animation } = useConfig().config;
  const settled = useSettled();
  const slides = usesIosTransition(animation.page);
  const [late] = useState(() => slides && !consumeTabSwitch());
  return (
    <div
      data-testid="home-page-labels"
      className={mergeClassNames('home-labels', late && 'home-labels-late')}
      style={box}
    >
      {animation.ui && settled && <HomeLights box={box} />}
      {HOME_BUILDINGS.map((spot) => (
        <HomeBuilding key={spot.id} spot={spot} box={box} />
      ))}
    </div>
  );
}
