/*
 * Mexican Spanish texts for signing in, creating an account and resetting a password. Keys are
 * grouped by form field or step, and the group layout must follow the English object for the file
 * to compile.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/auth';

/**
 * login.agree stops at "Acepto los" so that login.terms can complete the sentence. The length
 * messages take their limit as {1}, so changing a limit needs no new translation: 8 gives "al
 * menos 8 caracteres". username.regex spells out the permitted characters by hand and has to be
 * edited whenever the accepted set changes.
 */
export const auth: typeof english.auth = {
  account: {
    label: 'Usuario o correo',
  },
  backToLogin: 'Volver a iniciar sesión',
  email: {
    invalid: 'Formato de correo no válido',
    label: 'Correo',
  },
  forgotPassword: '¿Olvidaste tu contraseña?',
  login: {
    agree: 'Acepto los',
    apple: 'Iniciar sesión con Apple',
    failed: 'No se pudo iniciar sesión',
    google: 'Iniciar sesión con Google',
    guest: 'Entrar como invitado',
    label: 'Iniciar sesión',
    notSetUp: 'Esta forma de entrar no está configurada aquí. Elige otra.',
    terms: 'Términos de servicio',
    user: 'Iniciar sesión',
    userHint: 'Puedes entrar con tu usuario o tu correo. Si aún no tienes cuenta, se creará automáticamente.',
  },
  password: {
    label: 'Contraseña',
    max: createTemplate('La contraseña no debe exceder {1} caracteres'),
    min: createTemplate('La contraseña debe tener al menos {1} caracteres'),
    notMatch: 'Las contraseñas no coinciden',
    wrong: 'Contraseña incorrecta',
  },
  resetPassword: {
    code: {
      label: 'Código de verificación',
    },
    label: 'Restablecer contraseña',
    success: 'Contraseña restablecida. Inicia sesión con la nueva.',
  },
  username: {
    max: createTemplate('El nombre de usuario no debe exceder {1} caracteres'),
    min: createTemplate('El nombre de usuario debe tener al menos {1} caracteres'),
    regex: 'El nombre de usuario puede contener números, letras y @._%+-',
  },
};
