import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/share';

export const share: typeof english.share = {
  cardTitle: {
    teamArenaInvite: '팀 아레나 초대',
  },
  channelPicker: '공유 대상',
  expired: '만료됨',
  expiresAt: createTemplate('{1} 만료'),
  friendSearch: '친구 검색',
  friendsEmpty: '친구를 찾지 못했어요',
  goView: '보기',
  joinReason: {
    alreadyMember: '이미 길드에 속해 있어요',
    conditionNotMet: '길드 가입 조건을 만족하지 않아요',
    full: '길드 정원이 가득 찼어요',
    notRecruiting: '모집하지 않는 길드예요',
  },
  label: '공유',
  success: '공유했어요',
  type: {
    auctionListing: '경매 물품',
    guildInvite: '길드 초대',
    hero: '영웅',
    identifiedGear: '감정된 장비',
    mount: '탈것',
    teamArenaInvite: '팀 아레나 초대',
    trinket: '장신구',
  },
  unavailable: {
    delisted: '등록이 취소된 물품이에요',
    destroyed: '더는 존재하지 않는 아이템이에요',
    expired: '만료된 물품이에요',
    notFound: '더는 찾을 수 없어요',
    sold: '이미 팔렸어요',
  },
};
