/*
 * Vietnamese titles and bodies of system, reward and player mail, selected by `MailType`. Both
 * parts of a mail are templates, even where the text is fixed, so callers can treat all types
 * alike. Placeholders are filled by name, and the same values serve title and body; the English
 * table supplies the shape to match.
 */
import { createMarkupTemplate, createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/mail';
import { MailType } from '@/proto-enums';

/**
 * Arena, team arena and treasure ranking mails need `rank`, while the auction, starter and
 * treasure boss reward mails need no values. `adminSent` has no wording of its own: title and
 * content both come from the sender and use the markup variant. `userSent` takes only `content`,
 * and its title is built from that same text through the `trunc` token with 20 as its argument.
 */
export const mail: typeof english.mail = {
  [MailType.adminSent]: {
    title: createMarkupTemplate('{title}'),
    content: createMarkupTemplate('{content}'),
  },
  [MailType.arenaDaily]: {
    title: createTemplate('Phần thưởng Đấu trường hàng ngày - Hạng {rank}'),
    content: createTemplate(
      'Trong bảng xếp hạng đấu trường hôm nay, bạn đạt hạng {rank}. Vui lòng nhận phần thưởng.',
    ),
  },
  [MailType.arenaSeason]: {
    title: createTemplate('Phần thưởng mùa Đấu trường - Hạng {rank}'),
    content: createTemplate(
      'Trong bảng xếp hạng đấu trường mùa trước, bạn đạt hạng {rank}. Vui lòng nhận phần thưởng.',
    ),
  },
  [MailType.auctionSold]: {
    title: createTemplate('Đã bán đấu giá'),
    content: createTemplate('Đấu giá của bạn đã được bán. Vui lòng nhận số tiền sau thuế.'),
  },
  [MailType.starterReward]: {
    title: createTemplate('Gói khởi đầu'),
    content: createTemplate(
      'Chào mừng bạn đến với game indie của tôi! Tôi rất mong nhận được phản hồi hoặc gợi ý từ bạn. Hãy nhận gói khởi đầu này và tận hưởng hành trình!',
    ),
  },
  [MailType.teamArenaDaily]: {
    title: createTemplate('Phần thưởng đấu trường đội hàng ngày - Hạng {rank}'),
    content: createTemplate(
      'Trong bảng xếp hạng đấu trường đội hôm nay, bạn đạt hạng {rank}. Hãy nhận phần thưởng.',
    ),
  },
  [MailType.teamArenaSeason]: {
    title: createTemplate('Phần thưởng mùa giải đấu trường đội - Hạng {rank}'),
    content: createTemplate(
      'Trong bảng xếp hạng mùa giải đấu trường đội trước, bạn đạt hạng {rank}. Hãy nhận phần thưởng.',
    ),
  },
  [MailType.treasureBossKiller]: {
    title: createTemplate('Phần thưởng tiêu diệt lãnh chúa kho báu'),
    content: createTemplate(
      'Bạn đã đánh bại lãnh chúa kho báu do bạn bè phát hiện. Vui lòng nhận phần thưởng.',
    ),
  },
  [MailType.treasureBossOwner]: {
    title: createTemplate('Phần thưởng người phát hiện lãnh chúa kho báu'),
    content: createTemplate('Lãnh chúa kho báu bạn phát hiện đã bị đánh bại. Vui lòng nhận phần thưởng.'),
  },
  [MailType.treasureBossSeason]: {
    title: createTemplate('Phần thưởng điểm kho báu - Hạng {rank}'),
    content: createTemplate(
      'Sau một tuần nỗ lực, bạn đạt hạng {rank} trong bảng xếp hạng điểm kho báu. Hãy nhận phần thưởng của bạn.',
    ),
  },
  [MailType.userSent]: {
    title: createTemplate('[trunc:{content}:20]'),
    content: createTemplate('{content}'),
  },
};
