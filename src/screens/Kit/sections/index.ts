import { Buttons } from './Buttons';
import { Colours } from './Colours';
import { Device } from './Device';
import { Feedback } from './Feedback';
import { Forms } from './Forms';
import { Icons } from './Icons';
import { Loading } from './Loading';
import { Pages } from './Pages';
import { Pictures } from './Pictures';
import { Sharing } from './Sharing';
import { Products } from './Products';
import { Texts } from './Texts';
import { Videos } from './Videos';

/** The page's tabs, by title. */
export const sections = {
  Texts,
  Buttons,
  Forms,
  Feedback,
  Loading,
  Sharing,
  Device,
  Products,
  Icons,
  Colours,
  Pictures,
  Videos,
  Pages,
};
