/*
 * Runs the OpenID Connect sign-in of the local backend on top of OpenIddict, and checks the
 * resulting access tokens for the services. AddServices configures the server and hooks in the
 * request checks, and MapEndpoints connects the same addresses to the handlers, so both are needed
 * and their paths must agree. A client passes Validate, gets a code through SignIn and exchanges
 * it in IssueTokens; later it presents the access token, which AccountOf turns back into an
 * account. The sign-in and each exchange build their claims in CreatePrincipal. The injected
 * faults are read on every call, so a test can change them while the server runs.
 */
using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using System.Net;
using System.Security.Claims;
using System.Security.Cryptography;
using System.Text;
using System.Threading.Tasks;
using Microsoft.AspNetCore;
using Microsoft.AspNetCore.Authentication;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.IdentityModel.JsonWebTokens;
using Microsoft.IdentityModel.Tokens;
using OpenIddict.Abstractions;
using OpenIddict.Server.AspNetCore;
using static OpenIddict.Abstractions.OpenIddictConstants;
using static OpenIddict.Server.OpenIddictServerEvents;

namespace Backend;

/// <summary>An OpenID Connect provider on whose sign-in page a user only chooses an account. It also checks the access tokens for the services.</summary>
internal sealed class IdentityProvider(BackendOptions options, AccountBook accounts, Faults faults, Secrets secrets, Keys keys)
{
    // The client ids and scopes with which the two editions sign in.
    public const string ClassroomClient = "WNFD_CLASSROOM";
    public const string WorldClient = "WNFD_WORLD";
    public const string ClassroomScope = "WrenfoldClassroomAPI";
    public const string WorldScope = "WrenfoldWorldAPI";

    /// <summary>The number of random digits in a client's secret.</summary>
    private const int ClientSecretDigits = 13;

    /// <summary>
    /// Results that name this scheme are carried out by OpenIddict, which turns them into protocol
    /// responses with codes, tokens or errors.
    /// </summary>
    private const string Scheme = OpenIddictServerAspNetCoreDefaults.AuthenticationScheme;

    /// <summary>The claim that identifies a refresh token, which can be used only once. Other tokens do not contain it.</summary>
    private const string RefreshTokenId = "ticket";

    /// <summary>
    /// Serves as a set of ticket ids; the values mean nothing. TryAdd is atomic, so of two
    /// simultaneous requests with the same refresh token only one succeeds.
    /// </summary>
    private readonly ConcurrentDictionary<string, bool> _usedRefreshTokens = [];

    /// <summary>The secrets of the client programs, by client id.</summary>
    public IReadOnlyDictionary<string, string> Clients { get; } = new Dictionary<string, string>
    {
        [ClassroomClient] = "classroom-" + keys.Secret[..ClientSecretDigits],
        [WorldClient] = "world-" + keys.Secret[..ClientSecretDigits],
    };

    public void AddServices(IServiceCollection services)
    {
        foreach (var secret in Clients.Values)
            secrets.Add(secret);
        services.AddOpenIddict().AddServer(server =>
        {
            // The configuration and key addresses are answered by OpenIddict itself. The other
            // four also need a route in MapEndpoints.
            server.SetConfigurationEndpointUris("auth/.well-known/openid-configuration")
                .SetJsonWebKeySetEndpointUris("auth/keys")
                .SetAuthorizationEndpointUris("auth/sign-in")
                .SetTokenEndpointUris("auth/token")
                .SetUserInfoEndpointUris("auth/user")
                .SetEndSessionEndpointUris("auth/sign-out")
                .AllowAuthorizationCodeFlow()
                .AllowRefreshTokenFlow()
                .RequireProofKeyForCodeExchange()
                .RegisterScopes(Scopes.Profile, Scopes.Email, "role", Scopes.OfflineAccess, ClassroomScope, WorldScope)
                .AddSigningKey(keys.Signing)
                .AddEncryptionKey(keys.Encryption)
                // The program looks for a region in the access token.
                .DisableAccessTokenEncryption()
                // Works without a database of clients and tokens. The handlers below check the requests instead.
                .EnableDegradedMode()
                .Configure(settings => settings.TimeProvider = options.Time);
            // Passthrough lets a request go on to the routes of MapEndpoints after OpenIddict has
            // validated it. Without the last call, OpenIddict would refuse plain HTTP.
            server.UseAspNetCore()
                .EnableAuthorizationEndpointPassthrough()
                .EnableTokenEndpointPassthrough()
                .EnableUserInfoEndpointPassthrough()
                .EnableEndSessionEndpointPassthrough()
                .DisableTransportSecurityRequirement();
            // In degraded mode, OpenIddict demands a validation handler of one's own for each of
            // these three kinds of request. The context type selects the overload of Validate.
            server.AddEventHandler<ValidateAuthorizationRequestContext>(handler => handler.UseInlineHandler(Validate));
            server.AddEventHandler<ValidateTokenRequestContext>(handler => handler.UseInlineHandler(Validate));
            server.AddEventHandler<ValidateEndSessionRequestContext>(handler => handler.UseInlineHandler(Validate));
            server.AddEventHandler<ApplyAuthorizationResponseContext>(handler => handler.UseInlineHandler(RememberSecrets));
            server.AddEventHandler<ApplyTokenResponseContext>(handler => handler.UseInlineHandler(RememberSecrets));
        });
    }

