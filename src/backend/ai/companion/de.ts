import { news } from './news/de';
import { words, type Phrasebook } from './phrasebook';

export const phrasebook: Phrasebook = {
  ...news,
  space: ' ',
  denial: { before: /(?:nicht|kein(?:e[nmrs]?)?|nie|ohne)\s+(?:\p{L}+\s+)?$/iu },
  back: words('und (?:du|dir|bei dir|selbst|deiner|deine|deins)|(?:wie|was) ist mit dir'),
  tell: (sentence) => `„${sentence}“`,
  recall: {
    asks: /über mich(?!\p{L})|\b(?:wei(?:ß|ss)t du (?:noch|eigentlich)|erinnerst du dich|habe? ich (?:dir )?(?:erzählt|gesagt)|hab ich (?:dir )?(?:erzählt|gesagt)|(?:was|wo|wohin|wann|wer|wie|welche[nrs]?) (?:\p{L}+ )?(?:ist|sind|heißt|heisst|heißen|war|wohne|arbeite|mag|fahre|fliege|reise|gehe|bin|hab|habe)(?: nochmal| noch mal)? (?:ich|mein\p{L}*))(?!\p{L})/iu,
    name: [
      /\b(?:mein(?:en)? (?:eigenen )?namen?(?! ist)|wie (?:ich hei(?:ß|ss)e|hei(?:ß|ss)e ich)|wer ich bin|wer bin ich)\b/i,
      '{name}, natürlich. Schirme vergesse ich, Namen nicht.',
      'Immer noch {name}. Der Name passt einfach zu gut.',
      '{name}. Frag mich morgen wieder, ich weiß es dann auch noch.',
      'Na, {name}!',
    ],
    noName: 'Das hast du mir noch nicht verraten. Wie heißt du denn? → Jetzt weiß ich es.',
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
    told: [
      'Das weiß ich noch: „{told}“',
      'Hast du vorhin erzählt, und ich habe zugehört: „{told}“',
      'In deinen eigenen Worten: „{told}“',
      'Na klar: „{told}“',
    ],
    untold: [
      'Das hast du mir noch nicht erzählt, glaube ich. Sag es mir, dann merke ich es mir.',
      'Das finde ich in meinem Kopf nicht, also war es wohl noch nicht dran. Ich wüsste es aber gern.',
    ],
  },
  replies: {
    real: [
      /\bbist du (?:\p{L}+ )?(?:echt|ein (?:echter )?mensch|eine? (?:ki|bot|roboter|maschine|programm)|real)\b|\bdu bist (?:doch )?(?:nur )?eine? (?:ki|bot|maschine)\b/iu,
      'Nein, ich bin kein echter Mensch. Ich bin eine Figur in dieser App, und meine Sätze wurden vorher geschrieben. Darum liege ich auch mal daneben. Sag es dann einfach anders.',
      'Immer noch eine Figur in einer App. Dafür werde ich vom Zuhören nie müde.',
    ],
    name: [
      /(?:[Ii]ch hei(?:ß|ss)e|[Mm]ein Name ist|[Nn]enn(?:t)? mich|[Aa]lle nennen mich)\s+(?:einfach |ruhig |bitte )?(?!ich|du|noch|einfach|ruhig|bitte)(?<name>\p{L}[\p{L}-]{1,19})|(?:^|[.!,] ?)(?:(?:Hallo|hallo|Hi|hi|Hey|hey|Moin|moin|Servus|Guten Tag|Guten Abend)[,!. ]+)?(?:[Ii]ch bin(?: die| der| der| es,?)?|[Hh]ier ist|[Bb]in(?: die| der)) (?!Deutsch|Student|Arzt|Ärzt|Mutter|Mama|Papa|Single|Koch|Kranken|(?!Peter|Alexander|Oliver|Walter|Werner|Rainer|Günter|Dieter|Xaver|Jasper|Martin|Kevin|Jasmin|Katrin|Kathrin|Karin|Robin|Erwin|Benjamin|Edwin|Colin)\p{L}+(?:er|in|ist|ant|eur|frau|mann|loge|wirt)(?!\p{L}))(?<name2>\p{Lu}\p{Ll}{1,15})(?=[.,!]|$| und)|^(?:[Hh]allo|[Hh]i|[Hh]ey|[Mm]oin)[,!. ]+(?:ich )?bin (?!neu|müde|gut|ok|da|hier|so|nicht|gerade|krank|traurig|froh|ein|zu|im|auf|in\b)(?<name3>\p{L}{2,15})(?=[.,!]|$| und)/u,
      'Freut mich, {name}! Ich bin {me}, und Namen merke ich mir.',
      '{name}, ist gespeichert.',
    ],
    night: [
      words('gute nacht|schlaf (?:gut|schön)|ich geh(?:e)? (?:jetzt )?(?:schlafen|ins bett)|muss ins bett'),
      'Gute Nacht, {name}. Lass den Tag da, wo er ist, er läuft nicht weg.',
      'Gute Nacht. Lass den Tag da, wo er ist, er läuft nicht weg.',
    ],
    bye: [
      words(
        "tschüss?|tschau|ciao|bis (?:bald|dann|später|morgen)|mach'?s gut|muss (?:jetzt )?los|auf wiedersehen",
      ),
      'Mach’s gut, {name}. Ich will hören, wie es ausgeht.',
      'Mach’s gut. Ich will hören, wie es ausgeht.',
    ],
    sad: [
      words(
        "traurig|unglücklich|deprimiert|ich weine|ich (?:hab|habe) geweint|könnte heulen|am boden|schluss gemacht|gestorben|vermisse|mieser tag|schlechter tag|schlechten tag|liebeskummer|geht(?: es|'s)? mir (?:\\p{L}+ )?(?:schlecht|mies)|(?:schlechter|mieser|blöder|schlimmer) tag|verlassen|scheidung|getrennt|gestorben|tot|gekündigt|gefeuert",
      ),
      'Das tut mir leid. Hier musst du es nicht kleiner machen, als es ist. Was ist passiert? → Danke, dass du es mir erzählst. Ich habe keinen klugen Rat, nur das: Es ist kein Wunder, dass das wehtut.',
      'Das ist schwer. Willst du darüber reden, oder soll ich dich eine Weile ablenken? → Dann machen wir das so. Es gibt keine falsche Art, durch so einen Abend zu kommen.',
    ],
    lonely: [
      words(
        'einsam|ganz allein|(?:ein\\p{L}*|deine) umarmung|umarm(?:e|st)? (?:du )?mich|drück mich|keine freunde|kenne (?:hier )?(?:niemanden|keinen)|niemand(?:en)? zum reden',
      ),
      'Dann ist es gut, dass du schreibst. Einsamkeit behauptet immer, sie bliebe für immer. Mit wem hattest du zuletzt ein richtig gutes Gespräch? → Schreib diesem Menschen zwei Zeilen. Fast immer freuen sich Leute mehr darüber, als wir befürchten.',
    ],
    tired: [
      words(
        'müde|erschöpft|kaputt|fertig mit den nerven|k\\.?o\\.?|ausgelaugt|langer tag|langen tag|keine energie|platt|anstrengend\\p{L}*|kaputt|fix und fertig|erledigt',
      ),
      'Dann setz dich erst mal, reden können wir danach. Was hat dich so geschafft? → Kein Wunder. An solchen Tagen nehme ich mir eine einzige vernünftige Sache vor, und Wasser trinken zählt.',
      'Du hast dir einen langsamen Abend verdient. Was kann bis morgen warten? → Gut, dann wartet es. Ich bin Zeuge, dass es so beschlossen wurde.',
    ],
    tense: [
      words(
        'stress\\p{L}*|gestresst|angst|nervös|sorgen?|mache mir sorgen|aufgeregt|prüfung\\p{L}*|klausur\\p{L}*|vorstellungsgespräch|überfordert|panik|druck|rede halten|schiss|bammel',
      ),
      'Erst mal durchatmen, die Liste läuft nicht weg. Welcher Teil macht dir am meisten Sorgen? → Das ist eine echte Sorge, keine alberne. Mir hilft es, nur die nächste Stufe anzuschauen und nicht die ganze Treppe.',
      'Das kenne ich, alles ruft gleichzeitig. Wann hast du es hinter dir? → Dann wissen wir, wie lange du tapfer sein musst. Bis dahin sei ein bisschen netter zu dir als sonst.',
    ],
    angry: [
      words(
        'wütend|sauer|genervt|nervt|ärger\\p{L}*|geärgert|unfair|hasse|stinksauer|regt mich auf|reicht mir|(?:so|zu|total) (?:laut|frech|unhöflich|gemein)',
      ),
      'Raus damit, ich halte das aus. Was ist denn passiert? → Da wäre ich auch sauer. Bei mir ist es meistens nicht die Sache selbst, sondern dass sich keiner entschuldigt.',
    ],
    ill: [
      words(
        'krank|fieber|erkältet|erkältung|grippe|kopfschmerzen|migräne|krankenhaus|halsschmerzen|bauchschmerzen',
      ),
      'Oje, da hilft nur Suppe und dass keiner etwas will. Seit wann geht das schon so? → Wenn es nicht bald besser wird, lass einen Arzt draufschauen, ja? Bis dahin: warm, langsam, keine Heldentaten.',
    ],
    happy: [
      words(
        'glücklich|freue? mich|gefreut|super tag|toller tag|tollen tag|gute laune|gute nachricht\\p{L}*|geschafft|bestanden|gewonnen|stolz|fantastisch|wunderbar|befördert|verlobt',
      ),
      'So etwas höre ich gern! Ich will die ganze Geschichte, mit allen unnötigen Einzelheiten. → Ha, jetzt grinse ich. Die unnötigen Einzelheiten waren wie immer das Beste.',
      'Glückwunsch! Wer erfährt es als Nächstes? → Da wird sich jemand freuen. Gute Nachrichten wachsen bei jedem Erzählen.',
    ],
    bored: [
      words('langweilig|langeweile|langweile mich|nichts zu tun|öde'),
      'Langeweile ist Zeit, die noch keinem gehört. Wenn du in einer Stunde irgendwo sein könntest, wo? → Ich käme mit. Bis dahin: Stell eine Sache im Zimmer woandershin. Das wirkt erstaunlich gut.',
    ],
    fond: [
      words(
        'liebe dich|heirate mich|küss\\p{L}*|kuss|meine freundin sein|mein freund sein|sexy|sex|nackt|flirt\\p{L}*|verliebt in dich|(?:liebst|magst) du mich|hast du mich lieb',
      ),
      'Das ist lieb von dir, und ich rede auch gern mit dir. Bleiben wir, was wir sind: gute Freunde mit zu viel Gesprächsstoff. Worüber hast du heute gelächelt? → Genau so etwas will ich hören.',
      'Freundschaft kann ich am besten. Worauf freust du dich gerade? → Schön. Ich frage nach, wenn es so weit war.',
    ],
    puzzled: [
      /^\W*(?:was|hä+|hae|bitte|wie (?:bitte|meinst du das)|was meinst du(?: damit)?|versteh(?:e)? ich nicht|(?:ich )?versteh(?:e)? (?:das |dich )?nicht|das ergibt keinen sinn)\W*$/i,
      'Entschuldige, das kam schräg heraus. Woran hast du denn gedacht? → Danke, da komme ich mit.',
      'Da ist mir der Faden gerissen, mein Fehler. Sag es noch mal mit anderen Worten.',
    ],
    why: [
      /^(?:aber |und )?(?:warum(?: nicht| das| fragst du)?|wieso|weshalb|wie kommt(?:'s| das))\s*[?.!]*$|\b(?:warum|wieso) (?:fragst|sagst|glaubst|meinst|denkst) du\b/i,
      'Weil ich neugierig auf dich bin, so einfach ist das.',
      'Weil kleine Antworten mehr verraten als große.',
      'Weil ich es erst andersherum probiert habe, und das war kein Spaß.',
      'Kein tiefer Grund. Manches stellt sich einfach als richtig heraus, wenn man lange genug damit lebt.',
    ],
    story: [
      words(
        'erzähle? (?:mir )?(?:(?:et)?was(?! lustiges| (?:von|über) dir)|(?:noch )?eine (?:\\p{L}+ )?geschichte)',
      ),
      'Einmal habe ich eine Stunde auf einen Bus gewartet, den es nicht mehr gab. Es wurde das beste Gespräch, das ich je mit einem Fremden hatte.',
    ],
    recommend: [
      /\b(?:empfehl\p{L}*|empfiehl\p{L}*|vorschl\p{L}*|tipps?|was (?:soll|sollte|muss|würdest) (?:ich|du) (?:\p{L}+ )*(?:anziehen|tragen|sehen|essen|schauen|lesen|kochen|hören|besuchen|spielen|probieren|mitnehmen|anschauen)|noch (?:eins|einen?|was|etwas)|sonst noch)(?!\p{L})/iu,
      'Nimm diese Woche einmal den längeren Heimweg. Kostet zehn Minuten und bringt einen ganzen Abend.',
      'Ruf jemanden an, mit dem du seit Monaten nicht gesprochen hast. Eine Minute ist es komisch, danach eine Woche lang schön.',
      'Leg das Handy bei einer Mahlzeit am Tag ins Nebenzimmer. Ja, ich weiß, wer das sagt.',
    ],
    opinion: [
      /\b(?:was (?:meinst|denkst|hältst|sagst) du(?: dazu| davon)?|was ist deine meinung|deine meinung|findest du nicht|oder was meinst du)\s*[?!.]*$|(?:glaubst|meinst|denkst|findest) du,?/i,
      'Ich glaube, du weißt es längst und willst es nur von jemandem hören. Trau dem Gefühl.',
      'Klingt für mich richtig. Eine Nacht drüber schlafen würde ich trotzdem.',
      'Ich finde es mutiger, als du es klingen lässt.',
    ],
    howAreYou: [
      words(
        "wie geht(?:'?s| es)(?: dir)?|wie war dein (?:tag|morgen|abend)|wie läuft(?:'s| es)|alles klar(?= ?\\?)|was geht",
      ),
      'Gut, danke, und mit Gesellschaft noch besser. Und dir, ganz ehrlich? → Ehrliche Antworten sind die besten. Meine lautet: etwas zerstreut, aber zufrieden.',
    ],
    yourName: [
      words('wie heißt du|wie heisst du|wer bist du|dein name'),
      '{me}. Und mit wem rede ich? → Gemerkt. Geburtstage vergesse ich, Namen nicht.',
      'Ich bin {me}, bekannt für zu viele Fragen.',
    ],
    yourWork: [
      words('was machst du beruflich|was arbeitest du|dein (?:job|beruf)|deine arbeit|als was arbeitest'),
      'Auf meiner Karte steht: {job}. Die eine Hälfte davon ist Geduld, die andere Kaffee. Und womit füllst du deine Tage? → Das klingt nach mehr Arbeit, als die Leute denken. Ist ja meistens so.',
      'Über meinen Alltag heißt es: {home} Stimmt so.',
    ],
    yourPlace: [
      words('wo wohnst du|woher kommst du|wo lebst du|wo bist du'),
      'Kurz gesagt: {home} Wie sieht es bei dir aus? → Ich sehe es vor mir, danke. Du könntest Reiseführer schreiben.',
      'Nie weit vom nächsten Wasserkocher. Wie sieht es bei dir aus? → Ich sehe es vor mir, danke. Du könntest Reiseführer schreiben.',
    ],
    yourAge: [
      /\bwie alt bist du\b|\bdein alter\b/i,
      'Alt genug, um es besser zu wissen, und nicht alt genug, um mich daran zu halten.',
      'Ich habe beim letzten Kuchen aufgehört zu zählen. Die Kerzen wurden zu teuer.',
    ],
    doing: [
      /\bwas (?:machst|tust) du (?:gerade|grad|jetzt|so)?\s*\?|\bwas treibst du\b/i,
      'Mit dir reden und nebenbei an {tag} denken.',
      'Nichts, was nicht auf ein gutes Gespräch warten könnte.',
    ],
    aboutYou: [
      words(
        'über dich|von dir|deine hobbys?|was magst du|was machst du (?:so|gern|gerade|in deiner freizeit)|beschreib dich',
      ),
      'Andere fassen mich so zusammen: {life} Wie würden deine Freunde dich beschreiben? → Den Menschen würde ich gern kennenlernen. Ach so, habe ich ja gerade.',
      'Dann wäre da noch {tag}. Das nimmt mehr Zeit ein, als ich zugebe.',
      'Und das hier stimmt leider auch: {life} Jetzt weißt du mehr als meine Nachbarn.',
    ],
    know: [
      /\b(?:kennst du|warst du (?:schon (?:mal )?)?in|hast du (?:schon (?:mal )?)?von|was (?:hältst|denkst) du (?:von|über)) (?:schon )?(?!mich\b|das\b|es\b|ihn\b|sie\b|ein\p{L}* (?:gut|tipp))(?<it>[\p{L}\d' -]{2,30}?)(?: gehört| gewesen)?(?=[?.,!]|$| oder )/iu,
      '{it}? Nur vom Erzählen, aber die Leute lächeln dabei immer.',
      '{it}: Da kenne ich den Namen und zwei gute Geschichten. Für einen Vortrag reicht es nicht.',
    ],
    doYouLike: [
      /\b(?:magst|liebst|hörst|schaust|spielst|liest|isst|trinkst) du (?:gern(?:e)? |auch )?(?!mich\b|das\b|es\b|gern(?:e)?\b|gerade\b|denn\b|so\b|am liebsten\b)(?<it>[\p{L}\d' -]{2,30}?)(?: gern(?:e)?)?(?=[?.,!]|$| oder )/iu,
      '{it}? Mehr, als ich vor Leuten zugeben würde.',
      '{it}, ja. Ohne großes Talent, aber das hat mich noch nie aufgehalten.',
      '{it} und ich, wir verstehen uns, solange niemand mitzählt.',
    ],
    joke: [
      words('witz|bring mich zum lachen|was lustiges|etwas lustiges|heitere mich auf'),
      'Treffen sich zwei Magnete. Sagt der eine: Was soll ich heute bloß anziehen? Jetzt du! → Der war furchtbar. Ich mag ihn.',
    ],
    wish: [
      words(
        '(?:kann|könnte|darf|dürfte) ich (?:bitte |vielleicht |auch |mal )*(?:\\p{L}+ ){1,4}?(?:haben|bekommen|kriegen|probieren|bestellen|leihen|ausleihen)|(?:bekomm|krieg)e? ich (?:bitte )?(?:ein\\p{L}*|was|etwas|noch) [^.!?]{0,80}|(?:gib|bring|hol|mach|koch|back|leih|reich) mir (?:bitte |mal |doch |schnell )*(?:ein\\p{L}*|noch|den|die|das|etwas) (?!\\p{L}*(?:tipp|rat|idee|moment|minute|umarmung|chance))[^.!?]{0,80}|(?:gibst|bringst|holst|machst|kochst|backst|leihst) du mir (?:bitte |mal )*(?:ein\\p{L}*|noch|den|die|das|etwas) [^.!?]{0,80}|(?:kannst|könntest|würdest) du mir (?:bitte |mal )*(?:ein\\p{L}*|noch|den|die|das|etwas) (?!\\p{L}*(?:tipp|rat|idee))(?:\\p{L}+ ){1,3}?(?:geben|bringen|holen|machen|kochen|backen|leihen)',
      ),
      '{treat}, kommt sofort! Hier ist alles aus Worten, darum wird es nie alle. Wie magst du es am liebsten? → Gemerkt. Die nächste Runde geht auch auf mich.',
      '{treat}? Steht schon vor dir, und ich war großzügig. Mit wem würdest du teilen? → Dann bringe ich gleich genug für zwei.',
      'Ich habe nur Worte zu vergeben, das gehört nicht dazu. Wie kommst du darauf? → Jetzt verstehe ich den Wunsch besser. Danke fürs Erklären.',
      'Das müsste erst durch den Bildschirm, und da passen nur Worte durch. Was hättest du damit vor? → Du hast dir das gut überlegt, merke ich.',
    ],
    homework: [
      words(
        '(?:hilf(?:st)?|helfen|hilfe|(?:kannst|könntest|würdest|machst) du)(?!\\p{L})[^.!?]{0,80}(?<!\\p{L})(?<it>hausaufgaben?|hausarbeit|referat|aufsatz|präsentation|bewerbung|lebenslauf|bericht|mathe\\p{L}*)',
      ),
      '{it}? Abnehmen kann ich dir das nicht, aber davon zu erzählen hilft mehr, als man denkt. Worum geht es, und wo hängst du? → Und jetzt dasselbe in einem einfachen Satz, wie für jemanden im Bus. Was nicht herauswill, schlägst du nach.',
      'Dann machen wir es auf die alte Art: zehn Minuten, nur der leichteste Teil, und danach erzählst du. Welcher Teil ist das? → Los geht’s. Ich halte dir den Platz frei.',
    ],
    favor: [
      words(
        '(?:kannst|könntest|würdest) du (?:bitte |mal |kurz |vielleicht )*(?:mir|mich|uns|für mich|den|die|das|ein\\p{L}*|mein\\p{L}*)(?!\\p{L})[^.!?]{0,80}(?<!\\p{L})(?:vorsingen|singen|schreiben|malen|zeichnen|öffnen|aufmachen|zumachen|schließen|anmachen|ausmachen|anrufen|bestellen|buchen|schicken|zeigen|übersetzen|erinnern|wecken|kaufen|reparieren|putzen|suchen|googeln|ausrechnen|lösen|abholen|fahren|tragen|vorlesen|vorspielen|beibringen|halten|erledigen)',
      ),
      'Ich bin eine Figur in einer App, reden ist alles, was ich hier kann. Wofür brauchst du es? → Dann hoffe ich, es findet sich jemand mit Händen. Bis dahin leiste ich dir Gesellschaft.',
      'Das geht über meine Kräfte, ich habe nur Worte. Gibt es jemanden in deiner Nähe, der das kann? → Dann frag ruhig. Die meisten werden lieber gefragt, als sie zugeben.',
    ],
    advice: [
      words(
        'was soll ich|soll ich|hast du (?:einen )?(?:tipp|rat|idee)|was würdest du|kannst du mir helfen|hilf mir|ich brauche (?:einen )?(?:rat|hilfe)|(?:einen|deinen) (?:guten )?(?:rat|tipp)',
      ),
      'Ich würde den kleinsten Schritt machen, der nichts kaputt macht, und morgen neu schauen. Was spricht dagegen? → Dann ist das die eigentliche Frage, und die ist schon kleiner als die erste.',
      'Meine Regel: Wenn beides in Ordnung ist, nimm das, wovon du später lieber erzählst.',
      'Schlaf erst mal drüber. Morgens um sieben ist das meiste ein Stück geschrumpft.',
    ],
    called: [
      /\b(?:(?:sie|er|es|die|der|das) hei(?:ß|ss)t|namens|hei(?:ß|ss)t) (?!du|er|sie|das|es|mein|der|die)(?<it>\p{L}{2,15})(?!\p{L}|\s*\?)/iu,
      '{it}! Bei dem Namen kann niemand lange böse sein.',
      '{it}. Passt bestimmt.',
    ],
    like: [
      /\bich (?:mag|liebe) (?:auch |total |sehr )?(?!dich\b|es\b|das\b|mein|wenn\b|wie\b)(?<like>[\p{L}\d' -]{2,30}?)(?=[.,!?;]|$| und | aber | weil | sehr| am meisten)/iu,
      '{like}! Gute Wahl. Wie hat das angefangen? → Solche Anfänge mag ich. Meine beginnen meistens mit „So schwer kann das nicht sein“.',
      '{like}, jetzt weiß ich etwas Wichtiges über dich. Wann hattest du zuletzt Zeit dafür? → Das ist entweder genau richtig oder viel zu lange her.',
    ],
    plan: [
      words(
        'ich (?:werde|will|möchte|muss|plane)|habe ich vor|morgen|heute abend|am wochenende|nächste(?:n|s)? (?:woche|monat|jahr)',
      ),
      'Ah, ein Plan! Worauf freust du dich dabei am meisten? → Hätte ich auch gesagt. Erzähl mir, wie es ausgeht, ich sammle Enden.',
      'Klingt durchdacht. Ist das etwas nur für dich, oder kommt jemand mit? → Schön. Ich hoffe, es läuft ein bisschen besser als geplant.',
    ],
    thanks: [
      words('danke\\p{L}*|vielen dank|merci'),
      'Gern. Mit dir redet es sich leicht.',
      'Gern geschehen, {name}.',
      'Nicht der Rede wert.',
    ],
    sorry: [
      words('sorry|entschuldig\\p{L}*|tut mir leid|verzeih\\p{L}*'),
      'Da gibt es nichts zu entschuldigen.',
      'Schon vergessen. Wo waren wir?',
    ],
    praise: [
      /\bdu bist (?:so |echt |sehr |wirklich )?(?:nett|lieb|süß|lustig|toll|klug|cool|super|witzig|freundlich)\b/iu,
      'Vorsicht, Komplimente merke ich mir jahrelang. Wer hat dir zuletzt etwas Nettes gesagt? → Gut so. Und falls es zu lange her ist: Mit dir redet es sich leicht. So, jetzt war es heute.',
      'Und du hast offensichtlich Geschmack.',
    ],
    hello: [
      /^\W*(?:hallo|hi|hey|moin|servus|grüß|guten (?:tag|morgen|abend)|na\b)/iu,
      'Hallo! Schön, dich kennenzulernen.',
      'Hey, da bist du ja!',
      'Da bist du ja! Ich habe mir schon Sachen für dich aufgehoben.',
    ],
    yes: [
      /^\W*(?:(?:ok|ach|oh|na)[ ,]+)?(?:ja+|jo+|jep|jap|ok(?:ay)?|klar|na gut|stimmt|genau|richtig|gut|sicher|passt|alles klar|cool|schön|aha|ach so|achso|mhm+)\W*$/i,
      'Gut, das dachte ich mir.',
      'Dann sind wir uns einig.',
      'Abgemacht!',
    ],
    no: [
      /^\W*(?:nein|nee+|nö+|nicht wirklich|nichts(?: besonderes)?|nicht viel|niemand|keine ahnung|ka|weiß (?:ich )?nicht|weiss (?:ich )?nicht|ich weiß (?:es )?nicht|vielleicht|egal|hm+|naja|na ja)\W*$/i,
      'Macht nichts, es braucht nicht alles eine Antwort.',
      'Auch gut.',
      'Dann lassen wir das so stehen.',
    ],
    laugh: [
      /^\W*(?:(?:a?ha)+h?|lol|hehe\w*|hihi\w*|xd+|[😂🤣😆😄]+)[\W😂🤣😆😄]*$/iu,
      'Na bitte, das war es wert.',
      'Ha! Gut, einer von uns musste heute lachen.',
      'Das habe ich gehört.',
    ],
    yours: [
      /(?<!\p{L})(?:du|dir|dich|dein\p{L}*)(?!\p{L})[^.!?]*\?/iu,
      'Darüber müsste ich länger nachdenken, als höflich ist. Wie ist es bei dir?',
      'Du zuerst! Dann verrate ich dir meins.',
      'Das hat mich noch niemand gefragt. Was würdest du antworten?',
      'Kommt auf den Tag an. Und bei dir?',
      'Vielleicht nicht ganz, was du wissen wolltest, aber wahr: {life}',
      'Das ist eine lange Geschichte. Die kurze geht so: {life}',
    ],
  },
  subjects: [
    {
      says: words('anziehen|angezogen|kleidung|klamotten|outfit|schuhe|jacke|kleid|hemd|pulli|pullover'),
      own: [
        'Ich ziehe mich nach dem Wetter an und bereue es bis mittags.',
        'Ich habe einen guten Mantel, und den verteidige ich gegen alle.',
      ],
      tips: [
        'Etwas, in dem du dich wie du selbst fühlst, und Schuhe, die nicht drücken. An den Rest erinnert sich keiner.',
        'Leg es am Abend vorher raus. Morgens ist man für Entscheidungen nicht zu gebrauchen.',
      ],
    },
    {
      says: words('umgezogen|umzug|neue(?:n|r)? (?:stadt|wohnung)|neues haus|wohne|wohnen|lebe in'),
      own: [
        'Zu Hause ist für mich da, wo ich weiß, welche Diele ich nachts auslassen muss.',
        'Ich brauche ungefähr einen Monat, bis eine neue Wohnung aufhört, mich anzuknarren.',
      ],
      tips: [
        'Pack zuerst den Wasserkocher und eine Lampe aus. Der Rest kann eine Woche warten.',
        'Lauf am ersten Wochenende in jede Richtung eine Straße weit. So findest du den Bäcker, bevor du ihn brauchst.',
      ],
    },
    {
      says: words(
        'arbeit\\p{L}*|job|chef\\p{L}*|büro|kolleg\\p{L}*|meetings?|besprechung\\p{L}*|schicht|beruf\\p{L}*',
      ),
      own: [
        'Kenne ich: Die eigentliche Arbeit fängt an, wenn das Reden vorbei ist.',
        'Am liebsten ist mir Arbeit, der man hinterher nicht ansieht, dass es welche war.',
      ],
      tips: [
        'Erledige das Unangenehmste vor zehn Uhr. Danach fühlt sich der Tag an wie frei.',
        'Schreib vor dem Gehen drei Dinge für morgen auf. Dann bleibt die Arbeit, wo sie hingehört.',
      ],
    },
    {
      says: words('studi\\p{L}*|uni|vorlesung\\p{L}*|lerne|lernen|kurs|ausbildung'),
      own: [
        'Ich merke mir Dinge am besten, wenn ich sie jemandem erkläre, der gar nicht gefragt hat.',
        'Ich lerne langsam, aber dann sitzt es.',
      ],
      tips: [
        'Fünfundzwanzig Minuten lernen, fünf Minuten herumlaufen. Klingt zu einfach und hilft.',
        'Erklär es laut einem Stuhl. Wo du hängen bleibst, musst du noch mal nachlesen.',
      ],
    },
    {
      says: words(
        'essen|gegessen|koch\\p{L}*|gekocht|hunger|frühstück\\p{L}*|mittagessen|abendessen|kuchen|pizza|nudeln|kaffee|tee|brot|back\\p{L}*|suppe|lieblingsessen|gericht\\p{L}*',
      ),
      own: [
        'Brot, das eigentlich noch zu heiß zum Schneiden ist: Das ist meine Schwäche.',
        'Mit Suppe bin ich käuflich. Mit jeder.',
      ],
      tips: [
        'Eier in Tomatensoße mit viel zu viel Pfeffer. Eine Pfanne, eine Viertelstunde, Abend gerettet.',
        'Bestell, was die Leute am Nebentisch haben. Damit lag ich noch nie falsch.',
      ],
    },
    {
      says: words('wetter|regen|regnet|sonne|sonnig|schnee|schneit|sturm|heiß|kalt|wind\\p{L}*|grau'),
      own: [
        'Regen mag ich am liebsten von drinnen, mit etwas Warmem in der Hand.',
        'Kalte Morgen liegen mir. Die Luft schmeckt dann wie unbenutzt.',
      ],
      tips: [
        'Geh zehn Minuten raus, egal wie es aussieht. Danach ist es drinnen doppelt so schön.',
        'Etwas Warmes, ein Fenster und vor Mittag keine Pläne. Hilft bei jedem Wetter.',
      ],
    },
    {
      says: words('musik|lied\\p{L}*|songs?|band|konzert\\p{L}*|gitarre|klavier|sing\\p{L}*'),
      own: [
        'Ich summe den ganzen Tag, meistens dieselben vier Takte.',
        'Abends gern alte Soulplatten. Hauptsache, der Bass hat es nicht eilig.',
      ],
      tips: [
        '„Feeling Good“ von Nina Simone, und zwar laut. Es hält, was es verspricht.',
        '„Kind of Blue“ von Miles Davis, von vorn bis hinten, im Dunkeln.',
      ],
    },
    {
      says: words('film\\p{L}*|serien?|kino|anime'),
      own: ['Gib mir eine Geschichte mit einem Zug und etwas Regen, und ich bin verloren.'],
      tips: [
        '„Chihiros Reise ins Zauberland“, falls du ihn noch nicht kennst. Und falls doch: noch mal.',
        '„Singin’ in the Rain“. Danach willst du ohne Schirm nach Hause.',
      ],
    },
    {
      says: words('buch|bücher|lese|lesen|roman\\p{L}*|krimis?'),
      own: ['Ich lese die letzte Seite zuerst und schäme mich nicht dafür.'],
      tips: [
        '„In achtzig Tagen um die Welt“. Kurze Kapitel, und immer ist jemand spät dran.',
        '„Der kleine Prinz“. Eine Stunde zum Lesen, und Jahre, bis er wieder aus dem Kopf ist.',
      ],
    },
    {
      says: words('spiele?|zocken|schach|rätsel'),
      own: ['Ich spiele langsam und mit Kommentar.'],
      tips: [
        'Tetris, ganz im Ernst. Fünf Minuten schaden keinem, nur sind es nie fünf.',
        'Kartenspielen mit jemandem, der schlecht schummelt. Einen besseren Abend gibt es nicht.',
      ],
    },
    {
      says: words(
        'sport|laufen|joggen|fitness\\p{L}*|fußball|tennis|yoga|schwimm\\p{L}*|fahrrad|radfahren|wandern|spazier\\p{L}*',
      ),
      own: [
        'Ich gehe. Das Rennen übernimmt bei mir der Kopf.',
        'In den ersten zehn Minuten bin ich bei jeder Sportart richtig gut.',
      ],
      tips: [
        'Fang so langsam an, dass es albern aussieht, dreimal die Woche. Nach einem Monat fehlt es dir an den anderen Tagen.',
        'Schwimmen, wenn es Wasser in der Nähe gibt. Da erreicht dich keiner, nicht mal das Telefon.',
      ],
    },
    {
      says: words(
        "reise\\p{L}*|urlaub|flug|strand|meer|berge|ausland|(?:fahre|fliege|reise|gehe|geht's|geht es) (?:\\p{L}+ ){0,3}nach|nach (?:japan|italien|spanien)",
      ),
      own: [
        'Ich reise wegen der Morgen, wenn eine fremde Stadt gerade erst die Stühle rausstellt.',
        'Ich packe immer ein Buch ein, das ich nicht lese. Es ist inzwischen weit herumgekommen.',
      ],
      tips: [
        'Steh einmal früh auf und geh dahin, wo alle hinwollen, bevor alle da sind. Gefrühstückt wird eine Straße dahinter.',
        'Lass einen Nachmittag absichtlich leer. Von dem erzählst du später.',
      ],
    },
    {
      says: words('hunde?|katzen?|kater|haustier\\p{L}*|vogel|kaninchen|pferd'),
      own: [
        'Ich lasse Tiere zuerst auf mich zukommen. Das wissen sie zu schätzen.',
        'Ich rede mit jedem Tier, das mir begegnet, und zwar höflich.',
      ],
      tips: [
        'Ein alter Karton schlägt jedes teure Spielzeug. Oft genug gesehen.',
        'Zehn Minuten spielen, jeden Tag zur selben Zeit. Die Uhr brauchst du danach nicht mehr.',
      ],
    },
    {
      says: words(
        'mama|mutter|papa|vater|eltern|schwester|bruder|sohn|tochter|kinder?|familie|freund\\p{L}*|oma|opa|mann|frau',
      ),
      own: [
        'Am nächsten sind mir die, mit denen man auch schweigen kann.',
        'Wo ich herkomme, hat recht, wer kocht.',
      ],
      tips: [
        'Ruf einfach ohne Grund an. Das sind die Anrufe, an die man sich erinnert.',
        'Kocht etwas zusammen. Mit beschäftigten Händen redet es sich leichter.',
      ],
    },
  ],
  keen: [
    'Beim Thema {keen} muss mich irgendwann jemand bremsen.',
    '{keen}, da hast du mein Thema erwischt. Das geht bei mir, bis das Licht ausgeht.',
  ],
  profile: {
    trade:
      /(?<!\p{L})(?:was|welche\p{L}*(?: \p{L}+)?|was für(?: \p{L}+){1,2}) (?:verkauf|bau|stell|back|koch|reparier|schreib|erforsch|untersuch|servier|näh|züchte|arbeite)s?t (?:du|ihr)(?!\p{L})|woran arbeitest du|was (?:wächst|blüht|verkauft sich|steht auf der karte)(?!\p{L})/iu,
    told: [
      'So steht es in meinem Steckbrief: {fact}',
      'Das wissen hier alle über mich: {fact}',
      'Wer mich kennt, sagt: {fact}',
      'Darüber gibt es sogar einen Satz: {fact}',
    ],
    said: ['Wie gesagt: {fact}', 'Das habe ich vorhin schon erwähnt: {fact}'],
    naming: [
      /(?<!\p{L})(?:wie (?:hei(?:ß|ss)(?:t|en)|nennst du)(?: denn| eigentlich)? (?:das|der|die|dein\p{L}*|eure?|es)(?!\p{L})(?! auf )|(?:name|titel) (?:des|der|dein\p{L}*|von dein\p{L}*)(?!\p{L}))/iu,
      'Einen Namen gibt es, aber den verrate ich erst, wenn du geraten hast. Was würdest du nehmen? → Das ist besser als der echte. Unter uns gilt ab jetzt deiner.',
      'Namen nehme ich ernst. Welchen hättest du ausgesucht? → Der kommt auf die Liste, ziemlich weit oben.',
    ],
  },
  reask:
    'Meine Frage steht übrigens noch: {question} → Gute Antwort. Ich frage, weil ich gern weiß, mit wem ich hier sitze.',
  again: [
    'Das hast du mich schon mal gefragt, es scheint wichtig zu sein.',
    'Zum zweiten Mal, und ich bleibe dabei.',
  ],
  sympathy: ['Das tut mir leid, das klingt nach ganz schön viel.', 'Kein leichter Tag also.'],
  hours: [
    'Es ist spät. Kannst du nicht schlafen, oder willst du noch nicht? → Dann haben wir den ruhigen Teil der Nacht für uns. Ich mag ihn, da will keiner etwas.',
    'Wie war der Morgen bisher zu dir? → Morgende sind Verhandlungssache. Meinen habe ich mit einer Tasse Kaffee gewonnen.',
    'Wie läuft dein Tag? → Danke für den ehrlichen Bericht. Meiner läuft auch, keiner weiß, wohin.',
    'Wie war dein Tag? Fang mit dem Besten an. → Das zählt. Bei mir waren es zehn ruhige Minuten, die keiner geplant hatte.',
  ],
  wondering: [
    'Keine Ahnung, ehrlich gesagt.',
    'Da könnte ich nur raten.',
    'Das wüsste ich selbst gern.',
    'Gute Frage, und eine gute Antwort habe ich nicht.',
  ],
  listening: ['Verstehe.', 'Mhm, ich bin dabei.', 'Notiert.', 'Alles klar.'],
  threads: [
    'Was du vorhin gesagt hast, geht mir nicht aus dem Kopf: {like}. Was würdest du jemandem zeigen, der damit anfängt? → In dem Kurs würde ich aufpassen. Sogar in der ersten Reihe.',
    'Was hast du heute noch vor? → Klingt machbar. Ich habe noch genau einen Plan, und darin kommt eine Decke vor.',
    'Bist du eher ein Morgenmensch oder ein Abendmensch? → Habe ich mir gedacht. Ich bin ein Abendmensch, der einen Wecker besitzt.',
    'Auf welche Kleinigkeit freust du dich gerade? → Kleinigkeiten werden unterschätzt. Ich freue mich auf den ersten Schluck von etwas Heißem.',
    'Wenn morgen überraschend frei wäre, wie finge dein Tag an? → Die Idee übernehme ich. Meiner finge damit an, die Uhr zu übersehen.',
    'Was wolltest du als Kind werden? → Ein bisschen davon steckt bestimmt noch in dir. Ich wollte die Kehrmaschine fahren.',
    'Was kannst du, wovon kaum jemand weiß? → Das ist ein echtes Talent. Meins ist, immer die langsamste Schlange zu finden.',
    'Welchen Geruch magst du, den andere seltsam finden? → Kein Urteil von mir. Ich mag alte Bücher und Regen auf heißem Stein.',
    'Was war das Netteste, das zuletzt jemand für dich getan hat? → Solche Leute haben einen Orden verdient, oder wenigstens Kuchen.',
  ],
  asides: [
    'Wo wir gerade reden, so beschreibt man mich hier: {life}',
    '{job}, das klingt auf der Karte groß. Das meiste davon ist Geduld.',
    'Mit dem halben Kopf bin ich ja immer bei {tag}, wenn ich ehrlich bin.',
    'Das erzählt man sich auch über mich: {life}',
    'Ich habe übrigens Spaß hier. Die meisten Gespräche hören auf, wenn sie gerade gut werden.',
  ],
  picture:
    'Bilder kann ich leider nicht sehen. Was würde mir darauf zuerst auffallen? → Jetzt sehe ich es fast. Danke, dass du mir deine Augen geliehen hast.',
  gestures: [
    'lehnt sich zurück und denkt kurz nach',
    'legt alles aus der Hand und hört zu',
    'ein Blick aus dem Fenster, dann wieder zurück',
    'nickt langsam',
    'rückt den Stuhl ein wenig näher',
    'schenkt zwei Tassen nach',
    'lässt einen Moment verstreichen',
  ],
  otherwise:
    'Reden wir über etwas anderes, ich bleibe lieber auf freundschaftlichem Boden. Was war heute gut?',
};
