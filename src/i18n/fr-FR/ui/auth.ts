/*
 * Holds the French texts for signing in, creating an account and resetting a password. Length
 * messages are templates that receive their limit, so the limit itself is not written here.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/auth';

/**
 * login.agree stops at "J'accepte les" and needs login.terms after it to complete the sentence, so
 * translate the two together. With 8, password.min reads "au moins 8 caractères". username.regex
 * spells out the allowed characters by hand, so it must be edited whenever the accepted set
 * changes.
 */
export const auth: typeof english.auth = {
  account: {
    label: "Nom d'utilisateur ou e-mail",
  },
  backToLogin: 'Retour à la connexion',
  email: {
    invalid: "Format d'e-mail invalide",
    label: 'E-mail',
  },
  forgotPassword: 'Mot de passe oublié ?',
  login: {
    agree: "J'accepte les",
    apple: 'Continuer avec Apple',
    failed: 'Échec de la connexion',
    google: 'Continuer avec Google',
    guest: 'Jouer en invité',
    label: 'Connexion',
    notSetUp: "Cette connexion n'est pas configurée ici. Choisissez-en une autre.",
    terms: "Conditions d'utilisation",
    user: 'Connexion',
    userHint:
      "Connectez-vous avec un nom d'utilisateur ou un e-mail. Si vous n'avez pas encore de compte, il sera créé automatiquement.",
  },
  password: {
    label: 'Mot de passe',
    max: createTemplate('Le mot de passe ne doit pas dépasser {1} caractères'),
    min: createTemplate('Le mot de passe doit contenir au moins {1} caractères'),
    notMatch: 'Les mots de passe ne correspondent pas',
    wrong: 'Mot de passe incorrect',
  },
  resetPassword: {
    code: {
      label: 'Code',
    },
    label: 'Réinitialiser le mot de passe',
    success: 'Mot de passe réinitialisé. Connectez-vous avec le nouveau.',
  },
  username: {
    max: createTemplate("Le nom d'utilisateur ne doit pas dépasser {1} caractères"),
    min: createTemplate("Le nom d'utilisateur doit contenir au moins {1} caractères"),
    regex: "Le nom d'utilisateur peut contenir des chiffres, des lettres et @._%+-",
  },
};
