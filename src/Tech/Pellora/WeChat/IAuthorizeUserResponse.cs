namespace Tech.WeChat;

/// <summary>The user's response to an authorisation request.</summary>
public interface IAuthorizeUserResponse
{
    int ErrorCode { get; }

    string? Code { get; }

    string? Country { get; }

    string? Language { get; }
}
