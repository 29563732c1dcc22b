using System;

namespace Tech.WeChat;

/// <summary>Lets users sign in with the messaging app on their device.</summary>
public interface IWeChatAPI
{
    /// <summary>The id under which the program is registered.</summary>
    string? AppId { get; }

    bool RegisterApp(string appId);

    bool WeChatAppInstalled();

    bool OpenWeChatApp();

    /// <summary>Asks the user; the answer comes later.</summary>
    /// <returns>Whether the question was sent.</returns>
    bool AuthorizeUser(Action<IAuthorizeUserResponse> onResponse);
}
