using System.Diagnostics.CodeAnalysis;
using Tech.Flow;
using Tech.General;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>Extension methods for reading backend responses.</summary>
internal static class Replies
{
    /// <summary>Whether the backend has answered with a result. A successful reply without one, such as a maintenance notice, is logged as an error.</summary>
    public static bool Succeeded<T>(this Future<APIResultModel<T>> reply, [NotNullWhen(true)] out T? result) where T : class
    {
        result = null;
        // The owner of the future may have ended before the backend answered.
        if (!reply.Available || !reply.Value.Success)
            return false;
        result = reply.Value.Result;
        if (result == null)
            ReportMissing<T>();
        return result != null;
    }

    /// <summary>Whether the backend has answered with a page of a list. A page whose list of items is missing is logged as an error.</summary>
    public static bool HasPage<T>(this Future<APIResultModel<PagedListWrapper<T>>> reply, out T[] items, out int pageCount)
    {
        items = [];
        pageCount = 0;
        if (!reply.Succeeded(out var page))
            return false;
        pageCount = page.PageCount;
        if (page.Result == null)
        {
            ReportMissing<T[]>();
            return false;
        }

        items = page.Result;
        return true;
    }

    private static void ReportMissing<T>()
    {
        var requestedType = typeof(T).GenericTypeArguments is [var itemType] ? itemType : typeof(T);
        Log.Error("The backend answered a request for {0} without a result.", requestedType.Name);
    }
}
