import { addPlayer, letterPhoto, noPhoto } from '../../accounts/players';
import type { Moment } from '../../core/area';
import { seededRandom } from '../../core/ids';
import type { Id, Photo } from '../../core/records';
import { avatarPhoto } from '../../profile/avatars';

const women = `Aditi Anika Bhavna Charu Deepa Esha Fatima Gauri Harini Ira Janvi Khushi Lavanya
  Mansi Navya Pallavi Ritika Sanya Tara Urvi Vidya Yamini Zoya`.split(/\s+/);
const men = `Abhay Bilal Chetan Dev Faizan Gautam Harsh Imran Jatin Karan Lokesh Manav Nikhil Omkar
  Pranav Rahul Sahil Tejas Uday Varun Wasim Yash Zubin`.split(/\s+/);

/** 0 to 1. It belongs to the person, so that the same people do well again and again. */
export const skillOf = (userId: Id): number => {
  const skill = skills.get(userId) ?? seededRandom(`skill of ${userId}`)();
  skills.set(userId, skill);
  return skill;
};
const skills = new Map<Id, number>();

/** Many people never choose an avatar and keep the letter that they began with. */
const photoOf = (name: string, kind: 'female' | 'male', index: number): Photo => {
  const letter = letterPhoto(`avatar_cap_${name[0].toLowerCase()}`);
  if (index % 3 === 0 && letter.imageUrl) return letter;
  return avatarPhoto(`vn_avatar_${kind}_${(index % 8) + 1}`) ?? noPhoto;
};

/** The people who take part in quizzes: those the world has already, and many more. */
export const peopleOf = (moment: Moment): Id[] => {
  const { quizzes, accounts } = moment.world;
  if (quizzes.people.length > 0) return quizzes.people;
  const known = [...accounts.players.values()].filter(
    ({ passwordHash, appCredentials }) => !passwordHash && appCredentials.length === 0,
  );
  const add = (kind: 'female' | 'male') => (name: string, index: number) => {
    const photo = photoOf(name, kind, index);
    const person = addPlayer(moment, {
      name,
      profilePhoto: photo,
      profileThumbnailPhoto: photo,
    });
    person.rating = Math.round(700 + 800 * skillOf(person._id));
    return person;
  };
  const people = [...known, ...women.map(add('female')), ...men.map(add('male'))];
  quizzes.people = people.map(({ _id }) => _id);
  return quizzes.people;
};
