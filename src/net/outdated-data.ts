import { ErrorCode } from '@/proto-enums';

/**
 * Names of errors that don't result from outdated data in the client. `COMMUNITY_BUG…` isn't included, because the
 * player might have claimed the reward for a bug report on another device.
 */
const UNRELATED_ERRORS =
  /^(BAD_CREDENTIAL|COMMUNITY(?!_BUG)|EMAIL|ERROR|OPERATION|PERMISSION|SENSITIVE|SHARE|USER)|_(NAME_EXISTS|INVALID_FORMAT|MUTED)$/;

export const isCausedByOutdatedData = (refusal: ErrorCode) => !UNRELATED_ERRORS.test(ErrorCode[refusal]);
