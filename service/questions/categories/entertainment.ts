/*
 * Holds quiz questions on entertainment: music, books, games and the stage. Each entry is an
 * `Item` literal without any logic, and its fields select the kind of question. Pictures and
 * sounds are given by bare name, without folder or ending, either on the question itself or on its
 * options. Nothing here is worked out at run time, so changing a question means changing its data,
 * in both languages at once.
 */
import type { Item } from '../item';

/**
 * Where a picture or sound stands matters. On the question, as in 'twinkle-tune', it is part of
 * what is asked; on the options, as in 'waltz', it illustrates each answer, and then all four have
 * one, since a single option without it would stand out. `reveal` is 'text' for riddles, which
 * have no picture, and 'picture' where the entry names one. In 'piano-keys' the remark must agree
 * with the answer: 52 white and 36 black keys make the 88 in `correct`, which lies within the
 * scale of 60 to 110.
 */
export const entertainment: Item[] = [
  {
    slug: 'bismillah-khan',
    level: 'beginner',
    ask: [
      'Which instrument did Ustad Bismillah Khan play?',
      'उस्ताद बिस्मिल्लाह ख़ाँ कौन-सा वाद्य बजाते थे?',
    ],
    right: ['Shehnai', 'शहनाई'],
    wrong: [
      ['Sitar', 'सितार'],
      ['Tabla', 'तबला'],
      ['Sarod', 'सरोद'],
    ],
    why: [
      'He brought the shehnai from weddings and temples onto the concert stage.',
      'उन्होंने शहनाई को शादियों और मंदिरों से निकालकर संगीत के मंच तक पहुँचाया।',
    ],
  },
  {
    slug: 'beatles-in-rishikesh',
    level: 'intermediate',
    ask: [
      'Which band came to Rishikesh in 1968 and wrote dozens of songs there?',
      '1968 में कौन-सा बैंड ऋषिकेश आया और वहाँ दर्जनों गीत लिखे?',
    ],
    right: ['The Beatles', 'द बीटल्स'],
    wrong: [
      ['Queen', 'क्वीन'],
      ['ABBA', 'ऐबा'],
      ['Pink Floyd', 'पिंक फ़्लॉयड'],
    ],
    why: [
      'They came to learn meditation. Many of the songs appeared on their "White Album".',
      'वे ध्यान सीखने आए थे। इनमें से कई गीत उनके "व्हाइट ऐल्बम" में आए।',
    ],
  },
  {
    slug: 'chacha-chaudhary',
    level: 'beginner',
    ask: [
      'Whose brain works faster than a computer in Indian comics?',
      'भारतीय कॉमिक्स में किसका दिमाग़ कंप्यूटर से भी तेज़ चलता है?',
    ],
    right: ['Chacha Chaudhary', 'चाचा चौधरी'],
    wrong: [
      ['Suppandi', 'सुपंडी'],
      ['Nagraj', 'नागराज'],
      ['Shikari Shambhu', 'शिकारी शंभु'],
    ],
    why: [
      'Cartoonist Pran gave him a red turban, a clever dog and Sabu, a giant from Jupiter.',
      'कार्टूनिस्ट प्राण ने उन्हें लाल पगड़ी, एक होशियार कुत्ता और बृहस्पति से आया विशालकाय साबू दिया।',
    ],
  },
  {
    slug: 'king-without-moustache',
    level: 'advance',
    ask: [
      'In a standard pack of cards, which king has no moustache?',
      'ताश की आम गड्डी में किस बादशाह की मूँछें नहीं होतीं?',
    ],
    right: ['King of Hearts', 'पान का बादशाह'],
    wrong: [
      ['King of Spades', 'हुकुम का बादशाह'],
      ['King of Clubs', 'चिड़ी का बादशाह'],
      ['King of Diamonds', 'ईंट का बादशाह'],
    ],
    why: [
      'He is also the one who seems to push his sword into his own head.',
      'यही वह बादशाह है जो अपने ही सिर में तलवार घुसाता हुआ दिखता है।',
    ],
  },
  {
    slug: 'ludo-ancestor',
    level: 'intermediate',
    ask: ['From which old Indian game does Ludo come?', 'लूडो किस पुराने भारतीय खेल से निकला है?'],
    right: ['Pachisi', 'पचीसी'],
    wrong: [
      ['Chaturanga', 'चतुरंग'],
      ['Gilli-danda', 'गिल्ली-डंडा'],
      ['Ganjifa', 'गंजीफ़ा'],
    ],
    why: [
      'At Fatehpur Sikri a huge pachisi board is laid out in the courtyard of the palace.',
      'फ़तेहपुर सीकरी के महल के आँगन में पचीसी की एक विशाल बिसात बनी हुई है।',
    ],
  },
  {
    slug: 'snakes-and-ladders',
    level: 'advance',
    ask: [
      'In the old Indian form of Snakes and Ladders, what did the snakes stand for?',
      'साँप-सीढ़ी के पुराने भारतीय रूप में साँप किसके प्रतीक थे?',
    ],
    right: ['Bad deeds', 'बुरे कर्म'],
    wrong: [
      ['Rivers', 'नदियाँ'],
      ['Enemy kings', 'दुश्मन राजा'],
      ['Rainy months', 'बारिश के महीने'],
    ],
    why: [
      'The ladders stood for good deeds, and they lifted the player towards liberation.',
      'सीढ़ियाँ अच्छे कर्मों की प्रतीक थीं, जो खिलाड़ी को मोक्ष की ओर ले जाती थीं।',
    ],
  },
  {
    slug: 'jai-ho-composer',
    level: 'beginner',
    ask: [
      'Who composed "Jai Ho", the song that won an Oscar in 2009?',
      '2009 में ऑस्कर जीतने वाले गीत "जय हो" का संगीत किसने दिया?',
    ],
    right: ['A. R. Rahman', 'ए. आर. रहमान'],
    wrong: [
      ['Ilaiyaraaja', 'इलैयाराजा'],
      ['R. D. Burman', 'आर. डी. बर्मन'],
      ['Shankar Mahadevan', 'शंकर महादेवन'],
    ],
    why: [
      'He took home two Oscars that night, for the song and for the music of "Slumdog Millionaire".',
      'उस रात उन्हें दो ऑस्कर मिले: एक गीत के लिए, एक "स्लमडॉग मिलियनेयर" के संगीत के लिए।',
    ],
  },
  {
    slug: 'swami-and-friends-town',
    level: 'intermediate',
    ask: [
      'In which invented town does R. K. Narayan\'s "Swami and Friends" take place?',
      'आर. के. नारायण की "स्वामी एंड फ़्रेंड्स" किस काल्पनिक क़स्बे की कहानी है?',
    ],
    right: ['Malgudi', 'मालगुडी'],
    wrong: [
      ['Ramgarh', 'रामगढ़'],
      ['Champaner', 'चंपानेर'],
      ['Phulera', 'फुलेरा'],
    ],
    why: [
      'The other three are known from the screen: "Sholay", "Lagaan" and "Panchayat".',
      'बाक़ी तीनों परदे से मशहूर हुए: "शोले", "लगान" और "पंचायत"।',
    ],
  },
  {
    slug: 'ventriloquist',
    level: 'intermediate',
    ask: ['What does a ventriloquist do on stage?', 'वेंट्रिलोक्विस्ट मंच पर क्या करता है?'],
    right: ['Makes a puppet seem to talk', 'कठपुतली को बोलता हुआ दिखाता है'],
    wrong: [
      ['Walks on a rope', 'रस्सी पर चलता है'],
      ['Swallows swords', 'तलवार निगलता है'],
      ['Reads minds', 'मन की बात पढ़ता है'],
    ],
    why: [
      'The word comes from Latin and means "speaking from the belly".',
      'यह शब्द लैटिन से आया है और इसका अर्थ है "पेट से बोलना"।',
    ],
  },
  {
    slug: 'woodwind',
    level: 'intermediate',
    ask: [
      'Which of these belong to the woodwind instruments of an orchestra?',
      'इनमें से कौन-से ऑर्केस्ट्रा के वुडविंड (काष्ठ वायु) वाद्य हैं?',
    ],
    right: ['Clarinet', 'क्लैरिनेट'],
    alsoRight: [['Flute', 'फ़्लूट']],
    wrong: [
      ['Trumpet', 'ट्रंपेट'],
      ['Cello', 'चेलो'],
    ],
    why: [
      'An orchestra flute is made of metal today, but the family kept its wooden name.',
      'ऑर्केस्ट्रा की बाँसुरी आज धातु की होती है, पर परिवार का नाम लकड़ी वाला ही रहा।',
    ],
  },
  {
    slug: 'string-family-by-size',
    level: 'intermediate',
    ask: [
      'Put these instruments in order, from the smallest to the largest.',
      'इन वाद्यों को सबसे छोटे से सबसे बड़े के क्रम में लगाइए।',
    ],
    order: [
      ['Violin', 'वायलिन'],
      ['Viola', 'वियोला'],
      ['Cello', 'चेलो'],
      ['Double bass', 'डबल बास'],
    ],
    why: [
      'The larger the body, the deeper the voice. A double bass is taller than most players.',
      'जितना बड़ा वाद्य, उतनी गहरी आवाज़। डबल बास ज़्यादातर बजाने वालों से ऊँचा होता है।',
    ],
  },
  {
    slug: 'masters-and-instruments',
    level: 'intermediate',
    ask: ['Match each master with the instrument.', 'हर उस्ताद को उनके वाद्य से मिलाइए।'],
    pairs: [
      [
        ['Ravi Shankar', 'रवि शंकर'],
        ['Sitar', 'सितार'],
      ],
      [
        ['Zakir Hussain', 'ज़ाकिर हुसैन'],
        ['Tabla', 'तबला'],
      ],
      [
        ['Hariprasad Chaurasia', 'हरिप्रसाद चौरसिया'],
        ['Bansuri', 'बाँसुरी'],
      ],
      [
        ['Shivkumar Sharma', 'शिवकुमार शर्मा'],
        ['Santoor', 'संतूर'],
      ],
    ],
    why: [
      'Chaurasia and Sharma also wrote film music together, as "Shiv-Hari".',
      'चौरसिया और शर्मा ने "शिव-हरि" नाम से मिलकर फ़िल्मों में संगीत भी दिया।',
    ],
  },
  {
    slug: 'books-and-writers',
    level: 'beginner',
    ask: ['Match each book with its writer.', 'हर किताब को उसके लेखक से मिलाइए।'],
    pairs: [
      [
        ['Godaan', 'गोदान'],
        ['Premchand', 'प्रेमचंद'],
      ],
      [
        ['The Jungle Book', 'द जंगल बुक'],
        ['Rudyard Kipling', 'रुडयार्ड किपलिंग'],
      ],
      [
        ['Romeo and Juliet', 'रोमियो एंड जूलियट'],
        ['Shakespeare', 'शेक्सपियर'],
      ],
      [
        ['Madhushala', 'मधुशाला'],
        ['H. R. Bachchan', 'हरिवंश राय बच्चन'],
      ],
    ],
    why: [
      'Harivansh Rai Bachchan was the father of the actor Amitabh Bachchan.',
      'हरिवंश राय बच्चन अभिनेता अमिताभ बच्चन के पिता थे।',
    ],
  },
  {
    slug: 'piano-keys',
    level: 'intermediate',
    ask: [
      'How many keys, black and white together, does a standard piano have?',
      'एक मानक पियानो में काली और सफ़ेद मिलाकर कुल कितनी पट्टियाँ होती हैं?',
    ],
    scale: [60, 110],
    correct: 88,
    why: ['52 are white and 36 are black.', 'इनमें 52 सफ़ेद और 36 काली होती हैं।'],
  },
  {
    slug: 'kbc',
    level: 'beginner',
    ask: [
      'With which quiz show did Amitabh Bachchan come to television in 2000? Build its name.',
      'अमिताभ बच्चन ने 2000 में किस क्विज़ शो से टीवी पर क़दम रखा? उसका नाम बनाइए।',
    ],
    row: [
      ['Kaun', 'कौन'],
      ['Banega', 'बनेगा'],
      ['Crorepati', 'करोड़पति'],
    ],
    others: [
      ['Kab', 'कब'],
      ['Lakhpati', 'लखपति'],
    ],
    why: [
      'The name asks who will own a crore: that is a one with seven zeros.',
      'एक करोड़ यानी सौ लाख: एक के बाद सात शून्य।',
    ],
  },
  {
    slug: 'riddle-harmonium',
    level: 'intermediate',
    ask: [
      'I came from Europe and settled on the floor of Indian music rooms. One hand pumps air, the other plays my keys. What am I?',
      'मैं यूरोप से आया और भारतीय संगीत की बैठकों में बस गया। एक हाथ हवा भरता है, दूसरा मेरी पट्टियाँ बजाता है। मैं क्या हूँ?',
    ],
    reveal: 'text',
    right: ['Harmonium', 'हारमोनियम'],
    wrong: [
      ['Piano', 'पियानो'],
      ['Santoor', 'संतूर'],
      ['Sarangi', 'सारंगी'],
    ],
    why: [
      'In Europe players pumped with their feet. Indian makers turned it into a box for the floor.',
      'यूरोप में हवा पैरों से भरी जाती थी। भारतीय कारीगरों ने इसे फ़र्श पर रखकर बजाने लायक़ बना दिया।',
    ],
  },
  {
    slug: 'riddle-sherlock',
    level: 'beginner',
    ask: [
      'I live at 221B Baker Street. I play the violin, notice every speck of mud and have a friend called Watson. Who am I?',
      'मैं 221बी बेकर स्ट्रीट में रहता हूँ। वायलिन बजाता हूँ, मिट्टी का हर निशान पढ़ लेता हूँ और मेरे दोस्त का नाम वॉटसन है। मैं कौन हूँ?',
    ],
    reveal: 'text',
    right: ['Sherlock Holmes', 'शरलॉक होम्स'],
    wrong: [
      ['Hercule Poirot', 'हरक्यूल पोयरो'],
      ['Byomkesh Bakshi', 'ब्योमकेश बक्शी'],
      ['Feluda', 'फेलूदा'],
    ],
    why: [
      'When his author let him die, readers protested until he came back to life.',
      'जब लेखक ने उन्हें मार दिया, तो पाठकों ने इतना विरोध किया कि उन्हें वापस लाना पड़ा।',
    ],
  },
  {
    slug: 'saxophone-reveal',
    level: 'beginner',
    ask: ['Which instrument appears behind the tiles?', 'टाइलों के पीछे कौन-सा वाद्य छिपा है?'],
    picture: 'saxophone_scene',
    reveal: 'picture',
    right: ['Saxophone', 'सैक्सोफ़ोन'],
    wrong: [
      ['Trumpet', 'ट्रंपेट'],
      ['Clarinet', 'क्लैरिनेट'],
      ['Shehnai', 'शहनाई'],
    ],
    why: [
      'It bears the name of its inventor, the Belgian Adolphe Sax.',
      'इसका नाम इसे बनाने वाले बेल्जियम के एडॉल्फ़ सैक्स के नाम पर पड़ा।',
    ],
  },
  {
    slug: 'teddy-bear-reveal',
    level: 'advance',
    ask: [
      'Which American president gave this toy its name?',
      'इस खिलौने का नाम किस अमेरिकी राष्ट्रपति के नाम पर पड़ा?',
    ],
    picture: 'teddy_bear',
    reveal: 'picture',
    right: ['Theodore Roosevelt', 'थियोडोर रूज़वेल्ट'],
    wrong: [
      ['Abraham Lincoln', 'अब्राहम लिंकन'],
      ['George Washington', 'जॉर्ज वॉशिंगटन'],
      ['John F. Kennedy', 'जॉन एफ़. केनेडी'],
    ],
    why: [
      'In 1902 "Teddy" Roosevelt refused to shoot a tied-up bear. A cartoon and then a toy followed.',
      '1902 में "टेडी" रूज़वेल्ट ने एक बँधे हुए भालू को मारने से इनकार किया। इस पर कार्टून बना और फिर खिलौना।',
    ],
  },
  {
    slug: 'treble-clef',
    level: 'intermediate',
    ask: [
      'What is the curly sign at the start of this line of music called?',
      'संगीत की इस पंक्ति के आरंभ में बने घुमावदार चिह्न को क्या कहते हैं?',
    ],
    picture: 'treble_clef',
    right: ['Treble clef', 'ट्रेबल क्लेफ़'],
    wrong: [
      ['Crescendo', 'क्रेशेंडो'],
      ['Sharp', 'शार्प'],
      ['Bass clef', 'बास क्लेफ़'],
    ],
    why: [
      'It grew out of the letter G, and its curl marks the line on which the note G lies.',
      'यह अक्षर G से बना है, और इसका घुमाव वह रेखा दिखाता है जिस पर स्वर G लिखा जाता है।',
    ],
  },
  {
    slug: 'bow-instrument',
    level: 'beginner',
    ask: [
      'Which of these instruments is played with a bow?',
      'इनमें से कौन-सा वाद्य गज (बो) से बजाया जाता है?',
    ],
    right: { text: ['Violin', 'वायलिन'], picture: 'violin' },
    wrong: [
      { text: ['Banjo', 'बैंजो'], picture: 'banjo' },
      { text: ['Maracas', 'मराकास'], picture: 'maracas' },
      { text: ['Long drum', 'लंबा ढोल'], picture: 'long_drum' },
    ],
    why: [
      'The bow is strung with hair from the tails of horses.',
      'इसके गज में घोड़े की पूँछ के बाल लगे होते हैं।',
    ],
  },
  {
    slug: 'twinkle-tune',
    level: 'beginner',
    ask: ['Which nursery rhyme is this?', 'यह किस बाल-गीत की धुन है?'],
    sound: 'twinkle',
    right: ['Twinkle, Twinkle, Little Star', 'ट्विंकल ट्विंकल लिटिल स्टार'],
    wrong: [
      ['Baby Shark', 'बेबी शार्क'],
      ['London Bridge', 'लंदन ब्रिज'],
      ['Mary Had a Little Lamb', 'मैरी हैड अ लिटिल लैंब'],
    ],
    why: [
      'The English alphabet song uses the same tune. Try singing one to the other!',
      'अंग्रेज़ी का "ए-बी-सी-डी" गीत भी इसी धुन पर है। एक को दूसरे पर गाकर देखिए!',
    ],
  },
  {
    slug: 'fifth-symphony',
    level: 'intermediate',
    ask: [
      'Three short notes and a long one: who composed this symphony?',
      'तीन छोटे स्वर और एक लंबा: यह सिम्फ़नी किसने रची?',
    ],
    sound: 'beethoven_fifth',
    right: ['Beethoven', 'बेथोवेन'],
    wrong: [
      ['Mozart', 'मोत्सार्ट'],
      ['Vivaldi', 'विवाल्दी'],
      ['Chopin', 'शोपाँ'],
    ],
    why: [
      'He was already losing his hearing when he wrote his Fifth Symphony.',
      'जब उन्होंने अपनी पाँचवीं सिम्फ़नी लिखी, तब उनकी सुनने की शक्ति जा रही थी।',
    ],
  },
  {
    slug: 'birthday-tune',
    level: 'beginner',
    ask: [
      'Before it got its present words, what was this tune for?',
      'आज के बोल जुड़ने से पहले यह धुन किस काम आती थी?',
    ],
    sound: 'good_morning',
    right: ['Greeting a school class', 'कक्षा में बच्चों का अभिवादन'],
    wrong: [
      ['Calling soldiers to eat', 'सैनिकों को खाने पर बुलाना'],
      ['Selling ice cream', 'आइसक्रीम बेचना'],
      ['Opening a football match', 'फ़ुटबॉल मैच शुरू करना'],
    ],
    why: [
      'Two sisters wrote it as "Good Morning to All". Children soon sang it at birthdays.',
      'दो बहनों ने इसे "गुड मॉर्निंग टू ऑल" के रूप में लिखा था। जल्द ही बच्चे इसे जन्मदिन पर गाने लगे।',
    ],
  },
  {
    slug: 'jingle-bells-vehicle',
    level: 'beginner',
    ask: [
      'The words of this song tell of a ride through the snow. What are they riding in?',
      'इस गीत के बोल बर्फ़ में सैर की बात करते हैं। सैर किस पर हो रही है?',
    ],
    sound: 'jingle_bells',
    right: ['A sleigh', 'स्लेज गाड़ी'],
    wrong: [
      ['A train', 'रेलगाड़ी'],
      ['A bicycle', 'साइकिल'],
      ['A hot-air balloon', 'गर्म हवा का गुब्बारा'],
    ],
    why: [
      '"Jingle Bells" never mentions Christmas. The bells hang on the harness of the horse.',
      '"जिंगल बेल्स" के बोलों में क्रिसमस का नाम तक नहीं है। घंटियाँ घोड़े के साज में बँधी हैं।',
    ],
  },
  {
    slug: 'fastest-tempo',
    level: 'advance',
    ask: [
      'Composers write these Italian words over their music. Which one is the fastest?',
      'संगीतकार अपनी रचना पर ये इतालवी शब्द लिखते हैं। सबसे तेज़ गति किसकी है?',
    ],
    right: { text: ['Presto', 'प्रेस्टो'], sound: 'tempo_presto' },
    wrong: [
      { text: ['Largo', 'लार्गो'], sound: 'tempo_largo' },
      { text: ['Andante', 'आंदांते'], sound: 'tempo_andante' },
      { text: ['Allegro', 'अलेग्रो'], sound: 'tempo_allegro' },
    ],
    why: [
      'Largo is broad and slow, andante walks, allegro is lively and presto races.',
      'लार्गो बहुत धीमा है, आंदांते टहलता है, अलेग्रो में फुर्ती है और प्रेस्टो दौड़ता है।',
    ],
  },
  {
    slug: 'deepest-voice',
    level: 'beginner',
    ask: ['Which of these has the deepest voice?', 'इनमें से सबसे गहरी आवाज़ किसकी है?'],
    right: { text: ['Double bass', 'डबल बास'], sound: 'double_bass' },
    wrong: [
      { text: ['Violin', 'वायलिन'], sound: 'violin_high' },
      { text: ['Viola', 'वियोला'], sound: 'viola' },
      { text: ['Cello', 'चेलो'], sound: 'cello' },
    ],
    why: [
      'Long, thick strings swing slowly, and slow swinging makes a deep sound.',
      'लंबे, मोटे तार धीरे काँपते हैं, और धीमा कंपन गहरी आवाज़ बनाता है।',
    ],
  },
  {
    slug: 'waltz',
    level: 'intermediate',
    ask: [
      'Which dance counts "one-two-three, one-two-three"?',
      'किस नृत्य में "एक-दो-तीन, एक-दो-तीन" गिना जाता है?',
    ],
    right: { text: ['Waltz', 'वॉल्ट्ज़'], sound: 'rhythm_waltz' },
    wrong: [
      { text: ['Polka', 'पोल्का'], sound: 'rhythm_polka' },
      { text: ['Tango', 'टैंगो'], sound: 'rhythm_tango' },
      { text: ['Disco', 'डिस्को'], sound: 'rhythm_disco' },
    ],
    why: [
      'The first beat is strong and the next two are light, so the couple keeps turning.',
      'पहली ताल भारी होती है और अगली दो हल्की, इसलिए जोड़ी घूमती ही रहती है।',
    ],
  },
];
