using System;
using System.Linq;
using System.Net.Http;
using System.Text.RegularExpressions;
using System.Threading.Tasks;
using Duende.IdentityModel.Client;
using Duende.IdentityModel.OidcClient;
using Duende.IdentityModel.OidcClient.Browser;
using GameEngine;
using Microsoft.IdentityModel.JsonWebTokens;
using Tech.Flow;
using Tech.General;
using Tech.Pellora.Browser;
using Velmont.Tech.Pellora.Browser;

namespace Tech.Pellora;

// Signing in and out. The user is signed in as long as the store holds a refresh token.
public sealed partial class SecuredHttpClient
{
    /// <summary>The time in which the provider's page ends its own session, so that the next sign-in does not continue it.</summary>
    private static readonly TimeSpan SignOutPageTime = TimeSpan.FromSeconds(3);

    /// <summary>The greatest error of the machine's clock with which a user can sign in.</summary>
    /// <remarks>The provider itself has just sent the identity token, so its times can only be wrong if the clock is.</remarks>
    private static readonly TimeSpan ClockTolerance = TimeSpan.FromDays(3650);

    private readonly ProviderConnection _provider = new(CertificateHandler.NewConnection());
    private readonly OidcClient _openIdClient;

    /// <summary>Whether the user may be asked to sign in. After a failed attempt or a sign-out, they are not asked again until the next session.</summary>
    private bool _maySignIn = true;

    private bool _isGuest;

    /// <summary>The user whose records the program has loaded through this client; null before that.</summary>
    private string? _recordsOwner;

    private Task<bool>? _refresh;
    private Task? _login;

    /// <summary>Raised when a different user has signed in than the one whose records are loaded. Nothing is sent from then on.</summary>
    public event Action? UserChanged;

    /// <summary>Raised with true when the user is asked to sign in, and with false when that has ended in any way.</summary>
    public event Action<bool>? PromptingChanged;

    /// <summary>The browser that shows the sign-in pages. On a desktop, each sign-in replaces it.</summary>
    public IBrowser Browser { get; private set; }

    public bool Authenticated => !string.IsNullOrEmpty(_authStore.AccessToken) && TokenValid;

    public bool TokenValid => _authStore.AccessTokenExpiry > Clock.UtcNow;

    /// <summary>Whether no user is signed in. This is also true for a guest, even if the last user's tokens are still stored.</summary>
    public bool RequiresAuth => _isGuest || string.IsNullOrEmpty(_authStore.RefreshToken);

    /// <summary>Whether the loaded records belong to another user than the one who is signed in now.</summary>
    public bool HasChangedUser => _recordsOwner != null && GetUserId() is { } user && user != _recordsOwner;

    private bool IsDesktop => new Uri(_configuration.RedirectUrl).IsLoopback;

    /// <summary>Returns a valid access token, refreshing it or signing in if necessary; null if that is refused or not allowed.</summary>
    /// <exception cref="Exception">The provider did not answer.</exception>
    public async Task<string?> GetAccessToken()
    {
        if (_isGuest)
            return null;
        if (Authenticated)
            return OwnAccessToken();
        if (!RequiresAuth)
            await RefreshToken();
        else if (_maySignIn)
            await Login();
        return OwnAccessToken();
    }

    /// <summary>Remembers whose records are about to be loaded, so that they are never sent to the account of a user who signs in later.</summary>
    public void BindToUser() => _recordsOwner = GetUserId();

    /// <summary>Refreshes the tokens. If the provider refuses, this returns false, after asking the user to sign in if that is still allowed.</summary>
    /// <remarks>A refresh token can be used only once, so concurrent callers share one request.</remarks>
    /// <exception cref="Exception">The provider did not answer; the user stays signed in.</exception>
    public Task<bool> RefreshToken()
    {
        if (_refresh is not { IsCompleted: false })
            _refresh = Refresh();
        return _refresh;
    }

    /// <summary>Refreshes an expired token for a session's final requests, without ever prompting the user.</summary>
    public async Task RenewSilently()
    {
        if (Authenticated)
            return;
        _maySignIn = false;
        // A sign-in page that is still open would delay the session's end until its timeout.
        (Browser as SystemBrowser)?.Abandon();
        await RefreshToken();
    }

