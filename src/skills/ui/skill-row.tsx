/*
 * Lays out one skill as an icon beside its name, description and buffs, inside a plain block or,
 * with a handler, inside a button that reports the `cfgId`.
 */
import { Fragment } from 'react';
import { renderLocaleValue, useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { SkillText } from '../skill-text';
import { SkillIcon } from './skill-icon';

interface SkillRowProps {
  cfgId: number;
  /** The hero level that unlocks the skill. Not set if the skill is already unlocked. */
  level?: number | null;
  inactive?: boolean;
  /** Without a handler, the row isn't a button. */
  onClick?: ((cfgId: number) => void) | null;
  className?: string;
}

/**
 * The default of `inactive` reads `level`, so `level` must stand before it in the pattern. With a
 * `level` of 10, the row is grey and shows the unlock text; `inactive={false}` removes only the
 * grey.
 */
export function SkillRow({ cfgId, level, inactive = level != null, onClick, className }: SkillRowProps) {
  const { t } = useTranslation();
  // Built from spans because the same content can end up in a button, where HTML allows no block
  // elements.
  const body = (
    <>
      <SkillIcon cfgId={cfgId} className={inactive ? 'grayscale' : ''} />
      <span className="flex min-w-0 flex-1 flex-col gap-1 text-start">
        <span className="flex flex-wrap items-baseline justify-between gap-x-3">
          <span className="font-medium">{SkillText.getName(t, cfgId)}</span>
          {level != null && <span className="text-xs text-red-400">{t.ui.hero.skill.level(level)}</span>}
        </span>
        <span className="text-sm leading-5">{renderLocaleValue(SkillText.getDesc(t, cfgId))}</span>
        {SkillText.getBuffs(t, cfgId).map((buff, index) => (
          <Fragment key={index}>{buff}</Fragment>
        ))}
      </span>
    </>
  );
  const row = mergeClassNames('flex w-full items-start gap-3', className);
  if (!onClick) return <div className={row}>{body}</div>;
  return (
    <button type="button" className={row} onClick={() => onClick(cfgId)}>
      {body}
    </button>
  );
}
