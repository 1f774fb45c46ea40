/*
 * Holds quiz questions on culture as plain data, typed as `Item` so that the compiler checks their
 * shape. The fields an entry has decide how it is played: choosing from options, sorting,
 * matching, picking a number on a scale or building a phrase. Texts for players come in pairs,
 * English first and Hindi second, and the two have to say the same, because the answer is written
 * once for both. `why` is the remark that goes with the answer.
 */
import type { Item } from '../item';

/**
 * The position of an answer often is the answer. `order` is written in its solved sequence, so in
 * 'festivals-of-the-year' moving Holi below Diwali would change what counts as right. In `pairs`
 * each inner couple belongs together, and `row` is the finished phrase while `others` holds words
 * that don't belong in it. A choice has four options in all: one `right` and three `wrong`, or, as
 * in 'classical-dances', `right`, one `alsoRight` and two `wrong`. On a `scale` the `correct`
 * number lies between the ends, such as 18 within 5 to 30.
 */
export const culture: Item[] = [
  {
    slug: 'garba-home',
    level: 'beginner',
    ask: ['Which state is the home of the Garba dance?', 'गरबा नृत्य किस राज्य की देन है?'],
    right: ['Gujarat', 'गुजरात'],
    wrong: [
      ['Kerala', 'केरल'],
      ['Assam', 'असम'],
      ['Punjab', 'पंजाब'],
    ],
    why: [
      'On the nights of Navratri, dancers circle a lamp or an image of the goddess.',
      'नवरात्रि की रातों में लोग दीपक या देवी की मूर्ति के चारों ओर घूमकर गरबा करते हैं।',
    ],
  },
  {
    slug: 'madhubani-home',
    level: 'beginner',
    ask: ['Madhubani painting comes from which state?', 'मधुबनी चित्रकला किस राज्य से आई है?'],
    right: ['Bihar', 'बिहार'],
    wrong: [
      ['Rajasthan', 'राजस्थान'],
      ['Kerala', 'केरल'],
      ['Goa', 'गोवा'],
    ],
    why: [
      'Women of the Mithila region have long painted it on the walls of their homes.',
      'मिथिला क्षेत्र की महिलाएँ लंबे समय से इसे अपने घरों की दीवारों पर बनाती आई हैं।',
    ],
  },
  {
    slug: 'onam-flower-carpet',
    level: 'intermediate',
    ask: ['What is the flower carpet of Onam called?', 'ओणम पर फूलों से बनने वाली रंगोली को क्या कहते हैं?'],
    right: ['Pookalam', 'पूक्कलम'],
    wrong: [
      ['Alpona', 'अल्पना'],
      ['Mandana', 'मांडना'],
      ['Phulkari', 'फुलकारी'],
    ],
    why: [
      'Alpona belongs to Bengal, Mandana to Rajasthan, and Phulkari is embroidery from Punjab.',
      'अल्पना बंगाल की है, मांडना राजस्थान का, और फुलकारी पंजाब की कढ़ाई है।',
    ],
  },
  {
    slug: 'ramcharitmanas-poet',
    level: 'beginner',
    ask: ['Who wrote the Ramcharitmanas?', 'रामचरितमानस की रचना किसने की?'],
    right: ['Tulsidas', 'तुलसीदास'],
    wrong: [
      ['Kabir', 'कबीर'],
      ['Surdas', 'सूरदास'],
      ['Rahim', 'रहीम'],
    ],
    why: [
      'He wrote it in Awadhi, the language that ordinary people around him spoke.',
      'उन्होंने इसे अवधी में लिखा, जो उनके आसपास के आम लोगों की भाषा थी।',
    ],
  },
  {
    slug: 'shakuntala-playwright',
    level: 'intermediate',
    ask: [
      'Who wrote the Sanskrit play "Abhijnanashakuntalam"?',
      'संस्कृत नाटक "अभिज्ञानशाकुंतलम्" किसने लिखा?',
    ],
    right: ['Kalidasa', 'कालिदास'],
    wrong: [
      ['Bhasa', 'भास'],
      ['Banabhatta', 'बाणभट्ट'],
      ['Bhavabhuti', 'भवभूति'],
    ],
    why: [
      'Translated into English in 1789, it charmed Europe; the poet Goethe wrote verses in its praise.',
      '1789 में अंग्रेज़ी अनुवाद के बाद यह यूरोप में छा गया; कवि गोएथे ने इसकी तारीफ़ में पंक्तियाँ लिखीं।',
    ],
  },
  {
    slug: 'nobel-literature-1913',
    level: 'beginner',
    ask: [
      'Which Indian won the Nobel Prize in Literature in 1913?',
      '1913 में साहित्य का नोबेल पुरस्कार किस भारतीय को मिला?',
    ],
    right: ['Rabindranath Tagore', 'रवींद्रनाथ टैगोर'],
    wrong: [
      ['Sarojini Naidu', 'सरोजिनी नायडू'],
      ['Munshi Premchand', 'मुंशी प्रेमचंद'],
      ['C. V. Raman', 'सी. वी. रमन'],
    ],
    why: [
      'He was the first writer from outside Europe to receive it. "Gitanjali" had won him readers everywhere.',
      'यह पुरस्कार पाने वाले वे यूरोप से बाहर के पहले लेखक थे। "गीतांजलि" ने उन्हें दुनिया भर में पाठक दिलाए।',
    ],
  },
  {
    slug: 'day-of-the-dead',
    level: 'beginner',
    ask: [
      'The colourful Day of the Dead is a famous festival of which country?',
      'रंग-बिरंगा "डे ऑफ़ द डेड" किस देश का मशहूर त्योहार है?',
    ],
    right: ['Mexico', 'मेक्सिको'],
    wrong: [
      ['Norway', 'नॉर्वे'],
      ['Egypt', 'मिस्र'],
      ['Thailand', 'थाईलैंड'],
    ],
    why: [
      'Families welcome the souls of their loved ones with marigolds, candles and favourite dishes.',
      'परिवार गेंदे के फूलों, मोमबत्तियों और पसंदीदा पकवानों से अपने बिछड़े प्रियजनों का स्वागत करते हैं।',
    ],
  },
  {
    slug: 'ikebana',
    level: 'intermediate',
    ask: [
      'What is the Japanese art of arranging flowers called?',
      'फूल सजाने की जापानी कला को क्या कहते हैं?',
    ],
    right: ['Ikebana', 'इकेबाना'],
    wrong: [
      ['Kabuki', 'काबुकी'],
      ['Origami', 'ओरिगामी'],
      ['Haiku', 'हाइकु'],
    ],
    why: [
      'Kabuki is theatre, origami is folded paper and haiku is a very short poem.',
      'काबुकी रंगमंच है, ओरिगामी काग़ज़ मोड़ने की कला और हाइकु बहुत छोटी कविता।',
    ],
  },
  {
    slug: 'ajanta-paintings',
    level: 'advance',
    ask: [
      'Whose life and past births do the cave paintings of Ajanta mostly show?',
      'अजंता की गुफाओं के चित्र मुख्य रूप से किसके जीवन और पूर्वजन्मों की कथाएँ कहते हैं?',
    ],
    right: ['The Buddha', 'गौतम बुद्ध'],
    wrong: [
      ['Mahavira', 'महावीर'],
      ['Krishna', 'कृष्ण'],
      ['Shivaji', 'शिवाजी'],
    ],
    why: [
      'The tales of his earlier births are called Jatakas. Many of them have animals as heroes.',
      'उनके पूर्वजन्मों की कहानियों को जातक कथाएँ कहते हैं। इनमें से कई के नायक जानवर हैं।',
    ],
  },
  {
    slug: 'classical-dances',
    level: 'intermediate',
    ask: ['Which of these are classical dances of India?', 'इनमें से कौन-से भारत के शास्त्रीय नृत्य हैं?'],
    right: ['Odissi', 'ओडिसी'],
    alsoRight: [['Kuchipudi', 'कुचिपुड़ी']],
    wrong: [
      ['Bhangra', 'भांगड़ा'],
      ['Ghoomar', 'घूमर'],
    ],
    why: [
      'Odissi comes from Odisha and Kuchipudi from Andhra Pradesh. Bhangra and Ghoomar are folk dances.',
      'ओडिसी ओडिशा से और कुचिपुड़ी आंध्र प्रदेश से है। भांगड़ा और घूमर लोकनृत्य हैं।',
    ],
  },
  {
    slug: 'right-to-left',
    level: 'beginner',
    ask: [
      'Which of these languages are written from right to left?',
      'इनमें से कौन-सी भाषाएँ दाएँ से बाएँ लिखी जाती हैं?',
    ],
    right: ['Urdu', 'उर्दू'],
    alsoRight: [['Hebrew', 'हिब्रू']],
    wrong: [
      ['Greek', 'यूनानी'],
      ['Tamil', 'तमिल'],
    ],
    why: [
      'Their numbers, however, are written from left to right, with the biggest place first.',
      'मज़े की बात यह है कि इनमें भी संख्याएँ बाएँ से दाएँ ही लिखी जाती हैं।',
    ],
  },
  {
    slug: 'festivals-of-the-year',
    level: 'beginner',
    ask: [
      'Put these festivals in the order of the year, starting from January.',
      'इन त्योहारों को साल के क्रम में लगाइए, जनवरी से शुरू करके।',
    ],
    order: [
      ['Makar Sankranti', 'मकर संक्रांति'],
      ['Holi', 'होली'],
      ['Raksha Bandhan', 'रक्षाबंधन'],
      ['Diwali', 'दिवाली'],
    ],
    why: [
      'Makar Sankranti follows the sun, so its date hardly moves. The other three follow the moon.',
      'मकर संक्रांति सूर्य से तय होती है, इसलिए उसकी तारीख़ लगभग वही रहती है। बाक़ी तीनों चाँद से तय होते हैं।',
    ],
  },
  {
    slug: 'ashramas',
    level: 'advance',
    ask: [
      'Put the four ashramas, the stages of life, in order from youth to old age.',
      'जीवन के चार आश्रमों को युवावस्था से बुढ़ापे तक क्रम में लगाइए।',
    ],
    order: [
      ['Brahmacharya', 'ब्रह्मचर्य'],
      ['Grihastha', 'गृहस्थ'],
      ['Vanaprastha', 'वानप्रस्थ'],
      ['Sannyasa', 'संन्यास'],
    ],
    why: [
      'Student, householder, forest dweller and finally one who has let go of everything.',
      'पहले विद्यार्थी, फिर गृहस्थ, फिर वन की ओर, और अंत में सब कुछ छोड़ देने वाला।',
    ],
  },
  {
    slug: 'dances-and-states',
    level: 'beginner',
    ask: ['Match each dance with its state.', 'हर नृत्य को उसके राज्य से मिलाइए।'],
    pairs: [
      [
        ['Kathakali', 'कथकली'],
        ['Kerala', 'केरल'],
      ],
      [
        ['Bihu', 'बिहू'],
        ['Assam', 'असम'],
      ],
      [
        ['Bhangra', 'भांगड़ा'],
        ['Punjab', 'पंजाब'],
      ],
      [
        ['Lavani', 'लावणी'],
        ['Maharashtra', 'महाराष्ट्र'],
      ],
    ],
    why: [
      "A Kathakali dancer's make-up alone can take several hours.",
      'कथकली के कलाकार को केवल शृंगार में ही कई घंटे लग सकते हैं।',
    ],
  },
  {
    slug: 'festivals-and-countries',
    level: 'intermediate',
    ask: [
      'Match each festival with the country it comes from.',
      'हर त्योहार को उस देश से मिलाइए जहाँ से वह आया है।',
    ],
    pairs: [
      [
        ['Oktoberfest', 'ओक्टोबरफ़ेस्ट'],
        ['Germany', 'जर्मनी'],
      ],
      [
        ['La Tomatina', 'ला टोमाटीना'],
        ['Spain', 'स्पेन'],
      ],
      [
        ['Songkran', 'सोंगक्रान'],
        ['Thailand', 'थाईलैंड'],
      ],
      [
        ['Nowruz', 'नौरोज़'],
        ['Iran', 'ईरान'],
      ],
    ],
    why: [
      'At La Tomatina people throw tomatoes, at Songkran water. Holi would feel at home with both.',
      'ला टोमाटीना में लोग टमाटर फेंकते हैं और सोंगक्रान में पानी। होली की याद आ ही जाती है।',
    ],
  },
  {
    slug: 'gita-chapters',
    level: 'intermediate',
    ask: ['How many chapters does the Bhagavad Gita have?', 'श्रीमद्भगवद्गीता में कितने अध्याय हैं?'],
    scale: [5, 30],
    correct: 18,
    why: [
      'The Mahabharata loves this number: it has 18 books and its war lasts 18 days.',
      'महाभारत का इस संख्या से ख़ास रिश्ता है: उसमें 18 पर्व हैं और युद्ध भी 18 दिन चला।',
    ],
  },
  {
    slug: 'teental-beats',
    level: 'advance',
    ask: [
      'How many beats make one full round of the rhythm Teental?',
      'तीनताल के एक आवर्तन में कितनी मात्राएँ होती हैं?',
    ],
    scale: [4, 24],
    correct: 16,
    why: [
      'They fall into four groups of four. The first beat, the "sam", is where all players meet again.',
      'ये चार-चार के चार विभागों में बँटी हैं। पहली मात्रा "सम" कहलाती है, जहाँ सब कलाकार फिर मिलते हैं।',
    ],
  },
  {
    slug: 'from-darkness-to-light',
    level: 'intermediate',
    ask: [
      'Build the Sanskrit line that means "From darkness lead me to light".',
      'वह संस्कृत पंक्ति बनाइए जिसका अर्थ है "मुझे अंधकार से प्रकाश की ओर ले चलो"।',
    ],
    row: [
      ['Tamaso', 'तमसो'],
      ['Ma', 'मा'],
      ['Jyotirgamaya', 'ज्योतिर्गमय'],
    ],
    others: [
      ['Asato', 'असतो'],
      ['Sadgamaya', 'सद्गमय'],
    ],
    why: [
      'It comes from the Brihadaranyaka Upanishad. "Asato ma sadgamaya" asks to be led from untruth to truth.',
      'यह बृहदारण्यक उपनिषद् से है। "असतो मा सद्गमय" का अर्थ है: मुझे असत्य से सत्य की ओर ले चलो।',
    ],
  },
  {
    slug: 'truth-goodness-beauty',
    level: 'beginner',
    ask: [
      'Truth, goodness, beauty: build the famous Sanskrit phrase in this order.',
      'सत्य, कल्याण, सौंदर्य: इसी क्रम में प्रसिद्ध संस्कृत वाक्यांश बनाइए।',
    ],
    row: [
      ['Satyam', 'सत्यम्'],
      ['Shivam', 'शिवम्'],
      ['Sundaram', 'सुंदरम्'],
    ],
    others: [
      ['Ahimsa', 'अहिंसा'],
      ['Jayate', 'जयते'],
    ],
    why: [
      "India's public broadcaster Doordarshan long carried these words as its motto.",
      'दूरदर्शन ने लंबे समय तक इन्हीं शब्दों को अपना ध्येय वाक्य बनाए रखा।',
    ],
  },
  {
    slug: 'riddle-eid',
    level: 'beginner',
    ask: [
      'I end a month of fasting. People look for the thin moon, hug their friends and share sweet sevaiyan. Which festival am I?',
      'मैं रोज़ों के महीने के बाद आता हूँ। लोग पतला चाँद ढूँढते हैं, गले मिलते हैं और मीठी सेवइयाँ बाँटते हैं। मैं कौन-सा त्योहार हूँ?',
    ],
    reveal: 'text',
    right: ['Eid al-Fitr', 'ईद-उल-फ़ित्र'],
    wrong: [
      ['Christmas', 'क्रिसमस'],
      ['Karva Chauth', 'करवा चौथ'],
      ['Lohri', 'लोहड़ी'],
    ],
    why: [
      'The name means "festival of breaking the fast".',
      'इस नाम का अर्थ है "रोज़ा खोलने का त्योहार"।',
    ],
  },
  {
    slug: 'riddle-sari',
    level: 'beginner',
    ask: [
      'I am several metres long but need no buttons and no stitches. Pleats and a pallu make me complete. What am I?',
      'मैं कई मीटर लंबी हूँ, पर मुझे न बटन चाहिए, न सिलाई। प्लीट्स और पल्लू से मैं पूरी होती हूँ। मैं क्या हूँ?',
    ],
    reveal: 'text',
    right: ['Sari', 'साड़ी'],
    wrong: [
      ['Kurti', 'कुर्ती'],
      ['Lehenga', 'लहँगा'],
      ['Sherwani', 'शेरवानी'],
    ],
    why: [
      'There are dozens of ways to drape it; many regions of India have one of their own.',
      'इसे पहनने के दर्जनों तरीक़े हैं; भारत के कई इलाक़ों का अपना अलग अंदाज़ है।',
    ],
  },
  {
    slug: 'nesting-dolls',
    level: 'beginner',
    ask: ['Which country is known for dolls like these?', 'ऐसी गुड़ियों के लिए कौन-सा देश मशहूर है?'],
    picture: 'nesting_dolls',
    reveal: 'picture',
    right: ['Russia', 'रूस'],
    wrong: [
      ['Brazil', 'ब्राज़ील'],
      ['Kenya', 'केन्या'],
      ['France', 'फ़्रांस'],
    ],
    why: [
      'A matryoshka opens in the middle, and inside waits a smaller one, and another, and another …',
      'मात्र्योश्का बीच से खुलती है; अंदर एक छोटी गुड़िया, उसके अंदर एक और छोटी, और फिर एक और …',
    ],
  },
  {
    slug: 'diya',
    level: 'beginner',
    ask: ['What appears behind the tiles?', 'टाइलों के पीछे क्या छिपा है?'],
    picture: 'diya',
    reveal: 'picture',
    right: ['A diya', 'दीया'],
    wrong: [
      ['A candle', 'मोमबत्ती'],
      ['A torch', 'मशाल'],
      ['A lantern', 'लालटेन'],
    ],
    why: [
      'Diwali is short for Deepavali: a row of lamps.',
      'दिवाली शब्द "दीपावली" से बना है, यानी दीपों की पंक्ति।',
    ],
  },
  {
    slug: 'kolam-pattern',
    level: 'intermediate',
    ask: [
      'Lines dance around dots on a Tamil doorstep. What is this pattern called?',
      'तमिल घरों के द्वार पर बिंदुओं के चारों ओर घूमती रेखाएँ! इस आकृति को क्या कहते हैं?',
    ],
    picture: 'kolam',
    right: ['Kolam', 'कोलम'],
    wrong: [
      ['Kalamkari', 'कलमकारी'],
      ['Warli', 'वारली'],
      ['Ikat', 'इकत'],
    ],
    why: [
      'It is drawn afresh in the morning, often with rice flour that ants and birds may eat.',
      'इसे सुबह नए सिरे से बनाया जाता है, अक्सर चावल के आटे से, जिसे चींटियाँ और चिड़ियाँ खा सकें।',
    ],
  },
  {
    slug: 'carp-streamers',
    level: 'advance',
    ask: [
      'In Japan, fish like these fly in the wind to mark which day?',
      'जापान में ऐसी मछलियाँ किस दिन के लिए हवा में लहराई जाती हैं?',
    ],
    picture: 'carp_streamers',
    right: ["Children's Day", 'बाल दिवस'],
    wrong: [
      ["Teachers' Day", 'शिक्षक दिवस'],
      ["New Year's Day", 'नववर्ष'],
      ['Republic Day', 'गणतंत्र दिवस'],
    ],
    why: [
      'The carp swims up waterfalls in legend: a wish that children grow strong. The day is 5 May.',
      'कथाओं में कार्प मछली झरना चढ़ जाती है, यानी कामना कि बच्चे भी मज़बूत बनें। यह दिन 5 मई को आता है।',
    ],
  },
  {
    slug: 'frere-jacques',
    level: 'intermediate',
    ask: [
      'Children sing this tune in dozens of languages. Which language did it start in?',
      'बच्चे यह धुन दर्जनों भाषाओं में गाते हैं। यह सबसे पहले किस भाषा में गाई गई?',
    ],
    sound: 'frere_jacques',
    right: ['French', 'फ़्रेंच'],
    wrong: [
      ['Russian', 'रूसी'],
      ['Japanese', 'जापानी'],
      ['Portuguese', 'पुर्तगाली'],
    ],
    why: [
      'It is "Frère Jacques": a monk has overslept and should ring the morning bells.',
      'यह "फ़्रेर ज़ाक" है: एक साधु सोता रह गया है, जबकि उसे सुबह की घंटियाँ बजानी हैं।',
    ],
  },
  {
    slug: 'wheel-of-dharma',
    level: 'beginner',
    ask: ['Which of these is the Wheel of Dharma?', 'इनमें से धर्मचक्र कौन-सा है?'],
    right: { text: ['A wheel with spokes', 'तीलियों वाला पहिया'], picture: 'wheel_of_dharma' },
    wrong: [
      { text: ['A circle of black and white', 'काला-सफ़ेद गोला'], picture: 'yin_yang' },
      { text: ['A candlestick with many arms', 'कई शाखाओं वाला दीपदान'], picture: 'menorah' },
      { text: ['A star with six points', 'छह कोनों वाला तारा'], picture: 'six_pointed_star' },
    ],
    why: [
      'It stands for the teaching of the Buddha. His first sermon, at Sarnath, set the wheel turning.',
      'यह बुद्ध के उपदेश का प्रतीक है। सारनाथ में दिए पहले उपदेश को "धर्मचक्र प्रवर्तन" कहते हैं।',
    ],
  },
  {
    slug: 'flamenco-instrument',
    level: 'intermediate',
    ask: [
      'Which instrument is at the heart of Spanish flamenco?',
      'स्पेन के फ़्लेमेंको संगीत की जान कौन-सा वाद्य है?',
    ],
    right: { text: ['Guitar', 'गिटार'], picture: 'guitar' },
    wrong: [
      { text: ['Accordion', 'अकॉर्डियन'], picture: 'accordion' },
      { text: ['Trumpet', 'तुरही'], picture: 'trumpet' },
      { text: ['Saxophone', 'सैक्सोफ़ोन'], picture: 'saxophone' },
    ],
    why: [
      'Singing, dancing, hand clapping and the guitar answer each other all evening.',
      'गायन, नृत्य, तालियाँ और गिटार पूरी शाम एक-दूसरे को जवाब देते रहते हैं।',
    ],
  },
  {
    slug: 'highest-svara',
    level: 'intermediate',
    ask: [
      'Within one octave, which of these notes is the highest?',
      'एक ही सप्तक में इनमें से सबसे ऊँचा स्वर कौन-सा है?',
    ],
    right: { text: ['Ni', 'नि'], sound: 'svara_ni' },
    wrong: [
      { text: ['Re', 'रे'], sound: 'svara_re' },
      { text: ['Ga', 'ग'], sound: 'svara_ga' },
      { text: ['Pa', 'प'], sound: 'svara_pa' },
    ],
    why: [
      'Sa, Re, Ga, Ma, Pa, Dha, Ni: the scale climbs step by step, and then Sa begins again.',
      'सा, रे, ग, म, प, ध, नि: स्वर सीढ़ी की तरह चढ़ते हैं, और फिर नया सा आ जाता है।',
    ],
  },
  {
    slug: 'struck-instrument',
    level: 'beginner',
    ask: [
      'Which of these instruments is played by striking it?',
      'इनमें से कौन-सा वाद्य थाप देकर बजाया जाता है?',
    ],
    right: { text: ['Dhol', 'ढोल'], sound: 'drum' },
    wrong: [
      { text: ['Bansuri', 'बाँसुरी'], sound: 'flute' },
      { text: ['Sitar', 'सितार'], sound: 'plucked_string' },
      { text: ['Violin', 'वायलिन'], sound: 'bowed_string' },
    ],
    why: [
      'You blow the bansuri, pluck the sitar and draw a bow over the violin.',
      'बाँसुरी फूँकी जाती है, सितार के तार छेड़े जाते हैं और वायलिन पर गज चलाया जाता है।',
    ],
  },
];
