/*
 * Chooses the small sign that tells the player what an NPC has to offer. `NpcStatusBadge` gathers
 * the quest status and the first available menu from the stores, and `NpcStatusIcon` turns them
 * into a picture with a text for screen readers. The icon component reads no game state itself, so
 * it can also be used with a status or menu from elsewhere.
 */
import { Hand, MessageCircle, Swords } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { QuestionIcon } from '@/kit/question-icon';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { ClaimStatus, MenuType } from '@/proto-enums';
import { conditionStore } from '@/rules/condition-store';
import { StoryQuestHelper } from '../../quest/story-quest-helper';
import { findActiveQuestTalk } from '../../quest/story-quest-texts';
import type { NpcCfg } from '../npc-cfg';

type Sign = ComponentType<{ className?: string; 'aria-hidden'?: boolean }>;

const ExclamationIcon: Sign = (props) => (
  <svg viewBox="0 0 24 24" fill="currentColor" {...props}>
    <path d="M9 3.2C9 2.5 9.5 2 10.2 2h3.6c.7 0 1.2.5 1.2 1.2l-.8 11.2c0 .6-.5 1.1-1.1 1.1h-2.2c-.6 0-1.1-.5-1.1-1.1L9 3.2Z" />
    <rect x="9.7" y="17.6" width="4.6" height="4.6" rx="1.4" />
  </svg>
);

/**
 * Active and claimable quests share the question mark and differ only in color. A status without
 * an entry, such as `claimed`, shows no quest sign.
 */
const QUEST_SIGNS: { readonly [status in ClaimStatus]?: readonly [Sign, color: string] } = {
  [ClaimStatus.acceptable]: [ExclamationIcon, 'text-yellow-400'],
  [ClaimStatus.active]: [QuestionIcon, 'text-primary'],
  [ClaimStatus.claimable]: [QuestionIcon, 'text-yellow-400'],
  [ClaimStatus.failed]: [QuestionIcon, 'text-red-500'],
};
/**
 * Types without an entry, such as `buy` and `travel`, have no sign.
 */
const MENU_SIGNS: { readonly [type in MenuType]?: readonly [Sign, color: string] } = {
  [MenuType.talk]: [MessageCircle, 'text-yellow-400'],
  [MenuType.interact]: [Hand, 'text-yellow-400'],
  [MenuType.attack]: [Swords, 'text-red-400'],
};

interface NpcStatusIconProps {
  /** The status of a quest. It takes precedence over `menu`. */
  status?: ClaimStatus | null;
  /** The first menu that the NPC offers. */
  menu?: MenuType;
  className?: string;
}

export function NpcStatusIcon({ status, menu, className }: NpcStatusIconProps) {
  const { t } = useTranslation();
  // The comparison with null lets a status with the numeric value 0 through. For a status without
  // a sign the result is undefined, so a claimed quest does not hide the sign of the menu.
  const quest = status != null && QUEST_SIGNS[status];
  const sign = quest || (menu !== undefined && MENU_SIGNS[menu]);
  if (!sign) return null;
  // The name starts with a capital because JSX would treat a lowercase name as an HTML element.
  const [Picture, color] = sign;
  return (
    <>
      <Picture
        aria-hidden
        className={mergeClassNames('shrink-0 drop-shadow-[0_1px_1px_#000]', color, className)}
      />
      <ScreenReaderText>{quest ? t.enum.claimStatus[status] : t.enum.menuType[menu!]}</ScreenReaderText>
    </>
  );
}

/**
 * Being an observer, the badge follows changes of the observable state that the quest and
 * condition lookups read.
 */
export const NpcStatusBadge = observer(function NpcStatusBadge({ npc }: { npc: NpcCfg }) {
  const { t } = useTranslation();
  // A conversation for an active quest counts as a talk menu, even if the NPC has none configured.
  // Otherwise only the first visible menu counts: if that is `travel`, a later attack gets no
  // sign.
  const menu = findActiveQuestTalk(t, npc.id)
    ? MenuType.talk
    : npc.menus.find(({ visible }) => conditionStore.satisfy(visible))?.type;
  return (
    <NpcStatusIcon
      status={StoryQuestHelper.getNpcClaimStatus(npc.id)}
      menu={menu}
      className="size-4 md:size-5"
    />
  );
});
