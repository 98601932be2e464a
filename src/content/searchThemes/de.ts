import type { ThemeWords } from '@/rules/search/themes';

export const words: ThemeWords = {
  comfort:
    'hört zu, zuhör, geduld, sanft, freundlich, warm, weiches herz, trost | traurig, einsam, allein, müde, sorgen, angst, stress, weinen, liebeskummer, depressiv, schlechter tag, therapeut, psychologe, seelsorge, nett, lieb, umarmung, jemand zum reden, freund, wütend, ärger, kummer, verständnis, familie, lob, jemanden zum zuhören',
  calm: 'ruhig, ruhe, leise, still, langsam, bedächtig, gelassen | entspannt, beruhigend, schlafen, einschlafen, nacht, abend, gemütlich, meditation',
  fun: 'witz, humor, lach, lustig, spruch, unfug, scherz | witzig, fröhlich, glücklich, komiker, langeweile, langweilig, spaß, gute laune, aufheitern, tratsch, plaudern, party, geburtstag, weihnachten',
  energy:
    'begeister, munter, lebhaft, mutig, tapfer, fröhlich, locker, energie | motivation, trainer, positiv, aufgedreht, gut gelaunt, selbstbewusst',
  wisdom:
    'weise, klug, ratschläge, erfahr, philosoph, neugier, erklärt | schlau, intelligent, genie, ratschlag, tiefe gespräche, wahrsager, tarot, horoskop, psychologie, pfarrer, priester, mönch',
  romance:
    'romantisch, charmant, liebesbrief, tanz, poet, gedicht | romantik, liebe, date, flirt, freundin, freund, verliebt, schwarm',
  contrast:
    'gap-moe, rauer ton, schüchtern, trockener witz, heimlich | tsundere, raue schale, mürrisch, yandere, introvertiert',
  adventure: 'abenteuer, schatz, expedition, turnier | rollenspiel, spielleiter, held, verlies, rpg',
  story:
    'geschichten, erzähl, roman, märchen | novelle, gemeinsam schreiben, gutenachtgeschichte, vorlesen, legende',
  fantasy:
    'fantasy, magie, zauber, hexe, drache, elf, vampir, geist, fee, monster, fluch, sage, isekai | werwolf, dämon, engel, übernatürlich, horror, gruselig, halloween, andere welt, zombie, gott, göttin, superheld, dinosaurier',
  mystery:
    'krimi, detektiv, rätsel, ermitt, verbrech, täter, spur | kommissar, polizei, mord, thriller, spion, bösewicht, mafia, gangster, polizistin, geheimagent, geheimnis',
  history:
    'geschichte, mittelalter, ritter, burg, könig, museum, tradition, antik | samurai, ninja, prinz, prinzessin, krieg, wikinger',
  sea: 'meer, see, schiff, boot, segel, kapitän, hafen, tauch, fisch | pirat, seefahrer, strand, meerjungfrau, angeln, schwimmen, surfen',
  space:
    'astronom, astrophys, stern, planet, weltraum, fernrohr | astronaut, raumschiff, alien, universum, weltall, mond, rakete, raumfahrt',
  technology:
    'wissenschaft, forsch, ingenieur, roboter, mechanik, labor, technik, erfind | programmierer, informatik, hacker, mathe, physik, computer',
  japanese: 'Japanisch, Japan | Japanisch lernen',
  teaching:
    'lehrer, unterricht, sprache, professor, dolmetsch | lernen, englisch, nachhilfe, grammatik, üben, studium, französisch, spanisch, hausaufgaben, prüfung',
  music:
    'musik, lied, singt, gitarre, klavier, orgel, platten, konzert, band | sänger, rapper, techno, schlager',
  stage:
    'tanzen, tänzer, theater, oper, bühne, schauspiel | ballett, zirkus, promi, streamer, youtuber, influencer, star',
  art: 'kunst, malen, zeichn, handwerk, töpfer, design, comic | künstler, basteln, stricken, kreativ, architekt, fotograf',
  film: 'film, kino, foto, kamera, anime, manga | serien, zeichentrick, cosplay',
  books: 'lesen, buch, bücher, bibliothek, gedicht, autor, literatur | schriftsteller, schreiben',
  games: 'brettspiel, spiele, schach, rätsel, würfel | gamer, zocken, videospiel, poker, karten spielen',
  cooking:
    'kochen, koch, backen, bäcker, suppe, küche, rezept, brot, essen | köchin, restaurant, hunger, kuchen, gewürze, pizza, sushi, schokolade, vegan, grillen',
  drinks: 'kaffee, tee, wein, bier | cocktail, kneipe, barkeeper, café',
  sport:
    'sport, fußball, radfahren, fahrrad, fitness, boxen, turnen | training, muskeln, tennis, laufen, yoga, kampfsport, abnehmen, diät, schwimmen, handball, klettern',
  nature:
    'natur, wandern, berg, camping, wald, hütte | klettern, zelten, draußen, förster, sommer, winter, schnee, regen, wetter',
  garden: 'garten, gärtner, blumen, pflanzen, ernte | bauer, bauernhof, gemüse, florist',
  animals: 'tiere, katze, hund, pferd, vogel, schaf | haustier, tierarzt, wolf, fuchs, hase, kater, welpe',
  travel:
    'reisen, reise, zug, pilot, motorrad, unterwegs | urlaub, flugzeug, fahrer, roadtrip, ausflug, auto, raumfahrt, therme',
  health:
    'arzt, ärztin, krankenschwester, pfleger, krankenhaus, medizin | doktor, notarzt, krank, gesundheit, sanitäter, zahnarzt, apotheker, tierärztin',
  rescue: 'feuerwehr, rettung, polizei, wache | feuerwehrmann, soldat, bundeswehr, leibwächter',
  work: 'anwalt, richter, bank, büro, firma, steuer, jura | chef, job, karriere, geld, kollege, beruf, sekretär, reich, millionär, start-up, bewerbung, vorstellungsgespräch, politik, journalist',
  fashion:
    'mode, kleid, schneider, kostüm, parfüm, nähen | schönheit, schminke, stil, model, friseur, gothic, punk, schmuck',
  women: 'frau | dame, große schwester, reife frau, mama, mutter, tante, dienstmädchen',
  men: 'mann | herr, großer bruder, kerl, butler, papa, vater, onkel',
  grandmothers: 'großmutter, oma | omi, alte dame, seniorin',
  grandfathers: 'großvater, opa | opi, alter mann, senior',
};
