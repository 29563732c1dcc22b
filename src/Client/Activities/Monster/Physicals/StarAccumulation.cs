using System.Collections;
using System.Numerics;
using Client.Activities.Common;
using Client.Layouts.Activities.Monster.Physicals.StarAccumulation;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Monster.Physicals;

/// <summary>The row of stars on the screen, one for each monster that was defeated at its first stop point.</summary>
/// <remarks>Each area shows its own picture for a star, such as a cake.</remarks>
public sealed class StarAccumulation(MonsterActivity activity) : Physical(activity)
{
    // Sizes and distances are in units of the canvas. They match the tray in the templates.
    private const float StarSize = 80;
    private const float StarSpacing = 90;

    private const float TweenSeconds = 0.5f;
    private const float FullGrownScale = 2;
    private const Glidex.EaseType Linear = Glidex.EaseType.linear;

    /// <summary>From the monster's position on the canvas to the place where its star appears.</summary>
    private static readonly Vector3 StartOffset = new(40, 40, 0);

    /// <summary>The middle of the tray's first place, relative to the template's star.</summary>
    private static readonly Vector3 FirstPlaceOffset = new(40, 60, 0);

    private static readonly Vector3 SpinTurns = new(0, 0, 5);
    private static readonly Vector2 Centre = new(0.5f);

    private IconRow _stars = null!;

    /// <summary>The number of stars. It can still be read after the row has been deleted.</summary>
    public int StarCount
    {
        get => _stars.Count;
        set => _stars.Count = value;
    }

    public override object PrefabKey => activity.ActivityVariant.HUD;

    public override bool CanvasObject => true;

    /// <summary>A routine in which a new star grows out of a physical and flies to its place in the row.</summary>
    public IEnumerator AddStarFrom(Physical physical)
    {
        StarCount++;
        var star = _stars.Icons[^1];
        var row = star.Transform.Parent!;
        // In flight, the star is in front of everything else on the canvas.
        star.Transform.SetParent(Transform.Parent!.Parent);
        var place = star.Transform.LocalPosition + FirstPlaceOffset + Vector3.UnitX * (StarSpacing * (StarCount - 1));
        PlaceInvisiblyOver(star, physical);
        yield return Glidex.ScaleTo(star, new Vector3(FullGrownScale), TweenSeconds, Linear);

        Glidex.ScaleTo(star, Vector3.One, TweenSeconds, Linear);
        Glidex.RotateBy(star, Glidex.Hash("amount", SpinTurns, "time", TweenSeconds, "easetype", Linear));
        yield return Glidex.MoveTo(star, place, TweenSeconds, Linear, isLocal: true);

        star.Transform.SetParent(row, keepWorld: false);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _stars = new IconRow(new StarAccumulationLayout(SceneObject).StarIcon);
        Deleted += _ => DestroyStars();

        // The overlay of the tutorial, which was created just before this, has to cover it.
        Transform.SiblingIndex--;
    }

    private static void PlaceInvisiblyOver(SceneObject star, Physical physical)
    {
        var rect = star.Get<UiRect>()!;
        rect.AnchorMin = Centre;
        rect.AnchorMax = Centre;
        rect.Pivot = Centre;
        rect.SizeDelta = new Vector2(StarSize);
        star.Transform.LocalPosition = GameCanvas.WorldToCanvas(physical.Position).ToVector3() + StartOffset;
        star.Transform.LocalScale = Vector3.Zero;
    }

    /// <summary>Destroys each star by itself, because one that is in flight is not a child of the row.</summary>
    private void DestroyStars()
    {
        foreach (var star in _stars.Icons)
            star.Destroy();
    }
}
