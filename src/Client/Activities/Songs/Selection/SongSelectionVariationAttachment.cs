using GameEngine;
using Tech.Engine;

namespace Client.Activities.Songs.Selection;

/// <summary>The two strings from which a song card hangs. They follow the card, and are drawn behind all cards.</summary>
public sealed class SongSelectionVariationAttachment(Scope scope) : Physical(scope)
{
    public override object PrefabKey => Assets.Activities.Songs_.Common.Physicals.SongSelection.SongSelectionVariationAttachment;

    public override bool CanvasObject => true;

    /// <summary>Follows an object from now on. The attachment stays hidden until it has been placed.</summary>
    public void SetObjectToFollow(SceneObject sceneObject)
    {
        SetActive(false);
        NewService().Tick += () =>
        {
            Position = sceneObject.Transform.Position;
            SetActive(true);
        };
    }
}
