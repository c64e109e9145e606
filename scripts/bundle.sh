#!/bin/sh
# The JavaScript that a phone runs: Metro's bundle, tried out and compiled to Hermes bytecode. Usage: bundle.sh android|ios
set -eu
out=dist/$1
rm -rf "$out" && mkdir -p "$out"
export TEST_DEV_PASSWORD="${TEST_DEV_PASSWORD:-for-development-only}" # run.ts looks that it isn't built in
react-native bundle --platform "$1" --entry-file index.js --dev false --minify false \
  --bundle-output "$out/app.js" --assets-dest "$out/assets"
tsx scripts/fonts/makeHostFonts.ts "$1" "$out/fonts"
tsx tests/bundle/run.ts "$1"
case $(uname) in Darwin) host=osx-bin ;; *) host=linux64-bin ;; esac
node_modules/hermes-compiler/hermesc/$host/hermesc -emit-binary -O -w -output-source-map -out "$out/app.hbc" "$out/app.js"
