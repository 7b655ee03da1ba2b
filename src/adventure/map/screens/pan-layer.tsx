/*
 * Connects pointer input and the map store to one `MapPanGesture`, which moves the inner layer.
 * The outer element receives the pointer events, while the store supplies the layer's size,
 * padding and focus.
 */
import { autorun, reaction } from 'mobx';
import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { MapPanGesture } from '../map-pan-gesture';
import { useMapView } from './map-view';

/** Lets the player drag the map. Unlike the rest of the page, the map isn't mirrored in Arabic. */
export function PanLayer({ children }: { children: ReactNode }) {
  const { store } = useMapView();
  const layer = useRef<HTMLDivElement>(null);
  const gesture = useRef<MapPanGesture>(null);

  // A layout effect runs before the ordinary effects, so the gesture is registered with the store
  // before the effect in `MapPane` starts to observe the size.
  useLayoutEffect(() => {
    const element = layer.current!;
    const pan = new MapPanGesture(store, element);
    gesture.current = pan;
    const disposers = [
      store.setMapMover(pan),
      autorun(() => {
        // Without a style, the empty strings remove the inline values again.
        const { mapStyle } = store;
        for (const name of [
          'height',
          'width',
          'paddingTop',
          'paddingBottom',
          'paddingLeft',
          'paddingRight',
        ] as const)
          element.style[name] = mapStyle ? `${mapStyle[name]}px` : '';
      }),
      reaction(
        () => [store.focus, store.dragBounds] as const,
        ([focus]) => {
          // The effect uses only `focus`, but `dragBounds` is tracked as well, so that the same
          // focus is shown again when the bounds change. `fireImmediately` covers a focus that was
          // set before this layer was mounted.
          if (focus) pan.show(focus);
        },
        { fireImmediately: true },
      ),
    ];
    // Stops both MobX subscriptions and undoes `setMapMover`.
    return () => disposers.forEach((dispose) => dispose());
  }, [store]);

  return (
    <div
      dir="ltr"
      data-testid="map-pan"
      className="absolute inset-0 cursor-grab touch-none select-none"
      onPointerDown={(event) => gesture.current?.down(event)}
      onPointerMove={(event) => gesture.current?.move(event)}
      onPointerUp={(event) => gesture.current?.up(event)}
      onPointerCancel={(event) => gesture.current?.up(event)}
    >
      <div ref={layer} className="absolute top-0 left-0 box-border contain-strict will-change-transform">
        {children}
      </div>
    </div>
  );
}
