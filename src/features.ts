/**
 * All features: their stores enter the start-up, and each `register.ts` says what the feature gives to others.
 * Fetched once the user is a player.
 */
import '@/rules/register';
import '@/player/register';
import '@/hero/register';
import '@/inventory/register';
import '@/skills/register';
import '@/guild/register';
import '@/modes/register';
import '@/adventure/register';
import '@/quests/register';
import '@/shops/register';
import '@/social/register';
// Last, since the guide follows what the others hold.
import '@/shell/register';
