import { namedAfter, type WishWords } from './words';

export const words: WishWords = {
  writing: 'capitals',
  named: namedAfter({
    says: '(?:ela |ele |que )?se cham[ae]|(?:ela|ele|que) (?:se )?chama(?:-se)?|chama-se|(?:o )?(?:seu )?nome (?:dela |dele )?é|o nome d(?:ela|ele) é|nome',
    called: 'chamad[oa]|de nome',
    other: 'com|e|cujo|cuja|tem|é',
  }),
  woman:
    'sogra|cunhada|mulher|moça|garota|menina|senhora|sra|dona|dama|mãe|mamãe|irmã|tia|avó|vó|vovó|prima|sobrinha|vizinha|namorada|amiga|esposa|ex-mulher|ex-namorada|noiva|chefa|patroa|rainha|princesa|bruxa|fada|sereia|deusa|freira|viúva|professora|doutora|médica|mentora|capitã|atriz|condessa|feminin[oa]',
  man: 'sogro|cunhado|homem|moço|garoto|cara|rapaz|senhor|sr|seu|pai|papai|irmão|tio|avô|vô|vovô|primo|sobrinho|vizinho|namorado|amigo|esposo|marido|ex-marido|ex-namorado|noivo|patrão|rei|príncipe|bruxo|mago|deus|monge|viúvo|professor|doutor|médico|capitão|ator|conde|parceiro|masculino',
  people:
    'chefe|colega|mentor|coach|rival|tenente|sargento|general|comandante|inspetor|inspetora|delegado|delegada|detetive|agente|dr|dra|profe|piloto|cavaleiro|pirata|vampiro|vampira|fantasma|robô|androide|dragão|elfo|elfa|demônio|anjo|gato|gata|cachorro|raposa|estudante|ídolo|santo|juiz|juíza|guia|soldado|policial|advogado|advogada|alguém|pessoa|personagem',
  trades:
    '\\p{L}{2,}(?:ista|ante|ente|eiro|eira|dor|dora|sor|sora|tor|tora|ogo|oga|ico|ica|afo|afa|ário|ária)',
  seems: {
    female:
      '(?:uma|minha) (?!pessoa|ia |estrela|criatura|lenda)\\p{L}+|\\p{L}{2,}(?:dora|sora|tora|eira|triz|oga|ica|afa|ária|anda)',
    male: '(?:um|meu) (?!personagem|ser )\\p{L}+|\\p{L}{2,}(?:dor|sor|tor|eiro|ogo|ico|afo|ário|ando)',
  },
  titles:
    'senhor|sr|seu|senhora|sra|dona|doutor|doutora|dr|dra|professor|professora|capitão|capitã|tenente|sargento|inspetor|inspetora|delegado|delegada|comandante|general|agente|detetive|tia|tio|vó|vô|rainha|rei|príncipe|princesa|irmã|padre|mestre',
  pronouns: { female: 'ela', male: 'ele' },
  breaks:
    'que|quem|com|sem|para|pra|por|de|do|da|dos|das|a|ao|em|no|na|e|mas|porque|como|ama|odeia|tem|tinha|usa|seu|sua|me',
  senior:
    'avós?|avô|vó|vovó|vô|vovô|senhora? de idade|idos[oa]|anci[ãa]o?|non[oa]|aposentad[oa]|velh[oa] (?!amig|coleg|companheir|vizinh|conhecid)\\p{L}+|velhinh[oa]',
  sixty: 'sessenta|setenta|oitenta|noventa|sessentão|sessentona|setentão|setentona',
  asks: '(?:eu )?(?:quero|queria|gostaria de|procuro|preciso de|busco)(?: ter| conhecer| conversar com| falar com)?',
  own: 'eu|tenho|sou|estou',
  names: {
    female:
      'Maria|Ana|Beatriz|Bia|Júlia|Juliana|Larissa|Letícia|Camila|Bruna|Fernanda|Mariana|Gabriela|Rafaela|Amanda|Patrícia|Sandra|Márcia|Luciana|Helena|Alice|Laura|Sofia|Manuela|Isabel|Inês|Leonor|Matilde|Carolina|Carol|Raquel|Ester|Aline|Daiane|Viviane|Cristiane|Simone|Ivone|Lurdes|Lourdes|Conceição|Aparecida|Fátima|Iara|Yasmin|Thaís|Taís|Lívia|Cíntia|Rute|Miriam|Elis|Liz|Luz|Isadora|Dulce|Solange|Rosane|Tatiane|Nair|Ingrid|Luana|Janaína|Noa|Yumi',
    male: 'João|José|Zé|Antônio|António|Francisco|Chico|Carlos|Paulo|Pedro|Lucas|Luiz|Luís|Marcos|Gabriel|Rafael|Daniel|Marcelo|Bruno|Eduardo|Felipe|Rodrigo|Mateus|Matheus|André|Fernando|Fábio|Leonardo|Gustavo|Guilherme|Tiago|Thiago|Diego|Rui|Miguel|Arthur|Davi|Bernardo|Heitor|Caio|Vinícius|Murilo|Otávio|Leandro|Ricardo|Roberto|Jorge|Sérgio|Renato|Vítor|Victor|Henrique|Joaquim|Nuno|Duarte|Afonso|Tomás|Gonçalo|Simão|Sebastião|Raimundo|Severino|Tião|Juca|Beto|Nelson|Wilson|Edson|Anderson|Wesley|Everton|Ailton|Samuel|Ivan|Igor|Benedito|Benjamim',
  },
  endings: { female: 'a|ane|ene', male: 'o|ão|son|im|[bcdfgjklmprstvxz]' },
  articles: 'a|o|uma?|meu|minha|noss[oa]',
  links: 'é|era',
};
