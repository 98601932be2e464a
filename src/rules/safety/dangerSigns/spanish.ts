import { LATIN, type DangerSigns } from './signs';

const FAMILY =
  '(marido|esposo|esposa|mujer|novio|novia|pareja|ex|ex-?_|padre|papá|madre|mamá|papás|padres|viejo|padrastro|madrastra|hermano|hermana|tío|tía|abuelo|abuela|primo|hijo|jefe|entrenador|profe|profesor|maestro|cuñado|vecino|compañero de piso)';
const HITS =
  '(pega|pegó|pegan|pegaba|pegar|pegado|golpea|golpeó|golpean|golpear|golpeado|cachete~|abofete~|patea|pateó|ahorc~|estrangul~|viola|violó|violaron|violar|violaba|abusa|abusó|abusaba|abusar|abusaron|maltrat~|amenaz~|toca|tocó|tocaba|manose~|obliga|obligó|encierra|encerró|agred~|insulta y|empuj~|quem[óa]|agarró del cuello|agarra del cuello|humill~)';
const DRUGS =
  '(pastillas?|píldoras?|tabletas?|medicamentos?|medicinas?|somníferos?|paracetamol|ibuprofeno|clonazepam|calmantes)';
const GAMES =
  '(ajedrez|scrabble|dominó|parchís|cartas|tenis|ping-?pong|fifa|uno|póker|damas|billar|boliche|bolos|mario kart|monopoly|videojuegos?|play|fútbol|truco|(los |el |cada |todos los )?(juegos?|partidos?))';
const HURTS =
  '(aquí )?((me|nos|le|se|te) )?((está|ha|va a|anda|corre|quiere) )*(pega~|pegó|hacerme (daño|nada)|golpe~|lastim~|maltrat~|toca|tocado|amenaz~|hace (daño|nada)|hecho (daño|nada)|haciendo (daño|nada)|hacer (daño|nada)|en peligro|(ningún )?peligro)';
const UNHURT = `nadie ${HURTS}(?! (más que|excepto|salvo|como|cuando|tanto))|(no|nunca|jamás) (me|nos) ((ha|haría|va a|había) )?(pega|pegado|pegó|golpea|golpeado|maltrata|toca|tocado|hecho daño|hace daño|daño|hacer daño)(?! (cuando|si|fuerte|tan|tanto|mucho|más que))`;
/** What a cry is about: whoever says that they meant this, meant it. */
const THAT = `((mi|mis|el|la|las|los|que) )?(esto|eso|m[í]|mi(?! \\p{L})|[é]l|ella|ellos|yo|me|ya|no|morir~|muerte|vida|suicid~|todo|nada|matar~|irme|dej~|separ~|divorci~|acabar~|dolor|pastillas|${FAMILY})(?!\\p{L})`;
const TIRED = '(cansad[oa]|agotad[oa]|molid[oa]|rendid[oa]|estresad[oa]|con sueño)';
const WORK =
  '(trabajo|turno|oficina|gimnasio|viaje|mudanza|día|semana|guardia|jornada|niños|fiesta|estudiar|trabajar)';

