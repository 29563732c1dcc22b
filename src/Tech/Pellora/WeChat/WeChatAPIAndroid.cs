/*
 * Registers the program with the messaging app's library, sends it a sign-in request and passes
 * the answer to a callback. RegisterApp must succeed before AuthorizeUser sends anything. The
 * answer returns by a separate path: ReceiveMessageOnNewIntent takes the intent from the entry
 * activity's class and hands it to the library together with a WeChatJavaCallBackHandler, which
 * forwards the response to OnResp.
 */
using System;
using GameEngine;
using Tech.Engine.Java;
using Tech.WeChat;
using Tech.WeChat.Android;

namespace WeChat.Android;

/// <summary>Talks to the messaging app through its library for Android. Not used at present.</summary>
public sealed class WeChatAPIAndroid : ScriptComponent, IWeChatAPI
{
    private const string UserInfo = "snsapi_userinfo";
    private const string AuthorizeState = "authorize_user";
    private const string EntryActivity = "com.velmonteducation.wrenfold.world.wxapi.WXEntryActivity";

    /// <summary>
    /// Stays false when registerApp returns false or an exception is caught, so RegisterApp can
    /// then be tried again.
    /// </summary>
    private bool _appRegistered;
    private IJavaObject? _weChatApi;
    private IJavaObject? _entryActivity;
    private IJavaObject? _currentActivity;

    /// <summary>Receives the response to the last request.</summary>
    public event Action<IAuthorizeUserResponse>? _userAuthorizeCallBack;

    public string? AppId { get; private set; }

    public bool RegisterApp(string appId)
    {
        // A repeated call keeps the first AppId, even if it passes another id.
        if (_appRegistered)
        {
            EngineLog.Warning("App already registered");
            return true;
        }

        try
        {
            AppId = appId;
            _entryActivity = JavaMachine.FindClass(EntryActivity);
            _currentActivity = JavaMachine.CurrentActivity();
            using var factory = JavaMachine.FindClass("com.tencent.mm.opensdk.openapi.WXAPIFactory");
            _weChatApi = factory.Call<IJavaObject>("createWXAPI", _currentActivity, appId, true);
            _appRegistered = _weChatApi.Call<bool>("registerApp", appId);
            return _appRegistered;
        }
        catch (Exception exception)
        {
            EngineLog.Error(exception.Message);
            return false;
        }
    }

    /// <summary>
    /// Needs an earlier RegisterApp that got as far as creating _weChatApi; the field is null until
    /// then, and the call would throw.
    /// </summary>
    public bool WeChatAppInstalled() => _weChatApi!.Call<bool>("isWXAppInstalled");

    public bool OpenWeChatApp() => _weChatApi!.Call<bool>("openWXApp");

    public bool AuthorizeUser(Action<IAuthorizeUserResponse> onResponse)
    {
        if (!_appRegistered)
        {
            EngineLog.Error("Can't authorize user, app not registered");
            return false;
        }

        // Assigned rather than added, so a new request replaces the callback of the one before.
        _userAuthorizeCallBack = onResponse;
        return SendRequest(new Request(UserInfo, AuthorizeState));
    }

    public bool SendRequest(Request request)
    {
        using var message = JavaMachine.Required.New("com.tencent.mm.opensdk.modelmsg.SendAuth$Req");
        message.Set("scope", request.Scope);
        message.Set("state", request.State);
        return _weChatApi!.Call<bool>("sendReq", message);
    }

    /// <summary>Called by name when the device delivers a response.</summary>
    /// <param name="misc">Not used, but such calls always pass a text.</param>
    public void ReceiveMessageOnNewIntent(string misc)
    {
        using var intent = _entryActivity!.Get<IJavaObject>("_newIntent");
        _weChatApi!.Call<bool>("handleIntent", intent, new WeChatJavaCallBackHandler(this).Proxy);
    }

    internal void OnResp(IJavaObject response)
    {
        // Only a response with the state that AuthorizeUser sends reaches the callback; the
        // response to a Request with another state, passed directly to SendRequest, is dropped
        // silently.
        if (response.Get<string?>("state") == AuthorizeState)
            _userAuthorizeCallBack?.Invoke(new AuthorizeUserResponse(response));
    }

    /// <summary>Not supported, because the messaging app never sends requests to the program.</summary>
    internal static void OnReq(IJavaObject request) => throw new NotImplementedException();
}
