import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { Icon } from '@/kit/icon';
import type { FactionType } from '@/proto-enums';
import { HeroRules } from '../hero-rules';
import type { HeroCfg } from '../tables/hero-config';

interface LabelProps {
  icon: string;
  text: string;
  truncate?: boolean;
  onClick?: () => void;
}

function Label({ icon, text, truncate = true, onClick }: LabelProps) {
  const content = (
    <>
      <Icon icon={icon} className="size-6 shrink-0" />
      <span className={mergeClassNames(truncate && 'truncate')}>{text}</span>
    </>
  );
  const className = 'flex min-w-0 items-center gap-1.5 text-sm';
  if (!onClick) return <span className={className}>{content}</span>;
  return (
    <button type="button" className={className} onClick={onClick}>
      {content}
    </button>
  );
}

type LookProps = Pick<LabelProps, 'truncate' | 'onClick'>;

export function FactionLabel({ faction, ...look }: LookProps & { faction: FactionType }) {
  const { t } = useTranslation();
  return <Label icon={`faction-${1000 + faction}`} text={HeroRules.factionName(t, faction)} {...look} />;
}

export function ClassLabel({ cfg, ...look }: LookProps & { cfg: HeroCfg }) {
  const { t } = useTranslation();
  return (
    <Label icon={`class-${1000 + cfg.classType}`} text={HeroRules.className(t, cfg.classType)} {...look} />
  );
}

export function ClassIcon({ cfg }: { cfg: HeroCfg }) {
  const { t } = useTranslation();
  const name = HeroRules.className(t, cfg.classType);
  return (
    <span role="img" aria-label={name} className="block size-5">
      <Icon icon={`class-${1000 + cfg.classType}`} />
    </span>
  );
}
