import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { FlowParser } from '@react-native/codegen/lib/parsers/flow/parser';
import { TypeScriptParser } from '@react-native/codegen/lib/parsers/typescript/parser';

const read = (file: string) => readFileSync(file, 'utf8');

/** Where React Native and the packages describe their native modules. Both systems' sides are generated from that. */
function descriptions() {
  const packages = Object.keys(JSON.parse(read('package.json')).dependencies);
  return packages.flatMap((name) => {
    const { codegenConfig } = JSON.parse(read(`node_modules/${name}/package.json`));
    if (!codegenConfig) return [];
    const folder = join('node_modules', name, codegenConfig.jsSrcsDir ?? 'src');
    return readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((file) => /(^|\/)Native\w+\.(js|ts)$/.test(file))
      .map((file) => join(folder, file))
      .filter((file) => read(file).includes('extends TurboModule'));
  });
}

/** How many values each operation takes, by module. Those of the host are not among them: `nativeModule` types them. */
export function argumentCounts(platform: 'ios' | 'android') {
  const counts: Record<string, Record<string, number>> = {};
  for (const file of descriptions()) {
    const parser = file.endsWith('.ts') ? new TypeScriptParser() : new FlowParser();
    for (const module of Object.values(parser.parseFile(file).modules)) {
      if (module.type !== 'NativeModule') continue;
      if (module.excludedPlatforms?.some((name) => name.toLowerCase() === platform)) continue;
      counts[module.moduleName] = Object.fromEntries(
        module.spec.methods.map(({ name, typeAnnotation: type }) => [
          name,
          (type.type === 'NullableTypeAnnotation' ? type.typeAnnotation : type).params.length,
        ]),
      );
    }
  }
  return counts;
}
