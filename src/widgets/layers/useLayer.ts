import { useContext, useId, useLayoutEffect, type ReactNode } from 'react';
import { RouteContext } from '@/core/navigation/useRoute';
import { closeKeyboard } from '@/platform/closeKeyboard';
import { openLayers, type LayerKind } from './openLayers';
import { getTopLayer } from './topLayer';

/**
 * Draws over all screens, in the `BottomSheetHost`, for as long as `content` is not null. Of the
 * contexts around the caller only that of its screen reaches the content.
 */
export function useLayer(content: ReactNode, kind: LayerKind = 'dialog') {
  const key = useId();
  const route = useContext(RouteContext);
  const isOpen = content !== null;
  useLayoutEffect(() => {
    if (isOpen) openLayers.show({ key, kind, route, content });
  }, [isOpen, key, kind, route, content]);
  useLayoutEffect(() => {
    if (!isOpen) return;
    // Before a field of its own asks for it.
    if (kind === 'dialog' && getTopLayer() === key) closeKeyboard();
    return () => openLayers.hide(key);
  }, [isOpen, key, kind]);
}
