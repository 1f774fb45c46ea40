/*
 * Holds quiz questions about films and series as plain data, with each question, answer and
 * explanation given in English first and Hindi second. An entry's fields set its form: a choice
 * between right and wrong answers, a sequence to restore, pairs to match, a number on a scale, or
 * a title to build from words. Pictures and sounds appear only as string keys, attached either to
 * the question or to the single answers. Nothing is computed here, and the import is type-only, so
 * it vanishes when compiled and leaves the module without a runtime dependency.
 */
import type { Item } from '../item';

/**
 * Position carries meaning: swapping a pair's two strings swaps the languages, `order` and `row`
 * are stored already solved (1913, 1931, 1960, 1975), and each `pairs` row holds its own match.
 * Choice entries total four answers, so `aamir-khan-films` has one `right`, one `alsoRight` and
 * two `wrong`. A `correct` number must lie within `scale`: 24 in 10 to 60, and 24 × 7,200 seconds
 * gives the 172,800 pictures behind "more than 170,000". Slugs are unique here. The Hindi `why` is
 * sometimes not a literal translation, so change facts in both. Importers share this one array;
 * sorting it in place would affect them all.
 */
export const moviesAndSeries: Item[] = [
  {
    slug: 'jai-and-veeru',
    level: 'beginner',
    ask: [
      'In which film are Jai and Veeru the best of friends?',
      'जय और वीरू की दोस्ती किस फ़िल्म की है?',
    ],
    right: ['Sholay', 'शोले'],
    wrong: [
      ['Deewaar', 'दीवार'],
      ['Zanjeer', 'ज़ंजीर'],
      ['Anand', 'आनंद'],
    ],
    why: [
      'The coin that Jai tosses to settle things has heads on both sides.',
      'जय जिस सिक्के को उछालकर फ़ैसले करता है, उसके दोनों तरफ़ एक ही निशान है।',
    ],
  },
  {
    slug: 'lagaan-director',
    level: 'intermediate',
    ask: ['Who directed "Lagaan"?', '"लगान" का निर्देशन किसने किया?'],
    right: ['Ashutosh Gowariker', 'आशुतोष गोवारिकर'],
    wrong: [
      ['Karan Johar', 'करण जौहर'],
      ['Farhan Akhtar', 'फ़रहान अख़्तर'],
      ['Rajkumar Hirani', 'राजकुमार हिरानी'],
    ],
    why: [
      'It was the third Indian film to be nominated as best foreign film, after "Mother India" and "Salaam Bombay!".',
      '"मदर इंडिया" और "सलाम बॉम्बे!" के बाद यह तीसरी भारतीय फ़िल्म थी जिसे विदेशी फ़िल्म के ऑस्कर का नामांकन मिला।',
    ],
  },
  {
    slug: 'naatu-naatu',
    level: 'beginner',
    ask: ['Which song from "RRR" won an Oscar in 2023?', '"आरआरआर" के किस गीत ने 2023 में ऑस्कर जीता?'],
    right: ['Naatu Naatu', 'नाटू नाटू'],
    wrong: [
      ['Dosti', 'दोस्ती'],
      ['Janani', 'जननी'],
      ['Komuram Bheemudo', 'कोमुरम भीमुडो'],
    ],
    why: [
      'The dance was filmed in front of the presidential palace in Kyiv.',
      'इसका नृत्य यूक्रेन की राजधानी कीव में राष्ट्रपति भवन के सामने फ़िल्माया गया था।',
    ],
  },
  {
    slug: 'pather-panchali-director',
    level: 'advance',
    ask: ['Whose first film was "Pather Panchali"?', '"पथेर पांचाली" किसकी पहली फ़िल्म थी?'],
    right: ['Satyajit Ray', 'सत्यजित राय'],
    wrong: [
      ['Guru Dutt', 'गुरु दत्त'],
      ['Bimal Roy', 'बिमल रॉय'],
      ['Mrinal Sen', 'मृणाल सेन'],
    ],
    why: [
      'Money ran out again and again, so it took about three years to finish.',
      'बार-बार पैसे ख़त्म हुए, इसलिए इसे पूरा होने में क़रीब तीन साल लगे।',
    ],
  },
  {
    slug: 'first-computer-animated-film',
    level: 'advance',
    ask: [
      'Which was the first long film made entirely with computer animation?',
      'पूरी तरह कंप्यूटर एनिमेशन से बनी पहली लंबी फ़िल्म कौन-सी थी?',
    ],
    right: ['Toy Story', 'टॉय स्टोरी'],
    wrong: [
      ['Shrek', 'श्रेक'],
      ['The Lion King', 'द लायन किंग'],
      ['Finding Nemo', 'फ़ाइंडिंग नीमो'],
    ],
    why: [
      'Woody and Buzz came to cinemas in 1995. "The Lion King" of 1994 was still drawn by hand.',
      'वुडी और बज़ 1995 में परदे पर आए। 1994 की "द लायन किंग" अभी भी हाथ से बनाई गई थी।',
    ],
  },
  {
    slug: 'winter-is-coming',
    level: 'beginner',
    ask: [
      'Which family in "Game of Thrones" says "Winter is coming"?',
      '"गेम ऑफ़ थ्रोन्स" में "विंटर इज़ कमिंग" किस घराने का वाक्य है?',
    ],
    right: ['Stark', 'स्टार्क'],
    wrong: [
      ['Lannister', 'लैनिस्टर'],
      ['Targaryen', 'टारगैरियन'],
      ['Baratheon', 'बराथियन'],
    ],
    why: [
      'Most families boast with their words. The Starks give a warning.',
      'ज़्यादातर घराने अपने वाक्य में डींग हाँकते हैं, स्टार्क चेतावनी देते हैं।',
    ],
  },
  {
    slug: 'gokuldham',
    level: 'beginner',
    ask: [
      'In which housing society do the neighbours of "Taarak Mehta Ka Ooltah Chashmah" live?',
      '"तारक मेहता का उल्टा चश्मा" के पड़ोसी किस सोसाइटी में रहते हैं?',
    ],
    right: ['Gokuldham', 'गोकुलधाम'],
    wrong: [
      ['Shantiniketan', 'शांतिनिकेतन'],
      ['Vrindavan', 'वृंदावन'],
      ['Anand Nagar', 'आनंद नगर'],
    ],
    why: [
      'The stories grew out of a humour column that the real Taarak Mehta wrote in Gujarati.',
      'इसकी कहानियाँ असली तारक मेहता के गुजराती हास्य स्तंभ से निकली हैं।',
    ],
  },
  {
    slug: 'money-heist-language',
    level: 'intermediate',
    ask: [
      'In which language was the series "Money Heist" made?',
      'सीरीज़ "मनी हाइस्ट" मूल रूप से किस भाषा में बनी?',
    ],
    right: ['Spanish', 'स्पेनिश'],
    wrong: [
      ['Italian', 'इतालवी'],
      ['French', 'फ़्रेंच'],
      ['Portuguese', 'पुर्तगाली'],
    ],
    why: [
      'Its own title is "La casa de papel", the house of paper. The robbers are named after cities.',
      'इसका असली नाम "ला कासा दे पापेल" है, यानी काग़ज़ का घर। लुटेरों के नाम शहरों पर हैं।',
    ],
  },
  {
    slug: 'dangal-daughters',
    level: 'beginner',
    ask: ['Which wrestling sisters does "Dangal" tell of?', '"दंगल" किन पहलवान बहनों की कहानी है?'],
    right: ['Geeta and Babita', 'गीता और बबीता'],
    wrong: [
      ['Seeta and Geeta', 'सीता और गीता'],
      ['Venus and Serena', 'वीनस और सेरेना'],
      ['Radha and Meera', 'राधा और मीरा'],
    ],
    why: [
      'Geeta Phogat won gold at the Commonwealth Games in Delhi in 2010.',
      'गीता फोगाट ने 2010 में दिल्ली के राष्ट्रमंडल खेलों में स्वर्ण पदक जीता।',
    ],
  },
  {
    slug: 'aamir-khan-films',
    level: 'beginner',
    ask: [
      'In which of these films does Aamir Khan play the lead?',
      'इनमें से किन फ़िल्मों में आमिर ख़ान मुख्य भूमिका में हैं?',
    ],
    right: ['3 Idiots', '3 इडियट्स'],
    alsoRight: [['PK', 'पीके']],
    wrong: [
      ['Swades', 'स्वदेस'],
      ['Bajrangi Bhaijaan', 'बजरंगी भाईजान'],
    ],
    why: [
      'Rajkumar Hirani directed both. "Swades" is with Shah Rukh Khan, "Bajrangi Bhaijaan" with Salman Khan.',
      'दोनों राजकुमार हिरानी ने बनाईं। "स्वदेस" में शाहरुख़ ख़ान हैं और "बजरंगी भाईजान" में सलमान ख़ान।',
    ],
  },
  {
    slug: 'indian-films-by-year',
    level: 'advance',
    ask: ['Put these films in order, the oldest first.', 'इन फ़िल्मों को क्रम में लगाइए, सबसे पुरानी पहले।'],
    order: [
      ['Raja Harishchandra', 'राजा हरिश्चंद्र'],
      ['Alam Ara', 'आलम आरा'],
      ['Mughal-e-Azam', 'मुग़ल-ए-आज़म'],
      ['Sholay', 'शोले'],
    ],
    why: [
      '1913, silent; 1931, the first Indian film with sound; 1960; 1975.',
      '1913 में मूक फ़िल्म; 1931 में भारत की पहली बोलती फ़िल्म; फिर 1960 और 1975।',
    ],
  },
  {
    slug: 'harry-potter-order',
    level: 'beginner',
    ask: [
      'Put these Harry Potter films in order, the first one first.',
      'हैरी पॉटर की इन फ़िल्मों को क्रम में लगाइए, पहली सबसे ऊपर।',
    ],
    order: [
      ["Philosopher's Stone", 'पारस पत्थर'],
      ['Chamber of Secrets', 'रहस्यमयी तहख़ाना'],
      ['Prisoner of Azkaban', 'अज़्काबान का क़ैदी'],
      ['Goblet of Fire', 'आग का प्याला'],
    ],
    why: [
      'There are seven books but eight films: the last book was filmed in two parts.',
      'किताबें सात हैं पर फ़िल्में आठ: आख़िरी किताब दो हिस्सों में फ़िल्माई गई।',
    ],
  },
  {
    slug: 'sports-films',
    level: 'beginner',
    ask: ['Match each film with its sport.', 'हर फ़िल्म को उसके खेल से मिलाइए।'],
    pairs: [
      [
        ['Chak De! India', 'चक दे! इंडिया'],
        ['Hockey', 'हॉकी'],
      ],
      [
        ['Sultan', 'सुल्तान'],
        ['Wrestling', 'कुश्ती'],
      ],
      [
        ['Mary Kom', 'मैरी कॉम'],
        ['Boxing', 'मुक्केबाज़ी'],
      ],
      [
        ['Lagaan', 'लगान'],
        ['Cricket', 'क्रिकेट'],
      ],
    ],
    why: [
      'The song "Chak De! India" is now heard in stadiums of every sport.',
      '"चक दे! इंडिया" का गीत अब हर खेल के स्टेडियम में गूँजता है।',
    ],
  },
  {
    slug: 'heroes-and-names',
    level: 'intermediate',
    ask: [
      'Who is behind the mask? Match each hero with the real name.',
      'नक़ाब के पीछे कौन? हर हीरो को उसके असली नाम से मिलाइए।',
    ],
    pairs: [
      [
        ['Batman', 'बैटमैन'],
        ['Bruce Wayne', 'ब्रूस वेन'],
      ],
      [
        ['Superman', 'सुपरमैन'],
        ['Clark Kent', 'क्लार्क केंट'],
      ],
      [
        ['Spider-Man', 'स्पाइडर-मैन'],
        ['Peter Parker', 'पीटर पार्कर'],
      ],
      [
        ['Iron Man', 'आयरन मैन'],
        ['Tony Stark', 'टोनी स्टार्क'],
      ],
    ],
    why: [
      'Clark Kent needs no mask: a pair of glasses is enough.',
      'क्लार्क केंट को नक़ाब की ज़रूरत नहीं: बस एक चश्मा काफ़ी है।',
    ],
  },
  {
    slug: 'frames-per-second',
    level: 'intermediate',
    ask: [
      'How many pictures a second does a classic cinema film show?',
      'सिनेमा की पारंपरिक फ़िल्म एक सेकंड में कितने चित्र दिखाती है?',
    ],
    scale: [10, 60],
    correct: 24,
    why: [
      'The eye takes them for one smooth movement. A film of two hours holds more than 170,000 pictures.',
      'आँख इन्हें एक ही गति मान लेती है। दो घंटे की फ़िल्म में 1,70,000 से ज़्यादा चित्र होते हैं।',
    ],
  },
  {
    slug: 'ddlj',
    level: 'beginner',
    ask: [
      'Raj, Simran, a train at the end: build the title of this film of 1995.',
      'राज, सिमरन और अंत में एक ट्रेन: 1995 की इस फ़िल्म का नाम बनाइए।',
    ],
    row: [
      ['Dilwale', 'दिलवाले'],
      ['Dulhania', 'दुल्हनिया'],
      ['Le', 'ले'],
      ['Jayenge', 'जायेंगे'],
    ],
    others: [
      ['Dosti', 'दोस्ती'],
      ['Aayenge', 'आयेंगे'],
    ],
    why: [
      'A cinema in Mumbai, the Maratha Mandir, went on showing it for more than twenty years.',
      'मुंबई का मराठा मंदिर सिनेमा इसे बीस साल से भी ज़्यादा समय तक दिखाता रहा।',
    ],
  },
  {
    slug: 'zindagi-na-milegi-dobara',
    level: 'beginner',
    ask: [
      'Three friends, a road trip through Spain: build the title.',
      'तीन दोस्त और स्पेन की सड़कों पर एक यादगार सफ़र: फ़िल्म का नाम बनाइए।',
    ],
    row: [
      ['Zindagi', 'ज़िंदगी'],
      ['Na', 'ना'],
      ['Milegi', 'मिलेगी'],
      ['Dobara', 'दोबारा'],
    ],
    others: [
      ['Dosti', 'दोस्ती'],
      ['Kabhi', 'कभी'],
    ],
    why: [
      'You only live once, says the title. Each friend chooses an adventure that all three must join.',
      'हर दोस्त एक रोमांच चुनता है जिसमें तीनों को उतरना पड़ता है: गोताख़ोरी, स्काइडाइविंग और साँड़ों की दौड़।',
    ],
  },
  {
    slug: 'lights-camera-action',
    level: 'beginner',
    ask: [
      'Which three famous words does a film director call out?',
      'फ़िल्म का निर्देशक क्या पुकारता है? मशहूर तीन शब्द क्रम में लगाइए।',
    ],
    row: [
      ['Lights', 'लाइट्स'],
      ['Camera', 'कैमरा'],
      ['Action', 'ऐक्शन'],
    ],
    others: [
      ['Cut', 'कट'],
      ['Popcorn', 'पॉपकॉर्न'],
    ],
    why: [
      'The order makes sense: first light the scene, then let the camera run, then act.',
      'क्रम में समझदारी है: पहले रोशनी, फिर कैमरा चालू, और तब अभिनय।',
    ],
  },
  {
    slug: 'riddle-simba',
    level: 'beginner',
    ask: [
      'My uncle took the throne and made me believe it was my fault. A meerkat and a warthog taught me not to worry. Who am I?',
      'मेरे चाचा ने गद्दी छीनी और मुझे यक़ीन दिलाया कि ग़लती मेरी है। एक मीरकैट और एक जंगली सूअर ने मुझे बेफ़िक्र रहना सिखाया। मैं कौन हूँ?',
    ],
    reveal: 'text',
    right: ['Simba', 'सिंबा'],
    wrong: [
      ['Mowgli', 'मोगली'],
      ['Bambi', 'बैंबी'],
      ['Baloo', 'बालू'],
    ],
    why: ['"Simba" is the Swahili word for lion.', 'स्वाहिली भाषा में "सिंबा" का मतलब ही शेर होता है।'],
  },
  {
    slug: 'riddle-thor',
    level: 'beginner',
    ask: [
      'I come from Asgard. My brother loves tricks, and hardly anybody can lift my hammer. Who am I?',
      'मैं ऐसगार्ड से आया हूँ। मेरा भाई चालबाज़ है और मेरा हथौड़ा शायद ही कोई उठा सके। मैं कौन हूँ?',
    ],
    reveal: 'text',
    right: ['Thor', 'थॉर'],
    wrong: [
      ['Hulk', 'हल्क'],
      ['Aquaman', 'एक्वामैन'],
      ['Doctor Strange', 'डॉक्टर स्ट्रेंज'],
    ],
    why: [
      'Thursday is named after him: the day of the old thunder god.',
      'अंग्रेज़ी का "थर्सडे" उन्हीं के नाम पर है: पुराने गर्जन-देवता थॉर का दिन।',
    ],
  },
  {
    slug: 'nemo-reveal',
    level: 'beginner',
    ask: ['Which film is hiding in the pictures?', 'इन चित्रों में कौन-सी फ़िल्म छिपी है?'],
    picture: 'film_finding_nemo',
    reveal: 'picture',
    right: ['Finding Nemo', 'फ़ाइंडिंग नीमो'],
    wrong: [
      ['Jaws', 'जॉज़'],
      ['The Little Mermaid', 'द लिटिल मरमेड'],
      ['Life of Pi', 'लाइफ़ ऑफ़ पाई'],
    ],
    why: [
      'A magnifying glass for "finding", and a little fish who got lost.',
      'ढूँढने के लिए आवर्धक लेंस, और एक नन्ही मछली जो खो गई।',
    ],
  },
  {
    slug: 'kung-fu-panda-reveal',
    level: 'beginner',
    ask: ['Which film do the pictures spell?', 'ये चित्र मिलकर किस फ़िल्म का नाम बनाते हैं?'],
    picture: 'film_kung_fu_panda',
    reveal: 'picture',
    right: ['Kung Fu Panda', 'कुंग फ़ू पांडा'],
    wrong: [
      ['The Karate Kid', 'द कराटे किड'],
      ['Zootopia', 'ज़ूटोपिया'],
      ['Turning Red', 'टर्निंग रेड'],
    ],
    why: [
      'Real pandas spend most of the day eating bamboo. Po prefers noodles and dumplings.',
      'असली पांडा दिन का ज़्यादातर समय बाँस खाते हैं। पो को नूडल्स और मोमो पसंद हैं।',
    ],
  },
  {
    slug: 'taare-zameen-par-picture',
    level: 'beginner',
    ask: ['Which Hindi film do these pictures spell?', 'ये चित्र किस हिंदी फ़िल्म का नाम बनाते हैं?'],
    picture: 'film_taare_zameen_par',
    right: ['Taare Zameen Par', 'तारे ज़मीन पर'],
    wrong: [
      ['Chand Ke Paar Chalo', 'चाँद के पार चलो'],
      ['Koi... Mil Gaya', 'कोई... मिल गया'],
      ['Aasmaan Se Gira', 'आसमान से गिरा'],
    ],
    why: [
      'Stars on earth. The film is about Ishaan, for whom letters dance on the page.',
      'यह ईशान की कहानी है, जिसे काग़ज़ पर अक्षर नाचते हुए दिखते हैं।',
    ],
  },
  {
    slug: 'chennai-express-picture',
    level: 'beginner',
    ask: [
      'A train and a palm tree: which Hindi film is it?',
      'एक रेलगाड़ी और एक ताड़ का पेड़: यह कौन-सी हिंदी फ़िल्म है?',
    ],
    picture: 'film_chennai_express',
    right: ['Chennai Express', 'चेन्नई एक्सप्रेस'],
    wrong: [
      ['The Burning Train', 'द बर्निंग ट्रेन'],
      ['Jab We Met', 'जब वी मेट'],
      ['Parineeta', 'परिणीता'],
    ],
    why: [
      'Rahul boards the train only to fool his friends, and ends up in a village in Tamil Nadu.',
      'राहुल दोस्तों को चकमा देने के लिए ट्रेन पकड़ता है और तमिलनाडु के एक गाँव पहुँच जाता है।',
    ],
  },
  {
    slug: 'ratatouille-picture',
    level: 'intermediate',
    ask: ['Which film do these pictures stand for?', 'ये चित्र किस फ़िल्म की ओर इशारा करते हैं?'],
    picture: 'film_ratatouille',
    right: ['Ratatouille', 'रैटाटूई'],
    wrong: [
      ['Stuart Little', 'स्टुअर्ट लिटिल'],
      ['Chef', 'शेफ़'],
      ['Tom and Jerry', 'टॉम एंड जेरी'],
    ],
    why: [
      'Remy the rat cooks in Paris. Ratatouille is a stew of vegetables from the south of France.',
      'रेमी नाम का चूहा पेरिस में खाना पकाता है। रैटाटूई फ़्रांस की एक मिली-जुली सब्ज़ी है।',
    ],
  },
  {
    slug: 'up-picture',
    level: 'beginner',
    ask: ['In which film does a house travel like this?', 'किस फ़िल्म में घर ऐसे सफ़र करता है?'],
    picture: 'film_up',
    right: ['Up', 'अप'],
    wrong: [
      ['Home Alone', 'होम अलोन'],
      ['Frozen', 'फ़्रोज़न'],
      ['Monster House', 'मॉन्स्टर हाउस'],
    ],
    why: [
      'Carl ties thousands of balloons to his house and sails to South America.',
      'कार्ल अपने घर में हज़ारों गुब्बारे बाँधकर दक्षिण अमेरिका की ओर उड़ चलता है।',
    ],
  },
  {
    slug: 'bridal-chorus',
    level: 'beginner',
    ask: [
      'In films from Hollywood, who walks in when this tune begins?',
      'हॉलीवुड की फ़िल्मों में यह धुन बजते ही कौन आता है?',
    ],
    sound: 'bridal_chorus',
    right: ['The bride', 'दुल्हन'],
    wrong: [
      ['The judge', 'जज'],
      ['The villain', 'खलनायक'],
      ['The king', 'राजा'],
    ],
    why: [
      'Richard Wagner wrote it for his opera "Lohengrin". The marriage in it fails within a day.',
      'रिचर्ड वागनर ने इसे अपने ओपेरा "लोहेनग्रिन" के लिए लिखा था, जिसमें शादी एक ही दिन में टूट जाती है।',
    ],
  },
  {
    slug: 'ant-man-riddle',
    level: 'beginner',
    ask: ['Which picture spells "Ant-Man"?', 'किस चित्र से "ऐंट-मैन" बनता है?'],
    right: { text: ['An ant and a man', 'चींटी और आदमी'], picture: 'riddle_ant_man' },
    wrong: [
      { text: ['A spider and a man', 'मकड़ी और आदमी'], picture: 'riddle_spider_man' },
      { text: ['A bat and a man', 'चमगादड़ और आदमी'], picture: 'riddle_bat_man' },
      { text: ['A snowflake and a man', 'हिमकण और आदमी'], picture: 'riddle_snow_man' },
    ],
    why: [
      'An ant can carry many times its own weight. So can its hero.',
      'चींटी अपने वज़न से कई गुना भार उठा सकती है, और उसका हीरो भी।',
    ],
  },
  {
    slug: 'life-of-pi-riddle',
    level: 'intermediate',
    ask: ['Which picture stands for "Life of Pi"?', 'कौन-सा चित्र "लाइफ़ ऑफ़ पाई" का है?'],
    right: { text: ['A boat and a tiger', 'नाव और बाघ'], picture: 'riddle_boat_tiger' },
    wrong: [
      { text: ['A ship and ice', 'जहाज़ और बर्फ़'], picture: 'riddle_ship_ice' },
      { text: ['A shark and a swimmer', 'शार्क और तैराक'], picture: 'riddle_swimmer_shark' },
      { text: ['A lion and a crown', 'शेर और मुकुट'], picture: 'riddle_lion_crown' },
    ],
    why: [
      'The tiger in the lifeboat is called Richard Parker. The other three: "Titanic", "Jaws", "The Lion King".',
      'नाव वाले बाघ का नाम रिचर्ड पार्कर है। बाक़ी तीन हैं: "टाइटैनिक", "जॉज़" और "द लायन किंग"।',
    ],
  },
  {
    slug: 'space-odyssey-opening',
    level: 'advance',
    ask: [
      'Which piece of music rises with the sun in "2001: A Space Odyssey"?',
      '"2001: ए स्पेस ओडिसी" में उगते सूरज के साथ कौन-सी रचना गूँजती है?',
    ],
    right: {
      text: ['Also sprach Zarathustra', 'आल्सो श्प्राख़ ज़रथुष्ट्र'],
      sound: 'zarathustra',
    },
    wrong: [
      { text: ['Für Elise', 'फ़्यूर एलीज़े'], sound: 'fur_elise' },
      { text: ['The Entertainer', 'दि एंटरटेनर'], sound: 'the_entertainer' },
      { text: ['Ode to Joy', 'ओड टु जॉय'], sound: 'ode_to_joy' },
    ],
    why: [
      'Richard Strauss wrote it in 1896, long before anybody flew to space.',
      'रिचर्ड स्ट्रॉस ने इसे 1896 में लिखा था, जब अंतरिक्ष की उड़ान केवल कल्पना थी।',
    ],
  },
];
