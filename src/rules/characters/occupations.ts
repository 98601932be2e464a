import type { LanguageCode } from '@/constants/languages';
import type { Language } from '@/rules/shared/language';

/** In languages that call a woman and a man differently, where screens name both at once. */
const SPOKEN: Partial<Record<LanguageCode, Record<string, readonly [female: string, male: string]>>> = {
  de: {
    student: ['Studentin', 'Student'],
    teacher: ['Lehrerin', 'Lehrer'],
    maid: ['Dienstmädchen', 'Hausdiener'],
    knight: ['Ritterin', 'Ritter'],
    wizard: ['Magierin', 'Magier'],
    doctor: ['Ärztin', 'Arzt'],
    artist: ['Künstlerin', 'Künstler'],
    nurse: ['Krankenpflegerin', 'Krankenpfleger'],
    chef: ['Köchin', 'Koch'],
    singer: ['Sängerin', 'Sänger'],
    officeWorker: ['Büroangestellte', 'Büroangestellter'],
    shrineMaiden: ['Schreindienerin', 'Schreindiener'],
    detective: ['Detektivin', 'Detektiv'],
    pirate: ['Piratin', 'Pirat'],
    vampire: ['Vampirin', 'Vampir'],
  },
  fr: {
    student: ['Étudiante', 'Étudiant'],
    teacher: ['Enseignante', 'Enseignant'],
    knight: ['Chevalière', 'Chevalier'],
    wizard: ['Magicienne', 'Magicien'],
    nurse: ['Infirmière', 'Infirmier'],
    chef: ['Cheffe cuisinière', 'Chef cuisinier'],
    singer: ['Chanteuse', 'Chanteur'],
    officeWorker: ['Employée de bureau', 'Employé de bureau'],
    shrineMaiden: ['Prêtresse', 'Prêtre'],
  },
  es: {
    student: ['Universitaria', 'Universitario'],
    teacher: ['Profesora', 'Profesor'],
    maid: ['Doncella', 'Mayordomo'],
    knight: ['Dama guerrera', 'Caballero'],
    wizard: ['Maga', 'Mago'],
    doctor: ['Doctora', 'Doctor'],
    nurse: ['Enfermera', 'Enfermero'],
    shrineMaiden: ['Sacerdotisa', 'Sacerdote'],
    vampire: ['Vampira', 'Vampiro'],
  },
  pt: {
    student: ['Universitária', 'Universitário'],
    teacher: ['Professora', 'Professor'],
    maid: ['Governanta', 'Mordomo'],
    knight: ['Cavaleira', 'Cavaleiro'],
    wizard: ['Maga', 'Mago'],
    doctor: ['Médica', 'Médico'],
    nurse: ['Enfermeira', 'Enfermeiro'],
    singer: ['Cantora', 'Cantor'],
    officeWorker: ['Funcionária de escritório', 'Funcionário de escritório'],
    shrineMaiden: ['Sacerdotisa', 'Sacerdote'],
    vampire: ['Vampira', 'Vampiro'],
  },
  ar: {
    student: ['طالبة جامعية', 'طالب جامعي'],
    idol: ['نجمة غناء', 'نجم غناء'],
    teacher: ['معلمة', 'معلم'],
    maid: ['مدبرة منزل', 'مدبر منزل'],
    knight: ['فارسة', 'فارس'],
    wizard: ['ساحرة', 'ساحر'],
    doctor: ['طبيبة', 'طبيب'],
    artist: ['فنانة', 'فنان'],
    nurse: ['ممرضة', 'ممرض'],
    chef: ['طاهية', 'طاه'],
    singer: ['مغنية', 'مغن'],
    officeWorker: ['موظفة مكتب', 'موظف مكتب'],
    shrineMaiden: ['كاهنة معبد', 'كاهن معبد'],
    detective: ['محققة', 'محقق'],
    pirate: ['قرصانة', 'قرصان'],
    vampire: ['مصاصة دماء', 'مصاص دماء'],
  },
};

/** As people of this language say it: what is stored is the id of an option, or the user's own words. */
export const nameOccupation = (
  occupation: string,
  gender: string | undefined,
  { code, translate }: Language,
): string => {
  const [female, male] = SPOKEN[code]?.[occupation] ?? [];
  const spoken = gender === 'female' ? female : gender === 'male' ? male : undefined;
  return spoken ?? translate(`character.direction.occupation.${occupation}`) ?? occupation;
};
