/*
 * Gathers the addresses of pictures that are loaded over the network, all under one content
 * address that is read once when the module loads.
 */
import { environment } from '@/platform/environment';

/**
 * Each path below brings its own leading slash, so this address should end without one. In the
 * pass banners, {language} has no dollar sign, so the template leaves it in the text as it is.
 */
const content = environment.CONTENT_URL;

/** Pictures that are not packed with the app. `{language}` is filled by the caller. */
export const imageUrls = {
  razorpayImageLogoUrl: `${content}/vornelle/logo/vornelle.png`,
  userQuizathonLeaderboard: `${content}/quizathon/quizathon_overall_leaderboard.png`,
  starOrganiserLeaderboard: `${content}/quizathon/quizathon_star_organizer_leaderboard.png`,
  championOrganiserLeaderboard: `${content}/quizathon/quizathon_champion_organizer_leaderboard.png`,
  crowdPullerLeaderboard: `${content}/quizathon/quizathon_crowd_puller_organizer_leaderboard.png`,
  quizathonPlaceholderParticipationCertificate: `${content}/prizedquiz/quizathon/participation_certificate.jpg`,
  quizathonPlaceholderSpecialCertificate: `${content}/prizedquiz/quizathon/special_certificate.jpg`,
  passSellBanner: `${content}/vornelle/{language}/pass_sell.webp`,
  passReferBanner: `${content}/vornelle/{language}/pass_refer.webp`,
} as const;
