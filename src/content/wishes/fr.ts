import { namedAfter, type WishWords } from './words';

export const words: WishWords = {
  writing: 'capitals',
  named: namedAfter({
    says: "(?:elle|il|iel|qui) s['’]appelle(?:rait)?|(?:elle|il) se nomme|son (?:pré)?nom(?: est|,? c['’]est)|(?:pré)?nom|qui s['’]appellerait",
    called: 'nommée?|prénommée?|appelée?|du nom de',
    other: 'avec|et|dont|a|est',
  }),
  woman:
    'belle-mère|belle-sœur|femme|fille|dame|madame|mme|mademoiselle|mlle|meuf|nana|mère|maman|sœur|soeur|tante|tata|grand-?mère|mamie|mémé|mamy|cousine|nièce|voisine|copine|amie|(?:petite|meilleure) amie|épouse|ex-femme|fiancée|patronne|cheffe|reine|princesse|sorcière|fée|sirène|déesse|nonne|veuve|mentore|collègue femme|comtesse|pote fille|\\p{L}{3,}(?:euse|trice|ière|ienne|eresse)',
  man: 'beau-père|beau-frère|homme|garçon|monsieur|m\\.|mr|mec|gars|type|père|papa|frère|oncle|tonton|grand-?père|papi|papy|pépé|cousin|neveu|voisin|copain|ami|(?:petit|meilleur) ami|mari|époux|ex-mari|fiancé|patron|roi|prince|sorcier|dieu|moine|veuf|pote|comte',
  people:
    'ami|amie|pote|chef|boss|collègue|coloc|colocataire|mentor|coach|rival|capitaine|lieutenant|sergent|général|commandant|commissaire|inspecteur|détective|agent|docteur|dr|professeur|prof|médecin|maître|pilote|chevalier|pirate|vampire|fantôme|robot|androïde|dragon|elfe|démon|ange|chat|chien|renard|élève|idole|saint|juge|guide|soldat|avocat|quelqu.un|personne|personnage',
  trades: '\\p{L}{2,}(?:eur|ier|iste|ien|teur|ant|ecte|ographe|logue|aire)',
  seems: {
    female:
      '(?:une|ma|la) (?!personne|ia |star|idole|créature|figure)\\p{L}+|\\p{L}+(?:ante|euse|trice|ière|ienne|ogue f)',
    male: '(?:un|le) \\p{L}+|mon (?!amie|idole|ex |épouse|ancienne|ennemie|héroïne)\\p{L}+|\\p{L}{2,}(?:eur|ier|ien)',
  },
  titles:
    'monsieur|m|mr|madame|mme|mademoiselle|mlle|docteur|dr|professeur|maître|capitaine|commissaire|inspecteur|inspectrice|lieutenant|sergent|général|commandant|colonel|tante|tata|oncle|tonton|mamie|papi|papy|sœur|père|reine|roi|prince|princesse|comte|comtesse|chef',
  pronouns: { female: 'elle', male: 'il' },
  breaks:
    "qui|que|dont|avec|sans|pour|de|du|des|à|au|aux|en|dans|sur|chez|et|mais|parce|comme|aime|adore|déteste|a|avait|porte|son|sa|ses|leur|[dlj]['’]\\p{L}+",
  senior:
    'grand-?mère|mamie|mémé|mamy|grand-?père|papi|papy|pépé|aînée?|vieil \\p{L}+|vieillard|vieillarde|retraitée?|à la retraite|(?<!plus |moins )âgée?(?! de)|vieux (?!pote|copain|ami|collègue|voisin)\\p{L}+|vieille (?!amie|copine|voisine|collègue)\\p{L}+',
  sixty:
    'soixante(?:-\\p{L}+)*|soixantaine|sexagénaire|septuagénaire|octogénaire|quatre-vingts?(?:-\\p{L}+)*',
  asks: "je (?:veux|voudrais|cherche|souhaite|souhaiterais|recherche)|j['’]aimerais(?: bien)?(?: avoir| rencontrer| parler avec| discuter avec| parler à)?|(?:il me faut|j['’]ai besoin d['’e])",
  own: "je|j['’]\\p{L}+",
  names: {
    female:
      'Marie|Emma|Jade|Louise|Alice|Chloé|Léa|Manon|Inès|Camille|Sarah|Zoé|Juliette|Julie|Sophie|Claire|Anne|Isabelle|Nathalie|Catherine|Sylvie|Françoise|Monique|Brigitte|Odile|Odette|Ginette|Josette|Colette|Simone|Jeanne|Margaux|Margot|Hélène|Élodie|Aurélie|Amélie|Émilie|Charlotte|Mathilde|Pauline|Élise|Agathe|Lucie|Romane|Inaya|Fatou|Aminata|Leïla|Yasmine|Nour|Solène|Maëlle|Gwenaëlle|Anaïs|Agnès|Inés|Iris|Ambre|Rose|Aïssatou|Séraphine|Madeleine|Céleste',
    male: 'Jean|Pierre|Michel|Jacques|Bernard|Gérard|Philippe|Alain|Patrick|Nicolas|Thomas|Julien|Antoine|Lucas|Hugo|Louis|Gabriel|Arthur|Jules|Léo|Raphaël|Paul|Adam|Nathan|Maxime|Alexandre|Romain|Mathieu|Matthieu|Guillaume|Olivier|Laurent|Christophe|Sébastien|David|Karim|Mohamed|Mehdi|Rachid|Samir|Omar|Yanis|Rayan|Marcel|René|André|Henri|Gaston|Lucien|Émile|Luc|Léon|Armand|Fernand|Marc|Rémi|Étienne|François|Théo|Tom|Enzo|Mamadou|Moussa|Didier|Thierry|Pascal|Bruno|Yves|Loïc|Erwan|Baptiste|Clément|Quentin|Simon|Victor|Maurice|Roger|Robert|Fabien|Fabrice|Cyril|Jérôme|Xavier|Damien|Bastien|Adrien|Lucien|Aurélien|Julien|Fabien|Florian|Augustin|Haruto|Célestin',
  },
  endings: { female: 'a|ette|ine|elle|ie|ienne|ane', male: 'o|ien|ard|ric|el|is' },
  articles: 'la|le|une?|mon|ma|notre',
  links: 'est|était',
};
