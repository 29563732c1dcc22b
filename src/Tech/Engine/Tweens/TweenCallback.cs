using System;
using System.Reflection;
using GameEngine;

namespace Tech.Engine.Tweens;

/// <summary>A tween's callback and its parameter.</summary>
internal sealed class TweenCallback
{
    private readonly object? _action;
    private readonly SceneObject? _receiver;

    private TweenCallback(object? action, object? parameter, SceneObject? receiver)
    {
        _action = action;
        _receiver = receiver;
        Parameter = parameter;
    }

    public object? Parameter { get; set; }

    /// <summary>Creates the callback that the arguments hold under a name; null if they hold none.</summary>
    public static TweenCallback? From(TweenArguments arguments, string name) => arguments.Has(name)
        ? new TweenCallback(arguments.Value(name), arguments.Value(name + "params"), (SceneObject?)arguments.Value(name + "target"))
        : null;

    public void Call(Glidex tween)
    {
        if (_action is null)
            tween.Fail("Glidex Error: Callback method references must be passed as a String!");
        else if (_action is string method)
            CallMethod(_receiver ?? tween.Target, method);
        else
            ((Action<object?>)_action)(Parameter);
    }

    /// <summary>Calls a method of the object's components, with the parameter if the method takes one. Components without the method are skipped.</summary>
    private void CallMethod(SceneObject receiver, string name)
    {
        const BindingFlags AnyVisibility = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        foreach (var component in receiver.GetAll<Component>())
        {
            var method = Array.Find(component.GetType().GetMethods(AnyVisibility), found => found.Name == name && found.GetParameters().Length <= 1);
            object?[] arguments = method?.GetParameters().Length == 1 ? [Parameter] : [];
            method?.Invoke(component, BindingFlags.DoNotWrapExceptions, null, arguments, null);
        }
    }
}
