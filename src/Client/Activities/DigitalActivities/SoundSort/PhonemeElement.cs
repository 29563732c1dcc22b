using Client.Activities.Activities2D;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Layouts.Activities.DigitalActivities.SoundSort.UIs.PhonemeElement;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using Templates = Client.Assets.Activities.DigitalActivities.SoundSort.UIs;

namespace Client.Activities.DigitalActivities.SoundSort;

/// <summary>The card of a word that is to be sorted by its sound.</summary>
public sealed class PhonemeElement(Scope scope) : VocabPhysicalBase(scope)
{
    private const float PictureSide = 0.64f;

    private PhonemeElementLayout _layout = null!;

    public CurriculumWord Word { get; set; } = null!;

    public override object PrefabKey => Templates.PhonemeElement;

    public override Sprite? Sprite
    {
        get => _layout.SpriteRenderer.Sprite;
        set => _layout.SpriteRenderer.ShowFitted(value, PictureSide);
    }

    public override UiRect RectTransform => _layout.PhonemeElementRectTransform;

    /// <summary>Lies a little askew, as if thrown there.</summary>
    public void Tilt() => SetRotation(Rand.NextFloat(-15, 15));

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new PhonemeElementLayout(SceneObject);
    }
}
