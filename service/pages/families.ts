/*
 * Gathers the entries of all page families into one flat list, without changing any of them.
 */
import { cardEntries } from './cards';
import { catalogueEntries } from './catalogue';
import { contestEntries } from './contests';
import { customerEntries } from './customers';
import type { Entry } from './entry';
import { fixedPageEntries } from './fixedPages';
import { greetingEntries } from './greetings';
import { helpEntries } from './help';
import { homeGridEntries } from './homeGrid';
import { messageEntries } from './messages';
import { overviewEntries } from './overviews';
import { partnerProgrammeEntries } from './partnerProgramme';
import { pictureBannerEntries } from './pictureBanners';
import { selfOrderEntries } from './selfOrder';
import { sellingTipEntries } from './sellingTips';
import { shopWindowEntries } from './shopWindow';
import { storyEntries } from './stories';
import { trainingEntries } from './training';

/**
 * A new family appears only once it is spread in here. Children take the ids that follow their
 * parent's, so a family that grows must not run into the ids of another. An entry's place on the
 * Home feed comes from its home field.
 */
export const familyEntries: Entry[] = [
  ...storyEntries,
  ...trainingEntries,
  ...pictureBannerEntries,
  ...overviewEntries,
  ...partnerProgrammeEntries,
  ...cardEntries,
  ...homeGridEntries,
  ...catalogueEntries,
  ...shopWindowEntries,
  ...contestEntries,
  ...customerEntries,
  ...greetingEntries,
  ...messageEntries,
  ...selfOrderEntries,
  ...sellingTipEntries,
  ...helpEntries,
  ...fixedPageEntries,
];