    /// <summary>Prompts the user to sign in, and stores the result.</summary>
    public Task Login()
    {
        if (_login is not { IsCompleted: false })
            _login = SignIn();
        return _login;
    }

    /// <summary>Signs out at the provider. If that fails, the user stays signed in. Not used at present: see <see cref="AbandonSession"/>.</summary>
    public async Task<bool> EndSession()
    {
        var hasEnded = await SignOutAtProvider();
        if (hasEnded)
            ForgetSession();
        return hasEnded;
    }

    /// <summary>Signs out on this machine immediately, and then at the provider if it answers.</summary>
    /// <remarks>The wait for the provider's page is short, because the program cannot detect that the user has closed it.</remarks>
    public async Task AbandonSession()
    {
        // This reads the identity token before its first wait, so the token can be cleared below.
        var ending = SignOutAtProvider();
        ForgetSession();
        await Task.WhenAny(ending, Task.Delay(SignOutPageTime, _time));
    }

    /// <summary>Continues as a guest until the next session. Nothing is sent, even if the last user is still signed in on this machine.</summary>
    public void ContinueAsGuest() => _isGuest = true;

    /// <summary>Stores the tokens, and uses the region that the access token names.</summary>
    /// <param name="accessToken">The access token.</param>
    /// <param name="expiresIn">The time at which the access token expires, in UTC.</param>
    /// <param name="refreshToken">The refresh token.</param>
    /// <param name="identityToken">The identity token.</param>
    public void UpdateTokenStore(string? accessToken, DateTime expiresIn, string? refreshToken, string? identityToken)
    {
        _authStore.Update(accessToken, expiresIn, refreshToken, identityToken);
        UpdateRegion();
    }

    /// <summary>Sends later requests to the region that the access token names. The domain for mainland China keeps the region of the build.</summary>
    public void UpdateRegion()
    {
        var region = Claim(_authStore.AccessToken, "Region");
        // Validate the region, because it becomes part of the host name that receives the token.
        if (region != null && HostLabel().IsMatch(region) && !_configuration.TopLevelDomain.Contains(".cn"))
            _configuration.SetRegion(region);
    }

    /// <summary>Returns the signed-in user's id; null for a guest, even if the last user's tokens are still stored.</summary>
    public string? GetUserId() => _isGuest ? null : Claim(_authStore.IdentityToken, "sub");

    /// <summary>Returns the signed-in user's name; null for a guest, even if the last user's tokens are still stored.</summary>
    public string? GetUserName() => _isGuest ? null : Claim(_authStore.IdentityToken, "preferred_username", "name");

    private static string? Claim(string? token, params string[] types)
    {
        if (string.IsNullOrEmpty(token) || !new JsonWebTokenHandler().CanReadToken(token))
            return null;
        try
        {
            return new JsonWebToken(token).Claims.FirstOrDefault(claim => types.Contains(claim.Type))?.Value;
        }
        catch (ArgumentException)
        {
            return null;
        }
    }

    [GeneratedRegex(@"\A[A-Za-z0-9]([A-Za-z0-9-]{0,61}[A-Za-z0-9])?\z")]
    private static partial Regex HostLabel();

    private string? OwnAccessToken() => HasChangedUser ? null : _authStore.AccessToken;

    /// <summary>Returns a new access token in place of one that the backend refuses although it has not expired.</summary>
    private async Task<string?> ReplaceToken(string refusedToken)
    {
        // Another request may have renewed it already, or the user may have signed out.
        if (!_isGuest && _authStore.AccessToken == refusedToken)
            await RefreshToken();
        return _isGuest ? null : OwnAccessToken();
    }

    private async Task<bool> SignOutAtProvider()
    {
        try
        {
            var request = new LogoutRequest { IdTokenHint = _authStore.IdentityToken };
            var result = await Interact(() => _openIdClient.LogoutAsync(request));
            return !result.IsError;
        }
        catch (Exception exception)
        {
            EngineLog.Warning($"The user could not be signed out: {exception.Message}");
            return false;
        }
    }

    private void ForgetSession()
    {
        _authStore.Clear();
        _maySignIn = false;
    }

