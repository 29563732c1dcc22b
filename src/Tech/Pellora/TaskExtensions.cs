using System;
using System.Collections.Generic;
using System.Threading.Tasks;
using GameEngine;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;

namespace Tech.Pellora;

/// <summary>Converts tasks into transients, so that coroutines can wait for them.</summary>
/// <remarks>Call these methods on the main thread. The results arrive there too.</remarks>
public static class TaskExtensions
{
    /// <summary>The transients whose tasks are still running.</summary>
    private static readonly HashSet<Transient> Pending = [];

    /// <summary>Whether any converted task is still running. Screenshots wait until there is none.</summary>
    public static bool IsAnyPending => Pending.Count > 0;

    /// <summary>Returns a future for the task's result. A failed task gives an envelope with the error "Transmission", or a default value.</summary>
    public static Future<T> AsFuture<T>(this Task<T> task)
    {
        var future = new Future<T>();
        Deliver(task, future);
        return future;
    }

    /// <summary>Returns a transient that ends when the task completes or fails.</summary>
    public static Transient AsTransient(this Task task)
    {
        var transient = new Transient();
        Deliver(task, transient);
        return transient;
    }

    private static async void Deliver<T>(Task<T> task, Future<T> future)
    {
        T result;
        Pending.Add(future);
        try
        {
            result = await task;
        }
        catch (Exception exception)
        {
            Report(exception);
            result = Failure<T>();
        }

        Pending.Remove(future);
        future.SetValue(result);
    }

    private static async void Deliver(Task task, Transient transient)
    {
        Pending.Add(transient);
        try
        {
            await task;
        }
        catch (Exception exception)
        {
            Report(exception);
        }

        Pending.Remove(transient);
        transient.Delete();
    }

    // Only a warning, because the usual reason is a missing connection, which is no fault of the program. Callers can see the failure in the future's
    // value or in the task.
    private static void Report(Exception exception) => EngineLog.Warning(exception.Message);

    private static T Failure<T>()
    {
        if (!typeof(T).IsGenericType || typeof(T).GetGenericTypeDefinition() != typeof(APIResultModel<>))
            return default!;
        var envelope = Activator.CreateInstance<T>();
        typeof(T).GetProperty(nameof(APIResultModel<object>.Error))!.SetValue(envelope, "Transmission");
        return envelope;
    }
}
