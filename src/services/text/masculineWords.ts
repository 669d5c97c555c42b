/** Feminine words addressed to the reader, and what a man reads instead. Whole words only: nothing is stemmed. */

// arabic-lint: skip
const lastLetterFalls = `
  أبوكي أخدتي أخوكي أكلتي أنتي إنتي إيديكي اتأخرتي اتأكدتي اتجوزتي اتصلتي اتعالجتي اتعبتي اتعرضتي اتعلمتي اتمرضتي احتجتي ارتحتي
  حددتي اخترتي استخدمتي استرجعتي افتكرتي انتي بإيديكي بتحميكي بتخليكي بدأتي برجليكي بصي بطلتي بعتي بيأذيكي بيحميكي
  بيخليكي بيصحيكي بيكي تعالي تعباكي تعبانة تعبتي تعرضتي ثقي جربي جواكي جيتي حاسة حاسه حاولتي حبيتي حسيتي حطيتي حفظتي حواليكي خايفة
  خدتي خدي خفيتي خلاكي خلصتي خلفتي خليكي دخلتي دواكي دوختي رجعتي رجليكي رضعتي رفضتي روحي زعقتي زعلانة زودتي سألتي سبتي سجلتي سيبتي
  سجلي سمحتي سمعتي شربتي شفتي شكيتي شوفي صايمة صحاكي صحيتي صمتي ضغطتي ضفتي طلبتي طيبة عارفة عاملة عايزة عايزه عديتي
  عرضتي عرفتي عليكي عملتي عنيكي عينيكي غيرتي فاكرة فتحتي فرحانة فطرتي فقدتي فوتي قفلتي جربتي فيكي قادرة قدرتي قررتي قستي قصرتي
  قعدتي قلتي قلقاكي قلقانة قيمتي كتبتي كلتي كلمتي كملتي كملي كنتي لاحظتي لعبتي لقيتي ليكي مبسوطة متأكدة متجوزة متوترة محتاجة
  محتاجه محتارة مختارة مرتاحة مستنية مسحتي مسكتي مشغولة مضايقاكي مضايقة مضغوطة معاكي مكسوفة مهتمة ناسية نزفتي نزلتي نسيتي
  نمتي هاتي هيخليكي وأنتي وإنتي وافقتي وانتي ورجليكي وعينيكي وقعتي وقفتي ولدتي يحميكي يخليكي يديكي يرجعوكي يساعدوكي
  يكفيكي يوديكي يوريكي`;

const pairs: Record<string, string> = {
  ابدئي: 'ابدأ',
  اقري: 'اقرا',
  اقريه: 'اقراه',
  قوليلي: 'قوللي',
  اختاريه: 'اختاره',
  جربيه: 'جربه',
  كافئيه: 'كافئه',
  وجربيه: 'وجربه',
  رحتي: 'روحت',
  انتى: 'انت',
  محتاجاها: 'محتاجها',
};

