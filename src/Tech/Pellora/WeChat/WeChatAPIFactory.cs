using System;
using GameEngine;

namespace Tech.WeChat;

/// <summary>Makes the messaging app's sign-in for this platform. There is none at present.</summary>
public static class WeChatAPIFactory
{
    /// <summary>Lets a tool put its own implementation in place.</summary>
#pragma warning disable CS0067 // Nothing raises it.
    public static event Func<IWeChatAPI>? CreateEditorWindow;
#pragma warning restore CS0067

    public static bool IsCurrentPlatformSupported => false;

    public static IWeChatAPI CreateWeChatAPIObject() =>
        throw new InvalidOperationException($"We don't meant to support {Application.Platform}, pal!");
}
