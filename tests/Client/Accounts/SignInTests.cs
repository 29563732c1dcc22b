/*
 * Exercises sign-in, token refresh and sign-out against a test backend, and judges them by what
 * that backend saw: pages opened, requests received and account contents. A test sets
 * Backend.Person and Backend.Faults before the step they should affect, then acts through Pellora
 * or Client. The number of sign-in pages tells a silent refresh from one that bothers the user.
 * Tests that need a refresh start from ConnectAndLetTokenExpire, which leaves the client signed in
 * with an access token that is out of date.
 */
using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Linq;
using System.Net.Http;
using System.Threading.Tasks;
using System.Web;
using Assets.Code.Client.Authentication;
using Client.Account;
using GameEngine;
using Tech.Flow;
using Tech.General;
using Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.World.API.Models.Shared;
using Xunit;

namespace Tests.Accounts;

/// <summary>Tests of signing in and out, and of refreshing the access token.</summary>
public sealed class SignInTests : AccountTestBase
{
    /// <summary>
    /// A sign-in and a refresh both post to auth/token, so the pages are subtracted to leave the
    /// refreshes. One sign-in followed by one refresh gives 2 - 1 = 1. The result holds only while
    /// each counted page has led to one token request; a cancelled page would make it too low.
    /// </summary>
    private int TokenRefreshes => Backend.Requests.Count(static request => request.Address == "auth/token") - Backend.SignInPages;

    /// <summary>
    /// Looked up on each use, because the tests call Initialise again and must not hold on to an
    /// earlier service. It throws while BaseService is null, so Initialise has to come first.
    /// </summary>
    private SecuredHttpClient Client => Pellora.BaseService!.HttpClient;

    [Fact]
    public void SignInIsRestoredOnTheNextStart()
    {
        Connect();
        var name = Client.GetUserName();

        // Initialising and connecting a second time stands for the next start of the program. One
        // page and one refresh in total show that the second connection used the stored refresh
        // token.
        Run(Pellora.Initialise(Endpoint.VelmontWorld));
        Run(Pellora.Connect(true, null));

        Assert.Equal(1, Backend.SignInPages);
        Assert.Equal(1, TokenRefreshes);
        Assert.Equal("child", name);
        Assert.Equal("child", Client.GetUserName());
        Assert.Equal(Backend.Accounts["child"].Id, Client.GetUserId());
        Assert.True(Pellora.Initialized);
    }

    /// <param name="person">"" cancels on the sign-in page, and null leaves it open until Escape is pressed.</param>
    [Theory]
    [InlineData("")]
    [InlineData(null)]
    public void AbandonedSignInIsReportedAndNotRepeated(string? person)
    {
        Backend.Person = person;
        var messages = new List<string>();
        Run(Pellora.Initialise(Endpoint.VelmontWorld));
        // Connect runs as a coroutine beside the test, because with a null person it can't end
        // until the test itself presses Escape.
        var connecting = new Coroutine(() => Pellora.Connect(false, messages.Add));
        Until(() => Backend.SignInPages == 1);
        if (Backend.Person == null)
        {
            InputFeed.Key(Key.Escape);
            Frames();
        }

        Wait(connecting);

        Assert.Equal("Nobody signed in to World.", Assert.Single(messages));
        Assert.StartsWith("Token Error: ", Assert.Single(TakeErrors()));
        // A request after the abandoned sign-in fails with an error and opens no further page, so
        // the count below stays at 1.
        Assert.Equal("Invalid Access Token", Run(Client.Get<object>("InGameFlags")).Error);
        Assert.Equal(1, Backend.SignInPages);
        Assert.False(Pellora.Initialized);
        Assert.True(Client.RequiresAuth);
    }

    [Fact]
    public void ConcurrentRequestsShareOneTokenRefresh()
    {
        ConnectAndLetTokenExpire();
        var refreshesBefore = TokenRefreshes;

        // ToArray starts the five requests once, before any of them is waited for. Without it,
        // each pass of the All below would run the query again and send new requests.
        var replies = Enumerable.Range(0, 5).Select(_ => Client.Get<List<InGameFlag>>("InGameFlags")).ToArray();
        Until(() => replies.All(static reply => reply.IsCompleted));

        Assert.All(replies, static reply => Assert.True(reply.Result.Success));
        Assert.Equal(1, TokenRefreshes - refreshesBefore);
        Assert.Equal(1, Backend.SignInPages);
    }

