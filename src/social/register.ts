/*
 * Connects the social features to the app as a side effect of being imported: attention for the
 * social tab and components for rich text. The attention sources are functions, so the stores are
 * read when asked, not at import.
 */
import { registerTabAttention } from '@/attention/tab-attention';
import { registerRichText } from '@/i18n-shared';
import { chatStore } from './chat/chat-store';
import { contactStore } from './contact/contact-store';
import { friendshipStore } from './contact/friendship-store';
import { mailStore } from './mail/mail-store';
import { PlayerMention, PlayerNameLevel } from './player/player-entry';

registerTabAttention('social', () => chatStore.attention);
registerTabAttention('social', () => contactStore.attention || friendshipStore.attention);
registerTabAttention('social', () => mailStore.attention);
registerRichText({ PlayerMention, PlayerNameLevel });
