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

/// <summary>Signs people in with one click on their account, and vouches for them to the services.</summary>
internal sealed class IdentityProvider(BackendOptions options, AccountBook accounts, Faults faults, Secrets secrets, Keys keys)
{
    private const string Scheme = OpenIddictServerAspNetCoreDefaults.AuthenticationScheme;

    private const string Classroom = "WNFD_CLASSROOM";

    // This claim travels in the refresh token alone.
    private const string Ticket = "ticket";

    private readonly ConcurrentDictionary<string, bool> _usedTickets = [];

    /// <summary>The programs that may sign in here, with their passwords.</summary>
    public IReadOnlyDictionary<string, string> Clients { get; } = new Dictionary<string, string>
    {
        [Classroom] = "classroom-" + keys.Secret[..8],
        ["WNFD_WORLD"] = "world-" + keys.Secret[..13],
    };

    public void AddTo(IServiceCollection services)
    {
        foreach (var secret in Clients.Values)
            secrets.Add(secret);
        services.AddOpenIddict().AddServer(server =>
        {
            server.SetConfigurationEndpointUris("auth/.well-known/openid-configuration")
                .SetJsonWebKeySetEndpointUris("auth/keys")
                .SetAuthorizationEndpointUris("auth/sign-in")
                .SetTokenEndpointUris("auth/token")
                .SetUserInfoEndpointUris("auth/user")
                .SetEndSessionEndpointUris("auth/sign-out")
                .AllowAuthorizationCodeFlow()
                .AllowRefreshTokenFlow()
                .RequireProofKeyForCodeExchange()
                .RegisterScopes(Scopes.Profile, Scopes.Email, "role", Scopes.OfflineAccess, "WrenfoldClassroomAPI", "WrenfoldWorldAPI")
                .AddSigningKey(keys.Signing)
                .AddEncryptionKey(keys.Encryption)
                // The program reads the region in them.
                .DisableAccessTokenEncryption()
                // No database: what a token says is all that is known of it.
                .EnableDegradedMode()
                .Configure(settings => settings.TimeProvider = options.Time);
            server.UseAspNetCore()
                .EnableAuthorizationEndpointPassthrough()
                .EnableTokenEndpointPassthrough()
                .EnableUserInfoEndpointPassthrough()
                .EnableEndSessionEndpointPassthrough()
                .DisableTransportSecurityRequirement();
            server.AddEventHandler<ValidateAuthorizationRequestContext>(handler => handler.UseInlineHandler(Check));
            server.AddEventHandler<ValidateTokenRequestContext>(handler => handler.UseInlineHandler(Check));
            server.AddEventHandler<ValidateEndSessionRequestContext>(handler => handler.UseInlineHandler(Check));
            server.AddEventHandler<ApplyAuthorizationResponseContext>(handler => handler.UseInlineHandler(Remember));
            server.AddEventHandler<ApplyTokenResponseContext>(handler => handler.UseInlineHandler(Remember));
        });
    }

    public void AddTo(WebApplication application)
    {
        application.Map("/auth/sign-in", (Delegate)SignIn);
        application.Map("/auth/token", (Delegate)Exchange);
        application.Map("/auth/user", (Delegate)Describe);
        application.Map("/auth/sign-out", static () => Results.SignOut(new AuthenticationProperties { RedirectUri = "/" }, [Scheme]));
    }

    /// <summary>The account for which a token of that scope was given out, if it still holds.</summary>
    public async Task<Account?> AccountOf(string? token, string scope)
    {
        if (token == null)
            return null;
        var now = options.Time.GetUtcNow();
        var result = await new JsonWebTokenHandler { MapInboundClaims = false }.ValidateTokenAsync(token, new TokenValidationParameters
        {
            IssuerSigningKey = keys.Signing,
            ValidTypes = ["at+jwt"],
            ValidateIssuer = false,
            ValidateAudience = false,
            // A token may run out on its way here, and tests let a minute pass in a moment.
            LifetimeValidator = (_, expires, _, _) => expires?.AddMinutes(1) > now.UtcDateTime,
        });
        if (!result.IsValid || !result.Claims.TryGetValue("scope", out var scopes) || !$"{scopes}".Split(' ').Contains(scope))
            return null;
        return ((JsonWebToken)result.SecurityToken).IssuedAt >= faults.Expired.UtcDateTime ? accounts.WithId((string)result.Claims["sub"]) : null;
    }

