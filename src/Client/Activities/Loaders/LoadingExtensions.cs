using System;
using System.Collections.Generic;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities;

/// <summary>Combines several loads into one result.</summary>
internal static class LoadingExtensions
{
    /// <summary>Returns a future whose value is made when all the loads have ended. It gets none if the scope ends first.</summary>
    public static Future<T> WhenAll<T>(this Scope scope, IEnumerable<Transient> loads, Func<T> result)
    {
        var future = scope.NewFuture<T>();
        var barrier = scope.NewBarrier([.. loads]);
        barrier.Deleted += _ =>
        {
            if (!scope.IsDeleted)
                future.SetValue(result());
        };
        barrier.DeleteIfEmpty();
        return future;
    }
}
