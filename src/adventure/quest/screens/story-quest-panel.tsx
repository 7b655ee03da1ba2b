/*
 * Shows a story quest as a paged dialog in which the player accepts or claims it, and as a card
 * with its details. The dialog freezes the status when it opens and derives its texts, goals and
 * buttons from it, while the card reads the status on each render. Both share the reward section.
 * The dialog's buttons run a StoryQuestService request and dismiss it only on success; the card
 * sends neither request, but can lead the player to the NPC that takes the quest back.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { resolve } from '@/core/container';
import { NpcRules } from '@/hero/npc-rules';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { CenteredText } from '@/kit/centered-text';
import { Dialog, DialogContent, DialogFooter } from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { Separator } from '@/kit/separator';
import { StepPager } from '@/kit/step-pager';
import { ClaimStatus } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { CondHelper } from '@/rules/conditions/cond-helper';
import { AssetCellList } from '@/rules/ui/asset-cell';
import { ConditionList } from '@/rules/ui/condition-list';
import { AdventureService } from '../../map/adventure-service';
import { WikiLink } from '../../wiki/screens/wiki-link';
import { StoryQuestHelper } from '../story-quest-helper';
import { StoryQuestService } from '../story-quest-service';
import { storyQuestStore } from '../story-quest-store';
import { getQuestGuide, getQuestName, getQuestTexts } from '../story-quest-texts';
import { type StoryQuestCfg, StoryQuestConfig } from '../tables/story-quests';
import { QuestDialogTitle } from './quest-dialog-title';
import { QuestGoals } from './quest-status';

const { acceptable, active, claimable } = ClaimStatus;

const isAccepted = (status: ClaimStatus | null) => status === active || status === claimable;

function Rewards({ cfg }: { cfg: StoryQuestCfg }) {
  const { t } = useTranslation();
  const { gain } = new AssetList(cfg.returnCmds);
  return (
    <>
      <Separator>{t.ui.adventure.rewards}</Separator>
      <AssetCellList assets={gain} className="flex-row flex-wrap justify-center" iconClass="w-16 max-w-16" />
    </>
  );
}

interface StoryQuestDialogProps {
  cfg: StoryQuestCfg;
  dismiss: () => void;
}

/** Shows the story texts page by page. The last page lists the goals and rewards. */
const StoryQuestDialog = observer(function StoryQuestDialog({ cfg, dismiss }: StoryQuestDialogProps) {
  const { t } = useTranslation();
  // Keep the values from when the dialog opened: accepting or claiming the quest changes them while the dialog is still
  // closing.
  const [status] = useState(() => StoryQuestHelper.getClaimStatus(cfg.id));
  const [isDirect] = useState(() => StoryQuestHelper.isDirect(cfg.id));
  const [index, setIndex] = useState(0);
  // A direct quest can be claimed without being accepted. For example, with the status
  // `acceptable` and the goals already met, `canClaim` is true, and the footer shows the claim
  // button instead of the accept button.
  const canClaim = isDirect || status === claimable;
  const guide = !canClaim && getQuestGuide(t, cfg.id);
  // The stored counters are only needed while the status is `active`. Otherwise this is false and
  // the goals are listed without counters, with `achieved` set for a claimable quest. That keeps
  // them fulfilled when a claim resets the counters.
  const quest = status === active && storyQuestStore.findByCfgId(cfg.id);
  // Uses the frozen status, so the pages under `index` don't switch to another set of texts while
  // the dialog closes.
  const texts = getQuestTexts(t, cfg.id, status);
  // Wraps a service function for a button. The service returns false if the request failed, but
  // also if the quest's status no longer fits and nothing was sent. The dialog stays open in both
  // cases.
  const act = (run: (cfgId: number) => Promise<boolean>) => async () => {
    if (await run(cfg.id)) dismiss();
  };
  return (
    <Dialog>
      <DialogContent data-testid="story-quest">
        <QuestDialogTitle name={getQuestName(t, cfg.id)} speaker={texts[index]?.title} />
        <StepPager texts={texts.map(({ content }) => content)} index={index} onIndexChange={setIndex}>
          {guide && (
            <>
              <Separator>{t.ui.adventure.guide}</Separator>
              <CenteredText>{guide}</CenteredText>
            </>
          )}
          {CondHelper.hasTargetConds(cfg.returnCond) && (
            <>
              <Separator>{t.ui.adventure.goals}</Separator>
              <div className="flex justify-center">
                {quest ? (
                  <QuestGoals quest={quest} />
                ) : (
                  <ConditionList cond={cfg.returnCond} showGoto={false} achieved={canClaim} />
                )}
              </div>
            </>
          )}
          <Rewards cfg={cfg} />
          <DialogFooter>
            {!isDirect && status === acceptable && (
              <AsyncButton variant="bounce" onClick={act(StoryQuestService.accept)}>
                {t.ui.adventure.accept}
              </AsyncButton>
            )}
            {canClaim && (
              <AsyncButton variant="bounce" onClick={act(StoryQuestService.claim)}>
                {t.ui.adventure.claim}
              </AsyncButton>
            )}
          </DialogFooter>
        </StepPager>
      </DialogContent>
    </Dialog>
  );
});

