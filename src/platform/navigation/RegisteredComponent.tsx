import { createElement } from "react";
import { getComponent } from "#/platform/navigation/registry";

interface Props {
  name: string;
  componentId: string;
  passProps?: object;
}

export function RegisteredComponent({ name, componentId, passProps }: Props) {
  const component = getComponent(name);
  return component ? createElement(component, { ...passProps, componentId }) : null;
}
