import { ChevronDown, ChevronUp, EyeOff } from 'lucide-react';
import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { CircleButton } from '@/kit/circle-button';
import { mergeClassNames } from '@/kit/class-names';
import { Icon } from '@/kit/icon';
import { attentionService } from '@/attention/attention-service';
import { FeatureType } from '@/proto-enums';
import { AttentionDot, GuidedBadge } from '@/attention/attention-dots';
import { guidedFeatureAttention } from '@/attention/guide-signs';
import { observed } from '@/core/observed';
import { featureDoor } from './feature-door';
import { useDraggableFab } from './use-draggable-fab';

const HOME_FAB_FEATURES = [
  FeatureType.event,
  FeatureType.dailyQuest,
  FeatureType.battlePass,
  FeatureType.wheel,
  FeatureType.artifact,
  FeatureType.lineup,
  FeatureType.achievement,
  FeatureType.diamondStore,
  FeatureType.community,
  FeatureType.leaderBoard,
];

type MenuState = 'icons' | 'collapsed' | 'labels';

const TOGGLE = {
  icons: { next: 'collapsed', text: 'collapse', testId: 'collapse', icon: ChevronDown },
  collapsed: { next: 'labels', text: 'expand', testId: 'expand', icon: ChevronUp },
  labels: { next: 'icons', text: 'hideLabels', testId: 'hide-labels', icon: EyeOff },
} as const;

/** Stays as it was left for the whole run. */
class FabMenu {
  state: MenuState = 'icons';

  constructor() {
    observed(this, 'state');
  }

  toggle() {
    runInAction(() => (this.state = TOGGLE[this.state].next));
  }
}
const menu = new FabMenu();

interface FabFeatureButtonProps {
  feature: FeatureType;
  guardClick(action: () => unknown): () => void;
}

const FabFeatureButton = observer(function FabFeatureButton({ feature, guardClick }: FabFeatureButtonProps) {
  const { t } = useTranslation();
  const { name, icon, locked, attention, guideAttention, open } = featureDoor(t, feature);
  return (
    <button
      type="button"
      aria-label={name}
      data-testid={`home-fab-feature-${feature}`}
      className="home-fab-feature"
      onClick={guardClick(open)}
    >
      <Icon icon={icon} className={locked ? 'grayscale' : ''} />
      {menu.state === 'labels' && (
        <span data-testid="home-fab-entry-label" className="home-fab-label text-outline">
          {name}
        </span>
      )}
      <AttentionDot value={attention} />
      <GuidedBadge value={guideAttention} />
    </button>
  );
});

/** The features that have no building, in a column that can be moved and folded. */
export const FloatingFeatureMenu = observer(function FloatingFeatureMenu() {
  const { fab } = useTranslation().t.ui.home;
  const { guardClick, props } = useDraggableFab();
  const { text, testId, icon: ToggleIcon } = TOGGLE[menu.state];
  const collapsed = menu.state === 'collapsed';
  return (
    <div data-testid="home-fab-root" className="home-fab" {...props}>
      {!collapsed && (
        <div data-testid="home-fab-menu" className="flex flex-col gap-0.5">
          {HOME_FAB_FEATURES.map((feature) => (
            <FabFeatureButton key={feature} feature={feature} guardClick={guardClick} />
          ))}
        </div>
      )}
      <CircleButton
        size="sm"
        data-testid="home-fab-toggle"
        aria-expanded={!collapsed}
        aria-label={fab[text]}
        className={mergeClassNames(!collapsed && 'mt-1')}
        onClick={guardClick(() => menu.toggle())}
      >
        <ToggleIcon data-testid={`home-fab-toggle-${testId}`} className="size-4" />
        {collapsed && (
          <>
            <AttentionDot value={HOME_FAB_FEATURES.some((type) => attentionService.feature(type))} />
            <GuidedBadge value={HOME_FAB_FEATURES.some(guidedFeatureAttention)} />
          </>
        )}
      </CircleButton>
    </div>
  );
});
