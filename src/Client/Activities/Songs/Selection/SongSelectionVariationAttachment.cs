using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.Songs.Selection;

/// <summary>The string from which a song card hangs. It follows the card from a layer behind all cards.</summary>
public sealed class SongSelectionVariationAttachment(Scope scope) : Physical(scope)
{
    private Service? _service;
    private SceneObject? _sceneObjectToFollow;

    public override object PrefabKey => Assets.Activities.Songs_.Common.Physicals.SongSelection.SongSelectionVariationAttachment;

    public override bool CanvasObject => true;

    /// <summary>Follows an object from now on. The attachment stays hidden until it has been placed.</summary>
    public void SetObjectToFollow(SceneObject sceneObject)
    {
        _sceneObjectToFollow = sceneObject;
        SetActive(false);
        _service = NewService();
        _service.Tick += FirstTrackSetup;
    }

    protected override void Destroy()
    {
        base.Destroy();
        _service?.Delete();
    }

    private void FirstTrackSetup()
    {
        SetActive(true);
        TrackTarget();
        _service!.Tick -= FirstTrackSetup;
        _service.Tick += TrackTarget;
    }

    private void TrackTarget() => Position = _sceneObjectToFollow!.Transform.Position;
}
