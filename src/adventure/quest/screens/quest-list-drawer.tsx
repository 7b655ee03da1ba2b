/*
 * Lists the quests that aren't claimed yet in a drawer, from which the player can read, abandon or
 * finish them. Selecting a row stores its `cfgId` in the drawer, which then shows the details in a
 * panel on top of the list. Abandoning opens a separate dialog with its own `dismiss`. The
 * drawer's own `dismiss` is passed down as `closeList`, so that a row or the detail card can close
 * the whole list when the player leaves for an NPC.
 */
import { Trash2 } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { Fragment, useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { CircleButton } from '@/kit/circle-button';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { DrawerContent, DrawerHeader, DrawerModal, DrawerScroll, DrawerTitle } from '@/kit/drawer';
import { EmptyState } from '@/kit/empty-state';
import { openDialog } from '@/kit/open-dialog';
import { OverlayPanel } from '@/kit/overlay-panel';
import { Separator } from '@/kit/separator';
import { ClaimStatus } from '@/proto-enums';
import { AdventureService } from '../../map/adventure-service';
import type { StoryQuest } from '../story-quest';
import { StoryQuestHelper } from '../story-quest-helper';
import { StoryQuestService } from '../story-quest-service';
import { storyQuestStore } from '../story-quest-store';
import { getQuestName } from '../story-quest-texts';
import { QuestStatusIcon, QuestStatusLine } from './quest-status';
import { StoryQuestCard } from './story-quest-panel';

function QuestName({ quest }: { quest: StoryQuest }) {
  const { t } = useTranslation();
  return (
    <span className="flex items-center gap-1.5 font-medium">
      <QuestStatusIcon questId={quest.cfgId} />
      <span>{getQuestName(t, quest.cfgId)}</span>
    </span>
  );
}

/**
 * This `dismiss` closes only the confirmation, so the quest list stays open behind it. The status
 * line has no link to a goal here, since the dialog just asks for a decision.
 */
function AbandonQuestDialog({ quest, dismiss }: { quest: StoryQuest; dismiss: Dismiss }) {
  const { t } = useTranslation();
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{t.ui.adventure.removeConfirm}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <div className="flex flex-col items-center gap-1">
          <QuestName quest={quest} />
          <QuestStatusLine quest={quest} showGoto={false} />
        </div>
        <DialogFooter>
          <AsyncButton
            variant="bounce"
            onClick={async () => {
              // If the deletion fails, the dialog stays open and the player can try again or close
              // it.
              if (await StoryQuestService.delete(quest)) dismiss();
            }}
          >
            {t.ui.word.confirm}
          </AsyncButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
}

/**
 * `select` opens the details inside the drawer, while `closeList` closes the drawer itself.
 */
interface QuestListRowProps {
  quest: StoryQuest;
  select: () => void;
  closeList: () => void;
}

const QuestListRow = observer(function QuestListRow({ quest, select, closeList }: QuestListRowProps) {
  const { t } = useTranslation();
  const { returnTo } = quest.cfg;
  // Uses the calculated status, because a stored quest can still be `active` when its counters
  // already meet the return condition.
  const isClaimable = StoryQuestHelper.getClaimStatus(quest.cfgId) === ClaimStatus.claimable;
  // The whole row is clickable: the `after` layer of the name button stretches over the nearest
  // positioned parent, which is the row. The other buttons need `z-1` to lie above that layer;
  // without it, a click on them would select the quest. The link to the NPC is missing if no tile
  // is known for it.
  return (
    <div data-testid="quest-row" className="relative flex items-center gap-3 py-3">
      <div className="min-w-0 flex-1 space-y-1">
        <button type="button" className="block text-start after:absolute after:inset-0" onClick={select}>
          <QuestName quest={quest} />
        </button>
        <div className="flex flex-wrap items-center gap-x-3 [&_button]:relative [&_button]:z-1">
          <QuestStatusLine quest={quest} />
          {isClaimable && AdventureService.resolveNpcTile(returnTo) !== null && (
            <AsyncButton
              variant="link"
              size="xs"
              onClick={async () => {
                // The list only closes if the meeting comes about; otherwise the player stays
                // here.
                if (await AdventureService.meetNpc(returnTo)) closeList();
              }}
            >
              {t.ui.word.goto}
            </AsyncButton>
          )}
        </div>
      </div>
      <CircleButton
        size="sm"
        variant="destructive"
        vectorIcon={Trash2}
        aria-label={t.ui.adventure.removeConfirm}
        className="z-1"
        onClick={() => openDialog(({ dismiss }) => <AbandonQuestDialog quest={quest} dismiss={dismiss} />)}
      />
    </div>
  );
});

const QuestListDrawer = observer(function QuestListDrawer({ dismiss }: { dismiss: Dismiss }) {
  const { t } = useTranslation();
  // The `cfgId` of the quest whose details are open, or null while only the list shows. It isn't
  // the `id` that serves as the key of the rows.
  const [selected, setSelected] = useState<number | null>(null);
  // Filters by the stored status, so a quest that is ready to claim stays in the list until the
  // player has claimed it.
  const quests = storyQuestStore.quests.filter(({ status }) => status !== ClaimStatus.claimed);
  // TypeScript also narrows `selected` to a number through this constant, so the panel below needs
  // no cast. That works only while both are `const`.
  const isDetailOpen = selected !== null;
  // While the details are open, the drawer can't be dismissed, hides its close button and ignores
  // the pointer. Closing then affects the panel first and leads back to the list. For this, the
  // panel sits beside `DrawerContent` and not in it, where the suspended pointer events would be
  // set on its parent.
  return (
    <DrawerModal dismissible={!isDetailOpen}>
      <DrawerContent hideCloseButton={isDetailOpen} suspendPointerEvents={isDetailOpen}>
        <DrawerHeader>
          <DrawerTitle>{t.ui.adventure.quest}</DrawerTitle>
        </DrawerHeader>
        <DrawerScroll>
          {quests.length === 0 && <EmptyState message={t.ui.adventure.questsEmpty} />}
          {quests.map((quest, index) => (
            <Fragment key={quest.id}>
              {index > 0 && <Separator />}
              <QuestListRow quest={quest} select={() => setSelected(quest.cfgId)} closeList={dismiss} />
            </Fragment>
          ))}
        </DrawerScroll>
      </DrawerContent>
      {isDetailOpen && (
        <OverlayPanel
          title={getQuestName(t, selected)}
          titleId="quest-detail-title"
          onClose={() => setSelected(null)}
        >
          <StoryQuestCard questId={selected} close={() => setSelected(null)} closeList={dismiss} />
        </OverlayPanel>
      )}
    </DrawerModal>
  );
});

export const openQuestListDrawer = () => openDialog(({ dismiss }) => <QuestListDrawer dismiss={dismiss} />);
