using System;

namespace GameEngine;

/// <summary>Finds the objects that handle a kind of pointer event, and calls their components.</summary>
internal static class UiTargets
{
    /// <summary>Returns the object, or else its nearest parent, that handles a kind of event; null if there is none.</summary>
    public static SceneObject? Nearest<T>(SceneObject? from, PointerEventKind kind) where T : class
    {
        for (var transform = from?.Transform; transform != null; transform = transform.Parent)
        {
            if (Handles<T>(transform.SceneObject, kind))
                return transform.SceneObject;
        }

        return null;
    }

    /// <summary>Calls every live component of an object that handles the event, and logs their exceptions.</summary>
    public static void Call<T>(SceneObject? target, PointerEventKind kind, UiEvent uiEvent, Action<T> call) where T : class
    {
        if (!target.Exists())
            return;
        // A copy, because listeners may add and remove components.
        foreach (var component in target.GetAll<Component>())
        {
            if (!component.IsLive)
                continue;
            try
            {
                if (component is T listener)
                    call(listener);
                else if (component is PointerTriggers triggers)
                    triggers.Call(kind, uiEvent);
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception, component);
            }
        }
    }

    private static bool Handles<T>(SceneObject target, PointerEventKind kind) where T : class
    {
        foreach (var component in target.Components)
        {
            if (component.IsLive && (component is T || (component is PointerTriggers triggers && triggers.Handles(kind))))
                return true;
        }

        return false;
    }
}
