/*
 * Shows features as two groups of buttons: small cells in a grid and, below them, wide island
 * buttons. Both kinds get their name, icon, lock state and click action from `featureButtonProps`,
 * which they call inside their own observer component. The outer component has no state and only
 * maps the two feature lists, so the order of the lists is the order on the screen.
 */
import { Lock } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { AttentionDot, GuidedBadge } from '@/attention/attention-dots';
import { useTranslation } from '@/i18n-shared';
import { CellCaption } from '@/kit/cell-caption';
import { Icon } from '@/kit/icon';
import { Section, SectionBody, SectionContent } from '@/kit/section';
import type { FeatureType } from '@/proto-enums';
import { featureButtonProps } from './feature-button-props';
import { HOME_GRID_FEATURES, HOME_ISLAND_FEATURES } from './home-features';
import { IslandButton } from './island-button';

/**
 * A locked cell is gray and has a lock, but the button isn't `disabled`: the click must still
 * reach `open`, which then shows the conditions instead of the page.
 */
const HomeFeatureButton = observer(function HomeFeatureButton({ feature }: { feature: FeatureType }) {
  const { name, icon, locked, attention, guideAttention, open } = featureButtonProps(
    useTranslation().t,
    feature,
  );
  return (
    <button type="button" className="home-grid-feature" onClick={open}>
      <span className="relative size-11">
        <Icon icon={icon} className={locked ? 'opacity-60 grayscale' : ''} />
        {locked && <Lock aria-hidden className="absolute -end-1 -bottom-1 size-4 text-amber-400" />}
        <AttentionDot value={attention} />
        <GuidedBadge value={guideAttention} />
      </span>
      <CellCaption label={name} className={locked ? 'text-muted-foreground' : ''} />
    </button>
  );
});

/**
 * Passes the lock state on as `disabled` and leaves its look to `IslandButton`, so the icon isn't
 * made gray here as it is in the grid cell.
 */
const HomeFeatureIsland = observer(function HomeFeatureIsland({ feature }: { feature: FeatureType }) {
  const { name, icon, locked, attention, guideAttention, open } = featureButtonProps(
    useTranslation().t,
    feature,
  );
  return (
    <IslandButton
      icon={<Icon icon={icon} />}
      label={name}
      disabled={locked}
      attention={attention}
      guideAttention={guideAttention}
      onClick={open}
    />
  );
});

/** Shows the features as plain buttons instead of as buildings in the town's image. */
export const HomeFeatureGrid = () => (
  <div className="flex flex-col gap-4">
    <Section>
      <SectionBody>
        <SectionContent className="-mx-2 grid grid-cols-4 gap-y-3 pt-4 low:grid-cols-6">
          {HOME_GRID_FEATURES.map((feature) => (
            <HomeFeatureButton key={feature} feature={feature} />
          ))}
        </SectionContent>
      </SectionBody>
    </Section>
    <div className="grid grid-cols-2 gap-2.5 low:grid-cols-4">
      {HOME_ISLAND_FEATURES.map((feature) => (
        <HomeFeatureIsland key={feature} feature={feature} />
      ))}
    </div>
  </div>
);
