import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/player';

export const player: typeof english.player = {
  avatar: {
    ariaLabel: 'Avatar',
    description: 'Toca el avatar para cambiarlo',
  },
  crystal: {
    convert: 'Convertir en diamantes',
    convertTips: 'Los diamantes no se pueden volver a convertir en cristales',
  },
  deleted: '[Eliminado]',
  identifier: 'ID',
  leaderboardTips: 'El ranking solo muestra jugadores activos en los últimos 3 días.',
  lineup: {
    tips: 'Toca un héroe para ver sus detalles',
  },
  me: 'Yo',
  menu: {
    add: 'Agregar amigo',
    block: 'Bloquear',
    chat: 'Chat',
    mail: 'Correo',
    report: 'Reportar',
    view: 'Ver',
  },
  name: {
    change: 'Cambiar nombre',
    create: {
      cardTitle: 'Crear personaje',
      submit: 'Crear',
    },
    invalid: 'No se permiten caracteres especiales. Se permite un espacio en medio.',
    label: 'Nombre del personaje',
    maxWidth: createTemplate('El nombre del personaje no puede superar {1} caracteres'),
    minWidth: createTemplate('El nombre del personaje debe tener al menos {1} caracteres'),
    random: 'Aleatorio',
  },
  status: {
    offline: 'Desconectado',
    online: 'En línea',
  },
};
