using System;
using GameEngine;

namespace Tech.WeChat;

/// <summary>Creates the messaging app's sign-in API, which no platform supports. Not used at present.</summary>
public static class WeChatAPIFactory
{
    /// <summary>Allows editor tools to provide their own implementation. Not used at present.</summary>
#pragma warning disable CS0067 // Nothing raises the event.
    public static event Func<IWeChatAPI>? CreateEditorWindow;
#pragma warning restore CS0067

    public static bool IsCurrentPlatformSupported => false;

    public static IWeChatAPI CreateWeChatAPIObject() =>
        throw new InvalidOperationException($"We don't meant to support {Application.Platform}, pal!");
}
