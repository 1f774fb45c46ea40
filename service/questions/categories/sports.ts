/*
 * Supplies the sports questions of a bilingual quiz as one typed constant, with no logic of its
 * own. Each entry carries its prompt, its solution and a closing explanation, and the fields
 * present decide what kind of task it is: choosing among options, ordering, matching, estimating
 * on a scale or building a phrase from words. Texts are pairs with English first and Hindi second,
 * while a bare string such as '7' serves both languages. Pictures and sounds appear only as string
 * keys, so the media themselves live outside this data. The import is type-only and leaves nothing
 * behind at run time.
 */
import type { Item } from '../item';

/**
 * Choice entries keep four options in total: one right and three wrong, or right plus one
 * alsoRight and two wrong, as in 'ways-to-be-out'. Mind the nesting: right is a single text, but
 * alsoRight is a list of texts, so one extra answer needs double brackets. The order and row
 * arrays are written in solved order, so moving an element changes the answer; others holds the
 * two surplus words. Within a pairs question no right-hand side repeats, since a repeat would
 * allow two valid matches. A numeric correct lies inside its scale: 22 falls within [10, 40].
 * Slugs are unique here.
 */
export const sports: Item[] = [
  {
    slug: 'world-cup-1983',
    level: 'beginner',
    ask: [
      'Who captained India to its first cricket World Cup in 1983?',
      '1983 में भारत ने पहला क्रिकेट विश्व कप किसकी कप्तानी में जीता?',
    ],
    right: ['Kapil Dev', 'कपिल देव'],
    wrong: [
      ['Sunil Gavaskar', 'सुनील गावस्कर'],
      ['Mohinder Amarnath', 'मोहिंदर अमरनाथ'],
      ['Bishan Singh Bedi', 'बिशन सिंह बेदी'],
    ],
    why: [
      "In the final at Lord's India beat the West Indies, who had won both World Cups before.",
      'लॉर्ड्स के फ़ाइनल में भारत ने वेस्ट इंडीज़ को हराया, जो इससे पहले के दोनों विश्व कप जीत चुका था।',
    ],
  },
  {
    slug: 'kabaddi-players',
    level: 'beginner',
    ask: [
      'How many players of one team are on the mat at the start of a kabaddi match?',
      'कबड्डी मैच की शुरुआत में एक टीम के कितने खिलाड़ी मैट पर होते हैं?',
    ],
    right: '7',
    wrong: ['5', '9', '11'],
    why: [
      'The raider has 30 seconds and must go on saying "kabaddi, kabaddi" all the while.',
      'रेडर के पास 30 सेकंड होते हैं और उसे लगातार "कबड्डी, कबड्डी" बोलते रहना होता है।',
    ],
  },
  {
    slug: 'first-football-world-cup',
    level: 'advance',
    ask: [
      'Which country won the first football World Cup, in 1930?',
      '1930 में हुआ पहला फ़ुटबॉल विश्व कप किस देश ने जीता?',
    ],
    right: ['Uruguay', 'उरुग्वे'],
    wrong: [
      ['Brazil', 'ब्राज़ील'],
      ['Italy', 'इटली'],
      ['England', 'इंग्लैंड'],
    ],
    why: [
      'Uruguay was also the host. The teams from Europe travelled for weeks by ship.',
      'मेज़बान भी उरुग्वे ही था। यूरोप की टीमें जहाज़ से हफ़्तों का सफ़र करके पहुँचीं।',
    ],
  },
  {
    slug: 'neeraj-chopra',
    level: 'beginner',
    ask: [
      'In which event did Neeraj Chopra win Olympic gold in Tokyo?',
      'नीरज चोपड़ा ने टोक्यो ओलंपिक में किस स्पर्धा में स्वर्ण पदक जीता?',
    ],
    right: ['Javelin throw', 'भाला फेंक'],
    wrong: [
      ['Shot put', 'गोला फेंक'],
      ['Long jump', 'लंबी कूद'],
      ['Discus throw', 'चक्का फेंक'],
    ],
    why: [
      "It was India's first Olympic gold in athletics. He threw 87.58 metres.",
      'यह एथलेटिक्स में भारत का पहला ओलंपिक स्वर्ण था। उनका भाला 87.58 मीटर दूर गिरा।',
    ],
  },
  {
    slug: 'clay-grand-slam',
    level: 'intermediate',
    ask: [
      'Which of the four big tennis tournaments is played on clay?',
      'टेनिस के चार बड़े टूर्नामेंटों में से कौन-सा मिट्टी के कोर्ट पर खेला जाता है?',
    ],
    right: ['French Open', 'फ़्रेंच ओपन'],
    wrong: [
      ['Wimbledon', 'विंबलडन'],
      ['US Open', 'यूएस ओपन'],
      ['Australian Open', 'ऑस्ट्रेलियन ओपन'],
    ],
    why: [
      'Its red "clay" is really crushed brick. The ball bounces higher and slower there.',
      'उसकी लाल "मिट्टी" असल में पिसी हुई ईंट है। वहाँ गेंद ऊँची और धीमी उछलती है।',
    ],
  },
  {
    slug: 'dhyan-chand',
    level: 'beginner',
    ask: ['Major Dhyan Chand was a wizard of which sport?', 'मेजर ध्यानचंद किस खेल के जादूगर कहलाते हैं?'],
    right: ['Hockey', 'हॉकी'],
    wrong: [
      ['Football', 'फ़ुटबॉल'],
      ['Polo', 'पोलो'],
      ['Wrestling', 'कुश्ती'],
    ],
    why: [
      'India celebrates National Sports Day on 29 August, his birthday.',
      'भारत उनके जन्मदिन, 29 अगस्त, को राष्ट्रीय खेल दिवस मनाता है।',
    ],
  },
  {
    slug: 'tennis-love',
    level: 'beginner',
    ask: ['In tennis, what does "love" mean?', 'टेनिस में "लव" का क्या मतलब है?'],
    right: ['Zero points', 'शून्य अंक'],
    wrong: [
      ['A draw', 'बराबरी'],
      ['The last point', 'आख़िरी अंक'],
      ['A perfect serve', 'बेहतरीन सर्विस'],
    ],
    why: [
      'After love come 15, 30 and 40, so three points are called forty.',
      'लव के बाद 15, 30 और 40 आते हैं, यानी तीन अंकों को चालीस कहा जाता है।',
    ],
  },
  {
    slug: 'first-indian-grandmaster',
    level: 'intermediate',
    ask: [
      "Who became India's first chess grandmaster in 1988?",
      '1988 में शतरंज के पहले भारतीय ग्रैंडमास्टर कौन बने?',
    ],
    right: ['Viswanathan Anand', 'विश्वनाथन आनंद'],
    wrong: [
      ['Dibyendu Barua', 'दिब्येंदु बरुआ'],
      ['Koneru Humpy', 'कोनेरू हम्पी'],
      ['R. Praggnanandhaa', 'आर. प्रज्ञानानंदा'],
    ],
    why: [
      'He later won the world title five times. His mother taught him the game.',
      'आगे चलकर उन्होंने पाँच बार विश्व ख़िताब जीता। यह खेल उन्हें उनकी माँ ने सिखाया था।',
    ],
  },
  {
    slug: 'hat-trick',
    level: 'beginner',
    ask: [
      'A bowler in cricket takes a hat-trick. What has happened?',
      'क्रिकेट में गेंदबाज़ ने हैट्रिक ली। यानी क्या हुआ?',
    ],
    right: ['Three wickets in three balls', 'तीन गेंदों पर तीन विकेट'],
    wrong: [
      ['Three wickets in one match', 'एक मैच में तीन विकेट'],
      ['Three overs without a run', 'तीन ओवर बिना रन के'],
      ['Three catches in one over', 'एक ओवर में तीन कैच'],
    ],
    why: [
      'In 1858 a bowler who did it was given a hat bought with money collected for him.',
      '1858 में ऐसा करने वाले एक गेंदबाज़ के लिए चंदा जमा हुआ और उससे ख़रीदी टोपी उसे भेंट की गई।',
    ],
  },
  {
    slug: 'payyoli-express',
    level: 'intermediate',
    ask: [
      'Which athlete is called the "Payyoli Express"?',
      '"पय्योली एक्सप्रेस" किस एथलीट को कहा जाता है?',
    ],
    right: ['P. T. Usha', 'पी. टी. उषा'],
    wrong: [
      ['Hima Das', 'हिमा दास'],
      ['Anju Bobby George', 'अंजू बॉबी जॉर्ज'],
      ['Dutee Chand', 'दुती चंद'],
    ],
    why: [
      'At the Olympics of 1984 she missed a medal by one hundredth of a second.',
      '1984 के ओलंपिक में वे सेकंड के सौवें हिस्से से पदक चूक गईं।',
    ],
  },
  {
    slug: 'ways-to-be-out',
    level: 'beginner',
    ask: [
      'Which of these send a batter back to the pavilion?',
      'इनमें से किन तरीक़ों से बल्लेबाज़ आउट होता है?',
    ],
    right: ['Stumped', 'स्टंपिंग'],
    alsoRight: [['Hit wicket', 'हिट विकेट']],
    wrong: [
      ['Leg bye', 'लेग बाई'],
      ['No-ball', 'नो-बॉल'],
    ],
    why: [
      'Hit wicket means that the batter has knocked down the stumps himself or herself.',
      'हिट विकेट यानी बल्लेबाज़ ने ख़ुद ही अपने स्टंप गिरा दिए।',
    ],
  },
  {
    slug: 'triathlon',
    level: 'intermediate',
    ask: [
      'Running is one part of a triathlon. Which are the others?',
      'ट्रायथलॉन का एक हिस्सा दौड़ है। बाक़ी दो कौन-से हैं?',
    ],
    right: ['Swimming', 'तैराकी'],
    alsoRight: [['Cycling', 'साइकिल चलाना']],
    wrong: [
      ['Rowing', 'नौकायन'],
      ['Shooting', 'निशानेबाज़ी'],
    ],
    why: [
      'The order is always swim, ride, run. The clock does not stop while they change clothes.',
      'क्रम हमेशा तैरना, साइकिल, दौड़ रहता है। कपड़े बदलते समय भी घड़ी नहीं रुकती।',
    ],
  },
  {
    slug: 'balls-by-size',
    level: 'beginner',
    ask: [
      'Put these balls in order, from the smallest to the largest.',
      'इन गेंदों को सबसे छोटी से सबसे बड़ी के क्रम में लगाइए।',
    ],
    order: [
      ['Table tennis ball', 'टेबल टेनिस की गेंद'],
      ['Tennis ball', 'टेनिस की गेंद'],
      ['Football', 'फ़ुटबॉल'],
      ['Basketball', 'बास्केटबॉल'],
    ],
    why: [
      'A table tennis ball measures 4 cm and weighs less than 3 grams.',
      'टेबल टेनिस की गेंद 4 सेंटीमीटर की होती है और उसका वज़न 3 ग्राम से भी कम होता है।',
    ],
  },
  {
    slug: 'players-and-sports',
    level: 'beginner',
    ask: ['Match each player with the sport.', 'हर खिलाड़ी को उसके खेल से मिलाइए।'],
    pairs: [
      [
        ['Mithali Raj', 'मिताली राज'],
        ['Cricket', 'क्रिकेट'],
      ],
      [
        ['P. V. Sindhu', 'पी. वी. सिंधु'],
        ['Badminton', 'बैडमिंटन'],
      ],
      [
        ['Sania Mirza', 'सानिया मिर्ज़ा'],
        ['Tennis', 'टेनिस'],
      ],
      [
        ['Sunil Chhetri', 'सुनील छेत्री'],
        ['Football', 'फ़ुटबॉल'],
      ],
    ],
    why: [
      'P. V. Sindhu was the first Indian woman to win two Olympic medals.',
      'पी. वी. सिंधु दो ओलंपिक पदक जीतने वाली पहली भारतीय महिला हैं।',
    ],
  },
  {
    slug: 'words-and-sports',
    level: 'intermediate',
    ask: [
      'In which sport do you hear these words? Match them.',
      'ये शब्द किस खेल में सुनाई देते हैं? मिलाइए।',
    ],
    pairs: [
      [
        ['Googly', 'गुगली'],
        ['Cricket', 'क्रिकेट'],
      ],
      [
        ['Slam dunk', 'स्लैम डंक'],
        ['Basketball', 'बास्केटबॉल'],
      ],
      [
        ['Checkmate', 'शह-मात'],
        ['Chess', 'शतरंज'],
      ],
      [
        ['Birdie', 'बर्डी'],
        ['Golf', 'गोल्फ़'],
      ],
    ],
    why: [
      'A birdie is one stroke better than expected, an eagle two and an albatross three.',
      'बर्डी यानी तय से एक शॉट कम, ईगल यानी दो कम और ऐल्बाट्रॉस यानी तीन कम।',
    ],
  },
  {
    slug: 'shuttlecock-feathers',
    level: 'advance',
    ask: [
      'How many feathers does a tournament shuttlecock have?',
      'प्रतियोगिता वाली शटलकॉक में कितने पंख होते हैं?',
    ],
    scale: [6, 30],
    correct: 16,
    why: [
      'They come from geese or ducks, all from the same wing, so that the shuttle spins one way.',
      'ये हंस या बत्तख़ के एक ही ओर के पंखों से आते हैं, ताकि शटल एक ही दिशा में घूमे।',
    ],
  },
  {
    slug: 'cricket-pitch-yards',
    level: 'intermediate',
    ask: [
      'How many yards lie between the two wickets on a cricket pitch?',
      'क्रिकेट पिच पर दोनों विकेटों के बीच कितने गज़ की दूरी होती है?',
    ],
    scale: [10, 40],
    correct: 22,
    why: [
      'That is one chain, an old measure of surveyors: a little over 20 metres.',
      'यह ज़मीन नापने की पुरानी इकाई "एक चेन" है, यानी 20 मीटर से कुछ ज़्यादा।',
    ],
  },
  {
    slug: 'lbw',
    level: 'beginner',
    ask: ['What does LBW stand for in cricket?', 'क्रिकेट में एलबीडब्ल्यू का पूरा रूप क्या है?'],
    row: [
      ['Leg', 'लेग'],
      ['Before', 'बिफ़ोर'],
      ['Wicket', 'विकेट'],
    ],
    others: [
      ['Ball', 'बॉल'],
      ['Wide', 'वाइड'],
    ],
    why: [
      'Without this rule batters could simply guard the stumps with their pads.',
      'यह नियम न हो तो बल्लेबाज़ बस पैड अड़ाकर स्टंप बचाता रहे।',
    ],
  },
  {
    slug: 'drs',
    level: 'intermediate',
    ask: [
      'A captain asks for the DRS. What does it stand for?',
      'कप्तान ने डीआरएस माँगा। इसका पूरा रूप बनाइए।',
    ],
    row: [
      ['Decision', 'डिसीज़न'],
      ['Review', 'रिव्यू'],
      ['System', 'सिस्टम'],
    ],
    others: [
      ['Replay', 'रिप्ले'],
      ['Direct', 'डायरेक्ट'],
    ],
    why: [
      'It was first tried in a Test between Sri Lanka and India in 2008.',
      'इसे सबसे पहले 2008 में श्रीलंका और भारत के बीच एक टेस्ट में आज़माया गया।',
    ],
  },
  {
    slug: 'riddle-carrom',
    level: 'beginner',
    ask: [
      'I have a queen but no king. I have four pockets but no trousers. A little powder makes me faster. Which game am I?',
      'मेरे पास रानी है पर राजा नहीं। चार जेबें हैं पर पतलून नहीं। थोड़ा पाउडर डालो तो और तेज़ हो जाऊँ। मैं कौन-सा खेल हूँ?',
    ],
    reveal: 'text',
    right: ['Carrom', 'कैरम'],
    wrong: [
      ['Chess', 'शतरंज'],
      ['Billiards', 'बिलियर्ड्स'],
      ['Ludo', 'लूडो'],
    ],
    why: [
      'Whoever pockets the red queen must cover her with another piece of their own.',
      'लाल रानी को जेब में डालने वाले को उसे अपनी एक और गोटी से "कवर" करना पड़ता है।',
    ],
  },
  {
    slug: 'riddle-tendulkar',
    level: 'beginner',
    ask: [
      'I played my first Test at 16, wore the number 10 and made a hundred hundreds for India. Who am I?',
      'मैंने 16 साल की उम्र में पहला टेस्ट खेला, मेरी जर्सी का नंबर 10 था और मैंने भारत के लिए सौ शतक बनाए। मैं कौन हूँ?',
    ],
    reveal: 'text',
    right: ['Sachin Tendulkar', 'सचिन तेंदुलकर'],
    wrong: [
      ['Rahul Dravid', 'राहुल द्रविड़'],
      ['Virat Kohli', 'विराट कोहली'],
      ['Sourav Ganguly', 'सौरव गांगुली'],
    ],
    why: [
      '51 of them came in Tests and 49 in one-day matches.',
      'इनमें से 51 टेस्ट में आए और 49 एकदिवसीय मैचों में।',
    ],
  },
  {
    slug: 'curling-reveal',
    level: 'intermediate',
    ask: ['In which sport does this slide over the ice?', 'यह किस खेल में बर्फ़ पर फिसलता है?'],
    picture: 'curling_stone',
    reveal: 'picture',
    right: ['Curling', 'कर्लिंग'],
    wrong: [
      ['Ice hockey', 'आइस हॉकी'],
      ['Bowling', 'बोलिंग'],
      ['Bobsleigh', 'बॉबस्ले'],
    ],
    why: [
      'Players sweep the ice in front of the granite stone to lead it further and straighter.',
      'खिलाड़ी ग्रेनाइट के इस पत्थर के आगे बर्फ़ रगड़ते हैं, ताकि वह और दूर और सीधा जाए।',
    ],
  },
  {
    slug: 'umpire-wide',
    level: 'beginner',
    ask: ['What is this cricket umpire signalling?', 'क्रिकेट अंपायर क्या इशारा कर रहा है?'],
    picture: 'umpire_wide_scene',
    right: ['Wide', 'वाइड'],
    wrong: [
      ['Six', 'छक्का'],
      ['Out', 'आउट'],
      ['Bye', 'बाई'],
    ],
    why: [
      'The ball passed out of reach: one run more, and the bowler has to bowl it again.',
      'गेंद पहुँच से बाहर गई: एक रन अतिरिक्त मिलता है और गेंद दोबारा डालनी पड़ती है।',
    ],
  },
  {
    slug: 'chequered-flag',
    level: 'beginner',
    ask: [
      'A driver sees this flag in a motor race. What does it mean?',
      'मोटर रेस में ड्राइवर को यह झंडा दिखा। इसका क्या मतलब है?',
    ],
    picture: 'chequered_flag',
    right: ['The race is over', 'रेस ख़त्म हुई'],
    wrong: [
      ['Danger on the track', 'ट्रैक पर ख़तरा है'],
      ['Let a faster car pass', 'तेज़ गाड़ी को आगे जाने दो'],
      ['It has started to rain', 'बारिश शुरू हो गई'],
    ],
    why: [
      'Yellow warns of danger, and blue asks a slower driver to make way.',
      'पीला झंडा ख़तरे की चेतावनी देता है और नीला धीमे ड्राइवर से रास्ता माँगता है।',
    ],
  },
  {
    slug: 'fielding-point',
    level: 'advance',
    ask: [
      'The batter is right-handed. What is the marked fielding position called?',
      'बल्लेबाज़ दाएँ हाथ का है। निशान वाली फ़ील्डिंग पोज़ीशन को क्या कहते हैं?',
    ],
    picture: 'fielding_point',
    right: ['Point', 'पॉइंट'],
    wrong: [
      ['Square leg', 'स्क्वायर लेग'],
      ['Mid-on', 'मिड-ऑन'],
      ['Long-off', 'लॉन्ग-ऑफ़'],
    ],
    why: [
      'Point stands level with the batter on the off side; square leg is its mirror image.',
      'पॉइंट ऑफ़ साइड पर बल्लेबाज़ की सीध में होता है; दूसरी ओर ठीक वैसी ही जगह स्क्वायर लेग है।',
    ],
  },
  {
    slug: 'boxing-bell',
    level: 'beginner',
    ask: [
      'Three minutes of work, then this sound and a minute on a stool. Which sport?',
      'तीन मिनट की मेहनत, फिर यह आवाज़ और एक मिनट स्टूल पर आराम। कौन-सा खेल है?',
    ],
    sound: 'ring_bell',
    right: ['Boxing', 'मुक्केबाज़ी'],
    wrong: [
      ['Judo', 'जूडो'],
      ['Gymnastics', 'जिमनास्टिक'],
      ['Weightlifting', 'भारोत्तोलन'],
    ],
    why: [
      'The boxing "ring" is square. The name comes from the circle of people who once stood around.',
      'मुक्केबाज़ी का "रिंग" चौकोर होता है। नाम उस घेरे से आया जो कभी दर्शक बनाकर खड़े होते थे।',
    ],
  },
  {
    slug: 'table-tennis-sound',
    level: 'beginner',
    ask: ['Which sport do you hear?', 'यह किस खेल की आवाज़ है?'],
    sound: 'table_tennis',
    right: ['Table tennis', 'टेबल टेनिस'],
    wrong: [
      ['Golf', 'गोल्फ़'],
      ['Archery', 'तीरंदाज़ी'],
      ['Swimming', 'तैराकी'],
    ],
    why: [
      'Listen to the light ball: bat, table, bat, table. That is where "ping-pong" comes from.',
      'हल्की गेंद सुनिए: बल्ला, मेज़, बल्ला, मेज़। इसी से "पिंग-पॉन्ग" नाम पड़ा।',
    ],
  },
  {
    slug: 'umpire-six',
    level: 'beginner',
    ask: ['Which signal stands for a six in cricket?', 'क्रिकेट में छक्के का इशारा कौन-सा है?'],
    right: { text: ['Both arms up', 'दोनों हाथ ऊपर'], picture: 'umpire_six' },
    wrong: [
      { text: ['One finger up', 'एक उँगली ऊपर'], picture: 'umpire_out' },
      { text: ['Both arms out', 'दोनों हाथ फैले हुए'], picture: 'umpire_wide' },
      { text: ['One arm out', 'एक हाथ फैला हुआ'], picture: 'umpire_no_ball' },
    ],
    why: ['The others mean out, wide and no-ball.', 'बाक़ी इशारे हैं: आउट, वाइड और नो-बॉल।'],
  },
  {
    slug: 'badminton-gear',
    level: 'beginner',
    ask: ['Which of these is used in badminton?', 'इनमें से बैडमिंटन में किसका इस्तेमाल होता है?'],
    right: { text: ['Racket and shuttlecock', 'रैकेट और शटलकॉक'], picture: 'badminton' },
    wrong: [
      { text: ['Racket and ball', 'रैकेट और गेंद'], picture: 'tennis' },
      { text: ['Small bat and ball', 'छोटा बल्ला और गेंद'], picture: 'ping_pong' },
      { text: ['Stick with a net', 'जाली वाली छड़ी'], picture: 'lacrosse' },
    ],
    why: [
      'Its modern rules were first written down in Pune, where it was called "Poona".',
      'इसके शुरुआती आधुनिक नियम पुणे में लिखे गए, जहाँ इसे "पूना" कहा जाता था।',
    ],
  },
  {
    slug: 'starting-gun',
    level: 'intermediate',
    ask: ['What starts the 100 metres at the Olympics?', 'ओलंपिक में 100 मीटर की दौड़ किससे शुरू होती है?'],
    right: { text: ['A gunshot', 'पिस्तौल की आवाज़'], sound: 'starting_gun' },
    wrong: [
      { text: ['A whistle', 'सीटी'], sound: 'whistle' },
      { text: ['A bell', 'घंटी'], sound: 'ring_bell' },
      { text: ['A drum', 'ढोल'], sound: 'drum' },
    ],
    why: [
      'Today it is an electronic bang from a speaker behind each runner, so that all hear it at once.',
      'आज यह इलेक्ट्रॉनिक धमाका हर धावक के पीछे लगे स्पीकर से आता है, ताकि सब एक साथ सुनें।',
    ],
  },
];
