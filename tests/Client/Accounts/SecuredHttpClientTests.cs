/*
 * Exercises the HTTP client against a test backend that records requests and injects faults chosen
 * by method and address. Most tests connect first, add a fault, send a request, and then compare
 * the reply, the number of requests and the logged errors. Tests of waits and timeouts build their
 * own client around a controllable clock, while others use the client of the connected World. The
 * last ones cover connection checks, an untrusted server and the region taken from a token.
 */
using System;
using System.Buffers.Text;
using System.Collections.Generic;
using System.Linq;
using System.Net.Http;
using System.Text;
using Assets.Code.Client.Authentication;
using Backend;
using Client.Account;
using GameEngine;
using Tech.Pellora;
using Velmont.Tech.Pellora;
using Velmont.Wrenfold.World.API.Models.Shared;
using Xunit;

namespace Tests.Accounts;

/// <summary>Tests of requests to the backend, and of their errors.</summary>
public sealed class SecuredHttpClientTests : AccountTestBase
{
    private const string Flags = "GET world/api/InGameFlags";

    /// <summary>
    /// Two 408 replies end in success at the third request, with one recorded wait of 2 seconds. An
    /// endless 504 is given up after three requests, with waits of 2 and 4 seconds. A 500 is not
    /// repeated at all.
    /// </summary>
    [Theory]
    [InlineData("200", 0, 1, null, "")]
    [InlineData("408", 2, 3, null, "2")]
    [InlineData("504", 9, 3, "Transmission", "2 4")]
    [InlineData("500", 1, 1, "Transmission", "")]
    public void SecuredHttpClientRetriesOnlyTimeouts(string status, int failures, int requests, string? error, string waits)
    {
        Connect();
        var time = new InstantTimeProvider(longestInstantSeconds: 10);
        var client = NewClient(time);
        Backend.Faults.Add(Flags, status, times: failures);
        // Connecting has already sent requests, so only the difference counts.
        var before = Backend.Requests.Count;

        var reply = Run(client.Get<List<InGameFlag>>("InGameFlags"));

        Assert.Equal(error, reply.Error);
        Assert.Equal(requests, Backend.Requests.Count - before);
        Assert.Equal(waits, string.Join(' ', time.Waits.Select(static wait => wait.TotalSeconds)));
        // A call that recovers by retrying must log nothing; one that fails logs a single error,
        // not one for each attempt.
        Assert.Equal(error == null ? 0 : 1, TakeErrors().Count);
    }

    /// <summary>
    /// With one refusal the repeated GET succeeds; with nine it is refused again and the client
    /// gives up. Both cases therefore make exactly two GETs.
    /// </summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(9, false)]
    public void SecuredHttpClientRenewsARefusedTokenOnce(int refusals, bool succeeds)
    {
        Connect();
        var oldToken = new EngineClientAuthenticationStore().RefreshToken;
        Backend.Faults.Add(Flags, "401", times: refusals);
        var before = Backend.Requests.Count;

        Assert.Equal(succeeds, Run(World.HttpClient.Get<List<InGameFlag>>("InGameFlags")).Success);

        // Filtered by address, because renewing the token may add requests of its own.
        Assert.Equal(2, Backend.Requests.Skip(before).Count(static request => request.Address == "world/api/InGameFlags"));
        // Read through a new store, which shows that the renewed token was saved outside the
        // client, even when the call itself failed.
        Assert.NotEqual(oldToken, new EngineClientAuthenticationStore().RefreshToken);
        ClaimErrors("^Http Error");
    }

    /// <summary>A loading screen sends several GETs in turn, so after one timeout the next is shorter.</summary>
    /// <remarks>A failed upload must not shorten them, because the connection may just be slow.</remarks>
    [Theory]
    [InlineData("GET", 20, 4)]
    [InlineData("POST", 100, 20)]
    public void SecuredHttpClientShortensTheTimeoutOnlyAfterAGetHasTimedOut(string method, int seconds, int nextSeconds)
    {
        // This is 3000 seconds, far beyond the longest timeout of 100, so the delayed reply can't
        // arrive before the timeout is ended by hand.
        const int NeverMilliseconds = 3_000_000;
        Connect();
        var time = new InstantTimeProvider(longestInstantSeconds: 0);
        var client = NewClient(time);
        Backend.Faults.Add($"{method} world/api/InGameFlags", "slow", amount: NeverMilliseconds, times: 1);
        var before = Backend.Requests.Count;

        var request = method == "GET" ? client.Get<List<InGameFlag>>("InGameFlags") : client.Post<List<InGameFlag>>("InGameFlags", "[]");
        // The request must have reached the backend before its timeout is ended, or the count of
        // two requests below would not be certain.
        Until(() => Backend.Requests.Count == before + 1);
        time.EndTimeouts();
        Assert.Throws<HttpRequestException>(() => Run(request));
        Run(client.Get<List<InGameFlag>>("InGameFlags"));

        Assert.Equal(before + 2, Backend.Requests.Count);
        // One timeout is recorded for each request. After a GET with 20 seconds the next GET gets
        // 4, but after a POST with 100 seconds it still gets the full 20.
        Assert.Equal([seconds, nextSeconds], time.Timeouts.Select(static timeout => (int)timeout.TotalSeconds));
    }