/** Our own verbs, as a man reads them: «حط». A woman reads «حطي، تحطي، بتحطي، هتحطي، ماتحطيش». */
const verbs = `
  أجل أكد ابحث ابلع ابدأ ابعت ابعد اتأكد اتابع اتبع اتجنب اتحرك اتحمل اتدرب اترك اتشطف اتصرف اتصل اتضايق اتعالج اتعامل اتعرف اتعلم اتعود
  اتفرج احترم احضر افرح اتفق اتفل اتقلب اتكلم اتمدد اتمرن اتمضمض اتاوب اتنفس اتوضأ اثبت اجمع احتفظ احجز احذر احرص احزق احسب احضن احفظ احكم احلم احمل
  اختار اخرج اخلط اخلع ادخل ادعك ادفع ادهن اربط ارتاح ارجع ارسم ارفض ارفع اركب اركن ازحف ازرع اسأل استبدل استحمل استخدم
  استرجع استريح استشير استعد استعمل استفيد استمر استمع استنشق احتفل احذف اقترح اسحب اسلق اسمح اسمع اسند اشرب اشحن اشرح اشغل اشطف اشفط اصبر اضحك
  اضغط اطبخ اطبع اطحن اطلب اطلع اطمن اظبط اعتبر اعتذر اعترض اعتمد اعرض اعرف اعصر اعكس اعمل اغسل افتح افتكر افحص افرد افرش
  ابتسم افصل افطر اقبل اقرأ اقسم اقصر اقطع اقعد اقف اقفل اقلع اكتب اكسر اكشط اكشف البس التزم الصق العب امدح امضغ امسح امسك امنع انتبه انزل انسخ انشر
  انفخ اقلب انقع انقل اهتم اهرس اوزن اوصف اوصل بدل بطل بلغ تأكد تابع ثبت جاوب جفف جهز حافظ حاول حدث حدد حرك حط حلل خبط خطط خفف خلص دلك دوس دوق راجع
  راقب رتب رج رجع رش رضع رطب ركز ريح زق زود زور ساعد سخن سند سيب شارك شجع شد شم شيل صب صدق صلح صور ضيف طبطب طمن طهر عالج عض علق عيد غير فتش فرغ قارن
  قاوم قرب قسم قص قعد قف قلل قمط قول قيس كرر كلم كون لاحظ لبس لف لم
  مد ميل نام نبه نزل نشف نضف نظم نقط نيم هز وزع وفر`;

/** Verbs whose command is another word as well, as «قلبي» or «شغلي»: only their other forms are turned. */
const verbsInSentences = `
  اخد اكل بص تحصل تعب تخفف تشمس تفحص تكسف جوع دوّر ثق جرب حب حتاج حس حضر حمد خاف خد خس خلف دخن دوخ دور رقد روح زعل سافر ستبعد ستمتع
  سجل سكت سهر سوق شغل شك شكر حسس فهم قع شوف صوم ضرب عدل عطس عرق علم عوض عيط غلط غمض فرح فرق فرقع فك فكر قدر قشر قلب قلق قوم قيم كبر كح كمل
  لاحق لحق لمس مشط نتحر ندم نسق هرش وافق وجه وقف ولد`;

const ownPairs: Record<string, string> = {
  أضيفي: 'أضف',
  أعيدي: 'أعد',
  طبعيها: 'اطبعها',
  املي: 'املا',
  تقري: 'تقرا',
  بتقري: 'بتقرا',
  مالكيش: 'مالكش',
  متستنيش: 'متستناش',
  ماتستنيش: 'ماتستناش',
  متنسيش: 'متنساش',
  ماتنسيش: 'ماتنساش',
  طلعيه: 'طلعه',
  وقفيه: 'وقفه',
  ماتوقفيهوش: 'ماتوقفوش',
  حضريه: 'حضره',
  قُومي: 'قوم',
  مظبطاها: 'مظبطها',
  حاسّة: 'حاسس',
  حابّة: 'حابب',
  حسّي: 'حس',
  دوّري: 'دوّر',
  صفّري: 'صفّر',
  بطئي: 'بطأ',
};

/** «تنسي»: a man reads «تنسى». */
const lastLetterTurns = `
  اهدي استني تستني تنسي تبقي بتبقي هتبقي اصحي تصحي بتصحي استحمي تستحمي اتغطي تتغطي اتغدي اتعشي اتمشي تتمشي بتتمشي`;

/** Alone they may be adjectives: «فشل كلي», «رقم قومي». Without their marks they are no verbs: «علاج علمي». */
const onlyAsWritten = ` وكلي وقومي تفعّلي برّدي علّمي فعّلي عدّلي كبّري حمّلي شغّلي وقّفي وصّلي فكّري نزّلي قيّمي عدّي بلّي نوّعي`;

const listed = (words: string) => words.trim().split(/\s+/);

/** «تحطي»: the present of a verb, of which its command may begin with an alef of its own. */
const inSentences = (stem: string) =>
  [`ت${stem}ي`, `بت${stem}ي`, `هت${stem}ي`].map((word) => [word, word.slice(0, -1)] as const);