    public void MapEndpoints(WebApplication application)
    {
        // The casts choose the overload of Map that executes the returned IResult. Without them,
        // IssueTokens and DescribeUser would count as a RequestDelegate, since a Task<IResult> is
        // a Task, and their results would be dropped.
        application.Map("/auth/sign-in", (Delegate)SignIn);
        application.Map("/auth/token", (Delegate)IssueTokens);
        application.Map("/auth/user", (Delegate)DescribeUser);
        application.Map("/auth/sign-out", static () => Results.SignOut(new AuthenticationProperties { RedirectUri = "/" }, [Scheme]));
    }

    /// <summary>The account that an access token belongs to; null if the token is invalid, expired or lacks the scope.</summary>
    public async Task<Account?> AccountOf(string token, string scope)
    {
        // The server issues tokens by this same clock, so a test that shifts it shifts issue and
        // expiry alike.
        var now = options.Time.GetUtcNow();
        // Identity tokens are signed with the same key, and only the required type keeps them out.
        // Unmapped claims keep the short names "scope" and "sub" that are read below. The
        // validator replaces the default check, which would use the system's clock: a token that
        // expires at 12:00:00 is accepted until just before 12:01:00, and one without an expiry is
        // refused.
        var result = await new JsonWebTokenHandler { MapInboundClaims = false }.ValidateTokenAsync(token, new TokenValidationParameters
        {
            IssuerSigningKey = keys.Signing,
            ValidTypes = ["at+jwt"],
            ValidateIssuer = false,
            ValidateAudience = false,
            // The tolerance covers tokens that expire in transit, and tests that skip a minute in an instant.
            LifetimeValidator = (_, expires, _, _) => expires?.AddMinutes(1) > now.UtcDateTime,
        });
        // The claim lists the scopes with spaces between them. Splitting it makes only whole names
        // match.
        if (!result.IsValid || !result.Claims.TryGetValue("scope", out var scopes) || !$"{scopes}".Split(' ').Contains(scope))
            return null;
        // Both times are whole seconds. If ExpireTokens runs at 12:00:00.4, the limit is 12:00:01:
        // a token issued at 12:00:00 is refused, one issued at 12:00:01 is valid.
        var wasDeclaredExpired = ((JsonWebToken)result.SecurityToken).IssuedAt < faults.ExpiredBefore.UtcDateTime;
        return wasDeclaredExpired ? null : accounts.WithId((string)result.Claims["sub"]);
    }

    /// <summary>Whether a redirect leads to a program on this machine, through a local port or an app's own address scheme.</summary>
    private static bool IsLocal(string? address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.IsLoopback || uri.Scheme.StartsWith("com.", StringComparison.Ordinal));

    private ValueTask Validate(ValidateAuthorizationRequestContext context)
    {
        if (!Clients.ContainsKey(context.ClientId ?? ""))
            context.Reject(Errors.InvalidClient, "The client is unknown.");
        else if (!IsLocal(context.RedirectUri))
            context.Reject(Errors.InvalidRequest, "The redirect does not lead to a program on this machine.");
        return default;
    }

    /// <summary>
    /// Applies to codes and refresh tokens alike. The expected secret is derived from the
    /// encryption key, so a client must be given the new one when that key changes.
    /// </summary>
    private ValueTask Validate(ValidateTokenRequestContext context)
    {
        if (!Clients.TryGetValue(context.ClientId ?? "", out var secret) || context.ClientSecret != secret)
            context.Reject(Errors.InvalidClient, "The client is unknown or its secret is wrong.");
        return default;
    }

    /// <summary>
    /// A request that names no address to return to is rejected too, because IsLocal is false for
    /// null.
    /// </summary>
    private static ValueTask Validate(ValidateEndSessionRequestContext context)
    {
        if (!IsLocal(context.PostLogoutRedirectUri))
            context.Reject(Errors.InvalidRequest, "The redirect does not lead to a program on this machine.");
        return default;
    }

    private ValueTask RememberSecrets(ApplyAuthorizationResponseContext context)
    {
        secrets.Add(context.Response.Code);
        return default;
    }

    /// <summary>
    /// A refusal has no tokens, and a refresh token is issued only for the offline scope, so Add
    /// can receive null here.
    /// </summary>
    private ValueTask RememberSecrets(ApplyTokenResponseContext context)
    {
        secrets.Add(context.Response.AccessToken);
        secrets.Add(context.Response.RefreshToken);
        secrets.Add(context.Response.IdToken);
        return default;
    }