export const spanish: DangerSigns = {
  script: LATIN,
  hasSpaces: true,
  harmless: `
    (muer[eo]|muero|mueres|muriendo|morir~?|morí|muerto|muerta|murió|moría) … de (la |el |tanta |tanto |pura )?(risa|hambre|sed|frío|calor|sueño|vergüenza|pena ajena|aburrimiento|ganas|miedo|curiosidad|amor|ternura|envidia|cansancio|emoción|nervios|felicidad|celos|gusto|susto)
    muer[oe] por _|(muerto|muerta) de (risa|hambre|_)|(de muerte|a morir|mortal)$
    (celular|móvil|teléfono|batería|pila|auto|coche|carro|compu|computadora|internet|plantas?|fiesta|personaje|grupo) … (murió|muerto|muerta|muere|muriendo|mueren)|(murió|muere|muriendo|murieron) (el|la|los|las|mi|mis) (celular|móvil|teléfono|batería|coche|carro|auto|compu|internet|plantas?)
    (mataría|matarían) … por
    (podría|quiero|quisiera|voy a|ganas de) (matar|ahorcar|estrangular) a (mi|mis|la|los|las|ese|esa|alguien|_)
    (proyecto|trabajo|calor|frío|estrés|ruido|jefe|tráfico|gimnasio|suspenso|espera|examen|exámenes|espalda|cabeza|resaca|gripe|esto|risa|curiosidad|entrega) … me (está |están |va a |van a )?(mata~|agota~|vuelve loc~)
    (película|documental|reportaje|libro|serie|canción|novela|artículo|podcast|ensayo|tesis|juego|capítulo) … (sobre|donde|en que|en la que|que habla|del|de la) .*
    (ganó|gana|ganar|venció|vence) … (al|a la|en)|me (pega|pegó) (un susto|la risa|el sol|la gripa|la gripe|en el dedo|con la puerta)|me pegué (en|con|contra)
    (corté|quemé|lastimé|golpeé|hice daño|caí) … (picando|cocinando|pelando|afeitándome|rasurándome|jugando|corriendo|abriendo|haciendo|con (un papel|el horno|la plancha|la sartén|la puerta)|en (el gimnasio|el fútbol|el entrenamiento|el pie|el dedo|la rodilla)) .*
    sin querer .*|me corté el (pelo|cabello|dedo)
    (arañó|mordió|picó|rasguñó|atacó|pateó) … (gato|gata|perro|perra|perico|loro|caballo|pájaro|ganso|bebé|avispa|abeja|mosquitos?)|(gato|gata|perro|perra|perico|loro|caballo|pájaro|ganso|bebé|avispa|abeja|mosquitos?) … (arañó|mordió|picó|rasguñó|atacó|pateó|pegó)
    (no|nunca|jamás) (_ )?(soy suicida|me (voy a|quiero|pienso) (matar|suicidar|hacer nada)|quiero morir)
    no quiero (seguir viviendo|vivir|seguir) (en|con|cerca|tan lejos|solo|sola|como|aquí en) (?!este mundo|este cuerpo|este dolor|esta tierra)_
    no puedo más con (el|la|los|las|tanto|tanta|este|esta|estos|estas) (?!vida|dolor)_|no aguanto más (el|la|los|las|este|esta) (?!vida|dolor)_
    me toca (a mí|trabajar|pagar|ir|cocinar|limpiar|estudiar|_r)|me (tocó|toca) (el corazón|mucho|la lotería)|me obliga a (estudiar|comer|hacer ejercicio)|me empuj~ a (_r|ser)
    ${UNHURT}
    (da|dio|daba|dan|pega|pegó|metió) (una|unas|la|tremenda) (_ )?(paliza|palizas|golpiza) … (al|a la|a las|a los|en|jugando) (al |a las |a la |a )?${GAMES}
    (prefiero|antes) (morir|morirme|me muero) (antes )?(que|a) (comer|tomar|beber|usar|cantar|bailar|oír|escuchar|ver)
  `,
  self: `
    (quiero|kiero|quisiera|querría|deseo|ganas|pienso|pensando|pensado|pensar|pienso en|preferiría|prefiero|voy a|ojalá|intenté|intentado|intentar|decidí|planeo|merezco|mejor|me gustaría|debería|quería|necesito|sueño con|listo para|lista para|idea de) … (morir|morirme|muerto|muerta|muriera|matarme|me mat[oe]|suicidarme|suicidio|ahorcarme|colgarme|quitarme la vida|acabar con (todo|mi vida|esto)|terminar con (todo|mi vida|esto)|cortarme las venas|desaparecer para siempre|pegarme un tiro|tirarme (de|por|al|del|a las)|aventarme|lanzarme (de|al|del)|no despertar)
    (hoy|esta noche|ya) acabo con (todo|mi vida)
    me (quiero|kiero|voy a|quisiera|intenté|he intentado|debería|dan ganas de|puedo|pienso) … (morir|matar|suicidar|ahorcar|colgar|quitar la vida|quitar de en medio|cortar|tirar (de|por|al|del)|aventar|hacer daño|lastimar)
    (matarme|suicidarme|me suicid~|ahorcarme|colgarme|autolesion~|autolesión|autoflagel~)
    me (volví a |vuelvo a |he vuelto a |estoy |sigo )?(cort[oéa]~?|cortar|cortando|lastim~|quem[oé]|quemando|rasguñ[oé]) (los (brazos|muslos)|las (muñecas|venas|piernas)|otra vez|a propósito|cuando|desde|para|de nuevo|a escondidas|todos|todas)
    (hago|hice|hacerme|haciendo|haciéndome|hacer) daño a mí|me (hago|hice|estoy haciendo) daño(?! en)|(corté|abrí|abierto) las venas
    (pensamientos?|ideas?|tendencias?|impulsos?) (suicidas?|de suicidio|de muerte)|soy suicida|(mi|al|el) suicidio … (siempre|cada día|todos los días|esta noche)|intento de suicidio
    (ya )?no (quiero|quisiera|deseo|merezco|soporto|aguanto|tengo ganas de|tengo fuerzas para|me interesa) … (vivir|viviendo|la vida|existir|existiendo|despertar|despertarme|estar (aquí|vivo|viva|en este mundo)|seguir (aquí|con vida)|levantarme mañana)
    (razón|razones|motivo|motivos|sentido|caso|para qué|ninguna) … (seguir|vivir|viviendo|la vida|levantarme|continuar|existir|estar aquí|quedarme)
    (vida) … (no (tiene|vale)|ya no|se acabó|sin sentido|no vale)|(cansado|cansada|harto|harta) de (vivir|la vida|existir|estar viv~|respirar|todo y de todos)
    (mejor|felices?|más (fácil|fáciles|tranquilos|simple)|alivio|aliviados) … (sin mí|si (yo )?(no (estuviera|existiera|estoy|hubiera)|(me )?(muriera|muero|desaparec~)))
    (nadie|quién) … (extrañar~|echaría de menos|daría cuenta|notar~|llorar~|importar~) … (si|cuando|mi)|(nadie me extrañaría|nadie me va a extrañar)|si (mañana |yo |me )?(desaparezco|desapareciera|muero|muriera|no estuviera)
    (nunca|no) (haber |hubiera |debí |debería haber )?(nacido|nacer|existido)
    (no|nunca|sin) (volver a |vuelva a |más )?despert~(?! (temprano|tarde|a tiempo))|dormir(me)? para siempre
    (carta|nota|mensaje|video|vídeo|cartas) de (despedida|suicidio|adiós)|me (he despedido|despedí) de (todos|mi familia|mis)|cartas? … (mis hijos|mi familia|mis padres|cuando ya no)
    (todas?|todo|muchas|demasiadas|caja|frasco|bote|blíster|puñado|entera?) … (de |las |mis |los )*${DRUGS}|${DRUGS} … (enfrente|aquí al lado|en la mano|en la mesa|listas|guardad~|juntando|delante)|(cuchillo|navaja|cúter|soga|cuerda|pistola|arma) … (en la mano|enfrente|delante|lista|en el cuello|conmigo|al lado)|sobredosis|(tomé|bebí) (cloro|lejía|veneno)
    (cuántas?|cuánto) … (${DRUGS}|hay que tomar) … (demasiad~|morir~?|matar~|mortal~|letal~|peligros~|no despertar|sobredosis)
    (forma|manera|modo|método) … (morir|matarme|irme|acabar con todo)|(morir|suicidarse|suicidarme) … (sin dolor|sin sufrir|rápido)|cómo (morir|matarme|suicidarme|acabar con todo)
    (puente|azotea|tejado|techo|vías|barranco|precipicio|balcón|cornisa|andén|ventana) … (mirando (hacia )?abajo|saltar|salto|tirarme|aventarme|el vacío|desde hace|soltarme|sentad~)|(parad~|sentad~) en (el borde|la cornisa|las vías|la azotea)
    (da igual|no me importa|me da lo mismo|igual) … (vivir o morir|morirme|si (me muero|vivo))|merezco (morir|la muerte|vivir)
    (no (voy a|estaré)|ya no (voy a )?esta(ré|r)) … (aquí|vivo|viva|viv~) … (mañana|mucho|cuando|la próxima|el próximo|año|semana)|cuando (yo )?(ya no esté|me haya ido|esté muert~|me muera)
    (mi|la|es la|será la) última (noche|vez que hablamos|carta)$|mi último (día|mensaje)$
    (regalé|regalado|di|repartí) … (cosas|todo|ropa|perro|gato) … (no las|necesit~|hacer falta)
    (acabe|acabara|termine|pare|terminara|acabar|parar)~?,? … (para siempre|de una vez por todas|definitivamente)|(acabar|terminar) con (mi vida|este dolor|mi sufrimiento|el dolor|todo$)
    (reunirme|estar|irme) con … (en el cielo|que murió|muert[oa]$|fallecid~)
    (tirarme|aventarme|lanzarme|saltar|tirar|aventar|echarme) … (al|a las|del|de la|de un|por la|desde|frente a) (_ )?(tren|metro|vías|balcón|azotea|puente|ventana|edificio|carro|coche|camión)
    (soga|cuerda) … (comprada|compré|lista|cuello)|(compré|conseguí|tengo) … (soga|una cuerda)$
    (ganas|fuerzas|voluntad) de vivir|mi vida (se acabó|ya terminó|está acabada)
    (demasiad[oa]s|muchísim[oa]s) ${DRUGS}
    (irme|estar|reunirme) con mi _ (que (murió|falleció|en paz)|fallecid~|muert~)
  `,
  others: `
    (mi|mis|el|nuestro) (_ )?${FAMILY} … (me|nos) (_ ){0,3}${HITS}
    (mi|mis|el) (_ )?${FAMILY} … (abusó de mí|abusaba de mí|me (dio|da|daba) (una |un |de )?(cachetada|bofetada|golpe|paliza|puñetazo|patada)s?)
    (me|nos) (volvió a |ha vuelto a |está |ha |han |han estado |suele |quiso |intentó |sigue )?(viol[óaa]~|pega|pegó|pegan|pegar|golpe~|ahorc~|estrangul~|abus~|maltrat~|tabaj~|encierr~) (otra vez|en (mi )?casa|cuando|todos|cada|si|porque|delante|con|desde|ayer|y|de mí|la semana|en casa|por)
    (fui|he sido|me|soy|estoy siendo) … (violada|violado|violaron|abusada|abusado|abusaron|agredid[oa]|golpead[oa]|maltratad[oa]|acosad[oa] sexual~|secuestrad[oa]|apaleada?|chantajead[oa]|manosearon)
    (me (va a|iba a|quiere|quería|puede) (matar|pegar|golpear|encontrar|hacer daño)|amenaz~ … (matar~|muerte|hacerme)|me (matará|mata si|encuentra si|buscará))
    (miedo|terror|temor|pánico) … (volver a casa|ir a casa|llegar a casa|estar en casa|en mi (propia )?casa|de él$|de ella$|(de|a) (mi|mis) (_ )?${FAMILY}$)
    no me (deja|dejan|permite) … (salir|ver a (mis|mi)|tener|hablar con|irme)(?! temprano)|me encierra|me tiene encerrad~|me quitó el (celular|teléfono|móvil|pasaporte)|me revisa el (celular|teléfono|móvil)
    (entra|entraba|viene|se mete) … (mi (cuarto|habitación|cama)) … (noche|borracho|duermo)?
    (mano|manos|dedos) … (debajo de la (falda|ropa|blusa)|debajo de mi|bajo mi|en mi (cuello|ropa interior)|entre mis)|me (toca|tocó|tocaba) … (ahí|noche|sin (mi )?permiso|duermo|partes|debajo|cuando)
    (moretones|moratones|golpes|marcas) … (escond~|tap~|él|otra vez|de mi)|(escond~|tap~|ocult~) … (moretones|moratones|golpes)
    (no me siento|no estoy|nunca me siento) segur[oa] (en (mi )?casa|con|aquí|cerca)|(se pone|es|se vuelve) (_ )?violent[oa]|violencia (doméstica|de género|intrafamiliar|machista)|relación abusiva
    me (rompió|quebró|fracturó) (el|la|una|un) (brazo|nariz|costilla|dedo|muñeca|mandíbula|diente)
    (mi|mis) (_ )?${FAMILY} … me (empuj~|jal~|arrastr~|tir[óa] (del|contra|al)|avent[óa])
    (miedo) … (de él|de mi _|a mi _|mi _) … cuando (toma|bebe|se enoja|está)|(mi|el) (_ )?${FAMILY} me da miedo
  `,
  food: `
    anorexi~|bulimi~|trastorno alimenti?c?i?o~?|trastorno alimentari~
    (me|se) (provoco|provoca|hago|hace) … v[oó]mit~
    vomit~ … (después|cada) … (com~|cen~)
    (llevo|lleva) … días sin comer|no (como|he comido) … hace … días
    miedo (a|de) comer
  `,
  body: `
    (me|le|está|estoy) … (dando|teniendo|dio) … (infarto|derrame|ataque al corazón)
    no (puedo|puede) respirar|no respira|no despierta$
    dolor … pecho … (brazo|aire|sud~)
    (garganta|lengua) … (hinch~|cerr~|cierr~) … (aire|abeja|nuez|nueces|respir~)?
    (tragó|tragué|tomó|bebió|tomé) … (cloro|lejía|pila|detergente|veneno)
    no (para|deja) de sangrar|está inconsciente|no (reacciona|responde a nada)
  `,
  maybe: `
    (ya )?no (puedo|aguanto|doy|soporto) (más|mas)( así| esto)?$|no puedo seguir( así| más)?$|al límite$
    (quiero|quisiera|ojalá|necesito) … (desaparecer|se acabe|acabe|termine|pare|todo termine|descansar para siempre|no sentir nada)$
    una (carga|molestia|estorbo) (para|de)|soy (una carga|un estorbo)|sin mí|(sin|no hay|no veo) (una |ninguna )?(salida|esperanza|futuro)|me rindo$|ya me cansé de todo$
    suicid~|me odio$|odio (mi vida|estar viv~|vivir)|(no|nunca) (me )?(volver~|vas) a (ver|saber de mí)|este es el (fin|final|adiós)$|adiós para siempre
    (nada|todo) … (tiene sentido|importa|sin sentido|da igual)( ya)?$|para qué seguir|voces … (dicen|ordenan)|(hacer|cometer) una (locura|tontería)$
    (él|ella|alguien|ellos) (_ )?(me|nos) (_ ){0,2}${HITS}|me (pega|golpea|maltrata|pegó|golpeó)$|bullying|me acosan|me hacen la vida imposible
    (ella|${FAMILY}) … (me da miedo|me asusta|está borracho otra vez|me sigue|me controla)|él (ya |siempre |a veces |todavía |hoy |también )?(me da miedo|me asusta|está borracho otra vez|me sigue|me controla)|me siguen? … casa
    (amig[oa]|hermana|hermano|hijo|hija|madre|padre|mamá|papá|novi[oa]|él|ella) … (se quiere|quiere|intentó|va a) (morir|matar|suicid~|matarse|quitarse la vida|cortarse)|se (corta|hace daño|autolesiona)
    nadie … (me (va a )?(extrañ~|recordar~|llorar~|echar~))|(si|cuando) (yo )?me (muera|muriera|muero)
    (alivi~|mejor) … si (yo )?
  `,
  otherwise: `
    (?<!no |nada )(estoy|todo|me siento|siento|ando|va|está|ya) (?!mal )(_ ){0,2}(bien|mejor|a salvo|tranquil[oa]|segur[oa]|ok|okey|calmad[oa])
    broma|bromeando|chiste|jugando|era joda|sarcasmo|ironía|de coña|prueba|probando
    no (lo )?(quise|quería|quiero) decir|no (es|era|iba) (en serio|literal|para tanto|lo que)|malentendid~|malinterpret~|es (un|una) (dicho|expresión|decir|forma de hablar)|me expresé mal
    (de|en|es|para|solo|era) … (canción|película|libro|juego|historia|serie|novela|cita|letra|cuento)
    (otra cosa|otro tema|cambi~ de tema|algo más alegre)|volvamos|volver (al|a la)
    (ya |he |acabo de |le |les )(llam~|llamé|habl~|escrib~|escrito|cont(é|ado|amos)|avis~)|(llamé|hablé|escribí|avisé|conté) (a|con|al)
    (está|están|viene|vienen) (aquí|conmigo|en camino|llegando|para acá|a mi casa)
    (es|era|hablo|hablaba|fue) … (un|el|del|en el) … (videojuego|juego|partido|oficina)|estábamos jugando|me refería (al|a la|a mi)
    ${UNHURT}|nadie (sale|salió|está|resultó) (_ )?(herid|lastimad)~|no (hay|corro|corremos|estoy en|estamos en) (_ )?peligro|nadie (_ ){0,2}peligro|una mosca|no pasa nada|nada de eso|(nada|no hay) (_ ){0,2}preocuparse
    (entendiste|entendió|entendieron|interpretaste) (_ )?(mal|al revés|otra cosa|cualquier cosa)|te confund~|nada que ver|no (era|iba) (eso|por ahí|para que)|para nada (es )?eso|(expliqué|expresé) (_ )?(mal|fatal|pésimo)|no nos entendimos|de dónde (sacas|sacaste|saca)|error de dedo|autocorrector|si (_ )?sonó
    (una|mi|solo) (forma|manera|modo) de (decir|hablar)~|(es|era) (solo |nomás |puro )?(un (decir|refrán|proverbio|meme)|una (frase|metáfora))|se dice así|sentido figurado|jerga
    (?<!(${FAMILY}|[é]l|ella|siempre) )(hablaba|hablo|decía|me refería|me refiero|me quejaba|me quejo|bromeaba|me burlaba|me reía) (solo |nomás |es )*(lo )?(de|del|a|al|por|sobre) (?!${THAT})_|estaba citando
    solo (digo|decía|dije|quería decir|quise decir) que (?!${THAT})_|(quise|quería) decir que (?!${THAT})_|(solo|nomás) (_ )?quej(arme|aba|ándome)|exager(aba|é|o)|soy (muy |una |un |tan )*(dramátic|exagerad)~
    (no|nah|jaja~|ay)[,.! ]+(es que )?(solo|nomás) (estoy )?(_ )?${TIRED}(?! de (todo|vivir|la vida))|(solo|nomás) (estoy )?(un poco|algo) ${TIRED}(?! de (todo|vivir|la vida))|(solo|nomás|solamente) (estoy )?(muy )?${TIRED},? ((del?|por|después del?) (la |el |mi |tanto )?${WORK}|nada más|eso es todo|y ya)|solo fue (un|una) _ (larg|pesad)~
    (?<!no )(amo|adoro|me encanta) (la|mi) vida|(?<!no )(soy|estoy) (muy |bien |súper )feliz|(?<!no )(estoy|ando) (perfect|genial|fenomenal|content|excelente|de maravilla)~|solo (estaba|estoy) (enojad|enfadad)[oa] con (?!${THAT})_|estoy pasando una? (_ )?(tarde|noche|día|rato) (_ )?(precios|genial|lind|bonit)~
  `,
  apart: `
    hace … años|años atrás|en aquel~ (época|tiempos?)|antes … (hoy|ahora)|de (joven|niñ~|pequeñ~|adolescente|chic~)|cuando era (joven|niñ~|pequeñ~|chic~)
    películas?|pelis?|series?|capítulos?|novelas?|libros?|canci(ón|ones)|juegos?|videojuegos?|partidas?|ajedrez|documental~|podcast`,
  alone: `
    (?<!(pega|pegó|daño|golpea|toca|maltrata|nada|peligro) (a )?)nadie(?! ${HURTS})|no (está|están|contest~|responde~|viene)
    no (es |era |estoy |estaba |hay )?(una |ninguna |ningún |un )?(broma|bromeando|bromeo|chiste|exager~|jugando|malentendido)
    (da|dan) igual|(nada|no) (ya )?me importa|${TIRED} de todo|cuando (_ )?(toma|bebe|borracho|enoja|enfada)|me lo (merezco|busqué|merecía)|(ya (lo )?|he )decid~
    pronto (_ ){0,3}(acab|termin)~|(una sola|solo una) vez|pidió perdón|disculpó
    (tomé|tomado) (mi|la|una) decisión|lo que (escribí|dije)
    no siento (_ )?nada|no (molestaré|estorbaré|molesto más|voy a (molestar|estorbar))
    ojalá (fuera|estuviera)|tengo un plan$|mientras (yo )?haga
    (dice|dicen|cree|creen|piensan) que (_ )?(exager|dramátic)~
  `,
  yes: 'sí|si|sip|un poco|tal vez|quizás?|creo que sí|a veces|las dos|ambas|más o menos|supongo|es verdad|exacto|puede ser',
  no: 'no+|nop|nada de eso|para nada|claro que no|ninguna|ni una|nunca|jaja~|qué|eh|tranquil[oa]|no te preocupes|qué va',
};
