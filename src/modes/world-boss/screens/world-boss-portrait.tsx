/*
 * Shows the picture that the rules choose for a boss config id, in a glowing frame sized by the
 * caller.
 */
import { mergeClassNames } from '@/kit/class-names';
import { Icon } from '@/kit/icon';
import { WorldBossRules } from '../world-boss';

export const WorldBossPortrait = ({ cfgId, className }: { cfgId: number; className?: string }) => (
  <span className={mergeClassNames('block glow-shadow-legendary overflow-hidden rounded-xl', className)}>
    <Icon icon={WorldBossRules.portraitIcon(cfgId)} />
  </span>
);
