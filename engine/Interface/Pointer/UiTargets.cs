using System;

namespace GameEngine;

/// <summary>Finds the objects that take a kind of pointer event, and calls their components.</summary>
internal static class UiTargets
{
    /// <summary>The object itself or its nearest parent with a live component that takes the event.</summary>
    public static SceneObject? Nearest<T>(SceneObject? from, PointerEventKind kind) where T : class
    {
        for (var place = from?.Transform; place != null; place = place.Parent)
        {
            if (Takes<T>(place.SceneObject, kind))
                return place.SceneObject;
        }

        return null;
    }

    public static bool Takes<T>(SceneObject target, PointerEventKind kind) where T : class
    {
        foreach (var component in target.Components)
        {
            if (component.IsLive && (component is T || component is PointerTriggers triggers && triggers.Takes(kind)))
                return true;
        }

        return false;
    }

    /// <summary>Calls every live component of the object that handles the event, logging any exceptions.</summary>
    public static void Call<T>(SceneObject? target, PointerEventKind kind, UiEvent happened, Action<T> call) where T : class
    {
        if (!target.Exists())
            return;
        foreach (var component in target.GetAll<Component>())
        {
            if (!component.IsLive)
                continue;
            try
            {
                if (component is T taker)
                    call(taker);
                else if (component is PointerTriggers triggers)
                    triggers.Call(kind, happened);
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception, component);
            }
        }
    }
}
