using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Tech.FMOD;

/// <summary>An ear at a scene object.</summary>
public sealed class FMODListener : Service
{
    public FMODListener(SceneObject sceneObject, Scope scope)
    {
        SceneObject = sceneObject;
        scope.SetDependant(this);
        ListenerID = FMODController.Instance?.RegisterListener() ?? -1;
        SetListenerLocation();
        Deleted += _ => FMODController.Instance?.DeregisterListener(ListenerID);
    }

    public SceneObject SceneObject { get; }

    /// <summary>-1 if the program has no ear left.</summary>
    public int ListenerID { get; }

    public void SetListenerLocation() => FMODController.Instance?.SetListenerLocation(this);

    protected override void Step() => SetListenerLocation();
}
