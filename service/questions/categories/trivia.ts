/*
 * Holds the general knowledge questions as a constant array of data, where the answer fields
 * present on an entry decide how it is played. Text that needs translating is an English and Hindi
 * pair, while digits and chemical symbols stand as single strings because they read the same in
 * both languages. Media can sit in two places: on the entry itself, where it is part of the
 * question, or inside the options, where each answer brings its own picture or sound. Explanations
 * in `why` often carry the figures that justify the answer, so the two have to agree.
 */
import type { Item } from '../item';

/**
 * Several answers depend on their media key, so replacing an asset can falsify the entry. The die
 * question is right with 1 only while the picture shows six on top, since 7 - 6 = 1; the triangle
 * count is 3 + 2 + 1 = 6; the clock clip must strike four times. `heartbeat_human` serves two
 * entries, as the question in one and a wrong option in the other. `correct` may be a single
 * number, as with exactly 24 spokes, or a band: 196 to 216 accepts ten either side of 206 bones.
 * Both forms must lie inside `scale`.
 */
export const trivia: Item[] = [
  {
    slug: 'octopus-hearts',
    level: 'intermediate',
    ask: ['How many hearts does an octopus have?', 'ऑक्टोपस के कितने दिल होते हैं?'],
    right: '3',
    wrong: ['1', '2', '8'],
    why: [
      'Two pump blood through the gills, one through the body. The blood is blue.',
      'दो दिल ख़ून को गलफड़ों से गुज़ारते हैं और एक पूरे शरीर में। ख़ून नीला होता है।',
    ],
  },
  {
    slug: 'day-longer-than-year',
    level: 'advance',
    ask: [
      'Which planet needs longer for one turn around itself than for its whole year?',
      'किस ग्रह को अपनी धुरी पर एक चक्कर लगाने में उसके साल से भी ज़्यादा समय लगता है?',
    ],
    right: ['Venus', 'शुक्र'],
    wrong: [
      ['Mars', 'मंगल'],
      ['Jupiter', 'बृहस्पति'],
      ['Neptune', 'वरुण'],
    ],
    why: [
      'It needs 243 Earth days for a turn but only 225 for its way around the Sun.',
      'इसे अपनी धुरी पर घूमने में पृथ्वी के 243 दिन लगते हैं, पर सूर्य का चक्कर 225 दिन में पूरा हो जाता है।',
    ],
  },
  {
    slug: 'river-dolphin',
    level: 'intermediate',
    ask: ["What is India's national aquatic animal?", 'भारत का राष्ट्रीय जलीय जीव कौन-सा है?'],
    right: ['River dolphin', 'गंगा डॉल्फ़िन'],
    wrong: [
      ['Gharial', 'घड़ियाल'],
      ['Olive ridley turtle', 'ऑलिव रिडले कछुआ'],
      ['Whale shark', 'व्हेल शार्क'],
    ],
    why: [
      'It is nearly blind and finds its way through the muddy Ganga by sound.',
      'यह लगभग अंधी होती है और गंगा के मटमैले पानी में आवाज़ के सहारे रास्ता ढूँढती है।',
    ],
  },
  {
    slug: 'botanical-berry',
    level: 'advance',
    ask: [
      'For a botanist, which of these fruits is a true berry?',
      'वनस्पति विज्ञान के हिसाब से इनमें से असली "बेरी" कौन-सी है?',
    ],
    right: ['Banana', 'केला'],
    wrong: [
      ['Strawberry', 'स्ट्रॉबेरी'],
      ['Raspberry', 'रास्पबेरी'],
      ['Blackberry', 'ब्लैकबेरी'],
    ],
    why: [
      'A berry grows from a single ovary of one flower. Tomatoes and grapes are berries too.',
      'बेरी एक फूल के एक ही अंडाशय से बनती है। टमाटर और अंगूर भी बेरी हैं।',
    ],
  },
  {
    slug: 'flying-backwards',
    level: 'beginner',
    ask: ['Which bird can fly backwards?', 'कौन-सी चिड़िया पीछे की ओर भी उड़ सकती है?'],
    right: ['Hummingbird', 'हमिंगबर्ड'],
    wrong: [
      ['Sparrow', 'गौरैया'],
      ['Eagle', 'चील'],
      ['Pigeon', 'कबूतर'],
    ],
    why: [
      'Its wings trace a figure of eight, up to 80 times a second.',
      'इसके पंख एक सेकंड में 80 बार तक अंग्रेज़ी के 8 की शक्ल में घूमते हैं।',
    ],
  },
  {
    slug: 'brahmagupta-zero',
    level: 'advance',
    ask: [
      'Which Indian mathematician wrote down rules for calculating with zero in 628?',
      'किस भारतीय गणितज्ञ ने 628 ईस्वी में शून्य के साथ गणना के नियम लिखे?',
    ],
    right: ['Brahmagupta', 'ब्रह्मगुप्त'],
    wrong: [
      ['Aryabhata', 'आर्यभट'],
      ['Varahamihira', 'वराहमिहिर'],
      ['Madhava', 'माधव'],
    ],
    why: [
      'He called positive numbers fortunes and negative numbers debts.',
      'वे धनात्मक संख्याओं को "धन" और ऋणात्मक संख्याओं को "ऋण" कहते थे।',
    ],
  },
  {
    slug: 'polar-bear-skin',
    level: 'intermediate',
    ask: [
      'What colour is the skin of a polar bear under its fur?',
      'ध्रुवीय भालू के बालों के नीचे उसकी त्वचा किस रंग की होती है?',
    ],
    right: ['Black', 'काली'],
    wrong: [
      ['White', 'सफ़ेद'],
      ['Pink', 'गुलाबी'],
      ['Brown', 'भूरी'],
    ],
    why: [
      'And its hairs are not white but clear. They only look white in the light.',
      'और उसके बाल भी सफ़ेद नहीं, पारदर्शी होते हैं। रोशनी में वे बस सफ़ेद दिखते हैं।',
    ],
  },
  {
    slug: 'liquid-metal',
    level: 'beginner',
    ask: ['Which metal is liquid at room temperature?', 'कौन-सी धातु कमरे के तापमान पर तरल रहती है?'],
    right: ['Mercury', 'पारा'],
    wrong: [
      ['Lead', 'सीसा'],
      ['Tin', 'टिन'],
      ['Zinc', 'जस्ता'],
    ],
    why: ['It is so heavy that iron floats on it.', 'यह इतना भारी होता है कि लोहा भी इस पर तैरता है।'],
  },
  {
    slug: 'saffron',
    level: 'beginner',
    ask: [
      'Which spice comes from the threads of a purple flower grown in Kashmir?',
      'कश्मीर में उगने वाले बैंगनी फूल के रेशों से कौन-सा मसाला मिलता है?',
    ],
    right: ['Saffron', 'केसर'],
    wrong: [
      ['Turmeric', 'हल्दी'],
      ['Cardamom', 'इलायची'],
      ['Clove', 'लौंग'],
    ],
    why: [
      'Each flower has only three threads, picked by hand. That makes it so precious.',
      'हर फूल में केवल तीन रेशे होते हैं, जो हाथ से चुने जाते हैं। इसीलिए यह इतना महँगा है।',
    ],
  },
  {
    slug: 'mammals',
    level: 'beginner',
    ask: ['Which of these animals are mammals?', 'इनमें से कौन-से जीव स्तनधारी हैं?'],
    right: ['Bat', 'चमगादड़'],
    alsoRight: [['Dolphin', 'डॉल्फ़िन']],
    wrong: [
      ['Penguin', 'पेंगुइन'],
      ['Crocodile', 'मगरमच्छ'],
    ],
    why: [
      'They give milk to their young, one hanging from a ceiling, the other under water.',
      'दोनों अपने बच्चों को दूध पिलाते हैं: एक छत से लटककर, दूसरी पानी के अंदर।',
    ],
  },
  {
    slug: 'planets-with-rings',
    level: 'intermediate',
    ask: ['Which of these planets have rings?', 'इनमें से किन ग्रहों के वलय (छल्ले) हैं?'],
    right: ['Saturn', 'शनि'],
    alsoRight: [['Uranus', 'अरुण']],
    wrong: [
      ['Mars', 'मंगल'],
      ['Venus', 'शुक्र'],
    ],
    why: [
      'All four giant planets have them; those of Saturn are simply the brightest.',
      'चारों विशाल ग्रहों के वलय हैं; शनि के बस सबसे चमकीले हैं।',
    ],
  },
  {
    slug: 'planets-from-the-sun',
    level: 'beginner',
    ask: [
      'Put these planets in order, the one nearest to the Sun first.',
      'इन ग्रहों को क्रम में लगाइए, सूर्य के सबसे पास वाला पहले।',
    ],
    order: [
      ['Mercury', 'बुध'],
      ['Earth', 'पृथ्वी'],
      ['Jupiter', 'बृहस्पति'],
      ['Neptune', 'वरुण'],
    ],
    why: [
      'Sunlight reaches us in about eight minutes. Neptune has to wait four hours.',
      'सूर्य की रोशनी हम तक लगभग आठ मिनट में पहुँचती है। वरुण को चार घंटे इंतज़ार करना पड़ता है।',
    ],
  },
  {
    slug: 'butterfly-life',
    level: 'beginner',
    ask: [
      'How does a butterfly grow up? Put the stages in order.',
      'तितली कैसे बड़ी होती है? अवस्थाओं को क्रम में लगाइए।',
    ],
    order: [
      ['Egg', 'अंडा'],
      ['Caterpillar', 'इल्ली'],
      ['Chrysalis', 'प्यूपा'],
      ['Butterfly', 'तितली'],
    ],
    why: [
      'Butterflies taste with their feet. That is how they find the right leaf for their eggs.',
      'तितलियाँ पैरों से स्वाद लेती हैं। इसी से वे अंडों के लिए सही पत्ता पहचानती हैं।',
    ],
  },
  {
    slug: 'metals-and-symbols',
    level: 'intermediate',
    ask: ['Match each metal with its symbol.', 'हर धातु को उसके रासायनिक चिह्न से मिलाइए।'],
    pairs: [
      [['Gold', 'सोना'], 'Au'],
      [['Silver', 'चाँदी'], 'Ag'],
      [['Iron', 'लोहा'], 'Fe'],
      [['Copper', 'ताँबा'], 'Cu'],
    ],
    why: [
      'The letters come from Latin. Silver is "argentum", and Argentina is named after it.',
      'ये अक्षर लैटिन नामों से आए हैं। चाँदी "अर्जेंटम" है, और अर्जेंटीना का नाम इसी पर पड़ा।',
    ],
  },
  {
    slug: 'vitamins-and-illness',
    level: 'advance',
    ask: [
      'What can happen when a vitamin is missing? Match them.',
      'किस विटामिन की कमी से क्या हो सकता है? मिलाइए।',
    ],
    pairs: [
      [
        ['Vitamin A', 'विटामिन ए'],
        ['Night blindness', 'रतौंधी'],
      ],
      [
        ['Vitamin B1', 'विटामिन बी1'],
        ['Beriberi', 'बेरीबेरी'],
      ],
      [
        ['Vitamin C', 'विटामिन सी'],
        ['Scurvy', 'स्कर्वी'],
      ],
      [
        ['Vitamin D', 'विटामिन डी'],
        ['Rickets', 'रिकेट्स'],
      ],
    ],
    why: [
      'Sailors once carried lemons against scurvy. Vitamin D comes free with sunshine.',
      'स्कर्वी से बचने के लिए नाविक कभी नींबू साथ रखते थे। विटामिन डी धूप से मुफ़्त मिलता है।',
    ],
  },
  {
    slug: 'ashoka-chakra-spokes',
    level: 'beginner',
    ask: [
      'How many spokes does the wheel on the flag of India have?',
      'भारत के तिरंगे पर बने चक्र में कितनी तीलियाँ हैं?',
    ],
    scale: [8, 40],
    correct: 24,
    why: [
      'It is the Ashoka Chakra, taken from the lion pillar at Sarnath.',
      'यह अशोक चक्र है, जो सारनाथ के सिंह स्तंभ से लिया गया है।',
    ],
  },
  {
    slug: 'adult-bones',
    level: 'intermediate',
    ask: [
      'About how many bones does a grown-up person have?',
      'एक वयस्क मनुष्य के शरीर में लगभग कितनी हड्डियाँ होती हैं?',
    ],
    scale: [50, 400],
    correct: [196, 216],
    why: [
      'There are 206. Babies have more, but many of them grow together.',
      'कुल 206। शिशुओं में ज़्यादा होती हैं, पर उनमें से कई आपस में जुड़ जाती हैं।',
    ],
  },
  {
    slug: 'who',
    level: 'beginner',
    ask: [
      'What does WHO, the health body of the United Nations, stand for?',
      'संयुक्त राष्ट्र की स्वास्थ्य संस्था डब्ल्यूएचओ का पूरा नाम बनाइए।',
    ],
    row: [
      ['World', 'विश्व'],
      ['Health', 'स्वास्थ्य'],
      ['Organization', 'संगठन'],
    ],
    others: [
      ['Human', 'मानव'],
      ['Office', 'कार्यालय'],
    ],
    why: [
      'Its greatest victory: smallpox, which once killed millions, has been gone since 1980.',
      'इसकी सबसे बड़ी जीत: करोड़ों जानें लेने वाली चेचक को 1980 में दुनिया से मिटा हुआ घोषित किया गया।',
    ],
  },
  {
    slug: 'riddle-giraffe',
    level: 'beginner',
    ask: [
      'My tongue is dark and long. My heart must pump blood very high. I have as many neck bones as you, only longer ones. Who am I?',
      'मेरी जीभ गहरे रंग की और लंबी है। मेरे दिल को ख़ून बहुत ऊपर भेजना पड़ता है। मेरी गर्दन में उतनी ही हड्डियाँ हैं जितनी तुम्हारी, बस लंबी हैं। मैं कौन हूँ?',
    ],
    reveal: 'text',
    right: ['Giraffe', 'जिराफ़'],
    wrong: [
      ['Ostrich', 'शुतुरमुर्ग'],
      ['Anteater', 'चींटीख़ोर'],
      ['Elephant', 'हाथी'],
    ],
    why: [
      'Both have seven. Almost all mammals do, even the mouse.',
      'दोनों में सात होती हैं। लगभग सभी स्तनधारियों में इतनी ही होती हैं, चूहे में भी।',
    ],
  },
  {
    slug: 'flamingo-reveal',
    level: 'intermediate',
    ask: ['What gives this bird its colour?', 'इस पक्षी को अपना रंग किससे मिलता है?'],
    picture: 'flamingo',
    reveal: 'picture',
    right: ['Its food', 'अपने भोजन से'],
    wrong: [
      ['The hot sun', 'तेज़ धूप से'],
      ['Cold water', 'ठंडे पानी से'],
      ['Its age alone', 'केवल उम्र से'],
    ],
    why: [
      'Flamingos eat algae and shrimps full of orange pigment. The chicks are grey.',
      'फ़्लेमिंगो नारंगी रंग-द्रव्य से भरे शैवाल और झींगे खाते हैं। इनके चूज़े धूसर होते हैं।',
    ],
  },
  {
    slug: 'sloth-reveal',
    level: 'beginner',
    ask: [
      'Which animal is hanging around behind the tiles?',
      'टाइलों के पीछे कौन-सा जानवर आराम से लटका है?',
    ],
    picture: 'sloth',
    reveal: 'picture',
    right: ['Sloth', 'स्लॉथ'],
    wrong: [
      ['Koala', 'कोआला'],
      ['Raccoon', 'रैकून'],
      ['Orangutan', 'ओरांगउटान'],
    ],
    why: [
      'It comes down from its tree about once a week, to go to the toilet.',
      'यह पेड़ से हफ़्ते में लगभग एक बार उतरता है, और वह भी शौच के लिए।',
    ],
  },
  {
    slug: 'two-lines',
    level: 'intermediate',
    ask: ['Which of the two blue lines is longer?', 'दोनों नीली रेखाओं में से कौन-सी लंबी है?'],
    picture: 'two_lines',
    right: ['Both are equal', 'दोनों बराबर हैं'],
    wrong: [
      ['The upper one', 'ऊपर वाली'],
      ['The lower one', 'नीचे वाली'],
      ['It changes with the light', 'रोशनी के साथ बदलती है'],
    ],
    why: [
      'Measure them! The arrowheads fool the eye. This is the Müller-Lyer illusion.',
      'नापकर देखिए! तीर के सिरे आँख को धोखा देते हैं। इसे म्यूलर-लायर भ्रम कहते हैं।',
    ],
  },
  {
    slug: 'count-triangles',
    level: 'advance',
    ask: [
      'How many triangles, small and large, are in this picture?',
      'इस चित्र में छोटे-बड़े मिलाकर कुल कितने त्रिभुज हैं?',
    ],
    picture: 'triangles',
    right: '6',
    wrong: ['3', '4', '5'],
    why: [
      'Three small ones, two made of two neighbours, and the whole.',
      'तीन छोटे, दो-दो पड़ोसियों से बने दो, और एक सबसे बड़ा।',
    ],
  },
  {
    slug: 'opposite-side-of-die',
    level: 'beginner',
    ask: [
      'How many dots are on the side that lies on the table?',
      'जो फलक मेज़ पर टिका है, उस पर कितने बिंदु हैं?',
    ],
    picture: 'die',
    right: '1',
    wrong: ['2', '4', '5'],
    why: [
      'Opposite sides of a die always add up to seven.',
      'पासे के आमने-सामने के फलकों का जोड़ हमेशा सात होता है।',
    ],
  },
  {
    slug: 'heartbeat',
    level: 'beginner',
    ask: ['Which organ of your body do you hear?', 'यह आपके शरीर के किस अंग की आवाज़ है?'],
    sound: 'heartbeat_human',
    right: ['The heart', 'दिल'],
    wrong: [
      ['The lungs', 'फेफड़े'],
      ['The stomach', 'पेट'],
      ['The brain', 'मस्तिष्क'],
    ],
    why: [
      'It beats about 100,000 times a day. The sound comes from its valves closing.',
      'यह दिन में लगभग एक लाख बार धड़कता है। आवाज़ इसके वाल्व बंद होने से आती है।',
    ],
  },
  {
    slug: 'clock-strikes',
    level: 'intermediate',
    ask: [
      'You wake up in the night and hear the clock strike. What time is it?',
      'रात में आँख खुली और घड़ी के घंटे सुनाई दिए। कितने बजे हैं?',
    ],
    sound: 'clock_strikes_four',
    right: ["4 o'clock", '4 बजे'],
    wrong: [
      ["3 o'clock", '3 बजे'],
      ["5 o'clock", '5 बजे'],
      ["2 o'clock", '2 बजे'],
    ],
    why: [
      'In one day such a clock strikes the hours 156 times.',
      'ऐसी घड़ी एक दिन में कुल 156 घंटे बजाती है।',
    ],
  },
  {
    slug: 'pouch',
    level: 'beginner',
    ask: [
      'Which of these animals carries its young in a pouch?',
      'इनमें से कौन-सा जानवर अपने बच्चे को थैली में रखता है?',
    ],
    right: { text: ['Kangaroo', 'कंगारू'], picture: 'kangaroo' },
    wrong: [
      { text: ['Hedgehog', 'काँटाचूहा'], picture: 'hedgehog' },
      { text: ['Otter', 'ऊदबिलाव'], picture: 'otter' },
      { text: ['Llama', 'लामा'], picture: 'llama' },
    ],
    why: [
      'A newborn kangaroo is no bigger than a bean and climbs into the pouch by itself.',
      'नवजात कंगारू राजमा के दाने जितना होता है और ख़ुद रेंगकर थैली तक पहुँचता है।',
    ],
  },
  {
    slug: 'hexagon',
    level: 'beginner',
    ask: ['Which of these shapes is a hexagon?', 'इनमें से षट्भुज कौन-सा है?'],
    right: { text: ['Six sides', 'छह भुजाएँ'], picture: 'shape_hexagon' },
    wrong: [
      { text: ['Five sides', 'पाँच भुजाएँ'], picture: 'shape_pentagon' },
      { text: ['Seven sides', 'सात भुजाएँ'], picture: 'shape_heptagon' },
      { text: ['Eight sides', 'आठ भुजाएँ'], picture: 'shape_octagon' },
    ],
    why: [
      'Bees build with it: hexagons fit together without a gap and need the least wax.',
      'मधुमक्खियाँ इसी आकार में घर बनाती हैं: बीच में जगह नहीं छूटती और मोम सबसे कम लगता है।',
    ],
  },
  {
    slug: 'fastest-heart',
    level: 'intermediate',
    ask: ['Whose heart beats the fastest?', 'सबसे तेज़ किसका दिल धड़कता है?'],
    right: { text: ['A mouse', 'चूहा'], sound: 'heartbeat_mouse' },
    wrong: [
      { text: ['An elephant', 'हाथी'], sound: 'heartbeat_elephant' },
      { text: ['A human', 'मनुष्य'], sound: 'heartbeat_human' },
      { text: ['A cat', 'बिल्ली'], sound: 'heartbeat_cat' },
    ],
    why: [
      'About 600 beats a minute! An elephant makes do with 30.',
      'एक मिनट में लगभग 600 धड़कनें! हाथी का काम 30 से चल जाता है।',
    ],
  },
  {
    slug: 'fastest-wings',
    level: 'advance',
    ask: ['Which of these beats its wings fastest?', 'इनमें से सबसे तेज़ पंख कौन फड़फड़ाता है?'],
    right: { text: ['A mosquito', 'मच्छर'], sound: 'wings_mosquito' },
    wrong: [
      { text: ['A honeybee', 'मधुमक्खी'], sound: 'wings_honeybee' },
      { text: ['A hummingbird', 'हमिंगबर्ड'], sound: 'wings_hummingbird' },
      { text: ['A pigeon', 'कबूतर'], sound: 'wings_pigeon' },
    ],
    why: [
      'Several hundred times a second: that is the high whine at your ear.',
      'एक सेकंड में कई सौ बार: कान के पास वाली महीन भनभनाहट यही है।',
    ],
  },
];
