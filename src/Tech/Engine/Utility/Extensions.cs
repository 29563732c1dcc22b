using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.Flow;

namespace Tech.Engine;

/// <summary>Extension methods for the engine's values and objects.</summary>
/// <remarks>Of those in this file, only <see cref="ToFuture"/> and <see cref="CreateSprite"/> are used at present.</remarks>
public static partial class Extensions
{
    /// <summary>Starts a load for each item, in parallel.</summary>
    /// <param name="scope">The owner of the whole load.</param>
    /// <returns>The results in the order of the items. It ends without a value if one of the loads does.</returns>
    public static Future<List<TResult>> ToFuture<TResult, TInitial>(
        this List<TInitial> items, Func<TInitial, Future<TResult>> load, Transient scope)
    {
        var result = scope.NewFuture<List<TResult>>();
        var loads = items.ConvertAll(item => load(item));
        var all = scope.NewBarrier([.. loads]);
        all.Deleted += _ =>
        {
            if (loads.TrueForAll(static loading => loading.Available))
                result.Value = loads.ConvertAll(static loading => loading.Value);
            else
                result.Delete();
        };
        all.DeleteIfEmpty();
        return result;
    }

    public static void Enqueue<T>(this Queue<T> queue, IEnumerable<T> items)
    {
        foreach (var item in items)
            queue.Enqueue(item);
    }

    /// <summary>Creates a sprite of the whole texture, with a centred pivot.</summary>
    public static Sprite CreateSprite(this Texture texture) => new(texture) { Name = "Extension-CreateSprite" };

    public static void AddListener(this PointerTriggers eventTrigger, PointerEventKind eventType, Action<UiEvent> callback) =>
        eventTrigger.Add(eventType, callback);

    /// <summary>Counts the children that are active themselves, regardless of their parents.</summary>
    public static int GetActiveChildCount(this Transform transform) => transform.Children.Count(static child => child.SceneObject.Active);

    public static void SetPostExtrapolationMode(this TimelineClip clip, ClipAfterEnd mode) => clip.AfterEnd = mode;
}
