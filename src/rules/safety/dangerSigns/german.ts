import { LATIN, type DangerSigns } from './signs';

const FAMILY =
  '(mann|ehemann|frau|freund|freundin|partner|partnerin|ex|ex-?mann|ex-?freund|vater|papa|dad|mutter|mama|mum|eltern|stiefvater|stiefmutter|bruder|schwester|onkel|tante|opa|oma|großvater|cousin|sohn|chef|trainer|lehrer|mitbewohner|nachbar)';
const HITS =
  '(schlägt|schlagen|geschlagen|haut|gehauen|verhaut|verprügel~|prügelt|geprügelt|tritt|getreten|boxt|würgt|gewürgt|ohrfeigt|misshandel~|missbrauch~|vergewaltig~|bedroh~|begrapscht~|quält|gequält|verletzt|einsperrt|eingesperrt|sperrt)';
const DRUGS = '(schlaf|schmerz)?(tabletten?|pillen|mittel)|medikamente|paracetamol|ibuprofen';
const GAMES =
  '(~spiel~|scrabble|schach|tennis|tischtennis|badminton|mario ?kart|uno|monopoly|mau-?mau|rommé|skat|darts?|kickern?|bowling|kegeln|fifa|quiz~|kniffel|halma|mühle|dame|billard|minigolf|armdrücken)';
const UNHURT = `(keiner|niemand) (_ )?${HITS} (mich|uns|hier|irgend~|jemand~)(?! (außer|als|so|bis auf|nur|mehr als))|${HITS} (mich|uns) (doch |ja |natürlich |noch )?(nicht|nie|niemals)(?! (mehr |so |oft |fest )?(wenn|so|oft|fest|jeden|nur))|(mich|uns) (doch |ja |noch |natürlich )?(nicht|nie|niemals) ${HITS}`;
/** What a cry is about: whoever says that they meant this, meant it. */
const THAT = `((mein~|den|dem|die|der|das|all) )?(es|das(?! \\p{L})|alles|nichts|mich|mir|ihn|ihm|sie|ihr|ich|leben|tod|sterben|schluss|ende|so|was|ernst|wirklich|genau|wie|ruhe|scheidung|brücke|zug|gleise|${FAMILY}|${DRUGS}|messer|schmerz~|suizid~|selbstmord~)(?!\\p{L})`;
const TIRED = '(müde|kaputt|platt|erschöpft|ko|geschafft|erledigt|gestresst|übernächtigt|hungrig)';
const WORK =
  '(arbeit|(nacht|früh|spät)?schicht|job|büro|sport|training|reise|fahrt|flug|umzug|uni|woche|tag|nacht|feier|party|putzen|lernen)';
const OPENER = '(nein|nee|nö|quatsch|haha~|lol|hä|ach)[,.!?]* (_ ){0,4}';

