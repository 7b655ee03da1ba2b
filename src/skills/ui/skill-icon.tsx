/*
 * Renders a skill's icon in a frame, with the skill's level as a small badge in the top corner if
 * it has one.
 */
import { resolve } from '@/core/container';
import { mergeClassNames } from '@/kit/class-names';
import { Icon } from '@/kit/icon';
import { SkillService } from '../skill-service';
import { SkillText } from '../skill-text';

interface SkillIconProps {
  cfgId: number;
  className?: string;
}

export function SkillIcon({ cfgId, className }: SkillIconProps) {
  // Null for a skill without levels, such as a basic attack. The badge tests for null, so a level
  // of 0 would show.
  const level = SkillText.getLevel(cfgId);
  return (
    <span
      className={mergeClassNames(
        'relative block size-14 shrink-0 overflow-hidden rounded-md border border-panel-border shadow-panel',
        className,
      )}
    >
      <Icon icon={resolve(SkillService).cfg(cfgId).icon} />
      {level !== null && (
        <span className="absolute end-0 top-0 min-w-4 rounded-es-md bg-black/70 px-1 text-center text-xs leading-4 text-white">
          {level}
        </span>
      )}
    </span>
  );
}
