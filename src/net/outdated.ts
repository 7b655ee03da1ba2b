import { ErrorCode } from '@/proto-enums';

/**
 * By their names, refusals that say nothing new of the game: of an account, of what somebody has written, of an
 * empty purse, or of a server in trouble.
 */
const NO_NEWS =
  /^(ACCOUNT|BAD_CREDENTIAL|COMMUNITY|EMAIL|ERROR|OPERATION|PERMISSION|SENSITIVE|SHARE|USER)|_(NAME_EXISTS|INVALID_FORMAT|MUTED)$|^PLAYER_.*_INSUFFICIENT$/;

/** The screen has offered what the server refuses, so it shows something that has changed elsewhere. */
export const isOutdated = (refusal: ErrorCode) => !NO_NEWS.test(ErrorCode[refusal]);
