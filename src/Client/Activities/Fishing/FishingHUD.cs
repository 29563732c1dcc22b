using System.Collections.Generic;
using System.Numerics;
using Client.Layouts.Activities.Fishing.UIs.FishingHUD;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Fishing;

/// <summary>Shows a fish for each pelican that was fed at the first try.</summary>
public sealed class FishingHUD(FishingActivity activity) : Physical(activity)
{
    private const float Spacing = 70;

    private readonly List<SceneObject> _fishIcons = [];
    private FishingHUDLayout _layout = null!;

    public override object PrefabKey => activity.ActivityVariant.HUD;

    public override bool CanvasObject => true;

    public int Score
    {
        get => _fishIcons.Count;
        set
        {
            while (Score < value)
                AddIcon();
            while (Score > value && value >= 0)
            {
                _fishIcons[^1].Destroy();
                _fishIcons.RemoveAt(Score - 1);
            }
        }
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new FishingHUDLayout(SceneObject);
        _layout.FishIcon.Active = false;
    }

    private void AddIcon()
    {
        var icon = _layout.FishIcon.Clone();
        icon.Transform.SetParent(_layout.FishAccumulation.Transform, keepWorld: false);
        icon.Transform.LocalScale = Vector3.One;
        icon.Transform.LocalPosition = _layout.FishIcon.Transform.LocalPosition + Vector3.UnitX * (Spacing * Score);
        icon.Active = true;
        _fishIcons.Add(icon);
    }
}
