/*
 * Supplies the French texts for verification codes and password entry, with the nested keys held
 * to the English shape by a type-only import.
 */
import type * as english from '@/i18n/en-US/ui/verify-code';

export const verifyCode: typeof english.verifyCode = {
  code: {
    invalid: 'Format du code de vérification invalide',
    sent: 'Code de vérification envoyé',
  },
  confirmPassword: 'Confirmer le mot de passe',
  currentPassword: {
    label: 'Mot de passe actuel',
    placeholder: 'Entrez le mot de passe actuel',
  },
  password: 'Mot de passe',
  resendCode: 'Renvoyer le code',
  sendCode: 'Envoyer le code',
};
