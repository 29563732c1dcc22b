using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq.Expressions;
using System.Reflection;

namespace GameEngine;

/// <summary>Finds the events that a playhead passes, and calls the methods that they name.</summary>
internal static class ClipEvents
{
    private static readonly ConcurrentDictionary<(Type, string), Action<Component, string>?> Methods = new();

    /// <summary>
    /// Collects the events between two normalised times, including the start and excluding the end, so that each fires once.
    /// The exception is the end of a non-looping clip, which is included.
    /// </summary>
    public static void Collect(AnimationClip clip, double from, double to, List<ClipEvent> passed)
    {
        if (!clip.Loops)
        {
            if (from < 1 && to > from)
                CollectLap(clip, from, to >= 1 ? double.PositiveInfinity : to, passed);
            return;
        }

        // The end of one loop is the start of the next.
        for (var lap = Math.Max(Math.Floor(from) - 1, 0); lap < to; lap++)
            CollectLap(clip, from - lap, to - lap, passed);
    }

    /// <summary>Calls the event's method on the components of the animator's object, or of the nearest parent that has it.</summary>
    public static void Raise(Component animator, ClipEvent passed)
    {
        for (var place = animator.Transform; place != null; place = place.Parent)
        {
            if (Call(place.SceneObject, passed))
                return;
        }
    }

    private static void CollectLap(AnimationClip clip, double from, double to, List<ClipEvent> passed)
    {
        for (var i = 0; i < clip.Events.Count; i++)
        {
            var time = clip.Events[i].Time / (double)clip.Length;
            if (time >= from && time < to)
                passed.Add(clip.Events[i]);
        }
    }

    private static bool Call(SceneObject thing, ClipEvent passed)
    {
        var found = false;
        var components = thing.Components;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (MethodOf(component.GetType(), passed.Method) is not { } method)
                continue;
            found = true;
            try
            {
                method(component, passed.Text);
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception, component);
            }

            // A component that removed itself has shifted the next one into its index.
            if (i < components.Count && components[i] != component)
                i--;
        }

        return found;
    }

    private static Action<Component, string>? MethodOf(Type type, string name) =>
        Methods.GetOrAdd((type, name), static key => Find(key.Item1, key.Item2));

    private static Action<Component, string>? Find(Type type, string name)
    {
        const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        var component = Expression.Parameter(typeof(Component));
        var text = Expression.Parameter(typeof(string));
        for (var level = type; level != typeof(Component) && level != null; level = level.BaseType)
        {
            var target = Expression.Convert(component, level);
            if (level.GetMethod(name, Any, [typeof(string)]) is { } withText)
                return Expression.Lambda<Action<Component, string>>(Expression.Call(target, withText, text), component, text).Compile();
            if (level.GetMethod(name, Any, Type.EmptyTypes) is { } plain)
                return Expression.Lambda<Action<Component, string>>(Expression.Call(target, plain), component, text).Compile();
        }

        return null;
    }
}
