using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Net;
using System.Net.Http;
using System.Net.Http.Headers;
using System.Text;
using System.Threading;
using System.Threading.Tasks;
using Assets.Code.Tech.Pellora;
using GameEngine;
using Newtonsoft.Json;
using Tech.General;
using Velmont.Wrenfold.API.Models.Shared;

namespace Tech.Pellora;

/// <summary>Sends requests to one backend service as the signed-in user. A rejected request is returned as a result, not thrown.</summary>
/// <remarks>Use it from the main thread only; responses are awaited and parsed on other threads.</remarks>
public sealed partial class SecuredHttpClient
{
    internal const int MaxResponseBytes = 32 << 20;

    /// <summary>The greatest number of requests for one GET, the first one included.</summary>
    private const int MaxRetries = 3;

    private const int ShortTimeoutDivisor = 5;

    /// <summary>The timeout for GETs and for requests to the identity provider, during which the user sees a loading screen.</summary>
    private static readonly TimeSpan GetTimeout = TimeSpan.FromSeconds(20);

    /// <summary>The timeout for requests that save something, which run in the background and may be large.</summary>
    private static readonly TimeSpan SaveTimeout = TimeSpan.FromSeconds(100);

    /// <summary>The time after a full timeout of a GET during which later ones use a shorter one.</summary>
    private static readonly TimeSpan ShortTimeoutPeriod = TimeSpan.FromMinutes(1);

    private static readonly TimeSpan ProbeTimeout = TimeSpan.FromSeconds(10);

    /// <summary>The time by which the wait after each attempt grows. There is none after the first, but one after the last.</summary>
    private static readonly TimeSpan RetryWaitStep = TimeSpan.FromSeconds(2);

    private readonly IAuthenticationStore _authStore;
    private readonly HttpConfiguration _configuration;
    private readonly TimeProvider _time;
    private readonly HttpClient _client = new(CertificateHandler.NewConnection())
    {
        MaxResponseContentBufferSize = MaxResponseBytes,
        // Each request has its own.
        Timeout = Timeout.InfiniteTimeSpan,
    };

    /// <summary>The time stamp of the last GET that reached the full timeout; 0 if there was none.</summary>
    private long _lastTimeout;

    public SecuredHttpClient(HttpConfiguration configuration, IAuthenticationStore authenticationStore, TimeProvider? time = null)
    {
        _configuration = configuration;
        _authStore = authenticationStore;
        _time = time ?? TimeProvider.System;
        _openIdClient = CreateOpenIdClient();
        Browser = NewBrowser();
    }

    public Task<APIResultModel<T>> Get<T>(string url, IReadOnlyDictionary<string, string>? args = null) =>
        Send<T>(HttpMethod.Get, url, args, null, MaxRetries);

    /// <param name="url">The path below the service.</param>
    /// <param name="content">A record; a text is sent as it is.</param>
    /// <param name="args">The query.</param>
    public Task<APIResultModel<T>> Post<T>(string url, object? content, IReadOnlyDictionary<string, string>? args = null) =>
        Send<T>(HttpMethod.Post, url, args, Json(content));

    public Task<APIResultModel<T>> PostFile<T>(string url, byte[] file, IReadOnlyDictionary<string, string>? args = null) =>
        Send<T>(HttpMethod.Post, url, args, () => new MultipartFormDataContent { { new ByteArrayContent(file), "file", "file" } });

    /// <summary>Not used at present.</summary>
    public Task<APIResultModel<T>> Put<T>(string url, object? content, IReadOnlyDictionary<string, string>? args = null) =>
        Send<T>(HttpMethod.Put, url, args, Json(content));

    public Task<APIResultModel<T>> Delete<T>(string url, IReadOnlyDictionary<string, string>? args = null) =>
        Send<T>(HttpMethod.Delete, url, args, null);

    /// <summary>Begins an online session: gets a token if the identity provider can be reached. The user may have to sign in.</summary>
    public async Task BeginSession()
    {
        _maySignIn = true;
        _isGuest = false;
        _recordsOwner = null;
        if (Authenticated)
            UpdateRegion();
        if (await TestConnection() == null)
            await GetAccessToken();
    }

    /// <summary>Checks whether the identity provider is reachable.</summary>
    /// <returns>Null if it is; otherwise an error that says whether the backend or the whole connection is down.</returns>
    public Task<AuthenticationError?> TestConnection() => Task.Run(async () =>
    {
        if (await TestExternalConnection(_configuration.IdentityServer.AbsoluteUri + "/.well-known/openid-configuration"))
            return null;
        var probes = DeploymentSettings.Current.Probes;
        if (probes.Length == 0)
            return Application.Reachability == Reachability.None ? AuthenticationError.GetInternetError() : AuthenticationError.GetDiscoveryDocError();
        foreach (var probe in probes)
        {
            if (await TestExternalConnection(probe.AbsoluteUri))
                return AuthenticationError.GetDiscoveryDocError();
        }

        return AuthenticationError.GetInternetError();
    });

    /// <summary>Whether a web page responds. No credentials are sent to it.</summary>
    public async Task<bool> TestExternalConnection(string site)
    {
        using var timeout = new CancellationTokenSource(ProbeTimeout, _time);
        try
        {
            using var response = await _client.GetAsync(site, timeout.Token).ConfigureAwait(false);
            return response.IsSuccessStatusCode;
        }
        catch (Exception exception) when (exception is HttpRequestException or OperationCanceledException or InvalidOperationException or UriFormatException)
        {
            return false;
        }
    }

