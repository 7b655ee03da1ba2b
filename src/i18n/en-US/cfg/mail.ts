/*
 * Gives each mail type an English title and content, both stored as templates that are filled in
 * when a mail is shown. The record is keyed by the MailType enum, so a new member of the enum
 * fails to compile until it has an entry here. Ranking mails take a rank, while fixed notices such
 * as auctionSold take no values.
 */
import { type Template, createMarkupTemplate, createTemplate } from '@/i18n-shared/template';
import { MailType } from '@/proto-enums';

/**
 * adminSent has no wording of its own: title and content come whole from the mail's values, and it
 * is the only entry built with createMarkupTemplate. userSent goes through createTemplate like the
 * rest, so don't swap the two helpers. It also has no title value; its title is derived from the
 * content by the trunc tag with the argument 20, so both templates read the same {content}.
 */
export const mail: Readonly<Record<MailType, { title: Template; content: Template }>> = {
  [MailType.adminSent]: {
    title: createMarkupTemplate('{title}'),
    content: createMarkupTemplate('{content}'),
  },
  [MailType.arenaDaily]: {
    title: createTemplate('Daily Arena Reward - Rank {rank}'),
    content: createTemplate("In today's arena ranking, you placed rank {rank}. Please claim your rewards."),
  },
  [MailType.arenaSeason]: {
    title: createTemplate('Arena Season Reward - Rank {rank}'),
    content: createTemplate(
      'In the previous arena season ranking, you placed rank {rank}. Please claim your rewards.',
    ),
  },
  [MailType.auctionSold]: {
    title: createTemplate('Auction Sold'),
    content: createTemplate('Your auction has been sold. Please claim your after-tax earnings.'),
  },
  [MailType.starterReward]: {
    title: createTemplate('Starter Pack'),
    content: createTemplate(
      'Welcome to Quarnveil, adventurer! The road ahead is long, so we have packed a few things for you. Claim your Starter Pack and may the dawn light your way.',
    ),
  },
  [MailType.teamArenaDaily]: {
    title: createTemplate('Daily Team Arena Reward - Rank {rank}'),
    content: createTemplate(
      "In today's team arena ranking, you placed rank {rank}. Please claim your rewards.",
    ),
  },
  [MailType.teamArenaSeason]: {
    title: createTemplate('Team Arena Season Reward - Rank {rank}'),
    content: createTemplate(
      'In the previous team arena season ranking, you placed rank {rank}. Please claim your rewards.',
    ),
  },
  [MailType.treasureBossKiller]: {
    title: createTemplate('Treasure Lord Slayer Reward'),
    content: createTemplate('You defeated a boss discovered by a friend. Please claim your rewards.'),
  },
  [MailType.treasureBossOwner]: {
    title: createTemplate('Treasure Lord Discoverer Reward'),
    content: createTemplate('The boss you discovered has been defeated. Please claim your rewards.'),
  },
  [MailType.treasureBossSeason]: {
    title: createTemplate('Treasure Point Reward - Rank {rank}'),
    content: createTemplate(
      'After a week of effort, you reached rank {rank} in the treasure point rankings. Please claim your rewards.',
    ),
  },
  [MailType.userSent]: {
    title: createTemplate('[trunc:{content}:20]'),
    content: createTemplate('{content}'),
  },
};
