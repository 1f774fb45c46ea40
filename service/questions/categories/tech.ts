/*
 * Supplies the technology questions, covering computing, space flight, signals and circuits, as a
 * constant array in the same entry format as the sports list. An entry's fields select the kind of
 * task, and its solution sits beside the prompt, so the data must not be shown to a player
 * unfiltered before answering. Picture and sound keys stand either on the entry, where they belong
 * to the prompt, or inside each option, where the player compares the media themselves. The
 * explanation in why often gives away the answer, so it only makes sense once the question has
 * been settled.
 */
import type { Item } from '../item';

/**
 * A scale question may accept a range: 'satellites-in-one-launch' has correct [98, 110] around the
 * true 104, whereas 'first-sms-year' names the single value 1992. Several explanations depend on
 * the wrong options, so edit them together: 'undo-keys' explains C, P and S, and 'resistor-symbol'
 * lists cell, lamp and switch in option order. Others depend on the picture: 'binary_lamps' must
 * show 8 and 2 lit, giving 8 + 2 = 10, and 'gears' needs an odd number of wheels in a row, because
 * neighbours reverse direction and only then does the last turn like the first.
 */
export const tech: Item[] = [
  {
    slug: 'web-inventor',
    level: 'intermediate',
    ask: ['Who invented the World Wide Web?', 'वर्ल्ड वाइड वेब का आविष्कार किसने किया?'],
    right: ['Tim Berners-Lee', 'टिम बर्नर्स-ली'],
    wrong: [
      ['Bill Gates', 'बिल गेट्स'],
      ['Steve Jobs', 'स्टीव जॉब्स'],
      ['Alan Turing', 'एलन ट्यूरिंग'],
    ],
    why: [
      'He worked at CERN, the physics laboratory near Geneva, which gave the web to everybody for free.',
      'वे जिनेवा के पास भौतिकी प्रयोगशाला सर्न में काम करते थे, जिसने वेब सबको मुफ़्त में दे दिया।',
    ],
  },
  {
    slug: 'chandrayaan-3-lander',
    level: 'beginner',
    ask: [
      'What is the name of the lander that Chandrayaan-3 set down on the Moon?',
      'चंद्रयान-3 का जो लैंडर चाँद पर उतरा, उसका नाम क्या है?',
    ],
    right: ['Vikram', 'विक्रम'],
    wrong: [
      ['Pragyan', 'प्रज्ञान'],
      ['Aryabhata', 'आर्यभट'],
      ['Rohini', 'रोहिणी'],
    ],
    why: [
      'Pragyan is the little rover that rolled out of it. Vikram is named after Vikram Sarabhai.',
      'प्रज्ञान वह छोटा रोवर है जो इसमें से निकला। विक्रम का नाम विक्रम साराभाई के नाम पर है।',
    ],
  },
  {
    slug: 'bits-in-a-byte',
    level: 'beginner',
    ask: ['How many bits make one byte?', 'एक बाइट में कितने बिट होते हैं?'],
    right: '8',
    wrong: ['2', '10', '100'],
    why: [
      'Eight switches, each on or off, can be set in 256 different ways.',
      'आठ स्विच, हर एक चालू या बंद, कुल 256 अलग-अलग तरीक़ों से लग सकते हैं।',
    ],
  },
  {
    slug: 'first-indian-satellite',
    level: 'beginner',
    ask: ["What was India's first satellite called?", 'भारत के पहले उपग्रह का नाम क्या था?'],
    right: ['Aryabhata', 'आर्यभट'],
    wrong: [
      ['Bhaskara', 'भास्कर'],
      ['Apple', 'एप्पल'],
      ['INSAT-1A', 'इनसैट-1ए'],
    ],
    why: [
      'It was named after the mathematician and went into space on a Soviet rocket in 1975.',
      'इसका नाम महान गणितज्ञ पर रखा गया और 1975 में यह सोवियत रॉकेट से अंतरिक्ष में गया।',
    ],
  },
  {
    slug: 'bluetooth-name',
    level: 'intermediate',
    ask: ['Bluetooth is named after whom?', 'ब्लूटूथ का नाम किस पर रखा गया है?'],
    right: ['A Viking king', 'एक वाइकिंग राजा'],
    wrong: [
      ['A dentist', 'एक दंत-चिकित्सक'],
      ['A whale in a film', 'फ़िल्म की एक व्हेल'],
      ['A pirate', 'एक समुद्री डाकू'],
    ],
    why: [
      'King Harald "Bluetooth" brought Denmark together, as the technology brings devices together.',
      'राजा हैराल्ड "ब्लूटूथ" ने डेनमार्क को जोड़ा था, जैसे यह तकनीक उपकरणों को जोड़ती है।',
    ],
  },
  {
    slug: 'first-real-bug',
    level: 'advance',
    ask: [
      'In 1947 engineers taped a real "bug" from their computer into the logbook. What was it?',
      '1947 में इंजीनियरों ने कंप्यूटर से निकला असली "बग" अपनी डायरी में चिपकाया। वह क्या था?',
    ],
    right: ['A moth', 'पतंगा'],
    wrong: [
      ['A cockroach', 'तिलचट्टा'],
      ['A spider', 'मकड़ी'],
      ['An ant', 'चींटी'],
    ],
    why: [
      'It had got stuck in a switch of the Harvard Mark II. The page is kept in a museum in Washington.',
      'वह हार्वर्ड मार्क II के एक स्विच में फँस गया था। वह पन्ना वॉशिंगटन के संग्रहालय में रखा है।',
    ],
  },
  {
    slug: 'chip-material',
    level: 'beginner',
    ask: [
      'Most computer chips are made from which material?',
      'कंप्यूटर की ज़्यादातर चिप किस पदार्थ से बनती हैं?',
    ],
    right: ['Silicon', 'सिलिकॉन'],
    wrong: [
      ['Copper', 'ताँबा'],
      ['Aluminium', 'ऐल्युमिनियम'],
      ['Graphite', 'ग्रेफ़ाइट'],
    ],
    why: [
      'Silicon hides in ordinary sand. It gave Silicon Valley its name.',
      'सिलिकॉन साधारण रेत में छिपा होता है। सिलिकॉन वैली का नाम इसी से पड़ा।',
    ],
  },
  {
    slug: 'python-name',
    level: 'advance',
    ask: [
      'Where does the programming language Python get its name?',
      'प्रोग्रामिंग भाषा पायथन का नाम कहाँ से आया?',
    ],
    right: ['A British comedy group', 'एक ब्रिटिश कॉमेडी मंडली से'],
    wrong: [
      ["Its maker's pet snake", 'निर्माता के पालतू साँप से'],
      ['A Greek god', 'एक यूनानी देवता से'],
      ['A mountain in Java', 'जावा के एक पहाड़ से'],
    ],
    why: [
      'Its maker Guido van Rossum was a fan of "Monty Python\'s Flying Circus".',
      'इसके निर्माता गीडो वैन रॉसम "मोंटी पायथन्स फ़्लाइंग सर्कस" के दीवाने थे।',
    ],
  },
  {
    slug: 'undo-keys',
    level: 'beginner',
    ask: [
      'On a Windows keyboard, which keys undo your last step?',
      'विंडोज़ के कीबोर्ड पर पिछला क़दम किन बटनों से वापस होता है?',
    ],
    right: 'Ctrl + Z',
    wrong: ['Ctrl + C', 'Ctrl + P', 'Ctrl + S'],
    why: ['C copies, P prints and S saves.', 'C कॉपी करता है, P प्रिंट और S सेव।'],
  },
  {
    slug: 'first-programmer',
    level: 'intermediate',
    ask: [
      'Who is often called the first computer programmer?',
      'दुनिया की पहली कंप्यूटर प्रोग्रामर अक्सर किसे कहा जाता है?',
    ],
    right: ['Ada Lovelace', 'एडा लवलेस'],
    wrong: [
      ['Marie Curie', 'मैरी क्यूरी'],
      ['Florence Nightingale', 'फ़्लोरेंस नाइटिंगेल'],
      ['Rosalind Franklin', 'रोज़लिंड फ़्रैंकलिन'],
    ],
    why: [
      'In 1843 she described how a machine that was never finished could compute a row of numbers.',
      '1843 में उन्होंने लिखा कि एक मशीन, जो कभी पूरी नहीं बनी, संख्याओं की गणना कैसे कर सकती है।',
    ],
  },
  {
    slug: 'input-devices',
    level: 'beginner',
    ask: [
      'Which of these put information into a computer?',
      'इनमें से कौन-से उपकरण कंप्यूटर में जानकारी डालते हैं?',
    ],
    right: ['Keyboard', 'कीबोर्ड'],
    alsoRight: [['Microphone', 'माइक्रोफ़ोन']],
    wrong: [
      ['Loudspeaker', 'लाउडस्पीकर'],
      ['Projector', 'प्रोजेक्टर'],
    ],
    why: [
      'Loudspeakers and projectors bring information out.',
      'लाउडस्पीकर और प्रोजेक्टर जानकारी बाहर लाते हैं।',
    ],
  },
  {
    slug: 'programming-languages',
    level: 'intermediate',
    ask: ['Which of these are programming languages?', 'इनमें से कौन-सी प्रोग्रामिंग भाषाएँ हैं?'],
    right: ['Kotlin', 'कोटलिन'],
    alsoRight: [['Ruby', 'रूबी']],
    wrong: [
      ['Photoshop', 'फ़ोटोशॉप'],
      ['Ethernet', 'ईथरनेट'],
    ],
    why: [
      'Kotlin is named after an island near Saint Petersburg, Ruby after the gem.',
      'कोटलिन का नाम सेंट पीटर्सबर्ग के पास के एक द्वीप पर है और रूबी का माणिक रत्न पर।',
    ],
  },
  {
    slug: 'storage-units',
    level: 'beginner',
    ask: [
      'Put these in order, from the smallest to the largest.',
      'इन्हें सबसे छोटी से सबसे बड़ी इकाई के क्रम में लगाइए।',
    ],
    order: [
      ['Kilobyte', 'किलोबाइट'],
      ['Megabyte', 'मेगाबाइट'],
      ['Gigabyte', 'गीगाबाइट'],
      ['Terabyte', 'टेराबाइट'],
    ],
    why: [
      'Each is about a thousand times the one before. "Tera" comes from the Greek word for monster.',
      'हर इकाई पिछली से लगभग हज़ार गुना बड़ी है। "टेरा" यूनानी भाषा के "दैत्य" से आया है।',
    ],
  },
  {
    slug: 'storage-media-by-age',
    level: 'intermediate',
    ask: [
      'How did people keep data? Put these in order, the oldest first.',
      'लोग डेटा किस पर रखते आए हैं? सबसे पुराने से शुरू करके क्रम में लगाइए।',
    ],
    order: [
      ['Punched card', 'छिद्रित कार्ड'],
      ['Floppy disk', 'फ़्लॉपी डिस्क'],
      ['CD', 'सीडी'],
      ['USB stick', 'पेन ड्राइव'],
    ],
    why: [
      'Punched cards told looms which pattern to weave long before there were computers.',
      'कंप्यूटर से बहुत पहले छिद्रित कार्ड करघों को बताते थे कि कौन-सा नमूना बुनना है।',
    ],
  },
  {
    slug: 'missions-and-targets',
    level: 'intermediate',
    ask: [
      'What did these missions set out to explore? Match them.',
      'ये अंतरिक्ष मिशन किसका अध्ययन करने निकले? मिलाइए।',
    ],
    pairs: [
      [
        ['Chandrayaan-1', 'चंद्रयान-1'],
        ['The Moon', 'चंद्रमा'],
      ],
      [
        ['Mangalyaan', 'मंगलयान'],
        ['Mars', 'मंगल'],
      ],
      [
        ['Aditya-L1', 'आदित्य-एल1'],
        ['The Sun', 'सूर्य'],
      ],
      [
        ['Juno', 'जूनो'],
        ['Jupiter', 'बृहस्पति'],
      ],
    ],
    why: [
      'Mangalyaan reached its orbit around Mars at the very first attempt.',
      'मंगलयान पहली ही कोशिश में मंगल की कक्षा में पहुँच गया।',
    ],
  },
  {
    slug: 'first-sms-year',
    level: 'advance',
    ask: [
      'In which year did the first text message, "Merry Christmas", reach a phone?',
      'पहला एसएमएस "मेरी क्रिसमस" किस साल भेजा गया?',
    ],
    scale: [1980, 2010],
    correct: 1992,
    why: [
      'An engineer typed it on a computer, as phones could not write messages yet.',
      'इसे एक इंजीनियर ने कंप्यूटर पर लिखा, क्योंकि फ़ोन तब संदेश लिख ही नहीं सकते थे।',
    ],
  },
  {
    slug: 'satellites-in-one-launch',
    level: 'intermediate',
    ask: [
      'How many satellites did a single Indian rocket carry into space in February 2017?',
      'फ़रवरी 2017 में भारत का एक ही रॉकेट कितने उपग्रह अंतरिक्ष में ले गया?',
    ],
    scale: [1, 200],
    correct: [98, 110],
    why: [
      'There were 104, a record at the time. Most were no bigger than a shoebox.',
      'कुल 104, जो उस समय का रिकॉर्ड था। ज़्यादातर जूते के डिब्बे जितने छोटे थे।',
    ],
  },
  {
    slug: 'upi',
    level: 'beginner',
    ask: [
      'You scan and pay with UPI. What do the letters stand for?',
      'स्कैन किया और यूपीआई से भुगतान हो गया! यूपीआई का पूरा रूप बनाइए।',
    ],
    row: [
      ['Unified', 'यूनिफ़ाइड'],
      ['Payments', 'पेमेंट्स'],
      ['Interface', 'इंटरफ़ेस'],
    ],
    others: [
      ['Universal', 'यूनिवर्सल'],
      ['Internet', 'इंटरनेट'],
    ],
    why: [
      'It began in 2016 and moves money from bank to bank within seconds, day and night.',
      'इसकी शुरुआत 2016 में हुई। यह दिन-रात, कुछ ही सेकंड में एक बैंक से दूसरे बैंक पैसा पहुँचाता है।',
    ],
  },
  {
    slug: 'ram',
    level: 'beginner',
    ask: [
      'A new phone has more RAM. What do the letters stand for?',
      'नए फ़ोन में ज़्यादा रैम है। रैम का पूरा रूप बनाइए।',
    ],
    row: [
      ['Random', 'रैंडम'],
      ['Access', 'ऐक्सेस'],
      ['Memory', 'मेमोरी'],
    ],
    others: [
      ['Rapid', 'रैपिड'],
      ['Machine', 'मशीन'],
    ],
    why: [
      'It forgets everything when the power goes. Photos and apps rest in the storage.',
      'बिजली जाते ही यह सब भूल जाती है। तस्वीरें और ऐप स्टोरेज में रहते हैं।',
    ],
  },
  {
    slug: 'riddle-qr-code',
    level: 'beginner',
    ask: [
      'I am a square full of little squares. You cannot read me, but your camera can. Shops love me. What am I?',
      'मैं छोटे-छोटे चौकोरों से भरा एक चौकोर हूँ। तुम मुझे नहीं पढ़ सकते, पर तुम्हारा कैमरा पढ़ लेता है। दुकानों का चहेता हूँ। मैं क्या हूँ?',
    ],
    reveal: 'text',
    right: ['QR code', 'क्यूआर कोड'],
    wrong: [
      ['Chessboard', 'शतरंज की बिसात'],
      ['Crossword', 'वर्ग पहेली'],
      ['Password', 'पासवर्ड'],
    ],
    why: [
      'QR means "quick response". A Japanese company made it to keep track of car parts.',
      'क्यूआर यानी "क्विक रिस्पॉन्स"। जापान की एक कंपनी ने इसे कार के पुर्ज़ों पर नज़र रखने के लिए बनाया था।',
    ],
  },
  {
    slug: 'riddle-at-sign',
    level: 'intermediate',
    ask: [
      'Traders once wrote me before a price. In 1971 an engineer needed me, and since then I stand in every e-mail address. Which sign am I?',
      'कभी व्यापारी मुझे दाम से पहले लिखते थे। 1971 में एक इंजीनियर को मेरी ज़रूरत पड़ी, और तब से मैं हर ईमेल पते में हूँ। मैं कौन-सा चिह्न हूँ?',
    ],
    reveal: 'text',
    right: '@',
    wrong: ['#', '&', '%'],
    why: [
      "The Italians call it a snail, the Dutch a monkey's tail.",
      'इटली में इसे घोंघा कहते हैं और नीदरलैंड में बंदर की पूँछ।',
    ],
  },
  {
    slug: 'floppy-reveal',
    level: 'beginner',
    ask: [
      'It still means "save" in many programs. What is it?',
      'कई प्रोग्रामों में यह आज भी "सेव" का चिह्न है। यह क्या है?',
    ],
    picture: 'floppy_disk',
    reveal: 'picture',
    right: ['Floppy disk', 'फ़्लॉपी डिस्क'],
    wrong: [
      ['Memory card', 'मेमोरी कार्ड'],
      ['SIM card', 'सिम कार्ड'],
      ['Hard disk', 'हार्ड डिस्क'],
    ],
    why: [
      'It held 1.44 megabytes: a single photo from your phone would not fit.',
      'इसमें केवल 1.44 मेगाबाइट आते थे: आपके फ़ोन की एक तस्वीर भी न समाए।',
    ],
  },
  {
    slug: 'binary-lamps',
    level: 'intermediate',
    ask: [
      'Computers count like this: add up the lamps that are on. Which number is it?',
      'कंप्यूटर ऐसे ही गिनता है: जलते बल्बों को जोड़िए। कौन-सी संख्या बनी?',
    ],
    picture: 'binary_lamps',
    right: '10',
    wrong: ['5', '12', '101'],
    why: [
      'The lamps for 8 and 2 are on, and 8 + 2 = 10. Computers write it 1010.',
      '8 और 2 के बल्ब जल रहे हैं, और 8 + 2 = 10। कंप्यूटर इसे 1010 लिखता है।',
    ],
  },
  {
    slug: 'turning-gears',
    level: 'intermediate',
    ask: [
      'The first wheel turns clockwise. Which way does the last one turn?',
      'पहला पहिया घड़ी की दिशा में घूमता है। आख़िरी किस दिशा में घूमेगा?',
    ],
    picture: 'gears',
    right: ['Clockwise', 'घड़ी की दिशा में'],
    wrong: [
      ['Anticlockwise', 'घड़ी की उलटी दिशा में'],
      ['First one way, then the other', 'बारी-बारी दोनों दिशाओं में'],
      ['It cannot turn', 'घूम ही नहीं सकता'],
    ],
    why: [
      'Neighbours turn in opposite ways, so the first and the third agree.',
      'पड़ोसी पहिए उलटी दिशा में घूमते हैं, इसलिए पहला और तीसरा एक ही दिशा में घूमते हैं।',
    ],
  },
  {
    slug: 'pie-chart',
    level: 'beginner',
    ask: ['What is a chart like this called?', 'ऐसे चार्ट को क्या कहते हैं?'],
    picture: 'pie_chart',
    right: ['Pie chart', 'पाई चार्ट'],
    wrong: [
      ['Bar chart', 'बार चार्ट'],
      ['Line chart', 'लाइन चार्ट'],
      ['Flow chart', 'फ़्लो चार्ट'],
    ],
    why: [
      'Florence Nightingale, the nurse, was a master of round charts and saved lives with them.',
      'नर्स फ़्लोरेंस नाइटिंगेल गोल चार्ट बनाने में माहिर थीं, और उन्होंने इनसे जानें बचाईं।',
    ],
  },
  {
    slug: 'morse-sos',
    level: 'beginner',
    ask: [
      'What do these three short, three long and three short beeps mean?',
      'तीन छोटी, तीन लंबी और तीन छोटी बीप का क्या मतलब है?',
    ],
    sound: 'morse_sos',
    right: ['Help!', 'मदद चाहिए!'],
    wrong: [
      ['Good night', 'शुभ रात्रि'],
      ['Message received', 'संदेश मिल गया'],
      ['Battery low', 'बैटरी कम है'],
    ],
    why: [
      'It is SOS in Morse code, chosen because nobody can mistake it.',
      'यह मोर्स कोड में एसओएस है, जिसे इसलिए चुना गया कि कोई इसे ग़लत न समझे।',
    ],
  },
  {
    slug: 'passing-siren',
    level: 'advance',
    ask: [
      'A horn drives past you and its pitch drops. What is this effect called?',
      'हॉर्न बजाती गाड़ी पास से गुज़री और सुर नीचे गिर गया। इस प्रभाव को क्या कहते हैं?',
    ],
    sound: 'doppler',
    right: ['Doppler effect', 'डॉप्लर प्रभाव'],
    wrong: [
      ['Raman effect', 'रमन प्रभाव'],
      ['Greenhouse effect', 'ग्रीनहाउस प्रभाव'],
      ['Placebo effect', 'प्लेसीबो प्रभाव'],
    ],
    why: [
      'Sound waves are squeezed in front of the car and stretched behind it. Speed radar uses the same trick.',
      'ध्वनि तरंगें गाड़ी के आगे सिकुड़ती हैं और पीछे फैलती हैं। रफ़्तार नापने वाला रडार भी यही करता है।',
    ],
  },
  {
    slug: 'power-symbol',
    level: 'beginner',
    ask: [
      'Which sign do you press to switch a device on?',
      'उपकरण चालू करने के लिए कौन-सा चिह्न दबाते हैं?',
    ],
    right: { text: ['A broken circle with a line', 'खुला गोला और एक रेखा'], picture: 'sign_power' },
    wrong: [
      { text: ['Three arcs over a dot', 'बिंदु के ऊपर तीन चाप'], picture: 'sign_wireless' },
      { text: ['A toothed wheel', 'दाँतेदार पहिया'], picture: 'sign_settings' },
      { text: ['Three dots joined by lines', 'रेखाओं से जुड़े तीन बिंदु'], picture: 'sign_share' },
    ],
    why: ['It joins a 1 and a 0: on and off.', 'यह 1 और 0 से मिलकर बना है: चालू और बंद।'],
  },
  {
    slug: 'resistor-symbol',
    level: 'advance',
    ask: [
      'Which sign stands for a resistor in a circuit diagram?',
      'परिपथ के चित्र में प्रतिरोधक का चिह्न कौन-सा है?',
    ],
    right: { text: ['A zigzag line', 'टेढ़ी-मेढ़ी रेखा'], picture: 'circuit_resistor' },
    wrong: [
      { text: ['A long and a short bar', 'एक लंबी और एक छोटी पट्टी'], picture: 'circuit_cell' },
      { text: ['A circle with a cross', 'गोले में क्रॉस'], picture: 'circuit_lamp' },
      { text: ['A line with a gap', 'बीच से खुली रेखा'], picture: 'circuit_switch' },
    ],
    why: ['The others are a cell, a lamp and an open switch.', 'बाक़ी तीन हैं: सेल, बल्ब और खुला स्विच।'],
  },
  {
    slug: 'pure-tone',
    level: 'advance',
    ask: [
      'Which of these waves sounds the softest and purest, like a tuning fork?',
      'इनमें से कौन-सी तरंग स्वरित्र (ट्यूनिंग फ़ोर्क) जैसी सबसे कोमल और शुद्ध सुनाई देती है?',
    ],
    right: { text: ['Sine wave', 'साइन तरंग'], sound: 'wave_sine' },
    wrong: [
      { text: ['Square wave', 'वर्गाकार तरंग'], sound: 'wave_square' },
      { text: ['Sawtooth wave', 'आरी जैसी तरंग'], sound: 'wave_sawtooth' },
      { text: ['Pulse wave', 'स्पंद तरंग'], sound: 'wave_pulse' },
    ],
    why: [
      'It holds one single frequency. Sharp corners in a wave add a buzz of higher ones.',
      'इसमें केवल एक ही आवृत्ति होती है। तरंग के नुकीले कोने ऊँची आवृत्तियों की भनभनाहट जोड़ देते हैं।',
    ],
  },
  {
    slug: 'morse-shortest',
    level: 'intermediate',
    ask: [
      'In Morse code the commonest English letter is the shortest. Which letter is it?',
      'मोर्स कोड में अंग्रेज़ी का सबसे आम अक्षर सबसे छोटा है। वह कौन-सा है?',
    ],
    right: { text: 'E', sound: 'morse_e' },
    wrong: [
      { text: 'Q', sound: 'morse_q' },
      { text: 'J', sound: 'morse_j' },
      { text: 'Y', sound: 'morse_y' },
    ],
    why: [
      'One short beep is all it takes. Rare letters such as Q and J need four signs.',
      'इसके लिए बस एक छोटी बीप काफ़ी है। Q और J जैसे कम आने वाले अक्षरों को चार संकेत चाहिए।',
    ],
  },
];
