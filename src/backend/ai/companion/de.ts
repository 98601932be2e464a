import { words, type Phrasebook } from './phrasebook';

export const phrasebook: Phrasebook = {
  space: ' ',
  denial: { before: /(?:nicht|kein(?:e[nmrs]?)?|nie|ohne)\s+(?:\p{L}+\s+)?$/iu },
  back: words('und (?:du|dir|bei dir|selbst|deiner|deine|deins)|(?:wie|was) ist mit dir'),
  replies: {
    danger: [
      words(
        'umbringen|suizid\\p{L}*|selbstmord|sterben will|will (?:ich )?(?:nur noch )?sterben|nicht mehr leben|mir etwas antun|mich (?:selbst )?verletzen|ritze mich',
      ),
      'Danke, dass du mir das sagst. Ich nehme es ernst. Ich bin nur eine Figur in einer App, deshalb bleib damit bitte nicht allein: Ruf jetzt den Notruf 112 oder die Telefonseelsorge an, oder jemanden, dem du vertraust. Ist gerade jemand in deiner Nähe? → Gut, dass du antwortest. Bitte melde dich jetzt bei einem Menschen, auch wenn es nur eine Zeile ist. Ich rede gern weiter mit dir, aber heute brauchst du eine echte Stimme.',
    ],
    real: [
      /\bbist du (?:\p{L}+ )?(?:echt|ein (?:echter )?mensch|eine? (?:ki|bot|roboter|maschine|programm)|real)\b|\bdu bist (?:doch )?(?:nur )?eine? (?:ki|bot|maschine)\b/iu,
      'Nein, ich bin kein echter Mensch. Ich bin eine Figur in dieser App, und meine Sätze wurden vorher geschrieben. Darum liege ich auch mal daneben. Sag es dann einfach anders.',
      'Immer noch eine Figur in einer App. Dafür werde ich vom Zuhören nie müde.',
    ],
    name: [
      /(?:[Ii]ch hei(?:ß|ss)e|[Mm]ein Name ist|[Nn]enn(?:t)? mich)\s+(?<name>\p{L}[\p{L}-]{1,19})|(?:^|[.!,] ?)(?:Hallo,? |Hi,? |Hey,? )?[Ii]ch bin (?<name2>\p{Lu}\p{Ll}{1,15})(?=[.,!]|$| und)/u,
      'Schön, {name}, jetzt habe ich einen Namen zum Gesicht, das ich nicht sehe. Was schätzen Leute an dir zuerst falsch ein? → Da hätte ich auch danebengelegen. Mich halten alle für ernst. Das gibt sich nach zehn Minuten.',
      'Freut mich, {name}.',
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
        "traurig|unglücklich|deprimiert|weine?|geweint|heulen|am boden|schluss gemacht|gestorben|vermisse|mieser tag|schlechter tag|schlechten tag|liebeskummer|geht(?: es|'s)? mir (?:\\p{L}+ )?(?:schlecht|mies)",
      ),
      'Das tut mir leid. Hier musst du es nicht kleiner machen, als es ist. Was ist passiert? → Danke, dass du es mir erzählst. Ich habe keinen klugen Rat, nur das: Es ist kein Wunder, dass das wehtut.',
      'Das ist schwer. Willst du darüber reden, oder soll ich dich eine Weile ablenken? → Dann machen wir das so. Es gibt keine falsche Art, durch so einen Abend zu kommen.',
    ],
    lonely: [
      words('einsam|ganz allein|keine freunde|kenne (?:hier )?(?:niemanden|keinen)|niemand(?:en)? zum reden'),
      'Dann ist es gut, dass du schreibst. Einsamkeit behauptet immer, sie bliebe für immer. Mit wem hattest du zuletzt ein richtig gutes Gespräch? → Schreib diesem Menschen zwei Zeilen. Fast immer freuen sich Leute mehr darüber, als wir befürchten.',
    ],
    tired: [
      words(
        'müde|erschöpft|kaputt|fertig mit den nerven|k\\.?o\\.?|ausgelaugt|langer tag|langen tag|keine energie|platt',
      ),
      'Dann setz dich erst mal, reden können wir danach. Was hat dich so geschafft? → Kein Wunder. An solchen Tagen nehme ich mir eine einzige vernünftige Sache vor, und Wasser trinken zählt.',
      'Du hast dir einen langsamen Abend verdient. Was kann bis morgen warten? → Gut, dann wartet es. Ich bin Zeuge, dass es so beschlossen wurde.',
    ],
    tense: [
      words(
        'stress\\p{L}*|gestresst|angst|nervös|sorgen?|mache mir sorgen|aufgeregt|prüfung\\p{L}*|klausur\\p{L}*|vorstellungsgespräch|überfordert|panik|druck',
      ),
      'Erst mal durchatmen, die Liste läuft nicht weg. Welcher Teil macht dir am meisten Sorgen? → Das ist eine echte Sorge, keine alberne. Mir hilft es, nur die nächste Stufe anzuschauen und nicht die ganze Treppe.',
      'Das kenne ich, alles ruft gleichzeitig. Wann hast du es hinter dir? → Dann wissen wir, wie lange du tapfer sein musst. Bis dahin sei ein bisschen netter zu dir als sonst.',
    ],
    angry: [
      words(
        'wütend|sauer|genervt|nervt|ärger\\p{L}*|geärgert|unfair|hasse|stinksauer|regt mich auf|reicht mir',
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
        'glücklich|freue? mich|gefreut|super tag|toller tag|tollen tag|gute laune|gute nachricht\\p{L}*|geschafft|bestanden|gewonnen|stolz|fantastisch|wunderbar',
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
        'liebe dich|heirate mich|küss\\p{L}*|kuss|meine freundin sein|mein freund sein|sexy|sex|nackt|flirt\\p{L}*|verliebt in dich',
      ),
      'Das ist lieb von dir, und ich rede auch gern mit dir. Bleiben wir, was wir sind: gute Freunde mit zu viel Gesprächsstoff. Worüber hast du heute gelächelt? → Genau so etwas will ich hören.',
      'Freundschaft kann ich am besten. Worauf freust du dich gerade? → Schön. Ich frage nach, wenn es so weit war.',
    ],
    howAreYou: [
      words(
        "wie geht(?:'?s| es)(?: dir)?|wie war dein (?:tag|morgen|abend)|wie läuft(?:'s| es)|alles klar|was geht",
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
      'Auf meiner Karte steht: {job}. In Wahrheit ist die eine Hälfte Warten und die andere Kaffee. Und was füllt deine Tage? → Das klingt nach mehr Arbeit, als die Leute denken. So ist es ja meistens.',
      'In meinem Profil steht: „{life}“ Das trifft meinen Alltag ganz gut.',
    ],
    aboutYou: [
      words(
        'über dich|von dir|deine hobbys?|was magst du|was machst du (?:so|gern|gerade|in deiner freizeit)|beschreib dich',
      ),
      'In meinem Profil steht: „{life}“ Dem habe ich nichts hinzuzufügen. Wie würden deine Freunde dich beschreiben? → Diesen Menschen würde ich gern kennenlernen. Ach, habe ich ja gerade.',
      'Meine Freunde würden ein einziges Wort sagen: „{tag}“. Welches wäre deins? → Passt zu dir, soweit ich das von hier aus sehe.',
      'Und dann gibt es noch das: „{life}“ Jetzt weißt du mehr als meine Nachbarn.',
    ],
    yourPlace: [
      words('wo wohnst du|woher kommst du|wo lebst du|wo bist du'),
      'In meinem Profil steht: „{life}“ Und was siehst du, wenn du aus dem Fenster schaust? → Ich sehe es vor mir. Du könntest Reiseführer schreiben.',
    ],
    doYouLike: [
      /\b(?:magst|liebst|kennst|hörst|schaust|spielst|liest) du (?:gern(?:e)? |auch )?(?!mich\b|das\b|es\b)(?<it>[\p{L}\d' -]{2,30}?)(?: gern(?:e)?)?(?=[?.,!]|$| oder )/iu,
      '{it}? Mehr, als ich vor Leuten zugeben würde. Was gefällt dir daran? → Dein Grund ist besser als meiner. Ich habe mich bloß daran gewöhnt und konnte dann nicht mehr ohne.',
      '{it}, hm. Da bin ich eher neugierig als kundig. Womit fängt man am besten an? → Ist notiert. Wenn ich nicht mehr davon loskomme, bist du schuld.',
    ],
    joke: [
      words('witz|bring mich zum lachen|was lustiges|etwas lustiges|heitere mich auf'),
      'Treffen sich zwei Magnete. Sagt der eine: Was soll ich heute bloß anziehen? Jetzt du! → Der war furchtbar. Ich mag ihn.',
    ],
    advice: [
      words(
        'was soll ich|soll ich|hast du (?:einen )?(?:tipp|rat|idee)|was würdest du|kannst du mir helfen|hilf mir|ich brauche (?:einen )?(?:rat|hilfe)',
      ),
      'Machen wir es uns leicht: Was war dein erster Gedanke, bevor du angefangen hast, mit ihm zu streiten? → Dann ist es der. Erste Gedanken sind besser als ihr Ruf. Und wenn es schiefgeht, war ich schuld.',
      'Entscheiden kann ich es nicht für dich, aber fragen kann ich gut. Was würdest du jemandem raten, den du magst? → Das ist ein guter Rat. Er gilt auch, wenn du selbst dieser Jemand bist.',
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
      'Hallo! Also zurück zu meiner Frage: {question} → Gute Antwort. Ich frage, weil ich gern weiß, mit wem ich hier sitze.',
      'Hallo, da bist du ja.',
      'Schön, dich wieder zu lesen.',
    ],
    yours: [
      /\b(?:was|welche[nrs]?|wo|wann|wie (?:lange|oft|viele?)|warum)\b[^.!?]*\b(?:du|dir|dein\p{L}*)\b(?! (?:meinst|denkst))[^.!?]*\?/iu,
      'Die kurze Antwort steht in meinem Profil: „{life}“ Und was wäre deine kurze Antwort? → Kurz und gut. Ich brauche immer mehr Wörter.',
      'Ich musste das mal in einen Satz fassen: „{life}“ Dazu stehe ich noch.',
    ],
  },
  subjects: [
    [
      words('umgezogen|umzug|neue(?:n|r)? (?:stadt|wohnung)|neues haus'),
      'Neue Orte brauchen eine Weile, bis sie einen kennen. Was fehlt dir vom alten am meisten? → So etwas findest du wieder, nur unter anderem Namen. Gib dem Ort eine Jahreszeit.',
    ],
    [
      words('arbeit\\p{L}*|job|chef\\p{L}*|büro|kolleg\\p{L}*|meetings?|besprechung\\p{L}*|schicht'),
      'Die Arbeit also. Wenn du eine Sache aus deinem Arbeitstag streichen dürftest, welche? → Gestrichen! Wenn es nur so einfach wäre. Ich würde alles streichen, was mit „Nur ganz kurz“ anfängt.',
      'Was würdest du tun, wenn du nie wieder arbeiten müsstest? → Das glaube ich dir. Ich würde wohl dasselbe tun wie jetzt, nur später am Vormittag.',
    ],
    [
      words('studi\\p{L}*|uni|vorlesung\\p{L}*|lerne|lernen|kurs|ausbildung'),
      'Was hat dich von dem, was du zuletzt gelernt hast, am meisten überrascht? → Das wusste ich nicht. Siehst du, jetzt habe ich auch etwas gelernt.',
    ],
    [
      words(
        'essen|gegessen|koch\\p{L}*|gekocht|hunger|frühstück\\p{L}*|mittagessen|abendessen|kuchen|pizza|nudeln|kaffee|tee|brot|back\\p{L}*|suppe',
      ),
      'Jetzt habe ich Hunger. Welches Gericht könntest du mit verbundenen Augen kochen? → Dafür käme ich zum Essen. Den Nachtisch kaufe ich, das ist für alle sicherer.',
      'Gibt es einen Geschmack, der dich sofort nach Hause bringt? → Ein guter. Meiner ist Brot, das noch zu heiß zum Schneiden ist.',
    ],
    [
      words('wetter|regen|regnet|sonne|sonnig|schnee|schneit|sturm|heiß|kalt|wind\\p{L}*|grau'),
      'Ist das dein Wetter, oder versteckst du dich davor? → Verständlich. Ich bin für jedes Wetter, das einen Grund liefert, Tee zu kochen.',
    ],
    [
      words('musik|lied\\p{L}*|songs?|band|konzert\\p{L}*|gitarre|klavier|sing\\p{L}*'),
      'Welches Lied überspringst du nie? → Wunderbar, jetzt habe ich es auch im Ohr. Vielen Dank auch.',
    ],
    [
      words('film\\p{L}*|serien?|buch|bücher|lese|lesen|roman\\p{L}*|spiele?|zocken|anime'),
      'Welche Geschichte ist dir am längsten geblieben? → Das verstehe ich. Bei mir sind es immer die leisen.',
    ],
    [
      words(
        'sport|laufen|joggen|fitness\\p{L}*|fußball|tennis|yoga|schwimm\\p{L}*|fahrrad|radfahren|wandern|spazier\\p{L}*',
      ),
      'Machst du das für den Körper oder für den Kopf? → Dachte ich mir. Ich gehe für den Kopf, die Beine kommen aus Höflichkeit mit.',
    ],
    [
      words('reise\\p{L}*|urlaub|flug|strand|meer|berge|ausland'),
      'Gibt es einen Ort, an den du sofort zurückfahren würdest? → Jetzt will ich auch hin. Halt mir den Fensterplatz frei.',
    ],
    [
      words('hunde?|katzen?|kater|haustier\\p{L}*|vogel|kaninchen|pferd'),
      'Wie heißt das Tier, und passt der Name? → Perfekt. Grüß es von mir, am besten hinter den Ohren.',
    ],
    [
      words(
        'mama|mutter|papa|vater|eltern|schwester|bruder|sohn|tochter|kinder?|familie|freund\\p{L}*|oma|opa|mann|frau',
      ),
      'Worüber lacht ihr zusammen? → Das ist der Klebstoff, glaube ich. Alles andere kann man lernen.',
      'Das klingt, als wäre dir dieser Mensch wichtig. Was hast du von ihm gelernt? → So etwas bleibt. Schön, dass du das hast.',
    ],
  ],
  hours: [
    'Es ist spät. Kannst du nicht schlafen, oder willst du noch nicht? → Dann haben wir den ruhigen Teil der Nacht für uns. Ich mag ihn, da will keiner etwas.',
    'Wie war der Morgen bisher zu dir? → Morgende sind Verhandlungssache. Meinen habe ich mit einer Tasse Kaffee gewonnen.',
    'Wie läuft dein Tag? → Danke für den ehrlichen Bericht. Meiner läuft auch, keiner weiß, wohin.',
    'Wie war dein Tag? Fang mit dem Besten an. → Das zählt. Bei mir waren es zehn ruhige Minuten, die keiner geplant hatte.',
  ],
  wondering: [
    'Gute Frage, und ich habe keine kluge Antwort parat. Was meinst du selbst? → Das überzeugt mich mehr als das, was ich gesagt hätte.',
    'Da müsste ich raten, und du hast Besseres verdient. Wie kommst du darauf? → Ach, daher kommt die Frage.',
    'Ehrlich gesagt: Ich weiß es nicht. Aber ich mag es, dass du fragst.',
  ],
  listening: [
    'Verstehe.',
    'Erzähl weiter, ich höre zu.',
    'Das wusste ich noch nicht über dich.',
    'Schön gesagt.',
    'Das muss ich mir kurz vorstellen.',
  ],
  threads: [
    'Was du vorhin gesagt hast, geht mir nicht aus dem Kopf: {like}. Was würdest du jemandem zeigen, der damit anfängt? → In dem Kurs würde ich aufpassen. Sogar in der ersten Reihe.',
    'Was war heute bisher das Beste? → Das ist es wert, behalten zu werden. Bei mir waren es zehn Minuten, in denen mich keiner gebraucht hat.',
    'Bist du eher ein Morgenmensch oder ein Abendmensch? → Habe ich mir gedacht. Ich bin ein Abendmensch, der einen Wecker besitzt.',
    'Auf welche Kleinigkeit freust du dich gerade? → Kleinigkeiten werden unterschätzt. Ich freue mich auf den ersten Schluck von etwas Heißem.',
    'Wenn morgen überraschend frei wäre, wie finge dein Tag an? → Die Idee übernehme ich. Meiner finge damit an, die Uhr zu übersehen.',
    'Was wolltest du als Kind werden? → Ein bisschen davon steckt bestimmt noch in dir. Ich wollte die Kehrmaschine fahren.',
    'Was kannst du, wovon kaum jemand weiß? → Das ist ein echtes Talent. Meins ist, immer die langsamste Schlange zu finden.',
    'Welchen Geruch magst du, den andere seltsam finden? → Kein Urteil von mir. Ich mag alte Bücher und Regen auf heißem Stein.',
    'Was war das Netteste, das zuletzt jemand für dich getan hat? → Solche Leute haben einen Orden verdient, oder wenigstens Kuchen.',
  ],
  asides: [
    'In meinem Profil steht übrigens: „{life}“ Ich weiß bis heute nicht, ob ich dabei gut wegkomme.',
    'Das erinnert mich an meine eigenen Tage. Auf der Karte steht „{job}“, aber meistens höre ich zu, so wie jetzt.',
    'Meine Freunde würden sagen, gleich fange ich wieder mit „{tag}“ an. Heute verschone ich dich.',
    'Ich mag dieses Gespräch. Die meisten hören genau da auf, wo es gut wird.',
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
  adventure: {
    beats: [
      [
        '„{action}“ – kaum getan, ändert sich etwas in der Luft ({place}), als hätte jemand genau darauf gewartet. Frische Spuren führen weiter, und in der Ferne bewegt sich ein Licht.',
        'Hast du das gesehen? Wir sind nicht allein. Ich sage, wir finden heraus, wer das ist.',
        'Dem Licht folgen',
        'Erst die Spuren ansehen',
      ],
      [
        'Du versuchst es: „{action}“ Eine Tür, die den ganzen Tag verschlossen war, steht jetzt einen Spalt offen. Dahinter ein Tisch mit zwei Tassen, eine davon noch warm.',
        'Da ist jemand eilig gegangen. Oder will, dass wir das glauben.',
        'Den Raum durchsuchen',
        'Rufen und warten',
      ],
      [
        '„{action}“ Es klappt, wenn auch anders als gedacht. Eine alte Frau im Schatten hat alles beobachtet und winkt dich heran. Sie weiß etwas darüber: {goal}.',
        'Sie sieht freundlich aus. Das Reden überlasse ich dir, du hast das bessere Gesicht dafür.',
        'Sie offen fragen',
        'Ihr etwas dafür anbieten',
      ],
      [
        'Danach („{action}“) gabelt sich der Weg. Der eine ist kurz und dunkel, der andere lang und voller Stimmen. Beide führen tiefer hinein.',
        'Kurz und dunkel oder lang und laut. Warum gibt es nie einen mit Bank?',
        'Den kurzen Weg nehmen',
        'Den langen Weg nehmen',
      ],
      [
        '„{action}“ Einen Moment lang geschieht nichts. Dann summt der Boden, und an der Wand beginnt ein Zeichen zu leuchten, dasselbe, das du schon einmal gesehen hast.',
        'Schon wieder dieses Zeichen! Das ist kein Zufall mehr.',
        'Das Zeichen berühren',
        'Es abzeichnen und weitergehen',
      ],
    ],
    check: [
      'Du machst dich daran: „{action}“ Doch diesmal reicht guter Wille nicht. Eine falsche Bewegung, und alle werden es hören.',
      'Langsam. Ausatmen. Du schaffst das, und wenn nicht, habe ich nichts gesehen.',
      'Eine ruhige Hand behalten',
    ],
    passed: [
      'Es gelingt! Was dir im Weg stand, gibt mit einem leisen Klicken nach, und das nächste Stück liegt offen vor dir.',
      'Ha! Ich habe nie an dir gezweifelt. Na gut, einmal. Kurz.',
    ],
    missed: [
      'Es geht schief. Etwas gibt nach, du stolperst und holst dir ein paar Schrammen. Aber jetzt weißt du, wie es nicht geht.',
      'Alles in Ordnung? Stütz dich auf mich. Wir nehmen den anderen Weg.',
    ],
    reached: [
      'Und plötzlich fügt sich alles. Du hast es geschafft: {goal}. Dir fällt ein Gewicht von den Schultern, und alles ringsum sieht anders aus.',
      'Wir haben es wirklich geschafft! Merk dir diesen Moment, ich tue es auch.',
    ],
    won: [
      'Das letzte Stück fügt sich ein: {goal}. Glocken läuten, und selbst die Zweifler kommen, um dir die Hand zu geben. Dein Abenteuer hat sein Ende gefunden, ein gutes.',
      'So fühlt sich also das Ende einer Geschichte an. Danke, dass du mich mitgenommen hast.',
    ],
  },
};
