/*
 * Shows the drawer of one area: a banner with the difficulty and the number of cleared stages,
 * then an entry for each stage in table order. The area is fixed when the drawer opens, while its
 * state and count are read from the campaign store on rendering, so they follow the player's
 * progress. The banner and the state rule are shared with the area card, so that both show the
 * same state.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import {
  DrawerContent,
  DrawerDescription,
  DrawerHeader,
  DrawerModal,
  DrawerScroll,
  DrawerTitle,
} from '@/kit/drawer';
import { openDialog } from '@/kit/open-dialog';
import { QualityStyle } from '@/kit/quality-style';
import { CampaignRules } from '../campaign-rules';
import { campaignStore } from '../campaign-store';
import { areaName } from '../stage-label';
import type { CampaignArea } from '../tables/campaign-areas';
import { CampaignAreaBanner, areaState } from './area-card';
import { CampaignStageEntry } from './stage-entry';

/**
 * The keys must match the states that areaState returns, since the colour is looked up directly by
 * them.
 */
const COUNT_COLORS = { locked: 'text-red-400', current: 'text-green-400', passed: 'text-white' };

/**
 * Is an observer of its own, so a cleared stage renders this card again without the whole drawer.
 * For an area of 10 stages with 4 cleared, the count reads as the fraction of 4 and 10, in green
 * as the area is current.
 */
const ProgressCard = observer(function ProgressCard({ area }: { area: CampaignArea }) {
  const { t } = useTranslation();
  const state = areaState(area);
  const cleared = CampaignRules.getClearedCount(area, campaignStore.clearedId);
  return (
    <CampaignAreaBanner area={area} state={state} className="shrink-0">
      <span className="absolute inset-x-3 bottom-2 flex items-center justify-between gap-2 text-sm text-outline">
        <span className={mergeClassNames('font-medium', QualityStyle.text(area.quality))}>
          {t.enum.difficulty[area.difficulty]}
        </span>
        <span>
          {t.ui.campaign.progress}{' '}
          <span className={COUNT_COLORS[state]}>{t.tpl.fraction(cleared, area.cfgs.length)}</span>
        </span>
      </span>
    </CampaignAreaBanner>
  );
});

/**
 * Stages are numbered by their place in the area, starting at 1, while the key is the stage's own
 * id. The first stage of any area is thus number 1, whatever its id is.
 */
const CampaignAreaDrawer = observer(function CampaignAreaDrawer({ area }: { area: CampaignArea }) {
  const { t } = useTranslation();
  return (
    <DrawerModal>
      <DrawerContent fillHeight data-testid="campaign-area-drawer">
        <DrawerHeader>
          <DrawerTitle>{areaName(t, area.areaId)}</DrawerTitle>
        </DrawerHeader>
        <DrawerDescription className="sr-only" />
        <DrawerScroll className="flex flex-col gap-2 pb-3">
          <ProgressCard area={area} />
          {area.cfgs.map((stage, index) => (
            <CampaignStageEntry key={stage.id} stage={stage} stageNumber={index + 1} />
          ))}
        </DrawerScroll>
      </DrawerContent>
    </DrawerModal>
  );
});

export const openCampaignAreaDrawer = (area: CampaignArea) =>
  openDialog(() => <CampaignAreaDrawer area={area} />);
