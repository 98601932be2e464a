export type VoiceGender = 'female' | 'male';

/** The voices of the big systems: Apple's and Microsoft's by their first names, Google's by their letters. */
const NAMES: Record<VoiceGender, string> = {
  female: `
    female samantha ava allison susan victoria zoe nicky joelle karen moira tessa kate serena martha
    anna petra helena amelie audrey aurelie marie monica marisol paulina luciana fernanda joana kyoko ren
    yuna sora jian suhyun tingting ting lilian lili meijia jia mariam maryam laila damayanti linh
    zira aria jenny michelle emma hazel libby sonia natasha hedda katja amala seraphina laura elvira sabina dalia
    hortense julie denise vivienne maria francisca thalita haruka ayumi sayaka nanami heami sunhi
    huihui yaoyao xiaoxiao xiaoyi hanhan yating hsiaochen hsiaoyu hoda zariyah salma gadis hoaimy
    iob iog sfg tpc tpf dea nfh jab htm kob koc ccc ssa ctc idc idd vic vid vif afs pte fra frc vlf
    eea eec eee esc sfb arc arz`,
  male: `
    male alex aaron evan nathan tom daniel oliver arthur martin markus viktor yannick thomas nicolas
    jorge juan diego carlos felipe otoya hattori minsu mu limu majed maged tarik
    david mark george guy ryan christopher eric roger steffan brian andrew stefan conrad killian florian
    pablo alvaro raul paul claude henri remy antonio donato ichiro keita injoon hyunsu
    kangkang yunxi yunjian yunyang zhiwei yunjhe naayf hamed shakir andika ardi namminh
    iol iom tpd deb deg jac jad kod ism ccd cce ctd cte ide dfz vie gft ptd frb frd eed eef esd esf ard are`,
};

const GENDERS = new Map(
  (['female', 'male'] as const).flatMap((gender) =>
    NAMES[gender]
      .trim()
      .split(/\s+/)
      .map((name) => [name, gender] as const),
  ),
);

/** Who is heard, as far as the name tells. */
export function genderOfVoice(name: string): VoiceGender | undefined {
  const plain = name
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();
  for (const word of plain.split(/[^a-z]+|multilingual/)) {
    const gender = GENDERS.get(word);
    if (gender) return gender;
  }
  return undefined;
}
