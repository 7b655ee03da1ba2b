import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/sys';

export const sys: typeof english.sys = {
  confirmTip: '계속하시겠습니까?',
  disconnected: '연결 끊김',
  maintenanceRestarting: '서버 재시작 중',
  reconnecting: '다시 연결하는 중…',
  retryCount: '시도 횟수',
  retryCountdown: createTemplate('{1, plural, other {#초 후 다시 시도}}'),
  selectServer: '서버 선택',
  serverClosed: '서버 점검 중이에요.',
  serverClosedHint: '몇 분 뒤에 다시 와 주세요.',
  serverFull: '서버 인원 초과',
  serverFullHint: '접속한 모험가가 너무 많아요. 잠시 후 다시 시도해 주세요.',
  success: '완료',
};
