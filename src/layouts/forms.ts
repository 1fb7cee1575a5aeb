import { activeStack } from "#/platform/navigation/tree";
import { getTree } from "#/platform/navigation/navigation";

export const isForm = ({ name }: { name: string }): boolean => /\.(create|edit)$/.test(name);

/** What opens by itself waits meanwhile: it would cover what the person is typing. */
export const isFillingForm = (): boolean => !!activeStack(getTree())?.screens.some(isForm);
