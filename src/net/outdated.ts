import { ErrorCode } from '@/proto-enums';

/**
 * By their names, refusals that say nothing new of the game: of a password, of what somebody has written, or of a
 * server in trouble. The reward for a bug report may have been claimed elsewhere.
 */
const NO_NEWS =
  /^(BAD_CREDENTIAL|COMMUNITY(?!_BUG)|EMAIL|ERROR|OPERATION|PERMISSION|SENSITIVE|SHARE|USER)|_(NAME_EXISTS|INVALID_FORMAT|MUTED)$/;

/** The screen has offered what the server refuses, so it shows something that has changed elsewhere. */
export const isOutdated = (refusal: ErrorCode) => !NO_NEWS.test(ErrorCode[refusal]);
