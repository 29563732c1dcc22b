#!/usr/bin/env bash
# Runs the console program for those who build Wrenfold: ./tool NAME ...
set -euo pipefail
. "$(dirname "${BASH_SOURCE[0]}")/tools/Shell/machine.sh"
prepare_machine
# The generators run by themselves, since the program may not compile before they have.
case "${1:-}" in
    code | keys | events | states | cues | layouts | strings | areas | curriculum)
        build tools/Code/Code.csproj
        cd "$top"
        exec "$bin/Code/release/Wrenfold.Code" "$@"
        ;;
esac
build tools/Tools.csproj
exec "$bin/Tools/release/Wrenfold.Tools" "$@"
