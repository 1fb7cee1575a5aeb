import { type ReactNode, Suspense, use } from "react";

// oxlint-disable-next-line unicorn/no-thenable -- Never answers. A real promise would hold on to all that ever waited for it.
const never: PromiseLike<never> = { then: () => never };

interface Props {
  freeze: boolean;
  /** Stands in for what is frozen. */
  placeholder?: ReactNode;
  children: ReactNode;
}

function Content({ freeze, children }: Props) {
  // Not thrown: React would try several such contents again and again, without a pause.
  if (freeze) use(never);
  return children;
}

/** Hides its content and stops rendering it. It keeps its state. */
export const Freeze = ({ placeholder, ...props }: Props) => (
  <Suspense fallback={placeholder}>
    <Content {...props} />
  </Suspense>
);