    [Theory]
    [InlineData("down", "Error connecting")]
    [InlineData("429", "The identity provider does not answer")]
    [InlineData("garbage", "The identity provider does not answer")]
    public void FailedTokenRefreshDoesNotSignOut(string fault, string error)
    {
        // The token must be out of date before the fault is set, since the sign-in itself also
        // posts to auth/token and would fail with it.
        ConnectAndLetTokenExpire();
        if (fault == "down")
            Backend.Faults.ProviderIsDown = true;
        else
            Backend.Faults.Add("POST auth/token", fault);

        // A provider that fails makes RefreshToken throw, while one that refuses makes it return
        // false. Only a refusal may cost the user their sign-in.
        Assert.Contains(error, Assert.ThrowsAny<Exception>(() => Run(Client.RefreshToken())).Message);
        Assert.Equal(1, Backend.SignInPages);
        Assert.False(Client.RequiresAuth);

        Backend.Faults.Mend();
        // The new value has to reach the account without another page, which proves that the
        // refresh token outlived the failure.
        World.FlagStore.Set(InGameFlags.Coins, SampleCoins + 2);
        Pass(4);

        Until(() => Backend.Accounts["child"].Flag((int)InGameFlags.Coins) == SampleCoins + 2);
        Assert.Equal(1, Backend.SignInPages);
    }

    [Fact]
    public void TruncatedAnswerToATokenRefreshDoesNotSignOut()
    {
        ConnectAndLetTokenExpire();
        Backend.Faults.Add("POST auth/token", "cut");

        Assert.Contains("The identity provider does not answer", Assert.ThrowsAny<Exception>(() => Run(Client.RefreshToken())).Message);
        Assert.Equal(1, Backend.SignInPages);
        Assert.False(Client.RequiresAuth);
    }

    [Fact]
    public void RefusedTokenRefreshAsksForANewSignIn()
    {
        ConnectAndLetTokenExpire();
        Backend.Faults.RefusesRefresh = true;

        // False reports the refused refresh, even though the client has gone on to a second page
        // and is authenticated again by the time it returns.
        Assert.False(Run(Client.RefreshToken()));
        Assert.Equal(2, Backend.SignInPages);
        Assert.True(Client.Authenticated);

        // Six seconds outlast the token life of five. The next page is then cancelled, and of the
        // two requests that follow only the first may open a page: 2 + 1 = 3.
        Pass(6);
        Backend.Person = "";
        Assert.Equal("Invalid Access Token", Run(Client.Get<object>("InGameFlags")).Error);
        Assert.Equal("Invalid Access Token", Run(Client.Get<object>("InGameFlags")).Error);
        Assert.Equal(3, Backend.SignInPages);
        Assert.True(Client.RequiresAuth);
        ClaimErrors("^Token Error");
    }

    [Fact]
    public void LongSessionWithShortLivedTokensNeedsOneSignIn()
    {
        Backend.Faults.TokenLifeSeconds = 5;
        Connect();
        for (var i = 0; i < 20; i++)
        {
            // The first post uses the fresh token from the sign-in. The other 19 each come 30
            // seconds after the previous one, six token lives later, hence at least 19 refreshes.
            World.Analytics.UpdateDailyStatistic("PlaytimeSeconds", 30);
            Until(() => Posted("world/api/Analytics/IncrementDailyStatistic").Count == i + 1);
            Pass(30);
        }

        Assert.Equal(1, Backend.SignInPages);
        Assert.True(TokenRefreshes >= 19);
        // No request was answered with 401, so the client renews a token before sending and
        // doesn't wait for a rejection.
        Assert.All(Backend.Requests, static request => Assert.NotEqual(401, request.Status));
    }

    [Theory]
    [InlineData(2)]
    [InlineData(-2)]
    [InlineData(366 * 24)]
    public void SignInWorksWithAWrongClock(int hoursFast)
    {
        // The clock is two hours fast, two hours slow, or 366 * 24 = 8784 hours fast. A client
        // that compared the expiry with its own clock would refresh too often or too late; one
        // refresh is expected in each case.
        Backend.Time.ProgramIsFastBy = TimeSpan.FromHours(hoursFast);
        ConnectAndLetTokenExpire();

        Assert.True(Run(Client.Get<List<InGameFlag>>("InGameFlags")).Success);
        Assert.Equal(1, TokenRefreshes);
        Assert.Equal(1, Backend.SignInPages);
    }

    [Fact]
    public void SignInIgnoresOtherRequestsToItsPort()
    {
        Backend.PageOpened += static page =>
        {
            // The page's own query names the local address where the client listens for the
            // answer. Neither an empty request nor one with a wrong state may end the sign-in or
            // be taken for its result.
            var callback = HttpUtility.ParseQueryString(new Uri(page).Query)["redirect_uri"]!;
            using var client = new HttpClient();
            foreach (var query in new[] { "", "?state=wrong&code=stolen" })
                Assert.Contains("Invalid Request", Task.Run(() => client.GetStringAsync(callback + query)).GetAwaiter().GetResult());
        };
        Connect();
        Assert.True(Client.Authenticated);
    }

