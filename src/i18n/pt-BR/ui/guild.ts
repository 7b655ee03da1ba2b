import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/guild';

export const guild: typeof english.guild = {
  badge: {
    description: 'Toque no emblema para trocá-lo.',
    dialog: 'Escolher emblema da guilda',
  },
  boss: {
    battleGain: 'Recompensa de batalha',
    challenge: 'Desafiar',
    challengeTimes: 'Tentativas de desafio',
    claimTips: [
      'Gaste diamantes para resgatar recompensas de chefe obtidas antes da sua entrada.',
      'Com mais de 20.000 de contribuição, você pode resgatá-las de graça.',
    ],
    damages: 'Ranking de dano',
    helpTips: [
      'Cause dano aos chefes da guilda e ganhe recompensas pela sua posição.',
      'As tentativas de desafio são limitadas por dia.',
      'Recompensas obtidas antes da sua entrada podem exigir diamantes, a menos que sua contribuição seja alta.',
    ],
    label: 'Chefe da Guilda',
    notParticipated: 'Não participou',
    skipBattle: 'Pular batalha',
  },
  buff: {
    helpTips: [
      'Os efeitos das suas habilidades de guilda valem só para os seus heróis.',
      'As habilidades de guilda são mantidas quando você troca de guilda.',
    ],
    label: 'Habilidades',
    resetTips: 'Redefinir as habilidades devolve todo o ouro e os materiais gastos.',
    upgrade1: 'Subir 1 nível',
    upgrade5: 'Subir 5 níveis',
  },
  changeName: 'Mudar nome da guilda',
  configTitle: 'Configurações da guilda',
  create: 'Criar',
  demote: {
    label: 'Rebaixar',
    tips: createTemplate('Tem certeza de que deseja rebaixar [player:{1}] a membro comum?'),
  },
  donate: 'Doar',
  election: {
    helpTips: [
      'Sem Líder da Guilda, ou com o Líder ausente há mais de 3 dias, os membros podem se candidatar.',
      'A eleição dura 3 dias, e o candidato com maior contribuição se torna o novo Líder.',
    ],
    label: 'Candidatar-se',
    tips: 'Tem certeza de que deseja disputar a liderança da guilda?',
  },
  helpTips: [
    'Doe para ganhar contribuição e moedas da guilda.',
    'Participe das atividades da guilda, como o Chefe e as Habilidades, e cresçam juntos.',
  ],
  kickOut: {
    label: 'Expulsar',
    tips: createTemplate('Tem certeza de que deseja expulsar [player:{1}] da guilda?'),
  },
  list: {
    empty: 'Nenhuma guilda encontrada',
    label: 'Lista de guildas',
  },
  log: {
    empty: 'Nenhum registro',
    label: 'Registros',
  },
  member: {
    badge: 'Guilda',
    count: 'Membros',
    empty: 'Nenhum membro',
    label: 'Membros da guilda',
  },
  minCp: {
    description: 'Poder de combate mínimo para entrar',
    label: 'Poder de Combate mín.',
    max: createTemplate('O limite máximo de poder de combate é {1}'),
    min: createTemplate('O limite mínimo de poder de combate é {1}'),
  },
  minLevel: {
    description: 'Nível mínimo para entrar',
    label: 'Nível mín.',
    max: createTemplate('O limite máximo de nível é {1}'),
    min: createTemplate('O limite mínimo de nível é {1}'),
  },
  name: {
    invalid: 'O nome da guilda não pode ter caracteres especiais; um espaço no meio é permitido.',
    label: 'Nome da guilda',
    maxWidth: createTemplate('O nome da guilda não pode exceder {1} caracteres.'),
    minWidth: createTemplate('O nome da guilda deve ter pelo menos {1} caracteres.'),
  },
  notice: {
    description: 'Aviso da guilda, visível para todos os membros',
    empty: 'Nenhum aviso',
    label: 'Aviso',
    max: createTemplate('O aviso pode ter no máximo {1} caracteres'),
  },
  notJoined: 'Sem guilda',
  promote: {
    label: 'Promover',
    tips: createTemplate('Tem certeza de que deseja promover [player:{1}] a oficial?'),
  },
  quit: {
    label: 'Sair',
    tips: 'Você só pode entrar em outra guilda no dia seguinte à saída.',
  },
  settings: {
    badge: 'Trocar emblema',
    config: 'Editar',
    name: 'Mudar nome',
  },
  transfer: {
    label: 'Transferir',
    tips: createTemplate('Tem certeza de que deseja transferir a guilda para [player:{1}]?'),
  },
};
