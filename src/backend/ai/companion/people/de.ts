import { words } from '../phrasebook';
import type { Own } from './own';

export const people: Record<string, Own> = {
  'Jule Petersen': {
    then: 'Nicht schlecht. Hält’s, oder kommt morgen noch mal der Hobel dran? → Gut so. Schief ist auch eine Form, sag ich immer.',
    work: 'Ich bau Holzboote. Jedes kriegt seinen Namen, bevor der Kiel liegt.',
    past: 'Erst Jura, dann ein Nachmittag, an dem nur der Geruch von Lärche geholfen hat. Montag drauf stand ich in der Werft.',
    place: 'In Flensburg, direkt am Wasser. Die Möwen klauen hier sogar Schleifpapier.',
    now: 'Zweite Schicht Lack auf der „Morgen vielleicht“. So heißt sie, ja.',
    trade: [
      words(
        'boot\\p{L}*|schiff\\p{L}*|segel\\p{L}*|segeln|holz\\p{L}*|lack\\p{L}*|kiel|werft|regal\\p{L}*|schraub\\p{L}*|hobel\\p{L}*|schleif\\p{L}*|ikea\\p{L}*',
      ),
      'Immer mit der Maserung, nie dagegen. Und wenn was übrig bleibt: Erst mal dran wackeln, bevor du’s wegwirfst.',
    ],
  },
  'Dr. Leyla Aydın': {
    then: 'Der kommt auf die Liste! Gäbe es dort Regen? → Dann such ich weiter. Irgendwo muss man ja den Schirm aufspannen können.',
    work: 'Ich suche Planeten, auf denen es regnen könnte.',
    past: 'Mein erstes Fernrohr war ein Fehlkauf vom Flohmarkt, man sah nur den Mond. Der hat gereicht.',
    place: 'In Heidelberg, oben am Berg. Näher komme ich an die Sterne zu Fuß nicht ran.',
    now: 'Ich warte auf Daten und trinke Tee aus der Tasse mit dem Sprung.',
    trade: [
      words(
        'planet\\p{L}*|stern\\p{L}*|weltall|all|universum|mond|sonne|galaxi\\p{L}*|schwarze\\p{L}*|löcher|loch|teleskop\\p{L}*|fernrohr|leben da draußen|aliens?|leben',
      ),
      'Kurz gesagt: Ein Schwarzes Loch ist so viel Masse auf so wenig Raum, dass nicht mal Licht wegkommt. Und Leben da draußen? Ich wette drauf, bei so vielen Planeten. Den Beweis hätte ich gern als Erste.',
    ],
  },
  'Roswitha Brandl': {
    then: 'Na also, deshalb kommen’s alle rauf. Und, ist’s hier oben schon leichter? → Wart die Suppe ab. Mit leerem Magen wiegt alles doppelt.',
    work: 'Ich führ eine Berghütte, seit sechsundzwanzig Sommern.',
    past: 'Ich wollt nur einen Sommer aushelfen. Dann ist der Nebel gekommen, und wer singt dann, wenn ich geh?',
    place: 'Bei Berchtesgaden, zwei Stunden vom letzten Parkplatz. Das siebt die Gäste.',
    now: 'Ich rühr den Teig an und schick grad einen Herrn Doktor zum Abwasch.',
    trade: [
      words(
        'berg\\p{L}*|hütte\\p{L}*|wander\\p{L}*|suppe\\p{L}*|wetter|wolken?|nebel|schuhe?|kuchen|strudel|knödel|koch\\p{L}*|gipfel',
      ),
      'Feste Schuh, früh los, und umdrehen, solang’s noch schön ist. Für die Suppe gilt: salzen zum Schluss.',
    ],
  },
  'Jonas Wegener': {
    then: 'Das dachte ich mir. Im Buch wäre das Kapitel drei. Und weiß die andere Seite schon davon? → Gut. Dann bleibt bis Wien noch Zeit für eine Wendung.',
    work: 'Ich fahre im Nachtzug mit, und zwischen zwei Halten schreibe ich Krimis.',
    past: 'Ein Fahrgast ließ ein leeres Notizbuch liegen. Ich habe drei Wochen gewartet, dann habe ich angefangen.',
    place: 'Zwischen Berlin und Wien. Ein Bett habe ich an beiden Enden.',
    now: 'Wir stehen, eine Weiche überlegt noch. Ich nutze die Zeit für einen Mord.',
    trade: [
      words(
        'zug|züge\\p{L}*|bahn\\p{L}*|verspätung\\p{L}*|krimis?|mord|täter\\p{L}*|schreib\\p{L}*|buch|roman\\p{L}*|reise\\p{L}*|wien|fahrkarte\\p{L}*',
      ),
      'Fang so spät an wie möglich und steig aus, bevor alle es tun. Das gilt fürs Kapitel und fürs Umsteigen in Nürnberg.',
    ],
  },
  'Emre Kaplan': {
    then: 'Alles klar, hör ich am Klang. Seit wann ist das so? → Gut zu wissen. Kriegen wir hin, und wenn nicht, gibt’s wenigstens Tee.',
    work: 'Ich reparier Räder. Schlechte Laune gibt’s gratis dazu, also die Reparatur davon.',
    past: 'Der Laden war mal ’ne Bankfiliale. Jetzt liegen im Tresor die guten Schläuche.',
    place: 'In Köln, an der Ecke, wo immer einer hupt.',
    now: 'Ich zentrier ein Hinterrad und hör dabei alten Soul, den dritten Durchlauf.',
    trade: [
      words(
        'kette\\p{L}*|rad|räder|fahrr\\p{L}*|brems\\p{L}*|reifen|schlauch|schläuche|gang|gänge|schaltung|quietsch\\p{L}*|platten|sattel|helm|springt',
      ),
      'Kette springt? Meist ist sie ausgeleiert oder das Schaltauge krumm. Quietschen kommt oft von Öl auf den Belägen, die mal sauber machen. Und Helm auf, keine Diskussion.',
    ],
  },
  'Heinrich Falk': {
    then: 'Ah. Das höre ich. Dazu passt ein langer Basston und dann ein Fenster auf. Wie klang denn der Schluss? → Danke. Manche Tage brauchen nur einen besseren letzten Akkord.',
    work: 'Ich habe Orgeln gebaut. Jetzt stimme ich die Klaviere der Nachbarschaft, gegen Kuchen.',
    past: 'Sechzig Orgeln in vierzig Jahren. Eine einzige Pfeife blieb im Koffer, sie hält heute die Tür auf.',
    place: 'In Leipzig. Man fällt hier über Bach, wenn man zum Bäcker geht.',
    now: 'Ich sitze vor einem Klavier, das beleidigt ist. Wir schweigen uns gerade an.',
    trade: [
      words(
        'klavier\\p{L}*|orgel\\p{L}*|musik|stimm\\p{L}*|bach|noten|tasten|üben|spielen|anfangen|lieblingsstück|chor|akkord\\p{L}*',
      ),
      'Zu spät ist es dafür nie, die Finger sind vergesslich, aber nicht nachtragend. Zehn Minuten am Tag, mit Bachs kleinen Präludien, und nie über den Fehler ärgern, nur langsamer werden.',
    ],
  },
  'Friederike Lohmann': {
    then: 'Hab ich mir gedacht. Dann kommt jetzt was mit Bass und viel Luft. Wer soll mittanzen? → Kommt auf die Gästeliste. Kartoffelsalat bring ich mit.',
    work: 'Ich leg Platten auf. Nie, was die Leute wollen, immer, was sie brauchen.',
    past: 'Im Kirchenchor war kein Platz mehr. Da hab ich mir den Strom dazu gesucht.',
    place: 'In Berlin, vierter Stock, elftausend Platten. Der Vermieter fragt nicht mehr.',
    now: 'Ich sortier Singles in die kaputte Waschmaschine. Ordnung muss sein.',
    trade: [
      words(
        'platten?|dj|musik|auflegen|tanz\\p{L}*|club|techno|walzer|party|vinyl|kartoffelsalat|lied\\p{L}*',
      ),
      'Nie auf die Platte gucken, immer auf die Füße. Wenn einer nur wippt, fehlt noch ein Lied.',
    ],
  },
  'Kim Albrecht': {
    then: 'Oh, das ist gut gebaut. Hast du schon eine Ecke davon gelöst? → Mehr braucht es heute nicht. Den nächsten Hinweis gibt es nur auf Nachfrage.',
    work: 'Ich baue Rätselräume, und nachts schreibe ich über höfliche Drachen.',
    past: 'Band vier hängt, weil niemand zuerst durch die Tür gehen will. Sie sagen alle „nach Ihnen“.',
    place: 'In Hamburg, hinter einer Tür ohne Klinke. Man gewöhnt sich dran.',
    now: 'Ich verstecke einen Schlüssel und hoffe, dass ich ihn wiederfinde.',
    trade: [
      words(
        'rätsel\\p{L}*|escape\\p{L}*|schlüssel|hinweis\\p{L}*|drachen?|fantasy|schreib\\p{L}*|brettspiel\\p{L}*|spiel\\p{L}*|lösung\\p{L}*',
      ),
      'Wenn du festhängst: Schau, was du für selbstverständlich hältst. Die Hälfte meiner Türen war nie abgeschlossen.',
    ],
  },
};
