/*
 * Provides the Vietnamese text for login, password reset and the validation messages of the
 * account forms.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/auth';

/**
 * Length limits are arguments, so min filled with 8 reads "ít nhất 8 ký tự" and the text follows
 * whatever limit the caller passes. The username character rule is spelled out in the string
 * instead, so it must be edited whenever the accepted characters change. userHint also promises
 * that an unregistered user gets an account automatically on login.
 */
export const auth: typeof english.auth = {
  account: {
    label: 'Tên người dùng hoặc email',
  },
  backToLogin: 'Quay lại đăng nhập',
  email: {
    invalid: 'Email không hợp lệ',
    label: 'Email',
  },
  forgotPassword: 'Quên mật khẩu?',
  login: {
    agree: 'Tôi đồng ý với',
    apple: 'Đăng nhập bằng Apple',
    failed: 'Đăng nhập thất bại',
    google: 'Đăng nhập bằng Google',
    guest: 'Chơi với tư cách khách',
    label: 'Đăng nhập',
    notSetUp: 'Cách đăng nhập này chưa được thiết lập ở đây. Vui lòng chọn cách khác.',
    terms: 'Điều khoản dịch vụ',
    user: 'Đăng nhập',
    userHint:
      'Bạn có thể đăng nhập bằng tên người dùng hoặc email. Nếu chưa đăng ký, tài khoản sẽ được tạo tự động.',
  },
  password: {
    label: 'Mật khẩu',
    max: createTemplate('Mật khẩu không được vượt quá {1} ký tự'),
    min: createTemplate('Mật khẩu phải có ít nhất {1} ký tự'),
    notMatch: 'Mật khẩu không khớp',
    wrong: 'Sai mật khẩu',
  },
  resetPassword: {
    code: {
      label: 'Mã xác minh',
    },
    label: 'Đặt lại mật khẩu',
    success: 'Đã đặt lại mật khẩu. Hãy đăng nhập bằng mật khẩu mới.',
  },
  username: {
    max: createTemplate('Tên người dùng không được vượt quá {1} ký tự'),
    min: createTemplate('Tên người dùng phải có ít nhất {1} ký tự'),
    regex: 'Tên người dùng chỉ gồm số, chữ cái và @._%+-',
  },
};
