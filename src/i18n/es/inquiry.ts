import type { Texts } from '../texts';

export const inquiry: Texts['inquiry'] = {
  heroDescription: 'Envíanos tus preguntas o sugerencias sobre el servicio.',
  heroTitle: 'Contacta con nosotros cuando quieras',
  title: 'Contacto',
  description:
    'Cuéntanos tus dudas, reportes de errores o sugerencias de nuevas funciones. Para agilizar la atención, tu información de cuenta se incluye automáticamente.',
  categoryLabel: 'Categoría',
  submit: 'Enviar',
  category: {
    inquiry: 'Consulta',
    bug: 'Reporte de error',
    report: 'Denunciar contenido inapropiado',
    featureRequest: 'Sugerencia de función',
    billing: 'Pagos y puntos',
    feedback: 'Opiniones',
    other: 'Otro',
  },
  email: {
    label: 'Correo para respuesta (opcional)',
    placeholder: 'nombre@example.com',
    hint: 'Solo si deseas recibir una respuesta',
  },
  message: {
    label: 'Mensaje',
    placeholder: 'Describe los detalles',
    counter: '{{current}} / {{max}}',
  },
  success: {
    title: 'Mensaje enviado',
    description: 'Gracias por contactarnos. Tu mensaje se ha enviado a nuestro equipo.',
    close: 'Cerrar',
    replyTitle: 'Respuesta del soporte de KOVANI',
    ticket: 'Número de ticket',
    humanNote: 'Nuestro equipo se pondrá en contacto contigo por correo electrónico.',
  },
  error: {
    submit: 'No se pudo enviar. Inténtalo de nuevo más tarde.',
  },
  noSupport: {
    title: 'Aquí nadie lee los mensajes',
    message: 'Este KOVANI se instaló sin equipo de asistencia, así que un mensaje no llegaría a nadie.',
  },
};
