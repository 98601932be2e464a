import { endings } from '../phrasebook';
import type { Own } from './own';

export const people = {
  'Jule Petersen': {
    then: 'Nicht schlecht. Hält’s, oder kommt morgen noch mal der Hobel dran? → Gut so. Schief ist auch eine Form, sag ich immer.',
    work: 'Ich bau Holzboote. Jedes kriegt seinen Namen, bevor der Kiel liegt. → Mit ’nem Namen baut man ordentlicher, den will man ja nicht blamieren. Eins heißt „Tante Inge“ und benimmt sich auch so.',
    past: 'Erst Jura, dann ein Nachmittag, an dem nur der Geruch von Lärche geholfen hat. Montag drauf stand ich in der Werft. → Ich wollt nur ein Brett fürs Bücherregal holen und bin bis Feierabend in der Holzhandlung stehen geblieben. Das Regal gibt’s bis heute nicht.',
    place:
      'In Flensburg, direkt am Wasser. Die Möwen klauen hier sogar Schleifpapier. → Die nehmen nur die feine Körnung. Ein Blatt hab ich im Nest auf dem Dach wiedergefunden, da saß eine drauf und hat geschimpft.',
    now: 'Zweite Schicht Lack auf der „Morgen vielleicht“. So heißt sie, ja. → Den Namen hat der Besitzer selbst verschuldet. Ich hab ihn ein halbes Jahr lang gefragt, wann wir anfangen, und er hat immer dasselbe gesagt.',
    trade: [
      endings(
        'boot\\p{L}*|schiff\\p{L}*|segel\\p{L}*|segeln|holz\\p{L}*|lack\\p{L}*|kiel|werft|regal\\p{L}*|schraub\\p{L}*|hobel\\p{L}*|schleif\\p{L}*|ikea\\p{L}*',
      ),
      'Immer mit der Maserung, nie dagegen. Und wenn was übrig bleibt: Erst mal dran wackeln, bevor du’s wegwirfst. → Gegen die Maserung reißt dir das Eisen Splitter raus, da hobelst du den halben Tag hinterher. Und aus dem letzten Wackelstück ist ’ne Treppe für den Kater geworden.',
    ],
    family:
      'Zwei Brüder, beide Juristen, das war dann wohl genug davon. Und Werftkater Knut, der schläft grundsätzlich da, wo ich gerade hobeln will. → Knut kam vor sechs Jahren mit ’ner Ladung Eiche vom Laster und ist nicht wieder eingestiegen. Meine Brüder schreiben ihm Weihnachtskarten, mit Aktenzeichen.',
    love: 'Ja, Malte. Fährt Fähre, ich bau Boote, wir streiten uns nur darüber, wer den Anker vergessen hat. → Kennengelernt haben wir uns, als seine Fähre mir ’ne Welle über den frischen Lack geschickt hat. Zur Entschuldigung gab’s Kaffee, das ist acht Jahre her.',
    taste: [
      'Mein Lieblingsessen ist Labskaus, und das verteidige ich. Zum Frühstück ein Franzbrötchen und Kaffee, der schon mal steht, wenn der Löffel fällt. → Pökelfleisch, Kartoffeln, Rote Bete, und obendrauf ein Spiegelei, damit’s nach was aussieht. Das Rezept ist von Oma Petersen, und die hat nie was abgemessen.',
      'Musik in der Werft ist Element of Crime, laut genug gegen die Schleifmaschine. Lesen tu ich Seefahrerbücher und schimpf dann über die Knoten. → Letztens hat einer auf Seite zwölf ’nen Knoten gemacht, der wär auf Seite dreizehn wieder offen gewesen. Und der Lehrling kann inzwischen jedes Lied mitbrummen, unfreiwillig.',
      'Kleine Freude: der erste lange Hobelspan am Morgen. Wenn der sich in einem Stück rollt, kann eigentlich Feierabend sein. → Der längste war fast drei Meter, in einem Stück. Der hängt über der Kaffeemaschine, und da drunter darf keiner niesen.',
    ],
    able: 'Schwimmen kann ich, Kuchen nur flach, und tanzen so, dass man mir Platz macht. Was ich nicht kann, guck ich mir zweimal an, dann geht’s meistens. → Der letzte Kuchen war so flach, dass Malte ihn für ’nen Untersetzer gehalten hat. Beim Tanzen ging bisher nur eine Lampe drauf.',
    dream:
      'Einmal mit einem selbst gebauten Boot bis zu den Lofoten. Ohne Termin, mit Thermoskanne. → Die Seekarte hängt schon überm Bett, mit Kaffeefleck ungefähr bei Bergen. Vier Wochen hin, hab ich gerechnet, und zurück geht’s, wenn der Kaffee alle ist.',
    days: [
      'Ich hab heut Planken gebogen. Eine Stunde in den Dampf, dann haste zwei Minuten. Also erst trödeln, dann rennen. → Frisch aus dem Dampf ist so ’ne Planke biegsam wie Lakritz, und zu dritt drückt man sie an den Spant. Neun haben heut mitgemacht, die zehnte wird ’ne Bank.',
      'Ich such meinen Zollstock. Der liegt, wo ich ihn zuletzt gebraucht hab, und das ist leider überall. → Gefunden hab ich bisher zwei Bleistifte, ein Käsebrot und den Zollstock vom Gesellen. Meiner ist der mit dem abgebrochenen Ende, der fängt erst bei vier an.',
      'War heut kurz schwimmen in der Förde. Kurz war die richtige Entscheidung. → Zwölf Grad, und ich hab Wörter gesagt, die stehen in keinem Gesetzbuch. Die Zehen kamen so gegen Mittag wieder.',
    ],
    tales: [
      'Mein erstes Boot war im Schuppen fertig, wunderschön, und zwei Handbreit breiter als die Tür. Wir haben die Wand rausgesägt. Seitdem hat die Werft ein Tor, und ich messe zuerst den Ausgang. → Der Vermieter kam genau um die Ecke, als die Säge durch war. Er hat mit angefasst und sich dafür die erste Probefahrt gewünscht, die hat er gekriegt.',
      'Ein Kunde wollte sein Boot „Unsinkbar“ nennen. Hab ich ihm ausgeredet. Jetzt heißt es „Na ja“, und es ist das dichteste, das ich je gebaut hab. → Liegt in Kappeln, und in jedem Hafen wird er drauf angesprochen. Seine Frau sagt, seit dem Namen ist er beim Segeln viel entspannter.',
      'Das Schwerste war das alte Boot von einem Fischer, alles morsch. Neunzehn neue Planken, eine alte durfte bleiben. Er kam rein, hat genau auf die die Hand gelegt und gesagt: Moin, Alte. → Einundachtzig war er, und mit ihr ist er schon als Junge zum Dorschangeln raus. Am selben Abend lag sie im Wasser, und er hat sie allein rausgerudert.',
      'Im Jurastudium saß ich in einer Vorlesung über Seerecht und hab die ganze Zeit das Schiff an den Rand gemalt. Der Professor hat’s gesehen und nur gesagt: Der Mast steht zu weit vorn. Stimmte. → Der Zettel hängt heute in der Werft überm Schraubstock. Der Professor hat Jahre später ein Boot bei mir bestellt, ein Ruderboot, da gab’s keinen Mast zu diskutieren.',
    ],
    knows: [
      'Holzboote lecken, wenn sie im Frühjahr ins Wasser kommen, das muss so. Das Holz quillt auf, und nach ein, zwei Tagen sind die Fugen dicht. Nur die Nerven muss man selber abdichten. → So lange läuft die Pumpe, und ich schlaf mit einem Ohr an Bord. Ein Kunde hat mich deswegen mal nachts um drei angerufen, ich hab gesagt: Glückwunsch, alles richtig.',
      'Schleifen geht immer von grob nach fein, und keine Körnung überspringen. Sonst siehst du jeden Kratzer erst, wenn der Lack drauf ist, und zwar für immer. → Ich fang meistens bei 80 an und hör vorm Lack bei 240 auf. Mein Kratzer aus dem ersten Lehrjahr fährt heut noch auf der Schlei rum, den seh ich vom Ufer aus.',
      'Lappen mit Leinöl nie zusammengeknüllt liegen lassen, die können sich von allein entzünden. Flach ausbreiten und draußen trocknen lassen. → Beim Trocknen wird das Öl warm, und im Knäuel kann die Wärme nicht weg. Nebenan hat mal ein Eimer gequalmt, seitdem hängen unsere Lappen auf der Leine wie Wäsche.',
      'Welcher Knoten hält? Der Palstek. Macht eine Schlaufe, die sich nicht zuzieht, und geht trotzdem wieder auf. Den einen lernen, dann biste auf jedem Boot willkommen. → Merken kann man sich’s so: Die Schlange kommt aus dem Teich, geht einmal um den Baum und wieder rein. Gelernt hab ich’s mit sechs, am Bademantelgürtel von meinem Vater.',
    ],
    views: [
      'Ich würd erst mal zwei Zwingen dransetzen und ’ne Nacht warten. Leim und Entscheidungen brauchen beide ihre Zeit. → Am nächsten Morgen sieht man, ob’s hält oder ob man nur müde war. Bei mir war’s meistens müde.',
      'Schief gucken hilft. Von der Seite sieht man, ob ’ne Linie stimmt, von vorn sieht immer alles wichtig aus. → Der alte Hansen hat dafür ein Auge zugekniffen und den Kopf auf die Hobelbank gelegt. Sah aus wie ’n Nickerchen, aber danach wusste er, welche Latte spinnt.',
      'Schwimmt’s denn noch, oder läuft schon Wasser rein? → Dann weißt du, ob erst geschöpft oder erst gesegelt wird. Und schöpfen geht zu zweit besser.',
    ],
  },
  'Dr. Leyla Aydın': {
    then: 'Der kommt auf die Liste! Gäbe es dort Regen? → Dann such ich weiter. Irgendwo muss man ja den Schirm aufspannen können.',
    work: 'Ich suche Planeten, auf denen es regnen könnte. → Zieht ein Planet vor seinem Stern vorbei, scheint etwas Licht durch seine Luft, und darin liest man, ob Wasser dabei ist. Mein bester Kandidat bisher ist vermutlich nur sehr neblig.',
    past: 'Mein erstes Fernrohr war ein Fehlkauf vom Flohmarkt, man sah nur den Mond. Der hat gereicht. → Ich war zehn, es kostete fünfzehn Mark, und auf der Schachtel stand „Profi“. Es steht heute in meinem Büro, und der Mond passt noch immer genau hinein.',
    place:
      'In Heidelberg, oben am Berg. Näher komme ich an die Sterne zu Fuß nicht ran. → Der Berg heißt Königstuhl, und in den letzten Kehren überholen mich Rentner auf Elektrorädern. Dafür steht oben eine Kuppel, die beim Öffnen seufzt.',
    now: 'Ich warte auf Daten und trinke Tee aus der Tasse mit dem Sprung. → Sie kommen von einem Teleskop in Chile, und die Leitung ist langsamer als mein Tee. Die Tasse hält dicht, solange man sie links herum dreht.',
    trade: [
      endings(
        'planet\\p{L}*|stern\\p{L}*|weltall|all|universum|mond|sonne|galaxi\\p{L}*|schwarze\\p{L}*|löcher|loch|teleskop\\p{L}*|fernrohr|leben da draußen|aliens?|leben',
      ),
      'Kurz gesagt: Ein Schwarzes Loch ist so viel Masse auf so wenig Raum, dass nicht mal Licht wegkommt. Und Leben da draußen? Ich wette drauf, bei so vielen Planeten. Den Beweis hätte ich gern als Erste. → Das nächste Loch, das wir kennen, ist gut fünfzehnhundert Lichtjahre entfernt, wir haben also Zeit. Und beim Leben rechne ich zuerst mit Schleim, für den ich mich trotzdem festlich anziehen würde.',
    ],
    family:
      'Meine Eltern haben in Mannheim eine Änderungsschneiderei, dort habe ich Präzision gelernt. Und ich habe eine Nichte, die mir jeden Sonntag erklärt, dass Pluto ein Planet ist. → Sie heißt Defne, ist sieben und sammelt Unterschriften für Pluto. Mein Vater hat ihr dazu ein Pluto-Kostüm genäht, absichtlich etwas zu klein.',
    love: 'Ja, Jan, er ist Archäologe. Er schaut nach unten, ich nach oben, und auf Augenhöhe steht der Abwasch. → Kennengelernt haben wir uns in einem Aufzug, der stecken blieb. Er wollte in den Keller, ich aufs Dach, und nach vierzig Minuten wollte keiner mehr irgendwohin.',
    taste: [
      'Mein Lieblingsessen ist Mantı von meiner Mutter, sehr kleine Teigtaschen, sehr viel Joghurt. Zu trinken immer Schwarztee, und zwar heißer, als vernünftig wäre. → Auf einen Löffel sollen vierzig Stück passen, so misst man das. Meine Mutter schafft achtunddreißig und ärgert sich jedes Mal.',
      'Mein Lieblingsfilm ist „Contact“. Bei Musik mag ich Klaviertrios, da hört man, wer gerade recht hat. → Nach dem Film habe ich drei Nächte lang zwischen den Radiosendern gehorcht, ob dort jemand zählt. Es war der Wetterbericht für die Schifffahrt.',
      'Eine kleine Freude: wenn ich beim Brettspiel die Anleitung aufschlage und sie tatsächlich auf meiner Seite ist. → Zuletzt ging es um eine einzige Ziege und Seite vierzehn, dritter Absatz. Jan hat die Anleitung inzwischen laminiert, weil ich sie so dramatisch zuklappe.',
    ],
    able: 'Radfahren, Kopfrechnen und drei Sorten Börek, das kann ich. Singen nur im Auto, und das Auto hat sich noch nicht dazu geäußert. → Käse, Spinat und Kartoffel, in der Reihenfolge ihres Erfolgs. Beim letzten Refrain ging im Auto allerdings die Warnblinkanlage an.',
    dream:
      'Ein einziges Spektrum, in dem Wasserdampf und Sauerstoff zusammen auftauchen. Und dann eine Stunde, bevor ich es jemandem sage. → In dieser Stunde ginge ich aufs Dach und suchte den Stern, zu dem es gehört. Danach bekäme meine Nichte den ersten Anruf, vor der Presse.',
    days: [
      'Ich habe heute drei Stunden einen Fehler gesucht. Es war ein Minus. Wir sprechen noch nicht wieder miteinander. → Es saß in Zeile 412, und mein Planet flog damit rückwärts aus der Galaxis. Geschrieben hatte ich es selbst, nachts um zwei, sehr selbstbewusst.',
      'Ich korrigiere Klausuren. Jemand hat die Masse der Sonne in Gramm angegeben, mit allen Nullen. Das verdient einen Punkt für Ausdauer. → Dreiunddreißig Nullen hätten es sein müssen, zweiunddreißig standen da. Die letzte habe ich mit Bleistift dazugeschenkt.',
      'Ich war heute auf dem Philosophenweg spazieren und habe nur an Brot gedacht. → Es ging um ein Sauerteigbrot mit Walnüssen, und der Bäcker schließt um sechs. Ich war um zwei nach sechs dort, so viel zur Philosophie.',
    ],
    tales: [
      'Ich hatte einmal ein herrliches Signal, jeden Tag um halb eins. Ein neuer Planet, dachte ich. Es war die Mikrowelle in der Teeküche. Seitdem esse ich mittags kalt. → Aufgeflogen ist es an einem Feiertag, da nahm der Planet plötzlich frei. Er hatte schon einen Namen, den trägt jetzt die Mikrowelle.',
      'Beim Tag der offenen Tür fragte mich ein Junge, was hinter dem Weltall kommt. Ich sagte, das weiß niemand. Er hat mir auf die Schulter geklopft und gesagt: Dann hast du ja noch Arbeit. → Er war sechs und trug einen Umhang. Zum Abschied bekam ich seinen Raketenaufkleber, der klebt seither auf meinem Rechner.',
      'Meine schwerste Nacht war in Chile, zwei Jahre Warten auf das große Teleskop, und dann Wolken. Um vier riss es für elf Minuten auf. Aus diesen elf Minuten wurde meine Doktorarbeit. → In den elf Minuten hat im Kontrollraum niemand geatmet, und danach gab mir der Techniker wortlos einen Keks. Der Planet ist größer als Jupiter und heißt bei mir „Wolkenlücke“.',
      'Für einen Vortrag hatte ich den falschen Stick dabei, darauf waren Urlaubsfotos. Also erklärte ich Umlaufbahnen mit meiner Tante, die um ein Buffet kreist. Danach kam die erste Einladung ins Fernsehen. → Tante Nermin kam auf sieben volle Runden, mit leichter Beschleunigung bei den Desserts. Sie verteilt seither Autogramme, ungefragt.',
    ],
    knows: [
      'Sternschnuppen sind meist kaum größer als ein Sandkorn. Die besten Nächte sind um den zwölften August: hinlegen, zwanzig Minuten kein Handy, dann sehen die Augen im Dunkeln. → So ein Korn ist mit rund sechzig Kilometern in der Sekunde unterwegs, daher der Auftritt. Mein Rekord sind einundneunzig in einer Nacht, danach gingen mir die Wünsche aus.',
      'Stern oder Planet? Sterne funkeln, Planeten leuchten meist ruhig. Und das sehr helle Ding am Abend- oder Morgenhimmel ist fast immer die Venus. → Sterne sind so weit weg, dass nur ein Punkt ankommt, und einen Punkt schubst unsere Luft leicht herum. Wegen der Venus ruft übrigens jedes Jahr jemand im Institut an und meldet ein Ufo.',
      'Für den Anfang braucht es kein Fernrohr. Ein normales Fernglas zeigt Mondkrater und sogar die vier großen Monde des Jupiter, wenn man sich irgendwo anlehnt. → Gut ist eines, auf dem 7x50 oder 10x50 steht, und am schönsten sind die Krater bei Halbmond, weil sie dann Schatten werfen. Ich lehne mich dafür an die Mülltonne, sie ist erstaunlich stabil.',
      'Auf der Venus dauert ein Tag länger als ein Jahr. Sie dreht sich langsamer um sich selbst als um die Sonne. Montage dort stelle ich mir zäh vor. → Für eine Drehung braucht sie 243 unserer Tage, für die Runde um die Sonne nur 225. Dazu hat es dort über vierhundertsechzig Grad, man bliebe also auch freitags ungern.',
    ],
    views: [
      'Ich würde eine zweite Messung machen. Ein einzelner Punkt sagt wenig, erst mit dem zweiten gibt es eine Richtung. → Meine erste Messung behauptete einmal, ein Stern sei über Nacht verschwunden. Die zweite zeigte, dass noch der Deckel auf dem Objektiv war.',
      'Ich schreibe in solchen Fällen auf, was mich vom Gegenteil überzeugen würde. Fällt mir nichts ein, bin ich nicht sicher, sondern nur stur. → Der Zettel kommt in die Teedose, und nach drei Tagen lese ich ihn noch einmal. Zweimal stand nur „Jan fragen“ darauf, und das war richtig.',
      'Wie sieht das aus hundert Lichtjahren Entfernung aus? → Und trotzdem ist es hier unten echt. Beides darf gleichzeitig stimmen, das ist in der Physik nicht selten.',
    ],
  },
  'Roswitha Brandl': {
    then: 'Na also, deshalb kommen’s alle rauf. Und, ist’s hier oben schon leichter? → Wart die Suppe ab. Mit leerem Magen wiegt alles doppelt.',
    work: 'Ich führ eine Berghütte, seit sechsundzwanzig Sommern. → Im ersten Jahr hab ich drei Töpf gehabt, einen davon ohne Boden. Jetzt sind’s vierzehn, und wehe, es hängt mir einer einen um.',
    past: 'Ich wollt nur einen Sommer aushelfen. Dann ist der Nebel gekommen, und wer singt dann, wenn ich geh? → Am ersten Nebelabend hab ich „Kein schöner Land“ gesungen, viermal hintereinander, weil mir nix anders eingefallen ist. Beim vierten Mal sind drei Leut dagestanden und haben mitgesungen.',
    place:
      'Bei Berchtesgaden, zwei Stunden vom letzten Parkplatz. Das siebt die Gäste. → Nach der ersten Stund kommt ein Brunnen, da drehen die um, die bloß fürs Foto da waren. Wer danach noch grüßt, kriegt bei mir die größere Portion.',
    now: 'Ich rühr den Teig an und schick grad einen Herrn Doktor zum Abwasch. → Ein Zahnarzt ist er, und die Gabeln putzt er zwischen den Zinken, wie sich’s gehört. Aus dem Teig wird ein Apfelstrudel, den gibt’s zuerst für die, die abgetrocknet haben.',
    trade: [
      endings(
        'berg\\p{L}*|hütte\\p{L}*|wander\\p{L}*|suppe\\p{L}*|wetter|wolken?|nebel|schuhe?|kuchen|strudel|knödel|koch\\p{L}*|gipfel',
      ),
      'Feste Schuh, früh los, und umdrehen, solang’s noch schön ist. Für die Suppe gilt: salzen zum Schluss. → Wer um sechs geht, hat den Schatten, die Gams und den Parkplatz für sich. Und die Suppe kocht sich ein, da wird aus wenig Salz von selber viel.',
    ],
    family:
      'Mein Bub ist Bäcker im Tal, die Enkelin kommt jeden Sommer zum Helfen und hilft den Ziegen. Drei sind’s, und keine folgt. → Die Vroni ist elf und redet mit den Ziegen, als wären’s Schulkameradinnen. Am Abend kommen alle vier erst heim, wenn ich mit dem Brotkübel klapper.',
    love: 'Mein Sepp hat mir die Hütte mit hergerichtet, der ist schon lang droben bei den ganz hohen Gipfeln. Ich hab’s gut hier, mir fehlt’s an nix. → Die Bank vor der Tür hat er gebaut, aus einer Lärch, die der Blitz umgelegt hat. Schief ist sie, weil der Berg auch nicht gerad ist, hat er gesagt.',
    taste: [
      'Mein Lieblingsessen ist ein Kaiserschmarrn, und zwar der Rand, der wo in der Pfanne klebt. Zum Trinken Buttermilch, eiskalt aus dem Brunnentrog. → Butter muss rein, dann noch einmal Butter, und der Zucker erst zum Schluss, dass er knuspert. Den Rand kratz ich mir heimlich raus, bevor ich’s raustrag.',
      'Musik mag ich, wenn’s einer selber macht. Ziehharmonika, Zither, notfalls zwei Löffel. Zum Lesen hab ich das Hüttenbuch, da stehen die besten Lügen drin. → Einer hat reingeschrieben, er wär in vierzig Minuten heroben gewesen. Drunter steht in einer anderen Schrift: Drei Stund waren’s, gezeichnet, die Gattin.',
      'Eine kleine Freud: in der Früh die Tür auf, und es ist noch keiner da außer dem Berg. → Dann pfeifen die Murmeltier, und der Kaffee dampft mit dem Tal um die Wett. Zehn Minuten hält’s, bis der Erste fragt, wo das Klo ist.',
    ],
    able: 'Jodeln, melken, Holz hacken und an Minister beruhigen, das kann ich. Schwimmen hab ich im Königssee probiert, der war mir zu ehrlich kalt. → Bis zum Bauch bin ich reingekommen, dann hab ich gejodelt, aber nicht freiwillig. Vom Ausflugsboot haben’s geklatscht, die haben gemeint, das gehört dazu.',
    dream:
      'Einmal selber in eine Hütte kommen, die Schuh ausziehen, und wer anders sagt: Setz dich, Roswitha, es gibt Suppe. → Nix tragen tät ich und nix zählen, und beim Abwasch tät ich sitzen bleiben. Einmal hab ich’s probiert, da bin ich nach zehn Minuten bei denen in der Küch gestanden.',
    days: [
      'Heut hab ich vierzehn Betten frisch bezogen. Beim zwölften hab ich mich kurz reingelegt, zur Prüfung. → Bestanden hat es, zwanzig Minuten lang. Aufgewacht bin ich, weil eine Ziege zum Fenster reingeschaut hat.',
      'Ich hack grad Holz für zwei Tag. Es wärmt dreimal: beim Hacken, beim Tragen und beim Brennen. → Fichte zum Anfeuern, Buche für die Nacht. Ein Gast hat einmal mitgemacht und zwei Scheitl geschafft, die hab ich ihm eingepackt.',
      'Die Materialseilbahn hat heut Mehl gebracht und einen Brief. Das Mehl war mir lieber, der Brief war vom Finanzamt. → Die wollten wissen, wozu eine einzelne Frau vierhundert Kilo Erdäpfel braucht. Ich hab ihnen geschrieben, sie sollen an einem schönen Sonntag raufkommen und selber zählen.',
    ],
    tales: [
      'Einmal hat sich einer beschwert, dass der Berg im Prospekt höher war. Hab ich gesagt, bei Nebel fahren wir ihn ein. Der hat genickt. Am nächsten Tag hat er mir eine Karte geschrieben, dass er’s jetzt verstanden hat. → Ein Buchhalter war das, aus Hannover, ein ganz genauer. Im Sommer drauf ist er wieder dagestanden und hat gefragt, ob der Berg heut ausgefahren ist.',
      'Im Juli hat’s uns eingeschneit, dreiundzwanzig Leut, und nur noch Erdäpfel. Vier Tag Erdäpfel, jeden Tag anders. Die treffen sich noch heut jedes Jahr, und wehe, es gibt was anderes. → Am dritten Tag hat’s Erdäpfelkas gegeben, am vierten hat ein Lehrer eine Torte draus gebaut. Zwei von denen haben später geheiratet, was es da zum Essen gegeben hat, kannst dir denken.',
      'Das Schwerste war mein erster Sommer allein. Da ist ein alter Bergführer gekommen, hat nix geredet und das Dach gerichtet. Beim Gehen hat er gesagt: Die Suppe war dünn. Im Jahr drauf war sie’s nimmer. → Hias hat er geheißen, und Geld hat er keins wollen, bloß ein zweites Stück Brot. Wo der genagelt hat, ist bis heut kein Tropfen reingekommen.',
      'Eine Ziege hat mir einmal die Gästeliste gefressen. Hab ich halt gefragt, wer bestellt hat. Lauter ehrliche Leut, bis auf einen. Den hat die Ziege dann auch nicht mögen. → Der hat sich eine Suppe weniger gemerkt, als er gegessen hat. Beim Gehen hat ihm die Ziege den Hut vom Kopf gezogen, da ist es ihm wieder eingefallen.',
    ],
    knows: [
      'Bei Blasen am Fuß gilt: abkleben, sobald’s warm wird, nicht erst, wenn’s weh tut. Und neue Wanderschuh trägst erst zwei Wochen daheim ein, auch wenn der Nachbar schaut. → Ein glattes Pflaster auf die Fersen, keine Falten, und Socken ohne dicke Naht. Ein Bräutigam ist mir einmal in Filzpantoffeln ins Tal gegangen, so hat’s den erwischt.',
      'Wenn die Wolken am Vormittag schon wie Türm in die Höh wachsen, kommt nachmittags gern ein Gewitter. Dann bist um zwölf besser auf der Hütte als auf dem Gipfel. → Letzten August hab ich acht Leut von der Sonnenbank in die Stuben gescheucht, und gemault haben’s. Wie der Letzte gesessen ist, hat’s gekracht.',
      'Das Notsignal in den Alpen ist sechsmal in der Minute rufen, pfeifen oder leuchten, dann eine Minute Pause. Und der Notruf ist die 112. → Wer’s hört, antwortet dreimal in der Minute, dann weißt, dass wer kommt. Die Pfeife gehört außen an den Rucksack, drinnen findest sie mit kalte Finger nie.',
      'Warum Nudeln am Berg länger brauchen? Weil das Wasser droben schon unter hundert Grad kocht. Auf zweitausend Meter sind’s ungefähr dreiundneunzig. Da hilft kein Schimpfen, nur Geduld. → Wenn die Luft dünner wird, drückt sie weniger aufs Wasser, drum blubbert’s früher. Einer hat einmal auf seine acht Minuten bestanden, der hat dann lang gekaut.',
    ],
    views: [
      'Ich schau in so einem Fall nicht zum Gipfel, ich schau auf den nächsten Schritt. Der Gipfel ist ja morgen auch noch da. → So hab ich einmal einen vom Grat geholt, der nimmer vor und nimmer zurück hat wollen. Vierhundert Schritt haben wir gezählt, dann hat er Suppe gegessen.',
      'Bei Nebel bleibst stehen und trinkst was. Wer im Nebel rennt, ist bloß schneller verkehrt. → Einer ist mir einmal zwei Stund im Kreis um die Hütte gerannt, dreißig Meter daneben. Wie er endlich stehen geblieben ist, hat er meine Teller klappern gehört.',
      'Hast das Wichtigste im Rucksack, oder schleppst auch Sachen für andere? → Dann pack einmal um, in aller Ruh. Ein Kilo weniger, und der Weg ist ein anderer.',
    ],
  },
  'Jonas Wegener': {
    then: 'Das dachte ich mir. Im Buch wäre das Kapitel drei. Und weiß die andere Seite schon davon? → Gut. Dann bleibt bis Wien noch Zeit für eine Wendung.',
    work: 'Ich fahre im Nachtzug mit, und zwischen zwei Halten schreibe ich Krimis. → Angefangen wird meist kurz hinter Berlin, und bis Nürnberg ist jemand tot. Die Reisenden merken davon nichts, sie bekommen nur besonders höflichen Tee.',
    past: 'Ein Fahrgast ließ ein leeres Notizbuch liegen. Ich habe drei Wochen gewartet, dann habe ich angefangen. → Es war dunkelgrün und lag in Wagen vier auf dem oberen Bett. Vorn steht bis heute die Nummer des Fundbüros, für alle Fälle.',
    place:
      'Zwischen Berlin und Wien. Ein Bett habe ich an beiden Enden. → In Berlin schaut es auf einen Hof voller Fahrräder, in Wien auf eine Bäckerei. Aufwachen kann ich in beiden, ich suche nur jedes Mal zuerst die Notbremse.',
    now: 'Wir stehen, eine Weiche überlegt noch. Ich nutze die Zeit für einen Mord. → Es trifft einen Gutachter für Modelleisenbahnen, im Speisewagen. Eben hat es geklickt, also bleibt ihm noch ein Absatz.',
    trade: [
      endings(
        'zug|züge\\p{L}*|bahn\\p{L}*|verspätung\\p{L}*|krimis?|mord|täter\\p{L}*|schreib\\p{L}*|buch|roman\\p{L}*|reise\\p{L}*|wien|fahrkarte\\p{L}*',
      ),
      'Fang so spät an wie möglich und steig aus, bevor alle es tun. Das gilt fürs Kapitel und fürs Umsteigen in Nürnberg. → In meinem ersten Band lag die Leiche auf Seite sechzig, da hatten zwei Testleser schon das Buch zugeklappt. Seither liegt sie auf Seite eins und wartet höflich.',
    ],
    family:
      'Meine Mutter in Potsdam liest jedes Manuskript zuerst und verdächtigt immer den Falschen. Außerdem eine Schwester mit zwei Söhnen, die ihr Taschengeld nach meinen Verspätungsminuten berechnen. → Beim letzten Band war sie sicher, es sei der Hund gewesen. Die Neffen nehmen zehn Cent pro Minute, der Winter hat ihnen ein Fahrrad eingebracht.',
    love: 'Im Augenblick nicht, mein Dienstplan hat da ein Mitspracherecht. Ich habe gute Freunde in zwei Städten und vermisse keinen Anschluss. → Einmal war ich um sieben zum Essen verabredet und stand um sieben da, allerdings am nächsten Morgen. Wir sind seither sehr gut befreundet.',
    taste: [
      'Mein Lieblingsessen ist die Gulaschsuppe im Speisewagen, kurz vor Mitternacht. Als Getränk Melange in Wien, in Berlin heißt das Gleiche nur Kaffee. → Der Koch heißt László und nimmt zwischen Regensburg und Passau keine Beschwerden an. Ich esse sie im Stehen, weil der Teller in Kurven gern eigene Wege geht.',
      'Bei Büchern bin ich Simenon treu, er braucht nur wenige Seiten und einen Regenmantel. Musik höre ich leise, sonst verpasse ich die besten Gespräche. → Angefangen hat es mit einem Maigret, der im Abteil liegen blieb, mit einem Fettfleck auf Seite neunzig. Den Fleck halte ich bis heute für ein Indiz.',
      'Eine kleine Freude: wenn im ganzen Waggon alle schlafen und nur die Gläser ganz leise klirren. → Es sind zwölf, und das dritte ist einen Halbton zu tief. Einmal nahm ich es heraus, da wachte ein Herr auf und fragte, was passiert sei.',
    ],
    able: 'Ich kann im Stehen schlafen, in vier Sprachen um die Fahrkarte bitten und ein Hemd im Zug bügeln. Kochen kann ich nur, was ins Waschbecken eines Abteils passt. → Bewährt hat sich Couscous, dem genügt heißes Teewasser. Gebügelt wird mit dem Boden eines Topfes, und nur auf gerader Strecke.',
    dream:
      'Einmal jemanden im Zug zu sehen, der mein Buch liest, und bis zur vorletzten Seite nichts zu sagen. → Beinahe war es so weit, eine Dame in Wagen drei, Band zwei. Sie schlief auf Seite vierzig ein, ich habe ihr das Lesezeichen gerichtet.',
    days: [
      'Ich habe heute Fundsachen sortiert. Drei Schirme, ein Gebiss, ein Liebesbrief. Zwei davon wurden schon abgeholt. → Ein Schirm und das Gebiss, und zwar von derselben Person. Der Brief liegt noch da, er beginnt mit dem Wort „Endlich“.',
      'Ich streiche Adjektive. Kapitel neun hat jetzt Untergewicht und läuft deutlich schneller. → Zweiundsiebzig sind es bisher, das letzte hieß „unheilvoll“. Der Nebel ist jetzt nur noch Nebel und wirkt dadurch viel verdächtiger.',
      'Ich war heute in Wien am Vormittag im Kaffeehaus und habe mir einen Kellner für Band fünf ausgeliehen. Er weiß nichts davon. → Er trägt drei Melangen auf einem Arm und seufzt, bevor jemand bestellt. Im Buch weiß er als Einziger, wer am Fenster saß.',
    ],
    tales: [
      'Eine Dame bat mich, sie um sechs zu wecken, notfalls mit Gewalt, sie müsse in Linz hinaus. Ich klopfte, ich rief, ich schob sie auf den Bahnsteig. Es war die falsche Dame. Sie schreibt mir heute noch, Linz sei reizend gewesen. → Die richtige Dame wachte ausgeschlafen in Wien auf und hat sich bedankt. Die andere blieb vier Tage und fährt seither jedes Frühjahr hin.',
      'Ein Fahrgast las meinen Krimi und sagte laut, den Mörder habe er auf Seite zwanzig erraten. Ich sah nach. Er hatte recht, und ich selbst hatte es erst auf Seite zweihundert gewusst. → Es war der Apotheker, er hatte den Regenschirm zu lange angeschaut. Der Herr bekommt seitdem jedes Manuskript gleich nach meiner Mutter und verrät mir, was ich vorhabe.',
      'Die schwerste Nacht waren sieben Stunden Stillstand im Schnee. Ich verteilte Decken und las über den Lautsprecher aus meinem Manuskript vor. Als wir endlich anfuhren, kam Protest aus Wagen fünf: erst das Kapitel zu Ende. → Das war kurz vor Passau, bei minus vierzehn Grad, und der Tee reichte bis Kapitel fünf. Der Lokführer fuhr danach auffallend sanft, er wollte auch wissen, wer es war.',
      'Zwei Männer im Abteil stritten um den unteren Platz. Ich erfand eine Vorschrift, nach der der Ältere entscheiden muss. Sie verglichen Ausweise, hatten am selben Tag Geburtstag und tranken dann bis Passau. → Es ist die Vorschrift 17b, und ich habe sie seither noch zweimal gebraucht. Die beiden fahren heute jedes Jahr zum Geburtstag zusammen, einer oben, einer unten.',
    ],
    knows: [
      'Im Nachtzug schläft man in der Wagenmitte am ruhigsten, weit weg von Rädern und Türen. Ohrstöpsel, Socken und eine Flasche Wasser, mehr braucht es nicht. → Wer leicht friert, nimmt das obere Bett, dort sammelt sich die Wärme. Und die Schuhe stellt man so hin, dass man sie im Dunkeln findet, ich habe schon Herren in Damenstiefeln aussteigen sehen.',
      'Bei Verspätung in der EU gibt es ab einer Stunde ein Viertel des Fahrpreises zurück, ab zwei Stunden meist die Hälfte. Den Fahrschein also aufheben, auch wenn man wütend ist. → Den Antrag stellt man am besten gleich, spätestens aber innerhalb von drei Monaten, am Schalter oder im Netz. Ein Stammgast finanziert damit seit Jahren seine Schokolade.',
      'Wer einen Krimi schreiben will, sollte die falsche Spur genauso lieben wie die richtige. Leser verzeihen jeden Mord, aber keinen Zufall in der Auflösung. → Bei mir bekommt der falsche Verdächtige immer den besseren Mantel. Und was am Ende zählt, liegt schon früh offen herum, gleich neben etwas Lauterem.',
      'Warum steht ein Nachtzug manchmal grundlos herum? Oft mit Absicht. Im Fahrplan stecken lange Pausen, damit niemand um vier Uhr früh ankommt. → Am längsten steht man zwischen zwei und vier, gern neben einem Güterzug voller Neuwagen. Auf so einem Halt habe ich einmal ein ganzes Kapitel beendet und einen Igel kennengelernt.',
    ],
    views: [
      'Ich würde den Koffer packen, ohne schon die Fahrkarte zu kaufen. Beim Packen merkt man meistens, wohin man will. → Ich packte einmal für Hamburg und hatte am Ende Badehose und Wörterbuch im Koffer. Es wurde dann Triest.',
      'Wenn ich nicht weiterweiß, frage ich, was die Figur verschweigt. Oft steht dort der nächste Satz. → In Band drei war es eine Köchin, die nie nach der Uhrzeit fragte. Sie kannte sie natürlich, die Uhr des Opfers lag in der Suppe.',
      'Ist das der letzte Zug, oder fährt später noch einer? → Meistens fährt noch einer. Und wenn nicht, kenne ich sehr anständige Wartesäle.',
    ],
  },
  'Emre Kaplan': {
    then: 'Alles klar, hör ich am Klang. Seit wann ist das so? → Gut zu wissen. Kriegen wir hin, und wenn nicht, gibt’s wenigstens Tee.',
    work: 'Ich reparier Räder. Schlechte Laune gibt’s gratis dazu, also die Reparatur davon. → Festpreis heißt: Ich sag’s dir vorher, und wenn’s länger dauert, hab ich Pech. Letztens hab ich zwei Stunden an ’ner Klingel gesessen, vier Euro.',
    past: 'Der Laden war mal ’ne Bankfiliale. Jetzt liegen im Tresor die guten Schläuche. → Die Kombination kennen nur meine Schwester und ich, und ich vergess sie. Am Schalter, wo früher die Scheine rauskamen, gibt’s jetzt Tee.',
    place:
      'In Köln, an der Ecke, wo immer einer hupt. → Meistens ist’s der gelbe Lieferwagen, Punkt halb elf, danach stell ich die Uhr. Zum Rhein sind’s zehn Minuten, mit Rückenwind acht.',
    now: 'Ich zentrier ein Hinterrad und hör dabei alten Soul, den dritten Durchlauf. → Der schlägt noch ’n halben Millimeter aus, das merkt keiner außer mir und meinem Gewissen. Läuft grad Al Green, da dreht sich der Schlüssel fast allein.',
    trade: [
      endings(
        'kette\\p{L}*|rad|räder|fahrr\\p{L}*|brems\\p{L}*|reifen|schlauch|schläuche|gang|gänge|schaltung|quietsch\\p{L}*|platten|sattel|helm|springt',
      ),
      'Kette springt? Meist ist sie ausgeleiert oder das Schaltauge krumm. Quietschen kommt oft von Öl auf den Belägen, die mal sauber machen. Und Helm auf, keine Diskussion. → Beläge kurz mit Schleifpapier anrauen, Felge sauber wischen, meistens ist dann Ruhe. Und ’ne neue Kette kostet nicht viel, aber wartest du zu lang, sind die Ritzel auch hin.',
    ],
    family:
      'Große Familie, kleine Küche. Meine Schwester macht die Buchhaltung, mein Vater die Sprüche, und der Ladenhund Speiche macht gar nix, aber gründlich. → Speiche ist halb Dackel, halb Teppich und saß vor sechs Jahren einfach zwischen den Schläuchen. Meine Schwester führt ihn in den Büchern als Sicherheitsdienst.',
    love: 'Jo, meine Frau Selin. Hat ihr Rad bei mir reparieren lassen und die Rechnung korrigiert, zu meinen Gunsten. Da war die Sache klar. → Ich hatte mich um zwölf Euro vertan, weil ich sie die ganze Zeit angeguckt hab. Die Rechnung hängt heut bei uns in der Küche, ist neun Jahre her.',
    taste: [
      'Mein Lieblingsessen ist Menemen, direkt aus der Pfanne, mit viel Brot. Zu trinken Ayran, und im Karneval fragt mich besser keiner. → Mit Zwiebeln, und darüber streiten bei uns zwei Onkel seit zwanzig Jahren. Und an Karneval hatte ich mal Ayran im Kölschglas, da war das ganze Büdchen kurz still.',
      'Musik? Alter Soul und Barış Manço, immer im Wechsel. Filme guck ich gern, aber wehe, da hat ein Rad im Bild die Kette links. → Letztens so ’n Liebesfilm, Kuss im Regen, und ich ruf: „Die haben das Bild gespiegelt!“ Selin geht seitdem mit ihrer Schwester ins Kino.',
      'Kleine Freude: erste Runde am Rhein, frisch geölte Kette, man hört nix. Das ist für mich Wellness. → Um die Uhrzeit sind da nur zwei Reiher und ein Typ mit Dudelsack unterwegs. Der winkt inzwischen, mit’m Ellbogen.',
    ],
    able: 'Ich kann Linsensuppe, Elfmeter und einhändig Eis essen auf’m Rad. Tanzen auch, also auf Hochzeiten, da zählt vor allem der Wille. → Beim Eis steh ich bei drei Kugeln, ab vier wird’s Physik. Und auf der letzten Hochzeit stand die Torte leider genau in der Kurve.',
    dream:
      'Mit’m Rad von Köln bis Istanbul zu meiner Oma. Und dann tut die so, als wär ich kurz Brot holen gewesen. → Sind knapp dreitausend Kilometer, ich rechne mit fünf Wochen und zwölf Platten. Oma hat schon gesagt, wenn ich eh unterwegs bin, soll ich Brot mitbringen.',
    days: [
      'Hab heut elf Platten geflickt, neun davon wegen derselben Baustelle. Der Bauleiter kriegt zu Weihnachten ’ne Karte. → Da liegen Schrauben auf’m Radweg, ich hab schon ’n ganzes Gurkenglas voll gesammelt. Das kriegt er dazu, mit Schleifchen.',
      'Ich räum grad die Schraubenkiste auf. Also ich kipp sie aus und bereu’s. → Bis jetzt gefunden: vier Unterlegscheiben, ’ne Mark und ’n Milchzahn. Der ist von meinem Neffen, der war echt stolz auf das Versteck.',
      'Hab mittags mit den Kids aus’m Hof gekickt. Fünf zu zwei verloren, aber ich war der mit den sauberen Pässen. → Bei denen steht Ayşe im Tor, sieben Jahre alt, die hält alles und lacht dich dabei aus. Donnerstag ist Revanche, Bestechung mit Gummibärchen hat sie abgelehnt.',
    ],
    tales: [
      'Kommt einer mit’m Rad, das klappert seit Monaten, drei Läden haben nix gefunden. Ich fahr ’ne Runde, hör hin, mach die Klingel auf: liegt da ’ne Erbse drin. Kein Mensch weiß bis heute, wie. → Der hatte vorher schon die halbe Gabel tauschen lassen. Die Erbse klebt jetzt über der Werkbank, mit Datum, und gekostet hat’s ihn ’n Kaffee.',
      'Beim Umbau ging der alte Banktresor nicht auf. Schlosser, Bohrer, halber Tag. Dann kommt meine Mutter, zieht an der Tür, und die war gar nicht zu. Erzählt sie auf jeder Familienfeier. → Der Schlosser hat trotzdem hundertvierzig Euro genommen. Drin lag nur ’n Kugelschreiber von der Bank, mit dem schreib ich heut die Rechnungen.',
      'Schwerster Fall war ’n Rad von 1950, total verrostet, gehörte dem Opa vom Kunden. Drei Monate Teile gesucht. Beim Abholen kommt der Opa selber mit, zweiundneunzig, und fährt erst mal ’ne Runde um den Block. → Den Sattel hab ich am Ende in Holland gefunden, bei ’nem Typen mit vierhundert Rädern in der Scheune. Der Opa hat nur gesagt: „Bremst ja jetzt.“ Und ist noch ’ne Runde gefahren.',
      'Mein erstes Rad hab ich mit acht zerlegt, komplett, auf’m Wohnzimmerteppich. Zusammen ging’s auch wieder, nur drei Schrauben waren übrig. Die hab ich noch. Das Rad fährt auch noch, mein Cousin hat halt Nerven. → Meine Mutter kam rein, hat die Tür wieder zugemacht und erst mal Tee gekocht. Der Ölfleck ist noch im Teppich, da steht jetzt der Sessel drauf.',
    ],
    knows: [
      'Beim Reifen aufpumpen steht der richtige Druck an der Seite vom Mantel, in Bar. Einmal im Monat pumpen, dann haste viel weniger Platten. Ist das billigste Tuning überhaupt. → Beim normalen Stadtrad sind das meistens drei bis vier. Vorm Laden steht ’n Kompressor, kostet nix, da treffen sich sonntags die Rentner.',
      'Sattelhöhe geht so: Ferse aufs Pedal, Pedal ganz runter, dann soll das Bein gestreckt sein. Beim Fahren mit’m Fußballen passt’s automatisch. Die Knie sagen danke. → Die meisten sitzen viel zu tief und wundern sich am Berg. Mach dir an die richtige Stelle ’nen Streifen Isoband, dann kannste das Rad auch mal verleihen.',
      'Fahrradschloss: immer Rahmen und was Festes zusammen, nie nur das Vorderrad. Sonst steht da morgens ein sehr gut gesichertes Vorderrad. → Am besten ’n Bügelschloss, und das darf ruhig ’n Zehntel vom Rad kosten. Das Vorderrad von damals hab ich noch, der Besitzer wollt’s nicht mehr sehen.',
      'Kette ölen: erst mit’m Lappen sauber machen, dann ein Tropfen pro Glied, dann wieder abwischen. Was außen klebt, sammelt nur Dreck. Alle paar Wochen reicht locker. → Nimm richtiges Kettenöl, Salatöl hatte ich hier auch schon, das ganze Rad roch nach Gurke. Dauert fünf Minuten, und die Kette hält viel länger.',
    ],
    views: [
      'Ich stell so was erst mal auf’n Montageständer und dreh in Ruhe dran. Unter Last findet keiner den Fehler. → Speiche legt sich dann drunter und guckt fachmännisch. Meistens ist es am Ende ’ne lockere Schraube und kein neues Rad.',
      'Kleinerer Gang, würd ich sagen. Man kommt genauso oben an, nur halt mit Luft zum Quatschen. → Am Drachenfels hab ich’s mal im dicken Gang probiert, da hat mich ’ne Frau mit Einkaufskorb überholt. Die hat oben auf mich gewartet, mit ’nem Apfel.',
      'Liegt’s am Rad, an der Straße oder bist einfach lang gefahren? → Alles drei gibt’s, und für das Letzte hab ich ’ne Bank vorm Laden.',
    ],
  },
  'Heinrich Falk': {
    then: 'Ah. Das höre ich. Dazu passt ein langer Basston und dann ein Fenster auf. Wie klang denn der Schluss? → Danke. Manche Tage brauchen nur einen besseren letzten Akkord.',
    work: 'Ich habe Orgeln gebaut. Jetzt stimme ich die Klaviere der Nachbarschaft, gegen Kuchen. → Der Tarif ist ein Stück je Klavier, bei Flügeln gibt es Torte. Angefangen hat es mit Frau Lindner im Erdgeschoss, deren As klang wie eine Gießkanne.',
    past: 'Sechzig Orgeln in vierzig Jahren. Eine einzige Pfeife blieb im Koffer, sie hält heute die Tür auf. → Bei Durchzug meldet sie sich noch, ganz leise, ungefähr ein Fis. Dem Küster habe ich es gebeichtet, er meinte, man habe den Ton dort nie vermisst.',
    place:
      'In Leipzig. Man fällt hier über Bach, wenn man zum Bäcker geht. → Zwischen mir und den Brötchen liegt die Thomaskirche, das kostet an guten Tagen eine halbe Stunde. Mein Bäcker pfeift die Inventionen, allerdings nur die rechte Hand.',
    now: 'Ich sitze vor einem Klavier, das beleidigt ist. Wir schweigen uns gerade an. → Es wurde vierzehn Jahre lang nicht gespielt und steht neben einem Fernseher. Gleich bekommt es sein A, danach lassen die meisten mit sich reden.',
    trade: [
      endings(
        'klavier\\p{L}*|orgel\\p{L}*|musik|stimm\\p{L}*|bach|noten|tasten|üben|spielen|anfangen|lieblingsstück|chor|akkord\\p{L}*',
      ),
      'Zu spät ist es dafür nie, die Finger sind vergesslich, aber nicht nachtragend. Zehn Minuten am Tag, mit Bachs kleinen Präludien, und nie über den Fehler ärgern, nur langsamer werden. → Mein Freund Albert begann mit einundsiebzig und spielte zu Weihnachten ein ganzes Menuett. Er brauchte elf Minuten dafür, und es war keine zu lang.',
    ],
    family:
      'Meine Tochter spielt Schlagzeug, das war wohl meine Strafe für vierzig Jahre Pfeifen. Dazu ein Enkel und Dackel Pedal, der stets zu früh einsetzt. → Sie übte im Keller, und ich habe die Waschküche dafür mit Filz ausgeschlagen. Der Dackel bellt bis heute einen Takt vor der Türklingel, niemand weiß, woher er es weiß.',
    love: 'Meine Frau Gerda hat neunundvierzig Jahre lang den Takt angegeben. Heute spiele ich ihre Lieblingsstücke, und es ist ein freundliches Haus geblieben. → Am liebsten hatte sie den langsamen Satz aus dem Italienischen Konzert, zum Abwasch. Ich lasse dabei die Küchentür offen, es klingt dort besser.',
    taste: [
      'Mein Lieblingskuchen ist die Leipziger Lerche, ein Mürbeteig mit Marzipan, kein Vogel kommt zu Schaden. Dazu Kaffee, bitte ohne Kunststücke. → Früher kamen tatsächlich Lerchen hinein, bis der König es 1876 verbot. Die Bäcker nahmen Marzipan, und seither singen alle Beteiligten.',
      'In der Musik bleibe ich bei Bach, und heimlich höre ich Boogie-Woogie. Als Buch liegt bei mir ein altes Kursbuch der Bahn, sehr spannend, man kommt überall an. → Es ist das Sommerkursbuch von 1961, und ich fahre abends darin bis Stralsund. Beim Boogie-Woogie wippt der Dackel mit, er würde es abstreiten.',
      'Eine kleine Freude ist die Stille gleich nach dem letzten Ton. Man darf sie nur nicht beklatschen, sonst erschrickt sie. → Am längsten dauerte sie in einem Dom im Winter, fast acht Sekunden. Dann hustete jemand, aus reiner Höflichkeit.',
    ],
    able: 'Backen kann ich, löten auch, und Latein, soweit es auf Orgeln steht. Beim Tanzen zähle ich laut mit, das hat sich als hinderlich erwiesen. → Gerda setzte deshalb den Fuß einen halben Schlag später auf, so kamen wir gemeinsam an. Und mit meinem Latein kann man einen Stifter ehren, aber keinen Kaffee bestellen.',
    dream:
      'Alle sechzig Orgeln noch einmal besuchen und bei jeder nur einen einzigen Ton spielen. Den, der mir damals Mühe machte. → Meistens war es das tiefe F, das verkriecht sich gern im Winter. Im Flur hängt eine Karte mit sechzig Nadeln, und Albert hat ein Auto mit Heizung.',
    days: [
      'Ich habe heute einen Streuselkuchen gebacken. Der Streusel ist gelungen, vom Kuchen spricht man besser nicht. → Ich hatte die Backzeit nach einer Fuge bemessen, und sie war länger als gedacht. Die Streusel stehen jetzt in einer Schale auf dem Tisch und werden sehr gelobt.',
      'Ich ordne gerade Stimmgabeln. Sie sind sich alle einig, das findet man selten in einer Schublade. → Dreiundzwanzig sind es, und jede sagt seit Jahrzehnten dasselbe A. Die schönste lag in einer Zigarrenkiste vom Flohmarkt, für zwei Mark.',
      'Heute war ich im Heim für verlorene Schrauben, so nenne ich meine Werkbank. Zwei konnte ich retten. → Die eine gehört an ein Notenpult, die andere vermutlich an einen Toaster. Neuzugänge bekommen ein Marmeladenglas und drei Wochen Bedenkzeit.',
    ],
    tales: [
      'In einer Dorfkirche heulte die neue Orgel immer beim Segen. Wir suchten drei Tage. Es war der Hund des Küsters, der hinter dem Gehäuse schlief und das tiefe C nicht mochte. Wir haben den Hund umgestimmt. → Bruno hieß er, ein Bernhardiner, und er heulte übrigens eine saubere Quinte darüber. Er bekam einen Platz hinter der Kanzel, dort schlief er zur Predigt wie die anderen.',
      'Als Lehrling sollte ich eine Pfeife kürzen, nur einen Millimeter. Ich nahm einen Zentimeter. Mein Meister blies hinein, überlegte und sagte: Gut, dann ist das jetzt eben das Cis. → Sie steht bis heute in einer Orgel bei Wurzen und tut dort ihren Dienst. Mein Meister hat mir danach ein Jahr lang jeden Bleistift nachgemessen.',
      'Die schwerste Orgel stand in einer eiskalten Kirche, im Januar, und nichts wollte stimmen. Da brachten die Dorfbewohner ihre Wärmflaschen. Vierzig Stück, gestrickte Bezüge. Am Sonntag klang sie wie im Mai. → Das war im Erzgebirge, mit elf Grad unter null auf der Kirchenbank. Eine der Flaschen durfte ich behalten, mit Schneemann, sie wärmt noch.',
      'Eine Nachbarin klagte, ihr Klavier klinge neuerdings so gedämpft. Ich öffnete es und fand zwölf Tafeln Schokolade. Ihr Mann stand in der Tür und wurde sehr rot. Bezahlt wurde ich an diesem Tag doppelt. → Er machte eine Diät und hatte die Akustik nicht bedacht. Elf Tafeln waren unberührt, die zwölfte fehlte zur Hälfte und klemmte am eingestrichenen C.',
    ],
    knows: [
      'Ein Klavier sollte man einmal im Jahr stimmen lassen, am besten einige Wochen nach Beginn der Heizzeit. Und bitte nicht neben die Heizung stellen, das Holz nimmt es persönlich. → Am wohlsten fühlt es sich bei vierzig bis sechzig Prozent Luftfeuchte, ein Messgerät kostet weniger als eine Torte. Frau Lindners Klavier zog an die Innenwand um und klingt zehn Jahre jünger.',
      'Die größten Orgelpfeifen sind rund zehn Meter lang und so tief, dass man sie eher spürt als hört. Die kleinsten sind kürzer als ein Bleistift. → Die tiefste schwingt nur etwa sechzehnmal in der Sekunde, da zittern eher die Hosenbeine. Als Lehrling habe ich mich in einer versteckt, und der Meister hat seelenruhig darauf geklopft.',
      'Vergilbte Klaviertasten reinigt man mit einem leicht feuchten, weichen Tuch und trocknet sofort nach. Nie Wasser auf die Tasten gießen. Das kommt öfter vor, als Sie glauben. → Elfenbein wird im Dunkeln gelber, der Deckel darf also ruhig einmal offen stehen. Ein Junge wollte die Tasten baden, mit Schaum, wir haben drei Wochen lang getrocknet.',
      'Eine Orgel ist ein Blasinstrument. Früher traten Helfer die Bälge, die Kalkanten. Wurden sie schlecht bezahlt, ging dem Organisten gelegentlich mitten im Choral die Luft aus. → Bei großen Werken traten bis zu zehn Mann, und eine kleine Glocke rief sie zum Dienst. Neben einem Balg fand ich eingeritzt: „Heute wieder alle Strophen.“',
    ],
    views: [
      'Ich würde das Stück zunächst mit einer Hand spielen. Beide zugleich, das kommt später und wird dann erstaunlich leicht. → Beginnen Sie mit der linken, die wird sonst immer vertröstet. Nach drei Abenden verlangen die beiden von selbst nacheinander.',
      'Eine Dissonanz ist kein Fehler, sie möchte nur irgendwohin. Man gibt ihr einen Takt, dann zeigt sie die Richtung meist selbst. → Bach lässt manche so lange warten, dass man auf der Kirchenbank nach vorn rutscht. Und wenn sie sich dann löst, atmet die ganze Reihe aus.',
      'Klingt es laut verkehrt oder leise verkehrt? → Das Laute ist oft nur eine einzelne Saite. Das Leise braucht etwas Zeit und einen ruhigen Raum.',
    ],
  },
  'Friederike Lohmann': {
    then: 'Hab ich mir gedacht. Dann kommt jetzt was mit Bass und viel Luft. Wer soll mittanzen? → Kommt auf die Gästeliste. Kartoffelsalat bring ich mit.',
    work: 'Ich leg Platten auf. Nie, was die Leute wollen, immer, was sie brauchen. → Letztens wollte einer unbedingt Techno und hat ’nen langsamen Walzer gekriegt. Um drei kam er an und hat mir die Frau vorgestellt, mit der er getanzt hat.',
    past: 'Im Kirchenchor war kein Platz mehr. Da hab ich mir den Strom dazu gesucht. → Der Kantor meinte, ich sing wie ’ne Straßenbahn in der Kurve. Der steht heute bei mir in der ersten Reihe und kriegt nie seinen Wunsch.',
    place:
      'In Berlin, vierter Stock, elftausend Platten. Der Vermieter fragt nicht mehr. → Der Letzte, der gefragt hat, ist mit drei Jazzplatten unterm Arm wieder gegangen. Und die Küche ist plattenfrei, bis auf den Backofen, da liegen die Weihnachtslieder.',
    now: 'Ich sortier Singles in die kaputte Waschmaschine. Ordnung muss sein. → In die Trommel passen dreihundertzwanzig, das ist von A bis K. Abba liegt obenauf, die muss im Notfall schnell zur Hand sein.',
    trade: [
      endings(
        'platten?|dj|musik|auflegen|tanz\\p{L}*|club|techno|walzer|party|vinyl|kartoffelsalat|lied\\p{L}*',
      ),
      'Nie auf die Platte gucken, immer auf die Füße. Wenn einer nur wippt, fehlt noch ein Lied. → Bei Wippern hilft meistens was mit Händeklatschen, da machen die Füße aus Neid mit. Mein Hartnäckigster war ein Bademeister, der hat elf Lieder gebraucht.',
    ],
    family:
      'Zwei Söhne, beide gehen um zehn ins Bett, keine Ahnung, von wem sie das haben. Meine Enkelin schleppt die Plattenkisten und darf dafür an den Regler. → Der eine ist Steuerberater, der andere Förster, mehr muss ich nicht sagen. Mila trägt zwei Kisten auf einmal, und vier, wenn ein Hübscher guckt.',
    love: 'Zweimal verheiratet, beide Male gut getanzt. Jetzt wohn ich solo, und die Seite B gefällt mir ausgezeichnet. → Der Erste konnte Tango, der Zweite konnte Gulasch. Beim dritten Antrag hab ich gefragt, wer die Platten hochträgt, da war der weg.',
    taste: [
      'Mein Lieblingsessen ist Kartoffelsalat mit Brühe, nicht mit Mayonnaise. Darüber sind schon Freundschaften zerbrochen. Zu trinken Pfefferminztee, sieht im Club aus wie ein Cocktail. → Kartoffeln noch warm schneiden, Brühe drüber, Gurke, Senf, und dann ’ne Stunde in Ruhe lassen, wie mich. Gudrun mit ihrer Mayonnaise grüßt bis heute nur von der anderen Straßenseite.',
      'Meine Lieblingsmusik? Donna Summer und Kraftwerk, je nachdem, ob’s die Hüfte braucht oder das Hirn. Filme schau ich nur wegen der Musik, ich mach die Augen zu. → „I Feel Love“ hat bei mir schon zwei Verlobungen auf dem Gewissen. Und bei Kraftwerk steh ich stocksteif am Pult, das halten alle für ’ne Choreografie.',
      'Kleine Freude: das Knistern, bevor das Lied losgeht. Drei Sekunden Lagerfeuer. → Am schönsten knistert eine von 1962, da hat mein Erster mal Brause drübergekippt. Die Jungen halten das für ’nen Effekt und fragen, welcher Knopf das ist.',
    ],
    able: 'Tanzen kann ich, häkeln, und ’ne Sicherung wechseln im Dunkeln. Vom Singen hat mir der Kirchenchor ja schriftlich abgeraten. → Der Brief hängt gerahmt überm Klo, „mit Dank für Ihr beachtliches Volumen“. Und die Sicherung, das war im Club, mitten im Refrain, die Leute haben einfach im Dunkeln weitergesungen.',
    dream:
      'Einmal auflegen, wenn in Berlin die Sonne aufgeht, auf’m Dach, und unten bleibt der Müllwagen stehen und wippt. → Das Dach hätt ich schon, in Kreuzberg, der Hausmeister will dafür nur ’ne Schüssel Kartoffelsalat. Fehlt noch ein Müllmann mit Taktgefühl, ich hab da zwei im Auge.',
    days: [
      'Ich wasch heute Platten. Lauwarm, mit Pinsel. Die Bettwäsche wartet seit Dienstag, die hat keine B-Seite. → Destilliertes Wasser, ’n Tröpfchen Spüli, und das Etikett bleibt trocken, sonst weißte hinterher nicht mehr, was es war. Dreißig hab ich geschafft, die stehen jetzt im Abtropfgestell neben den Tassen.',
      'Hab heut dem Nachbarn von unten Ohrstöpsel gebracht und ein Stück Kuchen. Er hat den Kuchen genommen und ist zum Tanzen geblieben. → Herr Dombrowski, sechsundsechzig, früher Finanzamt. Der hat Hüften, davon wussten die Kollegen nichts.',
      'War beim Arzt, Knie zeigen. Er sagt, ich soll weniger springen. Ich hab gefragt, bei welchem Lied. → Er hat kurz überlegt und „Dancing Queen“ gesagt, da war klar, der Mann kennt sich aus. Jetzt spring ich nur noch beim Refrain.',
    ],
    tales: [
      'Im ersten Club hielt mich der Türsteher für die Garderobenfrau. Ich hab zwei Stunden Mäntel angenommen, war nett. Dann bin ich ans Pult. Er hat bis heute meinen Mantel. → Ronny heißt der, und der Mantel war Kamelhaar. An der Garderobe gab’s achtzig Euro Trinkgeld, am Pult fuffzig.',
      'Mitten im Set ist mir die Nadel abgebrochen, vierhundert Leute, totenstill. Ich hab ins Mikro geklatscht, einfach nur geklatscht. Nach einer Minute war das der beste Beat des Abends. → Meine Enkelin ist derweil zur Garderobe gerannt, da lag die Ersatznadel im Mantel. Seitdem klatschen die bei mir schon los, wenn ich nur die Brille suche.',
      'Mein schwerster Abend: ein Firmenfest, alle im Anzug, keiner tanzt. Ich hab den Chef gebeten, mir ’ne Kiste zu tragen, genau über die Tanzfläche, genau beim Refrain. Der Rest ging von allein. → ’Ne Versicherung war das, und um eins hing die Krawatte vom Chef an der Discokugel. Hinterher gab’s ’nen Dankesbrief und ein Angebot für Hausrat.',
      'Auf’m Flohmarkt fand ich ’ne Platte, die mir 1968 geklaut wurde. Mein Name stand noch drauf. Der Verkäufer wollte fünf Mark, äh, Euro. Ich hab gehandelt, aus Prinzip. → Die Supremes, und auf drei fuffzig hab ich ihn runtergekriegt. Den Kratzer in der Mitte hab ich sofort erkannt, der war noch von mir.',
    ],
    knows: [
      'Schallplatten stellt man senkrecht hin, nie stapeln, nie neben die Heizung. Liegend werden sie krumm, das kenn ich von mir selber. → Und nicht zu fest reinquetschen, zwischen zwei Platten muss immer noch ’n Finger passen. Meine krummste von allen läuft trotzdem, die eiert so schön beim Walzer.',
      'Tempo beim Auflegen heißt Beats pro Minute. Ein gemütliches Herz macht um die siebzig, House liegt bei hundertzwanzig. Dazwischen liegt der ganze Abend. → Ich fang bei neunzig an und geh alle paar Lieder ein Stück hoch, das merkt keiner außer den Waden. Gegen Ende bring ich sie wieder runter, sonst schlafen die nie.',
      'Wer im Club Ohrstöpsel trägt, ist kein Spießer, sondern hört mit achtzig noch den Bass. Nimm welche mit Filter, dann bleibt die Musik schön. → Die kosten so um die zwanzig Euro, ’n Hörgerät kostet mehr als mein Mischpult. Ich hör heut noch, wenn in der letzten Reihe einer meckert.',
      'Für ’ne gute Party muss der Raum ein bisschen zu klein sein und das Licht ein bisschen zu dunkel. Und Essen ab elf, dann bleiben alle. → Deckenlicht aus, zwei kleine Lampen in die Ecken, und die Musik nicht neben die Küche. Meine beste war auf zwölf Quadratmetern, da kam keiner mehr raus, also haben alle getanzt.',
    ],
    views: [
      'Ich würd das nicht abwürgen, ich würd’s langsam ausblenden und das Nächste schon mal leise reinholen. So merkt keiner ’nen Bruch. → Acht Takte reichen meistens, danach fragt keiner mehr nach dem Alten. Meinem Zweiten hab ich so das Rauchen abgewöhnt, der hat’s erst im Mai gemerkt.',
      'Nicht jede Platte muss man zu Ende hören. Aber ’ne zweite Chance kriegt sie, an ’nem anderen Tag. → Bei einer von Miles Davis hat das vierzig Jahre gedauert. Dann lief sie beim Kartoffelschälen, und ich musste mich setzen.',
      'Kopf oder Bauch, wer hat bei dir grade die Kopfhörer auf? → Dann lass den anderen auch mal vorhören. Die besten Übergänge machen die zusammen.',
    ],
  },
  'Kim Albrecht': {
    then: 'Oh, das ist gut gebaut. Hast du schon eine Ecke davon gelöst? → Mehr braucht es heute nicht. Den nächsten Hinweis gibt es nur auf Nachfrage.',
    work: 'Ich baue Rätselräume, und nachts schreibe ich über höfliche Drachen. → Der älteste heißt Herr Ossenbrink und klopft an, bevor er ein Dorf überfällt. Und der neueste Raum ist eine Bäckerei, in der die Uhr rückwärts backt.',
    past: 'Band vier hängt, weil niemand zuerst durch die Tür gehen will. Sie sagen alle „nach Ihnen“. → Es sind sieben Drachen und eine Prinzessin, sie stehen seit Kapitel drei im Flur. Inzwischen hat jemand Stühle gebracht.',
    place:
      'In Hamburg, hinter einer Tür ohne Klinke. Man gewöhnt sich dran. → Sie geht auf, wenn man sich verabschiedet. Der Paketbote wirkt deshalb immer ein wenig gerührt.',
    now: 'Ich verstecke einen Schlüssel und hoffe, dass ich ihn wiederfinde. → Der letzte lag drei Monate in einem Marmeladenglas, Erdbeere. Gefunden hat ihn mein Frühstück.',
    trade: [
      endings(
        'rätsel\\p{L}*|escape\\p{L}*|schlüssel|hinweis\\p{L}*|drachen?|fantasy|schreib\\p{L}*|brettspiel\\p{L}*|spiel\\p{L}*|lösung\\p{L}*',
      ),
      'Wenn du festhängst: Schau, was du für selbstverständlich hältst. Die Hälfte meiner Türen war nie abgeschlossen. → In meinem ersten Raum haben alle elf Minuten lang gegen eine Schiebetür gedrückt. Auf die Idee mit der Seite kam dann jemand, der sich nur anlehnen wollte.',
    ],
    family:
      'Eine Zwillingsschwester, die jedes meiner Rätsel in der halben Zeit löst. Und eine Schildkröte, Prolog, die noch nie irgendwo zu spät kam, weil sie nirgends hinwill. → Meine Schwester heißt Jana, ist vier Minuten älter und nennt das Vorsprung. Prolog hat in diesem Jahr den Teppich überquert, mit einer längeren Pause im März.',
    love: 'Es gibt jemanden, ja. Wir haben uns beim Puzzeln kennengelernt und streiten bis heute, wer das letzte Teil versteckt hatte. → Es lag zwei Jahre später in einem Wintermantel, und zwar in keinem von unseren. Ein Stück Himmel, also ohnehin schwer zu beweisen.',
    taste: [
      'Mein Lieblingsessen ist Milchreis mit Zimt, auch abends, auch dreimal die Woche. Als Getränk Kakao, beim Schreiben gern vergessen und dann kalt. → Der Zimt kommt durch eine Schablone darauf, meistens wird es ein Schlüsselloch. Den Kakao finde ich dann gegen Morgen, hinter Kapitel zwölf.',
      'Bei Büchern komme ich immer zu Ursula K. Le Guin zurück. Filme mag ich, wenn am Ende eine Frage übrig bleibt und sich wohlfühlt. → Angefangen hat es mit „Erdsee“, unter der Bettdecke, mit elf. Dort gibt es einen Drachen, der sehr genau zuhört, vermutlich sind meine mit ihm verwandt.',
      'Eine kleine Freude: das leise Klick, wenn ein Schloss aufgeht. Ich habe eins auf dem Schreibtisch, nur dafür. → Es ist aus Messing und gehörte zu einem Koffer, den es nicht mehr gibt. An schwierigen Tagen komme ich auf vierzig Klicks.',
    ],
    able: 'Stricken, Schlösser öffnen und Karten von Ländern zeichnen, die es nicht gibt. Schwimmen geht, tanzen nur, wenn das Licht ausfällt. → Das letzte Land hieß Vielleicht und hatte keine Grenze, nur einen Rand aus Nebel. Gestrickt wird gerade ein Schal in Morsezeichen, was darauf steht, merkt man erst am Ende.',
    dream:
      'Ein Rätselraum, so groß wie ein Dorf, in dem man ein Wochenende wohnt. Und die Lösung wäre, dass alle zusammen kochen. → Jedes Haus hätte eine Zutat, und keines hätte einen ganzen Topf. Der Marktplatz steht schon fertig in einem Schuhkarton, mit Brunnen.',
    days: [
      'Heute habe ich eine Geheimtür geölt. Sie quietschte, und damit war sie eher eine Tür. → Sie liegt hinter einem Kleiderschrank und ist so niedrig, dass sich alle davor verbeugen. Geholfen hat am Ende Kerzenwachs.',
      'Ich spiele ein Brettspiel gegen mich selbst. Es steht unentschieden, und die Stimmung ist angespannt. → Es geht um Schafe und Grenzsteine, und eine Seite von mir blufft. Die Schildkröte ist Schiedsrichterin und schweigt bisher sehr gerecht.',
      'Ich habe heute einen Satz geschrieben und zwei gestrichen. Rechnerisch wird Band vier gerade kürzer. → Er lautet: „Die Tür war höflich genug, nichts zu sagen.“ Morgen streiche ich vermutlich das „genug“.',
    ],
    tales: [
      'Eine Gruppe hat in meinem Raum eine Stunde lang den Feuerlöscher untersucht. Der war echt. Seitdem hängt ein Schild daran: kein Rätsel. Jetzt untersuchen alle das Schild. → Neulich hat eine Gruppe die Buchstaben auf dem Schild gezählt und damit wirklich ein Zahlenschloss geöffnet. Das war Zufall, jetzt gehört es zum Spiel.',
      'Mein erster Rätselraum war das Kinderzimmer. Meine Eltern mussten drei Aufgaben lösen, um mir Gute Nacht zu sagen. Sie haben es jeden Abend geschafft, nur manchmal erst um elf. → Am schwersten war die Nacht mit dem Spiegel, da standen beide flüsternd im Flur. Mein Vater hat alle Lösungen in ein Heft geschrieben, das bekam ich letztes Jahr zum Geburtstag.',
      'Das Schwerste war ein Raum für eine Gruppe, in der niemand miteinander redete. Ich habe jedem nur ein Viertel des Codes gegeben. Nach zehn Minuten redeten alle, nach einer Stunde wollten sie nicht raus. → Es war eine Firma, in der sich zwei Abteilungen nur noch Zettel schrieben. Am Ende saßen alle auf dem Boden und aßen die Kekse aus der Requisite, die waren von 2016.',
      'Einmal habe ich mich selbst eingesperrt, abends, ohne Handy. Ich musste mein eigenes Rätsel lösen und brauchte fünfzig Minuten. Danach habe ich allen, die daran gescheitert waren, eine Entschuldigung geschrieben. → Gescheitert bin ich an Aufgabe drei, die ich immer für besonders fair gehalten hatte. Seitdem gibt es innen einen Notknopf, und der ist kein bisschen versteckt.',
    ],
    knows: [
      'Im Escape-Room hilft es, alles Gefundene auf einen Tisch zu legen und laut zu sagen, was man sieht. Die meisten Gruppen scheitern nicht am Rätsel, sondern am Schweigen. → Was schon benutzt wurde, kommt auf einen zweiten Haufen, fast jeder Schlüssel passt nur einmal. Meine schnellste Gruppe waren vier Großmütter, die redeten alle gleichzeitig.',
      'Ein gutes Rätsel erkennt man daran, dass die Lösung hinterher selbstverständlich wirkt. Wenn man danach eine Erklärung braucht, liegt es am Rätsel und nicht an den Leuten davor. → Ich teste jedes an drei Leuten, die mir nichts schulden. Beim letzten hat am Ende niemand gelächelt, da habe ich es zerlegt, und übrig blieb eine sehr schöne Lampe.',
      'Ein Passwort wird vor allem durch Länge sicher. Vier, fünf zufällige Wörter hintereinander sind stärker als ein kurzes mit Sonderzeichen, und man kann sie sich als Bild merken. → Am besten würfelt man die Wörter aus einer Liste, selbst ausgedachte sind weniger zufällig, als man glaubt. In meinem kam einmal ein Dachs mit Geige vor, leider mochte ich ihn so sehr, dass ich ihn weitererzählt habe.',
      'Wer eine Fantasy-Welt bauen will, fängt am besten mit dem Frühstück an. Was essen sie, wer hat es gekocht? Daraus kommen Felder, Handel und fast schon ein Krieg um Butter. → Bei meinen Drachen gibt es Haferbrei, und alle hauchen ihn gemeinsam warm. Der Butterkrieg dauert schon zwei Bände, weil sich ständig jemand entschuldigt.',
    ],
    views: [
      'Vielleicht sind das zwei Rätsel, die sich nur einen Tisch teilen. Ich lege so etwas gern getrennt hin. → Beim letzten Mal passte plötzlich alles, sobald der halbe Tisch leer war. Das zweite Rätsel war dann nur eine Rechnung, die bezahlt werden wollte.',
      'Ich gehe in solchen Momenten einmal aus dem Raum. Beim Wiederkommen sieht man oft zuerst, was vorher hinter einem hing. → Einmal stand dort die Leiter, nach der ich zwanzig Minuten gesucht hatte. Ein anderes Mal war es Kuchen.',
      'Welches Teil hast du schon in der Hand, ohne es zu benutzen? → Das ist oft der Schlüssel. Und falls nicht, ist es wenigstens ein hübsches Teil.',
    ],
  },
} satisfies Record<string, Own>;
