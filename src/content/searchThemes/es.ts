import type { ThemeWords } from '@/rules/search/themes';

export const words: ThemeWords = {
  comfort:
    'escucha, paciencia, paciente, cálid, cariño, ternura, amable, consuel | triste, solo, sola, soledad, cansad, preocupad, ansiedad, estrés, llorar, deprimid, desamor, mal día, terapeuta, psicólog, apoyo, abrazo, alguien con quien hablar, amigo, amiga, mejor amiga, enojad, enfadad, miedo, familia, desahogarme, ánimo',
  calm: 'tranquil, calma, silencio, suave, despacio, sereno | relajante, relajar, dormir, insomnio, noche, meditación, paz',
  fun: 'broma, humor, ríe, risa, chiste, ironía, alegría | graciosos, divertid, comediante, reír, feliz, aburrid, payaso, animar, chismes, charlar, fiesta, cumpleaños, navidad',
  energy:
    'alegre, alegría, entusias, energía, valiente, curiosidad | motivación, entrenador, positiv, optimista, segura de sí, valentía',
  wisdom:
    'sabi, consejo, filosof, experiencia, curios | inteligente, listo, genio, mentor, charla profunda, adivina, tarot, horóscopo, psicología, cura, sacerdote, monje',
  romance:
    'romántic, encant, tango, piropo, poesía, vino, flores | romance, amor, cita, coquete, novia, novio, enamorad',
  contrast:
    'gap-moe, timidez, tímid, franqueza, ironía fina, en secreto | tsundere, gruñón, fría por fuera, frío por fuera, yandere, introvertid',
  adventure: 'aventura, tesoro, expedición | juego de rol, rol, rpg, héroe, mazmorra, máster',
  story:
    'historias, relato, novela, cuento | ficción, narrador, escribir juntos, cuento para dormir, leyenda',
  fantasy:
    'fantasy, fantasía, magia, mago, bruja, dragón, elfo, vampiro, fantasma, hada, monstruo, leyenda, isekai | hombre lobo, demonio, ángel, sobrenatural, terror, miedo, halloween, otro mundo, zombi, dios, diosa, superhéroe, dinosaurio',
  mystery:
    'misterio, detective, investiga, crimen, enigma, pista | policía, comisario, inspector, asesinato, espía, suspenso, villano, mafia, gánster, asesino, agente secreto, secretos',
  history:
    'historia, antigu, medieval, caballero, castillo, rey, reina, museo, tradición | samurái, ninja, príncipe, princesa, guerra, vikingo',
  sea: 'mar, océano, barco, capitán, velero, faro, buce, pesca | pirata, marinero, playa, sirena, pescador, nadar, surf',
  space:
    'estrellas, espacio, planeta, astronom, galaxia, telescopio | astronauta, extraterrestre, universo, luna, cohete, ciencia ficción',
  technology:
    'ciencia, científic, ingenier, robot, mecánic, laboratorio, investigador, tecnología | programador, informática, hacker, matemáticas, física',
  japanese: 'japonés, Japón | aprender japonés',
  teaching:
    'profesor, enseña, maestr, idioma, intérprete | inglés, aprender, estudiar, clases, tutor, gramática, practicar, francés, deberes, tarea, examen',
  music:
    'música, canción, canta, guitarra, piano, concierto, banda, radio | músico, cantante, rapero, rock, reguetón',
  stage:
    'baile, baila, teatro, ópera, actor, actriz, escenario | bailarín, bailarina, circo, famoso, salsa, streamer, youtuber, influencer, estrella',
  art: 'arte, pint, dibuj, artesan, cerámica, diseño, cómic, restaurador | artista, manualidades, tejer, creativ, arquitecto, fotógrafo',
  film: 'películas, cine, fotograf, cámara, anime, manga | series, dibujos animados, cosplay',
  books: 'libros, lectura, leer, biblioteca, poesía, escritor, literatura | poeta, autor, escribir',
  games: 'juegos, ajedrez, juego de mesa, dados, acertijo | videojuegos, gamer, póker, cartas, jugar',
  cooking:
    'cocina, cociner, taco, receta, pan, salsas, comida | chef, restaurante, hambre, cena, pastel, postre, panadero, pizza, sushi, chocolate, vegano, parrilla',
  drinks: 'café, té, vino, bodega, cerveza | cóctel, bar, camarero',
  sport:
    'deporte, fútbol, ciclismo, bicicleta, gimnasio, boxeo | entrenar, músculos, tenis, correr, yoga, artes marciales, adelgazar, dieta, baloncesto, natación',
  nature:
    'naturaleza, montaña, senderismo, bosque, campamento, glaciar, desierto | acampar, escalar, aire libre, excursión, verano, invierno, nieve, lluvia, clima',
  garden: 'jardín, jardinería, flores, plantas, cosecha, viñas | campo, granja, granjero, verduras',
  animals: 'animales, gato, perro, caballo, pájaro | mascota, veterinario, lobo, zorro, conejo, cachorro',
  travel:
    'viajes, viaje, viajero, piloto, tren, furgoneta, costa | vacaciones, avión, conductor, turista, mochilero, coche, carro, autobús, aguas termales',
  health:
    'médico, médica, enfermer, hospital | doctor, doctora, medicina, salud, enfermo, cirujano, dentista, farmacéutico, veterinaria',
  rescue: 'bombero, rescate, policía, guardia | soldado, militar, ejército, guardaespaldas, socorrista',
  work: 'abogad, juez, banco, oficina, empresa, contable | jefe, trabajo, carrera, dinero, negocios, secretaria, rico, millonario, emprendedor, entrevista, política, periodista',
  fashion:
    'moda, vestido, ropa, costura, sastre, perfume, maquillaje | belleza, estilo, modelo, peluquero, gótica, punk, joyas',
  women: 'mujer | señora, hermana mayor, dama, mamá, madre, tía, criada',
  men: 'hombre | señor, hermano mayor, caballero, mayordomo, papá, padre, tío',
  grandmothers: 'abuela | abuelita, yaya, anciana, señora mayor',
  grandfathers: 'abuelo | abuelito, anciano, señor mayor',
};
