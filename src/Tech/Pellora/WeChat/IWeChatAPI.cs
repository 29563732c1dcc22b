using System;

namespace Tech.WeChat;

/// <summary>The sign-in with the messaging app on the user's device. Not used at present.</summary>
public interface IWeChatAPI
{
    /// <summary>The id under which the program is registered.</summary>
    string? AppId { get; }

    bool RegisterApp(string appId);

    bool WeChatAppInstalled();

    bool OpenWeChatApp();

    /// <summary>Requests authorisation from the user; the response arrives through the callback.</summary>
    /// <returns>Whether the request was sent.</returns>
    bool AuthorizeUser(Action<IAuthorizeUserResponse> onResponse);
}