    [Fact]
    public void SignOutShowsTheUsersNameToNobodyElse()
    {
        Assert.SkipUnless(Environment.IsPrivilegedProcess, "Only root can send a request as another user.");
        Connect();
        var answer = "";
        // Added after Connect, so that the handler sees the page of the sign-out and not that of
        // the sign-in.
        Backend.PageOpened += page =>
        {
            var address = new Uri(page);
            // Bash opens the socket itself, and printf turns the doubled backslashes into line
            // ends. HTTP/1.0 makes the server close the connection after its answer, which ends
            // cat and so ReadToEnd.
            var request = $"exec 3<>/dev/tcp/127.0.0.1/{address.Port}; printf 'GET {address.PathAndQuery} HTTP/1.0\\r\\n\\r\\n' >&3; cat <&3";
            using var stranger = Process.Start(new ProcessStartInfo("setpriv", ["--reuid=65534", "--clear-groups", "bash", "-c", request])
            {
                RedirectStandardOutput = true,
            })!;
            answer = stranger.StandardOutput.ReadToEnd();
        };

        Assert.True(Run(Client.EndSession()));
        Assert.Contains("Invalid Request", answer);
        Assert.DoesNotContain("id_token_hint", answer);
        Assert.Contains(Backend.Requests, static request => request.Address == "auth/sign-out");
    }

    [Fact]
    public void SignOutForgetsUserAndTokens()
    {
        Connect();
        Assert.True(Run(Client.EndSession()));
        Assert.Null(Client.GetUserId());
        Assert.True(Client.RequiresAuth);
        // A newly made store shows what was kept outside the client's memory.
        Assert.Null(new EngineClientAuthenticationStore().RefreshToken);
        Assert.Equal("Invalid Access Token", Run(Client.Get<object>("InGameFlags")).Error);
        Assert.Equal(2, Backend.SignInPages);
        Assert.Contains(Backend.Requests, static request => request.Address == "auth/sign-out");
        // Other users of the machine can read the browser's command line.
        Assert.False(Backend.Secrets.IsIn(Backend.OpenedPage!));
    }

    [Fact]
    public void SignOutLastsWhenTheIdentityProviderIsDown()
    {
        Connect();
        Backend.Faults.ProviderIsDown = true;
        // The sign-out must forget the stored token without any help from the provider; otherwise
        // the Initialise below would restore the session.
        Run(World.SignOut());
        Run(Pellora.Initialise(Endpoint.VelmontWorld));
        Assert.True(World.HttpClient.RequiresAuth);
    }

    [Fact]
    public void SignOutEndsASignInThatIsStillOpen()
    {
        ConnectAndLetTokenExpire();
        Backend.Faults.RefusesRefresh = true;
        Backend.Person = null;
        var request = Client.Get<object>("InGameFlags");
        Until(() => Backend.SignInPages == 2);

        // Pages are answered again from here on, yet the request that waits on the open one must
        // still fail once the user signs out.
        Backend.Person = "child";
        Run(World.SignOut());

        Assert.Equal("Invalid Access Token", Run(request).Error);
        Assert.True(Client.RequiresAuth);
        ClaimErrors("^Token Error");
    }

    [Fact]
    public void SignInSecretsAreNeverLoggedPostedOrStoredInTheClear()
    {
        Connect();
        // One failed save makes the program log an error about a request, the kind of message in
        // which a token could slip out.
        Backend.Faults.Add("POST world/api/InGameFlags", "500", times: 1);
        World.FlagStore.Set(InGameFlags.Coins, SampleCoins + 1);
        Pass(4);
        Until(() => HasErrors);
        ClaimErrors("^Http Error");

        // Without enough collected secrets, the three searches below would pass without checking
        // anything.
        Assert.True(Backend.Secrets.Count > 4);
        Assert.Empty(Backend.Secrets.FilesWith(Application.PersistentFolder));
        Assert.DoesNotContain(Log.Messages, Backend.Secrets.IsIn);
        Assert.DoesNotContain(Backend.Requests, request => Backend.Secrets.IsIn(request.Body));
    }

    /// <summary>Signs in and waits until the access token has expired.</summary>
    private void ConnectAndLetTokenExpire()
    {
        // The life is set before Connect, because the token is issued during the sign-in. Ten
        // seconds then outlast its five.
        Backend.Faults.TokenLifeSeconds = 5;
        Connect();
        Pass(10);
    }
}
