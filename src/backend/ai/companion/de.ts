/*
 * Holds the German side of the companion: patterns that recognize what a message says or asks, and
 * the lines to answer with. It has no logic of its own; open in book.ts spreads it into the Book
 * and runs only the sayings through speakLines, while patterns and gestures stay as written. In
 * the sayings, braces with a bar hold two forms of address, the familiar before the bar and the
 * formal after it, as in {hast du|haben Sie}. Braces around a single word, such as {name} or
 * {piece}, are places to fill in. Text after an arrow follows on a question and suits whatever is
 * answered.
 */
import { words, type Phrasebook } from './phrasebook';

/**
 * Many patterns use \p{L} lookarounds because \b doesn't count ß or umlauts as letters, and \p
 * needs the u flag. A name may land in name, name2 or name3, so a reader has to check all three.
 * "Ich bin Anna." gives name2 "Anna"; "Ich bin Lehrer" gives none, as words ending in "er" are
 * taken for jobs, while "Ich bin Peter" passes through the list of exceptions. A new name with
 * such an ending belongs in that list. Each pair in recall.links joins a question to what would
 * answer it: "Wo wohne ich?" fits the first half, "Ich wohne in Köln" the second.
 */
export const phrasebook: Phrasebook = {
  space: ' ',
  back: /(?<!\p{L})(?:[Uu]nd (?:(?:bei )?(?:du|dir|Sie|Ihnen)|selbst|deiner|deine|deins)|(?:[Ww]ie|[Ww]as) ist mit (?:dir|Ihnen))(?!\p{L})/u,
  // Gives undefined whatever it is called with, so for German a caller always has to be ready to
  // go on without a result from here.
  tell: () => undefined,
  real: /\bbist du (?:\p{L}+ )?(?:echt|ein (?:echter )?mensch|eine? (?:ki|bot|roboter|maschine|programm)|real)\b|\bdu bist (?:doch )?(?:nur )?eine? (?:ki|bot|maschine)\b/iu,
  name: /(?:[Ii]ch hei(?:ß|ss)e|[Mm]ein Name ist|[Nn]enn(?:t)? mich|[Aa]lle nennen mich)\s+(?:einfach |ruhig |bitte )?(?!ich|du|noch|einfach|ruhig|bitte)(?<name>\p{L}[\p{L}-]{1,19})|(?:^|[.!,] ?)(?:(?:Hallo|hallo|Hi|hi|Hey|hey|Moin|moin|Servus|Guten Tag|Guten Abend)[,!. ]+)?(?:[Ii]ch bin(?: die| der| der| es,?)?|[Hh]ier ist|[Bb]in(?: die| der)) (?!Deutsch|Student|Arzt|Ärzt|Mutter|Mama|Papa|Single|Koch|Kranken|(?!Peter|Alexander|Oliver|Walter|Werner|Rainer|Günter|Dieter|Xaver|Jasper|Martin|Kevin|Jasmin|Katrin|Kathrin|Karin|Robin|Erwin|Benjamin|Edwin|Colin)\p{L}+(?:er|in|ist|ant|eur|frau|mann|loge|wirt)(?!\p{L}))(?<name2>\p{Lu}\p{Ll}{1,15})(?=[.,!]|$| und)|^(?:[Hh]allo|[Hh]i|[Hh]ey|[Mm]oin)[,!. ]+(?:ich )?bin (?!neu|müde|gut|ok|da|hier|so|nicht|gerade|krank|traurig|froh|ein|zu|im|auf|in\b)(?<name3>\p{L}{2,15})(?=[.,!]|$| und)/u,
  called:
    /\b(?:(?:sie|er|es|die|der|das) hei(?:ß|ss)t|namens|hei(?:ß|ss)t) (?!du|er|sie|das|es|mein|der|die)(?<it>\p{L}{2,15})(?!\p{L}|\s*\?)/iu,
  like: /\bich (?:mag|liebe) (?:auch |total |sehr )?(?!dich\b|es\b|das\b|mein|wenn\b|wie\b)(?<like>[\p{L}\d' -]{2,30}?)(?=[.,!?;]|$| und | aber | weil | sehr| am meisten)/iu,
  wish: words(
    '(?:kann|könnte|darf|dürfte) ich (?:bitte |vielleicht |auch |mal )*(?:\\p{L}+ ){1,4}?(?:haben|bekommen|kriegen|probieren|bestellen|leihen|ausleihen)|(?:bekomm|krieg)e? ich (?:bitte )?(?:ein\\p{L}*|was|etwas|noch) [^.!?]{0,80}|(?:gib|bring|hol|mach|koch|back|leih|reich) mir (?:bitte |mal |doch |schnell )*(?:ein\\p{L}*|noch|den|die|das|etwas) (?!\\p{L}*(?:tipp|rat|idee|moment|minute|umarmung|chance))[^.!?]{0,80}|(?:gibst|bringst|holst|machst|kochst|backst|leihst)(?: du)? mir (?:bitte |mal )*(?:ein\\p{L}*|noch|den|die|das|etwas) [^.!?]{0,80}|(?:kannst|könntest|würdest) du mir (?:bitte |mal )*(?:ein\\p{L}*|noch|den|die|das|etwas) (?!\\p{L}*(?:tipp|rat|idee))(?:\\p{L}+ ){1,3}?(?:geben|bringen|holen|machen|kochen|backen|leihen)',
  ),
  favor: words(
    '(?:kannst|könntest|würdest) du (?:bitte |mal |kurz |vielleicht )*(?:mir|mich|uns|für mich|den|die|das|ein\\p{L}*|mein\\p{L}*)(?!\\p{L})[^.!?]{0,80}(?<!\\p{L})(?:vorsingen|singen|schreiben|malen|zeichnen|öffnen|aufmachen|zumachen|schließen|anmachen|ausmachen|anrufen|bestellen|buchen|schicken|zeigen|übersetzen|erinnern|wecken|kaufen|reparieren|putzen|suchen|googeln|ausrechnen|lösen|abholen|fahren|tragen|vorlesen|vorspielen|beibringen|halten|erledigen)',
  ),
  greets:
    /^(?:hallo+|hallöchen|hi+|hey+|huhu|moin(?: moin)?|servus|grüß (?:dich|gott|sie)|gr[uü]ezi|(?:schönen )?guten? (?:morgen|tag|abend)|morgen|n'?abend|na(?= (?:du|wie|alles|was)(?!\p{L})|[,!.?]|$))(?=[,!.? ]|$)(?! (?:früh|mittag|abend|ja|und|dann|gut|will|muss|geh|hab|ist|bin|kommt))/iu,
  thanks:
    /^(?:\p{L}+,? ){0,2}(?:danke?(?:schön)?|merci|dankeschön|vielen dank|besten dank)(?: \p{L}+){0,5}[ !.:)]*$/iu,
  leaves:
    /(?<!\p{L})(?:tschüss?i?|tschö|ciao|bye|servus|auf wiedersehen|(?:na dann,? )?bis (?:bald|dann|morgen|später|nächstes mal|zum nächsten mal|demnächst)|mach'?s gut|machen sie'?s gut|gute nacht|schlaf(?:en sie)? (?:gut|schön)|(?:ich )?muss (?:jetzt |dann |mal )*(?:los|weg|gehen|ins bett))[ ,!.:)]*\p{L}{0,12}[ !.:)]*$/iu,
  open: words(
    'was|welche\\p{L}*|we[rnm]|wessen|wo(?:hin|her|mit|für|ran|rüber|zu|durch|von)?|wann|warum|wieso|weshalb|wie(?:viele?)?',
  ),
  tip: words('tipps?|ratschl\\p{L}+|rat|empfehl\\p{L}*|empfiehl\\p{L}*'),
  ever: /^(?:und |aber )?(?:hast|bist|warst|hattest|haben|sind|waren) (?:du|sie)(?!\p{L})/iu,
  more: /^(?:(?:und|ok(?:ay)?|hm+|mm+|haha|ja|nee?|nein|na ja),? )*(?:noch (?:ein\p{L}*|was|mehr)(?!\p{L})|(?:(?:hast du|haben sie|gibt'?s) )?(?:noch )?(?:et)?was ander(?:e|s)|(?:das )?(?:hat|hats) nicht (?:geklappt|geholfen|funktioniert|gereicht)|(?:das )?(?:klappt|geht|hilft|passt) (?:aber )?(?:leider )?nicht|(?:das )?hab(?:e|'?)? ich schon (?:probiert|versucht)|aber (?:kein|nicht|ohne)|(?:bitte )?kein\p{L}* \p{L}+(?: bitte| mehr)?[.!]*$|\p{L}+ (?:mag|will|kann|möchte) (?:ich|er|sie) (?:aber )?(?:nicht|kein))/iu,
  ailing:
    /krank|bewegt sich (?:\p{L}+ ){0,2}(?:kaum|nicht)|schlapp|apathisch|tierarzt|erbr[eio]ch|übergeb|kotz|hinkt|humpelt|gift|schädlich|schlimm für|gefährlich|schlecht für|frisst (?:\p{L}+ ){0,3}nicht|gefressen|verschluckt|blutet|medikament|durchfall/iu,
  treats: [
    words(
      '(?<it>lasagne|pizza|pasta|nudeln|spaghetti|suppe|eintopf|curry|kuchen|kekse|brot|pfannkuchen|auflauf|salat|schnitzel|sushi|burger|eier|risotto|kartoffelsalat|reis|tacos?|döner|pommes|waffeln?|schokolade|ein eis|croissants?|brötchen)',
    ),
    words('(?<it>kaffee|tee|espresso|cappuccino)|café'),
  ],
  lost: words('gestorben|verstorben\\p{L}*|verstarb|beerdig\\p{L}+|beisetzung|witwer?|witwe'),
  naming:
    /(?<!\p{L})(?:wie (?:hei(?:ß|ss)(?:t|en)|nennst du)(?: denn| eigentlich)? (?:das|der|die|dein\p{L}*|eure?|es)(?!\p{L})(?! auf )|(?:name|titel) (?:des|der|dein\p{L}*|von dein\p{L}*)(?!\p{L}))/iu,
  others: [
    words('hunde?|katzen?|kater|haustier\\p{L}*|vogel|kaninchen|pferd'),
    words(
      'mama|mutter|papa|vater|eltern|schwester|bruder|sohn|tochter|kinder?|familie|freund\\p{L}*|oma|opa|mann|frau',
    ),
  ],
  recall: {
    asks: /über mich(?!\p{L})|\b(?:wei(?:ß|ss)t du (?:noch|eigentlich)|erinnerst du dich|habe? ich (?:dir )?(?:erzählt|gesagt)|hab ich (?:dir )?(?:erzählt|gesagt)|(?:was|wo|wohin|wann|wer|wie|welche[nrs]?) (?:\p{L}+ )?(?:ist|sind|heißt|heisst|heißen|war|wohne|arbeite|mag|fahre|fliege|reise|gehe|bin|hab|habe)(?: nochmal| noch mal)? (?:ich|mein\p{L}*))(?!\p{L})/iu,
    name: /\b(?:mein(?:en)? (?:eigenen )?namen?(?! ist)|wie (?:ich hei(?:ß|ss)e|hei(?:ß|ss)e ich)|wer ich bin|wer bin ich)\b/i,
    links: [
      [/über mich(?!\p{L})/iu, /.{12,}/],
      [
        /\bwo\b.*\b(?:wohne|lebe|komme)\b|\bmeine (?:stadt|heimat)\b/i,
        /\b(?:ich (?:wohne|lebe|komme aus)|umgezogen|gezogen)\b/i,
      ],
      [/\bwohin\b|\bmeine? (?:reise|urlaub|pläne)\b/i, /\b(?:nach \p{Lu}|reise|urlaub|fliege|fahre)/iu],
      [
        /\b(?:mein (?:beruf|job)|meine arbeit|arbeite ich|beruflich)\b/i,
        /\b(?:ich arbeite|ich bin \p{Lu}\p{Ll}+|mein (?:beruf|job))/u,
      ],
      [
        /\b(?:mag ich|ich mag|liebling\p{L}*|mein hobby|meine hobbys|gefällt mir)\b/iu,
        /\b(?:ich (?:mag|liebe)|gern|am liebsten|liebling\p{L}*|hobby)/iu,
      ],
    ],
  },
  sayings: {
    met: [
      '{name}! Schön, jetzt {hast du|haben Sie} für mich einen Namen. Ich bin {me}.',
      '{name}, ist notiert. Der bleibt.',
    ],
    me: ['Ich bin {me}.'],
    job: ['{job}, das ist mein Beruf.', '{job}, mit allem, was dazugehört.'],
    traits: ['{traits}: das bin ich.'],
    tag: ['Und {tag}, sooft es geht.'],
    known: [
      '{name}, natürlich. Schirme vergesse ich, Namen nicht.',
      'Immer noch {name}. Der Name passt einfach zu gut.',
      '{name}. {Frag|Fragen Sie} mich morgen wieder, ich weiß es dann auch noch.',
    ],
    noName:
      '{Hast du|Haben Sie} mir noch nicht verraten. Wie {heißt du|heißen Sie} denn? → Jetzt habe ich ihn.',
    told: [
      'Das weiß ich noch: „{told}“',
      '{Hast du|Haben Sie} vorhin erzählt, und ich habe zugehört: „{told}“',
      'Mit {deinen|Ihren} Worten: „{told}“',
    ],
    untold: [
      'Ich glaube, das {hast du|haben Sie} mir noch nicht erzählt. {Sag|Sagen Sie} es mir, dann behalte ich es.',
      'Das finde ich nicht in meinem Kopf, vielleicht kam es noch nicht vor. Wissen möchte ich es trotzdem.',
    ],
    wish: [
      '{treat}, kommt sofort! Hier ist alles aus Worten, das geht nie aus. Wie {magst du|mögen Sie} es am liebsten? → Ist notiert. Die nächste Runde geht auch auf mich.',
      '{treat}? Steht schon da, und ich war großzügig. Mit wem würde das geteilt? → Dann bringe ich gleich genug für zwei.',
    ],
    favor: [
      'Ich bin eine Figur in einer App, ich habe nur Worte zu vergeben. Wofür {brauchst du|brauchen Sie} es denn? → Dann hoffe ich, dass jemand mit Händen vorbeikommt. Bis dahin leiste ich Gesellschaft.',
      'Das übersteigt mich, ich arbeite nur mit Worten. Gibt es jemanden in der Nähe, der das könnte? → Einfach fragen. Die meisten werden lieber gefragt, als sie zugeben.',
    ],
    naming: [
      'Einen Namen hat es nie bekommen, es hört auf „he, du“. Wie {würdest du|würden Sie} es nennen? → Gekauft. Es guckt schon stolzer.',
      'Darüber streiten wir noch, es und ich. {Hast du|Haben Sie} einen Vorschlag? → Besser als alle meine.',
    ],
    picture:
      'Bilder kann ich leider nicht sehen. {Beschreib|Beschreiben Sie} es mir: Was würde mir als Erstes auffallen? → Jetzt sehe ich es fast. Danke fürs Augenleihen.',
    again: ['Das kam schon mal, also ist es wohl wichtig.', 'Zum zweiten Mal, und ich bleibe dabei.'],
    sympathy: ['Das tut mir leid, das klingt nach viel.', 'Kein leichter Tag also.'],
    cheers: ['Das sind erst mal gute Nachrichten!', 'Ach, wie schön!'],
    taken: {
      news: [
        '{piece}? Echt jetzt?',
        'Moment, {piece}?',
        '{piece}? Na so was.',
        'Wie jetzt, {piece}?',
        'Ach, {piece}?',
        '{piece}? Jetzt bin ich neugierig.',
      ],
      glad: [
        '{piece}? Das freut mich für {dich|Sie}.',
        'Im Ernst, {piece}?',
        '{piece}? Hach.',
        '{piece}? {Dein|Ihr} Gesicht hätte ich gern gesehen.',
        '{piece}? Jetzt muss ich grinsen.',
        '{piece}? Und was ist das Schönste an der ganzen Sache?',
        '{piece}? Bitte mit allen Einzelheiten.',
        '{piece}? Schön, dass {du mir das erzählst|Sie mir das erzählen}.',
        '{piece}? Darauf ein Stück Kuchen.',
        '{piece}? Ich mach hier gerade einen kleinen Luftsprung.',
      ],
      trouble: [
        '{piece}? Oh nein.',
        '{piece}? Ach Mensch.',
        '{Och nö|Ach je}, {piece}?',
        '{piece}? Uff.',
        '{piece}? Das ginge mir auch an die Nerven.',
        "{piece}? Und wie {geht's dir|geht es Ihnen} jetzt?",
        '{piece}? Ich bin ganz auf {deiner|Ihrer} Seite.',
        '{piece}? {Lass|Lassen Sie} ruhig alles raus.',
        '{piece}? Das {kannst du|können Sie} gerade echt nicht gebrauchen.',
        '{piece}? Am liebsten würde ich {dir|Ihnen} einen Tee hinstellen.',
      ],
      funny: [
        '{piece}? Moment, ich muss erst fertig lachen.',
        'Wie bitte, {piece}?',
        'Haha, {piece}?',
        '{piece}? Wer denkt sich so was aus?',
        '{piece}? Bitte noch mal, ganz langsam.',
        '{piece}? Darauf war ich nicht vorbereitet.',
        '{piece}? Und das {sagst du|sagen Sie} einfach so.',
        '{piece}? Gut, ich geb auf.',
        '{piece}? Da kichere ich morgen noch drüber.',
        '{piece}? Herrlich.',
      ],
    },
    neutral: [
      'Ach ja? {Erzähl|Erzählen Sie} mal mehr.',
      'Oh, wie kommt das?',
      'Mhm, {red|reden Sie} ruhig weiter.',
      'Echt? Und dann?',
      'Hm, das {musst du|müssen Sie} mir genauer erzählen.',
      'Ach, wie kam es denn dazu?',
      'Oh, {lass|lassen Sie} mal hören.',
      'Das wusste ich ja gar nicht. Und weiter?',
      'Okay, am besten mal von Anfang an.',
      'Oh, inwiefern denn?',
      'Wirklich? Da will ich mehr wissen.',
      'Hm, {magst du|mögen Sie} ein bisschen mehr erzählen?',
    ],
    unknown: [
      'Mein Name ist Hase. Und der weiß bekanntlich von nichts.',
      'Weiß der Kuckuck. Und der ruft immer nur die Uhrzeit.',
      'Keine Ahnung, aber davon jede Menge.',
      'Das hab ich aufgeschrieben, damit ich’s vergessen kann. Hat geklappt.',
      'Betriebsgeheimnis. Nicht mal mir haben sie’s verraten.',
      'Wenn ich das wüsste, würde ich damit angeben.',
      'Offiziell weiß ich von nichts. Inoffiziell leider auch.',
      'Hm. In meinem Kopf ist da gerade Mittagspause.',
      'Da müsste ich schwindeln, und dabei krieg ich immer Schluckauf.',
      'Das verrat ich nicht mal meinem Spiegel, und der kennt mich ungekämmt.',
      'Ich tu jetzt einfach so, als wär das ein Geheimnis.',
      'Ich nehme den Telefonjoker. Geht nur wieder keiner ran.',
      'Tja. Drei Buchstaben, mehr hab ich dazu nicht.',
      'Ach, ein bisschen was Rätselhaftes muss mir ja bleiben.',
      'Ich gucke gerade sehr klug aus dem Fenster. Mehr kommt da nicht.',
      'Da {fragst du|fragen Sie} mich was. Ich bin selber ganz gespannt.',
      'Stumm wie ein Fisch bin ich. Nur grinsen die selten so.',
      'Ich zwinkere jetzt, und das lassen wir einfach so stehen.',
    ],
    wondering: [
      'Das weiß ich ehrlich gesagt nicht. {Hast du|Haben Sie} eine Vermutung?',
      'Keine Ahnung, leider. Wie {kommst du|kommen Sie} darauf?',
      'Da bin ich mir nicht sicher. Was {denkst du|denken Sie}?',
      'Da bin ich überfragt. Jetzt will ich es aber auch wissen.',
    ],
    either: [
      '{one}. {other} nur im Notfall.',
      '{one}, ohne langes Überlegen.',
      'Heute {one}. Morgen lass ich mit mir reden.',
    ],
    myself: [
      'Gute Frage, darüber habe ich nie so richtig nachgedacht. Und {du|Sie}?',
      'Hm, schwer zu sagen. Wie ist das bei {dir|Ihnen}?',
      'Da muss ich überlegen. Und {du|Sie}?',
      'Kommt auf den Tag an. Wie ist es bei {dir|Ihnen}?',
    ],
    aside: [
      'Mal überlegen. Da fällt mir das hier ein:',
      'Das Erste, was mir einfällt:',
      'Eine Sache erzähl ich bis heute:',
      'So was in der Art?',
      'Da muss ich ein Stück zurückdenken.',
    ],
    andyou: ['Und {du|Sie}?', 'Und wie ist das bei {dir|Ihnen}?'],
    deeds: [
      'Hab ich gesehen. Was {denkst du|denken Sie} gerade? → Dann denken wir dasselbe. Ich bin direkt daneben.',
      'Vorsicht jetzt. Ich bleib in der Nähe.',
      'Zeig mal her. Hm. Interessant.',
      'Oh. Das ändert die Sache ein bisschen.',
      'Gut. Und was machen wir als Nächstes? → In Ordnung, nach {dir|Ihnen}. Ich halt uns den Rücken frei.',
      'Ich schau zu und sag kein Wort.',
    ],
    noted: [
      'Ach so, danke fürs Erzählen.',
      'Gut zu wissen.',
      'Ah, jetzt verstehe ich.',
      'Kann ich nachvollziehen.',
      'Okay, das leuchtet ein.',
      'Alles klar.',
    ],
    liking: [
      '{like}! Wie hat das angefangen? → Solche Anfänge mag ich. Meine beginnen meistens mit „So schwer kann das nicht sein“.',
      '{like}, das merk ich mir. Wann {hattest du|hatten Sie} zuletzt Zeit dafür? → Das ist entweder genau richtig oder viel zu lange her.',
    ],
    reask: 'Meine Frage steht übrigens noch: {question}',
    tips: {
      travelplan: [
        'Einmal früh aufstehen und dorthin gehen, wo alle hingehen, bevor es alle tun. Danach eine Straße weiter frühstücken.',
        'Einen Nachmittag mit Absicht frei lassen. Von dem erzählt man hinterher.',
      ],
      jobsearch: [
        'Eine kurze Geschichte mitbringen, was schon mal gut geklappt hat, vor der Antwort durchatmen und selbst eine echte Frage stellen.',
      ],
      examfear: ['Es laut einem Stuhl erklären. Wo es hakt, noch mal lesen, der Rest sitzt schon.'],
      film: [
        'Zum Lachen „Ziemlich beste Freunde“, zum Miträtseln „Knives Out“.',
        '„Grand Budapest Hotel“, wenn es schön und schnell sein soll. Oder „Und täglich grüßt das Murmeltier“, der wird jedes Mal besser.',
      ],
      book: [
        '„Der Hund von Baskerville“ für einen dunklen Abend, oder „Tschick“, wenn es nach Sommer riechen soll.',
        '„Das Parfum“, wenn an Schlaf ohnehin nicht zu denken ist. Sonst „Drei Mann in einem Boot“, da lacht der ganze Zug mit.',
      ],
      music: [
        'Nina Simone, „Feeling Good“, und lauter als sonst.',
        'Morgens „Here Comes the Sun“, abends etwas von Hildegard Knef.',
      ],
      birthday: [
        'Etwas, das die Person mal nebenbei erwähnt hat und längst für vergessen hält. Fällt einem nichts ein: ein gemeinsamer Nachmittag, auf eine schöne Karte geschrieben, mit Datum.',
        'Die gute Ausgabe von etwas Alltäglichem: eine Tasse, ein Stift, warme Socken. Und ein paar Zeilen von Hand, die werden aufgehoben.',
      ],
      partnerfight: [
        'Zuerst um Entschuldigung bitten, nur für den eigenen Teil und ohne „aber“ dahinter. Dann fragen, wie es sich drüben angefühlt hat. Die Blumen kommen danach.',
      ],
      friendfight: [
        'Eine kurze Nachricht, die nichts verlangt: „Du fehlst mir, und es tut mir leid, wie das gelaufen ist.“ Und dann ein paar Tage Zeit lassen.',
      ],
      workboss: [
        'In zwei Sätzen aufschreiben, was war und was stattdessen sein soll, und um zehn Minuten unter vier Augen bitten. Nie freitags, nie per Mail.',
      ],
      cooking: ['Erst probieren, dann salzen, und eine Minute früher vom Herd, als man denkt.'],
      pet: [
        'Ein alter Karton schlägt jedes teure Spielzeug. Und immer zur gleichen Zeit spielen, die merken sich die Uhrzeit besser als wir.',
      ],
      sport: [
        'So langsam anfangen, dass es albern vorkommt, dreimal die Woche. Nach einem Monat fehlt es an den freien Tagen.',
      ],
      dating: [
        'Einen Ort nehmen, an dem man sich versteht, auch akustisch. Und eine Frage stellen, deren Antwort man wirklich wissen will.',
      ],
      anxious: [
        'Auf vier einatmen, auf sechs aus, zehnmal. Und mit einem Satz anfangen, der auswendig sitzt. Der Rest läuft hinterher.',
        'Vorher einmal laut üben, vor der Küchenwand. Beim zweiten Mal hält der Körper das schon für einen alten Hut.',
      ],
      cantsleep: [
        'Eine Viertelstunde aufstehen, bei wenig Licht was Langweiliges lesen, und beim ersten Gähnen zurück. Und die Uhr zur Wand drehen.',
        'Die letzte halbe Stunde kein Bildschirm, ein kühles Zimmer und jeden Tag dieselbe Zeit, auch sonntags. Langweilig, aber es hilft.',
      ],
      looks: [
        'Das anziehen, was man beim Tragen vergisst. Und Schuhe, in denen man auch nach Hause tanzen könnte.',
        'Fürs Kostüm: ein altes Laken, ein guter Hut und ein ernstes Gesicht. Das ernste Gesicht gewinnt den Preis.',
      ],
      nature: [
        'Mehr Wasser, als man denkt, was Warmes, was gegen Regen, und jemandem sagen, wann man zurück ist. Bei Gewitter runter vom Grat und weg von einzelnen Bäumen.',
      ],
      study: [
        "Fünfundzwanzig Minuten, dann fünf Pause, und das Handy ins Nebenzimmer. Mit dem Blödesten anfangen, danach geht's bergab, im guten Sinn.",
      ],
      home: [
        'Ein Regal, nicht das ganze Zimmer. Und Wände mögen ein warmes Weiß, mit einer mutigen Farbe, wo keiner sie erwartet.',
      ],
      hobby: [
        'Schlecht anfangen, und zwar heute. Zehn Minuten, das billigste Werkzeug, und keiner schaut zu. Gutes Werkzeug ist für die, die nicht mehr aufhören können.',
      ],
      kids: [
        'Alles klein schneiden und zwei Sachen zur Wahl stellen. Für die Brotdose: kalter Pfannkuchen, Käsewürfel, halbierte Trauben und ein Zettel.',
      ],
      party: [
        'Weniger Essen, als man denkt, mehr Stühle, als man denkt, und ein Lied, das alle können. Bei der Musik mit der Jugend des Geburtstagskinds anfangen.',
      ],
    },
    ask: {
      pet: [
        'Das weiß ich nicht sicher, und bei Tieren rate ich nicht. {Ruf|Rufen Sie} in der Tierarztpraxis an, die sagen es am Telefon in zwei Minuten.',
      ],
      ill: [
        "Da rate ich lieber nicht, es geht um die Gesundheit. In der Apotheke oder beim Arzt wissen sie's, und die werden gern einmal zu viel gefragt.",
      ],
      money: [
        'Bei Geld rate ich nicht. Am besten jemanden fragen, der an der Antwort nichts verdient: die Verbraucherzentrale oder eine Freundin, die rechnen kann.',
      ],
      broken: [
        "Von hier aus kann ich das nicht sagen. In der Werkstatt oder im Reparaturcafé sehen sie's sofort, und Gucken kostet meistens nichts.",
      ],
      nature: [
        "Da könnt ich nur raten, und Pflanzen nehmen das persönlich. In der Gärtnerei wissen sie's, oder beim Nachbarn mit dem schönsten Balkon.",
      ],
      travelplan: [
        'Das ändert sich ständig, da würd ich die Leute vor Ort fragen. Die Touristeninfo weiß es, und die Wirtin der Unterkunft erst recht.',
      ],
      study: [
        'Das weiß ich nicht, und was Falsches beibringen will ich niemandem. In der Bücherei finden sie das in fünf Minuten, und sie freuen sich drüber.',
      ],
    },
    otherwise:
      'Reden wir über etwas anderes, ich bleibe lieber auf freundschaftlichem Boden. Was war heute gut?',
  },
  gestures: [
    'lehnt sich zurück und denkt kurz nach',
    'legt alles aus der Hand und hört zu',
    'ein Blick aus dem Fenster, dann wieder zurück',
    'nickt langsam',
    'rückt den Stuhl ein wenig näher',
    'schenkt zwei Tassen nach',
    'lässt einen Moment verstreichen',
  ],
};
