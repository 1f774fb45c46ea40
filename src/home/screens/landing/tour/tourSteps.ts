/*
 * Holds the words and pictures of the guided tour in English and Hindi. `TourCard` reads a step by
 * its index and shows the length of the list as the total, while the tour ends after the last
 * entry. The order is part of the meaning: the same index decides which tab is lit, so a step
 * moved, added or removed must be matched in `getTourTab`.
 */
import type { ImageSourcePropType } from 'react-native';
import { homeImages } from '@/assets/images/home';

/**
 * At least one line is required, so a headline is always there. The rest may be empty, and then
 * only the headline is drawn.
 */
type Lines = readonly [headline: string, ...more: string[]];

/**
 * The two languages need not have the same number of lines, as each is drawn by itself.
 */
export type TourStep = { picture: ImageSourcePropType; en: Lines; hi: Lines };

/**
 * Has the same keys as a step's lines, because `TourCard` looks both up with one language value.
 */
export const tapToContinue = { en: 'Tap to continue', hi: 'आगे बढ़ने के लिए टैप करें' };

/** The mascot's words; the app's tables do without them, for they are read once in its life. */
export const tourSteps: readonly TourStep[] = [
  {
    picture: homeImages.imgTour1,
    en: ["Hey there! I'm Brannet, your guided tour to", 'Let me show you around real quick'],
    hi: ['नमस्ते! मैं हूं ब्रैनेट, और यह है', 'चलिए, झटपट सब दिखाता हूं'],
  },
  {
    picture: homeImages.imgTour2,
    en: [
      'This is where the real action happens!',
      'Battle real players and win cash rewards',
      'Yep, your smarts are officially priceless.',
    ],
    hi: [
      'असली मुकाबला यहीं होता है!',
      'असली खिलाड़ियों से भिड़ें और कैश इनाम जीतें',
      'जी हां, आपका दिमाग सच में अनमोल है।',
    ],
  },
  {
    picture: homeImages.imgTour3,
    en: [
      'Not ready to face the pros? No problem!',
      'Tap Practice, pick your favorite topics, and play solo.',
      'Until then, play some Mini games',
    ],
    hi: [
      'अभी बड़े खिलाड़ियों से भिड़ने को तैयार नहीं? कोई बात नहीं!',
      'प्रैक्टिस पर टैप करें, अपने पसंदीदा विषय चुनें और अकेले खेलें।',
      'तब तक कुछ मिनी गेम खेलें',
    ],
  },
  {
    picture: homeImages.imgTour1,
    en: [
      'Ready to Level Up?',
      'Hit Prepare and gear up for KBC, Fastest Finger First, and govt exam challenges — all in one place!',
    ],
    hi: [
      'आगे बढ़ने को तैयार हैं?',
      'तैयारी पर टैप करें और KBC, फास्टेस्ट फिंगर फर्स्ट और सरकारी परीक्षाओं के लिए कमर कस लें — सब एक ही जगह!',
    ],
  },
  {
    picture: homeImages.imgTour4,
    en: [
      'And here’s where you get to admire… well, YOU!',
      'In Profile, you’ll find all your stats, badges, and other cool stuff.',
    ],
    hi: ['और यहां आप देख सकते हैं... खुद को!', 'प्रोफाइल में आपके सारे आंकड़े, बैज और बाकी मज़ेदार चीज़ें मिलेंगी।'],
  },
];
