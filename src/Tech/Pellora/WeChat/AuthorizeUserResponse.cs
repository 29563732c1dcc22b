/*
 * Copies the error code and the three texts out of the library's Java object once, at
 * construction, so whoever receives the response reads plain properties and needs no further calls
 * into Java.
 */
using Tech.Engine.Java;
using Tech.WeChat;

namespace WeChat.Android;

/// <summary>An authorisation response from the messaging app's library. Not used at present.</summary>
public sealed class AuthorizeUserResponse : IAuthorizeUserResponse
{
    internal AuthorizeUserResponse(IJavaObject baseResponse)
    {
        ErrorCode = baseResponse.Get<int>("errCode");
        Code = baseResponse.Get<string?>("code");
        Language = baseResponse.Get<string?>("lang");
        Country = baseResponse.Get<string?>("country");
    }

    public string? Code { get; set; }

    public int ErrorCode { get; set; }

    public string? Language { get; set; }

    public string? Country { get; set; }
}