    private static Func<HttpContent> Json(object? content)
    {
        // Serialise now, because the record may change before it is sent.
        var text = content as string ?? RecordJson.Write(content);
        return () => new StringContent(text, Encoding.UTF8, "application/json");
    }

    private Uri AddressOf(string url, IReadOnlyDictionary<string, string>? args)
    {
        var query = args == null
            ? ""
            : "?" + string.Join('&', args.Select(static pair => $"{Uri.EscapeDataString(pair.Key)}={Uri.EscapeDataString(pair.Value)}"));
        return new Uri(_configuration.ServiceUrl.AbsoluteUri + url + query);
    }

    private async Task<APIResultModel<T>> Send<T>(
        HttpMethod method, string url, IReadOnlyDictionary<string, string>? args, Func<HttpContent>? body, int tries = 1)
    {
        var token = await GetAccessToken();
        if (string.IsNullOrEmpty(token))
            return new APIResultModel<T> { Error = "Invalid Access Token" };
        // The region is known only after the sign-in.
        var address = AddressOf(url, args);
        var mainThread = TaskScheduler.FromCurrentSynchronizationContext();
        // The main thread may be waiting for this reply, so it must not be needed unless the token is refused.
        var reply = await Task.Run(() => Exchange<T>(method, address, token, body, tries)).ConfigureAwait(false);
        if (!reply.IsUnauthorized)
            return reply;
        var newToken = await Task.Factory.StartNew(() => ReplaceToken(token), CancellationToken.None, TaskCreationOptions.None, mainThread)
            .Unwrap().ConfigureAwait(false);
        return string.IsNullOrEmpty(newToken) ? reply : await Exchange<T>(method, address, newToken, body, tries).ConfigureAwait(false);
    }

    /// <summary>Sends a request, retrying if the backend times out, and parses the response.</summary>
    private async Task<APIResultModel<T>> Exchange<T>(HttpMethod method, Uri address, string token, Func<HttpContent>? body, int tries)
    {
        var limit = TimeoutFor(method);
        try
        {
            for (var attempt = 1; ; attempt++)
            {
                using var request = new HttpRequestMessage(method, address) { Content = body?.Invoke() };
                request.Headers.Authorization = new AuthenticationHeaderValue("Bearer", token);
                using var timeout = new CancellationTokenSource(limit, _time);
                using var response = await _client.SendAsync(request, timeout.Token);
                if (tries == 1 || response.StatusCode is not (HttpStatusCode.RequestTimeout or HttpStatusCode.GatewayTimeout))
                    return await HandleResponse<T>(response);
                await Task.Delay(RetryWaitStep * (attempt - 1), _time);
                if (attempt == tries)
                    return await HandleResponse<T>(response);
            }
        }
        catch (JsonException)
        {
            // Do not pass on the parser's message, because it quotes the response, which may contain secrets.
            throw new InvalidDataException($"{method} {address.AbsolutePath}: the reply is not valid.");
        }
        catch (OperationCanceledException exception)
        {
            // Only a full timeout starts the period of short ones, so that a slow connection gets the full time again.
            if (limit == GetTimeout)
                Volatile.Write(ref _lastTimeout, _time.GetTimestamp());
            throw new HttpRequestException($"{method} {address.AbsolutePath}: the backend did not answer in time.", exception);
        }
        catch (Exception exception) when (exception is HttpRequestException or IOException)
        {
            var error = (exception as HttpRequestException)?.HttpRequestError ?? HttpRequestError.Unknown;
            throw new HttpRequestException(error, $"{method} {address.AbsolutePath}: {exception.GetBaseException().Message}", exception);
        }
    }

    // A loading screen waits for several GETs in turn, and must not wait for the full timeout of each if the backend is down.
    private TimeSpan TimeoutFor(HttpMethod method)
    {
        if (method != HttpMethod.Get)
            return SaveTimeout;
        var lastTimeout = Volatile.Read(ref _lastTimeout);
        var isShort = lastTimeout != 0 && _time.GetElapsedTime(lastTimeout) < ShortTimeoutPeriod;
        return isShort ? GetTimeout / ShortTimeoutDivisor : GetTimeout;
    }

    private static async Task<APIResultModel<T>> HandleResponse<T>(HttpResponseMessage response)
    {
        var text = await response.Content.ReadAsStringAsync();
        if (response.IsSuccessStatusCode)
            return RecordJson.Read<APIResultModel<T>>(text) ?? throw new JsonReaderException("The reply is empty.");
        Log.Error("Http Error [{0}]: {1}", response.StatusCode, text);
        // The backend always answers in JSON. An HTML page comes from an intermediary, such as a school's web filter.
        var isFromBackend = ProviderConnection.IsJson(response);
        return new APIResultModel<T>
        {
            Error = "Transmission",
            IsRefused = isFromBackend && HttpRefusal.IsFinal(response.StatusCode),
            // Only status 503 says that a server has not even begun.
            IsUncertain = response.StatusCode >= HttpStatusCode.InternalServerError && response.StatusCode != HttpStatusCode.ServiceUnavailable,
            IsUnauthorized = response.StatusCode == HttpStatusCode.Unauthorized,
            IsForbidden = isFromBackend && response.StatusCode == HttpStatusCode.Forbidden,
        };
    }
}
