using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Activities.Activities2D.SortIt;

/// <summary>A child with a bucket. A tap on the child names the bucket's colour.</summary>
public sealed class Bucket : Physical2D
{
    private Transient? _speaking;

    /// <param name="kid">The scene object of the child, which is not destroyed with the bucket.</param>
    /// <param name="scope">The owner of the bucket.</param>
    public Bucket(SceneObject kid, Scope scope) : base(kid, scope, preserveSceneObject: true)
    {
        SetColliders(shouldSetLayer: true);
        ListenForCollisions = true;
    }

    /// <summary>One of the things in the bucket's colour. Only its recording of the colour's name is used, so any of them will do.</summary>
    public ColourData? ColourData { get; set; }

    public override object? PrefabKey => null;

    public void PlayAudio()
    {
        Assert.True(ColourData is { IsLoaded: true }, "The data is not loaded");
        if (IsNotNullAndNotDeleted(_speaking) && _speaking!.Name == ColourData.ToString())
            return;
        _speaking = ColourData.PlayColourAudio();
        _speaking.Name = ColourData.ToString();
    }

    public override void OnMouseUp()
    {
        Flourish.Bounce(SceneObject);
        PlayAudio();
    }
}
