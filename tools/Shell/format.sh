#!/usr/bin/env bash
# Applies the rules of .editorconfig, or with --check only reports what breaks them: ./tool format [--check] [FILE...]
# Lines that are too long are reported either way, because the formatter cannot shorten them.
set -euo pipefail
cd "$(dirname "${BASH_SOURCE[0]}")/../.."

max_columns=160

# Prints the hand-written lines of C# that are too long, in the named files and folders or else everywhere.
long_lines() {
    git ls-files -z --cached --others --exclude-standard -- "$@" | grep -z '\.cs$' | grep -zv '/Generated/' |
        LC_ALL=C.UTF-8 xargs -0r grep -sHnP "^.{$max_columns}." | cut -d: -f1,2 || true
}

options=()
if [ "${1:-}" = --check ]; then
    options+=(--verify-no-changes)
    shift
fi
[ $# = 0 ] || options+=(--include "$@")

status=0
dotnet format Wrenfold.slnx "${options[@]}" || status=$?
if long_lines "$@" | sed "s/$/: error: the line is longer than $max_columns columns/" | grep . >&2; then
    status=1
fi
exit $status
