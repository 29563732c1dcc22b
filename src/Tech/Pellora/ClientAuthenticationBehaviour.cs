using System;
using GameEngine;

namespace Assets.Code.Client.Authentication;

/// <summary>Receives the address with which a mobile device returns from a sign-in. The device calls <see cref="OnAuthReply"/> by name.</summary>
public sealed class ClientAuthenticationBehaviour : ScriptComponent
{
    public Action<string?>? OnReply { get; set; }

    public void OnAuthReply(object? msg) => OnReply?.Invoke(msg as string);
}
