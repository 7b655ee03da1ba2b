import { Lock } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { type CSSProperties, useState } from 'react';
import { AttentionDot, GuidedBadge } from '@/attention/attention-dots';
import { useConfig } from '@/core/local-config';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { usesIosTransition } from '@/page/page-transition';
import { consumeTabSwitch } from '@/page/tab-switch';
import { useWasIdle } from '@/page/use-was-idle';
import {
  HOME_BUILDINGS,
  type Box,
  type HomeBuildingSpot,
  homeBuildingPosition,
  scaleToFill,
} from './buildings';
import { featureButtonProps } from './feature-button-props';
import { HomeLights } from './home-lights';

/**
 * Returns the area of a building in the background image, relative to the sign with the building's name. Players can
 * tap the building or the sign.
 */
function buildingAreaStyle({ px, py, buildingArea: [left, top, right, bottom] }: HomeBuildingSpot, box: Box) {
  const scale = scaleToFill(box);
  return {
    left: `calc(50% + ${(left - px) * scale}px)`,
    top: `calc(50% + ${(top - py) * scale}px)`,
    width: (right - left) * scale,
    height: (bottom - top) * scale,
  };
}

const HomeBuilding = observer(function HomeBuilding({ spot, box }: { spot: HomeBuildingSpot; box: Box }) {
  const { t } = useTranslation();
  const { name, locked, attention, guideAttention, open } = featureButtonProps(t, spot.feature, spot.route);
  const { left, top } = homeBuildingPosition(spot, box);
  return (
    <button
      type="button"
      data-testid={`home-building-${spot.id}`}
      aria-disabled={locked}
      className="home-building"
      style={{ '--x': `${left}%`, top: `${top}%` } as CSSProperties}
      onClick={open}
    >
      <span className="home-building-ground" style={buildingAreaStyle(spot, box)} />
      <span className="home-building-label">
        {name}
        {locked && <Lock aria-hidden className="home-building-lock" />}
        <AttentionDot value={attention} />
        <GuidedBadge value={guideAttention} />
      </span>
    </button>
  );
});

interface HomePageLabelsProps {
  box: Box;
  /** Space in px to the right of the town. In right-to-left languages, to the left. */
  margin: number;
}

/** The signs with the names of the buildings, in front of the background image. */
export function HomePageLabels({ box, margin }: HomePageLabelsProps) {
  // While pages slide, the signs would move but the background wouldn't, so the signs appear later.
  const { animation } = useConfig().config;
  const browserWasIdle = useWasIdle();
  const slides = usesIosTransition(animation.page);
  const [appearsLate] = useState(() => slides && !consumeTabSwitch());
  return (
    <div
      data-testid="home-page-labels"
      className={mergeClassNames('home-labels', appearsLate && 'home-labels-late')}
      style={{ ...box, '--margin': `${margin}px` } as CSSProperties}
    >
      {animation.ui && browserWasIdle && <HomeLights box={box} />}
      {HOME_BUILDINGS.map((spot) => (
        <HomeBuilding key={spot.id} spot={spot} box={box} />
      ))}
    </div>
  );
}
