using System;
using GameEngine;

namespace Client.Activities.Activities2D;

/// <summary>The screen of a 2D scene whose named objects are bound by a layout class.</summary>
public abstract class ActivityScene2D<TLayout>(string sceneName, Func<Scene, TLayout> bind) : ActivityScene2D where TLayout : class
{
    public override string SceneName => sceneName;

    public TLayout SceneLayout => field ??= bind(Scene);
}
