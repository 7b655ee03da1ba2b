/*
 * Draws one tab of the bottom bar from its props and reports a tap through `onOpen`; which tab is
 * active is decided by the parent.
 */
import { AttentionDot, GuidedBadge } from '@/attention/attention-dots';
import { mergeClassNames } from '@/kit/class-names';
import { Icon, IconSizeBase } from '@/kit/icon';
import { useUiAnimation } from '@/kit/use-ui-animation';

interface BottomTabButtonProps {
  name: string;
  active: boolean;
  icon: string;
  /**
   * Becomes the end of a class name: "rare" gives `glow-shadow-rare`. A new value needs a matching
   * class.
   */
  glow: string;
  attention: boolean;
  /**
   * Keeps the icon of an inactive tab in full color, though still at 75% size.
   */
  guideAttention?: boolean;
  onOpen(): void;
}

export function BottomTabButton({
  name,
  active,
  icon,
  glow,
  attention,
  guideAttention = false,
  onOpen,
}: BottomTabButtonProps) {
  // When false, both the press effect and the glow of the active icon are left out.
  const animated = useUiAnimation();
  return (
    <button
      type="button"
      role="tab"
      aria-selected={active}
      className={mergeClassNames('game-tab', animated && 'transition-transform active:scale-92')}
      onClick={onOpen}
    >
      <span
        className={mergeClassNames(
          'game-tab-icon',
          !active && 'scale-75',
          !active && !guideAttention && 'opacity-70 grayscale',
          active && animated && `glow-shadow-${glow}`,
        )}
      >
        <Icon icon={icon} sizeBased={IconSizeBase.height} />
      </span>
      <span className="game-tab-name leading-[1.45] text-outline">{name}</span>
      <AttentionDot value={attention} />
      <GuidedBadge value={guideAttention} />
    </button>
  );
}
