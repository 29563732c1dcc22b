namespace Tech.WeChat;

/// <summary>What the user has answered.</summary>
public interface IAuthorizeUserResponse
{
    int ErrorCode { get; }

    string? Code { get; }

    string? Country { get; }

    string? Language { get; }
}
