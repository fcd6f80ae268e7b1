import {
  type NamedTypeNode,
  parse,
  print,
  type TypeDefinitionNode,
  type TypeExtensionNode,
  visit,
} from 'graphql';

const ROOTS = ['Query', 'Mutation'];

/**
 * The schema as the app may know it: types whose names are this back end's alone have others here. A request that names
 * one fails, as it would with any other server.
 */
export function withSharedNamesOnly(schemaText: string): string {
  const schema = parse(schemaText);
  const ours = new Set<string>();
  for (const definition of schema.definitions) {
    if (!definition.kind.endsWith('TypeDefinition')) continue;
    const { name, directives } = definition as TypeDefinitionNode;
    const isShared = directives?.some((directive) => directive.name.value === 'shared');
    if (!isShared && !ROOTS.includes(name.value)) ours.add(name.value);
  }
  const rename = <Node extends NamedTypeNode | TypeDefinitionNode | TypeExtensionNode>(node: Node) =>
    ours.has(node.name.value)
      ? { ...node, name: { ...node.name, value: `Own${node.name.value}` } }
      : undefined;
  return print(
    visit(schema, {
      NamedType: rename,
      ObjectTypeDefinition: rename,
      ObjectTypeExtension: rename,
      InputObjectTypeDefinition: rename,
      EnumTypeDefinition: rename,
      UnionTypeDefinition: rename,
    }),
  );
}
