import { useTranslation } from '@/i18n-shared';
import { QUALITY_LIST, type Quality } from '@/proto-enums';
import type { ButtonProps } from './button';
import { Icon } from './icon';
import { MultiSelectFilter } from './multi-select-filter';
import { QualityStyle } from './quality-style';

interface QualityFilterProps {
  selected?: readonly Quality[] | null;
  onSelect: (qualities: Quality[] | undefined) => void;
  candidates?: readonly Quality[];
  size?: ButtonProps['size'];
  className?: string;
}

export function QualityFilter({
  selected,
  onSelect,
  candidates = QUALITY_LIST,
  size = 'xs',
  className,
}: QualityFilterProps) {
  const { t } = useTranslation();
  return (
    <MultiSelectFilter
      options={candidates.map((quality) => {
        const name = QualityStyle.getName(t, quality);
        return {
          value: quality,
          keywords: [name],
          icon: <Icon icon={`quality-${1000 + quality}`} className="w-5 shrink-0" />,
          label: <span className={QualityStyle.text(quality)}>{name}</span>,
        };
      })}
      selected={selected}
      setSelected={onSelect}
      icon={<Icon icon="quality-1100" className="w-5" />}
      size={size}
      className={className}
      aria-label={(selected?.length ? selected : candidates)
        .map((item) => QualityStyle.getName(t, item))
        .join(', ')}
    />
  );
}
