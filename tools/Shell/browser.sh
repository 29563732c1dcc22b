#!/usr/bin/env bash
# The program's browser while ./play signs in by itself: browser.sh ADDRESS
# The pages of the local identity provider are followed without a window. Every other address goes to the person's own browser.
set -euo pipefail

# A browser outlives the program, and must not keep the backend running.
exec 9<&-
provider=$(sed -n 's/^ *"Backend": "\(.*\)",$/\1/p' "$WRENFOLD_DEPLOYMENT")/auth/
[[ $provider == http://* ]] || provider=https://$provider
# The program's own page leads to the provider's sign-out.
if [[ $1 == "$provider"* || $1 == http://127.0.0.1:*/callback/sign-out ]]; then
    exec "$WRENFOLD_VISITOR" "$1"
fi
export BROWSER=$WRENFOLD_OWN_BROWSER
exec "${BROWSER:-xdg-open}" "$1"
