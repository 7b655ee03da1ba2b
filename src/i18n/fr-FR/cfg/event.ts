import { toNameDescTable } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/event';

export const event: typeof english.event = toNameDescTable({
  1001: [
    'Connexion quotidienne',
    'Connectez-vous pour obtenir des récompenses, réinitialisé tous les 30 jours.',
  ],
  1002: ['Carte mensuelle', 'Achetez une fois pour recevoir 30 récompenses, une par jour.'],
  1003: ['Invocation pour débutants', ''],
  1004: [
    'Récompense de temps de jeu',
    'Restez en ligne pendant la durée spécifiée pour obtenir des récompenses.',
  ],
  1005: ['Quêtes de 7 jours', 'Quêtes de 7 jours conçues pour aider les débutants à progresser.'],
  1006: ['Pack valeur 7 jours', "Les montants d'achat sont cumulés sur sept jours."],
  1007: [
    'Course au niveau limitée',
    'Atteignez le niveau spécifié dans les 7 jours pour obtenir des récompenses de luxe.',
  ],
  1008: ['Échange limité', ''],
  1009: ['Échange limité', ''],
  1010: ['Échange limité', ''],
  1011: ['Échange limité', ''],
  1012: ["Jours d'achat", "L'événement se réinitialise après que toutes les récompenses ont été réclamées."],
  1013: [
    'Achat cumulé',
    "L'événement se réinitialise après que toutes les récompenses ont été réclamées. Le montant excédentaire est conservé lors de la réinitialisation.",
  ],
  1014: [
    'Fonds de niveau',
    "Montez de niveau pour obtenir des récompenses. Après activation : +30 % d'EXP de joueur tant que plus de 10 niveaux vous séparent du premier du classement.",
  ],
  1015: ['Achat cumulé limité dans le temps', ''],
  1016: [
    'Achat cumulé quotidien',
    "Atteignez le montant d'achat pour réclamer les récompenses. Se rafraîchit quotidiennement.",
  ],
  1017: ['Pack quotidien', 'Récupérez un pack cadeau, réinitialisé quotidiennement.'],
  1018: [
    "Remboursement de parchemins d'invocation",
    "Rembourse 20 % du nombre total d'invocations premium effectuées lors de la récupération, une seule fois.",
  ],
  1019: ['Pack social', 'Invitez des amis à lier leur compte et réclamer des récompenses.'],
  1020: ['Carte mensuelle gratuite', ''],
});
