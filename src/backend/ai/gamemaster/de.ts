import { words } from '../companion/phrasebook';
import type { GameMasterTexts } from './texts';

export const texts: GameMasterTexts = {
  deeds: {
    fight: words(
      'angreif\\p{L}*|greif\\p{L}* .*\\ban|attack\\p{L}*|kämpf\\p{L}*|schlag\\p{L}*|zuschlag\\p{L}*|hau\\p{L}*|stech\\p{L}*|schieß\\p{L}*|töt\\p{L}*|verteidig\\p{L}*|zieh\\p{L}* (?:das|mein) (?:schwert|messer)',
    ),
    rest: words(
      'rast\\p{L}*|ruh\\p{L}*|ausruh\\p{L}*|schlaf\\p{L}*|wart\\p{L}*|abwart\\p{L}*|setz\\p{L}*|sitz\\p{L}*|bleib\\p{L}*|paus\\p{L}*|lager\\p{L}*|atm\\p{L}*',
    ),
    use: words(
      'benutz\\p{L}*|nutz\\p{L}*|nehm\\p{L}*|nimm\\p{L}*|öffn\\p{L}*|mach\\p{L}* .*\\b(?:auf|an)|geb\\p{L}*|gib\\p{L}*|werf\\p{L}*|wirf\\p{L}*|ess\\p{L}*|trink\\p{L}*|bau\\p{L}*|reparier\\p{L}*|zünd\\p{L}*|anzünd\\p{L}*|drück\\p{L}*|schieb\\p{L}*|dreh\\p{L}*|koch\\p{L}*|bezahl\\p{L}*|zahl\\p{L}*|tausch\\p{L}*|kauf\\p{L}*|verkauf\\p{L}*',
    ),
    talk: words(
      'red\\p{L}*|sprech\\p{L}*|sprich\\p{L}*|frag\\p{L}*|sag\\p{L}*|ruf\\p{L}*|antwort\\p{L}*|grüß\\p{L}*|sing\\p{L}*|flüster\\p{L}*|verhandl\\p{L}*|überred\\p{L}*|überzeug\\p{L}*|erklär\\p{L}*|erzähl\\p{L}*',
    ),
    look: words(
      'schau\\p{L}*|anschau\\p{L}*|umschau\\p{L}*|seh\\p{L}*|anseh\\p{L}*|umseh\\p{L}*|such\\p{L}*|untersuch\\p{L}*|durchsuch\\p{L}*|les\\p{L}*|beobacht\\p{L}*|lausch\\p{L}*|hör\\p{L}*|prüf\\p{L}*|find\\p{L}*|versteck\\p{L}*',
    ),
    go: words(
      'geh\\p{L}*|weitergeh\\p{L}*|lauf\\p{L}*|renn\\p{L}*|folg\\p{L}*|betret\\p{L}*|kletter\\p{L}*|steig\\p{L}*|spring\\p{L}*|schwimm\\p{L}*|weiter|los|zurück|schleich\\p{L}*|reit\\p{L}*|erkund\\p{L}*',
    ),
  },
  tries: {
    fight: [
      'Du hebst die Fäuste. Hier will niemand kämpfen, und {me} drückt sie sanft wieder herunter.',
      'Ein mutiger Hieb. Die Luft ist beeindruckt, sonst ist niemand da.',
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
  },
  talks: [
    'Einen Augenblick lang kann der Weg warten.',
    'Ihr bleibt stehen, und {me} wendet sich dir zu.',
    'Nichts rührt sich, während ihr redet.',
    'Ihr steht nebeneinander und seht auf das, was vor euch liegt.',
    '{me} lässt einen Moment verstreichen, bevor die Antwort kommt.',
    'Irgendwo tropft Wasser. Sonst ist es still.',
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
  rolls: 'Du zögerst so lange, bis der Würfel von selbst rollt. Er zeigt {roll}.',
  reached: [
    'Und plötzlich passt alles zusammen. Geschafft: {goal}.',
    'Das war das fehlende Stück. Du kannst es abhaken: {goal}.',
    'Du brauchst einen Moment, um zu merken, dass es vorbei ist. Geschafft: {goal}.',
  ],
  done: 'Geschafft: {goal}.',
  arrives: [
    'Der Weg führt euch weiter: {place}. {about}',
    'Im nächsten Licht seht ihr, worauf ihr die ganze Zeit zugelaufen seid: {place}. {about}',
    'Dann steht ihr davor: {place}. {about}',
  ],
  shares: [
    'Unterwegs teilt ihr, was ihr habt: {item}. Was eben noch wehtat, tut nur noch halb so weh.',
    'Einmal haltet ihr an, und zwar hierfür: {item}. Danach wissen die Beine wieder, wozu sie da sind.',
  ],
  opens: [
    'Ein Letztes ist noch im Weg, und jetzt weißt du, wofür du das mitgeschleppt hast: {item}. Ihr kommt hinein.',
    'Endlich macht es sich bezahlt: {item}. Eine Drehung, ein Klicken, und nichts steht mehr im Weg.',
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
  ],
  lost: [
    [
      'Deine Kraft ist aufgebraucht. Das Letzte, was du bemerkst, ist {me}: Jemand hebt dich hoch und trägt dich den ganzen Weg zurück.',
      'Die Geschichte kann warten. Du nicht. Ruh dich aus, und dann zeigen wir es ihr.',
    ],
    [
      'Das war einer zu viel. Als du aufwachst, liegst du weich, und es riecht nach Suppe.',
      'Zwei Tage hast du geschlafen. Ich habe nur vier Leuten erzählt, dass du schnarchst.',
    ],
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
      'Das ist entweder jemand sehr Verirrtes oder jemand sehr Geduldiges. Wollen wir?',
      [
        'Sich dazusetzen und fragen, wohin es geht',
        '„Dahin, wo ihr hinwollt. Nur langsamer.“ Der Stiefel kommt wieder an den Fuß, im Koffer ist nichts als Seil, und von hier an seid ihr zu dritt.',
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
      'Wir sind zu zweit. Zählen ist offenbar nicht die Stärke von dem da.',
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
        'Der alte Fenn, der summt',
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
        'Ein Zischen, dann nichts. Ihr lauft die ganze Nacht, um nicht zu erfrieren, und spürt die Finger nicht mehr. Am Morgen seid ihr weiter, als euch jedes Feuer hätte kommen lassen.',
      ],
    ],
    water: [
      'Endlich Wasser. Es ist klar und kalt, und kein Tier hat auch nur eine Spur daneben hinterlassen.',
      'Wenn schon die Fliegen Nein sagen, höre ich meistens hin.',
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
      'Der fünfte Mensch hat das netteste Lächeln. Der ist es immer.',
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
  },
};
