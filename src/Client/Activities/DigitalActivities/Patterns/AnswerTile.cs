/*
 * Wraps the layout of a vocab tile so that the shared picture code can set and size its sprite.
 * PatternsActivity clones one master of it for each answer on offer.
 */
using Client.Activities.Activities2D;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Layouts.Activities.DigitalActivities.Patterns.Physicals.VocabTile;
using GameEngine;
using Tech.Engine;
using Templates = Client.Assets.Activities.DigitalActivities.Patterns.Physicals;

namespace Client.Activities.DigitalActivities.Patterns;

/// <summary>A picture that can be chosen as the next one of a pattern.</summary>
public sealed class AnswerTile(Scope scope) : VocabPhysicalBase(scope)
{
    /// <summary>
    /// Equals the tile side of 1.8 times the picture scale of 0.75 in PatternsActivity.
    /// </summary>
    private const float PictureSide = 1.35f;

    private VocabTileLayout _layout = null!;

    public override object PrefabKey => Templates.VocabTile;

    public override Sprite? Sprite
    {
        get => _layout.VocabSpriteRenderer.Sprite;
        set => _layout.VocabSpriteRenderer.ShowFitted(value, PictureSide);
    }

    public override UiRect RectTransform => _layout.RectTransform;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        // The layout is built from the scene object, so Sprite and RectTransform can't be used
        // before this has run.
        _layout = new VocabTileLayout(SceneObject);
    }
}
