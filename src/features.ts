/**
 * Imports the `register.ts` of every feature, which connects the feature to the game, for example by registering its
 * stores. This file is loaded after the user has signed in as a player.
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
// Last, because `shell` contains the guide, which depends on all other features.
import '@/shell/register';
