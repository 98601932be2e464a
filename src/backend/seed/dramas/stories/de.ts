import type { Stories } from '../story';

export const stories: Stories = {
  lastFerry: {
    title: 'Die letzte Fähre',
    subtitle: 'Ein Brief, der seit einundvierzig Jahren wartet',
    description:
      'Es ist die letzte Nacht des Leuchtturms, und vor der Tür steht ein Fremder. Er will einen Brief abholen. Jeden Oktober schreibt ihm jemand, dass der noch hier liegt, in der Schrift eines Mannes, der seit sechs Jahren tot ist.',
    genre: 'Mystery',
    cast: {
      keeper: {
        name: 'Wiebke',
        fullName: 'Wiebke Harms',
        description: 'Leuchtturmwärterin, 44. Streitet sich mit dem Wetter und behält meistens recht.',
      },
      guest: {
        name: 'Jens',
        fullName: 'Jens Brodersen',
        description: 'Uhrmacher im Ruhestand, 67. Eine einzige Reise hat er sein Leben lang aufgeschoben.',
      },
    },
    scenes: [
      {
        title: 'Es klopft',
        location: 'Leuchtturm',
        timeOfDay: 'Abend',
        script: `
          keeper (müde): Die letzte Fähre ist vor einer Stunde raus. Wenn Sie die verpasst haben: Am Hafen steht eine Bank. Eine Decke gibt’s auch, die ist fast trocken.
          guest (ruhig): Ich hab sie nicht verpasst. Ich bin damit gekommen. Ich stehe seit einer Stunde vor Ihrer Tür.
          keeper (erschrocken): Seit einer Stunde? Bei dem Regen? Um Himmels willen, kommen Sie rein. Und Vorsicht, dritte Stufe. Die beißt.
          guest (höflich): Danke. Ich halte Sie nicht lange auf. Ich möchte nur meinen Brief abholen.
          keeper (belustigt): Einen Brief. Das hier ist ein Leuchtturm. Wir verschicken nur Licht.
          guest (bestimmt): Er wurde hier für mich abgegeben. Beim Leuchtturmwärter. Vor einundvierzig Jahren.
          keeper thinks (beunruhigt): Vor einundvierzig Jahren. Das sagt der so, wie andere sagen: letzten Dienstag.
          keeper (freundlich): Na, der Wärter bin jetzt ich. Wiebke Harms. Und einen Brief hat mir nie jemand gegeben, für … wie war Ihr Name?
          guest (leise): Brodersen. Jens Brodersen.
          keeper thinks (hellwach): Brodersen. Wie der Fährmann, der verschwunden ist. Den Namen kennt auf dieser Insel jede Möwe.
          guest (kramt im Mantel): Jedes Jahr im Oktober kriege ich eine Postkarte. Ohne Unterschrift. Immer mit Ihrem Leuchtturm drauf. Hier, das ist die neue.
          keeper reads (langsam): Ihr Brief liegt noch hier. Kommen Sie, bevor das Licht ausgeht.
          keeper (erschüttert): Wer hat Ihnen das gesagt? Das Licht geht wirklich aus. Heute um zehn, für immer. Ich weiß es seit einer Woche, und ich hab es keiner Seele erzählt.
          guest (verwirrt): Aber ich dachte, die Karten kommen von Ihnen.
          keeper (halblaut): Nein. Aber die Schrift kenne ich. Es gab nur einen, der sein L gemalt hat wie einen Anker. Meinen Vater.
          guest (erleichtert): Dann ist er der Mann, den ich suche. Würden Sie ihn rufen?
          keeper (flüsternd): Mein Vater ist seit sechs Jahren tot, Herr Brodersen. Und diese Karte hier ist vom Dienstag.
        `,
      },
      {
        title: 'Jemand kauft Briefmarken',
        location: 'Hafen',
        timeOfDay: 'Nacht',
        script: `
          keeper (bedrückt): Zehn Uhr, Licht aus. Wie befohlen. So dunkel hab ich den Hafen noch nie gesehen. Vorsicht, da liegen Taue.
          guest (leise): Ich schon. Einmal. Da kam der Nebel bis an die Häuser, und mein Bruder fuhr die letzte Fähre raus.
          keeper (vorsichtig): Ich weiß nur, was sie in der Kneipe erzählen. Am Morgen saß die Fähre auf der Sandbank. Alle Lampen an, und keiner an Bord.
          guest (schwer): Der Tee auf dem Ofen war noch warm. Aber kein Hauke. Keine Jacke, keine Mütze, kein Wort.
          guest thinks (bitter): Und es war meine Schicht. Ich hatte Schnupfen. Schnupfen! Er hat sich die Mütze aufgesetzt und gesagt: Bleib liegen, Jens, ich mach das.
          keeper (sanft): Und einen Brief hat er Ihnen dagelassen.
          guest (beschämt): Bei Ihrem Vater. Ich hab ihn nie geholt. Ich bin mit dem nächsten Schiff weg, vor lauter Angst, was drinsteht. Die Angst hab ich heute noch.
          keeper (energisch): Dann haben wir jetzt zusammen Angst. Das ist das Hafenbüro. Wenn auf dieser Insel jemand Postkarten stempelt, dann da drin.
          guest (überrascht): Es ist gar nicht abgeschlossen.
          keeper (stutzt): Und gucken Sie mal, der Staub. Der liegt überall, nur auf dieser einen Schublade nicht. Halten Sie die Taschenlampe.
          keeper reads (verblüfft): Jeden Oktober eine, Gesche, bis er kommt. Und die letzte, wenn sie mir das Licht ausmachen. Ich dank dir, alte Seeschwalbe.
          keeper (lacht): Gesche! Die fährt die Fähre! Er hat ihr die ganze Kiste vollgeschrieben, bevor er starb. Und weil sie auch die Post bringt, weiß sie alles vor mir.
          guest (gerührt): Bei ihr hab ich heute die Fahrkarte gekauft. Sie hat mich lange angesehen, und dann hat sie gesagt: Wurde auch Zeit.
          keeper (fröhlich): So viel zum Thema Gespenster, Herr Brodersen. Bloß zwei sture alte Leute.
          guest (unruhig): Wiebke. Sie haben das Licht da oben doch ausgemacht?
          keeper (sicher): Sie standen daneben. Und einen Schlüssel hat sonst keiner.
          guest (flüsternd): Und wer hat dann die Lampe angemacht, ganz oben im Fenster?
        `,
      },
      {
        title: 'Die Lampe im Fenster',
        location: 'Das Zimmer ihres Vaters',
        timeOfDay: 'Mitternacht',
        script: `
          keeper (außer Atem): Hundertzwölf Stufen. Bleiben Sie dicht bei mir. Und falls da einer ist: Sie sind der Größere. Gucken Sie gefährlich.
          guest (trocken): Ich bin siebenundsechzig und hab mich vor Ihrer Tür erkältet. Ich kann ihn höchstens anniesen.
          keeper (verdutzt): Hier ist niemand. Nur sein alter Tisch, und auf dem Tisch seine alte Lampe. Und die brennt.
          guest (neugierig): Ich hab vierzig Jahre lang Uhren repariert. Darf ich? Da ist ein Draht. Der geht durch die Decke nach oben.
          keeper (begreift langsam): Zum großen Licht. Solange das am Strom hing, blieb die hier aus. Ach, du schlauer alter Mann.
          keeper thinks (bewegt): Er hat gewusst, dass sie es eines Tages abschalten. Also hat er noch eine Lampe gebaut. Für genau diese Nacht.
          guest (angespannt): Riechen Sie das? Kerzenwachs. Die Lampe ist heiß, und es läuft an der Tischkante runter.
          keeper (atemlos): Da ist eine Ritze. Eine Schublade! Zugegossen mit Wachs! Sechs Jahre wische ich diesen Tisch ab und merke nichts.
          guest (kaum hörbar): Auf dem Umschlag steht mein Name. Das ist Haukes Schrift.
          guest reads (stockend): Jens. Wenn du das hier liest, ist dein Schnupfen weg, und du bist stinkwütend. Ich hab dir nichts gesagt, du hättest es mir ausgeredet.
          guest reads (mit zittriger Stimme): Hin und zurück, hin und zurück. So will ich nicht alt werden. Heute Nacht binde ich das Steuer fest, nehm das kleine Boot und rudere in die andere Richtung.
          guest (fassungslos): Gerudert ist er. Er ist nicht ertrunken, Wiebke. Er hat sich in ein Boot gesetzt und ist weggerudert!
          guest reads (leise): Sollen die Leute denken, was sie wollen. Aber wenn du mir verzeihen kannst, dann geh zum Leuchtturm und frag den Wärter, wo ich bin.
          guest (bitter): Frag den Wärter. Mehr hätte ich nicht tun müssen. Und jetzt ist keiner mehr da, den ich fragen kann.
          keeper (drängend): Warten Sie, drehen Sie um. Da hinten steht noch was. Sehen Sie das L?
          keeper reads (immer schneller): Herr Brodersen, Sie haben sich Zeit gelassen. Machen Sie mein Licht noch mal an, dreimal kurz. Er wartet jede Nacht darauf.
          guest (heiser): Jede Nacht? Wo denn? Da draußen kommt doch nur noch Meer.
        `,
      },
      {
        title: 'Dreimal kurz',
        location: 'Auf See',
        timeOfDay: 'Kurz vor Sonnenaufgang',
        script: `
          keeper (gegen den Motor): Hinsetzen, Herr Brodersen! Wenn Sie reinfallen, muss ich ein Formular ausfüllen!
          guest (aufgeregt): Aber Sie haben es auch gesehen? Dreimal kurz. Da hat jemand geantwortet!
          keeper (trocken): Hab ich gesehen. Ich hab auch ein Licht angemacht, das mir nicht mehr gehört. Die Rechnung kommt bestimmt.
          guest (bang): Ich bin hier jahrelang gefahren. In der Richtung liegt nichts. Sand und Vögel.
          keeper (überlegt): Die Vögel muss aber einer zählen. Auf dem Möwensand haust ein alter Vogelwart. Gesche bringt ihm sein Brot.
          guest (sehr leise): Wie heißt der?
          keeper (langsam): Das hab ich nie gehört. Alle sagen Käpt’n zu ihm. Aus Spaß, weil er keinen Fuß auf die Fähre setzt.
          guest thinks (überwältigt): Zehn Kilometer. Ich hab ihn auf dem Meeresgrund gesucht, und er saß zehn Kilometer weiter und hat Vögel gezählt.
          guest (nervös): Was sag ich denn zu ihm? Nach einundvierzig Jahren. Man kann doch nicht einfach mit Guten Morgen anfangen.
          keeper (warm): Wieso nicht? Es wird doch gerade hell.
          keeper (aufmerksam): Halten Sie mal die Laterne hoch. Da steht einer am Steg.
          guest (mit belegter Stimme): Der hat die Mütze verkehrt rum auf. Das hat er bei Wind immer so gemacht.
          keeper (neugierig): Er ruft was. Ich versteh kein Wort. Was will er denn?
          guest (lacht und weint): Er will wissen, ob mein Schnupfen weg ist.
          keeper (leise): Dann gehen Sie hin und sagen Sie’s ihm. Ich mach das Boot fest.
          guest (ruft zurück): Wiebke! Und was machen Sie jetzt, so ohne Licht?
          keeper (fröhlich): Briefmarken kaufen! In der Schublade liegen noch elf Briefe, und keinen hat je einer abgeholt!
          keeper thinks (lächelt): Von dem ganz oben hab ich ihm nichts erzählt. Da steht mein Name drauf.
        `,
      },
    ],
  },
  carSeven: {
    title: 'Wagen sieben',
    subtitle: 'Eine Nacht, drei Leute und ein Cello mit dem besseren Bett',
    description:
      'Im Nachtzug hat ein Cello das Bett am Fenster, und die Cellistin hat ihren Koffer. Dann kommt eine Richterin im Schlafanzug und beschwert sich: über den schweigsamen Herrn in Bett elf.',
    genre: 'Komödie',
    cast: {
      conductor: {
        name: 'Herr Fink',
        fullName: 'Walter Fink',
        description: 'Schaffner, 52. Neunundzwanzig Jahre im Nachtzug, und nie ist ihm etwas weggekommen.',
      },
      cellist: {
        name: 'Nadja',
        fullName: 'Nadja Blum',
        description: 'Cellistin, 35, auf dem Weg zu dem Probespiel, auf das sie immer gewartet hat.',
      },
      judge: {
        name: 'Richterin Hecht',
        fullName: 'Margarete Hecht',
        description: 'Richterin, 60, im Schlafanzug. Sie hat eine Riesendummheit vor.',
      },
    },
    scenes: [
      {
        title: 'Der Herr in Bett elf',
        location: 'Nachtzug',
        timeOfDay: 'Später Abend',
        script: `
          conductor (forsch): Guten Abend, die Fahrkarten, bitte! Nanu, warum sitzen Sie denn im Gang auf einem Koffer?
          cellist (ergeben): Weil mein Cello das Bett hat.
          cellist (geduldig): Es passt nicht ins Gepäckfach, also musste ich ihm eine Fahrkarte kaufen. Bett elf, am Fenster. Mit Frühstück.
          conductor (liest seine Liste): Tatsächlich. Herr Cello, ein Erwachsener, vegetarisch. Und Sie?
          cellist (trocken): Ich bin sein Handgepäck.
          conductor thinks (beeindruckt): Neunundzwanzig Jahre fahre ich in diesem Zug. Aber dass jemand schlechter reist als das eigene Instrument, das ist mir neu.
          judge (wütend): Schaffner! Ich möchte mich beschweren! Über den Herrn in Bett elf!
          conductor (vorsichtig): Guten Abend, Frau Richterin. Was hat er denn getan?
          judge (empört): Gar nichts! Seit einer Stunde rede ich im Dunkeln mit ihm, und er hat sich nicht mal vorgestellt.
          cellist (neugierig): Worüber haben Sie denn geredet?
          judge (leiser): Über die Arbeit. Über meine Knie. Und dass ich morgen eine Riesendummheit mache. Das hab ich noch keinem Menschen erzählt.
          cellist (verkneift sich das Lachen): Haben Sie immer noch nicht.
          conductor (behutsam): Frau Richterin, der Herr in Bett elf ist ein Cello.
          judge waits (nach langer Pause): Unsinn. Ich hab ihn gefragt, ob ich zu alt dafür bin. Und er hat mir geantwortet.
          conductor (amüsiert): Was sagt denn so ein Cello?
          judge (felsenfest): Er hat gesagt: Hm.
          cellist (flüsternd): Aber das macht es doch nur, wenn ich spiele.
        `,
      },
      {
        title: 'Das Gericht nimmt zwei Stück Zucker',
        location: 'Speiseecke, voller Dampf',
        timeOfDay: 'Nach Mitternacht',
        script: `
          judge (im Befehlston): Keiner verlässt den Wagen! Irgendjemand sagt hier im Dunkeln Hm zu fremden Leuten, und ich finde heraus, wer.
          cellist (hustet): Ich finde nicht mal die Tür. Wo kommt denn der ganze Dampf her?
          conductor (eilfertig): Das ist nur der Teekessel. Das macht er, wenn er sich freut. Tee, die Damen?
          judge (streng): Das Gericht nimmt zwei Stück Zucker. So. Die Wand hinter meinem Bett ist dünn wie Papier. Wer schläft auf der anderen Seite?
          conductor (ausweichend): Das wäre dann wohl das Personal.
          judge (scharf): Und aus wie vielen Leuten besteht das Personal in Wagen sieben?
          conductor (ganz klein): Aus einem.
          cellist (begeistert): Herr Fink! Sie waren das!
          conductor (verlegen): Sie hat gefragt, ob man mit sechzig zu alt ist. Da kann man doch nicht einfach schweigen. Aber ich hatte den Mund voll Käsebrot.
          judge (eisig): Dann haben Sie auch meinen Brief gehört.
          conductor (beschämt): Zweimal. Sie haben ihn dem Cello vorgelesen. Und dann gleich noch mal, mit mehr Gefühl.
          judge (seufzt): Na schön. Was ein Cello hören darf, darf auch eine Cellistin hören.
          judge reads (feierlich): Liebe Kolleginnen und Kollegen. Dreißig Jahre lang habe ich im Saal um Ruhe gebeten. Ab morgen möchte ich selber Krach machen.
          judge reads (mutiger): Ich habe mir eine Tuba gekauft und gehe zur Blaskapelle. Bitte gießen Sie meinen Gummibaum.
          cellist (hingerissen): Eine Tuba! Das ist doch keine Dummheit, das ist großartig! Wo ist sie?
          judge (ein wenig gekränkt): Im Gepäckwagen. Ihr hat ja niemand ein Bett angeboten.
          conductor (hebt die Hand): Pst, bitte. Hören Sie das? Nichts. Keine Räder. Wir fahren gar nicht.
          conductor (am Fenster, matt): Meine Damen, ich will niemanden beunruhigen. Aber wo ist der Rest vom Zug?
        `,
      },
      {
        title: 'Neun Wagen und eine Lok',
        location: 'Ein Feld unter Sternen',
        timeOfDay: 'Drei Uhr früh',
        script: `
          cellist (staunend): So viele Sterne hab ich noch nie gesehen. Und so wenig Zug auch nicht.
          conductor (verzweifelt): Neunundzwanzig Jahre, und nicht mal ein Regenschirm ist mir weggekommen! Und jetzt neun Wagen und eine Lok!
          judge (gelassen): Genau genommen sind wir denen weggekommen. Was hält so einen Wagen am nächsten fest, Herr Fink?
          conductor (überlegt): Ein Hebel. Neben der Tür. Gleich bei dem Haken, an den ich immer meinen Mantel hänge.
          cellist (argwöhnisch): Und wo haben Sie den Mantel heute hingehängt?
          conductor (langsam): An den Haken. Der ging heute so schwer. Und dann hat er klonk gemacht.
          judge (trocken): Das Gericht hat genug gehört.
          conductor (kläglich): Hinter dem Hügel sitzt einer im Stellwerk. Aber der geht nie ans Telefon. Der hört die ganze Nacht nur Musik.
          judge (im Befehlston): Frau Blum, wecken Sie den Herrn in Bett elf!
          cellist thinks (glücklich): Also saß ich auf meinem Koffer, unter all den Sternen, und spielte mein Stück fürs Probespiel. Und ausnahmsweise haben meine Hände nicht gezittert.
          conductor (aufgeregt): Es klappt! Da kommt wer! Da kommen ganz viele. Und die sind ziemlich breit.
          judge (ungerührt): Das sind Kühe, Herr Fink.
          cellist (gerührt): Gucken Sie mal, die stellen sich in Reihen auf. Und keine hustet.
          conductor (angespannt): Still! Da antwortet jemand. Da draußen, im Dunkeln. Dieselbe Melodie!
          cellist (verzieht das Gesicht): Nur viel tiefer. Und jeder zweite Ton ist falsch.
          judge (wird blass): Diesen Klang kenne ich. Das ist meine Tuba.
          cellist (flüsternd): Und wer spielt da drauf?
        `,
      },
      {
        title: 'Sieben Minuten vor neun',
        location: 'Eine Straße in der Stadt',
        timeOfDay: 'Morgen',
        script: `
          cellist (im Laufen): Noch sieben Minuten! Um neun ist das Probespiel, und das Konzerthaus steht ganz am anderen Ende der Straße!
          judge (keucht): Heben Sie Ihr Ende an, Herr Fink! Das ist ein Cello und keine Schubkarre!
          conductor (außer Atem): Ich knipse sonst nur die Fahrkarten, Frau Richterin!
          cellist (lacht): Ich kann’s immer noch nicht glauben. Der Lokführer!
          conductor (stolz): Für uns ist er zurückgekommen! Achtzehn Kilometer, rückwärts! Und weil seine Hupe kaputt war, hat er die Tuba genommen.
          judge (brummt): Er hatte noch nie eine in der Hand. Und er spielt jetzt schon besser als ich.
          conductor (besorgt): Die Leute gucken alle.
          judge (würdevoll): Sollen sie. Eine Richterin im Schlafanzug mit einer Tuba sieht man nicht alle Tage.
          cellist (bleibt stehen): Das ist die Tür. Oh nein. Jetzt zittern mir wieder die Hände. Ich kann da nicht rein.
          judge (leise): Frau Blum. Gestern Nacht hab ich ein Cello gefragt, ob ich zu alt bin, um neu anzufangen. Wissen Sie, was mir geholfen hat?
          cellist (kleinlaut): Hm?
          judge (warm): Genau das.
          conductor thinks (bewegt): Und dann ist sie reingegangen. Wir saßen auf der Treppe, die Richterin, die Tuba und ich, und haben am Schlüsselloch gelauscht.
          conductor (flüsternd): Das ist das Stück vom Feld. Fehlen nur die Kühe.
          cellist (stürmt aus der Tür): Ich hab die Stelle! Sie wollten wissen, bei wem ich gelernt habe, so ruhig zu spielen. Ich hab gesagt: bei einem sehr guten Publikum.
          judge (triumphierend): Die Sitzung ist geschlossen! Und jetzt los, alle beide. Um zehn probt meine Kapelle, und ich kann noch keinen einzigen Ton.
          conductor (räuspert sich): Einen Moment, die Damen. Vorschrift ist Vorschrift. Dem Herrn aus Bett elf steht noch ein Frühstück zu.
          cellist (ausgehungert): Er sagt, er hat keinen Hunger. Er sagt, ich kann es haben.
        `,
      },
    ],
  },
  sideB: {
    title: 'B-Seite',
    subtitle: 'Nach fünfzehn Jahren kommt eine Platte zurück',
    description:
      'Zwei alte Freunde machen für einen letzten Samstag ihren Plattenladen auf. Die erste Kundin will etwas zurückgeben. Auf der Rückseite ihrer Platte ist keine Musik. Da ist ein Mann, und der redet mit Ulla.',
    genre: 'Alltag',
    cast: {
      owner: {
        name: 'Ulla',
        fullName: 'Ulla Hartwig',
        description:
          'Chefin vom Plattenladen „B-Seite“, 63. Hat früher gesungen und behauptet, es fehlt ihr nicht.',
      },
      friend: {
        name: 'Leo',
        fullName: 'Leo Marino',
        description:
          'Ullas ältester Freund und Partner im Laden, 63. Schlecht im Reden, noch schlechter im Kündigen.',
      },
      customer: {
        name: 'Aylin',
        fullName: 'Aylin Demir',
        description: 'Eine Kundin, 38, die eigentlich nur ihre vier Euro zurückwill.',
      },
    },
    scenes: [
      {
        title: 'Alles muss raus',
        location: 'Plattenladen',
        timeOfDay: 'Samstagmorgen',
        script: `
          owner (fröhlich): Neun Uhr! Die B-Seite hat geöffnet, zum allerletzten Mal. Dreh das Schild um, Leo.
          friend (brummig): Es will nicht. Da steht seit fünfzehn Jahren „geschlossen“ drauf. Es hat sich dran gewöhnt.
          owner (zackig): Heute verkaufen wir den Rest, und am Montag kriegt der Vermieter den Schlüssel. Ein einziger Samstag, und bitte keine langen Gesichter.
          friend (trocken): Das ist mein normales Gesicht, Ulla.
          owner thinks (nachsichtig): Vierzig Jahre laufe ich diesem Mann hinterher und räume die Platten um. Er sortiert sie nach Wetter.
          customer (atemlos): Hallo? Haben Sie wirklich auf? Ich würde gern eine Platte zurückgeben.
          owner (überrascht): Zurückgeben? Wann haben Sie die denn gekauft?
          customer (verlegen): An dem Tag, als Sie zugemacht haben. Vor fünfzehn Jahren.
          friend (beeindruckt): Dann haben Sie sich’s ja gut überlegt. Hat sie einen Kratzer?
          customer (druckst herum): Nein, sie ist wunderschön. Aber ich hab immer nur die Vorderseite gehört. Letzte Woche dreh ich sie um, und da ist keine Musik. Da ist ein Mann.
          owner (belustigt): Und was will der?
          customer (ernst): Ich glaube, der will zu Ihnen. Er sagt dauernd Ulla. Und Ulla steht auch auf der Quittung.
          friend thinks (entsetzt): Oh nein. Nicht diese Platte. Bitte, lass die Nadel kaputt sein.
          owner (neugierig): Geben Sie her. Mal hören, was der Herr zu sagen hat.
          friend reads (jünger, es knistert): Ulla, ich bin’s. Ich kann dir das nicht ins Gesicht sagen. Also sag ich’s der Rückseite von deiner Lieblingsplatte. Da war noch Platz.
          owner (baff): Das bist ja du, Leo!
          friend (hastig): Das kann jeder sein. Die Nadel ist alt. Und wir haben keine Milch mehr!
          customer (verdattert): Jetzt ist er ohne Jacke in den Regen gerannt. Was wollte er Ihnen denn sagen?
        `,
      },
      {
        title: 'Vier Euro',
        location: 'Unter einem Vordach, im Regen',
        timeOfDay: 'Mittag',
        script: `
          owner (streng): Leo Marino. Seit einer halben Stunde stehst du hier. Die verkaufen keine Milch, Leo. Das ist eine Bank.
          friend (kleinlaut): Hab ich gemerkt.
          owner (sanfter): Du hast mir eine Platte besprochen. Warum hast du nie was gesagt?
          friend (gekränkt): Warum hast du nie geantwortet? Es war deine Lieblingsplatte. Ich dachte, die legst du noch am selben Abend auf.
          owner (entsetzt): Aber am Abend war sie weg! Die hab ich nachmittags verkauft, an die Erstbeste, die mich angelächelt hat!
          friend (fassungslos): Verkauft? Für wie viel?
          owner (schuldbewusst): Vier Euro.
          friend thinks (ihm ist schwindlig): Fünfzehn Jahre lang jeden Sonntag zusammen Mittag gegessen, und jeden Sonntag war ich beleidigt. Wegen vier Euro.
          owner (lacht): Dann sag’s mir jetzt. Ich bin da, ich bin nass, und ich hör dir zu.
          friend (stur): Das kann ich nicht. Ich hab elf Anläufe gebraucht, um es einer Maschine zu sagen.
          customer (platscht heran): Da sind Sie ja! Sie können doch eine Kundin nicht mit der Kasse allein lassen! Ich hab eine Lampe verkauft!
          owner (erschrocken): Wir verkaufen keine Lampen.
          customer (stolz): Jetzt nicht mehr. Und ich hab die Platte zu Ende gehört. Ich hab’s Ihnen aufgeschrieben.
          customer reads (sorgfältig): Ich will nicht aufhören, Ulla. Ich hab uns was Neues gefunden. Winzig, und es regnet rein. Komm heute Abend in die Gerbergasse neun. Ich lass das Licht an.
          owner (bewegt): Die Gerbergasse. Und ich bin nicht gekommen.
          friend (leise): Nein. Du bist nicht gekommen.
          customer (hält etwas hoch): Das hier klebte in der Hülle. Ein Schlüssel.
          owner (langsam): Leo. Was ist heute hinter dieser Tür?
        `,
      },
      {
        title: 'Gerbergasse neun',
        location: 'Eine Seitenstraße',
        timeOfDay: 'Früher Abend',
        script: `
          friend (nervös): Das gibt’s bestimmt gar nicht mehr. Das ist jetzt ein Waschsalon. Oder ein Parkplatz. Kommt, wir gehen alle eine Suppe essen.
          customer (munter): Den Parkplatz würde ich gern sehen.
          owner (misstrauisch): Du wirst an jeder Ecke langsamer, Leo.
          friend (ausweichend): Das ist das Knie.
          owner (scharf): Du hast zwei neue Knie! Du hast allen die Röntgenbilder gezeigt!
          customer (zählt): Fünf, sieben, elf. Eine Neun gibt’s hier nicht.
          friend (gibt auf): Die Treppe runter. Hinter den Fahrrädern.
          owner (bleibt stehen): Da brennt Licht.
          friend (verlegen): Na ja. Ich hab doch gesagt, ich lass es an.
          owner (fassungslos): Fünfzehn Jahre lang? Und wer bezahlt das alles?
          friend (murmelt): So viel ist das nicht. Und du weißt doch, ich kann nicht kündigen.
          customer thinks (gerührt): Ich wollte nur meine vier Euro zurück. Und jetzt stand ich da mit einem Schlüssel in der Hand, und keiner von beiden hat sich getraut, ihn zu nehmen.
          owner (ratlos): Und Carla? Sag bloß, ihr seid dreißig Jahre verheiratet, und sie weiß nichts davon!
          friend (überrascht): Natürlich weiß sie das. Sie macht doch die Schnittchen.
          owner (verwirrt): Was für Schnittchen?
          customer (mit dem Ohr an der Tür): Pst! Da ist wer drin. Nein, da sind ganz viele drin. Die klatschen!
          owner (flüsternd): Leo. Wer klatscht da in unserem Laden?
        `,
      },
      {
        title: 'Ganz oben auf der Liste',
        location: 'Eine sehr kleine Bühne',
        timeOfDay: 'Samstagabend',
        script: `
          customer (flüsternd): Vierzig Stühle, und auf jedem sitzt einer! Und eine richtige Bühne, mit Vorhang!
          friend (schüchtern): Das ist ein Duschvorhang. Samstags kommen hier Leute her, die etwas können, aber nicht besonders gut.
          customer (entzückt): Mit Absicht?
          friend (ernst): Mit Absicht. Seine beste Seite zeigt ja jeder. Das hier ist für die andere. Darum heißt es B-Seite.
          owner (gerührt): Wie unser Laden.
          friend (sanft): Neben der Bühne hängt eine Liste. Lies mal vor. Von oben.
          owner reads (stockend): Heute Abend. Nummer eins, Ulla Hartwig singt. Nummer zwei, Herr Becker und seine Kartentricks. Nummer drei, Carla, Posaune.
          owner (verwirrt): Aber ich hab mich doch nie angemeldet.
          friend (als wäre nichts dabei): Nein, ich trag dich ein. Jede Woche. Wir warten eine Minute, und dann fangen wir mit Nummer zwei an.
          owner thinks (überwältigt): Jede Woche. Fast achthundert Samstage. Und ich saß zu Hause und dachte, es ist vorbei.
          owner (panisch): Leo, ich hab seit fünfzehn Jahren nicht gesungen! Ich vergess den Text!
          customer (praktisch): Dann sind Sie hier genau richtig.
          friend (laut): Guten Abend zusammen! Heute fangen wir mal mit Nummer eins an!
          customer (atemlos): Jetzt ist es ganz still. Herrn Becker sind alle Karten runtergefallen.
          owner (heiser, dann klar): Guten Abend. Ich bin Ulla. Ich bin ein bisschen spät dran.
          friend thinks (glücklich): Die ganze zweite Strophe hat sie vergessen. Es war das Schönste, was ich in fünfzehn Jahren gehört hab.
          customer (räuspert sich): Ich will ja nicht stören. Aber krieg ich jetzt meine vier Euro zurück?
          owner (lacht): Keine Chance. Aber nächsten Samstag sind Sie Nummer vier.
        `,
      },
    ],
  },
};
