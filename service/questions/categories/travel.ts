/*
 * Supplies the travel questions as one constant array of plain data, with wording given as pairs
 * of English first and Hindi second. There is no kind field: the keys an entry carries set its
 * form, such as `right` with `wrong` for a choice, `order` for a sequence, `pairs` for matching,
 * `scale` with `correct` for an estimate, and `row` with `others` for building a name. `picture`,
 * `sound` and `reveal` add media or a gradual disclosure to a choice. Whatever form is used,
 * `slug`, `level`, `ask` and `why` are present, and `why` holds the explanation that belongs to
 * the answer.
 */
import type { Item } from '../item';

/**
 * The annotation checks each entry against `Item`; without it `level` would widen to string and
 * the text pairs to string arrays. Choices total four options, so a second correct one in
 * `alsoRight` leaves two in `wrong`: Bhutan and Myanmar against Thailand and Maldives. `order` and
 * `row` are stored in solved sequence, so sorting them changes the answer. A `correct` pair is a
 * band within `scale`: 1851 to 1855 allows two years either side of 1853. Some `why` texts name
 * wrong options, as with yuan, won and baht, so change both together, in both languages.
 */
export const travel: Item[] = [
  {
    slug: 'pink-city',
    level: 'beginner',
    ask: ['Which Indian city is called the Pink City?', 'भारत के किस शहर को गुलाबी शहर कहते हैं?'],
    right: ['Jaipur', 'जयपुर'],
    wrong: [
      ['Jodhpur', 'जोधपुर'],
      ['Udaipur', 'उदयपुर'],
      ['Jaisalmer', 'जैसलमेर'],
    ],
    why: [
      'It was painted for a royal visit in 1876. Jodhpur is blue and Jaisalmer golden.',
      '1876 में एक शाही मेहमान के स्वागत में इसे रंगा गया था। जोधपुर नीला है और जैसलमेर सुनहरा।',
    ],
  },
  {
    slug: 'machu-picchu',
    level: 'intermediate',
    ask: ['In which country is Machu Picchu?', 'माचू पिच्चू किस देश में है?'],
    right: ['Peru', 'पेरू'],
    wrong: [
      ['Mexico', 'मेक्सिको'],
      ['Chile', 'चिली'],
      ['Colombia', 'कोलंबिया'],
    ],
    why: [
      'The Incas built it without mortar. Its stones fit so well that hardly a knife goes between them.',
      'इंका लोगों ने इसे बिना गारे के बनाया। पत्थर इतने सटीक जुड़े हैं कि बीच में चाक़ू भी मुश्किल से जाए।',
    ],
  },
  {
    slug: 'two-continents',
    level: 'intermediate',
    ask: ['Which big city lies on two continents?', 'कौन-सा बड़ा शहर दो महाद्वीपों में बसा है?'],
    right: ['Istanbul', 'इस्तांबुल'],
    wrong: [
      ['Athens', 'एथेंस'],
      ['Cairo', 'काहिरा'],
      ['Dubai', 'दुबई'],
    ],
    why: [
      'Ferries cross the Bosphorus from Europe to Asia in about twenty minutes, with tea on board.',
      'फ़ेरी बोस्फ़ोरस जलडमरूमध्य को पार कर बीस-एक मिनट में यूरोप से एशिया पहुँचा देती है, चाय के साथ।',
    ],
  },
  {
    slug: 'root-bridges',
    level: 'intermediate',
    ask: [
      'Where in India do people grow bridges from living tree roots?',
      'भारत में कहाँ लोग पेड़ों की जीवित जड़ों से पुल बनाते हैं?',
    ],
    right: ['Meghalaya', 'मेघालय'],
    wrong: [
      ['Himachal Pradesh', 'हिमाचल प्रदेश'],
      ['Tamil Nadu', 'तमिलनाडु'],
      ['Jharkhand', 'झारखंड'],
    ],
    why: [
      'They lead the roots of rubber fig trees across a stream. The bridge grows stronger every year.',
      'वे रबर के पेड़ों की जड़ों को नाले के पार ले जाते हैं। पुल हर साल और मज़बूत होता जाता है।',
    ],
  },
  {
    slug: 'capital-of-australia',
    level: 'intermediate',
    ask: ['What is the capital of Australia?', 'ऑस्ट्रेलिया की राजधानी कौन-सी है?'],
    right: ['Canberra', 'कैनबरा'],
    wrong: [
      ['Sydney', 'सिडनी'],
      ['Melbourne', 'मेलबर्न'],
      ['Perth', 'पर्थ'],
    ],
    why: [
      'Sydney and Melbourne both wanted to be the capital, so a new city was built between them.',
      'सिडनी और मेलबर्न दोनों राजधानी बनना चाहते थे, इसलिए उनके बीच एक नया शहर बसाया गया।',
    ],
  },
  {
    slug: 'smallest-country',
    level: 'beginner',
    ask: ['Which is the smallest country in the world?', 'दुनिया का सबसे छोटा देश कौन-सा है?'],
    right: ['Vatican City', 'वैटिकन सिटी'],
    wrong: [
      ['Maldives', 'मालदीव'],
      ['Monaco', 'मोनाको'],
      ['Bhutan', 'भूटान'],
    ],
    why: [
      'It lies inside Rome, and you can walk across it in less than half an hour.',
      'यह रोम शहर के अंदर है और इसे आधे घंटे से कम में पैदल पार किया जा सकता है।',
    ],
  },
  {
    slug: 'konark',
    level: 'advance',
    ask: [
      'In which state does the Sun Temple of Konark stand?',
      'कोणार्क का सूर्य मंदिर किस राज्य में है?',
    ],
    right: ['Odisha', 'ओडिशा'],
    wrong: [
      ['Madhya Pradesh', 'मध्य प्रदेश'],
      ['Gujarat', 'गुजरात'],
      ['Telangana', 'तेलंगाना'],
    ],
    why: [
      "The temple is the Sun god's chariot in stone, with 24 carved wheels.",
      'यह मंदिर पत्थर में गढ़ा सूर्यदेव का रथ है, जिसमें 24 नक़्क़ाशीदार पहिए हैं।',
    ],
  },
  {
    slug: 'rann-of-kutch',
    level: 'beginner',
    ask: [
      'The Great Rann of Kutch shines white in winter. What covers the ground?',
      'सर्दियों में कच्छ का महान रण सफ़ेद चमकता है। ज़मीन पर क्या बिछा होता है?',
    ],
    right: ['Salt', 'नमक'],
    wrong: [
      ['Snow', 'बर्फ़'],
      ['Marble', 'संगमरमर'],
      ['Cotton', 'कपास'],
    ],
    why: [
      'In the monsoon it lies under water. The water dries and leaves the salt behind.',
      'बरसात में यहाँ पानी भर जाता है। पानी सूखता है और नमक छोड़ जाता है।',
    ],
  },
  {
    slug: 'currency-of-japan',
    level: 'beginner',
    ask: ['With which money do you pay in Japan?', 'जापान में किस मुद्रा में भुगतान करते हैं?'],
    right: ['Yen', 'येन'],
    wrong: [
      ['Yuan', 'युआन'],
      ['Won', 'वॉन'],
      ['Baht', 'बाट'],
    ],
    why: [
      'The yuan belongs to China, the won to Korea and the baht to Thailand.',
      'युआन चीन की मुद्रा है, वॉन कोरिया की और बाट थाईलैंड की।',
    ],
  },
  {
    slug: 'neighbours-of-india',
    level: 'intermediate',
    ask: [
      'Which of these countries share a land border with India?',
      'इनमें से किन देशों की ज़मीनी सीमा भारत से मिलती है?',
    ],
    right: ['Bhutan', 'भूटान'],
    alsoRight: [['Myanmar', 'म्यांमार']],
    wrong: [
      ['Thailand', 'थाईलैंड'],
      ['Maldives', 'मालदीव'],
    ],
    why: [
      "In the village of Longwa in Nagaland the border with Myanmar runs through the chief's house.",
      'नागालैंड के लोंगवा गाँव में म्यांमार की सीमा मुखिया के घर के बीच से गुज़रती है।',
    ],
  },
  {
    slug: 'seven-sisters',
    level: 'intermediate',
    ask: [
      'Which of these belong to the "Seven Sister" states of the north-east?',
      'इनमें से कौन-से राज्य पूर्वोत्तर की "सात बहनों" में गिने जाते हैं?',
    ],
    right: ['Manipur', 'मणिपुर'],
    alsoRight: [['Tripura', 'त्रिपुरा']],
    wrong: [
      ['Sikkim', 'सिक्किम'],
      ['West Bengal', 'पश्चिम बंगाल'],
    ],
    why: [
      'Sikkim lies a little apart and is fondly called their brother.',
      'सिक्किम थोड़ा अलग बसा है और प्यार से उनका भाई कहलाता है।',
    ],
  },
  {
    slug: 'cities-north-to-south',
    level: 'beginner',
    ask: [
      'You fly from north to south. In which order do you pass these cities?',
      'आप उत्तर से दक्षिण की ओर उड़ रहे हैं। ये शहर किस क्रम में आएँगे?',
    ],
    order: [
      ['Srinagar', 'श्रीनगर'],
      ['Delhi', 'दिल्ली'],
      ['Hyderabad', 'हैदराबाद'],
      ['Thiruvananthapuram', 'तिरुवनंतपुरम'],
    ],
    why: [
      'From the first to the last it is nearly 3,000 km by air.',
      'पहले से आख़िरी शहर तक हवाई दूरी लगभग 3,000 किलोमीटर है।',
    ],
  },
  {
    slug: 'new-year-order',
    level: 'intermediate',
    ask: [
      'Where does the new year begin first? Put the cities in order.',
      'नया साल सबसे पहले कहाँ शुरू होता है? शहरों को क्रम में लगाइए।',
    ],
    order: [
      ['Sydney', 'सिडनी'],
      ['Mumbai', 'मुंबई'],
      ['London', 'लंदन'],
      ['New York', 'न्यूयॉर्क'],
    ],
    why: [
      'The Earth turns eastwards, so the day begins in the east and travels west.',
      'पृथ्वी पूर्व की ओर घूमती है, इसलिए दिन पूर्व से शुरू होकर पश्चिम की ओर बढ़ता है।',
    ],
  },
  {
    slug: 'monuments-and-cities',
    level: 'beginner',
    ask: ['Match each sight with its city.', 'हर दर्शनीय स्थल को उसके शहर से मिलाइए।'],
    pairs: [
      [
        ['Gateway of India', 'गेटवे ऑफ़ इंडिया'],
        ['Mumbai', 'मुंबई'],
      ],
      [
        ['Golden Temple', 'स्वर्ण मंदिर'],
        ['Amritsar', 'अमृतसर'],
      ],
      [
        ['Victoria Memorial', 'विक्टोरिया मेमोरियल'],
        ['Kolkata', 'कोलकाता'],
      ],
      [
        ['Golconda Fort', 'गोलकुंडा क़िला'],
        ['Hyderabad', 'हैदराबाद'],
      ],
    ],
    why: [
      'A clap at the gate of Golconda can be heard at the top of the hill: an old alarm system.',
      'गोलकुंडा के द्वार पर बजी ताली पहाड़ी की चोटी पर सुनाई देती है: पुराने ज़माने का अलार्म।',
    ],
  },
  {
    slug: 'countries-and-capitals',
    level: 'intermediate',
    ask: ['Match each country with its capital.', 'हर देश को उसकी राजधानी से मिलाइए।'],
    pairs: [
      [
        ['Canada', 'कनाडा'],
        ['Ottawa', 'ओटावा'],
      ],
      [
        ['Vietnam', 'वियतनाम'],
        ['Hanoi', 'हनोई'],
      ],
      [
        ['Kenya', 'केन्या'],
        ['Nairobi', 'नैरोबी'],
      ],
      [
        ['Portugal', 'पुर्तगाल'],
        ['Lisbon', 'लिस्बन'],
      ],
    ],
    why: [
      'Nairobi has a national park at the edge of the city: lions with skyscrapers behind them.',
      'नैरोबी शहर के किनारे ही राष्ट्रीय उद्यान है: आगे शेर, पीछे गगनचुंबी इमारतें।',
    ],
  },
  {
    slug: 'first-indian-train',
    level: 'advance',
    ask: [
      "In which year did India's first passenger train run from Bombay to Thane?",
      'बंबई से ठाणे तक भारत की पहली यात्री रेल किस साल चली?',
    ],
    scale: [1820, 1900],
    correct: [1851, 1855],
    why: [
      'On 16 April 1853 three engines, Sahib, Sindh and Sultan, pulled 14 carriages.',
      '16 अप्रैल 1853 को साहिब, सिंध और सुल्तान नाम के तीन इंजनों ने 14 डिब्बे खींचे।',
    ],
  },
  {
    slug: 'tower-of-pisa-angle',
    level: 'intermediate',
    ask: [
      'By about how many degrees does the Leaning Tower of Pisa lean?',
      'पीसा की झुकी मीनार लगभग कितने डिग्री झुकी हुई है?',
    ],
    scale: [1, 30],
    correct: [3, 5],
    why: [
      'Just 4 degrees! Engineers even made it a little straighter around the year 2000.',
      'केवल 4 डिग्री! सन 2000 के आसपास इंजीनियरों ने इसे थोड़ा सीधा भी किया।',
    ],
  },
  {
    slug: 'csmt',
    level: 'intermediate',
    ask: [
      'Build the full name of the grand old railway station in Mumbai, CSMT.',
      'मुंबई के भव्य पुराने रेलवे स्टेशन सीएसएमटी का पूरा नाम बनाइए।',
    ],
    row: [
      ['Chhatrapati', 'छत्रपति'],
      ['Shivaji', 'शिवाजी'],
      ['Maharaj', 'महाराज'],
      ['Terminus', 'टर्मिनस'],
    ],
    others: [
      ['Central', 'सेंट्रल'],
      ['Sambhaji', 'संभाजी'],
    ],
    why: [
      'It opened as Victoria Terminus and is a World Heritage Site with trains in it.',
      'यह विक्टोरिया टर्मिनस नाम से खुला था, और आज ऐसी विश्व धरोहर है जहाँ से ट्रेनें चलती हैं।',
    ],
  },
  {
    slug: 'great-barrier-reef',
    level: 'intermediate',
    ask: [
      'The largest coral reef on Earth lies off Australia. Build its name.',
      'दुनिया की सबसे बड़ी मूँगा चट्टान ऑस्ट्रेलिया के पास है। उसका नाम बनाइए।',
    ],
    row: [
      ['Great', 'ग्रेट'],
      ['Barrier', 'बैरियर'],
      ['Reef', 'रीफ़'],
    ],
    others: [
      ['Ocean', 'ओशन'],
      ['Coral', 'कोरल'],
    ],
    why: [
      'It is more than 2,000 km long and built by animals smaller than a fingertip.',
      'यह 2,000 किलोमीटर से ज़्यादा लंबी है और इसे उँगली की पोर से भी छोटे जीवों ने बनाया है।',
    ],
  },
  {
    slug: 'riddle-dead-sea',
    level: 'intermediate',
    ask: [
      'People lie on me and read the newspaper. No fish lives in me, and my shore is the lowest on Earth. What am I?',
      'लोग मुझ पर लेटकर अख़बार पढ़ते हैं। मुझमें कोई मछली नहीं रहती, और मेरा किनारा धरती पर सबसे नीचा है। मैं क्या हूँ?',
    ],
    reveal: 'text',
    right: ['The Dead Sea', 'मृत सागर'],
    wrong: [
      ['The Black Sea', 'काला सागर'],
      ['Lake Baikal', 'बैकाल झील'],
      ['Dal Lake', 'डल झील'],
    ],
    why: [
      'Its water holds almost ten times as much salt as the ocean, so you float like a cork.',
      'इसके पानी में महासागर से लगभग दस गुना नमक है, इसलिए आप कॉर्क की तरह तैरते हैं।',
    ],
  },
  {
    slug: 'riddle-sri-lanka',
    level: 'beginner',
    ask: [
      'I am an island with the shape of a teardrop. I am famous for tea and cinnamon, and India is just across the water. Which country am I?',
      'मैं आँसू की बूँद जैसा एक द्वीप हूँ। चाय और दालचीनी के लिए मशहूर हूँ, और भारत बस पानी के उस पार है। मैं कौन-सा देश हूँ?',
    ],
    reveal: 'text',
    right: ['Sri Lanka', 'श्रीलंका'],
    wrong: [
      ['Maldives', 'मालदीव'],
      ['Mauritius', 'मॉरीशस'],
      ['Indonesia', 'इंडोनेशिया'],
    ],
    why: [
      'Until 1972 the country was called Ceylon, and its tea still bears that name.',
      '1972 तक इस देश का नाम सीलोन था, और इसकी चाय आज भी इसी नाम से बिकती है।',
    ],
  },
  {
    slug: 'taj-mahal-reveal',
    level: 'beginner',
    ask: [
      'On the bank of which river does this building stand?',
      'यह इमारत किस नदी के किनारे खड़ी है?',
    ],
    picture: 'taj_mahal',
    reveal: 'picture',
    right: ['Yamuna', 'यमुना'],
    wrong: [
      ['Ganga', 'गंगा'],
      ['Narmada', 'नर्मदा'],
      ['Godavari', 'गोदावरी'],
    ],
    why: [
      'Shah Jahan built the Taj Mahal in Agra in memory of his wife Mumtaz Mahal.',
      'शाहजहाँ ने आगरा में ताजमहल अपनी बेगम मुमताज़ महल की याद में बनवाया।',
    ],
  },
  {
    slug: 'eiffel-tower-reveal',
    level: 'beginner',
    ask: ['In which city are you?', 'आप किस शहर में हैं?'],
    picture: 'eiffel_tower',
    reveal: 'picture',
    right: ['Paris', 'पेरिस'],
    wrong: [
      ['Rome', 'रोम'],
      ['New York', 'न्यूयॉर्क'],
      ['Moscow', 'मॉस्को'],
    ],
    why: [
      'The Eiffel Tower was meant to stand for only twenty years. Its use as an aerial saved it.',
      'आइफ़िल टावर को केवल बीस साल खड़ा रहना था। एंटीना के रूप में काम आने से वह बच गया।',
    ],
  },
  {
    slug: 'pyramids-reveal',
    level: 'beginner',
    ask: ['Near which city do these stand?', 'ये किस शहर के पास खड़े हैं?'],
    picture: 'pyramids',
    reveal: 'picture',
    right: ['Cairo', 'काहिरा'],
    wrong: [
      ['Baghdad', 'बग़दाद'],
      ['Nairobi', 'नैरोबी'],
      ['Tehran', 'तेहरान'],
    ],
    why: [
      'The Great Pyramid of Giza was the tallest building on Earth for more than 3,800 years.',
      'गीज़ा का महान पिरामिड 3,800 साल से भी ज़्यादा समय तक दुनिया की सबसे ऊँची इमारत रहा।',
    ],
  },
  {
    slug: 'boot-shaped-country',
    level: 'beginner',
    ask: ['Which country has this shape?', 'यह आकार किस देश का है?'],
    picture: 'outline_italy',
    right: ['Italy', 'इटली'],
    wrong: [
      ['Greece', 'यूनान'],
      ['Norway', 'नॉर्वे'],
      ['Vietnam', 'वियतनाम'],
    ],
    why: [
      'The boot seems to kick the island of Sicily, which belongs to Italy too.',
      'यह जूता मानो सिसिली द्वीप को ठोकर मार रहा है, जो इटली का ही हिस्सा है।',
    ],
  },
  {
    slug: 'moai',
    level: 'advance',
    ask: [
      'These stone heads stand on Easter Island. To which country does it belong?',
      'पत्थर के ये चेहरे ईस्टर द्वीप पर हैं। यह द्वीप किस देश का है?',
    ],
    picture: 'moai',
    right: ['Chile', 'चिली'],
    wrong: [
      ['New Zealand', 'न्यूज़ीलैंड'],
      ['Japan', 'जापान'],
      ['Greece', 'यूनान'],
    ],
    why: [
      'They have bodies too: many statues are buried up to their shoulders.',
      'इनके धड़ भी हैं: कई मूर्तियाँ कंधों तक ज़मीन में दबी हुई हैं।',
    ],
  },
  {
    slug: 'flag-of-nepal',
    level: 'beginner',
    ask: ['To which country does this flag belong?', 'यह झंडा किस देश का है?'],
    picture: 'flag_nepal',
    right: ['Nepal', 'नेपाल'],
    wrong: [
      ['Bhutan', 'भूटान'],
      ['Myanmar', 'म्यांमार'],
      ['Cambodia', 'कंबोडिया'],
    ],
    why: [
      'All other national flags have four corners. This one has five.',
      'बाक़ी सभी देशों के झंडों में चार कोने होते हैं, इसमें पाँच हैं।',
    ],
  },
  {
    slug: 'steam-train',
    level: 'beginner',
    ask: ['How are you travelling?', 'आप किससे सफ़र कर रहे हैं?'],
    sound: 'steam_train',
    right: ['By steam train', 'भाप वाली रेलगाड़ी से'],
    wrong: [
      ['By sailing boat', 'पाल वाली नाव से'],
      ['By aeroplane', 'हवाई जहाज़ से'],
      ['By bicycle', 'साइकिल से'],
    ],
    why: [
      'You can still do so in Darjeeling, where little steam engines climb into the hills.',
      'दार्जिलिंग में आज भी यह मज़ा मिलता है, जहाँ भाप के छोटे इंजन पहाड़ों पर चढ़ते हैं।',
    ],
  },
  {
    slug: 'flag-of-japan',
    level: 'beginner',
    ask: ['Which flag belongs to Japan?', 'जापान का झंडा कौन-सा है?'],
    right: { text: ['Red disc on white', 'सफ़ेद पर लाल गोला'], picture: 'flag_japan' },
    wrong: [
      { text: ['Red disc on green', 'हरे पर लाल गोला'], picture: 'flag_bangladesh' },
      { text: ['White cross on red', 'लाल पर सफ़ेद क्रॉस'], picture: 'flag_switzerland' },
      { text: ['White moon and star on red', 'लाल पर सफ़ेद चाँद-तारा'], picture: 'flag_turkey' },
    ],
    why: [
      'The disc is the sun: Japan calls itself the land where the sun rises.',
      'यह गोला सूरज है: जापान ख़ुद को उगते सूरज का देश कहता है।',
    ],
  },
  {
    slug: 'outline-of-madagascar',
    level: 'intermediate',
    ask: ['Which of these islands is Madagascar?', 'इनमें से मेडागास्कर कौन-सा द्वीप है?'],
    right: { text: ['A long, slanting island', 'लंबा, तिरछा द्वीप'], picture: 'outline_madagascar' },
    wrong: [
      { text: ['A very wide island', 'बहुत चौड़ा द्वीप'], picture: 'outline_australia' },
      { text: ['An island with deep bays', 'गहरी खाड़ियों वाला द्वीप'], picture: 'outline_iceland' },
      { text: ['An island like a drop', 'बूँद जैसा द्वीप'], picture: 'outline_sri_lanka' },
    ],
    why: [
      'It lies off Africa and is the home of the lemurs. The others: Australia, Iceland, Sri Lanka.',
      'यह अफ़्रीका के पास है और लीमर का घर है। बाक़ी तीन: ऑस्ट्रेलिया, आइसलैंड और श्रीलंका।',
    ],
  },
  {
    slug: 'fog-signal',
    level: 'intermediate',
    ask: [
      'Thick fog at sea! What does a big ship use to warn others?',
      'समुद्र में घना कोहरा! बड़ा जहाज़ दूसरों को कैसे सावधान करता है?',
    ],
    right: { text: ['A deep horn', 'गहरी आवाज़ वाला भोंपू'], sound: 'ship_horn' },
    wrong: [
      { text: ['A bicycle bell', 'साइकिल की घंटी'], sound: 'bicycle_bell' },
      { text: ['A flute', 'बाँसुरी'], sound: 'flute' },
      { text: ['A drum', 'ढोल'], sound: 'drum' },
    ],
    why: [
      'Deep sounds carry a long way. On the move, a ship gives a long blast at least every two minutes.',
      'गहरी आवाज़ दूर तक जाती है। चलता जहाज़ कम से कम हर दो मिनट में एक लंबा भोंपू बजाता है।',
    ],
  },
];
