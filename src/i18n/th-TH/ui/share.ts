/*
 * Supplies the Thai texts for sharing things with a channel or a friend, including the reasons why
 * a guild cannot be joined or a shared listing can no longer be opened.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/share';

/**
 * expiresAt is a template whose {1} takes the time, while expired is a fixed text. teamArenaInvite
 * stands under both cardTitle and type, so a new wording has to go into both places.
 */
export const share: typeof english.share = {
  cardTitle: {
    teamArenaInvite: 'คำเชิญทีมอารีน่า',
  },
  channelPicker: 'แชร์กับ',
  expired: 'หมดอายุ',
  expiresAt: createTemplate('หมดอายุ {1}'),
  friendSearch: 'ค้นหาเพื่อน',
  friendsEmpty: 'ไม่พบเพื่อน',
  goView: 'ดู',
  joinReason: {
    alreadyMember: 'คุณอยู่ในกิลด์แล้ว',
    conditionNotMet: 'คุณไม่ผ่านเงื่อนไขของกิลด์',
    full: 'กิลด์นี้เต็มแล้ว',
    notRecruiting: 'กิลด์นี้ไม่เปิดรับ',
  },
  label: 'แชร์',
  success: 'แชร์แล้ว',
  type: {
    auctionListing: 'รายการประมูล',
    guildInvite: 'คำเชิญกิลด์',
    hero: 'ฮีโร่',
    identifiedGear: 'อุปกรณ์ที่ระบุแล้ว',
    mount: 'พาหนะ',
    teamArenaInvite: 'คำเชิญทีมอารีน่า',
    trinket: 'เครื่องประดับ',
  },
  unavailable: {
    delisted: 'รายการนี้ถูกถอนแล้ว',
    destroyed: 'ไอเทมนี้ไม่มีแล้ว',
    expired: 'รายการนี้หมดอายุแล้ว',
    notFound: 'ไม่พบรายการนี้แล้ว',
    sold: 'ขายไปแล้ว',
  },
};
