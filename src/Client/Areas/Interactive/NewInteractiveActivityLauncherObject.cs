using Client.Areas;
using Client.EditorWorldData.RuntimeObjects;
using Client.Physicals;
using GameEngine;

namespace Client.InteractiveWorld;

/// <summary>An interactive prop that offers an activity when its interaction ends. Not used at present.</summary>
public sealed class NewInteractiveActivityLauncherObject : NewInteractiveObject
{
    private Actor? _actor;

    /// <summary>Creates a prop that loads its own template. Not used at present.</summary>
    public NewInteractiveActivityLauncherObject(InteractiveActivityLauncherRuntimeObject data, Area scope) : base(data, scope)
    {
    }

    /// <summary>Wraps an object of the area's scene.</summary>
    public NewInteractiveActivityLauncherObject(InteractiveActivityLauncherRuntimeObject data, Area scope, SceneObject sceneObject)
        : base(data, scope, sceneObject)
    {
    }

    public InteractiveActivityLauncherRuntimeObject Data => (InteractiveActivityLauncherRuntimeObject)Record;

    public override void Interact(Actor actor)
    {
        base.Interact(actor);
        _actor = actor;
    }

    public override void EndInteraction()
    {
        // An interaction can end twice, but the activity must be offered only once.
        if (_actor is { } actor)
        {
            _actor = null;
            Area.ActivityLauncherManager.Launchers.Find(launcher => launcher.ActivityLauncherRuntimeObject == Data.RuntimeActivityLauncher)?.Interact(actor);
        }

        base.EndInteraction();
    }
}
