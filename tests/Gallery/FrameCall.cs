using System;
using GameEngine;

namespace Gallery;

/// <summary>Calls a scene back in every frame.</summary>
internal sealed class FrameCall : ScriptComponent
{
    private Action? _call;

    public static void Add(Action call) => new SceneObject("Frames").Add<FrameCall>()._call = call;

    protected override void EachFrame() => _call?.Invoke();
}
