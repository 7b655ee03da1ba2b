/*
 * Builds two overlays from the same rows: a drawer that lists several skills, and a dialog that
 * lists the levels of one skill. A tap on a row in the drawer goes through `openSkillLevels` to
 * the dialog. Rows in the dialog get no handler, so the path ends there.
 */
import { Fragment } from 'react';
import { useTranslation } from '@/i18n-shared';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import {
  DrawerContent,
  DrawerDescription,
  DrawerHeader,
  DrawerModal,
  DrawerScroll,
  DrawerTitle,
} from '@/kit/drawer';
import { openDialog } from '@/kit/open-dialog';
import { ScrollArea } from '@/kit/scroll-area';
import { Separator } from '@/kit/separator';
import { SkillText, skillLevelIds } from '../skill-text';
import { SkillRow } from './skill-row';

/**
 * Each level has a config id of its own, so it can be shown as an ordinary row and its id can
 * serve as the key.
 */
export function SkillLevelsDrawer({ cfgId }: { cfgId: number }) {
  const { t } = useTranslation();
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{t.ui.hero.skill.levels}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <ScrollArea>
          {skillLevelIds(cfgId).map((id, index) => (
            <Fragment key={id}>
              {index > 0 && <Separator />}
              <SkillRow cfgId={id} />
            </Fragment>
          ))}
        </ScrollArea>
      </DialogContent>
    </Dialog>
  );
}

/** Does nothing for basic attacks, which have no levels. */
export function openSkillLevels(cfgId: number) {
  if (SkillText.getLevel(cfgId) !== null) openDialog(() => <SkillLevelsDrawer cfgId={cfgId} />);
}

/** If the skill is still locked, `level` is the hero level that unlocks it. */
export interface ListedSkill {
  cfgId: number;
  /**
   * Null and undefined both mean unlocked.
   */
  level?: number | null;
}

interface SkillsDrawerProps {
  skills: readonly ListedSkill[];
  dismiss: Dismiss;
}

export function SkillsDrawer({ skills, dismiss }: SkillsDrawerProps) {
  const { t } = useTranslation();
  return (
    <DrawerModal dismiss={dismiss}>
      <DrawerContent data-testid="skills-drawer">
        <DrawerHeader>
          <DrawerTitle>{t.ui.hero.skill.label}</DrawerTitle>
        </DrawerHeader>
        <DrawerDescription className="sr-only" />
        <DrawerScroll className="flex flex-col gap-4 pb-4">
          {skills.map(({ cfgId, level }) => (
            <SkillRow key={cfgId} cfgId={cfgId} level={level} onClick={openSkillLevels} />
          ))}
        </DrawerScroll>
      </DrawerContent>
    </DrawerModal>
  );
}

/**
 * The drawer shows the list that was passed when it opened. If the caller builds a new list later,
 * it has to open the drawer again.
 */
export const openSkillsDrawer = (skills: readonly ListedSkill[]) =>
  openDialog(({ dismiss }) => <SkillsDrawer skills={skills} dismiss={dismiss} />);
