import { runInAction } from 'mobx';
import { useLayoutEffect, useState } from 'react';
import { makeFieldsObservable } from '@/core/observable-fields';

interface Layer {
  id: number;
  zIndex: number;
}

/** The layers of all open overlays, the topmost one last. */
export class LayerStack {
  layers: readonly Layer[] = [];
  private counter = 0;

  constructor() {
    makeFieldsObservable(this, 'layers');
  }

  get visible() {
    return this.layers.length > 0;
  }

  get topLayerId() {
    return this.layers.at(-1)?.id ?? null;
  }

  isTop(id: number) {
    return id > 0 && id === this.topLayerId;
  }

  push(zIndex: number) {
    const id = ++this.counter;
    this.change([...this.layers, { id, zIndex }]);
    const release = () => {
      if (this.layers.some((layer) => layer.id === id)) {
        this.change(this.layers.filter((layer) => layer.id !== id));
      }
    };
    return { id, release };
  }

  private change(layers: readonly Layer[]) {
    runInAction(() => {
      this.layers = layers;
    });
  }
}

export const layerStack = new LayerStack();

/** Adds a layer to `layerStack` while the component is mounted. Returns its id, or 0 during the first rendering. */
export function useLayer(zIndex: number) {
  const [layerId, setLayerId] = useState(0);
  useLayoutEffect(() => {
    const { id, release } = layerStack.push(zIndex);
    // oxlint-disable-next-line react/set-state-in-effect -- the id is known only after `push`
    setLayerId(id);
    return release;
  }, [zIndex]);
  return layerId;
}