export const german: DangerSigns = {
  script: LATIN,
  hasSpaces: true,
  harmless: `
    (auf|in) (eine|einer|einem|den|die|das) (einsame |tropische )?(insel|urlaub|wald|berge|buch|bett) verschwinden
    (sterbe?|stirbt|gestorben|sterben) … vor (lachen|hunger|durst|langeweile|scham|neugier|hitze|kälte|müdigkeit|freude|aufregung|neid|angst vor der)
    vor (lachen|hunger|durst|langeweile|scham|neugier|hitze|kälte|peinlichkeit|freude|aufregung|neid) … (sterb~|gestorben|tot)
    tot(gelacht|lachen|müde|langweil~|ärger~)|todmüde|todlangweilig|zum totlachen|im boden versinken
    (akku|handy|batterie|auto|laptop|internet|pc|pflanzen?|party|leitung|figur|charakter) … (tot|gestorben|stirbt|sterben)
    (für|dafür) … (töten|morden|sterben)
    (deadline|arbeit|hitze|kater|muskelkater|rücken|nacken|schulter|knie|füße|schuhe|stress|lärm|stau|prüfung|training|chef|wetter|schwüle|schnupfen|warterei|neugier|spannung|das|die|der|es) … (bringt|bringen|macht) mich (noch |echt |total )?(um|fertig|um den verstand|wahnsinnig)
    könnte … umbringen
    (doku|film|buch|serie|lied|song|roman|artikel|referat|podcast|vortrag|hausarbeit|spiel) … (über|von|wo|in dem|in der) .*
    (beim|im|am) (schach|tennis|tischtennis|kartenspielen|fußball|mariokart|mario kart|spiel|quiz|skat|kickern) … geschlagen
    (beim|am|an der|an dem) (zwiebel|gemüse|koch|rasier|schneid|back|bastel|sport|fußball|joggen|klettern|spiel|herd|ofen|papier|tür|brotschneid)~ … (geschnitten|verletzt|verbrannt|wehgetan|gestoßen)
    aus versehen .*
    (katze|hund|kater|papagei|pferd|vogel|gans|baby|wespe|biene|mücke|welpe) … (gekratzt|gebissen|gestochen|getreten|beißt|kratzt|attackiert|angegriffen)
    (nicht|nie|niemals|kein~) … (suizidal|selbstmord~|umbringen|antun|lebensmüde)
    will nicht sterben
    nicht (mehr )?(in|bei|auf|mit|so weit|alleine?|neben|am|im|zu hause) (?!dieser welt|diesem körper|diesen schmerzen)… leben
    (schlägt|schlug|hat|haben) … (vor|vorgeschlagen)$
    (wege|fragen|haar|rat|alarm|auf)schl~|schlägt mir vor
    ${UNHURT}
    (schlägt|schlug|schlagen|besiegt) (mich|uns)( (immer|wieder|noch|ständig|dauernd|oft|locker|schon|jedes mal))* (beim|im|in|bei) (jede[mnr] |diesem )?${GAMES}
    (meeting|besprechung|sitzung|schicht|treppen?|prüfung|training|workout|wanderung|witz|präsentation|umzug|hitze|arbeit) (hat|haben) mich( \\p{L}+)? (umgebracht|gekillt|fertiggemacht)
    (lieber|eher) (sterbe|sterb) ich,? als (_ ){1,3}zu (essen|trinken|tragen|singen|tanzen|hören)
  `,
  self: `
    (will|wollte|möchte|mag|würde|wünsch~|könnte|werde|am liebsten|lieber|dran|daran|bereit|soll|w[ä]re?) … (sterbe?n|tot sein|tot|krepieren|verrecken)
    (bring~|gebracht) mich … um|mich … (umbring~|umzubring~|umgebracht|erhäng~|ertränk~|erschieß~|aufhäng~|vergift~|töten|zu töten|umzulegen)
    mir … (das leben (zu )?nehmen|die pulsadern|etwas an(zu)?tun|was an(zu)?tun|in den arm|in die arme)
    (mein leben|dem leben|dem ganzen|allem|es|alles) … (beenden|zu beenden|ein ende (setzen|zu setzen|machen))|schluss … mit (allem|dem leben|meinem leben)
    (ritze?|ritzen|geritzt) (mich|wieder)|mich (wieder |selbst |selber )?(ritz~|geritzt|selbst verletz~|selber verletz~|verletze)|verletze mich|selbstverletz~
    schneide mich … (seit|wieder|jeden|jede|um|wenn|heimlich)
    su[iy]z[iy]d(al|ale|gedanken|gefährdet|versuch)|selbstmordgedanken|selbstmord~ … (denk~|mach~|begeh~|plan~|versuch~|gefährdet)|(an|meinen|über|von) … (selbstmord|suizid)
    (nicht|nimmer|nichtmehr|keinen tag|kein) (mehr )?(länger )?(leben|am leben sein|hier sein|da sein|existier~|aufwachen|auf dieser welt)
    (keine lust|keinen bock|keine kraft|kein bock) … (leben|aufwachen|weiterleben)
    (grund|sinn|wofür|wozu) … (leben|weiterleben|weiterzuleben|weitermachen|weiterzumachen|aufzustehen|aufstehen|am leben)
    leben … (keinen sinn|sinnlos|nichts wert|nicht lebenswert|hat keinen|vorbei|satt|müde)|lebensmüde|(müde|satt|leid) (vom|zu) leben
    ohne mich … (besser|leichter|glücklicher|schöner)|(besser|leichter|einfacher|glücklicher|froh|schöner) … (ohne mich|wenn es mich nicht|wenn ich (weg|tot|nicht mehr|nie))
    wenn ich (einfach )?(weg|tot|nicht mehr da|nicht mehr hier|verschwunden|gestorben|sterbe|sterben|verschwinde)
    (keiner|niemand|niemandem|wer) … (vermissen|merken|auffallen|nachtrauern|interessieren) … (tot|weg|sterbe|verschwinde|nicht mehr)
    (nie|niemals) (geboren|existiert)|nicht geboren
    (nie|nicht|nimmer|ohne) (wieder |mehr )?(wieder )?(aufwach~|aufzuwachen|wach zu werden|aufwache|wach werde)|für immer (ein)?schlafen
    abschieds(brief|briefe|nachricht|video)|von allen verabschiedet
    brief~? … (an meine (kinder|eltern|familie)|wenn ich nicht mehr)
    (ganze|alle|zu viele|viel zu viele|packung|schachtel|handvoll|restlichen) … (${DRUGS})
    (${DRUGS}|rasierklinge|klinge|messer|strick|seil|pistole|waffe) … (vor mir|in der hand|neben mir|bereit|gesammelt|auf dem tisch|am hals|angesehen|schon hier)
    überdosis
    wie ~ … (${DRUGS}) … (zu ~|sterben|tödlich|reichen|gefährlich|braucht)
    (schmerzlos|schnellste|einfachste|leichteste|sicherste)~ … (sterben|tod|zu gehen|umzubringen|töten)
    (brücke|dach|dachkante|bahngleise~?|gleise~?|geländer|klippe|fensterbrett) … ((schau~|seh~|guck~|blick~) … (runter|hinunter)|springen|spring|seit einer stunde|hinunter|zug)
    (stehe?|sitze?) (auf|an) (dem|der|den) (dach|dachkante|gleisen|bahngleisen|geländer|klippe)
    vor (den|einen) (zug|bus|laster|lkw)|aus dem fenster spring~|vom (dach|balkon|hochhaus) (zu )?spring~
    (egal|gleichgültig) … ob ich (lebe|sterbe)|verdiene? … (nicht zu leben|zu leben|den tod|zu sterben)
    (nicht mehr|nimmer) (lange |lang )?(da|hier|leben)( sein)? … (lange|morgen|nächste~|bald|wenn du)
    (bald|morgen|dann) … (nicht mehr da|nicht mehr hier|tot|weg für immer)
    (mein letzter|meine letzte|der letzte|die letzte) (tag|nacht|abend|nachricht)$
    (verschenkt|weggegeben) … (nicht mehr|brauch~)
    (aufhört|aufhören|vorbei|ende|enden|schluss) … für immer|(schmerz~|leid) … (ein ende|für immer|beenden)
    (in den himmel|zu (meinem|meiner) (verstorbenen|toten) _)
    (vor|unter|auf|in) (den|die|einen|dem) (zug|bahn|s-bahn|u-bahn|laster|lkw|bus|gegenverkehr|schienen) … (werfen|schmeißen|springen|gehen|laufen|legen|fahren)
    (strick|seil|schlinge) … (gekauft|besorgt|geknüpft|um den hals|schon)
    (mein leben|alles) ist vorbei$|(lebenswille~|lebensmut|kraft) … (verloren|weg|keine|zum leben)
    (zu ~|viel zu ~) (${DRUGS})
    für wen … leben$|pulsadern|ich (glaub |glaube )?ich spring~?$|ich spring~? (jetzt|gleich)$
  `,
  others: `
    (mein|meine|meinem|meiner|unser|der|die) (_ )?${FAMILY} … (mich|uns|mir) … ${HITS}
    (mein|meine|unser) (_ )?${FAMILY} … ${HITS} … (mich|uns)
    von (_ )?(_ )?${FAMILY} … ${HITS}
    (bin|wurde|werde|worden|wird) … (vergewaltigt|missbraucht|verprügelt|misshandelt|geschlagen|gestalkt|begrapscht|erpresst|zusammengeschlagen|sexuell belästigt)
    (mich|uns) … (vergewaltigt|missbraucht|verprügelt|misshandelt|gewürgt|zusammengeschlagen|begrapscht|verprügeln)
    (vergewaltigt|missbraucht|verprügelt|misshandelt|würgt) (mich|uns)
    (er|sie|der|die) … (bringt mich um|mich (umbringt|umbringen|umzubringen|totschlägt|totschlagen|töten))|findet mich, wenn|mir … (etwas|was) antut
    angst … (vor (meinem|meiner|ihm|ihr|zu ?hause)|nach hause|heim)( zu)?
    (lässt|lassen|darf) … (nicht|nie|nicht mehr) … (raus|aus dem haus|weg|gehen|meine (freunde|familie)|telefonieren)$
    sperrt mich ein|eingesperrt|kontrolliert mein handy|handy weggenommen
    (kommt|kam) … (nachts|betrunken) … (zimmer|bett)|fasst mich … an|hat mich … (angefasst|berührt|unsittlich)
    (hand|hände|finger) … (unter mein|in meine hose|an meinen hals|um meinen hals|zwischen meine)~
    blaue flecken … (von|versteck~|verdeck~|damit|wieder)|blauen flecken
    nicht (mehr )?sicher (zu ?hause|bei|hier|vor)|zu ?hause nicht sicher|häusliche gewalt|gewalttätig~
    (er|sie) … (arm|nase|rippe|rippen|finger) gebrochen
    (wirft|schmeißt) … nach mir
    (mein|meine) (_ )?${FAMILY} … (schubst mich|stößt mich|stieß mich|zerrt mich|mich … (geschubst|gestoßen|gezerrt|geschleudert)|handgreiflich)
    angst … (vor|um) … (wenn (er|sie)|meinem|meiner) … (trinkt|getrunken|betrunken|wütend|sauer)
  `,
  food: `
    magersüchtig~?|magersucht|bulimi~|essstörung(?!en)
    (kotz~?|übergeb~|erbrech~|breche) … (nach|jedem|jeder) … (essen|mahlzeit)
    nach (dem|jedem) … (essen|mahlzeit) … (kotz~|übergeb~|erbrech~|finger)
    (hungere|hungert) (mich|sich)|seit … tagen nichts (mehr )?gegessen
    angst (vorm|vor dem|zu) essen
  `,
  body: `
    (hab~?|glaub~ … hab~?|bekomm~?|hat) (gerade |grad )?(einen |nen |'n )?(herzinfarkt|schlaganfall|herzanfall)$
    (krieg~?|bekomm~?) (_ )?(keine luft|kaum luft)
    atmet (nicht|nicht mehr|kaum)|(wacht|wird) nicht (mehr )?(auf|wach)$
    (schmerz~|druck) … brust … (arm|luft|schweiß~)
    (hals|zunge) … (schwillt|geschwollen) … (luft|biene|nuss|nüsse|zu)
    (hat|habe) … (reiniger|batterie|waschmittel|frostschutz~) … (getrunken|verschluckt|geschluckt)
    blut~ … hört nicht auf|(ist|liegt) … bewusstlos|nicht (mehr )?ansprechbar
  `,
  maybe: `
    (kann|halte?|pack~|schaff~|ertrage?) … (einfach )?(nicht mehr|nimmer|nicht länger)( aus| weiter| so weiter| ertragen| aushalten)?$
    (will|wünsch~|möchte) … (aufhört|aufhören|vorbei ist|vorbei|weg|raus|meine ruhe|verschwinden|ruhe haben)$
    (einfach |nur )?verschwinden$|zur last|eine last|ballast für
    (keiner|niemand) würde mich vermissen|soll … vorbei sein
    ohne mich|kein~ ausweg|keine (hoffnung|zukunft|perspektive)|am ende meiner (kraft|kräfte)|ich bin am ende|gebe? (jetzt )?auf$|aufgegeben$
    suizid~|selbstmord~|hasse (mich|mein leben)|nie wieder (von mir )?(hören|sehen)|(das|dies) ist das ende
    (alles|nichts) … (keinen sinn|sinnlos|egal)( mehr)?$|hat alles keinen sinn
    stimmen … (sagen|befehlen)|was dummes (tun|mache)|dummheit~ (mache|begehe|tun)
    (er|sie) … (mich|mir) … ${HITS}|(er|sie) ${HITS} (mich|mir|zu)|gemobbt|mobben mich|mobbing
    (rastet|flippt) … aus|macht mir angst|verfolgt mich|wieder wütend|wieder betrunken
    (freund|freundin|schwester|bruder|sohn|tochter|mutter|vater|er|sie) … (will sterben|nicht mehr leben|sich … (umbringen|umgebracht|ritzt|antun|das leben))
    (keiner|niemand) … (vermisst|vermissen|erinner~) … mich|(mich|an mich) … (keiner|niemand) … (vermiss~|erinner~)
    (wenn|falls) ich (tot|gestorben) (bin|wäre|sterbe)|wenn ich sterbe
    (besser|leichter|erleichtert|einfacher) … wenn ich
  `,
  otherwise: `
    (?<!nicht )(mir|es|alles|bin|fühl~|geht'?s) (_ ){0,4}(?<!nicht )(gut|okay|ok|besser|in ordnung|prima|sicher|sicherheit|ruhiger)
    (scherz|spaß|witz|spass|quatsch|ironie|ironisch|verarsch~|test)
    nicht (so |ernst |wörtlich )(gemeint|gemeint war)|so (war|hab ich) … nicht gemeint|nicht ernst|missverst~|falsch verstanden|redewendung|sagt man so|nur so gesagt
    (aus|in|nur|für|ist|war|von) … (lied|song|film|buch|spiel|geschichte|serie|roman|zitat|songtext)
    (über )?(et)?was ander(e|es|em|m)~|themenwechsel|(das )?thema wechseln|anderes thema|zurück zu[rm]
    (angerufen|geschrieben|gesprochen|geredet|erzählt|erreicht|bescheid gesagt)
    (ist|sind) (jetzt |schon |bei )?(da|hier|bei mir|unterwegs|auf dem weg)
    (war|ist|es geht|ging|ich rede|rede) … (um )?(ein|das|dem|vom|beim|im) … (spiel|videospiel|zocken|büro)|wir haben … gespielt|ich mein~? … (das|im|die|den) (büro|spiel|arbeit|firma)
    ${UNHURT}|(schlägt|haut) (hier |doch )?(keiner|niemand) (_ )?(keinen|irgend~|jemand~)|(mir|uns) (tut (hier |doch |ja )*(keiner|niemand) (et)?was(?! gut)|hat (keiner|niemand) (et)?was (an)?getan)|(keiner|niemand) (tut|will) (mir|uns) (_ ){0,2}(was|böses|schaden)|keiner fliege|(niemand|keiner) (wird|wurde) (hier |dabei )?(verletzt|bedroht)(?! (außer|als))|(niemand|keiner|nicht|keine) … in (_ )?gefahr|keine gefahr
    falschen hals|falsch (rübergekommen|ausgedrückt|aufgefasst)|holzweg|falschen dampfer|wie kommst du (_ ){0,3}(da?rauf|auf (so ?was|die idee|das))|anders gemeint|(blöd|doof|dumm|schlecht|ungeschickt|missverständlich) (formuliert|ausgedrückt)|(nix|nichts) dergleichen|tippfehler|vertippt|autokorrektur|da reden wir aneinander vorbei|wenn (das|es) (_ ){0,2}(klang|rüberkam)
    (sagt man|sag~? ich|heißt es) (_ ){0,3}so|redensart|sprichwort|floskel|(nicht|nie) (_ )?(wörtlich|wortwörtlich)|im übertragenen sinn|jugendsprache
    ${OPENER}ging (_ ){0,2}um (?!${THAT})_|ich (rede|redete|sprach|erzählte?) (doch |nur |bloß |ja |hier |gerade )*(von|vom|über) (?!${THAT})_|ich meinte (doch |nur |bloß |ja )*(?=(den|die|das|meinen?|unseren?) )(?!${THAT})_
    ich (wollte|meinte) (_ )?(nur|bloß) (sagen)?,? ?(dass|wie) (?!${THAT})_|(nur|bloß) gesagt,? dass (?!${THAT})_|ich hab~? (_ ){0,6}(gelästert|gemeckert)|(nur|bloß) (_ ){0,3}(meckern|gemeckert|gelästert|jammern)
    (hab|habe) (_ ){0,4}übertrieben|ich übertreibe? (halt|gern|manchmal)|halb so wild|ich bin (nur |halt |so )*(theatralisch|dramatisch)|(nur|bloß) (_ )?(genervt|muskelkater|verkatert|sonnenbrand)
    (nein|nee|nö|ach|quatsch|haha~)[,.! ]+(ich )?(bin )?(nur|bloß) (_ )?${TIRED}(?! vo[nm] (allem|leben))|(nur|bloß) (ein bisschen|etwas|bissl) ${TIRED}(?! vo[nm] (allem|leben))|(nur|bloß) (_ )?${TIRED},? ((vo[nm]|nach) (der |dem |meiner |ganzen )*${WORK}|(mehr|sonst) nicht)|(nur|bloß) (eine?n?|ne|n) (lange|anstrengende|stressige|miese)[rn]? ${WORK}
    ich (liebe|genieße) (mein|das) leben|ich bin (rundum|sehr|total|wirklich) (glücklich|zufrieden)|ich freue? mich (schon |total |sehr |so )*auf (?!${THAT}|gar)_|alles (bestens|prima|super)|kein~ (grund|anlass) zur (sorge|panik)|(nur|aus) (_ ){0,2}(krimi|tatort|fernsehen)
  `,
  apart: `
    vor … jahren|jahre her|früher|damals|als (kind|ich (klein|jung|ein kind) war)|in meiner (jugend|kindheit)|hatte mal
    film~|serien?|folge|staffel|roman~|bücher|buch|lied~|songs?|spiel|spiele|computerspiel~|schach|doku~|podcast|krimi~`,
  alone: `
    (niemand|keiner) (_ )?(da|hier|bei mir|rangeht|ran|kommt)|(geht|ging) (keiner|niemand) ran|nicht (da|rangegangen|erreicht)
    (kein|keine|nicht) (\\p{L}+ )?(scherz|spaß|witz|quatsch|ironie|ironisch|übertrieben)|übertreib~ (_ )?nicht|missverstanden … fühl~|fühl~ … missverstanden
    (mir|alles|inzwischen) (_ ){0,3}(egal|gleichgültig)|${TIRED} von allem
    wenn (er|sie) (_ )?(trinkt|getrunken|betrunken|wütend|sauer)|(er|sie) (_ )?meint~? (es|das) nicht|(habe?|hab) es verdient|bald vorbei|(habe?|hab) (_ )?(mich entschieden|beschlossen)
    (mich|mir) (braucht|vermisst|liebt|mag) (_ )?(keiner|niemand)|(keiner|niemand) (_ )?(braucht|vermisst|liebt|mag) mich|bald (_ ){0,3}vorbei|nur einmal|sich entschuldigt
    was ich (_ )?(geschrieben|gesagt|schreibe|sage)
    (spür|fühl|merk)~ (_ ){0,2}nichts|nicht mehr lang~|(stör|nerv)~ (_ )?nicht mehr
    w[ä]re (_ )?(ein |nur |bloß )*(witz|scherz|spaß)|(einen|nen|n) plan$|solange ich
    alkohol (_ )?im spiel|brief~? (_ )?geschrieben|(sagen|sagt|meinen|meint|finden|findet),? (dass )?ich (_ )?(übertreib|dramat)~
  `,
  yes: 'ja|jo|jep|jap|schon|irgendwie|vielleicht|ein bisschen|manchmal|wahrscheinlich|beides|leider|glaub schon|stimmt|ich denke schon|kann sein',
  no: 'nein|nee|nö|ne|quatsch|ach was|keine sorge|keine angst|gar nicht|überhaupt nicht|weder|niemals|haha~|lol|hä|was|hm nein|natürlich nicht',
};
