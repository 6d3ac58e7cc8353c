import { push } from '@/platform/push';

const HIGH_IMPORTANCE = 4;
const RING_CHANNEL_NAME = 'Pelorin Vavovov PN ring_pop_up Channel';

const channels = [
  { id: 'testchannel', name: 'Your Channel Name', description: 'Your Channel Description' },
  {
    id: 'pl_pn_ring_pop_up',
    name: RING_CHANNEL_NAME,
    description: RING_CHANNEL_NAME,
    sound: 'ring_pop_up.wav',
  },
];

export const createNotificationChannels = () =>
  Promise.all(
    channels.map((channel) =>
      push.createChannel({ ...channel, importance: HIGH_IMPORTANCE, showBadge: true }),
    ),
  );
