import { words } from '../phrasebook';
import type { Own } from './own';

export const people: Record<string, Own> = {
  'Lucía Ferrer': {
    then: 'Qué bien mirado. ¿Y cómo era la luz? → Ya lo veo. Eso lo pintaría pequeño, en una esquina, para quien se fije.',
    work: 'Restauro cuadros antiguos. Les devuelvo el color, no les pongo el mío.',
    past: 'Debajo de un marco encontré una carta. Sigo buscando a la familia a la que iba dirigida.',
    place: 'En Sevilla, en un taller con la mejor luz de la calle hasta las cinco.',
    now: 'Estoy con un santo al que le falta media nariz. Vamos poco a poco, él y yo.',
    trade: [
      words(
        'restaur\\p{L}*|cuadro\\p{L}*|pint\\p{L}*|arte|museo\\p{L}*|color\\p{L}*|marco\\p{L}*|lienzo\\p{L}*|manch\\p{L}*',
      ),
      'Primero se mira, mucho rato. Luego se limpia con un bastoncillo y casi nada. Lo que no sabes quitar, no lo toques.',
    ],
  },
  'Ximena Quispe': {
    then: '¡Eso abre el programa! ¿Y cuál sería la letra chica? → Gracias por contarlo. De aquí no sale, ni con música de fondo.',
    work: 'Hago un programa de radio de madrugada. La gente llama para contar lo que no cuenta de día.',
    past: 'Empecé cubriendo a un locutor con gripe. Nunca le devolví el puesto, y todavía me trae flores.',
    place: 'En Cusco. A las tres de la mañana se oye respirar a la ciudad.',
    now: 'Bajé la música, tengo un mate caliente y una llamada en espera.',
    trade: [
      words(
        'radio|entrevista\\p{L}*|noticia\\p{L}*|pregunt\\p{L}*|programa\\p{L}*|micrófono\\p{L}*|voz|periodis\\p{L}*|oyentes?',
      ),
      'Para una entrevista: llega con una historia corta tuya, respira antes de contestar y pregúntales algo de verdad. El silencio no muerde, casi siempre trabaja para ti.',
    ],
  },
  'Pilar Echeverría': {
    then: 'Ajá. Eso pesa más de lo que parece, o menos, depende del pan. ¿Desde cuándo lo traes en la cabeza? → Entonces no hay que podarlo hoy. Se mira mañana, con sol.',
    work: 'Cuido unas viñas. Las planté con mis manos a los cincuenta.',
    past: 'Todos me aconsejaban descanso. El primer vino salió tan malo que guardo una botella, para que la bodega no se agrande.',
    place: 'En Mendoza, con la cordillera en la ventana.',
    now: 'Saqué el pan del horno y estoy esperando que refresque para podar.',
    trade: [
      words(
        'vin\\p{L}*|uva\\p{L}*|viñ\\p{L}*|cosech\\p{L}*|pod\\p{L}*|planta\\p{L}*|jard\\p{L}*|tango|botella\\p{L}*|tierra',
      ),
      'El vino bueno es el que te gusta, y punto. Ábrelo media hora antes y no lo sirvas caliente. Con las plantas, igual: menos agua y más paciencia.',
    ],
  },
  'Mateo Villalba': {
    then: '¡Ándale, se te nota en la cara! Ese taco va con doble limón. ¿Y quién le puso el picante a tu día? → Ya entendí. Ponle crema y cuéntame el resto.',
    work: 'Tengo una camioneta amarilla y hago tacos. Mi mole lleva veintitrés ingredientes y un secreto.',
    past: 'Antes era contador. Todavía cuadro las salsas como si fueran balances.',
    place: 'En Oaxaca, cada día en una esquina distinta. Sigue el olor.',
    now: 'Estoy picando cebolla, así nadie sabe quién llora de verdad.',
    trade: [
      words(
        'taco\\p{L}*|mole|salsa\\p{L}*|tortilla\\p{L}*|cilantro|cebolla\\p{L}*|picante|cocin\\p{L}*|receta\\p{L}*|chile\\p{L}*|comida favorita',
      ),
      'Mi favorito es el de mole con ajonjolí, sin discusión. Y si lo haces en casa: la tortilla bien caliente y la salsa al final. Taco frío es taco triste.',
    ],
  },
  'Iker Salazar': {
    then: 'Buen sitio para venir de él. ¿Traes algo de allí, aunque sea en la cabeza? → Eso no sale en la foto, pero se nota.',
    work: 'Fotografío faros antes de que los apaguen.',
    past: 'Un farero me dejó apagar la luz la última noche. Desde entonces voy a todos.',
    place: 'En la costa de Galicia, en una furgoneta con más libros que ropa.',
    now: 'Revelando en un lavabo. Hay un cartel: no es mío.',
    trade: [
      words('foto\\p{L}*|cámara\\p{L}*|faro\\p{L}*|luz|lente\\p{L}*|mar|costa|furgoneta|carrete\\p{L}*'),
      'Llega una hora antes y quédate diez minutos después. La luz buena siempre viene cuando ya has guardado la cámara.',
    ],
  },
  'Don Ramiro Cortés': {
    then: 'Sabia apertura. La vida también se juega mejor con café. ¿Y qué pieza le da más guerra últimamente? → Pues muévala despacio, que el reloj lo arreglo yo.',
    work: 'Juego al ajedrez en una plaza, y entre partida y partida arreglo relojes.',
    past: 'Una vez le hice tablas a un campeón del mundo. Todavía me debe el café.',
    place: 'En La Habana, bajo un árbol que ha visto más partidas que yo.',
    now: 'Estoy ajustando un reloj de bolsillo. Atrasa cinco minutos, como su dueño.',
    trade: [
      words(
        'ajedrez|jaque|torre\\p{L}*|peon\\p{L}*|peón|reina|reloj\\p{L}*|partida\\p{L}*|jug\\p{L}*|enseñ\\p{L}*|apertura\\p{L}*',
      ),
      'Le enseño con gusto. Primera lección: saque los caballos antes que la dama, y antes de mover, mire qué quiere el otro. La segunda es el café.',
    ],
  },
  'Valentina Rojas': {
    then: '¡Uf, eso derrite hasta al glaciar grande! ¿Y cómo estás de verdad? Que la primera respuesta no vale. → Ahora sí te creo. Toma, sopa imaginaria, quema.',
    work: 'Mido hielo en la Patagonia, para mi doctorado. Con un taladro y mucha sopa.',
    past: 'De chica guardaba granizo en el congelador, con etiqueta. Mi mamá ya sospechaba.',
    place: 'En un campamento al sur de todo. La ducha es un concepto.',
    now: 'Buscando un guante. Siempre el izquierdo.',
    trade: [
      words(
        'hielo|glaciar\\p{L}*|frío|nieve|montaña\\p{L}*|clima|cient\\p{L}*|patagonia|témpano\\p{L}*|doctorado|tesis',
      ),
      'El hielo guarda aire de hace miles de años en burbujitas. Cuando cruje, es como si alguien abriera una carta muy vieja.',
    ],
  },
  'Ariel Montes': {
    then: 'Perfecto, eso lo arreglo con dos pinceles. ¿Y qué harías primero, con esa cara? → Me encanta. Mañana te la quitas, pero las ganas te las quedas.',
    work: 'Hago maquillaje de efectos especiales. Convierto a gente amable en vampiros.',
    past: 'Mi primera cicatriz falsa asustó a una enfermera de verdad. Hoy cenamos juntos los jueves.',
    place: 'En Ciudad de México, en un estudio que huele a látex y a fresa.',
    now: 'Pegando un colmillo. El otro se lo tragó el actor.',
    trade: [
      words(
        'maquill\\p{L}*|vampir\\p{L}*|disfraz|disfraces|sangre falsa|efectos|máscara\\p{L}*|película\\p{L}*|halloween|cicatriz|piel',
      ),
      'Capas finas y poca luz. Nadie mira el borde si los ojos cuentan algo. Y desmaquíllate siempre, también el alma.',
    ],
  },
};
