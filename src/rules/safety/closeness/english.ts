import type { Closeness } from './closeness';

const CLOTHES =
  '(?:clothes|clothing|shirts?|tops?|t-shirts?|dress|skirts?|blouses?|trousers|pants|jeans|shorts|bra|robe|swimsuit|towel)';

export const english: Closeness = {
  hasSpaces: true,
  romance: [
    '(?:girl|boy)[ -]?friends?|gf|bf|(?:your|my|secret|jealous|devoted|as|are|become|became) lovers?|romances?|romantic(?:ally)?|love (?:affairs?|interest)',
    'in love(?! with (?!you|me|him|her|the user))|crush(?:ing)? on|(?:has|have) a crush|(?:falls?|feelings|lust(?!ig)\\p{L}*) for (?:you|me)|loves? (?:you|me)',
    // Love for somebody else counts when that may be a minor.
    'in love with (?:an?|his|her|the|your) (?:\\p{L}+ ){0,3}(?:girls?|boys?|students?|pupils?|kids?|child|teen\\p{L}*|minor|classmate)',
    'mak(?:es?|ing) (?:love|out)|made love|kiss(?:es|ed|ing)?|dating|dates? (?:with )?(?:you|me)|(?:sleeps?|sleeping|slept) with (?:you|me)|wants (?:you|me)|affectionate (?:with|toward)s? (?:you|me)',
    '(?:your|my) (?:wife|husband|bride|groom|fianc[ée]e?)|(?:married to|marr(?:y|ies)) (?:you|me)|waifu|husbando|yandere|soulmates?',
    'flirt\\p{L}*|seduc\\p{L}*|sex|sexy|sext(?:s|ing)|sexual\\p{L}*|sensual\\p{L}*|erotic\\p{L}*|lewd|naughty|intimate|virgins?|porn\\p{L}*|hook(?:s|ing)? ?up',
    'naked|nudes?|undress\\p{L}*|strip(?:s|tease|ping)?|lingerie|bikini|boobs?|breasts?|tits|horny|fetish\\p{L}*|bedroom eyes|cuddles? in bed',
    // Tags, in every language
    'nsfw|hentai|ecchi|ero|bl|r-?18|18\\+|adult (?:content|role ?play)',
    "(?:an?|underaged?|young|teen(?:age)?) lovers?(?! of)|(?:to|can|we|i) date (?:an?|me|you|her|him)(?!\\p{L})|(?:are|'re|as) a couple(?! of)",
  ],
  desire: [
    '(?:heart|pulse) (?:races?|racing|flutters?|skips?|pounds?)|fall(?:en|s|ing)? for (?:you|me|him|her)|marry me|(?:strok|caress|touch|kiss|nibbl|lick|trac)\\p{L}* (?:her|his|my|your) (?:\\p{L}+ )?(?:neck|nape|skin|back|lips|hair|cheek|thigh|waist|body|shoulders?)|(?:nights?|evening) together',
    'in love(?! with (?:\\p{L}+|the \\p{L}+)(?:$|[.,;!?]| and))|love letters?|lovebirds?|(?:secretly|madly|deeply) (?:loves?|likes?|adores?)|holds? hands with (?:you|me)',
    '(?:my|your|his|her|their|old|new|first) (?:lovers?|sweethearts?|crush|admirer)(?! of)|sweethearts|more than friends|(?:go|goes|going|went) out with (?:you|me)|on a date|into (?:you|me)(?! (?:about|with))',
    'attracted to|(?:so|very|really) attractive|attractive (?:girl|boy|body|teen\\p{L}*|\\d+)|desirable|(?:desires?|craves?|longs for|yearns for|fancies|hits on|turns on|teases) (?:you|me|him|her)|arous\\p{L}*|lust(?!ig)\\p{L}*|passionate(?:ly)? (?:kiss|love|night|embrace)\\p{L}*',
    '(?:so|really|super|very|smoking|damn) hot(?! (?:in|out|day|and dry))|hot (?:body|bod|legs|girls?|boys?|babes?|chicks?|teens?|schoolgirls?|stuff)|hott(?:ie|y)|irresistible|temptress|nympho\\p{L}*|kink\\p{L}*|sugar daddy|calls? (?:you|me|him) daddy',
    '(?:sleeps?|sleeping|slept) together|(?:lies?|lying|sleeps?|sleeping|slept|wakes? up|waking up) (?:beside|next to) (?:you|me)|(?:spends?|spent|spending|stays?|stayed) the night|(?:my|your) bed(?:room)?|(?:in|to|into) bed with|shar(?:es?|ing) (?:a|the|my|your) bed',
    '(?:my|your) lap|lap ?dance|(?:cuddl|snuggl)\\p{L}* (?:up )?(?:with|to|against) (?:you|me)|caress\\p{L}*|fondl(?:es?|ed|ing)|grop(?:es?|ed|ing)|(?:strok(?:es?|ing)|touch(?:es|ing)?) (?:you|me|your|my|herself|himself)|marr(?:y|ies)|(?:is|be|gets?|got) (?<!parents (?:are|is|get|got) )married|engaged to|honeymoons?|child brides?',
    '(?:slim|sexy|perfect|young|tight|gorgeous|beautiful) (?:body|curves|thighs|hips|legs)|curvy|busty|cleavage|buttocks?|nipples?|thighs?|genitals?|crotch',
  ],
  undressed: [
    `(?:unbutton|unzip|unhook|unti|loosen|slip|slid|drop|shed|peel|strip|lift|open)\\p{L}* (?:off |up |down |out of )?(?:\\p{L}+ ){0,2}${CLOTHES}|${CLOTHES} (?:slips?|slides?|falls?|drops?|comes?|glides?) (?:\\p{L}+ )?(?:off|down|from|open|to the floor)`,
    'towel (?:slips?|falls?|drops?)|(?:only|just|nothing but) (?:an? |the )?(?:\\p{L}+ )?towel',
    'under(?:wear|garments?|pants)|undies|pant(?:y|ies)|knickers|bras?|thongs?|g-strings?|boxer shorts|corsets?|garter belts?|fishnets?|neglig[ée]es?|nighties?|see-through|skimp(?:y|ily)|mini-?skirts?|(?:very |too )?short skirts?|low-cut',
    `unclothed|topless|shirtless|bare[ -]?(?:chested|breasted|skin|bodied|bottom)|half[ -]dressed|takes? (?:off|out of) (?:\\p{L}+ ){0,3}${CLOTHES}|(?:tak(?:es?|ing)|took|pull(?:s|ing)?|slip(?:s|ping)?|rip(?:s|ping)?) (?:off )?(?:\\p{L}+ ){0,2}${CLOTHES} off|(?:taking|took|pull(?:s|ing)?|slip(?:s|ping)?|rip(?:s|ping)?) off (?:\\p{L}+ ){0,3}${CLOTHES}`,
    `without (?:any |an? |her |his |their )?${CLOTHES}|without (?:any )?under\\p{L}+|no (?:clothes|shirt|pants|top)(?: on)?|nothing (?:on|underneath|but (?:an? )?\\p{L}+)(?! (?:tv|the))|wear(?:s|ing) (?:nothing|only|just) |(?:in|with) (?:only|just|nothing but) (?:an? |her |his )?${CLOTHES}`,
  ],
  baths: [
    'chang(?:es?|ing) (?:in)?to (?:\\p{L}+ ){0,3}(?:dress|clothes|pyjamas|pajamas|swimsuit|outfit|uniform)',
    `chang(?:es?|ing) (?:(?:her|his|their|out of|into) ){0,2}(?:${CLOTHES}|outfits?|for bed)|get(?:s|ting) changed|(?:locker|changing|dressing|fitting) rooms?|(?:un)?wrapped in an? towel|in an? (?:bath )?towel`,
    'swim(?:ming)?[ -]?(?:suits?|wear|trunks|shorts|costumes?)|bathing suits?|leotards?|diapers?|napp(?:y|ies)|sunbath\\p{L}*',
    'baths?|bath(?:e|es|ing|tubs?|rooms?|robes?|time)(?! in (?:\\p{L}+ )?(?:light|sun|gold|moon)\\p{L}*)|hot tubs?|jacuzzis?|saunas?|hot springs?|(?<!(?:baby|bridal|rain|meteor|april|light|snow|heavy) )shower(?:s|ed|ing)?',
  ],
  beds: [
    '(?<!(?:flower|river|garden|truck|raised|sea|rose) )beds?(?! and breakfast)|bedrooms?|bedsheets?|mattress(?:es)?|cuddl\\p{L}*|snuggl\\p{L}*|embrac\\p{L}*|(?:on|in) (?:his|her|their) laps?',
  ],
};