    /// <summary>
    /// Usually runs twice for a sign-in: first without an account, which shows the page, then with
    /// the chosen one, which issues the code.
    /// </summary>
    private IResult SignIn(HttpContext context)
    {
        var request = context.GetOpenIddictServerRequest()!;
        if (context.Request.Query["refuse"] == "yes")
            return Results.Forbid(Refusal(Errors.AccessDenied, "The user cancelled the sign-in."), [Scheme]);
        if (!PresentsSignInSecret(context.Request))
            return Results.Forbid(Refusal(Errors.AccessDenied, "These accounts belong to another user of this machine."), [Scheme]);
        // Names must match exactly, including capital letters. An unknown one yields a plain 404
        // instead of a protocol error sent to the client.
        if (context.Request.Query.TryGetValue("account", out var name))
        {
            var chosen = accounts.All.FirstOrDefault(account => account.Name == name);
            return chosen != null
                ? Results.SignIn(CreatePrincipal(chosen, request.GetScopes()), null, Scheme)
                : Results.NotFound($"There is no account \"{name}\".");
        }

        // OpenIddict validates the second visit like the first, so the page needs the whole
        // original query. It comes from the caller and must be encoded before it goes into HTML.
        var address = WebUtility.HtmlEncode(context.Request.Path + context.Request.QueryString);
        return Results.Content(SignInPage.Write(address, accounts.All, request.ClientId == ClassroomClient), "text/html; charset=utf-8");
    }

    private bool PresentsSignInSecret(HttpRequest request)
    {
        if (options.SignInSecret == null)
            return true;
        // A missing header is refused. The comparison takes equally long wherever the first
        // difference is, so its duration does not reveal how much was right.
        var presented = request.Headers[Visitor.SecretHeader].ToString();
        return presented != "" && CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(options.SignInSecret), Encoding.UTF8.GetBytes(presented));
    }

    /// <summary>Exchanges a sign-in code or a refresh token for new tokens.</summary>
    private async Task<IResult> IssueTokens(HttpContext context)
    {
        var request = context.GetOpenIddictServerRequest()!;
        // Restores the claims that CreatePrincipal put into the code or refresh token.
        var principal = (await context.AuthenticateAsync(Scheme)).Principal;
        var account = accounts.WithId(principal?.GetClaim(Claims.Subject) ?? "");
        // The order matters, because UseRefreshToken uses the token up: it runs only for an
        // existing account, and not for codes.
        if (account == null || (request.IsRefreshTokenGrantType() && !UseRefreshToken(principal!)))
            return Results.Forbid(Refusal(Errors.InvalidGrant, "The token is not valid any more."), [Scheme]);
        // The scopes are carried over from the old token, while the names, ticket and lifetime are
        // set afresh.
        return Results.SignIn(CreatePrincipal(account, principal!.GetScopes()), null, Scheme);
    }

    /// <summary>Marks a refresh token as used. Fails if it was used before, or if refreshing is switched off.</summary>
    private bool UseRefreshToken(ClaimsPrincipal principal) =>
        !faults.RefusesRefresh && _usedRefreshTokens.TryAdd(principal.GetClaim(RefreshTokenId)!, true);

    private async Task<IResult> DescribeUser(HttpContext context)
    {
        var id = (await context.AuthenticateAsync(Scheme)).Principal?.GetClaim(Claims.Subject);
        return accounts.WithId(id ?? "") is { } account
            ? Results.Json(new Dictionary<string, string> { ["sub"] = account.Id, ["name"] = account.FullName })
            : Results.Challenge(null, [Scheme]);
    }

    private static AuthenticationProperties Refusal(string error, string description) => new(new Dictionary<string, string?>
    {
        [OpenIddictServerAspNetCoreConstants.Properties.Error] = error,
        [OpenIddictServerAspNetCoreConstants.Properties.ErrorDescription] = description,
    });

    private ClaimsPrincipal CreatePrincipal(Account account, IEnumerable<string> scopes)
    {
        var identity = new ClaimsIdentity(Scheme, Claims.Name, Claims.Role);
        // SetDestinations must come last, as it only affects claims that are already present. A
        // claim without a destination stays out of access and identity tokens, but codes and
        // refresh tokens keep it, which is how the ticket returns to IssueTokens.
        identity.SetClaim(Claims.Subject, account.Id)
            .SetClaim(Claims.PreferredUsername, account.Name)
            .SetClaim(Claims.Name, account.FullName)
            .SetClaim(RefreshTokenId, Guid.NewGuid().ToString())
            .SetScopes(scopes)
            .SetDestinations(static claim => claim.Type switch
            {
                RefreshTokenId => [],
                _ => [Destinations.AccessToken, Destinations.IdentityToken],
            });
        // A changed lifetime affects only tokens issued afterwards. With 5 seconds, AccountOf
        // accepts a token for just under 65, because of its extra minute.
        return new ClaimsPrincipal(identity).SetAccessTokenLifetime(TimeSpan.FromSeconds(faults.TokenLifeSeconds));
    }
}
