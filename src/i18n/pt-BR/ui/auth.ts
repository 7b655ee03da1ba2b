/*
 * Provides the Portuguese texts for signing in, checking credentials and resetting a password.
 * Length messages are templates, so the limits come from the caller.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/auth';

/**
 * The consent line is split in two: login.agree ends in "os" and login.terms completes it as "Eu
 * concordo com os Termos de Serviço", so both must agree in gender and number. The username.regex
 * text is a message, not a pattern; it lists the permitted characters and has to match the actual
 * validation rule.
 */
export const auth: typeof english.auth = {
  account: {
    label: 'Usuário ou e-mail',
  },
  backToLogin: 'Voltar ao login',
  email: {
    invalid: 'Formato de e-mail inválido',
    label: 'E-mail',
  },
  forgotPassword: 'Esqueceu a senha?',
  login: {
    agree: 'Eu concordo com os',
    apple: 'Entrar com Apple',
    failed: 'Falha no login',
    google: 'Entrar com Google',
    guest: 'Entrar como convidado',
    label: 'Entrar',
    notSetUp: 'Esta forma de login não está configurada aqui. Escolha outra.',
    terms: 'Termos de Serviço',
    user: 'Entrar',
    userHint:
      'Você pode entrar com nome de usuário ou e-mail. Se ainda não tiver conta, ela será criada automaticamente.',
  },
  password: {
    label: 'Senha',
    max: createTemplate('A senha não pode exceder {1} caracteres'),
    min: createTemplate('A senha deve ter pelo menos {1} caracteres'),
    notMatch: 'As senhas não coincidem',
    wrong: 'Senha incorreta',
  },
  resetPassword: {
    code: {
      label: 'Código de verificação',
    },
    label: 'Redefinir senha',
    success: 'Senha redefinida. Entre com a nova senha.',
  },
  username: {
    max: createTemplate('O nome de usuário não pode exceder {1} caracteres'),
    min: createTemplate('O nome de usuário deve ter pelo menos {1} caracteres'),
    regex: 'O nome de usuário pode conter números, letras e @._%+-',
  },
};
