/*
 * Defines the chat, mail and friends tabs in their listed order, with a translated label and an
 * attention check for each.
 */
import type { TabDef } from '@/page';
import { ContactType } from '@/proto-enums';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';
import { chatStore } from '../chat/chat-store';
import { contactStore } from '../contact/contact-store';
import { friendshipStore } from '../contact/friendship-store';
import { mailStore } from '../mail/mail-store';

export const SOCIAL_TABS: readonly TabDef[] = [
  { tab: 'chat', render: (t) => t.ui.chat.label, attention: () => chatStore.attention },
  {
    tab: 'mail',
    render: (t) => t.ui.mail.label,
    // Passed as a function, so the store is read when the check runs and not once when this module
    // loads.
    attention: () => mailStore.attention,
    guidedAttention: () => onboardingGuide.guidedFabMailAttention,
  },
  {
    tab: 'friends',
    render: (t) => t.enum.contactType[ContactType.FRIEND],
    // One of the two stores is enough to mark the tab.
    attention: () => friendshipStore.attention || contactStore.attention,
  },
];
