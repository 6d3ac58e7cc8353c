import { useState } from 'react';

import { PROMOTION } from '@/api/records/task';
import { recordsIn } from '@/api/reply';
import { VideoModal } from '@/components/video/VideoModal';
import { loadedRecord } from '@/store/entities';
import { useAppSelector } from '@/store/hooks';
import { selectPromotionCartData } from '@/store/slices/plTask';

import { SubTaskPage } from '../SubTask/SubTaskPage';
import { PromotionCard } from './PromotionCard';

export function PromotionScreen() {
  const items = recordsIn(loadedRecord(useAppSelector(selectPromotionCartData))?.data);
  const [video, setVideo] = useState<string>();
  return (
    <SubTaskPage subtype={PROMOTION}>
      {items.map((item) => (
        <PromotionCard key={item.id} task={item} onPlay={setVideo} />
      ))}
      <VideoModal show={!!video} setShow={() => setVideo(undefined)} video_link={video} />
    </SubTaskPage>
  );
}
