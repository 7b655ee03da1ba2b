import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { Icon } from '@/kit/icon';
import { metClass } from '@/rules/ui/met-class';
import type { Guild } from '../guild';

export const GuildBadgeIcon = ({ badge, className }: { badge: number; className?: string }) => (
  <Icon icon={`guild-badge-${badge}`} className={mergeClassNames('shrink-0', className)} />
);

/** The numbers are red if the guild is full. */
export function MemberCount({ count, limit }: { count: number; limit: number }) {
  const { t } = useTranslation();
  return (
    <span className="whitespace-nowrap">
      {t.ui.guild.member.count}{' '}
      <span className={metClass(count < limit)}>{t.tpl.fraction(count, limit)}</span>
    </span>
  );
}

export const GuildLevel = ({ guild }: { guild: Guild }) => (
  <span dir="ltr" className="whitespace-nowrap">
    Lv.{guild.level}
  </span>
);
