#!/usr/bin/env bash
# Applies the rules of .editorconfig, or with --check only reports what breaks them: ./tool format [--check] [FILE...]
set -euo pipefail
cd "$(dirname "${BASH_SOURCE[0]}")/../.."

options=()
if [ "${1:-}" = --check ]; then
    options+=(--verify-no-changes)
    shift
fi
[ $# = 0 ] || options+=(--include "$@")
dotnet format Wrenfold.slnx "${options[@]}"
