/*
 * Deals the questions of each category out to titled quizzes, as plain data that is read once when
 * the quizzes are built. The order of the topics counts, because a question named twice in a
 * category goes to the first topic that names it. A topic needs at least five questions that exist
 * and are still free, or it makes no quiz; a misspelt name is passed over in silence. Names of
 * topics must differ within a category, as the ids of the quizzes are made of category and name,
 * but may return in another one, as 'riddles' does.
 */
import type { Text } from '../core/records';
import type { PracticeCategory } from './categories';

/** What one practice quiz is about. */
export type Topic = {
  /** The quiz's id is made of it, so it stays as it is when the title is corrected. */
  name: string;
  /**
   * Needed in both languages, as the viewer's language picks one of them. It should differ from
   * the other titles of its category, since the list shows them side by side and a test compares
   * them. It has no part in the order of the quizzes, which goes by the difficulty of their
   * questions.
   */
  title: Text;
  /** By their names in the question files. */
  questions: string;
};

/** What no topic holds comes in a mixed quiz of its category. */
export const topics: Record<PracticeCategory, Topic[]> = {
  culture: [
    {
      name: 'sweets',
      title: { en: 'Sweets and snacks', hi: 'मिठाई और नमकीन' },
      questions:
        'vada-pav-home samosa-without-potato rosogolla-dispute petha-fruit jalebi-arab laddu-gi-tag tiramisu bhog-of-puri langar',
    },
    {
      name: 'kitchen',
      title: { en: 'Kitchen secrets', hi: 'रसोई के राज़' },
      questions:
        'biryani-word potato-in-biryani idli-batter butter-chicken ketchup-origin paneer-science wasabi-real pickle-science khichdi tear-maker',
    },
    {
      name: 'spices',
      title: { en: 'Spices, tea and coffee', hi: 'मसाले, चाय और कॉफी' },
      questions:
        'chilli-origin most-expensive-spice hing-source paan-leaf tea-in-india baba-budan bhut-jolokia chai-words national-fruit',
    },
    {
      name: 'festivals',
      title: { en: 'Festivals of India', hi: 'भारत के त्योहार' },
      questions:
        'onam-flower-carpet uttarayan-kites chhath-sun holi-barsana pongal-word hornbill-festival holi-orange golu onam-king rakhi',
    },
    {
      name: 'celebrations',
      title: { en: 'How the world celebrates', hi: 'दुनिया का जश्न' },
      questions:
        'day-of-the-dead carp-streamers christmas-star-kerala red-envelope nyepi christmas-tree christmas-song purano-sei',
    },
    {
      name: 'dances',
      title: { en: 'Dances', hi: 'नृत्य' },
      questions:
        'garba-home classical-dances bharatanatyam-home kathak-word kathakali-green theyyam sattriya ballet-language haka swan-lake',
    },
    {
      name: 'notes',
      title: { en: 'Notes and drums', hi: 'सुर और ताल' },
      questions:
        'flamenco-instrument highest-svara struck-instrument ravanahatha svara-pa-voice dhol-sticks ragas-and-hours drums-by-hand achal-svara turkish-march',
    },
    {
      name: 'painting',
      title: { en: 'Pictures and patterns', hi: 'चित्र और नमूने' },
      questions:
        'madhubani-home ajanta-paintings warli-art mona-lisa-stolen starry-night pattachitra kolam-pattern ikebana',
    },
    {
      name: 'craft',
      title: { en: 'Cloth and craft', hi: 'कपड़ा और कारीगरी' },
      questions:
        'muslin-dhaka indigo-jeans pashmina-animal bidri-metal terracotta-horse phulkari kolhapuri-sandals kimono-closing',
    },
    {
      name: 'words',
      title: { en: 'Poets and languages', hi: 'कवि और भाषाएं' },
      questions:
        'ramcharitmanas-poet shakuntala-playwright nobel-literature-1913 right-to-left frere-jacques english-words-from-india tamil-in-singapore thirukkural panchatantra-tellers ghalib-mangoes tagore-anthems',
    },
    {
      name: 'legends',
      title: { en: 'Gods and heroes', hi: 'देवता और वीर' },
      questions:
        'ganesha-mount mahabharata-writer arjuna-fish-eye kumbhakarna-sleep kartikeya-mount krishna-instrument chola-nataraja',
    },
    {
      name: 'faiths',
      title: { en: 'Faiths of India', hi: 'भारत के धर्म' },
      questions:
        'wheel-of-dharma buddha-purnima khanda-sign guru-granth-kabir mahavira-first-vow sugar-in-milk lotus-temple-faith dargah-ajmer hajj-city st-thomas',
    },
    {
      name: 'customs',
      title: { en: 'Customs and pilgrimages', hi: 'रीति-रिवाज और तीर्थ' },
      questions:
        'kumbh-cities four-dhams calendar-vikram hand-greetings chopsticks-upright vivekananda-words yin-yang-sign',
    },
  ],
  entertainment: [
    {
      name: 'first-games',
      title: { en: 'Old video games', hi: 'पुराने वीडियो गेम' },
      questions:
        'pac-man-ghosts tetris-country konami-code snake-phone first-game-in-space space-invaders-speed prince-of-persia-brother pong-sport buried-cartridges korobeiniki',
    },
    {
      name: 'game-heroes',
      title: { en: 'Heroes of video games', hi: 'वीडियो गेम के हीरो' },
      questions:
        'mario-trade minecraft-creeper gta-los-santos angry-birds-enemies dhalsim zelda-hero pubg-chicken among-us-sus pikachu-kind sonic-animal playstation-buttons',
    },
    {
      name: 'board-games',
      title: { en: 'Cards and board games', hi: 'ताश और बोर्ड गेम' },
      questions:
        'king-without-moustache ludo-ancestor snakes-and-ladders monopoly-inventor rubik-country scrabble-points suit-of-clubs mahjong-tiles chess-home suit-of-diamonds',
    },
    {
      name: 'memes',
      title: { en: 'Memes and reels', hi: 'मीम और रील' },
      questions:
        'meme-coined doge-breed rickroll kacha-badam rasode-mein-kaun-tha moye-moye baburao hide-the-pain-harold distracted-boyfriend',
    },
    {
      name: 'online',
      title: { en: 'All over the internet', hi: 'इंटरनेट पर छा गए' },
      questions:
        'first-youtube-video emoji-word word-of-2015 instagram-egg the-dress hashtag-idea podcast-word',
    },
    {
      name: 'comics',
      title: { en: 'Adverts and comics', hi: 'विज्ञापन और कॉमिक्स' },
      questions:
        'zoozoos nirma-name amul-girl-dress melody-question uncle-pai raj-comics-heroes common-man suppandi swami-and-friends-town',
    },
    {
      name: 'on-air',
      title: { en: 'On television and radio', hi: 'टीवी और रेडियो पर' },
      questions:
        'shaktimaan-other-name mahabharat-narrator daya-door big-brother-book mr-bean-degree doraemon-fear chhota-bheem-food radio-voice ameen-sayani',
    },
    {
      name: 'songs',
      title: { en: 'Songs of India', hi: 'भारत के गाने' },
      questions:
        'jai-ho-composer kolaveri-composer diljit-coachella chaiyya-chaiyya-train pancham kishore-yodel ae-mere-watan piano-hits-two singing-sisters',
    },
    {
      name: 'bands',
      title: { en: 'Bands and stars of the world', hi: 'दुनिया के बैंड और सितारे' },
      questions:
        'beatles-in-rishikesh despacito-meaning freddie-mercury-school adele-albums dylan-nobel norwegian-wood grammy-shape british-bands beatles-drummer',
    },
    {
      name: 'instruments',
      title: { en: 'Instruments', hi: 'साज़ों की दुनिया' },
      questions:
        'bismillah-khan woodwind bow-instrument mohan-veena ghatam piano-full-name banjo-roots harmonium-cousin',
    },
    {
      name: 'tempo',
      title: { en: 'Voice, dance and tempo', hi: 'आवाज़, डांस और रफ्तार' },
      questions:
        'treble-clef fastest-tempo deepest-voice waltz walking-tempo tango-home largo-by-ear polka-dots',
    },
    {
      name: 'tunes',
      title: { en: 'Name that tune', hi: 'धुन पहचानो' },
      questions:
        'twinkle-tune fifth-symphony birthday-tune jingle-bells-vehicle european-anthem garbage-truck-tune beethoven-by-ear',
    },
    {
      name: 'stage',
      title: { en: 'Stage, magic and toys', hi: 'मंच, जादू और खिलौने' },
      questions:
        'ventriloquist houdini theatre-masks abracadabra johnny-lever-name karaoke-word pinata barbie-full-name lego-meaning first-indian-miss-universe',
    },
    {
      name: 'riddles',
      title: { en: 'Bands and games in pictures', hi: 'तस्वीरों में बैंड और गेम' },
      questions:
        'coldplay-picture imagine-dragons-riddle fruit-ninja-riddle angry-birds-riddle linkin-park-riddle',
    },
  ],
  'movies and series': [
    {
      name: 'south',
      title: { en: 'Hits from the South', hi: 'साउथ की हिट फिल्में' },
      questions:
        'why-kattappa kiliki rrr-letters kgf-place kantara-dance pushpa-wood allu-arjun-award rajinikanth-job ponniyin-selvan enthiran-robot film-2018',
    },
    {
      name: 'seventies',
      title: { en: '"Sholay" and its time', hi: '"शोले" का ज़माना' },
      questions:
        'jai-and-veeru sholay-gabbar sholay-village sholay-writers amitabh-angry coolie-freeze anand-babumoshai disco-dancer-beat disco-by-ear',
    },
    {
      name: 'classics',
      title: { en: 'When films were young', hi: 'जब फिल्में नई थीं' },
      questions:
        'alam-ara-lost raja-harishchandra-queen mughal-e-azam-mirrors pyaasa-poet pather-panchali-director apu-train ray-detective first-train-film chaplin-silence mickey-first-voice',
    },
    {
      name: 'hindi-hits',
      title: { en: 'Hindi hits', hi: 'हिंदी की हिट फिल्में' },
      questions:
        'lagaan-director dangal-daughters aamir-khan-films three-idiots-school swades-nasa rahul-name gadar-handpump munna-bhai-hug ishaan chak-de-whistle stree-wall andhadhun-pianist',
    },
    {
      name: 'makers',
      title: { en: 'Directors, remakes and composers', hi: 'डायरेक्टर, रीमेक और संगीतकार' },
      questions:
        'drishyam-original bhool-bhulaiyaa-origin shakespeare-in-hindi nayakan-godfather roja-music rahman-films women-directors',
    },
    {
      name: 'series',
      title: { en: 'Series', hi: 'सीरीज़' },
      questions:
        'winter-is-coming gokuldham money-heist-language panchayat-village scam-1992 mirzapur-carpet squid-game-first breaking-bad-job kota-factory stars-from-television',
    },
    {
      name: 'hollywood',
      title: { en: 'Hollywood secrets', hi: 'हॉलीवुड के राज़' },
      questions:
        'titanic-drawing darth-vader-line jurassic-roar psycho-blood joker-heath avengers-shawarma matrix-code jaws-trouble popcorn-cinema clapper-board',
    },
    {
      name: 'worlds',
      title: { en: 'Heroes and other worlds', hi: 'हीरो और अनोखी दुनिया' },
      questions:
        'avatar-language harry-potter-platform thanos-snap bond-number inside-out films-in-space jungle-book-forest ghibli first-computer-animated-film',
    },
    {
      name: 'awards',
      title: { en: 'Oscars and other prizes', hi: 'ऑस्कर और दूसरे अवॉर्ड' },
      questions:
        'parasite-oscar bhanu-athaiya elephant-whisperers oscar-statue oppenheimer-gita slumdog-city gandhi-extras all-we-imagine naatu-naatu',
    },
    {
      name: 'in-pictures',
      title: { en: 'Films in pictures', hi: 'तस्वीरों में फिल्में' },
      questions:
        'taare-zameen-par-picture chennai-express-picture ratatouille-picture up-picture airlift-picture english-vinglish-picture makkhi-picture home-alone-picture',
    },
    {
      name: 'riddles',
      title: { en: 'Which picture is the film?', hi: 'कौन-सी तस्वीर है फिल्म?' },
      questions:
        'ant-man-riddle life-of-pi-riddle queen-riddle toy-story-riddle singham-riddle ice-age-riddle titanic-riddle',
    },
    {
      name: 'film-music',
      title: { en: 'Music on the screen', hi: 'पर्दे का संगीत' },
      questions:
        'bridal-chorus space-odyssey-opening entertainer-sting mountain-king-whistle blue-danube-space psycho-sound',
    },
  ],
  sports: [
    {
      name: 'twenty-overs',
      title: { en: 'IPL and T20', hi: 'IPL और T20' },
      questions:
        'ipl-first-winner ipl-first-match rcb-first-title gayle-175 orange-cap yuvraj-six-sixes t20-2024-catch powerplay-fielders t20-twice',
    },
    {
      name: 'cricket-days',
      title: { en: 'Great days of cricket', hi: 'क्रिकेट के बड़े दिन' },
      questions:
        'world-cup-1983 dhoni-final-six women-world-cup-2025 kumble-ten rohit-264 first-odi-double first-test-india fastest-delivery third-umpire-first bradman-average',
    },
    {
      name: 'cricket-tales',
      title: { en: 'Stories of cricket', hi: 'क्रिकेट के किस्से' },
      questions:
        'jhulan-chakda ashes-what bat-wood nelson-111 ranji-prince gavaskar-helmet mankading tendulkar-bharat-ratna bumrah-yorker',
    },
    {
      name: 'cricket-rules',
      title: { en: 'Rules and signals of cricket', hi: 'क्रिकेट के नियम और इशारे' },
      questions:
        'hat-trick ways-to-be-out umpire-wide fielding-point umpire-six spin-types free-hit-signal',
    },
    {
      name: 'football',
      title: { en: 'Football', hi: 'फुटबॉल' },
      questions:
        'first-football-world-cup messi-world-cup hand-of-god offside-half red-card-origin whistle-football',
    },
    {
      name: 'medals',
      title: { en: "India's medals", hi: 'भारत के मेडल' },
      questions:
        'neeraj-chopra abhinav-bindra karnam-malleswari neeraj-paris manu-bhaker leander-paes-bronze jadhav-first paralympic-devendra sakshi-malik dhyan-chand dhyan-chand-name',
    },
    {
      name: 'athletics',
      title: { en: 'Runners and the Olympics', hi: 'धावक और ओलंपिक' },
      questions:
        'payyoli-express milkha-singh olympic-words silver-medal-gold bolt-record medal-bite starting-gun triathlon',
    },
    {
      name: 'rackets',
      title: { en: 'Tennis and badminton', hi: 'टेनिस और बैडमिंटन' },
      questions:
        'clay-grand-slam tennis-love badminton-gear badminton-thomas-cup wimbledon-food saina-sindhu-coach all-england-1980 tennis-ball-colour table-tennis-points wimbledon-doubles',
    },
    {
      name: 'home-games',
      title: { en: 'Chess, kabaddi and kho-kho', hi: 'शतरंज, कबड्डी और खो-खो' },
      questions:
        'first-indian-grandmaster gukesh divya-deshmukh chess-castling kabaddi-touch kho-kho mallakhamb polo-home snooker-home kabaddi-league',
    },
    {
      name: 'gear',
      title: { en: 'What do they play with?', hi: 'किससे खेलते हैं?' },
      questions:
        'hockey-stick-picture carried-ball gulmarg-gear over-the-net-by-hand puck-game fencing-weapons women-gymnastics golf-dimples',
    },
    {
      name: 'by-ear',
      title: { en: 'Sports by ear', hi: 'सुनकर खेल पहचानो' },
      questions:
        'boxing-bell table-tennis-sound ping-pong-by-ear boxing-round-by-ear football-start-sound starting-blocks-sound william-tell',
    },
    {
      name: 'world',
      title: { en: 'Sports of the world', hi: 'दुनिया के खेल' },
      questions:
        'chequered-flag f1-car-ceiling archery-korea fencing-touch basketball-peaches sumo-salt winning-backwards volleyball-libero jersey-yellow boxing-rounds',
    },
  ],
  tech: [
    {
      name: 'space',
      title: { en: 'India in space', hi: 'अंतरिक्ष में भारत' },
      questions:
        'chandrayaan-3-lander first-indian-satellite mangalyaan-price isro-bicycle isro-launch-site chandrayaan-3-place rakesh-sharma shubhanshu-shukla thumba-church lvm3-nickname apple-bullock-cart',
    },
    {
      name: 'indians',
      title: { en: 'Indian minds', hi: 'भारतीय दिमाग' },
      questions:
        'kalam-missile-man param hotmail-founder usb-inventor fibre-optics-father companies-from-india human-computer jc-bose-bell boson pentium-father infosys-start',
    },
    {
      name: 'ai',
      title: { en: 'Artificial intelligence', hi: 'आर्टिफिशियल इंटेलिजेंस' },
      questions:
        'chatgpt-letters turing-test deep-blue alphago ai-hallucination deepfake three-laws-author machine-learning-learns overfitting neural-network-model gpu-games',
    },
    {
      name: 'internet',
      title: { en: 'How the internet works', hi: 'इंटरनेट कैसे चलता है' },
      questions:
        'web-inventor http-404 dns undersea-cables first-message-lo cloud-is ip-address router latency wifi-meaning google-name',
    },
    {
      name: 'safety',
      title: { en: 'Safe online', hi: 'ऑनलाइन सुरक्षा' },
      questions: 'https-s cookie-web phishing captcha incognito password-length spam-name',
    },
    {
      name: 'programs',
      title: { en: 'Programs and data', hi: 'प्रोग्राम और डेटा' },
      questions:
        'python-name programming-languages sql-select primary-key not-a-database queue-and-stack loop-forever hello-world java-name version-control-git recursion open-source',
    },
    {
      name: 'computers',
      title: { en: 'Bits, chips and bugs', hi: 'बिट, चिप और बग' },
      questions:
        'first-real-bug chip-material first-programmer binary-lamps hexadecimal binary-of-five moores-law kilobyte-photo',
    },
    {
      name: 'keys',
      title: { en: 'Keys and operating systems', hi: 'कीबोर्ड और ऑपरेटिंग सिस्टम' },
      questions:
        'undo-keys input-devices ctrl-alt-del qwerty linux-penguin android-kernel android-desserts not-an-os linux-riddle',
    },
    {
      name: 'phones',
      title: { en: 'Phones and wireless', hi: 'फोन और वायरलेस' },
      questions:
        'bluetooth-name mobile-generations telephone-first-words first-mobile-call gps-relativity touchscreen-glove phone-battery-metal qr-code-repair without-cable missed-call',
    },
    {
      name: 'inventions',
      title: { en: 'Inventions', hi: 'आविष्कार' },
      questions:
        'microwave-chocolate velcro led-nobel fax-older battery-volta cd-minutes telescope-moons compass-inventors edison-mary-lamb',
    },
    {
      name: 'signals',
      title: { en: 'Signals and sounds', hi: 'सिग्नल और आवाज़ें' },
      questions:
        'morse-sos passing-siren pure-tone morse-shortest morse-inventor-job square-wave-games fifty-hertz sos-by-ear doppler-by-ear',
    },
    {
      name: 'science',
      title: { en: 'Light, magnets and symbols', hi: 'रोशनी, चुंबक और चिह्न' },
      questions:
        'turning-gears resistor-symbol magnet-metal dna-shape radioactive-sign sees-cells speed-of-light-moon speed-of-light-travellers magnetic-metals power-symbol',
    },
    {
      name: 'riddles',
      title: { en: 'Technology in pictures', hi: 'तस्वीरों में टेक्नोलॉजी' },
      questions:
        'hotspot-picture keyboard-picture bluetooth-riddle firefox-riddle firewall-riddle pie-chart',
    },
  ],
  travel: [
    {
      name: 'palaces',
      title: { en: 'Forts and palaces', hi: 'किले और महल' },
      questions:
        'pink-city chand-baori jantar-mantar qutb-iron-pillar charminar-city lake-pichola gateway-of-india-model hawa-mahal-windows golconda-clap',
    },
    {
      name: 'ancient',
      title: { en: 'Temples and ancient places', hi: 'मंदिर और पुरानी जगहें' },
      questions:
        'konark kailasa-temple hampi-empire brihadisvara angkor-wat-god petra-indiana pompeii torii-gate machu-picchu moai new-seven-wonders',
    },
    {
      name: 'mountains',
      title: { en: 'In the hills', hi: 'पहाड़ों में' },
      questions:
        'root-bridges umling-la magnetic-hill valley-of-flowers spiti-post-office pangong everest-name matheran-cars',
    },
    {
      name: 'waters',
      title: { en: 'Rivers, lakes and coasts', hi: 'नदियां, झीलें और तट' },
      questions:
        'southernmost-mainland indira-point floating-post-office majuli loktak-islands west-flowing-rivers alang-ships dhanushkodi sundarbans-masks amazon-river',
    },
    {
      name: 'map-of-india',
      title: { en: 'The map of India', hi: 'भारत का नक्शा' },
      questions:
        'neighbours-of-india seven-sisters union-territories one-time-zone one-neighbour-states chandigarh-planner rann-of-kutch wettest-place',
    },
    {
      name: 'unusual',
      title: { en: 'Unusual places', hi: 'अनोखी जगहें' },
      questions:
        'auroville shani-shingnapur kodinhi wagah navapur-station gross-happiness burj-khalifa-iftar uluru northern-lights',
    },
    {
      name: 'on-the-way',
      title: { en: 'Trains, planes and ships', hi: 'ट्रेन, प्लेन और जहाज़' },
      questions:
        'steam-train chenab-bridge hill-railways early-train aeroplane-window-hole black-box-colour channel-tunnel toy-train-sound left-driving fog-signal',
    },
    {
      name: 'flags',
      title: { en: 'Flags', hi: 'झंडे' },
      questions:
        'flag-of-nepal flag-of-japan flag-canada flag-cambodia flag-south-africa flag-brazil-stars irish-flag poland-flag flag-of-bangladesh flag-of-indonesia flag-of-france',
    },
    {
      name: 'countries',
      title: { en: 'Countries and capitals', hi: 'देश और राजधानियां' },
      questions:
        'capital-of-australia smallest-country currency-of-japan country-in-country no-rivers most-time-zones longest-city-name like-their-capital australian-arms',
    },
    {
      name: 'map-of-the-world',
      title: { en: 'The map of the world', hi: 'दुनिया का नक्शा' },
      questions:
        'boot-shaped-country outline-of-madagascar outline-of-iceland largest-desert greenland-ice gibraltar largest-continent alaska-sale flat-islands',
    },
    {
      name: 'cities',
      title: { en: 'Famous cities', hi: 'मशहूर शहर' },
      questions:
        'two-continents venice-boat ferris-wheel amsterdam-bicycles sagrada venice-piles london-bridge-sold westminster-chimes blue-danube-cities vienna-new-year',
    },
  ],
  trivia: [
    {
      name: 'animals',
      title: { en: 'Animals', hi: 'जानवर' },
      questions:
        'river-dolphin polar-bear-skin mammals pouch flying-mammal asiatic-lions cheetah-return jellyfish-brain otters-holding-hands king-cobra-nest',
    },
    {
      name: 'wings',
      title: { en: 'Birds and insects', hi: 'पक्षी और कीड़े' },
      questions:
        'flying-backwards fastest-wings owl-neck bee-dance spider-no-insect crow-memory peacock-train flightless-birds mosquito-bites malaria-by-ear',
    },
    {
      name: 'body',
      title: { en: 'Hearts and bones', hi: 'दिल और हड्डियां' },
      questions:
        'heartbeat fastest-heart heartbeats-whale largest-organ blood-donor bones-of-hands-and-feet goosebumps yawning slowest-heart mouse-lifespan',
    },
    {
      name: 'sky',
      title: { en: 'Sun, Moon and planets', hi: 'सूरज, चांद और ग्रह' },
      questions:
        'day-longer-than-year planets-with-rings half-moon hottest-planet pluto-vote moon-at-sunset sunset-red',
    },
    {
      name: 'everyday',
      title: { en: 'Science of everyday things', hi: 'रोज़ की चीज़ों का विज्ञान' },
      questions:
        'botanical-berry saffron pressure-cooker matka-cool petrichor salt-on-ice fan-cools honey-never-spoils liquid-metal bamboo-grass noble-gases magma-lava',
    },
    {
      name: 'look-closely',
      title: { en: 'Look and listen closely', hi: 'ध्यान से देखो और सुनो' },
      questions:
        'two-lines count-triangles opposite-side-of-die clock-strikes hexagon libra-sign vivaldi-spring',
    },
    {
      name: 'empires',
      title: { en: 'Kings and empires', hi: 'राजा और साम्राज्य' },
      questions:
        'indus-drainage harappan-script ashoka-kalinga first-panipat shivaji-navy tipu-rockets nalanda-books arthashastra akbar-could-not nine-jewels',
    },
    {
      name: 'freedom',
      title: { en: 'The road to freedom', hi: 'आज़ादी की राह' },
      questions:
        'rani-lakshmibai salt-march gandhi-train netaji-slogan midnight-speech patel-states tricolour-designer republic-day-why savitribai',
    },
    {
      name: 'republic',
      title: { en: 'Constitution and elections', hi: 'संविधान और चुनाव' },
      questions:
        'ambedkar-drafting constitution-handwritten we-the-people one-voter-booth voting-ink rajya-sabha-never emblem-animals fundamental-rights prime-ministers national-holidays',
    },
    {
      name: 'turning-points',
      title: { en: 'Rupees and turning points', hi: 'रुपया और बड़े मोड़' },
      questions:
        'rupee-sher-shah tughlaq-tokens one-rupee-signature rupee-sign bulls-and-bears white-revolution chipko pokhran-smile kohinoor-now vasco-da-gama',
    },
    {
      name: 'world-history',
      title: { en: 'World history', hi: 'दुनिया का इतिहास' },
      questions:
        'shortest-war cleopatra-closer great-wall-from-moon napoleon-height berlin-wall statue-of-liberty-gift',
    },
    {
      name: 'minds',
      title: { en: 'Great minds and their books', hi: 'महान लोग और किताबें' },
      questions:
        'brahmagupta-zero einstein-violin marie-curie-two raman-sea ramanujan-taxi mother-teresa-birth nobel-peace-satyarthi sherlock-elementary frankenstein agatha-christie-lost booker-arundhati',
    },
  ],
  aptitude: [
    {
      name: 'prices',
      title: { en: 'Percentages and prices', hi: 'प्रतिशत और दाम' },
      questions:
        'fifteen-percent-of-200 three-pens half-off-shirt up-ten-down-ten bat-and-ball dozen-and-a-half change-from-500 two-discounts',
    },
    {
      name: 'series',
      title: { en: 'Number and letter series', hi: 'अंकों और अक्षरों का क्रम' },
      questions:
        'next-doubling next-square next-fibonacci odd-one-even letters-shift sum-one-to-hundred last-digit-of-power average-of-three',
    },
    {
      name: 'speed',
      title: { en: 'Time, work and speed', hi: 'समय, काम और रफ्तार' },
      questions:
        'minutes-in-two-and-a-half-hours train-in-ninety-minutes workers-and-walls there-and-back-speed day-after-100 ages-mother-son tank-two-taps clock-overlap',
    },
    {
      name: 'chances',
      title: { en: 'Shapes and chances', hi: 'आकार और संभावना' },
      questions:
        'handshakes-of-five two-coins-two-heads angle-at-three word-arrangements birthdays-of-23 quarter-of-an-hour perimeter-of-square dice-sum-seven diagonals-of-hexagon',
    },
  ],
  business: [
    {
      name: 'brands',
      title: { en: 'Brands and founders', hi: 'ब्रांड और संस्थापक' },
      questions:
        'amul-product swoosh-brand salt-of-tata infosys-founder apple-bitten-logo flipkart-first-product white-revolution jamsetji-hotel',
    },
    {
      name: 'words',
      title: { en: 'Words of business', hi: 'बिज़नेस के शब्द' },
      questions:
        'gst-full-form profit-meaning ipo-meaning emi-meaning ceo-letters unicorn-company balance-sheet-sides opportunity-cost break-even',
    },
    {
      name: 'money',
      title: { en: 'Money and markets', hi: 'पैसा और बाज़ार' },
      questions:
        'rupee-issuer bull-market sensex-companies compound-interest inflation-word rule-of-72 atm-money demand-up-price bse-tree',
    },
    {
      name: 'stories',
      title: { en: 'Stories of business', hi: 'बिज़नेस के किस्से' },
      questions:
        'barcode-first nintendo-cards oldest-company tulip-mania invisible-hand toyota-looms pareto-rule',
    },
  ],
  coding: [
    {
      name: 'first-steps',
      title: { en: 'First steps in code', hi: 'कोडिंग के पहले कदम' },
      questions:
        'bug-in-program if-else true-and-false-type print-command variable-box comment-ignored algorithm-is programmers-write',
    },
    {
      name: 'logic',
      title: { en: 'What does the code do?', hi: 'कोड क्या करता है?' },
      questions:
        'double-equals lists-from-zero modulo string-plus-string binary-search-halves and-needs-both function-returns stack-overflow-cause fizzbuzz-fifteen big-o-of-nested-loops',
    },
    {
      name: 'web',
      title: { en: 'Web pages and apps', hi: 'वेब पेज और ऐप' },
      questions:
        'html-for-pages css-job json-meaning scratch-blocks kotlin-platform hex-colour-white javascript-ten-days',
    },
    {
      name: 'stories',
      title: { en: 'Stories of programming', hi: 'प्रोग्रामिंग के किस्से' },
      questions:
        'cobol-grace point-one-plus-point-two c-before-b rubber-duck margaret-hamilton-moon quicksort-by null-mistake year-2038',
    },
  ],
  puzzle: [
    {
      name: 'riddles',
      title: { en: 'What is it?', hi: 'बूझो तो जानें' },
      questions:
        'gets-wetter hands-no-fingers teeth-no-bite footsteps-riddle neck-no-head broken-before-use beginning-of-the-end',
    },
    {
      name: 'tricks',
      title: { en: 'Trick questions', hi: 'चकमा देने वाले सवाल' },
      questions:
        'no-february-days heavier-kilo overtake-second ashas-father three-apples two-fathers-two-sons what-to-light-first electric-train-smoke cutting-a-log',
    },
    {
      name: 'counting',
      title: { en: 'Count and think', hi: 'गिनो और सोचो' },
      questions:
        'cats-and-mice lily-pond socks-in-the-dark snail-in-the-well squares-on-two-by-two chessboard-squares next-letter-months look-and-say thousand-numbers',
    },
    {
      name: 'famous',
      title: { en: 'Famous brain-teasers', hi: 'मशहूर पहेलियां' },
      questions:
        'monty-hall nine-balls burning-ropes river-crossing-goat sudoku-clues light-bulb-switches four-colours rubiks-cube-moves',
    },
  ],
};
