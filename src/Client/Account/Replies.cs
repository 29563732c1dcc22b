using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>Reads what a request has brought.</summary>
internal static class Replies
{
    /// <summary>Whether the backend has answered well. The result itself may still be missing.</summary>
    public static bool Succeeded<T>(this Future<APIResultModel<T>> reply, out T? result)
    {
        // Its owner may have ended before the answer came.
        var isGood = reply.Available && reply.Value.Success;
        result = isGood ? reply.Value.Result : default;
        return isGood;
    }
}