/**
 * The id must exist in StoryQuestConfig, because the dialog reads the configuration's fields
 * without a check.
 */
export const openStoryQuestDialog = (questId: number) =>
  openDialog(({ dismiss }) => (
    <StoryQuestDialog cfg={resolve(StoryQuestConfig).cfg(questId)} dismiss={dismiss} />
  ));

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <div className="flex flex-wrap items-baseline justify-center gap-x-3 gap-y-1">
    <span className="opacity-70">{label}</span>
    {children}
  </div>
);

interface StoryQuestCardProps {
  questId: number;
  /**
   * Closes the card alone. The wiki links get only this callback; the goto button also calls
   * `closeList`.
   */
  close: () => void;
  /** Closes the list from which the card was opened. */
  closeList: () => void;
}

export const StoryQuestCard = observer(function StoryQuestCard({
  questId,
  close,
  closeList,
}: StoryQuestCardProps) {
  const { t } = useTranslation();
  const cfg = resolve(StoryQuestConfig).cfg(questId);
  const status = StoryQuestHelper.getClaimStatus(questId);
  const canClaim = StoryQuestHelper.isDirect(questId) || status === claimable;
  const guide = !canClaim && getQuestGuide(t, questId);
  // The lookup goes by chain, so this can be an earlier or later quest than `questId`. The status
  // check below keeps its counters from being shown for the wrong quest: while 1_001_005 is in
  // progress, 1_001_004 is `claimed` and 1_001_006 has no status, so neither shows goals.
  const quest = storyQuestStore.findByCfgId(questId);
  return (
    <div className="space-y-3">
      {guide && <Row label={t.ui.adventure.guide}>{guide}</Row>}
      {quest && isAccepted(status) && CondHelper.hasTargetConds(cfg.returnCond) && (
        <Row label={t.ui.adventure.goals}>
          <QuestGoals quest={quest} />
        </Row>
      )}
      <Row label={t.ui.adventure.givenBy}>
        <WikiLink text={NpcRules.getNpcName(t, cfg.givenBy)} onNavigate={close} />
      </Row>
      <Row label={t.ui.adventure.returnTo}>
        <WikiLink text={NpcRules.getNpcName(t, cfg.returnTo)} onNavigate={close} />
      </Row>
      <Rewards cfg={cfg} />
      {status === claimable && (
        <AsyncButton
          onClick={async () => {
            // The card and the list close only after `meetNpc` has reported success; otherwise the
            // player keeps both.
            if (!(await AdventureService.meetNpc(cfg.returnTo))) return;
            close();
            closeList();
          }}
        >
          {t.ui.word.goto}
        </AsyncButton>
      )}
    </div>
  );
});
