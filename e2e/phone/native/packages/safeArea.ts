import { host, isIOS } from '../host';
import { constants, type PackageFake } from '../modules';
import { fireLater } from '../views';

const metrics = {
  insets: isIOS
    ? { top: 59, right: 0, bottom: 34, left: 0 }
    : { top: 24, right: 0, bottom: 48, left: 0 },
  frame: { x: 0, y: 0, width: host.width, height: host.height },
};

export const safeArea: PackageFake = {
  modules: { RNCSafeAreaContext: constants({ initialWindowMetrics: metrics }) },
  views: {
    RNCSafeAreaProvider: { appeared: (view) => fireLater(view, 'topInsetsChange', metrics) },
  },
};
