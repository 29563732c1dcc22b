using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tech.Flow;

namespace Tech.Engine;

/// <summary>Small operations on the values and objects of the engine.</summary>
public static partial class Extensions
{
    /// <summary>Loads something for each item, side by side.</summary>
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

    /// <summary>A sprite of the whole texture, held at its middle.</summary>
    public static Sprite CreateSprite(this Texture texture) =>
        new(texture, new Rect(0, 0, texture.Width, texture.Height), new Vector2(0.5f)) { Name = "Extension-CreateSprite" };

    public static void AddListener(this PointerTriggers eventTrigger, PointerEventKind eventType, Action<UiEvent> callback) =>
        eventTrigger.Add(eventType, callback);

    /// <summary>The number of children that are switched on themselves, whatever their parents are.</summary>
    public static int GetActiveChildCount(this Transform transform) => transform.Children.Count(static child => child.SceneObject.Active);

    public static void SetPostExtrapolationMode(this TimelineClip clip, ClipAfterEnd mode) => clip.AfterEnd = mode;
}
