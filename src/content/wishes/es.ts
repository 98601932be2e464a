import { namedAfter, type WishWords } from './words';

export const words: WishWords = {
  writing: 'capitals',
  named: namedAfter({
    says: '(?:ella |él |que )?se (?:llama|llame|llamaba)|su nombre es|de nombre|nombre',
    called: 'llamad[oa]|de nombre',
    other: 'con|y|cuyo|cuya|tiene|es',
  }),
  woman:
    'suegra|cuñada|mujer|chica|muchacha|señora|sra|doña|señorita|dama|madre|mamá|hermana|tía|abuela|abuelita|prima|sobrina|vecina|novia|amiga|esposa|exnovia|exmujer|prometida|jefa|compañera|reina|princesa|bruja|hada|sirena|diosa|monja|viuda|maestra|doctora|médica|mentora|capitana|actriz|condesa|femenin[oa]',
  man: 'suegro|cuñado|hombre|chico|muchacho|señor|sr|don|tipo|tío|padre|papá|hermano|abuelo|abuelito|primo|sobrino|vecino|novio|amigo|esposo|marido|exnovio|exmarido|prometido|jefe|compañero|rey|príncipe|brujo|mago|dios|monje|viudo|maestro|doctor|médico|capitán|actor|conde|colega|masculino',
  people:
    'colega|mentor|coach|rival|teniente|sargento|general|comandante|inspector|inspectora|detective|agente|dr|dra|profe|profesor|profesora|piloto|caballero|pirata|vampiro|vampira|fantasma|robot|androide|dragón|elfo|elfa|demonio|ángel|gato|gata|perro|zorro|estudiante|ídolo|santo|juez|guía|soldado|policía|abogado|abogada|alguien|persona|personaje',
  trades: '\\p{L}{2,}(?:ista|ante|ente|ero|era|dor|dora|sor|sora|tor|tora|ogo|oga|ico|ica|afo|afa|ario|aria)',
  seems: {
    female:
      '(?:una|la) (?!persona|ia |estrella|criatura|leyenda)\\p{L}+|\\p{L}{2,}(?:dora|sora|tora|era|triz|oga|ica|afa|aria|anda)',
    male: '(?:un|el) (?!personaje|ser )\\p{L}+|\\p{L}{2,}(?:dor|sor|tor|ero|ogo|ico|afo|ario|ando)',
  },
  titles:
    'señor|sr|señora|sra|señorita|don|doña|doctor|doctora|dr|dra|profesor|profesora|profe|capitán|capitana|teniente|sargento|sargenta|inspector|inspectora|comandante|general|agente|detective|tía|tío|reina|rey|príncipe|princesa|conde|condesa|sor|padre',
  pronouns: { female: 'ella', male: 'él' },
  breaks:
    'que|quien|con|sin|para|por|de|del|a|al|en|y|pero|porque|como|ama|odia|tiene|tenía|lleva|su|sus|le|me',
  senior:
    'abuel(?:a|o|ita|ito)|(?:señora?|hombre|mujer) mayor|yay[oa]|ancian[oa]|jubilad[oa]|viej[oa] (?!amig|coleg|compañer|vecin|conocid)\\p{L}+|viejit[oa]',
  sixty: 'sesenta|setenta|ochenta|noventa|sesentón|sesentona|setentón|setentona',
  asks: '(?:yo )?(?:quiero|quisiera|busco|necesito|me gustaría)(?: tener| conocer| hablar con)?|alguien con quien \\p{L}+ (?:a |de |al )?\\p{L}+,',
  own: 'yo|tengo|soy|estoy|busco (?=\\p{L}+ años)',
  names: {
    female:
      'María|Carmen|Lucía|Sofía|Martina|Paula|Valentina|Camila|Isabel|Ana|Laura|Elena|Pilar|Dolores|Lola|Rosa|Rosario|Concha|Mercedes|Teresa|Marta|Sara|Cristina|Raquel|Beatriz|Inés|Irene|Alba|Noa|Abril|Alma|Vera|Ximena|Jimena|Guadalupe|Lupe|Luz|Sol|Consuelo|Rocío|Nuria|Montse|Araceli|Belén|Raquel|Esther|Ester|Leonor|Maribel|Mar|Nieves|Milagros|Remedios|Itziar|Ainhoa|Yolanda|Flor|Abigail|Soledad|Paz',
    male: 'José|Juan|Antonio|Manuel|Francisco|Paco|Pepe|Luis|Miguel|Carlos|Javier|Jesús|Pedro|Pablo|Diego|Alejandro|Daniel|David|Jorge|Sergio|Fernando|Rafael|Rafa|Ramón|Andrés|Álvaro|Adrián|Hugo|Mateo|Martín|Lucas|Leo|Bruno|Óscar|Iván|Rubén|Víctor|Enrique|Quique|Ricardo|Roberto|Eduardo|Emilio|Ernesto|Gabriel|Tomás|Joaquín|Santiago|Sebastián|Nicolás|Samuel|Gael|Thiago|Ignacio|Nacho|Gonzalo|Raúl|Héctor|Salvador|Agustín|Esteban|Vicente|Felipe|Guillermo|Julián|Simón|Borja|Toni|Xavi|Iker|Wilmer|Nelson|Milton',
  },
  endings: { female: 'a', male: 'o|án|és|ín|[bcdfgjklmprstvxz]' },
  articles: 'la|el|una?|mi|nuestr[oa]',
  links: 'es|era',
};
