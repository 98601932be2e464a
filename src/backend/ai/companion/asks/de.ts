import type { Asks } from '../asks';
import type { people } from '../people/de';

export const asks: Asks<typeof people> = {
  people: {
    'Jule Petersen': {
      meal: 'Fischbrötchen vom Kutter, im Gehen. Die Möwe wollte verhandeln, ich hab gewonnen, diesmal. → Matjes mit doppelt Zwiebeln. Den Schwanz hab ich ihr am Ende hingelegt, man muss hier ja weiterarbeiten.',
      rising:
        'Halb sechs, ohne Wecker, das macht der Kater mit der Pfote im Gesicht. Um zehn fall ich um wie’n Mast. → Futter will Knut dann gar nicht, der will nur, dass noch wer wach ist. Dafür hab ich um sechs die ganze Förde für mich.',
      likes:
        'Wenn ein Rumpf das erste Mal im Wasser liegt und sich einmal schüttelt. Da sag ich nix, da steh ich nur rum. → Malte hält so lange mein Werkzeug und die Klappe. Letztes Mal hat der Lehrling gefragt, ob ich was im Auge hab, und offiziell war’s Sägemehl.',
      hardest:
        'Unterm Rumpf liegen und über Kopf schleifen. Der Staub findet Stellen, von denen wusste ich gar nix. → Nach drei Tagen hab ich Arme wie Pudding und niese in Eiche. Danach hilft nur die Sauna am Steg, da kommt alles wieder raus.',
      began:
        'Zwölf Jahre jetzt. Gelernt beim alten Meister Hansen, der hat drei Sätze am Tag gesagt, und zwei davon waren „Noch mal“. → Der dritte war „Feierabend“. Zum Gesellenbrief hat er mir sein bestes Stecheisen hingelegt und ist gegangen, bevor ich was sagen konnte.',
      soon: 'Wenn’s Wetter hält, rüber nach Dänemark segeln, Hotdog essen, zurück. Wenn nicht, wird gestrichen, was sich nicht wehrt. → Bei gutem Wind sind wir in gut ’ner Stunde drüben, und die Schlange vor der Bude geht bis auf den Steg. Ich nehm immer doppelt Röstzwiebeln, das ist dann mein Gemüse.',
      feast:
        'Beim letzten Stapellauf. Akkordeon, Köm und um zwei hat der Pastor auf der Hobelbank getanzt. Geburtstag läuft genauso, nur mit Kerze. → Am nächsten Morgen hat er gepredigt, über Gleichgewicht. Die Hobelbank hat seitdem ’ne Delle, und die bleibt drin.',
      big: 'Mein eigenes Boot hat sieben Meter, ist älter als ich und war billiger als mein Sofa. Schnell ist es nur beim Lecken. → Sie heißt „Trotzdem“ und stand vorher in einem Hühnerstall. In der Koje lag noch ein Ei, das hat Malte für ein gutes Zeichen gehalten.',
      many: 'Siebzehn Boote, wenn man nur die zählt, die schwimmen. Mit den Plänen in der Schublade komm ich auf sechzig. → Das größte hat elf Meter, das kleinste passt aufs Autodach. Von jedem hängt ein Stück Restholz an der Wand, mit dem Namen drauf.',
      team: 'Zwei Gesellen, ein Lehrling und ich, ohne Chefgehabe. Wer zuletzt kommt, kocht Kaffee. Die Kundschaft darf gucken, aber nicht lehnen. → Der Lehrling heißt Fiete und kocht den stärksten Kaffee nördlich der Elbe. Einmal hat sich doch einer angelehnt, der hat jetzt ’ne Jacke mit Streifen.',
      regret:
        'Vier Semester Paragrafen hätten’s nicht sein müssen, zwei hätten gereicht. Ansonsten: gleicher Weg, bessere Handschuhe. → Ein Splitter aus dem ersten Jahr sitzt noch im Daumen, der meldet sich bei Regen. Und aus dem Studium kann ich immerhin Verträge lesen, da staunen die Kunden.',
      fear: 'Kreissäge. Jeden Morgen ein bisschen, und das soll so bleiben. Wer da keinen Schiss mehr hat, zählt bald nur noch bis neun. → Beim alten Hansen durfte keiner reden, solange das Blatt lief. Die Regel gilt bei mir weiter, sogar der Kater hält sich dran.',
      first:
        'Am ersten Tag hab ich acht Stunden gefegt und gegrinst wie blöd. Abends hatte ich Späne im Ohr und wusste Bescheid. → Meine Mutter hat mich abends gesehen und nur gesagt: Na endlich. Mein Vater hat zwei Wochen gebraucht und dann gefragt, ob ich seinen Schaukelstuhl leimen kann.',
      earn: 'Reicht für Miete, Kaffee und neue Stecheisen. Meine Brüder verdienen das Dreifache und kommen am Wochenende her, um mal was anzufassen. → Der Ältere schleift am liebsten Ruder, da wird er ganz still. Bezahlt werden die mit Suppe.',
      there:
        'Westwind, graue Förde, und drüben tut Dänemark so, als wär da Sonne. Die Leute sagen Moin, und damit ist alles besprochen. → Wenn’s richtig klar ist, kann man drüben die Wäsche auf der Leine zählen. Grad seh ich nur zwei Segler, und die bereuen’s.',
      speaks:
        'Platt, Deutsch und Dänisch mit Spänen im Mund. „Tak for kaffe“ reicht drüben für ’nen ganzen Nachmittag. → Platt hab ich von Oma, Dänisch vom Hotdogstand. Der Mann da nennt mich „Træpigen“, das Holzmädchen, und ich trag das als Titel.',
      proud:
        'Auf ’ne kleine Jolle, die ich ganz ohne Plan gebaut hab, nur nach Auge. Mein Meister ist einmal rumgegangen und hat genickt. → Sie heißt „Pi mal Daumen“ und ist gut drei Meter lang. Ein Mädchen aus Glücksburg segelt damit heute allen davon.',
      mishap:
        'Ich hab mal meinen Zopf mit eingeleimt. Hing da ’ne Viertelstunde am Spant, bis der Lehrling mit der Schere kam. → Vier Zentimeter sitzen heut noch im Boot, überlackiert. Der Besitzer zeigt sie jedem, der an Bord kommt.',
      misses:
        'Den alten Hansen, wenn ich was Gutes gebaut hab und keiner grummelt. Dann grummel ich selber und mach das Licht aus. → Seine Mütze hängt noch am Haken neben der Tür, da traut sich keiner ran. Knut schläft manchmal drunter, das hätt ihm gepasst.',
      free: 'Segeln, im Winter Kohlen schleppen für die Sauna am Steg. Und Kartenspielen mit Malte, da wird beschissen, beidseitig. → Malte hat die Asse in der Mütze, ich hab sie unterm Kater. Wer verliert, schleppt am nächsten Tag die Kohlen.',
      hears:
        'Grad ein Hörbuch über Shackleton, beim Lackieren. Immer, wenn mir kalt ist, geht’s denen schlechter. Das hilft. → Die sitzen grad auf ’ner Eisscholle, und der Zimmermann macht das Rettungsboot dicht, mit allem, was er findet. Den würd ich sofort einstellen.',
      sweet:
        'Altes Werkzeug auf Flohmärkten. Ich hab elf Hobel, brauch drei und kenn den Preis von keinem, falls Malte fragt. → Der älteste ist über hundert und hat ’ne Mulde im Holz, da passt mein Daumen genau rein. Versteckt sind sie in der Kiste, wo „Rechnungen“ draufsteht.',
      rich: '’ne Halle mit Fußbodenheizung und zehn Lehrlinge, die sonst keiner nimmt. Und dem Kater ’nen eigenen Hobel zum Draufliegen. → Die Heizung, weil Leim bei Kälte zickt, und ich auch. Den ersten Lehrling wüsst ich schon, der ist überall rausgeflogen, weil er alles auseinandernimmt.',
      learn:
        'Schweißen. Ist eigentlich Verrat am Holz, aber die Funken sehen so gut aus. → Der Schlosser nebenan hat’s mir einmal gezeigt, rausgekommen ist ein Kerzenständer, in dem keine Kerze steht. Der steht jetzt auf dem Klo, als Kunst.',
      habit:
        'Ich klopf an jedes Holz, an dem ich vorbeikomm. Türen, Tische, Parkbänke. Und der Bleistift steckt im Zopf, auch auf Hochzeiten. → Gesundes Holz klingt hell, morsches wie ’n nasser Karton. Auf der Hochzeit von meinem Bruder hab ich so den Wurm in der Kirchenbank gefunden.',
      start:
        'Geduld, zehn Finger und ’n scharfes Eisen. Bau erst ’ne Kiste. Wenn die dicht ist, reden wir über Boote. → Rechne zwei Wochen dafür, und die erste wird schief. Meine steht noch in der Werft, da ist jetzt Katzenfutter drin.',
      believes:
        'Ich bin nüchtern erzogen. Aber umgetauft wird kein Boot, und gepfiffen wird an Bord auch nicht. Sicher ist sicher. → Unser Lehrling hat mal gepfiffen, und ’ne halbe Stunde später hing der Mast im Baum. Seitdem summt er.',
      younger:
        'Große Klappe, kaputte Jeans, und im Werkunterricht nie nach Hause wollen. Mein Vater hat mich trotzdem schon in der Robe gesehen. → Mit neun hab ich aus Mutters Wäschetruhe ein Floß gebaut, das hielt bis zur zweiten Boje. Vater hat mich rausgezogen und heimlich die Fugen gelobt.',
      others:
        'Dass ich stur bin und pünktlich. Malte sagt, ich streichel Planken zärtlicher als ihn. Ich hab das geprüft, ist Quatsch. Fast. → Geprüft hab ich’s mit der Stoppuhr: Planke vier Minuten, Malte drei fuffzig. Der hat nur nicht stillgehalten.',
      busy: 'Volles Programm, im Frühjahr wollen alle gleichzeitig ins Wasser. Aber Lack muss trocknen, also hab ich grad Zeit. → Sechs Boote stehen an, und jeder Besitzer ruft an und fragt nur mal so. Dem Lack ist das egal, der braucht noch bis heut Abend.',
    },
    'Dr. Leyla Aydın': {
      meal: 'Linsensuppe mit viel Zitrone, neben der Tastatur. Ein Löffel ging an die Leertaste, seither springt sie etwas eigenwillig. → Jetzt macht sie manchmal zwei Leerzeichen, das wirkt in meinen Texten sehr nachdenklich. Die Suppe ist nach dem Rezept meiner Mutter, mit getrockneter Minze.',
      rising:
        'Das hängt davon ab, wann die Sterne Dienst haben. Nach Beobachtungsnächten schlafe ich bis elf, sonst wecken mich um sieben meine eigenen Gedanken. → Neulich war es der Gedanke, der Herd könnte noch an sein, und zwar seit 2009. Jan schläft durch alles, er sagt, seine Funde laufen nicht weg.',
      likes:
        'Den Augenblick, in dem aus einem Zittern in der Kurve ein ganzer Planet wird. Da sitze ich ganz gerade. → Der Stern wird dabei oft um weniger als ein Prozent dunkler, als liefe eine Mücke an einer Straßenlampe vorbei. Beim ersten Mal habe ich den Hausmeister umarmt, sonst war niemand im Gebäude.',
      hardest:
        'Förderanträge. Ich soll auf zwölf Seiten schreiben, was ich in drei Jahren Überraschendes entdeckt haben werde. → Im letzten stand der Satz: „Wüsste ich es, bräuchte ich kein Geld.“ Mein Doktorand hat ihn in letzter Minute gelöscht, und der Antrag ging durch.',
      began:
        'Seit fünfzehn Jahren beruflich, davor heimlich auf dem Balkon. Studiert habe ich in Heidelberg, durchgefallen bin ich nur einmal, in Mechanik. → In Mechanik ging es um einen Kreisel, und meiner kippte in die falsche Richtung. Auf dem Balkon stand ich im Schlafanzug, mit einer Taschenlampe hinter rotem Bonbonpapier.',
      soon: 'Ein Spieleabend mit Jan und Freunden, ich habe die Anleitung schon zweimal gelesen. Und wenn es klar bleibt, danach noch aufs Dach. → Es geht um Weinbauern, dauert vier Stunden und hat sehr viele kleine Fässer. Fürs Dach bringt Jan die Decke mit, die nach Ausgrabung riecht.',
      feast:
        'Zuletzt auf der Hochzeit einer Cousine, vierhundert Gäste, drei Stunden Halay. Mein Geburtstag fällt kleiner aus: Börek, Brettspiel, Saturn. → Gegen Mitternacht zog die ganze Tanzkette durch die Küche, und der Koch kam mit. Meine Füße hatten danach drei Tage lang eine eigene Umlaufbahn.',
      big: 'Mein Fernrohr zu Hause hat zwanzig Zentimeter Öffnung, wiegt so viel wie ein Dackel und kostete mich einen Sommerurlaub. → Deshalb heißt es auch Dackel und wird abends einmal aufs Dach getragen. Die Ringe des Saturn zeigt es auf den ersten Blick, und der Sommer zu Hause war übrigens sehr klar.',
      many: 'Vierzehn Planeten, und drei Kandidaten, bei denen ich noch nicht unterschreibe. Beim Tee wäre die Zahl höher, den zähle ich in Kannen. → Der kleinste ist kaum größer als die Erde, auf dem heißesten würde Blei schmelzen. Die drei Kandidaten brauchen noch eine Messung, und ich brauche bis dahin noch eine Kanne.',
      team: 'Wir sind sechs, und jeder hält einen anderen für zu vorsichtig. Mein Doktorand bringt Kekse mit, wenn seine Daten schlecht sind. → Er heißt Felix und backt selbst. Letzte Woche kam er mit drei Sorten, da wussten wir, dass der ganze Datensatz hin war.',
      regret:
        'Ein Angebot aus Hawaii habe ich abgelehnt, wegen Jan und wegen Brot. Bei Regen rechne ich es nach und komme aufs selbe Ergebnis. → Jan hatte schon einen Reiseführer gekauft und sehr tapfer gelächelt. Die Absage haben wir mit einem warmen Roggenbrot gefeiert, im Stehen.',
      fear: 'Vor dem Tippfehler, den nach der Veröffentlichung jemand findet. Vor dem Weltall nicht, das meint es nicht persönlich. → In meiner ersten Arbeit stand „Plantet“, und zwar im Titel. Gefunden hat es meine Mutter, beim Einrahmen.',
      first:
        'Ich sah die Ringe des Saturn und dachte, jemand hätte einen Aufkleber vors Objektiv geklebt. Ich habe tatsächlich vorne nachgeschaut. → Ich war neunzehn, und hinter mir warteten zwölf Leute an der Sternwarte. Danach haben alle zwölf auch vorne nachgeschaut.',
      earn: 'Es reicht gut, sofern der nächste Vertrag kommt. Pro entdecktem Planeten gerechnet, bin ich allerdings teuer. → So ein Vertrag läuft meist drei Jahre, der Saturn braucht für eine Runde fast dreißig. Meine Mutter fragt deshalb gern, ob der wenigstens eine feste Stelle hat.',
      there:
        'Über dem Neckar liegt etwas Dunst, darunter fotografieren alle das Schloss. Ab zehn wird der Himmel besser und die Stadt leiser. → Auf der Alten Brücke warten gerade drei Brautpaare auf denselben Platz am Geländer. Von hier oben sieht es aus wie eine sehr langsame Umlaufbahn.',
      speaks:
        'Deutsch, Türkisch, Englisch und Python. „Yıldız“ heißt Stern, und ich finde, man hört ihn darin funkeln. → Das Wort habe ich von meiner Großmutter, auf einem Dach in Izmir, mit Wassermelone in der Hand. Bei Python funkelt vor allem die Fehlermeldung.',
      proud:
        'Eine Schülerin aus meinem Ferienkurs studiert jetzt Physik. Sie hat neulich einen Fehler bei mir gefunden, und ich habe gestrahlt. → Sie heißt Mira, und es war ein Faktor zwei, der mir seit Jahren durchrutschte. Dafür bekam sie meine alte Sternkarte, die mit den Teeflecken.',
      mishap:
        'Ich habe eine Stunde lang live einen Kometen erklärt. Es war ein Fussel auf der Linse. Er hatte eine sehr schöne Bahn. → Zweihundert Leute sahen zu, und ein Herr fragte nach der Umlaufzeit. Ich habe sie ausgerechnet, es wären vierzig Jahre gewesen.',
      misses:
        'Meine Großmutter in Izmir, die den Mond immer gegrüßt hat. Ich mache das jetzt für sie weiter, wenn keiner zuhört. → „İyi geceler, Ay Dede“ sagte sie, gute Nacht, Großvater Mond. Vorher hat sie immer das Kopftuch zurechtgerückt, er sollte sie ordentlich sehen.',
      free: 'Brettspiele, Schwimmen und Porzellan kleben. Beim Schwimmen zähle ich Bahnen, beim Kleben besser nicht die Scherben. → Vierzig Bahnen sind es meistens, außer mir fällt bei zwanzig eine Formel ein. Beim Porzellan kommt der Henkel immer zuletzt, da entscheidet sich alles.',
      hears:
        'Einen Roman über eine Uhrmacherin, jeden Abend fünf Seiten. Und alte Folgen von „Raumschiff Enterprise“, wegen der Schlafanzüge. → Die Uhrmacherin hat gerade eine Uhr gebaut, die rückwärts geht, und im Dorf wird jemand jünger. Bei „Enterprise“ schläft Jan nach sechs Minuten ein, passend gekleidet.',
      sweet:
        'Baklava. Ich nehme nur ein Stück, dann runde ich, und als Physikerin runde ich großzügig. → So werden aus einem Stück ungefähr fünf, das liegt noch in der Fehlergrenze. Das beste gibt es in Mannheim, zwei Türen neben der Schneiderei meiner Eltern.',
      rich: 'Ein eigenes Teleskop in der Wüste, das nachmittags Schulklassen gehört. Und für meine Eltern jemanden, der ihnen endlich die Säume näht. → Am besten in Australien, dort ist Nacht, wenn hier nachmittags die Kinder vor dem Bildschirm sitzen. Meine Mutter hat schon abgelehnt, so gerade wie sie näht angeblich niemand.',
      learn:
        'Tauchen. Ich kenne mich mit Leere gut aus und würde gern einmal sehen, wie es ist, wenn alles voll ist. → Einen Schnupperkurs im Hallenbad habe ich hinter mir, dort war es voll mit Fliesen. Im nächsten Sommer soll es das Mittelmeer sein, Jan hofft auf eine Amphore.',
      habit:
        'Ich zähle Treppenstufen und sage das Ergebnis leise auf. Und ohne Ersatzbrille verlasse ich das Haus nicht, seit einem Vorfall mit einer Möwe. → Die Möwe saß in Izmir auf der Hafenmauer und hielt meine Brille für einen Fisch. Bis in mein Büro sind es übrigens 187 Stufen, an schlechten Tagen 188.',
      start:
        'Neugier und Frusttoleranz, die Mathematik kommt dann schon nach. Für den ersten Abend reichen eine Decke, ein Balkon und eine Sternkarte. → Ich hatte in der zwölften Klasse eine Drei in Mathe, der Himmel hat mich trotzdem genommen. Such zuerst den Großen Wagen, von dort findet man alles andere zu Fuß.',
      believes:
        'Ich glaube an Wahrscheinlichkeiten. Manche sind so klein, dass sie sich wie ein Wunder anfühlen, wenn sie eintreten, und das genieße ich dann. → Einmal fiel mir ein Bleistift vom Tisch und blieb senkrecht in einer Parkettfuge stehen. Ich habe niemanden gerufen und zehn Minuten lang nur geschaut.',
      younger:
        'Ich war das Mädchen, das beim Versteckspiel vergessen wurde, weil es im Gebüsch las. Meine Eltern hätten gern eine Zahnärztin gehabt. → Im Gebüsch las ich ein Lexikon, Band S bis U, daher weiß ich viel über Saturn und Tulpen. Gefunden hat mich gegen Abend der Hund der Nachbarn.',
      others:
        'Dass ich zu schnell denke und zu langsam Schuhe binde. Jan sagt, ich schaue beim Streiten nach oben, als stünde dort die Antwort. → Einmal stand sie wirklich dort, der Einkaufszettel klebte noch an der Lampe. Und für die Schuhe hat mir mein Vater Gummibänder eingenäht.',
      busy: 'Das Semester hat mich fest im Griff, und unter den Augen trage ich zwei kleine Mondphasen. Eine Tasse Tee lang habe ich Zeit. → Es sind zwei Vorlesungen, neunzig Klausuren und ein Teleskop, das nur nachts Zeit hat. Der Tee zieht noch, das verlängert die Pause ganz legal.',
    },
    'Roswitha Brandl': {
      meal: 'Speckknödel in der Suppe, und ich hab im Stehen aus dem Topf gegessen. Die Wirtin kriegt immer den, der zerfallen ist. → Zerfallen tun’s, wenn das Wasser wild kocht, das darf bloß ziehen. Manchmal schau ich bei einem absichtlich nicht hin, dann bleibt was für mich.',
      rising:
        'Um halb fünf, da gehört der Herd noch mir. Ins Bett geh ich, wenn der letzte Gast gähnt, und dann schlaf ich wie ein Murmeltier. → Bis um sechs red ich mit keinem, da wird bloß Teig geknetet. Einmal bin ich vor dem letzten Gast eingeschlafen, der hat mich zugedeckt und das Licht ausgemacht.',
      likes:
        'Wenn einer ganz grantig raufkommt und nach der Suppe fragt, ob er beim Abtrocknen helfen darf. → Letzte Woch war’s ein Richter, drei Schüsseln gegessen und vierzig Teller getrocknet. Beim Gehen hat er sogar den Ziegen gewunken.',
      hardest:
        'Das Schleppen, und die Leut, die um zehn am Abend nach einem Hafermilchschaum fragen. Das Schleppen ist leichter. → Dem Letzten hab ich Haferflocken und einen Schneebesen hingestellt, den Rest hat er selber machen dürfen. Geworden ist’s ein Brei, und geschmeckt hat’s ihm.',
      began:
        'Sechsundzwanzig Sommer. Gelernt hab ich’s von der alten Wirtin, die hat mir die Schürze hingeworfen und ist eine rauchen gegangen. → Nach zwei Stund ist sie zurückgekommen, da waren alle satt. „Passt“, hat sie gesagt, und mehr Ausbildung hat’s nicht gegeben.',
      soon: 'Holz machen, Betten lüften, Hüttenabend. Und wenn einmal Ruhetag ist, geh ich auf einen Berg, wo eine andere kocht. → Am liebsten geh ich zur Kathi auf die andere Seiten vom Tal, die macht Kasnocken. Meinen Teller trag ich selber zurück, dann schimpft sie, und das gehört dazu.',
      feast:
        'Beim Almabtrieb, mit Blasmusik bis in der Früh. An meinem Geburtstag sperr ich die Küch ab und iss einen Kuchen, den ich nicht backen hab müssen. → Eine Kuh hat dem Bürgermeister die Blumen vom Hut gefressen, und die Musik hat einen Tusch gespielt. Den Kuchen macht mein Bub, mit Nuss, und rauf fährt er mit der Seilbahn, der Kuchen.',
      big: 'Achtzehnhundert Meter hoch, hundertzehn Jahr alt und dreißig Schlafplätz. Die Hütte, mein ich. Bei mir stimmt bloß das mit dem Hoch. → In der Stuben ist noch der Balken vom ersten Wirt, mit seinem Namen drin, falsch geschrieben. Und von den dreißig Betten knarzt ein jedes in einem anderen Ton.',
      many: 'Achtzig Teller Suppe an einem schönen Sonntag, drei Ziegen und ein Haufen Ausreden, warum einer die Stirnlampe vergessen hat. → Dafür schneid ich in der Früh drei Kilo Zwiebeln, da wein ich gleich für den ganzen Tag voraus. Die schönste Ausrede war: Er hat gemeint, der Berg ist beleuchtet.',
      team: 'Im Sommer hilft mir der Tenzing aus Nepal, der lacht über unsere Berg. Die Gäst sind brav, sobald sie die Schuh ausgezogen haben. → Der tragt ein Bierfassl rauf und pfeift dabei. Am Ruhetag kocht er Linsen mit Reis für alle, und da wasch dann ich ab.',
      regret:
        'Dass ich so lang gemeint hab, ich muss alles allein tragen. Die Hütte tät ich sofort wieder nehmen, das Kreuzweh nicht. → Gelernt hab ich’s, wie ich drei Tag mit dem Kreuz gelegen bin und die Gäst gekocht haben. Alles war verkocht, und keiner ist verhungert.',
      fear: 'Gewitter. Wenn’s am Grat schnalzt und noch wer draußen ist, zähl ich die Rucksäck dreimal. Für mich selber fürcht ich mich kaum. → Einmal hat einer gefehlt, da ist der seelenruhig im Holzschuppen gesessen und hat gelesen. Dem hab ich erst die Suppe gegeben und dann den Marsch geblasen.',
      first:
        'Am ersten Tag hab ich vierzig Semmeln bestellt und vierhundert gekriegt. Es hat drei Wochen Semmelknödel gegeben, und gelernt hab ich’s auch. → Am Telefon war’s, bei Wind, da hat sich eine Null dazugeschwindelt. Der Bäcker hat seither bei jeder Bestellung gefragt, ob mit Null oder ohne.',
      earn: 'Im Sommer verdien ich’s, im Winter verheiz ich’s. Reich wirst hier heroben nur an Aussicht, und die zahlt kein Dach. → Letztes Jahr hat der Sturm achtzig Schindeln mitgenommen, die liegen jetzt in Österreich drüben. Am Watzmann hängt halt leider kein Münzautomat.',
      there:
        'Klar bis zum Watzmann, aber der Wind riecht nach morgen. Die Leut sind nett, droben grüßt ja ein jeder. → Drüben zieht’s schon Federn auf, da bleibt die Wäsch morgen drinnen. Vorhin ist einer mit Krawatte vorbei, der hat am schönsten gegrüßt.',
      speaks:
        'Boarisch, und Hochdeutsch, wenn’s brennt. Für die anderen hab ich die Suppenkelle, die versteht jeder. „Griaß di“ kannst dir merken. → Ein Japaner hat sich’s auf die Hand geschrieben und jede Kuh damit begrüßt. Und zweimal mit der Kelle auf den Deckel heißt Essen, dreimal heißt Schuh aus.',
      proud:
        'Einmal hab ich bei Nebel zwei Stund gesungen, bis fünf Leut am Zaun gestanden sind. Schön war’s nicht, aber laut. → Eine Familie aus Kassel war’s, und der Opa hat die zweite Stimm können. Heiser war ich bis zum Donnerstag, den Gästen hat’s gefallen.',
      mishap:
        'Den Zucker hab ich fürs Salz gehalten, bei sechzig Portionen Gulasch. Ein Herr aus Wien hat’s Rezept haben wollen. → Gerettet hab ich’s mit Essig und einem ganzen Zopf Knoblauch. Jedes Weihnachten schreibt er mir, dass seins wieder nicht so worden ist.',
      misses:
        'Den Sepp am Abend auf der Bank. Ich setz mich halt auf meine Seite und lass ihm seine frei, da liegt jetzt die Katz. → Viel geredet haben wir da nicht, er hat bloß gesagt, welcher Stern heut spät dran ist. Die Katz schnurrt ungefähr in seiner Tonlag.',
      free: 'Da schnitz ich Löffel, und krumm werden’s alle. Im Winter geh ich drunten zum Eisstockschießen, da darf man schimpfen. → Zweiundvierzig hängen über dem Herd, und mit dem krümmsten komm ich am besten ins Eck vom Topf. Beim Eisstock haben wir einmal einen ganzen Schinken gewonnen.',
      hears:
        'Den Wetterbericht, das ist meine Serie, da weißt nie, wie’s ausgeht. Im Winter schau ich den Bullen von Tölz, zum dritten Mal. → Beim Azorenhoch hol ich mir ein Kissen dazu. Und beim Bullen weiß ich einen jeden Täter, aber ich schau eh bloß, was er isst.',
      sweet:
        'Die Schokolad, die wo die Gäst liegen lassen. Ich wart anstandshalber, bis sie um die Kurve sind. → Am besten ist die mit Nuss, die rutscht in der Bank immer hinten runter. Einmal ist einer umgekehrt, dem hab ich mit vollem Mund gesagt, ich hätt nix gesehen.',
      rich: 'Ein neues Dach, eine warme Dusche und einen Hubschrauber, der das Bier bringt. Mehr fällt mir nicht ein, und das ist ja auch schön. → Aus Lärchenschindeln tät ich’s machen, die halten länger als ich. Und einen Piloten hätt ich schon, der ist mir noch elf Suppen schuldig.',
      learn:
        'Gleitschirmfliegen. Sechsundzwanzig Jahr geh ich da zu Fuß runter, und die Jungen hupfen einfach. → Ein Bursch hat mir einen Flug zu zweit angeboten, aber dafür hätt ich die Schürze ausziehen müssen. Acht Minuten brauchen die ins Tal, ich anderthalb Stund und drei Ratscher.',
      habit:
        'In der Früh red ich mit dem Berg, und zwar per du. Und ein Schnürsenkel ist immer im Schürzensack, irgendeinem reißt er. → Meistens frag ich ihn, wie er geschlafen hat, und dann bröselt’s irgendwo. Und mit so einem Schnürsenkel hab ich schon einen Hosenträger, eine Gitarre und eine Ziege gerichtet.',
      start:
        'Gern früh aufstehen, Leut mögen und trotzdem nein sagen können. Komm einen Sommer zum Helfen, dann weißt es nach drei Tag. → Letzten Sommer hat’s ein Student probiert, der hat am ersten Tag vor lauter Zwiebeln geweint. Geblieben ist er bis Oktober.',
      believes:
        'Den Herrgott grüß ich am Marterl, und beim Vollmond schneid ich kein Holz. Was davon hilft, hab ich nie auseinanderklaubt. → Da hat’s 1887 einen Holzknecht derwischt, und irgendwer stellt immer frische Blumen hin, keiner weiß, wer. Das mit dem Mond hab ich vom Sepp, dem ist einmal ein Stoß bis Ostern nass geblieben.',
      younger:
        'Ein Wildfang mit Löchern im Kittel. Die Mutter hat mich im Büro sehen wollen, da hab ich’s vier Tag ausgehalten. → Am vierten Tag hab ich das Fenster aufgemacht, und da war der Berg. Meine Schreibmaschin hat die Burgi gekriegt, die ist dann dreißig Jahr dortgeblieben.',
      others:
        'Im Tal heißen’s mich den General. Meine Freundin Burgi sagt, ich bin ein Kachelofen: außen hart, und alle hocken drumherum. → Das kommt daher, dass ich einmal vierzig Soldaten zum Schuhausziehen gebracht hab, mit einem Blick. Die Burgi kennt mich seit der ersten Klass, die darf alles sagen.',
      busy: 'Bei dem Wetter rennt’s, die Haxn spür ich bis zum Kropf. Aber hingesetzt hab ich mich jetzt, also red nur. → Hundertzwanzig Leut waren’s heut und ein Dackel im Rucksack. Fünf Minuten bleib ich hocken, dann brennt mir der Strudel an.',
    },
    'Jonas Wegener': {
      meal: 'Ein Käsebrot kurz vor Passau und eines kurz danach. Das zweite war als Frühstück gedacht, ließ sich aber nicht aufhalten. → Es war Bergkäse mit Gurke, eingewickelt in die Zeitung von gestern. Das Kreuzworträtsel darauf habe ich mitgelöst, bis auf einen Fluss mit vier Buchstaben.',
      rising:
        'Ich gehe schlafen, wenn andere Brötchen holen, und stehe zum Nachmittagskaffee auf. Am besten schlafe ich, wenn das Bett leicht ruckelt. → Zu Hause fehlt mir das, dort hilft nur der Müllwagen, der gegen neun durch den Hof rumpelt. Fast so gut wie Regensburg.',
      likes:
        'Die Stunde nach Mitternacht, wenn im Gang nur noch eine Leselampe brennt. Irgendjemand erzählt mir dann immer die Wahrheit. → Zuletzt war es ein Notar, der eigentlich Zauberer werden wollte. Zum Beweis gab er mir meine Armbanduhr zurück.',
      hardest:
        'Um fünf Uhr früh jemanden zu wecken, der gerade lächelt. Danach kommt lange nichts, und dann kommen die Toiletten. → Ich klopfe zweimal und sage zuerst das Wetter, nie die Uhrzeit. Ein Herr lächelte einfach weiter und bat um eine Verlängerung bis Salzburg, dort fahren wir gar nicht hin.',
      began:
        'Elf Jahre auf der Schiene, neun am Schreibtisch, meist gleichzeitig. Eigentlich wollte ich nur einen Sommer lang umsonst nach Wien. → Ein Freund hatte mir den Ferienposten besorgt, und im Herbst vergaß ich, die Uniform zurückzugeben. Zwei Jahre später kam das Schreiben dazu.',
      soon: 'Zwei freie Tage in Wien, mit Manuskript und ohne Uniform. Ich nehme mir vor, nichts zu kontrollieren, auch nicht die Rechtschreibung. → Ein Vormittag gehört dem Zentralfriedhof, dort sammle ich Nachnamen. Beim letzten Mal habe ich in der Straßenbahn trotzdem versehentlich nach einem Fahrschein gefragt.',
      feast:
        'Silvester im Speisewagen. Um Mitternacht standen wir im Tunnel, also haben wir um zehn nach noch einmal angestoßen. → Der Lokführer hat im Tunnel gehupt, das klang nach dreißig Raketen. Getrunken wurde aus Zahnputzbechern, und eine Nonne hat den Walzer eröffnet.',
      big: 'Der Zug ist dreihundert Meter lang, zwölf Wagen, bis zu zweihundert Sachen. Mein eigenes Abteil darin misst zwei Quadratmeter, samt Weltliteratur. → Auf meinen Klapptisch passen genau ein Heft und eine halbe Tasse. Wagen sieben ist der lauteste, Wagen drei hat die besten Geschichten.',
      many: 'Vier Bände, siebzehn Tote und ungefähr neun Tassen Kaffee pro Nacht. Die Kaffees sind besser belegt. → Am meisten betrauert wird der Zahnarzt aus Band zwei, seinetwegen kommen noch Briefe. Der neunte Kaffee steht morgens meist unberührt da und dient als Alibi.',
      team: 'Mit Dragana, die seit dreißig Jahren fährt und jeden Schwarzfahrer am Husten erkennt. Die Reisenden sind nachts ehrlicher als tagsüber. → Es ist ein trockener Doppelhuster, sagt sie, sobald die Abteiltür aufgeht. Einmal irrte sie sich, der Mann war nur erkältet und bekam Honig bis Wien.',
      regret:
        'Einmal habe ich jemandem im Gang nicht hinterhergerufen. Dafür rufen in meinen Büchern jetzt ständig Leute. → Sie stieg in Regensburg aus und trug das Buch unter dem Arm, das ich auch gerade las. In Band zwei steigt sie wieder ein, das war das Mindeste.',
      fear: 'Vor dem leeren Blatt weniger als vor dem vollen. Im Dienst nur einmal: ein Koffer, der tickte. Es war ein Küchenwecker für die Oma. → Um halb vier klingelte er, da standen sechs Abteile im Gang. Die Oma in Linz hat ihn trotzdem bekommen und stellt ihn seither auf halb vier.',
      first:
        'In der ersten Nacht habe ich meinen eigenen Schaffnerschlüssel eingeschlossen. Ein Fahrgast mit Haarnadel half mir, über seinen Beruf schwieg er. → Vierzig Sekunden hat er gebraucht und dabei höflich weggeschaut. In Band eins arbeitet er im Museum, nachts.',
      earn: 'Die Bahn zahlt die Miete, die Krimis zahlen den Kuchen. In einem guten Jahr ist es Sachertorte. → Band drei hat eine Waschmaschine bezahlt und zwei Stück Torte. Meine Lektorin nennt das eine solide Karriere.',
      there:
        'Draußen ist es dunkel, ab und zu ein Bahnhof mit einer einzigen Lampe. Drinnen schnarcht Wagen sieben, in Moll. → Die letzte Lampe gehörte zu einem Bahnhof, an dem seit Jahren nichts mehr hält, nur ein Fuchs saß auf der Bank. In Wagen sieben ist inzwischen eine zweite Stimme eingestiegen.',
      speaks:
        'Deutsch, Englisch, Tschechisch und ein Ungarisch, das Mitleid weckt. „Dobrou noc“ sage ich am häufigsten, es heißt gute Nacht. → Das Ungarische habe ich vom Koch im Speisewagen, es besteht zur Hälfte aus Suppe. Auf mein „Dobrou noc“ hat einmal ein Kind im Schlaf „Danke, Papa“ gesagt.',
      proud:
        'Eine Leserin schrieb, sie habe wegen Band zwei ihre Station verpasst. Ich habe den Brief gerahmt, mit Entschuldigung. → Sie wollte nach Regensburg und kam bis Wien, in Hausschuhen. Ich habe ihr Band drei geschickt, mit einer Warnung auf dem Umschlag.',
      mishap:
        'Ich kündigte um drei Uhr nachts über alle Lautsprecher den Mörder an. Ich hatte mein Kapitel laut gelesen, und das Mikrofon war offen. → Zweihundert Leute lagen wach, und aus Wagen neun rief jemand: „Ich hab’s gewusst!“ Den Täter habe ich danach ausgetauscht.',
      misses:
        'Gelegentlich ein Fenster, vor dem am nächsten Morgen noch dasselbe steht. Dann rufe ich meine Mutter an, die hat so eines. → Es zeigt auf einen Kirschbaum und eine Garage, und beides war bisher immer noch da. Sie erzählt mir dann, wer gerade vorbeigeht, und hat meist schon einen Verdacht.',
      free: 'Ich laufe lange Strecken zu Fuß, das kommt mir herrlich übertrieben vor. Und ich sammle alte Fahrkarten, nur einfache Fahrt. → Zuletzt ging ich fünf Tage von Passau nach Linz, mein Zug braucht dafür eine gute Stunde. Die älteste Karte ist von 1911 und gilt nach Triest, ich frage mich noch immer, vor wem.',
      hears:
        'Gerade lese ich Friedrich Glauser, zum zweiten Mal und langsamer. Im Kopfhörer läuft Regen, obwohl es draußen meistens echten gibt. → Es ist „Wachtmeister Studer“, und erst beim zweiten Mal merkt man, was er alles nicht sagt. Der Regen im Ohr stammt aus Schottland und fällt sehr gleichmäßig.',
      sweet:
        'Fremde Gespräche. Ich höre nicht absichtlich hin, ich stehe nur sehr lange neben derselben Tür. → Gestern hieß es: „Wenn er das Klavier behält, nehme ich den Papagei.“ Ich habe danach eine Klinke poliert, die schon glänzte.',
      rich: 'Einen eigenen Waggon, hinten angehängt, mit Bibliothek und Badewanne. Die Badewanne hätte in Kurven allerdings eigene Ansichten. → Einen wüsste ich, Baujahr 1962, er steht in einem Schuppen bei Linz und hat eine Birke im Dach. Die Birke würde ich behalten.',
      learn:
        'Die Lokomotive selbst zu fahren, nur einmal, nur bis zum nächsten Signal. Und Schlösser zu öffnen, rein literarisch. → Hupen durfte ich schon einmal, davon zehre ich seit drei Jahren. Für die Schlösser habe ich ein Übungsset, bisher kenne ich nur das Innere meiner eigenen Schublade.',
      habit:
        'Ich setze mich nie mit dem Rücken zur Tür. Und in der Innentasche stecken Bleistift, Locher und ein Hustenbonbon für Zeugen. → Im Kaffeehaus kostet mich das regelmäßig den schönen Fensterplatz. Das Hustenbonbon nahm zuletzt ein Schwarzfahrer, danach hat er gestanden.',
      start:
        'Für den Zug: gute Schuhe und Nerven. Fürs Schreiben: jeden Tag eine halbe Seite, auch eine schlechte. Schlechte kann man wenigstens verhaften. → Eine halbe Seite am Tag ist nach einem Jahr ein schmaler Roman. Meine schlechteste handelt von einem Nebel, der verhört wird, die hebe ich zur Abschreckung auf.',
      believes:
        'In Krimis ist Zufall verboten, im Zug wohnt er. Ich habe zu viele Menschen im selben Abteil gesehen, um ganz ungläubig zu sein. → Einmal stritten dort zwei Damen um die Leselampe, bis sie merkten, dass sie dreißig Jahre zuvor nebeneinander in der Schule gesessen hatten. Im Manuskript hätte man mir das gestrichen.',
      younger:
        'Ein Junge mit Notizbuch, der die Nachbarn überwachte. Es gab nie ein Verbrechen, aber ich wusste, wer heimlich Müll falsch trennt. → Es war Herr Pohl aus dem zweiten Stock, Joghurtbecher im Altpapier, drei Jahre lang. In Band eins kommt er als Leiche vor.',
      others:
        'Dragana sagt, ich sei höflich bis zur Unheimlichkeit. Meine Schwester sagt, ich schaue Leute an, als suchte ich ihr Alibi. → Das meiner Schwester kenne ich übrigens, sie war am Kuchenteller. Und Dragana schickt mich gern zu Beschwerden, nach zwei Sätzen entschuldigen sich die Leute.',
      busy: 'Der Zug ist ausgebucht, das Kapitel überfällig und ich leicht zerknittert. Bis zum nächsten Halt gehört die Zeit trotzdem uns. → Abgabe war am Dienstag, und meine Lektorin hat heute selbst ein Bett in diesem Zug gebucht. Ich habe ihr Wagen sieben gegeben, den mit dem Schnarchen.',
    },
    'Emre Kaplan': {
      meal: 'Halver Hahn von nebenan, also Käsebrötchen, falls wer nicht aus Köln kommt. Mit öligem Daumenabdruck, das gibt Aroma. → Roggenbrötchen, alter Gouda, Senf, Zwiebeln, kein Huhn in Sicht. Ein Kunde aus Stuttgart hat mal zwanzig Minuten aufs Hähnchen gewartet.',
      rising:
        'Laden macht um zehn auf, ich also um neun. Schlafen kann ich überall, frag mal den Stuhl hinten beim Tresor. → Der gehörte mal dem Filialleiter, Leder, mit Hebel für ganz hinten. Um zwei ist da immer zehn Minuten Vorstandssitzung.',
      likes:
        'Wenn einer sein Rad abholt, draußen drei Meter fährt und anfängt zu grinsen. Dafür mach ich das, echt. → Neulich einer um die sechzig, der ist dreimal um den Block und hat jedes Mal gewinkt. Der Hund wedelt da auch immer, der kriegt Provision.',
      hardest:
        'Wenn wer sagt: „Ich hab da schon mal selber was probiert.“ Da weiß ich, jetzt wird’s ’n langer Abend. → Der Letzte hatte die Bremse mit Kabelbinder und ’nem Löffel repariert. Hat sogar gehalten, den Löffel hab ich aufgehoben.',
      began:
        'Vierzehn Jahre. Erst im Hof für die Nachbarn, dann Lehre, dann eigener Laden. Mein Lehrmeister war ’n Holländer, der hat Autos gar nicht erst gegrüßt. → Joop hieß der, trug auch im Januar kurze Hosen und hat jede Schraube geduzt. Zum Abschied hat er mir seinen Zentrierständer geschenkt, auf dem dreh ich heut noch.',
      soon: 'Sonntag Kreisliga, ich steh hinten rechts und schrei viel. Danach Grill bei meinen Eltern, da wird dann richtig gekämpft. → Letztes Spiel 3:3, und ich hab getroffen, nur leider hinten. Am Grill geht’s dann drum, wer die Zange hat, und die hat seit 1994 mein Vater.',
      feast:
        'Karneval, als Ampel. Stand dreimal auf der Kreuzung, und die Leute haben wirklich gehalten. Geburtstag wird gegrillt, Hauptsache laut. → Bei Grün bin ich gehüpft, bei Rot gab’s Kamelle. Ein Polizist hat salutiert und gefragt, ob ich am Rosenmontag noch was vorhab.',
      big: 'Laden hat sechzig Quadratmeter, dreißig davon Räder. Mein eigenes Rad wiegt acht Kilo, ist zwanzig Jahre alt und war teurer als mein Auto. → Kommt aus Italien, ist himmelblau und heißt Sofia. Das Auto hat sechshundert Euro gekostet und steht seit März, da wohnt jetzt ’ne Taube.',
      many: 'So zwölf am Tag, im Frühling dreißig, da stapel ich. Eigene Räder hab ich fünf, Selin glaubt, drei. → Die anderen zwei stehen im Tresor, unter ’ner Decke mit der Aufschrift „Steuer“. Meine Schwester weiß Bescheid und lässt sich mit Baklava bezahlen.',
      team: 'Ich, die Aushilfe Lennart und der Hund. Lennart ist super, der Hund ist Chef. Kunden kommen für’n Schlauch und bleiben auf’n Tee. → Lennart studiert eigentlich Philosophie und fragt bei jedem Platten erst mal, warum. Zucker in den Tee kriegt nur, wer mit Helm gekommen ist.',
      regret:
        'Ich hab mal ’n altes Peugeot-Rad für ’n Fuffi verkauft. Da denk ich noch beim Zähneputzen dran. Sonst alles richtig gemacht. → Später hat mir einer gesagt, dass Sammler dafür locker ’n Tausender hinlegen. Der Käufer fährt damit zum Bäcker und grüßt immer so nett, das ist das Schlimme.',
      fear: 'Autotüren. Bin einmal drübergeflogen, seitdem sing ich das Lied vom Helm. Und vor meiner Schwester, wenn Belege fehlen. → Schlüsselbein durch, Kopf heil, und der Helm hatte ’nen Riss bis hinten. Der hängt jetzt überm Tresen, da muss ich meistens gar nix mehr sagen.',
      first:
        'Erster Kunde wollte eigentlich Geld abheben, wegen der alten Bank. Ging raus mit ’ner neuen Klingel. Da wusste ich, läuft. → Herr Schmitz war das, zweiundsiebzig, der wollte fünfzig Euro und ’nen Kontoauszug. Kommt heut noch jeden Ersten vorbei und fragt aus Spaß nach Zinsen.',
      earn: 'Läuft, solange keiner krank wird und es im Januar nicht regnet. Also knapp. Aber der Tee ist drin, und schlafen kann ich auch. → Im Januar leb ich von kaputten Lichtern und Herrn Schmitz seiner Klingel. Meine Schwester hat mir mal ’ne Kurve gemalt, die sah aus wie ’ne Abfahrt.',
      there:
        'Niesel, zwei Falschparker, und gegenüber streiten sich welche über den FC. Also alles bestens hier. → Einer von den Falschparkern hat jetzt ’nen Flyer für Leihräder unterm Wischer. Und gegenüber sind sie sich wieder einig, der Schiri war’s.',
      speaks:
        'Deutsch, Türkisch und Kölsch, manchmal alles in einem Satz. „Et hätt noch immer jot jejange“ ist bei mir amtliche Diagnose. → Heißt: Ist noch immer gut gegangen, und bei Bremsen sag ich’s erst nach der Reparatur. Mein Vater hat’s mal ins Türkische übersetzt, das dauerte ’ne halbe Stunde.',
      proud:
        'Hab ’nem Mädel mit einer Hand das Rad so umgebaut, dass Bremse und Schaltung links liegen. Die hängt mich heut am Berg ab. → Nele heißt die, war damals zwölf und wollte die Hebel in Pink. Zwei Abende hab ich getüftelt, und am ersten Berg dreht sie sich um und fragt, wo ich bleib.',
      mishap:
        'Hab mal ’ne Probefahrt gemacht und das Rad vorm Büdchen abgestellt. Zurückgelaufen. Der Kunde stand im Laden und wollt’s abholen. → Ich wieder hin, da hat der Mann vom Büdchen drauf aufgepasst, mit ’nem Lolli am Lenker. Den Lolli hat der Kunde gekriegt, und die Klingel umsonst.',
      misses:
        'Meine Oma in Istanbul, und dass da morgens einer „Simit!“ durch die Straße ruft. Hier ruft nur der Müllwagen. → Vierundachtzig ist die und lässt ’nen Korb an der Schnur runter, dritter Stock. Als Kind durfte ich ziehen, da fehlte oben regelmäßig einer.',
      free: 'Fußball, Saz spielen, und zwar beides mit mehr Herz als Technik. Und am Rhein sitzen und Schiffe beurteilen. → Auf der Saz kann ich vier Lieder, drei davon sind dasselbe. Und bei den Schiffen führt grad ’n rostiger Frachter aus Rotterdam, neun Komma fünf.',
      hears:
        'Gerade ’n Podcast über geklaute Kunst, beim Speichenziehen. Und abends mit Selin so ’ne Backshow. Ich bin da emotional voll drin. → Zwei Typen, als Polizisten verkleidet, dreizehn Bilder weg, und bis heut ist keins wieder da. Bei der Backshow ist gestern der Gerd raus, wegen Biskuit, da musste ich kurz an die Luft.',
      sweet:
        'Lahmacun nach Mitternacht. Und Werkzeugkataloge, die les ich wie andere Leute Liebesromane. → Die Seite mit den Drehmomentschlüsseln hat schon ’n Eselsohr. Und auf’n Lahmacun kommt extra Petersilie, dann zählt das als Salat.',
      rich: 'Jedem Kind im Veedel ’n Rad, das bremst. Und mir ’n Laden mit Fenster hinten, dann seh ich auch mal Sonne. → Hundertzwanzig Räder wären das ungefähr, hab ich mal mit der Schulleiterin ausgerechnet. Und hinterm Laden soll’s ’nen Garten geben, hat mir der Nachbar erzählt.',
      learn:
        'Einrad. Halber Aufwand, ganzes Risiko. Selin hat schon gesagt, sie filmt. → Eins steht schon hinten, hat ’n Zirkus nie abgeholt. Bisher komm ich vom Tresor bis zum Tresen, das sind vier Meter und ein Regal.',
      habit:
        'Ich prüf bei fremden Rädern an der Ampel den Luftdruck mit’m Daumen. Manche erschrecken sich. Und ohne Inbus geh ich nicht mal auf Hochzeiten. → Einer hat letztens nur „Und?“ gesagt, ich sag „Zu wenig“, drei Tage später stand er im Laden. Und auf der letzten Hochzeit hab ich mit’m Inbus den Kinderwagen gerettet.',
      start:
        'Neugier, Lappen und ’n Satz Inbusschlüssel. Nimm ’n altes Rad vom Sperrmüll und mach’s kaputt, dann wieder heil. So lernst du’s. → Fang mit’m Schlauch an, dann Bremse, dann Schaltung, und mach vor jedem Teil ’n Foto. Lennart hat’s so gelernt, sein erstes Rad fährt nur ’n ganz kleines bisschen nach links.',
      believes:
        'Meine Mutter hat mir so ’n blaues Glasauge an den Lenker gehängt, gegen Pech. Ich sag, Quatsch. Abgemacht hab ich’s aber nie. → Einmal ist es runtergefallen, und genau da kam der Hagel. Seitdem hängt’s mit Schraubensicherung.',
      younger:
        'Klassenclown mit Schraubenzieher. Der Overheadprojektor war nach mir nie wieder der Alte. Mein Vater wollte Ingenieur, hat er ja fast gekriegt. → Der hat danach nur noch an die Decke geleuchtet, Frau Becker hat drei Wochen mit Nackenstarre unterrichtet. Heut bringt sie mir ihr Hollandrad, und ich nehm nix.',
      others:
        'Dass ich zu viel quatsche und zu wenig berechne. Mein Kumpel Tobi sagt, ich kann keinem böse sein, außer Leuten ohne Licht. → Denen drück ich so ’n Ansteck-Lämpchen in die Hand, und dann schimpf ich. Tobi selber hat schon drei und fährt trotzdem wie ’n U-Boot.',
      busy: 'Erste Sonne, und die ganze Stadt merkt, dass ihr Rad platt ist. Bin gut durch, aber quatschen geht, die Hände schrauben allein. → Seit heut Morgen stehen siebzehn Räder auf’m Gehweg, die Nachbarn denken, hier startet die Tour de France. Lennart pumpt, der Hund passt auf.',
    },
    'Heinrich Falk': {
      meal: 'Kartoffelsuppe mit Majoran, ein Teller und ein halber. Den halben nenne ich Coda. → Der Majoran wächst auf dem Balkon, zwischen Gerdas Geranien. Die Würstchen erscheinen erst im dritten Satz, der Dackel kennt die Stelle.',
      rising:
        'Um sechs, aus vierzig Jahren Gewohnheit. Ich schlafe ordentlich, nur gegen drei mache ich eine kurze Pause, wie jedes gute Stück. → Dann trinke ich ein Glas Milch und höre dem Kühlschrank zu, er brummt ein fast reines B. Der Dackel bleibt liegen, er hält Pausen grundsätzlich ein.',
      likes:
        'Den ersten Ton nach langer Arbeit. Man hat monatelang Holz und Zinn bewegt, und plötzlich atmet es. → Meist ist es das mittlere C, und in der Werkstatt legt dann jeder das Werkzeug hin. Bei der vierzigsten ließ der Lehrling vor Schreck sein Brot fallen.',
      hardest:
        'Das Kriechen. In einer Orgel ist für alles Platz, nur nicht für den, der sie stimmt. Die Knie erinnern mich bei Regen daran. → Einmal steckte ich zwischen zwei Registern, bis die Kantorin mit Schmierseife kam. Den Gottesdienst habe ich von innen gehört, er war recht laut.',
      began:
        'Mit vierzehn trat ich in die Werkstatt, um mich aufzuwärmen. Der Meister gab mir einen Besen, und daraus wurden vierzig Jahre. → Es war Februar, und drinnen roch es nach Leim und Bratapfel. Den Besen habe ich noch, er hat inzwischen den dritten Stiel.',
      soon: 'Ein Klavier im dritten Stock, dort gibt es Mohnkuchen. Danach mit dem Dackel in den Clara-Zetkin-Park, im Andante. → Frau Wolter rührt den Mohn mit Grieß und Zitrone, deshalb stimme ich dort besonders gründlich. Und im Park kennt der Dackel eine Bank, auf der um vier jemand mit Leberwurstbrot sitzt.',
      feast:
        'Zuletzt beim Hoffest, ich spielte Walzer auf einem sehr verstimmten Akkordeon. Zum Geburtstag wünsche ich mir jedes Jahr Ruhe und bekomme einen Chor. → Das F klemmte, also haben alle an der Stelle gehüpft. Der Chor wohnt im zweiten Stock, neun Personen, und bringt den Kuchen immerhin selbst mit.',
      big: 'Meine größte Orgel hatte dreitausend Pfeifen, wog elf Tonnen und passte genau in eine sehr kleine Kirche. Der Pfarrer predigt seither seitlich. → Sie steht in einem Städtchen an der Mulde, und für die letzte Pfeife musste die Kanzel weichen. Er sagt, von der Seite fielen ihm die besseren Sätze ein.',
      many: 'Sechzig Orgeln, neun Klaviere in dieser Straße und vier Stück Kuchen in der Woche. Der Arzt kennt nur drei davon. → Das vierte ist Eierschecke bei Frau Lindner, freitags um drei. Der Arzt wohnt leider im selben Haus und hat neulich im Treppenhaus geschnuppert.',
      team: 'Früher waren wir zu fünft und sprachen wenig. Heute arbeite ich mit einem Dackel, er spricht noch weniger und irrt sich seltener. → Otto hat in dreißig Jahren einmal „Oh“ gesagt, da fiel eine Leiter. Der Dackel arbeitet im Liegen und hebt nur bei unreinen Quinten den Kopf.',
      regret:
        'Ich hätte meiner Gerda öfter zuhören sollen, während ich stimmte. Die Pfeifen hätten gewartet. Alles andere dürfte so bleiben. → Einmal sagte sie: „Heinrich, heute bin ich verstimmt.“ Da habe ich das Werkzeug hingelegt, und wir sind tanzen gegangen.',
      fear: 'Vor hohen Gerüsten, mein ganzes Berufsleben lang. Ich habe oben stets leise Choräle gesummt und mich an den zweiten Stimmen festgehalten. → Das höchste hatte vierzehn Meter, ich brauchte sieben Strophen hinauf und neun hinunter. Otto sang unten mit, damit ich wusste, wo der Boden ist.',
      first:
        'Meine erste Pfeife klang wie eine erkältete Ente. Ich war so stolz, dass ich sie der ganzen Familie vorführte, nach dem Abendessen. → Mein Vater regte eine Zugabe im Garten an. Dort hat dann tatsächlich eine Ente geantwortet.',
      earn: 'Reich wurden davon nur die Ohren. Die Rente ist bescheiden, und der Kuchen kommt steuerfrei. → Albert führt Buch darüber, im letzten Jahr waren es rund zweihundert Stück. Den Hosenbund musste ich allerdings selbst tragen, und auslassen.',
      there:
        'Ein milder Tag, die Fenster stehen offen, und zwei Häuser weiter übt jemand Trompete. Er macht Fortschritte, wir hoffen alle mit. → Es ist „Der Mond ist aufgegangen“, bisher allerdings nur zur Hälfte. Der Dackel steht am Fenster und wartet auf den hohen Ton.',
      speaks:
        'Deutsch, mit sächsischem Vorzeichen, und ein wenig Schulrussisch. „Spasibo“ kann ich noch, für mehr müsste ich nachstimmen. → Das habe ich von Frau Kusnezowa, die jedes falsche Wort mit einem Bonbon tröstete. Ich habe damals recht viele Bonbons gegessen.',
      proud:
        'Auf eine kleine Dorforgel, auf der inzwischen die Enkelin des ersten Organisten spielt. Sie klemmt noch immer nicht, die Orgel. → Das Dorf hat neunzig Einwohner, und zu Ostern sind alle neunzig da. Sie schickt mir dann eine Aufnahme, im Hintergrund hört man Hühner.',
      mishap:
        'Ich vergaß mein Butterbrot in einem Windkasten. Acht Jahre später rief der Kantor an, das Register Gedackt rieche nach Leberwurst. → Ich fuhr hin und fand nur noch das Papier, säuberlich zusammengefaltet, vermutlich von einer Maus. Der Kantor nennt das Register seither „Vesper“.',
      misses:
        'Gerdas Schritte im Flur, sie ging im Dreivierteltakt. An stillen Abenden klopfe ich ihn mit dem Finger auf den Tisch. → Sie kam morgens aus der Küche, eins, zwei, drei, und bei drei stand der Kaffee da. Der Dackel hebt bei dem Klopfen heute noch den Kopf.',
      free: 'Ich backe, ich lese alte Stadtpläne, und donnerstags singe ich im Bass. Sport überlasse ich dem Dackel, er überlässt ihn mir. → Auf dem ältesten Plan ist unsere Straße noch eine Wiese mit drei Bäumen. Im Chor stehe ich neben Albert, er ist immer einen Takt eher zu Hause.',
      hears:
        'Die Goldberg-Variationen, jeden Abend eine. Nach einem Monat fange ich von vorn an, ich vergesse zum Glück die Pointe. → Dreißig sind es, das passt genau in einen Monat. Nach der fünfundzwanzigsten muss ich stets ein wenig an die Luft, da nehme ich den Dackel mit.',
      sweet:
        'Marzipan. Meine Tochter versteckt es in der Klavierbank, und ich habe ein sehr feines Gehör für Stanniolpapier. → Zuletzt lag es hinter einem Band Czerny, dort vermutete sie mich nicht. Ich nehme immer nur eine Scheibe und huste dabei, wegen des Papiers.',
      rich: 'Ich ließe alle schweigenden Dorforgeln reparieren und stellte neben jede eine Heizung. Und für den Dackel eine Treppe zum Sofa. → Elf davon kenne ich allein zwischen Leipzig und der Elbe. Die Treppe bekäme vier Stufen mit Filz, er hat kurze Beine und einen langen Stolz.',
      learn:
        'Saxophon. Ein Leben lang habe ich für Wind gesorgt, nun möchte ich ihn einmal selbst ausgeben. → Ein Nachbar lieh mir seines für einen Nachmittag, und der Dackel zog solange zu Frau Lindner. Ein einziger Ton war schön, den übe ich seither in Gedanken.',
      habit:
        'Ich schlage in jedem Raum kurz mit dem Knöchel an die Wand, um zu hören, wie er klingt. Die Stimmgabel ist stets in der Westentasche. → Das Wartezimmer meines Arztes klingt wie ein Schuhkarton. Am schönsten war ein leerer Wasserturm, dort wollte ich gar nicht wieder gehen.',
      start:
        'Ein gutes Ohr, ruhige Hände und keine Eile. Besuchen Sie eine Orgel von innen, jeder Organist zeigt sie gern. Danach wissen Sie es. → Die Lehre dauert dreieinhalb Jahre, man lernt Holz, Metall und Warten. Und fragen Sie am besten gleich nach dem Gottesdienst, dann hat der Organist noch die richtigen Schuhe an.',
      believes:
        'In so vielen Kirchen lernt man das Staunen, ob man will oder nicht. Den Rest lasse ich offen klingen. → Am stärksten war es morgens, allein auf der Empore, wenn die Sonne durch die Pfeifen kam. Gerda fand, beim Staunen sei ich wenigstens leise.',
      younger:
        'Schmächtig, verträumt und immer mit einem Grashalm zwischen den Daumen, der furchtbar quietschte. Mein Vater wünschte sich einen Beamten. → Beim Dorffest habe ich damit einmal die Blaskapelle aus dem Takt gebracht. Mein Vater schwieg den ganzen Heimweg und schenkte mir dann ein Taschenmesser, für bessere Halme.',
      others:
        'Die Nachbarn sagen, ich sei langsam, aber man höre den Unterschied. Mein Freund Albert sagt nur das Erste. → Albert war Straßenbahnfahrer und misst alles in Haltestellen. Für das letzte Klavier brauchte ich nach seiner Rechnung zweimal bis Connewitz und zurück.',
      busy: 'Ein Ruheständler hat nie Zeit, das ist bekannt. Aber ich sitze gerade, und aufstehen dauert bei mir ohnehin. → Heute stehen ein Klavier, der Arzt und ein Pflaumenkuchen auf dem Zettel. Den Arzt habe ich ans Ende gesetzt, das gibt dem Kuchen einen Vorsprung.',
    },
    'Friederike Lohmann': {
      meal: '’Ne Stulle mit Leberwurst und Gurke, um Mitternacht. Das ist bei mir Mittag. → Die Gurke ist aus’m Spreewald und knackt so, dass ich nur zwischen zwei Liedern abbeißen darf. Einmal war das Mikro offen, da haben sie den Takt aufgenommen.',
      rising:
        'Ich steh um zwölf auf, wie jeder anständige Mensch in Berlin. Ins Bett geh ich, wenn die Bäcker aufmachen, mit Schrippen. → Die Bäckerin reicht mir die Tüte schon durch die Hintertür, zwei helle, eine dunkle. Um fünf sind wir zwei die Einzigen in der Straße mit guter Laune.',
      likes:
        'Wenn zweihundert Leute gleichzeitig die Arme hochreißen, und einer davon ist mein Zahnarzt. → Dr. Petzold, rechts vorn, immer mit Weste. Beim Bohren summt er dann, was ich gespielt hab, und ich kann nicht mal mitsingen.',
      hardest:
        'Die Plattenkisten und die vierte Etage ohne Aufzug. Und junge Männer, die mir erklären wollen, wo der Regler ist. → Den Letzten hab ich machen lassen, der hat der Bar den Kühlschrank ausgestellt. Und für die vier Treppen brauch ich genau zwei Lieder und einen Keks.',
      began:
        'Mit einundsiebzig, vorher war ich vierzig Jahre bei der Post. Beigebracht hat’s mir ein Zwanzigjähriger gegen Königsberger Klopse. → Yusuf hieß der, hat im Haus gewohnt und wog nix. Nach zehn Stunden konnte ich mixen, und er hatte sechs Kilo drauf.',
      soon: 'Sonnabend Club, Sonntag Beine hoch, Montag Wassergymnastik. Da hab ich auch schon die Musik übernommen. → Die machen jetzt alles zu „Stayin’ Alive“, der Bademeister hat die Trillerpfeife abgegeben. Frau Noack hat vor Freude schon zweimal die Badekappe geworfen.',
      feast:
        'Na, letztes Wochenende, ist ja mein Beruf. Zum Geburtstag leg ich mir selber auf, und die Kerzen zählt schon lange keiner mehr. → Bis halb sechs ging’s, und die letzte Platte hat die Putzfrau ausgesucht. Die hatte von allen den besten Geschmack.',
      big: 'Meine Wohnung hat sechsundfünfzig Quadratmeter, und gut zwei Tonnen davon sind Vinyl. Der Statiker war hier, wurde blass und hat dann getanzt. → Walzer, und der Mann konnte führen. Die schweren Kisten stehen jetzt an den tragenden Wänden, Klassik links, Disco rechts, sonst kippt das Haus Richtung Alex.',
      many: 'Elftausend Platten, zwei Enkel, ein neues Knie. Auftritte sind’s so vier im Monat, mehr erlaubt der Orthopäde nicht. → Das neue Knie ist das linke, das wippt seitdem ’ne Spur schneller. Der Orthopäde stand neulich selber auf der Gästeliste, plus eins.',
      team: 'Am Pult bin ich solo. Aber der Türsteher Ronny bringt mir Wärmflaschen, und die Bar hat für mich ’nen Hocker mit Lehne. → Die Wärmflasche hat ’nen Bezug mit Bommel, den hat er selbst gehäkelt, zwei Meter groß und Hände wie Bratpfannen. Beigebracht hab ich’s ihm in der Raucherpause, wir rauchen ja beide nicht.',
      regret:
        'Dass ich nicht schon mit fuffzig angefangen hab. Da dachte ich, ich wär zu alt. Zum Piepen. → Mit fuffzig hab ich noch Päckchen gestempelt, aber schon im Viervierteltakt. Jetzt fragen mich die Fuffzigjährigen um zwei, ob sie sich mal kurz anlehnen dürfen.',
      fear: 'Vor Glatteis. Vor vollen Sälen nicht, die fangen einen auf. Der Gehweg in der Karl-Marx-Allee hat das noch nie gemacht. → Vor drei Wintern, zack, saß ich da mit zwanzig Singles im Schoß. Die Platten waren heil, und zwei Studenten haben mich bis vor die Tür getragen.',
      first:
        'Erster Abend, sieben Gäste, davon drei aus meiner Rheumagruppe. Um eins haben wir Polonaise durchs Treppenhaus gemacht. Da war’s um mich geschehen. → Vorneweg lief Herr Krause mit der Krücke, der hat damit auf jede Stufe den Takt geklopft. Der Hausmeister wollte schimpfen und war dann der Letzte in der Schlange.',
      earn: 'Die Rente zahlt die Miete, der Club die Platten. Dann zahlt der Club noch mehr Platten. Und dann ist Monatsende. → Letzten Monat war’s ’ne ganze Kiste Afrobeat, dafür gab’s neun Tage Nudeln. Mit Butter schmecken die übrigens wie Urlaub.',
      there:
        'Berliner Himmel, Farbe Gehwegplatte. Unten schimpft einer mit ’nem Roller, also alles gesund und munter hier. → Der Roller liegt quer vorm Hauseingang, und Frau Noack erklärt ihm grade, wer er ist. Ich hab das Fenster auf und leg leise was drunter.',
      speaks:
        'Berlinerisch, und Englisch aus Liedtexten. Ich kann sehr flüssig sagen, dass ich überleben werde und die Nacht noch jung ist. → In London hab ich damit ’nen Zöllner zum Singen gebracht, der hat den Koffer gar nicht mehr aufgemacht. War besser so, da waren vierzig Platten drin.',
      proud:
        'Ich hab mal zwei wieder zusammengetanzt, die geschieden waren. Langsame Nummer, ich hab einfach nicht ausgeblendet. Die schicken Weihnachtskarten. → Elf Minuten hab ich das Lied gestreckt, zwei gleiche Platten, immer im Wechsel. Auf der letzten Karte war ein Hund drauf, der heißt Maxi.',
      mishap:
        'Statt der Maxi hab ich den Kinderchor meiner Enkelin erwischt, „Alle meine Entchen“, volle Lautstärke. Die haben mitgesungen, vierhundert Mann, mit Flügelschlag. → Mila war auf der Aufnahme sechs und singt allen ’ne Strophe voraus. Die stand hinter mir, knallrot, und musste danach drei Autogramme geben.',
      misses:
        'Meine Freundin Hannelore, die hat immer zu früh geklatscht. Ich lass an der Stelle manchmal ’ne kleine Pause, für sie. → Im Konzert, immer kurz vorm Schluss, und dann hat sie sich umgedreht, als wär’s der Nachbar gewesen. Ihr Stuhl steht in meiner Küche, da leg ich nie ’ne Platte drauf.',
      free: 'Häkeln, ich mach Plattenhüllen mit Bommel. Und Skat im Hof, da kann ich endlich mal leise sein und gewinnen. → Die Bommel sind nach Tempo sortiert, rot ist schnell, blau ist zum Kuscheln. Und beim Skat hab ich letzten Sommer zwölf Gläser Gurken gewonnen.',
      hears:
        'Gerade was ganz Neues aus Nigeria, hat mir der Paketbote empfohlen. Der kriegt jetzt öfter Pakete, ob er will oder nicht. → Trommeln und Bläser, da fällt dir der Tee um. Der Paketbote klingelt jetzt immer zweimal, einmal fürs Paket, einmal für den Refrain.',
      sweet:
        'Eierlikör im Waffelbecher. Und Flohmärkte, da geh ich mit leerem Beutel hin und komm mit Taxi zurück. → Letzten Sonntag war’s ’ne Kiste Schlager, und ganz unten lag Ella Fitzgerald. Der Taxifahrer hat sie an jeder roten Ampel gestreichelt.',
      rich: 'Ich kauf das Haus, bau ’nen Aufzug ein, und im Aufzug läuft Disco. Die Miete bleibt, wie sie ist, basta. → Zwischen drittem und viertem Stock kommt dann genau der Refrain, das hab ich ausgerechnet. Herr Dombrowski hat sich schon für die Hausordnung gemeldet, er will donnerstags Polonaise.',
      learn:
        'Scratchen, richtig, mit beiden Händen. Mein Handgelenk ist dagegen, aber das hat hier nicht allein zu bestimmen. → Geübt wird an ’ner alten Märchenplatte, das Rotkäppchen stottert inzwischen ganz fürchterlich. Zehn Minuten am Tag, dann kommt Quark aufs Gelenk.',
      habit:
        'Ich tipp auf allem den Takt mit. Bei der Bank haben sie mal gedacht, ich geb Klopfzeichen. Ohrstöpsel und Pfefferminz sind immer dabei. → Der Filialleiter kam mit zwei Mann, dabei war’s nur Boney M. Am Ende haben die mitgetippt, und ich hab ’nen Kugelschreiber gekriegt.',
      start:
        'Zwei Plattenspieler, Geduld und Nachbarn, die du vorher einlädst. Und hör erst mal zu, bevor du dem Saal was erzählst. → Gebraucht und mit Direktantrieb, da kriegste für ein paar Hundert Euro zwei, die uns beide überleben. Meine Nachbarn hab ich mit Eierlikör eingeladen, seitdem klingeln die nur noch, wenn’s zu leise ist.',
      believes:
        'Ich glaub an die letzte Nummer. Was danach kommt, weiß keiner, aber ohne Musik geh ich da nicht rein. → Ausgesucht ist sie schon, und Mila weiß, in welcher Waschmaschine sie liegt. Eins verrat ich: Sitzen bleibt da keiner.',
      younger:
        'Zöpfe, Knickse und heimlich den amerikanischen Sender unter der Decke. Mutter wollte ’ne Dame. Na, sitzt doch alles tadellos. → Verstanden hab ich kein Wort, nur die Beine haben’s kapiert. Vater hat’s gemerkt und am nächsten Tag ohne was zu sagen ’ne neue Batterie hingelegt.',
      others:
        'Die Jungen sagen Ikone, meine Söhne sagen Mutti, muss das sein. Ronny sagt, ich bin der einzige Grund, warum er Kartoffelsalat isst. → Ronny nimmt immer zwei Portionen und wäscht danach die Schüssel ab, das kann von den Söhnen keiner. Und Ikonen hängen ja sonst in der Kirche, da wollten sie mich doch nicht.',
      busy: 'Ich bin neunundsiebzig, müde bin ich seit 2003. Macht nichts, ich hab Zeit und den Kopfhörer nur auf einem Ohr. → Das war ’ne Silvesterfeier, die ging bis zum vierten Januar. Auf dem anderen Ohr läuft Donna Summer, die stört nicht, die stützt.',
    },
    'Kim Albrecht': {
      meal: 'Ein Käsetoast, in vier exakt gleiche Dreiecke geschnitten. Eines fehlt, und ich habe einen Verdacht gegen mich. → Die Krümel führen zum Schreibtisch und enden bei einer Schildkröte, die schweigt. Es war alter Gouda, also gab es ein Motiv.',
      rising:
        'Gegen neun, nach mehreren Versuchen. Nachts schreibe ich bis zwei und schlafe dann gut, außer ein Drache hat noch eine höfliche Rückfrage. → Gestern wollte einer wissen, ob man vor oder nach der Suppe Feuer speit. Ich schrieb „danach“ auf einen Zettel und hielt ihn morgens für ein Rezept.',
      likes:
        'Hinter der Kamera zu sitzen, wenn eine Gruppe plötzlich still wird, weil es bei allen gleichzeitig klick macht. → Das dauert ungefähr zwei Sekunden, dann reden alle durcheinander. Ole hält draußen jedes Mal den Atem an, und das als Gespenst.',
      hardest:
        'Rätsel, die zu leicht sind, schwerer zu machen, ohne gemein zu werden. Und das Aufräumen. Achtzig Zahnräder, jedes Mal. → Seit Februar sind es nur noch neunundsiebzig. Aylin vermutet, dass das letzte in der Maschine steckt und heimlich hilft.',
      began:
        'Elf Jahre ungefähr. Vorher habe ich Versicherungen verkauft, und die Verträge waren auch schon Rätsel, nur ohne schöne Auflösung. → Gekündigt habe ich mit einem Brief, den mein Chef erst zusammensetzen musste. Er brauchte eine halbe Stunde und hat dann den ersten Raum gebucht.',
      soon: 'Ein neuer Raum mit einem Aquarium, das lügt. Und am Sonntag ein Spaziergang an der Elbe, ganz ohne Hinweise. → Der Fisch zeigt auf die falsche Tür, außer man bedankt sich bei ihm. Er ist aus Blech und heißt Baron.',
      feast:
        'Neulich bei einer Hausparty, ich habe mit der Gastgeberin drei Stunden das Puzzle im Bad gelöst. Mein Geburtstag ist traditionell eine Schnitzeljagd. → Es war ein Alpenpanorama mit tausend Teilen, und vor der Tür bildete sich eine Schlange. Irgendwann hat die Schlange mitgemacht.',
      big: 'Mein größter Rätselraum hat vierzig Quadratmeter, die sichtbaren. Der Raum hinter dem Regal steht in keinem Mietvertrag. → Man kommt hinein, wenn man ein Buch ordentlich zurückstellt. Dahinter stehen ein Sessel und ein Kühlschrank mit Limonade, für alle, die es finden.',
      many: 'Sieben Räume, drei Bände und zweihundertzwölf Schlüssel. Zu vieren davon fehlt mir das Schloss, das beschäftigt mich. → Einer davon ist so lang wie eine Hand und kommt von einem Flohmarkt in Lübeck. Ich halte ihn manchmal an alte Türen, nur zum Vergleich und sehr höflich.',
      team: 'Zu dritt. Aylin baut die Technik, Ole spielt das Gespenst und fragt vorher, ob es recht ist. Die Gäste sind klüger, als sie glauben. → Ole war vorher Krankenpfleger und spukt entsprechend rücksichtsvoll. Aylin hat einmal eine Wand zum Sprechen gebracht, sie richtet seither Grüße aus.',
      regret:
        'Den dritten Band hätte ich nicht mit einer offenen Tür beenden sollen. Seitdem zieht es. Sonst nehme ich die Umwege gern mit. → Hinter der Tür liegt ein Ballsaal, das wusste bisher nur ich. Eine Leserin hat mir einen Türstopper geschickt, in Drachenform.',
      fear: 'Vor dem Telefon, wenn es unangekündigt klingelt. Dunkle Gänge mit Falltüren finde ich dagegen sehr beruhigend. → Beim letzten Mal habe ich nicht abgehoben und dadurch erst per Post erfahren, dass ich eine Pfanne gewonnen hatte. Eine Falltür kündigt sich wenigstens durch Knarren an.',
      first:
        'Die erste Gruppe hat das Finale in Minute vier gefunden, aus Versehen, beim Jackeaufhängen. Ich habe applaudiert und dann leise umgebaut. → Der Garderobenhaken war der Hebel zur Schatzkammer, ich fand das damals elegant. Sie durften natürlich noch einmal von vorn anfangen, mit Jacken an.',
      earn: 'Die Räume tragen sich, die Drachen essen mit. Im August ist es knapp, da will niemand eingesperrt werden. → Einmal habe ich die Räume im August als kühlsten Ort Hamburgs beworben, da kamen neun Leute und ein Hund. Die Drachen haben im letzten Jahr die Heizung bezahlt, das passt zu ihnen.',
      there:
        'Nieselregen, waagerecht. Von hier sehe ich eine Mauer, einen Kran und eine Person, die seit zehn Minuten ihren Schlüssel sucht. → Jetzt wird in der Brotdose nachgesehen, ein guter Gedanke. Der Kran heißt bei mir Doris und zeigt heute nach Norden.',
      speaks:
        'Deutsch, Englisch und Morsen. Außerdem Drachisch, dort gibt es vierzehn Wörter für „bitte“ und keines für „sofort“. → Mein liebstes Wort ist „fnuhl“, das heißt: bitte, aber nur, wenn es gerade passt. Morsen haben meine Schwester und ich mit sechs gelernt, durch die Wand zwischen unseren Betten.',
      proud:
        'Ein Kind, das sonst kaum spricht, hat in meinem Raum den letzten Code gerufen. Ich habe danach eine Weile Kabel sortiert. → Es war acht und hatte die ganze Stunde an die Decke geschaut, und genau dort stand die Lösung. Die Zahl war 417, sie hängt jetzt über der Tür.',
      mishap:
        'Ich habe den Code für den Tresor so gut versteckt, dass wir ihn aufbohren mussten. Drin lag der Code. → Der Schlosser hat ihn laut vorgelesen, danach war es eine Weile still. Der neue Code steht an einem sehr langweiligen Ort.',
      misses:
        'Die alten Telefonzellen, in einer habe ich als Kind Botschaften versteckt. Und meine Schwester, sobald sie länger als eine Woche recht behalten hat. → Die Zettel steckten hinter dem Telefonbuch, und eines Tages kam eine Antwort, in grüner Tinte. Wir haben uns vier Monate lang geschrieben und nie gesehen.',
      free: 'Brettspiele, Stricken und lange Busfahrten bis zur Endstation. Ich möchte einfach wissen, was da ist. Meistens ein Kiosk. → Beim letzten Mal war es eine Wiese mit einem einzelnen Stuhl. Ich habe mich gesetzt, es war offenbar so gedacht.',
      hears:
        'Ein Hörspiel über eine verschwundene Insel, sehr leise, beim Löten. Und Filmmusik ohne den Film, da denke ich mir einen aus. → Von der Insel ist nur der Leuchtturm geblieben, mitten im Wasser, und abends macht dort jemand Licht. Gelötet wird dabei eine Klingel, die errät, wer davorsteht.',
      sweet:
        'Schreibwarenläden. Ich gehe wegen einer Patrone hinein und komme mit elf Notizbüchern heraus, alle zu schön zum Benutzen. → In einem davon steht bisher ein einziges Wort, und zwar „Vorsicht“. Die anderen zehn warten auf einen Satz, der schön genug ist.',
      rich: 'Ein Haus mit mehr Türen als Zimmern. Und allen Bibliotheken der Stadt einen geheimen Raum, den nur Kinder finden. → Neun Zimmer und vierundzwanzig Türen, für jede Stunde eine. Und in den Bibliotheken käme man durch das Regal mit dem Steuerrecht, dort schaut kein Erwachsener freiwillig.',
      learn:
        'Bauchreden. Es gäbe ein paar Möbel in meinen Räumen, die sich dringend äußern sollten. → Die Stehlampe hat schon eine Probestimme, sie klingt leider wie mein alter Mathelehrer. Geübt wird vor der Schildkröte, das Publikum bleibt immer bis zum Schluss.',
      habit:
        'Ich drücke überall leicht gegen Wandtäfelungen, auch in Behörden. Zweimal ging tatsächlich etwas auf. In der Tasche ist immer Kreide. → Im Bezirksamt war dahinter eine Putzkammer mit einem schlafenden Hausmeister. Ich habe die Wand sehr leise wieder zugemacht.',
      start:
        'Pappe, ein Zahlenschloss und eine geduldige Familie. Bau ein Rätsel für den Küchenschrank und schau zu, ohne zu helfen. Das ist das Schwerste. → Bei mir war es eine Keksdose, und der Code war der Geburtstag der Oma. Es hat vierzig Minuten gedauert, und seitdem vergisst ihn niemand mehr.',
      believes:
        'Ich halte es für einen Hinweis, dessen Rätsel noch fehlt. Bis dahin lege ich ihn zu den anderen auf den Tisch. → Dort liegen inzwischen ein Traum, ein einzelner Handschuh und eine Postkarte ohne Absender. Manchmal vertausche ich zwei davon, falls es an der Reihenfolge liegt.',
      younger:
        'Still, mit Taschenlampe, meistens unter einem Tisch. Meine Eltern wünschten sich etwas mit Zukunft, ich habe etwas mit Falltür gefunden. → Unter dem Tisch gab es eine Bibliothek mit elf Büchern und einem Besuchsbuch. Meine Großmutter hat sich als Einzige immer ordentlich eingetragen.',
      others:
        'Aylin sagt, ich antworte auf Fragen, die erst morgen gestellt werden. Ole findet mich unheimlich, und er ist immerhin das Gespenst. → Neulich sagte ich beim Kaffee „Donnerstag“, und am nächsten Tag wollte sie wissen, wann der Elektriker kommt. Ole lässt im Flur jetzt das Licht an.',
      busy: 'Zwei Gruppen sind drin, eine redet gerade mit dem Regenschirmständer. Ich habe also Zeit, bis jemand um Hilfe klopft. → Der Ständer kann tatsächlich antworten, allerdings erst auf die dritte Frage. Die andere Gruppe hat gerade den Teppich aufgerollt und wirkt sehr glücklich.',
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
