#!/usr/bin/env bash
# Runs the console program for those who build Wrenfold: ./tool NAME ...
set -euo pipefail
. "$(dirname "${BASH_SOURCE[0]}")/tools/Shell/machine.sh"
prepare_machine
build tools/Tools.csproj
exec "$bin/Tools/release/Wrenfold.Tools" "$@"
