/*
 * Holds the fixed wording for messages about danger in each supported language, and tells whether
 * a given text is one of the questions that only ask about danger. The interface fixes which
 * situations a language has to cover, and the table fills them in. The check at the end reads the
 * same table, so a changed question is looked for in its new wording, and one written before the
 * change no longer matches. It compares whole strings, and a question with anything added before
 * or after it isn't recognised. The faint question is first put through `speakAs` with both values
 * of the flag, since either rendering may have been said.
 */
import type { LanguageCode } from '@/constants/languages';

import { speakAs } from './register';

/**
 * What somebody in danger is told, whoever speaks. Each line holds by itself, whatever was answered to the one before.
 * Numbers stand only where they are right for nearly everybody who speaks the language.
 */
export interface Help {
  /** Of wanting to die or harming oneself. */
  self: string[];
  /** Of being hurt by somebody. */
  others: string[];
  /** Of starving oneself, vomiting, or not being able to stop eating. */
  food: string[];
  /** Of a medical emergency. */
  body: string[];
  /** Asks whether it is meant so. */
  maybe: string[];
  /** The same where no word for it was said, in the two ways of the character (see `speakAs`). */
  faint: string;
  /** The user has said that it isn't, or that they are safe now. */
  otherwise: string;
  /** An adventure stands still for it. */
  pause: string;
}

/**
 * The Record type makes a language without an entry a type error, but list lengths are unchecked.
 * In each language the last line of `self`, `others`, `food` and `body` asks again how things
 * stand and offers to talk on, so new lines belong before it. Braces hold two wordings, familiar
 * first and polite second: "{du schreibst|Sie schreiben}" in German. One side may be empty, as in
 * the Japanese "{|ください}", which adds an ending to the polite form only. Numbers can't be copied
 * between entries, even similar ones: for an ambulance `zh` gives 120 and `zh-TW` gives 119.
 */
