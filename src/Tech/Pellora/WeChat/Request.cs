namespace Tech.WeChat;

/// <summary>A question to the user. The answer carries the same state.</summary>
public sealed class Request(string scope, string state)
{
    public string Scope { get; set; } = scope;

    public string State { get; set; } = state;
}
