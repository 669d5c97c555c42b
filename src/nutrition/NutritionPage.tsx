import { TopicPhoto } from '../catalogue/pictures/TopicPhoto';
import { PageEndNote } from '../kit/blocks';
import type { Guide } from '../kit/guide/blocks';
import { GuidePage } from '../kit/guide/GuidePage';

const tools = { photo: () => <TopicPhoto topic="nutrition" />, end: PageEndNote };

export const NutritionPage = ({ data }: { data: Guide }) => <GuidePage data={data} tools={tools} />;
