/*
 * Drives the browser and messaging sign-in against a fake Java machine, so no device is needed.
 * The constructor installs the fake in a static property, and its answers depend on the name of
 * the member asked for. Replies are then delivered by hand, through the scene behaviour for the
 * browser and through the captured listener for the messaging app. Both sign-in paths follow the
 * same rule: a newer request replaces the one before it.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Threading.Tasks;
using Assets.Code.Client.Authentication;
using Duende.IdentityModel.OidcClient.Browser;
using GameEngine;
using Tech.Engine.Java;
using Tech.Pellora;
using Tech.Pellora.Browser;
using Tech.WeChat;
using Tests.Support;
using WeChat.Android;
using Xunit;

namespace Tests.Accounts;

/// <summary>Tests of sign-in with the browser and the messaging app of an Android device.</summary>
public sealed class AndroidTests : EngineTest
{
    private readonly FakeJava _java;
    private string _responseState = "";

    public AndroidTests()
    {
        // The state is read from the field at the time of the call, so a test can change it
        // between replies. Names that are not listed give null.
        _java = new FakeJava(name => name switch
        {
            "registerApp" or "sendReq" or "handleIntent" => true,
            "errCode" => 0,
            "state" => _responseState,
            "code" or "lang" or "country" => name,
            _ => null,
        });
        JavaMachine.Current = _java;
    }

    [Fact]
    public void MobileBrowserReturnsTheCallbackOfTheLatestSignInPage()
    {
        var configuration = Configuration.GetConfiguration(Endpoint.VelmontWorld, "a.com", null, false, false);
        var client = new SecuredHttpClient(configuration, new EngineClientAuthenticationStore());
        var browser = Assert.IsAssignableFrom<MobileBrowser>(client.Browser);
        var receiver = new SceneObject("ClientAuthenticationBehaviour").Add<ClientAuthenticationBehaviour>();
        // Connects the receiver to the browser by hand; without this the reply would not reach the
        // waiting tasks.
        receiver.OnReply += browser.OnAuthReply;

        // Neither task is awaited here, since the first must still be open when the second request
        // replaces it.
        var first = browser.InvokeAsync(new BrowserOptions("https://a.com/sign-in", ""));
        var second = browser.InvokeAsync(new BrowserOptions("https://a.com/again", ""));
        receiver.OnAuthReply("com.app://callback?code=1");
        // A further reply is ignored, even if it is not an address.
        receiver.OnAuthReply(5);

        Assert.Equal(BrowserResultType.UserCancel, Finished(first).ResultType);
        Assert.Equal("com.app://callback?code=1", Finished(second).Response);
        // Cuts off the five letters of "parse" and the separator after them, leaving the address.
        var opened = _java.Calls.Where(static call => call.StartsWith("parse")).Select(static call => call[6..]);
        Assert.Equal(["https://a.com/sign-in", "https://a.com/again"], opened);
        // Java objects taken during both requests must have been released by now.
        Assert.Equal(0, _java.OpenHandles);
    }

    [Fact]
    public void WeChatAPIAndroidAnswersTheLatestAuthorizationRequest()
    {
        var app = new SceneObject("App").Add<WeChatAPIAndroid>();
        var answers = new List<string>();
        Assert.True(app.RegisterApp("id"));

        // The second request replaces this callback, and the exception would reveal a late call to
        // it.
        Assert.True(app.AuthorizeUser(static _ => throw new InvalidOperationException("Nobody asks for this answer any more.")));
        Assert.True(app.AuthorizeUser(answer => answers.Add($"{answer.ErrorCode} {answer.Code}")));
        app.ReceiveMessageOnNewIntent("");
        // A reply with a foreign state is ignored and leaves the request open, so the matching
        // reply below is still accepted.
        Respond("something else");
        Assert.Empty(answers);
        Respond("authorize_user");
        // The fake returns 0 for "errCode" and the name itself for "code", which makes "0 code".
        Assert.Equal("0 code", Assert.Single(answers));
    }

    [Fact]
    public void WeChatAPIAndroidAuthorizesOnlyAfterItsRegistration()
    {
        var app = new SceneObject("App").Add<WeChatAPIAndroid>();
        Assert.False(app.AuthorizeUser(static _ => { }));
        // The refusal is expected to leave exactly one log entry.
        Assert.Single(TakeLog());

        Assert.True(app.RegisterApp("id"));
        Assert.True(app.AuthorizeUser(static _ => { }));
    }

    [Fact]
    public void WeChatAPIIsUnsupportedOnDesktop()
    {
        JavaMachine.Current = null;
        Assert.False(new SceneObject("App").Add<WeChatAPIAndroid>().RegisterApp("id"));
        Assert.Single(TakeLog());
        Assert.False(WeChatAPIFactory.IsCurrentPlatformSupported);
        Assert.Throws<InvalidOperationException>(WeChatAPIFactory.CreateWeChatAPIObject);
    }

    private static T Finished<T>(Task<T> task)
    {
        // Waits in real time without running frames. GetResult then rethrows a failure of the task
        // as it is, not wrapped in an AggregateException.
        RealTimeWait.Until(() => task.IsCompleted);
        return task.GetAwaiter().GetResult();
    }

    /// <summary>Lets the messaging app answer a request.</summary>
    private void Respond(string state)
    {
        // Must be set before the listener is called, because the response's state is read during
        // that call.
        _responseState = state;
        _java.Listener!("onResp", [_java]);
    }
}
