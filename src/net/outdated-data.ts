import { ErrorCode } from '@/proto-enums';

/**
 * Names of errors with other causes than outdated data: wrong passwords, rejected texts, server problems.
 * `COMMUNITY_BUG…` can result from outdated data: the player might have claimed the reward for a bug report on another
 * device.
 */
const OTHER_CAUSES =
  /^(BAD_CREDENTIAL|COMMUNITY(?!_BUG)|EMAIL|ERROR|OPERATION|PERMISSION|SENSITIVE|SHARE|USER)|_(NAME_EXISTS|INVALID_FORMAT|MUTED)$/;

/** Whether the server refuses the action because the client's data is outdated. */
export const isCausedByOutdatedData = (refusal: ErrorCode) => !OTHER_CAUSES.test(ErrorCode[refusal]);