    private static bool IsHere(string? address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.IsLoopback || uri.Scheme.StartsWith("com.", StringComparison.Ordinal));

    private ValueTask Check(ValidateAuthorizationRequestContext context)
    {
        if (!Clients.ContainsKey(context.ClientId ?? ""))
            context.Reject(Errors.InvalidClient, "Nobody knows this program.");
        else if (!IsHere(context.RedirectUri))
            context.Reject(Errors.InvalidRequest, "This is no way back to the program.");
        return default;
    }

    private ValueTask Check(ValidateTokenRequestContext context)
    {
        if (!Clients.TryGetValue(context.ClientId ?? "", out var secret) || context.ClientSecret != secret)
            context.Reject(Errors.InvalidClient, "The program does not know its password.");
        return default;
    }

    private static ValueTask Check(ValidateEndSessionRequestContext context)
    {
        if (!IsHere(context.PostLogoutRedirectUri))
            context.Reject(Errors.InvalidRequest, "This is no way back to the program.");
        return default;
    }

    private ValueTask Remember(ApplyAuthorizationResponseContext context)
    {
        secrets.Add(context.Response.Code);
        return default;
    }

    private ValueTask Remember(ApplyTokenResponseContext context)
    {
        secrets.Add(context.Response.AccessToken);
        secrets.Add(context.Response.RefreshToken);
        secrets.Add(context.Response.IdToken);
        return default;
    }

    private IResult SignIn(HttpContext context)
    {
        var request = context.GetOpenIddictServerRequest()!;
        if (context.Request.Query["refuse"] == "yes")
            return Results.Forbid(Refusal(Errors.AccessDenied, "The person said no."), [Scheme]);
        if (!KnowsSecret(context.Request))
            return Results.Forbid(Refusal(Errors.AccessDenied, "These accounts belong to another user of this machine."), [Scheme]);
        var chosen = accounts.All.FirstOrDefault(account => account.Name == context.Request.Query["account"]);
        if (chosen != null)
            return Results.SignIn(Identify(chosen, request.GetScopes()), null, Scheme);
        var here = WebUtility.HtmlEncode(context.Request.Path + context.Request.QueryString);
        return Results.Content(SignInPage.Write(here, accounts.All, request.ClientId == Classroom), "text/html; charset=utf-8");
    }

    private bool KnowsSecret(HttpRequest request) => options.SignInSecret is not { } secret
        || CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(secret), Encoding.UTF8.GetBytes(request.Headers[Visitor.SecretHeader].ToString()));

    private async Task<IResult> Exchange(HttpContext context)
    {
        var request = context.GetOpenIddictServerRequest()!;
        var principal = (await context.AuthenticateAsync(Scheme)).Principal;
        var account = accounts.WithId(principal?.GetClaim(Claims.Subject) ?? "");
        if (account == null || (request.IsRefreshTokenGrantType() && (faults.RefusesRefresh || !_usedTickets.TryAdd(principal!.GetClaim(Ticket)!, true))))
            return Results.Forbid(Refusal(Errors.InvalidGrant, "This token does not hold any more."), [Scheme]);
        return Results.SignIn(Identify(account, principal!.GetScopes()), null, Scheme);
    }

    private async Task<IResult> Describe(HttpContext context)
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

    private ClaimsPrincipal Identify(Account account, IEnumerable<string> scopes)
    {
        var identity = new ClaimsIdentity(Scheme, Claims.Name, Claims.Role);
        identity.SetClaim(Claims.Subject, account.Id)
            .SetClaim(Claims.PreferredUsername, account.Name)
            .SetClaim(Claims.Name, account.FullName)
            .SetClaim("Region", account.Region)
            .SetClaim(Ticket, Guid.NewGuid().ToString())
            .SetScopes(scopes)
            .SetDestinations(static claim => claim.Type switch
            {
                "Region" => [Destinations.AccessToken],
                Ticket => [],
                _ => [Destinations.AccessToken, Destinations.IdentityToken],
            });
        return new ClaimsPrincipal(identity).SetAccessTokenLifetime(TimeSpan.FromSeconds(faults.TokenLife));
    }
}
