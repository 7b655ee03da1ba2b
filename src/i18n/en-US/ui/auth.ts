import { createTemplate } from '@/i18n-shared/template';

export const auth = {
  account: {
    label: 'Username or Email',
  },
  backToLogin: 'Back to log in',
  email: {
    invalid: 'Invalid email format',
    label: 'Email',
  },
  forgotPassword: 'Forgot password?',
  login: {
    agree: 'I agree to the',
    apple: 'Sign in with Apple',
    failed: 'Log-in failed',
    google: 'Sign in with Google',
    guest: 'Guest Login',
    label: 'Log In',
    notSetUp: 'This way of signing in is not set up here. Please choose another one.',
    terms: 'Terms of Service',
    user: 'Log In',
    userHint:
      "You can log in with a username or email. An account will be created automatically if you haven't registered yet.",
  },
  password: {
    label: 'Password',
    max: createTemplate('Password must not exceed {1} characters'),
    min: createTemplate('Password must be at least {1} characters'),
    notMatch: 'Passwords do not match',
    wrong: 'Incorrect password',
  },
  resetPassword: {
    code: {
      label: 'Verification Code',
    },
    label: 'Reset Password',
    success: 'Password reset. Please log in with your new password.',
  },
  username: {
    max: createTemplate('Username must not exceed {1} characters'),
    min: createTemplate('Username must be at least {1} characters'),
    regex: 'Username may contain numbers, letters, and @._%+-',
  },
};
