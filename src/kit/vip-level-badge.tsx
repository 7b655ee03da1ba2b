import { mergeClassNames } from './class-names';
import { Icon } from './icon';

export const VipLevelBadge = ({ level, className }: { level: number; className?: string }) => (
  <span
    role="img"
    aria-label={`VIP ${level}`}
    className={mergeClassNames('inline-flex items-center gap-0.5 font-semibold text-gold', className)}
  >
    <Icon icon="icon-vip" className="w-5 shrink-0" />
    {level}
  </span>
);
