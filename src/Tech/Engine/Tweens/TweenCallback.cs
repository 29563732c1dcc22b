using System;

namespace Tech.Engine.Tweens;

/// <summary>A tween's callback and its parameter.</summary>
internal sealed class TweenCallback
{
    private readonly object? _action;

    private TweenCallback(object? action, object? parameter)
    {
        _action = action;
        Parameter = parameter;
    }

    public object? Parameter { get; set; }

    /// <summary>Creates the callback that the arguments hold under a name; null if they hold none.</summary>
    public static TweenCallback? From(TweenArguments arguments, string name) =>
        arguments.Has(name) ? new TweenCallback(arguments.Value(name), arguments.Value(name + "params")) : null;

    public void Call(Glidex tween)
    {
        if (_action is null)
            tween.Fail("Glidex Error: Callback method references must be passed as a String!");
        else if (_action is string)
            tween.Fail("Glidex Error: Callbacks must be actions that take one object!");
        else
            ((Action<object?>)_action)(Parameter);
    }
}
