import type { ThemeWords } from '@/rules/search/themes';

export const words: ThemeWords = {
  comfort:
    'écoute, patien, doux, douceur, gentil, tendre, chaleur, réconfort | triste, seul, seule, solitude, fatigué, inquiet, anxieux, stress, pleurer, déprimé, chagrin, mauvaise journée, thérapeute, psychologue, psy, soutien, câlin, quelqu’un à qui parler, ami, amie, meilleure amie, en colère, peur, famille, encouragement, vider mon sac',
  calm: 'calme, silence, voix posée, lentement, tranquille, discret | apaisant, dormir, insomnie, nuit, soirée, relaxant, méditation, détente',
  fun: 'humour, drôle, rit, rire, blague, ironie, malice, plaisant, espiègle | rigolo, marrant, heureux, ennui, comique, comédien, amusant, bonne humeur, potins, bavarder, fête, anniversaire, noël',
  energy:
    'enthousias, énergie, joyeu, vive, courage, curiosité | motivation, coach, positif, optimiste, dynamique, sûr de soi',
  wisdom:
    'sage, sagesse, conseil, philosoph, expérience, curieux | intelligent, malin, génie, mentor, discussion profonde, voyante, tarot, horoscope, psychologie, prêtre, moine',
  romance:
    'romantique, charme, poésie, lettre d’amour, danse, fleurs | romance, amour, rendez-vous, flirt, petite amie, petit ami, amoureux',
  contrast:
    'gap-moe, timid, ironie douce, bourru, rougit, en secret | tsundere, froid dehors, grognon, yandere, introverti',
  adventure: 'aventure, trésor, expédition, quête | jeu de rôle, jdr, rpg, héros, donjon, maître du jeu',
  story: 'histoire, roman, conte, récit | fiction, narrateur, écrire ensemble, histoire du soir, légende',
  fantasy:
    'fantasy, fantastique, magie, sorci, dragon, elfe, vampire, fantôme, fée, monstre, légende, malédiction, isekai | loup-garou, démon, ange, surnaturel, horreur, peur, halloween, autre monde, zombie, dieu, déesse, super-héros, dinosaure',
  mystery:
    'mystère, détective, enquête, crime, énigme, indice | police, commissaire, inspecteur, meurtre, espion, polar, méchant, mafia, gangster, assassin, agent secret, secrets',
  history:
    'histoire, ancien, médiéval, chevalier, château, roi, reine, musée, tradition | samouraï, ninja, prince, princesse, guerre, viking',
  sea: 'mer, océan, navire, bateau, voilier, capitaine, port, plong, pêche | pirate, marin, plage, sirène, pêcheur, nager, surf',
  space:
    'étoiles, espace, planète, astronom, galaxie, télescope | astronaute, extraterrestre, univers, lune, fusée, science-fiction',
  technology:
    'science, scientifique, ingénieu, robot, mécani, laboratoire, recherche, technologie | programmeur, informatique, hacker, maths, physique',
  japanese: 'japonais, Japon | apprendre le japonais',
  teaching:
    'professeur, enseigne, langue, interprète, leçon | anglais, apprendre, étudier, cours, prof, grammaire, pratiquer, espagnol, devoirs, examen',
  music:
    'musique, chanson, chante, guitare, piano, concert, groupe, jazz | musicien, chanteur, rappeur, rock',
  stage:
    'danse, théâtre, opéra, acteur, actrice, scène | danseur, ballet, cirque, célébrité, streamer, youtubeur, influenceur, star',
  art: 'art, peint, dessin, artisan, céramique, design, architecte | artiste, peinture, bd, tricot, créatif, photographe',
  film: 'cinéma, film, photo, caméra, anime, manga | séries, dessin animé, cosplay',
  books:
    'lecture, livre, librair, poésie, roman, écrivain, littérature | lire, bibliothèque, poète, auteur, écrire',
  games: 'jeux, échecs, jeu de société, dés, énigmes | jeux vidéo, gamer, poker, cartes, jouer',
  cooking:
    'cuisine, cuisini, bistrot, recette, pain, sauce, marché, gâteau | chef, restaurant, faim, dîner, pâtissier, boulanger, dessert, pizza, sushi, chocolat, végan, barbecue',
  drinks: 'café, thé, vin, bière | cocktail, bar, barman, sommelier',
  sport:
    'sport, football, vélo, gymnas, boxe, randonnée | entraînement, muscles, tennis, courir, yoga, arts martiaux, maigrir, régime, basket, natation',
  nature:
    'nature, montagne, randonnée, forêt, camping, désert | escalade, plein air, tente, survie, été, hiver, neige, pluie, météo',
  garden: 'jardin, fleurs, plantes, récolte, vigne | jardinier, fleuriste, ferme, fermier, légumes',
  animals:
    'animaux, chat, chien, cheval, oiseau | animal de compagnie, vétérinaire, loup, renard, lapin, chiot',
  travel:
    'voyage, pilote, train, route, escale | vacances, avion, chauffeur, touriste, moto, voiture, bus, sources chaudes',
  health:
    'médecin, infirmi, hôpital, remède | docteur, santé, malade, chirurgien, urgences, dentiste, pharmacien',
  rescue: 'pompier, sauvetage, police, gardien | soldat, armée, militaire, garde du corps, secouriste',
  work: 'avocat, juge, banque, bureau, entreprise, comptable | patron, travail, carrière, argent, collègue, secrétaire, riche, millionnaire, start-up, entretien, politique, journaliste',
  fashion:
    'mode, robe, vêtements, couture, tailleur, parfum | beauté, maquillage, style, mannequin, coiffeur, gothique, punk, bijoux',
  women: 'femme | dame, grande sœur, femme mûre, maman, mère, tante, domestique',
  men: 'homme | monsieur, grand frère, majordome, papa, père, oncle',
  grandmothers: 'grand-mère, mamie | mémé, vieille dame',
  grandfathers: 'grand-père, papi, papy | pépé, vieil homme',
};
