import { words } from '../companion/phrasebook';
import type { GameMasterTexts } from './texts';

export const texts: GameMasterTexts = {
  deeds: {
    fight: words(
      'angreif\\p{L}*|greif\\p{L}* .*\\ban|attack\\p{L}*|kämpf\\p{L}*|schlag\\p{L}*|zuschlag\\p{L}*|hau(?:e|en|t|st)?|stech\\p{L}*|schieß\\p{L}*|töt\\p{L}*|verteidig\\p{L}*|tret(?:e|en)|tritt(?:st)?|zieh\\p{L}* (?:das|mein) (?:schwert|messer)',
    ),
    rest: words(
      'rast\\p{L}*|ruh\\p{L}*|ausruh\\p{L}*|schlaf\\p{L}*|wart\\p{L}*|abwart\\p{L}*|setz\\p{L}*|sitz\\p{L}*|bleib\\p{L}*|paus\\p{L}*|lager\\p{L}*|atm\\p{L}*',
    ),
    use: words(
      'benutz\\p{L}*|nutz\\p{L}*|nehm\\p{L}*|nimm\\p{L}*|öffn\\p{L}*|mach\\p{L}* .*\\b(?:auf|an)|geb(?:e|en|t)|gib(?:st|t)?|werf\\p{L}*|wirf\\p{L}*|ess\\p{L}*|trink\\p{L}*|bau(?:e|en|t|st)?|reparier\\p{L}*|zünd\\p{L}*|anzünd\\p{L}*|drück\\p{L}*|schieb\\p{L}*|dreh\\p{L}*|koch\\p{L}*|bezahl\\p{L}*|zahl\\p{L}*|tausch\\p{L}*|kauf\\p{L}*|verkauf\\p{L}*',
    ),
    talk: words(
      'red\\p{L}*|sprech\\p{L}*|sprich\\p{L}*|frag\\p{L}*|sag\\p{L}*|ruf\\p{L}*|antwort\\p{L}*|grüß\\p{L}*|sing\\p{L}*|flüster\\p{L}*|verhandl\\p{L}*|überred\\p{L}*|überzeug\\p{L}*|erklär\\p{L}*|erzähl\\p{L}*',
    ),
    look: words(
      'schau\\p{L}*|anschau\\p{L}*|umschau\\p{L}*|seh(?:e|en|t)?|anseh\\p{L}*|umseh\\p{L}*|such\\p{L}*|untersuch\\p{L}*|durchsuch\\p{L}*|les\\p{L}*|beobacht\\p{L}*|lausch\\p{L}*|hör\\p{L}*|prüf\\p{L}*|find\\p{L}*|versteck\\p{L}*',
    ),
    go: words(
      'geh\\p{L}*|weitergeh\\p{L}*|lauf\\p{L}*|renn\\p{L}*|folg\\p{L}*|betret\\p{L}*|kletter\\p{L}*|steig\\p{L}*|spring\\p{L}*|schwimm\\p{L}*|weiter|los|zurück|schleich\\p{L}*|reit\\p{L}*|erkund\\p{L}*',
    ),
  },
  tries: {
    fight: [
      'Du hebst die Fäuste. Hier will niemand kämpfen, und {me} drückt sie sanft wieder herunter.',
      'Ein mutiger Hieb. Beeindruckt ist nur die Luft.',
      'Du siehst dich nach jemandem um, der es verdient hätte, und findest keinen.',
    ],
    rest: [
      'Du setzt dich kurz hin und zählst deine blauen Flecken.',
      'Du schließt für zehn Atemzüge die Augen. Beim achten räuspert sich {me}.',
      'Eine kleine Pause. Sogar der Wind setzt sich.',
    ],
    use: [
      'Du kramst im Beutel, probierst dies und das und packst alles wieder ein.',
      'Du drehst das Ding in den Händen. Nicht hier, scheint es, und noch nicht jetzt.',
      'Es passt nirgends, aber einen Versuch war es wert.',
    ],
    talk: [
      'Du rufst. Nur das Echo hat Lust zu plaudern.',
      'Du sprichst es laut aus, und es hilft, wenn auch nur dir.',
      'Eine Antwort kommt nicht, aber irgendwo wird sehr leise eine Tür geschlossen.',
    ],
    look: [
      'Du siehst dir alles zweimal an. Beim zweiten Mal fällt eines auf.',
      'Du kniest dich hin und fährst mit dem Finger darüber. Hier war schon jemand vor euch.',
      'Du lässt dir Zeit. Das meiste ist Staub, der Rest ist interessant.',
    ],
    go: [
      'Du gehst los, und der Weg kommt mit.',
      'Ihr schafft ein gutes Stück, ohne euch umzudrehen.',
      'Ein Fuß, dann der andere. Bisher hat das funktioniert.',
    ],
  },
  shrugs: [
    '{me} denkt kurz darüber nach und geht dann einfach voraus.',
    'Die Welt nimmt davon keine Notiz. Ihr geht weiter.',
    'Irgendwo lacht ein Vogel. Ihr nehmt das als Ja.',
    '{me} nickt, als wäre das ein Plan gewesen, und zeigt nach vorn.',
  ],
  sets: [
    'Ihr nickt euch zu und brecht auf. Die ersten Schritte sind immer die leichtesten.',
    'Gesagt, getan.',
    'Ihr zieht die Riemen fest, und los geht es.',
  ],
  starts: {
    'Höflich anklopfen':
      'Du klopfst. Drinnen fällt ein Löffel, dann sagt eine hohle Stimme: „Es ist offen. Es war immer offen.“ Der Tisch ist gedeckt, der Stuhl des Gastgebers leer, und die Suppenkelle zeigt zur Treppe.',
    'Den Hintereingang nehmen':
      'Der Hintereingang führt durch die Küche. Dort spülen sich die Teller von selbst, und einer von ihnen nickt zur Treppe hinüber.',
    'An Bord des Wracks':
      'Ihr hangelt euch an einem Seil hinüber. An Bord ist niemand, nur ein Tisch ist für zwei gedeckt, und die Suppe ist noch warm. Dahinter steht eine Luke offen.',
    'Hinter den Mond':
      'Ihr treibt in den Schatten und haltet den Atem an. Das Wrack ruft noch zweimal, dann spielt es ein wenig Musik, als hätte es alle Zeit der Welt. Am Ende setzt ihr doch über.',
    'Gleich zur Insel':
      'Der Kiel schrammt über Sand. Am Strand liegt das fehlende Boot, ordentlich vertäut, und von ihm führen Spuren weg, nur in eine Richtung.',
    'Klären, wer am Ruder stand':
      'Alle haben geschlafen, alle schwören es, und alle sehen zum Koch. Am Steuerrad klebt Marmelade. „Die Insel hat Beeren“, sagt er sehr leise.',
    'Hinauf zum Klavier':
      'Das Spiel bricht ab, als ihr die Tür öffnet. Der Hocker ist noch warm, und auf den Noten steht: „Seite zwei liegt im Keller.“',
    'Hinunter, wo es zieht':
      'Im Keller steht eine Tür offen, die in keinem Plan vorkommt. Dahinter führt ein Gang unter dem Garten davon, und jemand hat die Lampen angezündet.',
    'Vorne hinein':
      'Niemand hält euch auf. In der Wachstube schläft jemand unter einem Helm und zeigt euch den Weg, ohne aufzuwachen.',
    'Über die Mauer':
      'Auf halber Höhe kommen euch zwei andere Diebe entgegen. „Zu spät, alles schon weg“, sagen sie und lassen euch die Leiter da.',
    'Den Spuren nach':
      'Nach einer Stunde sind es zwei Spuren, dann drei, dann eure eigene. Hier läuft jemand im Kreis, und nicht nur ihr.',
    'Dorthin, wo es raucht':
      'Es ist weiter, als es aussah. Auf halbem Weg steht ein Wegweiser ohne ein einziges Wort, aber jemand hat einen Becher frisches Wasser daran gehängt.',
    'Am hellen Fenster klopfen':
      'Das Licht geht aus und wieder an. Eine Hand schiebt einen Zettel durch den Spalt: „Nicht hier. Nicht jetzt. Aber ja.“',
    'Erst ums Haus herum':
      'Im Hof stehen zwei Fahrräder, ein Sattel nass, einer trocken. Jemand ist also geblieben, und jemand ist gerade gekommen. Die Hintertür ist nur angelehnt.',
    'Sich erst umsehen':
      'Du lässt dir Zeit und siehst dir alles einmal an. Das meiste schaut zurück, als wäre nichts. Eines nicht.',
    'Gleich aufbrechen': 'Ihr seid unterwegs, bevor der Einfall es sich anders überlegen kann.',
  },
  talks: [
    'Einen Augenblick lang kann der Weg warten.',
    'Ihr bleibt stehen, und {me} wendet sich dir zu.',
    'Nichts rührt sich, während ihr redet.',
    'Ihr steht nebeneinander und seht auf das, was vor euch liegt.',
    '{me} lässt einen Moment verstreichen, bevor die Antwort kommt.',
    'Irgendwo tropft Wasser. Sonst ist es still.',
  ],
  wonders: [
    'Ich hatte gehofft, dass du das nicht fragst.',
    'Frag mich noch einmal, wenn wir hier durch sind.',
    'Ich habe eine Theorie. Laut sagen möchte ich sie noch nicht.',
    'Ich sage dir alles, was ich weiß: weniger, als mir lieb ist.',
  ],
  waits: [
    [
      'Guter Wille allein genügt hier nicht. Die Würfel haben das Wort.',
      'Na los, wirf. Ich halte für uns beide die Luft an.',
    ],
    [
      'Nichts rührt sich, bis du es wagst. Der Würfel liegt bereit.',
      'Erst draufpusten. Es hilft nicht, aber es gehört sich so.',
    ],
    [
      'Du gehst es im Kopf noch einmal durch. Jetzt fehlt nur noch das Glück.',
      'Was er auch zeigt, ich stehe hier.',
    ],
  ],
  stake: 'Geht es schief, kostet es dich {hp} Lebenspunkte.',
  lastStake: 'Geht es schief, endet die Geschichte hier.',
  reached: [
    'Und plötzlich passt alles zusammen. Geschafft: {goal}.',
    'Das war das fehlende Stück. Du kannst es abhaken: {goal}.',
    'Du brauchst einen Moment, um zu merken, dass es vorbei ist. Geschafft: {goal}.',
  ],
  done: 'Geschafft: {goal}.',
  arrives: [
    'Der Weg führt euch weiter: {place}. {about}',
    'Als es wieder hell wird, seht ihr, wohin ihr die ganze Zeit unterwegs wart: {place}. {about}',
    'Dann steht ihr davor: {place}. {about}',
  ],
  shares: [
    'Unterwegs teilt ihr, was ihr habt: {item}. Was eben noch wehtat, tut nur noch halb so weh.',
    'Einmal haltet ihr an, und zwar hierfür: {item}. Danach wissen die Beine wieder, wozu sie da sind.',
  ],
  opens: [
    'Noch ein Hindernis, und jetzt weißt du, wofür du das mitgeschleppt hast: {item}. Ihr kommt durch.',
    'Endlich macht es sich bezahlt: {item}. Gut, dass du es behalten hast.',
  ],
  take: 'Das hier benutzen: {item}',
  taken: [
    [
      '{item}: Das tut besser, als es dürfte. Der Schmerz lässt los.',
      'Besser? Du hattest das Gesicht von jemandem, der das nötig hat.',
    ],
    [
      'Du lässt dir Zeit damit. {item}, bis zum letzten Rest. Deine Hände sind wieder ruhig.',
      'Ich habe nichts gesehen. Aber abgegeben hättest du schon können.',
    ],
    [
      '{item}: genau der richtige Moment. Du spürst, wie die Kraft zurückkommt.',
      'Da bist du ja wieder. Ich hatte schon angefangen, eine Rede zu üben.',
    ],
  ],
  won: [
    [
      'Das letzte Stück fügt sich ein: {goal}. Eine Weile sagt niemand etwas, weil nichts mehr zu tun ist. Dann fängt jemand an zu klatschen, und es steckt an.',
      'So fühlt sich also das Ende einer Geschichte an. Danke, dass du mich mitgenommen hast.',
    ],
    [
      'Es ist vollbracht: {goal}. Auf dem Rückweg sieht alles kleiner aus als auf dem Hinweg, nur ihr beide nicht.',
      'Wenn jemand fragt, sage ich, es war leicht. Du spielst doch mit?',
    ],
    [
      'Ihr habt es geschafft: {goal}. Wer an euch gezweifelt hat, kommt heraus und drückt euch die Hand. Manche bringen Kuchen mit.',
      'Merk dir diesen Moment. Ich werde ihn jahrelang falsch erzählen.',
    ],
    [
      'Das Ende kommt so leise, dass du es beinahe verpasst: {goal}. Dann lacht jemand vor lauter Erleichterung, und du merkst, dass du es bist.',
      'Ich hatte eine Rede vorbereitet. Kein Wort davon ist noch da, und das ist vermutlich besser so.',
    ],
    [
      'Und dann ist nichts mehr zu tun: {goal}. Du siehst dich trotzdem nach dem Nächsten um, aus Gewohnheit, und findest nur einen guten Platz zum Sitzen.',
      'Frag mich morgen, ob ich Angst hatte. Heute bin ich damit beschäftigt, mutig gewesen zu sein.',
    ],
  ],
  lost: [
    [
      'Drei Schritte gehst du noch, dann ist deine Kraft aufgebraucht. Das Letzte, was du hörst, ist die Stimme von {me}, ganz nah. Dann wirst du hochgehoben und den ganzen Weg zurückgetragen.',
      'Die Geschichte kann warten. Du nicht. Ruh dich aus, und dann zeigen wir es ihr.',
    ],
    [
      'Ein Stück kommst du noch, mehr stur als wach. Als du die Augen wieder aufmachst, liegst du weich, und es riecht nach Suppe.',
      'Zwei Tage hast du geschlafen. Ich habe nur vier Leuten erzählt, dass du schnarchst.',
    ],
  ],
  recalls: {
    words: [
      'So hat es angefangen: „{words}“ Inzwischen klingt es nach etwas, das ein Ende haben könnte.',
      '{me} sagt den Satz, mit dem alles begann: „{words}“ Diesmal fragt niemand, was das heißen soll.',
    ],
    ally: [
      '{ally} ist schon da und verrät nicht, wie.',
      '{ally} sieht sich um und beschließt, dass es hier auszuhalten ist.',
      '{ally} zählt die Köpfe. Alle da.',
    ],
    item: [
      'Erst jetzt merkst du, was du die ganze Zeit umklammert hast: {item}.',
      'Und das hättest du beinahe dagelassen: {item}.',
      'Deine Hand fährt zum Beutel und sieht nach, ob es noch da ist: {item}.',
    ],
    home: [
      'Jemand fragt, woher ihr kommt. „{home}“, sagt {me}, als wäre damit alles erklärt.',
      'Zwischen den Namen, die andere hier eingeritzt haben, findest du einen, den du kennst: {home}.',
    ],
  },
  keeps: {
    words: [
      'In ein paar Jahren schreibt es jemand auf, und der erste Satz steht schon fest: „{words}“',
      'Wenn du davon erzählst, wirst du immer so anfangen: „{words}“ Und niemand wird vor dem Schluss gehen.',
    ],
    ally: [
      '{ally} bleibt noch auf eine Tasse, und dann auf noch eine.',
      '{ally} will alles noch einmal von vorn hören, obwohl niemand näher dran war.',
    ],
    item: [
      'Eines behältst du, was man dir auch dafür bietet: {item}.',
      'In deinem Regal wird etwas stehen, nach dem jeder Besuch fragt: {item}.',
    ],
    home: [
      'Wo alles angefangen hat, brennt ein Licht für euch: {home}.',
      'An einem Ort weiß man es schon und hat Wasser aufgesetzt: {home}.',
    ],
  },
  lingers: [
    [
      'Niemand hat es mehr eilig. Der Abend zieht sich die Schuhe aus.',
      'Das haben wir uns verdient. Lass dir nichts anderes einreden.',
    ],
    [
      'Ausnahmsweise gibt es nichts zu finden, nichts zu öffnen und nichts zu überstehen.',
      'Daran könnte ich mich gewöhnen. Gib mir bis morgen.',
    ],
    [
      'Irgendwo klatscht noch jemand, ganz allein und voller Überzeugung.',
      'Lass nur. Das ist gut für die Arme.',
    ],
    [
      'Ihr lasst den Augenblick dauern, so lange er mag.',
      'Bleib noch ein bisschen. Das nächste Abenteuer weiß, wo wir wohnen.',
    ],
  ],
  returns: [
    'Ein paar Wochen später. Alles steht an seinem Platz, und du hättest beinahe geglaubt, dass es so bleibt. Dann klopft es, und unter der Tür schiebt sich ein Zettel durch: „{goal}.“',
    'Ihr seid wieder da, wo alles angefangen hat. Das Wasser kocht noch nicht, da legt jemand eine Karte auf den Tisch und sagt: „Entschuldigt die Störung.“ Quer über der Karte steht in großen Buchstaben, worum es geht: {goal}.',
  ],
  again: 'Es noch einmal versuchen',
  next: 'Nächstes Abenteuer: {goal}',
  quests: {
    combat: {
      story:
        'Um Mitternacht schlug die Glocke von Rabenwacht einmal und verstummte. Jemand hat sich das Eiserne Tor genommen, und auf der Schwelle liegt ein Handschuh mit einem Zettel: „Holt es euch doch.“',
      items: ['Rundschild', 'Heiltrunk', 'Schlüssel zur Schlupfpforte'],
      places: [
        ['Rabenwacht', 'Eine kleine Festung, deren Tor seit heute Nacht jemand anderem gehört.', 'castle'],
        ['Die Turnierwiese', 'Zelte, Banner und mehr Kochtöpfe als Schwerter.', 'battlefield'],
        [
          'Das Eiserne Tor',
          'Drei Männer hoch, zwei Hände dick, und jemand dahinter, der nicht öffnen will.',
          'mountain',
        ],
      ],
      goals: [
        [
          'Das Eiserne Tor zurückholen',
          'Herausfinden, wer die anderen anführt, und es unter euch ausmachen.',
        ],
        ['Die Stärke der anderen erkunden', 'Erst die Feuer zählen, dann die, die daran sitzen.'],
        ['Den Torwächter gewinnen', 'Am Tor steht einer, der diesen Streit nie wollte.'],
      ],
    },
    romance: {
      story:
        'Einmal im Jahr lassen die Leute von Lindenau Laternen den Fluss hinuntertreiben, jede mit einem Wunsch darin. Zwei sind heute früh zurückgekommen, deine und eine fremde, mit rotem Faden verknotet.',
      items: ['Papierlaterne', 'Gebrannte Mandeln', 'Schlüssel zum Bootshaus'],
      places: [
        [
          'Lindenau',
          'Ein Städtchen am Fluss, das seine Laternen jedes Jahr eine Woche zu früh aufhängt.',
          'town',
        ],
        ['Das alte Bootshaus', 'Es riecht nach Lack und Sommer, und jemand hat gefegt.', 'river'],
        [
          'Der Laternenhügel',
          'Von hier oben sieht der Fluss aus, als hätte er sich die Sterne geliehen.',
          'night',
        ],
      ],
      goals: [
        [
          'Herausfinden, wer die Laternen verknotet hat',
          'Dem roten Faden bis zu der Hand folgen, die den Knoten machte.',
        ],
        ['Den langsamen Walzer lernen', 'Damit endet das Fest, und allein tanzt ihn niemand.'],
        ['Das kleine Boot flottmachen', 'Es war zehn Jahre nicht auf dem Wasser und wäre es gern.'],
      ],
    },
    exploration: {
      story:
        'Die Fähre, die dich brachte, kommt erst im Frühling wieder. Auf dem Steg liegt eine Karte mit deinem Namen, und ein einziger Weg ist mit noch feuchter Tinte gezeichnet.',
      items: ['Reiselaterne', 'Heilkräuter', 'Rostiger Turmschlüssel'],
      places: [
        [
          'Nebelfurt',
          'Eine Stadt aus schiefen Häusern am Fluss, in der nachts Glocken unter Wasser läuten.',
          'town',
        ],
        ['Der alte Turm', 'Er lehnt sich übers Wasser, und seine Tür ist im zweiten Stock.', 'ruins'],
        ['Das Ende des Weges', 'Hier hört die Tinte auf, mitten in einer Wiese voller Wind.', 'meadow'],
      ],
      goals: [
        [
          'Herausfinden, wer die Karte gezeichnet hat',
          'Der frischen Tinte bis ans Ende des Weges folgen und treffen, wer dich gerufen hat.',
        ],
        [
          'In der Stadt Verbündete gewinnen',
          'Jemand kennt das Geheimnis der Glocken. Gewinne sein Vertrauen.',
        ],
        ['Den alten Turm öffnen', 'Die Tür finden, zu der der rostige Schlüssel passt.'],
      ],
    },
    survival: {
      story:
        'Das Versorgungsflugzeug hat euch auf der falschen Seite des Kamms abgesetzt, und der Pilot hat so fröhlich gewinkt, dass ihr zurückgewinkt habt. Vermisst werdet ihr frühestens in sechs Tagen.',
      items: ['Aufgerolltes Seil', 'Dose Schiffszwieback', 'Schlüssel zum Funkkasten'],
      places: [
        [
          'Die letzte Hütte',
          'Vier Wände, ein halbes Dach und ein Ofen, dem jemand einen Namen gegeben hat.',
          'snowfield',
        ],
        ['Die Windhöhle', 'Tags atmet sie ein, nachts aus, und sie ist trocken.', 'cave'],
        ['Der Rauchkamm', 'Ein Feuer hier oben sieht man aus drei Tälern.', 'mountain'],
      ],
      goals: [
        ['Alle vor dem Frost nach Hause bringen', 'Ein Feuer machen, das man auf der anderen Seite sieht.'],
        ['Essen für sechs Tage finden', 'Das Land hat genug. Es verteilt es nur nicht.'],
        ['Das alte Funkgerät zum Reden bringen', 'Ein Teil fehlt, und irgendein Tier hat es verschleppt.'],
      ],
    },
    business: {
      story:
        'Jemand, den du nie getroffen hast, hat dir ein Teehaus vererbt. In der Kasse liegen neun Münzen, und an der Tür hängt ein Zettel: Zum Monatsende für immer geschlossen.',
      items: ['Gästebuch mit Lücken', 'Päckchen starker Tee', 'Kellerschlüssel'],
      places: [
        [
          'Zur schiefen Kanne',
          'Elf Tische, keiner wie der andere, und eine Glocke, die klingelt, bevor jemand kommt.',
          'cafe',
        ],
        ['Der Nachtmarkt', 'Bei Laternenlicht gibt es hier alles, was bei Tag keinen Preis hat.', 'market'],
        ['Das Zunfthaus', 'Marmor, Hall und Leute, die seit Jahren keinen Tee mehr bezahlt haben.', 'town'],
      ],
      goals: [
        ['Die schiefe Kanne retten', 'Alle elf Tische füllen, bevor der Zettel an der Tür recht behält.'],
        [
          'Zehn Stammgäste gewinnen',
          'Einmal kommt man wegen des Tees, zweimal wegen jemandem, der sich erinnert.',
        ],
        ['Das verschollene Rezept finden', 'Es ist dort versteckt, wo nur Hungrige nachsehen.'],
      ],
    },
    mystery: {
      story:
        'Heute früh war das Bett in Zimmer zwölf gemacht, die Tür von innen verriegelt und der Gast verschwunden. Das Hotel Meridian möchte keinen Skandal. Deshalb hat es dich gefragt.',
      items: ['Lupe', 'Thermoskanne Kaffee', 'Schlüssel ohne Nummer'],
      places: [
        [
          'Hotel Meridian',
          'Vier Stockwerke Teppich, der jeden Schritt verschluckt, und jeden Zeugen.',
          'town',
        ],
        ['Der Lesesaal', 'Hier wird geflüstert. Da hört man besser, wer lügt.', 'library'],
        ['Der Wintergarten', 'Glas, Palmen und eine Scheibe, die gestern erst eingesetzt wurde.', 'garden'],
      ],
      goals: [
        [
          'Den Gast aus Zimmer zwölf finden',
          'Herausbekommen, wie man ein verriegeltes Zimmer verlässt, und warum.',
        ],
        ['Den zweiten Schlüssel finden', 'Zu jedem Zimmer gibt es zwei. Offiziell.'],
        ['Den Nachtportier zum Reden bringen', 'Er hört alles, und niemand hat ihn je gefragt.'],
      ],
    },
  },
  realms: {
    stars: {
      places: [
        [
          'Die stille Station',
          'Alle Lampen brennen, alle Luken stehen offen, und jemand hat eben die Pflanzen gegossen.',
          'laboratory',
        ],
        [
          'Die Kuppel hinter dem Mond',
          'So weit reicht kein Funkspruch, und trotzdem brennt hier Licht.',
          'night',
        ],
      ],
    },
    ship: {
      places: [
        ['Die Insel ohne Namen', 'Auf der Karte ist an dieser Stelle nur ein Kaffeefleck.', 'beach'],
        ['Der versunkene Hafen', 'Bei Ebbe taucht er wieder auf, mitsamt den Glocken.', 'harbor'],
      ],
    },
    night: {
      places: [
        ['Die lange Galerie', 'Die Porträts sehen an euch vorbei, alle in dieselbe Richtung.', 'castle'],
        [
          'Die Kapelle im Nebel',
          'Sie ist älter als das Haus und gepflegter, als sie sein dürfte.',
          'graveyard',
        ],
      ],
    },
    castle: {
      places: [
        [
          'Der flüsternde Wald',
          'Die Bäume reden, bis jemand kommt. Dann tun sie, als wäre es der Wind gewesen.',
          'forest',
        ],
        ['Der Turm über den Wolken', 'Wer diese Treppe gebaut hat, wollte keinen Besuch.', 'sky'],
      ],
    },
    wild: {
      places: [
        [
          'Die überwachsene Straße',
          'Unter dem Moos läuft ein weißer Strich, und er weiß noch, wohin er wollte.',
          'forest',
        ],
        ['Das Tal hinter dem Rauch', 'Dächer, Gärten und Leute, die sich wundern, euch zu sehen.', 'meadow'],
      ],
    },
    city: {
      places: [
        [
          'Die Stadt über den Dächern',
          'Hier oben gibt es andere Straßen, und niemand hält bei Rot.',
          'night',
        ],
        ['Das Haus ohne Nummer', 'Jeder Stadtplan lässt hier eine Lücke, und oben brennt Licht.', 'town'],
      ],
    },
    desert: {
      says: words('wüsten?\\p{L}*|dünen?|oasen?|sahara|karawanen?'),
      places: [
        [
          'Der Brunnen der Karawanen',
          'Das Wasser ist süß, und wer trinkt, lässt eine Geschichte da.',
          'desert',
        ],
        [
          'Die Stadt unter dem Sand',
          'An einem Tag im Jahr deckt der Wind sie auf. Heute ist der Tag.',
          'ruins',
        ],
      ],
    },
    academy: {
      says: words(
        '\\p{L}*universität\\p{L}*|\\p{L}*akademien?|\\p{L}*schulen?|campus|hörs[aä]\\p{L}*|abendkurse?',
      ),
      places: [
        ['Die Bibliothek bei Nacht', 'Die Bücher schlafen, und eines davon redet im Schlaf.', 'library'],
        ['Der verschlossene Hörsaal', 'Drinnen hält jemand eine Vorlesung, und das seit Jahren.', 'academy'],
      ],
    },
    anywhere: {
      places: [
        ['Der Raum hinter der verschlossenen Tür', 'Sie war immer zu. Heute ist sie es nicht.'],
        ['Der Ort, an den niemand geht', 'Es ist still hier, und jemand hat ein Licht brennen lassen.'],
      ],
    },
  },
  elsewhere: [
    ['Drüben', 'Hier ist alles wie auf der anderen Seite, nur andersherum.'],
    ['Letztes Licht', 'Dahinter kommt nichts mehr, heißt es. Nachgesehen hat noch niemand.'],
  ],
  goals: {
    combat: [
      [
        'Das Oberhaupt der anderen stellen',
        'Herausfinden, wer die Befehle gibt, und es untereinander klären.',
      ],
      ['Ihre schwache Stelle finden', 'Niemand ist überall stark. Erst hinsehen, dann zuschlagen.'],
      ['Jemanden auf die eigene Seite ziehen', 'Nicht alle auf der anderen Seite wollen diesen Kampf.'],
    ],
    romance: [
      ['Herausfinden, wovon die andere Seite träumt', 'Fragen, was sonst niemand gefragt hat.'],
      ['Einen ruhigen Abend teilen', 'Ohne Uhr, ohne Auftrag, und niemand muss gerettet werden.'],
      ['Ein kleines Versprechen halten', 'Die großen sind leicht. Es kommt auf die kleinen an.'],
    ],
    exploration: [
      ['Den Ort erreichen, der auf keiner Karte steht', 'Weitergehen, wo alle anderen umgekehrt sind.'],
      ['Jemanden finden, der den Weg kennt', 'Es war schon einmal wer dort. Vertrauen will verdient sein.'],
      ['Öffnen, was lange verschlossen war', 'Es gibt einen Schlüssel dazu. Den gibt es immer.'],
    ],
    survival: [
      ['Alle heil nach Hause bringen', 'Durchhalten, bis Hilfe kommt, oder selbst die Hilfe sein.'],
      ['Etwas zu essen finden', 'Dort suchen, wo noch niemand gesucht hat.'],
      ['Hilfe rufen', 'Irgendwo hört jemand zu. Er muss euch nur hören.'],
    ],
    business: [
      ['Das Geschäft zum Blühen bringen', 'Bis sogar die Konkurrenz fragt, wie ihr das macht.'],
      ['Die ersten Stammgäste gewinnen', 'Man kommt dorthin zurück, wo man erkannt wird.'],
      ['Einen ehrlichen Partner finden', 'Jemanden, der auch dann richtig zählt, wenn keiner hinsieht.'],
    ],
    mystery: [
      [
        'Herausfinden, was wirklich geschah',
        'Die Teile zusammensetzen, bis nur eine Geschichte übrig bleibt.',
      ],
      ['Die fehlende Spur finden', 'Sie liegt, wo alle hinsehen und niemand etwas sieht.'],
      ['Den stummen Zeugen zum Reden bringen', 'Jemand weiß mehr, als er sagt.'],
    ],
  },
  ends: {
    'Das Eiserne Tor zurückholen':
      'Wer die anderen anführt, nimmt den Helm ab: Es ist die alte Kommandantin von Rabenwacht, für tot erklärt von Leuten, die ihr drei Jahre Sold schuldeten. Du legst das Kassenbuch auf den Tisch, neben die Schwerter. Im Morgengrauen steht das Tor nach beiden Seiten offen, und die Glocke schlägt zweimal, wie sie es für Freunde tut.',
    'Die Stärke der anderen erkunden':
      'Ihr zählt vierzig Feuer und elf Leute. Der Rest ist Stroh in guten Mänteln.',
    'Den Torwächter gewinnen':
      'Der Torwächter sieht erst dich lange an, dann das Tor. „Das quietscht“, sagt er viel zu laut. „Müsste heute Nacht mal jemand ölen.“ Und stellt dir das Kännchen vor die Füße.',
    'Herausfinden, wer die Laternen verknotet hat':
      'Es war der alte Bootsmann. „Ich hab nur zusammengebunden, was sowieso nebeneinander trieb.“ Ihr setzt die Laternen noch einmal aufs Wasser, diesmal mit einem Wunsch in zwei Handschriften. {me} liest ihn vor, bleibt am letzten Wort hängen und nimmt stattdessen deine Hand.',
    'Den langsamen Walzer lernen':
      'Irgendwo zwischen dem dritten und dem vierten Versuch vergesst ihr zu zählen, und es ist ein Walzer.',
    'Das kleine Boot flottmachen':
      'Ein letztes Brett, ein letzter Fluch, und das Boot gleitet ins Wasser, als hätte es nur auf Publikum gewartet.',
    'Herausfinden, wer die Karte gezeichnet hat':
      'Am Ende des Weges steht ein Tisch, und daran sitzt die Fährfrau mit Tinte an den Fingern. „Ich zeichne eine für jeden, der bei mir aussteigt. Die meisten lassen sie auf dem Steg liegen.“ Sie schiebt dir ein leeres Blatt hin, und die Feder. Der nächste Weg beginnt vor deinen Füßen.',
    'In der Stadt Verbündete gewinnen':
      'Die Frau mit den nassen Ärmeln repariert nachts die Glocken, unter Wasser, und nie hat jemand sie danach gefragt. Du fragst. Von jetzt an brennt in ihrem Fenster eine Lampe für euch.',
    'Den alten Turm öffnen':
      'Der rostige Schlüssel passt, im zweiten Stock, von einer geliehenen Leiter aus. Drinnen liegen hundert Karten, und auf jeder steht ein anderer Name.',
    'Alle vor dem Frost nach Hause bringen':
      'Das Holz fängt Feuer. Auf der anderen Seite antwortet ein zweites, dann ein drittes: Man sucht euch seit dem ersten Abend. Der Pilot weint, umarmt den Ofen und fragt, ob jemand am Fenster sitzen möchte.',
    'Essen für sechs Tage finden':
      'Unter den Dielen steht eine Kiste Konserven, und darauf steht: „Für alle, die es nötiger haben.“ Die letzte Dose lasst ihr stehen, mit einem Dankeschön.',
    'Das alte Funkgerät zum Reden bringen':
      'Das fehlende Teil liegt in einem Dohlennest, zwischen einem Löffel und einem Knopf. Das Funkgerät knistert, räuspert sich und sagt: „… hallo?“',
    'Die schiefe Kanne retten':
      'Alle elf Tische sind besetzt, und die Leute sitzen schon auf der Treppe. Die Dame von der Zunft bestellt ein Kännchen, trinkt und schweigt lange. Dann nimmt sie den Zettel von der Tür, faltet ihn zweimal und schiebt ihn unter Tisch sieben, der seit jeher wackelt.',
    'Zehn Stammgäste gewinnen':
      'Tisch vier bestellt seit einer Woche dasselbe, Tisch neun bringt sein eigenes Kissen mit, und gestern hat jemand einen Fremden von „seinem“ Stuhl verscheucht. Das macht zehn.',
    'Das verschollene Rezept finden':
      'Am allerletzten Stand schöpft jemand eine Suppe, die nach eurem eigenen Keller schmeckt. Das Rezept ist auf den Boden der Schale gemalt, für alle, die aufessen.',
    'Den Gast aus Zimmer zwölf finden':
      'Hinter der neuen Scheibe sitzt der Gast aus Zimmer zwölf im Korbsessel und liest. „Ich wollte wissen, ob mich jemand sucht.“ Elf Jahre lang hatte das ganze Haus ihr zugenickt und nie nach ihrem Namen gefragt. Du fragst. Der Nachtportier bringt zwei Tassen und holt dann eine dritte.',
    'Den zweiten Schlüssel finden':
      'Der zweite Schlüssel zu Zimmer zwölf hängt in der Küche zwischen zwei Kellen. Auf dem Anhänger steht in ordentlicher Schrift: „Passt auch zum Wintergarten.“',
    'Den Nachtportier zum Reden bringen':
      'Er legt die Zeitung weg. „Ich sollte von innen verriegeln und durchs Fenster raus. In dreißig Jahren hat mich niemand um einen Gefallen gebeten.“ Auf das Fenster ist er sichtlich stolz.',
    'Die Burg zurückgewinnen':
      'Der Geist sitzt am gedeckten Tisch, die Würfel vor sich, und auf dem zweiten Stuhl liegt seit zehn Jahren ein Kissen. Er wollte nie die Burg. Er wollte, dass zum Essen jemand wiederkommt. Ihr spielt noch eine Runde, alle verlieren, und {me} hängt den Schlüssel neben die Tür, für drei.',
    'Den fehlenden Turm finden':
      'Der fehlende Turm steht nachts hinter dem Hügel und schaut sich das Meer an. Ihr versprecht, ihn nicht zu verraten, und er ist vor dem Frühstück zurück.',
    'Die Wache überzeugen':
      'Die Rüstungen verlangen den alten Eid. {me} kennt nur die Hälfte, du erfindest den Rest, und er gefällt ihnen besser. Es scheppert, als sie salutieren.',
    'Das Oberhaupt der anderen stellen':
      'Ihr hattet mit einem Riesen gerechnet. Vor euch sitzt jemand mit müden Augen, der schon lange einen Grund sucht, aufzuhören. {me} stellt einen dritten Stuhl an den Tisch. Am Abend essen beide Seiten aus demselben Topf und streiten über das Salz.',
    'Ihre schwache Stelle finden':
      'Sie sind überall stark, außer mittags. Dann schlafen alle, und am tiefsten schläft die Wache.',
    'Jemanden auf die eigene Seite ziehen':
      'Jemand von drüben flickt nachts, was die eigenen Leute tagsüber zerschlagen. Ein Wort von euch genügt, und dort fehlt einer.',
    'Herausfinden, wovon die andere Seite träumt':
      '{me} sagt es sehr leise, und ausnahmsweise ist es kein Scherz: ein Haus mit zu vielen Fenstern und jemand, der morgens noch da ist. Dann bist du dran. Beide Träume hätten unter einem Dach Platz.',
    'Einen ruhigen Abend teilen':
      'Es passiert nichts, den ganzen Abend lang. Ihr werdet beide noch lange daran denken.',
    'Ein kleines Versprechen halten':
      'Es war nur eine Kleinigkeit, und {me} hatte sie längst vergessen. Du nicht.',
    'Den Ort erreichen, der auf keiner Karte steht':
      'Der Ort hat keinen Namen, nur eine Bank und eine Aussicht. Viele haben ins Holz geritzt, woher sie kamen. {me} reicht dir etwas Spitzes. Nun steht er doch auf einer Karte: auf deiner.',
    'Jemanden finden, der den Weg kennt':
      'Jemand geht diesen Weg seit dreißig Jahren jeden Morgen. Gefragt hatte nur nie jemand.',
    'Öffnen, was lange verschlossen war':
      'Es war gar nicht abgeschlossen, es klemmte nur. Dahinter liegt, was die anderen nur vom Hörensagen kennen.',
    'Alle heil nach Hause bringen':
      'Ihr zählt und zählt noch einmal: Alle sind da. Jemand legt dir eine Decke um, jemand drückt dir einen Becher in die Hand, und {me} zählt ein drittes Mal, nur weil es so schön ist.',
    'Etwas zu essen finden':
      'Alle hatten hinter den vollen Kisten gesucht. Das Gute lag in der, auf der „leer“ steht.',
    'Hilfe rufen':
      'Ihr ruft und ruft noch einmal. Beim neunten Mal antwortet jemand mit vollem Mund: „Verzeihung. Wo genau seid ihr?“',
    'Das Geschäft zum Blühen bringen':
      'Am Ende des Monats bleibt zum ersten Mal etwas übrig. Die Konkurrenz kommt vorbei, kauft zwei Stück und fragt, wie ihr das macht. „Wir sind nett zu den Leuten“, sagt {me}. Sie schreiben es auf.',
    'Die ersten Stammgäste gewinnen':
      'Drei Leute kommen herein und sagen: „Wie immer.“ Und ihr wisst, was sie meinen.',
    'Einen ehrlichen Partner finden':
      'Jemand bringt das Wechselgeld zurück, weil es zu viel war. Solche Leute lässt man nicht mehr gehen.',
    'Herausfinden, was wirklich geschah':
      'Ihr legt die Teile nebeneinander, bis nur noch eine Geschichte übrig bleibt. Böse war darin niemand. Angst hatten alle, und einer war viel zu höflich. „Ich hätte auf den Gärtner gewettet“, sagt {me}. Einen Gärtner gab es nie.',
    'Die fehlende Spur finden':
      'Sie lag die ganze Zeit auf dem Tisch. Alle hatten ihre Tasse daraufgestellt.',
    'Den stummen Zeugen zum Reden bringen':
      'Ihr fragt nichts, ihr bringt nur einen zweiten Stuhl. Nach einer Stunde fängt das Schweigen an zu reden und hört erst auf, als es dunkel wird.',
  },
  scenes: {
    light: [
      'Weit vorn bewegt sich ein Licht im Takt eurer Schritte. Bleibt ihr stehen, bleibt es stehen.',
      'Entweder führt uns jemand, oder wir folgen uns selbst. Das Erste wäre mir lieber.',
      [
        'Auf das Licht zugehen',
        'Das Licht wartet, bis ihr auf zehn Schritte heran seid. Dann ist da nur noch eine Laterne an einem Stock, noch warm, und niemand daneben. Ihr nehmt sie mit.',
        'Warme Laterne',
      ],
      [
        'Sich verstecken und beobachten',
        'Ihr duckt euch und wartet. Jemand in einem schweren Mantel tritt heraus, zählt laut bis zehn und geht weiter. Jetzt wisst ihr, auf welchem Weg man hier kommt und geht.',
      ],
    ],
    stranger: [
      'Mitten auf dem Weg sitzt jemand auf einem Koffer, einen Stiefel in der Hand, als hielten hier Züge.',
      'Da hat sich entweder jemand sehr verlaufen, oder jemand hat sehr viel Geduld. Wollen wir?',
      [
        'Sich dazusetzen und fragen, wohin es geht',
        '„Dahin, wo ihr hinwollt. Nur langsamer.“ Der Stiefel kommt wieder an den Fuß, im Koffer ist nichts als Seil, und von hier an habt ihr Gesellschaft.',
        'Jule mit dem Koffer',
      ],
      [
        'Mit dem Stiefel helfen',
        'Ihr müsst zu zweit ziehen. Heraus fällt ein kleiner Messingschlüssel, und mit ihm ein Seufzer. „Behaltet ihn. Er hat mich zwei Zehen gekostet und nie irgendwo gepasst.“',
        'Schlüssel aus dem Stiefel',
      ],
    ],
    fork: [
      'Der Weg gabelt sich. Die eine Seite ist kurz und dunkel, die andere lang und voller Stimmen.',
      'Kurz und dunkel oder lang und laut. Warum gibt es nie einen mit Bank?',
      [
        'Den kurzen, dunklen Weg nehmen',
        'Etwas Niedriges trifft zweimal deine Stirn. Dafür kommt ihr viel weiter vorn heraus, als ihr sein dürftet, mit Beule und Vorsprung.',
      ],
      [
        'Den langen Weg mit den Stimmen nehmen',
        'Die Stimmen gehören Leuten, die mit jedem teilen, der über einen alten Witz lacht. Du lachst. Sie drücken dir etwas für später in die Hand.',
        'Honigbrot',
      ],
    ],
    letter: [
      'Auf Augenhöhe hängt ein Brief. Dein Name steht darauf, die Tinte ist feucht, und darunter: „Nicht vor heute Abend.“',
      'Ich sage nicht, mach ihn auf. Ich stehe hier nur zufällig mit einem Brieföffner.',
      [
        'Den Brief gleich lesen',
        '„Wusste ich es doch“, steht in der ersten Zeile. In der zweiten steht genau, wo andere umgekehrt sind und warum ihr das nicht müsst.',
      ],
      [
        'Ihn bis zum Abend einstecken',
        'Du steckst ihn ein. Er ist wärmer, als Papier sein sollte, und wird mit jedem Schritt in die richtige Richtung ein wenig schwerer.',
        'Ungeöffneter Brief',
      ],
    ],
    gap: [
      'Der Weg bricht ab und geht vier Schritte weiter, als wäre nichts gewesen. Dazwischen liegt ein einziger Balken.',
      'Nicht runtersehen. Das habe ich für uns beide erledigt, es lohnt sich nicht.',
      [
        'Über den Balken balancieren',
        'Schritt, Atem, Schritt. Beim letzten rollt der Balken unter dir weg, aber da stehst du schon drüben.',
        'Der Balken dreht sich, du fängst die Kante mit den Rippen und ziehst dich wieder hoch. Aber da unten war ein Sims, und auch der führt weiter.',
      ],
    ],
    lock: [
      'Ein Kasten, so groß wie ein Brot, steht im Weg. Er hat kein Schlüsselloch, und er tickt.',
      'Ticken ist in Ordnung. Wenn es aufhört, wäre ich gern woanders.',
      [
        'Den Kasten mit ruhiger Hand öffnen',
        'Drei Seiten gleiten, die vierte seufzt. Darin liegt eine Zeichnung eures nächsten Wegstücks, alle Gefahren säuberlich in Rot.',
        'Etwas schnappt nach deinen Fingern, der Kasten kippt und hüpft davon wie ein beleidigter Frosch. Ihr rennt fluchend hinterher, und er kennt sich hier gut aus.',
      ],
    ],
    guard: [
      'Eine Uniform ohne Abzeichen steht im Weg, und darin jemand, der das Neinsagen geübt hat. „Ohne guten Grund kommt hier keiner durch.“',
      'Unser Grund ist ausgezeichnet. Ich weiß nur nicht mehr, auf welchen wir uns geeinigt hatten.',
      [
        'Einen guten Grund nennen',
        'Du sagst es ganz einfach, und es ist zufällig die Wahrheit. Die Uniform tritt beiseite. „Endlich mal niemand, der ein Prinz sein will.“',
        '„Den hatte ich heute früh schon zweimal.“ Ihr werdet unsanft hinausbegleitet und landet auf den Ellbogen, direkt neben einem Durchgang, den niemand bewacht.',
      ],
    ],
    rival: [
      'Jemand stellt sich euch außer Atem in den Weg, dasselbe Ziel in den Augen. „Von hier an geht nur einer weiter.“',
      'Wir sind mehrere. Zählen ist offenbar nicht die Stärke von dem da.',
      [
        'Nicht zurückweichen',
        'Du gibst keinen Schritt nach. Am Ende setzt sich dein Gegenüber hin, lacht und streckt dir die Hand entgegen. „Dann geh schon. Du willst es mehr.“',
        'Ein Stoß, ein Stolpern, und du sitzt am Boden, während schnelle Schritte verhallen. Aber wer so rennt, hinterlässt Spuren, und diese kennen eine Abkürzung.',
      ],
    ],
    storm: [
      'Das Wetter schlägt mitten im Satz um. Das Licht geht, der Wind kommt, und alles, was nicht festgebunden ist, tritt eine Reise an.',
      'Eben hatte ich noch einen Schal.',
      [
        'Unterstellen und abwarten',
        'Ihr sitzt dicht beisammen unter dem bisschen Dach und erzählt euch von den schlimmsten Mahlzeiten eures Lebens. Als es vorbei ist, haben die Beine vergessen, dass sie müde waren.',
      ],
      [
        'Mitten hindurchrennen',
        'Etwas trifft deine Schulter, etwas anderes deinen Stolz. Aber außer euch ist niemand draußen, also hält euch auch niemand auf, und ihr kommt sehr weit.',
      ],
    ],
    fox: [
      'Ein Fuchs sitzt auf dem Weg und sieht euch an, als wärt ihr zu spät. Zwischen seinen Zähnen blitzt etwas Silbernes.',
      'Vorsicht. So guckt jemand, der schon Besseren Schlechteres verkauft hat.',
      [
        'Ihm etwas zu essen anbieten',
        'Er schnuppert, überlegt und schlägt ein. Das Silberne ist eine Pfeife, die anscheinend nur {me} und der Fuchs hören.',
        'Silberne Pfeife',
      ],
      [
        'Dem Fuchs folgen',
        'Er rennt nie, er ist nur immer voraus: durch eine Lücke, unter einem Bogen hindurch, an zwei Stellen vorbei, an denen ihr euch sicher verlaufen hättet. Dann setzt er sich und ist fertig mit euch.',
      ],
    ],
    song: [
      'Ganz in der Nähe summt jemand. {me} bleibt stehen: Dieses Lied kennt eigentlich kaum jemand.',
      'Ich kannte immer nur die erste Strophe. Ich dachte, es gibt keine zweite.',
      [
        'Mitsingen',
        'Bei der zweiten Strophe taucht ein begeisterter Kopf auf. „Endlich jemand, der an der richtigen Stelle einsetzt!“ Wer so summt, geht nicht gern allein.',
        'Der summende Fenn',
      ],
      [
        'Nachsehen, woher das Lied kommt',
        'Es kommt aus einer Spieldose, die eben erst aufgezogen wurde. Unten hat jemand einen Pfeil eingeritzt und das Wort „beeilt“.',
        'Spieldose mit Pfeil',
      ],
    ],
    echo: [
      'Eure Stimmen kommen einen Augenblick später zurück. Sie sagen einen Satz mehr als ihr.',
      'Ich habe ganz sicher nicht gesagt: „Vorsicht bei der dritten.“ Du etwa?',
      [
        'Dem Echo antworten',
        '„Bei welcher dritten?“, rufst du. „Wirst schon sehen“, sagt deine eigene Stimme und klingt zufrieden. Kurz darauf siehst du es und steigst darüber hinweg.',
      ],
      [
        'Den Satz aufschreiben',
        'Rückwärts gelesen ist es ein Name. Hier gibt es bestimmt eine Tür, die aufgeht, wenn man ihn nur überzeugt genug sagt.',
        'Zettel mit einem Namen',
      ],
    ],
    map: [
      'Jemand hat eine Karte auf den Boden gezeichnet. Ihr beide seid darauf, und eure nächsten drei Schritte auch.',
      'Meine Nase ist zu groß geraten. Sonst ist es beunruhigend gut.',
      [
        'Den vierten Schritt anders setzen',
        'Ihr biegt ab, wo die Zeichnung geradeaus geht. Hinter euch sagt jemand ein sehr hässliches Wort, und vor euch öffnet sich ein Weg, der auf keiner Karte war.',
      ],
      [
        'Die Zeichnung abmalen',
        'Du malst schnell. Die letzte Linie erscheint nur auf deiner Kopie, und sie führt genau dorthin, wo ihr hinwollt.',
        'Abgemalte Karte',
      ],
    ],
    toll: [
      'Eine alte Frau sitzt hinter einer Waage. In der einen Schale liegt eine Feder. „Mit Geld zahlt hier keiner“, sagt sie.',
      'Als ich das zum letzten Mal hörte, wurde es teuer.',
      [
        'Mit etwas Wahrem bezahlen',
        'Du erzählst ihr, was du noch niemandem erzählt hast, und die Schale sinkt. „Das war schwer“, sagt sie. „Geh ohne das weiter.“ Und wirklich, es geht sich leichter.',
      ],
      [
        'Mit etwas aus dem Beutel bezahlen',
        'Sie wiegt es, beißt hinein, nickt. Dafür schiebt sie dir eine Marke über den Tisch. „Für die Tür, die sagt, sie sei keine.“',
        'Marke von der Waage',
      ],
    ],
    trap: [
      'Der Boden gibt eine Handbreit nach, gerade genug für einen verknacksten Knöchel und ein paar Schrammen. Das hat jemand gegraben, und zwar vor Kurzem.',
      'Alles in Ordnung? Stütz dich auf mich. Beleidigt bin ich für uns beide.',
      [
        'Herausfinden, wer da gegraben hat',
        'Die Erde ist noch feucht, und daneben liegt ein halbes Butterbrot. Wer so ungeduldig gräbt, wohnt gleich um die Ecke und redet, wenn man freundlich fragt.',
      ],
      [
        'Erst die Schrammen versorgen',
        '{me} reißt einen Streifen von einem ehemals guten Ärmel. Er hält. Und im Sitzen bemerkst du, woran ihr vorbeigelaufen wärt: ein Zeichen, auf Kniehöhe eingeritzt.',
      ],
    ],
    camp: [
      'Ein kleines Feuer brennt, und niemand sitzt daran. Drei Becher stehen darum. Auf einem steht dein Name.',
      'Auf meinem steht nur „und Begleitung“. Ich versuche, es nicht persönlich zu nehmen.',
      [
        'Sich ans Feuer setzen',
        'Der Tee ist genau richtig. Wer ihn gekocht hat, kommt nicht, aber als der Becher leer ist, tut nichts mehr so weh, und der Rauch zeigt, wo es langgeht.',
      ],
      [
        'Erst in die Becher schauen',
        'Im ersten ist Tee, im zweiten ein schlafender Käfer, im dritten ein Fläschchen, mit Wachs versiegelt. Den Käfer lasst ihr schlafen.',
        'Versiegeltes Fläschchen',
      ],
    ],
    ambush: [
      'Drei Gestalten treten aus dem Schatten. Eine vierte hustet im falschen Moment.',
      'Also vier. Ich nehme den mit der Erkältung.',
      [
        'Ihnen zuvorkommen',
        'Ihr seid schneller, als sie mit ihrer Drohung fertig sind. Ein Umhang über den ersten Kopf, ein Stoß für den zweiten, und den anderen beiden fällt ein Termin ein.',
        'Die haben das geübt. Du kommst mit einem Schnitt am Arm davon, aber du kommst davon, durch einen Spalt, in den sich keiner von ihnen traut.',
      ],
    ],
    duel: [
      'Ein Kämpe mit zerbrochener Klinge wirft dir einen Handschuh vor die Füße. „Man sagt, du seist gut. Das sagt man mir von jedem.“',
      'Wenn das schiefgeht, kann ich den Handschuh haben? Es ist ein sehr schöner Handschuh.',
      [
        'Den Handschuh aufheben',
        'Es ist kurz, laut und anständig. Du hast einen blauen Fleck, dein Gegenüber eine neue Meinung, und dir gehört eine Spange, für die Kämpfer überall Platz machen.',
        'Spange des Kämpen',
      ],
      [
        'Nach der zerbrochenen Klinge fragen',
        'Danach hat seit Jahren niemand gefragt. Sie zerbrach an einer Lüge, und seither sucht ihr Besitzer jemanden, neben dem es sich zu gehen lohnt. „Ihr tut es.“',
        'Brannik mit der halben Klinge',
      ],
    ],
    banner: [
      'Ein fremdes Banner hängt über einem halb geschlossenen Tor. In einer Minute wechselt die Wache, und drei Atemzüge lang sieht niemand hin.',
      'Drei Atemzüge. Ich habe schon länger geniest.',
      [
        'Beim Wachwechsel durchschlüpfen',
        'Ein Atemzug bis zum Tor, einer darunter, einer hinter die Fässer. Ihr seid drin, und niemand hat mitgezählt.',
      ],
      [
        'Ans Tor hämmern und Einlass verlangen',
        'Sie sind so verblüfft, dass sie öffnen. Was folgt, ist weniger höflich, aber du bleibst auf den Beinen, und einer ihrer Schilde bleibt bei dir.',
        'Schild mit fremdem Wappen',
      ],
    ],
    umbrella: [
      'Es fängt an zu regnen, und es gibt einen Schirm. {me} hält ihn so, dass du trocken bleibst, und tut, als wäre das Zufall.',
      'Meine linke Schulter wollte schon immer wissen, wie Regen ist.',
      [
        'Näher heranrücken',
        'Jetzt seid ihr beide halb nass, und es stört keinen. Der Weg ist kürzer, als du gehofft hattest.',
      ],
      [
        'Fragen, was {me} gerade denkt',
        '„Dass ich das gern öfter gefragt würde.“ Eine Weile redet nur der Regen. Dann erzählt dir {me} etwas, das kein Scherz ist.',
      ],
    ],
    dance: [
      'Lampions, eine kleine Kapelle und ein Walzer, der ein wenig zu langsam ist. Alle haben jemanden zum Tanzen, nur ihr beide noch nicht.',
      'Ich sollte dich warnen. Wenn ich aufgeregt bin, führe ich.',
      [
        'Um diesen Tanz bitten',
        'Nach der zweiten Drehung zählt keiner mehr Schritte. Die Kapelle merkt es und spielt den Walzer noch einmal, ohne dass jemand darum bittet.',
        'Du trittst dreimal auf denselben Fuß und dann gegen einen Lampion. Lachend und mit Beule flieht ihr nach draußen, wo die Musik leiser ist und besser.',
      ],
    ],
    table: [
      'Am Fenster ist ein Tisch für zwei gedeckt. Auf der Karte stehen eure Namen, und die Reservierung ist ein Jahr alt.',
      'Vor einem Jahr kannte ich dich noch gar nicht. Da war sich jemand sehr sicher mit uns.',
      [
        'Platz nehmen und füreinander bestellen',
        'Ihr liegt beide falsch und tauscht die Teller. Es wird das beste Essen seit Langem. Den Nachtisch packt euch die Küche für unterwegs ein.',
        'Eingepackter Nachtisch',
      ],
      [
        'Fragen, wer reserviert hat',
        'Der Kellner wird rot und legt einen kleinen Schlüssel aufs Tischtuch. „Für alle, die vor dem Essen fragen, hieß es.“',
        'Schlüssel vom Tischtuch',
      ],
    ],
    stairs: [
      'In den Stein sind Stufen gehauen, jede ein wenig höher als die letzte. Wer das gemacht hat, hatte längere Beine.',
      'Ich gehe hinter dir. Nicht, um dich aufzufangen. Der Gesellschaft wegen.',
      [
        'Bis ganz nach oben klettern',
        'Für die letzten drei brauchst du die Ellbogen, für die allerletzte die Zähne. Aber von hier oben siehst du, wie alles zusammenhängt und wo ihr hinmüsst.',
        'Auf der elften Stufe rutscht dir der Fuß weg, und du kommst schneller herunter, als die Würde erlaubt. Ganz unten, hinter der ersten Stufe, ist ein Spalt, und daraus zieht es.',
      ],
    ],
    lens: [
      'Ein Messinggerät steht auf drei Beinen und zeigt auf eine Stelle am Himmel, an der kein Stern ist.',
      'Entweder ist es kaputt, oder der Himmel ist es.',
      [
        'Durch das Gerät sehen',
        'Da ist doch ein Stern. Er blinkt, dreimal kurz, einmal lang, und er steht gar nicht am Himmel, sondern über genau dem Ort, den ihr sucht.',
      ],
      [
        'Es herumdrehen',
        'Andersherum zeigt es, was nah ist: einen Fingerabdruck, ein Haar und eine Linse, die sich mit leisem Klicken löst. Du ahnst, dass ihr sie brauchen werdet.',
        'Messinglinse',
      ],
    ],
    flowers: [
      'Hier wachsen Blumen, die sich nicht nach der Sonne drehen. Sie drehen sich nach euch.',
      'Sag etwas Nettes. Ich habe das Gefühl, die vergleichen nachher ihre Notizen.',
      [
        'Ein paar Samen aufheben',
        'Sie riechen nach Pfeffer und Regen. Einen auf die Zunge, und du bist hellwach. Eine Handvoll kommt in die Tasche.',
        'Pfeffersamen',
      ],
      [
        'Dorthin gehen, wo sie nicht hinsehen',
        'Eine Stelle meiden sie alle. Genau dort beginnt ein schmaler Pfad, und es ist heute der erste, der bergab führt.',
      ],
    ],
    spark: [
      'Euer Feuer stirbt. Das Holz ist nass, der Wind hat Meinungen, und es ist genau ein Funke übrig.',
      'Kein Druck. Mir war schon mal kalt. Ich mochte es nicht.',
      [
        'Das Feuer zurückholen',
        'Du atmest, als könnte der Funke erschrecken. Er bleibt, er wächst, er nimmt das Holz doch noch. In seinem Licht seht ihr, was die Dunkelheit für sich behalten hatte.',
        'Ein Zischen, dann nichts. Ihr lauft die ganze Nacht, um nicht zu erfrieren, und spürt die Finger nicht mehr. Am Morgen seid ihr weiter, als ihr mit einem Feuer je gekommen wärt.',
      ],
    ],
    water: [
      'Endlich Wasser. Es ist klar und kalt, und kein Tier hat auch nur eine Spur daneben hinterlassen.',
      'Wenn schon die Vögel Nein sagen, höre ich meistens hin.',
      [
        'Suchen, wo die Tiere trinken',
        'Eine halbe Stunde bergauf, wo alles war, was Pfoten hat, sprudelt es aus dem Fels. Und von hier oben seht ihr Rauch.',
      ],
      [
        'Es erst abkochen',
        'Es schäumt, es stinkt, es wird klar. Danach schmeckt es nach Eisen und nach Überleben. Eine Flasche füllt ihr für später.',
        'Flasche abgekochtes Wasser',
      ],
    ],
    night: [
      'Etwas umkreist euer Lager, immer einen Schritt außerhalb des Lichts.',
      'Das war die siebte Runde. Entweder hat es Hunger, oder es ist schüchtern.',
      [
        'Abwechselnd Wache halten',
        'In der dritten Wache legt es sich seufzend auf die andere Seite des Feuers. Am Morgen ist es fort, und seine Spur führt um alle Stellen herum, die euch nicht getragen hätten.',
      ],
      [
        'Es mit einem brennenden Ast vertreiben',
        'Du bekommst Krallen über den Arm, es bekommt den Schreck seines Lebens. Es flieht geradewegs nach Hause, und sein Zuhause hat einen zweiten Ausgang.',
      ],
    ],
    haggle: [
      'Jemand mit drei Ringen an jedem Finger mustert, was ihr habt, bietet die Hälfte und lächelt, als wäre es ein Geschenk.',
      'Was du auch tust, sieh nicht mich an. Ich würde schon für das Lächeln verkaufen.',
      [
        'Beim Preis bleiben',
        'Du sagst nichts, und dann sagst du weiter nichts. Irgendwann wird das Lächeln müde, und die Hand mit den Ringen greift nach dem volleren Beutel.',
        'Du redest zu viel, zahlst am Ende das Mittagessen für alle und stößt dir beim Hinausgehen den Kopf. Aber beim Nachtisch hast du erfahren, wer hier wirklich kauft.',
      ],
    ],
    ledger: [
      'Die Rechnung geht nicht auf. Eine Seite fehlt, und nur ohne sie stimmt die Summe.',
      'Zahlen lügen nicht. Sie halten nur manchmal den Mund.',
      [
        'Die fehlende Seite suchen',
        'Sie lag unter dem wackligen Tischbein. Darauf steht ein Name, den du heute schon irgendwo gelesen hast, und eine Summe, die vieles erklärt.',
        'Fehlende Seite',
      ],
      [
        'Fragen, wer etwas davon hat',
        'Alle zeigen auf jemand anderen, bis auf einen, der plötzlich seine Katze füttern muss. Ihr geht mit. Es gibt keine Katze.',
      ],
    ],
    queue: [
      'Vor euch steht eine Schlange. Die Leute wollen etwas, das ihr nicht habt.',
      'Dann sollten wir schnell herausfinden, was wir haben.',
      [
        'Ihnen etwas anderes geben',
        'Du nimmst das letzte Gute aus dem Beutel, schneidest es in vierzig Stücke und nennst es Kostprobe. Am Abend kennt jeder hier deinen Namen.',
      ],
      [
        'Fragen, was sie gehört haben',
        '„Dass hier jemand zuhört.“ Also hört ihr zu. Die Letzte in der Schlange bleibt da, krempelt beide Ärmel hoch und fragt, wo sie anfangen soll.',
        'Tilda mit den hochgekrempelten Ärmeln',
      ],
    ],
    footprints: [
      'Fußspuren führen bis an die Wand. Keine führt zurück.',
      'Da ist jemand hindurchgegangen, oder jemand kann sehr gut rückwärts laufen.',
      [
        'Den verborgenen Weg finden',
        'Ein Abdruck ist tiefer als die anderen, als hätte sich dort jemand gestreckt. Du streckst dich auch. Genau darauf hat die Wand gewartet.',
        'Du klopfst einen Stein nach dem anderen ab, bis einer antwortet, indem er dir auf den Fuß fällt. Der Lärm lockt jemanden um die Ecke, und wer da kommt, kennt einen anderen Eingang.',
      ],
    ],
    clock: [
      'Die Uhr ist um zehn vor neun stehen geblieben. Die Zeugin schwört, sie habe neun geschlagen.',
      'Eine von beiden lügt, und bei einer Uhr habe ich das noch nie erlebt.',
      [
        'Die Uhr öffnen',
        'Zwischen den Rädern steckt eine halbe Fahrkarte. Jemand hat damit die Zeit angehalten und die andere Hälfte behalten.',
        'Halbe Fahrkarte',
      ],
      [
        'Sich alles rückwärts erzählen lassen',
        'Vorwärts war es glatt. Rückwärts hat es ein Loch, und in dem Loch steht eine zweite Person. „Hatte ich die nicht erwähnt?“ Nein.',
      ],
    ],
    portrait: [
      'Auf dem Foto lächeln fünf Leute. Alle, die ihr fragt, sprechen von vieren.',
      'Die fünfte Person hat das netteste Lächeln. Die ist es immer.',
      [
        'Das Foto herumzeigen',
        'Neun schütteln den Kopf. Der zehnte schüttelt ihn, ohne überhaupt hinzusehen. Bei dem bleibt ihr.',
      ],
      [
        'Das Foto umdrehen',
        'Hinten stehen fünf Namen, einer davon ausgekratzt. Aber Papier vergisst nicht. Du reibst mit dem Bleistift darüber und liest.',
        'Foto mit fünf Namen',
      ],
    ],
    cups: [
      'Jemand schiebt auf einer umgedrehten Kiste drei Becher hin und her. Unter einem liegt, was ihr braucht, und die Hände sind sehr schnell.',
      'Ich habe genau aufgepasst. Jetzt weiß ich, wo es nicht ist. Nein, Moment.',
      [
        'Auf den richtigen Becher zeigen',
        'Du schaust nicht auf die Becher, sondern auf die Augen. Beim linken zucken sie. Darunter liegt, klein zusammengerollt, eine Skizze eures Wegs, und jemand packt eilig ein.',
        'Es war unter keinem. Das sagst du laut, und die Kiste landet auf deinem Fuß. Aber wo sie stand, ist eine Klappe im Boden, und niemand hält euch auf.',
      ],
    ],
    tray: [
      'Man drückt dir ein Tablett voller Gläser in die Hand. „Wer das hält, bis die Kerze aus ist, darf durch.“ Es ist keine kleine Kerze.',
      'Ich würde ja helfen, aber ich darf weder dich noch das Tablett noch die Kerze anfassen. Nach der Kerze habe ich extra gefragt.',
      [
        'Das Tablett halten',
        'Die Arme zittern, die Gläser singen, und eines verabschiedet sich beinahe. Dann ist es dunkel. „Na so was“, sagt eine Stimme, und ein Riegel geht auf.',
        'Das achte Glas fängt an, und die anderen wollen nicht zurückbleiben. Du rutschst aus und landest auf dem Tablett. Aber während alle fegen, achtet niemand auf die Hintertür.',
      ],
    ],
    rumor: [
      'Zwei Fremde stecken die Köpfe zusammen, und einer erzählt dem anderen eine Geschichte. Sie fängt so an: „{words}“ Danach stimmt nichts mehr.',
      'Bei denen hinke ich und habe einen Papagei. Den Papagei hätte ich genommen.',
      [
        'Erzählen, wie es wirklich war',
        'Du erzählst, und aus zwei Zuhörern werden zehn. Am Ende räuspert sich jemand: „Wenn das so ist, wollt ihr bestimmt wissen, was heute früh hier vorbeigetragen wurde.“ Das wollt ihr.',
      ],
      [
        'Bis zum Schluss zuhören',
        'In ihrer Geschichte biegt ihr als Nächstes links ab, und niemand hört je wieder von euch. Ihr biegt rechts ab.',
      ],
    ],
    page: [
      'Auf einem Pult liegt ein aufgeschlagenes Buch. In der ersten Zeile steht: „{words}“ Der Rest der Seite ist leer, und die Feder ist noch warm.',
      'Da ist jemand nach einem Satz stecken geblieben. Das Gefühl kenne ich.',
      [
        'Den nächsten Satz schreiben',
        'Du schreibst auf, was ihr als Nächstes vorhabt. Die Tinte trocknet, und irgendwo vor euch schiebt sich ein Riegel zurück, genau wie es auf der Seite steht.',
      ],
      [
        'Die Seite mitnehmen',
        'Du faltest sie klein zusammen. Sie macht sich nützlich: Immer wenn du falsch abbiegen willst, raschelt sie.',
        'Seite, die raschelt',
      ],
    ],
    doubter: [
      'Jemand versperrt euch den Weg und liest von einem Blatt ab: „{words}“ Ein langer Blick über den Rand. „Und das soll ich glauben?“',
      'Würde ich ehrlich gesagt auch nicht. Aber ich war dabei.',
      [
        'Für jedes Wort geradestehen',
        'Du lässt nichts aus, auch nicht die peinlichen Stellen. Bei denen sinkt das Blatt. „So was denkt sich keiner aus.“ Der Weg ist frei.',
        'Du lässt eine Kleinigkeit weg, und dann musst du noch eine weglassen. Am Ende zeigt man dir die Hintertreppe, und zwar schnell, und du spürst jede Stufe. Aber unten steht eine zweite Tür offen.',
      ],
    ],
    parcel: [
      'Ein Paket wartet auf euch, mit viel zu viel Schnur. Der Absender: {home}. Es klappert.',
      'Dort wusste niemand, wohin wir gehen. Ich wusste nicht, wohin wir gehen.',
      [
        'Das Paket öffnen',
        'In altes Zeitungspapier gewickelt liegt darin etwas Gutes zu essen, und ein Zettel: „Das habt ihr vergessen. Wie immer.“ In der Zeitung hat jemand eine Zeile unterstrichen: „Abkürzung wieder frei.“',
        'Einmachglas von daheim',
      ],
      [
        'Fragen, wer es gebracht hat',
        '„Ich trage nur“, lautet die Antwort, „und das hier trage ich euch seit Tagen nach.“ Wer euch so lange gefolgt ist, kennt euren Weg besser als ihr, und leiht euch etwas für die dunklen Stellen.',
        'Botenlampe',
      ],
    ],
    door: [
      'Eine Tür fliegt auf, genau gegen deine Stirn. Dahinter steht niemand, nur ein Luftzug, der nach frischer Farbe riecht.',
      'Die Tür hatte es auf dich abgesehen. Ich habe ihr Gesicht gesehen.',
      [
        'Nachsehen, wer sie geöffnet hat',
        'An der Klinke klebt nasse Farbe und in der Farbe ein Daumen. Ihr folgt den Flecken von Klinke zu Klinke, und sie kennen sich besser aus als ihr.',
      ],
      [
        'Erst die Beule kühlen',
        '{me} findet etwas Kaltes für deine Stirn, und eine Weile sitzt ihr nur da. Von hier unten seht ihr einen Strich, der die Wand entlangläuft, mit kleinen Pfeilen daran.',
      ],
    ],
    drift: [
      'Die Schwerkraft gibt auf. Erst geht deine Tasse, dann gehen die Stühle, dann ihr beide.',
      'Keine Panik. Unten war immer nur eine Gewohnheit.',
      [
        'Zur Luke hinüber abstoßen',
        'Ein Stoß, und ihr segelt quer durch den Raum, durch die Luke und in einen Gang, der in keinem Plan steht.',
        'Du verfehlst die Luke und triffst ein Rohr, mit der Schulter. Als das Gewicht zurückkommt, fallt ihr durch ein Gitter, und dort unten geht es auch weiter.',
      ],
    ],
    knock: [
      'Jemand klopft an die Außenluke, dreimal und sehr höflich. Draußen sind nur Sterne.',
      'Wer kommt denn hier zu Fuß vorbei?',
      [
        'Fragen, wer da ist',
        '„Wartung“, sagt das Funkgerät. „Seit Dienstag.“ Ihr lasst den Anzug herein. Heraus steigt jemand mit großem Hunger, der jeden Schacht kennt und es nicht eilig hat, wieder hinauszukommen.',
        'Ilva von der Wartung',
      ],
      [
        'Die Luke einen Spalt öffnen',
        'Ein Handschuh schwebt herein, ganz allein. Darin steckt eine Schlüsselkarte mit einem Zettel: „Ihr braucht sie dringender als ich.“',
        'Schlüsselkarte von draußen',
      ],
    ],
    bottle: [
      'Eine Flaschenpost treibt auf euch zu. Die Antwort steht schon darunter, in deiner Handschrift.',
      'Ich weiß nichts davon, dass du geantwortet hast. Schöne Schrift, übrigens.',
      [
        'Den Brief lesen',
        '„Traut den Gezeiten nicht“, steht da, und darunter von deiner Hand: „Danke, wir haben es gerade noch gemerkt.“ Und so ist es dann auch.',
      ],
      [
        'Die Flasche behalten',
        'Ein guter Schluck Rum ist noch darin, für schlechte Tage, und hinten auf das Etikett hat jemand einen Kurs gezeichnet.',
        'Flasche mit Kurs',
      ],
    ],
    mirror: [
      'Im Spiegel ist das Zimmer aufgeräumter, und jemand Drittes steht darin und winkt.',
      'Dreh dich nicht um. Oder doch. Ich kann mich nicht entscheiden.',
      [
        'Zurückwinken',
        'Das Spiegelbild strahlt, haucht an das Glas und schreibt: „Links.“ Auf eurer Seite ist dort nur Tapete. Sie ist dünner, als sie aussieht.',
      ],
      [
        'Hinter den Spiegel sehen',
        'Dort hängt ein Schlüssel an einem Nagel, dazu ein Zettel in alter Schrift: „Endlich. Es war so langweilig hier drin.“',
        'Schlüssel hinter dem Spiegel',
      ],
    ],
    armor: [
      'Eine Ritterrüstung steht euch im Weg. Sie räuspert sich.',
      'Ich werde sehr höflich zu ihr sein, und dir rate ich dasselbe.',
      [
        'Die Rüstung begrüßen',
        '„Endlich! Sonst gehen alle vorbei.“ Es steckt niemand darin, aber sie hat tadellose Manieren und will seit dreihundert Jahren die Welt sehen.',
        'Die leere Rüstung',
      ],
      [
        'Ihr die Knie ölen',
        'Sie versucht ein paar Schritte, ist begeistert und reicht dir ihren Schild. „Ich habe ihn immer nur als Tablett benutzt.“',
        'Schild, der ein Tablett war',
      ],
    ],
    phone: [
      'In einer alten Telefonzelle klingelt es. Das Kabel hat vor Jahren jemand abgeschnitten.',
      'Für dich. Wenn es so klingelt, ist es immer für dich.',
      [
        'Abheben',
        '„Zweite Straße links“, sagt eine Stimme, „und nicht auf die dritte Platte treten.“ Zwei Minuten später hört ihr, wie hinter euch jemand auf die dritte Platte tritt.',
      ],
      [
        'Nachsehen, wer euch beobachtet',
        'Gegenüber hält jemand ein Telefon in der Hand und starrt euch an, ertappt. Nach dem ersten Schreck stellt sich heraus, dass ihr dasselbe sucht.',
        'Marlow von gegenüber',
      ],
    ],
    mirage: [
      'Am Horizont liegt ein See mit Palmen und einem kleinen Café. Vor einer Minute war da nichts.',
      'Falls das eine Luftspiegelung ist, dann eine gründliche. Ich kann die Karte lesen.',
      [
        'Darauf zugehen',
        'Als ihr ankommt, ist der See fort, und die Palmen sind es auch. Das Café nicht. Der Tee ist süß, und dort weiß man, wohin alle gehen, die von da kommen.',
      ],
      [
        'Lieber den Schatten folgen',
        'Um diese Stunde lügen Schatten nicht. Alle zeigen auf einen Stein, und darunter hat jemand einen Wasserschlauch vergraben, kühl und voll.',
        'Voller Wasserschlauch',
      ],
    ],
    exam: [
      'Auf dem Pult liegt ein Blatt. „Prüfung. Frage eins: Warum kommen Sie erst jetzt?“',
      'Ich weiß auf alles eine Antwort, nur darauf nicht.',
      [
        'Die Wahrheit hinschreiben',
        'Beim Schreiben wird die Tinte grün. „Bestanden“, sagt das Blatt, und auf der Rückseite erscheint ein Plan des Hauses, mit einer Treppe, von der nie jemand spricht.',
      ],
      [
        'Suchen, wer die Fragen stellt',
        'Hinter dem letzten Regal sitzt der Nachtportier an einer Schreibmaschine. „Einer muss es ja machen.“ Ihm fehlte nur Gesellschaft, und er leiht euch einen Schlüssel, der fast überall passt.',
        'Schlüssel, der fast immer passt',
      ],
    ],
  },
};
