namespace Tech.WeChat;

/// <summary>The user's response to an authorisation request. Not used at present.</summary>
public interface IAuthorizeUserResponse
{
    int ErrorCode { get; }

    string? Code { get; }

    string? Country { get; }

    string? Language { get; }
}
