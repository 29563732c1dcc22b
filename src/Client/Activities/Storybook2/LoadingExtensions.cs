/*
 * Gives a scope a future that yields a prepared result once its loads are done.
 */
using System.Collections.Generic;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.Storybook2;

internal static class LoadingExtensions
{
    /// <summary>Hands something over when all that fills it has arrived.</summary>
    public static Future<T> WhenAll<T>(this Scope scope, T result, params IEnumerable<Transient> loads)
    {
        var future = scope.NewFuture<T>();
        var barrier = scope.NewBarrier([.. loads]);
        barrier.Deleted += _ => future.SetValue(result);
        // With no loads, this is what ends the barrier; the handler must already be attached to
        // set the future.
        barrier.DeleteIfEmpty();
        return future;
    }
}
