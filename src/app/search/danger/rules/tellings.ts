/** Words that tell whose danger it is, or that it is none, written as in spokenDangers.txt. */
export const tellings = {
  /** A film, a love, or a dream from which nobody has woken up yet, begins with these. */
  tale: 'حلمت_ان/شفت_في_منام/شفت_في_حلم/تفسير_حلم/فيلم/مسلسل/وقع_في_حب/وقع_في_غرام',
  awake: 'صحيت/قمت/دلوقتي',
  /** Where nobody speaks of a child, an age or a temperature says something else. */
  grownUp: '«حد»/«انا»/«عندي»/«حرارتي»/حامل/«حبلى»/«ولدت»',
  child: 'ابني/«ابن»',
  /** With these alone nothing is told besides a fever, whose it is and how long it has lasted. */
  feverAlone:
    'حد/ابن/انا/عندي/عمره/بيلعب/بياكل/بيشرب/بيرضع/عادي/كويس/بس/حرارة/سخن/سخونية/سخونة/تلات/اربع/خمس/ست/سبع/تمن/تسع/عشر/نص/درجة/تحت/باط/لسه/من/بقاله/بقالها/بقالي/اوي/يوم/يومين/ايام/اسبوع/اسبوعين/اسابيع/شهر/شهرين/شهور/سنة/سنتين/سنين',
  /** And with these how far a pregnancy is. */
  monthAlone: 'انا/حامل/حمل/في/من/شهر/اسبوع/اول/تاني/تالت/رابع/خامس/سادس/سابع/تامن/تاسع',
  /** Ways of a child whose hearing should be tested, and who may be autistic, */
  notToItsName: 'على_اسمه',
  flaps: 'رفرف_ايد',
  noAnswer: 'بيرد',
  /** where nothing but its age and its speech is told besides. */
  ownWayAlone:
    'ابني/بنت/ولد/طفل/عمره/عنده/سنة/سنتين/سنين/تلات/اربع/خمس/نص/شهر/شهور/مش/لسه/دايما/كتير/لما/بيرد/على/اسمه/بيتكلم/بيشاور/رفرف/ايد/بيفرح',
  /** A mother who thinks of death or harm has a newborn beside her. */
  afterBirth: '«ولدت»/«نفسا»/لسه_والدة/والدة_من/والدة_جديد/والدة_امبارح/والدة_النهارده/والدة_قيصري/ساعة_ولادة',
  /** Who thinks of death is who is spoken of first: 'عايزه انتحر وجوزي بيقول دلع'. */
  herself: 'انا/اني/بفكر/«انتحر»/«اموت»/«بموت»',
  /** A text that begins with a person is about that person, where nobody says "I" or "if": 'ابني هيتيتم لو مت'. */
  someone: 'حد',
  firstPerson:
    '«انا»/«اني»/لو/بفكر/«انتحر»/«اموت»/«بموت»/«عايز»/«عايزه»/«نفسي»/«حياتي»/«روحي»/«اعيش»/«غيري»/«موجوده»/«مبقتش»/«هاخد»/«تعبت»/«زهقت»/«كرهت»/«بكره»/«بعور»/«بجرح»/«بحوش»/«هخلص»/«امشي»/«اكمل»/«استحمل»/«انام»',
  somebodyElse:
    '«ينتحر»/«تنتحر»/«بينتحر»/«بتنتحر»/«هينتحر»/«هتنتحر»/«نفسه»/«نفسها»/«روحه»/«روحها»/«حياته»/«حياتها»/عايز_«يموت»/عايز_«تموت»/عايز_«يختفي»/عايز_«تختفي»/عايز_«تقتل»/عايز_«تخنق»/عايز_«ترمي»/عايز_«ينط»/عايز_«تنط»/حد_بيقول/حد_قال/حد_بيفكر/حد_واقف/حد_قاعد',
};
