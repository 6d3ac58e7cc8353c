/*
 * Answers the getLGL action with a request for the journey, and reports the outcome through
 * getLGLSuccess or getLGLFail.
 */
import { getLGL as askForJourney } from '@/api/contests';
import { type EffectGroup, latest } from '@/effects/handlers';
import { load } from '@/effects/load';
import { getLGL, getLGLFail, getLGLSuccess } from '@/store/slices/lgl';

export const lglWatchers: EffectGroup = [
  latest(getLGL, () => load({ ask: askForJourney, loaded: getLGLSuccess, failed: getLGLFail })),
];
