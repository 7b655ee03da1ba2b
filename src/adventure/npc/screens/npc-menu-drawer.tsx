/*
 * Renders the drawer that lists what an NPC offers, with one button per menu. The drawer decides
 * nothing about the effect of a button: it hands the chosen menu to `run`, and the caller executes
 * it and closes the drawer. Quest and attack menus get buttons of their own, while the remaining
 * types share one look and differ in icon and label.
 */
import { Footprints, Hand, MessageCircle, PackageOpen, ShoppingBag, type LucideIcon } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { NpcRules } from '@/hero/npc-rules';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { mergeClassNames } from '@/kit/class-names';
import {
  DrawerActions,
  DrawerAside,
  DrawerContent,
  DrawerFooter,
  DrawerHeader,
  DrawerHeaderRow,
  DrawerModal,
  DrawerScroll,
  DrawerTitle,
} from '@/kit/drawer';
import { Separator } from '@/kit/separator';
import { AvatarTile } from '@/kit/tiles';
import { ClaimStatus, MenuType } from '@/proto-enums';
import { BattleButton } from '@/rules/ui/battle-button';
import type { MenuCfg } from '../../map/menu-cfg';
import { MenuHelper } from '../../map/menu-helper';
import { QuestStatusIcon } from '../../quest/screens/quest-status';
import { StoryQuestHelper } from '../../quest/story-quest-helper';
import { getQuestName } from '../../quest/story-quest-texts';
import type { NpcCfg } from '../npc-cfg';
import { MobStats } from './mob-stats';

/**
 * Quests and attacks are absent because `NpcMenuButton` handles them before it looks up an icon
 * here.
 */
const MENU_ICONS: { readonly [type in MenuType]?: LucideIcon } = {
  [MenuType.buy]: ShoppingBag,
  [MenuType.interact]: Hand,
  [MenuType.pick]: PackageOpen,
  [MenuType.talk]: MessageCircle,
  [MenuType.travel]: Footprints,
};

interface MenuActionButtonProps {
  icon?: ReactNode;
  label: ReactNode;
  /**
   * May return a promise, which is passed on to `AsyncButton`.
   */
  onClick: () => unknown;
  className?: string;
}

/**
 * The icon is positioned absolutely so that the label stays centered with or without one. The
 * horizontal padding keeps long labels from running under it.
 */
const MenuActionButton = ({ icon, label, onClick, className }: MenuActionButtonProps) => (
  <AsyncButton
    variant="outline"
    className={mergeClassNames('h-auto min-h-11 w-full min-w-40 py-1.5 text-sm whitespace-normal', className)}
    onClick={onClick}
  >
    <span className="relative flex w-full items-center justify-center px-7">
      <span className="absolute start-0 flex">{icon}</span>
      {label}
    </span>
  </AsyncButton>
);

/**
 * As an observer, the button renders again when observable quest state that it reads changes while
 * the drawer is open.
 */
const NpcMenuButton = observer(function NpcMenuButton({ menu, run }: { menu: MenuCfg; run: () => unknown }) {
  const { t } = useTranslation();
  const { id, type } = menu;
  // For a quest menu, `id` is the id of the quest and not that of an NPC menu.
  if (type === MenuType.quest) {
    // The list of menus is fixed when the drawer opens, so a quest that can no longer be viewed
    // has to hide its own button.
    if (!StoryQuestHelper.canViewQuestDialog(id)) return null;
    const isClaimable = StoryQuestHelper.getClaimStatus(id) === ClaimStatus.claimable;
    return (
      <MenuActionButton
        icon={<QuestStatusIcon questId={id} />}
        label={<span className="font-medium">{getQuestName(t, id)}</span>}
        className={isClaimable ? 'ring-2 ring-gold' : ''}
        onClick={run}
      />
    );
  }
  if (type === MenuType.attack)
    return (
      <BattleButton labelAlign="center" className="w-full" onClick={run}>
        {MenuHelper.getMenuName(t, type)}
      </BattleButton>
    );
  // Undefined for a type without an entry, in which case the button shows only its label.
  const MenuIcon = MENU_ICONS[type];
  return (
    <MenuActionButton
      icon={MenuIcon && <MenuIcon aria-hidden className="size-5" />}
      label={
        type === MenuType.travel ? MenuHelper.getTravelMenuName(t, menu) : MenuHelper.getMenuName(t, type)
      }
      onClick={run}
    />
  );
});

interface NpcMenuDrawerProps {
  npc: NpcCfg;
  /**
   * Already filtered by `openNpc`, with quests first. The drawer shows them in this order and does
   * not check `visible` again.
   */
  menus: readonly MenuCfg[];
  run: (menu: MenuCfg) => unknown;
}

/**
 * The attributes appear only if one of the menus is an attack. The keys of the buttons combine
 * type and id, because quest ids and menu ids come from different sources.
 */
export function NpcMenuDrawer({ npc, menus, run }: NpcMenuDrawerProps) {
  const { t } = useTranslation();
  const icon = NpcRules.resolveIcon(npc);
  return (
    <DrawerModal>
      <DrawerContent>
        <DrawerHeaderRow>
          <DrawerHeader>
            <DrawerTitle>{NpcRules.getNpcName(t, npc.id)}</DrawerTitle>
          </DrawerHeader>
          {icon && (
            <DrawerAside>
              <AvatarTile icon={icon} className="w-20" />
            </DrawerAside>
          )}
        </DrawerHeaderRow>
        {menus.some(({ type }) => type === MenuType.attack) && (
          <>
            <DrawerScroll>
              <MobStats npc={npc} />
            </DrawerScroll>
            <Separator className="mb-3" />
          </>
        )}
        <DrawerFooter className="mt-auto">
          <DrawerActions>
            {menus.map((menu) => (
              <NpcMenuButton key={`${menu.type}-${menu.id}`} menu={menu} run={() => run(menu)} />
            ))}
          </DrawerActions>
        </DrawerFooter>
      </DrawerContent>
    </DrawerModal>
  );
}
