import type { Guide } from '../../kit/guide/blocks';
import { GuidePage } from '../../kit/guide/GuidePage';
import { unicefVideos, videoSearchUrl } from './unicefVideos';

const Videos = () => (
  <>
    {unicefVideos.map((title) => (
      <section key={title} class="dz-card">
        <h2>{title}</h2>
        <div class="dz-actions">
          <a class="dz-btn" href={videoSearchUrl(`UNICEF Egypt ${title}`)} target="_blank" rel="noopener noreferrer">
            افتحي الفيديو على يوتيوب (هيطلع برّه التطبيق)
          </a>
        </div>
      </section>
    ))}
  </>
);

const tools = { videos: Videos };

export const AwarenessVideosPage = ({ data }: { data: Guide }) => <GuidePage data={data} tools={tools} />;
