using System;
using System.Collections;
using Tech.Flow;
using Tech.Pellora;
using Velmont.Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>Loads long lists page by page.</summary>
internal static class PagedList
{
    private const int UsualPageSize = 100;
    private const int MaxConsecutiveFailures = 3;

    /// <summary>Each page gets a second attempt, because most failures are brief and a missing page looks like lost progress.</summary>
    private const int AttemptsPerPage = 2;

    /// <summary>A routine that passes each page's items to a callback.</summary>
    /// <remarks>It skips a page that fails twice, but ends early if this is the first one, or if several fail in a row.</remarks>
    /// <param name="client">The client that sends the requests.</param>
    /// <param name="url">The path of the list.</param>
    /// <param name="sortField">The field to sort by; null leaves the order to the backend.</param>
    /// <param name="sortType">The sort direction.</param>
    /// <param name="take">Receives each page's items. For an empty list it is called once, with no items.</param>
    /// <param name="first">The index of the first page to load.</param>
    /// <param name="failed">Called for each page that fails twice.</param>
    /// <param name="pageSize">The number of items in a page.</param>
    public static IEnumerator Load<T>(
        SecuredHttpClient client,
        string url,
        string? sortField,
        SortType sortType,
        Action<T[]> take,
        int first = 0,
        Action? failed = null,
        int pageSize = UsualPageSize)
    {
        // The number of pages is unknown until the first one has loaded.
        int? count = null;
        var failures = 0;
        for (var page = first; count == null || page < count; page++)
        {
            // Both attempts are made here and not in a routine of their own, which would delay each page by a frame.
            T[] items = [];
            var pageCount = 0;
            var isLoaded = false;
            for (var attempt = 0; attempt < AttemptsPerPage && !isLoaded; attempt++)
            {
                var reply = Page<T>(client, url, page, sortField, sortType, pageSize);
                yield return reply;
                isLoaded = reply.HasPage(out items, out pageCount);
            }

            if (!isLoaded)
            {
                failed?.Invoke();
                failures++;
                if (count == null || failures == MaxConsecutiveFailures)
                    yield break;
                continue;
            }

            take(items);
            if (items.Length == 0)
                yield break;
            failures = 0;
            count = pageCount;
        }
    }

    public static Future<APIResultModel<PagedListWrapper<T>>> Page<T>(
        SecuredHttpClient client, string url, int page, string? sortField, SortType sortType, int pageSize = UsualPageSize)
    {
        var query = new ParameterBuilder().AsPaged(page, pageSize);
        if (sortField != null)
            query.WithSort(sortField, sortType);
        return client.Get<PagedListWrapper<T>>(url, query.BuildParams()).AsFuture();
    }
}