    [Theory]
    [InlineData("cut")]
    [InlineData("garbage")]
    public void BrokenReplyIsReportedAsTransmissionError(string fault)
    {
        Connect();
        var warnings = new List<string>();
        // Subscribed after Connect, so that messages from signing in can't upset the check for a
        // single warning.
        EngineLog.Message += (text, _, _) => warnings.Add(text);
        Backend.Faults.Add(Flags, fault);

        var reply = World.HttpClient.Get<List<InGameFlag>>("InGameFlags").AsFuture();
        Wait(reply);

        Assert.Equal("Transmission", reply.Value.Error);
        Assert.False(reply.Value.Success);
        Assert.StartsWith("GET /world/api/InGameFlags: ", Assert.Single(warnings));
    }

    /// <summary>
    /// Reserved characters are percent-encoded, a space becomes %20 rather than a plus, and U+5B57
    /// becomes its three UTF-8 bytes E5 AD 97. An empty query still leaves the question mark.
    /// </summary>
    [Fact]
    public void SecuredHttpClientEscapesQueryParameters()
    {
        Connect();
        Run(World.HttpClient.Get<object>("worlduser/", new ParameterBuilder().With("deviceId", "a&b=c d?\u5b57").BuildParams()));
        Run(World.HttpClient.Get<object>("worlduser/", new ParameterBuilder().BuildParams()));
        Assert.Equal(
            ["world/api/worlduser/?deviceId=a%26b%3Dc%20d%3F%E5%AD%97", "world/api/worlduser/?"],
            Backend.Requests.TakeLast(2).Select(static request => request.Address));
    }

    [Theory]
    [InlineData(true, "AuthDown")]
    [InlineData(false, "NoInternet")]
    public void SecuredHttpClientDistinguishesAProviderOutageFromMissingInternet(bool hasInternet, string code)
    {
        Run(Pellora.Initialise(Endpoint.VelmontWorld));
        // Null means that the connection works. This check before the faults ties the later error
        // code to them.
        Assert.Null(Run(Pellora.BaseService!.HttpClient.TestConnection()));

        Backend.Faults.ProviderIsDown = true;
        // The probe fails in both cases, so the code must not depend on it alone; only the "*"
        // fault makes the outage look like missing internet.
        Backend.Faults.Add("GET probe/generate_204", "500");
        if (!hasInternet)
            Backend.Faults.Add("*", "500");

        Assert.Equal(code, Run(Pellora.BaseService!.HttpClient.TestConnection())!.ErrorCode);
    }

    [Fact]
    public void SecuredHttpClientSendsNothingToAnUntrustedServer()
    {
        using var untrusted = BackendHost.Start(new BackendOptions { Tls = true });
        var configuration = Configuration.GetConfiguration(Endpoint.VelmontWorld, untrusted.Address["https://".Length..], null, true, false);
        var client = new SecuredHttpClient(configuration, new EngineClientAuthenticationStore());

        Run(client.BeginSession());

        // The failure has to be reported although the server itself records no request from either
        // call.
        Assert.NotNull(Run(client.TestConnection()));
        Assert.Empty(untrusted.Requests);
        Assert.Equal(0, Backend.SignInPages);
    }

    /// <summary>
    /// Letters, digits and inner hyphens pass; a slash, a leading hyphen, a trailing line break or
    /// an empty claim leaves "home" in place. The line break matters because $ in a .NET regular
    /// expression also matches just before a final one.
    /// </summary>
    [Theory]
    [InlineData("a.com", "eu", "eu")]
    [InlineData("a.com", "eu-west-1", "eu-west-1")]
    [InlineData("a.com", "evil.com/", "home")]
    [InlineData("a.com", "-eu", "home")]
    [InlineData("a.com", "eu\n", "home")]
    [InlineData("a.com", "", "home")]
    // The domain for mainland China always keeps the region of the build.
    [InlineData("a.cn", "eu", "home")]
    public void SecuredHttpClientUsesOnlyValidRegionClaims(string domain, string claim, string region)
    {
        var configuration = Configuration.GetConfiguration(Endpoint.VelmontWorld, domain, "home", true, false);
        // Writing the claim as JSON escapes its line break, so the token stays readable and the
        // claim itself is what gets judged. The client changes the configuration object it was
        // given, which is why the region is checked there.
        new SecuredHttpClient(configuration, new EngineClientAuthenticationStore())
            .UpdateTokenStore(Token($$"""{"Region":{{RecordJson.Write(claim)}}}"""), Clock.UtcNow.AddDays(1), "r", identityToken: null);
        Assert.Equal(region, configuration.Region);
    }

    /// <summary>
    /// Callers connect first, so that the new store finds the tokens of that session.
    /// </summary>
    private SecuredHttpClient NewClient(TimeProvider time) =>
        new(Configuration.GetConfiguration(Endpoint.VelmontWorld, Backend.Address, null, true, false), new EngineClientAuthenticationStore(), time);

    /// <summary>
    /// Builds a token of header and claims in Base64Url, with an empty signature after the last
    /// dot.
    /// </summary>
    private static string Token(string claims) =>
        $"{Base64Url.EncodeToString("""{"alg":"none"}"""u8)}.{Base64Url.EncodeToString(Encoding.UTF8.GetBytes(claims))}.";
}
