using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Tech.FMOD;

/// <summary>An audio listener attached to a scene object.</summary>
public sealed class FMODListener : Service
{
    public FMODListener(SceneObject sceneObject, Scope scope)
    {
        FMODUtils.EnforceLibraryOrder();
        SceneObject = sceneObject;
        scope.SetDependant(this);
        ListenerID = FMODController.Instance?.RegisterListener() ?? -1;
        SetListenerLocation();
        Deleted += _ => FMODController.Instance?.DeregisterListener(ListenerID);
    }

    public SceneObject SceneObject { get; }

    /// <summary>The listener's slot, or -1 if all slots are taken or there is no sound controller.</summary>
    public int ListenerID { get; }

    public void SetListenerLocation() => FMODController.Instance?.SetListenerLocation(this);

    protected override void Step() => SetListenerLocation();
}
