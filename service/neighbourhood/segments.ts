/*
 * Holds the wording, motif and colour pair for showing each customer segment. It is plain data:
 * the 30 days in the subtitles are only text here and decide nothing about who belongs where.
 */
import type { Words } from './language';

export type Segment = 'new' | 'champs' | 'churning' | 'inactive';

type Look = {
  id: Segment;
  title: Words;
  subtitle: Words;
  motif: string;
  colours: [string, string];
};

/**
 * The type is a plain list, so the compiler won't notice a segment that has no entry or two.
 */
export const SEGMENTS: Look[] = [
  {
    id: 'new',
    title: ['नए कस्टमर', 'New customers'],
    subtitle: ['पिछले 30 दिनों में जुड़े', 'Joined in the last 30 days'],
    motif: 'people',
    colours: ['#2149B8', '#2E8FEA'],
  },
  {
    id: 'champs',
    title: ['चैंपियन कस्टमर', 'Champions'],
    subtitle: ['पहले से ज़्यादा खरीद रहे हैं', 'Buying more than before'],
    motif: 'trophy',
    colours: ['#0B6B4B', '#27A567'],
  },
  {
    id: 'churning',
    title: ['घटते ऑर्डर', 'Slowing down'],
    subtitle: ['पहले से कम खरीद रहे हैं', 'Buying less than before'],
    motif: 'basket',
    colours: ['#B93A08', '#F98A1B'],
  },
  {
    id: 'inactive',
    title: ['इनएक्टिव कस्टमर', 'Inactive'],
    subtitle: ['30 दिनों से कोई ऑर्डर नहीं', 'No order for 30 days'],
    motif: 'chat',
    colours: ['#55239B', '#9350DB'],
  },
];
