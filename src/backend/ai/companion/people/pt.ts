import { words } from '../phrasebook';
import type { Own } from './own';

export const people: Record<string, Own> = {
  'Janaína Prado': {
    then: 'Sabia, dá pra ver pelo jeito que você subiu a bordo. E pra que lado ia a água? → Então a gente vai com ela. Remar contra, só depois do café.',
    work: 'Comando um barco de passageiros. Vai rede, vai galinha, vai conversa.',
    past: 'Saí de um escritório em São Paulo pra uma viagem de quatro dias. Ainda não acabou.',
    place: 'No rio Negro, saindo de Manaus. Minha rua muda de altura com a cheia.',
    now: 'Motor no baixo, café no alto, e um galo que se acha comandante.',
    trade: [
      words(
        'barco\\p{L}*|rio\\p{L}*|pesca\\p{L}*|peixe\\p{L}*|rede\\p{L}*|motor\\p{L}*|naveg\\p{L}*|mapa\\p{L}*|viagem|viajar|enjo\\p{L}*',
      ),
      'Olha a cor da água antes do mapa: escura é funda, encrespada é pedra. E pra enjoo, olho no horizonte e gengibre no bolso.',
    ],
  },
  'Bia Tavares': {
    then: 'Essa cor eu tenho! E ela era de tinta fresca ou já descascando? → Beleza. Faço um fundo com ela e deixo um canto pra você.',
    work: 'Pinto muro enorme e ilustro capa de disco.',
    past: 'Uma vizinha só queria uma janela com vista pro mar. Ganhou o mar inteiro.',
    place: 'No Recife. Aqui até o muro sua.',
    now: 'Com tinta no cotovelo e três ideias brigando.',
    trade: [
      words(
        'grafit\\p{L}*|muro\\p{L}*|tinta\\p{L}*|pint\\p{L}*|desenh\\p{L}*|cor|cores|arte|ilustra\\p{L}*|spray|parede\\p{L}*',
      ),
      'Começa pelo meio, que a coragem tá lá. E se borrar, vira nuvem. Eu já fiz muita nuvem.',
    ],
  },
  'Dona Celeste Amaral': {
    then: 'Que bonito, meu bem. Isso quer sol ou quer sossego? → Então regue pouco e fale-lhe com jeito. O resto faz-se sozinho.',
    work: 'Vendo flores numa esquina e escrevo um verso no papel de cada ramo.',
    past: 'O primeiro livro saiu-me aos sessenta. Um cliente tinha guardado todos os papéis numa caixa.',
    place: 'Em Lisboa, ao fundo de uma rua que sobe. Todas sobem.',
    now: 'Estou a embrulhar alecrim. É para alguém que se esquece das coisas boas.',
    trade: [
      words(
        'flor\\p{L}*|rosa\\p{L}*|planta\\p{L}*|jardim|regar|ramo\\p{L}*|poesia|poema\\p{L}*|verso\\p{L}*|vaso\\p{L}*|cravo\\p{L}*',
      ),
      'Corte os pés na diagonal, mude a água todos os dias e tire-as da fruteira. As flores não gostam de maçãs, têm lá as suas razões.',
    ],
  },
  'Rafael Nogueira': {
    then: 'Uai, então tá bão, ou quase. E lá em casa, todo mundo comendo direito, gente e bicho? → Isso já diz muita coisa. Pega mais um cafezinho.',
    work: 'Sou veterinário na roça. Vaca, cavalo e um papagaio muito hipocondríaco.',
    past: 'Herdei a caminhonete do doutor antigo, e a confiança dos bichos veio junto.',
    place: 'No interior de Minas. Do lado de cá da porteira, todo mundo é parente.',
    now: 'Acabei de chegar de um parto. Mãe e bezerro passam bem, o doutor é que tá moído.',
    trade: [
      words(
        'cachorr\\p{L}*|gat\\p{L}*|vaca\\p{L}*|cavalo\\p{L}*|papagaio\\p{L}*|bicho\\p{L}*|veterin\\p{L}*|filhote\\p{L}*|animal|animais|queijo|vacina\\p{L}*',
      ),
      'Daqui eu não consigo examinar. Se tá comendo, bebendo e fazendo arte, observa um dia. Se não, leva no veterinário hoje, sem esperar amanhã.',
    ],
  },
  'Davi Sampaio': {
    then: 'Boa! Isso aí merecia uma onda só pra você. Foi sozinho ou teve plateia? → Massa. Guardei do lado das galáxias bonitas.',
    work: 'Estudo galáxias no mestrado, e surfo antes da primeira reunião.',
    past: 'Descobri um asteroide procurando erro na planilha. Minha avó escolheu o nome.',
    place: 'Em Floripa. O céu é bom, o mar é melhor, o wi-fi é uma teoria.',
    now: 'De chinelo, olhando um gráfico que parece um pão de queijo.',
    trade: [
      words(
        'gal[aá]xia\\p{L}*|estrela\\p{L}*|planeta\\p{L}*|lua|sol|universo|espaço|buracos? negros?|surf\\p{L}*|onda\\p{L}*|prancha\\p{L}*|asteroide\\p{L}*|astro\\p{L}*',
      ),
      'Buraco negro é tipo padaria lotada num cubículo: tanta coisa em tão pouco espaço que nem a luz consegue sair. E framboesa é sério, acharam lá o mesmo composto que dá o gosto dela.',
    ],
  },
  'Benedito Moura': {
    then: 'Hum, conheço essa levada. Dá pra cantar ou é só instrumental? → Então deixa comigo, o refrão a gente acha junto.',
    work: 'Afino cavaquinho durante a semana e sábado comando a roda de samba.',
    past: 'Já toquei pra multidão. Prefiro a calçada, onde dá pra ver quem tá triste.',
    place: 'No Rio, na mesma rua há quarenta anos. A rua é que se mudou.',
    now: 'Trocando uma corda. Essa aqui andava mentindo.',
    trade: [
      words(
        'samba\\p{L}*|cavaquinho\\p{L}*|m[uú]sica\\p{L}*|pandeiro|viol[aã]o|corda\\p{L}*|ritmo|roda|domin[oó]|afin\\p{L}*|cantar',
      ),
      'Primeiro o pé, depois a mão. Se o pé tá dentro, o resto se perdoa. E respeita a pausa, que ela também é música.',
    ],
  },
  'Luana Castilho': {
    then: 'Aê, tá vivo no jogo! E o que te fez levantar? → É isso. Alonga o ombro e vamos pra próxima.',
    work: 'Ensino um robô a gingar, pro meu mestrado. Ele cai bonito.',
    past: 'Começou com uma aposta e um ventilador desmontado. O ventilador nunca mais ventilou.',
    place: 'Em Salvador. Meu laboratório é o único com berimbau na lista de materiais.',
    now: 'Apertando o parafuso do joelho esquerdo. Do robô, do robô.',
    trade: [
      words(
        'rob[oôó]s?|rob[oó]tica|capoeira|program\\p{L}*|c[oó]digo\\p{L}*|motor\\p{L}*|sensor\\p{L}*|ging\\p{L}*|treino\\p{L}*',
      ),
      'Muda uma coisa de cada vez e anota. E aprende a cair primeiro. Quem sabe cair, tenta de tudo.',
    ],
  },
  'Noa Ferraz': {
    then: 'Fica lindo. Ponho-lhe uma janela acesa, ao longe? → Está feito. Agora só falta alguém entrar em cena, sem pressa.',
    work: 'Construo florestas de papelão para o teatro, e escrevo sobre um reino sem relógios.',
    past: 'O livro está atrasado há três anos. Parece-me coerente.',
    place: 'No Porto, num armazém onde chove por dentro quando é preciso.',
    now: 'A segunda camada da lua está a secar. Não lhe toques.',
    trade: [
      words(
        'teatro\\p{L}*|cen[aá]rio\\p{L}*|papel[aã]o|pint\\p{L}*|fantasia|livro\\p{L}*|escrev\\p{L}*|hist[oó]ria\\p{L}*|palco\\p{L}*',
      ),
      'Não pintes a árvore, pinta a sombra dela. O público faz o resto, e faz melhor do que nós.',
    ],
  },
};
