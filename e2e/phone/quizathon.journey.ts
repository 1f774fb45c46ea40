import { quizathonsAt } from '../../service/quizathons/quizathon';
import { journey } from './journey';
import { findDiya, signIn } from './steps';

journey('a certificate comes among the player’s photos', async (phone, service) => {
  const [, , last] = quizathonsAt(service.clock.now());
  await signIn(phone, findDiya(service));
  await phone.press('home.feature.quizathon');
  await phone.press(`quizathon.${last._id}.button`);
  await phone.see('quizathonDetail.prize.dot');
  await phone.press('quizathonDetail.prize');
  await phone.press('certificate.participation');
  await phone.press('claimCertificate.submit');
  await phone.press('certificate.download');
  await phone.see('snackbar', 'Certificate saved!');
  const [photo] = Object.keys(phone.keeps('gallery'));
  if (!/quiz_certificate_\d+\.jpg$/.test(photo)) throw new Error(`It is not there: ${photo}`);
});
