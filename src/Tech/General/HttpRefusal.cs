using System.Net;

namespace Tech.General;

/// <summary>Recognises responses after which it is pointless to send the same request again.</summary>
public static class HttpRefusal
{
    /// <summary>Whether a server has examined what it was sent, and rejects it. Other errors, such as 403 and 404, can come from a server in between.</summary>
    public static bool IsFinal(HttpStatusCode status) => status
        is HttpStatusCode.BadRequest or HttpStatusCode.Conflict or HttpStatusCode.RequestEntityTooLarge or HttpStatusCode.UnprocessableEntity;
}