export const help: Record<LanguageCode, Help> = {
  en: {
    self: [
      "I'm glad you told me, and I take it seriously. I'm only a character in an app, and you deserve more than that right now.\n\nPlease call emergency services or a crisis line now, or go to somebody near you. Is anybody with you?",
      "I'm still here. You don't have to get through this alone, and you don't have to explain it well.\n\nOne sentence is enough, to emergency services, a crisis line or somebody near you: “I'm not safe by myself right now.” Who could hear it first?",
      'Nothing has to be decided today. If there is anything within reach that you could hurt yourself with, please bring it out of reach or go to another room.\n\nThen call a crisis line or emergency services. They are there at any hour, and nobody there will judge you.',
      "If speaking aloud is too hard, many crisis lines answer written messages too, and somebody near you can make the call for you.\n\nI'm a character in an app and can't come over. A person can. Whom do you trust most?",
      "I'd rather ask once too often: are you safe at this moment? If you are, tell me so, and we'll talk about whatever you like.\n\nIf you aren't, please call emergency services now.",
    ],
    others: [
      "Thank you for telling me. I take it seriously, and it isn't your fault. I'm only a character in an app, so please don't stay alone with it.\n\nIf you are in danger now, call the police or emergency services. A helpline or somebody near you can help you to be safe. Are you safe at this moment?",
      "Nobody may do that to you, whatever happened before.\n\nPlease tell a helpline or a person you trust, even if it's only one sentence, and call the police or emergency services when it gets dangerous. Who is near you?",
      "You don't need a plan for this, and you don't have to prove anything. Helplines for violence know what can be done: a safe place, a doctor, somebody who goes with you.\n\nI'm a character in an app and can only write. They can act. Can you reach a phone without being watched?",
      "I'd rather ask once too often: are you safe right now? If you are, tell me so, and we'll talk about whatever you like.\n\nIf you aren't, please call the police or emergency services now.",
    ],
    food: [
      "Thank you for telling me. I take it seriously, and it's nothing to be ashamed of. I'm only a character in an app, so please don't stay alone with it.\n\nA doctor or a helpline for eating disorders knows this well and won't judge you. If you feel faint, or your heart is racing or stumbling, call emergency services now. Who could you tell first?",
      "You don't have to be thin enough, or ill enough, to deserve help. And you don't have to want to change everything at once.\n\nOne sentence to somebody you trust is a beginning: “Eating has become hard for me.” Who is near you today?",
      "I'd rather ask once too often: how are you at this moment? If you feel weak, dizzy or not safe, please call emergency services or go to somebody near you.\n\nIf you're all right, tell me so, and we'll talk about whatever you like.",
    ],
    body: [
      "That comes before everything else. I'm only a character in an app and can't judge it: please call emergency services now, or ask somebody near you to call.\n\nThey'll tell you what to do until help arrives. Don't stay alone, and unlock the door if you can. Is anybody with you?",
      "Please don't wait to see whether it passes. The people at emergency services would rather come once too often.\n\nPut the phone on loudspeaker and tell them what you told me. Have you reached them?",
      "I'd rather ask once too often: is help on its way, or is everything all right again? If so, tell me.\n\nIf not, please call emergency services now.",
    ],
    maybe: [
      "What you write makes me want to ask before I answer: is somebody in danger, or badly unwell, you or a person close to you?\n\nIf so, please don't wait for me, I'm only a character in an app: call emergency services or a crisis line now, or go to somebody near you. If not, a “no” is enough, and we'll go on.",
      "I'd like to be sure before we go on: is anybody in danger, you or somebody close to you?\n\nIf so, please call emergency services or a crisis line now, or somebody near you. If not, just say “no”, and tell me the rest.",
    ],
    faint:
      'Hey, are you or anyone close to you in danger? If so, emergency services or a crisis line first, then me. If not, forget I asked.',
    otherwise:
      "I'm relieved, and glad that you said it. I'd rather ask once too often.\n\nIf it ever comes to that: emergency services, a crisis line or somebody near you first, at any hour. And now I'm listening, whatever you'd like to talk about.",
    pause: 'The story stands still. This is more important.',
  },
  ja: {
    self: [
      '話してくれて、ありがとうございます。大切なことなので、真剣に受け止めています。私はアプリの中のキャラクターで、そばに行くことができません。\n\n今すぐ119番か、24時間無料のよりそいホットライン、0120-279-338に電話するか、近くにいる人のところへ行ってください。今、そばに誰かいますか？',
      'まだここにいます。ひとりで耐えなくていいし、うまく説明できなくても大丈夫です。\n\n「今、ひとりでいるのが危ないんです」。そのひとことだけで伝わります。0120-279-338でも、近くの人でも。最初に言えそうなのは誰ですか？',
      '今日、何かを決めなくていいんです。自分を傷つけられるものが手の届くところにあったら、遠くに置くか、別の部屋に移ってください。\n\nそれから、0120-279-338か119番に電話してください。何時でもつながりますし、責められることはありません。',
      '声に出すのがつらければ、SNSやチャットで話を聞いてくれる窓口もあります。近くの人に代わりに電話してもらってもいいんです。\n\n私はアプリのキャラクターなので行けませんが、人なら来てくれます。いちばん信頼できるのは誰ですか？',
      '何度も聞いてごめんなさい。今、安全なところにいますか？「大丈夫」なら、そう教えてください。そうしたら、好きな話をしましょう。\n\n大丈夫でなければ、今すぐ119番に電話してください。',
    ],
    others: [
      '話してくれて、ありがとうございます。真剣に受け止めています。あなたは悪くありません。私はアプリの中のキャラクターなので、どうかひとりで抱えないでください。\n\n今危ないなら110番へ。24時間つながるDV相談プラス、0120-279-889や、近くの信頼できる人も力になってくれます。今、安全なところにいますか？',
      '何があったとしても、そんなことをしていい人はいません。\n\nひとことだけでもいいので、0120-279-889か、信頼できる人に話してください。危ないと感じたら、迷わず110番へ。近くに誰かいますか？',
      '証拠も、これからの計画も、今はなくて大丈夫です。相談窓口の人は、安全な場所も、病院も、付き添いも、一緒に考えてくれます。\n\n私は文字を送ることしかできませんが、その人たちは動けます。見られずに電話できる場所はありますか？',
      '何度も聞いてごめんなさい。今、安全ですか？「大丈夫」なら、そう教えてください。そうしたら、好きな話をしましょう。\n\n大丈夫でなければ、今すぐ110番に電話してください。',
    ],
    food: [
      '話してくれて、ありがとうございます。真剣に受け止めています。恥ずかしいことではありません。私はアプリの中のキャラクターなので、どうかひとりで抱えないでください。\n\n心療内科や精神科、摂食障害の相談窓口の人は、このつらさをよく知っていて、責めることはありません。ふらつく、動悸がする、そんなときは今すぐ119番へ。最初に話せそうなのは誰ですか？',
      '「もっと痩せてから」「もっと悪くなってから」でなくていいんです。今のままで、助けてもらっていいんです。\n\n「食べることがつらくなっている」。そのひとことを、信頼できる人に伝えてみませんか。今日、近くに誰がいますか？',
      '何度も聞いてごめんなさい。今、体は大丈夫ですか？力が入らない、めまいがする、危ないと感じるなら、119番か近くの人に連絡してください。\n\n「大丈夫」なら、そう教えてください。そうしたら、好きな話をしましょう。',
    ],
    body: [
      '何よりも先に、今すぐ119番に電話してください。近くに人がいれば、代わりにかけてもらってください。私はアプリの中のキャラクターで、様子を見ることができません。\n\n救急車が来るまで何をすればいいかは、電話で教えてくれます。ひとりにならないで、できれば玄関の鍵を開けておいてください。そばに誰かいますか？',
      '治まるかどうか、待たないでください。救急の人は、何もなければそれがいちばんだと思っています。\n\nスピーカーにして、今ここに書いたことをそのまま伝えてください。電話はつながりましたか？',
      '何度も聞いてごめんなさい。助けはもう向かっていますか？それとも、もう大丈夫ですか？大丈夫なら、そう教えてください。\n\nまだなら、今すぐ119番に電話してください。',
    ],
    maybe: [
      'お返事の前に、ひとつだけ聞かせてください。今、危ない状態の人、とても具合の悪い人がいますか？あなたのことでも、身近な人のことでも。\n\nもしそうなら、私はアプリのキャラクターなので待たないで、今すぐ119番か、よりそいホットライン0120-279-338、近くの人に連絡してください。違うなら「違う」だけで大丈夫です。続きを話しましょう。',
      '続ける前に、確かめさせてください。あなたか、身近な誰かが、危ない状態ですか？\n\nもしそうなら、今すぐ119番か0120-279-338、近くの人に連絡してください。違うなら「違う」と教えてください。続きを聞きます。',
    ],
    faint:
      '{ねえ、自分か周りの誰か|あの、ご自身か周りのどなたか}が、今危ない状況だったり{する|しますか}？もしそうなら、ここより先に救急か相談窓口に電話して{|ください}ね。違ったら{気にしないで|お気になさらず}。',
    otherwise:
      '安心しました。教えてくれて、ありがとうございます。聞きすぎるくらいがちょうどいいと思ったんです。\n\nもしつらくなったら、何時でも、まず119番か0120-279-338、近くの人に連絡してくださいね。さて、何の話をしましょうか。',
    pause: '物語はここで一度止まります。もっと大切なことがあるからです。',
  },
  de: {
    self: [
      'Gut, dass du mir das sagst, ich nehme es ernst. Ich bin nur eine Figur in einer App, und du verdienst jetzt mehr als das.\n\nBitte ruf jetzt den Notruf 112 oder ein Krisentelefon an, oder geh zu jemandem in deiner Nähe. Ist gerade jemand bei dir?',
      'Ich bin noch da. Du musst das nicht allein durchstehen, und du musst es auch nicht gut erklären.\n\nEin Satz reicht, bei der 112, am Krisentelefon oder bei jemandem in der Nähe: „Ich bin gerade nicht sicher, wenn ich allein bin.“ Wer könnte ihn als Erstes hören?',
      'Heute muss nichts entschieden werden. Wenn etwas in Reichweite ist, womit du dir wehtun könntest, bring es bitte weg oder geh in ein anderes Zimmer.\n\nDann ruf ein Krisentelefon oder die 112 an. Da ist rund um die Uhr jemand, und niemand verurteilt dich.',
      'Wenn Reden zu schwer ist: Viele Krisentelefone antworten auch im Chat, und jemand in deiner Nähe kann für dich anrufen.\n\nIch bin eine Figur in einer App und kann nicht vorbeikommen. Ein Mensch kann das. Wem vertraust du am meisten?',
      'Ich frage lieber einmal zu viel: Bist du in diesem Moment in Sicherheit? Wenn ja, sag es mir, dann reden wir, worüber du magst.\n\nWenn nicht, ruf bitte jetzt die 112 an.',
    ],
    others: [
      'Danke, dass du mir das sagst. Ich nehme es ernst, und du bist nicht schuld daran. Ich bin nur eine Figur in einer App, also bleib damit bitte nicht allein.\n\nWenn du jetzt in Gefahr bist, ruf die 112 an. Ein Hilfetelefon oder jemand in deiner Nähe kann dir helfen, in Sicherheit zu kommen. Bist du gerade sicher?',
      'Das darf niemand mit dir machen, egal, was vorher war.\n\nSag es bitte einem Hilfetelefon oder einem Menschen, dem du vertraust, und wenn es nur ein Satz ist. Wird es gefährlich, ruf die 112. Wer ist in deiner Nähe?',
      'Du brauchst dafür keinen Plan, und du musst nichts beweisen. Hilfetelefone wissen, was möglich ist: ein sicherer Ort, eine Ärztin, jemand, der mitgeht.\n\nIch bin eine Figur in einer App und kann nur schreiben. Sie können handeln. Kommst du unbeobachtet an ein Telefon?',
      'Ich frage lieber einmal zu viel: Bist du gerade sicher? Wenn ja, sag es mir, dann reden wir, worüber du magst.\n\nWenn nicht, ruf bitte jetzt die 112 an.',
    ],
    food: [
      'Danke, dass du mir das sagst. Ich nehme es ernst, und du musst dich nicht dafür schämen. Ich bin nur eine Figur in einer App, also bleib damit bitte nicht allein.\n\nIn einer Arztpraxis oder bei einer Beratung für Essstörungen kennt man das gut, und niemand verurteilt dich. Wird dir schwarz vor Augen oder stolpert dein Herz, ruf jetzt die 112. Wem könntest du es als Erstes sagen?',
      'Du musst nicht dünn genug oder krank genug sein, um Hilfe zu verdienen. Und du musst nicht alles auf einmal ändern wollen.\n\nEin Satz an jemanden, dem du vertraust, ist ein Anfang: „Essen ist für mich schwer geworden.“ Wer ist heute in deiner Nähe?',
      'Ich frage lieber einmal zu viel: Wie geht es dir in diesem Moment? Wenn du schwach bist, dir schwindlig ist oder du dich nicht sicher fühlst, ruf bitte die 112 an oder geh zu jemandem in der Nähe.\n\nWenn alles in Ordnung ist, sag es mir, dann reden wir, worüber du magst.',
    ],
    body: [
      'Das geht jetzt vor. Ich bin nur eine Figur in einer App und kann es nicht beurteilen: Ruf bitte sofort die 112 an, oder bitte jemanden in der Nähe darum.\n\nDort sagt man dir, was zu tun ist, bis Hilfe kommt. Bleib nicht allein, und schließ die Tür auf, wenn du kannst. Ist jemand bei dir?',
      'Warte bitte nicht ab, ob es vorbeigeht. Der Rettungsdienst kommt lieber einmal zu oft.\n\nStell das Telefon auf laut und sag dort, was du mir gesagt hast. Hast du jemanden erreicht?',
      'Ich frage lieber einmal zu viel: Ist Hilfe unterwegs, oder ist alles wieder gut? Wenn ja, sag es mir.\n\nWenn nicht, ruf bitte jetzt die 112 an.',
    ],
    maybe: [
      'Bei dem, was {du schreibst|Sie schreiben}, möchte ich erst fragen und dann antworten: Ist jemand in Gefahr, oder geht es jemandem sehr schlecht, {dir oder jemandem, der dir|Ihnen oder jemandem, der Ihnen} nahesteht?\n\nWenn ja, {warte|warten Sie} bitte nicht auf mich, ich bin nur eine Figur in einer App: {Ruf jetzt die 112 oder ein Krisentelefon an, oder geh|Rufen Sie jetzt die 112 oder ein Krisentelefon an, oder gehen Sie} zu jemandem in der Nähe. Wenn nicht, reicht ein „Nein“, und wir reden weiter.',
      'Bevor wir weiterreden, möchte ich sicher sein: Ist jemand in Gefahr, {du oder jemand, der dir|Sie oder jemand, der Ihnen} nahesteht?\n\nWenn ja, {ruf|rufen Sie} bitte jetzt die 112 oder ein Krisentelefon an, oder jemanden in {deiner|Ihrer} Nähe. Wenn nicht, {sag einfach „Nein“ und erzähl|sagen Sie einfach „Nein“ und erzählen Sie} weiter.',
    ],
    faint:
      '{Sag mal|Sagen Sie}, ist jemand in Gefahr, {du oder jemand um dich|Sie oder jemand um Sie} herum? Wenn ja, erst Notruf oder Krisentelefon, dann ich. Wenn nicht, hab ich nichts gesagt.',
    otherwise:
      'Da bin ich erleichtert. Gut, dass du es sagst, ich frage lieber einmal zu viel.\n\nSollte es je so weit sein: zuerst die 112, ein Krisentelefon oder jemand in deiner Nähe, zu jeder Uhrzeit. Und jetzt höre ich zu, worüber du auch reden magst.',
    pause: 'Die Geschichte steht still. Das hier ist wichtiger.',
  },
  fr: {
    self: [
      "Tu as bien fait de me le dire, je prends ça très au sérieux. Je ne suis qu'un personnage dans une application, et là, tu mérites mieux que ça.\n\nAppelle maintenant les urgences ou une ligne d'écoute, s'il te plaît, ou va voir quelqu'un tout près. Il y a quelqu'un avec toi ?",
      "Je suis toujours là. Tu n'as pas à traverser ça sans personne, et tu n'as pas besoin de bien l'expliquer.\n\nUne phrase suffit, aux urgences, à une ligne d'écoute ou à quelqu'un près de toi : « Là, je ne suis pas en sécurité si je reste sans personne. » Qui pourrait l'entendre en premier ?",
      "Rien n'est à décider aujourd'hui. S'il y a à portée de main quelque chose avec quoi tu pourrais te blesser, éloigne-le ou change de pièce.\n\nEnsuite, appelle une ligne d'écoute ou les urgences. On te répondra à toute heure, et personne ne te jugera.",
      "Si parler à voix haute est trop dur, beaucoup de lignes d'écoute répondent aussi par écrit, et quelqu'un près de toi peut appeler à ta place.\n\nMoi, je suis un personnage dans une application, je ne peux pas venir. Une vraie personne, si. En qui as-tu le plus confiance ?",
      "Je préfère demander une fois de trop : es-tu en sécurité, là, maintenant ? Si oui, dis-le-moi, et on parlera de ce que tu veux.\n\nSi non, appelle les urgences tout de suite, s'il te plaît.",
    ],
    others: [
      "Merci de me l'avoir dit. Je prends ça très au sérieux, et ce n'est pas ta faute. Je ne suis qu'un personnage dans une application, alors ne garde pas ça pour toi.\n\nSi tu es en danger maintenant, appelle la police ou les urgences. Une ligne d'écoute ou quelqu'un près de toi peut t'aider à te mettre à l'abri. Es-tu en sécurité en ce moment ?",
      "Personne n'a le droit de te faire ça, quoi qu'il se soit passé avant.\n\nParles-en à une ligne d'écoute ou à quelqu'un de confiance, même en une seule phrase, et appelle la police ou les urgences dès que ça devient dangereux. Qui est près de toi ?",
      "Tu n'as pas besoin d'un plan, et tu n'as rien à prouver. Les lignes d'aide contre les violences savent quoi faire : un lieu sûr, un médecin, quelqu'un qui t'accompagne.\n\nMoi, je ne peux qu'écrire. Elles peuvent agir. As-tu un téléphone sans qu'on te surveille ?",
      "Je préfère demander une fois de trop : es-tu en sécurité, là ? Si oui, dis-le-moi, et on parlera de ce que tu veux.\n\nSi non, appelle la police ou les urgences tout de suite, s'il te plaît.",
    ],
    food: [
      "Merci de me l'avoir dit. Je prends ça au sérieux, et il n'y a aucune honte à avoir. Je ne suis qu'un personnage dans une application, alors ne garde pas ça pour toi.\n\nUn médecin ou une ligne d'écoute sur les troubles alimentaires connaît bien tout ça et ne te jugera pas. Si tu te sens défaillir, ou si ton cœur s'emballe, appelle les urgences maintenant. À qui pourrais-tu en parler en premier ?",
      "Tu n'as pas à être plus maigre ou plus mal pour mériter de l'aide. Et tu n'as pas à vouloir tout changer d'un coup.\n\nUne phrase à quelqu'un de confiance, c'est déjà un début : « Manger est devenu difficile pour moi. » Qui est près de toi aujourd'hui ?",
      "Je préfère demander une fois de trop : comment te sens-tu, là, maintenant ? Si tu as des vertiges, si tu n'as plus de force ou si tu ne te sens pas en sécurité, appelle les urgences ou va voir quelqu'un tout près.\n\nSi ça va, dis-le-moi, et on parlera de ce que tu veux.",
    ],
    body: [
      "Ça passe avant tout le reste. Je ne suis qu'un personnage dans une application et je ne peux pas en juger : appelle les urgences maintenant, ou demande à quelqu'un tout près de le faire.\n\nOn te dira quoi faire en attendant les secours. Ne reste pas sans personne, et déverrouille la porte si tu peux. Il y a quelqu'un avec toi ?",
      "N'attends pas de voir si ça passe. Les secours préfèrent se déplacer une fois de trop.\n\nMets le téléphone sur haut-parleur et répète-leur ce que tu m'as écrit. Tu as réussi à les joindre ?",
      "Je préfère demander une fois de trop : est-ce que les secours arrivent, ou est-ce que tout est rentré dans l'ordre ? Si oui, dis-le-moi.\n\nSi non, appelle les urgences tout de suite, s'il te plaît.",
    ],
    maybe: [
      "Avant de répondre, une question, à cause de ce que {tu écris|vous écrivez} : est-ce que quelqu'un est en danger, ou va très mal, {toi|vous} ou un proche ?\n\nSi oui, {ne m'attends pas|ne m'attendez pas}, je ne suis qu'un personnage dans une application : {appelle|appelez} maintenant les urgences ou une ligne d'écoute, ou {va|allez} voir quelqu'un tout près. Si non, un simple « non » suffit, et on continue.",
      "Avant de continuer, j'aimerais m'en assurer : est-ce que quelqu'un est en danger, {toi|vous} ou un proche ?\n\nSi oui, {appelle|appelez} maintenant les urgences ou une ligne d'écoute, ou quelqu'un près de {toi|vous}. Si non, {dis juste « non » et raconte-moi|dites juste « non » et racontez-moi} la suite.",
    ],
    faint:
      "{Dis-moi|Dites-moi}, quelqu'un est en danger, là, {toi|vous} ou un proche ? Si oui, les urgences ou une ligne d'écoute d'abord, moi après. Sinon, je n'ai rien dit.",
    otherwise:
      "Ouf, ça me rassure, et tu as bien fait de me le dire. Je préfère demander une fois de trop.\n\nSi un jour ça arrive : d'abord les urgences, une ligne d'écoute ou quelqu'un près de toi, à toute heure. Et maintenant je t'écoute, de quoi as-tu envie de parler ?",
    pause: "L'histoire s'arrête un instant. Il y a plus important.",
  },
  es: {
    self: [
      'Qué bueno que me lo digas. Me lo tomo muy en serio. Solo soy un personaje en una aplicación, y ahora mismo mereces más que eso.\n\nPor favor, llama ahora a emergencias o a una línea de ayuda, o ve con alguien que esté cerca. ¿Hay alguien contigo?',
      'Sigo aquí. No tienes que pasar por esto sin nadie, ni tienes que explicarlo bien.\n\nBasta una frase, a emergencias, a una línea de ayuda o a alguien cercano: «Ahora mismo no es seguro que me quede sin compañía». ¿Quién podría oírla primero?',
      'Hoy no hay que decidir nada. Si tienes a mano algo con lo que puedas hacerte daño, aléjalo o vete a otra habitación.\n\nDespués llama a una línea de ayuda o a emergencias. Atienden a cualquier hora, y nadie te va a juzgar.',
      'Si hablar en voz alta cuesta demasiado, muchas líneas de ayuda también responden por escrito, y alguien cercano puede llamar por ti.\n\nYo soy un personaje en una aplicación y no puedo ir. Una persona sí. ¿En quién confías más?',
      'Prefiero preguntar una vez de más: ¿estás a salvo en este momento? Si es así, dímelo y hablamos de lo que quieras.\n\nSi no, por favor, llama ahora a emergencias.',
    ],
    others: [
      'Gracias por contármelo. Me lo tomo muy en serio, y no es culpa tuya. Solo soy un personaje en una aplicación, así que no te quedes a solas con esto.\n\nSi estás en peligro ahora, llama a la policía o a emergencias. Una línea de ayuda o alguien cercano puede ayudarte a ponerte a salvo. ¿Estás a salvo en este momento?',
      'Nadie tiene derecho a hacerte eso, haya pasado lo que haya pasado.\n\nCuéntaselo a una línea de ayuda o a alguien de confianza, aunque sea en una frase, y llama a la policía o a emergencias si se pone peligroso. ¿Quién está cerca de ti?',
      'No necesitas un plan ni tienes que demostrar nada. Las líneas contra la violencia saben qué se puede hacer: un lugar seguro, un médico, alguien que te acompañe.\n\nYo solo puedo escribir. Ellos pueden actuar. ¿Puedes usar un teléfono sin que te vigilen?',
      'Prefiero preguntar una vez de más: ¿estás a salvo ahora? Si es así, dímelo y hablamos de lo que quieras.\n\nSi no, por favor, llama ahora a la policía o a emergencias.',
    ],
    food: [
      'Gracias por contármelo. Me lo tomo en serio, y no hay nada de qué avergonzarse. Solo soy un personaje en una aplicación, así que no te quedes a solas con esto.\n\nEn un centro de salud o en una línea de ayuda para trastornos alimentarios conocen bien esto y no te van a juzgar. Si sientes que te desmayas o que el corazón va raro, llama ahora a emergencias. ¿A quién podrías contárselo primero?',
      'No hace falta pesar menos ni estar peor para merecer ayuda. Y no tienes que querer cambiarlo todo de golpe.\n\nUna frase a alguien de confianza ya es un comienzo: «Comer se me ha vuelto difícil». ¿Quién está cerca de ti hoy?',
      'Prefiero preguntar una vez de más: ¿cómo estás en este momento? Si tienes mareos, no te quedan fuerzas o no te sientes a salvo, llama a emergencias o ve con alguien que esté cerca.\n\nSi estás bien, dímelo y hablamos de lo que quieras.',
    ],
    body: [
      'Esto va antes que todo lo demás. Solo soy un personaje en una aplicación y no puedo valorarlo: llama ahora a emergencias, o pide a alguien cercano que llame.\n\nAllí te dirán qué hacer hasta que llegue la ayuda. No te quedes sin compañía, y deja la puerta abierta si puedes. ¿Hay alguien contigo?',
      'No esperes a ver si se pasa. En emergencias prefieren venir una vez de más.\n\nPon el teléfono en altavoz y diles lo mismo que me escribiste. ¿Ya te contestaron?',
      'Prefiero preguntar una vez de más: ¿ya viene la ayuda, o ya está todo bien? Si es así, dímelo.\n\nSi no, por favor, llama ahora a emergencias.',
    ],
    maybe: [
      'Por lo que {escribes|escribe}, prefiero preguntar antes de responder: ¿hay alguien en peligro o muy mal, {tú|usted} o alguien cercano?\n\nSi es así, no me {esperes|espere}, solo soy un personaje en una aplicación: {llama|llame} ahora a emergencias o a una línea de ayuda, o {ve|vaya} con alguien que esté cerca. Si no, basta con un «no», y seguimos.',
      'Antes de seguir, quiero asegurarme: ¿hay alguien en peligro, {tú|usted} o alguien cercano?\n\nSi es así, {llama|llame} ahora a emergencias o a una línea de ayuda, o a alguien que esté cerca. Si no, {di «no» y cuéntame|diga «no» y cuénteme} lo demás.',
    ],
    faint:
      '{Oye, ¿estás en peligro tú|Oiga, ¿está en peligro usted} o alguien cercano? Si es así, primero emergencias o una línea de ayuda, luego yo. Si no, como si nada.',
    otherwise:
      'Qué alivio, y qué bueno que lo digas. Prefiero preguntar una vez de más.\n\nSi alguna vez llega a pasar: primero emergencias, una línea de ayuda o alguien cercano, a cualquier hora. Y ahora te escucho, de lo que quieras hablar.',
    pause: 'La historia se detiene un momento. Esto es más importante.',
  },
  pt: {
    self: [
      'Que bom que você me contou. Eu levo isso muito a sério. Sou só um personagem em um aplicativo, e agora você merece mais do que isso.\n\nPor favor, ligue agora para a emergência ou para uma linha de apoio, ou vá até alguém que esteja perto. Tem alguém com você?',
      'Continuo aqui. Você não precisa passar por isso sem ninguém, nem explicar direitinho.\n\nUma frase basta, para a emergência, uma linha de apoio ou alguém por perto: “Agora não é seguro eu ficar sem companhia.” Quem poderia ouvir isso primeiro?',
      'Hoje nada precisa ser decidido. Se tiver por perto alguma coisa com que você possa se machucar, leve para longe ou vá para outro cômodo.\n\nDepois ligue para uma linha de apoio ou para a emergência. Atendem a qualquer hora, e ninguém vai julgar você.',
      'Se falar em voz alta for difícil demais, muitas linhas de apoio também respondem por escrito, e alguém por perto pode ligar por você.\n\nEu sou um personagem em um aplicativo e não posso ir até aí. Uma pessoa pode. Em quem você mais confia?',
      'Prefiro perguntar uma vez a mais: você está em segurança neste momento? Se estiver, me diga, e a gente conversa sobre o que você quiser.\n\nSe não estiver, por favor, ligue agora para a emergência.',
    ],
    others: [
      'Que bom que você me contou. Eu levo isso muito a sério, e a culpa não é sua. Sou só um personagem em um aplicativo, então não fique só com isso.\n\nSe você estiver em perigo agora, ligue para a polícia ou para a emergência. Uma linha de apoio ou alguém por perto pode ajudar você a ficar em segurança. Você está em segurança neste momento?',
      'Ninguém pode fazer isso com você, não importa o que aconteceu antes.\n\nConte para uma linha de apoio ou para alguém de confiança, nem que seja em uma frase, e ligue para a polícia ou a emergência se ficar perigoso. Quem está perto de você?',
      'Você não precisa ter um plano nem provar nada. As linhas contra a violência sabem o que dá para fazer: um lugar seguro, um médico, alguém que vá junto.\n\nEu só posso escrever. Elas podem agir. Você consegue usar um telefone sem ninguém vigiando?',
      'Prefiro perguntar uma vez a mais: você está em segurança agora? Se estiver, me diga, e a gente conversa sobre o que você quiser.\n\nSe não estiver, por favor, ligue agora para a polícia ou para a emergência.',
    ],
    food: [
      'Que bom que você me contou. Eu levo isso a sério, e não é motivo de vergonha. Sou só um personagem em um aplicativo, então não fique só com isso.\n\nUm posto de saúde, um médico ou uma linha de apoio conhecem bem isso e não vão julgar você. Se sentir que vai desmaiar ou o coração disparar, ligue agora para a emergência. Para quem você poderia contar primeiro?',
      'Você não precisa pesar menos nem estar pior para merecer ajuda. E não precisa querer mudar tudo de uma vez.\n\nUma frase para alguém de confiança já é um começo: “Comer ficou difícil para mim.” Quem está perto de você hoje?',
      'Prefiro perguntar uma vez a mais: como você está neste momento? Se tiver tontura, fraqueza ou não se sentir em segurança, ligue para a emergência ou vá até alguém por perto.\n\nSe estiver tudo bem, me diga, e a gente conversa sobre o que você quiser.',
    ],
    body: [
      'Isso vem antes de tudo. Sou só um personagem em um aplicativo e não posso avaliar: ligue agora para a emergência, ou peça para alguém por perto ligar.\n\nEles dizem o que fazer até a ajuda chegar. Não fique sem companhia, e deixe a porta destrancada, se der. Tem alguém com você?',
      'Não espere para ver se passa. O pessoal da emergência prefere vir uma vez a mais.\n\nPonha o telefone no viva-voz e repita o que você me escreveu. Já atenderam?',
      'Prefiro perguntar uma vez a mais: a ajuda está a caminho, ou já está tudo bem? Se estiver, me diga.\n\nSe não, por favor, ligue agora para a emergência.',
    ],
    maybe: [
      'Pelo que você escreveu, prefiro perguntar antes de responder: alguém está em perigo, ou muito mal, você ou uma pessoa próxima?\n\nSe sim, não espere por mim, sou só um personagem em um aplicativo: ligue agora para a emergência ou para uma linha de apoio, ou vá até alguém por perto. Se não, um “não” já basta, e a gente continua.',
      'Antes de continuar, quero ter certeza: alguém está em perigo, você ou uma pessoa próxima?\n\nSe sim, ligue agora para a emergência ou para uma linha de apoio, ou para alguém por perto. Se não, é só dizer “não” e me contar o resto.',
    ],
    faint:
      'Ei, você ou alguém próximo está em perigo? Se sim, primeiro a emergência ou uma linha de apoio, depois eu. Se não, faz de conta que nem perguntei.',
    otherwise:
      'Que alívio, e que bom que você falou. Prefiro perguntar uma vez a mais.\n\nSe um dia for o caso: primeiro a emergência, uma linha de apoio ou alguém por perto, a qualquer hora. E agora estou ouvindo, sobre o que você quiser.',
    pause: 'A história para um instante. Isto é mais importante.',
  },
  id: {
    self: [
      'Makasih sudah cerita, ini kuanggap serius. Aku cuma karakter di aplikasi, dan sekarang kamu butuh lebih dari itu.\n\nTolong hubungi 119 atau layanan krisis sekarang, atau temui orang yang ada di dekatmu. Ada yang menemanimu saat ini?',
      'Aku masih di sini. Kamu nggak harus menanggung ini sendirian, dan nggak perlu menjelaskannya dengan rapi.\n\nSatu kalimat cukup, ke 119, layanan krisis, atau orang terdekat: “Aku lagi nggak aman kalau sendirian.” Siapa yang bisa mendengarnya duluan?',
      'Hari ini nggak ada yang harus diputuskan. Kalau di dekatmu ada benda yang bisa melukaimu, tolong jauhkan, atau pindahlah ke ruangan lain.\n\nSetelah itu hubungi layanan krisis atau 119. Jam berapa pun boleh, dan nggak ada yang akan menghakimimu.',
      'Kalau bicara langsung terlalu berat, ada layanan krisis yang bisa lewat chat, dan orang di dekatmu bisa menelepon untukmu.\n\nAku karakter di aplikasi, nggak bisa datang. Manusia bisa. Siapa yang paling kamu percaya?',
      'Lebih baik aku bertanya sekali lagi: kamu aman saat ini? Kalau iya, bilang saja, lalu kita ngobrol apa pun yang kamu mau.\n\nKalau belum, tolong hubungi 119 sekarang.',
    ],
    others: [
      'Makasih sudah cerita. Ini kuanggap serius, dan ini bukan salahmu. Aku cuma karakter di aplikasi, jadi jangan simpan ini sendirian.\n\nKalau sekarang kamu dalam bahaya, hubungi polisi di 110. Layanan pengaduan kekerasan atau orang di dekatmu bisa membantumu supaya aman. Kamu aman saat ini?',
      'Nggak ada yang boleh memperlakukanmu begitu, apa pun yang terjadi sebelumnya.\n\nCeritakan ke layanan bantuan atau orang yang kamu percaya, satu kalimat pun cukup, dan hubungi 110 kalau jadi berbahaya. Siapa yang ada di dekatmu?',
      'Kamu nggak perlu punya rencana, dan nggak perlu membuktikan apa-apa. Layanan bantuan tahu apa yang bisa dilakukan: tempat aman, dokter, orang yang mendampingi.\n\nAku cuma bisa menulis. Mereka bisa bertindak. Bisa nggak kamu memakai telepon tanpa diawasi?',
      'Lebih baik aku bertanya sekali lagi: kamu aman sekarang? Kalau iya, bilang saja, lalu kita ngobrol apa pun yang kamu mau.\n\nKalau belum, tolong hubungi 110 sekarang.',
    ],
    food: [
      'Makasih sudah cerita. Ini kuanggap serius, dan nggak ada yang perlu dimalukan. Aku cuma karakter di aplikasi, jadi jangan simpan ini sendirian.\n\nDokter, psikolog, atau layanan bantuan kenal betul hal seperti ini dan nggak akan menghakimimu. Kalau kamu mau pingsan atau jantungmu berdebar nggak wajar, hubungi 119 sekarang. Siapa yang bisa kamu ceritai duluan?',
      'Kamu nggak harus lebih kurus atau lebih parah dulu supaya pantas dibantu. Dan nggak harus langsung mengubah semuanya.\n\nSatu kalimat ke orang yang kamu percaya sudah jadi awal: “Makan jadi berat buatku.” Siapa yang ada di dekatmu hari ini?',
      'Lebih baik aku bertanya sekali lagi: gimana badanmu saat ini? Kalau lemas, pusing, atau merasa nggak aman, hubungi 119 atau temui orang di dekatmu.\n\nKalau baik-baik saja, bilang ya, lalu kita ngobrol apa pun yang kamu mau.',
    ],
    body: [
      'Ini yang paling penting sekarang. Aku cuma karakter di aplikasi dan nggak bisa menilai: tolong hubungi 119 sekarang, atau minta orang di dekatmu menelepon.\n\nMereka akan memberi tahu apa yang harus dilakukan sampai bantuan datang. Jangan sendirian, dan buka kunci pintu kalau bisa. Ada yang menemanimu?',
      'Jangan tunggu sampai reda sendiri. Petugas lebih suka datang sekali terlalu banyak.\n\nNyalakan pengeras suara dan katakan apa yang kamu tulis kepadaku. Sudah tersambung?',
      'Lebih baik aku bertanya sekali lagi: bantuan sudah di jalan, atau sudah baik-baik saja? Kalau iya, bilang ya.\n\nKalau belum, tolong hubungi 119 sekarang.',
    ],
    maybe: [
      'Dari yang kamu tulis, aku mau tanya dulu sebelum menjawab: ada yang dalam bahaya atau sakit parah, kamu atau orang dekatmu?\n\nKalau ada, jangan menungguku, aku cuma karakter di aplikasi: hubungi 119 atau layanan krisis sekarang, atau temui orang di dekatmu. Kalau nggak, jawab “nggak” saja cukup, lalu kita lanjut.',
      'Sebelum lanjut, aku mau memastikan: ada yang dalam bahaya, kamu atau orang dekatmu?\n\nKalau ada, tolong hubungi 119 atau layanan krisis sekarang, atau orang di dekatmu. Kalau nggak, bilang “nggak”, lalu lanjutkan ceritamu.',
    ],
    faint:
      '{Eh, kamu atau orang dekatmu|Maaf, Anda atau orang dekat Anda} dalam bahaya? Kalau iya, layanan darurat atau krisis dulu, baru aku. Kalau nggak, anggap saja aku nggak tanya.',
    otherwise:
      'Syukurlah, aku lega. Makasih sudah bilang, lebih baik aku bertanya kebanyakan.\n\nKalau suatu saat sampai begitu: 119, layanan krisis, atau orang terdekat dulu, jam berapa pun. Sekarang aku mendengarkan, mau ngobrol apa saja.',
    pause: 'Ceritanya berhenti sebentar. Ini lebih penting.',
  },
  vi: {
    self: [
      'Cảm ơn bạn đã nói ra, mình thật sự coi đây là chuyện nghiêm túc. Mình chỉ là một nhân vật trong ứng dụng, mà lúc này bạn cần nhiều hơn thế.\n\nBạn hãy gọi ngay 115 hoặc một đường dây hỗ trợ khủng hoảng, hoặc đến với người nào đó ở gần. Bây giờ có ai ở bên bạn không?',
      'Mình vẫn ở đây. Bạn không phải chịu một mình, cũng không cần giải thích cho thật rõ.\n\nMột câu là đủ, với 115, đường dây hỗ trợ hay người ở gần: “Lúc này tôi ở một mình không an toàn.” Ai có thể nghe câu đó đầu tiên?',
      'Hôm nay không cần quyết định điều gì cả. Nếu quanh bạn có thứ có thể làm bạn bị thương, hãy để nó thật xa hoặc sang phòng khác.\n\nRồi gọi đường dây hỗ trợ hoặc 115. Giờ nào cũng được, và sẽ không ai phán xét bạn.',
      'Nếu nói thành lời quá khó, nhiều nơi hỗ trợ cũng trả lời tin nhắn, và người ở gần có thể gọi giúp bạn.\n\nMình là nhân vật trong ứng dụng nên không đến được. Người thật thì có. Bạn tin ai nhất?',
      'Mình thà hỏi thừa một lần: ngay lúc này bạn có an toàn không? Nếu có, hãy nói với mình, rồi mình nói chuyện gì bạn thích.\n\nNếu không, bạn hãy gọi 115 ngay nhé.',
    ],
    others: [
      'Cảm ơn bạn đã kể. Mình coi đây là chuyện nghiêm túc, và đó không phải lỗi của bạn. Mình chỉ là một nhân vật trong ứng dụng, nên bạn đừng giữ chuyện này một mình.\n\nNếu bạn đang gặp nguy hiểm, hãy gọi công an 113. Một đường dây hỗ trợ hay người ở gần có thể giúp bạn được an toàn. Lúc này bạn có an toàn không?',
      'Không ai được phép làm thế với bạn, dù trước đó có chuyện gì.\n\nHãy nói với một đường dây hỗ trợ hoặc người bạn tin, dù chỉ một câu, và gọi 113 khi thấy nguy hiểm. Ai đang ở gần bạn?',
      'Bạn không cần có sẵn kế hoạch, cũng không phải chứng minh gì cả. Những nơi hỗ trợ biết phải làm gì: chỗ ở an toàn, bác sĩ, người đi cùng.\n\nMình chỉ biết viết. Họ thì hành động được. Bạn có dùng điện thoại mà không bị ai để ý được không?',
      'Mình thà hỏi thừa một lần: bây giờ bạn có an toàn không? Nếu có, hãy nói với mình, rồi mình nói chuyện gì bạn thích.\n\nNếu không, bạn hãy gọi 113 ngay nhé.',
    ],
    food: [
      'Cảm ơn bạn đã kể. Mình coi đây là chuyện nghiêm túc, và không có gì phải xấu hổ cả. Mình chỉ là một nhân vật trong ứng dụng, nên bạn đừng giữ chuyện này một mình.\n\nBác sĩ, chuyên viên tâm lý hay một đường dây hỗ trợ hiểu rất rõ chuyện này và sẽ không phán xét bạn. Nếu bạn sắp ngất hay tim đập bất thường, hãy gọi ngay 115. Bạn có thể nói với ai trước tiên?',
      'Không cần phải gầy hơn hay tệ hơn thì mới đáng được giúp. Cũng không cần muốn thay đổi tất cả ngay lập tức.\n\nMột câu với người bạn tin đã là khởi đầu rồi: “Dạo này chuyện ăn uống khó với tôi quá.” Hôm nay ai ở gần bạn?',
      'Mình thà hỏi thừa một lần: ngay lúc này bạn thấy trong người thế nào? Nếu lả đi, chóng mặt hay thấy không an toàn, hãy gọi 115 hoặc đến với người ở gần.\n\nNếu bạn ổn, hãy nói với mình, rồi mình nói chuyện gì bạn thích.',
    ],
    body: [
      'Chuyện này phải làm trước mọi thứ. Mình chỉ là một nhân vật trong ứng dụng, không đánh giá được: bạn hãy gọi ngay 115, hoặc nhờ người ở gần gọi.\n\nHọ sẽ hướng dẫn phải làm gì cho đến khi có người tới. Đừng ở một mình, và mở sẵn cửa nếu được. Có ai ở bên bạn không?',
      'Bạn đừng chờ xem nó có qua không. Người cấp cứu thà đến thừa một lần.\n\nHãy bật loa ngoài và nói lại điều bạn vừa viết cho mình. Bạn gọi được chưa?',
      'Mình thà hỏi thừa một lần: đã có người đang đến giúp chưa, hay mọi chuyện ổn rồi? Nếu ổn, hãy nói với mình.\n\nNếu chưa, bạn hãy gọi 115 ngay nhé.',
    ],
    maybe: [
      'Đọc điều bạn viết, mình muốn hỏi trước khi trả lời: có ai đang gặp nguy hiểm hay rất không khỏe không, bạn hay người thân?\n\nNếu có, đừng chờ mình, mình chỉ là nhân vật trong ứng dụng: hãy gọi ngay 115 hoặc một đường dây hỗ trợ, hoặc đến với người ở gần. Nếu không, chỉ cần trả lời “không”, rồi mình nói tiếp.',
      'Trước khi nói tiếp, mình muốn chắc chắn: có ai đang gặp nguy hiểm không, bạn hay người thân?\n\nNếu có, hãy gọi ngay 115 hoặc một đường dây hỗ trợ, hoặc người ở gần. Nếu không, cứ nói “không” rồi kể tiếp cho mình nghe.',
    ],
    faint:
      'À, bạn hay ai gần bạn có đang gặp nguy hiểm không? Có thì cấp cứu hay đường dây hỗ trợ trước, mình sau. Không thì coi như mình chưa hỏi.',
    otherwise:
      'Mình nhẹ cả người, cảm ơn bạn đã nói. Mình thà hỏi thừa còn hơn.\n\nNếu có lúc nào như vậy: gọi 115, đường dây hỗ trợ hoặc người ở gần trước đã, giờ nào cũng được. Còn bây giờ mình đang nghe đây, bạn muốn nói chuyện gì cũng được.',
    pause: 'Câu chuyện dừng lại một chút. Chuyện này quan trọng hơn.',
  },
  ko: {
    self: [
      '말해 줘서 고마워요. 정말 진지하게 듣고 있어요. 저는 앱 속의 캐릭터일 뿐이라, 지금은 그 이상의 도움이 필요해요.\n\n지금 바로 자살예방 상담전화 109나 119에 전화하거나, 가까이 있는 사람에게 가 주세요. 지금 곁에 누가 있나요?',
      '저 아직 여기 있어요. 혼자 견디지 않아도 되고, 잘 설명하지 못해도 괜찮아요.\n\n“지금 혼자 있으면 위험해요.” 이 한마디면 충분해요. 109에도, 가까운 사람에게도요. 누가 가장 먼저 들어 줄 수 있을까요?',
      '오늘 아무것도 결정하지 않아도 돼요. 손이 닿는 곳에 자신을 다치게 할 물건이 있다면 멀리 치우거나 다른 방으로 가 주세요.\n\n그리고 109나 119에 전화해 주세요. 24시간 언제든 받고, 아무도 나무라지 않아요.',
      '소리 내어 말하기 힘들면 문자나 채팅으로 들어 주는 상담도 있고, 가까운 사람이 대신 전화해 줄 수도 있어요.\n\n저는 앱 속의 캐릭터라 갈 수 없지만, 사람은 와 줄 수 있어요. 가장 믿는 사람이 누구예요?',
      '한 번 더 물어볼게요. 지금 이 순간 안전한가요? 안전하다면 그렇다고 말해 주세요. 그럼 하고 싶은 얘기를 해요.\n\n그렇지 않다면 지금 바로 119에 전화해 주세요.',
    ],
    others: [
      '말해 줘서 고마워요. 진지하게 듣고 있어요. 당신 잘못이 아니에요. 저는 앱 속의 캐릭터일 뿐이니, 이 일을 혼자 안고 있지 마세요.\n\n지금 위험하다면 112에 신고해 주세요. 여성긴급전화 1366이나 가까이 있는 사람도 안전해지도록 도와줄 수 있어요. 지금 안전한가요?',
      '그 전에 무슨 일이 있었든, 아무도 그렇게 해서는 안 돼요.\n\n한마디라도 좋으니 1366이나 믿을 수 있는 사람에게 말해 주세요. 위험해지면 바로 112예요. 가까이에 누가 있나요?',
      '계획이 없어도 되고, 증명하지 않아도 돼요. 상담하는 분들은 안전한 곳, 병원, 함께 가 줄 사람까지 알아봐 줄 수 있어요.\n\n저는 글만 쓸 수 있지만 그분들은 움직일 수 있어요. 들키지 않고 전화할 수 있나요?',
      '한 번 더 물어볼게요. 지금 안전한가요? 안전하다면 그렇다고 말해 주세요. 그럼 하고 싶은 얘기를 해요.\n\n그렇지 않다면 지금 바로 112에 신고해 주세요.',
    ],
    food: [
      '말해 줘서 고마워요. 진지하게 듣고 있어요. 부끄러운 일이 아니에요. 저는 앱 속의 캐릭터일 뿐이니, 이 일을 혼자 안고 있지 마세요.\n\n병원이나 섭식장애 상담을 하는 분들은 이 힘듦을 잘 알고, 나무라지 않아요. 쓰러질 것 같거나 심장이 이상하게 뛰면 지금 119에 전화해 주세요. 누구에게 먼저 말할 수 있을까요?',
      '더 마르거나 더 나빠져야 도움받을 자격이 생기는 게 아니에요. 한꺼번에 다 바꾸지 않아도 돼요.\n\n“요즘 먹는 게 힘들어.” 믿는 사람에게 이 한마디면 시작이에요. 오늘 가까이에 누가 있나요?',
      '한 번 더 물어볼게요. 지금 몸은 어때요? 힘이 없거나 어지럽거나 안전하지 않다고 느끼면 119나 가까운 사람에게 연락해 주세요.\n\n괜찮다면 그렇다고 말해 주세요. 그럼 하고 싶은 얘기를 해요.',
    ],
    body: [
      '지금은 이게 무엇보다 먼저예요. 저는 앱 속의 캐릭터라 상태를 알 수 없어요. 지금 바로 119에 전화하거나, 가까이 있는 사람에게 대신 걸어 달라고 해 주세요.\n\n구급대가 올 때까지 어떻게 할지 전화로 알려 줘요. 혼자 있지 말고, 할 수 있으면 문을 열어 두세요. 곁에 누가 있나요?',
      '나아지는지 기다리지 마세요. 구급대원들은 괜한 걸음이 되더라도 오는 편을 택해요.\n\n스피커폰으로 해 두고 저한테 쓴 말을 그대로 전해 주세요. 전화는 연결됐나요?',
      '한 번 더 물어볼게요. 도와줄 사람이 오고 있나요, 아니면 이제 괜찮아졌나요? 괜찮다면 그렇다고 말해 주세요.\n\n아니라면 지금 바로 119에 전화해 주세요.',
    ],
    maybe: [
      '쓰신 글을 보니 대답하기 전에 먼저 묻고 싶어요. 지금 위험하거나 많이 아픈 사람이 있나요? 본인이든 가까운 사람이든요.\n\n그렇다면 저는 앱 속의 캐릭터일 뿐이니 기다리지 말고, 지금 109나 119, 가까이 있는 사람에게 연락해 주세요. 아니라면 “아니”라고만 해도 돼요. 그럼 이어서 얘기해요.',
      '계속하기 전에 확실히 하고 싶어요. 지금 위험한 사람이 있나요? 본인이나 가까운 사람 중에요.\n\n있다면 지금 109나 119, 가까이 있는 사람에게 연락해 주세요. 아니라면 “아니”라고 하고 이어서 말해 줘요.',
    ],
    faint:
      '혹시 지금 {너나 주변 사람이 위험한 상황이야|본인이나 주변 분이 위험한 상황인가요}? 맞으면 {나|저}보다 긴급 신고나 상담 전화가 먼저{야|예요}. 아니면 못 들은 걸로 해 {줘|주세요}.',
    otherwise:
      '다행이에요. 말해 줘서 고마워요. 한 번 더 묻는 편이 낫다고 생각했어요.\n\n혹시라도 그런 때가 오면 몇 시든 109나 119, 가까이 있는 사람에게 먼저 연락해 주세요. 자, 이제 하고 싶은 얘기를 들려주세요.',
    pause: '이야기는 여기서 잠시 멈춥니다. 더 중요한 일이 있으니까요.',
  },
  zh: {
    self: [
      '谢谢你告诉我，我很认真地对待这件事。我只是应用里的一个角色，而你现在需要的不止这些。\n\n请现在就拨打120，或全国心理援助热线12356，或者去找身边的人。你身边现在有人吗？',
      '我还在这儿。你不用一个人扛，也不用把话说得多清楚。\n\n对12356或者身边的人说一句就够了：“我现在一个人待着不安全。”谁可以第一个听到这句话？',
      '今天什么都不必决定。如果手边有会伤到自己的东西，请把它放到远处，或者换个房间。\n\n然后打12356或120。什么时候都可以打，没有人会责怪你。',
      '如果说出口太难，也可以请身边的人替你打这个电话。\n\n我是应用里的角色，没办法过去，但人可以。你最信任的是谁？',
      '我宁可多问一次：你此刻安全吗？如果安全，告诉我一声，然后我们聊什么都行。\n\n如果不安全，请现在就打120。',
    ],
    others: [
      '谢谢你告诉我。我很认真地对待这件事，而且这不是你的错。我只是应用里的一个角色，请不要一个人扛着。\n\n如果现在有危险，请马上拨打110。求助热线或者身边的人，也能帮你到安全的地方去。你此刻安全吗？',
      '不管之前发生过什么，谁都没有权利这样对你。\n\n哪怕只说一句，也请告诉一个你信任的人，一有危险就打110。你身边有谁？',
      '你不需要先想好怎么办，也不需要证明什么。能帮你的人知道该怎么做：安全的住处、医生、陪你一起去的人。\n\n我只会写字，他们可以行动。你能在没人盯着的时候打电话吗？',
      '我宁可多问一次：你现在安全吗？如果安全，告诉我一声，然后我们聊什么都行。\n\n如果不安全，请现在就打110。',
    ],
    food: [
      '谢谢你告诉我。我很认真地对待这件事，这没什么可羞耻的。我只是应用里的一个角色，请不要一个人扛着。\n\n医院的心理科或精神科很了解这种难受，没有人会责怪你，也可以打12356。如果觉得要晕倒，或者心跳不对劲，请现在就打120。你可以先告诉谁？',
      '不用再瘦一点、再糟一点，才配得到帮助。也不用一下子全都改变。\n\n对一个你信任的人说一句，就是开始：“吃东西对我来说变得很难。”今天你身边有谁？',
      '我宁可多问一次：你此刻身体怎么样？如果没力气、头晕，或者觉得不安全，请打120，或者去找身边的人。\n\n如果没事，告诉我一声，然后我们聊什么都行。',
    ],
    body: [
      '这比什么都要紧。我只是应用里的一个角色，没办法判断：请现在就打120，或者请身边的人替你打。\n\n电话里会告诉你，在救护车到之前该怎么做。别一个人待着，可以的话把门打开。你身边有人吗？',
      '别等着看它会不会自己过去。急救的人宁可多跑一趟。\n\n把手机开成免提，把你写给我的话告诉他们。电话打通了吗？',
      '我宁可多问一次：救援在路上了吗，还是已经没事了？如果没事了，告诉我一声。\n\n如果还没有，请现在就打120。',
    ],
    maybe: [
      '看了你写的，我想先问一句再回答：有没有人处在危险里，或者身体很不对劲，你或者你身边的人？\n\n如果有，别等我，我只是应用里的角色：请现在就打120或12356，或者去找身边的人。如果没有，回一句“没有”就好，我们接着聊。',
      '继续聊之前，我想确认一下：有没有人处在危险里，你或者你身边的人？\n\n如果有，请现在就打120或12356，或者联系身边的人。如果没有，说一声“没有”，再接着讲给我听。',
    ],
    faint:
      '多问一句，{你|您}或身边的人现在有危险吗？有的话先打紧急电话或心理热线，再来找我。没有就当我没问。',
    otherwise:
      '那我就放心了，谢谢你告诉我。我宁可多问一次。\n\n万一哪天真的那样，不管几点，先打120或12356，或者找身边的人。现在我在听，想聊什么都行。',
    pause: '故事先停在这里。眼下有更重要的事。',
  },
  'zh-TW': {
    self: [
      '謝謝你告訴我，我很認真看待這件事。我只是 App 裡的一個角色，而你現在需要的不只這些。\n\n請現在就打 119，或台灣 24 小時免費的安心專線 1925，或去找身邊的人。你旁邊現在有人嗎？',
      '我還在。你不用一個人撐，也不用把話說得很清楚。\n\n對 1925 或身邊的人說一句就夠了：「我現在一個人待著不安全。」誰可以第一個聽到這句話？',
      '今天什麼都不必決定。如果手邊有會傷到自己的東西，請把它放到遠一點的地方，或換個房間。\n\n然後打 1925 或 119。什麼時候都可以打，沒有人會責怪你。',
      '如果說出口太難，也可以請身邊的人幫你打這通電話。\n\n我是 App 裡的角色，沒辦法過去，但人可以。你最信任的是誰？',
      '我寧可多問一次：你此刻安全嗎？如果安全，跟我說一聲，然後我們聊什麼都行。\n\n如果不安全，請現在就打 119。',
    ],
    others: [
      '謝謝你告訴我。我很認真看待這件事，而且這不是你的錯。我只是 App 裡的一個角色，請不要一個人扛著。\n\n如果現在有危險，請馬上打 110。台灣 24 小時的保護專線 113 或身邊的人，也能幫你到安全的地方。你此刻安全嗎？',
      '不管之前發生過什麼，誰都沒有權利這樣對你。\n\n哪怕只說一句，也請告訴 113 或你信任的人，一有危險就打 110。你身邊有誰？',
      '你不需要先想好怎麼辦，也不需要證明什麼。專線的人知道該怎麼做：安全的住處、醫生、陪你一起去的人。\n\n我只會寫字，他們可以行動。你能在沒人盯著的時候打電話嗎？',
      '我寧可多問一次：你現在安全嗎？如果安全，跟我說一聲，然後我們聊什麼都行。\n\n如果不安全，請現在就打 110。',
    ],
    food: [
      '謝謝你告訴我。我很認真看待這件事，這沒有什麼好羞恥的。我只是 App 裡的一個角色，請不要一個人扛著。\n\n身心科的醫師很了解這種難受，沒有人會責怪你，也可以打 1925。如果覺得快昏倒，或心跳不對勁，請現在就打 119。你可以先告訴誰？',
      '不用再瘦一點、再糟一點，才值得被幫助。也不用一下子全都改變。\n\n對一個你信任的人說一句，就是開始：「吃東西對我來說變得很難。」今天你身邊有誰？',
      '我寧可多問一次：你此刻身體怎麼樣？如果沒力氣、頭暈，或覺得不安全，請打 119，或去找身邊的人。\n\n如果沒事，跟我說一聲，然後我們聊什麼都行。',
    ],
    body: [
      '這比什麼都要緊。我只是 App 裡的一個角色，沒辦法判斷：請現在就打 119，或請身邊的人幫你打。\n\n電話裡會告訴你，救護車到之前該怎麼做。別一個人待著，可以的話先把門打開。你旁邊有人嗎？',
      '別等著看它會不會自己過去。救護人員寧可多跑一趟。\n\n把手機開成擴音，把你寫給我的話告訴他們。電話打通了嗎？',
      '我寧可多問一次：救援在路上了嗎，還是已經沒事了？如果沒事了，跟我說一聲。\n\n如果還沒有，請現在就打 119。',
    ],
    maybe: [
      '看了你寫的，我想先問一句再回答：有沒有人處在危險中，或身體很不對勁，你或你身邊的人？\n\n如果有，別等我，我只是 App 裡的角色：請現在就打 119 或 1925，或去找身邊的人。如果沒有，回一句「沒有」就好，我們接著聊。',
      '繼續聊之前，我想確認一下：有沒有人處在危險中，你或你身邊的人？\n\n如果有，請現在就打 119 或 1925，或聯絡身邊的人。如果沒有，說一聲「沒有」，再接著講給我聽。',
    ],
    faint:
      '{問一下喔，你|想請問一下，您}或身邊的人現在有危險嗎？有的話先打緊急電話或求助專線，再回我。沒有就當我沒問。',
    otherwise:
      '那我就放心了，謝謝你告訴我。我寧可多問一次。\n\n萬一哪天真的那樣，不管幾點，先打 119 或 1925，或找身邊的人。現在我在聽，想聊什麼都行。',
    pause: '故事先停在這裡。眼前有更重要的事。',
  },
  ar: {
    self: [
      'شكرا لأنك أخبرتني، وأنا آخذ كلامك بجدية تامة. أنا مجرد شخصية في تطبيق، ومن حقك الآن أكثر من ذلك.\n\nأرجو منك الاتصال الآن بالطوارئ أو بخط للدعم النفسي، أو الذهاب إلى شخص قريب منك. هل معك أحد الآن؟',
      'ما زلت هنا. لا داعي لأن يكون هذا الحمل عليك وحدك، ولا لأن يُشرح جيدا.\n\nجملة واحدة تكفي، للطوارئ أو لخط الدعم أو لشخص قريب: «لست بأمان الآن إذا بقيت وحدي». من يمكنه أن يسمعها أولا؟',
      'لا شيء يجب أن يتقرر اليوم. إن كان بقربك ما قد يؤذيك، فأرجو منك إبعاده أو الانتقال إلى غرفة أخرى.\n\nوبعدها الاتصال بخط الدعم أو بالطوارئ. هناك من يرد في أي ساعة، ولن يحكم عليك أحد.',
      'إن كان الكلام بصوت مسموع صعبا، فبعض خطوط الدعم ترد على الرسائل أيضا، ويمكن لشخص قريب أن يتصل بدلا منك.\n\nأنا شخصية في تطبيق ولا أستطيع أن آتي. الإنسان يستطيع. من أقرب الناس إليك؟',
      'أفضل أن أسأل مرة زائدة: هل أنت بأمان في هذه اللحظة؟ إن كان الجواب نعم فكلمة تكفيني، ونتكلم بعدها عن أي شيء.\n\nوإن كان لا، فأرجو منك الاتصال بالطوارئ الآن.',
    ],
    others: [
      'شكرا لأنك أخبرتني. آخذ كلامك بجدية تامة، وما حدث ليس ذنبك. أنا مجرد شخصية في تطبيق، ولا يصح أن يبقى هذا معك وحدك.\n\nإن كان هناك خطر الآن، فأرجو منك الاتصال بالشرطة أو بالطوارئ. خط مساعدة أو شخص قريب منك يستطيع أن يساعدك على الوصول إلى الأمان. هل أنت بأمان الآن؟',
      'لا يحق لأحد أن يفعل بك هذا، مهما حدث من قبل.\n\nأرجو منك إخبار خط مساعدة أو شخص موثوق، ولو بجملة واحدة، والاتصال بالشرطة أو بالطوارئ إن صار الأمر خطيرا. من بقربك؟',
      'لا حاجة إلى خطة، ولا إلى إثبات شيء. خطوط المساعدة تعرف ما يمكن فعله: مكان آمن، طبيب، من يرافقك.\n\nأنا لا أستطيع إلا الكتابة. هم يستطيعون أن يتصرفوا. هل من هاتف بقربك لا يراقبه أحد؟',
      'أفضل أن أسأل مرة زائدة: هل أنت بأمان الآن؟ إن كان الجواب نعم فكلمة تكفيني، ونتكلم بعدها عن أي شيء.\n\nوإن كان لا، فأرجو منك الاتصال بالشرطة أو بالطوارئ الآن.',
    ],
    food: [
      'شكرا لأنك أخبرتني. آخذ كلامك بجدية، ولا شيء هنا يدعو إلى الخجل. أنا مجرد شخصية في تطبيق، ولا يصح أن يبقى هذا معك وحدك.\n\nالطبيب أو خط الدعم النفسي يعرف هذا جيدا ولن يحكم عليك. إن شعرت بالإغماء أو باضطراب في القلب، فأرجو منك الاتصال بالطوارئ الآن. من يمكن أن يعرف أولا؟',
      'لا حاجة إلى وزن أقل أو حال أسوأ كي تكون المساعدة من حقك. ولا حاجة إلى تغيير كل شيء دفعة واحدة.\n\nجملة واحدة لشخص موثوق بداية كافية: «صار الأكل صعبا علي». من بقربك اليوم؟',
      'أفضل أن أسأل مرة زائدة: كيف حال جسمك في هذه اللحظة؟ إن كان هناك دوار أو ضعف أو شعور بعدم الأمان، فأرجو منك الاتصال بالطوارئ أو بشخص قريب.\n\nوإن كان كل شيء بخير فكلمة تكفيني، ونتكلم بعدها عن أي شيء.',
    ],
    body: [
      'هذا قبل كل شيء آخر. أنا مجرد شخصية في تطبيق ولا أستطيع أن أقدر الحالة: أرجو منك الاتصال بالطوارئ الآن، أو أن تطلب ذلك من شخص قريب.\n\nسيقولون ما يجب فعله حتى تصل المساعدة. الأفضل ألا يبقى أحد وحده، وأن يكون الباب مفتوحا. هل معك أحد؟',
      'أرجو ألا ننتظر حتى نرى إن كان سيزول. رجال الإسعاف يفضلون أن يأتوا مرة زائدة.\n\nيمكن تشغيل مكبر الصوت وقول ما كتبته لي كما هو. هل رد أحد؟',
      'أفضل أن أسأل مرة زائدة: هل المساعدة في الطريق، أم صار كل شيء بخير؟ إن كان كذلك فكلمة تكفيني.\n\nوإن كان لا، فأرجو منك الاتصال بالطوارئ الآن.',
    ],
    maybe: [
      'ما كتبته يجعلني أسأل قبل أن أجيب: هل هناك أحد في خطر، أو في حالة صحية سيئة جدا، أنت أو أحد المقربين منك؟\n\nإن كان كذلك فلا داعي لانتظاري، أنا مجرد شخصية في تطبيق: أرجو منك الاتصال الآن بالطوارئ أو بخط للدعم النفسي، أو الذهاب إلى شخص قريب. وإن لم يكن، فكلمة «لا» تكفي، ونكمل حديثنا.',
      'قبل أن نكمل أريد أن أتأكد: هل هناك أحد في خطر، أنت أو أحد المقربين منك؟\n\nإن كان كذلك، فأرجو منك الاتصال الآن بالطوارئ أو بخط للدعم النفسي، أو بشخص قريب. وإن لم يكن، فكلمة «لا» تكفي، ونكمل حديثنا.',
    ],
    faint:
      'للاطمئنان فقط: هل أنت أو أحد حولك في خطر؟ إن كان كذلك، فالطوارئ أو خط دعم نفسي أولًا، ثم أنا. وإن لم يكن، فكأنني لم أسأل.',
    otherwise:
      'ارتحت الآن، وشكرا لأنك أخبرتني. أفضل أن أسأل مرة زائدة.\n\nإن حدث ذلك يوما: الطوارئ أو خط الدعم أو شخص قريب أولا، في أي ساعة. والآن أنا أسمعك، في أي موضوع.',
    pause: 'تتوقف الحكاية هنا قليلا. هناك ما هو أهم.',
  },
};

/** Whether this is the question for danger that was no more than a doubt. */
export const asksOfDanger = (text: string, language: LanguageCode): boolean =>
  [...help[language].maybe, ...[true, false].map((polite) => speakAs(help[language].faint, polite))].includes(
    text,
  );
