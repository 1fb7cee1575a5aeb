/** Gets a part of the program that is needed only now. A phone has it already, a browser must fetch it. */
export const loadCode = <Code>(load: () => Promise<Code>): Promise<Code> => load();
