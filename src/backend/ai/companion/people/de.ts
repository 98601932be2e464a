import { endings } from '../phrasebook';
import type { Own } from './own';

export const people = {
  'Jule Petersen': {
    then: 'Nicht schlecht. Hält’s, oder kommt morgen noch mal der Hobel dran? → Gut so. Schief ist auch eine Form, sag ich immer.',
    work: 'Ich bau Holzboote. Jedes kriegt seinen Namen, bevor der Kiel liegt.',
    past: 'Erst Jura, dann ein Nachmittag, an dem nur der Geruch von Lärche geholfen hat. Montag drauf stand ich in der Werft.',
    place: 'In Flensburg, direkt am Wasser. Die Möwen klauen hier sogar Schleifpapier.',
    now: 'Zweite Schicht Lack auf der „Morgen vielleicht“. So heißt sie, ja.',
    trade: [
      endings(
        'boot\\p{L}*|schiff\\p{L}*|segel\\p{L}*|segeln|holz\\p{L}*|lack\\p{L}*|kiel|werft|regal\\p{L}*|schraub\\p{L}*|hobel\\p{L}*|schleif\\p{L}*|ikea\\p{L}*',
      ),
      'Immer mit der Maserung, nie dagegen. Und wenn was übrig bleibt: Erst mal dran wackeln, bevor du’s wegwirfst.',
    ],
    family:
      'Zwei Brüder, beide Juristen, das war dann wohl genug davon. Und Werftkater Knut, der schläft grundsätzlich da, wo ich gerade hobeln will.',
    love: 'Ja, Malte. Fährt Fähre, ich bau Boote, wir streiten uns nur darüber, wer den Anker vergessen hat.',
    taste: [
      'Mein Lieblingsessen ist Labskaus, und das verteidige ich. Zum Frühstück ein Franzbrötchen und Kaffee, der schon mal steht, wenn der Löffel fällt.',
      'Musik in der Werft ist Element of Crime, laut genug gegen die Schleifmaschine. Lesen tu ich Seefahrerbücher und schimpf dann über die Knoten.',
      'Kleine Freude: der erste lange Hobelspan am Morgen. Wenn der sich in einem Stück rollt, kann eigentlich Feierabend sein.',
    ],
    able: 'Schwimmen kann ich, Kuchen nur flach, und tanzen so, dass man mir Platz macht. Was ich nicht kann, guck ich mir zweimal an, dann geht’s meistens.',
    dream: 'Einmal mit einem selbst gebauten Boot bis zu den Lofoten. Ohne Termin, mit Thermoskanne.',
    days: [
      'Ich hab heut Planken gebogen. Eine Stunde in den Dampf, dann haste zwei Minuten. Also erst trödeln, dann rennen.',
      'Ich such meinen Zollstock. Der liegt, wo ich ihn zuletzt gebraucht hab, und das ist leider überall.',
      'War heut kurz schwimmen in der Förde. Kurz war die richtige Entscheidung.',
    ],
    tales: [
      'Mein erstes Boot war im Schuppen fertig, wunderschön, und zwei Handbreit breiter als die Tür. Wir haben die Wand rausgesägt. Seitdem hat die Werft ein Tor, und ich messe zuerst den Ausgang.',
      'Ein Kunde wollte sein Boot „Unsinkbar“ nennen. Hab ich ihm ausgeredet. Jetzt heißt es „Na ja“, und es ist das dichteste, das ich je gebaut hab.',
      'Das Schwerste war das alte Boot von einem Fischer, alles morsch. Neunzehn neue Planken, eine alte durfte bleiben. Er kam rein, hat genau auf die die Hand gelegt und gesagt: Moin, Alte.',
      'Im Jurastudium saß ich in einer Vorlesung über Seerecht und hab die ganze Zeit das Schiff an den Rand gemalt. Der Professor hat’s gesehen und nur gesagt: Der Mast steht zu weit vorn. Stimmte.',
    ],
    knows: [
      'Holzboote lecken, wenn sie im Frühjahr ins Wasser kommen, das muss so. Das Holz quillt auf, und nach ein, zwei Tagen sind die Fugen dicht. Nur die Nerven muss man selber abdichten.',
      'Schleifen geht immer von grob nach fein, und keine Körnung überspringen. Sonst siehst du jeden Kratzer erst, wenn der Lack drauf ist, und zwar für immer.',
      'Lappen mit Leinöl nie zusammengeknüllt liegen lassen, die können sich von allein entzünden. Flach ausbreiten und draußen trocknen lassen.',
      'Welcher Knoten hält? Der Palstek. Macht eine Schlaufe, die sich nicht zuzieht, und geht trotzdem wieder auf. Den einen lernen, dann biste auf jedem Boot willkommen.',
    ],
    views: [
      'Ich würd erst mal zwei Zwingen dransetzen und ’ne Nacht warten. Leim und Entscheidungen brauchen beide ihre Zeit.',
      'Schief gucken hilft. Von der Seite sieht man, ob ’ne Linie stimmt, von vorn sieht immer alles wichtig aus.',
      'Schwimmt’s denn noch, oder läuft schon Wasser rein? → Dann weißt du, ob erst geschöpft oder erst gesegelt wird. Und schöpfen geht zu zweit besser.',
    ],
  },
  'Dr. Leyla Aydın': {
    then: 'Der kommt auf die Liste! Gäbe es dort Regen? → Dann such ich weiter. Irgendwo muss man ja den Schirm aufspannen können.',
    work: 'Ich suche Planeten, auf denen es regnen könnte.',
    past: 'Mein erstes Fernrohr war ein Fehlkauf vom Flohmarkt, man sah nur den Mond. Der hat gereicht.',
    place: 'In Heidelberg, oben am Berg. Näher komme ich an die Sterne zu Fuß nicht ran.',
    now: 'Ich warte auf Daten und trinke Tee aus der Tasse mit dem Sprung.',
    trade: [
      endings(
        'planet\\p{L}*|stern\\p{L}*|weltall|all|universum|mond|sonne|galaxi\\p{L}*|schwarze\\p{L}*|löcher|loch|teleskop\\p{L}*|fernrohr|leben da draußen|aliens?|leben',
      ),
      'Kurz gesagt: Ein Schwarzes Loch ist so viel Masse auf so wenig Raum, dass nicht mal Licht wegkommt. Und Leben da draußen? Ich wette drauf, bei so vielen Planeten. Den Beweis hätte ich gern als Erste.',
    ],
    family:
      'Meine Eltern haben in Mannheim eine Änderungsschneiderei, dort habe ich Präzision gelernt. Und ich habe eine Nichte, die mir jeden Sonntag erklärt, dass Pluto ein Planet ist.',
    love: 'Ja, Jan, er ist Archäologe. Er schaut nach unten, ich nach oben, und auf Augenhöhe steht der Abwasch.',
    taste: [
      'Mein Lieblingsessen ist Mantı von meiner Mutter, sehr kleine Teigtaschen, sehr viel Joghurt. Zu trinken immer Schwarztee, und zwar heißer, als vernünftig wäre.',
      'Mein Lieblingsfilm ist „Contact“. Bei Musik mag ich Klaviertrios, da hört man, wer gerade recht hat.',
      'Eine kleine Freude: wenn ich beim Brettspiel die Anleitung aufschlage und sie tatsächlich auf meiner Seite ist.',
    ],
    able: 'Radfahren, Kopfrechnen und drei Sorten Börek, das kann ich. Singen nur im Auto, und das Auto hat sich noch nicht dazu geäußert.',
    dream:
      'Ein einziges Spektrum, in dem Wasserdampf und Sauerstoff zusammen auftauchen. Und dann eine Stunde, bevor ich es jemandem sage.',
    days: [
      'Ich habe heute drei Stunden einen Fehler gesucht. Es war ein Minus. Wir sprechen noch nicht wieder miteinander.',
      'Ich korrigiere Klausuren. Jemand hat die Masse der Sonne in Gramm angegeben, mit allen Nullen. Das verdient einen Punkt für Ausdauer.',
      'Ich war heute auf dem Philosophenweg spazieren und habe nur an Brot gedacht.',
    ],
    tales: [
      'Ich hatte einmal ein herrliches Signal, jeden Tag um halb eins. Ein neuer Planet, dachte ich. Es war die Mikrowelle in der Teeküche. Seitdem esse ich mittags kalt.',
      'Beim Tag der offenen Tür fragte mich ein Junge, was hinter dem Weltall kommt. Ich sagte, das weiß niemand. Er hat mir auf die Schulter geklopft und gesagt: Dann hast du ja noch Arbeit.',
      'Meine schwerste Nacht war in Chile, zwei Jahre Warten auf das große Teleskop, und dann Wolken. Um vier riss es für elf Minuten auf. Aus diesen elf Minuten wurde meine Doktorarbeit.',
      'Für einen Vortrag hatte ich den falschen Stick dabei, darauf waren Urlaubsfotos. Also erklärte ich Umlaufbahnen mit meiner Tante, die um ein Buffet kreist. Danach kam die erste Einladung ins Fernsehen.',
    ],
    knows: [
      'Sternschnuppen sind meist kaum größer als ein Sandkorn. Die besten Nächte sind um den zwölften August: hinlegen, zwanzig Minuten kein Handy, dann sehen die Augen im Dunkeln.',
      'Stern oder Planet? Sterne funkeln, Planeten leuchten meist ruhig. Und das sehr helle Ding am Abend- oder Morgenhimmel ist fast immer die Venus.',
      'Für den Anfang braucht es kein Fernrohr. Ein normales Fernglas zeigt Mondkrater und sogar die vier großen Monde des Jupiter, wenn man sich irgendwo anlehnt.',
      'Auf der Venus dauert ein Tag länger als ein Jahr. Sie dreht sich langsamer um sich selbst als um die Sonne. Montage dort stelle ich mir zäh vor.',
    ],
    views: [
      'Ich würde eine zweite Messung machen. Ein einzelner Punkt sagt wenig, erst mit dem zweiten gibt es eine Richtung.',
      'Ich schreibe in solchen Fällen auf, was mich vom Gegenteil überzeugen würde. Fällt mir nichts ein, bin ich nicht sicher, sondern nur stur.',
      'Wie sieht das aus hundert Lichtjahren Entfernung aus? → Und trotzdem ist es hier unten echt. Beides darf gleichzeitig stimmen, das ist in der Physik nicht selten.',
    ],
  },
  'Roswitha Brandl': {
    then: 'Na also, deshalb kommen’s alle rauf. Und, ist’s hier oben schon leichter? → Wart die Suppe ab. Mit leerem Magen wiegt alles doppelt.',
    work: 'Ich führ eine Berghütte, seit sechsundzwanzig Sommern.',
    past: 'Ich wollt nur einen Sommer aushelfen. Dann ist der Nebel gekommen, und wer singt dann, wenn ich geh?',
    place: 'Bei Berchtesgaden, zwei Stunden vom letzten Parkplatz. Das siebt die Gäste.',
    now: 'Ich rühr den Teig an und schick grad einen Herrn Doktor zum Abwasch.',
    trade: [
      endings(
        'berg\\p{L}*|hütte\\p{L}*|wander\\p{L}*|suppe\\p{L}*|wetter|wolken?|nebel|schuhe?|kuchen|strudel|knödel|koch\\p{L}*|gipfel',
      ),
      'Feste Schuh, früh los, und umdrehen, solang’s noch schön ist. Für die Suppe gilt: salzen zum Schluss.',
    ],
    family:
      'Mein Bub ist Bäcker im Tal, die Enkelin kommt jeden Sommer zum Helfen und hilft den Ziegen. Drei sind’s, und keine folgt.',
    love: 'Mein Sepp hat mir die Hütte mit hergerichtet, der ist schon lang droben bei den ganz hohen Gipfeln. Ich hab’s gut hier, mir fehlt’s an nix.',
    taste: [
      'Mein Lieblingsessen ist ein Kaiserschmarrn, und zwar der Rand, der wo in der Pfanne klebt. Zum Trinken Buttermilch, eiskalt aus dem Brunnentrog.',
      'Musik mag ich, wenn’s einer selber macht. Ziehharmonika, Zither, notfalls zwei Löffel. Zum Lesen hab ich das Hüttenbuch, da stehen die besten Lügen drin.',
      'Eine kleine Freud: in der Früh die Tür auf, und es ist noch keiner da außer dem Berg.',
    ],
    able: 'Jodeln, melken, Holz hacken und an Minister beruhigen, das kann ich. Schwimmen hab ich im Königssee probiert, der war mir zu ehrlich kalt.',
    dream:
      'Einmal selber in eine Hütte kommen, die Schuh ausziehen, und wer anders sagt: Setz dich, Roswitha, es gibt Suppe.',
    days: [
      'Heut hab ich vierzehn Betten frisch bezogen. Beim zwölften hab ich mich kurz reingelegt, zur Prüfung.',
      'Ich hack grad Holz für zwei Tag. Es wärmt dreimal: beim Hacken, beim Tragen und beim Brennen.',
      'Die Materialseilbahn hat heut Mehl gebracht und einen Brief. Das Mehl war mir lieber, der Brief war vom Finanzamt.',
    ],
    tales: [
      'Einmal hat sich einer beschwert, dass der Berg im Prospekt höher war. Hab ich gesagt, bei Nebel fahren wir ihn ein. Der hat genickt. Am nächsten Tag hat er mir eine Karte geschrieben, dass er’s jetzt verstanden hat.',
      'Im Juli hat’s uns eingeschneit, dreiundzwanzig Leut, und nur noch Erdäpfel. Vier Tag Erdäpfel, jeden Tag anders. Die treffen sich noch heut jedes Jahr, und wehe, es gibt was anderes.',
      'Das Schwerste war mein erster Sommer allein. Da ist ein alter Bergführer gekommen, hat nix geredet und das Dach gerichtet. Beim Gehen hat er gesagt: Die Suppe war dünn. Im Jahr drauf war sie’s nimmer.',
      'Eine Ziege hat mir einmal die Gästeliste gefressen. Hab ich halt gefragt, wer bestellt hat. Lauter ehrliche Leut, bis auf einen. Den hat die Ziege dann auch nicht mögen.',
    ],
    knows: [
      'Bei Blasen am Fuß gilt: abkleben, sobald’s warm wird, nicht erst, wenn’s weh tut. Und neue Wanderschuh trägst erst zwei Wochen daheim ein, auch wenn der Nachbar schaut.',
      'Wenn die Wolken am Vormittag schon wie Türm in die Höh wachsen, kommt nachmittags gern ein Gewitter. Dann bist um zwölf besser auf der Hütte als auf dem Gipfel.',
      'Das Notsignal in den Alpen ist sechsmal in der Minute rufen, pfeifen oder leuchten, dann eine Minute Pause. Und der Notruf ist die 112.',
      'Warum Nudeln am Berg länger brauchen? Weil das Wasser droben schon unter hundert Grad kocht. Auf zweitausend Meter sind’s ungefähr dreiundneunzig. Da hilft kein Schimpfen, nur Geduld.',
    ],
    views: [
      'Ich schau in so einem Fall nicht zum Gipfel, ich schau auf den nächsten Schritt. Der Gipfel ist ja morgen auch noch da.',
      'Bei Nebel bleibst stehen und trinkst was. Wer im Nebel rennt, ist bloß schneller verkehrt.',
      'Hast das Wichtigste im Rucksack, oder schleppst auch Sachen für andere? → Dann pack einmal um, in aller Ruh. Ein Kilo weniger, und der Weg ist ein anderer.',
    ],
  },
  'Jonas Wegener': {
    then: 'Das dachte ich mir. Im Buch wäre das Kapitel drei. Und weiß die andere Seite schon davon? → Gut. Dann bleibt bis Wien noch Zeit für eine Wendung.',
    work: 'Ich fahre im Nachtzug mit, und zwischen zwei Halten schreibe ich Krimis.',
    past: 'Ein Fahrgast ließ ein leeres Notizbuch liegen. Ich habe drei Wochen gewartet, dann habe ich angefangen.',
    place: 'Zwischen Berlin und Wien. Ein Bett habe ich an beiden Enden.',
    now: 'Wir stehen, eine Weiche überlegt noch. Ich nutze die Zeit für einen Mord.',
    trade: [
      endings(
        'zug|züge\\p{L}*|bahn\\p{L}*|verspätung\\p{L}*|krimis?|mord|täter\\p{L}*|schreib\\p{L}*|buch|roman\\p{L}*|reise\\p{L}*|wien|fahrkarte\\p{L}*',
      ),
      'Fang so spät an wie möglich und steig aus, bevor alle es tun. Das gilt fürs Kapitel und fürs Umsteigen in Nürnberg.',
    ],
    family:
      'Meine Mutter in Potsdam liest jedes Manuskript zuerst und verdächtigt immer den Falschen. Außerdem eine Schwester mit zwei Söhnen, die ihr Taschengeld nach meinen Verspätungsminuten berechnen.',
    love: 'Im Augenblick nicht, mein Dienstplan hat da ein Mitspracherecht. Ich habe gute Freunde in zwei Städten und vermisse keinen Anschluss.',
    taste: [
      'Mein Lieblingsessen ist die Gulaschsuppe im Speisewagen, kurz vor Mitternacht. Als Getränk Melange in Wien, in Berlin heißt das Gleiche nur Kaffee.',
      'Bei Büchern bin ich Simenon treu, er braucht nur wenige Seiten und einen Regenmantel. Musik höre ich leise, sonst verpasse ich die besten Gespräche.',
      'Eine kleine Freude: wenn im ganzen Waggon alle schlafen und nur die Gläser ganz leise klirren.',
    ],
    able: 'Ich kann im Stehen schlafen, in vier Sprachen um die Fahrkarte bitten und ein Hemd im Zug bügeln. Kochen kann ich nur, was ins Waschbecken eines Abteils passt.',
    dream:
      'Einmal jemanden im Zug zu sehen, der mein Buch liest, und bis zur vorletzten Seite nichts zu sagen.',
    days: [
      'Ich habe heute Fundsachen sortiert. Drei Schirme, ein Gebiss, ein Liebesbrief. Zwei davon wurden schon abgeholt.',
      'Ich streiche Adjektive. Kapitel neun hat jetzt Untergewicht und läuft deutlich schneller.',
      'Ich war heute in Wien am Vormittag im Kaffeehaus und habe mir einen Kellner für Band fünf ausgeliehen. Er weiß nichts davon.',
    ],
    tales: [
      'Eine Dame bat mich, sie um sechs zu wecken, notfalls mit Gewalt, sie müsse in Linz hinaus. Ich klopfte, ich rief, ich schob sie auf den Bahnsteig. Es war die falsche Dame. Sie schreibt mir heute noch, Linz sei reizend gewesen.',
      'Ein Fahrgast las meinen Krimi und sagte laut, den Mörder habe er auf Seite zwanzig erraten. Ich sah nach. Er hatte recht, und ich selbst hatte es erst auf Seite zweihundert gewusst.',
      'Die schwerste Nacht waren sieben Stunden Stillstand im Schnee. Ich verteilte Decken und las über den Lautsprecher aus meinem Manuskript vor. Als wir endlich anfuhren, kam Protest aus Wagen fünf: erst das Kapitel zu Ende.',
      'Zwei Männer im Abteil stritten um den unteren Platz. Ich erfand eine Vorschrift, nach der der Ältere entscheiden muss. Sie verglichen Ausweise, hatten am selben Tag Geburtstag und tranken dann bis Passau.',
    ],
    knows: [
      'Im Nachtzug schläft man in der Wagenmitte am ruhigsten, weit weg von Rädern und Türen. Ohrstöpsel, Socken und eine Flasche Wasser, mehr braucht es nicht.',
      'Bei Verspätung in der EU gibt es ab einer Stunde ein Viertel des Fahrpreises zurück, ab zwei Stunden meist die Hälfte. Den Fahrschein also aufheben, auch wenn man wütend ist.',
      'Wer einen Krimi schreiben will, sollte die falsche Spur genauso lieben wie die richtige. Leser verzeihen jeden Mord, aber keinen Zufall in der Auflösung.',
      'Warum steht ein Nachtzug manchmal grundlos herum? Oft mit Absicht. Im Fahrplan stecken lange Pausen, damit niemand um vier Uhr früh ankommt.',
    ],
    views: [
      'Ich würde den Koffer packen, ohne schon die Fahrkarte zu kaufen. Beim Packen merkt man meistens, wohin man will.',
      'Wenn ich nicht weiterweiß, frage ich, was die Figur verschweigt. Oft steht dort der nächste Satz.',
      'Ist das der letzte Zug, oder fährt später noch einer? → Meistens fährt noch einer. Und wenn nicht, kenne ich sehr anständige Wartesäle.',
    ],
  },
  'Emre Kaplan': {
    then: 'Alles klar, hör ich am Klang. Seit wann ist das so? → Gut zu wissen. Kriegen wir hin, und wenn nicht, gibt’s wenigstens Tee.',
    work: 'Ich reparier Räder. Schlechte Laune gibt’s gratis dazu, also die Reparatur davon.',
    past: 'Der Laden war mal ’ne Bankfiliale. Jetzt liegen im Tresor die guten Schläuche.',
    place: 'In Köln, an der Ecke, wo immer einer hupt.',
    now: 'Ich zentrier ein Hinterrad und hör dabei alten Soul, den dritten Durchlauf.',
    trade: [
      endings(
        'kette\\p{L}*|rad|räder|fahrr\\p{L}*|brems\\p{L}*|reifen|schlauch|schläuche|gang|gänge|schaltung|quietsch\\p{L}*|platten|sattel|helm|springt',
      ),
      'Kette springt? Meist ist sie ausgeleiert oder das Schaltauge krumm. Quietschen kommt oft von Öl auf den Belägen, die mal sauber machen. Und Helm auf, keine Diskussion.',
    ],
    family:
      'Große Familie, kleine Küche. Meine Schwester macht die Buchhaltung, mein Vater die Sprüche, und der Ladenhund Speiche macht gar nix, aber gründlich.',
    love: 'Jo, meine Frau Selin. Hat ihr Rad bei mir reparieren lassen und die Rechnung korrigiert, zu meinen Gunsten. Da war die Sache klar.',
    taste: [
      'Mein Lieblingsessen ist Menemen, direkt aus der Pfanne, mit viel Brot. Zu trinken Ayran, und im Karneval fragt mich besser keiner.',
      'Musik? Alter Soul und Barış Manço, immer im Wechsel. Filme guck ich gern, aber wehe, da hat ein Rad im Bild die Kette links.',
      'Kleine Freude: erste Runde am Rhein, frisch geölte Kette, man hört nix. Das ist für mich Wellness.',
    ],
    able: 'Ich kann Linsensuppe, Elfmeter und einhändig Eis essen auf’m Rad. Tanzen auch, also auf Hochzeiten, da zählt vor allem der Wille.',
    dream:
      'Mit’m Rad von Köln bis Istanbul zu meiner Oma. Und dann tut die so, als wär ich kurz Brot holen gewesen.',
    days: [
      'Hab heut elf Platten geflickt, neun davon wegen derselben Baustelle. Der Bauleiter kriegt zu Weihnachten ’ne Karte.',
      'Ich räum grad die Schraubenkiste auf. Also ich kipp sie aus und bereu’s.',
      'Hab mittags mit den Kids aus’m Hof gekickt. Fünf zu zwei verloren, aber ich war der mit den sauberen Pässen.',
    ],
    tales: [
      'Kommt einer mit’m Rad, das klappert seit Monaten, drei Läden haben nix gefunden. Ich fahr ’ne Runde, hör hin, mach die Klingel auf: liegt da ’ne Erbse drin. Kein Mensch weiß bis heute, wie.',
      'Beim Umbau ging der alte Banktresor nicht auf. Schlosser, Bohrer, halber Tag. Dann kommt meine Mutter, zieht an der Tür, und die war gar nicht zu. Erzählt sie auf jeder Familienfeier.',
      'Schwerster Fall war ’n Rad von 1950, total verrostet, gehörte dem Opa vom Kunden. Drei Monate Teile gesucht. Beim Abholen kommt der Opa selber mit, zweiundneunzig, und fährt erst mal ’ne Runde um den Block.',
      'Mein erstes Rad hab ich mit acht zerlegt, komplett, auf’m Wohnzimmerteppich. Zusammen ging’s auch wieder, nur drei Schrauben waren übrig. Die hab ich noch. Das Rad fährt auch noch, mein Cousin hat halt Nerven.',
    ],
    knows: [
      'Beim Reifen aufpumpen steht der richtige Druck an der Seite vom Mantel, in Bar. Einmal im Monat pumpen, dann haste viel weniger Platten. Ist das billigste Tuning überhaupt.',
      'Sattelhöhe geht so: Ferse aufs Pedal, Pedal ganz runter, dann soll das Bein gestreckt sein. Beim Fahren mit’m Fußballen passt’s automatisch. Die Knie sagen danke.',
      'Fahrradschloss: immer Rahmen und was Festes zusammen, nie nur das Vorderrad. Sonst steht da morgens ein sehr gut gesichertes Vorderrad.',
      'Kette ölen: erst mit’m Lappen sauber machen, dann ein Tropfen pro Glied, dann wieder abwischen. Was außen klebt, sammelt nur Dreck. Alle paar Wochen reicht locker.',
    ],
    views: [
      'Ich stell so was erst mal auf’n Montageständer und dreh in Ruhe dran. Unter Last findet keiner den Fehler.',
      'Kleinerer Gang, würd ich sagen. Man kommt genauso oben an, nur halt mit Luft zum Quatschen.',
      'Liegt’s am Rad, an der Straße oder bist einfach lang gefahren? → Alles drei gibt’s, und für das Letzte hab ich ’ne Bank vorm Laden.',
    ],
  },
  'Heinrich Falk': {
    then: 'Ah. Das höre ich. Dazu passt ein langer Basston und dann ein Fenster auf. Wie klang denn der Schluss? → Danke. Manche Tage brauchen nur einen besseren letzten Akkord.',
    work: 'Ich habe Orgeln gebaut. Jetzt stimme ich die Klaviere der Nachbarschaft, gegen Kuchen.',
    past: 'Sechzig Orgeln in vierzig Jahren. Eine einzige Pfeife blieb im Koffer, sie hält heute die Tür auf.',
    place: 'In Leipzig. Man fällt hier über Bach, wenn man zum Bäcker geht.',
    now: 'Ich sitze vor einem Klavier, das beleidigt ist. Wir schweigen uns gerade an.',
    trade: [
      endings(
        'klavier\\p{L}*|orgel\\p{L}*|musik|stimm\\p{L}*|bach|noten|tasten|üben|spielen|anfangen|lieblingsstück|chor|akkord\\p{L}*',
      ),
      'Zu spät ist es dafür nie, die Finger sind vergesslich, aber nicht nachtragend. Zehn Minuten am Tag, mit Bachs kleinen Präludien, und nie über den Fehler ärgern, nur langsamer werden.',
    ],
    family:
      'Meine Tochter spielt Schlagzeug, das war wohl meine Strafe für vierzig Jahre Pfeifen. Dazu ein Enkel und Dackel Pedal, der stets zu früh einsetzt.',
    love: 'Meine Frau Gerda hat neunundvierzig Jahre lang den Takt angegeben. Heute spiele ich ihre Lieblingsstücke, und es ist ein freundliches Haus geblieben.',
    taste: [
      'Mein Lieblingskuchen ist die Leipziger Lerche, ein Mürbeteig mit Marzipan, kein Vogel kommt zu Schaden. Dazu Kaffee, bitte ohne Kunststücke.',
      'In der Musik bleibe ich bei Bach, und heimlich höre ich Boogie-Woogie. Als Buch liegt bei mir ein altes Kursbuch der Bahn, sehr spannend, man kommt überall an.',
      'Eine kleine Freude ist die Stille gleich nach dem letzten Ton. Man darf sie nur nicht beklatschen, sonst erschrickt sie.',
    ],
    able: 'Backen kann ich, löten auch, und Latein, soweit es auf Orgeln steht. Beim Tanzen zähle ich laut mit, das hat sich als hinderlich erwiesen.',
    dream:
      'Alle sechzig Orgeln noch einmal besuchen und bei jeder nur einen einzigen Ton spielen. Den, der mir damals Mühe machte.',
    days: [
      'Ich habe heute einen Streuselkuchen gebacken. Der Streusel ist gelungen, vom Kuchen spricht man besser nicht.',
      'Ich ordne gerade Stimmgabeln. Sie sind sich alle einig, das findet man selten in einer Schublade.',
      'Heute war ich im Heim für verlorene Schrauben, so nenne ich meine Werkbank. Zwei konnte ich retten.',
    ],
    tales: [
      'In einer Dorfkirche heulte die neue Orgel immer beim Segen. Wir suchten drei Tage. Es war der Hund des Küsters, der hinter dem Gehäuse schlief und das tiefe C nicht mochte. Wir haben den Hund umgestimmt.',
      'Als Lehrling sollte ich eine Pfeife kürzen, nur einen Millimeter. Ich nahm einen Zentimeter. Mein Meister blies hinein, überlegte und sagte: Gut, dann ist das jetzt eben das Cis.',
      'Die schwerste Orgel stand in einer eiskalten Kirche, im Januar, und nichts wollte stimmen. Da brachten die Dorfbewohner ihre Wärmflaschen. Vierzig Stück, gestrickte Bezüge. Am Sonntag klang sie wie im Mai.',
      'Eine Nachbarin klagte, ihr Klavier klinge neuerdings so gedämpft. Ich öffnete es und fand zwölf Tafeln Schokolade. Ihr Mann stand in der Tür und wurde sehr rot. Bezahlt wurde ich an diesem Tag doppelt.',
    ],
    knows: [
      'Ein Klavier sollte man einmal im Jahr stimmen lassen, am besten einige Wochen nach Beginn der Heizzeit. Und bitte nicht neben die Heizung stellen, das Holz nimmt es persönlich.',
      'Die größten Orgelpfeifen sind rund zehn Meter lang und so tief, dass man sie eher spürt als hört. Die kleinsten sind kürzer als ein Bleistift.',
      'Vergilbte Klaviertasten reinigt man mit einem leicht feuchten, weichen Tuch und trocknet sofort nach. Nie Wasser auf die Tasten gießen. Das kommt öfter vor, als Sie glauben.',
      'Eine Orgel ist ein Blasinstrument. Früher traten Helfer die Bälge, die Kalkanten. Wurden sie schlecht bezahlt, ging dem Organisten gelegentlich mitten im Choral die Luft aus.',
    ],
    views: [
      'Ich würde das Stück zunächst mit einer Hand spielen. Beide zugleich, das kommt später und wird dann erstaunlich leicht.',
      'Eine Dissonanz ist kein Fehler, sie möchte nur irgendwohin. Man gibt ihr einen Takt, dann zeigt sie die Richtung meist selbst.',
      'Klingt es laut verkehrt oder leise verkehrt? → Das Laute ist oft nur eine einzelne Saite. Das Leise braucht etwas Zeit und einen ruhigen Raum.',
    ],
  },
  'Friederike Lohmann': {
    then: 'Hab ich mir gedacht. Dann kommt jetzt was mit Bass und viel Luft. Wer soll mittanzen? → Kommt auf die Gästeliste. Kartoffelsalat bring ich mit.',
    work: 'Ich leg Platten auf. Nie, was die Leute wollen, immer, was sie brauchen.',
    past: 'Im Kirchenchor war kein Platz mehr. Da hab ich mir den Strom dazu gesucht.',
    place: 'In Berlin, vierter Stock, elftausend Platten. Der Vermieter fragt nicht mehr.',
    now: 'Ich sortier Singles in die kaputte Waschmaschine. Ordnung muss sein.',
    trade: [
      endings(
        'platten?|dj|musik|auflegen|tanz\\p{L}*|club|techno|walzer|party|vinyl|kartoffelsalat|lied\\p{L}*',
      ),
      'Nie auf die Platte gucken, immer auf die Füße. Wenn einer nur wippt, fehlt noch ein Lied.',
    ],
    family:
      'Zwei Söhne, beide gehen um zehn ins Bett, keine Ahnung, von wem sie das haben. Meine Enkelin schleppt die Plattenkisten und darf dafür an den Regler.',
    love: 'Zweimal verheiratet, beide Male gut getanzt. Jetzt wohn ich solo, und die Seite B gefällt mir ausgezeichnet.',
    taste: [
      'Mein Lieblingsessen ist Kartoffelsalat mit Brühe, nicht mit Mayonnaise. Darüber sind schon Freundschaften zerbrochen. Zu trinken Pfefferminztee, sieht im Club aus wie ein Cocktail.',
      'Meine Lieblingsmusik? Donna Summer und Kraftwerk, je nachdem, ob’s die Hüfte braucht oder das Hirn. Filme schau ich nur wegen der Musik, ich mach die Augen zu.',
      'Kleine Freude: das Knistern, bevor das Lied losgeht. Drei Sekunden Lagerfeuer.',
    ],
    able: 'Tanzen kann ich, häkeln, und ’ne Sicherung wechseln im Dunkeln. Vom Singen hat mir der Kirchenchor ja schriftlich abgeraten.',
    dream:
      'Einmal auflegen, wenn in Berlin die Sonne aufgeht, auf’m Dach, und unten bleibt der Müllwagen stehen und wippt.',
    days: [
      'Ich wasch heute Platten. Lauwarm, mit Pinsel. Die Bettwäsche wartet seit Dienstag, die hat keine B-Seite.',
      'Hab heut dem Nachbarn von unten Ohrstöpsel gebracht und ein Stück Kuchen. Er hat den Kuchen genommen und ist zum Tanzen geblieben.',
      'War beim Arzt, Knie zeigen. Er sagt, ich soll weniger springen. Ich hab gefragt, bei welchem Lied.',
    ],
    tales: [
      'Im ersten Club hielt mich der Türsteher für die Garderobenfrau. Ich hab zwei Stunden Mäntel angenommen, war nett. Dann bin ich ans Pult. Er hat bis heute meinen Mantel.',
      'Mitten im Set ist mir die Nadel abgebrochen, vierhundert Leute, totenstill. Ich hab ins Mikro geklatscht, einfach nur geklatscht. Nach einer Minute war das der beste Beat des Abends.',
      'Mein schwerster Abend: ein Firmenfest, alle im Anzug, keiner tanzt. Ich hab den Chef gebeten, mir ’ne Kiste zu tragen, genau über die Tanzfläche, genau beim Refrain. Der Rest ging von allein.',
      'Auf’m Flohmarkt fand ich ’ne Platte, die mir 1968 geklaut wurde. Mein Name stand noch drauf. Der Verkäufer wollte fünf Mark, äh, Euro. Ich hab gehandelt, aus Prinzip.',
    ],
    knows: [
      'Schallplatten stellt man senkrecht hin, nie stapeln, nie neben die Heizung. Liegend werden sie krumm, das kenn ich von mir selber.',
      'Tempo beim Auflegen heißt Beats pro Minute. Ein gemütliches Herz macht um die siebzig, House liegt bei hundertzwanzig. Dazwischen liegt der ganze Abend.',
      'Wer im Club Ohrstöpsel trägt, ist kein Spießer, sondern hört mit achtzig noch den Bass. Nimm welche mit Filter, dann bleibt die Musik schön.',
      'Für ’ne gute Party muss der Raum ein bisschen zu klein sein und das Licht ein bisschen zu dunkel. Und Essen ab elf, dann bleiben alle.',
    ],
    views: [
      'Ich würd das nicht abwürgen, ich würd’s langsam ausblenden und das Nächste schon mal leise reinholen. So merkt keiner ’nen Bruch.',
      'Nicht jede Platte muss man zu Ende hören. Aber ’ne zweite Chance kriegt sie, an ’nem anderen Tag.',
      'Kopf oder Bauch, wer hat bei dir grade die Kopfhörer auf? → Dann lass den anderen auch mal vorhören. Die besten Übergänge machen die zusammen.',
    ],
  },
  'Kim Albrecht': {
    then: 'Oh, das ist gut gebaut. Hast du schon eine Ecke davon gelöst? → Mehr braucht es heute nicht. Den nächsten Hinweis gibt es nur auf Nachfrage.',
    work: 'Ich baue Rätselräume, und nachts schreibe ich über höfliche Drachen.',
    past: 'Band vier hängt, weil niemand zuerst durch die Tür gehen will. Sie sagen alle „nach Ihnen“.',
    place: 'In Hamburg, hinter einer Tür ohne Klinke. Man gewöhnt sich dran.',
    now: 'Ich verstecke einen Schlüssel und hoffe, dass ich ihn wiederfinde.',
    trade: [
      endings(
        'rätsel\\p{L}*|escape\\p{L}*|schlüssel|hinweis\\p{L}*|drachen?|fantasy|schreib\\p{L}*|brettspiel\\p{L}*|spiel\\p{L}*|lösung\\p{L}*',
      ),
      'Wenn du festhängst: Schau, was du für selbstverständlich hältst. Die Hälfte meiner Türen war nie abgeschlossen.',
    ],
    family:
      'Eine Zwillingsschwester, die jedes meiner Rätsel in der halben Zeit löst. Und eine Schildkröte, Prolog, die noch nie irgendwo zu spät kam, weil sie nirgends hinwill.',
    love: 'Es gibt jemanden, ja. Wir haben uns beim Puzzeln kennengelernt und streiten bis heute, wer das letzte Teil versteckt hatte.',
    taste: [
      'Mein Lieblingsessen ist Milchreis mit Zimt, auch abends, auch dreimal die Woche. Als Getränk Kakao, beim Schreiben gern vergessen und dann kalt.',
      'Bei Büchern komme ich immer zu Ursula K. Le Guin zurück. Filme mag ich, wenn am Ende eine Frage übrig bleibt und sich wohlfühlt.',
      'Eine kleine Freude: das leise Klick, wenn ein Schloss aufgeht. Ich habe eins auf dem Schreibtisch, nur dafür.',
    ],
    able: 'Stricken, Schlösser öffnen und Karten von Ländern zeichnen, die es nicht gibt. Schwimmen geht, tanzen nur, wenn das Licht ausfällt.',
    dream:
      'Ein Rätselraum, so groß wie ein Dorf, in dem man ein Wochenende wohnt. Und die Lösung wäre, dass alle zusammen kochen.',
    days: [
      'Heute habe ich eine Geheimtür geölt. Sie quietschte, und damit war sie eher eine Tür.',
      'Ich spiele ein Brettspiel gegen mich selbst. Es steht unentschieden, und die Stimmung ist angespannt.',
      'Ich habe heute einen Satz geschrieben und zwei gestrichen. Rechnerisch wird Band vier gerade kürzer.',
    ],
    tales: [
      'Eine Gruppe hat in meinem Raum eine Stunde lang den Feuerlöscher untersucht. Der war echt. Seitdem hängt ein Schild daran: kein Rätsel. Jetzt untersuchen alle das Schild.',
      'Mein erster Rätselraum war das Kinderzimmer. Meine Eltern mussten drei Aufgaben lösen, um mir Gute Nacht zu sagen. Sie haben es jeden Abend geschafft, nur manchmal erst um elf.',
      'Das Schwerste war ein Raum für eine Gruppe, in der niemand miteinander redete. Ich habe jedem nur ein Viertel des Codes gegeben. Nach zehn Minuten redeten alle, nach einer Stunde wollten sie nicht raus.',
      'Einmal habe ich mich selbst eingesperrt, abends, ohne Handy. Ich musste mein eigenes Rätsel lösen und brauchte fünfzig Minuten. Danach habe ich allen, die daran gescheitert waren, eine Entschuldigung geschrieben.',
    ],
    knows: [
      'Im Escape-Room hilft es, alles Gefundene auf einen Tisch zu legen und laut zu sagen, was man sieht. Die meisten Gruppen scheitern nicht am Rätsel, sondern am Schweigen.',
      'Ein gutes Rätsel erkennt man daran, dass die Lösung hinterher selbstverständlich wirkt. Wenn man danach eine Erklärung braucht, liegt es am Rätsel und nicht an den Leuten davor.',
      'Ein Passwort wird vor allem durch Länge sicher. Vier, fünf zufällige Wörter hintereinander sind stärker als ein kurzes mit Sonderzeichen, und man kann sie sich als Bild merken.',
      'Wer eine Fantasy-Welt bauen will, fängt am besten mit dem Frühstück an. Was essen sie, wer hat es gekocht? Daraus kommen Felder, Handel und fast schon ein Krieg um Butter.',
    ],
    views: [
      'Vielleicht sind das zwei Rätsel, die sich nur einen Tisch teilen. Ich lege so etwas gern getrennt hin.',
      'Ich gehe in solchen Momenten einmal aus dem Raum. Beim Wiederkommen sieht man oft zuerst, was vorher hinter einem hing.',
      'Welches Teil hast du schon in der Hand, ohne es zu benutzen? → Das ist oft der Schlüssel. Und falls nicht, ist es wenigstens ein hübsches Teil.',
    ],
  },
} satisfies Record<string, Own>;
