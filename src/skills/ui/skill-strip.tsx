/*
 * Shows skills as small icons in one button that opens the skills drawer. `HeroSkillStrip` derives
 * the list from a hero's config and level and passes it to `SkillStripButton`. A skill counts as
 * locked exactly when its entry carries a `level`.
 */
import { ChevronRight } from 'lucide-react';
import type { HeroCfg } from '@/hero/tables/hero-config';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { mergeClassNames } from '@/kit/class-names';
import { Flare } from '@/kit/flare';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { SkillText } from '../skill-text';
import { SkillIcon } from './skill-icon';
import { type ListedSkill, openSkillsDrawer } from './skill-lists';

interface SkillStripButtonProps {
  skills: readonly ListedSkill[];
  className?: string;
}

/**
 * An unlock and a level-up both raise the sum: a locked skill, an unlocked basic attack and an
 * unlocked skill of level 3 give 0 + 1 + 4 = 5.
 */
const strengthOf = ({ cfgId, level }: ListedSkill) =>
  level == null ? 1 + (SkillText.getLevel(cfgId) ?? 0) : 0;

/** Shows skills as icons. A tap opens their descriptions. */
export const SkillStripButton = ({ skills, className }: SkillStripButtonProps) => (
  <Button
    variant="outline"
    wrapContent={false}
    className={mergeClassNames('h-auto w-full justify-between gap-2 p-1.5', className)}
    onClick={() => openSkillsDrawer(skills)}
  >
    <ScreenReaderText>{useTranslation().t.ui.hero.skill.label}</ScreenReaderText>
    <span className="flex min-w-0 gap-2 overflow-x-auto">
      {skills.map(({ cfgId, level }) => (
        <SkillIcon key={cfgId} cfgId={cfgId} className={level == null ? 'size-9' : 'size-9 grayscale'} />
      ))}
    </span>
    <ChevronRight aria-hidden className="size-5 shrink-0 rtl:-scale-x-100" />
    <Flare value={skills.reduce((sum, skill) => sum + strengthOf(skill), 0)} />
  </Button>
);

interface HeroSkillStripProps {
  heroCfg: HeroCfg;
  /** Skills that need a higher hero level are shown as locked. */
  level: number;
  /**
   * Counts as true if left out, through the default in `heroSkills`.
   */
  includeAttack?: boolean;
  className?: string;
}

/**
 * `activeLevels` must have an entry at the index of each skill. Reaching the unlock level is
 * enough: at hero level 10, unlock levels 1, 10 and 20 leave only the last skill locked.
 */
const heroSkills = ({ attackId, skills, activeLevels }: HeroCfg, level: number, includeAttack = true) =>
  [
    ...(includeAttack ? [[attackId, 1] as const] : []),
    ...skills.map((id, index) => [id, activeLevels[index]!] as const),
  ].map(([cfgId, unlockLevel]): ListedSkill =>
    level < unlockLevel ? { cfgId, level: unlockLevel } : { cfgId },
  );

export const HeroSkillStrip = ({ heroCfg, level, includeAttack, className }: HeroSkillStripProps) => (
  <SkillStripButton skills={heroSkills(heroCfg, level, includeAttack)} className={className} />
);
