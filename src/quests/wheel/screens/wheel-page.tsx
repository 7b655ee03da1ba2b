/*
 * Shows the wheels, one tab for each type, and on the basic tab also the track of weekly rewards.
 * The open tab gives a wheel type, and the type finds the wheel in `wheelStore`, whose observable
 * fields render the page again when they change. A single `SpinController` connects the parts:
 * `WheelSpinner` attaches its handle to it, while `WheelControls` and the reward track get the
 * same controller, so that spins and other changes run in order.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { attentionKeys } from '@/attention/attention-keys';
import { attentionService } from '@/attention/attention-service';
import { resolve } from '@/core/container';
import { ownEntry } from '@/core/own-entry';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { TimeFormat } from '@/i18n-shared/time-format';
import { CountdownChip } from '@/kit/countdown-chip';
import {
  PageContainer,
  PageContent,
  PageFooter,
  PageHeader,
  ScrollableTabs,
  type TabDef,
  usePageVisible,
  useTabs,
} from '@/page';
import { AssetType, FeatureType, ShopType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { StoreLinkButton } from '@/rules/ui/feature-links';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { StepRewardTrack } from '@/rules/ui/step-reward-track';
import { SpinController } from '../spin-controller';
import { BASIC_WHEEL, GOLD_COIN, PREMIUM_WHEEL, SILVER_COIN, WheelQuestConfig } from '../tables/wheel-config';
import { WheelService } from '../wheel-service';
import { wheelStore } from '../wheel-store';
import { WheelControls } from './wheel-controls';
import { WheelSpinner } from './wheel-spinner';

const STORES = [wheelStore];
/**
 * The keys must match the `tab` names in `WHEEL_TABS`. A name without an entry here opens the
 * basic wheel.
 */
const WHEEL_TYPES: Readonly<Record<string, number>> = { basic: BASIC_WHEEL, premium: PREMIUM_WHEEL };
const WHEEL_TABS: readonly TabDef[] = [
  { tab: 'basic', render: (t) => t.ui.wheel.wheelBasic },
  { tab: 'premium', render: (t) => t.ui.wheel.wheelPremium },
];
const ASSETS = [
  AssetType.diamond,
  { type: AssetType.item, cfgId: SILVER_COIN },
  { type: AssetType.item, cfgId: GOLD_COIN },
];

/** Rewards for the spins of this week. */
const WheelQuestTrack = observer(function WheelQuestTrack({ controller }: { controller: SpinController }) {
  const { t } = useTranslation();
  // Read during the render, so that the observer tracks these fields and the track follows each
  // spin and claim.
  const { weeklyTimes, weeklyResetAt, claimed } = wheelStore;
  // The step id is the id of the quest: the same number that `claim` sends and that `claimed`
  // holds.
  const steps = resolve(WheelQuestConfig).cfgs.map(({ id, cond, gain }) => ({
    id,
    value: cond.target ?? 0,
    cmds: gain,
  }));
  // `weeklyResetAt` is 0 until quest data arrives, and the chip then gets 0 instead of the end of
  // a week. A claim goes through `controller.change`, so a running spin applies its prizes first.
  return (
    <div className="text-outline">
      <div className="flex items-center gap-2 text-sm">
        {t.ui.wheel.weeklySpins}
        <CountdownChip endAt={weeklyResetAt && TimeFormat.endOfWeek(weeklyResetAt)} />
      </div>
      <StepRewardTrack
        steps={steps}
        value={weeklyTimes}
        claimed={claimed}
        onClick={({ id }) => controller.change(() => WheelService.claim(id))}
      />
    </div>
  );
});

export const WheelPage = observer(function WheelPage() {
  const { t } = useTranslation();
  const tabsStore = useTabs({ defs: WHEEL_TABS });
  const type = ownEntry(WHEEL_TYPES, tabsStore.tab) ?? BASIC_WHEEL;
  // Null until the store has received a wheel of this type. The spinner and the controls are left
  // out until then.
  const wheel = wheelStore.find(type);
  // The initializer runs once for each mounted page. A controller created on every render would
  // lose the attached wheel and the running spin.
  const [controller] = useState(() => new SpinController());
  const visible = usePageVisible();
  useEffect(() => attentionService.ignoreForToday(attentionKeys.feature(FeatureType.wheel)), []);
  // Finish the spin when the player opens another tab or leaves the page.
  useEffect(() => () => void controller.settle(), [controller, type, visible]);

  // Must stay below the hooks, because React needs the same hooks in the same order on every
  // render, even if the feature gets unlocked in between.
  if (!FeatureGate.isEnabled(FeatureType.wheel)) return renderFeatureLockedPage(t, FeatureType.wheel);

  // The `key` creates a new spinner for each type, so the rotation and animation of one wheel
  // don't carry over to the other. React calls `controller.attach` with null for the old spinner
  // and with a handle for the new one.
  return (
    <PageContainer lowScreenSidebar="footer" stores={STORES}>
      <PageHeader
        hideTitle
        title={FeatureGate.getName(t, FeatureType.wheel)}
        end={<ResourceBar assets={ASSETS} helpTips={t.ui.wheel.helpTips} />}
        hasResourceBarEnd
        bottom={type === BASIC_WHEEL && <WheelQuestTrack controller={controller} />}
      />
      <PageContent
        className="overflow-hidden mask-none"
        columnClassName="flex h-full flex-col items-center gap-3 py-2"
      >
        <div className="[container-type:size] flex min-h-0 w-full flex-1 items-center justify-center">
          {wheel && <WheelSpinner key={type} ref={controller.attach} wheel={wheel} />}
        </div>
      </PageContent>
      <PageFooter
        defaultHref={ROUTES.TAB_HOME}
        end={<StoreLinkButton type={ShopType.wheel} />}
        tabs={<ScrollableTabs tabsStore={tabsStore} />}
      >
        {wheel && <WheelControls wheel={wheel} controller={controller} />}
      </PageFooter>
    </PageContainer>
  );
});
