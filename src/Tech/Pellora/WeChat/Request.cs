namespace Tech.WeChat;

/// <summary>An authorisation request. Its response carries the same state value. Not used at present.</summary>
public sealed class Request(string scope, string state)
{
    public string Scope { get; set; } = scope;

    public string State { get; set; } = state;
}
