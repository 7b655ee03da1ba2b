/*
 * Renders one trial with its reward, its remaining attempts and the ways to spend them. The stage
 * and the counters come from `trialStore`, and the buttons call `TrialService`, which writes the
 * new counters back to the store. Because the components are observers, they then render again
 * without any local state.
 */
import { Plus } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { beginFight } from '@/hero-screens/lineup-edit/begin-fight';
import { ChallengeButton } from '@/hero-screens/lineup-edit/challenge-button';
import { currentTranslation, useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { SectionEntry } from '@/kit/section-entry';
import { LineupType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetGrid } from '@/rules/ui/asset-grid';
import { ConditionList } from '@/rules/ui/condition-list';
import { metClass } from '@/rules/ui/met-class';
import { openBuyQuantityDialog } from '@/rules/ui/quantity-dialog';
import { TrialConfig, TrialType } from '../tables/trial-config';
import { TrialService } from '../trial-service';
import { trialStore } from '../trial-store';

/**
 * Maps each trial to its key in `t.ui.trial`. `as const` keeps the literal key types, so the
 * lookup in `TrialEntry` stays type-checked.
 */
const TITLES = {
  [TrialType.gold]: 'trialGold',
  [TrialType.exp]: 'trialExp',
  [TrialType.hero]: 'trialHero',
} as const;

interface TrialProps {
  type: TrialType;
}

/**
 * Runs in a click handler, where hooks aren't allowed, so the title comes from
 * `currentTranslation`. The price and the purchase limit are read when the dialog opens. The price
 * is that of one attempt, while `count` is the number the player chose.
 */
const openTrialBuyAttemptsDialog = (type: TrialType) =>
  openBuyQuantityDialog(
    new AssetList(resolve(TrialConfig).cfg.buyCosts[type]),
    (count) => TrialService.buyTimes(type, count),
    trialStore.purchasesLeft(type),
    { title: currentTranslation.t.ui.word.buyAttempts, preview: 'none' },
  );

const AttemptsButton = observer(function AttemptsButton({ type }: TrialProps) {
  const { t } = useTranslation();
  // Free plus bought attempts minus the used ones, never below 0. With 2 free, 1 bought and 2
  // used, the button shows 1 of 3.
  const left = trialStore.timesLeft(type);
  return (
    <AsyncButton
      variant="outline"
      size="sm"
      data-testid={`trial-attempts-${type}`}
      onClick={() => openTrialBuyAttemptsDialog(type)}
    >
      <span className={metClass(left > 0)}>{t.tpl.fraction(left, trialStore.maxTimes(type))}</span>
      <ScreenReaderText>{t.ui.word.buyAttempts}</ScreenReaderText>
      <Plus aria-hidden className="size-4" />
    </AsyncButton>
  );
});

/** Shows a trial and the highest of its stages that the player has unlocked. */
export const TrialEntry = observer(function TrialEntry({ type }: TrialProps) {
  const { t } = useTranslation();
  // If no stage is unlocked, `cfg` is still the first stage. The entry then shows its unlock
  // condition and reward, but no footer, so a locked stage can be neither claimed nor fought. At
  // level 20, gold offers stage 101, while exp shows stage 201 as locked.
  const { cfg, enabled } = trialStore.pickStage(type);
  const title = t.ui.trial[TITLES[type]];
  // Disables both footer buttons, since a claim uses up an attempt just like a fight. The button
  // for buying more stays usable.
  const exhausted = trialStore.timesLeft(type) <= 0;
  // `beginFight` supplies `skip`. The stage is the one picked in this render, so the fight matches
  // the reward on display.
  const challenge = () => beginFight(LineupType.attack, (skip) => TrialService.challenge(type, cfg.id, skip));
  return (
    <SectionEntry
      data-testid={`trial-entry-${type}`}
      title={title}
      className="mb-6"
      aside={<AttemptsButton type={type} />}
      footer={
        enabled && (
          <>
            <AsyncButton
              variant="outline"
              disabled={exhausted}
              data-testid={`trial-claim-${type}`}
              onClick={() => TrialService.claim(type)}
            >
              {t.ui.trial.claimDirect}
              <ScreenReaderText>{title}</ScreenReaderText>
            </AsyncButton>
            <ChallengeButton
              opponent={title}
              disabled={exhausted}
              data-testid={`trial-challenge-${type}`}
              onClick={challenge}
            />
          </>
        )
      }
    >
      {!enabled && <ConditionList cond={cfg.cond} />}
      <AssetGrid compact assets={new AssetList(cfg.gain).gain} />
    </SectionEntry>
  );
});
