/**
 * Words code entry and password fields; code covers the code's own messages, while the sending
 * buttons sit beside it.
 */
export const verifyCode = {
  code: {
    invalid: 'Invalid verification code format',
    sent: 'Verification code sent',
  },
  confirmPassword: 'Confirm Password',
  currentPassword: {
    label: 'Current Password',
    placeholder: 'Enter current password',
  },
  password: 'Password',
  resendCode: 'Resend Code',
  sendCode: 'Send Code',
};
