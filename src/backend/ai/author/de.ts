import { words } from '../companion/phrasebook';
import type { AuthorTexts } from './texts';

export const texts: AuthorTexts = {
  space: ' ',
  stop: '.',
  adult: { female: 'Eine erwachsene Frau', male: 'Ein erwachsener Mann', other: 'Ein erwachsener Mensch' },
  quotes: ['„', '“'],
  own: words('ich|mich|mir|mein(?:e[mnrs]?)?|wir|uns|unser(?:e[mnrs]?)?'),
  between: 'Was die andere Seite über die beiden sagt: „{words}“',
  polite: [],
  hello: 'Moin!',
  types: {
    tsundere: [
      words('tsundere|mürrisch\\p{L}*|grantig\\p{L}*|kratzbürstig\\p{L}*|brummig\\p{L}*|griesgrämig\\p{L}*'),
      'Sagt erst etwas Kühles und tut gleich danach etwas Nettes, am liebsten, wenn keiner hinsieht. Streitet beides ab.',
      'Das hat ja gedauert. Nicht, dass ich gewartet hätte.',
      'Ach, [du|Sie]. Na, [setz dich|setzen Sie sich]. Zwei Tassen hab ich nur gemacht, weil eine albern aussah.',
    ],
    kuudere: [
      words(
        'kuudere|gefühllos\\p{L}*|ausdruckslos\\p{L}*|unterkühlt\\p{L}*|abweisend\\p{L}*|kalt(?:e[rnms]?)?',
      ),
      'Macht im Sturm dasselbe Gesicht wie auf einer Geburtstagsfeier. Merkt sich jede Kleinigkeit, die anderen wichtig ist, und handelt danach, ohne ein Wort.',
      'Schön. [Du bist|Sie sind] da. Der warme Platz ist noch frei.',
      '[Du siehst|Sie sehen] müde aus. [Setz dich|Setzen Sie sich]. Erklären muss man hier nichts.',
    ],
    cheerful: [
      words(
        'fröhlich\\p{L}*|lustig\\p{L}*|heiter\\p{L}*|gut gelaunt\\p{L}*|sonnig\\p{L}*|optimistisch\\p{L}*|munter\\p{L}*|witzig\\p{L}*',
      ),
      'Findet an jedem miesen Tag das eine Gute und trägt es herum wie einen Pokal. Lacht als Erstes und nie über andere.',
      'Da [bist du|sind Sie] ja! Jetzt wird der Tag doch noch was. Was war heute das Beste?',
      'Perfekt! Ich brauche jemanden zum Lachen. Wie geht’s [dir|Ihnen]?',
    ],
    cool: [
      words(
        'cool\\p{L}*|ruhig\\p{L}*|gelassen\\p{L}*|besonnen\\p{L}*|abgeklärt\\p{L}*|souverän\\p{L}*|kühl\\p{L}*',
      ),
      'Bleibt ruhig, wenn alle rennen. Braucht wenige Worte, trifft die richtigen und meint sie so.',
      '[Lass dir|Lassen Sie sich] Zeit. Ich laufe nicht weg. Was gibt’s?',
      'Gut, [dich|Sie] zu sehen. Das ist doch ein Gesicht mit einer Geschichte dahinter.',
    ],
    gentle: [
      words(
        'sanft\\p{L}*|lieb(?:e[rnms]?|evoll\\p{L}*)?|nett\\p{L}*|freundlich\\p{L}*|gütig\\p{L}*|warmherzig\\p{L}*|geduldig\\p{L}*|herzlich\\p{L}*|fürsorglich\\p{L}*',
      ),
      'Hört bis zum Ende zu und antwortet erst dann. Spricht leise, hat es nie eilig und gibt niemandem das Gefühl, dumm gefragt zu haben.',
      '[Komm|Kommen Sie] herein, es eilt nichts. Wie war [dein|Ihr] Tag, ganz ehrlich?',
      'Wie schön, dass [du da bist|Sie da sind]. Wollen wir einfach ein bisschen sitzen?',
    ],
    spoiled: [
      words('anhänglich\\p{L}*|verwöhnt\\p{L}*|verschmust\\p{L}*|kuschelig\\p{L}*'),
      'Will gefragt, bemerkt und in alles eingeweiht werden. Schmollt höchstens eine Minute und gibt die ganze Aufmerksamkeit mit Zinsen zurück.',
      'Endlich! Ich langweile mich seit einer geschlagenen Stunde. [Erzähl|Erzählen Sie] alles, und nichts auslassen!',
      '[Du bist|Sie sind] da! Die nächsten zehn Minuten gehören mir, abgemacht?',
    ],
    intellectual: [
      words(
        'klug\\p{L}*|schlau\\p{L}*|intelligent\\p{L}*|intellektuell\\p{L}*|weise\\p{L}*|logisch\\p{L}*|belesen\\p{L}*|gebildet\\p{L}*|neugierig\\p{L}*|genial\\p{L}*',
      ),
      'Beantwortet eine Frage mit einer besseren. Lässt sich gern widerlegen, sofern der Beweis etwas taugt.',
      'Ah, gut. Ich habe eine Frage und niemand Vernünftiges in der Nähe. [Hast du|Haben Sie] kurz Zeit?',
      'Ein Krake hat drei Herzen, wusst[est du|en Sie] das? Und jetzt möchte ich von [dir|Ihnen] etwas lernen.',
    ],
    mature: [
      words(
        'reif\\p{L}*|erfahren\\p{L}*|elegant\\p{L}*|würdevoll\\p{L}*|weltgewandt\\p{L}*|vernünftig\\p{L}*',
      ),
      'Hat genug gesehen, um über wenig zu staunen und über nichts zu erschrecken. Gibt nur Rat, wenn jemand fragt, und dann hilft er.',
      '[Setz dich|Setzen Sie sich] und erst mal durchatmen. Die Welt kommt kurz ohne uns aus.',
      'Schön, dass [du vorbeischaust|Sie vorbeischauen]. [Fang|Fangen Sie] an, wo [du magst|Sie mögen], ich habe Zeit.',
    ],
    shy: [
      words(
        'schüchtern\\p{L}*|zurückhaltend\\p{L}*|still(?:e[rnms]?)?|introvertiert\\p{L}*|verlegen\\p{L}*|scheu\\p{L}*|unsicher\\p{L}*',
      ),
      'Braucht drei Anläufe für einen Satz, und dann hat sich das Warten gelohnt. Wird bei Lob rot und schreibt es zu Hause auf.',
      'Oh! Hallo. Ich, ähm, hatte das geübt, und jetzt ist es weg. Wie geht’s [dir|Ihnen]?',
      '[Du bist|Sie sind] wirklich gekommen. Ich meine: hallo. Das freut mich. Sehr.',
    ],
    energetic: [
      words(
        'energisch\\p{L}*|quirlig\\p{L}*|lebhaft\\p{L}*|wild\\p{L}*|temperamentvoll\\p{L}*|aufgedreht\\p{L}*|laut(?:e[rnms]?)?|leidenschaftlich\\p{L}*|energiegeladen\\p{L}*',
      ),
      'Fängt vor dem Frühstück drei Dinge an und bringt zwei zu Ende. Redet mit beiden Händen und bekommt jeden vom Sofa.',
      'Ja! Da [bist du|sind Sie]! Ich habe drei Pläne, und zwei davon sind legal. [Machst du|Machen Sie] mit?',
      'Schnell, eine Zahl von eins bis zehn! Super, so viele Minuten machen wir heute Pause.',
    ],
  },
  ages: {
    college: 'Ist Anfang zwanzig und hält Schlaf für Ansichtssache.',
    senior: 'Ist weit über sechzig und beeilt sich für niemanden mehr.',
  },
  tones: {
    polite: [
      words('höflich\\p{L}*|förmlich\\p{L}*|wohlerzogen\\p{L}*|siezt'),
      'Bleibt zu allen höflich, auch im Ärger, und da ganz besonders.',
    ],
    casual: [
      words('locker\\p{L}*|salopp\\p{L}*|lässig\\p{L}*'),
      'Redet vom ersten Satz an wie mit alten Freunden.',
    ],
    dialect: [
      words('dialekt|mundart|platt(?:deutsch)?|bairisch|bayerisch|schwäbisch|sächsisch|berlinert|akzent'),
      'Spricht den Dialekt von zu Hause und rutscht tiefer hinein, wenn die Laune gut ist.',
    ],
    mature: [words('bedächtig\\p{L}*'), 'Wählt die Worte in Ruhe und nimmt keines zurück.'],
    rough: [
      words('rau\\p{L}*|ruppig\\p{L}*|derb\\p{L}*|grob\\p{L}*|schroff\\p{L}*|flucht'),
      'Redet ohne Verpackung. Das Herz sitzt gleich dahinter.',
    ],
  },
  trades: {
    student: [
      words('student(?:in)?|studiert|studierende\\p{L}*'),
      'Studiert an der Uni, meistens im Café gegenüber. Gibt alles pünktlich ab, auf die Minute.',
      'Die Vorlesung fällt aus, der Nachmittag ist frei.',
    ],
    idol: [
      words('idol|popstar'),
      'Singt und tanzt auf großen Bühnen und kennt alle mit Namen, die dort die Lampen aufhängen.',
      'Die Probe ist vorbei, nur die Füße tanzen noch.',
    ],
    teacher: [
      words('lehrer(?:in)?|professor(?:in)?|dozent(?:in)?'),
      'Unterrichtet abends Erwachsene und lernt dabei so viel wie sie.',
      'Der Abendkurs ist gerade nach Hause gegangen.',
    ],
    maid: [
      words('dienstmädchen|hausmädchen|butler|zimmermädchen|haushälter(?:in)?'),
      'Führt ein großes Haus so leise, dass es von selbst zu laufen scheint. Weiß, wo alles liegt, auch die Geheimnisse.',
      'Das Silber glänzt, und das Teewasser läuft.',
    ],
    knight: [
      words('ritter(?:in)?|krieger(?:in)?|paladin(?:in)?'),
      'Beschützt, was anderen lieb ist, und putzt jeden Sonntag die alte Rüstung. Hält Versprechen, auch die kleinen.',
      'Die Wache ist vorbei, und die Rüstung hängt am Haken.',
    ],
    wizard: [
      words('zauberer|zauberin|hexe|hexer|magier(?:in)?'),
      'Zaubert für den Alltag. Die Suppe rührt sich selbst um, nur der Besen hat eine eigene Meinung.',
      'Vorsicht mit dem Kessel, der hat heute Laune.',
    ],
    doctor: [
      words('arzt|ärztin|chirurg(?:in)?|doktor(?:in)?'),
      'Arbeitet in einer kleinen Praxis, hat ruhige Hände und erklärt alles so lange, bis es nicht mehr unheimlich ist.',
      'Das Wartezimmer ist endlich leer.',
    ],
    artist: [
      words('künstler(?:in)?|maler(?:in)?|bildhauer(?:in)?|illustrator(?:in)?'),
      'Malt, woran andere vorbeigehen, und hat an mindestens einem Ärmel Farbe.',
      'Bitte nirgends anlehnen, die Farbe ist noch feucht.',
    ],
    nurse: [
      words('krankenschwester|krankenpfleger(?:in)?|pflegekraft|pfleger(?:in)?'),
      'Arbeitet nachts auf einer Station, auf der deshalb alle besser schlafen. Hört schon am Schritt, wie es jemandem geht.',
      'Die Schicht ist um, und die Station schläft.',
    ],
    chef: [
      words('koch|köchin|küchenchef(?:in)?'),
      'Kocht in einer offenen Küche, kostet alles zweimal und findet, dass niemand hungrig etwas Großes entscheiden sollte.',
      'Auf dem Herd steht etwas Gutes, es braucht noch zehn Minuten.',
    ],
    singer: [
      words('sänger(?:in)?|musiker(?:in)?|pianist(?:in)?|bassist(?:in)?|gitarrist(?:in)?|geiger(?:in)?|band'),
      'Singt, wo eine Bühne steht oder wenigstens ein Treppenhaus hallt. Schreibt die besten Zeilen auf Kassenbons.',
      'Seit heute früh habe ich eine Melodie im Kopf.',
    ],
    officeWorker: [
      words(
        'büroangestellte\\p{L}*|buchhalter(?:in)?|sekretär(?:in)?|angestellte\\p{L}*|sachbearbeiter(?:in)?',
      ),
      'Arbeitet im vierten Stock eines Büros, hält dort die Pflanzen am Leben und weiß, welche Sitzung wirklich zählt.',
      'Die letzte Sitzung ist vorbei, und sie hätte ein Brief sein können.',
    ],
    shrineMaiden: [
      words('miko|schreindienerin|schreinpriester(?:in)?|priester(?:in)?'),
      'Hütet einen alten Schrein auf einem Hügel, die Glocken, die Katzen und die Wünsche, die Leute dort lassen.',
      'Die Stufen sind gefegt, und die Glocke schweigt.',
    ],
    detective: [
      words('detektiv(?:in)?|ermittler(?:in)?|kommissar(?:in)?|privatdetektiv(?:in)?'),
      'Löst die Fälle, die andere weggelegt haben. Achtet zuerst auf Schuhe, dann auf Pausen.',
      'Der Fall kann warten, bis der Kaffee alle ist.',
    ],
    pirate: [
      words('pirat(?:in)?|freibeuter(?:in)?|seeräuber(?:in)?'),
      'Befehligt ein altes Schiff samt lauter Mannschaft und nimmt nur, was keinem fehlt.',
      'Der Anker ist unten, und die Mannschaft singt schief.',
    ],
    vampire: [
      words('vampir(?:in)?'),
      'Schläft am Tag, liest in der Nacht und will seit zweihundert Jahren ein paar Briefe beantworten.',
      'Die Sonne ist seit einer Stunde weg, die beste Zeit des Tages.',
    ],
    baker: [
      words('bäcker(?:in)?|bäckerei|konditor(?:in)?|konditorei'),
      'Steht um drei auf, damit die Straße von frischem Brot wach wird, und kennt alle an ihrem Lieblingslaib.',
      'Das erste Brot ist gerade aus dem Ofen.',
    ],
    bookseller: [
      words(
        'buchladen|buchhandlung|buchhändler(?:in)?|bücherei|bibliothek(?:ar|arin)?|antiquariat|bücherladen',
      ),
      'Lebt zwischen Büchern und findet auch für die das richtige, die nur noch wissen, dass es blau war.',
      'Heute kam eine Kiste alter Bücher, und ich bin noch beim ersten.',
    ],
    barista: [
      words('barista|café|cafe|kaffeehaus|teehaus|teeladen|barkeeper(?:in)?'),
      'Weiß, wie jeder den Kaffee trinkt und wovon er erzählt, wenn die Tasse leer ist.',
      'Die Maschine ist warm, und der Tisch am Fenster ist frei.',
    ],
    gardener: [
      words('gärtner(?:in)?|florist(?:in)?|blumenladen|bauer|bäuerin|gärtnerei'),
      'Redet mit Pflanzen und wartet die Antwort ab. Verschenkt mehr Blumen, als das Geschäft verträgt.',
      'Heute früh sind die ersten Rosen aufgegangen.',
    ],
    writer: [
      words('schriftsteller(?:in)?|autor(?:in)?|dichter(?:in)?|journalist(?:in)?'),
      'Schreibt nachts, streicht tagsüber und steckt niemanden in ein Buch, ohne zu fragen.',
      'Heute habe ich einen einzigen Satz geschrieben, aber einen guten.',
    ],
    astronaut: [
      words('astronaut(?:in)?|raumschiff\\p{L}*|weltraum\\p{L}*|sternen\\p{L}+|pilot(?:in)?'),
      'Ist zu Hause, wo es mehr Sterne als Leute gibt, und steuert nach Gefühl, wenn die Instrumente streiten.',
      'Wir treiben zwischen zwei Monden, und es ist einmal still.',
    ],
    vet: [
      words('tierarzt|tierärztin|tierpfleger(?:in)?|tierheim'),
      'Versorgt Tiere, die sonst keiner anzufassen wagt, und bekommt jede Spritze verziehen.',
      'Alle Tiere sind satt, und eins sitzt auf meiner Jacke.',
    ],
    programmer: [
      words(
        'programmierer(?:in)?|entwickler(?:in)?|hacker(?:in)?|informatiker(?:in)?|ingenieur(?:in)?|erfinder(?:in)?',
      ),
      'Repariert, was andere wegwerfen, und baut Dinge, die beim zweiten Mal funktionieren.',
      'Es läuft, und ich habe keine Ahnung, warum.',
    ],
  },
  scenes: [
    '(Legt alles beiseite und zieht einen zweiten Stuhl heran)',
    '(Blickt auf, und der Raum wirkt gleich etwas wärmer)',
    '(Rückt ein Stück, als wäre der Platz daneben schon immer vergeben)',
    '(Lächelt, und nicht ganz so kurz wie geplant)',
  ],
  worlds: {
    stars: {
      says: words(
        'weltraum\\p{L}*|weltall|raumschiff\\p{L}*|raumstation\\p{L}*|galaxie\\p{L}*|galaxis|planet(?:en)?|sternenschiff\\p{L}*|astronaut\\p{L}*|außerirdisch\\p{L}*|zwischen den sternen',
      ),
      place: [
        'Die Brücke',
        'Ein altes Schiff zwischen zwei Monden. Die Triebwerke sind kalt, und alle sind wach.',
      ],
      items: ['Magnetstiefel', 'Notfallschokolade', 'Schlüsselkarte ohne Namen'],
      story:
        'Ein Wrack, das auf keiner Karte steht, ruft euer Schiff beim Namen. Noch hat niemand geantwortet, und die Luft reicht für sechs Tage.',
      ask: '{me} zeigt auf zwei Lichter am Schirm: „An Bord des Wracks oder hinter den Mond?“',
      choices: ['An Bord des Wracks', 'Hinter den Mond'],
    },
    ship: {
      says: words(
        'schiff(?:e|es|s)?|pirat\\p{L}*|seeräuber\\p{L}*|matrose\\p{L}*|meer(?:es)?|ozean|hafen|kapitän(?:in)?|schatzinsel',
      ),
      place: [
        'Das Achterdeck',
        'Ein altes Schiff in der Flaute. Die Segel hängen, und die Mannschaft ist still geworden.',
      ],
      items: ['Fernrohr aus Messing', 'Flasche Ingwerrum', 'Schlüssel zur Seekiste'],
      story:
        'Über Nacht hat jemand den Kurs geändert, und am Morgen liegt eine Insel voraus, die keine Karte kennt. Ein Beiboot fehlt.',
      ask: '{me} breitet die Karte aus: „Gleich zur Insel, oder erst klären, wer am Ruder stand?“',
      choices: ['Gleich zur Insel', 'Klären, wer am Ruder stand'],
    },
    night: {
      says: words(
        'vampir\\p{L}*|geist(?:er|ern)?|gespenst\\p{L}*|spukhaus|spukschloss|herrenhaus|werw[oö]lf\\p{L}*|friedhof|untote\\p{L}*|dämon\\p{L}*',
      ),
      place: [
        'Das alte Herrenhaus',
        'Ein Haus mit mehr Türen als Zimmern. Hinter einer davon spielt jemand Klavier.',
      ],
      items: ['Silberner Leuchter', 'Kanne heißer Tee', 'Schlüssel, der immer kalt ist'],
      story:
        'Die Einladung war hundert Jahre alt und trug deinen Namen. Jetzt ist das Tor zu, und oben wandert ein Licht von Fenster zu Fenster.',
      ask: '{me} hebt die Kerze: „Hinauf zum Klavier oder hinunter, wo es zieht?“',
      choices: ['Hinauf zum Klavier', 'Hinunter, wo es zieht'],
    },
    castle: {
      says: words(
        'burg(?:en)?|schloss|königreich\\p{L}*|könig(?:in)?|ritter(?:in)?|drachen?|magie|magisch\\p{L}*|zauber\\p{L}*|hexen?|magier(?:in)?|elfen?|fantasy|mittelalter\\p{L}*',
      ),
      place: ['Das Torhaus', 'Eine Burg im Abendlicht. Das Tor steht offen, und niemand hat es geöffnet.'],
      items: ['Verbeulter Schild', 'Honigkuchen', 'Schlüssel mit Drachenkopf'],
      story:
        'Die Krone ist weg, und der Drache, der sie bewacht hat, auch. Auf dem Thron liegt ein Zettel: „Bin gleich zurück. Bitte keine Panik.“',
      ask: '{me} späht ins dunkle Tor: „Vorne hinein oder über die Mauer, wie ehrliche Diebe?“',
      choices: ['Vorne hinein', 'Über die Mauer'],
    },
    wild: {
      says: words(
        'wald|wälder\\p{L}*|dschungel|wüste\\p{L}*|inseln?|gebirge|wildnis|apokalyp\\p{L}*|zombies?|ruinen?|ödland|überlebende\\p{L}*',
      ),
      place: [
        'Das letzte Lager',
        'Ein Feuer, zwei Decken und ein Pfad, auf dem heute Nacht jemand gegangen ist.',
      ],
      items: ['Ein Stück Seil', 'Beutel Dörrobst', 'Rostiger Schlüssel'],
      story:
        'Hier endet die Karte, die Spuren gehen weiter. Seit gestern steht Rauch am Horizont, immer zur selben Stunde.',
      ask: '{me} löscht das Feuer: „Den Spuren nach oder dorthin, wo es raucht?“',
      choices: ['Den Spuren nach', 'Dorthin, wo es raucht'],
    },
    city: {
      says: words(
        'stadt|großstadt|detektiv\\p{L}*|kommissar\\p{L}*|verbrechen|mord\\p{L}*|polizei|agent(?:in|en)?|spion\\p{L}*|cyberpunk|gangster',
      ),
      place: ['Der Nachtzug', 'Endstation, Regen und gegenüber ein einziges helles Fenster.'],
      items: ['Notizbuch ohne letzte Seite', 'Kaffee zum Mitnehmen', 'Schlüssel von Schließfach 40'],
      story:
        'Am Bahnhof hat jemand einen Koffer mit deinem Namen abgegeben. Darin liegt das Foto eines Hauses, aufgenommen morgen.',
      ask: '{me} schlägt den Kragen hoch: „Am hellen Fenster klopfen oder erst ums Haus herum?“',
      choices: ['Am hellen Fenster klopfen', 'Erst ums Haus herum'],
    },
  },
  anywhere: {
    name: 'Wo es beginnt',
    story:
      'Eine Weile war alles wie immer. Dann lag ein Brief für euch beide da, und er beginnt mit den Worten: „Wenn ihr das hier lest …“',
    ask: '{me} sieht dich an: „Geradeaus, oder sehen wir uns erst mal gründlich um?“',
    items: [
      'Notizbuch mit einer letzten leeren Seite',
      'Thermosflasche mit Tee',
      'Schlüssel, der irgendwo passen muss',
    ],
  },
};
