import { words, type News } from '../phrasebook';

const PET =
  '(?:katze|kater|hund|hündin|kätzchen|welpe|hamster|kaninchen|pferd|vogel|papagei|meerschweinchen)';
const CLOSE =
  '(?:mutter|mama|vater|papa|oma|opa|großmutter|großvater|schwester|bruder|tante|onkel|cousine?|frau|mann|sohn|tochter|freund(?:in)?|kolleg(?:e|in)|nachbar(?:in)?)';

export const news: News = {
  sorrows: [
    [
      words(
        `einschläfern|eingeschläfert|${PET} (?:\\p{L}+ ){0,4}(?:gestorben|tot|weggelaufen|überfahren|verloren)|vermisse (?:unsere[nm]?|meine[nm]?) ${PET}`,
      ),
      'Oh nein, das tut mir so leid. So ein Zuhause ist furchtbar still danach. Wie war dein Tier denn so?',
      'Das tut mir leid. Das ist nicht „nur ein Tier“, das ist Familie. Wie lange hattet ihr einander?',
    ],
    [
      words(
        `${CLOSE} (?:\\p{L}+ ){0,4}(?:gestorben|tot|verstorben|beerdigt)|beerdigung|trauerfeier|(?:gestorben|verstorben) ist`,
      ),
      'Mein herzliches Beileid. Dafür gibt es keine richtigen Worte, also bleibe ich einfach eine Weile hier. Magst du mir von diesem Menschen erzählen?',
      'Das tut mir sehr leid. So eine Lücke passt auf niemand anderen. Woran denkst du am meisten?',
    ],
    [
      words(
        `${CLOSE} (?:\\p{L}+ ){0,5}(?:krankenhaus|krebs|krank|operiert|operation|schlaganfall|demenz|klinik|intensivstation)|diagnose`,
      ),
      'Das ist viel Sorge für einen ganzen Tag. Was sagen die Ärzte?',
      'Das tut mir leid. Das Warten ist das Schlimmste daran. Hilft dir jemand mit all dem?',
    ],
    [
      words(
        'schluss gemacht|(?:hat|haben) (?:mich|uns) (?:\\p{L}+ )?(?:verlassen|getrennt|betrogen)|getrennt|scheidung|geschieden|es ist aus',
      ),
      'Oh, das tut mir leid. Das zieht einem den Boden weg, auch wenn man es kommen sah. Wie hältst du dich?',
      'Das tut weh, und eine Abkürzung gibt es nicht. Wem hast du es schon erzählt?',
    ],
    [
      words(
        'gefeuert|(?:mir|mich|wurde|wurden|werde) (?:\\p{L}+ )?(?:gekündigt|entlassen)|job verloren|stelle verloren|absage|abgelehnt|(?:job|stelle|wohnung|rolle) (?:leider )?nicht bekommen',
      ),
      'Das sitzt. Und es sagt weniger über dich, als es sich heute anfühlt. Was haben sie dir gesagt?',
      'Das tut mir leid, du hattest auf etwas anderes gehofft. Was brauchst du zuerst, einen Plan oder jemanden zum Schimpfen?',
    ],
    [
      words(
        'durchgefallen|durch (?:\\p{L}+ ){0,3}gefallen|nicht bestanden|verhauen|vergeigt|nicht geschafft',
      ),
      'Autsch. So viel Arbeit, und dann das. Gibt es einen zweiten Versuch?',
      'Das ist bitter. Was war das Schwierige daran?',
    ],
    [
      words(
        'gestritten|streit|angeschrien|angebrüllt|beleidigt|belogen|angelogen|redet nicht mehr mit mir|verkracht',
      ),
      'So ein Streit steckt einem den ganzen Tag in den Knochen. Worum ging es denn?',
      'Das tut mir leid, so geht man nicht miteinander um. Was soll der andere verstehen?',
    ],
    [
      words('unfall|gestürzt|hingefallen|gebrochen|verstaucht|angefahren'),
      'Oh nein! Geht es dir gut?',
      'Was für ein Schreck. Kümmert sich jemand um dich?',
    ],
    [
      words(
        'geklaut|gestohlen|eingebrochen|(?:portemonnaie|geldbeutel|handy|schlüssel|pass|tasche) (?:\\p{L}+ )?(?:verloren|weg)|(?:handy|laptop|auto|fahrrad|drucker|waschmaschine|heizung|kühlschrank|pc|computer) (?:\\p{L}+ ){0,2}(?:kaputt|hin|defekt|hinüber)|kaputt gegangen|kaputtgegangen',
      ),
      'Oh nein, ausgerechnet. Ist noch etwas zu retten?',
      'Genau das braucht kein Mensch. Wie geht es jetzt weiter?',
    ],
    [
      words(
        '(?:schlimm|schlecht|schrecklich|furchtbar|mies|blöd|beschissen|schwer|hart)(?:er|en|e|es)? (?:tag|woche|nacht|morgen|monat|jahr)',
      ),
      'Dann setz dich, dieser Teil ist vorbei. Was ging als Erstes schief?',
      'Das tut mir leid, manche sind so. Was war der schlimmste Moment?',
    ],
    [
      words(
        'kann nicht (?:ein)?schlafen|nicht geschlafen|(?:kaum|schlecht|mies) geschlafen|liege wach|schlaflos|seit \\p{L}+ wach',
      ),
      'Beim Wachliegen wird jeder Gedanke doppelt so groß. Was dreht sich denn im Kreis?',
      'Das ist eine lange Nacht. Hält dich eine Sache wach, oder alles auf einmal?',
    ],
    [
      words('schulden|geldsorgen|pleite|nicht leisten|miete (?:\\p{L}+ )?(?:erhöht|nicht zahlen)|kein geld'),
      'Geldsorgen setzen sich mit an den Tisch. Muss diese Woche etwas gelöst werden?',
      'Das drückt auf alles andere. Was ist das Dringendste?',
    ],
    [
      words('abgesagt|versetzt|geburtstag vergessen|nicht eingeladen|ignoriert mich|meldet sich nicht'),
      'Das sticht. Man freut sich auf etwas, und dann ist keiner da. Gab es wenigstens einen Grund?',
      'Das tut mir leid, du hättest etwas Besseres verdient. Worauf hattest du dich gefreut?',
    ],
  ],
  joys: [
    [
      words(
        '(?:hab|habe|bekomme|kriege) (?:\\p{L}+ )?(?:den|die|einen|eine|meinen|meine) (?:\\p{L}+ )?(?:job|stelle|zusage|beförderung|gehaltserhöhung|vertrag|studienplatz)|befördert|eingestellt|angenommen worden|zusage',
      ),
      'Du hast es! Glückwunsch! Was war das Erste, was du gemacht hast, als du es wusstest?',
      'Ja! Die erkennen gute Leute. Wann geht es los?',
    ],
    [
      words('bestanden|abschluss|führerschein|abgegeben|diplom|master|bachelor'),
      'Geschafft! All die Abende haben sich gelohnt. Wer weiß es schon?',
      'Glückwunsch! Was machst du als Erstes, jetzt, wo der Kopf frei ist?',
    ],
    [
      words('verlobt|heiratet|heiraten|hochzeit|antrag gemacht'),
      'Was für eine schöne Nachricht, Glückwunsch! Wie kam es dazu?',
      'Oh, wie schön! Worauf freust du dich am meisten?',
    ],
    [
      words('schwanger|baby|nachwuchs|(?:tante|onkel|oma|opa) geworden|zur welt gekommen'),
      'Ein ganz neuer Mensch! Glückwunsch! Wie geht es allen?',
      'Oh, was für eine Nachricht! Wie hast du davon erfahren?',
    ],
    [
      words(
        '(?:habe?n?|bekommen) (?:\\p{L}+ )?(?:die|eine|den|unsere|meine) (?:\\p{L}+ )?(?:wohnung|schlüssel|haus)|wohnung gefunden|haus gekauft',
      ),
      'Eine eigene Tür! Was kommt als Erstes hinein?',
      'Glückwunsch! Woran hast du gemerkt: Die ist es?',
    ],
    [
      words(
        `(?:bekomme|bekommen|haben|habe|adoptiert) (?:jetzt |seit \\p{L}+ )?(?:einen|eine|ein)(?: neuen| neue| neues| kleinen| kleine| kleines)? ${PET}`,
      ),
      'Oh, wie schön! Wie heißt denn das neue Familienmitglied?',
      'Da zieht jemand mit eigener Meinung ein! Wer hat zu Hause jetzt das Sagen?',
    ],
    [
      words(
        '(?:ich habe|hab|heute) (?:heute )?geburtstag|mein geburtstag|werde (?:\\d\\d|dreißig|vierzig|fünfzig)',
      ),
      'Alles Gute zum Geburtstag! Ich hoffe, jemand hat an den Kuchen gedacht. Wie feierst du?',
      'Herzlichen Glückwunsch! Was würde den Tag richtig gut machen?',
    ],
    [
      words('gebucht|endlich urlaub|habe? urlaub|ferien|flüge|urlaub (?:\\p{L}+ )?(?:an|los)'),
      'Das ist etwas zum Tagezählen! Worauf freust du dich am meisten?',
      'Oh, gut! Was kommt in den Koffer, worauf keiner käme?',
    ],
    [
      words(
        'gewonnen|geschafft|bestzeit|erster platz|fertig geworden|endlich fertig|veröffentlicht|hat geklappt',
      ),
      'Du hast es wirklich geschafft! Wie fühlt es sich an, jetzt, wo es wahr ist?',
      'Das ist einen kleinen Tanz wert. Was war das zäheste Stück?',
    ],
    [
      words(
        'wieder gesund|geht (?:es )?(?:ihr|ihm|mir) (?:wieder |viel |schon )?besser|entwarnung|befund|negativ getestet',
      ),
      'Was für eine Erleichterung! Einmal ganz ausatmen. Wie feierst du das?',
      'Da bin ich froh. Wer hat es als Erstes gehört?',
    ],
    [
      words('gelobt|stolz auf mich|kompliment|hat sich bedankt'),
      'Und zwar zu Recht! Was genau wurde gesagt? Ich will jedes Wort.',
      'Heb dir das für Regentage auf. Worauf bist du selbst am meisten stolz?',
    ],
  ],
  gentle: [
    'Natürlich. Erzähl mehr, wenn du magst, ich habe es nicht eilig.',
    'So etwas bleibt bei einem. Woran denkst du am meisten?',
    'Ich bin da, und du musst es nicht aufräumen, bevor du es mir erzählst.',
    'Was würde den Abend ein kleines bisschen leichter machen?',
    'Wer ist im Moment für dich da?',
    'Danke, dass du mir das erzählst.',
    'Nimm dir alle Zeit. Was hilft, wenn es dich überkommt?',
  ],
  bright: [
    'Ich sehe, warum du lächelst. Wer erfährt es als Nächstes?',
    'Das wird mit jedem Satz besser. Was noch?',
    'Da freue ich mich gleich mit. Was war dein erster Gedanke dabei?',
    'Genieß es, solche Momente sind selten. Wie wird gefeiert?',
  ],
  cheers: ['Erst mal: Glückwunsch!', 'Oh, wie schön!', 'Das ist übrigens großartig.'],
  moments: [
    [
      words('angebrannt|verschüttet|fallen lassen|vergessen|verwechselt|verpasst|verlegt|ups|mist'),
      'Das passiert den Besten. War noch etwas zu retten?',
      'Willkommen im Club. Hat es jemand gesehen?',
    ],
    [
      words('geburtstag|wird (?:\\p{L}+ ){0,3}\\d\\d|schenken|geschenk\\p{L}*'),
      'Da lohnt sich das Grübeln! Worüber freut sich dieser Mensch am meisten?',
      'Die besten Geschenke zeigen, dass jemand zugehört hat. Was wurde denn in letzter Zeit mal erwähnt?',
    ],
    [
      words(
        '(?<it>lasagne|pizza|pasta|nudeln|spaghetti|suppe|eintopf|curry|kuchen|kekse|brot|pfannkuchen|auflauf|salat|schnitzel|sushi|burger|eier|risotto|kartoffelsalat|reis|tacos?|döner|pommes|waffeln?|schokolade|ein eis|croissants?|brötchen)',
      ),
      '{it}! Gute Wahl. Wer darf mitessen?',
      '{it}, ich rieche es bis hierher. Gibt es ein Familienrezept, oder geht es nach Gefühl?',
    ],
    [
      words(
        'gekocht|kochen|koche|gebacken|backen|abendessen|mittagessen|frühstück|küche|rezept|hunger|hungrig|gegessen|essen',
      ),
      'Ein Essen verrät viel über einen Tag. Was kommt auf den Tisch?',
      'Jetzt bekomme ich Hunger. Was könntest du mit geschlossenen Augen kochen?',
    ],
    [
      words('(?<it>kaffee|tee|espresso|cappuccino)|café'),
      'Eine gute Tasse rettet den halben Tag. Wie trinkst du ihn?',
      'Den Bedarf kenne ich. Geht es ums Wachwerden oder um die ruhige Minute drumherum?',
    ],
    [
      words(
        'zu besuch|besuch\\p{L}*|kommt vorbei|kommen vorbei|gäste|übernachtet|übernachten|kommt mit (?:ihren|seinen)|kommt heute',
      ),
      'Volles Haus! Was habt ihr vor?',
      'Besuch verändert den Klang einer Wohnung. Genießt du es, oder genießt du es, wenn sie wieder fahren?',
    ],
    [
      words(
        "erster? tag|ersten tag|geht es los|geht's los|fange? (?:\\p{L}+ )?an|neuer? (?:job|stelle|schule|team|büro)|neuen job",
      ),
      'Erste Tage haben ihr eigenes Kribbeln. Was weißt du schon darüber?',
      'Ein neuer Anfang! Woran würdest du merken, dass der erste Tag gut war?',
    ],
    [
      words('chefin|chef|vorgesetzte\\p{L}*|leitung'),
      'Der Mensch da oben macht die halbe Arbeit aus. Wie kommt ihr miteinander klar?',
      'Man lernt, sie zu lesen wie das Wetter. Wie ist es an guten Tagen?',
    ],
    [
      words('kolleg\\p{L}+|team'),
      'Die Leute machen den Job, oder sie machen ihn kaputt. Wen magst du dort?',
      'Kollegen sind Familie, die man sich nicht ausgesucht hat. Gibt es jemanden, der dich zum Lachen bringt?',
    ],
    [
      words(
        'meetings?|besprechung\\p{L}*|e-?mails?|präsentation|bericht|büro|arbeit\\p{L}*|job|schicht|überstunden|kunden?|projekt',
      ),
      'Die Arbeit also. Welchen Teil davon magst du, ganz ehrlich?',
      'An manchen Tagen macht die Arbeit dich, nicht umgekehrt. Was hat der heutige von dir gewollt?',
    ],
    [
      words('studier\\p{L}*|studium|uni|kurs|seminar|vorlesung|hausarbeit|lernen?|gelernt|ausbildung'),
      'Wie bist du auf das Fach gekommen?',
      'Lernen braucht viel Platz im Kopf. Was fällt dir daran leicht?',
    ],
    [
      words('umgezogen|umzug|wohnung|wg|neues? (?:zuhause|stadt)|wohne|zimmer|eingezogen|haus'),
      'Was würdest du einem Besuch dort als Erstes zeigen?',
      'Ein Ort braucht Zeit, bis er einen kennt. Wann hat es sich nach Zuhause angefühlt?',
    ],
    [
      words('garten|pflanzen?|tomaten|blumen|balkon|rosen'),
      'Was wächst gerade am besten?',
      'Ich bewundere Leute, bei denen etwas am Leben bleibt. Redest du mit ihnen?',
    ],
    [
      words(
        'regen|regnet|regnerisch|schnee|schneit|sonnig|sonne|gewitter|sturm|kalt draußen|hitze|heiß|nebel|neblig|wetter|grau|windig|bewölkt',
      ),
      'Ist das dein Wetter, oder hältst du es nur aus?',
      'Was macht man bei euch an so einem Tag?',
    ],
    [
      words('konzert|lied|song|musik|album|band|playlist|gitarre|klavier|geige|singe?n?|chor|schlagzeug'),
      'Musik! Was läuft bei dir gerade in Dauerschleife?',
      'Manche Klänge bleiben jahrelang. Wie bist du dazu gekommen?',
    ],
    [
      words('film|serie|folge|netflix|doku|kino|geschaut|schauen|gucken|geguckt'),
      'Würdest du es ein zweites Mal anschauen?',
      'Nichts verraten, aber: Hat es dich länger wach gehalten als geplant?',
    ],
    [
      words('buch|bücher|buchhandlung|roman|lese|lesen|gelesen|kapitel|bibliothek|bücherei'),
      'Bücher sind gute Gesellschaft. Auf welche Geschichten fällst du immer herein?',
      'Liest du die letzte Seite zuerst? Ich verrate es keinem.',
    ],
    [
      words('spiele?n?|zocken|gezockt|playstation|xbox|schach|puzzle|brettspiel|minecraft'),
      'Spielst du, um zu gewinnen, oder wegen der Gesellschaft?',
      'Nur noch eine Runde, und dann ist es drei Uhr. Was packt dich daran?',
    ],
    [
      words(
        'fitnessstudio|gym|joggen|gejoggt|laufen|gelaufen|training|trainiert|yoga|schwimmen|geschwommen|fußball|tennis|fahrrad|radfahren|wandern|gewandert|sport',
      ),
      'Und danach: heldenhaft oder waagerecht?',
      'Respekt! Machst du das für den Körper oder für den Kopf?',
    ],
    [
      words('spazieren|spaziergang|park|wald|strand|see|fluss|berge?|meer|draußen'),
      'Das klingt nach frischer Luft für den Kopf. Hast du einen Lieblingsplatz?',
      'Was ist dir unterwegs aufgefallen, woran andere vorbeilaufen?',
    ],
    [
      words(
        'reise|urlaub|flug|ausland|zug nach|(?:fliege|fliegen|fahre|fahren|reise|reisen) (?:wir |ich )?nach|fliegen wir|verreis\\p{L}*|tour|ausflug',
      ),
      'Reisen fangen mit dem ersten Gedanken daran an. Was zieht dich dorthin?',
      'Was packst du immer ein und brauchst es nie?',
    ],
    [
      words(`${PET}n?`),
      'Wer hat bei euch wirklich das Sagen, du oder der vierbeinige Teil?',
      'Tiere haben Meinungen. Wie zeigt deins, dass es etwas will?',
    ],
    [
      words(
        '(?:mein|meine|meinen|unser|unsere) (?:sohn|tochter|kinder|kind|zwillinge|kleinen?|jungs|mädels)',
      ),
      'Die halten ein Haus wach. Was treiben sie gerade so?',
      'Worüber haben sie dich zuletzt zum Lachen gebracht?',
    ],
    [
      words('schwester|bruder|cousine?|geschwister|nichte|neffe'),
      'Seid ihr euch ähnlich oder genau das Gegenteil?',
      'Keiner kennt einen so lange. Seht ihr euch oft?',
    ],
    [
      words('mama|mutter|papa|vater|eltern|oma|opa|familie'),
      'Familien sind lange Geschichten. Was hast du von ihnen?',
      'Worüber wird an eurem Tisch immer geredet?',
    ],
    [
      words('freunde?n?|freundin|kumpel|mitbewohner\\p{L}*|nachbar\\p{L}*'),
      'Wie habt ihr euch kennengelernt?',
      'Was macht ihr, wenn ihr zusammen seid?',
    ],
    [
      words(
        'gekauft|kaufen|einkaufen|shoppen|bestellt|neue[nrs]? (?:schuhe|handy|jacke|kleid|auto|fahrrad|laptop|sofa)|angebot',
      ),
      'War das geplant, oder ist es von selbst in den Korb gesprungen?',
      'Neues will gezeigt werden. Was gefällt dir daran?',
    ],
    [
      words('geputzt|putzen|aufräumen|aufgeräumt|wäsche|abwasch|bügeln|gebügelt|haushalt|staubsaugen'),
      'Irgendwer muss der Held sein. Was steht noch auf der Liste?',
      'Machst du das mit Musik oder mit grimmiger Entschlossenheit?',
    ],
    [
      words(
        'male|malen|gemalt|zeichne|zeichnen|gezeichnet|stricke|stricken|nähen|genäht|fotografier\\p{L}*|fotos|basteln|schreibe? (?:gerade )?an|töpfern|häkeln',
      ),
      'Mit den eigenen Händen etwas machen, das mag ich. Woran sitzt du gerade?',
      'Zeigst du das Leuten, oder ist es nur für dich?',
    ],
    [
      words('bus|zug|bahn|stau|pendeln|pendle|auto gefahren|parkplatz|verspätung|verspätet'),
      'Wie lange bist du da unterwegs?',
      'Unterwegs zeigen sich die Leute, wie sie sind. Was hast du heute gesehen?',
    ],
    [
      words('zahnarzt|arzt|ärztin|termin|untersuchung'),
      'Keiner liebt das, alle sind danach froh. Hast du es noch vor dir?',
      'Macht es dich nervös, oder ist nur das Wartezimmer öde?',
    ],
    [
      words('party|feier|feiern|gefeiert|grillen|grillabend|verabredet|kneipe'),
      'Wer ist alles dabei?',
      'Bist du eher Tanzfläche oder gutes Gespräch in der Küche?',
    ],
    [
      words('wochenende|frei|freier tag|samstag|sonntag|feierabend'),
      'Wie sieht bei dir ein guter freier Tag aus?',
      'Pläne, oder herrlich gar keine?',
    ],
    [
      words('geträumt|traum|albtraum'),
      'Träume sind seltsame Orte. Was ist dir davon geblieben?',
      'Und was hast du beim Aufwachen gedacht?',
    ],
  ],
  deepen: [
    'Erzähl mir ein bisschen mehr, ich möchte es richtig vor mir sehen.',
    'Wie kam es denn dazu?',
    'Weiter, ich bin gespannt.',
    'Und wie ist das für dich?',
    'Das wusste ich noch nicht von dir. Was sollte ich sonst noch wissen?',
    'Echt? Und dann?',
    'Da steckt doch eine Geschichte dahinter, oder?',
    'Jetzt hast du mich neugierig gemacht.',
    'Halb sehe ich es schon. Was gehört noch aufs Bild?',
    'Ich bin ganz Ohr.',
    'Ist das eher gut oder eher blöd?',
    'Wie kommst du gerade jetzt darauf?',
  ],
  aside:
    /^(?:(?:ok|okay|danke|na ja|naja|ach|gut)[,.! ]+)*(?:egal|jedenfalls|übrigens|apropos|themenwechsel|was anderes|etwas anderes|anderes thema|na ja|naja)(?!\p{L})/iu,
};
