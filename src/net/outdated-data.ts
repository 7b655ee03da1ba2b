import { ErrorCode } from '@/proto-enums';

/**
 * Names of errors that don't result from outdated data: wrong passwords, rejected texts, server problems.
 * `COMMUNITY_BUG…` isn't one of them, because the player might have claimed the reward for a bug report on another
 * device.
 */
const OTHER_CAUSES =
  /^(BAD_CREDENTIAL|COMMUNITY(?!_BUG)|EMAIL|ERROR|OPERATION|PERMISSION|SENSITIVE|SHARE|USER)|_(NAME_EXISTS|INVALID_FORMAT|MUTED)$/;

/**
 * Whether the error shows that the client's data is outdated: the screen has offered an action that the server refuses.
 */
export const isCausedByOutdatedData = (refusal: ErrorCode) => !OTHER_CAUSES.test(ErrorCode[refusal]);
