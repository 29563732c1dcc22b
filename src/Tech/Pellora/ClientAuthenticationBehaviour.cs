using System;
using GameEngine;

namespace Assets.Code.Client.Authentication;

/// <summary>Receives the address with which a mobile device comes back from a sign-in; the device finds it by its name.</summary>
public sealed class ClientAuthenticationBehaviour : ScriptComponent
{
    public Action<string?>? OnReply { get; set; }

    public void OnAuthReply(object? msg) => OnReply?.Invoke(msg as string);
}
