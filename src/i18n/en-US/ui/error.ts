/**
 * Pairs a short reason with a longer description for the 403, 404 and unknown error pages; only
 * the unknown one asks for a new login.
 */
export const error = {
  page403: {
    description: 'You do not have the necessary permissions to view this resource.',
    reason: 'Access Forbidden',
  },
  page404: {
    description: "This page doesn't exist.",
    reason: 'Page Not Found',
  },
  pageUnknown: {
    description: 'Sorry, the app encountered a system error. Please log in again.',
    reason: 'System Error',
  },
  returnToMainCity: 'Return',
};
