import type { ReactNode } from 'react';
import { createSignal } from '@/core/kit/createSignal';
import type { Route } from '@/core/navigation/stack';

/** A menu stands beside its button, and leaves the keyboard to the field below. */
export type LayerKind = 'dialog' | 'menu';

export type Layer = {
  key: string;
  kind: LayerKind;
  /** The screen that it belongs to; null for the whole app. */
  route: Route | null;
  content: ReactNode;
};

const layers = createSignal<readonly Layer[]>([]);

/** What lies over the screens, the newest on top. */
export const openLayers = {
  get: layers.get,
  subscribe: layers.subscribe,
  show(layer: Layer) {
    const isThere = layers.get().some(({ key }) => key === layer.key);
    layers.set(
      isThere
        ? layers.get().map((shown) => (shown.key === layer.key ? layer : shown))
        : [...layers.get(), layer],
    );
  },
  hide: (hidden: string) => layers.set(layers.get().filter(({ key }) => key !== hidden)),
};
