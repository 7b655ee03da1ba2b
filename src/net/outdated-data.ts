import { ErrorCode } from '@/proto-enums';

/**
 * Errors after which reloading the client's data doesn't help. After a `COMMUNITY_BUG…` error, it can help: the player
 * might have used another device to claim the reward for a bug report.
 */
const UNRELATED_ERRORS =
  /^(BAD_CREDENTIAL|COMMUNITY(?!_BUG)|EMAIL|ERROR|OPERATION|PERMISSION|SENSITIVE|SHARE|USER)|_(NAME_EXISTS|INVALID_FORMAT|MUTED)$/;

export const isCausedByOutdatedData = (refusal: ErrorCode) => !UNRELATED_ERRORS.test(ErrorCode[refusal]);
