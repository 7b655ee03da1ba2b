/*
 * Renders the character page with two tabs, one for the character's equipment, skills, points and
 * attributes, and one for the mounts. `CharacterPage` gets the tabs store and passes it to the
 * body, where each panel belongs to one tab. The sections read the shared stores while rendering
 * instead of getting data through props, so each can redraw on its own. The page also reports the
 * active tab to `onboardingGuide` and clears it on leaving.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { GuidedBadge } from '@/attention/attention-dots';
import { ROUTES } from '@/core/routes';
import { withSource } from '@/hero/attributes/attr-delta';
import { AttributeRules } from '@/hero/attributes/attribute-rules';
import { ATTRS_ALL, CHARACTER_ATTRIBUTES } from '@/hero/attributes/attribute-table';
import { AttrGrid } from '@/hero/ui/attr-grid';
import { useTranslation } from '@/i18n-shared';
import { IdentifiedGearService } from '@/inventory/identified-gear/identified-gear-service';
import { type MountRecord, mountStore } from '@/inventory/mount/mount-store';
import { Button } from '@/kit/button';
import { AsyncCircleButton } from '@/kit/circle-button';
import { EmptyState } from '@/kit/empty-state';
import { GrowingNumber } from '@/kit/growing-number';
import { MeteorBackground } from '@/kit/meteor-shower';
import { AnimateRisingValues } from '@/kit/rising-values';
import { SectionEntry } from '@/kit/section-entry';
import { VIRTUAL_GRID_DEFAULTS, VirtualGrid } from '@/kit/virtual-grid';
import {
  KeepAliveGate,
  PageContainer,
  PageFooter,
  PageHeader,
  ScrollableTabs,
  type TabDef,
  TabPanel,
  type TabsStore,
  useTabs,
} from '@/page';
import { CharacterRules } from '@/player/character/character-rules';
import { characterStore } from '@/player/character/character-store';
import { playerStore } from '@/player/player-store';
import { AttrSource, Attribute } from '@/proto-enums';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';
import { SkillStripButton } from '@/skills/ui/skill-strip';
import { FreePoints, openCharacterAttrAdjustDrawer, pointsKey } from './attr-drawer';
import { CharacterHeader } from './character-header';
import { openCharacterInheritSkillDrawer } from './inherit-skill-drawer';
import { MountEntry } from './mount-dialogs';

/**
 * The `tab` strings must match those of the panels in `CharacterPageBody` and the check for
 * `mount` in `CharacterPage`. A renamed tab would otherwise have no panel. The labels are
 * functions of `t`, so the array can be built once, before any translation is known.
 */
const CHARACTER_PAGE_TABS: readonly TabDef[] = [
  {
    tab: 'character',
    render: (t) => t.ui.character.character,
    guidedAttention: onboardingGuide.guidedCharacterInnerTabAttention,
  },
  { tab: 'mount', render: (t) => t.ui.bag.mount },
];

/**
 * `getDisplaySkills` gives plain config ids, but the strip takes objects, so each id is wrapped: 7
 * becomes `{ cfgId: 7 }`.
 */
const CharacterSkillsBar = observer(function CharacterSkillsBar() {
  const { t } = useTranslation();
  const { equipAll, unequipAll } = t.ui.gear;
  return (
    <>
      <div className="flex items-center justify-center gap-3">
        <Button onClick={openCharacterInheritSkillDrawer}>{t.ui.character.inheritSkill}</Button>
        <AsyncCircleButton
          packedIcon="icon-unequip-all"
          aria-label={unequipAll}
          data-testid="gear-unequip-all"
          onClick={() => IdentifiedGearService.unequipAll()}
        />
        <AsyncCircleButton
          packedIcon="icon-equip-all"
          aria-label={equipAll}
          data-testid="gear-equip-all"
          onClick={() => IdentifiedGearService.equipAll()}
        >
          <GuidedBadge value={onboardingGuide.guidedCharacterEquipAllAttention} />
        </AsyncCircleButton>
      </div>
      <SkillStripButton skills={CharacterRules.getDisplaySkills().map((cfgId) => ({ cfgId }))} />
    </>
  );
});

/**
 * Shows the temporary points, not the saved ones, so this panel follows the edits made in the
 * drawer. That is why the drawer must discard unsaved points as soon as it starts to close.
 */
