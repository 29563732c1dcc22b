using Client.Areas;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;

namespace Client.InteractiveWorld;

/// <summary>The word of a toy. It appears when the player comes near, and the narrator says it when the toy is tapped.</summary>
public sealed class ToyWord : Physical
{
    private readonly InteractiveObjectNameTag _nameTag;
    private readonly SceneryToy _toy;
    private AudioClip? _recording;

    /// <param name="parent">The object to which the name tag belongs. It must not be scaled.</param>
    public ToyWord(Area area, SceneryToy toy, InteractiveObjectNameTag masterTag, SceneObject parent)
        : base(toy.SceneObject, area, preserveSceneObject: true)
    {
        _toy = toy;
        _nameTag = SetDependant(masterTag.Clone());
        _nameTag.SetParent(parent);
        _nameTag.Initialise(toy.Word);
        _nameTag.Position = toy.FindPlaceAbove(NewInteractiveObject.NameTagHeightOffset);
        Asset.LoadAsync<AudioClip>($"Activities/VoiceOver/Narrator/{toy.Word}.wav", area, clip => _recording = clip);
        toy.Tapped += Say;
        Deleted += _ => toy.Tapped -= Say;
    }

    public override object? PrefabKey => null;

    protected override void Step()
    {
        base.Step();
        if (SceneObject is { ActiveInScene: true })
            NearestNameTag.Update(_nameTag, this);
        else
            _nameTag.HideNameTag();
    }

    private void Say()
    {
        // Some toys move, such as swimming ducks.
        _nameTag.MoveAboveObject(_toy.FindPlaceAbove(NewInteractiveObject.NameTagHeightOffset));
        _nameTag.NamedObject?.FixBounds();
        NearestNameTag.ShowTapped(this);
        if (_recording != null)
            FMODEvent.PlayOneShotWithAudioClip(Scope, _recording);
    }
}
