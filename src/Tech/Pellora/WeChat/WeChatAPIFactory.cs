using System;
using GameEngine;
using Tech.General;

namespace Tech.WeChat;

/// <summary>Creates the messaging app's sign-in API. No platform supports it at present.</summary>
public static class WeChatAPIFactory
{
    static WeChatAPIFactory() => StaticState.Register(static () => CreateEditorWindow = null);

    /// <summary>Lets a tool put its own implementation in place.</summary>
#pragma warning disable CS0414 // Nothing raises the event.
    public static event Func<IWeChatAPI>? CreateEditorWindow;
#pragma warning restore CS0414

    public static bool IsCurrentPlatformSupported => false;

    public static IWeChatAPI CreateWeChatAPIObject() =>
        throw new InvalidOperationException($"We don't meant to support {Application.Platform}, pal!");
}
