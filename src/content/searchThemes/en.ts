import type { ThemeWords } from '@/rules/search/themes';

export const words: ThemeWords = {
  comfort:
    'listen, patient, gentle, kind, comfort, caring, tender, warm | sad, lonely, alone, tired, worried, anxious, stress, crying, depressed, heartbroken, bad day, therapist, counselor, psychologist, support, hug, somebody to talk to, friend, angry, scared, afraid, nice, vent, praise me, family, encouragement',
  calm: 'calm, quiet, silence, soft voice, slowly, relaxed, peaceful | soothing, relaxing, sleep, insomnia, night, evening, asmr, meditation, cozy',
  fun: 'funny, humor, joke, comedy, comedian, laugh, playful, teasing, witty, mischie | happy, bored, silly, fun, cheer me up, good mood, gossip, small talk, party, birthday, christmas',
  energy:
    'cheerful, energetic, lively, enthusias, encourag, optimis, eager | motivation, coach, positive, hype, extrovert, confident, brave',
  wisdom:
    'wise, philosoph, advice, thoughtful, experience, curious | smart, clever, intelligent, genius, mentor, deep talk, fortune teller, tarot, horoscope, astrology, psychology, priest, monk, stoic',
  romance:
    'romantic, charming, love letter, poet, tango, elegant, flowers | romance, love, date, dating, flirt, girlfriend, boyfriend, crush',
  contrast:
    'gap-moe, shy, gruff, blunt, dry humor, secretly | tsundere, kuudere, cold outside, grumpy, yandere, introvert',
  adventure: 'adventure, treasure, expedition | quest, role play, rpg, game master, dungeon, hero, campaign',
  story:
    'story, stories, storyteller, novel, tale | fiction, narrator, writing together, bedtime story, legend',
  fantasy:
    'fantasy, magic, wizard, witch, dragon, elf, vampire, ghost, fairy, monster, spell, curse, myth, isekai | werewolf, demon, angel, supernatural, horror, scary, halloween, another world, zombie, god, goddess, superhero, dinosaur, alien world',
  mystery:
    'mystery, detective, crime, investigat, riddle, puzzle, clue | police, inspector, thriller, murder, spy, sherlock, villain, mafia, gangster, assassin, secret agent',
  history:
    'history, ancient, antique, medieval, knight, castle, king, queen, museum, tradition | samurai, ninja, prince, princess, royal, viking, war',
  sea: 'sea, ocean, ship, captain, sailing, sailor, harbor, boat, surf, diver, fish | pirate, beach, mermaid, fishing, swimming',
  space:
    'stars, space, planet, galax, astronom, astrophys, telescope | astronaut, alien, universe, moon, rocket, science fiction',
  technology:
    'science, scientist, engineer, robot, mechanic, laboratory, computer, research, invent | programmer, coding, hacker, math, physics, android',
  japanese: 'Japanese, Japan | nihongo, learn Japanese, hiragana, kanji, jlpt',
  teaching:
    'teacher, teaches, professor, lesson, language, interpreter | English, learn, study, tutor, grammar, practice, French, Spanish, Korean, homework, exam, school subjects',
  music:
    'music, song, sing, guitar, piano, jazz, band, concert, records, drum | rock, pop, idol, rapper, karaoke',
  stage:
    'dancing, dancer, theater, opera, ballet, actor, actress, stage | circus, celebrity, salsa, streamer, youtuber, influencer',
  art: 'art, artist, paint, drawing, crafts, pottery, sculpt, design, comics | creative, sketch, knitting, handmade, architect, photographer',
  film: 'film, movies, cinema, photograph, camera, anime, manga | series, cartoon, cosplay, otaku',
  books: 'books, reading, library, poetry, writer, literature, antiquarian | author, writing',
  games: 'games, chess, puzzle, dice, board game | gamer, gaming, video game, esports, poker',
  cooking:
    'cooking, cook, baking, baker, food, kitchen, recipe, bread, spice | chef, restaurant, hungry, dinner, cake, sweets, gourmet, pizza, ramen, sushi, burger, chocolate, vegan, recipe ideas',
  drinks: 'coffee, tea, wine, beer, barista, tavern | cocktail, whisky, bartender, pub, cafe',
  sport:
    'sport, football, cycling, bike, fitness, boxing, wrestl, surfing | soccer, gym, workout, training, muscles, tennis, basketball, yoga, martial arts, athlete, diet, weight loss, golf, dance workout',
  nature:
    'nature, hiking, mountain, camping, forest, trail, desert, ranger, wild | outdoors, climbing, trekking, survival, tent, summer, winter, snow, rain, weather',
  garden: 'garden, flower, florist, plants, farm, harvest | botanist, farmer, trees, vegetables',
  animals:
    'animals, cats, cat, dogs, dog, horses, bird, vet, sheep | pets, puppy, kitten, wolf, fox, rabbit, furry, zoo',
  travel:
    'travel, journey, pilot, train, railway, motorcycle, balloon, map | trip, vacation, holiday, driver, backpacker, tourist, plane, road trip, car, airplane, sailing trip, hot spring',
  health:
    'nurse, physician, hospital, medicine, surgeon, vet | doctor, health, medic, sick, ill, dentist, pharmacist',
  rescue:
    'firefighter, rescue, paramedic, police, guard | fireman, soldier, officer, army, bodyguard, fire brigade',
  work: 'lawyer, judge, bank, office, business, tax, contract | boss, ceo, job, career, money, colleague, manager, secretary, rich, startup, interview, economy, politics, journalist',
  fashion:
    'fashion, costume, clothes, dress, tailor, sewing, perfume | beauty, makeup, style, model, hairdresser, designer, goth, punk, jewelry',
  women: 'woman | lady, big sister, older sister, mature woman, female, mom, mother, aunt, maid',
  men: 'man | gentleman, big brother, older brother, guy, male, butler, dad, father, uncle',
  grandmothers: 'grandmother, grandma | granny, nana, old lady, old woman',
  grandfathers: 'grandfather, grandpa | granddad, old man',
};
