import { ok } from '../core/answers';
import { anyone, local, signedIn } from '../core/calls';
import { page } from '../core/page';
import { text } from '../core/readers';
import { hintVideo } from './hintVideo';
import { homePromotions } from './promotions';
import { remoteConfiguration } from './remoteConfiguration';

/**
 * An unknown platform is no error: the answer is ok, without a version.
 */
const version = anyone.get('v2 jx/app/version/get', { at: text }, ({ world, query }) =>
  ok(world.app.versions.get(query.at)),
);

const features = signedIn.get('v2 user/feature/trait/all', {}, (call) =>
  ok({ features: homePromotions(call) }),
);

/**
 * `user` is cleared after the spread, so the areas see a visitor whatever the call carried.
 */
const featuresForVisitors = anyone.get('v1 pl/feature/trait/all', {}, (call) =>
  ok({ features: homePromotions({ ...call, user: undefined }) }),
);

const configuration = local.get('/dev/remote-config', {}, (call) => ok(remoteConfiguration(call)));

const community = local.get('/dev/community/:name', {}, () => ({
  ...ok(),
  html: page('Here the community would open in its chat app'),
}));

const video = local.get('/dev/video/embed/:id', {}, ({ now }) => ({
  ...ok(),
  html: hintVideo(now),
}));

export const appCalls = [version, features, featuresForVisitors, configuration, community, video];
