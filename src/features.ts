/**
 * The stores of all features. Each module is imported for its effect: it enters its store into the start-up
 * (`registerTier`) and its readers into the registries. Fetched once the user is a player.
 */
import '@/shell/server-push-store';
import '@/player/player-store';
import '@/rules/condition-store';
import '@/hero/artifact/artifact-store';
import '@/hero/hero-store';
import '@/hero/lineup/lineup-store';
import '@/hero/ui/hero-preview';
import '@/guild/buff/guild-buff-attrs';
import '@/guild/buff/guild-buff-store';
import '@/guild/guild-store';
import '@/hero-screens/lineup-edit/prepare-lineup';
import '@/inventory/gem/gem-table';
import '@/inventory/dialogs';
import '@/inventory/gear/gear-store';
import '@/inventory/item/item-store';
import '@/inventory/mount/mount-store';
import '@/inventory/tables';
import '@/inventory/trinket/trinket-store';
import '@/modes/campaign/campaign-store';
import '@/modes/tower/tower-store';
import '@/player/character/character-store';
import '@/player/vip/vip-store';
import '@/quests/achievement/achievement-store';
import '@/quests/battle-pass/battle-pass-store';
import '@/quests/daily/daily-quest-store';
import '@/quests/event/event-store';
import '@/quests/referral/referral-store';
import '@/quests/wheel/wheel-shop-store';
import '@/quests/wheel/wheel-store';
import '@/shops/payment/payments';
import '@/shops/store/shop-service';
import '@/shops/summon/summon-store';
import '@/shops/themed-summon/themed-summon-store';
import '@/skills/skill-attrs';
import '@/social/chat/chat-store';
import '@/social/contact/friendship-store';
import '@/social/evict-store';
import '@/social/mail/mail-store';
import '@/social/player/player-entry';
import '@/rules/results/reward-display';
import '@/rules/ui/item-detail';
import '@/inventory/ui/thing-detail';
// Last, since it follows what the others hold.
import '@/shell/guide/onboarding-guide';
