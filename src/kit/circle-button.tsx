import { type ComponentType, type ReactNode, cloneElement, isValidElement } from 'react';
import { AsyncButton } from './async-button';
import { Button, type ButtonProps } from './button';
import { mergeClassNames } from './class-names';
import { Icon } from './icon';

const SIZES = { default: 'size-10', lg: 'size-12', sm: 'size-9' };
const VECTOR_SIZES = { default: 'size-5', lg: 'size-6', sm: 'size-4' };

export interface CircleButtonOptions {
  /** Text below the icon. A button without a label needs an `aria-label`. */
  label?: string;
  labelClassName?: string;
  vectorIcon?: ComponentType<{ className?: string; 'aria-hidden'?: boolean }>;
  vectorIconClassName?: string;
  /** Name of an icon in the sprite sheets. */
  packedIcon?: string;
  size?: keyof typeof SIZES;
}

const pressSurface = (shown: ReactNode) => (
  <span data-testid="circle-button-press-surface" className="btn-press-surface">
    {shown}
  </span>
);

export function createCircleButton<P extends Omit<ButtonProps, 'onClick'>>(Base: ComponentType<P>) {
  function CircleButton(options: Omit<P, 'size'> & CircleButtonOptions) {
    const {
      label,
      labelClassName,
      vectorIcon: VectorIcon,
      vectorIconClassName,
      packedIcon,
      size = 'default',
      variant = 'outline',
      className,
      children,
      ...props
    } = options as Omit<ButtonProps, 'size'> & CircleButtonOptions;

    const icon = (packedIcon || VectorIcon) && (
      <>
        <Icon icon={packedIcon} />
        {VectorIcon && (
          <VectorIcon aria-hidden className={mergeClassNames(VECTOR_SIZES[size], vectorIconClassName)} />
        )}
      </>
    );
    const name = label && (
      <span className={mergeClassNames('btn-circle-label text-outline', labelClassName)}>{label}</span>
    );

    let content: ReactNode;
    if (!props.asChild) {
      content = (
        <>
          {pressSurface(icon || children)}
          {icon && children}
          {name}
        </>
      );
    } else if (isValidElement<{ children?: ReactNode }>(children)) {
      content = cloneElement(children, undefined, pressSurface(icon), name, children.props.children);
    } else {
      content = children;
    }

    const base = {
      ...props,
      size,
      variant,
      wrapContent: false,
      className: mergeClassNames('btn-circle p-0 active:scale-100', SIZES[size], className),
      children: content,
    };
    const button = <Base {...(base as unknown as P)} />;
    return label ? <span className="inline-flex shrink-0 flex-col items-center pb-2">{button}</span> : button;
  }
  CircleButton.displayName = `Circle${Base.displayName ?? 'Button'}`;
  return CircleButton;
}

export const CircleButton = createCircleButton(Button);
export const AsyncCircleButton = createCircleButton(AsyncButton);
