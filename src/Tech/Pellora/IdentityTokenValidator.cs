/*
 * Checks the issuer, audience, signature, algorithm and lifetime of an identity token against the
 * provider data and policy in the client's options. ToKey first converts the provider's keys to
 * the type that the token handler expects. A failure is returned as an error code, and success as
 * a principal with the token's claims.
 */
using System.Linq;
using System.Security.Claims;
using System.Threading;
using System.Threading.Tasks;
using Duende.IdentityModel.OidcClient;
using Duende.IdentityModel.OidcClient.Results;
using GameEngine;
using Microsoft.IdentityModel.JsonWebTokens;
using Microsoft.IdentityModel.Tokens;

namespace Tech.Pellora;

/// <summary>Accepts an identity token only if the provider signed it for this program, and its times fit this machine's clock within the tolerance.</summary>
internal sealed class IdentityTokenValidator : IIdentityTokenValidator
{
    public async Task<IdentityTokenValidationResult> ValidateAsync(
        string identityToken, OidcClientOptions options, CancellationToken cancellationToken = default)
    {
        // The custom lifetime check uses Clock instead of the system time. With a skew of five
        // minutes, a token that expires at 12:00 passes until just before 12:05. A null expiry
        // compares as false and is rejected, but a null notBefore is accepted.
        var result = await new JsonWebTokenHandler { MapInboundClaims = false }.ValidateTokenAsync(identityToken, new TokenValidationParameters
        {
            ValidIssuer = options.ProviderInformation.IssuerName,
            ValidAudience = options.ClientId,
            IssuerSigningKeys = options.ProviderInformation.KeySet.Keys.Select(ToKey),
            ValidAlgorithms = options.Policy.ValidSignatureAlgorithms,
            LifetimeValidator = (notBefore, expires, _, _) =>
                expires + options.ClockSkew > Clock.UtcNow && !(notBefore - options.ClockSkew > Clock.UtcNow),
        }).ConfigureAwait(false);
        if (!result.IsValid)
        {
            // This exact error makes the library fetch new keys and retry.
            return new IdentityTokenValidationResult
            {
                Error = result.Exception is SecurityTokenSignatureKeyNotFoundException ? "invalid_signature" : "invalid_identity_token",
            };
        }

        return new IdentityTokenValidationResult
        {
            User = new ClaimsPrincipal(result.ClaimsIdentity),
            SignatureAlgorithm = ((JsonWebToken)result.SecurityToken).Alg,
        };
    }

    /// <summary>
    /// Kid lets the handler find the key that a token names. N and E describe an RSA key; Crv, X
    /// and Y an elliptic curve key.
    /// </summary>
    private static JsonWebKey ToKey(Duende.IdentityModel.Jwk.JsonWebKey key) => new()
    {
        Kty = key.Kty,
        Kid = key.Kid,
        Use = key.Use,
        Alg = key.Alg,
        N = key.N,
        E = key.E,
        Crv = key.Crv,
        X = key.X,
        Y = key.Y,
    };
}