const CharacterAttrPanel = observer(function CharacterAttrPanel() {
  const { t } = useTranslation();
  return (
    <SectionEntry
      footer={
        <Button onClick={openCharacterAttrAdjustDrawer}>
          <span className="rounded-sm bg-black/50 px-1.5">
            <FreePoints />
          </span>
          {t.ui.character.attrAllocate}
        </Button>
      }
    >
      <dl className="grid grid-cols-2 gap-x-8 gap-y-2" data-testid="character-attributes">
        {CHARACTER_ATTRIBUTES.map((attr) => (
          <div key={attr} className="flex justify-between">
            <dt>{AttributeRules.getName(t, attr)}</dt>
            <dd className="font-medium tabular-nums">
              <GrowingNumber showGain value={characterStore.tempPoints[pointsKey(attr)]} format={String} />
            </dd>
          </div>
        ))}
      </dl>
    </SectionEntry>
  );
});

/**
 * Sets which attributes the grid lists, with the movement speed at the end.
 */
const SHOWN_ATTRS = [...ATTRS_ALL, Attribute.moveSpeed];

const CharacterAttrs = observer(function CharacterAttrs() {
  // The mount's attributes are added to this object in place, so `calcAttrs` has to return a new
  // one on each call. With a shared object, each render would add the mount again.
  const attrs = CharacterRules.calcAttrs();
  // `calcAttrs` doesn't include the mount.
  const mount = mountStore.findById(characterStore.mount);
  // `withSource` tags the attributes with `AttrSource.mount` before they are added. If no mount is
  // found, the grid shows the calculated attributes unchanged.
  if (mount) attrs.addTraced(withSource(AttrSource.mount, mount.cfg.attrs));
  return <AttrGrid hasDarkBackground attrs={attrs} list={SHOWN_ATTRS} />;
});

/**
 * This function and the next one need nothing from the component. Defined here, they stay the same
 * between renders of the grid.
 */
const idOf = ({ id }: MountRecord) => id;
const renderMount = (mount: MountRecord) => <MountEntry mount={mount} />;

const CharacterMountTab = observer(function CharacterMountTab() {
  const { t } = useTranslation();
  const { mounts } = mountStore;
  if (!mounts.length) return <EmptyState fill message={t.ui.bag.empty.mount} />;
  return <VirtualGrid {...VIRTUAL_GRID_DEFAULTS} items={mounts} renderItem={renderMount} getItemKey={idOf} />;
});

/**
 * The subject is the player's id, so it stays the same while the level, points and attributes
 * change, and it differs for another player.
 */
export const CharacterTabContent = observer(function CharacterTabContent() {
  return (
    <AnimateRisingValues subject={playerStore.id}>
      <CharacterHeader />
      <CharacterSkillsBar />
      <CharacterAttrPanel />
      <CharacterAttrs />
    </AnimateRisingValues>
  );
});

/**
 * The footer is a sibling of the panels and not part of one, so the tab bar is rendered whichever
 * tab is active.
 */
const CharacterPageBody = observer(function CharacterPageBody({ tabsStore }: { tabsStore: TabsStore }) {
  return (
    <>
      <TabPanel tabsStore={tabsStore} tab="character" columnClassName="flex flex-col gap-4">
        <CharacterTabContent />
      </TabPanel>
      <TabPanel tabsStore={tabsStore} tab="mount">
        <CharacterMountTab />
      </TabPanel>
      <PageFooter hideBack defaultHref={ROUTES.TAB_HOME} tabs={<ScrollableTabs tabsStore={tabsStore} />} />
    </>
  );
});

export const CharacterPage = observer(function CharacterPage() {
  const { t } = useTranslation();
  const tabsStore = useTabs({ defs: CHARACTER_PAGE_TABS, identity: ROUTES.TAB_CHARACTER });
  const { tab } = tabsStore;
  // Reports the tab after the first render and after each change. `void` makes the effect return
  // `undefined`, because React would take a returned function as the cleanup.
  useEffect(() => void onboardingGuide.setCharacterPageTab(tab), [tab]);
  // A separate effect without dependencies, so that the tab is cleared on unmount. As the cleanup
  // of the effect above, it would also run at each tab change, and the guide would get `null`
  // between two tabs.
  useEffect(() => () => void onboardingGuide.setCharacterPageTab(null), []);
  // The header depends on the active tab and sits outside `KeepAliveGate`, so it is chosen here,
  // while the body gets the tabs store and handles its panels itself.
  return (
    <PageContainer>
      <MeteorBackground number={8} />
      {tab === 'mount' ? (
        <PageHeader title={t.ui.bag.mount} headerClassName="mount-page-header" />
      ) : (
        <PageHeader hideTitle title={t.ui.main.tabs.character} headerClassName="min-h-0!" />
      )}
      <KeepAliveGate>
        <CharacterPageBody tabsStore={tabsStore} />
      </KeepAliveGate>
    </PageContainer>
  );
});
