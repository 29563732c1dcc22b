using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Layouts.Activities.Monster.Physicals.StarAccumulation;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Monster.Physicals;

/// <summary>The row of prizes on the screen, one for each monster that was defeated at its first stop point.</summary>
public sealed class StarAccumulation(MonsterActivity activity) : Physical(activity)
{
    private const float StarSize = 80;
    private const float StarSpacing = 90;
    private const float TweenSeconds = 0.5f;
    private const float FullGrownScale = 2;
    private const Glidex.EaseType Linear = Glidex.EaseType.linear;

    private static readonly Vector3 StartOffset = new(40, 40, 0);
    private static readonly Vector3 FirstPlaceOffset = new(40, 60, 0);
    private static readonly Vector3 Spin = new(0, 0, 1800);
    private static readonly Vector2 Centre = new(0.5f);

    private readonly List<SceneObject> _starIcons = [];
    private SceneObject _starIconMaster = null!;

    /// <summary>The number of stars. It can still be read after the row has been deleted.</summary>
    public int StarCount
    {
        get => _starIcons.Count;
        set
        {
            while (_starIcons.Count < value)
                AddStar();

            while (_starIcons.Count > Math.Max(value, 0))
                RemoveNewestStar();
        }
    }

    public override object PrefabKey => activity.ActivityVariant.HUD;

    public override bool CanvasObject => true;

    /// <summary>A routine in which a new star grows out of a physical and flies to its place in the row.</summary>
    public IEnumerator AddStarFrom(Physical physical)
    {
        StarCount++;
        var star = _starIcons[^1];
        star.Transform.SetParent(Transform.Parent!.Parent);
        var place = star.Transform.LocalPosition + FirstPlaceOffset + Vector3.UnitX * (StarSpacing * (StarCount - 1));
        HideOver(star, physical);
        yield return Glidex.ScaleTo(star, new Vector3(FullGrownScale), TweenSeconds, Linear);

        Glidex.ScaleTo(star, Vector3.One, TweenSeconds, Linear);
        Glidex.RotateBy(star, Glidex.Hash("amount", Spin, "time", TweenSeconds, "easetype", Linear));
        yield return Glidex.MoveTo(star, place, TweenSeconds, Linear, isLocal: true);

        star.Transform.SetParent(_starIconMaster.Transform.Parent, keepWorld: false);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Transform.SiblingIndex = Math.Max(Transform.SiblingIndex - 1, 0);
        _starIconMaster = new StarAccumulationLayout(SceneObject).StarIcon;
        _starIconMaster.Active = false;
        StarCount = 0;

        // A star in flight is not a child of the row.
        Deleted += _ => _starIcons.ForEach(static star => star.Destroy());
    }

    private static void HideOver(SceneObject star, Physical physical)
    {
        var rect = star.Get<UiRect>()!;
        rect.AnchorMin = Centre;
        rect.AnchorMax = Centre;
        rect.Pivot = Centre;
        rect.SizeDelta = new Vector2(StarSize);
        star.Transform.LocalPosition = GameCanvas.WorldToCanvas(physical.Position).ToVector3() + StartOffset;
        star.Transform.LocalScale = Vector3.Zero;
    }

    private void AddStar()
    {
        var star = _starIconMaster.Clone();
        star.Transform.SetParent(_starIconMaster.Transform.Parent, keepWorld: false);
        star.Transform.LocalPosition = _starIconMaster.Transform.LocalPosition;
        star.Transform.LocalScale = Vector3.One;
        star.Active = true;
        _starIcons.Add(star);
    }

    private void RemoveNewestStar()
    {
        _starIcons[^1].Destroy();
        _starIcons.RemoveAt(_starIcons.Count - 1);
    }
}
