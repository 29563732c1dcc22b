using Client.Areas;
using Client.EditorWorldData.RuntimeObjects;
using Client.Physicals;
using GameEngine;

namespace Client.InteractiveWorld;

/// <summary>A prop after whose use the child is asked whether to play an activity.</summary>
public sealed class NewInteractiveActivityLauncherObject(InteractiveActivityLauncherRuntimeObject data, Area scope, SceneObject sceneObject)
    : NewInteractiveObject(data, scope, sceneObject)
{
    private Actor? _user;

    public override void Interact(Actor actor)
    {
        base.Interact(actor);
        _user = actor;
    }

    public override void EndInteraction()
    {
        if (_user is { } user)
        {
            _user = null;
            Area.ActivityLauncherManager.Launchers.Find(launcher => launcher.ActivityLauncherRuntimeObject == data.RuntimeActivityLauncher)?.Interact(user);
        }

        base.EndInteraction();
    }
}
