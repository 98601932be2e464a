import type { Texts } from '../texts';

export const imageGeneration: Texts['imageGeneration'] = {
  modelSelection: {
    models: {
      'wan2.7-image': {
        name: '2.7 Image',
        shortName: '2.7',
      },
      'wan2.6-image': {
        name: '2.6 Image',
        shortName: '2.6',
      },
    },
  },
  models: {
    dudezor_2: {
      name: 'Davurav.2',
      description:
        'Modelo insignia de 2026. Maneja todo, desde anime hasta semi-realista. Interpreta bien los prompts en lenguaje natural y es excelente en escenas con varios personajes.',
    },
    divizo_v2: {
      name: 'Divizo v2',
      description:
        'Un clásico del anime que nunca falla. Manos y ojos refinados. Sus prompts con etiquetas son ideales para principiantes.',
    },
    vizedov_v2: {
      name: 'Vizedov v2',
      description:
        'Estilo anime retro muy querido en Japón. Da resultados llamativos incluso con prompts sencillos.',
    },
    dudezor_v1_1: {
      name: 'Davurav v1.1',
      description: 'Modelo DiT de nivel inicial con fuerte adherencia al prompt.',
    },
    dudezor_flash: {
      name: 'Davurav Flash',
      description: 'Variante rápida de la familia Davurav. Ideal para borradores.',
    },
    vizedov_v1: {
      name: 'Vizedov v1',
      description: 'Aspecto maduro y natural. Compatible con personajes masculinos y etiquetas de artista.',
    },
    dazez_v2: {
      name: 'Dazez v2',
      description: 'Modelo especializado en personajes masculinos. También destaca en fondos con atmósfera.',
    },
    vuveve_v2: {
      name: 'Vuveve v2',
      description: 'Colores vivos y gran impacto visual.',
    },
    rerod: {
      name: 'Rerod',
      description: 'Estética refinada de estilo coreano.',
    },
  },
  aspectRatios: {
    title: 'Relación de aspecto',
    '1:1': {
      label: '1:1 (Cuadrado)',
      description: 'Para iconos y miniaturas',
    },
    '9:16': {
      label: '9:16 (Vertical)',
      description: 'Para el chat y el móvil en vertical',
    },
  },
  negativePrompt: {
    title: 'Prompt negativo',
    description:
      'Indica con palabras clave los elementos que no quieres. Si lo dejas vacío, se aplica el predeterminado.',
    placeholder: 'ej. lowres, blur, bad hands, watermark',
    useDefault: 'Usar el prompt negativo predeterminado',
    defaultDescription:
      'Evita problemas de calidad comunes (baja resolución, anatomía incorrecta, desenfoque, etc.)',
    custom: 'Texto personalizado',
    charCount: '{{count}} / 4096',
  },
  success: {
    generated: 'Imagen generada correctamente',
  },
  error: {
    contentSafety: {
      message:
        'Tu prompt se ha detectado como contenido inapropiado. Intenta generar la imagen con otra expresión.',
    },
    prohibitedContent: {
      message: 'No se puede generar la imagen porque infringe la política de contenido. Usa otro prompt.',
    },
    generationFailed: {
      message: 'Error al generar la imagen. Ajusta el prompt o inténtalo de nuevo en unos momentos.',
    },
    adultsOnly: 'Las imágenes solo muestran a personas adultas. Cambia el texto.',
    ageRule:
      'Las imágenes nunca muestran a menores de 18 años sin ropa, en la cama ni en un romance. Cambia el texto.',
    insufficientPoints: {
      title: 'Créditos insuficientes',
      message: 'No tienes suficientes créditos para generar esta imagen.',
    },
    autoRecovered:
      'Se ha producido un error, pero la conversación se ha recuperado automáticamente. Continúa con la generación de imágenes.',
    pointsRefunded: 'Se han reembolsado los créditos consumidos.',
    serviceInitFailed: 'Error al iniciar el servicio',
  },
  chat: {
    homeTitle: 'Chat de generación de imágenes',
    startNewButton: 'Iniciar nuevo chat',
    deleteAction: 'Eliminar',
    history: {
      title: 'Historial de chats',
    },
  },
  history: {
    loadError: 'Error al cargar el historial',
    deleteError: 'Error al eliminar',
  },
  report: {
    reportLink: 'Reportar imagen inapropiada',
    confirmTitle: 'Reportar imagen',
    confirmMessage: '¿Deseas reportar esta imagen como contenido inapropiado?',
    reportButton: 'Reportar',
    successTitle: 'Reporte enviado',
    successMessage: 'Hemos recibido tu reporte. Lo revisaremos y tomaremos las medidas adecuadas.',
    errorTitle: 'Error al reportar',
    errorMessage: 'Error al enviar el reporte. Espera un momento e inténtalo de nuevo.',
  },
  errors: {
    imageSelection: 'Error al seleccionar la imagen. Prueba con otra.',
  },
  loras: {
    '1888358847130581498': {
      name: 'Mejora de Calidad',
      description:
        'LoRA común popular que mejora la calidad y el detalle de la imagen. Disponible para todos los modelos.',
    },
    '1873646398119674444': {
      name: 'Mejora de Detalles',
      description:
        'LoRA común popular que mejora la calidad y el detalle de la imagen. Disponible para todos los modelos.',
    },
    '1866804233289872356': {
      name: 'Boceto Somnoliento',
      description:
        'LoRA común popular que mejora la calidad y el detalle de la imagen. Disponible para todos los modelos.',
    },
    '1906631732595618786': {
      name: 'Modelo 3D',
      description:
        'LoRA común popular que mejora la calidad y el detalle de la imagen. Disponible para todos los modelos.',
    },
    '1991205934961235887': {
      name: 'Estilo Divizo v2 (para Davurav.2)',
      description:
        'LoRA recomendado para el modelo base de PRAXEL IMAGE. Ajusta la intensidad con el control deslizante.',
    },
    '2031143192703756690': {
      name: 'Luz solar (DiT.2 XL)',
      description:
        'LoRA recomendado para el modelo base de PRAXEL IMAGE. Ajusta la intensidad con el control deslizante.',
    },
    '2030411866698038202': {
      name: 'Velo de escarcha (DiT.2 XL)',
      description:
        'LoRA recomendado para el modelo base de PRAXEL IMAGE. Ajusta la intensidad con el control deslizante.',
    },
    '2033042369004865964': {
      name: 'Estilo Crema (DiT.1/2)',
      description:
        'LoRA recomendado para el modelo base de PRAXEL IMAGE. Ajusta la intensidad con el control deslizante.',
    },
  },
  waitingTips: {
    title: 'Por favor, espera',
    tips: [
      {
        category: 'Consejo',
        title: 'Cómo escribir el prompt',
        body: 'Si concretas el color de pelo, el peinado, la ropa y la expresión, la IA creará una imagen más cercana a tu idea.',
      },
      {
        category: 'Consejo',
        title: 'Personalidad y aspecto',
        body: 'Una sonrisa para un carácter alegre, un gesto más serio para uno frío: si lo interior y lo exterior encajan, tu personaje resulta más coherente.',
      },
      {
        category: 'Consejo',
        title: 'Una voz acorde a la edad',
        body: 'Si eliges una voz acorde a la edad que imaginas para el personaje, las conversaciones suenan mucho más naturales.',
      },
      {
        category: 'Consejo',
        title: 'Imágenes de referencia',
        body: 'Si ya tienes un aspecto en mente, adjunta una imagen de referencia para estabilizar la composición y el estilo (i2i).',
      },
      {
        category: 'Consejo',
        title: 'Estilos de muestra',
        body: 'Combina muestras como base y no tendrás que escribir el prompt desde cero.',
      },
      {
        category: 'Consejo',
        title: 'Prompts breves',
        body: 'Pon primero lo más importante para que la IA entienda las prioridades. Una descripción demasiado larga puede ser contraproducente.',
      },
      {
        category: 'KOVANI',
        title: 'Para qué sirven los créditos',
        body: 'Se usan para generar imágenes, sintetizar voz y enviar regalos. ¿Te quedan pocos? Consigue más con la gacha diaria y los anuncios.',
      },
      {
        category: 'KOVANI',
        title: '¿Qué es VOICEVOX?',
        body: 'VOICEVOX es un motor de síntesis de voz gratuito centrado en el japonés. Ofrece voces de personajes de estilo anime por 8 créditos por uso.',
      },
      {
        category: 'KOVANI',
        title: '¿Qué es VELTRIS?',
        body: 'VELTRIS es el motor de voces realistas. Habla con tu personaje con una voz más natural y humana. También cuesta 8 créditos por uso, como VOICEVOX.',
      },
      {
        category: 'KOVANI',
        title: 'Sobre la intimidad',
        body: 'Al chatear y hacer regalos, la intimidad crece y la actitud de tu personaje cambia poco a poco.',
      },
      {
        category: 'KOVANI',
        title: 'Envía un regalo',
        body: 'Los regalos aumentan mucho la intimidad. No te pierdas tampoco los regalos limitados de temporada.',
      },
    ],
  },
};
