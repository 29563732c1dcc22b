using System.Diagnostics.CodeAnalysis;
using Tech.Flow;
using Tech.General;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>Extension methods for reading backend responses.</summary>
internal static class Replies
{
    /// <summary>Whether the backend has answered with a result. A reply without one, such as a maintenance notice, is a failure and is logged.</summary>
    public static bool Succeeded<T>(this Future<APIResultModel<T>> reply, [NotNullWhen(true)] out T? result) where T : class
    {
        result = null;
        // Its owner may have ended before the answer came.
        if (!reply.Available || !reply.Value.Success)
            return false;
        result = reply.Value.Result;
        if (result == null)
            ReportMissing<T>();
        return result != null;
    }

    /// <summary>The same for one page of a list, which must also have its items.</summary>
    public static bool HasPage<T>(this Future<APIResultModel<PagedListWrapper<T>>> reply, out T[] items, out int pageCount)
    {
        var isGood = reply.Succeeded(out var page);
        items = page?.Result ?? [];
        pageCount = page?.PageCount ?? 0;
        if (isGood && page!.Result == null)
            ReportMissing<T[]>();
        return page?.Result != null;
    }

    private static void ReportMissing<T>()
    {
        var what = typeof(T).GenericTypeArguments is [var item] ? item : typeof(T);
        Log.Error("The backend answered a request for {0} without a result.", what.Name);
    }
}
