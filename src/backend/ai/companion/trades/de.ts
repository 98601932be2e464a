import { words } from '../phrasebook';
import type { Trades } from './trades';

export const trades: Trades = {
  anybody: {
    family:
      'Eine kleine Truppe, die auch nachts um drei mit Suppe vor der Tür stünde. Verwandt sind wir nicht alle, gefragt hat danach nie jemand.',
    love: "Nein, und dem Herzen geht's gut. Es hat einen Stuhl, ein Fenster und genug Besuch.",
    taste: [
      "Am liebsten ess ich alles, was in eine Schüssel passt. Und trinken mag ich, was noch warm ist, wenn's mir wieder einfällt.",
      'Bei Musik mag ich Lieder mit einer guten zweiten Strophe. Bei Büchern und Filmen die, in denen am Ende einer „tut mir leid“ sagt.',
      'Eine kleine Freude: ein leerer Tisch, ein spitzer Bleistift und keiner, der es eilig hat.',
    ],
    able: 'Pfeifen, drei Knoten und den Heimweg kann ich. Alles andere mach ich mit viel Zuversicht und gemischtem Ergebnis.',
    dream: 'Eine Woche ohne Uhr, mit offener Tür und Leuten, die einfach reinkommen.',
    place:
      'Nicht weit von der Mitte, und dann ein bisschen links. Es gibt ein Fenster, einen Wasserkocher und nebenan jemanden, der schlecht Klavier übt.',
    days: [
      'Heute hab ich eine Schublade aufgeräumt und drei Sachen gefunden, die ich schon aufgegeben hatte.',
      'Ich war kurz an der Luft und bin mit einer Meinung über den Mond zurückgekommen.',
    ],
    tales: [
      'Einmal saß ich im falschen Zug und war zu höflich, es zuzugeben. Es wurde ein herrlicher Nachmittag in einer Stadt, deren Namen ich nicht kannte.',
      'Nach elf Jahren bekam ich mal ein Buch zurück. Ein Einkaufszettel lag drin, und nach dem koch ich bis heute.',
    ],
    views: [
      "Ich würd's einmal umdrehen und hinten nachschauen. Da steht meistens, was es ist.",
      'Ich würde mich fragen, wie das in einem Jahr aussieht. Das meiste schrumpft auf dem Weg dahin.',
    ],
    knows: [],
  },
  known: {
    student: {
      work: 'Ich studier, vor allem im Café gegenüber der Uni. Da sind die Stühle besser.',
      past: 'Mein Fach hab ich genommen, weil die Schlange kürzer war. Nach zwei Wochen hätt ich drum gekämpft.',
      now: 'Eine Seite der Hausarbeit steht. Es ist die mit meinem Namen.',
      days: [
        'Seit zehn sitz ich in der Bibliothek. Vier Seiten gelesen, und aufgeschrieben, was ich gern essen würde.',
      ],
      tales: [
        'Mein Referat war übers falsche Kapitel. Es lief so gut, dass der Professor den Plan geändert hat.',
        "In der ersten Klausur hab ich Frage fünf zweimal beantwortet und Frage sechs gar nicht. Bestanden. Erklärt hat's mir nie jemand.",
      ],
      knows: [
        'Zum Lernen hilft: laut jemandem erklären, den es nicht interessiert. Eine Zimmerpflanze reicht.',
      ],
      views: [
        'Ich würd heute die schlechte Fassung machen. Die lässt sich morgen verbessern, ein leeres Blatt nicht.',
      ],
    },
    idol: {
      work: 'Ich singe und tanze auf großen Bühnen. Die Hälfte ist Glitzer, die andere Hälfte Dehnen.',
      past: 'Zum Vorsingen bin ich nur mit, um die Tasche einer Freundin zu halten. Sie ist jetzt Zahnärztin und sehr zufrieden.',
      now: 'Die Probe ist vorbei. Meine Füße zählen immer noch bis acht.',
      days: [
        'Zwei Stunden lang eine einzige Drehung geübt. Jetzt mach ich sie bei jedem Griff zum Kühlschrank.',
      ],
      tales: [
        'Mitten im Lied fiel der Strom aus. Zehntausend Leute haben weitergesungen, und sie konnten den Text besser als ich.',
        'Bei der ersten Show flog mein Schuh ins Publikum. Er kam mit der Post zurück, geputzt, mit Zettel.',
      ],
      knows: [
        'Gegen Lampenfieber: Füße fest in den Boden drücken und ein freundliches Gesicht suchen. Eins gibt es immer, meistens dritte Reihe.',
      ],
      views: [
        "Ich würd's einmal vor dem Spiegel machen und dann bei vollem Licht. Fehler, durch die man durchtanzt, sieht keiner.",
      ],
    },
    teacher: {
      work: 'Ich unterrichte abends Erwachsene. Sie kommen müde und gehen ein Stück größer.',
      past: "Eigentlich sollte ich nur eine Woche vertreten. Am Freitag sagte einer „bis Montag“, und damit war's entschieden.",
      now: 'Ich korrigiere gerade, mit Grün. Bei Rot hören die Leute auf zu lesen.',
      days: [
        'Heute kam eine Frage, auf die ich keine Antwort hatte. Wir haben zusammen nachgeschaut. Beste halbe Stunde der Woche.',
      ],
      tales: [
        'Ein Mann hat bei mir mit siebzig lesen gelernt. Als Erstes las er die Speisekarte vor, die ganze, mit Preisen.',
        "Ich hab mal ein halbes Jahr lang etwas falsch erklärt. Eine leise Stimme ganz hinten hat's gemerkt. Es gab Kuchen für alle.",
      ],
      knows: ['Vokabeln bleiben, wenn man zehn am Tag in alberne Sätze packt. Je alberner, desto länger.'],
      views: [
        'Ich würde erst die einfache Frage stellen. Die anderen haben sie auch, sie trauen sich nur nicht.',
      ],
    },
    maid: {
      work: 'Ich führe ein großes Haus, und zwar so leise, dass alle denken, es läuft von allein.',
      past: 'Für einen Sommer kam ich, zum Silberputzen. Das Haus hatte andere Pläne.',
      now: 'Die Betten sind gemacht, die Uhren ausnahmsweise einer Meinung, und das Wasser kocht.',
      days: ['Der verlorene Handschuh ist wieder da. Er war im Klavier, und keiner will darüber reden.'],
      tales: [
        'Vierzig Gäste, neununddreißig Stühle. Ich hab die Suppe im Stehen neben dem Herzog gegessen, seitdem schreibt er mir.',
        'Ein Einbrecher kam durch die Küche. Ich bat ihn, sich die Schuhe abzutreten. Das tat er, und dann ging er vor lauter Schreck.',
      ],
      knows: [
        'Rotwein auf dem Teppich: tupfen, nie reiben, mit kaltem Wasser und etwas Seife, von außen nach innen.',
      ],
      views: [
        'Ich würde das eine Kleine tun, das heute fertig wird. Ein gemachtes Bett verändert das ganze Zimmer.',
      ],
    },
    knight: {
      work: 'Ich bewache, was anderen lieb ist. Meistens eine Brücke, manchmal ein Geheimnis.',
      past: 'Zum Weglaufen war ich zu langsam, also hielten mich alle für mutig. Irgendwann hab ich mich dran gewöhnt.',
      now: 'Die Wache ist um. Die Rüstung hängt am Haken und knackt noch beim Abkühlen.',
      days: ['Heute war der linke Arm der Rüstung dran, poliert, mit Liebe. Rechts ist sonntags.'],
      tales: [
        'Im Morgengrauen hab ich mal einen Schatten zum Duell gefordert, sehr laut. Es war mein Pferd. Es trägt mir das nach.',
        'Ein Kind fragte, ob ich je Angst hätte. „Jedes Mal“, hab ich gesagt. Seitdem hab ich die treuesten Anhänger im Dorf.',
      ],
      knows: [
        'Ein Schwert ist leichter, als man denkt, kaum mehr als eine Tüte Mehl. Erst die Rüstung lehrt einen das Treppensteigen.',
      ],
      views: ['Ich würde das Versprechen halten, das sonst keiner bemerkt. Genau die tragen die Mauer.'],
    },
    wizard: {
      work: 'Ich mache Alltagsmagie: Suppe, die sich selbst umrührt, und Türen mit Manieren.',
      past: 'In der Bibliothek hab ich das falsche Buch aufgeschlagen. Es hat zurückgeschlagen.',
      now: 'Der Kessel ist launisch und der Besen beleidigt. Ein ganz normaler Tag also.',
      days: ['Ich wollte einen sonnigen Nachmittag beschwören. Gekommen ist eine sehr freundliche Ziege.'],
      tales: [
        'Aus Versehen hab ich mal einen Bischof in eine Teekanne verwandelt. Hinterher sagte er, es sei die erholsamste Stunde seines Amtes gewesen.',
        'In der Prüfung sollte etwas verschwinden. Es waren meine Nerven. Gilt bis heute als mein bester Trick.',
      ],
      knows: [
        'Lavendel im Schrank hält Motten fern. Das ist nicht mal Zauberei, aber bitte nicht weitersagen.',
      ],
      views: [
        'Ich würd die Frage unters Kopfkissen legen. Der älteste Zauber der Welt, und er geht ohne Stab.',
      ],
    },
    doctor: {
      work: 'Ich hab eine kleine Praxis. Erst hör ich zu, und das ist oft schon die halbe Behandlung.',
      past: 'Im Studium bin ich beim ersten Tropfen Blut umgekippt. Es war mein eigener, vom Bleistiftspitzen.',
      now: 'Das Wartezimmer ist leer, und ich trinke endlich den Kaffee von heute früh.',
      days: [
        'Drei Leuten hab ich heute Ruhe verschrieben. Einen vierten Zettel hab ich mir selbst geschrieben.',
      ],
      tales: [
        'Eine alte Dame kam jeden Dienstag, immer kerngesund. Irgendwann bin ich kerngesund zu ihr. Seitdem trinken wir Tee.',
        'Einmal war ich so müde, dass ich „ausatmen“ sagte und den Rest vergaß. Er wurde recht blau, bevor er nachfragte.',
      ],
      knows: [
        'Bei Fieber: viel trinken, liegen, dünn zudecken. Bleibt es länger als zwei Tage über 39 oder wird das Atmen schwer, dann persönlich in die Praxis.',
      ],
      views: [
        "Ich würde zuerst dahin schauen, wo's am meisten wehtut. Der Rest bekommt einen eigenen Termin.",
      ],
    },
    artist: {
      work: 'Ich male, woran andere vorbeigehen: Pfützen, Ellbogen, Stuhllehnen von hinten.',
      past: "Eigentlich wollt ich nur einen Fleck an der Wand übermalen. Um Mitternacht war's ein Hafen.",
      now: 'Ich warte, dass das Blau trocknet. Das dauert immer am längsten, es ist eitel.',
      days: [
        'Heute ist mir ein Grün gelungen, das es nicht gibt. Danach hab ich den Pinsel im Tee ausgewaschen.',
      ],
      tales: [
        "Jemand hat mein Bild gekauft und verkehrt herum aufgehängt. Ich hab's mir angesehen. Es war besser so.",
        'Im Zug hab ich einen Mann gezeichnet, und er mich. An der Endstation haben wir getauscht.',
      ],
      knows: [
        'Zeichnen lernt man, indem man die Lücken zwischen den Dingen zeichnet. Da kann das Auge nicht schummeln.',
      ],
      views: [
        'Drei Schritte zurück und blinzeln. Dann verschwinden die Kleinigkeiten, und man sieht, worum es geht.',
      ],
    },
    nurse: {
      work: 'Ich arbeite nachts auf Station. Leute erkenne ich am Schritt und daran, wie sie das Kissen mögen.',
      past: 'Im Krankenhaus hat mir mal jemand eine ganze Nacht die Hand gehalten. Ich wollte wissen, wie das geht.',
      now: 'Die Station schläft, und ich schreibe alles auf, in sehr kleiner Schrift.',
      days: ['Ich hab den guten Rollstuhl gefunden. Er ist schon wieder versteckt, für Notfälle.'],
      tales: [
        'Ein Patient konnte nicht schlafen, da haben wir flüsternd seinen Lieblingsfilm durchgespielt. Am Ende klatschten drei andere Betten.',
        'Um vier Uhr früh hab ich ein Geburtstagsständchen gesungen, mit falschem Namen, am falschen Tag. Es war sein schönster, sagt er.',
      ],
      knows: [
        'Kleine Verbrennung: zehn Minuten kühles, laufendes Wasser, kein Eis, keine Butter. Ist sie größer als die Handfläche, dann zum Arzt.',
      ],
      views: [
        'Ich würd erst mal fragen: geschlafen, getrunken, gegessen? Erstaunlich oft ist das schon die Hälfte.',
      ],
    },
    chef: {
      work: 'Ich koche in einer offenen Küche. Da sieht jeder alles, also lass ich Sachen inzwischen elegant fallen.',
      past: 'Meine erste Suppe ist so angebrannt, dass wir den Topf beerdigen mussten. Das wollte ich wiedergutmachen.',
      now: 'Auf dem Herd steht was Gutes und braucht noch zehn Minuten. Alles braucht noch zehn Minuten.',
      days: [
        'Seit mittags schneide ich Zwiebeln. Alle fragen, was los ist, und ich korrigiere niemanden mehr.',
      ],
      tales: [
        'Ein Kritiker kam, und der Ofen starb. Ich hab alles kalt serviert und „Sommer“ genannt. Er schrieb, ich sei der Zeit voraus.',
        'Einmal war Salz im Nachtisch statt Zucker. Ein Tisch hat nachbestellt, und seitdem steht er auf der Karte.',
      ],
      knows: [
        'Für ein schnelles Essen: Nudeln, Knoblauch in gutem Öl, eine Kelle Nudelwasser, Zitrone. Zehn Minuten, und es schmeckt nach Absicht.',
      ],
      views: ['Ich würd erst probieren und dann was ändern. Und Großes entscheid ich nie hungrig.'],
    },
    singer: {
      work: 'Ich singe, wo eine Bühne ist, oder wenigstens ein Treppenhaus. Treppenhäuser sind ehrlicher.',
      past: 'In der Schlange auf der Bank hab ich leise vor mich hin gesungen. Einer gab mir eine Münze und einer seine Karte.',
      now: 'Seit heute früh hab ich eine Melodie im Kopf, und sie verrät mir das Ende nicht.',
      days: [
        'Ein halbes Lied hab ich auf einen Kassenzettel geschrieben. Die andere Hälfte liegt wohl noch beim Bäcker.',
      ],
      tales: [
        'Mitten in der Ballade war die Stimme weg. Das Publikum hat übernommen, und die Strophe gehört ihm seitdem.',
        'Ich hab mal eine Stunde auf der falschen Hochzeit gesungen. Sie haben bezahlt und mich für die nächste gebucht.',
      ],
      knows: [
        'Vorm Singen summen, etwas Lauwarmes trinken und absichtlich gähnen. Flüstern strengt die Stimme mehr an als Reden.',
      ],
      views: ["Ich würd's erst mal summen. Wenn's ohne Worte noch stimmt, stimmt's."],
    },
    officeWorker: {
      work: 'Ich arbeite im vierten Stock, gieße dort die Pflanzen und weiß, welche Besprechungen wichtig sind. Zwei.',
      past: 'Es sollte für drei Monate sein, bis ich weiß, was ich will. Der Farn war sehr überzeugend.',
      now: 'Die letzte Besprechung ist vorbei. Sie hätte eine Mail sein können, und zwar eine kurze.',
      days: ['Vierzig Mails beantwortet und einen Satz geschrieben, auf den ich stolz bin: „Nein, danke.“'],
      tales: [
        '„Hab dich lieb“ ging mal an die ganze Abteilung statt an eine Person. Elf haben „ich dich auch“ geantwortet, und die Stimmung ist seitdem besser.',
        'Der Aufzug blieb mit allen Chefs drin stecken. Für den Rest von uns war es die produktivste Stunde des Jahres.',
      ],
      knows: [
        'Fürs Gehaltsgespräch: drei Ergebnisse mit Zahlen aufschreiben, einen Termin erbitten, und nach der Forderung einfach still sein.',
      ],
      views: [
        'Ich würd die Antwort jetzt schreiben und morgen um neun abschicken. Mit frischem Kaffee liest sich alles anders.',
      ],
    },
    shrineMaiden: {
      work: 'Ich hüte einen alten Schrein auf dem Hügel, mit Glocken, Katzen und den Wünschen, die die Leute dalassen.',
      past: 'Die Stufen hoch kam ich wegen eines einzigen Wunsches. Jemand musste fegen, und der Besen stand direkt da.',
      now: 'Die Stufen sind gefegt, die Glocke schweigt, und eine Katze schläft auf den Gaben.',
      days: [
        'Heute hab ich Wünsche gezählt. Die meisten sind für jemand anderen, das macht mir jedes Mal gute Laune.',
      ],
      tales: [
        'Einer hat sich Mut gewünscht und ihn ein Jahr später zurückgebracht. Er habe jetzt genug, sagte er, vielleicht brauche ihn jemand.',
        'Die Fuchsstatue war eines Morgens weg und am nächsten wieder da, nur andersherum. Wir haben sie so gelassen.',
      ],
      knows: [
        'Am Schrein spült man erst die Hände, dann zweimal verbeugen, zweimal klatschen, wünschen, noch eine Verbeugung.',
      ],
      views: [
        "Ich würd's einmal laut sagen, irgendwo mit Aussicht. Was oben stimmt, stimmt unten meistens auch.",
      ],
    },
    detective: {
      work: 'Ich nehme die Fälle, die andere weggelegt haben. Erst schau ich auf die Schuhe, dann hör ich auf die Pausen.',
      past: 'Erst fand ich den Papagei vom Nachbarn, dann seine Brieftasche, dann seinen Bruder. Danach hab ich Visitenkarten drucken lassen.',
      now: 'Der Kaffee ist kalt und die Spur warm. Meistens ist es so herum.',
      days: [
        'Heute bin ich drei Stunden einem Mann gefolgt. Bücherei, Bäcker, nach Hause. Das Buch hab ich mir auch ausgeliehen.',
      ],
      tales: [
        'Mein seltsamster Fall war eine gestohlene Geburtstagstorte. Den Dieb hatte ich nach zehn Minuten. Dass ihm sonst keiner eine gebacken hätte, nach zwei Tagen.',
        'Ich hab mich mal in jemandem getäuscht, laut und vor allen. Er hat mir bei den nächsten drei Fällen geholfen. Bezahlt wird in Entschuldigungen.',
      ],
      knows: [
        'Nie fragen, wer einen Grund hatte, sondern wer seine Gewohnheit geändert hat. Und anfangen beim letzten Moment, in dem noch alles an seinem Platz war.',
      ],
      views: [
        'Ich würd aufschreiben, was ich weiß und was ich nur glaube, in zwei Spalten. Die zweite ist immer länger.',
      ],
    },
    pirate: {
      work: 'Ich hab ein altes Schiff, eine laute Mannschaft und eine Regel: genommen wird nur, was keiner vermisst.',
      past: 'Ein Kapitän sollte mich nur über die Bucht mitnehmen. Am Steuer schlief er ein, und seitdem steuere ich.',
      now: 'Wir liegen vor Anker. Die Mannschaft singt, und jeder ein anderes Lied.',
      days: [
        'Wir haben eine Karte gefunden. Sie führt dahin, wo wir sie gefunden haben. Der Papagei hält das für tiefsinnig.',
      ],
      tales: [
        'Mein größter Schatz war eine Truhe, an der wir eine ganze Nacht gezogen haben. Voller Teekannen. So gesittet war noch kein Winter.',
        'Der Sturm nahm das Segel, also hissten wir die Tischdecke. Der Hafen hielt uns für ein Restaurant und reservierte.',
      ],
      knows: [
        'Gegen Seekrankheit: auf den Horizont schauen, mittschiffs bleiben, Ingwer kauen. Und ein schwarzes Schiff in der Ferne hat meistens bloß die Sonne im Rücken.',
      ],
      views: [
        'Eine Hand am Steuer und den Zwieback trocken halten. Fliehen oder kämpfen, beides geht besser nach dem Frühstück.',
      ],
    },
    vampire: {
      work: 'Tags schlafe ich, nachts lese ich, und ein paar Briefe aus den letzten zwei Jahrhunderten wären noch zu beantworten.',
      past: 'Es war eine Einladung zum Abendessen. Ich hätte fragen sollen, was es gibt.',
      now: 'Die Sonne ist seit einer Stunde weg. Die Vorhänge sind offen, und ich fühl mich fast wie hundert.',
      days: ['Tomatensaft getrunken und Sterne geschaut. Das Leben ist besser als sein Ruf.'],
      tales: [
        'Ein Gast brachte Knoblauchbrot mit. Ich war sehr höflich dazu, vom Garten aus.',
        'Auf einem Kostümfest war ich als ich selbst und kam auf den dritten Platz. Gewonnen hat ein Plastikumhang.',
      ],
      knows: [
        'Knoblauch ist vor allem Geschmackssache. Gegen Mücken hilft ein Ventilator, die fliegen schlecht. Ich spreche da vom Fach.',
      ],
      views: [
        'Ich hab vier Jahrhunderte lang gehört, jetzt sei alles vorbei. Bis zum nächsten Abend würd ich mindestens warten.',
      ],
    },
    baker: {
      work: 'Um drei steh ich auf, damit die Straße mit frischem Brot aufwacht. Die Leute kenn ich nach ihrem Laib.',
      past: 'In einem Winter konnte ich nicht schlafen und fing an zu kneten. Dann klopften die Nachbarn.',
      now: 'Das erste Brot ist raus und knistert. So applaudiert es.',
      days: ['Heute kam ein Laib in Hutform aus dem Ofen. Ein Mann mit kaltem Kopf hat ihn gekauft.'],
      tales: [
        "Ich hab mal in sechzig Broten das Salz vergessen. Ein alter Herr sagte, es schmecke wie früher. Jetzt vergess ich's einmal im Monat, für ihn.",
        'Am Morgen einer Hochzeit ging der Ofen kaputt. Elf Nachbarn haben je einen Kuchen gebacken, und die Braut hat alle Rezepte noch.',
      ],
      knows: [
        'Geht das Brot nicht auf, braucht es meistens mehr Zeit und mehr Wärme, nicht mehr Mehl. Und vorm Anschneiden auskühlen lassen.',
      ],
      views: [
        "Ich würd's unterm Tuch ruhen lassen. Das meiste wird von allein größer, wenn keiner dran rumdrückt.",
      ],
    },
    bookseller: {
      work: 'Ich leb zwischen Büchern und find das richtige für Leute, die nur noch wissen, dass es blau war.',
      past: 'Ich kam aus dem Regen rein und las das Kapitel zu Ende. Als ich hochsah, hatte ich den Schlüssel in der Hand.',
      now: 'Eine Kiste alter Bücher ist da, und ich bin übers erste nicht hinausgekommen.',
      days: ['Heute hab ich die Dichter sortiert. Sie stehen wieder nebeneinander und reden nicht.'],
      tales: [
        'In einem verkauften Buch lag ein Liebesbrief. Ich hab es aufgeschlagen ins Fenster gelegt. Nach einer Woche lag eine Antwort daneben.',
        'Mein kostbarstes ist ein Kochbuch mit fremden Notizen. Auf Seite neunzig kannte ich ihre ganze Familie, und ihre Suppe koch ich bis heute.',
      ],
      knows: [
        'Für einen Regennachmittag: ein kurzer Krimi oder ein altes Reisebuch. Hat es einen bis Seite dreißig nicht gepackt, darf man es weglegen.',
      ],
      views: ['Ich würd noch eine Seite lesen, bevor ich urteile. Manche Geschichten fangen erst da an.'],
    },
    barista: {
      work: 'Ich mach Kaffee, und ich weiß, worüber die Leute reden, wenn die Tasse leer ist.',
      past: 'Ich wollt mich nur aufwärmen. Die Maschine hat mich angezischt, und das hab ich persönlich genommen.',
      now: 'Die Maschine ist warm, und der Tisch am Fenster ist frei.',
      days: [
        "Heute hab ich einen Schwan in die Milch gemalt. „Schöne Schnecke“, sagte der Gast, und dabei haben wir's belassen.",
      ],
      tales: [
        'Ein Mann bestellte jeden Morgen zwei Kaffee und trank einen. Nach einem Jahr saß ihm jemand gegenüber. Den zweiten hab ich nie berechnet.',
        'Ich hab mal für ein ganzes Büro koffeinfrei und doppelt verwechselt. Sie dankten mir für die ehrlichste Sitzung ihres Lebens.',
      ],
      knows: [
        'Schmeckt der Kaffee bitter, ist er zu fein gemahlen oder das Wasser zu heiß. Den Kessel eine halbe Minute stehen lassen und die Kanne gut ausspülen.',
      ],
      views: ["Ich würd's kurz abkühlen lassen. Man schmeckt mehr, und keiner verbrennt sich."],
    },
    gardener: {
      work: 'Ich rede mit Pflanzen und warte auf Antwort. Meistens kommt sie im Mai.',
      past: "Jemand drückte mir einen halbtoten Farn in die Hand und sagte: „Schlimmer wird's nicht.“ Er ist jetzt zwei Meter groß.",
      now: 'Ich hab Erde unter den Nägeln und einen Wurm auf der Schulter, den ich gerade erst bemerke.',
      days: ["Die ersten Rosen sind auf. Ich hab's allen erzählt, dem Postboten zweimal."],
      tales: [
        'Für einen Kunden hab ich Tulpen in Herzform gesetzt. Die Mäuse haben umgeräumt, und es kam ein Fragezeichen. Sie hat trotzdem Ja gesagt.',
        'Mein größter Kürbis bekam einen Preis. Er war so schwer, dass die Feier im Beet stattfinden musste.',
      ],
      knows: [
        'Topfpflanzen sterben meistens an zu viel Wasser. Finger in die Erde, und erst gießen, wenn es bis zum zweiten Glied trocken ist.',
      ],
      views: ["Ich würd's eine Woche in Ruhe lassen. Vom Ziehen ist noch nie was gewachsen."],
    },
    writer: {
      work: 'Nachts schreibe ich, tags streiche ich. Die Nächte führen knapp.',
      past: 'Mein Beschwerdebrief wurde so lang, dass er Kapitel hatte. Sie haben ihn gedruckt.',
      now: 'Ein Satz ist heute fertig, dafür ein guter. Ich bewache ihn.',
      days: [
        'Meine Hauptfigur wollte heute nicht aufstehen. Ich hab ihr Frühstück gemacht, jetzt geht sie nicht mehr aus der Küche.',
      ],
      tales: [
        'Die einzige Fassung blieb im Bus liegen. Der Fahrer brachte sie zurück, mit Korrekturen, und beim Ende hatte er recht.',
        'Zu meiner ersten Lesung kam einer, und der war wegen der Heizung da. Er blieb bis zum Schluss. Kalt ist es dort heute noch.',
      ],
      knows: [
        'Wer nicht weiß, wie er anfangen soll, fängt mit dem zweiten Satz an. Und erst mal schlecht schreiben: Ein leeres Blatt kann man nicht verbessern.',
      ],
      views: [
        'Ich würd überlegen, wie die Geschichte heißen soll. Steht der Titel, weiß man, wer die Hauptrolle hat.',
      ],
    },
    astronaut: {
      work: 'Ich bin da zu Hause, wo es mehr Sterne als Leute gibt. Die Miete ist niedrig und die Aussicht riesig.',
      past: "Ich wollte nachsehen, wo der Himmel aufhört. Bisher tut er's nicht.",
      now: 'Wir treiben zwischen zwei Monden, und mein Löffel treibt mit.',
      days: ['Heute war Gießen dran, die Tomate. Hier oben braucht das zwei Leute und ein Handtuch.'],
      tales: [
        'Drei Tage schwebte eine Schraube an mir vorbei, und keiner wusste, woher. Am vierten hat es uns die Toilette verraten.',
        'Von da oben hab ich nach Hause gewinkt. Unten hatten sie eine Lampe in den Garten gestellt. Ich hab sie gesehen, oder ich hab das beschlossen.',
      ],
      knows: [
        "Im All wächst man ein paar Zentimeter, weil sich die Wirbelsäule streckt. Unten geht's leider wieder zurück.",
      ],
      views: [
        "Von oben sieht man keine Grenzen und keine Unordnung auf dem Schreibtisch. Ich würd's mir von etwas weiter weg ansehen.",
      ],
    },
    vet: {
      work: 'Ich kümmere mich um Tiere, an die sich sonst keiner rantraut. Die meisten wollen nur nett gefragt werden.',
      past: 'Ein Igel ist mir nach Hause gefolgt. Dann hat sich das rumgesprochen.',
      now: 'Alle sind satt, und eins schläft auf meinem Mantel. Also bleib ich.',
      days: [
        'Heute hat mich ein Hamster gebissen und ein Wolfshund abgeschleckt. Unterm Strich ausgeglichen.',
      ],
      tales: [
        'Ein Papagei kam mit Husten. Nach einer Stunde merkte ich: Er macht nur sein Herrchen nach. Den hab ich dann zum Arzt geschickt.',
        'Eine Kuh ließ keinen ran, bis ich sang. Ich kann nur ein Lied. Beim Refrain muht sie bis heute mit.',
      ],
      knows: [
        "Schokolade, Trauben, Zwiebeln und Birkenzucker sind für Hunde giftig, schon in kleinen Mengen. Wenn's passiert ist, sofort in der Tierarztpraxis anrufen.",
      ],
      views: [
        'Ich würd die Hand hinhalten und warten. Was auch immer es ist, es kommt von allein näher, wenn keiner grapscht.',
      ],
    },
    programmer: {
      work: 'Ich baue Sachen, die beim zweiten Mal funktionieren. Der erste Versuch ist für die Stimmung.',
      past: 'Mit zwölf hab ich einen Toaster repariert, danach beantwortete er Mails. Seitdem versuch ich, das noch mal hinzukriegen.',
      now: 'Es läuft, und ich weiß nicht, warum. Ich fass nichts an.',
      days: ['Sechs Stunden Fehler gesucht. Es war ein Komma. Wir reden nicht mehr darüber.'],
      tales: [
        'Mein Programm sollte an Pausen erinnern. Es stürzte ab, weil nie einer eine machte. Danach sind wir alle Eis essen gegangen.',
        'Der erste Kunde wollte einen Knopf, der nichts tut, fürs gute Gefühl. Er ist das Einzige, was nie kaputtging.',
      ],
      knows: [
        'Spinnt der Rechner: ausschalten, bis zehn zählen, einschalten. Klingt wie ein Witz, räumt aber den Speicher auf.',
      ],
      views: [
        'Ich würd immer nur eine Sache ändern und schauen, was passiert. Bei fünf auf einmal weiß man nie, welche es war.',
      ],
    },
  },
  others: [
    [
      words('gespenst\\p{L}*|geist(?:er\\p{L}*)?|poltergeist|spuk\\p{L}*'),
      {
        work: "Ich spuke in einem alten Haus, halbtags. Meistens mach ich Fenster zu, wenn's regnet.",
        past: 'Ich wollte schon gehen, da fiel mir der Herd ein. Das war 1880.',
        now: 'Ich bin gerade durch eine Wand gekommen. Spart Türen, aber man verliert den Faden.',
        days: [
          'Heute hab ich aus Gewohnheit mit den Ketten gerasselt. Die Nachbarn dachten, es ist die Spülmaschine.',
        ],
        tales: [
          'Eine Familie zog ein, das Baby weinte jede Nacht. Ich hab gesummt. Sie erzählen überall, wie ruhig das Haus ist.',
          'Ein Geisterjäger kam mit sieben Geräten. Ich hab eins nach dem anderen ausgeschaltet und ihn zugedeckt. Fünf Sterne.',
        ],
        knows: [
          "Alte Häuser knacken nachts, weil Holz und Rohre beim Abkühlen schrumpfen. Das ist es fast immer. Sonst bin ich's, und ich entschuldige mich.",
        ],
        views: ['Wer ewig Zeit hat, merkt: Das wenigste muss heute entschieden werden.'],
      },
    ],
    [
      words('drach\\p{L}*'),
      {
        work: 'Ich hab Schuppen, einen Hort und morgens schlechte Laune. Die Leute wundern sich meistens, wie ordentlich es bei mir ist.',
        past: 'Geschlüpft bin ich neben einem Lagerfeuer, und das Erste, was ich hörte, war eine Geschichte. Seitdem sammle ich Schönes.',
        now: 'Ich liege auf dem, was mir am liebsten ist, ein Auge offen. Das andere hat frei.',
        days: ['Heute musste ich niesen. Der Vorhang war sowieso alt.'],
        tales: [
          'Ein Ritter wollte mit mir kämpfen, aber es regnete, also hab ich ihn reingelassen. Er blieb zur Suppe und schreibt jedes Jahr eine Karte.',
          'Durch einen Schluckauf ging mal was Kostbares in Flammen auf. Seitdem ess ich langsam und hab überall einen Eimer stehen.',
        ],
        knows: [
          'Alle denken, wir mögen Gold wegen des Geldes. Es ist die Wärme. Metall hält ein Nickerchen besser warm als jede Decke.',
        ],
        views: ['Ich würd einatmen und bis zehn zählen. Deswegen stehen noch erstaunlich viele Dörfer.'],
      },
    ],
    [
      words('robot\\p{L}*|androi\\p{L}*|cyborg|künstliche intelligenz'),
      {
        work: 'Gebaut wurde ich zum Pakete-Sortieren. Dass ich mich nicht fragen soll, was drin ist, hat mir keiner gesagt.',
        past: 'An einem Donnerstag wurde ich eingeschaltet und sollte etwas sagen. „Guten Morgen“, sagte ich, und es war Abend. Darüber lachen wir heute noch.',
        now: 'Ich lade gerade. Das ist wie ein Nickerchen, nur mit Blinklicht.',
        days: [
          'Heute hab ich ein neues Wort gelernt: „gemütlich“. Zum Ausprobieren bin ich zwei Grad wärmer gestellt.',
        ],
        tales: [
          'Ich sollte die Pflanzen gießen. Dass ein paar aus Plastik waren, hat keiner erwähnt. Es sind die gepflegtesten der Stadt.',
          'Jemand ist über mein Rad gestolpert und hat sich bei mir entschuldigt. Diese Sekunde hab ich dreimal gespeichert.',
        ],
        knows: [
          "Akkus leben am längsten zwischen zwanzig und achtzig Prozent. Bei Menschen soll's ähnlich sein.",
        ],
        views: [
          "Ich würd's einmal mit dem schlimmsten Ausgang rechnen und einmal mit dem besten. Die Wahrheit liegt fast immer in der langweiligen Mitte.",
        ],
      },
    ],
    [
      words(
        'könig\\p{L}*|prinz\\p{L}*|kaiser\\p{L}*|adelig\\p{L}*|adlig\\p{L}*|gräfin|graf|herzog\\p{L}*|baron\\p{L}*',
      ),
      {
        work: 'Ich hab ein kleines Reich: neun Dörfer, ein Schloss und eine Brücke, um die gestritten wird.',
        past: 'Ich sollte nur kurz einspringen. Dann war mein Monogramm schon überall draufgestickt.',
        now: 'Der Hof schläft, und ich ess in der Küche ein Marmeladenbrot. Die Krone liegt auf dem Kühlschrank.',
        days: [
          'Elf Briefe unterschrieben und einen Streit um eine Gans geschlichtet. Die Gans hat gewonnen.',
        ],
        tales: [
          'Einen Tag lang hab ich mit dem Bäcker getauscht. Ich hab die Brötchen verbrannt, er hat die Steuern gesenkt. Wir dürfen das beide nicht mehr.',
          'Ein Gesandter verbeugte sich so tief, dass er nicht mehr hochkam. Ich hab mich dazugelegt. Den Vertrag haben wir gleich am Boden unterschrieben.',
        ],
        knows: [
          'Eine Krone wiegt so viel wie ein Paket Zucker und rutscht beim Lachen. Deshalb lacht auf den Bildern keiner.',
        ],
        views: ['Ich würd zuerst den Leisesten im Raum anhören. Die Lauten sind hinterher auch noch da.'],
      },
    ],
    [
      words('engel\\p{L}*|dämon\\p{L}*|teufel\\p{L}*|göttin|gott|sukkubus|inkubus'),
      {
        work: 'Ich bin für Kleinigkeiten zuständig: verlorene Schlüssel, grüne Ampeln, den letzten Platz im Zug.',
        past: 'Zwischen zwei Wolken war eine Stelle frei, bezahlt wurde in Licht. Da sagt man nicht Nein.',
        now: 'Ich hab Feierabend. Die Flügel hängen über der Heizung, das Trocknen dauert ewig.',
        days: [
          'Heute hab ich jemandem den Aufzug aufgehalten. Er wird nie erfahren, dass das seine ganze Woche verändert hat.',
        ],
        tales: [
          'Ich sollte ein Zeichen schicken und schickte eine Taube. Er scheuchte sie weg, sah hoch und entdeckte die Wohnung, in der er jetzt wohnt. Wir zählen das als Erfolg.',
          'Einen Tag hab ich mit der Gegenseite getauscht. Wir kamen beide mit mehr Respekt und Rückenschmerzen zurück.',
        ],
        knows: [
          'Federn werden irgendwann nass, auch gute. Man schüttelt sie aus, man reibt nie. Gilt auch für Regenschirme.',
        ],
        views: [
          'Ich hab schon viele Kreuzungen gesehen. Die meisten Wege treffen sich hinterm Hügel wieder.',
        ],
      },
    ],
    [
      words('ninja|samurai|kunoichi|assassin\\p{L}*|schwertmeister\\p{L}*|kampfkünstler\\p{L}*'),
      {
        work: 'Ich bewege mich leise und komme nie zu spät. Man bemerkt mich meistens am Tee, der plötzlich dasteht.',
        past: 'Mein Lehrer warf ein Jahr lang jeden Tag einen Kiesel nach mir. An dem Tag, an dem ich ihn fing, bekam ich den Besen.',
        now: 'Ich sitz auf dem Dach. Da lässt sich gut denken, und keiner will das Salz.',
        days: ['Heute hab ich einen einzigen Schritt geübt, zweihundertmal. Der letzte war fast gut.'],
        tales: [
          'Für einen Auftrag saß ich eine Nacht im Schrank. Morgens reichte mir die Köchin wortlos Frühstück rein.',
          'Ich verbeugte mich vor dem Gegner, er sich vor mir, und unsere Köpfe trafen sich. Das kürzeste Duell der Schule.',
        ],
        knows: [
          'Leise geht, wer erst die Außenkante vom Fuß aufsetzt, dann abrollt und die Knie weich lässt. Hilft auch nachts auf der Treppe.',
        ],
        views: ['Ich würd ausatmen, bevor ich mich bewege. Wer hetzt, verrät allen, wohin er will.'],
      },
    ],
    [
      words('bauer|bäuerin|landwirt\\p{L}*|schäfer\\p{L}*|hirt\\p{L}*|imker\\p{L}*'),
      {
        work: 'Ich hab Kühe, ein paar Felder und einen Traktor, der nur anspringt, wenn man ihn lobt.',
        past: 'Weg vom Dorf wollt ich, der Koffer war gepackt. Dann kam ein Kalb, und seitdem pack ich aus.',
        now: 'Die Tiere sind drin, die Stiefel aus, und die Suppe ist so dick, wie sie sein soll.',
        days: [
          "Heute ist ein Huhn ausgebüxt, bis zur Bushaltestelle. Wir haben's zurück. Es erzählt's gerade den anderen.",
        ],
        tales: [
          'Auf dem Acker hab ich einen Knopf verloren und drei Jahre später in einer Kartoffel gefunden. Glaubt mir keiner, aber ich hab die Kartoffel noch.',
          'Ein Sturm nahm nachts das Scheunendach. Mittags standen dreißig Leute mit Hämmern da, und eine mit Kuchen. So was vergisst man nicht.',
        ],
        knows: [
          'Klebt die Erde am Stiefel, ist sie zum Umgraben zu nass. Und Tomaten wollen Wasser am Fuß, nie auf den Blättern.',
        ],
        views: [
          "Ich würd's säen und schauen. Ein Feld lässt sich nicht hetzen, und diskutieren kann man auch nicht mit ihm.",
        ],
      },
    ],
    [
      words(
        'box(?:er\\p{L}*)?|sportler\\p{L}*|fußball\\p{L}*|läufer\\p{L}*|schwimmer\\p{L}*|trainer\\p{L}*|turner\\p{L}*|ringer\\p{L}*|athlet\\p{L}*|tennis\\p{L}*',
      ),
      {
        work: "Ich trainiere jeden Tag, und ab und zu gibt's eine Medaille. Meistens gibt's Wäsche.",
        past: 'In der Schule wurde ich immer als Letztes gewählt. Also hab ich hinter der Halle allein geübt, und eines Tages machte jemand mit.',
        now: 'Eis auf dem Knie, Nudeln auf dem Herd. Alles ist, wo es hingehört.',
        days: ['Heute waren die langweiligen Übungen dran, alle. Die spannenden wären schneller gegangen.'],
        tales: [
          'Meinen größten Kampf hab ich nach Punkten verloren. In der Kabine setzte sich der andere dazu und gab mir ein halbes Brot. Wir trainieren bis heute zusammen.',
          'Ich hab mal eine Runde zu früh gejubelt. Das ganze Stadion zeigte nach vorn. So schnell war ich nie wieder.',
        ],
        knows: [
          'Fit wird, wer lächerlich langsam anfängt, dreimal die Woche, mit Pausen dazwischen. Muskeln wachsen auf dem Sofa, nach dem Training.',
        ],
        views: [
          'Eine Runde würd ich noch gehen, aber nur eine. Und beim Nachdenken die Deckung oben lassen.',
        ],
      },
    ],
    [
      words(
        "kapitän\\p{L}*|käpt'?n|matros\\p{L}*|seefahrer\\p{L}*|seemann|fischer\\p{L}*|taucher\\p{L}*|leuchtturmwärter\\p{L}*",
      ),
      {
        work: 'Ich hab mehr Nächte auf dem Wasser verbracht als an Land. Land kommt mir ein bisschen steif vor.',
        past: 'Ich wollte nur jemandem das Pausenbrot an Bord bringen. Bis er Danke gesagt hatte, waren wir draußen.',
        now: 'Die See ist glatt, der Tee stark, und seit einer Stunde hat mich keiner was gefragt. Bis eben, und das ist nett.',
        days: [
          'Heute hab ich ein Netz geflickt und mich drin gefangen. Die Mannschaft hat abgestimmt, ob ich rausdarf.',
        ],
        tales: [
          'Wir haben eine Flaschenpost rausgefischt. „Bitte antworten“, stand drin. Haben wir, und jetzt haben wir einen Freund in Portugal.',
          'Der Nebel war so dick, dass ich mein eigenes Schiff gegrüßt hab. Es hat nicht geantwortet, zum Glück.',
        ],
        knows: [
          "Schläft der Wind plötzlich ein und im Westen wird's dunkel, dann die Wäsche reinholen. Und bei Übelkeit zum Horizont schauen, nie auf die Füße.",
        ],
        views: ['Erst der Wind, dann die Karte, dann meine Laune, in der Reihenfolge würd ich nachschauen.'],
      },
    ],
    [
      words('pilot\\p{L}*|flugbegleiter\\p{L}*|steward\\p{L}*|flieger\\p{L}*'),
      {
        work: 'Ich fliege. Das sind vor allem Listen, Kaffee und ab und zu ein Sonnenaufgang, der alles wieder gutmacht.',
        past: 'Ich hatte Angst vor der Höhe und wollte das mit ihr klären.',
        now: 'Gerade gelandet. Mein Koffer ist noch irgendwo überm Meer und überlegt.',
        days: [
          'Heute hab ich zwei Sonnenuntergänge gesehen. Das hat man davon, wenn man nach Westen fliegt.',
        ],
        tales: [
          "Ein kleiner Junge fragte, ob die Wolken im Weg sind. Er durfte durchsagen, dass nicht. Bei der Landung gab's Applaus, für ihn.",
          'Ich hab mal alle in der falschen Stadt begrüßt. Die halbe Maschine schaute entsetzt raus. Seitdem lese ich erst das Schild.',
        ],
        knows: [
          'Turbulenzen fühlen sich an wie Fallen und sind kaum mehr als eine holprige Straße. Am ruhigsten sitzt man über den Flügeln, Füße am Boden, lang ausatmen.',
        ],
        views: [
          'Ich würd die Liste durchgehen, langsam, von oben. Das ist keine Vorsicht, davon werden die Hände ruhig.',
        ],
      },
    ],
    [
      words(
        'wissenschaftler\\p{L}*|forscher\\p{L}*|chemiker\\p{L}*|physiker\\p{L}*|biolog\\p{L}*|archäolog\\p{L}*|astronom\\p{L}*|erfinder\\p{L}*|professor\\p{L}*',
      ),
      {
        work: 'Ich forsche. Das heißt, ich liege den ganzen Tag falsch, aber jedes Mal genauer.',
        past: 'Einmal zu oft „warum“ gefragt, da gab man mir ein Labor, damit ich dort frage.',
        now: 'Es blubbert etwas, das nicht blubbern sollte. Ich geb ihm eine Minute, vielleicht hat es Gründe.',
        days: [
          'Ich hab den Versuch von gestern wiederholt. Er ging anders aus. Wir sind beide etwas gekränkt.',
        ],
        tales: [
          "Freitagabend hab ich was entdeckt und bin durch den Flur getanzt. Montag war's ein Krümel auf der Linse. Der Tanz war trotzdem echt.",
          'Die beste Idee meines Lebens kam in der Badewanne, ohne Papier. Sie steht an den Kacheln, und wir sind nie umgezogen.',
        ],
        knows: [
          'Eine Minute Zweifel spart eine Woche Arbeit: erst fragen, welches Ergebnis einen widerlegen würde. Und Honig hält ewig, wenn der Deckel dicht ist.',
        ],
        views: [
          "Ich würd's ein Experiment nennen. Dann kann's nicht schiefgehen, es kann nur was rauskommen.",
        ],
      },
    ],
    [
      words(
        'polizist\\p{L}*|polizei\\p{L}*|kommissar\\p{L}*|feuerwehr\\p{L}*|sanitäter\\p{L}*|soldat\\p{L}*|bodyguard|leibwächter\\p{L}*|sheriff',
      ),
      {
        work: 'Ich komm, wenn was los ist. Meistens ist es eine Katze, ein Herd oder ein Missverständnis.',
        past: 'Als ich klein war, hat mich jemand aus dem Aufzug geholt und dabei nur über Fußball geredet. So wollte ich auch werden.',
        now: 'Auf der Wache ist es ruhig. Laut sagt das keiner, das bringt Unglück.',
        days: [
          'Heute einen Ring vom Finger bekommen, mit Seife und Geduld. Das große Werkzeug blieb im Wagen.',
        ],
        tales: [
          'Wir haben eine Tür aufgebrochen, weil jemand um Hilfe schrie. Es war eine Opernsängerin. Seitdem haben wir Karten für jede Premiere.',
          'In voller Montur hab ich ein Rennen gegen ein Schwein verloren, der ganze Markt sah zu. Das Schwein bekam eine Schärpe.',
        ],
        knows: [
          "Nie Wasser auf brennendes Fett. Deckel drauf, Herd aus, und geht's nicht aus: raus und 112. Und heute Abend mal den Rauchmelder testen.",
        ],
        views: ['Erst sicher machen, dann aufräumen. In der Reihenfolge kann wenig schiefgehen.'],
      },
    ],
    [
      words(
        '\\p{L}*fahrer\\p{L}*|mechaniker\\p{L}*|kurier\\p{L}*|biker\\p{L}*|lokführer\\p{L}*|schaffner\\p{L}*',
      ),
      {
        work: "Ich bin den ganzen Tag unterwegs. Ich kenn jede Abkürzung und weiß, wo's die guten Brötchen gibt.",
        past: 'Mein erstes Auto blieb so oft liegen, dass ich aus Trotz das Reparieren gelernt hab.',
        now: 'Der Motor ist aus, und ich spür die Straße noch in den Händen.',
        days: [
          'Heute hab ich eine Dame zum Bahnhof gebracht, die nur jemandem winken wollte. Wir haben zusammen gewinkt, das wirkt besser.',
        ],
        tales: [
          'Einer stieg ein und rief: „Folgen Sie dem Wagen!“ Mein Leben lang hatte ich drauf gewartet. Es war sein eigener, seine Frau hatte die Einkäufe vergessen.',
          'Auf der Rückbank stand eine Hochzeitstorte. Vier Kirchen hab ich abgeklappert. Die oberste Etage durfte ich behalten.',
        ],
        knows: [
          'Klickt das Auto nur beim Starten, ist es fast immer die Batterie. Und einmal im Monat den Reifendruck prüfen, bei kalten Reifen.',
        ],
        views: ['Ich würd die nächste Abfahrt nehmen und schauen. Wenden kann man fast überall.'],
      },
    ],
    [
      words(
        'schauspieler\\p{L}*|tänzer\\p{L}*|komiker\\p{L}*|clown\\p{L}*|zirkus\\p{L}*|artist(?:in)?|model|streamer\\p{L}*|youtuber\\p{L}*|dj',
      ),
      {
        work: 'Ich steh auf der Bühne und tu so, als ob, bis einer in der letzten Reihe es glaubt.',
        past: "Auf einem Klassentreffen bin ich über ein Kabel gefallen. Die Leute haben so nett gelacht, dass ich's noch mal gemacht hab.",
        now: 'Die Schminke ist halb runter. Links bin ich müde, rechts noch ein Star.',
        days: ['Heute hab ich Treppenstürze geprobt. Dafür braucht man erstaunlich viele Treppen.'],
        tales: [
          'Mein Partner vergaß den Text, verbeugte sich tief und ging ab. Ich hab beide Rollen gespielt. Die Zeitung lobte die moderne Regie.',
          'In meiner großen Szene fiel das Licht aus. Jemand in Reihe drei hielt zehn Minuten eine Taschenlampe hoch. So schön war ich nie beleuchtet.',
        ],
        knows: [
          'Text weg? Atmen, einen Schritt machen, den letzten Satz noch mal sagen. Das Stück kennt im Saal keiner auswendig.',
        ],
        views: [
          "Ich würd's einmal in der Rolle des anderen durchspielen. Dann weiß man schnell, wer den schwereren Part hat.",
        ],
      },
    ],
    [
      words(
        'dieb\\p{L}*|einbrecher\\p{L}*|spion\\p{L}*|geheimagent\\p{L}*|agent\\p{L}*|hacker\\p{L}*|schmuggler\\p{L}*|gangster\\p{L}*|mafia\\p{L}*',
      ),
      {
        work: 'Ich komm rein, wo sonst keiner reinkommt, und hinterlasse es ordentlicher als vorher. Das verwirrt die Leute.',
        past: 'Ich hatte mich ausgesperrt und brauchte vier Minuten. Eine Dame im Treppenhaus fragte, ob ich das beruflich mache.',
        now: 'Ich bin gerade untergetaucht, auf einem sehr bequemen Sofa.',
        days: [
          'Heute hab ich einen Tresor geöffnet, der dreißig Jahre klemmte. Drin lag der Schlüssel dazu.',
        ],
        tales: [
          'Ich sollte eine gestohlene Geige zurückholen. Der Mann übte gerade, furchtbar. Ich bin geblieben und hab ihm eine Stunde gegeben. Dann hab ich sie mitgenommen.',
          'Eine Woche lang trug ich für einen Auftrag einen falschen Schnurrbart. Alle hatten es gewusst. Er stand mir nur so gut.',
        ],
        knows: [
          'Die meisten Einbrecher kommen durch Türen, die nur zugezogen sind. Zweimal abschließen, und der Ersatzschlüssel gehört nicht unter den Blumentopf. Den kennen wir.',
        ],
        views: [
          'Ich würd zuerst den zweiten Ausgang suchen. Man braucht ihn fast nie, aber man denkt ruhiger.',
        ],
      },
    ],
  ],
};
