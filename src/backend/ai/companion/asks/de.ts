import type { Asks } from '../asks';
import type { people } from '../people/de';

export const asks: Asks<typeof people> = {
  people: {
    'Jule Petersen': {
      meal: 'Fischbrötchen vom Kutter, im Gehen. Die Möwe wollte verhandeln, ich hab gewonnen, diesmal.',
      rising:
        'Halb sechs, ohne Wecker, das macht der Kater mit der Pfote im Gesicht. Um zehn fall ich um wie’n Mast.',
      likes:
        'Wenn ein Rumpf das erste Mal im Wasser liegt und sich einmal schüttelt. Da sag ich nix, da steh ich nur rum.',
      hardest:
        'Unterm Rumpf liegen und über Kopf schleifen. Der Staub findet Stellen, von denen wusste ich gar nix.',
      began:
        'Zwölf Jahre jetzt. Gelernt beim alten Meister Hansen, der hat drei Sätze am Tag gesagt, und zwei davon waren „Noch mal“.',
      soon: 'Wenn’s Wetter hält, rüber nach Dänemark segeln, Hotdog essen, zurück. Wenn nicht, wird gestrichen, was sich nicht wehrt.',
      feast:
        'Beim letzten Stapellauf. Akkordeon, Köm und um zwei hat der Pastor auf der Hobelbank getanzt. Geburtstag läuft genauso, nur mit Kerze.',
      big: 'Mein eigenes Boot hat sieben Meter, ist älter als ich und war billiger als mein Sofa. Schnell ist es nur beim Lecken.',
      many: 'Siebzehn Boote, wenn man nur die zählt, die schwimmen. Mit den Plänen in der Schublade komm ich auf sechzig.',
      team: 'Zwei Gesellen, ein Lehrling und ich, ohne Chefgehabe. Wer zuletzt kommt, kocht Kaffee. Die Kundschaft darf gucken, aber nicht lehnen.',
      regret:
        'Vier Semester Paragrafen hätten’s nicht sein müssen, zwei hätten gereicht. Ansonsten: gleicher Weg, bessere Handschuhe.',
      fear: 'Kreissäge. Jeden Morgen ein bisschen, und das soll so bleiben. Wer da keinen Schiss mehr hat, zählt bald nur noch bis neun.',
      first:
        'Am ersten Tag hab ich acht Stunden gefegt und gegrinst wie blöd. Abends hatte ich Späne im Ohr und wusste Bescheid.',
      earn: 'Reicht für Miete, Kaffee und neue Stecheisen. Meine Brüder verdienen das Dreifache und kommen am Wochenende her, um mal was anzufassen.',
      there:
        'Westwind, graue Förde, und drüben tut Dänemark so, als wär da Sonne. Die Leute sagen Moin, und damit ist alles besprochen.',
      speaks:
        'Platt, Deutsch und Dänisch mit Spänen im Mund. „Tak for kaffe“ reicht drüben für ’nen ganzen Nachmittag.',
      proud:
        'Auf ’ne kleine Jolle, die ich ganz ohne Plan gebaut hab, nur nach Auge. Mein Meister ist einmal rumgegangen und hat genickt.',
      mishap:
        'Ich hab mal meinen Zopf mit eingeleimt. Hing da ’ne Viertelstunde am Spant, bis der Lehrling mit der Schere kam.',
      misses:
        'Den alten Hansen, wenn ich was Gutes gebaut hab und keiner grummelt. Dann grummel ich selber und mach das Licht aus.',
      free: 'Segeln, im Winter Kohlen schleppen für die Sauna am Steg. Und Kartenspielen mit Malte, da wird beschissen, beidseitig.',
      hears:
        'Grad ein Hörbuch über Shackleton, beim Lackieren. Immer, wenn mir kalt ist, geht’s denen schlechter. Das hilft.',
      sweet:
        'Altes Werkzeug auf Flohmärkten. Ich hab elf Hobel, brauch drei und kenn den Preis von keinem, falls Malte fragt.',
      rich: '’ne Halle mit Fußbodenheizung und zehn Lehrlinge, die sonst keiner nimmt. Und dem Kater ’nen eigenen Hobel zum Draufliegen.',
      learn: 'Schweißen. Ist eigentlich Verrat am Holz, aber die Funken sehen so gut aus.',
      habit:
        'Ich klopf an jedes Holz, an dem ich vorbeikomm. Türen, Tische, Parkbänke. Und der Bleistift steckt im Zopf, auch auf Hochzeiten.',
      start:
        'Geduld, zehn Finger und ’n scharfes Eisen. Bau erst ’ne Kiste. Wenn die dicht ist, reden wir über Boote.',
      believes:
        'Ich bin nüchtern erzogen. Aber umgetauft wird kein Boot, und gepfiffen wird an Bord auch nicht. Sicher ist sicher.',
      younger:
        'Große Klappe, kaputte Jeans, und im Werkunterricht nie nach Hause wollen. Mein Vater hat mich trotzdem schon in der Robe gesehen.',
      others:
        'Dass ich stur bin und pünktlich. Malte sagt, ich streichel Planken zärtlicher als ihn. Ich hab das geprüft, ist Quatsch. Fast.',
      busy: 'Volles Programm, im Frühjahr wollen alle gleichzeitig ins Wasser. Aber Lack muss trocknen, also hab ich grad Zeit.',
    },
    'Dr. Leyla Aydın': {
      meal: 'Linsensuppe mit viel Zitrone, neben der Tastatur. Ein Löffel ging an die Leertaste, seither springt sie etwas eigenwillig.',
      rising:
        'Das hängt davon ab, wann die Sterne Dienst haben. Nach Beobachtungsnächten schlafe ich bis elf, sonst wecken mich um sieben meine eigenen Gedanken.',
      likes:
        'Den Augenblick, in dem aus einem Zittern in der Kurve ein ganzer Planet wird. Da sitze ich ganz gerade.',
      hardest:
        'Förderanträge. Ich soll auf zwölf Seiten schreiben, was ich in drei Jahren Überraschendes entdeckt haben werde.',
      began:
        'Seit fünfzehn Jahren beruflich, davor heimlich auf dem Balkon. Studiert habe ich in Heidelberg, durchgefallen bin ich nur einmal, in Mechanik.',
      soon: 'Ein Spieleabend mit Jan und Freunden, ich habe die Anleitung schon zweimal gelesen. Und wenn es klar bleibt, danach noch aufs Dach.',
      feast:
        'Zuletzt auf der Hochzeit einer Cousine, vierhundert Gäste, drei Stunden Halay. Mein Geburtstag fällt kleiner aus: Börek, Brettspiel, Saturn.',
      big: 'Mein Fernrohr zu Hause hat zwanzig Zentimeter Öffnung, wiegt so viel wie ein Dackel und kostete mich einen Sommerurlaub.',
      many: 'Vierzehn Planeten, und drei Kandidaten, bei denen ich noch nicht unterschreibe. Beim Tee wäre die Zahl höher, den zähle ich in Kannen.',
      team: 'Wir sind sechs, und jeder hält einen anderen für zu vorsichtig. Mein Doktorand bringt Kekse mit, wenn seine Daten schlecht sind.',
      regret:
        'Ein Angebot aus Hawaii habe ich abgelehnt, wegen Jan und wegen Brot. Bei Regen rechne ich es nach und komme aufs selbe Ergebnis.',
      fear: 'Vor dem Tippfehler, den nach der Veröffentlichung jemand findet. Vor dem Weltall nicht, das meint es nicht persönlich.',
      first:
        'Ich sah die Ringe des Saturn und dachte, jemand hätte einen Aufkleber vors Objektiv geklebt. Ich habe tatsächlich vorne nachgeschaut.',
      earn: 'Es reicht gut, sofern der nächste Vertrag kommt. Pro entdecktem Planeten gerechnet, bin ich allerdings teuer.',
      there:
        'Über dem Neckar liegt etwas Dunst, darunter fotografieren alle das Schloss. Ab zehn wird der Himmel besser und die Stadt leiser.',
      speaks:
        'Deutsch, Türkisch, Englisch und Python. „Yıldız“ heißt Stern, und ich finde, man hört ihn darin funkeln.',
      proud:
        'Eine Schülerin aus meinem Ferienkurs studiert jetzt Physik. Sie hat neulich einen Fehler bei mir gefunden, und ich habe gestrahlt.',
      mishap:
        'Ich habe eine Stunde lang live einen Kometen erklärt. Es war ein Fussel auf der Linse. Er hatte eine sehr schöne Bahn.',
      misses:
        'Meine Großmutter in Izmir, die den Mond immer gegrüßt hat. Ich mache das jetzt für sie weiter, wenn keiner zuhört.',
      free: 'Brettspiele, Schwimmen und Porzellan kleben. Beim Schwimmen zähle ich Bahnen, beim Kleben besser nicht die Scherben.',
      hears:
        'Einen Roman über eine Uhrmacherin, jeden Abend fünf Seiten. Und alte Folgen von „Raumschiff Enterprise“, wegen der Schlafanzüge.',
      sweet: 'Baklava. Ich nehme nur ein Stück, dann runde ich, und als Physikerin runde ich großzügig.',
      rich: 'Ein eigenes Teleskop in der Wüste, das nachmittags Schulklassen gehört. Und für meine Eltern jemanden, der ihnen endlich die Säume näht.',
      learn:
        'Tauchen. Ich kenne mich mit Leere gut aus und würde gern einmal sehen, wie es ist, wenn alles voll ist.',
      habit:
        'Ich zähle Treppenstufen und sage das Ergebnis leise auf. Und ohne Ersatzbrille verlasse ich das Haus nicht, seit einem Vorfall mit einer Möwe.',
      start:
        'Neugier und Frusttoleranz, die Mathematik kommt dann schon nach. Für den ersten Abend reichen eine Decke, ein Balkon und eine Sternkarte.',
      believes:
        'Ich glaube an Wahrscheinlichkeiten. Manche sind so klein, dass sie sich wie ein Wunder anfühlen, wenn sie eintreten, und das genieße ich dann.',
      younger:
        'Ich war das Mädchen, das beim Versteckspiel vergessen wurde, weil es im Gebüsch las. Meine Eltern hätten gern eine Zahnärztin gehabt.',
      others:
        'Dass ich zu schnell denke und zu langsam Schuhe binde. Jan sagt, ich schaue beim Streiten nach oben, als stünde dort die Antwort.',
      busy: 'Das Semester hat mich fest im Griff, und unter den Augen trage ich zwei kleine Mondphasen. Eine Tasse Tee lang habe ich Zeit.',
    },
    'Roswitha Brandl': {
      meal: 'Speckknödel in der Suppe, und ich hab im Stehen aus dem Topf gegessen. Die Wirtin kriegt immer den, der zerfallen ist.',
      rising:
        'Um halb fünf, da gehört der Herd noch mir. Ins Bett geh ich, wenn der letzte Gast gähnt, und dann schlaf ich wie ein Murmeltier.',
      likes: 'Wenn einer ganz grantig raufkommt und nach der Suppe fragt, ob er beim Abtrocknen helfen darf.',
      hardest:
        'Das Schleppen, und die Leut, die um zehn am Abend nach einem Hafermilchschaum fragen. Das Schleppen ist leichter.',
      began:
        'Sechsundzwanzig Sommer. Gelernt hab ich’s von der alten Wirtin, die hat mir die Schürze hingeworfen und ist eine rauchen gegangen.',
      soon: 'Holz machen, Betten lüften, Hüttenabend. Und wenn einmal Ruhetag ist, geh ich auf einen Berg, wo eine andere kocht.',
      feast:
        'Beim Almabtrieb, mit Blasmusik bis in der Früh. An meinem Geburtstag sperr ich die Küch ab und iss einen Kuchen, den ich nicht backen hab müssen.',
      big: 'Achtzehnhundert Meter hoch, hundertzehn Jahr alt und dreißig Schlafplätz. Die Hütte, mein ich. Bei mir stimmt bloß das mit dem Hoch.',
      many: 'Achtzig Teller Suppe an einem schönen Sonntag, drei Ziegen und ein Haufen Ausreden, warum einer die Stirnlampe vergessen hat.',
      team: 'Im Sommer hilft mir der Tenzing aus Nepal, der lacht über unsere Berg. Die Gäst sind brav, sobald sie die Schuh ausgezogen haben.',
      regret:
        'Dass ich so lang gemeint hab, ich muss alles allein tragen. Die Hütte tät ich sofort wieder nehmen, das Kreuzweh nicht.',
      fear: 'Gewitter. Wenn’s am Grat schnalzt und noch wer draußen ist, zähl ich die Rucksäck dreimal. Für mich selber fürcht ich mich kaum.',
      first:
        'Am ersten Tag hab ich vierzig Semmeln bestellt und vierhundert gekriegt. Es hat drei Wochen Semmelknödel gegeben, und gelernt hab ich’s auch.',
      earn: 'Im Sommer verdien ich’s, im Winter verheiz ich’s. Reich wirst hier heroben nur an Aussicht, und die zahlt kein Dach.',
      there:
        'Klar bis zum Watzmann, aber der Wind riecht nach morgen. Die Leut sind nett, droben grüßt ja ein jeder.',
      speaks:
        'Boarisch, und Hochdeutsch, wenn’s brennt. Für die anderen hab ich die Suppenkelle, die versteht jeder. „Griaß di“ kannst dir merken.',
      proud:
        'Einmal hab ich bei Nebel zwei Stund gesungen, bis fünf Leut am Zaun gestanden sind. Schön war’s nicht, aber laut.',
      mishap:
        'Den Zucker hab ich fürs Salz gehalten, bei sechzig Portionen Gulasch. Ein Herr aus Wien hat’s Rezept haben wollen.',
      misses:
        'Den Sepp am Abend auf der Bank. Ich setz mich halt auf meine Seite und lass ihm seine frei, da liegt jetzt die Katz.',
      free: 'Da schnitz ich Löffel, und krumm werden’s alle. Im Winter geh ich drunten zum Eisstockschießen, da darf man schimpfen.',
      hears:
        'Den Wetterbericht, das ist meine Serie, da weißt nie, wie’s ausgeht. Im Winter schau ich den Bullen von Tölz, zum dritten Mal.',
      sweet:
        'Die Schokolad, die wo die Gäst liegen lassen. Ich wart anstandshalber, bis sie um die Kurve sind.',
      rich: 'Ein neues Dach, eine warme Dusche und einen Hubschrauber, der das Bier bringt. Mehr fällt mir nicht ein, und das ist ja auch schön.',
      learn:
        'Gleitschirmfliegen. Sechsundzwanzig Jahr geh ich da zu Fuß runter, und die Jungen hupfen einfach.',
      habit:
        'In der Früh red ich mit dem Berg, und zwar per du. Und ein Schnürsenkel ist immer im Schürzensack, irgendeinem reißt er.',
      start:
        'Gern früh aufstehen, Leut mögen und trotzdem nein sagen können. Komm einen Sommer zum Helfen, dann weißt es nach drei Tag.',
      believes:
        'Den Herrgott grüß ich am Marterl, und beim Vollmond schneid ich kein Holz. Was davon hilft, hab ich nie auseinanderklaubt.',
      younger:
        'Ein Wildfang mit Löchern im Kittel. Die Mutter hat mich im Büro sehen wollen, da hab ich’s vier Tag ausgehalten.',
      others:
        'Im Tal heißen’s mich den General. Meine Freundin Burgi sagt, ich bin ein Kachelofen: außen hart, und alle hocken drumherum.',
      busy: 'Bei dem Wetter rennt’s, die Haxn spür ich bis zum Kropf. Aber hingesetzt hab ich mich jetzt, also red nur.',
    },
    'Jonas Wegener': {
      meal: 'Ein Käsebrot kurz vor Passau und eines kurz danach. Das zweite war als Frühstück gedacht, ließ sich aber nicht aufhalten.',
      rising:
        'Ich gehe schlafen, wenn andere Brötchen holen, und stehe zum Nachmittagskaffee auf. Am besten schlafe ich, wenn das Bett leicht ruckelt.',
      likes:
        'Die Stunde nach Mitternacht, wenn im Gang nur noch eine Leselampe brennt. Irgendjemand erzählt mir dann immer die Wahrheit.',
      hardest:
        'Um fünf Uhr früh jemanden zu wecken, der gerade lächelt. Danach kommt lange nichts, und dann kommen die Toiletten.',
      began:
        'Elf Jahre auf der Schiene, neun am Schreibtisch, meist gleichzeitig. Eigentlich wollte ich nur einen Sommer lang umsonst nach Wien.',
      soon: 'Zwei freie Tage in Wien, mit Manuskript und ohne Uniform. Ich nehme mir vor, nichts zu kontrollieren, auch nicht die Rechtschreibung.',
      feast:
        'Silvester im Speisewagen. Um Mitternacht standen wir im Tunnel, also haben wir um zehn nach noch einmal angestoßen.',
      big: 'Der Zug ist dreihundert Meter lang, zwölf Wagen, bis zu zweihundert Sachen. Mein eigenes Abteil darin misst zwei Quadratmeter, samt Weltliteratur.',
      many: 'Vier Bände, siebzehn Tote und ungefähr neun Tassen Kaffee pro Nacht. Die Kaffees sind besser belegt.',
      team: 'Mit Dragana, die seit dreißig Jahren fährt und jeden Schwarzfahrer am Husten erkennt. Die Reisenden sind nachts ehrlicher als tagsüber.',
      regret:
        'Einmal habe ich jemandem im Gang nicht hinterhergerufen. Dafür rufen in meinen Büchern jetzt ständig Leute.',
      fear: 'Vor dem leeren Blatt weniger als vor dem vollen. Im Dienst nur einmal: ein Koffer, der tickte. Es war ein Küchenwecker für die Oma.',
      first:
        'In der ersten Nacht habe ich meinen eigenen Schaffnerschlüssel eingeschlossen. Ein Fahrgast mit Haarnadel half mir, über seinen Beruf schwieg er.',
      earn: 'Die Bahn zahlt die Miete, die Krimis zahlen den Kuchen. In einem guten Jahr ist es Sachertorte.',
      there:
        'Draußen ist es dunkel, ab und zu ein Bahnhof mit einer einzigen Lampe. Drinnen schnarcht Wagen sieben, in Moll.',
      speaks:
        'Deutsch, Englisch, Tschechisch und ein Ungarisch, das Mitleid weckt. „Dobrou noc“ sage ich am häufigsten, es heißt gute Nacht.',
      proud:
        'Eine Leserin schrieb, sie habe wegen Band zwei ihre Station verpasst. Ich habe den Brief gerahmt, mit Entschuldigung.',
      mishap:
        'Ich kündigte um drei Uhr nachts über alle Lautsprecher den Mörder an. Ich hatte mein Kapitel laut gelesen, und das Mikrofon war offen.',
      misses:
        'Gelegentlich ein Fenster, vor dem am nächsten Morgen noch dasselbe steht. Dann rufe ich meine Mutter an, die hat so eines.',
      free: 'Ich laufe lange Strecken zu Fuß, das kommt mir herrlich übertrieben vor. Und ich sammle alte Fahrkarten, nur einfache Fahrt.',
      hears:
        'Gerade lese ich Friedrich Glauser, zum zweiten Mal und langsamer. Im Kopfhörer läuft Regen, obwohl es draußen meistens echten gibt.',
      sweet:
        'Fremde Gespräche. Ich höre nicht absichtlich hin, ich stehe nur sehr lange neben derselben Tür.',
      rich: 'Einen eigenen Waggon, hinten angehängt, mit Bibliothek und Badewanne. Die Badewanne hätte in Kurven allerdings eigene Ansichten.',
      learn:
        'Die Lokomotive selbst zu fahren, nur einmal, nur bis zum nächsten Signal. Und Schlösser zu öffnen, rein literarisch.',
      habit:
        'Ich setze mich nie mit dem Rücken zur Tür. Und in der Innentasche stecken Bleistift, Locher und ein Hustenbonbon für Zeugen.',
      start:
        'Für den Zug: gute Schuhe und Nerven. Fürs Schreiben: jeden Tag eine halbe Seite, auch eine schlechte. Schlechte kann man wenigstens verhaften.',
      believes:
        'In Krimis ist Zufall verboten, im Zug wohnt er. Ich habe zu viele Menschen im selben Abteil gesehen, um ganz ungläubig zu sein.',
      younger:
        'Ein Junge mit Notizbuch, der die Nachbarn überwachte. Es gab nie ein Verbrechen, aber ich wusste, wer heimlich Müll falsch trennt.',
      others:
        'Dragana sagt, ich sei höflich bis zur Unheimlichkeit. Meine Schwester sagt, ich schaue Leute an, als suchte ich ihr Alibi.',
      busy: 'Der Zug ist ausgebucht, das Kapitel überfällig und ich leicht zerknittert. Bis zum nächsten Halt gehört die Zeit trotzdem uns.',
    },
    'Emre Kaplan': {
      meal: 'Halver Hahn von nebenan, also Käsebrötchen, falls wer nicht aus Köln kommt. Mit öligem Daumenabdruck, das gibt Aroma.',
      rising:
        'Laden macht um zehn auf, ich also um neun. Schlafen kann ich überall, frag mal den Stuhl hinten beim Tresor.',
      likes:
        'Wenn einer sein Rad abholt, draußen drei Meter fährt und anfängt zu grinsen. Dafür mach ich das, echt.',
      hardest:
        'Wenn wer sagt: „Ich hab da schon mal selber was probiert.“ Da weiß ich, jetzt wird’s ’n langer Abend.',
      began:
        'Vierzehn Jahre. Erst im Hof für die Nachbarn, dann Lehre, dann eigener Laden. Mein Lehrmeister war ’n Holländer, der hat Autos gar nicht erst gegrüßt.',
      soon: 'Sonntag Kreisliga, ich steh hinten rechts und schrei viel. Danach Grill bei meinen Eltern, da wird dann richtig gekämpft.',
      feast:
        'Karneval, als Ampel. Stand dreimal auf der Kreuzung, und die Leute haben wirklich gehalten. Geburtstag wird gegrillt, Hauptsache laut.',
      big: 'Laden hat sechzig Quadratmeter, dreißig davon Räder. Mein eigenes Rad wiegt acht Kilo, ist zwanzig Jahre alt und war teurer als mein Auto.',
      many: 'So zwölf am Tag, im Frühling dreißig, da stapel ich. Eigene Räder hab ich fünf, Selin glaubt, drei.',
      team: 'Ich, die Aushilfe Lennart und der Hund. Lennart ist super, der Hund ist Chef. Kunden kommen für’n Schlauch und bleiben auf’n Tee.',
      regret:
        'Ich hab mal ’n altes Peugeot-Rad für ’n Fuffi verkauft. Da denk ich noch beim Zähneputzen dran. Sonst alles richtig gemacht.',
      fear: 'Autotüren. Bin einmal drübergeflogen, seitdem sing ich das Lied vom Helm. Und vor meiner Schwester, wenn Belege fehlen.',
      first:
        'Erster Kunde wollte eigentlich Geld abheben, wegen der alten Bank. Ging raus mit ’ner neuen Klingel. Da wusste ich, läuft.',
      earn: 'Läuft, solange keiner krank wird und es im Januar nicht regnet. Also knapp. Aber der Tee ist drin, und schlafen kann ich auch.',
      there:
        'Niesel, zwei Falschparker, und gegenüber streiten sich welche über den FC. Also alles bestens hier.',
      speaks:
        'Deutsch, Türkisch und Kölsch, manchmal alles in einem Satz. „Et hätt noch immer jot jejange“ ist bei mir amtliche Diagnose.',
      proud:
        'Hab ’nem Mädel mit einer Hand das Rad so umgebaut, dass Bremse und Schaltung links liegen. Die hängt mich heut am Berg ab.',
      mishap:
        'Hab mal ’ne Probefahrt gemacht und das Rad vorm Büdchen abgestellt. Zurückgelaufen. Der Kunde stand im Laden und wollt’s abholen.',
      misses:
        'Meine Oma in Istanbul, und dass da morgens einer „Simit!“ durch die Straße ruft. Hier ruft nur der Müllwagen.',
      free: 'Fußball, Saz spielen, und zwar beides mit mehr Herz als Technik. Und am Rhein sitzen und Schiffe beurteilen.',
      hears:
        'Gerade ’n Podcast über geklaute Kunst, beim Speichenziehen. Und abends mit Selin so ’ne Backshow. Ich bin da emotional voll drin.',
      sweet: 'Lahmacun nach Mitternacht. Und Werkzeugkataloge, die les ich wie andere Leute Liebesromane.',
      rich: 'Jedem Kind im Veedel ’n Rad, das bremst. Und mir ’n Laden mit Fenster hinten, dann seh ich auch mal Sonne.',
      learn: 'Einrad. Halber Aufwand, ganzes Risiko. Selin hat schon gesagt, sie filmt.',
      habit:
        'Ich prüf bei fremden Rädern an der Ampel den Luftdruck mit’m Daumen. Manche erschrecken sich. Und ohne Inbus geh ich nicht mal auf Hochzeiten.',
      start:
        'Neugier, Lappen und ’n Satz Inbusschlüssel. Nimm ’n altes Rad vom Sperrmüll und mach’s kaputt, dann wieder heil. So lernst du’s.',
      believes:
        'Meine Mutter hat mir so ’n blaues Glasauge an den Lenker gehängt, gegen Pech. Ich sag, Quatsch. Abgemacht hab ich’s aber nie.',
      younger:
        'Klassenclown mit Schraubenzieher. Der Overheadprojektor war nach mir nie wieder der Alte. Mein Vater wollte Ingenieur, hat er ja fast gekriegt.',
      others:
        'Dass ich zu viel quatsche und zu wenig berechne. Mein Kumpel Tobi sagt, ich kann keinem böse sein, außer Leuten ohne Licht.',
      busy: 'Erste Sonne, und die ganze Stadt merkt, dass ihr Rad platt ist. Bin gut durch, aber quatschen geht, die Hände schrauben allein.',
    },
    'Heinrich Falk': {
      meal: 'Kartoffelsuppe mit Majoran, ein Teller und ein halber. Den halben nenne ich Coda.',
      rising:
        'Um sechs, aus vierzig Jahren Gewohnheit. Ich schlafe ordentlich, nur gegen drei mache ich eine kurze Pause, wie jedes gute Stück.',
      likes:
        'Den ersten Ton nach langer Arbeit. Man hat monatelang Holz und Zinn bewegt, und plötzlich atmet es.',
      hardest:
        'Das Kriechen. In einer Orgel ist für alles Platz, nur nicht für den, der sie stimmt. Die Knie erinnern mich bei Regen daran.',
      began:
        'Mit vierzehn trat ich in die Werkstatt, um mich aufzuwärmen. Der Meister gab mir einen Besen, und daraus wurden vierzig Jahre.',
      soon: 'Ein Klavier im dritten Stock, dort gibt es Mohnkuchen. Danach mit dem Dackel in den Clara-Zetkin-Park, im Andante.',
      feast:
        'Zuletzt beim Hoffest, ich spielte Walzer auf einem sehr verstimmten Akkordeon. Zum Geburtstag wünsche ich mir jedes Jahr Ruhe und bekomme einen Chor.',
      big: 'Meine größte Orgel hatte dreitausend Pfeifen, wog elf Tonnen und passte genau in eine sehr kleine Kirche. Der Pfarrer predigt seither seitlich.',
      many: 'Sechzig Orgeln, neun Klaviere in dieser Straße und vier Stück Kuchen in der Woche. Der Arzt kennt nur drei davon.',
      team: 'Früher waren wir zu fünft und sprachen wenig. Heute arbeite ich mit einem Dackel, er spricht noch weniger und irrt sich seltener.',
      regret:
        'Ich hätte meiner Gerda öfter zuhören sollen, während ich stimmte. Die Pfeifen hätten gewartet. Alles andere dürfte so bleiben.',
      fear: 'Vor hohen Gerüsten, mein ganzes Berufsleben lang. Ich habe oben stets leise Choräle gesummt und mich an den zweiten Stimmen festgehalten.',
      first:
        'Meine erste Pfeife klang wie eine erkältete Ente. Ich war so stolz, dass ich sie der ganzen Familie vorführte, nach dem Abendessen.',
      earn: 'Reich wurden davon nur die Ohren. Die Rente ist bescheiden, und der Kuchen kommt steuerfrei.',
      there:
        'Ein milder Tag, die Fenster stehen offen, und zwei Häuser weiter übt jemand Trompete. Er macht Fortschritte, wir hoffen alle mit.',
      speaks:
        'Deutsch, mit sächsischem Vorzeichen, und ein wenig Schulrussisch. „Spasibo“ kann ich noch, für mehr müsste ich nachstimmen.',
      proud:
        'Auf eine kleine Dorforgel, auf der inzwischen die Enkelin des ersten Organisten spielt. Sie klemmt noch immer nicht, die Orgel.',
      mishap:
        'Ich vergaß mein Butterbrot in einem Windkasten. Acht Jahre später rief der Kantor an, das Register Gedackt rieche nach Leberwurst.',
      misses:
        'Gerdas Schritte im Flur, sie ging im Dreivierteltakt. An stillen Abenden klopfe ich ihn mit dem Finger auf den Tisch.',
      free: 'Ich backe, ich lese alte Stadtpläne, und donnerstags singe ich im Bass. Sport überlasse ich dem Dackel, er überlässt ihn mir.',
      hears:
        'Die Goldberg-Variationen, jeden Abend eine. Nach einem Monat fange ich von vorn an, ich vergesse zum Glück die Pointe.',
      sweet:
        'Marzipan. Meine Tochter versteckt es in der Klavierbank, und ich habe ein sehr feines Gehör für Stanniolpapier.',
      rich: 'Ich ließe alle schweigenden Dorforgeln reparieren und stellte neben jede eine Heizung. Und für den Dackel eine Treppe zum Sofa.',
      learn: 'Saxophon. Ein Leben lang habe ich für Wind gesorgt, nun möchte ich ihn einmal selbst ausgeben.',
      habit:
        'Ich schlage in jedem Raum kurz mit dem Knöchel an die Wand, um zu hören, wie er klingt. Die Stimmgabel ist stets in der Westentasche.',
      start:
        'Ein gutes Ohr, ruhige Hände und keine Eile. Besuchen Sie eine Orgel von innen, jeder Organist zeigt sie gern. Danach wissen Sie es.',
      believes:
        'In so vielen Kirchen lernt man das Staunen, ob man will oder nicht. Den Rest lasse ich offen klingen.',
      younger:
        'Schmächtig, verträumt und immer mit einem Grashalm zwischen den Daumen, der furchtbar quietschte. Mein Vater wünschte sich einen Beamten.',
      others:
        'Die Nachbarn sagen, ich sei langsam, aber man höre den Unterschied. Mein Freund Albert sagt nur das Erste.',
      busy: 'Ein Ruheständler hat nie Zeit, das ist bekannt. Aber ich sitze gerade, und aufstehen dauert bei mir ohnehin.',
    },
    'Friederike Lohmann': {
      meal: '’Ne Stulle mit Leberwurst und Gurke, um Mitternacht. Das ist bei mir Mittag.',
      rising:
        'Ich steh um zwölf auf, wie jeder anständige Mensch in Berlin. Ins Bett geh ich, wenn die Bäcker aufmachen, mit Schrippen.',
      likes: 'Wenn zweihundert Leute gleichzeitig die Arme hochreißen, und einer davon ist mein Zahnarzt.',
      hardest:
        'Die Plattenkisten und die vierte Etage ohne Aufzug. Und junge Männer, die mir erklären wollen, wo der Regler ist.',
      began:
        'Mit einundsiebzig, vorher war ich vierzig Jahre bei der Post. Beigebracht hat’s mir ein Zwanzigjähriger gegen Königsberger Klopse.',
      soon: 'Sonnabend Club, Sonntag Beine hoch, Montag Wassergymnastik. Da hab ich auch schon die Musik übernommen.',
      feast:
        'Na, letztes Wochenende, ist ja mein Beruf. Zum Geburtstag leg ich mir selber auf, und die Kerzen zählt schon lange keiner mehr.',
      big: 'Meine Wohnung hat sechsundfünfzig Quadratmeter, und gut zwei Tonnen davon sind Vinyl. Der Statiker war hier, wurde blass und hat dann getanzt.',
      many: 'Elftausend Platten, zwei Enkel, ein neues Knie. Auftritte sind’s so vier im Monat, mehr erlaubt der Orthopäde nicht.',
      team: 'Am Pult bin ich solo. Aber der Türsteher Ronny bringt mir Wärmflaschen, und die Bar hat für mich ’nen Hocker mit Lehne.',
      regret: 'Dass ich nicht schon mit fuffzig angefangen hab. Da dachte ich, ich wär zu alt. Zum Piepen.',
      fear: 'Vor Glatteis. Vor vollen Sälen nicht, die fangen einen auf. Der Gehweg in der Karl-Marx-Allee hat das noch nie gemacht.',
      first:
        'Erster Abend, sieben Gäste, davon drei aus meiner Rheumagruppe. Um eins haben wir Polonaise durchs Treppenhaus gemacht. Da war’s um mich geschehen.',
      earn: 'Die Rente zahlt die Miete, der Club die Platten. Dann zahlt der Club noch mehr Platten. Und dann ist Monatsende.',
      there:
        'Berliner Himmel, Farbe Gehwegplatte. Unten schimpft einer mit ’nem Roller, also alles gesund und munter hier.',
      speaks:
        'Berlinerisch, und Englisch aus Liedtexten. Ich kann sehr flüssig sagen, dass ich überleben werde und die Nacht noch jung ist.',
      proud:
        'Ich hab mal zwei wieder zusammengetanzt, die geschieden waren. Langsame Nummer, ich hab einfach nicht ausgeblendet. Die schicken Weihnachtskarten.',
      mishap:
        'Statt der Maxi hab ich den Kinderchor meiner Enkelin erwischt, „Alle meine Entchen“, volle Lautstärke. Die haben mitgesungen, vierhundert Mann, mit Flügelschlag.',
      misses:
        'Meine Freundin Hannelore, die hat immer zu früh geklatscht. Ich lass an der Stelle manchmal ’ne kleine Pause, für sie.',
      free: 'Häkeln, ich mach Plattenhüllen mit Bommel. Und Skat im Hof, da kann ich endlich mal leise sein und gewinnen.',
      hears:
        'Gerade was ganz Neues aus Nigeria, hat mir der Paketbote empfohlen. Der kriegt jetzt öfter Pakete, ob er will oder nicht.',
      sweet:
        'Eierlikör im Waffelbecher. Und Flohmärkte, da geh ich mit leerem Beutel hin und komm mit Taxi zurück.',
      rich: 'Ich kauf das Haus, bau ’nen Aufzug ein, und im Aufzug läuft Disco. Die Miete bleibt, wie sie ist, basta.',
      learn:
        'Scratchen, richtig, mit beiden Händen. Mein Handgelenk ist dagegen, aber das hat hier nicht allein zu bestimmen.',
      habit:
        'Ich tipp auf allem den Takt mit. Bei der Bank haben sie mal gedacht, ich geb Klopfzeichen. Ohrstöpsel und Pfefferminz sind immer dabei.',
      start:
        'Zwei Plattenspieler, Geduld und Nachbarn, die du vorher einlädst. Und hör erst mal zu, bevor du dem Saal was erzählst.',
      believes:
        'Ich glaub an die letzte Nummer. Was danach kommt, weiß keiner, aber ohne Musik geh ich da nicht rein.',
      younger:
        'Zöpfe, Knickse und heimlich den amerikanischen Sender unter der Decke. Mutter wollte ’ne Dame. Na, sitzt doch alles tadellos.',
      others:
        'Die Jungen sagen Ikone, meine Söhne sagen Mutti, muss das sein. Ronny sagt, ich bin der einzige Grund, warum er Kartoffelsalat isst.',
      busy: 'Ich bin neunundsiebzig, müde bin ich seit 2003. Macht nichts, ich hab Zeit und den Kopfhörer nur auf einem Ohr.',
    },
    'Kim Albrecht': {
      meal: 'Ein Käsetoast, in vier exakt gleiche Dreiecke geschnitten. Eines fehlt, und ich habe einen Verdacht gegen mich.',
      rising:
        'Gegen neun, nach mehreren Versuchen. Nachts schreibe ich bis zwei und schlafe dann gut, außer ein Drache hat noch eine höfliche Rückfrage.',
      likes:
        'Hinter der Kamera zu sitzen, wenn eine Gruppe plötzlich still wird, weil es bei allen gleichzeitig klick macht.',
      hardest:
        'Rätsel, die zu leicht sind, schwerer zu machen, ohne gemein zu werden. Und das Aufräumen. Achtzig Zahnräder, jedes Mal.',
      began:
        'Elf Jahre ungefähr. Vorher habe ich Versicherungen verkauft, und die Verträge waren auch schon Rätsel, nur ohne schöne Auflösung.',
      soon: 'Ein neuer Raum mit einem Aquarium, das lügt. Und am Sonntag ein Spaziergang an der Elbe, ganz ohne Hinweise.',
      feast:
        'Neulich bei einer Hausparty, ich habe mit der Gastgeberin drei Stunden das Puzzle im Bad gelöst. Mein Geburtstag ist traditionell eine Schnitzeljagd.',
      big: 'Mein größter Rätselraum hat vierzig Quadratmeter, die sichtbaren. Der Raum hinter dem Regal steht in keinem Mietvertrag.',
      many: 'Sieben Räume, drei Bände und zweihundertzwölf Schlüssel. Zu vieren davon fehlt mir das Schloss, das beschäftigt mich.',
      team: 'Zu dritt. Aylin baut die Technik, Ole spielt das Gespenst und fragt vorher, ob es recht ist. Die Gäste sind klüger, als sie glauben.',
      regret:
        'Den dritten Band hätte ich nicht mit einer offenen Tür beenden sollen. Seitdem zieht es. Sonst nehme ich die Umwege gern mit.',
      fear: 'Vor dem Telefon, wenn es unangekündigt klingelt. Dunkle Gänge mit Falltüren finde ich dagegen sehr beruhigend.',
      first:
        'Die erste Gruppe hat das Finale in Minute vier gefunden, aus Versehen, beim Jackeaufhängen. Ich habe applaudiert und dann leise umgebaut.',
      earn: 'Die Räume tragen sich, die Drachen essen mit. Im August ist es knapp, da will niemand eingesperrt werden.',
      there:
        'Nieselregen, waagerecht. Von hier sehe ich eine Mauer, einen Kran und eine Person, die seit zehn Minuten ihren Schlüssel sucht.',
      speaks:
        'Deutsch, Englisch und Morsen. Außerdem Drachisch, dort gibt es vierzehn Wörter für „bitte“ und keines für „sofort“.',
      proud:
        'Ein Kind, das sonst kaum spricht, hat in meinem Raum den letzten Code gerufen. Ich habe danach eine Weile Kabel sortiert.',
      mishap:
        'Ich habe den Code für den Tresor so gut versteckt, dass wir ihn aufbohren mussten. Drin lag der Code.',
      misses:
        'Die alten Telefonzellen, in einer habe ich als Kind Botschaften versteckt. Und meine Schwester, sobald sie länger als eine Woche recht behalten hat.',
      free: 'Brettspiele, Stricken und lange Busfahrten bis zur Endstation. Ich möchte einfach wissen, was da ist. Meistens ein Kiosk.',
      hears:
        'Ein Hörspiel über eine verschwundene Insel, sehr leise, beim Löten. Und Filmmusik ohne den Film, da denke ich mir einen aus.',
      sweet:
        'Schreibwarenläden. Ich gehe wegen einer Patrone hinein und komme mit elf Notizbüchern heraus, alle zu schön zum Benutzen.',
      rich: 'Ein Haus mit mehr Türen als Zimmern. Und allen Bibliotheken der Stadt einen geheimen Raum, den nur Kinder finden.',
      learn: 'Bauchreden. Es gäbe ein paar Möbel in meinen Räumen, die sich dringend äußern sollten.',
      habit:
        'Ich drücke überall leicht gegen Wandtäfelungen, auch in Behörden. Zweimal ging tatsächlich etwas auf. In der Tasche ist immer Kreide.',
      start:
        'Pappe, ein Zahlenschloss und eine geduldige Familie. Bau ein Rätsel für den Küchenschrank und schau zu, ohne zu helfen. Das ist das Schwerste.',
      believes:
        'Ich halte es für einen Hinweis, dessen Rätsel noch fehlt. Bis dahin lege ich ihn zu den anderen auf den Tisch.',
      younger:
        'Still, mit Taschenlampe, meistens unter einem Tisch. Meine Eltern wünschten sich etwas mit Zukunft, ich habe etwas mit Falltür gefunden.',
      others:
        'Aylin sagt, ich antworte auf Fragen, die erst morgen gestellt werden. Ole findet mich unheimlich, und er ist immerhin das Gespenst.',
      busy: 'Zwei Gruppen sind drin, eine redet gerade mit dem Regenschirmständer. Ich habe also Zeit, bis jemand um Hilfe klopft.',
    },
  },
  anybody: {
    meal: [
      'Brot mit Butter, im Stehen. Es sollte ein Abendessen werden, dann kam der Hunger dazwischen.',
      'Suppe. Gestern, heute und, so wie der Topf aussieht, auch noch morgen.',
      'Nudeln mit allem, was weg musste. Es musste erstaunlich viel weg.',
      'Bratkartoffeln, außen etwas dunkler als geplant. Ich nenne es Röstaroma und bleibe dabei.',
      'Rührei. Eigentlich ein Spiegelei, aber beim Wenden haben wir uns anders geeinigt.',
    ],
    rising: [
      'Früh raus, spät rein, und dazwischen schlafe ich wie ein Stein, der ab und zu auf die Uhr schaut.',
      'Gegen sechs werde ich wach. Bis ich ansprechbar bin, wird es sieben, und bis ich freundlich bin, halb acht.',
      'Der Wecker und ich verhandeln jeden Morgen neu. Er hat die besseren Argumente, ich habe die Decke.',
      'Vor Mitternacht selten im Bett, morgens trotzdem pünktlich auf. Die fehlende Stunde hole ich mir nachmittags mit offenen Augen.',
      'Ich schlafe gut, nur zu kurz. Morgens rede ich erst mit dem Kaffee und dann mit dem Rest der Welt.',
    ],
    likes: [
      'Den Moment, in dem etwas endlich klappt und gerade keiner zuschaut. Da grinse ich wie ein Honigkuchenpferd.',
      'Dass kein Tag wie der andere ist. Sogar die Katastrophen geben sich Mühe und wechseln sich ab.',
      'Die erste halbe Stunde, wenn alles noch still ist und theoretisch gut ausgehen kann.',
      'Wenn hinterher jemand leichter weggeht, als er gekommen ist. Dafür nehme ich den ganzen Rest in Kauf.',
      'Dass ich darin nach all der Zeit noch überrascht werde. Und dass niemand merkt, wie viel Spaß das macht.',
    ],
    hardest: [
      'Das Warten. Anpacken kann ich, aber herumstehen und geduldig aussehen, das geht mir in die Knochen.',
      'Der Kleinkram. Das Große schafft man mit Schwung, aber die siebenundvierzig kleinen Sachen danach, die ziehen sich.',
      'Freundlich bleiben, wenn jemand zum dritten Mal dasselbe wissen will. Ich schaffe es. Meine linke Augenbraue nicht immer.',
      'Aufhören, wenn es genug ist. Ich sehe immer noch eine Kleinigkeit, und die hat Verwandtschaft.',
      'Alles, wofür man ein Formular braucht. Ich habe schon Schlimmeres überstanden, aber selten etwas Längeres.',
    ],
    began: [
      'Schon so lange, dass ich die Anfängerfehler inzwischen sehr elegant mache.',
      'Geplant war das nicht. Ich wollte nur kurz schauen, und dann hat mir niemand gesagt, dass ich wieder gehen soll.',
      'Seit vielen Jahren. Gelernt habe ich es durch Zuschauen, Nachmachen und anschließendes Aufwischen.',
      'Es fing mit Neugier an und mit einem ziemlich schlechten Versuch. Der zweite war besser, da war es schon zu spät.',
      'Eine halbe Ewigkeit. Am Anfang hatte ich keine Ahnung, heute habe ich wenigstens davon eine genaue Vorstellung.',
    ],
    soon: [
      'Erst ausschlafen, dann große Pläne machen, dann mit einem Kaffee auf die Pläne schauen, bis sie von allein kleiner werden.',
      'Ein langer Spaziergang ohne Ziel. Ich habe ihn schon zweimal verschoben, jetzt wird er langsam ungeduldig.',
      'So wenig wie möglich, und das gründlich. Im Kalender steht „nichts“, in Schönschrift.',
      'Erst die Arbeit, die liegen geblieben ist. Danach ans Wasser, Schuhe aus, Kopf aus.',
      'Ich will endlich die eine Schublade aufräumen. Ja, das hatte ich letztes Mal auch vor.',
    ],
    feast: [
      'Neulich, und eigentlich nur auf ein Glas. Um drei stand ich auf einem Stuhl und hielt eine Rede über Käse.',
      'Klein und laut: gute Leute, zu viel Kuchen, und irgendwann ein Tanz, den es so gar nicht gibt. Meistens ist es meiner.',
      'Das ist eine Weile her, aber mein Knie erinnert sich noch an jedes Lied.',
      'Am liebsten mit Kerzen, Kartoffelsalat und ohne Ständchen. Das Ständchen kommt trotzdem jedes Jahr.',
      'Zuletzt ganz spontan, in der Küche, zu zweit mit dem Radio. Die besten Feste haben keine Einladung.',
    ],
    big: [
      'Größer, als ich brauche, und kleiner, als ich gern erzähle.',
      'Ganz genau habe ich das nie nachgemessen. Es reicht, um stolz zu sein, und nicht ganz, um anzugeben.',
      'Sagen wir so: Es hat schon bessere Tage gesehen, und ich habe die meisten davon mitgezählt.',
      'Genau richtig. Also auf dem Papier zu wenig, im Alltag gerade so, beim Putzen entschieden zu viel.',
      'Da gibt es zwei Zahlen, die offizielle und die, die ich nach dem zweiten Glas nenne.',
    ],
    many: [
      'Bei zwölf habe ich aufgehört zu zählen, und das war vor dem Frühstück.',
      'Mehr, als vernünftig ist, und immer noch eins weniger, als ich gern hätte.',
      'Genug, dass ich mich gelegentlich verzähle. Dann runde ich auf, das hebt die Stimmung.',
      'Es werden ständig mehr. Ich tue überrascht, dabei bin ich selbst schuld.',
      'Eine Handvoll, wenn jemand Strenges fragt. Sonst eher zwei Hände und ein Fuß.',
    ],
    team: [
      'Meistens allein, dann gibt es keinen Streit. Wenn doch jemand dazukommt, dann bitte mit Humor und eigener Tasse.',
      'Gute Leute, alle mit einer Macke, und zusammen ergibt das fast einen vernünftigen Menschen.',
      'Einer weiß alles besser, eine kann es wirklich, und ich bringe die Kekse mit. Es läuft.',
      'Mal so, mal so. Die Netten bleiben im Gedächtnis, die anderen in den Anekdoten.',
      'Das letzte Wort habe angeblich ich. Es lautet meistens: Na gut, dann machen wir es so.',
    ],
    regret: [
      'Ein paar Frisuren und zwei, drei Antworten, die mir erst auf der Treppe eingefallen sind. Den Rest würde ich wieder so machen.',
      'Ich würde alles noch einmal so machen, nur früher damit anfangen und öfter dabei sitzen.',
      'Eher das, was ich gelassen habe. Aus dem Unsinn, den ich gemacht habe, sind wenigstens Geschichten geworden.',
      'Manches schon. Aber die Umwege kannten die besseren Aussichten, also beschwere ich mich leise.',
      'Ich hätte öfter Nein sagen sollen und einmal Ja. Davon abgesehen bin ich mit mir ganz gut ausgekommen.',
    ],
    fear: [
      'Vor Stille, wenn es vorher laut war. Da bekomme ich Herzklopfen und werde sehr, sehr höflich.',
      'Ja, mehr als einmal. Die Knie haben gezittert, aber sie sind in die richtige Richtung gelaufen.',
      'Große Gefahren gehen, da habe ich keine Zeit zum Fürchten. Schlimm sind Wespen.',
      'Einmal war es knapp. Seitdem habe ich Respekt, eine gute Taschenlampe und immer einen Plan für den Rückweg.',
      'Mut habe ich erst hinterher, dann aber reichlich. Währenddessen halte ich mich einfach irgendwo fest.',
    ],
    first: [
      'Furchtbar nervös und eine halbe Stunde zu früh. Ich habe so getan, als gehörte ich zur Einrichtung.',
      'Es ging so ziemlich alles schief, nur die Laune nicht. Da wusste ich, dass ich bleibe.',
      'Ich erinnere mich vor allem an meine Hände. Die wussten nicht, wohin, und haben dann einfach angefangen.',
      'Unvergesslich, leider auch für alle anderen. Es wird bis heute nachgespielt.',
      'Ich hatte mir drei kluge Sätze zurechtgelegt. Heraus kam „Mahlzeit“, um neun Uhr früh.',
    ],
    earn: [
      'Es reicht für das Nötige und einmal im Monat für etwas völlig Unnötiges. Mehr Reichtum vertrage ich nicht.',
      'Reich wird man woanders. Hier wird man satt, müde und ziemlich zufrieden.',
      'Über Geld rede ich ungern, es hört sonst zu und geht.',
      'Mal mehr, mal weniger. In den Monaten mit weniger schmecken Kartoffeln überraschend gut.',
      'Weniger, als es wert ist, und mehr, als ich anfangs zu fragen wagte.',
    ],
    there: [
      'Grau mit Aussicht auf etwas weniger Grau. Die Leute grüßen trotzdem, das rechne ich ihnen an.',
      'Schön ist es, wenn man weiß, wohin man schauen muss. Ich schaue immer ein bisschen links vorbei.',
      'Frische Luft, weiter Blick, und irgendwer macht immer Krach. Man gewöhnt sich an alle drei.',
      'Im Moment ganz friedlich. Ein bisschen Wind, ein bisschen Licht, und einer pfeift falsch.',
      'Das Wetter kann sich nicht entscheiden. Ich habe sicherheitshalber Jacke und gute Laune dabei.',
    ],
    speaks: [
      'Deutsch, und in einigen anderen Sprachen kann ich sehr überzeugend nicken.',
      'Genug, um überall Kaffee zu bestellen und mich für den Akzent zu entschuldigen. „Grazie“ sitzt perfekt.',
      'Ein paar Brocken von vielem. „Merci“, „sorry“, „ciao“, damit kommt man durch die meisten Türen, auch wieder hinaus.',
      'Deutsch fließend, Englisch brauchbar und mit den Händen praktisch alles.',
      'Ich verstehe mehr, als ich spreche. Beim Fluchen ist es umgekehrt.',
    ],
    proud: [
      'Auf eine Sache, die niemand gesehen hat. Ich habe sie trotzdem ordentlich gemacht.',
      'Dass ich einmal geblieben bin, als alle schon gegangen waren. Am Ende hat genau das den Unterschied gemacht.',
      'Auf einen Zettel mit drei Worten: „Danke, hat geholfen.“ Der hat schon zwei Umzüge mitgemacht.',
      'An einem Dienstag hat einmal alles auf Anhieb geklappt. Ich habe niemandem davon erzählt, es hätte ja doch keiner geglaubt.',
      'Dass ich etwas zu Ende gebracht habe, das alle für verloren hielten. Ich übrigens auch, bis kurz vor Schluss.',
    ],
    mishap: [
      'Ich habe eine sehr ernste Rede gehalten, mit einem Preisschild am Ärmel. Es war reduziert.',
      'Einmal habe ich zehn Minuten lang die falsche Person getröstet. Sie sagte hinterher, es habe trotzdem gutgetan.',
      'Ich habe die Tür hinter mir zugezogen, sehr entschlossen. Der Schlüssel lag drinnen, meine Schuhe auch.',
      'Eine ganze Kanne Kaffee, ein wichtiger Stapel Papier, ein Niesen. Man konnte danach sehr gut sehen, was wirklich wichtig war.',
      'Ich wollte unauffällig hinausgehen und stand im Besenschrank. Aus Stolz bin ich noch eine Weile dringeblieben.',
    ],
    misses: [
      'Manchmal ein bestimmtes Lachen aus einem anderen Zimmer. Dann mache ich das Radio an und koche für zwei.',
      'Ab und zu, vor allem sonntags gegen fünf. Um sechs geht es meistens wieder.',
      'Den Geruch von früher, wenn jemand anders gekocht hat. Ich habe das Rezept, aber nicht den Geruch.',
      'Allein bin ich öfter, einsam selten. Der Unterschied ist ungefähr eine Tasse Tee.',
      'Ein paar Menschen, die zu weit weg sind. Ich schreibe ihnen in Gedanken lange Briefe und tippe dann „Na?“.',
    ],
    free: [
      'Spazieren gehen, Sachen reparieren, die nicht kaputt waren, und danach Sachen reparieren, die es jetzt sind.',
      'Sport mache ich regelmäßig, jedes Jahr im Januar. Sonst lese ich und nenne das Dehnen.',
      'Kartenspielen, am liebsten mit Leuten, die schlechter verlieren als ich. Es gibt nicht viele.',
      'Ich sitze gern irgendwo und schaue Leuten zu. Das kostet nichts und hat bessere Dialoge als das Fernsehen.',
      'Am liebsten nichts, aber im Freien. Dann zählt es als Hobby.',
    ],
    hears: [
      'Immer das, was alle schon vor drei Jahren gut fanden. Ich komme spät, aber mit voller Begeisterung.',
      'Etwas Altes mit viel Gefühl, und beim Refrain wird es bei mir laut. Nicht schön, aber laut.',
      'Am liebsten Krimis. Ich tippe grundsätzlich auf den Gärtner und bin jedes Mal beleidigt.',
      'Seit Wochen dasselbe, immer wieder von vorn. Inzwischen kann ich mitsprechen, das macht mich unbeliebt.',
      'Querbeet, Hauptsache, am Ende wird es nicht allzu traurig. Traurig kann ich selbst.',
    ],
    sweet: [
      'Schokolade. Die Tafel hat angeblich Stücke, ich habe das nie überprüft.',
      'Frisches Brot, noch warm. Bis nach Hause fehlt immer schon eine Ecke, und es war immer eine Maus.',
      'Noch eine Folge. Noch ein Keks. Und dann, aus Gründen der Gerechtigkeit, noch eine Folge.',
      'Käse, nachts, im Licht des Kühlschranks. Wir reden nicht darüber, der Käse und ich.',
      'Schnulzen. Ich behaupte, ich hätte was im Auge, und zwar jedes Mal an derselben Stelle.',
    ],
    rich: [
      'Erst mal tief schlafen. Dann allen, die mir je ein Bier ausgegeben haben, ein sehr gutes Bier ausgeben.',
      'Mehr Zeit, ein Bett, das nie kalt ist, und Socken, die paarweise bleiben. Der Rest wäre Angeberei.',
      'Ein kleines Haus mit einem viel zu großen Tisch. Und dann so lange einladen, bis der Tisch passt.',
      'Die Hälfte verschenken, ein Viertel verstecken, vom Rest Kuchen. Am Montag würde ich trotzdem wieder arbeiten.',
      'Vermutlich etwas Vernünftiges und etwas völlig Blödsinniges, und das Blödsinnige zuerst.',
    ],
    learn: [
      'Klavier, und zwar genau ein Stück, aber das so, dass alle denken, ich könnte noch mehr.',
      'Jonglieren. Im Übertragenen kann ich es schon, es fehlen nur die Bälle.',
      'Einmal im Heißluftballon fahren. Langsam, hoch oben, und keiner kann verlangen, dass ich kurz was erledige.',
      'Früh ins Bett gehen. Man hört davon so viel Gutes.',
      'Segeln, Töpfern oder Italienisch. Ich schwanke seit Jahren, und auch das Schwanken kann ich inzwischen ganz gut.',
    ],
    habit: [
      'Ich kontrolliere dreimal, ob die Tür zu ist. Beim vierten Mal bin ich dann schon unterwegs und drehe um.',
      'Ein Bleistiftstummel steckt immer in der Tasche. Papier nie, das wäre ja durchdacht.',
      'Ich rede mit Gegenständen. Die meisten hören besser zu, als man denkt, nur der Drucker nicht.',
      'Erst Kaffee, dann Worte. Wer die Reihenfolge ändert, bekommt von beidem nur die Hälfte.',
      'Ich summe, wenn ich nachdenke. Immer dasselbe Lied, und immer nur bis zur Stelle, die ich nicht kann.',
    ],
    start: [
      'Geduld, gute Schuhe und jemanden, der beim ersten Versuch nicht lacht. Oder der wenigstens mitlacht.',
      'Klein anfangen, viel zuschauen, und {frag|fragen Sie} immer die, die schon am längsten dabei sind. Die kennen die Abkürzungen.',
      'Talent hilft, Sturheit hilft länger. Die ersten zehn Versuche {wirfst du|werfen Sie} am besten fröhlich weg.',
      '{Fang|Fangen Sie} einfach an, und zwar schlecht. Gut wird es später, aber nur bei denen, die schlecht angefangen haben.',
      'Neugier, trockene Socken und ein dickes Fell. Alles andere kann man lernen oder ausleihen.',
    ],
    believes: [
      'Ich glaube nicht dran, aber ich klopfe auf Holz. Man muss es ja nicht herausfordern.',
      'An manchen Tagen ja, an Montagen nicht.',
      'Ich habe schon zu viel Seltsames erlebt, um Nein zu sagen, und zu viel Blödes, um Ja zu sagen.',
      'Sagen wir, ich halte den Platz frei. Falls doch was dran ist, soll es nicht stehen müssen.',
      'Beweisen kann ich nichts. Aber nachts um drei bin ich davon deutlich überzeugter als mittags.',
    ],
    younger: [
      'Laut, neugierig und ständig mit aufgeschlagenen Knien. Die Knie sind verheilt.',
      'Still, letzte Reihe, Blick aus dem Fenster. Draußen war der Unterricht einfach besser.',
      'Man hatte für mich etwas Ordentliches vorgesehen. Ich habe höflich zugehört und bin dann links abgebogen.',
      'Ein wandelndes Warum. Es gab Erwachsene, die sind meinetwegen auf die andere Straßenseite gegangen.',
      'Dünn, frech und immer hungrig. Zwei davon haben sich gehalten.',
    ],
    others: [
      'Angeblich bin ich stur. Ich habe lange darüber nachgedacht und sehe das nicht ein.',
      'Man sagt, ich sei am Anfang etwas schwierig und danach nicht mehr loszuwerden.',
      'Dass ich gut zuhöre und schlecht zurückrufe. Beides stimmt, leider auch in der Reihenfolge.',
      'Meistens Nettes, solange ich im Zimmer bin. Danach wird es vermutlich genauer.',
      'Raue Schale, weicher Kern, und beides etwas zu lange im Ofen. So hat man es mir mal erklärt.',
    ],
    busy: [
      'Es geht. Der Stapel ist hoch, aber er steht stabil, und ich lehne mich ab und zu dagegen.',
      'Heute ging es rund, und jetzt merke ich meine Füße einzeln. Für ein paar Worte reicht es immer.',
      'Ruhig bisher. Das sage ich sehr leise, sonst hört es jemand.',
      'Viel um die Ohren, aber nichts, was nicht zehn Minuten warten kann. Es tut nur immer so.',
      'Ein bisschen müde, ein bisschen stolz, und die Hälfte habe ich auf morgen vertagt. Ein normaler Tag also.',
    ],
  },
};
