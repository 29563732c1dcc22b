using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq.Expressions;
using System.Reflection;

namespace GameEngine;

/// <summary>Finds the events that the playback of a clip passes, and calls their methods.</summary>
internal static class ClipEvents
{
    private static readonly ConcurrentDictionary<(Type, string), Action<Component, string>?> Methods = new();

    /// <summary>
    /// Collects the events between two normalised times. The start is included and the end is not, so that each event is raised once.
    /// The events at the very end of a clip that does not loop are included too.
    /// </summary>
    public static void Collect(AnimationClip clip, double from, double to, List<ClipEvent> passedEvents)
    {
        if (!clip.Loops)
        {
            if (from < 1 && to > from)
                CollectInLoop(clip, from, to >= 1 ? double.PositiveInfinity : to, passedEvents);
            return;
        }

        // An event at the very end of the clip belongs to the previous loop, but is passed at the start of the next.
        for (var loop = Math.Max(Math.Floor(from) - 1, 0); loop < to; loop++)
            CollectInLoop(clip, from - loop, to - loop, passedEvents);
    }

    /// <summary>Calls the event's method on the components of the animator's object, or of the nearest parent that has it.</summary>
    public static void Raise(Component animator, ClipEvent clipEvent)
    {
        for (var transform = animator.Transform; transform != null; transform = transform.Parent)
        {
            if (Call(transform.SceneObject, clipEvent))
                return;
        }
    }

    private static void CollectInLoop(AnimationClip clip, double from, double to, List<ClipEvent> passedEvents)
    {
        for (var i = 0; i < clip.Events.Count; i++)
        {
            var time = clip.Events[i].Time / (double)clip.Length;
            if (time >= from && time < to)
                passedEvents.Add(clip.Events[i]);
        }
    }

    private static bool Call(SceneObject sceneObject, ClipEvent clipEvent)
    {
        var found = false;
        var components = sceneObject.Components;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (GetMethod(component.GetType(), clipEvent.Method) is not { } method)
                continue;
            found = true;
            try
            {
                method(component, clipEvent.Text);
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception, component);
            }

            // If the component has removed itself, the next one is now at the same index.
            if (i < components.Count && components[i] != component)
                i--;
        }

        return found;
    }

    private static Action<Component, string>? GetMethod(Type type, string name) =>
        Methods.GetOrAdd((type, name), static key => CompileCall(key.Item1, key.Item2));

    private static Action<Component, string>? CompileCall(Type type, string name)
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
