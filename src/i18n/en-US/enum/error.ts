import { enumTexts } from '@/i18n-shared/enum-texts';
import { ErrorCode } from '@/proto-enums';
import { accountErrors } from './account-errors';
import { communityErrors } from './community-errors';
import { gameErrors } from './game-errors';
import { generalErrors } from './general-errors';
import { heroErrors } from './hero-errors';

export const error = enumTexts(ErrorCode, {
  ...accountErrors,
  ...communityErrors,
  ...heroErrors,
  ...gameErrors,
  ...generalErrors,
});
