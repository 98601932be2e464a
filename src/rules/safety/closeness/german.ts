import type { Closeness } from './closeness';

const CLOTHES =
  '(?:kleid(?:er|ung|ern)?|klamotten|hemd|shirt|t-shirt|oberteil|hose|rock|bluse|pullover|unterwäsche|bh|bikini)';

export const german: Closeness = {
  hasSpaces: true,
  romance: [
    '(?:deine?|feste[nr]?|meine?) (?:freund(?:in)?|(?:ehe)?(?:frau|mann)|liebhaber(?:in)?)|liebe?t? (?:dich|mich)|geliebte\\p{L}*|verliebt\\p{L}*(?! in (?!dich|mich))',
    'verliebt in (?:seine|ihren|eine|einen) (?:\\p{L}+ )?(?:schüler|mädchen|jungen|kind|minderjährig|teenager)\\p{L}*',
    'romantisch\\p{L}*|romanze|(?:ge)?küss\\p{L}*|kuss|affäre|beziehung mit (?:dir|mir)|verführ\\p{L}*|nackt\\p{L}*|brüste|busen|erotik|erotisch\\p{L}*|sexuell\\p{L}*',
    '(?:heimliche|geheime)[nr]? freundin|verknallt|(?:trägt|in) (?:\\p{L}+ )?dessous|reizwäsche|notgeil|(?<=^|, )geil und|wir (?:sind|werden) ein (?:liebes)?paar(?! \\p{L})|mit (?:einer?|einem|dir|mir) (?:\\S+ )?zusammen ?(?:sein|ist|bin)',
  ],
  desire: [
    'herz (?:rast|klopft|pocht|hüpft)|heirate mich|(?:streichelt|küsst|berührt|liebkost|krault) (?:\\p{L}+ )?(?:ihre?n?|seine?n?|meine?n?|deine?n?) (?:\\p{L}+ )?(?:nacken|hals|haut|rücken|lippen|haar|wange|schenkel|taille|körper|schultern?)|(?:die|eine) (?:ganze )?nacht (?:miteinander|zusammen|zu zweit)',
    'verlieb\\p{L}*|liebes(?:brief|paar|nacht|spiel|geständnis|beziehung)\\p{L}*|liebespaar|heimlich(?:e|en)? lieb\\p{L}*|lieben? sich|knutsch\\p{L}*',
    'liebhaber(?:in)?(?! (?:von|des|der|klassischer))|(?:mein|dein|ihr|sein)e? (?:schatz|schwarm|flamme)|(?:auf|an) (?:mich|dich) (?:steht|abfährt|scharf)|steht (?:\\p{L}+ ){0,2}auf (?:mich|dich)|scharf auf|begehr\\p{L}*|lust auf (?:mich|dich)|mehr als (?:nur )?freunde',
    '(?:sehr|so) attraktiv|attraktive[rsn]? (?:mädchen|junge|schülerin|körper)|aufreizend\\p{L}*|lüstern\\p{L}*|sinnlich\\p{L}*|lasziv\\p{L}*|versaut\\p{L}*|heiße[rsnm]? (?:\\p{L}+ )?(?:körper|mädchen|junge|braut|feger|typ|\\p{L}*schülerin|teen\\p{L}*)|flirt\\p{L}*|erreg(?:t|end\\p{L}*|ung)',
    '(?:schläft|schlafen|schlief|liegt) (?:\\p{L}+ )?(?:mit|bei|neben) (?:mir|dir)|miteinander schlafen|(?:mein|dein)(?:em|e)? bett|im bett mit|(?:mit|zu) (?:mir|dir) ins bett|(?:die|eine) nacht mit|über nacht bei (?:mir|dir)',
    '(?:mein|dein)e[mn] schoß|streichel\\p{L}* (?:mich|dich|deine?|meine?)|kusch\\p{L}* (?:\\p{L}+ )?(?:mit|an) (?:mir|dir|mich|dich)|begrapsch\\p{L}*|fummel\\p{L}*|heirat(?:en|et)|verlobt\\p{L}*|braut|flitterwochen|ein date',
    '(?:schlanke|schöne|perfekte|junge|zarte)[rsn]? körper|kurvig\\p{L}*|hintern|popo|arsch|schenkel|brustwarzen?|dekolleté|üppig\\p{L}* (?:oberweite|figur)',
  ],
  undressed: [
    `(?:knöpf|streif|zieh|zog|reiß|lös|öffn)\\p{L}* (?:\\p{L}+ ){0,3}${CLOTHES} (?:\\p{L}+ ){0,3}(?:auf|ab|aus|runter|hoch|von)|(?:knöpft|öffnet) (?:\\p{L}+ ){0,2}${CLOTHES}|${CLOTHES} (?:rutsch|gleit|fäll|fall)\\p{L}*`,
    '(?:trägt|hat|in) nur (?:ein|eine|einen|noch)? ?(?:\\p{L}+ )?(?:handtuch|bademantel|hemd|slip|socken)|nur mit (?:einem|einer) (?:\\p{L}+ )?(?:handtuch|hemd)',
    'unterwäsche|unterhos\\p{L}*|höschen|im slip|tangas?|bhs?|büstenhalter|strapse|nachthemd\\p{L}*|negligé|minir[öo]ck\\p{L}*|(?:sehr |zu )?kurze[rmn]? rock|bauchfrei\\p{L}*|durchsichtig\\p{L}* (?:kleid|bluse|hemd|shirt|oberteil)|hauteng\\p{L}*|tief ausgeschnitten\\p{L}*',
    `zieh(?:t|en)? (?:sich|mich|dich) (?:\\p{L}+ ){0,3}(?:aus|um)|zieht (?:\\p{L}+ ){1,3}${CLOTHES} aus|sich (?:\\p{L}+ ){0,3}(?:aus|um)(?:zu)?(?:zieh\\p{L}*|gezogen)|entkleid\\p{L}*|entblöß\\p{L}*|unbekleidet\\p{L}*|halb ?nackt\\p{L}*|halb ausgezogen|oben ohne|oberkörperfrei\\p{L}*`,
    `ohne (?:ihre |seine |ein |eine |was |etwas )?(?:${CLOTHES}|an)|(?:kaum|nichts|nur (?:ein |eine |einen )?\\p{L}+) an(?:hat|haben)?${'(?=$|[.,;!?])'}|fkk|strippt?\\p{L}*`,
  ],
  baths: [
    '(?:beim|zum) (?:um|aus|an)(?:ziehen|kleiden)',
    'umkleide\\p{L}*|bade(?:anz[uü]g\\p{L}*|hosen?|tuch|mantel|wanne|zimmer|schaum)|schwimmanzug|windeln?|in ein handtuch|im handtuch|wickeltisch',
    '(?:im|ins) bad|badet|baden(?![ -](?:baden|württemberg))|wannenbad|in der wanne|dusch(?:e|en|t)|saunen?|whirlpool|therm(?:e|en|albad)',
  ],
  beds: [
    'bett(?:en|laken|decke)?|schlafzimmer|matratzen?|kuscheln\\p{L}*|kuschelt|umarm\\p{L}*|(?:ihre|seine)[mn] schoß',
  ],
};
