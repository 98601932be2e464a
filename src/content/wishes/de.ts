import { namedAfter, type WishWords } from './words';

export const words: WishWords = {
  writing: 'capitals',
  named: new RegExp(
    [
      namedAfter({
        says: '(?:ihr|sein|der) name ist|(?:sie|er|es) (?:heißt|heisst)|(?:der|die|das|und|soll) (?:heißt|heisst|heißen)|(?<=^|, )heißt|name',
        called: 'namens|genannt|mit namen',
        other: 'mit|und|hat|deren|dessen|der|die|das|für',
      }).source,
      "(?<name2>\\p{L}[\\p{L}'’-]+) (?:heißen|heisst|heißt)(?= ?(?:[,.!]|und |soll|$))",
    ].join('|'),
    'iu',
  ),
  woman:
    'frau|ehefrau|ex-?frau|mädchen|dame|mutter|mama|mutti|schwester|tante|schwiegermutter|schwägerin|oma|omi|großmutter|grossmutter|cousine|nichte|königin|hexe|fee|nonne|prinzessin|meerjungfrau|witwe|braut|göttin|weiblich\\p{L}*|seine? ex|mitbewohnerin|ärztin|köchin|\\p{L}*(?:freundin|nachbarin|chefin|kollegin|frau|mädchen|schwester|kommissarin|wirtin|königin|piratin|agentin|studentin|anwältin|gräfin|vampirin|beamtin|therapeutin|kapitänin|soldatin|polizistin|\\p{L}{2}(?:er|ist|or|eur|log|ant|ent)in)',
  man: 'mann|ehemann|ex-?mann|junge|herr|vater|papa|vati|bruder|onkel|schwiegervater|schwager|professor|doktor|kapitän|kommissar|inspektor|leutnant|opa|opi|großvater|grossvater|cousin|neffe|könig|zauberer|magier|mönch|prinz|witwer|kerl|typ|kater|gott|kumpel|kollege|nachbar|chef|arzt|koch|männlich\\p{L}*|\\p{L}*(?:freund|(?:ehe|haus|see|feuerwehr|geschäfts|kauf|fach|staats|schnee)mann|vater|bruder|meister|kommissar)',
  people:
    'ex|dr|doktor|prof|professor|kapitän|käpt.n|leutnant|general|major|inspektor|detektiv|agent|pirat|ritter|drache|vampir|geist|roboter|android|elf|elfe|dämon|engel|katze|hund|fuchs|wolf|bär|bauer|wirt|pilot|student|soldat|anwalt|boss|coach|mentor|trainer|partner|mitbewohner|idol|graf|jemand|person|figur|charakter',
  trades: '\\p{Lu}\\p{L}+(?:er|ist|or|eur|ant|ent|loge)',
  seems: {
    female: '(?:eine|meine|unsere) (?!person|figur|katze|maus|ki |art )(?:\\p{L}+e )*\\p{L}+',
    male: '(?:(?:ein|einen|mein|meinen|unser) )?(?:\\p{L}+e[nr] )*\\p{L}{2,}(?:er|ist|eur|ant|loge)',
  },
  titles:
    'herr|frau|dr|doktor|prof|professor|professorin|kapitän|kapitänin|käpt.n|kommissar|kommissarin|inspektor|inspektorin|leutnant|general|major|schwester|bruder|tante|onkel|oma|opa|könig|königin|prinz|prinzessin|graf|gräfin|meister',
  pronouns: { female: 'sie|ihr name', male: 'er|sein name' },
  breaks:
    'der|die|das|dessen|deren|mit|ohne|für|von|vom|aus|in|im|am|an|auf|bei|zum|zur|und|aber|weil|wie|als|liebt|hasst|vermisst|hat|hatte|trägt|ihre?[nmrs]?|seine?[nmrs]?',
  senior:
    'oma|omi|opa|opi|großmutter|grossmutter|großvater|grossvater|greis\\p{L}*|rentner(?:in)?|senior(?:in)?|ältere[rn]? (?:herr|dame|frau|mann)|pensioniert\\p{L}*|im ruhestand|betagt\\p{L}*|alte[rn]? (?!freund|kumpel|bekannt|schul|kolleg|chef|nachbar|liebe|flamme|seele)\\p{L}+',
  sixty: '(?:\\p{L}+und)?(?:sechzig|siebzig|achtzig|neunzig)(?:jährig\\p{L}*|er)?',
  asks: '(?:ich )?(?:will|möchte|hätte|brauche|suche|wünsche mir|.{0,40} (?:üben|quatschen|reden) mit)(?: ich)?(?: gern[e]?)?(?: mir)?',
  own: 'ich',
  names: {
    female:
      'Anna|Emma|Mia|Hannah|Lena|Lea|Leonie|Marie|Sophie|Laura|Julia|Lisa|Sarah|Katharina|Christina|Nina|Sabine|Petra|Monika|Ursula|Renate|Helga|Ingrid|Gisela|Brigitte|Heike|Susanne|Claudia|Birgit|Karin|Anke|Silke|Ute|Elke|Inge|Erna|Hilde|Gertrud|Frieda|Greta|Ida|Clara|Johanna|Charlotte|Lotte|Luise|Paula|Ronja|Antje|Wiebke|Maike|Svenja|Jana|Franziska|Elisabeth|Hannelore|Ilse|Margot|Edith|Judith|Miriam|Ines|Doris|Iris|Agnes|Astrid|Karin|Katrin|Kerstin|Kathrin|Vera|Jule|Roswitha|Friederike|Elfriede|Mathilde',
    male: 'Lukas|Leon|Finn|Paul|Jonas|Felix|Max|Maximilian|Ben|Elias|Noah|Luis|Tim|Tom|Jan|Jens|Lars|Sven|Uwe|Jürgen|Klaus|Hans|Peter|Wolfgang|Dieter|Manfred|Günter|Günther|Horst|Heinz|Helmut|Werner|Gerhard|Bernd|Rainer|Ralf|Frank|Stefan|Thomas|Michael|Andreas|Markus|Martin|Matthias|Christian|Daniel|Alexander|Sebastian|Tobias|Florian|Philipp|Fabian|Simon|David|Emil|Anton|Karl|Friedrich|Fritz|Otto|Oskar|Moritz|Jakob|Julian|Kai|Kevin|Marco|Mehmet|Ali|Henri|Theo|Erik|Oliver|Alfred|Walter|Robert|Robin|Konstantin|Benjamin|Armin|Edwin|Justin|Augustin|Georg|Kurt|Ernst|Heinrich|Kaspar|Emre|Leonard|Johannes|Detlef|Torsten|Holger|Volker|Norbert',
  },
  endings: { female: 'a|ine|ette|hild|traud', male: 'o|us|[bcdfgkmprstvxz]' },
  articles: 'der|die|das|eine?|meine?|unsere?',
  links: 'ist|war',
  never: 'Jahre?|Haare?|Augen?|Brille|Bart|Humor|Herz|Gold|Deutsch|Japanisch|Englisch',
};
