import { Component, type ErrorInfo, type ReactNode } from "react";
import { appActions } from "#/data/appActions";
import { ensureError } from "#/outside/ensureError";
import { logger } from "#/outside/logger";
import type { ComponentProps, ScreenComponent } from "#/platform/navigation/types";
import { loadOnce } from "#/platform/runtime/loadOnce";
import { showWhenLoaded } from "#/platform/runtime/showWhenLoaded";

const ErrorView = showWhenLoaded(
  loadOnce(async () => (await import("#/ui/query/QueryErrorView")).QueryErrorView),
);

interface Options {
  /** For what has no room for the error view: a title, an overlay. */
  vanishes?: boolean;
}

/** Keeps an error to the screen that threw it. React would take down everything, the bars and the way back too. */
export function catchDrawingErrors<Props extends object>(
  Screen: ScreenComponent<Props>,
  options: Options = {},
): ScreenComponent<Props> {
  return function Guarded(props: Props & ComponentProps) {
    return (
      <Boundary {...options} componentId={props.componentId}>
        <Screen {...props} />
      </Boundary>
    );
  };
}

class Boundary extends Component<Options & ComponentProps & { children: ReactNode }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    logger.error(ensureError(error), {
      from: "Screen::draw",
      screen: this.props.componentId,
      componentStack,
    });
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    if (this.props.vanishes) return null;
    return (
      <ErrorView
        onRefetch={() => this.setState({ hasFailed: false })}
        onLogout={() => void appActions.logout("catchDrawingErrors")}
      />
    );
  }
}
