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

/// <summary>Tests of sign-in on an Android device, whose Java virtual machine is a fake.</summary>
public sealed class AndroidTests : EngineTest
{
    private readonly FakeJava _java = new();

    public AndroidTests() => JavaMachine.Current = _java;

    public override void Dispose()
    {
        JavaMachine.Current = null;
        base.Dispose();
    }

    [Fact]
    public void MobileBrowserReturnsTheCallbackOfTheLatestSignInPage()
    {
        var configuration = Configuration.GetConfiguration(Endpoint.VelmontWorld, "a.com", null, false, false);
        var client = new SecuredHttpClient(configuration, new EngineClientAuthenticationStore());
        var browser = Assert.IsAssignableFrom<MobileBrowser>(client.Browser);
        var receiver = new SceneObject("ClientAuthenticationBehaviour").Add<ClientAuthenticationBehaviour>();
        receiver.OnReply += browser.OnAuthReply;

        var first = browser.InvokeAsync(new BrowserOptions("https://a.com/sign-in", ""));
        var second = browser.InvokeAsync(new BrowserOptions("https://a.com/again", ""));
        receiver.OnAuthReply("com.app://callback?code=1");
        // A further reply is ignored, even if it is not an address.
        receiver.OnAuthReply(5);

        Assert.Equal(BrowserResultType.UserCancel, Finished(first).ResultType);
        Assert.Equal("com.app://callback?code=1", Finished(second).Response);
        var opened = _java.Calls.Where(static call => call.StartsWith("parse")).Select(static call => call[6..]);
        Assert.Equal(["https://a.com/sign-in", "https://a.com/again"], opened);
        Assert.Equal(0, _java.LiveObjects);
    }

    [Fact]
    public void WeChatAPIAndroidAnswersTheLatestAuthorizationRequest()
    {
        var app = new SceneObject("App").Add<WeChatAPIAndroid>();
        var answers = new List<string>();
        Assert.False(app.AuthorizeUser(static _ => { }));
        Assert.True(app.RegisterApp("id"));
        Assert.True(app.RegisterApp("id"));
        // Both the request before the registration and the second registration are reported.
        Assert.Equal(2, TakeLog().Count);

        Assert.True(app.AuthorizeUser(static _ => throw new InvalidOperationException("Nobody asks for this answer any more.")));
        Assert.True(app.AuthorizeUser(answer => answers.Add($"{answer.ErrorCode} {answer.Code}")));
        app.ReceiveMessageOnNewIntent("");
        _java.Answer("onResp", "something else");
        Assert.Empty(answers);
        _java.Answer("onResp", "authorize_user");
        Assert.Equal("0 code", Assert.Single(answers));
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
        RealTimeWait.Until(() => task.IsCompleted);
        return task.GetAwaiter().GetResult();
    }

    /// <summary>A Java virtual machine whose methods all succeed, and which records their calls.</summary>
    private sealed class FakeJava : IJava
    {
        private Action<string, IJavaObject?[]>? _listener;

        public List<string> Calls { get; } = [];

        /// <summary>The number of Java objects that have not been disposed.</summary>
        public int LiveObjects { get; private set; }

        public IJavaObject Class(string name) => Make(null);

        public IJavaObject New(string className, params object?[] arguments) => Make(null);

        public IJavaObject Implement(string interfaceName, Action<string, IJavaObject?[]> called)
        {
            _listener = called;
            return Make(null);
        }

        public void Answer(string method, string state) => _listener!(method, [Make(state)]);

        private FakeObject Make(string? state)
        {
            LiveObjects++;
            return new FakeObject(this, state);
        }

        private sealed class FakeObject(FakeJava java, string? state) : IJavaObject
        {
            public T Get<T>(string field) => Value<T>(field == "state" ? state : field);

            public void Set<T>(string field, T value) => java.Calls.Add($"{field}={value}");

            public T Call<T>(string method, params object?[] arguments)
            {
                Call(method, arguments);
                return Value<T>(method);
            }

            public void Call(string method, params object?[] arguments) => java.Calls.Add($"{method} {string.Join(' ', arguments)}");

            public void Dispose() => java.LiveObjects--;

            private T Value<T>(string? text)
            {
                if (typeof(T) == typeof(bool))
                    return (T)(object)true;
                if (typeof(T) == typeof(int))
                    return (T)(object)0;
                if (typeof(T) == typeof(string))
                    return (T)(object)text!;
                return (T)(object)java.Make(null);
            }
        }
    }
}