    private OidcClient CreateOpenIdClient() => new(new OidcClientOptions
    {
        Authority = _configuration.IdentityServer.AbsoluteUri,
        ClientId = _configuration.ClientId,
        ClientSecret = _configuration.ClientSecret,
        Scope = _configuration.Scope,
        RedirectUri = _configuration.RedirectUrl,
        PostLogoutRedirectUri = _configuration.RedirectUrl,
        // The provider may name itself by another address than the one at which this program reaches it, such as that of a region.
        Policy = new Policy { Discovery = new DiscoveryPolicy { ValidateIssuerName = false } },
        IdentityTokenValidator = new IdentityTokenValidator(),
        ClockSkew = ClockTolerance,
        LoggerFactory = new AuthLoggerProvider(),
        HttpClientFactory = _ => new HttpClient(_provider, disposeHandler: false) { Timeout = GetTimeout },
    });

    private async Task<bool> Refresh()
    {
        if (RequiresAuth)
            return false;
        var token = _authStore.RefreshToken!;
        var result = await Task.Run(() => _openIdClient.RefreshTokenAsync(token));
        // The user signed out in the meantime, so discard the response.
        if (_authStore.RefreshToken != token)
            return false;
        if (!result.IsError && !string.IsNullOrEmpty(result.AccessToken))
        {
            UpdateTokenStore(
                result.AccessToken,
                Clock.UtcNow.AddSeconds(result.ExpiresIn),
                string.IsNullOrEmpty(result.RefreshToken) ? token : result.RefreshToken,
                string.IsNullOrEmpty(result.IdentityToken) ? _authStore.IdentityToken : result.IdentityToken);
            return true;
        }

        ThrowIfUnanswered(result);
        if (_maySignIn)
            await Login();
        else
            UpdateTokenStore(null, default, null, null);
        return false;
    }

    private async Task SignIn()
    {
        _maySignIn = false;
        var result = await PromptUser();
        ThrowIfUnanswered(result);
        if (result.IsError)
            Log.Error("Token Error: {0}", result.Error);
        // The library's expiry time is based on the system clock, not on the program's.
        var expiry = result.IsError ? default : Clock.UtcNow.AddSeconds(result.TokenResponse.ExpiresIn);
        UpdateTokenStore(result.AccessToken, expiry, result.RefreshToken, result.IdentityToken);
        _maySignIn = !result.IsError;
        if (HasChangedUser)
            UserChanged?.Invoke();
    }

    private async Task<LoginResult> PromptUser()
    {
        PromptingChanged?.Invoke(true);
        try
        {
            return await Interact(() => _openIdClient.LoginAsync(new LoginRequest()));
        }
        finally
        {
            PromptingChanged?.Invoke(false);
        }
    }

    private void ThrowIfUnanswered(Result result)
    {
        if (result.IsError && _provider.FailureReason is { } reason)
            throw new HttpRequestException(HttpRequestError.ConnectionError, $"The identity provider does not answer: {reason}");
    }

    private IBrowser NewBrowser() => IsDesktop
        ? new SystemBrowser(new Uri($"{_configuration.RedirectUrl}:{SystemBrowser.GetRandomUnusedPort()}/callback"))
        : new AndroidChromeCustomTabBrowser();

    /// <summary>Shows the provider's pages until the user has finished them or presses Escape.</summary>
    private async Task<T> Interact<T>(Func<Task<T>> request)
    {
        var options = _openIdClient.Options;
        if (!IsDesktop)
        {
            options.Browser = Browser;
            try
            {
                return await Task.Run(request);
            }
            finally
            {
                (Browser as MobileBrowser)?.Dismiss();
            }
        }

        var browser = (SystemBrowser)NewBrowser();
        Browser = browser;
        options.Browser = browser;
        // Each sign-in uses its own port, so that an abandoned one cannot complete the next.
        options.RedirectUri = $"{_configuration.RedirectUrl}:{browser.Port}/callback";
        options.PostLogoutRedirectUri = options.RedirectUri;
        var escape = new Service("Sign-in");
        escape.Tick += () =>
        {
            if (Keyboard.WentDown(Key.Escape))
                browser.Abandon();
        };
        try
        {
            return await Task.Run(request);
        }
        finally
        {
            escape.Delete();
        }
    }
}
