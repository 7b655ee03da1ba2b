/*
 * Contains the three dialogs in which an NPC speaks. The first shows one random line and sends
 * nothing. The other two page through their texts and finish with a button that reports to the
 * server, one for a talk menu of the NPC and one for the conversation of a quest. These two
 * receive `dismiss` from `openDialog`, because they close themselves once the report has
 * succeeded.
 */
import { useState } from 'react';
import { NpcRules } from '@/hero/npc-rules';
import { createTemplate, useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { CenteredText } from '@/kit/centered-text';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { StepPager } from '@/kit/step-pager';
import { playerStore } from '@/player/player-store';
import { MenuHelper } from '../../map/menu-helper';
import { MenuService } from '../../map/menu-service';
import { QuestDialogTitle } from '../../quest/screens/quest-dialog-title';
import { StoryQuestService } from '../../quest/story-quest-service';
import { type findActiveQuestTalk, getQuestName } from '../../quest/story-quest-texts';
import type { NpcCfg } from '../npc-cfg';

interface NpcDialogProps {
  npc: NpcCfg;
}
interface TalkProps extends NpcDialogProps {
  dismiss: () => void;
}

function NpcLinesDialog({ npc }: NpcDialogProps) {
  const { t } = useTranslation();
  // React calls `Math.random` once, for the initial state. Drawing the number during each render
  // would make the NPC change its line whenever the dialog renders again.
  const [chance] = useState(Math.random);
  const lines = NpcRules.getNpcLines(t, npc.id);
  // The number is below 1, so the index stays inside the list: with three lines, 0.5 gives 1.5 and
  // thus index 1. An empty list yields undefined and falls back to the ellipsis.
  const line = lines[Math.floor(chance * lines.length)] ?? '…';
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{NpcRules.getNpcName(t, npc.id)}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <CenteredText>{createTemplate(line)({ player: playerStore.name })}</CenteredText>
      </DialogContent>
    </Dialog>
  );
}

/** Reports the end of a conversation to the server, because quests can require it. */
function FinishButton({ finish, dismiss }: { finish: () => Promise<boolean>; dismiss: () => void }) {
  const { t } = useTranslation();
  return (
    <DialogFooter>
      <AsyncButton
        variant="bounce"
        onClick={async () => {
          // If the report fails, the dialog stays open and the player can press the button again.
          if (await finish()) dismiss();
        }}
      >
        {t.ui.word.finish}
      </AsyncButton>
    </DialogFooter>
  );
}

function NpcTalkDialog({ npc, menuId, dismiss }: TalkProps & { menuId: number }) {
  const { t } = useTranslation();
  // Needed only for the title, which stays empty if the menu is not found. The request uses
  // `menuId` directly.
  const menu = MenuHelper.findMenu(npc.menus, menuId);
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{menu && MenuHelper.getMenuName(t, menu.type)}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <StepPager texts={NpcRules.getNpcLines(t, npc.id)}>
          <FinishButton finish={() => MenuService.npcInteract(npc.npcId, menuId)} dismiss={dismiss} />
        </StepPager>
      </DialogContent>
    </Dialog>
  );
}

/**
 * Derived from the lookup function, so the two cannot drift apart. Null is removed because callers
 * open the dialog only after finding a conversation.
 */
type QuestTalk = NonNullable<ReturnType<typeof findActiveQuestTalk>>;

function QuestTalkDialog({ npc, talk: { questCfgId, texts }, dismiss }: TalkProps & { talk: QuestTalk }) {
  const { t } = useTranslation();
  // The page index is kept here and not in the pager, because the title names the speaker of the
  // current page.
  const [index, setIndex] = useState(0);
  return (
    <Dialog>
      <DialogContent>
        <QuestDialogTitle name={getQuestName(t, questCfgId)} speaker={texts[index]?.title} />
        <StepPager texts={texts.map(({ content }) => content)} index={index} onIndexChange={setIndex}>
          <FinishButton finish={() => StoryQuestService.interact(questCfgId, npc.npcId)} dismiss={dismiss} />
        </StepPager>
      </DialogContent>
    </Dialog>
  );
}

/**
 * Needs no `dismiss`, as there is nothing to finish.
 */
export const openNpcLinesDialog = (npc: NpcCfg) => openDialog(() => <NpcLinesDialog npc={npc} />);
export const openNpcTalkDialog = (npc: NpcCfg, menuId: number) =>
  openDialog(({ dismiss }) => <NpcTalkDialog npc={npc} menuId={menuId} dismiss={dismiss} />);
export const openQuestTalkDialog = (npc: NpcCfg, talk: QuestTalk) =>
  openDialog(({ dismiss }) => <QuestTalkDialog npc={npc} talk={talk} dismiss={dismiss} />);
