/*
 * Combines the attention flags of several stores. These are functions, not constants, so each call
 * reads the current values, and a MobX observer that calls them renders again on changes.
 */
import { vipStore } from '@/player/vip/vip-store';
import { accountBindRewardStore } from '@/quests/gift/gift-status-store';
import { identityStore } from '../account/identity-store';
import { updateManager } from '../update/update-manager';

export const vipAttention = () => vipStore.attention;
export const accountAttention = () => accountBindRewardStore.attention || identityStore.guestBindAttention;
export const updateAttention = () => updateManager.attention;

export const settingsAttention = () => updateAttention() || vipAttention() || accountAttention();
