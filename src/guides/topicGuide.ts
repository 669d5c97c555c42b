import { defineGuide, type GuideSource, type Written } from '../kit/guide/guide';

interface TopicGuideSpec<Id extends string> {
  title: string;
  intimate?: true;
  /** The page speaks to a man, or to a woman whoever reads it. */
  to?: 'm' | 'f';
  /** What a husband should know, in a sentence or two. */
  partner: string;
  /** The heading of that, where it speaks of himself. */
  forHim?: string;
  /** What the page helps with and the first thing to do. Short: the tabs stand on the first screen. */
  intro: string;
  /** In the order of the list at the end, also pages that nothing cites. */
  sources: Readonly<Record<Id, GuideSource>>;
  /** Which of its outside pages a line shows. */
  shown: 'all' | 'publisher' | 'first';
  tabs: readonly { name: string; note: string; blocks: readonly Written<NoInfer<Id>>[] }[];
  /** Stands below every tab. */
  afterTabs?: readonly Written<NoInfer<Id>>[];
  also: readonly (readonly [to: string, text: string])[];
  beforeSources?: readonly Written<NoInfer<Id>>[];
  sourcesNote: string;
  /** Which Egyptian official body has pages on the subject. */
  egypt: string;
  /** What no page that was read covers. */
  gaps: string;
  /** There is a single one. */
  oneGap?: true;
}

/** The illustrated guides share one page: tabs of sections that open, and where all of it comes from. */
export const topicGuide = <Id extends string>(spec: TopicGuideSpec<Id>) =>
  defineGuide<Id>({
    title: spec.title,
    intimate: spec.intimate,
    to: spec.to,
    review: 'الصياغة دي لسه محتاجة مراجعة دكتور قبل ما تبقى نهائية.',
    sources: spec.sources,
    shown: spec.shown,
    blocks: [
      { partner: spec.partner, forHim: spec.forHim },
      { p: spec.intro },
      { tabs: spec.tabs },
      ...(spec.afterTabs ?? []),
      { before: 'كمان: ', links: spec.also },
      ...(spec.beforeSources ?? []),
      {
        fold: 'المصادر',
        blocks: [
          { p: `المصادر مكتوبة جنب النقط. ${spec.sourcesNote}`, look: 'small' },
          { p: 'للتوعية بس: مش تشخيص ومش بديل عن دكتور، ومن غير جرعات.', look: 'small' },
          { pages: 'all' },
          { p: `حالة المصدر المصري: ${spec.egypt}` },
          { p: `${spec.oneGap ? 'فجوة صريحة' : 'فجوات صريحة'}: ${spec.gaps}` },
        ],
      },
    ],
  });
