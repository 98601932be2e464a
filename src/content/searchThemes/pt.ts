import type { ThemeWords } from '@/rules/search/themes';

export const words: ThemeWords = {
  comfort:
    'escuta, ouve, paciência, paciente, gentil, delicad, doçura, carinho, ternura, consol | triste, sozinh, solidão, cansad, preocupad, ansiedade, estresse, chorar, deprimid, término, dia ruim, terapeuta, psicólog, apoio, abraço, desabafar, amigo, amiga, melhor amiga, raiva, medo, família, ânimo, elogio',
  calm: 'calma, calmo, silêncio, devagar, sereno, tranquil, voz baixa | relaxar, relaxante, dormir, insônia, noite, meditação, paz',
  fun: 'piada, humor, riso, risada, ri, brinca, ironia | engraçad, divertid, feliz, tédio, entediad, comediante, rir, animar, fofoca, bater papo, festa, aniversário, natal',
  energy:
    'alegre, alegria, entusias, energia, animad, coragem | motivação, treinador, positiv, otimista, alto astral, confiante',
  wisdom:
    'sábi, conselho, filosof, experiência, curios | inteligente, esperto, gênio, mentor, conversa profunda, vidente, tarô, horóscopo, psicologia, padre, monge',
  romance:
    'romântic, charm, poesia, dança, flores, serenata | romance, amor, encontro, paquera, namorada, namorado, apaixonad',
  contrast:
    'gap-moe, tímid, timidez, direta, em segredo | tsundere, rabugent, fria por fora, frio por fora, yandere, introvertid',
  adventure: 'aventura, tesouro, expedição | rpg, interpretação, herói, masmorra, mestre',
  story: 'histórias, romance, conto, narra | ficção, escrever juntos, história para dormir, lenda',
  fantasy:
    'fantasy, fantasia, magia, mago, bruxa, dragão, elfo, vampiro, fantasma, fada, monstro, lenda, isekai | lobisomem, demônio, anjo, sobrenatural, terror, medo, halloween, outro mundo, zumbi, deus, deusa, super-herói, dinossauro',
  mystery:
    'mistério, detetive, investiga, crime, enigma, pista | polícia, delegado, inspetor, assassinato, espião, suspense, vilão, máfia, gângster, assassino, agente secreto, segredos',
  history:
    'história, antig, medieval, cavaleiro, castelo, rei, rainha, museu, tradição | samurai, ninja, príncipe, princesa, guerra, viking',
  sea: 'mar, oceano, navio, barco, capitão, farol, mergulh, pesca | pirata, marinheiro, praia, sereia, pescador, nadar, surfe',
  space:
    'estrelas, espaço, planeta, astronom, galáxia, telescópio | astronauta, alienígena, universo, lua, foguete, ficção científica',
  technology:
    'ciência, cientista, engenh, robô, mecânic, laboratório, pesquisa, tecnologia | programador, informática, hacker, matemática, física',
  japanese: 'japonês, Japão | aprender japonês',
  teaching:
    'professor, ensina, idioma, língua, intérprete, aula | inglês, aprender, estudar, gramática, praticar, francês, espanhol, lição de casa, prova',
  music:
    'música, canção, canta, violão, guitarra, piano, samba, banda, rádio | músico, cantor, rapper, rock, show',
  stage:
    'dança, teatro, ópera, ator, atriz, palco | dançarino, bailarina, circo, famoso, streamer, youtuber, influenciador, estrela',
  art: 'arte, pint, desenh, artesan, cerâmica, design, quadrinhos | artista, tricô, criativ, arquiteto, fotógrafo',
  film: 'filmes, cinema, fotograf, câmera, anime, mangá | séries, desenho animado, cosplay',
  books: 'livros, leitura, ler, biblioteca, poesia, escritor, literatura | poeta, autor, escrever',
  games: 'jogos, xadrez, tabuleiro, dados, charada | videogame, gamer, pôquer, cartas, jogar',
  cooking:
    'cozinh, culinária, receita, pão, tempero, comida | chef, restaurante, fome, jantar, bolo, doce, padeiro, pizza, sushi, chocolate, vegano, churrasco',
  drinks: 'café, chá, vinho, cerveja | coquetel, bar, barman',
  sport:
    'esporte, futebol, ciclismo, bicicleta, academia, boxe, capoeira | treino, músculos, tênis, corrida, ioga, artes marciais, emagrecer, dieta, basquete, natação',
  nature:
    'natureza, montanha, trilha, floresta, acampa, mata | escalada, ar livre, barraca, sobrevivência, verão, inverno, neve, chuva, clima',
  garden: 'jardim, flores, plantas, colheita, horta | jardineiro, florista, fazenda, fazendeiro, legumes',
  animals: 'animais, gato, cachorro, cavalo, pássaro | bicho, pet, veterinári, lobo, raposa, coelho, filhote',
  travel:
    'viagens, viagem, viaj, piloto, trem, estrada | férias, avião, motorista, turista, mochileiro, moto, carro, ônibus, águas termais',
  health: 'médic, enfermeir, hospital, remédio | doutor, saúde, doente, cirurgião, dentista, farmacêutico',
  rescue: 'bombeiro, resgate, polícia, guarda | soldado, exército, militar, segurança, salva-vidas',
  work: 'advogad, juiz, banco, escritório, empresa, contador | chefe, trabalho, carreira, dinheiro, colega, secretária, rico, milionário, startup, entrevista, política, jornalista',
  fashion:
    'moda, vestido, roupa, costur, alfaiate, perfume | beleza, maquiagem, estilo, modelo, cabeleireiro, gótica, punk, joias',
  women: 'mulher | senhora, irmã mais velha, dama, mãe, mamãe, tia, empregada',
  men: 'homem | senhor, irmão mais velho, mordomo, pai, papai, tio',
  grandmothers: 'avó, vovó | vó, idosa, velhinha',
  grandfathers: 'avô, vovô | vô, idoso, velhinho',
};
