using Tech.Engine.Java;
using WeChat.Android;

namespace Tech.WeChat.Android;

/// <summary>Receives callbacks from the messaging app's library. Not used at present.</summary>
internal sealed class WeChatJavaCallBackHandler
{
    private readonly WeChatAPIAndroid _weChatApi;

    public WeChatJavaCallBackHandler(WeChatAPIAndroid weChatApi)
    {
        _weChatApi = weChatApi;
        Proxy = JavaMachine.Required.Implement("com.tencent.mm.opensdk.openapi.IWXAPIEventHandler", OnCalled);
    }

    /// <summary>The Java proxy for this object.</summary>
    public IJavaObject Proxy { get; }

    private void OnCalled(string method, IJavaObject?[] arguments)
    {
        if (method == "onResp")
            _weChatApi.OnResp(arguments[0]!);
        else if (method == "onReq")
            WeChatAPIAndroid.OnReq(arguments[0]!);
    }
}
