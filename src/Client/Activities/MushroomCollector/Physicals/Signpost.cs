using System.Numerics;
using Client.Layouts.Activities.MushroomCollector.Physicals.AnswerSignSquare;
using Client.Learning;
using Client.Physicals;
using GameEngine;
using Tech.Flow;

namespace Client.Activities.MushroomCollector.Physicals;

/// <summary>The sign of a bed, with the picture of one answer. A tap on it sends the child there.</summary>
public sealed class Signpost(MushroomActivity activity) : Interactable(activity)
{
    private const float PopSeconds = 0.8f;

    private static readonly Vector3 Tiny = new(0.01f);

    private AnswerSignSquareLayout _layout = null!;
    private Transient? _pop;

    /// <summary>The middle of the picture.</summary>
    public SceneObject TutorialSceneObject => _layout.TutorialPosition;

    public Texture? Picture => _layout.Picture.Material!.MainTexture;

    public override object PrefabKey => activity.ActivityVariant.AnswerSignSquare;

    public override bool InteractAtDistance => true;

    public override bool InteractionRequiresTapRelease => true;

    public void PresentContent(WordAssets word)
    {
        _pop?.Delete();
        _layout.Picture.Material!.MainTexture = word.Texture;
        SetActive(true);
        _pop = PopTo(OriginalScale);
    }

    public void Hide()
    {
        _pop?.Delete();
        _pop = PopTo(Tiny);
        _pop.Deleted += _ => SetActive(false);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new AnswerSignSquareLayout(SceneObject);
        LocalScale = Tiny;
        SetActive(false);
    }

    private Timer PopTo(Vector3 size)
    {
        var from = LocalScale;
        return this.NewGlide(PopSeconds, share => LocalScale = Vector3.Lerp(from, size, Glidex.easeOutBounce(0, 1, share)));
    }
}