const bans = (stem: string) => [`مات${stem}`, `مت${stem}`].map((word) => [`${word}يش`, `${word}ش`] as const);

const makeTable = () =>
  new Map([
    ...listed(verbsInSentences).flatMap((stem) => [...inSentences(stem), ...bans(stem)]),
    ...listed(verbs).flatMap((verb) => {
      const stem = verb.replace(/^ا/, '');
      return [[`${verb}ي`, verb] as const, ...inSentences(stem), ...bans(stem)];
    }),
    ...Object.entries(ownPairs),
    ...listed(lastLetterTurns).map((word) => [word, `${word.slice(0, -1)}ى`] as const),
    ...listed(lastLetterFalls + onlyAsWritten).map((word) => [word, word.slice(0, -1)] as const),
    ...Object.entries(pairs),
  ]);

let table: ReadonlyMap<string, string> | undefined;

/** Made when the first man reads a text: women do without. */
const masculineWordTable = () => {
  table ??= makeTable();
  return table;
};

/** «حطي», and with what it is done to: «حطيه، حطيها». */
function commandOf(word: string): string | undefined {
  const known = masculineWordTable().get(word);
  if (known) return known;
  // «ما حفظتيش، ما تكمليش»
  if (/...تيش$|^تكمليش$/.test(word)) return word.replace(/يش$/, 'ش');
  const [, verb = '', object = ''] = /^(..+ي)(ه|ها|هم|ني)$/.exec(word) ?? [];
  const masculine = masculineWordTable().get(verb);
  return masculine && masculine.replace('ى', 'ا') + object;
}

const vowelMarks = /[\u064b-\u0652]/g;

/** «روحي», and «وروحي» or «فروحي» as well. Marks change no word, unless it is listed with them. */
function masculineOf(word: string): string {
  const known = commandOf(word);
  if (known) return known;
  const behind = /^[وف]/.test(word) && commandOf(word.slice(1));
  if (behind) return word.charAt(0) + behind;
  const bare = word.replace(vowelMarks, '');
  if (bare === word) return word;
  const own = masculineOf(bare);
  if (own === bare) return word;
  // «تعدّليها» loses one letter, and keeps its marks.
  let fallen = [...bare].findIndex((letter, at) => letter !== own[at]);
  const shorter = word.replace(/.[\u064b-\u0652]*/g, (letter) => (fallen-- === 0 ? '' : letter));
  return shorter.replace(vowelMarks, '') === own ? shorter : own;
}

/** Where the guide says «محتاجة» of a thing, not of the reader: «الحرارة لوحدها مش محتاجة دوا». */
const ofThings =
  'علامات محتاجة|شائعة مختارة|[وف]?محتاجة(?= (?:مراجعة|متابعة|كشف|علاج|دوا|صيام|تنضيف|عطر|طوارئ|مستشفى|إصلاح|سيرفر|أسابيع|وزن)(?![\\u0621-\\u0652]))';
/** Said of others as well, as «البنت نايمة»: only behind «انتي» is it the reader, also in «وانتي قاعدة أو نايمة». */
const posture = '(?:قاعد|نايم|هادي|كويس|واقف|نعسان|رافع|ماشي|صاحي)ة(?![\\u0621-\\u0652])';
const ofReader = `([وف]?[اإأ]نت)ي (${posture}(?: (?:أو|ولا) ${posture})*)`;
const wordOrTwo = new RegExp(`${ofThings}|${ofReader}|([\\u0621-\\u0652]+)(?:/([\\u0621-\\u0652]+))?`, 'g');

/** The text as a man reads it: of «اختاري/اختار» his own word. Everything between the words stays. */
export function toMasculine(text: string): string {
  return text.replace(wordOrTwo, (words, you?: string, how?: string, word?: string, second?: string) => {
    if (!word) return you ? `${you} ${how?.replace(/ة(?= |$)/g, '')}` : words;
    const own = masculineOf(word);
    if (!second) return own;
    return own !== word && (own === second || own === `و${second}`) ? own : words.split('/').map(masculineOf).join('/');
  });
}
